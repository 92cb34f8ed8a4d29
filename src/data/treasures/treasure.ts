// What a treasure's record says: who has given what, and how far the digging is.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair, Time, TreasureData, TreasureDataInUser } from '#protocol/index';

export const enum Stage {
  Explored = 0,
  Dug = 1,
}

export const rowOf = ({ SId }: TreasureData): Row<'Treasure'> | null => csvMgr.getDataById('Treasure', SId);

/** The latest that is known of it. */
export const renewed = (treasure: TreasureData): TreasureData =>
  App.F.getTeamTreasureListData()[treasure.Id] ?? treasure;

/** The player's own, which one of his maps has shown. */
export const treasureOf = (map: string): TreasureData | undefined =>
  Object.values(App.F.getTeamTreasureListData()).find(
    ({ UserId, ItemStr }) => UserId === App.P.getUserId() && ItemStr === map,
  );

/** Chests for who begins, explores and digs: items of the bag. */
export function chestsOf(row: Row<'Treasure'>): readonly [begun: number, explored: number, dug: number] {
  const [[begun = 0] = []] = listCell<ItemPair>(row.StartAward);
  const [[explored = 0] = []] = listCell<ItemPair>(row.TSAward);
  return [begun, explored, row.WaAwardItemId];
}

// ---- exploring ---------------------------------------------------------------------------------------------------------

const entries = ({ UserMap = {} }: TreasureData): TreasureDataInUser[] => Object.values(UserMap);

/** How many things the player has given. */
export function ownDonations(treasure: TreasureData): number {
  const own = entries(treasure).find(({ UserId }) => UserId === App.P.getUserId());
  return (own?.TSCost ?? []).reduce((sum, [, amount]) => sum + amount, 0);
}

export const givenOf = ({ TSCost = [] }: TreasureData, item: number): number =>
  TSCost.find(([id]) => Number(id) === item)?.[1] ?? 0;

// ---- digging -----------------------------------------------------------------------------------------------------------

/** By the player's alliance; without one his own. */
function isOurs({ GangId, UserId }: TreasureDataInUser): boolean {
  const alliance = App.P.getGangId();
  return alliance > 0 ? GangId === alliance : UserId === App.P.getUserId();
}

export interface Digger {
  march: string;
  arms: number;
  /** Of the whole treasure, also by marches that have left. */
  percent: number;
}

export interface Dig {
  diggers: Digger[];
  left: number;
  percent: number;
  /** 0: nobody digs. */
  ends: Time;
}

const HUNDRED = 100;

/** `marches`: those that stand there. */
export function digAt(treasure: TreasureData, now: Time, marches: ReadonlySet<string>): Dig {
  const whole = rowOf(treasure)?.Wa ?? 0;
  const until = Math.min(now, treasure.ETime);
  const diggers: Digger[] = [];
  let left = treasure.Wa;
  for (const entry of entries(treasure)) {
    left -= entry.LogWa;
    const march = Object.keys(entry.MarchesLog ?? {}).find((id) => marches.has(id));
    if (!march || !isOurs(entry)) continue;
    const dug = Math.max(0, until - entry.STime) * entry.SecWa;
    left -= dug;
    const percent = whole > 0 ? ((dug + entry.LogWa) / whole) * HUNDRED : 0;
    diggers.push({ march, arms: entry.Arms, percent });
  }
  const share = whole > 0 ? Math.floor((left / whole) * HUNDRED * HUNDRED) / HUNDRED : 0;
  return {
    diggers,
    left,
    percent: Math.min(HUNDRED, Math.max(0, share)),
    ends: treasure.SecWa > 0 ? Math.floor(now + Math.max(left, 0) / treasure.SecWa) : 0,
  };
}
