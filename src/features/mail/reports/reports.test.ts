// What reports make of what the server tells.
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import { MailInfoData } from '#data/mail/MailInfoData';
import { takeLogin } from '#data/player/newRecord';
import { MailFlag, MailState, type MailText, MailType, MapObjType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { MailPage, pageOf } from '../MailPages';
import { durabilityOf } from './MailGangBuildViewInfo';
import { sidesOf } from './sides';
import { splitTroops } from './splitTroops';

const OWN = 7;
beforeEach(() => takeLogin(sampleUser({ UserID: OWN })));

function mailOf(Type: MailType, TextD: object, SType = 0): MailInfoData {
  const mail = new MailInfoData('m');
  const TitleD = {
    Title: '',
    Text: '',
    Flag: MailFlag.Battle,
    Type,
    SType,
    Time: 5,
    State: MailState.Read,
    Num: 0,
  };
  mail.initData({ TitleD, TextD: TextD as MailText });
  return mail;
}

const army = (UId: number) => ({ Base: { UId, Name: `n${UId}`, Head: '', Lv: 1, Code: '' } });

test.each([
  ['won as attacker', [OWN, 8], [9], true, [OWN, 9, 2, true, true]],
  ['held as defender', [9], [OWN], false, [OWN, 9, 1, false, true]],
  ['lost as defender', [9, 8], [OWN], true, [OWN, 9, 1, false, false]],
  ['lost as attacker', [OWN], [9], false, [OWN, 9, 1, true, false]],
])('the player stands at the left: %s', (_, attackers, defenders, Win, expected) => {
  const report = {
    Win,
    AttInfo: attackers.map(army),
    DefInfo: defenders.map(army),
    Pos: { X: 1, Y: 2 },
    Time: 5,
  };
  const { left, right, leftAttacks, leftWins } = sidesOf(mailOf(MailType.Battle, { Report: report }));
  const leaders = [left, right].map(({ first }) => first?.Base.UId);
  expect([...leaders, left.count, leftAttacks, leftWins]).toEqual(expected);
});

const seen = (Type: MapObjType, Gang?: object) => ({ Look: { Sta: 1, Name: 'x', Type, Gang } });

test.each([
  [MailType.Null, {}, 0, MailPage.Text],
  [MailType.Battle, { Report: { AttInfo: [], DefInfo: [] } }, 0, MailPage.Fight],
  [MailType.Battle, { Report: { DragonComing: { SelfAtt: 1 } } }, 0, MailPage.Dragon],
  [MailType.Look, seen(MapObjType.Player), 0, MailPage.Scouting],
  [MailType.Look, seen(MapObjType.GangPagoda, { Pagoda: {} }), 0, MailPage.Building],
  [MailType.Look, seen(MapObjType.GangPagoda), 0, MailPage.Scouting],
  [MailType.Look, {}, 0, null],
  [MailType.Collect, {}, 0, MailPage.Gathering],
  [MailType.Capture, {}, 1, MailPage.Capture],
  [MailType.Capture, {}, 0, null],
])('a mail of kind %i with %j opens its page', (type, text, outcome, page) => {
  expect(pageOf(mailOf(type, text, outcome))).toBe(page);
});

test('troops stand by what became of them, and nobody stands for none', () => {
  const arms = [
    { CId: 1, Num: 9, Kill: 3, Alive: 5, Hurt: 4, Loss: 0 },
    { CId: 2, Num: 6, Kill: 0, Alive: 0, Hurt: 0, Loss: 6 },
  ];
  expect(splitTroops(arms).map(({ CId, amount }) => [CId, amount])).toEqual([
    [1, 5],
    [1, 4],
    [2, 6],
  ]);
});

test.each([
  ['burning', -10, 20, 300],
  ['burnt down', -10, 80, 0],
  ['under repair', 10, 20, 700],
  ['repaired', 10, 90, 1000],
])('a building that is %s', (_, Do, seconds, left) => {
  expect(durabilityOf({ HpCur: 500, Do, DoTime: 100 } as never, 1000, 100 + seconds)).toBe(left);
});
