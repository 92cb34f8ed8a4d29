// Contests of the week and the wheel: scores by day and by kind, claims that pay once, and places that are paid in the end.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { playWith } from '../../testing';
import * as mail from '../mail';
import * as calendar from './calendar';
import * as contests from './contests';
import * as scores from './scores';
import * as wheel from './wheel';

const DAY = 86_400_000;
const MONDAY = Date.UTC(2024, 5, 3, 4);
const [LORD, STRONGEST, FORTRESSES, WHEEL] = ['2801', '2802', '2804', '2501'];

beforeEach(() => void vi.setSystemTime(MONDAY));
afterEach(() => void vi.useRealTimers());

function play() {
  const game = playWith([calendar, scores, contests, wheel, mail], {
    ActivityCommMap: {},
    UserID: 7,
    Name: 'Ling',
  });
  calendar.renew(game.player);
  const valuesOf = (family: number, id: string) => game.user.ActivityCommMap[family]?.List?.[id]?.InNode?.InV;
  return { ...game, valuesOf };
}

test('each day of the best ruler has points and goals of its own', () => {
  const { did, ask, valuesOf } = play();
  const train = (): void => {
    for (let i = 0; i < 6; i++) did('C2S_ArmMakeEx', {}, { Ret: 1 });
  };
  const claim = (AwardID: number) => ask('C2S_ActivityBestOwnerAward', { AwardID, SwitchId: LORD }).Ret;
  train();
  expect(valuesOf(37, LORD)).toEqual([30, 30, 0, 0, 0, 0]);
  expect([claim(280_101), claim(280_101), claim(280_102)]).toEqual([1, 0, 0]);
  vi.setSystemTime(MONDAY + 4 * DAY);
  train();
  expect(valuesOf(37, LORD)).toEqual([48, 30, 0, 0, 0, 18]);
  expect([claim(280_111), claim(280_141)]).toEqual([0, 0]);
});

test('places are paid when the contest closes', () => {
  const { player, user, did, news } = play();
  user.Power.Sum = 9e9;
  did('C2S_Chat', {}, { Ret: 1 });
  calendar.setCalendar(player, 6.8);
  did('C2S_Chat', {}, { Ret: 1 });
  const mails = () => news('S2C_MailEvent').length;
  const first = mails();
  expect(first).toBeGreaterThan(0);
  did('C2S_Chat', {}, { Ret: 1 });
  expect(mails()).toBe(first);
});

test('power is counted as it is, fortresses by what the player does', () => {
  const { player, user, did, ask, push, valuesOf } = play();
  user.Power.Sum = 2000;
  did('C2S_Chat', {}, { Ret: 1 });
  const claim = { AwardID: 280_201, SwitchId: STRONGEST };
  expect([valuesOf(41, STRONGEST), ask('C2S_ActivityPowerAward', claim).Ret]).toEqual([[2000], 1]);
  calendar.report(player, { feat: 'hold', count: 12 }, push);
  const held = (AwardID: number) => ask('C2S_QZBLAward', { AwardID, SwitchId: FORTRESSES }).Ret;
  expect([valuesOf(43, FORTRESSES), held(280_414), held(280_404)]).toEqual([[0, 12], 1, 0]);
});

test('the wheel is paid before it turns, and its state comes before the prizes', () => {
  const { user, ask, pushed, news } = play();
  const turn = (Num: number) => ask('C2S_DZPBuy', { SwitchId: WHEEL, CId: '25011', Num });
  const box = () => ask('C2S_DZPGet', { SwitchId: WHEEL, CId: '25011', Times: 10 }).Ret;
  user.Tokens[TokenType.Cash] = 539;
  expect([turn(10), turn(7)]).toEqual([
    { Ret: 0, Ids: [] },
    { Ret: 0, Ids: [] },
  ]);
  user.Tokens[TokenType.Cash] = 540;
  pushed.length = 0;
  expect(turn(10).Ids).toHaveLength(10);
  expect(news('S2C_SendActivityComm')[0]).toMatchObject({
    TypeStr: '49',
    Node: { List: { [WHEEL]: { Datas: { 25011: { Value: 10 } } } } },
  });
  expect([box(), box()]).toEqual([1, 0]);
});
