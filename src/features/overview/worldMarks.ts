// Which places of the world the overview marks, in which order they lie over each other, and which a filter shows.
import { App } from '#core/hub/App';
import { CMapData } from '#map/data/CMapData';
import { type BigMapQuery, MapObjType, type Point } from '#protocol/index';
import { WMPType } from '#types/map';

export interface WMPData {
  type: WMPType;
  xTile: number;
  yTile: number;
  gangCode: string;
  userName: string;
}

/**
 * Types that are absent here become TYPE_FULL in kindOf.
 */
const KINDS: Partial<Record<MapObjType, WMPType>> = {
  [MapObjType.Player]: WMPType.TYPE_GANG_MEMBER,
  [MapObjType.GangLand]: WMPType.TYPE_GANG_LAND,
  [MapObjType.FamousCity]: WMPType.TYPE_MINGCHEN,
  [MapObjType.EmperorCity]: WMPType.TYPE_EMPEROR,
};

/** From below to above. */
const DEPTH: readonly WMPType[] = [
  WMPType.TYPE_MINGCHEN,
  WMPType.TYPE_EMPEROR,
  WMPType.TYPE_FULL,
  WMPType.TYPE_CURRENT_POS,
  WMPType.TYPE_SELF,
  WMPType.TYPE_GANG_MASTER,
];
const depthOf = ({ type }: WMPData): number => {
  // A type that DEPTH does not name, such as TYPE_GANG_LAND or TYPE_BUFF_TOWNER, gives -1 and
  // takes the depth of TYPE_FULL, which is 2. It lies above the cities and below the player's own
  // mark.
  const depth = DEPTH.indexOf(type);
  return depth < 0 ? DEPTH.indexOf(WMPType.TYPE_FULL) : depth;
};

const mark = (type: WMPType, { X, Y }: Point, gangCode = '', userName = ''): WMPData => ({
  type,
  xTile: X,
  yTile: Y,
  gangCode,
  userName,
});

function kindOf({ Type, UName }: BigMapQuery): WMPType {
  const kind = KINDS[Type] ?? WMPType.TYPE_FULL;
  // Without a gang (id 0) even the player's own entry stays TYPE_GANG_MEMBER. The owner's name is
  // tested before the player's, so a player who owns the gang becomes TYPE_GANG_MASTER. In both
  // cases marksOf finds no TYPE_SELF and adds one.
  if (kind !== WMPType.TYPE_GANG_MEMBER || App.P.getGangId() === 0) return kind;
  if (UName === App.F.getFamilyOwerName()) return WMPType.TYPE_GANG_MASTER;
  return UName === App.P.getName() ? WMPType.TYPE_SELF : kind;
}

export function marksOf(list: readonly BigMapQuery[]): WMPData[] {
  const model = CMapData.it();
  const view = model.getCurrentViewPos();
  const { xTile, yTile } = model.selfInfo;
  // A view at 0,0 counts as not set yet and gets no mark.
  const hasLooked = view.x > 0 || view.y > 0;
  const marks = [
    ...(hasLooked ? [mark(WMPType.TYPE_CURRENT_POS, { X: view.x, Y: view.y })] : []),
    ...list.map((one) => mark(kindOf(one), one.Pos, one.GCode, one.UName)),
  ];
  if (!marks.some(({ type }) => type === WMPType.TYPE_SELF))
    marks.push(mark(WMPType.TYPE_SELF, { X: xTile, Y: yTile }, App.P.getGangCode(), App.P.getName()));
  for (const { xTile: X, yTile: Y } of model.getBuffTownerList())
    marks.push(mark(WMPType.TYPE_BUFF_TOWNER, { X, Y }));
  // The sort is stable: marks of equal depth keep the order in which they were added, so buff
  // towners follow the list's entries.
  return marks.sort((a, b) => depthOf(a) - depthOf(b));
}

/** Cities that everybody fights for are always there to find one's way. */
export function isShown({ type }: WMPData, filter: WMPType): boolean {
  if (filter === WMPType.TYPE_FULL || type === filter) return true;
  if (type === WMPType.TYPE_MINGCHEN || type === WMPType.TYPE_EMPEROR) return true;
  // The player counts as a member of the gang only while he has one.
  return filter === WMPType.TYPE_GANG_MEMBER && type === WMPType.TYPE_SELF && App.P.getGangId() > 0;
}
