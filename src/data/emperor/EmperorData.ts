// The emperor's city: its war, who reigns and holds the offices, its decrees and treasury, and who guards it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type {
  DLPHObj,
  EmperorCityBattleLog,
  EmperorCityData,
  EmperorCityGCZL,
  EmperorCityGCZLLog,
  EmperorCityOwner,
  EmperorCityPos,
  Flag,
  GameReplies,
  MarchData,
  Received,
  Time,
} from '#protocol/index';
import { storeOf } from '../stores';
import { tell } from '../tell';
import { type ChronicleLine, getGCZLRecrodDes, getRecordTypeListData } from './chronicle';
import { DecreeMode, issueDecree } from './issueDecree';
import { type Decree, decrees, offices } from './tables';

type Info = Received<GameReplies['S2C_EmperorCityInfo']>;
const WEEK = 604_800;
const BANNED = 55005;
/** `Type` of decrees that are in force at once, and `MinType` of the one that forbids a player to attack. */
const ORDERS = 2;
const NO_ATTACKS = 11;

export class EmperorData {
  static {
    register('EmperorData', this);
  }

  private info: Info | null = null;
  private garrison: Record<string, WorldMarchData> = {};
  /** Who leads the garrison; -1 is nobody. */
  private leader = -1;

  static it(): EmperorData {
    return storeOf(EmperorData);
  }

  // ---- the city ------------------------------------------------------------------------------------------------------

  setCityInfo(info: Info): void {
    this.info = info;
  }

  getCityInfo(): Info | null {
    return this.info;
  }

  /** A war for the throne runs or is announced. */
  get isWarKnown(): boolean {
    return this.emperorOpenActivity.endTime > 0 && this.getEmperorFunOpen();
  }

  getEmperorFunOpen(): boolean {
    return Global.it().getEmperorCityOpen() === 1;
  }

  /** `endTime`: of the war that runs, or the start of the next one. */
  get emperorOpenActivity(): { isOpen: boolean; endTime: Time; cityType: 0 } {
    if (!this.info) return { isOpen: false, endTime: 0, cityType: 0 };
    const { State, StartTime = 0, EndTime = 0 } = this.info;
    if (State === 1 && this.getEmperorFunOpen()) return { isOpen: true, endTime: EndTime, cityType: 0 };
    const isAhead = StartTime > CGame.time.serverTime;
    return { isOpen: false, endTime: isAhead ? StartTime : StartTime + WEEK, cityType: 0 };
  }

  getEmperorCityData(): EmperorCityData | null {
    return this.info?.EmperorCityData ?? null;
  }

  getEmperorCity(): Info['EmperorCity'] | null {
    return this.info?.EmperorCity ?? null;
  }

  /** Who is crowned. */
  isEmperorData(): EmperorCityOwner | null {
    const owner = this.getEmperorCityData()?.OwnerCur;
    return owner?.Set === 1 ? owner : null;
  }

  isMyEmperorState(): boolean {
    return this.isEmperorData()?.UId === App.P.getUserId();
  }

  /** Of the realm: the emperor's choice, or the server's name. */
  getEmperorStateName(withServer = false): string {
    const server = service('LoginMgr')?.getServerInfo();
    const chosen = this.getEmperorCityData()?.OwnerCur?.Name;
    const name = chosen || (server && service('LoginMgr')?.getServerInfoByIndex(server.Id)?.Name) || '';
    return withServer ? `${name}#${server?.Id ?? ''}` : name;
  }

  changeWorldName(name: string): void {
    const owner = this.getEmperorCityData()?.OwnerCur;
    if (owner) owner.Name = name;
  }

  historyEmperorData(): readonly EmperorCityOwner[] {
    return this.getEmperorCityData()?.OwnerLogs ?? [];
  }

  getBattleLog(): readonly EmperorCityBattleLog[] {
    return this.getEmperorCityData()?.BattleLogs ?? [];
  }

  getGiftLog(): NonNullable<EmperorCityData['GiftLogs']> {
    return this.getEmperorCityData()?.GiftLogs ?? {};
  }

  // ---- offices -------------------------------------------------------------------------------------------------------

  getJobMaxTypeData(rank: number): readonly Row<'EmperorCityPos'>[] {
    return offices()[rank] ?? [];
  }

  private get holders(): EmperorCityPos[] {
    return Object.values(this.getEmperorCityData()?.PosList ?? {});
  }

  /** By office. */
  getHasJobData(): Record<string, EmperorCityPos> {
    return Object.fromEntries(this.holders.map((holder) => [holder.Pos, holder]));
  }

  getJobPlayerData(office: number): EmperorCityPos | null {
    return this.getHasJobData()[office] ?? null;
  }

  getJobPlayerIdData(userId: number): EmperorCityPos | null {
    return this.getEmperorCityData()?.PosList?.[userId] ?? null;
  }

  getJobCDData(office: number): Time {
    return this.getEmperorCityData()?.PosCD?.[office] ?? 0;
  }

  // ---- decrees -------------------------------------------------------------------------------------------------------

  getGCZLTypeData(type: number): Decree[] {
    return decrees().filter(({ cfg }) => cfg.Type === Number(type));
  }

  getGCZLIdData(id: number): Decree | undefined {
    return decrees().find(({ cfg }) => cfg.Id === Number(id));
  }

  /** The one of this type that is in force or being funded. */
  getGCZLData(type: number | string): EmperorCityGCZL | null {
    const rows = csvMgr.getCsvData('EmperorCityGCZL') ?? {};
    const held = Object.values(this.getEmperorCityData()?.GCZLMap ?? {});
    return held.find(({ Id }) => rows[Id]?.Type === Number(type)) ?? null;
  }

  getDLServerData(): Readonly<Record<string, DLPHObj | undefined>> {
    return this.getEmperorCityData()?.DLPHData ?? {};
  }

  requireGCZL(id: number, Do: Flag, mode = DecreeMode.Direct, target = 0): void {
    const decree = this.getGCZLIdData(id);
    if (decree) issueDecree(this, decree, Do, mode, target);
  }

  getRecordTypeListData(kind: number): ChronicleLine[] {
    return getRecordTypeListData(kind, this.getEmperorCityData());
  }

  getGCZLRecrodDes(kind: number, record: EmperorCityGCZLLog): string {
    return getGCZLRecrodDes(kind, record);
  }

  /** Whether the player may attack anybody: a decree can forbid it, but not during the war. */
  isFightState(showTip = false): boolean {
    if (this.emperorOpenActivity.isOpen) return true;
    const order = this.getGCZLData(ORDERS);
    const isBan = order && this.getGCZLIdData(order.Id)?.cfg.MinType === NO_ATTACKS;
    if (!isBan || order.KeepTime <= CGame.time.serverTime || order.TUid !== App.P.getUserId()) return true;
    if (showTip) tell(BANNED);
    return false;
  }

  // ---- garrison ------------------------------------------------------------------------------------------------------

  /** The largest team leads; of equal ones that which set out last. */
  updateGoList({ List = [] }: { List?: MarchData[] }): void {
    this.garrison = {};
    for (const march of List) {
      const shown = App.M?.createWorldMarchData(march);
      if (shown) this.garrison[shown.objID] = shown;
    }
    const teams = List.filter(({ Info }) => Info).sort(
      (a, b) => (b.Info?.MArm ?? 0) - (a.Info?.MArm ?? 0) || (b.STime ?? 0) - (a.STime ?? 0),
    );
    this.leader = teams[0]?.UId ?? -1;
  }

  getGoList(): Readonly<Record<string, WorldMarchData>> {
    return this.garrison;
  }

  getGoMarch(id: string): WorldMarchData | null {
    return this.garrison[id] ?? null;
  }

  getLingShiPlayerId(): number {
    return this.leader;
  }

  // ---- other servers -------------------------------------------------------------------------------------------------

  /** No war between servers stops scouts or marches. */
  getIsKuaFuZhenCha(_showTip = false): boolean {
    return false;
  }

  getIsKuaFuGoFight(_showTip = false): boolean {
    return false;
  }
}
