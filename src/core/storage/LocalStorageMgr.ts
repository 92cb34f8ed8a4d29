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
}

function accountKey(key: AccountText): string {
  const [host, port] = service('LoginMgr')?.getLoginIpPort() ?? [];
  return port ? `qelt_${host}_${port}_${key}` : key;
}

export class LocalStorageMgr {
  private static readonly instance = new LocalStorageMgr();

  static it(): LocalStorageMgr {
    return LocalStorageMgr.instance;
  }

  get(key: DeviceText): string | null {
    return storage.get(key);
  }

  set(key: DeviceText, text: string): void {
    storage.set(key, text);
  }

  getAccountText(key: AccountText): string | null {
    const name = accountKey(key);
    if (key !== AccountText.PASSWORD) return storage.get(name);
    // Earlier versions kept passwords in the clear: they are read until the next one is saved.
    return secrets.get(name) ?? storage.get(name);
  }

  setAccountText(key: AccountText, text: string): void {
    const name = accountKey(key);
    if (key !== AccountText.PASSWORD) {
      storage.set(name, text);
      return;
    }
    secrets.set(name, text);
    storage.remove(name);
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
