// Whatever waits for taps gets them. Tests that open a window by a call don't notice a button that lies beneath a picture.
import { expect } from 'vitest';
import { CMapIndex } from '#types/map';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { registeredIn, sourcesIn } from '../../../tools/registered';
import { isOnWorld } from '../../../tools/shots/game';

const WINDOWS = sourcesIn('')
  .flatMap(({ text }) => registeredIn(text))
  .flatMap(({ name, windowClass }) => (windowClass ? name : []));

/** ms of the game in which a window opens. */
const OPENS = 300;

/** Opens one after the other with its sample. Those that can't do without arguments close at once. */
const deafIn = (game: GamePage, windows: readonly string[]): Promise<string[]> =>
  game.ask(
    async ({ CGame, deafParts, hurry, questions, sampleOf }, [names, ms]) => {
      const { ui } = CGame;
      const isStill = (name: string): boolean => {
        const window = ui.getPanelByName(name);
        return !window || (window.isInited && window.touchChildren && questions.areAnswered && !ui.isCovered);
      };
      const found: string[] = [];
      for (const name of names) {
        // The main screen is looked at as it is.
        const comes = !ui.is(name, 'lasting');
        if (comes) ui.showPanelByName(name, sampleOf(name));
        do {
          await new Promise((passed) => void setTimeout(passed, 1));
          hurry(ms);
        } while (!isStill(name));
        found.push(...deafParts(name));
        if (comes) ui.hidePanelByName(name, true);
        ui.hideAllPanel();
      }
      return found;
    },
    [windows, OPENS] as const,
  );

gameTest('no button lies beneath something else', async ({ open, servers }) => {
  const game = await open();
  await game.enterAs(servers.newPlayer({ rich: true }));
  const inCity = await deafIn(
    game,
    WINDOWS.filter((window) => !isOnWorld(window)),
  );
  await game.showMap(CMapIndex.WORLD_MAP);
  await game.settle();
  const onWorld = await deafIn(game, WINDOWS.filter(isOnWorld));
  expect([...inCity, ...onWorld]).toEqual([]);
});
