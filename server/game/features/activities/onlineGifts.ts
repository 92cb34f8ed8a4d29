// Gifts for the time that a player is online, day by day.
import { restTables } from '../../../../content/rules/rest';
import type { Answers, Push } from '../../answers';
import { dayOf } from '../../day';
import type { Done } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';

/**
 * Measures the time online in two parts: `OnlineSecs` sums the earlier sessions of the day, and
 * `OnlineStart` marks where the present one began. A new join closes the old session at the moment
 * last seen: started at 100, seen at 160, joined again at 500, it adds 60 and leaves out the gap.
 * The first call on a new day clears the sum and the gifts taken.
 */
export function follow(player: Player, { name }: Done, push: Push): void {
  const { user } = player;
  const time = now();
  const last = kept(player, 'daily', () => ({ seen: time }));
  const isNewDay = dayOf(last.seen) !== dayOf(time);
  const isNewLine = name === 'C2S_JoinGame';
  if (isNewLine) user.OnlineSecs += Math.max(0, last.seen - user.OnlineStart);
  last.seen = time;
  if (isNewDay) Object.assign(user, { OnlineSecs: 0, OnlineLs: {} });
  if (!isNewDay && !isNewLine) return;
  user.OnlineStart = time;
  push('S2C_NOnline', { OnlineSecs: user.OnlineSecs, OnlineStart: time, OnlineLs: user.OnlineLs });
}

/** Seconds, today. */
export const playedToday = ({ user }: Player): number => user.OnlineSecs + now() - user.OnlineStart;

export const answers: Answers = {
  C2S_OnlineAward(player, { AwardId }, push) {
    const { user } = player;
    const online = playedToday(player);
    // Ids that are unknown, already taken or not yet due drop out silently, and the others are
    // still paid.
    const due = restTables.OnlineSecsAward.filter(
      ({ Id, Value }) => AwardId.includes(`${Id}`) && !user.OnlineLs[Id] && Value <= online,
    );
    for (const { Id } of due) user.OnlineLs[Id] = 1;
    const Award = due.flatMap(({ Reward }) => pairsOf(Reward));
    earn(player, Award, push);
    return { Ret: due.length > 0 ? 1 : 0, OnlineLs: user.OnlineLs, Award };
  },
};
