// Research of the academy: how far troops and buildings can grow, what the city gains, and better weapons for each army.
import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { curve, LEVELS } from '../city/buildings';

/** Premium currency for all of an entry: 1 for so much of it. */
const RATES: Record<number, number> = { [ItemId.Gold]: 150, [ItemId.Iron]: 100 };

interface Research {
  type: number;
  /** Text keys; without a name of its own it bears the name of what it adds. */
  name: string | number;
  told: 'limit' | 'share' | 'count';
  icon: string;
  value: (level: number) => number;
  /** Those that limit begin as high as what they allow; all others with nothing. */
  first: number;
  last: number;
  /** Another research, from the second level on. */
  after?: [type: number, level: number];
  building?: BuildType;
  /** Weapons take time. */
  isWeapon?: boolean;
}

const share = (
  type: number,
  name: number,
  icon: string,
  each: number,
  after?: [number, number],
): Research => ({
  type,
  name,
  told: 'share',
  icon,
  value: (level) => level * each,
  first: 0,
  last: 20,
  after,
});
/** How far troops and buildings may be merged before any research. */
const AT_FIRST = 5;
const HOUSES_AT_FIRST = 3;
const limit = (
  type: number,
  icon: string,
  after?: [number, number],
  building?: BuildType,
  first = AT_FIRST,
): Research => ({
  type,
  name: `research.${type}`,
  told: 'limit',
  icon,
  value: (level) => level,
  first,
  last: LEVELS,
  after,
  building,
});

const CITY: readonly Research[] = [
  share(17, 21807, 'item_goldBox', 300),
  limit(2, 'item_infantry'),
  limit(3, 'item_cavalry', [2, 2], BuildType.CavalryCamp),
  limit(4, 'item_archer', [3, 2], BuildType.ArcherCamp),
  limit(5, 'item_gold', undefined, undefined, HOUSES_AT_FIRST),
  limit(6, 'item_sword', [2, 2]),
  limit(7, 'item_march', [3, 2], BuildType.CavalryCamp),
  limit(8, 'item_armour', [4, 2], BuildType.ArcherCamp),
  share(9, 20684, 'item_goldBox', 2, [5, 2]),
  share(10, 51403, 'item_speedArmy', 200, [6, 2]),
  share(11, 51404, 'item_speedArmy', 200, [7, 2]),
  share(12, 51405, 'item_speedArmy', 200, [8, 2]),
  { ...limit(13, 'item_map', [9, 3]), name: 20680, told: 'count', first: 0, last: 4 },
  share(14, 51421, 'item_manual', 200, [10, 3]),
  { ...share(15, 20679, 'item_horn', 5, [11, 3]), told: 'count' },
  { ...share(16, 20681, 'item_stamina', 100_000, [12, 3]), told: 'count' },
];

/** Attack, defence, health and damage of each army. */
const WEAPONS = [
  [20658, 20659, 20660, 51406],
  [20661, 20662, 20663, 51411],
  [20664, 20665, 20666, 51416],
];
const FIRST_WEAPON = 101;
const WEAPON_ICONS = ['item_sword', 'item_armour', 'item_stamina', 'item_fireStone'];
const weapons = WEAPONS.flatMap((names, army) =>
  names.map((name, i): Research => {
    const type = FIRST_WEAPON + army * names.length + i;
    return {
      ...share(type, name, WEAPON_ICONS[i] ?? '', 100, i > 0 ? [type - 1, 3] : undefined),
      last: 30,
      isWeapon: true,
    };
  }),
);

const gold = curve(2000, 1.8, 100);
const iron = curve(300, 1.35, 50);
const seconds = curve(120, 1.35, 60);
const power = curve(50, 1.12);
/** In price, from the first level of a line to its last, however many lie between. */
const STEPS = 12;
const rowOf = (type: number, place: number): number => type * 1000 + place;

const CAMPS: Partial<Record<BuildType, number>> = {
  [BuildType.InfantryCamp]: 6,
  [BuildType.CavalryCamp]: 7,
  [BuildType.ArcherCamp]: 8,
};

/** The row that lets a building grow to a level; 0: it needs none. */
export function researchFor(building: BuildType, level: number): number {
  const type = CAMPS[building];
  return type && level > AT_FIRST ? rowOf(type, level - AT_FIRST + 1) : 0;
}

/** `place`: 0 before the first step, 1 where a limit begins. */
function levelRow(research: Research, level: number) {
  const { type, name, told, icon, value, first, last, after, building, isWeapon } = research;
  const start = first === 0 ? 0 : 1;
  const place = level - first + start;
  const share = (level - first) / (last - first);
  const isLast = level === last;
  const step = 1 + share * STEPS;
  const cost = isLast
    ? []
    : [
        [ItemId.Gold, gold(step)],
        [ItemId.Iron, iron(step)],
      ];
  return {
    Id: rowOf(type, place),
    Type: type,
    Level: level,
    NextId: isLast ? 0 : rowOf(type, place + 1),
    Name: name,
    Desc: `research.desc.${told}`,
    Value: value(level),
    MainLv: first === 0 ? Math.max(1, Math.round(share * LEVELS)) : 2 + place,
    LvCost: cost,
    FinishCost: cost.map(([item = 0, amount = 0]) => Math.ceil(amount / (RATES[item] ?? 1))),
    LvTime: isWeapon ? seconds(step) : 0,
    OpenBuildType: building ?? 0,
    OpenLimit: after && place > start ? rowOf(...after) : 0,
    Icon: icon,
    Power: place > start ? power(place - start) : 0,
  };
}

/** Rows of all weapons at a level, by army. */
export const weaponsAt = (level: number): number[][] =>
  WEAPONS.map((names, army) => names.map((_, i) => rowOf(FIRST_WEAPON + army * names.length + i, level)));

const College = [...CITY, ...weapons].flatMap((research) =>
  Array.from({ length: research.last + 1 - research.first }, (_, i) =>
    levelRow(research, research.first + i),
  ),
);

export const researchTables = { College };

const ARMIES = ['B', 'Q', 'Y'];
const GAINS = ['Att', 'Def', 'Hp', 'Dam'];

/** The player's attribute that each research raises, where it raises one, and its unit: most are told in hundredths. */
export const researchGives: Readonly<Record<number, readonly [attribute: string, unit: number]>> = {
  9: ['Gold', 100],
  10: ['BArmSpeed', 1],
  11: ['QArmSpeed', 1],
  12: ['GArmSpeed', 1],
  13: ['MarchQueue', 1],
  14: ['CollegeSpeed', 1],
  15: ['MarchNum', 1],
  16: ['Hospital', 1],
  17: ['ResSpeed', 1],
  ...Object.fromEntries(
    ARMIES.flatMap((army, i) =>
      GAINS.map((gain, j) => [FIRST_WEAPON + i * GAINS.length + j, [`${army}${gain}`, 1] as const] as const),
    ),
  ),
};
