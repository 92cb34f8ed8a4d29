// What all icons of heroes have in common.
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';

const LEVEL = 10131;
const TYPES = 3;
const BEST = 4;

const between = (low: number, value: number, high: number): number => Math.min(high, Math.max(low, value));

/** Pages of an icon's type and quality. */
export const heroPages = ({ Type, Quality }: Row<'Hero'>): { type: number; quality: number } => ({
  type: between(1, Type, TYPES),
  quality: between(0, Quality, BEST),
});

export const levelText = (level: number): string => (level > 0 ? LMgr.Targs(LEVEL, level) : '');
