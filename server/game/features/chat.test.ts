// Who hears of what a player shares.
import { expect, test } from 'vitest';
import { ConstChatType } from '#protocol/records/social';
import { sampleUser } from '#protocol/samples/user';
import { SysMsgId } from '#protocol/supplement/numbers';
import { now, type Player } from '../players';
import { playWith } from '../testing';
import * as chat from './chat';

const OURS = 20_002;
const ruler = (UserID: number, GangId: number) => ({
  world: 1,
  user: sampleUser({ UserID, GangId }, now()),
  features: {},
  lastSeen: now(),
});

test('what allies say isn’t pushed out by the words of the whole world, or of another alliance', () => {
  const game = playWith([chat], { UserID: 1, GangId: OURS });
  const foe = game.welcome({ UserID: 2, GangId: OURS + 1 });
  const say = (one: Player, Text: string, Type: ConstChatType) =>
    game.askAs(one, 'C2S_Chat', { Text, Type, Horn: 0 });
  say(game.player, 'Meet at noon', ConstChatType.Type_3_Guild);
  for (let i = 0; i <= 100; i++)
    for (const [one, channel] of [
      [game.player, ConstChatType.Type_0_World],
      [foe, ConstChatType.Type_3_Guild],
    ] as const)
      say(one, `word ${i}`, channel);
  chat.recall(game.services, game.player, game.push);
  const heard = game.news('S2C_NChatList').map(({ Infos }) => Infos.map(({ Text }) => Text));
  expect(heard[ConstChatType.Type_3_Guild]).toEqual(['Meet at noon']);
  expect(heard[ConstChatType.Type_0_World]).toHaveLength(100);
});

test.each([
  ['a place is for the alliance', OURS, SysMsgId.GangXY, 1, 2],
  ['a call to everybody is for the world', OURS, SysMsgId.WorldXY, 1, 3],
  ['without an alliance there is nobody to tell', 0, SysMsgId.GangXY, 0, 0],
])('%s', (_, GangId, kind, Ret, readers) => {
  const { ask, others, pushed } = playWith([chat], { UserID: 1, GangId });
  others.push(ruler(2, OURS), ruler(3, 0));
  const Ex = ['12', '30', '50535', 'Mira'];
  expect(ask('C2S_ChatShare', { SysMsgId: kind, Ex })).toEqual({ Ret, SysMsgId: kind, Ex });
  expect(pushed.map(([name]) => name)).toEqual(Array(readers).fill('S2C_Chat'));
});
