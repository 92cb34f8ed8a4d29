// What rolls over the screen, and when.
import { expect, test, vi } from 'vitest';
import '../index';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { BCST_TYPE, BROADCAST, type BroadcastEntry } from '#types/broadcast';
import { useTables } from '../testing';
import { broadcastText } from './broadcastTexts';
import { CommonRollContent } from './CommonRollContent';

const open = new Set<string>();
const shown: string[] = [];
const windows = {
  getPanelByName: (name: string) => open.has(name),
  getPanel: (name: string) => open.has(name),
  showPanel: (_: string, entry: BroadcastEntry) => shown.push(`${entry.text} ${entry.rollNum}`),
};
register<string>(
  'UIManage',
  class {
    static it() {
      return windows;
    }
  },
);

const send = (text: string, type: BCST_TYPE, bcstFlag = BROADCAST.TYPE_0): void =>
  CommonRollContent.showRollContent({ text, type, bcstFlag, rollNum: 3 });

test('news wait for the main screen, then come one at a time, urgent ones first', () => {
  send('first', BCST_TYPE.Bcst_Type_Base);
  expect(shown).toEqual([]);
  open.add('HudWnd');
  send('second', BCST_TYPE.Bcst_Type_Hit);
  send('elsewhere', BCST_TYPE.Bcst_Type_Insert1, BROADCAST.TYPE_2);
  send('urgent', BCST_TYPE.Bcst_Type_Insert3);
  expect(shown).toEqual(['first 2']);
  for (let i = 0; i < 4; i++) CommonRollContent.endRollContent(BROADCAST.TYPE_0);
  expect(shown).toEqual(['first 2', 'urgent 2', 'second 2']);
});

test.each([
  [
    'a recruit of a member',
    50506,
    { GangCode: 'JG', Name: '[b]Lin', CId: 1 },
    /^50506 JG \[\u200bb\]Lin .*Zhao/,
  ],
  ["a recruit of nobody's ally", 50506, { Name: 'Lin', CId: 1 }, /^50508 Lin .*Zhao/],
  [
    'a gift between strangers',
    50547,
    { Name1: 'Lin', Name2: 'Wei', Item: [[5, 2]] },
    /^50550 Lin Wei Tea\*2$/,
  ],
  [
    'a gift to a member',
    50547,
    { Name1: 'Lin', GangCode2: 'JG', Name2: 'Wei', Item: 3 },
    /^50549 Lin JG Wei $/,
  ],
  ['a milestone that nobody knows', 50545, { Id: 99 }, null],
  ['a milestone', 50545, { Id: 2 }, /^50545 Peace$/],
  ['a milestone by its id alone', 50546, 2, /^50546 Peace$/],
  ['a city that fell', 21711, { GangName: 'Gate', FamousCityId: 3 }, /^21711 Gate Luo$/],
  ['news that nobody knows', 5, {}, /^$/],
])('%s is told', (_, id, news, text) => {
  useTables({
    Hero: [{ Id: 1, Name: 'Zhao', Quality: 3 }],
    Item: [{ Id: 5, Name: 'Tea' }],
    FamousCity: [{ Id: 3, Name: 'Luo' }],
    Milestone: [{ Id: 2, Desc: 'Peace' }],
  });
  vi.spyOn(LMgr, 'list').mockImplementation((key) => [String(key)]);
  vi.spyOn(LMgr, 'Targs').mockImplementation((key, ...args) => [key, ...args].join(' '));
  const told = broadcastText(id, [JSON.stringify(news)]);
  if (text) expect(told).toMatch(text);
  else expect(told).toBeNull();
});

test('broken news are not told', () => {
  expect(['{', 'null', '7'].map((news) => broadcastText(50506, [news]) || null)).toEqual([null, null, null]);
});
