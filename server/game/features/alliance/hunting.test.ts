/*
 * Plays hunts through the real requests: starting, ending with a score, and trading points for
 * food.
 */
import { expect, test } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { playWith } from '../../testing';
import * as world from '../world/world';
import * as hunting from './hunting';

test('each hunt ends once, a hero hunts once a day, and points become food', () => {
  const { user, ask } = playWith([world, hunting], { UserID: 7, GangId: 20_001, Name: 'Ada' });
  user.Hero.List = [{ Id: 1, Lv: 10, Exp: 0, Star: 0, Power: 0, Appoint: 0 }];
  const start = (CId: number) => ask('C2S_HuntingStart', { CId }).Ret;
  const end = (Point: number) => ask('C2S_HuntingEnd', { Point });
  expect([end(10).Ret, start(99)]).toEqual([0, 0]);
  expect(start(0)).toBe(1);
  // The absurd score is refused but doesn't end the hunt, so 500 is still taken; a different score
  // afterwards is not.
  expect([end(1e9).Ret, end(500).ResultPoint, end(600).Ret]).toEqual([0, 500, 0]);
  expect(end(500), 'the answer was lost with the line').toMatchObject({ Ret: 1, ResultPoint: 500 });
  const trade = () => ask('C2S_HuntingEx', {}).Award;
  expect([trade(), trade()]).toEqual([[[110055, 1]], []]);
  // Of 500 points 400 went for one item; the remaining 100 are too few for another.
  expect(user.Tokens[TokenType.Hunting]).toBe(100);
  expect([start(0), start(0), start(0)]).toEqual([1, 1, 0]);
  end(200);
  // 500 and 200: trading lowers the points left, not the day's sum.
  expect(ask('C2S_HuntingEx', {}).HuntingDayPoint, 'of both hunts').toBe(700);
});
