// Two rulers, one of them with a client: what one writes, the other's client knows.
import { expect, test } from 'vitest';
import { App } from '#core/hub/App';
import { useWindows } from '#data/testingWindows';
import { joined } from './joined';

useWindows();
await import('#login/LoginMgr');

test('a client hears what other rulers do, and what the night brings', async () => {
  const game = await joined();
  const ann = game.enter(1, 1, 'Ann');
  const bo = game.login(2, 1);
  for (const one of [ann, bo]) game.drill(one, 100);
  game.found(ann, 'Herons', 'HRN');
  game.join(bo, ann);
  expect(ann.user.GangId).toBeGreaterThan(0);
  expect([App.P.getGangId(), bo.user.GangId]).toEqual([ann.user.GangId, ann.user.GangId]);
  const day = bo.user.TotalDay;
  game.sleep();
  expect(bo.user.TotalDay).toBe(day + 1);
});
