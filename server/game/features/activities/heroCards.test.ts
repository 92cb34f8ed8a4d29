// Cards are drawn by the server: nobody turns one over twice, pays less, or wins the same mix again.
import { expect, test, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { playWith } from '../../testing';
import * as calendar from './calendar';
import * as cards from './heroCards';

const SwitchId = '3001';
const SCOUT = 110_106;

const tokens = (cash: number): number[] => Object.assign([], { [TokenType.Cash]: cash });

test('a board: lines pay once, all nine begin anew for free, and prices are the server’s', () => {
  const game = playWith([calendar, cards], {
    ActivityCommMap: {},
    Bags: { 1: { ProData: [SCOUT, 12], Bind: 0 } },
    Tokens: tokens(250),
  });
  const { ask, user, player, pushed } = game;
  calendar.setCalendar(player, 2);
  calendar.renew(player);
  vi.spyOn(Math, 'random').mockReturnValue(0.1); // always the first kind
  const open = (...Open: number[]) => ask('C2S_ActivityHeroLineOpen', { SwitchId, Open, Cost: [[SCOUT, 0]] });
  expect(open(0, 0).Ret).toBe(0);
  expect(open(0, 1)).toMatchObject({ Ret: 1, Card: [1, 1], Info: [] });
  expect(open(1).Ret).toBe(0);
  pushed.length = 0;
  expect(open(2)).toMatchObject({ Ret: 1, Info: [[0, 1, 2]] });
  expect(pushed.map(([name]) => name)).toEqual(
    expect.arrayContaining(['S2C_SendActivityComm', 'S2C_NActivityHeroLineShow']),
  );
  expect(user.Tokens[TokenType.Cash]).toBe(750);
  const reset = (Flag: 0 | 1) => ask('C2S_ActivityHeroLineReset', { SwitchId, Flag }).Ret;
  expect(reset(0)).toBe(0);
  expect(open(3, 4, 5, 6, 7, 8)).toMatchObject({ Ret: 1, Info: [] });
  expect([user.Bags[1]?.ProData[1], reset(0), reset(1)]).toEqual([3, 1, 1]);
  expect(user.Tokens[TokenType.Cash]).toBe(650);

  const buy = (count: number) =>
    ask('C2S_ActivityHeroLineBuy', { SwitchId, Cost: [[420_001, 1]], Reward: [[SCOUT, count]] }).Ret;
  expect([buy(-1), buy(7), buy(6)]).toEqual([0, 0, 1]);
  expect([user.Tokens[TokenType.Cash], user.Bags[1]?.ProData[1]]).toEqual([50, 9]);
});
