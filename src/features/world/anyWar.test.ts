// Four rulers of two alliances do to each other whatever comes to their minds. What must hold at any time: nobody leads two
// armies, no soldier gets lost, and a client knows each march as it is.
import { expect, test } from 'vitest';
import { App } from '#core/hub/App';
import { useWindows } from '#data/testingWindows';
import { worldMarches } from '#map/data/worldMarches';
import { HeroState } from '#protocol/records/hero';
import { ArrowType, MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import { army } from '../../../server/game/league';
import type { Player } from '../../../server/game/players';
import { ralliesOf } from '../../../server/game/world/rallies';
import { joined } from '../../../tools/joined';

// Plays 600 turns of random deeds and checks after each that the rulers' records agree with
// themselves and with what the client knows. `act` draws the deed, `game.settle` runs before
// anything is compared, `expectOrder` looks at one ruler, and `told` and `real` set the client's
// marches against the server's. All draws share one `seed`, so a run can be repeated, but one more
// call of `random` anywhere changes the whole war after it.
useWindows();
// Has to be loaded after `useWindows` has run; a static import would be evaluated before it.
await import('#login/LoginMgr');
const game = await joined();
const world = game.world(1);

const SOLDIERS = 400;
const [HURRY, RECALL, MOVE] = [100_004, 110_035, 170_001];
const TURNS = 600;

let seed = 7;
const random = (below: number): number => {
  // The product stays below 2^53, so it's exact, and a seed that isn't 0 never becomes 0 as the
  // modulus is prime. The first step gives 7 * 48271 = 337897, which is 7 for a `below` of 10.
  seed = (seed * 48_271) % 2_147_483_647;
  return seed % below;
};
/**
 * An empty list gives undefined but still uses up a draw; a remainder by 0 would be NaN.
 */
const pick = <T>(list: readonly T[]): T | undefined => list[random(Math.max(1, list.length))];

const cityOf = ({ user }: Player) => user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
const marchesOf = ({ user }: Player): MarchData[] => Object.values(user.WorldMap.Marches ?? {});

function near({ X, Y }: WorldMapData['Pos'], type: MapObjType): WorldMapData['Pos'] {
  const far = ({ Pos }: WorldMapData): number => Math.hypot(Pos.X - X, Pos.Y - Y);
  const all = world.land.all().filter(({ Type }) => Type === type);
  // One of the six nearest of that type, or the given place itself if there are none.
  return pick(all.sort((a, b) => far(a) - far(b)).slice(0, 6))?.Pos ?? { X, Y };
}

/** `there`: another ruler's city. */
function act(ruler: Player, there: WorldMapData['Pos']): void {
  const home = cityOf(ruler);
  // From 15 tiles to one side to 14 to the other, and from -20 to 19 in the other direction.
  const beside = { X: home.X + random(30) - 15, Y: home.Y + random(40) - 20 };
  const hero = pick(Object.values(ruler.user.Hero.List ?? {}))?.Id ?? 0;
  // Nothing is tested for sense here: the hero may be away already, and the ids may belong to no
  // march or rally. Order must hold whether the server grants a deed or refuses it.
  const Info = { ...army(1 + random(60)), Hero: [{ CId: hero }] };
  const { Id = '', Arrow } = pick(marchesOf(ruler)) ?? {};
  const rally = pick(ralliesOf(world, ruler.user.GangId))?.record.MusterId ?? '';
  const attack = (Pos: WorldMapData['Pos']) => game.ask(ruler, 'C2S_WMAttack', { Pos, Info });
  const deeds = [
    () => attack(near(home, MapObjType.Monster)),
    () => attack(near(home, MapObjType.Resource)),
    () => attack(near(home, MapObjType.Camp)),
    () => attack(there),
    () => game.ask(ruler, 'C2S_WMCamp', { Pos: beside, Info }),
    () => game.ask(ruler, 'C2S_WMLook', { Pos: there }),
    () => game.ask(ruler, 'C2S_WarHallGo', { Pos: there, Info }),
    () => game.ask(ruler, 'C2S_MusterStart', { Pos: there, Info, Idx: 0 }),
    () => game.ask(ruler, 'C2S_MusterJoin', { Id: rally, Info }),
    () => game.ask(ruler, 'C2S_MusterDel', { Id: rally }),
    () => game.ask(ruler, 'C2S_WMRecall', { Id, CId: Arrow === ArrowType.Stop ? 0 : RECALL }),
    () => game.ask(ruler, 'C2S_WMMarchFast', { Id, CId: HURRY }),
    () => game.ask(ruler, 'C2S_WMMoveCity', { CId: MOVE, Pos: beside }),
    () => game.wait(1 + random(200), 5),
  ];
  pick(deeds)?.();
}

function expectOrder(ruler: Player): void {
  const { Hero, MainCity } = ruler.user;
  const marches = marchesOf(ruler);
  const [drilled] = Object.values(MainCity.Square ?? {});
  const { Standby = 0, SetOut = 0, Hurt = 0 } = drilled ?? {};
  const troops = marches.flatMap(({ Info }) => Info?.Plan ?? []);
  expect(SetOut).toBe(troops.reduce((sum, { Arm }) => sum + (Arm.Num ?? 0), 0));
  // Soldiers may only move between the three counts: 340 standing by, 50 set out and 10 hurt are
  // still 400.
  expect(Standby + SetOut + Hurt).toBe(SOLDIERS);
  const leaders = marches.flatMap(({ Info }) => (Info?.Hero ?? []).map(({ Id }) => Id));
  const away = Object.values(Hero.List ?? {}).filter(({ State }) => State === HeroState.SetOut);
  // Compared as lists and not as sets: a hero with two armies would be twice among the leaders but
  // once among those away.
  expect(leaders.sort()).toEqual(away.map(({ Id }) => Id).sort());
}

const told = () =>
  [...worldMarches.getWorldMarches().values()].map((march) => [march.objID, march.arrow, march.endTime]);
/**
 * The same three values in the same order as in `told`, or the rows can't match.
 */
const real = () => [...world.marches.values()].map(({ record }) => [record.Id, record.Arrow, record.ETime]);

test('in a war of any deeds soldiers, heroes and marches stay in order', () => {
  const rulers = [1, 2, 3, 4].map((account) => game.enter(account, 1));
  for (const ruler of rulers) {
    game.drill(ruler, SOLDIERS);
    Object.assign(ruler.user, { CoverTime: 0, MonsterLv: 9 });
    // A turn does one deed, so there's one of each item for every turn.
    for (const item of [HURRY, RECALL, MOVE]) ruler.user.Bags[item] = { ProData: [item, TURNS], Bind: 0 };
  }
  const [ann, bo, cy, di] = rulers as [Player, Player, Player, Player];
  game.found(ann, 'Herons', 'HRN');
  game.join(bo, ann);
  game.found(cy, 'Foxes', 'FOX');
  game.join(di, cy);
  game.show(ann);
  game.play('C2S_WMMarchListEx', {});
  for (let turn = 0; turn < TURNS; turn++) {
    const ruler = pick(rulers) ?? ann;
    // Only the ruler himself is left out, so the target may well be his ally.
    act(ruler, cityOf(pick(rulers.filter((other) => other !== ruler)) ?? ann));
    game.settle();
    for (const one of rulers) expectOrder(one);
    // Sorted because the two maps may hold the marches in different orders.
    expect(told().sort()).toEqual(real().sort());
    expect(App.P.getWorldMap()?.Obj?.Pos).toEqual(cityOf(ann));
  }
});
