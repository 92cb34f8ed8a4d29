// What the player is told, from everywhere: stores, managers and windows.
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { ItemPair } from '#protocol/index';

type Argument = string | number;

/** A toast: a text's number or key, with what fills it; a finished text stays as it is. */
export const tell = (text: Argument, ...args: Argument[]): void =>
  service('CommonTip')?.showLabelTip(LMgr.Targs(text, ...args));

/** The same in a dialog that he closes himself. */
export const inform = (text: Argument, ...args: Argument[]): void =>
  service('CommonTip')?.inform(LMgr.Targs(text, ...args));

/** The popup of what he has just received, if anything. */
export function showAwards(awards: readonly Readonly<ItemPair>[] = []): void {
  if (awards.length > 0) service('CommonTip')?.showAwards(awards);
}
