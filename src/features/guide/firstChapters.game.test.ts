// A new ruler finds his way by what he sees.
import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';
import { isTaught } from '../../../tools/walk/lessons';
import { walk } from '../../../tools/walk/walk';

/** How far he comes: to the beginning of this chapter, and to so many areas. Further on `npm run play` takes him. */
const CHAPTER = 4;
const AREAS = 10;

gameTest('a new ruler who takes what he is offered gets on', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  // His time runs fast: a second of it takes 25 ms.
  servers.game.newsLag = Math.min(servers.game.newsLag, 20);
  await game.enterAs(guest);
  let hasCheered = false;
  await walk(game, guest, {
    until: ({ user }) => user.Plot >= CHAPTER && (user.MainCity.Unlock?.length ?? 0) >= AREAS,
    minutes: 40,
    watch: (line) => {
      hasCheered ||= !isTaught(guest.player) && line.includes('FightVictoryWnd');
    },
  });
  expect(isTaught(guest.player)).toBe(true);
  // The first victory, however long the battle took to come.
  expect(hasCheered).toBe(true);
  expect(game.errors).toEqual([]);
});
