// What lower layers ask of the way into the game.
import type { Sharing } from '#hosts/Sharing';
import type { UserData } from '#protocol/index';
import type { SoundManager } from '../../sound/SoundManager';
import type { CheckVersion } from '../../update/CheckVersion';

/**
 * Merges these rows into the empty `Ports` of `ports.ts`, so `service('LoginMgr')` gets its type
 * from here; nothing in this block exists at run time.
 */
declare module '../ports' {
  interface Ports {
    LoginMgr: {
      init(): void;
      loginConnect(): void;
      autoConnect(): void;
      getLoginIpPort(): [host: string, port: number | undefined];
      sendResLoadingTime(ms: number): void;
      C2SJoinGame(): void;
      goGame(): void;
      /**
       * Null has to be handled by callers, here and in `getServerInfoByIndex`, apart from the null
       * that `service` itself may give.
       */
      getServerInfo(): { Id: number; Ip: string } | null;
      getServerInfoByIndex(id: number): { Name: string } | null;
      authenticate(): void;
      setSubPackageLoading(close: boolean, page?: number): void;
    };
    GameStart: { takeLogin(user: UserData): void; prepareStores(): void; sendFirstQueries(): void };
    GlobalMgr: { C2SWG(num: number): void; C2SPing(): void; C2SOpenDay(): void };
    YuYueMgr: {
      registerMsg(): void;
      requireYuYueLogin(): void;
      hasReserved(): boolean;
      C2SAppoint(flag: 0 | 1, lost?: () => void): void;
    };
    /**
     * These last rows take a whole class as their type; the imports are type-only, so naming them
     * loads none of their code.
     */
    Sharing: Sharing;
    SoundManager: SoundManager;
    CheckVersion: CheckVersion;
  }
}
