// Colours, text styles and distances of the house style, in one place.

export const COLOR = {
  ink: 0x2b1d14,
  brown: 0x5b3a22,
  parchment: 0xf4e3c1,
  gold: 0xffd873,
  /** Inks: dark enough to be read on parchment, 4.5 to 1. */
  vermilion: 0xa32a19,
  jade: 0x24653f,
  night: 0x16202e,
  mist: 0xa9b4c2,
  white: 0xffffff,
} as const;

export interface TextStyle {
  size: number;
  color: number;
  bold?: true;
  stroke?: number;
  strokeColor?: number;
}

export const TEXT = {
  title: { size: 34, color: COLOR.gold, bold: true, stroke: 4, strokeColor: COLOR.ink },
  heading: { size: 28, color: COLOR.brown, bold: true },
  body: { size: 24, color: COLOR.ink },
  small: { size: 22, color: COLOR.brown },
  number: { size: 24, color: COLOR.gold, bold: true, stroke: 3, strokeColor: COLOR.ink },
  button: { size: 28, color: COLOR.parchment, bold: true, stroke: 4, strokeColor: COLOR.ink },
  /** Over pictures and maps. */
  light: { size: 22, color: COLOR.parchment, stroke: 3, strokeColor: COLOR.night },
} satisfies Record<string, TextStyle>;

/** Distances between things that belong together, and between groups. */
export const GAP = { tight: 6, near: 12, far: 24 } as const;

export const SCREEN = { w: 750, h: 1334 } as const;
