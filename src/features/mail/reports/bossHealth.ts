// The health of a boss lies in layers over each other: one bar for each, and the last one larger than the others.
import { Global } from '#core/config/Global';
import { csvMgr } from '#core/tables/csvMgr';

/** `WorldMonsterType` of the small ones. */
const SMALL = 5;
const COLOURS = 5;
const WHOLE = 100;

export interface BossHealth {
  /** Layers that are left. */
  layers: number;
  /** Pages of `ColorType`. */
  below: number;
  above: number;
  /** Share of the upper bar, 0 to 1. */
  fill: number;
}

/** Keeps some digits behind the point and drops the rest. */
export function cut(value: number, digits: number): string {
  if (!Number.isFinite(value)) return '0';
  const [whole = '0', rest = ''] = String(value).split('.');
  return rest ? `${whole}.${rest.slice(0, digits)}` : whole;
}

export const shareText = (part: number, whole: number, digits: number): string =>
  `${whole > 0 ? cut((part / whole) * WHOLE, digits) : '0'}%`;

export const isSmallBoss = (bossId: number): boolean =>
  csvMgr.getDataById('WorldMapMonster', bossId)?.Type === SMALL;

function layersOf(bossId: number): readonly [count: number, last: number] {
  const limits = Global.it();
  if (!csvMgr.getDataById('WorldMapMonster', bossId)) return [1, WHOLE];
  return isSmallBoss(bossId)
    ? [limits.getWorldSmallBossHpCount(), limits.getWorldSmallBossHpPercent()]
    : [limits.getWorldBigBossHpCount(), limits.getWorldBigBossHpPercent()];
}

export const bossHealth = (bossId: number, left: number, whole: number): BossHealth =>
  layered(whole > 0 ? Math.floor((left / whole) * WHOLE) : 0, ...layersOf(bossId));

/** `last`: percent that the last layer holds. */
export function layered(percent: number, count: number, last: number): BossHealth {
  if (percent <= last) {
    const fill = Math.max(0, percent) / last;
    return { layers: percent <= 0 ? 0 : 1, below: 0, above: 1, fill };
  }
  const each = (WHOLE - last) / (count - 1);
  const layers = Math.ceil((percent - last) / each) + 1;
  const rest = (percent - last) % each;
  return {
    layers,
    fill: rest === 0 ? 1 : rest / each,
    below: ((layers - 2) % COLOURS) + 1,
    above: ((layers - 1) % COLOURS) + 1,
  };
}
