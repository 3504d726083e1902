/** Arms that bend before the body. */
type Turned = Readonly<Record<string, { r: number }>>;

/** Her arm as it reaches for something: it comes up before her, where it would else swing round the outside. */
export function inside<Arm extends object>(arm: Arm): Arm {
  const [side, round] = 'leftArm' in arm ? ['left', -360] : ['right', 360];
  const { [`${side}Forearm`]: forearm, [`${side}Hand`]: hand } = arm as unknown as Turned;
  if (forearm.r * round >= 0) return arm;
  return {
    ...arm,
    [`${side}Forearm`]: { ...forearm, r: forearm.r + round },
    [`${side}Hand`]: { ...hand, r: hand.r - round },
  };
}
