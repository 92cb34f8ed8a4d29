// What the core and the UI framework ask of services above them, by registered name. A service `implements` its row,
// and the compiler sees that it still fits. Features call each other directly, not through this list.
import type { ActivitySwitchRow } from '#data/activities/tables';
import type { FamilyData } from '#data/alliance/FamilyData';
import type { UnionTaskData } from '#data/alliance/UnionTaskData';
import type { MCData } from '#data/famousCities/MCData';
import type { Player } from '#data/player/Player';
import type { FunOpenData } from '#data/progress/FunOpenData';
import type { CWorldSearchData } from '#data/records/CWorldSearchData';
import type { Sharing } from '#hosts/Sharing';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type {
  BuildType,
  CrossWarData,
  CrossWarUser,
  GHelp,
  ItemPair,
  MapObjType,
  MarchData,
  MilestoneData,
  MoveCityType,
  Received,
  UserData,
} from '#protocol/index';
import type { RefreshType } from '#types/cdef/world';
import type { e } from '#types/events';
import type { CMapIndex } from '#types/map';
import type { OwnMarch } from '#types/records';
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
    /** In a dialog that the player closes. */
    inform(text: string): void;
    showPowerTip?(from: number, to: number): void;
    showNetErrorTip(text: string, onOk: () => void, owner: object): void;
    /** The popup of what the player has just received. */
    showAwards(pairs: readonly Readonly<ItemPair>[]): void;
    /** A question with yes and no. `canSilence` adds a box "don't ask again", which the answer tells. */
    ask(question: string, onYes: (ticked: boolean) => void, canSilence?: boolean): void;
  };
  WaitingSign: {
    /** Shows that the server is still being asked; the player can go on. */
    show(isWaiting: boolean): void;
    tellNoAnswer(): void;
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
    getServerInfoByIndex(id: number): { Name: string } | null;
    authenticate(): void;
    setSubPackageLoading(close: boolean, page?: number): void;
  };
  Sharing: Sharing;
  YuYueMgr: {
    registerMsg(): void;
    requireYuYueLogin(): void;
    hasReserved(): boolean;
    C2SAppoint(flag: 0 | 1): void;
  };
  CMapManage: {
    clear(): void;
    readonly IsLookModel: boolean;
    showLookMap(): void;
    hiddenLookMap(place: { readonly x: number; readonly y: number }): void;
    initLayer(layer: object): void;
    startGame(): void;
    ChangeSceneView(map: CMapIndex, x?: number, y?: number): void;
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
    setRefreshLockedFlag(lock: RefreshType, locked: boolean): void;

    readonly IsInCityMap: boolean;
    readonly IsInWorldMap: boolean;
    /** The player's city on the world map. */
    readonly selfInfo: { readonly xTile: number; readonly yTile: number };
    /** Who has captured the player. */
    readonly selfCaptureMaster: { readonly Obj?: { readonly UId: number } | null } | null;
    getBuildUnitByType(type: BuildType): { readonly objId?: string } | null;
    /** By `BuildType`. */
    getAllBuildTypeMaxLv(): Readonly<Record<string, number>>;
    getUnitByID(id: string): { readonly cfgID: number; readonly IsArmyBuildUnit: boolean } | null;
    getFunOpenData(type: BuildType): FunOpenData | null;
    getTotalSpaceTiles(): number;
    isHasBuildBuilding(type: BuildType): boolean;
    getMaxLevelBuildUnitByType(type: BuildType): { readonly level: number } | null;
    getArmyFreeAmount(armsId: number): number;
    IsHospitalWork(): boolean;
    /** Visits to friends' cities that still give something today. */
    getVisitMainCityAwardLastNum(): number;
    /** Names and levels of what the tables know. */
    getCfgTypeName(type: MapObjType, id: number): string;
    getResLevel(type: MapObjType, id: number): number;
    /** How something on a map looks: a picture, or an animation. */
    getGroundPicture(x: number, y: number): string;
    getCfgTypeAnimationOrIconData(
      type: MapObjType,
      id: number,
      level?: number,
      iconOnly?: boolean,
      castleId?: number,
    ): {
      readonly loadIconState: boolean;
      readonly loadIconStr: string;
      readonly animationData: {
        readonly animationType: string;
        readonly animationId: number;
        readonly actType: string;
      };
    };
    /** Marches of others and help for one's own come with the world map. */
    updateWorldMarch?(march: MarchData): void;
    isHasMyHelpCollectRes?(): ReadonlySet<string> | null;
    getArmyBuildInfoByType(type: BuildType): { readonly Cur: number } | null;
    /** Marches and alliance land come with the world map. */
    createWorldMarchData?(march: MarchData): WorldMarchData;
    getSelfMarchList?(): ReadonlyMap<string, OwnMarch>;
    getSelfMarchByID?(id: string): OwnMarch | null;
    getSelfMaxMarchCount?(): number;
    checkBuildInGangLane?(x: number, y: number, size: number): boolean;
    upateSearchPos(x: number, y: number): boolean;
    /** Opens once the next map is shown. */
    setAutoOpenWnd(window: string, args: readonly unknown[]): void;
    /** Raised once the next map is shown. */
    setAutoDispatchEvent?(event: e): void;
    /** What an action that lacked an item needs to go on once it's bought; empty, 0 or null is nothing. */
    curActionMarchID: string;
    curAddSpeedItemCfgID: number;
    curFastBuyData: { x: number; y: number } | null;
  };
  /** The world's messages come with the world map. */
  MapMgr: {
    sendWorldMapInfo?(x: number, y: number, select?: boolean): void;
    /** -1: any; -2: ruins. */
    sendWorldSearch?(type: MapObjType, subType: number, cfgId: number): void;
    sendEasyBuyMsg(type: number, cfgId: number, index: number, amount: number): void;
    sendWorldMapEnter?(): void;
    sendWorldMapQuit?(): void;
    /** Asks for a march's troops. */
    sendQueryMarchInfo?(marchId: string): void;
    sendWorldMarchFast?(marchId: string, itemId: number): void;
    sendWorldMatchReturn?(marchId: string, itemId: number): void;
  };
  UnionMgr: {
    C2SMusterDel(id: string): void;
    C2SWMMoveCity(itemId: number, x: number, y: number): void;
    /** Helps another member, or all. */
    sendC2S_GangSupplyHelp(callId: string): void;
    /** Asks the alliance for help with what is under way. */
    sendC2S_GangSendHelp(kind: GHelp, text: string, list: number[], marchId?: string): void;
  };
  FriendsMgr: { C2SShowBaseInfo(userId: number): void };
  ActivityData: {
    /** Running activities of a group of the main screen, and those of one kind of page. */
    getMainBtnTypeAcData(group: number): readonly { cfg: ActivitySwitchRow }[] | null;
    getUITypeAllAcData(group: number, kind: number): readonly { cfg: ActivitySwitchRow }[];
  };
  MingChenMgr: { sendQueryMCApply(): void };
  /** Red packets by id. 0: a share can be taken, 1 it was, 2 nothing is left. */
  UnionBuyRedBagMgr: {
    getRedBagListData(): Readonly<Record<string, { isGetState: number }>>;
    getRedBagSystemListData(): Readonly<Record<string, { isGetState: number }>>;
  };
  ChatData: { countMoveCityCostData(type: MoveCityType): number };
  CSMapData: {
    readonly InCSMap: boolean;
    /** On the map where everybody fights everybody. */
    readonly IsInCrossServiceSucffleMap?: boolean;
    cleanData(): void;
    setWarState(war: CrossWarUser): void;
    getCSActivityInfoByID(id: number): CrossWarData | null;
  };
  GuideManage: {
    readonly isNewUser: boolean;
    /** The opening movie of a new player runs. */
    readonly IsGameInitMovie: boolean;
    readonly isInSoftGuide: boolean;
    /** A tutorial of a single feature runs. */
    readonly isInFunGuide: boolean;
    /** What a new player may already do. */
    readonly isShowBuildButton: boolean;
    /** No step runs that the player must follow. */
    readonly IsFreeStatue: boolean;
    showDesktopIconGuide(): void;
    /** Leads the player to a task: a main one, one of the day, a step of the story. */
    showTaskGuide?(id: number): void;
    showTaskDayGuide?(id: number): void;
    showPlotTaskDayGuide?(id: number): void;
    /** The hand that points the way comes back later. */
    resetGuideHandTime(): void;
    readonly isCanDrag: boolean;
    readonly isLockedDelete: boolean;
    readonly isShowUnlockMapTile: boolean;
    readonly isCanUnlockTile: boolean;
    /** The pointing hand follows what moves. */
    syncGuildInfo(): void;
    checkNextStep(isDone: boolean): void;
    /** Begins the lesson about new areas, if it waits. */
    checkUnlockMapGuide?(): void;
    /** Looks for a lesson about a function that waits; `anyway`: also while windows are open. */
    checkSpaceGuideInfo?(anyway: boolean): void;
    isInitMovieComplete(): void;
    initGuidInfo(): void;
    checkAndShowGuideInfo(): void;
    /** Full: the finished steps too. */
    cleanData(full?: boolean): void;
    updateGuidHistory(finished: readonly number[]): void;
    clearTestInfo(): void;
    checkFirstDuplicateInfo(): void;
    /** What the tutorial teaches just now. */
    IsHeroLearnSkillGuide(): boolean;
    IsHeroUpgradeStarGuide(): boolean;
    IsHeroUpgradeLevelGuide(): boolean;
    /** Leads to where a task is done; `kind`: 1 main, 2 daily, 3 story or road, 4 weekly. */
    setTmpTaskGuideInfo(type: number, target: number, count: number, kind: number): void;
  };
  BattleMgr: { update(elapsed: number): void; exitBattle(): void; getGoFight(): boolean };
  EmperorData: {
    getIsKuaFuGoFight(showTip: boolean): boolean;
    readonly emperorOpenActivity?: { readonly isOpen: boolean };
  };
  SoundManager: SoundManager;
  CheckVersion: CheckVersion;
  GameStart: { takeLogin(user: UserData): void; prepareStores(): void; sendFirstQueries(): void };
  GlobalMgr: { C2SWG(num: number): void; C2SPing(): void; C2SOpenDay(): void };

  Player: Player;
  FamilyData: FamilyData;
  // Stores and managers that take their part of the player record, or count red points when the player's items change.
  /** What buildings of the city ask: whether something waits there. */
  ArenaMgr: { readonly isChanllege?: boolean; countChanllegeNum(): void; C2SArenaGSR?(): void };
  UnionTaskData: UnionTaskData;
  MCData: MCData;
  MilestoneData: {
    getSortServerAllData(): Record<string, MilestoneData | undefined>;
    /** The last one that the server has reached. */
    getOverMilestoneId(): number;
  };
  /** A new chapter waits for the player to see his rewards. */
  TaskMgr: { showPlotOpenState: boolean };
  FunOpenMgr: { C2SOpenFlag(ids: string[]): void };
  MailMgr: { sendQueryMailList(): void; sendQueryQuestionInfo(): void };
}
