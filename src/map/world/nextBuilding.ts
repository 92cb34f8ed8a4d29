// What an officer begins on a tile while there's no window to choose from: new land outside, and on the alliance's own
// land a mine, a warehouse or a tower, whichever it lacks.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { UnionBuildType } from '#types/cdef/social';
import { territory } from '../data/territory';

const OUTSIDE = [UnionBuildType.GangLand];
const INSIDE = [UnionBuildType.GangResours, UnionBuildType.GangWarehouse, UnionBuildType.GangFlag];

/** Row of table GangBuild; 0 when the alliance has enough. */
export function nextBuilding(x: number, y: number): number {
  const kinds = territory.IsSelfGangLandTile(x, y) ? INSIDE : OUTSIDE;
  const kind = kinds.find((one) => App.F.getGangBuildCurrentCount(one) < App.F.getGangBuildMaxCount(one));
  const rows = kind ? csvMgr.getDataArr('GangBuild', { Type: kind }) : [];
  const isNew = ({ Id }: { Id: string }): boolean =>
    kind !== UnionBuildType.GangLand || !App.F.getGangLandInfoByID(Number(Id));
  return Number(rows.find(isNew)?.Id ?? 0);
}
