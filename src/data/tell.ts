// What the player is told, from everywhere: stores, managers and windows.
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { ItemPair } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

type Argument = string | number;

/** A toast with a finished text. */
export const toast = (text: string): void => service('CommonTip')?.showLabelTip(text);

/** A toast with the text of this number or key, and what fills it. */
export const tell = (text: TextKey, ...args: Argument[]): void => toast(LMgr.Targs(text, ...args));

/** The same in a dialog that he closes himself. */
export const inform = (text: TextKey, ...args: Argument[]): void =>
  service('CommonTip')?.inform(LMgr.Targs(text, ...args));

/** The popup of what he has just received, if anything. */
export function showAwards(awards: readonly Readonly<ItemPair>[] = []): void {
  if (awards.length > 0) service('CommonTip')?.showAwards(awards);
}
