// A new ruler gets through the lessons whatever happens on the way.
import { expect } from 'vitest';
import type { MapCamera } from '#map/view/MapCamera';
import { gameTest } from '../../../tools/gameTest';
import { isTaught, lessonOf } from '../../../tools/walk/lessons';
import { walk } from '../../../tools/walk/walk';

gameTest(
  'lost lines, a new page, an open window and a map swept away keep nobody from the end of the lessons',
  async ({ servers, sharedPage: game }) => {
    const guest = servers.newPlayer({ isNew: true });
    await game.enterAs(guest);
    const hangUp = (): void => servers.game.closeSockets();
    const comeBack = async (): Promise<void> => {
      await game.page.reload();
      await game.enterAs(guest);
    };
    /** False while nothing is to be drawn there yet. */
    const sweepAway = (): Promise<boolean> =>
      game.ask(({ city }) => {
        const { hint, camera } = city() as unknown as { hint: { way: object | null }; camera: MapCamera };
        if (hint.way) camera.lookAt(0, 0);
        return hint.way !== null;
      });
    const events = new Map<number, () => unknown>([
      [2, sweepAway],
      [3, comeBack],
      [4, () => game.ask(({ CGame }) => CGame.ui.showPanel('BagWnd') !== null)],
      [5, hangUp],
      [6, comeBack],
      [8, hangUp],
    ]);
    const watch = async (): Promise<void> => {
      const lesson = lessonOf(guest.player);
      if ((await events.get(lesson)?.()) !== false) events.delete(lesson);
    };
    await walk(game, guest, { until: isTaught, minutes: 15, watch });
    expect([...events.keys()]).toEqual([]);
  },
);
