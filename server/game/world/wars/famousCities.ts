// The war for the famous cities. Every hour alliances register, then fight; who holds a city long enough takes it and
// governs it for the next round. Alliances that nobody leads register for what lies nearest.
import type { Time } from '#protocol/common';
import { type FamousCityBase, type FamousCityOwner, FamousCityState } from '#protocol/records/war';
import { ArrowType, MapObjType, type WorldMapData } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/famousCities.json' with { type: 'json' };
import { News, spreadNews } from '../../news';
import { kept, now, type Player } from '../../players';
import { allianceOf } from '../alliances/allianceBook';
import { allianceSeats } from '../alliances/alliances';
import { armiesIn, commanderOf } from '../alliances/buildings';
import { ARRIVALS } from '../arrivals';
import { OPEN } from '../departures';
import { driveOut, free, garrison, takeCommand } from '../fights';
import { stay, turnHome } from '../marches';
import { turnBack } from '../turnBack';
import type { World } from '../World';
import { distance } from '../ways';
import type { Work } from './cityTasks';
import { firstYields, lose, payForHolding, type Yields } from './cityYields';

const MINUTE = 60;
/** Minutes of a round, and those after which its phases end. */
const ROUND = 60 * MINUTE;
const PHASES = [
  { state: FamousCityState.Apply, until: 10 * MINUTE },
  { state: FamousCityState.Battle, until: 40 * MINUTE },
  { state: FamousCityState.Reward, until: ROUND },
] as const;

/** Wins that take a city, and what a battle and each minute in it count. */
export const NEEDED = 20;
const BATTLE = 5;
/** Of the guards that the city has by itself. */
const GUARDS = 6;
const MOST_CITIES = 3;

export function phaseAt(time: Time): { state: FamousCityState; end: Time; round: number } {
  const begins = time - (time % ROUND);
  const phase = PHASES.find(({ until }) => time - begins < until) ?? PHASES[0];
  return { state: phase.state, end: begins + phase.until, round: begins / ROUND };
}

/** What cities give their holders is told of until the end of each round. */
export function stateNow() {
  const { state: State, end: Time, round } = phaseAt(now());
  return { Ret: 1, State, Time, NextWeekReset: (round + 1) * ROUND };
}

export interface City {
  /** Holds it now, or has taken it. */
  alliance: number;
  /** By alliance. */
  wins: Record<number, number>;
  /** Its own guards are still there. */
  isGuarded: boolean;
  owner?: FamousCityOwner;
  takenIn: number;
  /** Until it's taken. */
  work?: Work;
  /** Once it's taken. */
  yields?: Yields;
}

interface War {
  round: number;
  state: FamousCityState;
  minute: number;
  /** By row of table FamousCity. */
  cities: Record<number, City>;
  /** By alliance. */
  registered: Record<number, number[]>;
  /** Everybody who has governed a city, the last one first. */
  owners: FamousCityOwner[];
}

const untouched = (): City => ({ alliance: 0, wins: {}, isGuarded: true, takenIn: 0 });

export const citiesOf = (world: World): WorldMapData[] =>
  world.land.all().filter(({ Type }) => Type === MapObjType.FamousCity);

/** How many cities an alliance may register for. */
function roomIn({ cities }: War, alliance: number): number {
  const held = Object.values(cities).filter((city) => city.alliance === alliance).length;
  return Math.max(0, Math.min(MOST_CITIES - held, settings.FamousCity.FCApply));
}

function begin(world: World, war: War): void {
  const { round } = phaseAt(now());
  const all = citiesOf(world);
  war.round = round;
  war.registered = {};
  for (const city of all) {
    const old = war.cities[city.CId];
    // Who holds a city that isn't taken yet goes on fighting for it.
    const isOver = old?.owner ? old.takenIn + 1 < round : !old?.alliance;
    if (old && !isOver) continue;
    if (old?.owner && old.yields) lose(world, city.CId, old.alliance, old.owner.UName, old.yields);
    war.cities[city.CId] = untouched();
    if (city.Gang) world.put(free(city));
  }
  const open = all.filter(({ CId }) => !war.cities[CId]?.owner);
  for (const { gang, seat } of allianceSeats) {
    const near = open
      .filter(({ CId }) => war.cities[CId]?.alliance !== gang.Id)
      .sort((a, b) => distance(a.Pos, seat) - distance(b.Pos, seat));
    war.registered[gang.Id] = near.slice(0, roomIn(war, gang.Id)).map(({ CId }) => CId);
  }
}

const warOf = (world: World): War =>
  kept(world, 'cityWar', () => {
    const war: War = {
      round: 0,
      state: phaseAt(now()).state,
      minute: Math.floor(now() / MINUTE),
      cities: {},
      registered: {},
      owners: [],
    };
    begin(world, war);
    return war;
  });

const cityIn = (world: World, id: number): City => warOf(world).cities[id] ?? untouched();

/** Those that an alliance holds, taken or not. */
export const heldCities = (world: World, alliance: number): [id: number, city: City][] =>
  Object.entries(warOf(world).cities).flatMap(([id, city]) =>
    alliance > 0 && city.alliance === alliance ? [[Number(id), city]] : [],
  );

export const registeredBy = (world: World, alliance: number): number[] =>
  warOf(world).registered[alliance] ?? [];

/** An empty list withdraws. */
export function register(world: World, alliance: number, ids: readonly number[]): boolean {
  const isOpen = (id: number): boolean =>
    id in warOf(world).cities && !cityIn(world, id).owner && !isHeldBy(world, id, alliance);
  const may = phaseAt(now()).state === FamousCityState.Apply && ids.length <= roomIn(warOf(world), alliance);
  if (!may || !ids.every(isOpen)) return false;
  warOf(world).registered[alliance] = [...new Set(ids)];
  return true;
}

export const roomFor = MOST_CITIES;
export const governorsOf = (world: World, id: number): FamousCityOwner[] =>
  warOf(world).owners.filter(({ CId }) => CId === id);

const nobody = (CId: number): FamousCityOwner => ({
  CId,
  UName: '',
  UHead: '',
  GCode: '',
  GId: 0,
  Num: 0,
  Time: 0,
});

/** Who governs the cities now. */
export const governorsNow = (world: World): FamousCityOwner[] =>
  Object.entries(warOf(world).cities).map(([id, { owner }]) => owner ?? nobody(Number(id)));

export const isHeldBy = (world: World, id: number, alliance: number): boolean =>
  alliance > 0 && cityIn(world, id).alliance === alliance;
export const isGuarded = (world: World, id: number): boolean => cityIn(world, id).isGuarded;

/** Who governs the city or, until it's taken, commands there; `DefTime`: since when he defends it. */
export function holderOf(world: World, id: number): Pick<FamousCityBase, 'UName' | 'DefTime'> {
  const { owner } = cityIn(world, id);
  const place = owner ? undefined : citiesOf(world).find(({ CId }) => CId === id);
  const commander = place && commanderOf(world, place)?.record;
  return { UName: owner?.UName ?? commander?.UName ?? '', DefTime: commander?.STime ?? 0 };
}

/** As a member of an alliance sees it. */
export function baseOf(world: World, id: number, viewer: number): FamousCityBase {
  const city = cityIn(world, id);
  const { state, end } = phaseAt(now());
  const gang = allianceOf(world, city.alliance);
  return {
    CId: id,
    State: city.owner ? FamousCityState.Reward : state,
    ...holderOf(world, id),
    GId: gang?.Id ?? 0,
    GCode: gang?.Code ?? '',
    GName: gang?.Name ?? '',
    GFlag: gang?.Flag ?? 0,
    GColor: gang?.Color ?? 0,
    // Who has taken it keeps it through the next round.
    Time: city.owner ? (city.takenIn + 2) * ROUND : end,
    NextRewardTime: city.yields?.next ?? 0,
    WinTime: 0,
    Win: city.wins[city.alliance] ?? 0,
    MaxWin: NEEDED,
    Self: city.wins[viewer] ?? 0,
  };
}

// ---- fighting --------------------------------------------------------------------------------------------------

type Governor = Pick<FamousCityOwner, 'UName' | 'UHead' | 'GCode' | 'GId'> & { player: Player | null };

export const asGovernor = (player: Player): Governor => {
  const { Name: UName, Head: UHead, GangCode: GCode, GangId: GId } = player.user;
  return { UName, UHead, GCode, GId, player };
};

/** After a battle, or for holding out: who commands there. */
function victor(world: World, city: WorldMapData): Governor | undefined {
  const { record, player = null } = commanderOf(world, city) ?? {};
  return (
    record && { UName: record.UName, UHead: record.UHead, GCode: record.GangCode, GId: record.GangId, player }
  );
}

/** An alliance that has enough of them takes the city if it holds it; `governor` says for whom. */
export function count(
  world: World,
  CId: number,
  alliance: number,
  wins: number,
  governor: () => Governor | undefined,
): void {
  const city = cityIn(world, CId);
  const sum = Math.min(NEEDED, (city.wins[alliance] ?? 0) + wins);
  city.wins[alliance] = sum;
  world.save();
  if (city.alliance !== alliance) return;
  world.tell('S2C_NFCWin', { CId, Win: sum });
  const winner = sum >= NEEDED && !city.owner && governor();
  if (winner) take(world, CId, winner);
}

/** For good, as far as anything is: until the round after the next. Whoever is inside goes home. */
function take(world: World, CId: number, { player, ...governor }: Governor): void {
  const { owners } = warOf(world);
  const city = cityIn(world, CId);
  const before = owners.find((old) => old.CId === CId && old.UName === governor.UName);
  if (before) owners.splice(owners.indexOf(before), 1);
  const owner = { ...governor, CId, Num: (before?.Num ?? 0) + 1, Time: now() };
  owners.unshift(owner);
  const yields = firstYields(world, CId, governor.GId, player);
  Object.assign(city, { owner, takenIn: phaseAt(now()).round, yields });
  for (const place of citiesOf(world))
    if (place.CId === CId) for (const army of armiesIn(world, place)) turnHome(world, army);
  world.save();
  world.tell('S2C_FCNowOwner', { Ret: 1, Owners: [owner] });
  const GangName = allianceOf(world, governor.GId)?.Name ?? governor.GCode;
  spreadNews(world.tell.bind(world), News.CityFalls, { GangName, FamousCityId: CId });
  world.tell('S2C_FCUpdate', { CId });
}

/** For pictures and tests. */
export function grant(world: World, player: Player, id: number, wins: number): void {
  const { GangId } = player.user;
  Object.assign(cityIn(world, id), { alliance: GangId, isGuarded: false });
  count(world, id, GangId, wins, () => asGovernor(player));
}

const isInWar = (world: World, alliance: number, id: number): boolean =>
  registeredBy(world, alliance).includes(id) || isHeldBy(world, id, alliance);

OPEN[MapObjType.FamousCity] = (world, { user }, { CId }) =>
  phaseAt(now()).state === FamousCityState.Battle &&
  !cityIn(world, CId).owner &&
  isInWar(world, user.GangId, CId);

ARRIVALS[MapObjType.FamousCity] = (world, march, target) => {
  const city = cityIn(world, target.CId);
  const { GangId } = march.record;
  if (phaseAt(now()).state !== FamousCityState.Battle || city.owner) {
    turnBack(world, march, 'over');
    return;
  }
  const foes = armiesIn(world, target).filter(({ record }) => record.GangId !== GangId);
  const isHeld = city.isGuarded || foes.length > 0;
  if (!driveOut(world, march, target, foes, city.isGuarded ? garrison(GUARDS) : null)) {
    if (foes.length > 0) count(world, target.CId, city.alliance, BATTLE, () => victor(world, target));
    return;
  }
  Object.assign(city, { alliance: GangId, isGuarded: false });
  stay(world, march, 0);
  takeCommand(world, target, march);
  world.tell('S2C_FCUpdate', { CId: target.CId });
  if (isHeld) count(world, target.CId, GangId, BATTLE, () => victor(world, target));
};

/** Once a second. */
export function wage(world: World): void {
  const war = warOf(world);
  const { state, round } = phaseAt(now());
  const minute = Math.floor(now() / MINUTE);
  if (state !== war.state || round !== war.round) {
    war.state = state;
    if (round !== war.round) begin(world, war);
    // Also those that were inside when the server stopped.
    if (state !== FamousCityState.Battle)
      for (const city of citiesOf(world)) for (const army of armiesIn(world, city)) turnHome(world, army);
    world.tell('S2C_FCUpdate', { CId: 0 });
  }
  for (const [id, { alliance, yields }] of Object.entries(war.cities))
    if (yields && payForHolding(world, alliance, yields)) world.tell('S2C_FCUpdate', { CId: Number(id) });
  if (minute === war.minute) return;
  const passed = minute - war.minute;
  war.minute = minute;
  if (state !== FamousCityState.Battle) return;
  for (const target of citiesOf(world)) {
    const city = cityIn(world, target.CId);
    const isHeld = armiesIn(world, target).some(({ record }) => record.Arrow === ArrowType.Stop);
    if (isHeld && !city.owner) count(world, target.CId, city.alliance, passed, () => victor(world, target));
  }
}
