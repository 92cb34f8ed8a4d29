// Buildings of alliances and the emperor's seat: friends raise and hold them, enemies take them.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GangPosition } from '#protocol/records/alliance';
import { ArmType } from '#protocol/records/battle';
import { TokenType } from '#protocol/records/item';
import { ArrowType, MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import { troopRow } from '../../../../content/city/troops';
import { worldTables } from '../../../../content/world/tables';
import * as alliance from '../../features/alliance/alliance';
import * as buildingGifts from '../../features/alliance/buildingGifts';
import * as allianceLand from '../../features/alliance/land';
import * as rallies from '../../features/alliance/rallies';
import * as throne from '../../features/emperor/emperor';
import * as mail from '../../features/mail';
import * as marches from '../../features/world/marches';
import * as world from '../../features/world/world';
import type { Player } from '../../players';
import { giveTroops, playWith } from '../../testing';
import { allianceOf } from '../alliances/allianceBook';
import { infoOf } from '../alliances/alliances';
import { postOf } from '../alliances/members';
import { join, leave } from '../alliances/membership';
import { MOST_SOLDIERS } from '../garrisons';
import { worldOf } from '../World';

const INFANTRY = troopRow(ArmType.Infantry, 8);
/**
 * All the 60 soldiers that each test starts with, so a second march needs more troops first.
 */
const Info = { Plan: [{ CId: INFANTRY, Num: 60, Hp: 0 }], GodId: 0 };
const OURS = 20002;

let game: ReturnType<typeof playWith>;

/**
 * A function of its own, because one test calls it a second time to stand for a restart of the
 * server.
 */
const play = () =>
  playWith([world, marches, mail, alliance, allianceLand, buildingGifts, rallies, throne], {
    UserID: 100_001,
    Name: 'Mira',
    GangId: OURS,
    GangCode: 'LOT',
  });

beforeEach(() => {
  vi.useFakeTimers();
  // The last quarter of an hour of a war for the throne.
  vi.setSystemTime(3 * 3_600_000 * 170_000 + 2_700_000);
  // Made only after the clock is set, so the world starts inside the war, with 900 seconds of it
  // left. The tests about the capital count on that number.
  game = play();
  giveTroops(game.player, INFANTRY, 60);
});
afterEach(() => {
  vi.useRealTimers();
});

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
/**
 * Looked up anew at each call, and simply the first one. Once all are home it is undefined in
 * spite of the cast, so whoever asks that late has to allow for it.
 */
const march = () => Object.values(game.user.WorldMap.Marches ?? {})[0] as MarchData;
/**
 * ETime is in seconds and Date.now() in milliseconds. The extra second carries the clock past the
 * arrival and not just up to it.
 */
const arrive = (): void => wait(march().ETime - Date.now() / 1000 + 1);

/** The first building that fits, from the places around all alliances. */
function find(fits: (object: WorldMapData) => boolean): WorldMapData {
  const home = game.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  // Fifteen places, the middle first: for each of five columns the rows 0, 90 and -90. The order
  // decides which building a test gets when several fit.
  for (const [dx, dy] of [0, 20, -20, 40, -40].flatMap((x) => [0, 90, -90].map((y) => [x, y] as const))) {
    const { List, GList } = game.ask('C2S_WMList', { Pos: { X: home.X + dx, Y: home.Y + dy } });
    const found = [...List, ...GList].find(fits);
    if (found) return found;
  }
  // Tests rely on this error, too: that again() throws is their proof that a building is gone from
  // the map.
  throw new Error('Nothing like that stands there.');
}
/**
 * Asks the server once more for the same object, so that its present state can be compared with
 * the one found earlier.
 */
const again = ({ Id }: WorldMapData) => find((one) => one.Id === Id);

test('troops raise a building faster, and guard it once it stands', () => {
  // One of our own that is still being raised; a finished one would have no progress to speed up.
  const begun = find((one) => one.Gang?.Id === OURS && infoOf(one)?.BGood === false);
  const before = infoOf(begun)?.Do ?? 0;
  expect(game.ask('C2S_WMGangBuild', { Pos: begun.Pos, Info }).Ret).toBe(1);
  arrive();
  const info = infoOf(again(begun));
  expect(info?.Do).toBeGreaterThan(before);
  expect([info?.Arms, game.ask('C2S_GangBuildMarchsInfo', { Pos: begun.Pos }).Marchs]).toEqual([
    60,
    [expect.objectContaining({ Id: march().Id })],
  ]);
  // Long enough for the building to be finished. Do falls to 0 then, while the same 60 soldiers
  // remain inside as its guards.
  wait(600);
  expect(infoOf(again(begun))).toMatchObject({ BGood: true, Do: 0, Arms: 60 });
  game.ask('C2S_WMRecall', { Id: march().Id, CId: 0 });
  expect([march().Arrow, infoOf(again(begun))?.Arms]).toEqual([ArrowType.Return, 0]);
});

test('an enemy’s building is torn down by those who hold it; they come home when it is gone', () => {
  const foe = find((one) => one.Type === MapObjType.GangPagoda && one.Gang?.Id !== OURS);
  game.ask('C2S_WMGangBuild', { Pos: foe.Pos, Info });
  arrive();
  expect([infoOf(again(foe))?.Do, again(foe).Flag]).toEqual([expect.any(Number), OURS]);
  // The sign tells the direction: above 0 while friends raise a building, below 0 while enemies
  // who hold it tear it down.
  expect(infoOf(again(foe))?.Do).toBeLessThan(0);
  // The new player needs the id and the code of the foe's alliance to see the attack from its
  // side.
  const [GangId = 0, GangCode = ''] = [foe.Gang?.Id, foe.Gang?.Code];
  const owner = game.welcome({ UserID: 100_002, Name: 'Bo', GangId, GangCode });
  const fights = () => game.askAs(owner, 'C2S_MusterUpdate', {}).List;
  expect(fights()).toMatchObject([{ Tar: { Id: foe.Id }, Marches: { [march().Id]: { UName: 'Mira' } } }]);
  // Covers both the rest of the tearing down and the way home, which is why no march is left
  // afterwards.
  wait(900);
  expect(() => again(foe)).toThrow();
  expect(game.user.WorldMap.Marches).toEqual({});
  expect(fights()).toEqual([]);
  const titles = (one: Player) => Object.values(mail.mailsOf(one)).map(({ title }) => title.Title);
  // Only the side that lost the building gets this letter. Both lists are checked, as a letter
  // sent to everybody would pass the first half alone.
  expect([titles(owner), titles(game.player)]).toEqual([
    expect.arrayContaining(['alliance.mail.fallen']),
    expect.not.arrayContaining(['alliance.mail.fallen']),
  ]);
});

test('only officers of its alliance demolish a building, and it takes a while', () => {
  const foe = find((one) => one.Type === MapObjType.GangPagoda && one.Gang?.Id !== OURS);
  const own = find((one) => one.Type === MapObjType.GangBag && one.Gang?.Id === OURS);
  const demolish = () => game.ask('C2S_GangBagDel', { CId: own.CId }).Ret;
  // Answered without a check of Ret; what counts is that the foreign building has no demolition
  // running afterwards.
  game.ask('C2S_GangPagodaDel', { Pos: foe.Pos });
  expect(infoOf(again(foe))?.Check).toBe(0);
  postOf(game.player).position = GangPosition.People;
  expect(demolish()).toBe(0);
  postOf(game.player).position = GangPosition.Elders;
  // The second request is refused because the first is already under way, not because of his
  // position.
  expect([demolish(), demolish()]).toEqual([1, 0]);
  expect(infoOf(again(own))?.Check).toBeGreaterThan(0);
  // Demolition takes a minute; one second more lets it take effect.
  wait(61);
  expect(() => again(own)).toThrow();
  expect(game.pushed).toContainEqual(['S2C_GangBagD', { CId: own.CId }]);
});

test('a mine yields for some days, then for some more', () => {
  const mine = find((one) => one.Type === MapObjType.GangIron && one.Gang?.Id === OURS);
  const length = worldTables.GangBuild.find(({ Id }) => Id === mine.CId)?.Time ?? 0;
  const age = () => Date.now() / 1000 - (again(mine).Gang?.Iron?.Time ?? 0);
  expect(length).toBeGreaterThan(0);
  // Moves the clock without running any timers, as if the server had slept for three and a half
  // terms. The short wait after it then lets the world catch up.
  vi.setSystemTime(Date.now() + 3.5 * length * 1000);
  wait(2);
  expect(age()).toBeGreaterThanOrEqual(0);
  // A renewal by a single term would leave an age of at least 2.5 terms, so this holds only if all
  // the missed terms are made up for.
  expect(age()).toBeLessThan(length);
});

test('who digs in a mine that is demolished comes home with what he has dug', () => {
  const mine = find((one) => one.Type === MapObjType.GangIron && one.Gang?.Id === OURS);
  expect(game.ask('C2S_WMGangIron', { Pos: mine.Pos, Info }).Ret).toBe(1);
  arrive();
  expect(march().Arrow).toBe(ArrowType.Stop);
  expect(game.ask('C2S_GangIronDel', { CId: mine.CId }).Ret).toBe(1);
  wait(61);
  // One pair of item and amount. The numbers are left open, since they depend on how long he has
  // dug.
  expect([march().Arrow, march().Items]).toEqual([
    ArrowType.Return,
    [[expect.any(Number), expect.any(Number)]],
  ]);
});

test('who leaves his alliance doesn’t dig in its mine; who joins has a share of what its towns give from then on', () => {
  const mine = find((one) => one.Type === MapObjType.GangIron && one.Gang?.Id === OURS);
  game.ask('C2S_WMGangIron', { Pos: mine.Pos, Info });
  const here = worldOf(game.services, game.player);
  leave(here, game.player);
  // No time passes between leaving and this check: the march is turned back at once, while it is
  // still on its way to the mine.
  expect(march().Arrow).toBe(ArrowType.Return);
  const alliance = allianceOf(here, OURS);
  // The condition is there for the type. Were the alliance missing, he wouldn't join, and the last
  // expectation would fail.
  if (alliance) join(here, game.player, alliance, GangPosition.People);
  const share = () => game.ask('C2S_GangBox', {}).ResSupply;
  // Empty right after joining: what the towns gave before that moment is not shared with him.
  expect(share()).toEqual([]);
  wait(120);
  expect(share()).toContainEqual([expect.any(Number), expect.any(Number)]);
});

test('members’ gifts raise the alliance’s land; gold is taken a few times a day', () => {
  const hall = find((one) => one.Type === MapObjType.GangLand && one.Gang?.Id === OURS);
  Object.assign(game.user.Tokens, { [TokenType.Cash]: 100, [TokenType.Gold]: 100_000 });
  const give = (Type: number) => game.ask('C2S_GangLandGive', { CId: hall.CId, Type }).Ret;
  expect(give(1), 'it stands').toBe(0);
  const { HpMax = 0 } = infoOf(hall) ?? {};
  const here = worldOf(game.services, game.player);
  // A hall that stands takes no gifts, so it is made unfinished, 5500 short of its full strength.
  const info = { ...infoOf(hall), HpCur: HpMax - 5500, BGood: false } as never;
  // The object is put back whole, so each level is spread to keep the fields that the test doesn't
  // change.
  here.put({
    ...hall,
    Gang: { ...hall.Gang, Land: { ...hall.Gang?.Land, BuildInfo: info } },
  } as WorldMapData);
  // Each gift of this kind costs 3 of the cash: 100 - 2 * 3 = 94. It adds 500 to the hall, so the
  // 5500 that were missing become 4500.
  expect([give(1), give(1), game.user.Tokens[TokenType.Cash]]).toEqual([1, 1, 94]);
  expect(again(hall).Gang?.Land?.Exp).toBe(HpMax - 4500);
  // With eight gifts of gold counted already, two more pass and the next is refused, so ten is the
  // limit. Two gifts at 3000 each leave 94000.
  game.user.GangInfo.LandGoldNum = 8;
  expect([give(2), give(2), give(2), game.user.Tokens[TokenType.Gold]]).toEqual([1, 1, 0, 94_000]);
});

test('an officer builds on the alliance’s own land, as far as the vault and the ground allow', () => {
  const hall = find((one) => one.Type === MapObjType.GangLand && one.Gang?.Id === OURS);
  const tower = find(
    (one) => one.Type === MapObjType.GangPagoda && infoOf(one)?.BGood === true && one.Gang?.Id === OURS,
  );
  const build = (X: number, Y: number) =>
    game.ask('C2S_GangPagodaOpen', { CId: tower.CId, Id: '', Pos: { X, Y } }).Ret;
  const stock = () => game.ask('C2S_GangBox', {}).Box.reduce((sum, [, amount]) => sum + amount, 0);
  // Twenty-four spots around the hall, at several distances, because some may be taken or unfit;
  // the test needs just one that works.
  const near = [-6, -5, -4, 4, 5, 6].flatMap((x) =>
    [-4, -2, 2, 4].map((y) => [hall.Pos.X + x, hall.Pos.Y + y] as const),
  );
  const before = stock();
  postOf(game.player).position = GangPosition.People;
  expect(near.map((spot) => build(...spot))).not.toContain(1);
  postOf(game.player).position = GangPosition.Elders;
  // The hall's own ground is occupied and 40 columns away is too far. The stock is read last, to
  // show that refused requests cost nothing.
  expect([build(hall.Pos.X, hall.Pos.Y), build(hall.Pos.X + 40, hall.Pos.Y), stock()]).toEqual([
    0,
    0,
    before,
  ]);
  // The search itself builds: it stops at the first spot that is accepted, so exactly one building
  // is begun.
  const spot = near.find((one) => build(...one) === 1);
  expect(stock()).toBeLessThan(before);
  const begun = find(({ Pos }) => Pos.X === spot?.[0] && Pos.Y === spot[1]);
  expect(infoOf(begun)).toMatchObject({ BGood: false, HpCur: 0 });

  // Kept as text, the way it would outlast a restart: whatever JSON can't carry, such as a Map,
  // would be lost and show in the comparison below.
  const [left, memory] = [stock(), JSON.stringify(game.services.players.memoryOf(1))];
  game = play();
  // Filled in before the first request, so that the new game answers from the old memory and not
  // from a fresh world.
  Object.assign(game.services.players.memoryOf(1), JSON.parse(memory));
  expect([stock(), again(begun)], 'after a restart of the server').toEqual([left, begun]);
  // No timer runs here, so the gain of this hour must be worked out from the clock when the vault
  // is asked for.
  vi.setSystemTime(Date.now() + 3_600_000);
  expect(stock(), 'towns on its land give something each hour').toBeGreaterThan(left);
});

test('who holds the capital when the war ends is crowned; nobody attacks it while there is peace', () => {
  const capital = find(({ Type }) => Type === MapObjType.EmperorCity);
  const go = () => game.ask('C2S_EmperorCityGo', { Pos: capital.Pos, Info }).Ret;
  const emperor = () => game.ask('C2S_EmperorCityInfo', {}).EmperorCityData.OwnerCur?.UId;
  expect(go()).toBe(1);
  arrive();
  expect(again(capital).FTime).toBe(100_001);
  // Holding the capital is not enough as long as the war lasts; the crown is given when it ends.
  expect(emperor()).not.toBe(100_001);
  wait(900);
  // The troops are either on their way back or home already. In the second case there is no march
  // left, and that counts as returning.
  expect([emperor(), march()?.Arrow ?? ArrowType.Return]).toEqual([100_001, ArrowType.Return]);
  wait(600);
  expect(go()).toBe(0);
});

test('who holds the capital is reinforced as long as it has room', () => {
  const { Pos } = find(({ Type }) => Type === MapObjType.EmperorCity);
  game.user.Attr.MarchQueue = 9;
  giveTroops(game.player, INFANTRY, 60);
  const go = (Num: number) =>
    game.ask('C2S_EmperorCityGo', { Pos, Info: { Plan: [{ CId: INFANTRY, Num, Hp: 0 }], GodId: 0 } }).Ret;
  go(60);
  arrive();
  // Far more soldiers than the capital takes, so that a refusal comes from its lack of room and
  // not from a lack of troops.
  const ground = { CId: INFANTRY, Num: 0, Standby: 2 * MOST_SOLDIERS, SetOut: 0, Hurt: 0 };
  game.user.MainCity.Square = { [INFANTRY]: ground };
  // With 60 inside, the first request would be one soldier too many, the second fills the capital
  // exactly, and then not even one more fits. Troops still on their way count already, as nobody
  // waits for them here.
  expect([go(MOST_SOLDIERS - 59), go(MOST_SOLDIERS - 60), go(1)]).toEqual([0, 1, 0]);
  expect(game.ask('C2S_EmperorCityGoNum', { Pos })).toMatchObject({
    Num: MOST_SOLDIERS,
    MNum: MOST_SOLDIERS,
  });
});

test('who leaves the capital before the war ends neither wins it nor stands on the map as its holder', () => {
  const capital = find(({ Type }) => Type === MapObjType.EmperorCity);
  game.ask('C2S_EmperorCityGo', { Pos: capital.Pos, Info });
  arrive();
  expect(again(capital)).toMatchObject({ FTime: 100_001, Flag: OURS });
  expect(game.ask('C2S_EmperorCityRecall', { Id: march().Id }).Ret).toBe(1);
  wait(900);
  // The fields have to be gone altogether; a 0 left in them would fail here.
  expect(again(capital)).not.toHaveProperty('FTime');
  expect(again(capital)).not.toHaveProperty('Flag');
});

test('towers shoot at whoever is in the capital, until they are his', () => {
  giveTroops(game.player, INFANTRY, 300);
  game.user.Attr.MarchQueue = 9;
  const seats = worldOf(game.services, game.player).land.all();
  const towers = seats.filter(({ Type }) => Type === MapObjType.EmperorCityTa);
  const capital = find(({ Type }) => Type === MapObjType.EmperorCity);
  const go = ({ Pos }: WorldMapData) => game.ask('C2S_EmperorCityGo', { Pos, Info });
  go(capital);
  // Held on to, because march() picks the first of all marches and there will be several. Its
  // losses are read from this same record later.
  const holding = march();
  const standing = () => holding.Info?.Plan?.[0]?.Arm.Alive ?? 60;
  arrive();
  wait(240);
  // Four of the 60 have fallen in these 240 seconds.
  expect(standing()).toBe(56);
  for (const tower of towers) go(tower);
  // Waits for the latest arrival of all, since each tower lies at a distance of its own and one
  // that isn't taken yet would go on shooting.
  wait(
    Math.max(...Object.values(game.user.WorldMap.Marches ?? {}).map(({ ETime }) => ETime)) -
      Date.now() / 1000 +
      1,
  );
  // Counted afresh, because more may have fallen while the others were marching. The same 240
  // seconds that cost four men before must now cost none.
  const left = standing();
  wait(240);
  expect(standing()).toBe(left);
});
