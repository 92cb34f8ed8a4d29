// How players begin: new rulers with next to nothing, and those of tests, who have the tutorial behind them.
import { TokenType } from '#protocol/records/item';
import type { UserData } from '#protocol/records/player';
import { sampleTokens } from '#protocol/samples/user';
import { GuideType } from '#types/guide';
import { guideTables } from '../../content/guide/steps';

export type Beginning = Partial<UserData>;

/** Enough for the first lessons, and then some. */
const PURSE = {
  [TokenType.Gold]: 8000,
  [TokenType.Cash]: 100,
  [TokenType.Food]: 8000,
  [TokenType.Wood]: 8000,
  [TokenType.Iron]: 0,
};

export const NEWCOMER: Beginning = {
  IdentityLv: 1,
  Exp: 0,
  MainLv: 1,
  Vip: 0,
  VipExp: 0,
  TotalDay: 1,
  SumCash: 0,
  SumMoney: 0,
  SumBaseMoney: 0,
  Tokens: sampleTokens(PURSE),
  // The week card opens the automatic rally.
  FuncUnlock: [0],
};

const lessons = guideTables.Guide.filter(({ GuideType: kind }) => kind !== GuideType.GUIDE_TYPE_SOFT);

/** All that the tutorial teaches, as it's remembered of a player. */
export const TAUGHT: readonly number[] = [...new Set(lessons.map(({ NodeIndex }) => NodeIndex))];

export const SETTLED: Beginning = { GuideId: [...TAUGHT] };
