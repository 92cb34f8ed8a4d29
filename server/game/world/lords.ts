// Rulers who live in every world beside its players, so that nobody starts alone.
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import type { Place } from '../../../content/world/places';

const NAMES = [
  ...['Aldara', 'Bao Wen', 'Cassian', 'Dewi', 'Edris', 'Fen Yue', 'Goro', 'Halima', 'Ivo', 'Jun Hao'],
  ...['Kaya', 'Leif', 'Mei Lan', 'Noor', 'Orsolya', 'Pavel', 'Qiu', 'Rania', 'Sora', 'Tariq'],
  ...['Ulla', 'Vikram', 'Wanjiru', 'Xin Yi', 'Yara', 'Zoltan'],
] as const;

const ALLIANCES = [
  { Id: 9001, Name: 'Crane Banner', Code: 'CRN', Flag: 1, Color: 1 },
  { Id: 9002, Name: 'Iron Lotus', Code: 'LOT', Flag: 2, Color: 2 },
  { Id: 9003, Name: 'Night Lanterns', Code: 'NLT', Flag: 3, Color: 3 },
] as const;

const FIRST_LORD = 50_000;
const HEADS = 6;

export function lordOf({ x, y, level, pick }: Place, number: number): WorldMapData {
  const name = NAMES[number % NAMES.length] ?? NAMES[0];
  const round = Math.floor(number / NAMES.length);
  const alliance = ALLIANCES[Math.floor(pick * 5)];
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
    ...(alliance && { Gang: { ...alliance } }),
  };
}
