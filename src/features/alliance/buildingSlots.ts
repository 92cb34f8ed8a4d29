// What the alliance can build or has built, as the window of buildings lists it: each thing's state, and what a tap does.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import type { GangBuildInfo, Point } from '#protocol/index';
import { UnionBuildType } from '#types/cdef/social';
import { e } from '#types/events';

/** Pages of `ActModel`. */
export const enum SlotState {
  Locked = 0,
  /** The player may build it. */
  Free = 1,
  Begun = 2,
  Done = 3,
  /** Only officers may. */
  Missing = 5,
  /** It will be gone soon. */
  Leaving = 6,
  /** The alliance has it, but it stands nowhere; the player may place it. */
  Unplaced = 7,
  Elsewhere = 8,
}

export interface Slot {
  row: Row<'GangBuild'>;
  /** Of a tower that is there. */
  towerId: string;
}

const LOCKED = 54128;
const NEEDS_MEMBERS = 21161;
const NEEDS_SCIENCE = 21162;
const NEEDS_LAND = 21216;
const ENOUGH = 21202;
const NO_LAND = 21205;
const OFFICERS_ONLY = 21203;

const isPlaced = (place: Point | null): place is Point => place !== null && place.X > 0 && place.Y > 0;
const kindOf = ({ Type }: Row<'GangBuild'>): UnionBuildType => Type;

export const infoOf = ({ row, towerId }: Slot): GangBuildInfo | null =>
  App.F.getGangUnitBuildInfo(row.Id, towerId);
export const placeOf = ({ row, towerId }: Slot): Point | null => App.F.getGangBuildPos(row.Id, towerId);

// ---- which -------------------------------------------------------------------------------------------------------

/** The next tower, then those that somebody should look after. */
function towers(rows: readonly Row<'GangBuild'>[]): Slot[] {
  const all = App.F.getAllGangFlag().values;
  const next = rows.filter(({ SubType }) => SubType === all.length + 1).slice(0, 1);
  const inNeed = all.filter(({ BuildInfo, Pos }) => {
    const isWell = BuildInfo?.BGood && BuildInfo.Do >= 0 && !(BuildInfo.Check > 0);
    return BuildInfo && !(isWell && isPlaced(Pos));
  });
  return [
    ...next.map((row) => ({ row, towerId: '' })),
    ...inNeed.flatMap(({ CId, Id }) => {
      const row = csvMgr.getCsvData('GangBuild')?.[CId];
      return row ? [{ row, towerId: Id }] : [];
    }),
  ];
}

export function slotsOf(kind: UnionBuildType): Slot[] {
  const rows = csvMgr.getDataArr('GangBuild', { Type: kind });
  if (kind === UnionBuildType.GangFlag) return towers(rows);
  const built = rows.filter(({ Id }) => App.F.getGangResourceInfoByID(Id));
  const shown = kind === UnionBuildType.GangResours && built.length > 0 ? built.slice(0, 1) : rows;
  return shown.map((row) => ({ row, towerId: '' }));
}

// ---- how far -----------------------------------------------------------------------------------------------------

const hasLand = (): boolean => App.F.getCompleteGangLandCount() > 0;

/** What is still missing, line by line; empty once it can be built. */
export function lockOf(slot: Slot): string {
  const { row } = slot;
  const [members, science] = [row.SumMemNum, row.GangSkillId];
  if (infoOf(slot)) return '';
  const lacksMembers = members > 0 && App.F.getTotalMemberAmount() < members;
  const lacksScience = science > 0 && !App.F.isStudyGangSkillState(science);
  const lines: string[] = [];
  if (lacksMembers || lacksScience) {
    const learnt = csvMgr.getCsvData('GangScienceSkill')?.[science];
    if (members > 0) lines.push(LMgr.Targs(NEEDS_MEMBERS, members));
    if (learnt) lines.push(LMgr.Targs(NEEDS_SCIENCE, LMgr.TC(learnt.Name) + learnt.Lv));
  } else if (kindOf(row) !== UnionBuildType.GangLand && !hasLand()) lines.push(LMgr.TN(NEEDS_LAND));
  return lines.length > 0 ? [LMgr.TN(LOCKED), ...lines].join('\n') : '';
}

export function stateOf(slot: Slot): SlotState {
  const info = infoOf(slot);
  const place = placeOf(slot);
  const mayBuild = App.F.IsUnionManageUser();
  if (lockOf(slot)) return SlotState.Locked;
  if (!info) return mayBuild ? SlotState.Free : SlotState.Missing;
  if (place && !isPlaced(place)) return mayBuild ? SlotState.Unplaced : SlotState.Elsewhere;
  if (info.Check > 0) return SlotState.Leaving;
  return info.BGood ? SlotState.Done : SlotState.Begun;
}

// ---- what a tap does ---------------------------------------------------------------------------------------------

/** Where to begin: the tile from which the window was opened. */
export type Near = readonly [x: number, y: number];

function begin({ row, towerId }: Slot, [x, y]: Near): void {
  const map = CMapData.it();
  const home = map.selfInfo;
  const [atX, atY] = x < 0 || y < 0 ? [home?.xTile ?? 0, home?.yTile ?? 0] : [x, y];
  if (map.IsInWorldMap) {
    CGame.ui.hideAllPanel();
    CGame.dispatchEvent(e.e20063, row.Id, towerId, atX, atY);
    return;
  }
  map.gangBuildCfgID = row.Id;
  map.gangBuildUnitID = towerId;
  MapMgr.it().sendWorldMapInfo(atX, atY, false);
}

function beginNew(slot: Slot, near: Near): void {
  const kind = kindOf(slot.row);
  if (App.F.getGangBuildCurrentCount(kind) >= App.F.getGangBuildMaxCount(kind)) tell(ENOUGH);
  else if (kind !== UnionBuildType.GangLand && !hasLand()) tell(NO_LAND);
  else begin(slot, near);
}

function goTo(place: Point | null): void {
  if (!place) return;
  CGame.ui.hideAllPanel();
  MapMgr.it().sendWorldMapInfo(place.X, place.Y, true);
}

const visit = (slot: Slot): void => goTo(placeOf(slot));
const refuse = (): void => tell(OFFICERS_ONLY);

/** Nothing happens to what is locked. */
const ACTS: { readonly [State in SlotState]?: (slot: Slot, near: Near) => void } = {
  [SlotState.Free]: beginNew,
  [SlotState.Unplaced]: begin,
  [SlotState.Begun]: visit,
  [SlotState.Done]: visit,
  [SlotState.Leaving]: visit,
  [SlotState.Missing]: refuse,
  [SlotState.Elsewhere]: refuse,
};

export const actOn = (slot: Slot, near: Near): void => ACTS[stateOf(slot)]?.(slot, near);
