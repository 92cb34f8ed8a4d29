// What a ruler's client knows of wars without a new login: at sea, back at home, and in a new alliance.
import { beforeEach, expect, test } from 'vitest';
import { App } from '#core/hub/App';
import { MCData } from '#data/famousCities/MCData';
import { useWindows } from '#data/testingWindows';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { ownCity } from '#map/data/ownCity';
import { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { wars } from '#map/data/wars';
import { worldMarches } from '#map/data/worldMarches';
import { ConstChatType } from '#protocol/records/social';
import { MarchType } from '#protocol/records/world';
import { SysMsgId } from '#protocol/supplement/numbers';
import type { Player } from '../../../server/game/players';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import { cityOf } from '../../../server/game/world/land';
import { setOut } from '../../../server/game/world/marches';
import { banish } from '../../../server/game/world/relocation';
import { citiesOf, grant, NEEDED } from '../../../server/game/world/wars/famousCities';
import { WAR } from '../../../server/game/world/wars/sea';
import { joined } from '../../../tools/joined';

// Runs the real game server and a client's data together, without a browser, and checks what the
// client has learned from messages alone. One game is shared by all tests, so its clock and its
// worlds carry over from one to the next, while the players are new each time. A test makes one
// player the shown one, lets things happen on the server, and then reads the client's stores.
useWindows();
// Imported here and not at the top, because static imports are evaluated before useWindows could
// run.
await import('#login/LoginMgr');
const game = await joined();

const HOUR = 3600;
/** An alliance that each server has from the start. */
const CRANES = allianceSeats[0]?.gang.Id ?? 0;
/**
 * Never set back, so each test gets accounts that no earlier one has used, although the game is
 * the same.
 */
let accounts = 0;
let me: Player;
let other: Player;

beforeEach(() => {
  [me, other] = [game.enter(++accounts, 1), game.enter(++accounts, 1)];
  for (const one of [me, other]) game.drill(one, 10);
});

/**
 * Finds a city of the first server by its index and gives 0 when there is none. Tests use
 * different indexes, 0, 1 and 5, to keep out of each other's way in the shared world.
 */
const cityAt = (place: number): number => citiesOf(game.world(1))[place]?.CId ?? 0;

test('a leader hears what his second city yields when he has known that of the first', () => {
  game.found(me, 'Alpha', 'ALP');
  game.show(me);
  // Gives the city to the player on the server, lets time pass, and returns what the client then
  // knows of its yield.
  const take = (place: number) => {
    grant(game.world(1), me, cityAt(place), NEEDED);
    game.until(HOUR, 10, 60);
    game.wait(5);
    return MCData.it().getCityAwardInfoByID(cityAt(place))?.hasAny;
  };
  // A new day asks for all of them.
  game.until(24 * HOUR, 4 * HOUR + 20 * 60, 600);
  expect(take(0)).toBe(true);
  const paidForHolding = () => MCData.it().getCityAwardInfoByID(cityAt(0))?.holdRewardCount;
  expect(paidForHolding()).toBe(0);
  game.until(HOUR, 40 * 60 + 10, 60);
  game.wait(3);
  // The reward for holding has grown from 0 to 5 without a new login, so the client must have been
  // told of it.
  expect(paidForHolding()).toBe(5);
  game.until(HOUR, 20 * 60, 60);
  // The point of the test: the first city's yield is already known to the client, and that of the
  // second must still arrive.
  expect(take(1)).toBe(true);
});

test('who joins an alliance sees the tasks of its cities', () => {
  game.found(other, 'Delta', 'DEL');
  game.until(HOUR, 40 * 60 + 10, 60);
  // Half of NEEDED, where the test before grants all of it. It happens before the other player
  // joins, so the newcomer has to be told of a city that was already begun.
  grant(game.world(1), other, cityAt(5), NEEDED / 2);
  game.show(me);
  game.join(me, other);
  game.wait(2);
  expect(MCData.it().getSelfCityTaskList()).toEqual([cityAt(5)]);
});

test('the chart of the sea knows who comes, who goes, and everybody after a new login', () => {
  const isCharted = () => wars.chart.has(other.user.UserID);
  game.show(me);
  game.play('C2S_CrossWarJoin', { CId: 1 });
  // After joining the war the player finds himself on the chart, but not the other, who has not
  // come yet.
  expect([wars.chart.has(me.user.UserID), isCharted()]).toEqual([true, false]);
  game.ask(other, 'C2S_CrossWarJoin', { CId: 1 });
  game.wait(1);
  expect(isCharted()).toBe(true);
  // Shows the player again, as after a new login: the chart must then hold those who were at sea
  // before.
  game.show(me);
  expect(isCharted()).toBe(true);
  game.ask(other, 'C2S_CrossWarExit', { CId: 1 });
  game.wait(1);
  expect(isCharted()).toBe(false);
});

test('distances count from where the city stands, however it has come there', () => {
  const MOVE = 170_001;
  game.show(me);
  game.play('C2S_GangApply', { GangId: CRANES } as never);
  // Puts one item for moving a city into a slot of its own, for the first of the ways below.
  me.user.Bags[900] = { ProData: [MOVE, 1], Bind: 0 };
  // Both are functions because the city moves with every step, so its position has to be read anew
  // each time.
  const city = () => cityOf(me);
  const free = () => game.world(1).roomNear({ X: city().Pos.X + 30, Y: city().Pos.Y }, 16) ?? { X: 0, Y: 0 };
  // The order counts: the way home from the war comes last, since it needs the joining before it.
  const ways: (() => unknown)[] = [
    () => game.play('C2S_WMMoveCity', { CId: MOVE, Pos: free() }),
    () => game.play('C2S_GangMoveCityOne', {}),
    () => banish(game.world(1), city()),
    () => game.play('C2S_CrossWarJoin', { CId: 1 }),
    () => game.play('C2S_CrossWarExit', { CId: 1 }),
  ];
  for (const move of ways) {
    // A copy, since a position changed in place would change along with it and the comparison
    // below would fail.
    const before = { ...city().Pos };
    move();
    game.settle();
    // The text of the function goes into the message, so a failure tells which way of moving it
    // was.
    expect(city().Pos, `${move}`).not.toEqual(before);
    expect(App.P.getWorldMap()?.Obj?.Pos, `${move}`).toEqual(city().Pos);
  }
});

test('who comes home from the sea learns that the dragon is there', () => {
  game.show(me);
  // Stops 300 seconds short of the mark, so that the player is at sea before it is passed.
  game.until(2 * HOUR, 2 * HOUR - 300, 60);
  game.play('C2S_CrossWarJoin', { CId: 1 });
  game.until(2 * HOUR, 300, 60);
  // At sea the client does not know of the dragon; the same question after the return shows that
  // coming home brings the news.
  expect(DragonComingData.it().IsRuning()).toBe(false);
  game.play('C2S_CrossWarExit', { CId: 1 });
  expect(DragonComingData.it().IsRuning()).toBe(true);
});

test('at sea, members of an alliance know each other from those of another server’s with the same number', () => {
  // Comes from the second server but joins the alliance of the same number, so GangId alone cannot
  // tell him from an ally.
  const stranger = game.enter(++accounts, 2);
  const all = [me, other, stranger];
  for (const one of all) game.ask(one, 'C2S_GangApply', { GangId: CRANES } as never);
  expect(all.map(({ user }) => user.GangId)).toEqual([CRANES, CRANES, CRANES]);
  for (const one of all) game.ask(one, 'C2S_CrossWarJoin', { CId: 1 });
  game.show(me);
  const marches = [other, stranger].map((one) =>
    setOut(game.world(WAR), one, { type: MarchType.Camp, at: { X: 1, Y: 1 } }),
  );
  game.settle();
  const banners = marches.map(({ record }) => worldMarches.getWorldMarchByID(record.Id)?.gangID);
  // The ally's march bears the player's own banner and the stranger's does not, though both have
  // the same GangId.
  expect(banners.map((one) => one === ownCity.getBanner())).toEqual([true, false]);
  const cities = [other, stranger].map((one) => WorldMapUnitData.fromWorld(cityOf(one) as never).gangId);
  // Cities and marches must give the same banners, or one player would count as a friend in one
  // place and as a foreigner in the other.
  expect(cities).toEqual(banners);

  // Belongs to the same alliance on the first server but never goes to sea, so he stands for those
  // who stayed at home.
  const citizen = game.enter(++accounts, 1);
  game.ask(citizen, 'C2S_GangApply', { GangId: CRANES } as never);
  game.ask(other, 'C2S_ChatShare', { SysMsgId: SysMsgId.GangXY, Ex: ['7', '8'] });
  const places = [me, stranger, citizen].map(
    (one) =>
      game.news(one, 'S2C_Chat').filter(({ ChatInfos: [line] }) => line?.SysMsgId === SysMsgId.GangXY).length,
  );
  // Only the ally at sea hears of the place. The stranger is of another alliance, and the citizen
  // is on another map, where the same coordinates would mean another tile.
  expect(places, 'nobody is led to a place of another map').toEqual([1, 0, 0]);

  game.ask(stranger, 'C2S_Chat', { Text: 'Cranes of the river!', Horn: 0, Type: ConstChatType.Type_3_Guild });
  game.ask(other, 'C2S_Chat', { Text: 'Cranes of the pass!', Horn: 0, Type: ConstChatType.Type_3_Guild });
  const heard = game.news(me, 'S2C_Chat').flatMap(({ ChatInfos }) => ChatInfos.map(({ Text }) => Text));
  // The guild's chat is divided in the same way: the ally's line arrives and the stranger's does
  // not.
  expect(heard).toContain('Cranes of the pass!');
  expect(heard).not.toContain('Cranes of the river!');
});
