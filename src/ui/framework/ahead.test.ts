import { expect, test, vi } from 'vitest';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { resources } from '#engine/index';
import { e } from '#types/events';
import { bringWindowsAhead } from './ahead';
import { announce } from './LateWindow';

test('what a player has opened last comes first, and nothing that he hasn’t', () => {
  vi.spyOn(App, 'P', 'get').mockReturnValue({ getUserId: () => 7 } as never);
  vi.spyOn(resources, 'loadLast').mockImplementation((key, done) => done?.(null, key));
  const brought: string[] = [];
  for (const name of ['ChatWnd', 'RankMainWnd', 'VipMainWnd', 'BagWnd'])
    announce({ windows: [{ name, packageName: 'TestRes' }], load: async () => brought.push(name) });
  bringWindowsAhead();
  expect(brought.splice(0), 'on the first day').toEqual(['BagWnd']);
  for (const name of ['RankMainWnd', 'ChatWnd', 'TipPanel', 'RankMainWnd'])
    CGame.dispatchEvent(e.e21001, name);
  bringWindowsAhead();
  expect(brought).toEqual(['RankMainWnd', 'ChatWnd', 'BagWnd']);
});
