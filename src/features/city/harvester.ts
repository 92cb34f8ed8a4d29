// The wheel of the collector's office by its levels.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';

const HOURS = 20142;

interface Wheel {
  level: number;
  /** How long it runs, s, and in words. */
  seconds: number;
  hours: string;
  description: string;
  /** Of the next level. */
  cost: Readonly<ItemPair> | null;
}

function wheelOf(level: number): Wheel | null {
  const row = csvMgr.getCsvData('Harvester')?.[level];
  if (!row) return null;
  const seconds = row.Secs;
  return {
    level,
    seconds,
    hours: LMgr.Targs(HOURS, Math.floor(seconds / 3600)),
    description: LMgr.TC(row.Des),
    cost: listCell<ItemPair>(row.Cost)[0] ?? null,
  };
}

/** The player's own, and what it becomes. */
export function harvester(): Wheel & { next: Wheel | null } {
  const level = Number(App.P.getHarvesterLv()) || 1;
  const wheel = wheelOf(level) ?? { level, seconds: 0, hours: '', description: '', cost: null };
  return { ...wheel, next: wheelOf(level + 1) };
}
