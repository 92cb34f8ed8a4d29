// How much there is of what a divine beast takes: red while it's too little.
import { LMgr } from '#core/language/LMgr';

const TOO_FEW = 20986;

export const counted = (has: number, needed: number): string =>
  has < needed ? LMgr.Targs(TOO_FEW, has, needed) : String(has);
