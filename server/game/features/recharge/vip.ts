// VIP levels: a gift for each that is bought, one a day, and experience for logging in.
import type { ItemPair } from '#protocol/common';
import { RechType } from '#protocol/supplement/numbers';
import { vipLevels } from '../../../../content/rules/vip';
import settings from '../../../../content/settings/limits/player.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { raiseVip } from '../../effects';
import { isToday } from '../../everyDay';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { Refusal, sell } from '../../sales';

/** Experience for the first day, what each further one adds, and the most. */
const FIRST = 10;
/**
 * Ten on the first day, 15 on the second; the ninth reaches 10 + 5 * 8 = 50, where `MOST` stops
 * it.
 */
const MORE = 5;
const MOST = 50;

// `index` is the VIP level whose gift is bought: at level 3 the gifts 1 to 3 are open and 4 is too
// early. `refuses` gives false when nothing stands against the sale.
sell(RechType.Vip, {
  refuses({ player: { user }, index }) {
    if (user.Vip < index) return Refusal.TooEarly;
    return user.VipAward.includes(index) && Refusal.Bought;
  },
  bring({ player, index, push }) {
    // `refuses` reads this list, so the entry is what keeps a level's gift from selling twice.
    player.user.VipAward.push(index);
    earn(player, pairsOf(vipLevels[index]?.Award), push);
    push('S2C_VipAward', { Ret: 1, Id: index });
  },
});

const logins = (player: Player) => kept(player, 'vipLogins', () => ({ count: 0 }));

const experience = (days: number): ItemPair[] => [
  [settings.VipExpItemId, Math.min(MOST, FIRST + MORE * (days - 1))],
];

export const answers: Answers = {
  /** The gifts of levels are paid with money. */
  C2S_VipAward: (_, { Id }) => ({ Ret: 0, Id }),

  C2S_VipDayAward(player, _, push) {
    const { user } = player;
    if (isToday(user.VipDay)) return { Ret: 2, VipDay: user.VipDay };
    const level = vipLevels[user.Vip];
    // Level 0 gets nothing, even if the table has a row for it, and `VipDay` stays as it was.
    if (user.Vip === 0 || !level) return { Ret: 0, VipDay: user.VipDay };
    user.VipDay = now();
    earn(player, pairsOf(level.DayAward), push);
    return { Ret: 1, VipDay: user.VipDay };
  },

  C2S_LoginCountAward(player, _, push) {
    const { user } = player;
    const known = logins(player);
    if (isToday(user.LCATime))
      return { Ret: 0, LCATime: user.LCATime, Today: [], Tomorrow: [], LoginCount: known.count };
    // A missed day doesn't reset the count. It goes up before the reward is worked out, so the
    // first claim is for day 1.
    known.count++;
    user.LCATime = now();
    const Today = experience(known.count);
    // The amount goes to `raiseVip` and not through `earn`; the pair in the reply is for show.
    raiseVip(player, Today[0]?.[1] ?? 0, push);
    return {
      Ret: 1,
      LCATime: user.LCATime,
      Today,
      Tomorrow: experience(known.count + 1),
      LoginCount: known.count,
    };
  },
};
