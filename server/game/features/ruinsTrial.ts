// The trial at the ruins, each day anew: what a player is told of it, and its rankings.
import type { GameReplies } from '#protocol/catalogue';
import { ruinsTables } from '../../../content/rules/ruinsProbe';
import type { Answers } from '../answers';
import { kept, now, type Player } from '../players';
import { allianceOf, gangOf } from '../world/allianceBook';
import { advance } from '../world/clock';
import { alliesOf, isOfficer } from '../world/members';
import { begin, goOn, pointsOf, sumOf, trialOf } from '../world/ruinsTrial';
import { type World, worldOf, worldsOf } from '../world/World';
import { roundOf } from './activities/calendar';
import type { Services } from './index';
import { reward } from './mail';

const DAY = 86_400;
/** The last hour of a day is for rest. */
const OPEN = DAY - 3600;
const SECOND = 1000;
const [PLAYERS, ALLIANCES] = [1, 2];

/** Today's, by the player's calendar; in the last hour that of tomorrow. */
function timesFor(player: Player) {
  const monday = roundOf(player, { days: [0, 7, 7] }).opens;
  const today = monday + Math.floor((now() - monday) / DAY) * DAY;
  const opens = now() < today + OPEN ? today : today + DAY;
  return { opens, closes: opens + OPEN };
}

const asRanked = ({ user }: Player) => ({
  ...{ U: user.UserID, H: user.Head, N: user.Name, L: user.IdentityLv, I: user.Vip },
  ...{ G: user.GangId, J: user.GangName, C: user.GangCode },
});

function ranksOn(world: World, opens: number): Omit<GameReplies['S2C_RuinsProbeRank'], 'Ret'> {
  const UserRank = world.players
    .flatMap((player) => {
      const trial = trialOf(world, player.user.GangId, opens);
      return trial ? [{ ...asRanked(player), V: pointsOf(trial, player) }] : [];
    })
    .filter(({ V }) => V > 0);
  const GangRank = [...new Set(UserRank.map(({ G }) => G))].flatMap((id) => {
    const alliance = allianceOf(world, id);
    const trial = trialOf(world, id, opens);
    return alliance && trial ? [{ ...gangOf(alliance), SumPower: sumOf(trial) }] : [];
  });
  return {
    UserRank: UserRank.sort((a, b) => b.V - a.V),
    GangRank: GangRank.sort((a, b) => b.SumPower - a.SumPower),
  };
}

const prizeFor = (type: number, place: number) =>
  ruinsTables.RuinsProbeRankAward.find(
    ({ Type, MinNum, MaxNum }) => Type === type && MinNum <= place && place <= MaxNum,
  )?.Award ?? [];

/** Once the day's time is over, for the last trial in which the player's alliance stood. */
function payForRanks(world: World, player: Player): void {
  const state = kept(player, 'ruinsRanks', () => ({ opens: 0, closes: 0 }));
  if (state.opens > 0 && state.closes <= now()) {
    const { UserRank, GangRank } = ranksOn(world, state.opens);
    const own = UserRank.findIndex(({ U }) => U === player.user.UserID) + 1;
    const alliance = GangRank.findIndex(({ Id }) => Id === player.user.GangId) + 1;
    const items = [...prizeFor(PLAYERS, own), ...prizeFor(ALLIANCES, alliance)];
    if (items.length > 0) reward(player, 'ruins.mail.ranks', items, world.push(player));
    state.opens = 0;
  }
  const times = timesFor(player);
  if (trialOf(world, player.user.GangId, times.opens)) Object.assign(state, times);
}

export function answers(services: Services): Answers {
  const stateFor = (player: Player): GameReplies['S2C_RuinsProbeInfo'] => {
    const { opens, closes } = timesFor(player);
    const trial = trialOf(worldOf(services, player), player.user.GangId, opens);
    const isOver = trial?.next === 0 ? 1 : 0;
    return {
      ...{ Ret: 1, StartTime: opens, EndTime: closes, Flag: trial ? 1 : 0 },
      ...{ StepEd: trial?.step ?? 0, NextTime: trial?.next ?? 0, RuinsPos: trial?.ruins ?? { X: 0, Y: 0 } },
      ...{ Dead: trial?.defeats[player.user.UserID] ?? 0, EndFlagUser: 0, EndFlagGang: isOver },
    };
  };
  const update = (world: World): void => {
    for (const { Id } of goOn(world))
      for (const member of alliesOf(world, Id)) world.push(member)('S2C_RuinsProbeInfo', stateFor(member));
  };
  const worldFor = (player: Player): World => {
    const world = worldOf(services, player);
    advance(world);
    update(world);
    payForRanks(world, player);
    return world;
  };
  setInterval(() => {
    for (const world of worldsOf(services).values()) update(world);
  }, SECOND).unref();

  return {
    C2S_RuinsProbeInfo(player) {
      worldFor(player);
      return stateFor(player);
    },
    C2S_RuinsProbeStart(player) {
      const world = worldFor(player);
      const times = timesFor(player);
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
