// Troops at some hours of the day: once each, and more after each milestone that the world has reached.
import type { ItemPair } from '#protocol/common';
import settings from '../../../../content/settings/limits/hosts.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { secondsToMidnight } from '../../day';
import { now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { homeWorldOf } from '../../world/World';
import type { Services } from '../index';
import { currentOf, rowOf, stagesOf } from '../milestones/stages';

const { ArmTimeGet: HOURS, ArmTimeGetItems: GIFTS } = settings.SubscribeLimid;
const DAY = 86_400;

/** What the last goal of the world adds to each gift. */
function bonusFor(services: Services, player: Player): ItemPair[] {
  const world = homeWorldOf(services, player);
  const stages = stagesOf(world);
  const last = (currentOf(world) ? stages.slice(0, -1) : stages).at(-1);
  return pairsOf((last && rowOf(last)?.AddArm) ?? []);
}

export const answers = (services: Services): Answers => ({
  C2S_ArmValGet(player, { Idx }, push) {
    const { ArmValGet: taken } = player.user;
    const second = DAY - secondsToMidnight(now());
    const [from = 0, to = -1] = HOURS[Idx] ?? [];
    if (taken[Idx] || second < from || second > to) return { Ret: 0, Idx, Award: [], Type: [] };
    taken[Idx] = 1;
    const Award = [...pairsOf(GIFTS[Idx]), ...bonusFor(services, player)];
    earn(player, Award, push);
    return { Ret: 1, Idx, Award, Type: [] };
  },
});
