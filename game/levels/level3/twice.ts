/** What happens on these frames of a clip's first pass happens again in its second one. */
export const twice = <What>(pass: number, events: Readonly<Record<number, What>>): Record<number, What> => ({
  ...events,
  ...Object.fromEntries(Object.entries(events).map(([frame, what]) => [Number(frame) + pass, what])),
});
