// Who has withstood most at the ruins on a day, and what the places win.
import { summed } from '#data/items/summed';
import type { GameReplies } from '#protocol/catalogue';
import type { Time } from '#protocol/common';
import { ruinsTables } from '../../../../content/rules/ruinsProbe';
import { reward } from '../../features/mail';
import type { Player } from '../../players';
import { allianceOf, gangOf } from '../alliances/allianceBook';
import type { World } from '../World';
import { endedDays, forgetDay, pointsOf, sumOf, trialsOn } from './ruinsTrial';

const [PLAYERS, ALLIANCES] = [1, 2];

/** As rankings name him. */
export const asRanked = ({ user }: Player) => ({
  U: user.UserID,
  H: user.Head,
  N: user.Name,
  L: user.IdentityLv,
  I: user.Vip,
  G: user.GangId,
  J: user.GangName,
  C: user.GangCode,
});

/** `opens`: when the day's trials could begin. */
export function ranksOn(world: World, opens: Time): Omit<GameReplies['S2C_RuinsProbeRank'], 'Ret'> {
  const trials = trialsOn(world, opens);
  const UserRank = world.citizens
    .map((player) => {
      const V = trials.reduce((sum, trial) => sum + pointsOf(trial, player), 0);
      return { ...asRanked(player), V };
    })
    .filter(({ V }) => V > 0);
  const GangRank = trials.flatMap((trial) => {
    const alliance = allianceOf(world, trial.alliance);
    const SumPower = sumOf(trial);
    return alliance && SumPower > 0 ? [{ ...gangOf(alliance), SumPower }] : [];
  });
  return {
    UserRank: UserRank.sort((a, b) => b.V - a.V),
    GangRank: GangRank.sort((a, b) => b.SumPower - a.SumPower),
  };
}

/** `index`: -1 for who isn't ranked. */
const prizeFor = (type: number, index: number) =>
  ruinsTables.RuinsProbeRankAward.find(
    ({ Type, MinNum, MaxNum }) => Type === type && MinNum <= index + 1 && index + 1 <= MaxNum,
  )?.Award ?? [];

/** For the places of each day that is over, to everybody, whether he's there or not. */
export function payForRanks(world: World): void {
  for (const opens of endedDays(world)) {
    const { UserRank, GangRank } = ranksOn(world, opens);
    forgetDay(world, opens);
    for (const player of world.citizens) {
      const { UserID, GangId } = player.user;
      const own = UserRank.findIndex(({ U }) => U === UserID);
      const alliance = GangRank.findIndex(({ Id }) => Id === GangId);
      const items = summed([...prizeFor(PLAYERS, own), ...prizeFor(ALLIANCES, alliance)]);
      if (items.length > 0) reward(player, 'ruins.mail.ranks', items, world.push(player));
    }
    world.save();
  }
}
