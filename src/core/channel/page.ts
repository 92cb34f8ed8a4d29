// What hosts put on the page before the client starts. A plain page has none of it.
import type { Runtime, SecretStore } from '#engine/index';
import type { BootLoader } from './Portal';
import type { Platform } from './platform';

/** The way to the native app around the page: named calls with one text, in both directions. */
export interface NativeBridge {
  call(name: string, text: string): void;
  addCallback(name: string, answer: (text: string) => void): void;
}

/** The screen that some hosts show while they bring the client. */
export interface HostLoadingPage {
  setVersion(text: string): void;
  showPage(page: number): void;
  setPercent(percent: number): void;
  showProgressBar(shown: boolean): void;
  close(): void;
  showModal(text: string, onOk: () => void, owner: object): void;
}

/** Of the phone makers' hosts: login and payment of their portal. */
export interface QuickGameKit {
  gameLogin(done: (result: QuickGameLogin) => void, failed?: () => void): void;
  gamePay(...order: (string | number)[]): void;
}

export type QuickGameLogin = Record<string, string>;

export interface HostPage {
  /** A place for passwords that is safer than the browser's storage, such as an app's key chain. */
  secretStore?: SecretStore;
  /** Address of the resources, where they don't lie beside the page. */
  resourceRoot?: string;
  h5sdkTmv?: BootLoader;
  /** Where the client runs when it isn't in a browser. */
  hostRuntime?: Runtime;
  nativeBridge?: NativeBridge;
  hostLoadingPage?: HostLoadingPage;
  platform?: Platform;
  /** Marks the short-video platform, which otherwise looks like the chat platform. */
  ZorvGameType?: number;
  Quasksdk?: QuickGameKit;
  /** On the host that also has the object `mz`. */
  quasksdk?: QuickGameKit;
  mz?: object;
  /** What one portal knows of the player. */
  OPEN_DATA?: object;
}

export const page = globalThis as HostPage;
