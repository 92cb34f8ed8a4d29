// One march on the world map. Lists of hundreds come without troops; what an army consists of is asked for when needed.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { getResTypeName } from '#data/items/names';
import { type SpeedUp, wayBehind } from '#data/world/wayBehind';
import {
  ArrowType,
  CollectType,
  type MarchCollect,
  type MarchData,
  type MarchMsg,
  MarchType,
  type PVPBattleInfo,
  type Received,
} from '#protocol/index';

/**
 * With this Collect.Type the CId is a row of GangBuild, otherwise of WorldMapResource.
 */
const OF_ALLIANCE = 2;
const TREASURE = 8;
const ICONS: Partial<Record<number, number>> = {
  [CollectType.Gold]: 4,
  [CollectType.Wood]: 5,
  [CollectType.Food]: 6,
  [CollectType.Iron]: 7,
};
/**
 * IsFSAttackModel is true for whatever isn't listed, so a new type of march counts as an attack
 * until it's added here.
 */
const PEACEFUL = [MarchType.Look, MarchType.Help, MarchType.Muster, MarchType.RuinsProbe, MarchType.Capture];

/**
 * Both kinds of record are filled in by take. Only from adds troops, gathering and items and sets
 * isFullInfo; a march from fromList has null or empty values there. updateBaseData then carries
 * newer records into an existing march without losing those details. Time left and progress aren't
 * stored but computed from startTime, totalSec and the speed-ups.
 */
export class WorldMarchData {
  objID = '';
  type: MarchType = MarchType.Null;
  arrow: ArrowType = ArrowType.ReCall;
  xStart = 0;
  yStart = 0;
  xEnd = 0;
  yEnd = 0;
  startTime = 0;
  endTime = 0;
  /** Seconds of the way before speed-ups. */
  totalSec = 0;
  /**
   * Pairs of a time and the seconds gained; getLastSec uses only the second number.
   */
  addSpeedReport: readonly SpeedUp[] = [];
  /** Tiles that the target covers. */
  targetSize = 1;
  targetType = 0;
  targetCfgID = 0;
  userID = 0;
  userName = '';
  userHead = '';
  userLevel = 0;
  gangID = 0;
  gangCode = '';
  endUserId = 0;
  endGangId = 0;
  marchCastle = 0;
  /** Of a rally: its leader's march, and where it gathers. */
  teamMasterMarchID = '';
  musterID = '';
  xMusterTile = 0;
  yMusterTile = 0;
  gangBagT = 0;
  battleInfo: PVPBattleInfo | null = null;
  collectInfo: MarchCollect | null = null;
  items: readonly (readonly number[])[] = [];
  isFullInfo = false;
  isShowTip = true;

  static from(march: Received<MarchData>): WorldMarchData {
    const data = new WorldMarchData();
    data.take(march);
    data.battleInfo = march.Info ?? null;
    data.collectInfo = march.Collect ?? null;
    data.items = march.Items ?? [];
    data.isFullInfo = true;
    return data;
  }

  /**
   * Renames the short keys to those of the full record, so that defaults and conversions are kept
   * in one place, in take.
   */
  static fromList(m: Received<MarchMsg>): WorldMarchData {
    const data = new WorldMarchData();
    data.take({
      Id: m.A,
      Type: m.B,
      Arrow: m.C,
      Sta: m.D,
      End: m.E,
      STime: m.F,
      ETime: m.G,
      Sec: m.H,
      SpeedUp: m.J,
      Tiles: m.K,
      UId: m.L,
      UName: m.N,
      UHead: m.O,
      ULv: m.P,
      MCastle: m.Q,
      EndUId: m.T,
      EndGangId: m.U,
      LId: m.W,
      MusterId: m.X,
      MusterPos: m.Y,
      GangId: m.Z,
      GangCode: m.AA,
      GangBagT: m.EE,
      TType: m.FF,
      TCId: m.GG,
    });
    return data;
  }

  /**
   * Writes each field it handles, with a default where the record has nothing. A partial record
   * therefore resets what it leaves out; to merge one, use updateBaseData.
   */
  private take(march: Received<MarchData>): void {
    this.objID = march.Id ?? '';
    this.type = Number(march.Type ?? MarchType.Null);
    this.arrow = Number(march.Arrow ?? ArrowType.ReCall);
    this.xStart = Number(march.Sta?.X ?? 0);
    this.yStart = Number(march.Sta?.Y ?? 0);
    this.xEnd = Number(march.End?.X ?? 0);
    this.yEnd = Number(march.End?.Y ?? 0);
    this.startTime = Number(march.STime ?? 0);
    this.endTime = Number(march.ETime ?? 0);
    this.totalSec = Number(march.Sec ?? 0);
    // Pairs without a gain are dropped, as one undefined would turn the sum in getLastSec into
    // NaN.
    this.addSpeedReport = (march.SpeedUp ?? []).flatMap(([at, gained]) =>
      gained === undefined ? [] : [[Number(at), Number(gained)] as const],
    );
    // Uses || rather than ??, so that 0 and the NaN of a missing value both become 1.
    this.targetSize = Number(march.Tiles) || 1;
    this.targetType = Number(march.TType ?? 0);
    this.targetCfgID = Number(march.TCId ?? 0);
    this.userID = Number(march.UId ?? 0);
    this.userName = march.UName ?? '';
    this.userHead = march.UHead ?? '';
    this.userLevel = Number(march.ULv ?? 0);
    this.gangID = Number(march.GangId ?? 0);
    this.gangCode = march.GangCode ?? '';
    this.endUserId = Number(march.EndUId ?? 0);
    this.endGangId = Number(march.EndGangId ?? 0);
    this.marchCastle = Number(march.MCastle ?? 0);
    this.teamMasterMarchID = march.LId ?? '';
    this.musterID = march.MusterId ?? '';
    this.xMusterTile = Number(march.MusterPos?.X ?? 0);
    this.yMusterTile = Number(march.MusterPos?.Y ?? 0);
    this.gangBagT = Number(march.GangBagT ?? 0);
  }

  /** Everything but the troops, from a newer record of the same march. */
  updateBaseData(newer: WorldMarchData): void {
    if (newer.objID !== this.objID) return;
    // Read before the assignment below overwrites them.
    const { battleInfo, collectInfo, items, isFullInfo, isShowTip, xMusterTile, yMusterTile } = this;
    // An empty list counts as not told, not as no speed-ups, so the known ones stay.
    const speedUps = newer.addSpeedReport.length > 0 ? newer.addSpeedReport : this.addSpeedReport;
    // Both coordinates must be above 0; otherwise the former gathering place is kept as a whole,
    // never mixed with the new one.
    const hasPlace = newer.xMusterTile > 0 && newer.yMusterTile > 0;
    // Later sources win: the newer record goes over this march, then the kept details go over the
    // newer record. So even a full record doesn't replace the troops here.
    Object.assign(this, newer, { battleInfo, collectInfo, items, isFullInfo, isShowTip });
    this.addSpeedReport = speedUps;
    if (!hasPlace) {
      this.xMusterTile = xMusterTile;
      this.yMusterTile = yMusterTile;
    }
  }

  // ---- what it does ----------------------------------------------------------------------------------------------

  get IsReturn(): boolean {
    return this.arrow === ArrowType.Return;
  }
  get IsMusterWait(): boolean {
    return this.arrow === ArrowType.Muster;
  }
  get IsMusterGo(): boolean {
    return this.arrow === ArrowType.MusterGo;
  }
  get IsStopModel(): boolean {
    return this.arrow === ArrowType.Stop;
  }
  /**
   * Also true while it stands still or waits for a rally.
   */
  get IsWork(): boolean {
    return this.arrow !== ArrowType.ReCall && !this.IsReturn;
  }
  get IsBattleRun(): boolean {
    return this.arrow === ArrowType.Go || this.IsMusterGo;
  }
  get IsHelpType(): boolean {
    return this.type === MarchType.Help || this.type === MarchType.Capture;
  }
  get IsTreasureModel(): boolean {
    return this.type === MarchType.Treasure;
  }
  get IsFSAttackModel(): boolean {
    return !PEACEFUL.includes(this.type);
  }
  get IsOwn(): boolean {
    return this.userID === App.P.getUserId();
  }
  /** The members of a rally follow its leader unseen. */
  get IsHiddenMember(): boolean {
    // The leader's own march carries its own id as teamMasterMarchID and so stays visible, as do
    // members before the rally sets out.
    return this.type === MarchType.Muster && this.IsMusterGo && this.objID !== this.teamMasterMarchID;
  }
  /** A free gift is seen only by who gets it. */
  get IsCanShowMarch(): boolean {
    return this.type !== MarchType.ZSFreeGift || this.endUserId === App.P.getUserId();
  }

  // ---- its way ---------------------------------------------------------------------------------------------------

  private get elapsed(): number {
    // A start that is still ahead of the server's clock counts as 0 seconds, not as negative time.
    return Math.max(0, CGame.time.serverTime - this.startTime);
  }

  /** Seconds; below 0 once it's due. */
  getLastSec(): number {
    // Each speed-up counts in full from the moment it's in the list: 100 seconds, 20 elapsed and
    // 30 gained leave 50.
    return this.totalSec - this.elapsed - this.addSpeedReport.reduce((sum, [, gained]) => sum + gained, 0);
  }

  /** The share of the way, without speed-ups. */
  getPercent(): number {
    // The comparison also covers a way of 0 seconds, which gives 1 without dividing by zero.
    return this.elapsed < this.totalSec ? this.elapsed / this.totalSec : 1;
  }

  /** The share of the way behind it after so many seconds. */
  progressAt(seconds: number): number {
    // Takes the time from the caller instead of the clock and, unlike getPercent, counts the
    // speed-ups.
    return wayBehind(seconds, this.totalSec, this.addSpeedReport);
  }

  // ---- its troops ------------------------------------------------------------------------------------------------

  getHeros() {
    return (this.battleInfo?.Hero ?? []).filter(({ Id }) => Id > 0);
  }

  getArms(aliveOnly = false) {
    return App.U.getPVPBattleInfoArms(this.battleInfo, aliveOnly);
  }

  getTotalArmyCount(): number {
    // Squads without arms or with a negative number add nothing.
    return (this.battleInfo?.Plan ?? []).reduce((sum, { Arm }) => sum + Math.max(0, Arm?.Num ?? 0), 0);
  }

  // ---- how it's shown --------------------------------------------------------------------------------------------

  /** What it gathers, or 0. */
  private get resource(): number {
    const { collectInfo } = this;
    // On the move it gathers nothing, even if the record already names a place.
    if (!this.IsStopModel || !collectInfo) return 0;
    return collectInfo.Type === OF_ALLIANCE
      ? (csvMgr.getDataById('GangBuild', collectInfo.CId)?.SubType ?? 0)
      : (csvMgr.getDataById('WorldMapResource', collectInfo.CId)?.Type ?? 0);
  }

  getResTypeName(): string {
    const kind = this.collectInfo?.Type;
    // Other kinds, such as 1 and 3 for treasures, have no resource name.
    return (kind === 0 || kind === OF_ALLIANCE) && this.resource > 0 ? getResTypeName(this.resource) : '';
  }

  /** 1 to 3 by its largest squad, 4 to 7 by what it gathers, 8 at a treasure. */
  getStatueIcon(): number {
    const { collectInfo } = this;
    // Where there is gathering info it decides alone; the type of the march is asked only without
    // it.
    const isAtTreasure = collectInfo
      ? collectInfo.Type === 1 || collectInfo.Type === 3
      : this.IsTreasureModel;
    // Treasure goes first, then the resource, then the troops. The last two steps depend on this
    // order, as a treasure's CId would otherwise be looked up as a resource.
    if (this.IsStopModel && isAtTreasure) return TREASURE;
    const gathers = ICONS[this.resource];
    if (gathers) return gathers;
    // Plans without arms drop out here.
    const squads = (this.battleInfo?.Plan ?? []).flatMap(({ Arm }) => Arm ?? []);
    // Of equal squads the first one wins. The start value with CId 0 stands in when there are
    // none, which ends in 0 below.
    const largest = squads.reduce(
      (best, arm) => ((arm.Num ?? 0) > (best.Num ?? 0) ? arm : best),
      squads[0] ?? { CId: 0, Num: 0 },
    );
    const row = largest.CId > 0 ? csvMgr.getDataById('Arms', largest.CId) : null;
    // Arms types count from 0 and signs from 1, so type 2 shows sign 3; 0 means that no row was
    // found.
    return row ? row.Type + 1 : 0;
  }
}
