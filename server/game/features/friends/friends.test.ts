/*
 * Runs the handlers for friends, points, private chat and cards together, as players would use
 * them. Each test builds its own game with playWith, adds further rulers to `others`, and then
 * asks as the main player or, through askAs, as somebody else. State passes between handlers
 * through the players themselves, so the order of requests within a test matters. Expected numbers
 * are the `Ret` codes of the answers.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import { VETERANS } from '../../../worlds';
import { kept, now, type Player } from '../../players';
import { playWith } from '../../testing';
import { type World, worldOf } from '../../world/World';
import { WAR } from '../../world/wars/sea';
import { cardOf } from './cards';
import * as friends from './friends';
import * as points from './points';
import * as privateChat from './privateChat';

// One test below fakes the clock; without this the later ones would run on it, too.
afterEach(() => vi.useRealTimers());

/**
 * A player of world 1 with no stored features, so his lists start empty unless a test seeds them.
 */
const ruler = (UserID: number, Name: string): Player => ({
  world: 1,
  user: sampleUser({ UserID, Name }, now()),
  features: {},
  lastSeen: 0,
});

test('a friendship is asked for once, and begins when the other agrees', () => {
  const { others, ask, askAs } = playWith([friends, points], { UserID: 100_001, Name: 'Mira' });
  const lin = ruler(100_002, 'Lin');
  others.push(lin);
  const apply = () => ask('C2S_FriendAddApply', { ApplyUserId: 100_002, Str: 'Hello' }).Ret;
  // The first application is stored with Lin, the second finds it there and gets 2 for already
  // asked.
  expect([apply(), apply()]).toEqual([1, 2]);
  expect(askAs(lin, 'C2S_FriendApplyList', {}).ApplyMap).toMatchObject({
    100001: { FriendName: 'Mira', Str: 'Hello' },
  });
  const agree = () => askAs(lin, 'C2S_FriendDoApply', { ApplyUserId: 100_001, DoIt: 1, Num: 0 }).Ret;
  // Agreeing removes the application, so the second try finds none. Applying again is refused
  // because the two are friends by now.
  expect([agree(), agree(), apply()], 'friends need not ask').toEqual([1, 0, 0]);
  expect(Object.keys(ask('C2S_ShowFriendList', {}).FriendMap)).toEqual(['100002']);
});

test('a ruler whom nobody plays becomes a friend once, however often he was asked', () => {
  // Has to come before the applications, or their timers would run on the real clock and the test
  // would not see them end.
  vi.useFakeTimers();
  const { player, services, ask } = playWith([friends, points]);
  // Takes a ruler from the map who has no player, so that a timer answers for him.
  const lord = worldOf(services, player)
    .land.all()
    .find(({ Type, UId }) => Type === MapObjType.Player && UId);
  const id = lord?.UId ?? 0;
  // No application is stored for such a ruler, so both requests start a timer and both timers try
  // to make the friendship.
  for (const Str of ['Hello', 'Hello?']) ask('C2S_FriendAddApply', { ApplyUserId: id, Str });
  // Well past the 1500 ms that such a ruler takes.
  vi.advanceTimersByTime(5000);
  expect(Object.keys(ask('C2S_ShowFriendList', {}).FriendMap)).toEqual([`${id}`]);
  // The map of friends shows a doubled id once, so the check above can't tell. Ending the
  // friendship removes one entry, and a second one would still show up below.
  ask('C2S_FriendDel', { DelId: id });
  expect(ask('C2S_ShowFriendList', {}).FriendMap).toEqual({});
});

test('words reach who is meant, and wait for him; who is blocked writes in vain', () => {
  const { user, others, ask, askAs } = playWith([friends, privateChat], { UserID: 100_001, Name: 'Mira' });
  const lin = ruler(100_002, 'Lin');
  others.push(lin, ruler(100_003, 'Wei'));
  const write = (Txt: string, ChatUserId = 100_002) => ask('C2S_ChatToChat', { ChatUserId, Txt }).Ret;
  // Just the first is delivered: the others are blank, to himself, and to an id that nobody has.
  expect([write('Hello'), write('  '), write('me', 100_001), write('you', 9)]).toEqual([1, 0, 0, 0]);
  expect(askAs(lin, 'C2S_ChatToChatList', { Do: 0 })).toMatchObject({
    ChatToChatList: { 100001: [{ Txt: 'Hello' }] },
    ChatToChatWait: { 100001: 1 },
  });
  // The three failed attempts left no conversation behind on Mira's side.
  expect(Object.keys(user.ChatToChatList)).toEqual(['100002']);
  askAs(lin, 'C2S_BlackList', { BlackUserId: 100_001, Do: 0 });
  const answer = askAs(lin, 'C2S_ChatToChat', { ChatUserId: 100_001, Txt: 'Go away' }).Ret;
  // Mira, whom Lin has blocked, gets 2; Lin, writing to somebody he has blocked himself, gets 3.
  expect([write('Why?'), answer], 'neither hears the other').toEqual([2, 3]);
});

test('who fights at sea can write to rulers at home whom nobody plays, and to whom he meets from elsewhere', () => {
  const { player, others, services, ask } = playWith([privateChat], { UserID: 100_001, Name: 'Mira' });
  // Gus belongs to world 2 and meets Mira just because both are at sea.
  others.push({ ...ruler(100_002, 'Gus'), world: 2, abroad: WAR });
  const lordsOf = (world: World) =>
    world.land.all().flatMap(({ Type, UId = 0 }) => (Type === MapObjType.Player && UId > 0 ? [UId] : []));
  // Read before `abroad` is set, since worldOf gives another world afterwards.
  const atHome = lordsOf(worldOf(services, player));
  player.abroad = WAR;
  const atSea = lordsOf(worldOf(services, player));
  // No ruler is in both worlds, so reaching atHome[0] from the sea proves that home is searched as
  // well.
  expect(atHome.filter((id) => atSea.includes(id))).toEqual([]);
  const write = (ChatUserId = 0) => ask('C2S_ChatToChat', { ChatUserId, Txt: 'How is the harvest?' }).Ret;
  expect([write(atHome[0]), write(atSea[0]), write(100_002)]).toEqual([1, 1, 1]);
});

test('who ends a friendship ends it for both; he can block anybody but himself', () => {
  // Needs both features: friends ends friendships and blocks, while points answers the list of
  // friends.
  const { player, others, ask, askAs } = playWith([friends, points], { UserID: 100_001, Name: 'Mira' });
  const lin = ruler(100_002, 'Lin');
  others.push(lin);
  // Both lists are filled by hand, which skips the application.
  kept(player, 'friends', () => [100_002]);
  kept(lin, 'friends', () => [100_001]);
  const seen = () => [
    ask('C2S_ShowFriendList', {}).FriendMap,
    askAs(lin, 'C2S_ShowFriendList', {}).FriendMap,
  ];
  expect(seen()).toMatchObject([{ 100002: { FriendName: 'Lin' } }, { 100001: { FriendName: 'Mira' } }]);
  const point = (Type: number) => ask('C2S_FriendPointOne', { UId: 100_002, Type }).Ret;
  // The third request fails because Lin has sent nothing yet.
  expect([point(1), point(1), point(2)], 'once a day, and only what was sent').toEqual([1, 0, 0]);
  askAs(lin, 'C2S_FriendPointAll', {});
  // Lin's single token is the point that Mira sent first.
  expect([point(2), point(2), lin.user.Tokens[TokenType.FriendPoint]]).toEqual([1, 0, 1]);

  const end = () => ask('C2S_FriendDel', { DelId: 100_002 }).Ret;
  // The second request finds nothing to end, and both lists are empty after the first.
  expect([end(), end(), seen()]).toEqual([1, 0, [{}, {}]]);

  const block = (BlackUserId: number, Do: 0 | 1) => ask('C2S_BlackList', { BlackUserId, Do }).Ret;
  expect([block(100_001, 0), block(100_002, 0), block(7, 0)]).toEqual([0, 1, 0]);
  expect(ask('C2S_ShowBlackList', {}).BlackMap).toMatchObject({ 100002: { FriendName: 'Lin' } });
  // Lifting a block works once; the second time there is none left.
  expect([block(100_002, 1), block(100_002, 1)]).toEqual([1, 0]);
});

test('who gathers on a field is still known by his city', () => {
  const { player, services } = playWith([friends, points], { UserID: 100_001, Name: 'Mira' });
  const world = worldOf(services, player);
  const all = world.land.all();
  const field = all.find(({ Type }) => Type === MapObjType.Resource);
  // The last city is taken so that a field naming the same ruler can come before it in the list.
  const lord = all.findLast(({ Type }) => Type === MapObjType.Player);
  if (!field || !lord) throw new Error('The world is empty');
  // The field now carries the ruler's id and name but keeps its own type, which is what cardOf has
  // to tell apart.
  world.put({ ...field, UId: lord.UId, Name: lord.Name });
  expect(cardOf(services, world, lord.UId ?? 0)?.Power).toBe(lord.Power);
});

test('all whom a veteran knows live in his world', () => {
  const { player, ask } = playWith([friends, points], {}, VETERANS);
  friends.enrich(player);
  const lists = [
    ask('C2S_ShowFriendList', {}).FriendMap,
    ask('C2S_FriendApplyList', {}).ApplyMap,
    ask('C2S_ShowBlackList', {}).BlackMap,
  ];
  // Ids without a card drop out of the answers, so a smaller count would mean that a ruler given
  // by enrich doesn't live in this world.
  expect(lists.map((list) => Object.keys(list ?? {}).length)).toEqual([2, 2, 1]);
});
