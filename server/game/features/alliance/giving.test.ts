// What members give to their alliance, and what it gives them.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GangPosition } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { sampleTokens, sampleUser } from '#protocol/samples/user';
import { heroTables } from '../../../../content/heroes/heroes';
import { now, type Player } from '../../players';
import { playWith } from '../../testing';
import { postOf } from '../../world/alliances/members';
import { worldOf } from '../../world/World';
import * as world from '../world/world';
import * as alliance from './alliance';
import * as gifts from './allianceGifts';
import * as duties from './duties';
import * as membership from './membership';
import * as science from './science';
import * as wishes from './wishes';
import { stir } from './zeal';

const FIRST = 101_000;
/**
 * Enough that no donation fails for lack of money. It is copied into each player, as spending
 * would otherwise empty it for the tests after.
 */
const RICH = sampleTokens({ [TokenType.Cash]: 1000, [TokenType.Gold]: 1_000_000 });

// The clock stands still unless a test moves it, so cooldowns and daily counts are exact, and each
// roll gives 0.99.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-12-01T12:00:00Z') });
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Founds the alliance by the real request, so the player gets his `GangId` and the post that comes
 * with it before a test begins.
 */
function begin() {
  const game = playWith([world, alliance, membership, science, gifts, wishes, duties], {
    UserID: 100_001,
    Name: 'Ada',
    IdentityLv: 20,
    MainLv: 6,
    Tokens: { ...RICH },
  });
  game.ask('C2S_CreateGang', {
    Name: 'Heron',
    Code: 'HER',
    Cost: [],
    Notice: '',
    Sets: [0, 0, 0],
    Flag: 1,
    Color: 1,
  });
  // The default is the science's first level; once it is raised, the new row's id has to be given
  // instead.
  const give = (Type: number, CId = FIRST) => game.ask('C2S_GangSkillNew', { Type, CId });
  const known = () => game.ask('C2S_GangSkillList', {}).List;
  return { ...game, give, known };
}

/**
 * The friend gets the founder's `GangId` directly instead of joining by request, and has to be put
 * among `others` to be found as a member.
 */
function withFriend() {
  const game = begin();
  const user = sampleUser(
    { UserID: 100_002, Name: 'Ben', GangId: game.user.GangId, Tokens: { ...RICH } },
    now(),
  );
  const friend: Player = { world: 1, user, features: {}, lastSeen: now() };
  world.begin(friend);
  game.others.push(friend);
  return { ...game, friend };
}

test('donations fill a science, an officer raises it, and it cools before the next level', () => {
  const { user, player, ask, give, known } = begin();
  // Taken before the science is raised, to be compared with the value after it.
  const gold = user.Attr.Gold ?? 0;
  for (let i = 0; i < 10; i++) expect(give(1).Ret).toBe(1);
  // Ten donations at 100 contribution each.
  expect(user.Tokens[TokenType.GangContr]).toBe(1000);
  // It's full: the list that allowed another donation was an old one.
  expect(give(2).Ret).toBe(2);
  // The post is changed by hand to find the line between ranks: a `Tanger` may not raise a
  // science, an `Elders` may.
  postOf(player).position = GangPosition.Tanger;
  expect(ask('C2S_GangSkillUp', { CId: FIRST }).Ret).toBe(0);
  postOf(player).position = GangPosition.Elders;
  expect(ask('C2S_GangSkillUp', { CId: FIRST }).Ret).toBe(1);
  // The science now stands at its next row, its cooldown runs, and the attribute has grown by 100.
  expect([known()[0]?.ConfID, (known()[0]?.CD ?? 0) > 0, user.Attr.Gold]).toEqual([
    FIRST + 1,
    true,
    gold + 100,
  ]);
  // All ten are used; one comes back after ten minutes.
  expect(give(1, FIRST + 1).Ret).toBe(0);
  // 601 seconds is just past the ten minutes that bring one donation back: the first is taken, the
  // second refused. The cooldown is over by then too.
  vi.advanceTimersByTime(601_000);
  expect([give(1, FIRST + 1).Ret, give(1, FIRST + 1).Ret, known()[0]?.CD]).toEqual([1, 0, 0]);
});

// A science can't be opened in a new alliance that has none of those before it.
test('a science waits for the one before it', () => {
  const { ask } = begin();
  expect(ask('C2S_GangSkillOpen', { CId: 106_000 }).Ret).toBe(0);
});

test('what one achieves is a gift for all, opened once; guide gifts are taken once', () => {
  const { user, ask, did } = begin();
  did('C2S_HeroGet', { Ten: 1 }, { Ret: 1 });
  // A draw that failed must bring no gift, so the list below has one and not two.
  did('C2S_HeroGet', { Ten: 1 }, { Ret: 0 });
  vi.advanceTimersByTime(1000);
  const rare = ask('C2S_GangGiftList', {}).GiftsGJ;
  expect(rare).toHaveLength(1);
  const open = () => ask('C2S_GangGiftOpen', { Type: 2, MapId: rare[0]?.MapId ?? '' }).Ret;
  // The second try at the same gift is refused.
  expect([open(), open()]).toEqual([1, 0]);
  // Id 1 is asked for twice and noted once; 4 is not granted, and the request still succeeds for
  // the rest. A repeat finds nothing left.
  const take = () => ask('C2S_GangGiftSelf', { Ids: [1, 1, 4] }).Ret;
  expect([take(), take(), user.GiftSelf]).toEqual([1, 0, [1]]);
});

test('each gift of jade costs as much as the button says: a step more than the last one today', () => {
  const { user, give } = begin();
  const jade = (): number => user.Tokens[TokenType.Cash] ?? 0;
  // Measures what really leaves the purse, not what a table says: the price grows by 2 with each
  // gift.
  const paid = [0, 1, 2].map(() => {
    const before = jade();
    expect(give(2).Ret).toBe(1);
    return before - jade();
  });
  expect(paid).toEqual([2, 4, 6]);
});

test('a wish is granted once, by somebody else, and its item reaches who wished', () => {
  const { user, ask, askAs, friend, news } = withFriend();
  const [hero] = heroTables.Hero;
  const Id = hero?.Id ?? 0;
  // One can wish only for fragments of a hero he has, so he needs one first; 420001 is refused
  // below.
  user.Hero.List = [{ Id, Lv: 1, Exp: 0, Star: 1, Power: 0, Appoint: 0 }];
  const fragment = Number(hero?.Fragment);
  const wish = (item: number) => ask('C2S_GWish', { Need: [[item, 1]] });
  expect(wish(420001).Ret).toBe(0);
  const { Ret, Wish } = wish(fragment);
  // The first wish is taken, a second one right after it is refused, and nobody can grant his own.
  expect([Ret, wish(fragment).Ret, ask('C2S_GGod', { Id: Wish.Id }).Ret]).toEqual([1, 0, 0]);
  const grant = () => askAs(friend, 'C2S_GGod', { Id: Wish.Id }).Ret;
  expect([grant(), grant()]).toEqual([1, 0]);
  // The refused second grant must not bring a second item.
  expect(Object.values(user.Bags).filter(({ ProData }) => ProData[0] === fragment)).toHaveLength(1);
  const letters = news('S2C_MailEvent').map(({ TitleD }) => TitleD.Text);
  expect(letters).toEqual(['mail.wish.text|#Ben']);
});

test('weekly tasks count what all members do', () => {
  const { ask, askAs, friend, push, services } = withFriend();
  const weekly = () => ask('C2S_GangWTaskList', {}).WTaskDatas.find(({ Id }) => Id === 7001);
  // Reports the friend's deeds directly to `follow`, so none of them needs a donation that is
  // really paid.
  for (let i = 0; i < 14; i++)
    duties.follow(friend, { name: 'C2S_GangSkillNew', request: {}, reply: { Ret: 1 } }, push, services);
  expect(weekly()).toMatchObject({ CurC: 14, Do: 0 });
  // The founder's single real donation is the fifteenth and finishes the task, which shows that
  // both count together.
  ask('C2S_GangSkillNew', { Type: 1, CId: FIRST });
  expect(weekly()).toMatchObject({ CurC: 15, Do: 1 });
  const claim = () => ask('C2S_GangWTaskOk', { GangWTaskId: 7001 }).Ret;
  // The founder's second claim fails, but his first doesn't use up the friend's.
  expect([claim(), claim(), askAs(friend, 'C2S_GangWTaskOk', { GangWTaskId: 7001 }).Ret]).toEqual([1, 0, 1]);
});

test('each stage of the day brings all members a letter', () => {
  const { user, news, services, player } = withFriend();
  const letters = () => news('S2C_MailEvent').length;
  // 49 is one short of the first stage. The next point reaches 50 and brings two letters, one for
  // each of the two members.
  stir(worldOf(services, player), user.GangId, 49);
  expect(letters()).toBe(0);
  stir(worldOf(services, player), user.GangId, 1);
  expect(letters()).toBe(2);
});
