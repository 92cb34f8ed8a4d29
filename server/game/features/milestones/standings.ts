// Who is ahead in the goals that ranks decide: the mightiest rulers and alliances, who holds the famous cities, and who
// sits on the throne.
import type { GangRankNode } from '#protocol/records/alliance';
import type { RankData } from '#protocol/records/player';
import { MilestoneKind } from '../../../../content/rules/milestones';
import { type Alliance, allianceOf, alliancesOf } from '../../world/alliances/allianceBook';
import { membersOf } from '../../world/alliances/members';
import type { World } from '../../world/World';
import { courtOf } from '../../world/wars/court';
import { citiesOf } from '../../world/wars/famousCities';
import { byValue, rulers } from '../ranks';

/**
 * Both lists are always filled in, if only with an empty array, because settleRanks in stages.ts
 * assigns the whole result over a stage's record.
 */
export interface Standings {
  UserRank: RankData[];
  GangRank: GangRankNode[];
}

/**
 * The two arrays are shared by whatever spreads this, and a settled stage keeps them in its
 * record. Pushing into one would change the others, so replace a list instead.
 */
const NOBODY: Standings = { UserRank: [], GangRank: [] };

/**
 * The value goes into both power fields, whatever it means: a sum of power, the CId of a city, or
 * 1 for the throne.
 */
const node = ({ Id, Name, Code, Flag, Color }: Alliance, value: number): GangRankNode => ({
  Id,
  Name,
  Code,
  Flag,
  Color,
  SumPower: value,
  SPower: value,
});

function byPower(world: World): GangRankNode[] {
  // An alliance without members sums to 0 and stays in the list, which isn't cut, unlike that of
  // the rulers.
  const powerOf = ({ Id }: Alliance): number =>
    membersOf(world, Id).reduce((sum, { Power }) => sum + Power, 0);
  const ranked = alliancesOf(world).map((alliance) => node(alliance, powerOf(alliance)));
  return ranked.sort((a, b) => b.SumPower - a.SumPower);
}

/** An entry for each city that is held; its value is the city. */
const holders = (world: World): GangRankNode[] =>
  citiesOf(world).flatMap(({ CId, Gang }) => {
    // A city without a holder, or whose alliance isn't found any more, gives no entry. An alliance
    // with three cities has three entries, and settleRanks counts them as three.
    const alliance = Gang && allianceOf(world, Gang.Id);
    return alliance ? [node(alliance, CId)] : [];
  });

function emperor(world: World): Standings {
  const { UId, UName, UHead, GId } = courtOf(world).OwnerCur;
  // The ruler and his alliance are looked up apart, so either list may be empty while the other
  // isn't.
  const alliance = allianceOf(world, GId);
  return {
    UserRank: UId ? [{ U: UId, N: UName, H: UHead, I: 0, V: 1 }] : [],
    GangRank: alliance ? [node(alliance, 1)] : [],
  };
}

export function standingsIn(world: World, kind: number, byAlliances: boolean): Standings {
  if (kind === MilestoneKind.Cities) return { ...NOBODY, GangRank: holders(world) };
  if (kind === MilestoneKind.Throne) return emperor(world);
  // Deeds have no standings; their progress is counted in countDeed.
  if (kind !== MilestoneKind.Ranks) return NOBODY;
  return byAlliances
    ? { ...NOBODY, GangRank: byPower(world) }
    : { ...NOBODY, UserRank: byValue(rulers(world)) };
}
