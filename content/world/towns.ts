// The famous cities, which alliances fight for, each with its own name and guard; and the emperor's.
import { rowOfGain } from '../heroes/bonds';
import { CAPITAL, townLook } from './looks';
import { bastions, capital, type Place, towns } from './places';

/** The nearer to the middle of the world, the greater. */
const GREAT = 5;
const [GREATER, LESSER, EMPERORS, TOWERS] = [1, 2, 3, 4];
/** Heroes who stand guard, one after the other. */
const GUARDS = [1003, 1006, 1009, 1012];

export const CAPITAL_ROW = towns.length + 1;
export const BASTION_ROW = towns.length + 2;

const at = ({ x, y }: Pick<Place, 'x' | 'y'>) => [x, y];

export const townTables = {
  FamousCity: [
    ...towns.map((place, i) => ({
      ...{ Id: i + 1, Type: place.level < GREAT ? GREATER : LESSER, Name: `world.town.${i + 1}` },
      ...{ MapResId: townLook(i), Pos: at(place), Hero: [[GUARDS[i % GUARDS.length]]] },
      // For the alliance that holds it.
      AttrId: rowOfGain(i % 2 === 0 ? 'war' : 'growth'),
    })),
    {
      ...{ Id: CAPITAL_ROW, Type: EMPERORS, Name: 'world.capital' },
      ...{ MapResId: CAPITAL.city, Pos: at(capital), Hero: [], AttrId: 0 },
    },
    {
      ...{ Id: BASTION_ROW, Type: TOWERS, Name: 'world.bastion' },
      ...{ MapResId: CAPITAL.tower, Pos: at(bastions[0] ?? capital), Hero: [], AttrId: 0 },
    },
  ],
};
