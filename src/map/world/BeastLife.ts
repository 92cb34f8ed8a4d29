// The life of a beast that all hunt: several layers over each other, the uppermost being worn down.
import { Global } from '#core/config/Global';
import { csvMgr } from '#core/tables/csvMgr';
import { createView } from '#kit/index';
import type { MonsterStatus } from '#protocol/index';
import { WorldMonsterType } from '#types/cdef/world';
import { UI_BossHPBar } from '#ui/bindings/SceneRes';

const COLORS = 5;

export interface Layers {
  /** Those that are left, with the one on top. */
  count: number;
  /** How full the top one is, 0 to 1. */
  fill: number;
}

/** `last`: how many percent the lowest of all layers holds; the others share the rest. */
export function layersOf(percent: number, layers: number, last: number): Layers {
  if (percent <= last || layers <= 1) return { count: 1, fill: percent / (layers > 1 ? last : 100) };
  const step = (100 - last) / (layers - 1);
  const above = (percent - last) / step;
  return { count: Math.ceil(above) + 1, fill: above % 1 || 1 };
}

const colorOf = (layer: number): number => (layer > 0 ? ((layer - 1) % COLORS) + 1 : 0);

export class BeastLife {
  private readonly view = createView(UI_BossHPBar);

  get displayObject() {
    return this.view?.displayObject ?? null;
  }

  show({ CurHp, MaxHp, BossId }: MonsterStatus): void {
    const { view } = this;
    if (!view) return;
    view.visible = MaxHp > 0;
    if (MaxHp <= 0) return;
    const percent = Math.max(0, Math.floor((CurHp / MaxHp) * 100));
    const limits = Global.it();
    const isYoung = csvMgr.getDataById('WorldMapMonster', BossId)?.Type === WorldMonsterType.TYPE_5;
    const { count, fill } = isYoung
      ? layersOf(percent, limits.getWorldSmallBossHpCount(), limits.getWorldSmallBossHpPercent())
      : layersOf(percent, limits.getWorldBigBossHpCount(), limits.getWorldBigBossHpPercent());
    view.barBottom.ColorType.selectedIndex = colorOf(count - 1);
    view.barTop.ColorType.selectedIndex = colorOf(count);
    view.barTop.width = view.barBottom.width * fill;
    view.txtCount.text = `x${count}`;
    view.txtPercent.text = `${percent}%`;
  }

  onDestroy(): void {
    this.view?.dispose();
  }
}
