// Battle sides, results and the subtitles that scroll over a battle.

export const enum ConstBattleEventType {
  Type_0_Att = 0,
  Type_1_Def = 1,
}

/** Scale of a battle figure created without one. */
export const ModelZoomScale = 1.2;

export const enum ConstRetType {
  Type_0_Fail = 0,
  Type_1_Success = 1,
}

const GAP = 70;
const LANES = 10;

export const SubtitleDefine = {
  /** ms between two subtitles. */
  SUBTITLE_TIME: 1000,
  /** A subtitle of the table (white), and one that the player wrote (yellow). */
  OTHER: 1,
  MINE: 2,
  /** Pixels per update of the player's own subtitles. */
  SPEED: 2,
  CHAPTER: 1,
  EXPEDITION: 2,
  /** Order in which the lanes are taken, and their heights. */
  POS: [9, 3, 7, 1, 5, 0, 6, 2, 8, 4] as readonly number[],
  GAP,
  POS_H: Array.from({ length: LANES }, (_, lane) => (lane - LANES / 2) * GAP),
} as const;

/** Height of the subtitle number `n` of a battle. */
export function subtitleHeight(n: number): number {
  return SubtitleDefine.POS_H[SubtitleDefine.POS.indexOf(n % LANES)] ?? 0;
}

/** Subtitles that the player wrote, as kept on the device. */
export interface SubtitleObjs {
  /** 1 on, 0 off. */
  open: number;
  /** By kind of battle. */
  objs: Record<string, SubtitleTypes>;
}

export interface SubtitleTypes {
  /** By subtitle group. */
  types: Record<string, SubtitleData>;
}

export interface SubtitleData {
  txts: string[];
  /** For each text the number of the subtitle that it replaces. */
  idxs: number[];
}
