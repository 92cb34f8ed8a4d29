// The oracle: cards cost, each place is turned once, and the round's card brings the chosen prize and the next round.
import { expect, test } from 'vitest';
import { ORACLE } from '../../../../content/activities/form';
import { playWith } from '../../testing';
import * as mail from '../mail';
import * as calendar from './calendar';
import * as divination from './divination';
import * as scores from './scores';

const STICK = 110_093;
const ID = '2701';
const [FIRST, SECOND] = [270_101, 270_102];

function play(sticks: number) {
  const game = playWith([calendar, divination, scores, mail], { ActivityCommMap: {} });
  game.user.Bags[900] = { ProData: [STICK, sticks], Bind: 0 };
  calendar.setCalendar(game.player, 2);
  calendar.renew(game.player);
  const progress = () => game.user.ActivityCommMap[ORACLE]?.List?.[ID];
  return {
    ...game,
    progress,
    sticks: () =>
      Object.values(game.user.Bags).reduce(
        (sum, { ProData: [id, amount] }) => sum + (id === STICK ? amount : 0),
        0,
      ),
    choose: (Choice: number) => game.ask('C2S_ActivityStarChoice', { SwitchId: ID, Choice }).Ret,
    open: (Open: number) => game.ask('C2S_ActivityStarOpen', { SwitchId: ID, Open }),
    claim: (Lun: number) => game.ask('C2S_ActivityStarLun', { SwitchId: ID, Lun }).Ret,
  };
}

test('what can’t be turned costs nothing', () => {
  const { choose, open, sticks, player } = play(3);
  expect([open(0).Ret, choose(5), choose(FIRST), open(12).Ret, open(-1).Ret, open(0.5).Ret]).toEqual([
    ...[0, 0, 1],
    ...[0, 0, 0],
  ]);
  expect(sticks()).toBe(3);
  calendar.setCalendar(player, 6.8);
  expect([open(0).Ret, sticks()]).toEqual([0, 3]);
});

test('twelve cards hold the one that is looked for; then a new round begins', () => {
  const { choose, open, progress, claim } = play(100);
  choose(SECOND);
  const target = progress()?.InNode?.InF?.[0]?.[0];
  const found: unknown[] = [];
  for (let place = 0; place < 12 && found.at(-1) !== target; place++) {
    const { Ret, Card, LCard } = open(place);
    expect([Ret, LCard]).toEqual([1, target]);
    found.push(Card);
    // Nothing is told of cards that lie face down.
    const known = progress()?.InNode?.InF?.[1]?.filter((card) => card > 0) ?? [];
    expect(known).toEqual(Card === target ? [] : found);
    if (Card !== target) expect(open(place).Ret).toBe(0);
  }
  expect(found.at(-1)).toBe(target);
  expect(new Set(found).size).toBe(found.length);
  expect([progress()?.InNode?.InV, progress()?.InNode?.InF?.[2]]).toEqual([[1, SECOND], []]);
  expect(claim(2)).toBe(0);
  Object.assign(progress()?.InNode ?? {}, { InV: [2, SECOND] });
  expect([claim(2), claim(2), claim(8)]).toEqual([1, 0, 0]);
});

test('the best is rewarded by mail once the oracle has closed, and boxes that he has left follow', () => {
  const { player, news, progress, ask } = play(0);
  const mails = () => news('S2C_MailEvent').map(({ TitleD }) => TitleD);
  Object.assign(progress()?.InNode ?? {}, { InV: [500, FIRST] });
  const look = () => ask('C2S_ActivityStarRank', { SwitchId: ID });
  look();
  expect(mails()).toEqual([]);
  calendar.setCalendar(player, 6.8);
  for (let i = 0; i < 2; i++) look();
  expect(mails()).toMatchObject([{ Title: 'activity.mail.oracle', Num: 2 }]);
  calendar.setCalendar(player, 9);
  look();
  expect(mails().map(({ Title }) => Title)).toEqual(['activity.mail.oracle', 'activity.mail.rest']);
});
