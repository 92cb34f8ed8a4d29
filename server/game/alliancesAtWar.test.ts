// Rulers of two alliances at war with each other, and what each of them is told, given and left with.
import { afterEach, beforeEach, expect, test } from 'vitest';
import { GangPosition } from '#protocol/records/alliance';
import { Item_Type, TokenType } from '#protocol/records/item';
import { ArrowType, MapObjType } from '#protocol/records/world';
import { SysMsgId } from '#protocol/supplement/numbers';
import { STONES } from '../../content/rules/mine';
import { type Deed, taskTables } from '../../content/rules/tasks';
import { SEA } from '../../content/war/isles';
import { stopClock } from '../clock';
import { giveToAll } from './features/alliance/allianceGifts';
import { stir } from './features/alliance/zeal';
import { army, openLeague } from './league';
import { now, type Player } from './players';
import { earn } from './purse';
import { tables } from './tables';
import { type Alliance, allianceOf } from './world/alliances/allianceBook';
import { allianceSeats } from './world/alliances/alliances';
import { join } from './world/alliances/membership';
import { courtierOf, courtOf, enthrone } from './world/wars/court';

/**
 * Seconds, as `now` counts them, not the milliseconds of the machine's clock.
 */
const HOUR = 3600;
const WAR_FOR_THE_THRONE = 3 * HOUR;

/**
 * Filled anew before each test. The helpers below read these variables when they are called, so
 * they work only inside a test.
 */
let game: Awaited<ReturnType<typeof openLeague>>;
let ada: Player;
let ben: Player;
let cleo: Player;
let dan: Player;
let eve: Player;

beforeEach(async () => {
  game = await openLeague();
  // User ids follow the order of the names, Ada 1 to Eve 5, all on server 1. Whoever enters later
  // in a test needs an id beyond these, as Fay with 6 and Gus with 77.
  const rulers = ['Ada', 'Ben', 'Cleo', 'Dan', 'Eve'].map((name, i) => game.enter(i + 1, 1, name));
  for (const one of rulers) game.drill(one, 2000);
  // The order here has to match that of the names above; the cast hides a mismatch from the type
  // checker.
  [ada, ben, cleo, dan, eve] = rulers as [Player, Player, Player, Player, Player];
});
// The clock belongs to the module, not to a game. Without this, the next test would begin hours or
// days ahead, with timers of the old servers still set.
afterEach(() => stopClock());

/** Ada leads Ben and Cleo, Dan leads Eve. */
function twoAlliances(): void {
  game.found(ada, 'Alpha', 'ALP');
  for (const one of [ben, cleo]) game.join(one, ada);
  game.found(dan, 'Delta', 'DEL');
  game.join(eve, dan);
}

// ---- the throne ------------------------------------------------------------------------------------------------------

const court = () => courtOf(game.world(1));
/**
 * Looks the capital up on each call, as every test has a world of its own. `as never` switches off
 * the type check of the message, so a wrong field shows only when the test runs.
 */
const storm = (player: Player, soldiers: number) => {
  const Pos = game.world(1).land.objects.get('capital')?.Pos ?? { X: 0, Y: 0 };
  return game.ask(player, 'C2S_WMAttack', { Pos, Info: army(soldiers) } as never);
};
/**
 * A copy, so that a place noted before a move can still be compared with the one after it.
 */
const place = ({ user }: Player) => ({ ...user.WorldMap.Obj?.Pos });
const courtMails = (player: Player): string[] =>
  game.letters(player).filter((title) => title.startsWith('court.mail'));

// Ada comes first with 300 soldiers, Ben twenty minutes later with 60, too few to drive her out.
// She is crowned at once, since no leader has to choose anybody; Cleo, who stayed at home, gets no
// mail.
test('who belongs to no alliance has to fight for the throne, too', () => {
  game.until(WAR_FOR_THE_THRONE, 20, 600);
  storm(ada, 300);
  game.wait(1200, 60);
  storm(ben, 60);
  game.until(WAR_FOR_THE_THRONE, HOUR + 5, 60);
  expect(court().OwnerCur.UName).toBe('Ada');
  expect([ada, ben, cleo].map(courtMails)).toEqual([['court.mail.crowned'], ['court.mail.lost'], []]);
});

test('those whom the war for the throne concerns read how it ended, and what the court decides about them', () => {
  twoAlliances();
  // Eve has to reign before the war, or nobody would lose the throne and read `court.mail.lost`.
  enthrone(court(), courtierOf(eve));
  game.until(WAR_FOR_THE_THRONE, 20, 600);
  storm(ben, 300);
  game.until(WAR_FOR_THE_THRONE, HOUR + 10, 60);
  // Only Ben fought, but Ada, who leads Alpha, is asked to crown somebody, and Cleo has won along
  // with them. On the other side only Eve gets a mail, not Dan, her leader.
  expect([ada, ben, cleo, dan, eve].map(courtMails)).toEqual([
    ['court.mail.crown'],
    ['court.mail.won'],
    ['court.mail.won'],
    [],
    ['court.mail.lost'],
  ]);
  // The order matters: Ada makes Cleo the ruler, and only then does Cleo give Eve an office and
  // have Dan arrested. Cleo and Eve already have mails about the war, so the last one is what
  // counts.
  game.ask(ada, 'C2S_EmperorCitySetCur', { Pos: 1, TUid: cleo.user.UserID });
  game.ask(cleo, 'C2S_EmperorCityPos', { Pos: 2, TUid: eve.user.UserID, Do: 1 });
  game.ask(cleo, 'C2S_EmperorCityGCZL', { GCZL: 11, Do: 1, TUid: dan.user.UserID });
  expect([cleo, eve, dan].map((one) => courtMails(one).at(-1))).toEqual([
    ...['court.mail.crowned', 'court.mail.office', 'court.mail.arrest'],
  ]);
});

test('when the winners disband before they have crowned anybody, who has won the throne reigns', () => {
  twoAlliances();
  game.until(WAR_FOR_THE_THRONE, 20, 600);
  storm(ben, 300);
  game.until(WAR_FOR_THE_THRONE, HOUR + 10, 60);
  // A function, because it is read once before the alliance disbands and once after.
  const tag = () => game.world(1).land.objects.get('capital')?.Gang?.Code;
  // `Set` is 0 as long as nobody has been crowned. Once Alpha is gone it is 1, and the crown goes
  // to Ben, who stormed the capital, not to Ada, who led the alliance.
  expect([tag(), court().OwnerCur.Set]).toEqual(['ALP', 0]);
  game.ask(ada, 'C2S_GangSeverance', { GangName: 'Alpha' });
  game.wait(1);
  expect([tag(), court().OwnerCur.Set, courtMails(ben).at(-1)]).toEqual([undefined, 1, 'court.mail.crowned']);
});

test('exile moves a city far away each time, but nobody who fights at sea', () => {
  const exile = (one: Player) => {
    // Renewed before each attempt, so that a refusal can't come from a lost throne or a lack of
    // money.
    enthrone(court(), courtierOf(ada));
    court().Money = 1e6;
    return game.ask(ada, 'C2S_EmperorCityGCZL', { GCZL: 10, Do: 1, TUid: one.user.UserID })?.Ret;
  };
  game.until(WAR_FOR_THE_THRONE, HOUR + 100, 600);
  game.ask(ben, 'C2S_CrossWarJoin', { CId: 1 });
  // The array is filled from left to right: the attempt comes first, then the money and the place
  // are read. A refusal costs nothing, and Ben stays within the width of the sea.
  expect([exile(ben), court().Money, place(ben).X! < SEA.width]).toEqual([0, 1e6, true]);
  expect(exile(dan)).toBe(1);
  const first = place(dan);
  game.wait(3 * HOUR + 60, 600);
  expect(exile(dan)).toBe(1);
  // `first` is where the first exile led, so this measures the second one alone. The log has to
  // name that same place as the one he was sent away from.
  expect(Math.abs(place(dan).X! - first.X!), 'tiles').toBeGreaterThan(30);
  expect(court().GCZLLog.at(-1)?.TPos, 'exiled from').toEqual(first);
});

test('rulers whom nobody plays are exiled, too', () => {
  const { land } = game.world(1);
  const ruler = land.all().find(({ Type, UId = 0 }) => Type === MapObjType.Player && UId > 0);
  game.until(WAR_FOR_THE_THRONE, HOUR + 100, 600);
  enthrone(court(), courtierOf(ada));
  game.ask(ada, 'C2S_EmperorCityGCZL', { GCZL: 10, Do: 1, TUid: ruler?.UId ?? 0 });
  // Looked up again by id, while `ruler` still holds the place from before. Had no ruler been
  // found, both would count as 0 and the test would fail.
  const place = land.objects.get(ruler?.Id ?? '')?.Pos;
  expect(Math.abs((place?.X ?? 0) - (ruler?.Pos.X ?? 0)), 'tiles').toBeGreaterThan(30);
});

// ---- an enemy's land ---------------------------------------------------------------------------------------------------

test('a rally storms an enemy’s mine, though whoever marches there alone may have come to dig', () => {
  twoAlliances();
  const mine = game
    .world(1)
    .land.all()
    .find(({ Type }) => Type === MapObjType.GangIron);
  const Pos = mine?.Pos ?? { X: 0, Y: 0 };
  game.ask(ada, 'C2S_MusterStart', { Pos, Info: army(1000), Idx: 0 });
  // Ben learns of the rally from his own list, and needs the id in it to join.
  const [rally] = game.ask(ben, 'C2S_MusterUpdate', {}).List;
  game.ask(ben, 'C2S_MusterJoin', { Id: rally?.Obj?.Id ?? '', Info: army(500) });
  const marches = () => [ada, ben].flatMap(({ user }) => Object.values(user.WorldMap.Marches ?? {}));
  game.wait(301);
  // The first wait lets the rally set out; the second ends one second after the arrival time of
  // the first march listed.
  game.wait((marches()[0]?.ETime ?? 0) - now() + 1);
  expect(marches().map(({ Arrow }) => Arrow)).toEqual([ArrowType.Stop, ArrowType.Stop]);
});

// ---- members who come and go -------------------------------------------------------------------------------------------

const countOf = (player: Player, wanted: string): number =>
  game.letters(player).filter((title) => title === wanted).length;

test('what members did in a week, and are paid for on a day, stays so when one changes his alliance', () => {
  twoAlliances();
  for (let i = 0; i < 100; i++) game.services.did(ben, 'train', 1);
  stir(game.world(1), ada.user.GangId, 60);
  const paid = countOf(ben, 'alliance.mail.activity');
  expect(paid).toBeGreaterThan(0);
  game.ask(ben, 'C2S_GangExit', { GangName: 'Alpha' });
  game.join(ben, dan);
  const claim = (one: Player) => game.ask(one, 'C2S_GangWTaskOk', { GangWTaskId: 7004 })?.Ret;
  // Ben's hundred trainings stay with Alpha: Ada can claim the task, and Dan can't, though Ben is
  // now in his alliance.
  expect([claim(ada), claim(dan)], 'Alpha did it, Delta didn’t').toEqual([1, 0]);
  stir(game.world(1), dan.user.GangId, 60);
  // `paid` serves for both: Ben gets nothing on top of what Alpha brought him, and Dan gets as
  // many mails as Ben did then.
  expect([ben, dan].map((one) => countOf(one, 'alliance.mail.activity'))).toEqual([paid, paid]);
});

test('when the week ends, levels of the alliance’s pass that were paid for and not claimed come by mail', () => {
  twoAlliances();
  // Both hold the pass, but only Ada buys levels. So she gets the one mail, and Ben, who has
  // nothing left to claim, gets none.
  for (const one of [ada, ben]) one.user.GangForbesFlag = 2;
  expect(game.ask(ada, 'C2S_GangForbesBuy', { Num: 150 })?.Ret).toBe(1);
  game.wait(7 * 24 * HOUR, 6 * HOUR);
  for (const one of [ada, ben]) game.ask(one, 'C2S_GangWTaskList', {});
  expect([ada.user.GangForbesFlag, ada.user.Tokens[TokenType.GangForbesLev]]).toEqual([0, 0]);
  expect([ada, ben].map((one) => countOf(one, 'alliance.mail.pass'))).toEqual([1, 0]);
});

test('who fights at sea still sees what his alliance has', () => {
  twoAlliances();
  // Puts Ben straight into an alliance that the world already has, without the usual request to
  // join.
  Object.assign(ben.user, { GangId: allianceSeats[0]?.gang.Id });
  const towers = () => Object.keys(game.ask(ben, 'C2S_GangPagodaInfo', {})?.GangPagoda.List ?? {});
  const vault = () => game.ask(ben, 'C2S_GangBox', {})?.Box;
  const atHome = [towers(), vault()];
  // Otherwise two empty lists would pass for equal below.
  expect(towers()).not.toEqual([]);
  game.ask(ben, 'C2S_CrossWarJoin', { CId: 1 });
  expect([towers(), vault()]).toEqual(atHome);
});

test('what all members have reached together in a week and one hasn’t claimed comes by mail, however late he returns', () => {
  twoAlliances();
  const [task] = taskTables.GangTaskWeek;
  game.services.did(ada, task?.Deed as Deed, task?.Condition ?? 0);
  // Ada claims in time, so no mail may reach her later.
  expect(game.ask(ada, 'C2S_GangWTaskOk', { GangWTaskId: task?.Id ?? 0 })?.Ret).toBe(1);
  const gifts = (one: Player) => countOf(one, 'alliance.mail.pass');
  const fay = game.enter(6, 1, 'Fay');
  const alliance = allianceOf(game.world(1), ada.user.GangId) as Alliance;
  for (const one of [ben, fay]) game.leave(one);
  // Pairs of the week and the mails that Ben should have by its end. He is away in week 0 and has
  // 0; in week 1 he asks twice and still gets just 1.
  for (const [week, paid] of [0, 1].entries()) {
    game.wait(7 * 24 * HOUR, 6 * HOUR);
    for (const one of week === 0 ? [ada, dan] : [ada, ben, ben, dan]) game.ask(one, 'C2S_GangWTaskList', {});
    // Fay joins only after the week of the deed has passed, so nothing of it is owed to her.
    if (week === 0) join(game.world(1), fay, alliance, GangPosition.People);
    expect([ada, ben, dan].map(gifts)).toEqual([0, paid, 0]);
  }
  game.ask(fay, 'C2S_GangWTaskList', {});
  expect(gifts(fay), 'she was taken in when that week was over').toBe(0);
});

test('who lends a hero is thanked each day, also while he is away', () => {
  twoAlliances();
  for (const one of [ada, ben])
    one.user.Hero.List = [{ Id: 1001, Lv: 9, Exp: 0, Star: 1, Power: 0, Appoint: 0 }];
  game.ask(ada, 'C2S_GangRHRent', { Ids: [1001, 0] });
  game.leave(ada);
  ben.user.Expedition.ArmNum = 5000;
  const Info = { GodId: 0, Hero: [{ CId: 1001 }], Plan: [{ CId: 1001, Num: 10 }] };
  // The lender's user id and the hero's id, joined by an underscore.
  const RentHeroId = `${ada.user.UserID}_1001`;
  for (let day = 0; day < 3; day++) {
    for (let i = 0; i < 2; i++) {
      const BattleToken = game.ask(ben, 'C2S_ExpeditionBattleEx', { Info, RentHeroId })?.BattleToken ?? '';
      game.ask(ben, 'C2S_ExpeditionBattleRet', { BattleToken, Win: false, Loss: 0 });
    }
    game.wait(24 * HOUR, HOUR);
  }
  // Two battles a day for three days make 6 letters. They come although the battles are lost and
  // Ada left before the first.
  expect(countOf(ada, 'alliance.mail.lent')).toBe(6);
});

test('what members ask each other for can be given for twelve hours, however much is said meanwhile', () => {
  twoAlliances();
  const piece = tables.Item.find(({ Type }) => Type === Item_Type.TreasureS)?.Id ?? 0;
  ben.user.Bags['999'] = { ProData: [piece, 5], Bind: 0 } as never;
  const [offered = 0, wanted = 0] = STONES;
  // Ada gets the stone that she offers and Ben the one that she wants, so both sides of the
  // exchange can be paid.
  for (const [one, stone] of [
    [ada, offered],
    [ben, wanted],
  ] as const)
    earn(one, [[stone, 1]], game.services.pushTo(one));
  // Ada shares a request, and its id is taken from the last chat message that reached Ben. He has
  // to name that id when he gives.
  const share = (kind: SysMsgId, ...Ex: string[]): string => {
    game.ask(ada, 'C2S_ChatShare', { SysMsgId: kind, Ex });
    return game.news(ben, 'S2C_Chat').at(-1)?.ChatInfos[0]?.Id ?? '';
  };
  const demand = share(SysMsgId.GangTSEx, JSON.stringify({ Cost: [[piece, 1]], isExChange: 0 }));
  const exchange = share(SysMsgId.MiningEx, `${offered}`, `${wanted}`, '0');
  // Pushes both requests far back in the chat; they must still be found by their ids.
  for (let i = 0; i < 150; i++) game.ask(dan, 'C2S_Chat', { Text: `${i}`, Type: 0, Horn: 0 });
  const given = { NeedUser: ada.user.UserID, Cost: [], Award: [] };
  const give = () => [
    game.ask(ben, 'C2S_TreasureSEx', { ExStr: demand, ...given })?.Ret,
    game.ask(ben, 'C2S_MiningEx', { ExStr: exchange, ...given })?.Ret,
  ];
  expect(give()).toEqual([1, 1]);
  // The same two requests again: neither may succeed a second time.
  expect(give(), 'once').not.toContain(1);
});

test('gifts that a member has opened are forgotten when they run out, not when he leaves', () => {
  twoAlliances();
  giveToAll(game.world(1), ada.user.GangId, 'heroes');
  const list = () => game.ask(ben, 'C2S_GangGiftList', {});
  const open = () => game.ask(ben, 'C2S_GangGiftOpen', { Type: 2, MapId: '' })?.Ret;
  expect([open(), open()]).toEqual([1, 0]);
  game.ask(ben, 'C2S_GangExit', { GangName: 'Alpha' });
  game.join(ben, dan);
  // Asked while Ben belongs to Delta, where a list without Alpha's gift could make the server
  // forget that he opened it.
  list();
  game.ask(ben, 'C2S_GangExit', { GangName: 'Delta' });
  game.join(ben, ada);
  // Back in Alpha he sees the one gift but can't open it again. After 21 hours it has run out and
  // is gone from the list.
  expect([open(), Object.keys(list()?.GiftMap ?? {}).length]).toEqual([0, 1]);
  game.wait(21 * HOUR, HOUR);
  expect(list()?.GiftMap).toEqual({});
});

// ---- between servers ---------------------------------------------------------------------------------------------------

test('alliances of different servers aren’t taken for one', () => {
  const gus = game.enter(77, 2, 'Gus');
  game.drill(gus, 100);
  game.found(ada, 'Alpha', 'ALP');
  game.found(gus, 'Gamma', 'GAM');
  // Both ids have to be real ones first, or a missing id would count as different.
  expect(ada.user.GangId).toBeGreaterThan(0);
  expect(gus.user.GangId).toBeGreaterThan(0);
  expect(gus.user.GangId).not.toBe(ada.user.GangId);
});
