// A way to somewhere in the game, as table NewJump describes it.
import { CGame } from '#core/hub/CGame';
import type { Row } from '#core/tables/Tables';

export interface Jump {
  readonly ui: readonly [window: string, title?: string];
  readonly cfg: Row<'NewJump'>;
  readonly needData: readonly number[];
  /** What the caller adds, such as an offer. */
  readonly otherData?: unknown;
}

/** Tables may name windows that there aren't. */
export function openWindow(name: string, args: readonly unknown[] = []): void {
  if (CGame.ui.getUINameClass(name)) CGame.ui.showPanelByName(name, args);
  else console.warn(`There is no window ${name}`);
}

/** The one window that a way leads to. */
export function openOnly(name: string, args: readonly unknown[] = []): void {
  CGame.ui.hideAllPanel();
  openWindow(name, args);
}
