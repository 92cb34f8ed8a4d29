// Whoever is turned down reads why. What happens while a player still reads or plans, what he taps then, and what he reads.
import { expect, test } from 'vitest';
import '#features/world/armies/marchKinds';
import { planKinds } from '#battle/plan/planKinds';
import { useWindows } from '#data/testingWindows';
import { worldObjects } from '#map/data/worldObjects';
import { ArmState } from '#protocol/records/city';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { now } from '../../../server/clock';
import { unitsOf } from '../../../server/game/city/board';
import { worldOf } from '../../../server/game/world/World';
import { joined } from '../../../tools/joined';

/**
 * Runs the client's code against a game server in the same process, whose records the tests change
 * directly. `game` and `seen` are shared by all tests: the first plays requests, the second
 * collects the texts told and the windows opened. Each case prepares a situation, gets back the
 * tap as a function, and only then taps. That gap stands for the time in which a player reads
 * while the world goes on.
 */
const seen = useWindows();
// Static imports are evaluated before any statement here; this one has to wait until useWindows
// has run.
await import('#login/LoginMgr');
const game = await joined();
const { play, until } = game;
/**
 * Raised before each login, so that the first test plays as 301, the next as 302, and none meets
 * armies or stamina that another has spent.
 */
let account = 300;

/**
 * Functions, not constants, so that they follow game.me from login to login.
 */
const world = () => worldOf(game.services, game.me);
const soldiers = () => Object.values(unitsOf(game.me)).filter(({ Type }) => Type === MapObjType.Arm);
/** The nearest of its kind, as the player sees it. */
function nearest(type: MapObjType, isFit: (one: WorldMapData) => unknown = () => true): WorldMapData {
  const { X, Y } = game.me.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  // Steps in Y count half: 6 across and 8 down make hypot(6, 4), about 7.2.
  const far = ({ Pos }: WorldMapData): number => Math.hypot(Pos.X - X, (Pos.Y - Y) / 2);
  // The cast takes for granted that one fits. If none does, reading found.Pos below throws and the
  // test fails.
  const [found] = world()
    .land.all()
    .filter((one) => one.Type === type && isFit(one))
    .sort((a, b) => far(a) - far(b)) as [WorldMapData];
  // Asks for the surroundings of the find, so that the client can look it up by its id afterwards.
  play('C2S_WMList', { Pos: found.Pos });
  return found;
}
/** As the button of the planning window does. */
function march(kind: Kind, target: unknown): void {
  const [soldier] = soldiers();
  // One soldier of the first army is enough. With no army found the id is 0, and the march is
  // still tried, so that it can be refused.
  const info = { GodId: 0, Hero: [], Plan: [{ CId: soldier?.CId ?? 0, Num: 1 }] };
  // A kind without an entry does nothing here; the case then fails for want of its text.
  planKinds[kind]?.send({ info } as never, target as never, {} as never);
  game.settle();
}
function sendAllOut(): void {
  // Only resources that nobody holds are tried.
  for (const { Type, UId, Pos } of world().land.all())
    if (Type === MapObjType.Resource && !UId) play('C2S_WMLook', { Pos });
}

const GONE = '21322';
const MOVE = 170_001;
/**
 * Name of the case, its preparation, which returns the tap, and the one text that the tap must
 * bring.
 */
const CASES: [string, () => () => unknown, string][] = [
  [
    'bandits whom others have beaten',
    () => {
      const bandits = nearest(MapObjType.Monster);
      world().remove(bandits);
      game.settle();
      return () => march(Kind.Type_5_WorldMonster, bandits.Id);
    },
    GONE,
  ],
  [
    'a ruler who is protected by now',
    () => {
      const ruler = nearest(MapObjType.Player, ({ UId, Gang }) => UId && !Gang);
      world().put({ ...ruler, Time: now() + 3600 });
      game.settle();
      return () => march(Kind.Type_8_WorldBattlePlayerCity, ruler.Id);
    },
    '20716',
  ],
  [
    'no army is free any more',
    () => {
      const bandits = nearest(MapObjType.Monster);
      sendAllOut();
      return () => march(Kind.Type_5_WorldMonster, bandits.Id);
    },
    '20418',
  ],
  [
    'no army is free for a camp',
    () => {
      sendAllOut();
      return () => march(Kind.TYPE_14_WorldCamp, { x: 1, y: 1 });
    },
    '20418',
  ],
  [
    'stamina that other battles have taken',
    () => {
      const bandits = nearest(MapObjType.Monster);
      Object.assign(game.me.user.Strength, { Value: 0, Time: now() });
      game.show(game.me);
      play('C2S_WMList', { Pos: bandits.Pos });
      return () => march(Kind.Type_5_WorldMonster, bandits.Id);
    },
    '20627',
  ],
  [
    'an ally who is free again',
    () => {
      const ally = nearest(MapObjType.Player, ({ UId }) => UId);
      world().put({ ...ally, Master: { UId: 7 } as never });
      game.settle();
      // Fetched while the master is still set, as a window opened before the release would have
      // done.
      const captive = worldObjects.getWorldUnitByID(ally.Id);
      world().put({ ...ally, Master: undefined });
      game.settle();
      return () => march(Kind.TYPE_44_CaptureGangBattle, captive);
    },
    'captive.title.3',
  ],
  [
    'the free move, with armies out',
    () => {
      sendAllOut();
      return () => play('C2S_GangMoveCityOne', {});
    },
    'cityMoves.armiesOut',
  ],
  [
    'the move by an item, with armies out',
    () => {
      sendAllOut();
      return () => play('C2S_WMMoveCity', { CId: MOVE, Pos: { X: 1, Y: 1 } });
    },
    'cityMoves.armiesOut',
  ],
];

test.each(CASES)('%s', (_, prepare, text) => {
  game.login(++account, 3);
  const tap = prepare();
  // Emptied after the preparation, which may tell things itself: only what the tap brings counts.
  // A second text would fail the comparison as well.
  seen.told.length = 0;
  tap();
  expect(seen.told).toEqual([text]);
});

test('a tired ruler still fights the dragon, which costs no stamina', () => {
  game.login(++account, 3);
  until(7200, 300, 60);
  play('C2S_DragonComingShowInfo', {});
  const beast = nearest(MapObjType.DragonComing);
  Object.assign(game.me.user.Strength, { Value: 0, Time: now() });
  // The difference is tested, not the total, so marches already under way don't matter.
  const before = Object.keys(game.me.user.WorldMap.Marches ?? {}).length;
  march(Kind.TYPE_23_DragonComing, beast.Id);
  expect(Object.keys(game.me.user.WorldMap.Marches ?? {}).length).toBe(before + 1);
});

test('who finds no bed sees the infirmary', () => {
  game.login(++account, 3);
  for (const unit of soldiers()) unit.ArmState = ArmState.Hurt;
  const [{ Id, CId } = { Id: '', CId: 0 }] = soldiers();
  // The queue is filled with 9999 entries of others, `other 0` to `other 9998`, so that no bed is
  // left for this army.
  game.me.user.Hospital.Wait = Array.from({ length: 9999 }, (_, i) => ({ Id: `other ${i}`, CId, Time: 9 }));
  game.show(game.me);
  // Windows opened by the login or by showing the city mustn't count.
  seen.opened.length = 0;
  play('C2S_HospitalHurt', { Id });
  expect(seen.opened.map(([name]) => name)).toEqual(['HospitalPanel']);
});
