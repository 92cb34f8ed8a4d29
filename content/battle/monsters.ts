// Who guards the areas around the city, from a few stray soldiers to an army with riders and archers.
import { lockedAreas } from '../city/areas';
import { LEVELS } from '../city/buildings';
import { troopRow } from '../city/troops';

type Troops = [row: number, amount: number];

const KINDS = { infantry: 0, cavalry: 1, archers: 2 } as const;
const FIRST_RIDERS = 7;
const FIRST_ARCHERS = 8;
const MISSING = 2;
/** Areas until their guards are a level stronger. */
const AREAS_A_LEVEL = 5;

function guards(order: number): Troops[] {
  const level = Math.min(LEVELS, 1 + Math.floor((order - 1) / AREAS_A_LEVEL));
  // A newcomer's first soldiers beat the guards of the first areas.
  const size = level === 1 ? order + 1 : order * 2 - MISSING;
  const squad = (kind: number, share: number): Troops => [
    troopRow(kind, level),
    Math.max(2, Math.round(size * share)),
  ];
  return [
    squad(KINDS.infantry, 1),
    ...(order >= FIRST_RIDERS ? [squad(KINDS.cavalry, 0.6)] : []),
    ...(order >= FIRST_ARCHERS ? [squad(KINDS.archers, 0.7)] : []),
  ];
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
