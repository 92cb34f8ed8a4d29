// What a game portal's adapter does for the client. Adapters are scripts of the portals' own.
import type { ChannelMgr } from './ChannelMgr';
import type { UserInfo } from './identity';

type Done = (...results: never[]) => void;
type Operation = (parameters: object, done: Done) => void;

export interface Portal {
  Login(done: (user: UserInfo) => void): void;
  /** 1: paid, 2: failed, 3: cancelled. */
  Pay(purchase: object, done: (result: number) => void): void;
  Share(player: object, done: (ok: boolean) => void): void;
  CreateRole: Operation;
  StartGame: Operation;
  /** A point on the player's way. */
  EventData: Operation;
  /** Follows the portal's account. */
  Concern: Operation;
  GotoGame: Operation;
  SendToDesktop: Operation;
  RoleLevelUp: Operation;
  Logout: Operation;

  initDataAc?: Operation;
  RoleVipUp?: Operation;
  ChangeLanguageAC?: Operation;
  /** Customer service. */
  JumpKeFu?: Operation;
  ShowSdkSetUI?: Operation;
  JumpBindAccount?: Operation;
  /** Real names of players. */
  JumpShiMing?: Operation;
  /** The portal's number. */
  GorvaPidAc?(): number | string;
  IosPurchaseAc?(...sold: [...IosPurchase, payment: PaymentAccess]): void;
}

/** What an iOS shell tells of a purchase: its transaction ends once the goods are granted. */
export type IosPurchase = [receipt: string, transaction: unknown, orderId: string];

/** With it the adapter reaches the payment service. */
export interface PaymentAccess {
  url: string;
  ticket: string;
  playerId: string;
  chanName: string;
}

/** What adapters decide for their channel: its buttons, how its players log in, and whether minors are limited. */
export type ChannelAccess = Pick<
  ChannelMgr,
  | 'agent'
  | 'setIsShowSendToDesktop'
  | 'setIsShowBinDingAccount'
  | 'setIsShowOtherPay'
  | 'setIsNeedFangChenMi'
  | 'setFangChenMiAga'
  | 'setLogin_Sdk'
>;

/** How a portal's own windows tell the page that the player has shared the game. */
export interface ShareMessage {
  /** The message as it comes, or members that it has. */
  shared?: string | Record<string, unknown>;
  /** Only messages from there count. */
  origin?: string;
}

/** The boot loader, as the game and the adapters see it. */
export interface BootLoader {
  /** The portal that opened the page. */
  portal?: Portal & ShareMessage;
  /** There from `initDataAc` on. */
  channel?: ChannelAccess;
  /** One notch further on the loading bar. */
  setsLoadingProgressAc(): void;
  /** The adapter's script is there. */
  loadSdkFinish?(): void;
  getURLValue?(name: string, text?: string): string | null;
  /** The portal's number, or 0. */
  GorvaPidAc?(): number;
  /** For iOS shells. */
  IosPurchaseAc?(...sold: IosPurchase): void;
}
