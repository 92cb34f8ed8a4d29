// What the core and the UI framework ask of services above them, by registered name. A service `implements` its row,
// and the compiler sees that it still fits. Features call each other directly, not through this list.
import type { FamilyData } from '#data/alliance/FamilyData';
import type { Player } from '#data/player/Player';
import type { CWorldSearchData } from '#data/records/CWorldSearchData';
import type { Sharing } from '#hosts/Sharing';
import type { CrossWarUser, MilestoneData, Received, UserData } from '#protocol/index';
import type { UIManage } from '#ui/framework/UIManage';
import type { UIUtils } from '#ui/utils/UIUtils';
import type { SoundManager } from '../sound/SoundManager';
import type { CheckVersion } from '../update/CheckVersion';

type User = Received<UserData>;

export interface Ports {
  UIManage: UIManage;
  UIUtils: UIUtils;
  UIRegister: { register(): void };
  CommonTip: {
    showLabelTip(text: string): void;
    showPowerTip?(from: number, to: number): void;
    showNetErrorTip(text: string, onOk: () => void, owner: object): void;
  };
  LoginMgr: {
    init(): void;
    loginConnect(): void;
    autoConnect(): void;
    getLoginIpPort(): [host: string, port: number | undefined];
    sendResLoadingTime(ms: number): void;
    C2SJoinGame(): void;
    goGame(): void;
    getServerInfo(): { Id: number; Ip: string } | null;
    authenticate(): void;
    setSubPackageLoading(close: boolean, page?: number): void;
  };
  Sharing: Sharing;
  YuYueMgr: { requireYuYueLogin(): void };
  CMapManage: {
    clear(): void;
    readonly IsLookModel: boolean;
    initLayer(layer: object): void;
    startGame(): void;
  };
  CMapData: {
    cleanData(full?: boolean): void;
    setFastDrag(on: boolean): void;
    /** Frees the locks of requests whose replies never came. */
    freeLocks(): void;
    /** Areas of the city that are open. */
    getMaxMapUnlockedCount(): number;
    /** The player record's parts. */
    syncSelfWorldMapData(map: User['WorldMap']): void;
    initMainMapData(city: User['MainCity']): void;
    initBuildLevData(builds: User['Build']): void;
    updateHospitalInfo(hospital: User['Hospital']): void;
    setVisitData(visit: User['Visit']): void;
    updateCityMapMaskData(): void;
    syncUnitMapDistance(): void;
    initArmyBuildInfo(supplies: User['ArmVal']): void;
    initCaptureInfo(capture: User['Capture']): void;
    searchData: CWorldSearchData;
  };
  CSMapData: { cleanData(): void; setWarState(war: CrossWarUser): void };
  GuideManage: {
    readonly isNewUser: boolean;
    initGuidInfo(): void;
    checkAndShowGuideInfo(): void;
    /** Full: the finished steps too. */
    cleanData(full?: boolean): void;
    updateGuidHistory(finished: readonly number[]): void;
    clearTestInfo(): void;
    checkFirstDuplicateInfo(): void;
  };
  BattleMgr: { update(elapsed: number): void; exitBattle(): void; getGoFight(): boolean };
  EmperorData: { getIsKuaFuGoFight(showTip: boolean): boolean };
  SoundManager: SoundManager;
  CheckVersion: CheckVersion;
  GameStart: { takeLogin(user: UserData): void; prepareStores(): void; sendFirstQueries(): void };
  GlobalMgr: { C2SWG(num: number): void; C2SPing(): void; C2SOpenDay(): void };

  Player: Player;
  FamilyData: FamilyData;
  // Stores and managers that take their part of the player record, or count red points when the player's items change.
  MiniGameData: {
    updateGameList(games: User['CircusTroupeMap']): void;
    updateLogList(scores: User['CircusTroupeLog']): void;
  };
  AutoBattData: {
    updateInfo(battle: User['AutoMonster']): void;
    updateMonsterInfo(battle: User['AutoMonsterCom']): void;
  };
  GrandLoginData: { initData(logs: User['GrandLogs']): void };
  UnionTaskData: {
    syncMTaskList(tasks: User['GangMTaskDatas']): void;
    syncDTaskList(tasks: User['GangDTaskDatas'], clear: boolean): void;
    syncWTaskCompleteInfo(ids: User['GangWTaskOk']): void;
    initForbesInfo(flag?: number, time?: number, common?: number, special?: number, bought?: number): void;
  };
  SuperShopData: { syncShopList(offers: User['SHeroGift']): void };
  FirstRechargeData: {
    syncRechargeInfo(recharge: User['Recharge2']): void;
    syncStatue(force: boolean): void;
  };
  WelfareMgr: { syncRedHotFlag(): void };
  RoleSkinData: { countRoleSkinJiHuoRP(): void };
  NewShopData: { countExhangeRP(): void; setCurCacheAc(): void };
  MilestoneData: { getSortServerAllData(): Record<string, MilestoneData | undefined> };
  FunOpenMgr: { C2SOpenFlag(ids: string[]): void };
  MailMgr: { sendQueryMailList(): void; sendQueryQuestionInfo(): void };
}
