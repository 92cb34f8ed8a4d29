// What mini-game hosts offer beyond a page. They install it before the client starts; elsewhere nothing answers.
import { page } from './page';

type Call<Request = void, Answer = void> = (request: Request) => Promise<Answer | undefined>;
type Callback<Answer = void> = { callback: (answer: Answer) => void };

export interface LaunchData {
  /** Where the player came from. */
  scene?: number | string;
  query?: Record<string, string>;
}

export interface ChatLogin {
  uid: string;
  token: string;
  openid: string;
}

/** What the chat platform's channel says of itself. */
export interface ChatChannel {
  /** 1: there is a customer service. */
  kf?: number;
  qqgroup?: string;
  ispay?: string;
  chid?: string;
  subchid?: string;
}

export interface Profile {
  errMsg?: string;
  userInfo?: { nickName: string; avatarUrl: string; city?: string; province?: string };
}

export interface SystemInfo {
  screenHeight: number;
  safeArea?: { top: number };
  platform: string;
}

/** A rectangle on the stage that a button of the host covers. */
export interface Placement {
  x: number;
  y: number;
  btnWidth: number;
  btnHeight: number;
  stageWidth: number;
  stageHeight: number;
}

export interface Settings {
  /** Some platforms say 1. */
  authSetting: Record<string, boolean | number>;
}

export interface Platform {
  // ---- login and the player
  login: Call<
    | { callback: (first: unknown, login: ChatLogin | undefined, device: number) => void }
    | { isShouQuanState: boolean; callback: (login: { userId: string }) => void }
  >;
  getSdkLoginInfo: Call<Callback<ChatLogin | undefined>>;
  inintShareSdkAc: Call<Callback<ChatChannel>>;
  getUserInfo: Call<void, Profile>;
  /** "scope.userInfo": the profile may be read. */
  getSetting: Call<void, Settings>;
  createUserInfoButton: Call<{
    otherData?: object;
    destroyBtnStata?: boolean;
    callback?: (result: Profile) => void;
    fisrtChuFaShouQuanstate?: boolean;
    settingData?: Settings;
    callbackAc?: () => void;
  }>;
  /** 0: its window closes; 2: another page of it opens. */
  removeShouQuanBtnAc: Call<0 | 2>;
  toutiaoIsLoginAccount: Call<{ force: boolean }, { isLogin: boolean }>;
  ttLoGinUIAc: Call<{ callbackAc: () => void }>;
  createRole: Call<object>;
  gotoGame: Call<object>;
  gotoValidlevel: Call<{ maiDianRequire: boolean }>;
  sendEvent: Call<string>;

  // ---- the host
  /** 2: an iPhone or iPad. */
  getPlatform: Call<Callback<number>>;
  getWXSystemInfo: Call<Callback<SystemInfo>>;
  onshowData: Call<Callback<LaunchData>>;
  /** At every return to the game. */
  onShow: Call<Callback<LaunchData>>;
  onWheel: Call<Callback<{ deltaY: number }>>;
  setFramesAc: Call<number>;
  setVibrateLong: Call<object>;
  exitMiniProgram: Call<object>;
  setClipboardData: Call<{ textStr: string }>;
  showModalAc: Call<{ titleStr: string; showCancel: boolean; callbackAc: () => void }>;

  // ---- sharing, videos, payment
  showShareMenu: Call<{ callback?: () => void }>;
  shareAppMessage: Call<{ maiDianRequire: boolean; query: string; callback: () => void }>;
  /** Calls back only for a video that was watched to its end. */
  createRewardedVideoAd: Call<{ maiDianRequire: boolean; adUnitId: string; callback: () => void }>;
  pay: Call<object>;

  // ---- texts, pictures, service
  /** `callback` once the text may be shown to others; else `showTip`. */
  createNameCheckAc: Call<{
    needData: { content: string };
    ticket?: string;
    userId?: number;
    showTip: (text: string) => void;
    callback: () => void;
  }>;
  /** `ispay` 2: the official account's page instead of customer service. */
  clickOnLineKeFuAc: Call<{
    vip: number;
    sid: string | number;
    userid: number;
    nickname: string;
    level: number;
    ispay: 0 | 2;
    titleStr?: string;
    imgStr?: string;
  }>;
  /** The answer has "accept" under the id of each template that the player allows. */
  requestSubscribeMessage: Call<{
    remindType: number;
    tmplIds: string[];
    callback: (answer: Record<string, string>, extra: Record<string, string>) => void;
  }>;
  reviewImag: Call<{ urls: string[]; curUrl: string }>;
  createGameClubButton: Call<{ btnState: 0 | 1; otherData: Placement }>;
  /** `imageState` 6: a picture was chosen. */
  chooseImage: Call<Callback<{ imageState: number; base64Str: string }>>;
}

/** Takes every call and never answers. */
export const DebugPlatform = new Proxy({} as Platform, {
  get: (_, name) => (name === 'then' ? undefined : async () => undefined),
});

page.platform ??= DebugPlatform;

export const platform = page.platform;

/** The player lets the game read his profile there. */
export const mayReadProfile = async (): Promise<boolean> =>
  Number((await platform.getSetting())?.authSetting['scope.userInfo']) === 1;
