// How a change runs over its time: from 0 to 1.

export type EaseFunction = (share: number) => number;

export const Ease = {
  linear: (t: number) => t,
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  cubicIn: (t: number) => t ** 3,
  cubicOut: (t: number) => 1 - (1 - t) ** 3,
  circIn: (t: number) => 1 - Math.sqrt(1 - t * t),
};
