// The deployment's settings from "config_json", and the names of the start-up files.
import { capabilities } from '#engine/index';
import { page } from '../channel/page';
import { service } from '../hub/services';
import { DeviceText, LocalStorageMgr } from '../storage/LocalStorageMgr';

/** Set by the build. */
declare const CLIENT_VERSION: string;

/** Every key may be absent. */
export interface ClientConfig {
  /** Hosts of the login server: for plain pages, and for builds with a channel's login. */
  ips: string[];
  ports: number[];
  payUrl: string;
  use_sdk: boolean;
  use_zip: boolean;
  /** Variant of the chat platform's build. */
  wxGameType: number;
  touTiaoGameType: number;
  /** Store review: payment and some features are hidden. */
  tiShenType: boolean;
  delayPayType: number;
  hideAndroidPay: boolean;
  encrypt: boolean;
  /** Reservation build. */
  yuyue: boolean;
  maidainRequire: boolean;
  httpsUrl: string;
  httpUrl: string;
  switchServer: unknown[];
  /** By which channels know the game: `krv`, `chat2`, `chat2Game` … */
  appIds: Record<string, string>;
  /** Updates may also come from servers without https. */
  allowHttpUpdates: boolean;
  /** Texts of failures before the tables are there, by language and id. */
  errorCode: Record<string, Record<string, string>>;
}

const FALLBACKS: ClientConfig = {
  ips: [],
  ports: [],
  payUrl: '',
  use_sdk: false,
  use_zip: false,
  wxGameType: 0,
  touTiaoGameType: 0,
  tiShenType: false,
  delayPayType: 0,
  hideAndroidPay: false,
  encrypt: false,
  yuyue: false,
  maidainRequire: false,
  httpsUrl: '',
  httpUrl: '',
  switchServer: [],
  appIds: {},
  allowHttpUpdates: false,
  errorCode: {},
};

const DESIGN_WIDTH = 750;
const DESIGN_HEIGHT = 1334;

export const GameConfig = {
  /** Null until the file is loaded. */
  config: null as Partial<ClientConfig> | null,

  CONFIG_VersionRES: 'default_version.res.json',
  CONFIG_CFG: 'config_json',
  CONFIG_RES: 'default_cfg.res.json',
  CONFIG_GLOBAL: 'Global_json',
  CONFIG_MULTILINGUAL: 'Multilingual_json',
  CONFIG_RES_TEX: 'default.res.json',
  LOAD_GAME_CFG: 'game',
  LOAD_GAME_GROUP: 'load_game_group',
  GAME_CFG: 'game_cfg',
  MAIN_CITY_MAP: 'maincitymap_json',
  WORD_MAP: 'worldmapclient_json',
  CS_SUCFFLE_MAP: 'csmapscuffle_json',
  CONFIG_STORY: 'GuideStory_json',
  CONFIG_GUIDE_BATTLE: 'GuideBattle_json',
  CONFIG_WXAppoint: 'WXAppoint_json',

  /** One setting, with a harmless value while the file isn't there. */
  get<Key extends keyof ClientConfig>(key: Key): ClientConfig[Key] {
    return GameConfig.config?.[key] ?? FALLBACKS[key];
  },

  /** By which a channel knows the game. */
  appId(name: string): string {
    const id = GameConfig.get('appIds')[name] ?? '';
    if (!id)
      console.warn(`config.json has no "${name}" in "appIds": the channel gets an empty id at the login`);
    return id;
  },

  getIps: () => GameConfig.get('ips'),
  getPorts: () => GameConfig.get('ports'),
  useSdk: () => GameConfig.get('use_sdk'),
  getYuYue: () => GameConfig.get('yuyue'),
  getHttpUrl: (secure: boolean) => GameConfig.get(secure ? 'httpsUrl' : 'httpUrl'),

  /** Text of a failure in the chosen language, else in the first. */
  getError(id: number): string {
    const texts = GameConfig.get('errorCode');
    const chosen = LocalStorageMgr.it().get(DeviceText.DEFAULT_LANGUAGE);
    return (chosen && texts[Number(chosen)]?.[id]) || (texts[0]?.[id] ?? '');
  },

  /** Apps tell the version that their updates have reached. */
  getVerSionStr: (): string => `ver: ${service('CheckVersion')?.getLocalVersion() || CLIENT_VERSION}`,

  /** Folder of the resources. */
  getRoot: () => page.resourceRoot ?? 'resource/',
  getDesignW: () => DESIGN_WIDTH,
  getDesignH: () => DESIGN_HEIGHT,
  getDesignScale: () => DESIGN_WIDTH / DESIGN_HEIGHT,
  getWindowScale: () => capabilities.windowRatio,
};
