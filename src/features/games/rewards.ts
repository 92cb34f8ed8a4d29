// What the levels and ranks of the small games win: by the tables, or before the opening by the reservation's settings.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { MiniGameData } from '#data/games/MiniGameData';
import { reservationSettings } from '#data/reservation/YuYueData';
import type { ItemPair } from '#protocol/index';
import type { MiniGameType } from '#types/cdef/screens';

export type Awards = readonly Readonly<ItemPair>[];
export type RankRange = readonly [first: number, last: number, awards: Awards];
export type LevelAwards = readonly [needed: number, awards: Awards];

const isReserved = (): boolean => ChannelMgr.it().isYuYueAc();

/** In the order of their ranks; none while the game is closed. */
export function rankRewards(type: MiniGameType): readonly RankRange[] {
  if (isReserved())
    return Object.entries(reservationSettings()?.Game.Rank ?? {}).map(([range, awards]) => {
      const [, first = 0, last = 0] = range.split('_').map(Number);
      return [first, last, awards];
    });
  const game = MiniGameData.it().getInfoByType(type);
  return csvMgr
    .getDataArr('CircusTroupeRank', { GameId: game?.Id ?? 0 })
    .map(({ MinNum, MaxNum, Award }) => [MinNum, MaxNum, listCell<ItemPair>(Award)]);
}

/** How many places win something. */
export const rankedPlaces = (type: MiniGameType): number =>
  isReserved() ? (reservationSettings()?.Game.RankNum ?? 0) : (rankRewards(type).at(-1)?.[1] ?? 0);

export function levelRewards(type: MiniGameType): readonly LevelAwards[] {
  // By rising number of pairs, as keys that are numbers are.
  if (isReserved())
    return Object.entries(reservationSettings()?.Game.Conf ?? {}).map(([pairs, awards]) => [
      Number(pairs),
      awards,
    ]);
  const game = MiniGameData.it().getInfoByType(type);
  const row = game && csvMgr.getDataById('CircusTroupe', game.Id);
  const levels = listCell<number>(row?.Lev);
  return listCell<Awards>(row?.Rewards).map((awards, level) => [levels[level] ?? 0, awards]);
}
