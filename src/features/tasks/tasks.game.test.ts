// Tasks by taps: what is done is paid once, the last one ends its chapter, and enough of them open a box.
import { expect } from 'vitest';
import { TaskState } from '#protocol/records/task';
import { taskTables } from '../../../content/rules/tasks';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { TaskPage } from './pages';

/**
 * Plays the task window by taps in a running game. Each test first edits the user's data on
 * entering, then taps, dismisses the thanks, and reads chapter, finished tasks and opened boxes
 * back from the game. The content tables supply the ids and limits, so the tests follow changes to
 * them.
 */
const [firstBox] = taskTables.TaskBox;
const steps = taskTables.TaskPlot.filter(({ PlotB, PlotOk }) => PlotB === 1 && PlotOk === 0);

const state = (game: GamePage): Promise<{ chapter: number; done: number; boxes: number }> =>
  game.ask(({ App }) => ({
    chapter: App.P.getPlot(),
    done: App.P.getTaskDOKCount(),
    boxes: App.P.getUserData()?.DTaskOkBox?.length ?? 0,
  }));

/** The thanks cover the window. */
async function thank(game: GamePage): Promise<void> {
  await game.dismiss('CommonGetRewardPanel');
}

gameTest(
  'the last step ends a chapter, and the next one is announced after the thanks',
  async ({ enter }) => {
    const game = await enter(({ user }) => {
      // Marks every step of the first chapter as rewarded, the last one too; the lines below then
      // set that one back to done, which leaves exactly one step to claim.
      for (const task of user.PTaskDatas)
        if (steps.some(({ Id }) => Id === task.Id)) task.Do = TaskState.Rewarded;
      const last = user.PTaskDatas.find(({ Id }) => Id === steps.at(-1)?.Id);
      if (last) last.Do = TaskState.Done;
    });
    await game.openWindow('TaskWnd', TaskPage.Story);
    await game.tap('TaskWnd', 'taskList/getBtn');
    await thank(game);
    await game.tap('TaskWnd', 'zjGetBtn');
    await thank(game);
    await game.waitFor('PlotTaskOpenWnd');
    expect((await state(game)).chapter).toBe(2);
    await game.tap('PlotTaskOpenWnd', 'sprMask');
    await game.seeClosed('PlotTaskOpenWnd');
    expect(game.errors).toEqual([]);
  },
);

gameTest('a task of the day is paid once, and opens the box that waits for it', async ({ enter }) => {
  const game = await enter(({ user }) => {
    // One short of the first box's number, so a single claimed task is enough to open it.
    user.DTaskOk = (firstBox?.Num ?? 0) - 1;
  });
  await game.openWindow('TaskWnd', TaskPage.Daily);
  const { done } = await state(game);
  // The second tap must not count: done may rise by one only.
  await game.doubleTap('TaskWnd', 'lstTask/btnReceive');
  await thank(game);
  expect(await state(game)).toMatchObject({ done: done + 1, boxes: 0 });
  await game.tap('TaskWnd', 'DailyBox_0');
  await thank(game);
  // Opening the box adds a box and leaves the count of tasks alone.
  expect(await state(game)).toMatchObject({ done: done + 1, boxes: 1 });
  expect(game.errors).toEqual([]);
});
