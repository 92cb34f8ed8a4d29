// The dragon's visit: what a player is told of it, and his armies' way there.
import type { GameReplies } from '#protocol/catalogue';
import { MapObjType, MarchType } from '#protocol/records/world';
import settings from '../../../content/settings/limits/worldBoss.json' with { type: 'json' };
import type { Answers } from '../answers';
import { now, type Player } from '../players';
import { earn } from '../purse';
import { allianceOf, gangOf } from '../world/alliances/allianceBook';
import { ARRIVALS } from '../world/arrivals';
import { advance } from '../world/clock';
import { depart, MARCHES } from '../world/departures';
import { homeWorldOf, type World, worldOf } from '../world/World';
import {
  BEST_TROOPS,
  deedsIn,
  hunters,
  hurt,
  latestBegin,
  nextOf,
  openBoxes,
  visitOf,
} from '../world/wars/dragon';
import { asRanked } from '../world/wars/ruinsRanks';
import type { Services } from './index';

// Ties the dragon into the marches of the world and answers what players ask about its visit. The
// two entries set on loading decide which kind of march goes to its places and what happens when
// one arrives. Handlers ask visitOf for the running visit, which may be none, and deedsIn for a
// player's record in it: damage, attacks and opened boxes. That record is shared, so an attack
// noted on departure shows in the next state he asks for.
MARCHES[MapObjType.DragonComing] = MarchType.DragonComing;
ARRIVALS[MapObjType.DragonComing] = hurt;

/** He has opened the first box, and could open two others. */
export function enrich(player: Player): void {
  // Writes into the record itself and replaces its list of boxes. It needs only the start of the
  // latest visit, not one that is still running.
  Object.assign(deedsIn({ start: latestBegin() }, player), { damage: 98_765, boxes: [1] });
}

export const everySecond = visitOf;

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => advance(homeWorldOf(services, player));

  const stateFor = (player: Player): GameReplies['S2C_DragonComingShowInfo'] => {
    const visit = visitOf(worldFor(player));
    const none = { SeedArm: BEST_TROOPS, Monster: {}, AttLogs: [], UserInfo: { Score: 0 } };
    // Between visits all times are 0, but the troops and the empty lists are still sent.
    if (!visit) return { Ret: 1, StartTime: 0, EndTime: 0, MonType: 0, ComeTime: 0, Po: 0, ...none };
    // Attacks and boxes are kept as lists of ids but sent as objects with the ids as keys: boxes
    // [1, 3] become { 1: 1, 3: 1 }.
    const { damage, attacks, boxes } = deedsIn(visit, player);
    return {
      Ret: 1,
      StartTime: visit.start,
      EndTime: visit.end,
      Po: visit.step,
      ...nextOf(visit),
      SeedArm: BEST_TROOPS,
      Monster: visit.beasts,
      AttLogs: visit.log,
      UserInfo: {
        Score: damage,
        MarchesLog: Object.fromEntries(attacks.map((id) => [id, 1])),
        ScoreAward: Object.fromEntries(boxes.map((id) => [id, 1])),
      },
    };
  };

  return {
    C2S_DragonComingShowInfo: stateFor,

    C2S_DragonComingRank(player) {
      const world = worldFor(player);
      const visit = visitOf(world);
      const ranked = visit ? hunters(world, visit) : [];
      const damageOf = (one: Player): number => (visit ? deedsIn(visit, one).damage : 0);
      // Each alliance is taken once, and hunters whose GangId leads to no alliance drop out here,
      // though they stay in the ranking of players. Members who did 300 and 200 damage give a
      // SumPower of 500.
      const alliances = [...new Set(ranked.map(({ user }) => user.GangId))].flatMap((id) => {
        const alliance = allianceOf(world, id);
        const members = ranked.filter(({ user }) => user.GangId === id);
        const SumPower = members.reduce((sum, one) => sum + damageOf(one), 0);
        return alliance ? [{ ...gangOf(alliance), SumPower }] : [];
      });
      return {
        Ret: 1,
        UserRank: ranked.map((one) => ({ ...asRanked(one), V: damageOf(one) })),
        GangRank: alliances.sort((a, b) => b.SumPower - a.SumPower),
      };
    },

    C2S_DragonComingScoreAward(player, { AwardID }, push) {
      const visit = visitOf(worldFor(player));
      // Boxes open only while the visit lasts. Too late, or with nothing to give, Reward stays
      // empty, and that is what turns Ret to 0.
      const Reward = visit && visit.end > now() ? openBoxes(visit, player, AwardID) : [];
      earn(player, Reward, push);
      return { Ret: Reward.length > 0 ? 1 : 0, AwardID, Reward };
    },

    C2S_WMDragonComing(player, { Pos, Info }, push) {
      const world = worldOf(services, player);
      const visit = visitOf(world);
      // Refuses when no visit is running, and when what stands at the place isn't one of the
      // visit's beasts.
      if (!visit?.beasts[world.at(Pos)?.Id ?? '']) return { Ret: 0 };
      const { attacks } = deedsIn(visit, player);
      const hasAttacks = attacks.length < settings.DragonComing.AttNum;
      // Once the attacks are used up, depart isn't called, so no army leaves.
      const march = hasAttacks && depart(world, player, Pos, Info, push);
      if (!march) return { Ret: 0 };
      // Noted only after the march has really left, so a refused departure doesn't use up an
      // attack.
      attacks.push(march.Id);
      return { Ret: 1 };
    },
  };
}
