// Kinds of troops in the windows of camps and drill grounds: one of them standing, and what he can do.
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { Component, TextView } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type { TextKey } from '#ui/bindings/texts';
import { Figure } from '#ui/common/icons/Figure';

const SUPPLIES = 21118;
const HEALTH = 20118;
const ATTACK = 20119;
const DEFENCE = 20120;
const SPEED = 20121;
const LOAD = 20840;

export const armsRow = (id: number | string): Row<'Arms'> | null =>
  Number(id) > 0 ? csvMgr.getDataById('Arms', Number(id)) : null;

/** What one of them costs. */
export const costOf = (troops: Row<'Arms'>): Readonly<ItemPair> | undefined =>
  listCell<ItemPair>(troops.Cost)[0];

/** Fills lines with what he can do; a sixth line starts with the supplies that he takes. */
export function showAbilities(lines: readonly TextView[], troops: Row<'Arms'>): void {
  const row = csvMgr.getDataById('ArmAttr', troops.ArmAttrId);
  const abilities: [text: TextKey, value: string | number][] = [
    [SUPPLIES, troops.MakeTime],
    [HEALTH, row?.Hp ?? 0],
    [ATTACK, row?.Att ?? 0],
    [DEFENCE, row?.Def ?? 0],
    [SPEED, row?.Speed ?? 0],
    [LOAD, troops.Weight],
  ];
  for (const [i, [text, value]] of abilities.slice(-lines.length).entries()) {
    const line = lines[i];
    if (line) line.text = LMgr.Targs(text, value);
  }
}

/** A soldier who stands at the middle of a place. */
export class StandingTroops extends Figure {
  constructor(
    place: Component,
    facing: number = CArrow.BOTTOM,
    private readonly size = 1.2,
  ) {
    super(place, facing);
  }

  show(troops: Row<'Arms'>): void {
    this.play(CMovieUnitType.ARMY, troops.MapResId, CMovieActionType.STAND, this.size);
  }
}
