// The trial at the ruins, each day anew: what a player is told of it, and its rankings.
import type { GameReplies } from '#protocol/catalogue';
import type { Answers } from '../answers';
import { now, type Player } from '../players';
import { isOfficer } from '../world/alliances/members';
import { advance } from '../world/clock';
import { homeWorldOf, type World } from '../world/World';
import { payForRanks, ranksOn } from '../world/wars/ruinsRanks';
import { begin, goOn, pointsOf, sumOf, trialOf } from '../world/wars/ruinsTrial';
import { roundOf } from './activities/calendar';
import type { Services } from './index';

const DAY = 86_400;
/** The last hour of a day is for rest. */
const OPEN = DAY - 3600;

/** Today's, by the player's calendar; in the last hour that of tomorrow. */
function timesFor(player: Player) {
  // The days are counted from the opening of this round, so they begin at the player's own hour.
  const monday = roundOf(player, { days: [0, 7, 7] }).opens;
  // At 200,000 seconds after the opening, two whole days are over: today began at 172,800, which
  // is 27,200 seconds ago.
  const today = monday + Math.floor((now() - monday) / DAY) * DAY;
  // A day is open for 82,800 seconds. At 27,200 the times are today's; from 82,800 on they are
  // tomorrow's and `opens` lies ahead.
  const opens = now() < today + OPEN ? today : today + DAY;
  return { opens, closes: opens + OPEN };
}

function stateFor(world: World, player: Player): GameReplies['S2C_RuinsProbeInfo'] {
  const { opens, closes } = timesFor(player);
  // A trial is found by alliance and opening time, so yesterday's doesn't show up today. Without
  // one the reply is filled with zeros.
  const trial = trialOf(world, player.user.GangId, opens);
  return {
    Ret: 1,
    StartTime: opens,
    EndTime: closes,
    Flag: trial ? 1 : 0,
    StepEd: trial?.step ?? 0,
    NextTime: trial?.next ?? 0,
    RuinsPos: trial?.ruins ?? { X: 0, Y: 0 },
    Dead: trial?.defeats[player.user.UserID] ?? 0,
    EndFlagUser: 0,
    EndFlagGang: trial?.next === 0 ? 1 : 0,
  };
}

export function everySecond(world: World): void {
  // The trials go on first, so the ranks are paid from their newest state.
  goOn(world);
  payForRanks(world);
}

export function answers(services: Services): Answers {
  // Each answer goes through here, so it is given from a world that has caught up with the clock.
  const worldFor = (player: Player): World => {
    const world = homeWorldOf(services, player);
    advance(world);
    everySecond(world);
    return world;
  };

  return {
    C2S_RuinsProbeInfo: (player) => stateFor(worldFor(player), player),
    C2S_RuinsProbeStart(player) {
      const world = worldFor(player);
      const times = timesFor(player);
      // In the last hour `opens` is tomorrow's, so this also keeps a trial from beginning during
      // the rest.
      const mayBegin = isOfficer(player) && times.opens <= now();
      return { Ret: mayBegin && begin(world, player, times) ? 1 : 0 };
    },
    C2S_RuinsProbeScore(player) {
      const trial = trialOf(worldFor(player), player.user.GangId, timesFor(player).opens);
      return { Ret: 1, ScoreSelf: trial ? pointsOf(trial, player) : 0, ScoreGang: trial ? sumOf(trial) : 0 };
    },
    C2S_RuinsProbeRank: (player) => ({ Ret: 1, ...ranksOn(worldFor(player), timesFor(player).opens) }),
  };
}
