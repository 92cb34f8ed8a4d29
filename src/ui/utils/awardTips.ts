// Rewards that rise over the screen, one after the other.
import { LMgr } from '#core/language/LMgr';
import { SoundControl } from '#core/sound/SoundControl';
import { itemInfo } from '#data/items/itemInfo';
import { getQualityString } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import { CommonTip } from '../common/CommonTip';

/**
 * Plays the award sound once, even for an empty list, then shows a tip for each pair in the order
 * given, with text such as "Wood+5".
 */
const RECEIVED = 51217;

export const awardTips = {
  tipIconAc(pairs: readonly Readonly<ItemPair>[] = [], title = LMgr.Targs(RECEIVED, '')): void {
    SoundControl.playSoundE(SoundControl.sound_tipAWard);
    for (const [id, amount] of pairs) {
      // An id that has no item is skipped, and the pairs after it still get their tips.
      const item = itemInfo(Number(id));
      if (!item) continue;
      const text = getQualityString(`${LMgr.TC(item.row.Name)}+${amount}`, item.quality);
      CommonTip.showIconLabelTip(title, text, item.row.Icon);
    }
  },
};
