// Who hears of what a player shares.
import { expect, test } from 'vitest';
import { sampleUser } from '#protocol/samples/user';
import { SysMsgId } from '#protocol/supplement/numbers';
import { now } from '../players';
import { playWith } from '../testing';
import * as chat from './chat';

const OURS = 20_002;
const ruler = (UserID: number, GangId: number) => ({
  world: 1,
  user: sampleUser({ UserID, GangId }, now()),
  features: {},
  lastSeen: now(),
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
