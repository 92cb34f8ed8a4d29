// The alliances of a world as they are now: those that were there from the start, and those that players have founded.
import type { GangPosition, GangSets } from '#protocol/records/alliance';
import type { WorldMapData, WorldMapGang } from '#protocol/records/world';
import { dayOf, weekOf } from '../../day';
import { kept, now } from '../../players';
import type { World } from '../World';
import { allianceSeats } from './alliances';

export interface Alliance {
  Id: number;
  Name: string;
  /** Short tag. */
  Code: string;
  /** Emblem and ground. */
  Flag: number;
  Color: number;
  notice: string;
  sets: GangSets;
  picture?: { id: string; data: string };
  /** Posts of rulers whom nobody plays, by their ids. */
  posts: Record<number, GangPosition>;
  /** Who wants to join, and when he said so. */
  applicants: Record<number, number>;
  /** When the next ruler from nearby wants to join one that players have founded. */
  nextApplicant: number;
  /** How active its members are today. */
  zeal?: { day: number; points: number };
  /** What its members have done, by week and deed: who comes back later is paid for his last week, too. */
  weeks?: Record<number, Record<string, number>>;
  /** The same of one week, in worlds of before. */
  deeds?: { week: number; counts: Record<string, number> };
}

interface Book {
  next: number;
  alliances: Record<number, Alliance>;
}

/** No two worlds number alliances alike: at sea their members meet. Those of the game's own are below. */
const numbersIn = ({ id }: World): number => 100_000 * id;

/** What members read, and whom they let in, by the places of the alliances. */
const HABITS: readonly (readonly [notice: string, sets: GangSets])[] = [
  ['Welcome! Guard our towers, and help each other.', [0, 1, 0]],
  ['We rally each evening. Bring wood for the warehouse.', [0, 0, 3]],
  ['Lanterns burn all night. Whoever is attacked, call!', [0, 1, 0]],
  ['Trade fairly, pay well, share what you find.', [0, 0, 5]],
];

function firstBook(world: World): Book {
  const alliances = allianceSeats.map(({ gang }, i): Alliance => {
    const [notice = '', sets = [0, 1, 0]] = HABITS[i] ?? [];
    return { ...gang, notice, sets, posts: {}, applicants: {}, nextApplicant: 0 };
  });
  return { next: numbersIn(world), alliances: Object.fromEntries(alliances.map((one) => [one.Id, one])) };
}

/** Weeks. */
const REMEMBERED = 8;

const bookOf = (world: World): Book => kept(world, 'alliances', () => firstBook(world));

export const alliancesOf = (world: World): Alliance[] => Object.values(bookOf(world).alliances);
export const allianceOf = (world: World, id: number): Alliance | undefined => bookOf(world).alliances[id];

export const zealOf = ({ zeal }: Alliance): number => (zeal?.day === dayOf(now()) ? zeal.points : 0);

export function deedsOf(alliance: Alliance, week = weekOf(dayOf(now()))): Record<string, number> {
  const { deeds } = alliance;
  alliance.weeks ??= deeds ? { [deeds.week]: deeds.counts } : {};
  const { weeks } = alliance;
  for (const old of Object.keys(weeks)) if (Number(old) < week - REMEMBERED) delete weeks[Number(old)];
  weeks[week] ??= {};
  return weeks[week];
}

export const isFounded = ({ Id }: Alliance): boolean => !allianceSeats.some(({ gang }) => gang.Id === Id);

export function found(
  world: World,
  alliance: Pick<Alliance, 'Name' | 'Code' | 'Flag' | 'Color' | 'sets'>,
  nextApplicant: number,
): Alliance {
  const book = bookOf(world);
  // Worlds of long ago have begun with smaller ones.
  const Id = Math.max(book.next, numbersIn(world));
  book.next = Id + 1;
  const founded = { ...alliance, Id, notice: '', posts: {}, applicants: {}, nextApplicant };
  book.alliances[Id] = founded;
  return founded;
}

export function forget(world: World, id: number): void {
  delete bookOf(world).alliances[id];
}

/** What its land, members' cities and armies bear. */
export const gangOf = ({ Id, Name, Code, Flag, Color }: Alliance): WorldMapGang => ({
  Id,
  Name,
  Code,
  Flag,
  Color,
});

/** Its name or flag is another one now: whatever bears them says so. */
export function renameLand(world: World, alliance: Alliance): void {
  const own = ({ Gang }: WorldMapData): boolean => Gang?.Id === alliance.Id;
  for (const object of world.land.all().filter(own))
    world.put({ ...object, Gang: { ...object.Gang, ...gangOf(alliance) } });
}
