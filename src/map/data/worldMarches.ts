// Marches around the player's view, his own, and those that he is warned of.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import {
  ArrowType,
  type ById,
  type MarchData,
  type MarchMsg,
  MarchType,
  type Received,
} from '#protocol/index';
import { WorldMonsterType } from '#types/cdef/index';
import { e } from '#types/events';
import { WorldMarchData } from './WorldMarchData';

/**
 * Every march is held under its objID, and the same object sits in both this map and `own` when it
 * is the player's. `warnings` holds separate objects, so a change to a march reaches them only
 * through updateWorldMarch.
 */
const all = new Map<string, WorldMarchData>();
const own = new Map<string, WorldMarchData>();
const warnings = new Map<string, WorldMarchData>();
/** Of these the player has been warned enough: they stay in his lists, but the screen doesn't flash for them. */
const dismissed = new Set<string>();

/** `GangHelp` kind of gathering. */
const GATHERING = 3;

const touches = (march: WorldMarchData, x: number, y: number): boolean =>
  (march.xStart === x && march.yStart === y) || (march.xEnd === x && march.yEnd === y);
const gathersAt = (march: WorldMarchData, x: number, y: number): boolean =>
  march.xMusterTile === x && march.yMusterTile === y;

/**
 * ReCall as the wanted arrow stands for any direction, but marches on their way home are then left
 * out unless GangBag is the type asked for. So Null with ReCall finds each march that isn't
 * returning, whatever its type.
 */
function fits(march: WorldMarchData, type: MarchType, arrow: ArrowType): boolean {
  const isAnyArrow = arrow === ArrowType.ReCall;
  return (
    (type === MarchType.Null || march.type === type) &&
    (isAnyArrow ? !march.IsReturn || type === MarchType.GangBag : march.arrow === arrow)
  );
}

function keep(march: WorldMarchData): boolean {
  // Has to be asked before the march is stored, or nothing would ever count as new.
  const isNew = !all.has(march.objID);
  all.set(march.objID, march);
  return isNew;
}

const isOfPlayer = (march: WorldMarchData): boolean => march.IsOwn && march.type !== MarchType.ZSFreeGift;

/** Whoever tells it first, the march itself or a list: that it turns home is heard of once. */
function keepOwn(march: WorldMarchData): void {
  // The earlier object is read before it is replaced, because its arrow is what the new one is
  // compared with. A march that is first heard of when already returning has no earlier object and
  // raises no event.
  const before = own.get(march.objID);
  own.set(march.objID, march);
  if (before && before.arrow !== march.arrow && march.IsReturn) CGame.dispatchEvent(e.e20100, march.objID);
}

/** Marches to the emperor's city count as friends' when they are of the player's alliance. */
const isFriendly = (march: WorldMarchData): boolean =>
  march.IsHelpType ||
  (march.type === MarchType.EmperorCity &&
    (march.IsOwn || (march.gangID > 0 && march.gangID === App.P.getGangId())));

const byArrival = (a: WorldMarchData, b: WorldMarchData): number => a.endTime - b.endTime;
/**
 * Sorts a fresh array, soonest arrival first, so the order of `warnings` itself is left alone.
 */
const warned = (wanted: (march: WorldMarchData) => boolean): WorldMarchData[] =>
  [...warnings.values()].filter(wanted).sort(byArrival);
const isWarned = (wanted: (march: WorldMarchData) => boolean, withIgnored: boolean): boolean =>
  [...warnings.values()].some((march) => (withIgnored || march.isShowTip) && wanted(march));

const isProbe = ({ type }: WorldMarchData): boolean => type === MarchType.RuinsProbe;
/**
 * What is neither friendly nor a probe is hostile. Of a rally only the leader's march counts: five
 * hostile marches that share a teamMasterMarchID make one entry, not five.
 */
const isHostile = (march: WorldMarchData): boolean =>
  !isFriendly(march) &&
  !isProbe(march) &&
  (march.type !== MarchType.Muster || march.objID === march.teamMasterMarchID);

export const worldMarches = {
  cleanMarches(): void {
    for (const marches of [all, own, warnings, dismissed]) marches.clear();
  },

  createWorldMarchData: (record: Received<MarchData>): WorldMarchData => WorldMarchData.from(record),
  createWorldMarchDataEx: (record: Received<MarchMsg>): WorldMarchData => WorldMarchData.fromList(record),

  // ---- changes ---------------------------------------------------------------------------------------------------

  syncSelfWorldMarchList(marches: Received<ById<MarchData>> = {}): void {
    // The list replaces `own` as a whole, and a call without one empties it. As the earlier arrows
    // are gone by then, no turn for home is announced from here.
    own.clear();
    for (const record of Object.values(marches)) {
      const march = WorldMarchData.from(record ?? {});
      keep(march);
      own.set(march.objID, march);
    }
    CGame.dispatchEvent(e.e20087);
  },

  /** Whether it's one of the player's. */
  updateWorldMarch(record: Received<MarchData>, tells = true): boolean {
    const march = WorldMarchData.from(record);
    const isNew = keep(march);
    const isOwn = isOfPlayer(march);
    const warning = warnings.get(march.objID);
    // The warning's own object is brought up to date in place, since it isn't the one that keep()
    // has just stored.
    warning?.updateBaseData(march);
    if (isOwn) {
      keepOwn(march);
      CGame.dispatchEvent(e.e20087);
    }
    // `tells` silences just these two events. Those for the player's own marches and for warnings
    // go out regardless, and a new march is announced before it is reported as changed.
    if (tells && isNew) CGame.dispatchEvent(e.e20038, march);
    if (tells) CGame.dispatchEvent(e.e20037, march);
    if (warning) CGame.dispatchEvent(e.e10023);
    return isOwn;
  },

  deleteWorldMarch(id: string): void {
    // Looked up before the deletes, because listeners of e20039 get the march itself, or null when
    // the id was unknown. `warnings` isn't touched: deleteFSMarch does that.
    const march = all.get(id) ?? own.get(id) ?? null;
    all.delete(id);
    const wasOwn = own.delete(id);
    CGame.dispatchEvent(e.e20039, id, march);
    if (wasOwn) CGame.dispatchEvent(e.e20087);
  },

  /** All marches around. What is known of their troops stays known. */
  syncWorldMarchList(records: readonly Received<MarchMsg>[]): void {
    const marches = records.map((record) => WorldMarchData.fromList(record));
    const listed = new Set(marches.map(({ objID }) => objID));
    // The player's own marches stay even when the list leaves them out. The keys are copied first,
    // since deleteWorldMarch takes entries out of the same map.
    for (const id of [...all.keys()]) if (!listed.has(id) && !own.has(id)) worldMarches.deleteWorldMarch(id);
    for (const march of marches) {
      const known = all.get(march.objID);
      // Only a march with full details and an unchanged arrow is updated in place. With another
      // arrow the new object replaces it, which lets keepOwn still see the old arrow and announce
      // the turn for home.
      if (known?.isFullInfo && known.arrow === march.arrow) {
        known.updateBaseData(march);
        continue;
      }
      keep(march);
      if (isOfPlayer(march)) keepOwn(march);
    }
    CGame.dispatchEvent(e.e20040, [...all.keys()]);
  },

  // ---- questions -------------------------------------------------------------------------------------------------

  getWorldMarches: (): ReadonlyMap<string, WorldMarchData> => all,
  getWorldMarchByID: (id: string): WorldMarchData | null => all.get(id) ?? null,
  getSelfMarchByID: (id: string): WorldMarchData | null => own.get(id) ?? null,
  getSelfMarchList: (): ReadonlyMap<string, WorldMarchData> => own,
  // IsCanBattle compares strictly: at a value of 3, another march may start while 2 are in `own`,
  // but not while 3 are. Returning marches count as long as they are in there.
  getSelfMaxMarchCount: (): number => App.P.getAttrib().getAttr('MarchQueue'),
  /** Whether the player may start another march. */
  IsCanBattle: (): boolean => own.size < worldMarches.getSelfMaxMarchCount(),

  // An empty id gets an empty list at once; searching for it would match any march whose
  // teamMasterMarchID is empty as well. The leader is part of the result when its
  // teamMasterMarchID is its own id.
  getTeamMarchList: (leader: string): WorldMarchData[] =>
    leader ? [...all.values()].filter(({ teamMasterMarchID }) => teamMasterMarchID === leader) : [],
  checkInMusterMarch: (leader: string): boolean =>
    worldMarches.getTeamMarchList(leader).some((march) => march.IsOwn),

  /** Of the player's; `leads`: at the place of a rally only who leads it counts. */
  getSelfMarchByPos(
    x: number,
    y: number,
    type = MarchType.Null,
    arrow = ArrowType.ReCall,
    leads = true,
  ): WorldMarchData | null {
    for (const march of own.values()) {
      if (!fits(march, type, arrow)) continue;
      const isLeader = !leads || march.teamMasterMarchID === march.objID;
      // For a march from (10,20) to (30,40) that gathers at (12,22), either end matches whoever
      // leads, while (12,22) matches only the leader unless `leads` is false. The first match in
      // the order of the map wins.
      if (touches(march, x, y) || (gathersAt(march, x, y) && isLeader)) return march;
    }
    return null;
  },

  getMarchByPosAllData: (
    x: number,
    y: number,
    type = MarchType.Null,
    arrow = ArrowType.ReCall,
  ): WorldMarchData[] =>
    [...all.values()].filter(
      (march) => fits(march, type, arrow) && (touches(march, x, y) || gathersAt(march, x, y)),
    ),

  // Marches in `all` go first, and there anyone at the rally's place counts. The fallback to `own`
  // keeps the default of `leads`, so there only a leader does.
  getMarchByPos: (
    x: number,
    y: number,
    type = MarchType.Null,
    arrow = ArrowType.ReCall,
  ): WorldMarchData | null =>
    worldMarches.getMarchByPosAllData(x, y, type, arrow)[0] ??
    worldMarches.getSelfMarchByPos(x, y, type, arrow),

  /** Whether the player may lead another rally against monsters. */
  isCanCreatePVEMuster(): boolean {
    // A target without a row in WorldMapMonster gives undefined here and so doesn't use up a
    // place.
    const led = [...own.values()].filter(
      (march) =>
        march.type === MarchType.Muster &&
        !march.IsReturn &&
        march.objID === march.teamMasterMarchID &&
        csvMgr.getDataById('WorldMapMonster', march.targetCfgID)?.Type === WorldMonsterType.TYPE_4,
    );
    return led.length < Global.it().getWorldPVEMusterMaxCount();
  },

  /** Gathering marches that the alliance can still help. */
  isHasMyHelpCollectRes(): ReadonlySet<string> | null {
    const gathers = ({ type, IsStopModel }: WorldMarchData): boolean =>
      type === MarchType.Collection || (type === MarchType.GangIron && IsStopModel);
    // Missing collectInfo or Help counts as no help yet. With a maximum of 10, a march that was
    // helped 9 times is found and one with 10 isn't.
    const found = [...own.values()].filter(
      (march) => gathers(march) && (march.collectInfo?.Help ?? 0) < Global.it().getFamilyHelpMax(GATHERING),
    );
    // Null rather than an empty set, so a caller can test the result directly.
    return found.length > 0 ? new Set(found.map(({ objID }) => objID)) : null;
  },

  // ---- warnings --------------------------------------------------------------------------------------------------

  updateFSMarchList(records: readonly Received<MarchData>[] = []): void {
    // `dismissed` isn't cleared along with the warnings: addFSMarch consults it, so what was waved
    // away stays quiet in the new list.
    warnings.clear();
    for (const record of records) worldMarches.addFSMarch(record);
    if ([...warnings.values()].some(isFriendly)) CGame.dispatchEvent(e.e10025);
    CGame.dispatchEvent(e.e10023);
  },

  addFSMarch(record: Received<MarchData>): void {
    const march = WorldMarchData.from(record);
    // A dismissed leader silences the marches of its rally too, including those that join later.
    // No event is sent from here; updateFSMarchList sends one after the last record.
    march.isShowTip = !dismissed.has(march.objID) && !dismissed.has(march.teamMasterMarchID);
    warnings.set(march.objID, march);
  },

  deleteFSMarch(id: string): void {
    warnings.delete(id);
  },

  getFSAttackList: (): WorldMarchData[] => warned(isHostile),
  getFSHelpList: (): WorldMarchData[] => warned(isFriendly),
  getFSRuinsProbeList: (): WorldMarchData[] => warned(isProbe),
  // Given a leader's id, this finds the whole rally, in the order of the map and not by arrival.
  getFSMarchInfo: (id: string): WorldMarchData[] =>
    [...warnings.values()].filter((march) => march.objID === id || march.teamMasterMarchID === id),
  IsHasFSAttack: (withIgnored: boolean): boolean => isWarned(isHostile, withIgnored),
  IsHasFSHelp: (withIgnored: boolean): boolean => isWarned(isFriendly, withIgnored),
  IsHasFSRuinsProbeAttack: (withIgnored: boolean): boolean => isWarned(isProbe, withIgnored),

  setFSMarchCancel(ids: readonly string[]): void {
    for (const id of ids) {
      // Remembering the id covers warnings still to come, while the loop below marks those already
      // held.
      dismissed.add(id);
      for (const march of worldMarches.getFSMarchInfo(id)) march.isShowTip = false;
    }
    CGame.dispatchEvent(e.e10023);
  },
};
