// Whoever has just come is left alone until he can defend himself.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { troopRow } from '../../../content/city/troops';
import * as mail from '../features/mail';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import { playWith } from '../testing';

const ROW = troopRow(ArmType.Infantry, 7);
const army = { Plan: [{ CId: ROW, Num: 9, Hp: 0 }], GodId: 0 };
const DAY = 86_400_000;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function meet() {
  const game = playWith([world, marches, mail], { UserID: 100_001, Name: 'Mira', GuideId: [1] });
  const newcomer = game.welcome({ UserID: 100_002, Name: 'Tom', MainLv: 1 });
  for (const { user } of [game.player, newcomer])
    user.MainCity.Square = { [ROW]: { CId: ROW, Num: 90, Standby: 90, SetOut: 0, Hurt: 0 } };
  const placeOf = ({ user }: typeof newcomer) => user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  const attack = (): unknown => game.ask('C2S_WMAttack', { Pos: placeOf(newcomer), Info: army }).Ret;
  const titles = () => game.news('S2C_MailEvent').map(({ TitleD }) => TitleD.Title);
  return { ...game, newcomer, attack, titles, placeOf };
}

test.each([
  ['his palace has grown', 0, 5],
  ['some days have passed', 3 * DAY, 2],
])('nobody attacks a newcomer until %s; then he is told', (_, wait, MainLv) => {
  const { askAs, newcomer, attack, titles } = meet();
  expect(attack()).toBe(0);
  vi.advanceTimersByTime(wait);
  newcomer.user.MainLv = MainLv;
  for (let requests = 0; requests < 2; requests++) askAs(newcomer, 'C2S_WMMarchList', {});
  expect(titles()).toEqual(['world.grown']);
  expect(attack()).toBe(1);
});

test('who attacks others is one of them', () => {
  const { player, askAs, newcomer, attack, titles, placeOf } = meet();
  expect(askAs(newcomer, 'C2S_WMAttack', { Pos: placeOf(player), Info: army }).Ret).toBe(1);
  expect([attack(), titles()]).toEqual([1, []]);
});
