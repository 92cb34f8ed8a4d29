// The gold of the houses: collected by hand, or by the collector's office while its wheel turns.
import type { GameReplies } from '#protocol/catalogue';
import type { Time } from '#protocol/common';
import { BuildType, type MainCityObj } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import type { Answers } from '../../answers';
import { unitsOf } from '../../city/board';
import { building, harvester } from '../../city/rows';
import { now, type Player } from '../../players';
import { earn, itemOf, pairsOf, pay } from '../../purse';
import { takeShare } from '../activities/sharing';

/**
 * Seconds: times are compared with now(), and the wheel's gold is counted in whole minutes.
 */
const MINUTE = 60;
/** What the upgrade brings in its place when it's the reward of a share. */
const SHARED_TIME = 3600;

/** Attributes count in ten-thousandths. */
const WHOLE = 10_000;

/**
 * Gold a minute from one unit, and 0 for whatever isn't a standing house. The bonus is applied and
 * rounded down house by house: a row value of 105 with Attr.Gold at 1000 gives 105 * 1.1 = 115.5,
 * so 115.
 */
function yieldOf({ user }: Player, { Type, CId, State }: MainCityObj): number {
  const row = Type === MapObjType.Build && State === 0 ? building(CId) : undefined;
  return row?.Type === BuildType.House ? Math.floor(row.Value * (1 + (user.Attr.Gold ?? 0) / WHOLE)) : 0;
}

/** Gold a minute. */
export const allHouses = (player: Player): number =>
  Object.values(unitsOf(player)).reduce((sum, unit) => sum + yieldOf(player, unit), 0);

/** Whole minutes that the wheel has turned since it was emptied. */
const turned = ({ user }: Player): number =>
  Math.max(0, Math.floor((Math.min(now(), user.HarvesteOver) - user.HarvesteTime) / MINUTE));

/** Winds the wheel up again; what it has gathered stays in it. */
function wind(player: Player, until: Time): GameReplies['S2C_HarvesterHuiFu'] {
  const { user } = player;
  // A wheel that has stopped must not be credited for the time it stood still, so its start moves
  // up to keep just the whole minutes gathered. Started at 0, stopped at 600 and wound at 1000, it
  // has turned 10 minutes and now starts at 400. This has to come before HarvesteOver changes,
  // because turned() reads the old end.
  if (user.HarvesteOver < now()) user.HarvesteTime = now() - turned(player) * MINUTE;
  user.HarvesteOver = until;
  return { Ret: 1, HarvesteOver: until, HarvesteTime: user.HarvesteTime };
}

export const answers: Answers = {
  C2S_HouseGet(player, { BId }, push) {
    const house = unitsOf(player)[BId];
    const Gold = house ? yieldOf(player, house) : 0;
    // By hand, a house can be emptied a minute after the last time at the earliest, and not while
    // the wheel turns. However long it has waited, it gives one minute's gold.
    const isDue = house && house.Time + MINUTE <= now() && player.user.HarvesteOver <= now();
    if (!isDue || Gold === 0) return { Ret: 0, BId, Gold: 0, Time: house?.Time ?? 0 };
    house.Time = now();
    earn(player, [[itemOf(TokenType.Gold), Gold]], push);
    return { Ret: 1, BId, Gold, Time: house.Time };
  },

  C2S_Harveste(player, _, push) {
    const { user } = player;
    const minutes = turned(player);
    // All gathered minutes are paid at the present yield, so a house finished a moment ago counts
    // for the whole time.
    const Gold = minutes * allHouses(player);
    if (Gold === 0) return { Ret: 0, HarvesteTime: user.HarvesteTime, Gold };
    // Moves on by whole minutes instead of jumping to now, so a started minute isn't lost: after
    // 150 seconds two minutes are paid and 30 seconds stay in the wheel.
    user.HarvesteTime += minutes * MINUTE;
    earn(player, [[itemOf(TokenType.Gold), Gold]], push);
    return { Ret: 1, HarvesteTime: user.HarvesteTime, Gold };
  },

  C2S_HarvesterHuiFu(player) {
    const row = harvester(player.user.HarvesterLv);
    // The new end counts from now, so time left on a turning wheel isn't added to it, unlike with
    // the reward of a share.
    return row ? wind(player, now() + row.Secs) : { Ret: 0, HarvesteOver: player.user.HarvesteOver };
  },

  C2S_HarvesterUp(player, { ShareId }, push) {
    const { user } = player;
    const row = harvester(user.HarvesterLv);
    // With a share the level stays as it is. The hour is added to what is left: 600 seconds to go
    // become 4200, and a stopped wheel gets 3600 from now.
    if (ShareId > 0) {
      if (!takeShare(player, ShareId, push)) return { Ret: 0, HarvesterLv: user.HarvesterLv };
      push('S2C_HarvesterHuiFu', wind(player, Math.max(now(), user.HarvesteOver) + SHARED_TIME));
      return { Ret: 1, HarvesterLv: user.HarvesterLv };
    }
    const isTop = !row || !harvester(user.HarvesterLv + 1);
    // The top level is tested first, so nothing is paid when there is no next row.
    if (isTop || !pay(player, pairsOf(row.Cost), push)) return { Ret: 0, HarvesterLv: user.HarvesterLv };
    user.HarvesterLv++;
    return { Ret: 1, HarvesterLv: user.HarvesterLv };
  },
};
