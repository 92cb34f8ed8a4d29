// The port to the host that the client runs in. Here every call does nothing, as on a plain page; each host overrides
// what it knows.
import { backToLogin } from '../start/backToLogin';
import { page } from './page';
import type { Profile } from './platform';

/** A row of the recharge table, as far as channels need it. */
export interface Goods {
  Id: number;
  /** Price in real money. */
  Money: string;
  /** Text keys. */
  Name: string;
  Des: string;
  /** The channel's own id of the product. */
  CpID: string;
  /** What it is worth in the premium currency. */
  Cash: number;
}

export interface ShareRequest {
  /** What is earned; without it the game is shared for nothing. */
  shareType?: number | string;
  /** The slot or row that the reward is about. */
  needData?: number | string;
}

export class Host {
  /** Of the native app, once it has told; empty elsewhere. */
  channelName = '';
  /** Of the native app; empty in apps without a loading screen of the client's. */
  packageVersion = '';
  /** The app earns by videos that players watch for a reward. */
  playsVideos = false;
  /** Players can show the game to their friends there. */
  canShare = false;
  /** The app loads more resources while the player plays. */
  hasResourcePacks = false;
  /** Number of the chat group in which players meet. */
  playersGroup = '';
  /** The player's profile at the host, once it's known. */
  wxUserInfo: Profile | null = null;

  // ---- start -------------------------------------------------------------------------------------------------------

  /** "config_json" is there. */
  inintSdk(): void {}

  /** Begins anew, in another language. */
  reload(): void {
    globalThis.location.reload();
  }

  /** How far the start is, for hosts that show it themselves (percent); 100 ends their loading view. */
  showProgress(_percent: number): void {}

  /** The line under the loading bar of the page. */
  showStartText(text: string): void {
    const line = globalThis.document?.getElementById('gameText');
    if (line) line.textContent = text;
    page.h5sdkTmv?.setsLoadingProgressAc();
  }

  // ---- login and the player ----------------------------------------------------------------------------------------

  /** Ends in a channel login at the login server. */
  login(): void {}
  /** Of the store build: with a known account, or on the app's own page. */
  loginToStore(_account?: string): void {}
  /** Of the store build: "google" or "fb"; "phone&" and its number, then "phoneCode&" and the code; "email&…&password". */
  c2nBind(_account: string): void {}
  /** To an account that is bound already, named in the same way. */
  c2nSwitch(_account: string): void {}
  logout(): void {
    backToLogin();
  }
  /** The game server has accepted the player. */
  startGame(): void {}
  /** More must be loaded before this player may enter; then the host lets him in. */
  holdsPlayerBack(): boolean {
    return false;
  }
  createRole(): void {}
  /** The player stands in his city. */
  gotoGame(): void {}
  /** The player sees the world for the first time. */
  firstGoWorld(): void {}
  RoleLevelUp(): void {}
  RoleVipUp(): void {}
  cityLevelUp(): void {}
  renamed(): void {}
  /** Brings the profile that the player has at the host to the game, once. */
  getWxUserInfoAc(): void {}
  /** Lays the host's button, which asks for the profile, over a part of the stage. */
  isShouQuanAc(_place: object, _destroyButton?: boolean): void {}
  JumpBindAccount(_data?: object): void {}
  ChangeLanguageAC(_data?: object): void {}

  // ---- payment, sharing, videos ------------------------------------------------------------------------------------

  /** Tells the player why he can't pay here now. */
  refusesPayment(): boolean {
    return false;
  }
  /** What some channels want to know before there is an order. */
  getOrderExtension(_goods: Goods): Record<string, string> {
    return {};
  }
  pay(_goods: Goods, _orderId: string): void {}
  share(_request: ShareRequest): void {}
  /** Whether a kind of share is a video on this host. */
  isShareAd(_kind: number): boolean {
    return false;
  }

  // ---- services ----------------------------------------------------------------------------------------------------

  /** Customer service. */
  JumpKeFu(): void {}
  openSDKSetAc(): void {}
  SendToDesktop(): void {}
  setMinGameFPSAc(_fps: number): void {}
  /** The player has been online long enough to count. */
  setValidLevel(): void {}
  setMinGameVibrateLong(): void {}
  closeWxGameAc(): void {}
  sendEvent(_name: string): void {}
  /** For channels that follow logins and updates more closely. */
  report(_event: object): void {}
  /** A point on the player's way, for portals that follow it. */
  EventData(_event: object): void {}
  /** Answers whether the host took the text. */
  copyText(_text: string): boolean {
    return false;
  }

  /** Lets the player choose a picture; passes it on as base64 text, or why it can't be used: `PictureChoice`. */
  choosePicture(done: (picture: string) => void, onRefusal?: (why: number) => void): void {
    void import('./choosePicture').then((page) => page.choosePicture(done, onRefusal));
  }

  /** Some hosts read what players write before others may see it. */
  checkText(_text: string, onPass: () => void, _onRefusal?: (text: string) => void): void {
    onPass();
  }
}
