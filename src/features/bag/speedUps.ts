// How much time all speed-ups of the bag save, by what they speed up.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { BagSortData } from '#data/bag/BagSortData';
import { Item_Type } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';
import { isSpeedUp } from './actions';

const HOURS = 21055;
const MINUTES = 21056;
const SECONDS = 21057;

/** What a kind speeds up: any work, training, forging, healing. */
export const SPEED_UP_NAMES: readonly (readonly [kind: number, name: TextKey])[] = [
  [1, 54645],
  [2, 54644],
  [3, 54643],
  [4, 54642],
];

/** What an item saves; of one that several lists name the last counts. */
function secondsById(): ReadonlyMap<number, number> {
  const limits = Global.it();
  return new Map(
    [
      ...limits.getArmyFastItems(),
      ...limits.getCollegeArmyFastItems(),
      ...limits.getArmyRecoveryFastItems(),
    ].flatMap(([id, seconds]): [number, number][] => (seconds === undefined ? [] : [[Number(id), seconds]])),
  );
}

/** Seconds by kind; kinds without any are left out. */
export function speedUpTotals(
  items: readonly BagItemData[] = App.B.getItemsByType([new BagSortData(Item_Type.Mate)]),
): ReadonlyMap<number, number> {
  const seconds = secondsById();
  const totals = new Map<number, number>();
  for (const item of items.filter(isSpeedUp)) {
    const saved = item.itemAmount * (seconds.get(item.itemCfgID) ?? 0);
    if (saved > 0) totals.set(item.skillType, (totals.get(item.skillType) ?? 0) + saved);
  }
  return totals;
}

/** "1 h 2 min 5 s", without what is 0. */
export function spelledOut(time: number): string {
  const parts = [
    [HOURS, Math.floor(time / 3600)],
    [MINUTES, Math.floor((time % 3600) / 60)],
    [SECONDS, time % 60],
  ] as const;
  const text = parts.map(([unit, amount]) => (amount > 0 ? LMgr.Targs(unit, amount) : '')).join('');
  return text.trim() || LMgr.Targs(SECONDS, 0);
}
