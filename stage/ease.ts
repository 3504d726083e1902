/** Curves between keyframes and in tweens: t runs from 0 to 1. */
export type Ease =
  'linear' | 'out' | 'in' | 'inOut' | 'sineOut' | 'backIn' | 'backOut' | readonly ['in' | 'out', number];

/** How far a movement has come. The pair form gives the strength of 'in' and 'out', 1 being a full quadratic. */
export function eased(ease: Ease | undefined, t: number): number {
  if (!ease || ease === 'linear') return t;
  if (typeof ease !== 'string')
    return ease[0] === 'out' ? t * (ease[1] * (2 - t) + 1 - ease[1]) : t * (ease[1] * t + 1 - ease[1]);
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
