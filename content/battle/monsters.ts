// Who guards the areas around the city, from a dozen stray soldiers to an army with riders and archers.
import { lockedAreas } from '../city/areas';
import { LEVELS } from '../city/buildings';
import { OPEN_AT_FIRST } from '../city/tables';
import { ON_FOOT, troopRow, WORTH } from '../city/troops';

type Troops = [row: number, amount: number];

const KINDS = 3;
/** After those on foot, every so often all are of one kind, so that it counts who beats them. */
const ONE_KIND_EVERY = 4;

const FIRST = OPEN_AT_FIRST + 1;
const LAST = Math.max(...lockedAreas.map(({ order }) => order));
const SOLDIERS = { first: 12, more: 3 };

/** One large squad, and smaller ones that are the first with better soldiers. */
const MIXED = [
  { share: 0.6, ahead: 0.2 },
  { share: 0.2, ahead: 0.5 },
  { share: 0.2, ahead: 0.8 },
];
const OF_ONE_KIND = [
  { share: 0.65, ahead: 0.95 },
  { share: 0.35, ahead: -0.05 },
];

function guards(order: number): Troops[] {
  const way = Math.max(0, order - FIRST) / (LAST - FIRST);
  // Quickly at first, as the player's soldiers.
  const rank = LEVELS - (LEVELS - 1) * (1 - way) ** 2;
  const size = SOLDIERS.first + SOLDIERS.more * Math.max(0, order - FIRST);
  const isOneKind = order <= ON_FOOT || order % ONE_KIND_EVERY === 0;
  const main = order <= ON_FOOT ? 0 : order % KINDS;
  const squads = (isOneKind ? OF_ONE_KIND : MIXED).map(({ share, ahead }, i) => ({
    kind: isOneKind ? main : (main + i) % KINDS,
    level: Math.max(1, Math.min(LEVELS, Math.floor(rank + ahead))),
    share,
  }));
  // Fewer when they are better than their rank, so that each area is a little harder than the last one.
  const worth = squads.reduce((sum, { share, level }) => sum + share * WORTH ** (level - rank), 0);
  const troops = new Map<number, number>();
  for (const { kind, level, share } of squads) {
    const row = troopRow(kind, level);
    troops.set(row, (troops.get(row) ?? 0) + Math.round((size * share) / worth));
  }
  return [...troops];
}

const Monster = lockedAreas.map(({ order }) => ({
  Id: order,
  Hero: [],
  Arms: guards(order),
  ArmAdd: [],
  AddPart: [],
  GodBeast: [],
}));

export const battleTables = { Monster };
