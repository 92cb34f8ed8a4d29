// What the core and the UI framework ask of services above them, by registered name. A service `implements` its row,
// and the compiler sees that it still fits. Features call each other directly, not through this list.
import type { UserData } from '#protocol/index';
import type { UIManage } from '#ui/framework/UIManage';

export interface Ports {
  UIManage: UIManage;
  UIUtils: {
    /** Moves the UI root below the host's safe area. */
    syncTopOffset(refresh?: boolean): void;
  };
  UIRegister: { register(): void };
  CommonTip: {
    showLabelTip(text: string): void;
    showNetErrorTip(text: string, onOk: () => void, owner: object): void;
  };
  LoginMgr: {
    init(): void;
    loginConnect(): void;
    autoConnect(fromBackground: boolean): void;
    getLoginIpPort(): [host: string, port: number | undefined];
    sendResLoadingTime(ms: number): void;
    C2SJoinGame(): void;
    getServerInfo(): { Id: number; Ip: string } | null;
    authenticate(): void;
    setSubPackageLoading(close: boolean, page?: number): void;
  };
  CMapManage: {
    clear(): void;
    readonly IsLookModel: boolean;
    initLayer(layer: object): void;
    startGame(): void;
  };
  CMapData: {
    cleanData(full?: boolean): void;
    setMapText(name: 'city' | 'world', text: string): void;
    setFastDrag(on: boolean): void;
    /** Frees the locks of requests whose replies never came. */
    freeLocks(): void;
  };
  CSMapData: { cleanData(): void; setMapText(text: string): void };
  GuideManage: {
    readonly isNewUser: boolean;
    initGuidInfo(): void;
    checkAndShowGuideInfo(): void;
    cleanData(): void;
  };
  BattleMgr: { update(elapsed: number): void; exitBattle(): void };
  EmperorData: { getIsKuaFuGoFight(showTip: boolean): boolean };
  SoundManager: {
    setBgOn(on: boolean): void;
    setBgVolume(volume: number): void;
    setEffectVolume(volume: number): void;
  };
  SoundControl: { playClick(): void; playDefaultMusic(): void };
  CheckVersion: { init(done: () => void): void; getVersion(): string };
  GameStart: { prepareStores(): void; sendFirstQueries(): void };
  MiningData: { setAutoFullGame(on: boolean): void };
  Player: { setUserData(user: UserData): void };
  GlobalMgr: { C2SWG(num: number): void; C2SPing(): void };
}
