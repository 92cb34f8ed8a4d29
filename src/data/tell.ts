// What the player is told, from everywhere: stores, managers and windows.
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { ItemPair } from '#protocol/index';

type Argument = string | number;

const written = (text: number | string, args: Argument[]): string => {
  if (typeof text === 'string') return text;
  return args.length > 0 ? LMgr.Targs(text, ...args) : LMgr.TN(text);
};

/** A toast: a text's number with what it says, or a finished text. */
export const tell = (text: number | string, ...args: Argument[]): void =>
  service('CommonTip')?.showLabelTip(written(text, args));

/** A dialog that he closes himself. */
export const inform = (text: number | string, ...args: Argument[]): void =>
  service('CommonTip')?.inform(written(text, args));

/** The popup of what he has just received, if anything. */
export function showAwards(awards: readonly Readonly<ItemPair>[] = []): void {
  if (awards.length > 0) service('CommonTip')?.showAwards(awards);
}
