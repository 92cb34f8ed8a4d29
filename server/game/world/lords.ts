// Rulers who live in every world beside its players, so that nobody starts alone.
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import type { Place } from '../../../content/world/places';
import { allianceAt } from './alliances/alliances';

const NAMES = [
  ...['Aldara', 'Bao Wen', 'Cassian', 'Dewi', 'Edris', 'Fen Yue', 'Goro', 'Halima', 'Ivo', 'Jun Hao'],
  ...['Kaya', 'Leif', 'Mei Lan', 'Noor', 'Orsolya', 'Pavel', 'Qiu', 'Rania', 'Sora', 'Tariq'],
  ...['Ulla', 'Vikram', 'Wanjiru', 'Xin Yi', 'Yara', 'Zoltan'],
] as const;

const FIRST_LORD = 50_000;
const HEADS = 6;
/** Share of the rulers near an alliance's land who belong to it. */
const MEMBERS = 0.6;

export function lordOf({ x, y, level, pick }: Place, number: number): WorldMapData {
  const name = NAMES[number % NAMES.length] ?? NAMES[0];
  const round = Math.floor(number / NAMES.length);
  const alliance = pick < MEMBERS ? allianceAt({ X: x, Y: y }) : undefined;
  return {
    Id: `lord_${number}`,
    Type: MapObjType.Player,
    CId: 0,
    Pos: { X: x, Y: y },
    UId: FIRST_LORD + number,
    Name: round > 0 ? `${name} ${round + 1}` : name,
    Head: `head_${(number % HEADS) + 1}`,
    Lv: level * 4,
    MLv: level,
    Power: 1500 * 2 ** level,
    ...(alliance && { Gang: alliance }),
  };
}
