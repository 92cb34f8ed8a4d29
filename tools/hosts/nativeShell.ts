// A native app around the page, for trying the client's native builds in a browser.
import type { HostPage } from '../../src/core/channel/page';
import { ask } from './dialog';
import { payUrl, proofOf, settle, takeMoney, tellOutcome } from './money';
import { choosePicture } from './picture';
import { PLAYER } from './player';

export interface App {
  package: string;
  channel: string;
}

const POSITION = 'standInLoginImgPosX';
const UPDATED = 'standInUpdated';
const NOWHERE = '100000';

/** Packs arrive in this many steps, one in each `STEP` ms. */
const STEPS = 5;
const STEP = 200;
const PACK_SIZE = 8_000_000;

const account = (uid: string): string => JSON.stringify({ uid });
/** The player has one with each service; what follows its name is his address and password there. */
const accountAt = (wanted: string): string => account(`${wanted.split('&')[0]}-7`);
/** The player has left his account in the channel's settings. */
const LOGGED_OUT = 'errorCode=2';
/** The phone's back key. */
const BACK = 'Escape';

const wait = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

export function installShell(page: HostPage, app: App): void {
  const client = new Map<string, (text: string) => void>();
  const tell = (name: string, text = ''): void => client.get(name)?.(text);
  let downType = 1;

  async function load(paths: string[]): Promise<void> {
    for (const [index, path] of paths.entries()) {
      for (let step = 1; step <= STEPS; step++) {
        await wait(STEP);
        const done = (PACK_SIZE * step) / STEPS;
        tell('n2c_loadprogress', `${done}&${PACK_SIZE}&${path}&${index + 1}&${paths.length}`);
      }
      if (path.includes('damaged')) {
        tell('n2c_downAndZipError', `errorType=5&downType=${downType}`);
        return;
      }
      tell('n2c_loadDZipOver', path);
    }
    sessionStorage.setItem(UPDATED, 'yes');
    tell('n2c_loadgame');
  }

  async function pay(text: string): Promise<void> {
    if (!text.startsWith('{')) {
      const [order = '', product = ''] = text.split('&');
      const prove = (): void => tell('n2c_pay', `product=${product}&${proofOf(order)}`);
      await tellOutcome(settle(`Buy ${product}?`, prove));
      return;
    }
    const { amount, cpno, cporderid } = JSON.parse(text);
    await tellOutcome(takeMoney(String(amount), cpno ?? cporderid));
  }

  /** Other accounts of the player: a phone gets a code first. */
  async function bind(wanted: string): Promise<void> {
    const [kind = ''] = wanted.split('&');
    if (kind === 'phone') tell('n2c_code', 'success');
    else if ((await ask(`Use your ${kind} account?`, 'Yes', 'No')) === 'Yes')
      tell('n2c_bind', accountAt(wanted));
  }

  async function playVideo(): Promise<void> {
    tell('n2c_video', 'show');
    const isSeen = (await ask('A video plays …', 'Watch to the end', 'Close')) !== 'Close';
    tell('n2c_video', isSeen ? 'reward' : 'close');
  }

  async function updateRoot(): Promise<string> {
    const wanted = new URLSearchParams(location.search).get('update') ?? 'none';
    const kind = sessionStorage.getItem(UPDATED) ? 'none' : wanted;
    return new URL(`/update/${kind}`, new URL(await payUrl(), location.href)).href;
  }

  const kvxLogin = `uid=${PLAYER}&gameid=7&main_channel=1&sub_channel=2&userage=30`;
  const answers: Record<string, (text: string) => unknown> = {
    c2n_pkgname: () => tell('n2c_pkgname', app.package),
    c2n_channelName: () => tell('n2c_channelName', app.channel),
    c2n_version: () => tell('n2c_version', '33'),
    c2n_pkgVersion: () => tell('n2c_pkgVersion', 'versionName=1.0&versionCode=1'),
    c2n_getloginImgPosX: () => tell('n2c_loginImgPosX', localStorage.getItem(POSITION) ?? NOWHERE),
    c2n_loginImgPosX: (position) => localStorage.setItem(POSITION, position),

    qeltInitSdkAc: () => app.channel.startsWith('kvx') && tell('loginSdkInfoAc', kvxLogin),
    getSdkLoginInfo: () => tell('loginSdkInfoAc', `errorCode=1&tokenStr=${PLAYER}`),
    c2n_login: async () => {
      const answer = await ask('Log in with your store account?', 'Log in', 'Cancel');
      tell('n2c_login', answer === 'Log in' ? account(PLAYER) : 'error');
    },
    c2n_bind: bind,
    // Apps with videos push the login of the next account, others name it.
    c2n_switch: (kind) => (kind ? tell('n2c_switch', accountAt(kind)) : tell('loginSdkInfoAc', kvxLogin)),
    openKeFuAc: () => ask('How can we help you?', 'Close'),
    openSetAc: async () => {
      if ((await ask('Your account', 'Log out', 'Close')) === 'Log out') tell('loginSdkInfoAc', LOGGED_OUT);
    },
    c2n_chooseImgBase64: async () => {
      const picture = await choosePicture();
      tell('n2c_chooseImgBase64', `imageState=${picture ? 6 : 0}&base64Str=${encodeURIComponent(picture)}`);
    },

    c2n_pay: pay,
    c2n_video: playVideo,
    c2n_copy: (text) => navigator.clipboard?.writeText(text),

    c2n_url: async () => tell('n2c_url', await updateRoot()),
    c2n_checknet: () => tell('n2c_checknet', 'hasNet'),
    c2n_loadgameLimit: (text) => {
      downType = JSON.parse(text).downType;
    },
    c2n_loadgame: (list) => load(list.split('&').filter(Boolean)),
    c2n_exitGame: () => ask('The app has closed.', 'Open it again').then(() => location.reload()),
  };

  addEventListener('keydown', ({ key }) => key === BACK && tell('n2c_exiGameTip'));
  page.nativeBridge = {
    // Answers of an app never come within the call.
    call: (name, text) => queueMicrotask(() => void answers[name]?.(text)),
    addCallback: (name, answer) => client.set(name, answer),
  };
}
