// The player's alliance. This file has its battles: rallies, who defends together, and what it explores; the classes that
// it extends have the rest.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { beforeRecord } from '#core/start/beforeRecord';
import {
  ArrowType,
  type ById,
  type GameReplies,
  type GangBuildInfo,
  type GangMuster,
  type MarchData,
  type Point,
  type Received,
  type TaskData,
  type Time,
} from '#protocol/index';
import { e } from '#types/events';
import { fromRecord } from '../player/fromRecord';
import { storeOf } from '../stores';
import { TaskDataInfo } from '../tasks/TaskDataInfo';
import { FamilyExchange } from './FamilyExchange';

/** Somebody has called for a rally. */
export interface RallyNotice {
  itemData: Received<GameReplies['S2C_NMusterObj']>;
  desStr: string;
}

export class FamilyData extends FamilyExchange {
  static {
    register('FamilyData', this);
    fromRecord(({ ProbeId, ProbeOver, ProbePos, ProbeNUm, ProbeTask }) =>
      FamilyData.it().syncGangProbeInfo(ProbeId, ProbeOver, ProbePos, ProbeNUm, ProbeTask),
    );
    beforeRecord(() => {
      const { auction, worldAuction } = FamilyData.it();
      for (const either of [auction, worldAuction]) either.forgetTimes();
    });
  }

  private rallies: GangMuster[] = [];
  private rallyById: ById<GangMuster> = {};
  /** Marches of those who lead a rally. */
  private leaders: readonly string[] = [];
  private notices: RallyNotice[] = [];
  /** Rallies that others have called for, and attacks by their marches. */
  private fights = new Set<string>();
  /** Those that the player hasn't looked at. */
  readonly newFights = new Set<string>();
  gangFightInfoCount = 0;

  /** What the player has looked for among the alliances that he can join. */
  searchedAlliance = '';
  /** To which alliance he has applied last. */
  appliedTo = 0;

  /** What the alliance explores: an event, where and until when, and its task. */
  gangProbeEventID = 0;
  gangProbePos: Point | null = null;
  gangProbeEndTime: Time = 0;
  gangProbeTaskData: TaskDataInfo | null = null;
  /** Events done today. */
  gangProbeCount = 0;

  static it(): FamilyData {
    return storeOf(FamilyData);
  }

  // ---- rallies -----------------------------------------------------------------------------------------------------

  syncMusterList(rallies: GangMuster[] = []): void {
    this.rallies = rallies.filter(Boolean);
    this.rallyById = {};
    for (const rally of this.rallies) {
      if (rally.Obj) this.rallyById[rally.Obj.Id] = rally;
      for (const march of [...this.getMusterMarch(rally.Marches), ...this.getMusterMarch(rally.DefMarches)])
        App.M?.updateWorldMarch(march);
    }
    const before = this.leaders;
    this.leaders = this.rallies.flatMap(({ Obj }) => Obj?.LId ?? []);
    for (const leader of before) if (!this.leaders.includes(leader)) CGame.dispatchEvent(e.e33023, leader);
    this.noteFights();
    CGame.dispatchEvent(e.e33020);
  }

  private noteFights(): void {
    const before = this.fights;
    const others = this.rallies.filter(({ Obj }) => Obj?.LUid !== App.P.getUserId());
    this.fights = new Set(
      others.flatMap(({ Obj, Marches }) => Obj?.Id ?? this.getMusterMarch(Marches).map(({ Id }) => Id)),
    );
    for (const id of before) if (!this.fights.has(id)) this.newFights.delete(id);
    for (const id of this.fights) if (!before.has(id)) this.newFights.add(id);
  }

  getObjMuster(): Readonly<ById<GangMuster>> {
    return this.rallyById;
  }

  /** Where a building is being lost first, then what ends soonest. */
  getGangFigghtList(): readonly GangMuster[] {
    return this.rallies.sort(
      (a, b) =>
        Number(this.getGangBuildFlag(b)) - Number(this.getGangBuildFlag(a)) ||
        Math.sign(this.getLastTime(a) - this.getLastTime(b)) ||
        0,
    );
  }

  /** Enemies stand at a building that loses its durability. */
  getGangBuildFlag(rally: GangMuster | null): boolean {
    return (
      losing(rally) !== null &&
      this.getMusterMarch(rally?.Marches).some(({ Arrow }) => Arrow === ArrowType.Stop)
    );
  }

  /** When the building is lost, or the first march arrives. */
  getLastTime(rally: GangMuster | null): Time {
    const [march] = this.getMusterMarch(rally?.Marches);
    if (!march) return 0;
    const building = march.Arrow === ArrowType.Stop ? losing(rally) : null;
    return building ? endOf(building) : App.U.getMarchLastSec(march);
  }

  getMusterMarch(marches: ById<MarchData> | null = {}): MarchData[] {
    return Object.values(marches ?? {}).filter(Boolean);
  }

  getSelfMarch(rally: GangMuster): MarchData | null {
    const marches = [...this.getMusterMarch(rally.Marches), ...this.getMusterMarch(rally.DefMarches)];
    return marches.find(({ UId }) => UId === App.P.getUserId()) ?? null;
  }

  getMainJiJieData(): readonly RallyNotice[] {
    return this.notices;
  }

  setMainJiJieData(notice: RallyNotice): void {
    this.removeMainJiJieData(notice.itemData.MusterId ?? '');
    this.notices = [...this.notices, notice];
  }

  removeMainJiJieData(rallyId: string): void {
    this.notices = this.notices.filter(({ itemData }) => itemData.MusterId !== rallyId);
  }

  clearMainJiJieData(): void {
    this.notices = [];
  }

  get showFightRedFlag(): boolean {
    return this.newFights.size > 0;
  }

  // ---- exploration -------------------------------------------------------------------------------------------------

  syncGangProbeInfo(id = 0, end: Time = 0, tile: Point | null = null, done = 0, task?: TaskData): void {
    this.gangProbeEventID = id;
    this.gangProbeEndTime = end;
    this.gangProbePos = tile;
    this.gangProbeCount = done;
    this.syncGangProbeTask(task);
  }

  syncGangProbeTask(task: TaskData | null | undefined): void {
    this.gangProbeTaskData = task ? new TaskDataInfo(task) : null;
  }

  clearGangProbeInfo(tile: Point | null | undefined): void {
    const held = this.gangProbePos;
    if (tile && held && tile.X === held.X && tile.Y === held.Y)
      this.syncGangProbeInfo(0, 0, null, this.gangProbeCount);
  }

  HasGangProbeEvent(): boolean {
    const { gangProbePos: tile, gangProbeEndTime } = this;
    return tile !== null && tile.X > 0 && tile.Y > 0 && CGame.time.getLastSec(gangProbeEndTime) > 0;
  }

  /** The player has left: what he was, his name in the alliance's lists and his gifts are forgotten by who calls this. */
  override clearFamilyData(): void {
    super.clearFamilyData();
    this.rallies = [];
    this.notices = [];
    this.newFights.clear();
    this.fights.clear();
    this.gangFightInfoCount = 0;
  }
}

/** The target's building, if its durability falls. */
function losing(rally: GangMuster | null): GangBuildInfo | null {
  const { Land, Pagoda } = rally?.Tar?.Gang ?? {};
  const building = (Pagoda ?? Land)?.BuildInfo;
  return building && building.Do < 0 ? building : null;
}

/** Nothing ends while it's whole. */
function endOf({ HpCur, HpMax, Do, DoTime }: GangBuildInfo): Time {
  const left = Math.min(HpMax, HpCur + (CGame.time.serverTime - DoTime) * Do);
  return left === HpMax ? Number.MAX_VALUE : CGame.time.serverTime + Math.ceil(Math.max(0, left) / -Do);
}
