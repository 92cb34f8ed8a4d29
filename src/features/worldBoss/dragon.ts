// The dragon and its young in windows: how they look, how far away they are, and how much life they have left.
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import { objectTables } from '#map/data/objectTables';
import { MapObjType, type MonsterStatus } from '#protocol/index';
import { CMovieUnitType } from '#types/guide';
import type { UI_HPSlider } from '#ui/bindings/SceneRes';
import type { Figure } from '#ui/common/icons/Figure';

const DISTANCE = 20956;
/** How high a beast is that lives on one tile. */
const HEIGHT = 105;

export const beastRow = (id: number) => csvMgr.getDataById('WorldMapMonster', id);

export function showBeast(figure: Figure, id: number, height: number): void {
  const row = beastRow(id);
  if (!row) return;
  const side = Math.sqrt(objectTables.getResSize(MapObjType.DragonComing, id) || 1);
  figure.play(CMovieUnitType.MONSTER, row.Id, row.Res, height / (HEIGHT * side));
}

export function distanceTo({ Pos }: MonsterStatus): string {
  const { xTile, yTile } = CMapData.it().selfInfo;
  return LMgr.Targs(DISTANCE, Math.floor(Math.hypot((Pos?.X ?? 0) - xTile, (Pos?.Y ?? 0) - yTile)));
}

export function showLife(bar: UI_HPSlider, { CurHp, MaxHp }: MonsterStatus): void {
  const percent = MaxHp > 0 ? Math.max(0, (CurHp / MaxHp) * 100) : 0;
  bar.min = 0;
  bar.max = 100;
  bar.value = Math.floor(percent);
  bar.txtTitle.text = `${CMath.getNumRoundString(percent, 1)}%`;
}
