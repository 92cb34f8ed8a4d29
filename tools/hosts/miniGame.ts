// The chat platform and the short-video platform, for trying the client's mini-games in a browser.
import type { HostPage } from '../../src/core/channel/page';
import type { Platform } from '../../src/core/channel/platform';
import { ask } from './dialog';
import { installLoadingPage } from './loadingPage';
import { takeMoney } from './money';

const PLAYER = { uid: 'player-7', token: 'token-7', openid: 'open-7', userId: 'player-7' };
const PROFILE = { nickName: 'Lin', avatarUrl: '', city: 'Hangzhou', province: 'Zhejiang' };
/** Not that maker's phone. */
const DEVICE = 1;

interface Purchase {
  money?: string;
  amount?: string;
  transactionid?: string;
  trade_no?: string;
  showTip?: (text: string) => void;
}

/** What each call answers; what isn't here answers nothing. */
const answers: { [Name in keyof Platform]?: (request: never) => unknown } = {
  login: ({
    callback,
    isShouQuanState,
  }: {
    callback: (...login: unknown[]) => void;
    isShouQuanState?: boolean;
  }) => (isShouQuanState === undefined ? callback(null, PLAYER, DEVICE) : callback(PLAYER)),
  getSdkLoginInfo: ({ callback }: { callback: (login: object) => void }) => callback(PLAYER),
  inintShareSdkAc: ({ callback }: { callback: (channel: object) => void }) => callback({ kf: 1, chid: '1' }),
  getUserInfo: () => ({ errMsg: 'getUserInfo:ok', userInfo: PROFILE }),
  getSetting: () => ({ authSetting: { 'scope.userInfo': true } }),
  toutiaoIsLoginAccount: () => ({ isLogin: true }),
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
    const isPaid = await takeMoney(money ?? amount ?? '', transactionid ?? trade_no ?? '');
    if (!isPaid) showTip?.('You have not paid.');
  },
  createNameCheckAc: ({ callback }: { callback: () => void }) => callback(),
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
