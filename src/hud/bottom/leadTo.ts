// Leads to where a task of the story is done: the building, the list of what can be built, or the next area.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { NewJumpData } from '#data/jumps/NewJumpData';
import type { TaskPlotRow } from '#data/tasks/tables';
import { CMapManage } from '#map/CMapManage';
import { CMapData } from '#map/data/CMapData';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';

/** Numbers of what the story asks for. */
const enum Ask {
  Building = 1,
  Merge = 9,
  Area = 12,
  Train = 16,
  Research = 35,
}

/** Where soldiers are trained and merged. */
const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];

export function leadTo(row: TaskPlotRow): void {
  if (Number(row.Jump) > 0) NewJumpData.jumpByID(row.Jump);
  else if (Number(row.Type) === Ask.Area) goToMist();
  else if (!goTo(placesOf(row))) CGame.dispatchEvent(e.e10035);
}

function placesOf({ Type, TarId }: TaskPlotRow): BuildType[] {
  switch (Number(Type) as Ask) {
    case Ask.Building:
      return [Number(csvMgr.getDataById('Build', TarId)?.Type ?? 0)];
    case Ask.Train:
    case Ask.Merge:
      return CAMPS;
    case Ask.Research:
      return [BuildType.Research];
    default:
      return [BuildType.MainCity];
  }
}

/** Where the next area can be cleared. */
function goToMist(): void {
  const tile = CMapData.it().getNextUnlockPos();
  if (tile) CMapManage.it().jumpPos(CMapIndex.CITY_MAP, tile[0], tile[1]);
}

/** The first of these buildings that stands comes into the middle. */
export function goTo(types: readonly BuildType[]): boolean {
  const unit = types.map((type) => CMapData.it().getBuildUnitByType(type, false)).find(Boolean);
  if (unit) CMapManage.it().jumpPos(CMapIndex.CITY_MAP, unit.xTile, unit.yTile);
  return unit !== undefined && unit !== null;
}
