// The chat platform and the short-video platform, for trying the client's mini-games in a browser.
import type { HostPage } from '../../src/core/channel/page';
import type { Placement, Platform, Profile } from '../../src/core/channel/platform';
import { ask } from './dialog';
import { installLoadingPage } from './loadingPage';
import { payUrl, takeMoney } from './money';
import { choosePicture } from './picture';
import { PLAYER } from './player';
import { coverStage } from './stageButton';

const LOGIN = { uid: PLAYER, token: 'token-7', openid: 'open-7', userId: PLAYER };

async function profile(): Promise<Profile> {
  const avatarUrl = new URL('/heads/Lin.svg', new URL(await payUrl(), location.href)).href;
  return {
    errMsg: 'getUserInfo:ok',
    userInfo: { nickName: 'Lin', avatarUrl, city: 'Hangzhou', province: 'Zhejiang' },
  };
}

/** Not that maker's phone. */
const DEVICE = 1;

interface Purchase {
  money?: string;
  amount?: string;
  transactionid?: string;
  trade_no?: string;
  showTip?: (text: string) => void;
}

/** Texts with this word don't pass the host's check. */
const FORBIDDEN = 'forbidden';
const PICTURE_CHOSEN = 6;

/** Whether the player has let the game read his profile, and whether he is no guest. */
let mayRead = false;
let hasAccount = false;
let removeProfileButton = (): void => {};
let removeClubButton = (): void => {};

interface ProfileButton {
  otherData?: Placement;
  callback?: (profile: Profile) => void;
  callbackAc?: () => void;
}

/** The chat platform lays a button over the game's; the short-video platform asks by itself. */
async function askForProfile({ otherData, callback, callbackAc }: ProfileButton): Promise<void> {
  removeProfileButton();
  if (otherData) {
    removeProfileButton = coverStage(otherData, () => {
      mayRead = true;
      void profile().then(callback);
    });
    return;
  }
  mayRead = hasAccount = (await ask('Show the game who you are?', 'Allow', 'Play as a guest')) === 'Allow';
  callbackAc?.();
}

/** What each call answers; what isn't here answers nothing. */
const answers: { [Name in keyof Platform]?: (request: never) => unknown } = {
  login: ({
    callback,
    isShouQuanState,
  }: {
    callback: (...login: unknown[]) => void;
    isShouQuanState?: boolean;
  }) => (isShouQuanState === undefined ? callback(null, LOGIN, DEVICE) : callback(LOGIN)),
  getSdkLoginInfo: ({ callback }: { callback: (login: object) => void }) => callback(LOGIN),
  inintShareSdkAc: ({ callback }: { callback: (channel: object) => void }) => callback({ kf: 1, chid: '1' }),
  getUserInfo: () => (mayRead ? profile() : { errMsg: 'getUserInfo:fail' }),
  getSetting: () => ({ authSetting: { 'scope.userInfo': mayRead } }),
  createUserInfoButton: askForProfile,
  removeShouQuanBtnAc: () => removeProfileButton(),
  toutiaoIsLoginAccount: () => ({ isLogin: hasAccount }),
  ttLoGinUIAc: async ({ callbackAc }: { callbackAc: () => void }) => {
    mayRead = hasAccount = (await ask('Log in with your account?', 'Log in', 'Cancel')) === 'Log in';
    callbackAc();
  },
  getPlatform: ({ callback }: { callback: (device: number) => void }) => callback(DEVICE),
  getWXSystemInfo: ({ callback }: { callback: (info: object) => void }) =>
    callback({ screenHeight: innerHeight, safeArea: { top: 24 }, platform: 'android' }),
  onshowData: ({ callback }: { callback: (launch: object) => void }) => callback({ scene: 1001, query: {} }),
  onShow: ({ callback }: { callback: (launch: object) => void }) =>
    addEventListener('standInReturn', () => callback({ scene: 1001, query: {} })),
  onWheel: ({ callback }: { callback: (wheel: object) => void }) =>
    addEventListener('wheel', ({ deltaY }) => callback({ deltaY })),

  /** The game is left for the friends' list; a real share takes its time. */
  shareAppMessage: async ({ callback }: { callback: () => void }) => {
    callback();
    await ask('Share with a friend', 'Back to the game');
    dispatchEvent(new Event('standInReturn'));
  },
  createRewardedVideoAd: async ({ callback }: { callback: () => void }) => {
    if ((await ask('A video plays …', 'Watch to the end', 'Close')) !== 'Close') callback();
  },
  pay: async ({ money, amount, transactionid, trade_no, showTip }: Purchase) => {
    const outcome = await takeMoney(money ?? amount ?? '', transactionid ?? trade_no ?? '');
    if (outcome === 'cancelled') showTip?.('You have cancelled the payment.');
    if (outcome === 'failed') showTip?.('The payment has failed.');
  },

  createNameCheckAc: (text: {
    needData: { content: string };
    showTip: (text: string) => void;
    callback: () => void;
  }) =>
    text.needData.content.includes(FORBIDDEN)
      ? text.showTip('Others may not see this text.')
      : text.callback(),
  chooseImage: async ({ callback }: { callback: (picture: object) => void }) => {
    const base64Str = await choosePicture();
    callback({ imageState: base64Str ? PICTURE_CHOSEN : 0, base64Str });
  },
  reviewImag: ({ curUrl }: { curUrl: string }) => ask(`The picture ${curUrl} fills the screen.`, 'Close'),
  showModalAc: async ({ titleStr, callbackAc }: { titleStr: string; callbackAc: () => void }) => {
    if ((await ask(titleStr, 'OK', 'Cancel')) === 'OK') callbackAc();
  },
  clickOnLineKeFuAc: ({ titleStr = 'How can we help you?' }: { titleStr?: string }) => ask(titleStr, 'Close'),
  createGameClubButton: ({ btnState, otherData }: { btnState: 0 | 1; otherData: Placement }) => {
    removeClubButton();
    if (btnState) removeClubButton = coverStage(otherData, () => void ask('The club of the game', 'Close'));
  },
  setClipboardData: ({ textStr }: { textStr: string }) => navigator.clipboard?.writeText(textStr),
  requestSubscribeMessage: async (request: {
    tmplIds: string[];
    callback: (a: object, b: object) => void;
  }) => {
    const answer = (await ask('May the game remind you?', 'Yes', 'No')) === 'Yes' ? 'accept' : 'reject';
    request.callback(Object.fromEntries(request.tmplIds.map((id) => [id, answer])), {});
  },
};

export function installMiniGame(page: HostPage, isShortVideo = false): void {
  page.hostRuntime = 'minigame';
  if (isShortVideo) page.ZorvGameType = 1;
  else installLoadingPage(page);
  page.platform = new Proxy({} as Platform, {
    get: (_, name: keyof Platform) =>
      Object.hasOwn(answers, name)
        ? async (request: never) => (answers[name] as (request: never) => unknown)(request)
        : async () => undefined,
  });
}
