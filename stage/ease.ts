/** Curves between keyframes and in tweens: t runs from 0 to 1. */
export type Ease = 'linear' | 'out' | 'in' | 'inOut' | 'sineOut' | 'backIn' | 'backOut';

/** How far a movement has come. */
export function eased(ease: Ease | undefined, t: number): number {
  if (!ease || ease === 'linear') return t;
  const u = t - 1;
  switch (ease) {
    case 'out':
      return t * (2 - t);
    case 'in':
      return t * t;
    case 'inOut':
      return t < 0.5 ? 2 * t * t : 1 - 2 * u * u;
    case 'sineOut':
      return Math.sin((Math.PI * t) / 2);
    case 'backIn':
      return t * t * (2.7 * t - 1.7);
    case 'backOut':
      return 1 + u * u * (2.7 * u + 1.7);
  }
}
