import { expect, test } from 'vitest';
import { register } from '#core/registry';
import { BCST_TYPE, BROADCAST, type BroadcastEntry } from '#types/broadcast';
import { CommonRollContent } from './CommonRollContent';

const open = new Set<string>();
const shown: string[] = [];
const windows = {
  getPanelByName: (name: string) => open.has(name),
  getPanel: (name: string) => open.has(name),
  showPanel: (_: string, entry: BroadcastEntry) => shown.push(`${entry.text} ${entry.rollNum}`),
};
register(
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
