// Features that open as a player rises, each with a gift.
import type { ItemPair } from '#protocol/common';
import type { FunOpenType } from '#types/features';
import type { Answers } from '../answers';
import type { Player } from '../players';
import { earn } from '../purse';
import { tables } from '../tables';

const features = tables.FunOpen;

/**
 * Either all three levels are reached, or the VIP level alone is enough. VipExtend 0 means that
 * there's no such short way; without that check everybody would pass. With VipExtend 5, a player
 * of VIP 5 needs nothing else.
 */
const hasLevelFor = (
  { user }: Player,
  { MLevel, PLevel, Vip, VipExtend }: (typeof features)[number],
): boolean =>
  (user.MainLv >= MLevel && user.IdentityLv >= PLevel && user.Vip >= Vip) ||
  (VipExtend > 0 && user.Vip >= VipExtend);

/** Whether he may use it. */
export const hasFeature = (player: Player, feature: FunOpenType): boolean =>
  features.some((row) => row.Id === feature && hasLevelFor(player, row));

/** What a new player has from the start isn't news. */
export function begin(player: Player): void {
  // Sets the flag but gives nothing: the gift is still there to be fetched.
  for (const row of features) if (hasLevelFor(player, row)) player.user.OpenFlag[row.Id] = 1;
}

export const answers: Answers = {
  C2S_FunOpenAward(player, { FunOpenId }, push) {
    const { user } = player;
    const row = features.find(({ Id }) => Id === FunOpenId);
    const isOpen = row && hasLevelFor(player, row);
    // A feature without a gift answers 0, just like one that isn't open or whose gift was fetched
    // before.
    const Ret = isOpen && row.UIAward && !user.FunOpenAward.includes(FunOpenId) ? 1 : 0;
    if (Ret === 1) {
      // This list is what keeps a gift from being given twice.
      user.FunOpenAward.push(FunOpenId);
      // The table holds the gift as JSON text, a list of item pairs.
      earn(player, JSON.parse(row?.UIAward ?? '[]') as ItemPair[], push);
    }
    return { Ret, FunOpenAward: user.FunOpenAward, FunOpenId };
  },
};
