// Everything that the client remembers on the device, with one key each.
import { secrets, storage } from '#engine/index';
import { service } from '../hub/services';
import { parseJson } from '../runtime/parseJson';

/** Settings that each player on this device has for himself. */
export const enum PlayerSetting {
  MUSIC_STATE = 'musicStateData',
  MUSIC_VOLUME = 'musicVolumeData',
  SOUND_STATE = 'soundStateData',
  SOUND_VOLUME = 'soundVolumeData',
  SHOW_MAP_TILES = 'showMapTiles',
  SHOW_MAP_UNIT_MOVIE = 'showMapUnitMovie',
  SET_FRAMERATE = 'SetFrameRate',
  SET_MAP_LEVEL = 'SetMapLevel',
  SET_AUTO_MINING_FULL_GAME = 'SetAutoMiningFullGame',
  /** "0" is fast. */
  SET_CITY_FAST_DRAG_MODEL = 'setCityFastDragModel',
  SHOW_CITY_BUILD_NAME = 'showCityBuildName',
  SET_USE_SLG_MENU_MODEL = 'setUseSLGMenuModel',
  EXCHANGESHOP = 'exchangeShop',
  DAYGIFTTIP = 'dayGiftTip',
  ALLNEWACTIVITY = 'allNewActivity',
  /** Names, the last one first. */
  LAST_WINDOWS = 'lastWindows',
  /** How the game that runs would end now. */
  CUT_OFF_GAME = 'cutOffGame',
}

/** Texts that the device keeps whoever plays. */
export const enum DeviceText {
  /** Index of the chosen language. */
  DEFAULT_LANGUAGE = 'defaultLanguage',
  /** The notice that opened by itself last. */
  OPEN_NOTIC_STATE = 'openNoticState',
  SUBTITLE = 'subtile',
  LOGIN_TIME = 'login_time',
}

/** What is remembered of the account, apart for each login server. */
export const enum AccountText {
  ACCOUNT = 'account',
  PASSWORD = 'password',
  ACCOUNT_STATE = 'accountState',
  /** Who played here without an account of his own before somebody else did. */
  VISITOR = 'visitor',
  VISITOR_PASSWORD = 'visitorPassword',
  /** Names that a visitor has asked for without an answer so far. */
  NEW_NAMES = 'newNames',
}

/** A new language begins with a fresh page: where the browser keeps nothing, the address tells it. */
const languageOfAddress = (): string | null =>
  /^#language=(\d+)$/.exec(globalThis.location?.hash ?? '')?.[1] ?? null;

function accountKey(key: AccountText): string {
  const [host, port] = service('LoginMgr')?.getLoginIpPort() ?? [];
  return port ? `qelt_${host}_${port}_${key}` : key;
}

async function keepAccountText(key: AccountText, text: string, isSecret: boolean): Promise<boolean> {
  const name = accountKey(key);
  const [store, other] = isSecret ? [secrets, storage] : [storage, secrets];
  const isKept = store.set(name, text);
  other.remove(name);
  return isKept;
}

export class LocalStorageMgr {
  private static readonly instance = new LocalStorageMgr();

  static it(): LocalStorageMgr {
    return LocalStorageMgr.instance;
  }

  get(key: DeviceText): string | null {
    return storage.get(key) ?? (key === DeviceText.DEFAULT_LANGUAGE ? languageOfAddress() : null);
  }

  set(key: DeviceText, text: string): void {
    const isKept = storage.set(key, text);
    if (!isKept && key === DeviceText.DEFAULT_LANGUAGE && globalThis.location)
      location.hash = `language=${text}`;
  }

  /** Earlier versions kept everything in the clear: that is read until the next account is saved. */
  getAccountText(key: AccountText): string | null {
    const name = accountKey(key);
    return secrets.get(name) ?? storage.get(name);
  }

  /** Another window may have saved an account meanwhile. */
  refreshAccount(): Promise<void> {
    return secrets.refresh();
  }

  /** Answers whether the account will be known after a restart. Some channels give ones that are their own password. */
  async setAccount(account: string, password: string, state: number): Promise<boolean> {
    const kept = await Promise.all([
      keepAccountText(AccountText.ACCOUNT, account, account === password),
      keepAccountText(AccountText.PASSWORD, password, true),
      keepAccountText(AccountText.ACCOUNT_STATE, String(state), false),
    ]);
    return kept.every(Boolean);
  }

  /** Nobody else knows a visitor's name and password: without them his city is lost. */
  setVisitor(name: string, password: string): void {
    void keepAccountText(AccountText.VISITOR, name, false);
    void keepAccountText(AccountText.VISITOR_PASSWORD, password, true);
  }

  /** With their passwords. */
  setNewNames(names: string): void {
    void keepAccountText(AccountText.NEW_NAMES, names, true);
  }

  /** Values of one setting by player. Damaged texts count as absent. */
  getSettings(key: PlayerSetting): Record<string, unknown> {
    const settings = parseJson(storage.get(key));
    return typeof settings === 'object' && settings !== null ? { ...settings } : {};
  }

  getSetting<T>(key: PlayerSetting, userId: string | number): T | undefined {
    return this.getSettings(key)[userId] as T | undefined;
  }

  setSetting(key: PlayerSetting, userId: string | number, value: unknown): void {
    storage.set(key, JSON.stringify({ ...this.getSettings(key), [userId]: value }));
  }
}
