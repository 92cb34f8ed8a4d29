// A way to somewhere in the game, as table NewJump describes it.
import { CGame } from '#core/hub/CGame';

declare module '#core/tables/Tables' {
  interface Tables {
    NewJump: NewJumpRow;
  }
}

export interface NewJumpRow {
  Id: string;
  /** Key of a text that is a list: the window's registered name, and the title of the way. */
  UI: string;
  /** List of arguments; what they mean depends on the kind. */
  NeedData: string;
  /** The feature that must be open; 0 is none. */
  LvId: string;
  /** `JumpKind` */
  HandleType: string;
  /** "1": the way is recommended. */
  FlagRec: string;
  Icon: string;
}

export interface Jump {
  readonly ui: readonly [window: string, title?: string];
  readonly cfg: NewJumpRow;
  readonly needData: readonly number[];
  /** What the caller adds, such as an offer. */
  readonly otherData?: unknown;
}

/** A window that isn't there yet is told in the console. */
export function openWindow(name: string, args: readonly unknown[] = []): void {
  if (CGame.ui.getUINameClass(name)) CGame.ui.showPanelByName(name, args);
  else console.warn(`There is no window ${name} yet`);
}

/** The one window that a way leads to. */
export function openOnly(name: string, args: readonly unknown[] = []): void {
  CGame.ui.hideAllPanel();
  openWindow(name, args);
}
