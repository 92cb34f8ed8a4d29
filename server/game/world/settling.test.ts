import { expect, test } from 'vitest';
import type { Point } from '#protocol/common';
import { S2C_Create } from '#protocol/game/entry';
import { MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import { SCUFFLE } from '../../../content/war/tables';
import * as world from '../features/world/world';
import { army, openLeague } from '../league';
import { now, type Player } from '../players';
import { playWith } from '../testing';
import { homeOf } from './absence';
import { changeCity } from './changeCity';
import { coverOf } from './footprints';
import { cityOf } from './land';
import { finish, setOut, stay, turnHome } from './marches';
import { moveCity } from './relocation';
import { settle } from './settling';
import { type World, worldOf } from './World';
import { freeIsles, WAR } from './wars/sea';

test('whose home is taken settles nearby, but not where somebody at war will come home', () => {
  const { player, others, services } = playWith([world], { UserID: 100_001, Name: 'Mira' });
  const newcomer = (UserID: number): Player => {
    const user = sampleUser({ UserID, Name: `Ruler ${UserID}` }, now());
    const other: Player = { world: 1, user, features: {}, lastSeen: now() };
    world.begin(other);
    Object.assign(user.WorldMap.Obj ?? {}, { Pos: player.user.WorldMap.Obj?.Pos });
    others.push(other);
    return other;
  };
  const land = worldOf(services, player);
  const place = ({ user }: Player) => user.WorldMap.Obj?.Pos;
  expect(settle(land, player)).toBe(false);
  const second = newcomer(100_002);
  expect(settle(land, second)).toBe(true);
  expect(place(second)).not.toEqual(place(player));

  homeOf(second);
  second.abroad = 99;
  const third = newcomer(100_003);
  expect(settle(land, third)).toBe(true);
  expect([place(player), place(second)]).not.toContainEqual(place(third));
});

const cityAt = (Pos: Point) => ({ Type: MapObjType.Player, CId: 0, Pos });

/** Two things of a kind in whose place a city has room. */
function twoPlaces(land: World, kind: MapObjType): [WorldMapData, WorldMapData] {
  const [first, second] = land.land
    .all()
    .filter((one) => one.Type === kind && land.hasRoom(cityAt(one.Pos), (other) => other === one));
  if (!first || !second) throw new Error('Nothing has so much room around it.');
  return [first, second];
}

test('a city stays where it has moved: nothing grows back under it, and nobody pitches his tents there', async () => {
  const MOVE = 170_001;
  const league = await openLeague();
  const land = league.world(1);
  const [ann, bo] = [league.enter(1, 1), league.enter(2, 1)];
  league.drill(bo, 100);
  ann.user.Bags[900] = { ProData: [MOVE, 3], Bind: 0 };
  const move = (Pos: Point) => league.ask(ann, 'C2S_WMMoveCity', { CId: MOVE, Pos }).Ret;
  const placeAfterLogin = (): Point => {
    league.leave(ann);
    league.enter(1, 1);
    return cityOf(ann).Pos;
  };

  const [cleared, beside] = twoPlaces(land, MapObjType.Monster);
  land.remove(cleared, 90);
  expect(move(cleared.Pos)).toBe(1);
  league.wait(100, 10);
  expect(placeAfterLogin()).toEqual(cleared.Pos);

  // Bo's army is on its way to a tile at the city's edge.
  land.remove(beside);
  const [X = 0, Y = 0] = (coverOf(cityAt(beside.Pos)).at(-1) ?? '').split('_').map(Number);
  expect([X, Y]).not.toEqual([beside.Pos.X, beside.Pos.Y]);
  expect(league.ask(bo, 'C2S_WMCamp', { Pos: { X, Y }, Info: army(5) }).Ret).toBe(1);
  expect(move(beside.Pos)).toBe(1);
  league.wait(7200, 60);
  expect(placeAfterLogin()).toEqual(beside.Pos);
  // The old place is free again.
  expect(land.land.objects.has(cleared.Id)).toBe(true);

  // Another ruler has set out to gather there.
  const [field] = twoPlaces(land, MapObjType.Resource);
  const { record } = setOut(land, bo, { type: MarchType.Collection, at: field.Pos, object: field });
  finish(land, { record, player: bo });
  land.marches.set(record.Id, { record, player: null });
  land.remove(field, 600);
  expect(move(field.Pos)).toBe(1);
  league.wait(record.Sec + 1, 10);
  expect(placeAfterLogin()).toEqual(field.Pos);
});

test('who has moved to a home that waits for a newcomer keeps it, though he has only given his name', async () => {
  const league = await openLeague();
  const ann = league.enter(1, 1);
  const bo = league.connect(2, 1, '');
  const home = cityOf(bo).Pos;
  moveCity(league.world(1), ann, home, league.world(1).push(ann));
  expect(league.ask(bo, 'C2S_Create', { Name: 'Bo', Head: 'head_1', Pos: '' }).Err).toBe(S2C_Create.OK);
  league.leave(ann);
  league.enter(1, 1);
  expect([cityOf(ann).Pos, cityOf(bo).Pos]).toEqual([home, expect.not.objectContaining(home)]);
});

test('who comes to the sea gets an island that no city has moved to, not even to its edge', async () => {
  const league = await openLeague();
  const [ann, bo] = [league.enter(1, 1), league.enter(2, 1)];
  const join = (ruler: Player) => league.ask(ruler, 'C2S_CrossWarJoin', { CId: SCUFFLE }).Ret;
  const sea = league.world(WAR);
  expect(join(ann)).toBe(1);
  const { X = 0, Y = 0 } = freeIsles[1] ?? {};
  moveCity(sea, ann, { X, Y: Y + 1 }, sea.push(ann));
  // The first one is free again.
  const cleo = league.enter(3, 1);
  expect([join(bo), join(cleo)]).toEqual([1, 1]);
  const covered = sea.players.map(cityOf).flatMap(coverOf);
  expect(new Set(covered).size).toBe(covered.length);
});

test('who is driven off at sea finds his armies on their way to his new island', async () => {
  const league = await openLeague();
  const [ann, bo] = [league.enter(1, 1), league.enter(2, 2)];
  for (const ruler of [ann, bo]) expect(league.ask(ruler, 'C2S_CrossWarJoin', { CId: SCUFFLE }).Ret).toBe(1);
  league.drill(ann, 500);
  const sea = league.world(WAR);
  const old = cityOf(bo).Pos;
  const away = setOut(sea, bo, { type: MarchType.Player, at: { X: 1, Y: 1 } });
  stay(sea, away, 0);
  turnHome(sea, away);
  changeCity(sea, cityOf(bo), { Def: 1 });
  expect(league.ask(ann, 'C2S_WMAttack', { Pos: old, Info: army(450) }).Ret).toBe(1);
  league.wait(30);
  expect(cityOf(bo).Pos).not.toEqual(old);
  expect(away.record.End).toEqual(cityOf(bo).Pos);
});

test('when all homes are taken, newcomers still have ground of their own', async () => {
  const league = await openLeague();
  for (let account = 1; account <= 220; account++) league.enter(account, 1);
  const covered = league.world(1).players.map(cityOf).flatMap(coverOf);
  expect(new Set(covered).size).toBe(covered.length);
});
