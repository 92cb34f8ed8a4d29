// The road of experience by taps: steps are claimed in order, and the treasure of a chapter is bought once.
import { expect } from 'vitest';
import { TaskState } from '#protocol/records/task';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { decide } from '../recharge/testing';

const STEPS = [101, 102, 103, 104];
const TREASURE = 109;

const stateOf = (game: GamePage, id: number): Promise<number> =>
  game.ask(({ App }, task) => App.P.getRoadTaskData().getTaskInfoByID(task)?.Do ?? -1, id);

gameTest('a chapter is claimed step by step, then its treasure is bought', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.MainLv = 8;
    for (const task of user.RoadTaskDatas)
      if (STEPS.includes(task.Id) || task.Id === TREASURE) task.Do = TaskState.Done;
  });
  await game.openWindow('ExperienceRoadWnd');
  await game.tap('ExperienceRoadWnd', 'chapter_1');
  for (const step of STEPS) {
    await game.tap('ExperienceRoadChapterInfoPanel', 'btnGetStepAward');
    await game.dismiss('CommonGetRewardPanel');
    await expect.poll(() => stateOf(game, step)).toBe(TaskState.Rewarded);
  }
  await decide(game, true);
  await game.tap('ExperienceRoadChapterInfoPanel', 'btnBuyChapterAward');
  await expect.poll(() => stateOf(game, TREASURE)).toBe(TaskState.Rewarded);
  const isOnOffer = game.ask(({ CGame }) => {
    const panel = CGame.ui.getPanelByName('ExperienceRoadChapterInfoPanel');
    return panel?.find('btnBuyChapterAward')?.isShown ?? true;
  });
  expect(await isOnOffer).toBe(false);
  expect(game.errors).toEqual([]);
});
