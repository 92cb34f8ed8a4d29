// The contest of servers as a page: nothing opens it yet, so it stands on its own here.
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { Entry } from '#data/activities/entries';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { resources, stage } from '#engine/index';
import { createView, packages, root } from '#kit/index';
import { clearStage } from '#kit/testing';
import { sampleUser } from '#protocol/samples/user';
import { e } from '#types/events';
import { UI_KuaFuEmperorMainCell } from '#ui/bindings/ActivityRes';
import { KuaFuEmperorMainCell } from './KuaFuEmperorMainCell';

/**
 * Runs the contest page in a browser with made-up tables and a set clock. Before each test the
 * stores are emptied and filled anew, and the network is stubbed, so events sent by the test play
 * the part of the server. The test checks the stage buttons first, then the rank list.
 */
const DAY = 86_400;
const CONTEST = 5;
const UNRANKED = 20879;

useWindows();

beforeAll(async () => {
  for (const name of ['CommonRes', 'ActivityRes']) {
    // The package data is put in place before packages.add asks for it by name.
    resources.put(name, await (await fetch(`/resource/ui/${name}.json`)).json());
    packages.add(name);
  }
  root.attach(stage);
});

beforeEach(() => {
  // Old tables and stores go first; the stages and the player set below would otherwise be wiped.
  forgetTables();
  resetStores();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  // Makes a stage that lasts one day: its first and last day are the same.
  const day = (Day: number, Stage: number) => ({
    Id: Day,
    SwitchId: CONTEST,
    Stage,
    Day,
    EndDay: Day,
    Lab: `stage ${Stage}`,
    Dsc: '',
  });
  useTables({ BestOwner: [day(1, 1), day(2, 2), day(3, 3)] });
  takeLogin(sampleUser({ UserID: 7 }));
});
afterEach(clearStage);

test('it shows its stages, and the ranks that the server tells of this contest', () => {
  const opened = CGame.time.getZeroTime(1_700_000_000);
  // One minute into the second day, so stage 1 is over, stage 2 runs and the rest are to come. The
  // buttons must therefore show 2, 1, 0, 0.
  CGame.time.syncServerTime(opened + DAY + 60);
  const view = root.addChild(createView(UI_KuaFuEmperorMainCell) as UI_KuaFuEmperorMainCell);
  const page = KuaFuEmperorMainCell.on(view);
  const cfg = { Id: `${CONTEST}`, RuleId: '0', RankShowUsers: '3', RankActUsers: '100' };
  page.upData({ cfg, serverData: { OpenTime: opened, RewardTime: opened + 3 * DAY } } as unknown as Entry);
  const stages = [view.jieDuanBtn_0, view.jieDuanBtn_1, view.jieDuanBtn_2, view.jieDuanBtn_3];
  expect(stages.map(({ clickState }) => clickState.selectedIndex)).toEqual([2, 1, 0, 0]);
  expect(view.curOverTimeDes.visible).toBe(true);

  view.tabType.selectedIndex = 1;
  // Plays a server's answer in which the player has no rank (-1) and the scores fall from 90 by
  // one for each name.
  const tell = (SwitchId: number, ...names: string[]) =>
    CGame.dispatchEvent(e.e32026, {
      Ret: 1,
      SwitchId: `${SwitchId}`,
      SelfRank: [-1],
      Arrs: [names.map((N, i) => ({ N, H: '', V: 90 - i, U: i, L: 1 }))],
    });
  tell(CONTEST, 'Ada', 'Ben');
  // This answer belongs to contest 6. The page shows contest 5, so the first rows must stay Ada
  // and Ben.
  tell(6, 'Cleo', 'Dora', 'Emil');
  const rows = view.allRankList.builtRows().map(({ txtName }) => txtName.text);
  // Two names still give three rows, because RankShowUsers is 3.
  expect([rows.length, ...rows.slice(0, 2)]).toEqual([3, 'Ada', 'Ben']);
  expect(view.myRankCell.txtRank.text).toContain(`${UNRANKED}`);
  tell(CONTEST, 'Ada', 'Ben', 'Cleo');
  // With three names the player's own rank reads as beyond the 100 of RankActUsers.
  expect(view.myRankCell.txtRank.text).toBe('100+');
  page.onDestroy();
});
