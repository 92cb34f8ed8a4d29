// The goals of the world by taps.
import { expect } from 'vitest';
import { TaskState } from '#protocol/records/task';
import { gameTest } from '../../../tools/gameTest';

/**
 * Drives the real window by taps. The user is prepared with a finished task, the title tells which
 * goal is shown after each arrow, and the reward panel proves the claim.
 */
const WINDOW = 'MilestoneMainWnd';
const FIRST_TASK = 10;

gameTest('the arrows lead to other goals; a task on the way pays', async ({ enter }) => {
  const game = await enter(({ user }) => {
    const task = user.MSTaskDatas.find(({ Id }) => Id === FIRST_TASK);
    Object.assign(task ?? {}, { CurC: 5, Do: TaskState.Done });
  });
  const title = () =>
    game.ask(({ CGame }) => CGame.ui.getPanel('MilestoneMainWnd')?.view.milestoneMainCell.titleStr.text);
  await game.openWindow(WINDOW);
  expect(await title()).toBe('The great levy');
  await game.tap(WINDOW, 'rightBtn');
  expect(await title()).toBe('A gathering of heroes');
  // Back to the first goal, since claiming acts on the one shown.
  await game.tap(WINDOW, 'leftBtn');
  await game.tap(WINDOW, 'clickGetGroup_2');
  await game.waitFor('CommonGetRewardPanel');
});
