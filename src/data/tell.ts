// What stores and managers tell the player.
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { ItemPair } from '#protocol/index';

type Argument = string | number;

export const tell = (textId: number, ...args: Argument[]): void =>
  service('CommonTip')?.showLabelTip(args.length > 0 ? LMgr.Targs(textId, ...args) : LMgr.TN(textId));

/** The popup of what he has just received, if anything. */
export function showAwards(awards: readonly Readonly<ItemPair>[] = []): void {
  if (awards.length > 0) service('CommonTip')?.showAwards(awards);
}
