// A new ruler finds his way by what he sees, and through the lessons whatever happens on it.
import { expect } from 'vitest';
import type { MapCamera } from '#map/view/MapCamera';
import { TokenType } from '#protocol/records/item';
import type { Player } from '../../../server/game/players';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { walk } from '../../../tools/walk/walk';

const LESSONS = 10;
/** How far he comes: to the beginning of this chapter, and to so many areas. Further on `npm run play` takes him. */
const CHAPTER = 4;
const AREAS = 10;

/** The lesson that he is in. */
const lessonOf = ({ user }: Player): number => 1 + Math.max(0, ...user.GuideId.filter((id) => id <= LESSONS));
const isTaught = (player: Player): boolean => lessonOf(player) > LESSONS;
const isLed = (game: GamePage): Promise<boolean> =>
  game.ask(({ CGame }) => CGame.guild?.isMainGuildEnd === false);

gameTest('a new ruler who takes what he is offered gets on', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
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
      [4, () => game.openWindow('BagWnd')],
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

gameTest('who can’t pay for a lesson is free until he can', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  const { Tokens } = guest.player.user;
  const gold = Tokens[TokenType.Gold] ?? 0;
  Tokens[TokenType.Gold] = 0;
  await game.enterAs(guest);
  await walk(game, guest, { until: (player) => lessonOf(player) === 3, minutes: 5 });
  await game.see('HudWnd', 'btnBag');
  Tokens[TokenType.Gold] = gold;
  await game.page.reload();
  await game.enterAs(guest);
  await walk(game, guest, { until: (player) => lessonOf(player) === 4, minutes: 5 });
});

gameTest('what the server turns down once is done at the next try', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  await game.enterAs(guest);
  const asked = new Set<string>();
  servers.game.refuses = (request) => {
    const isFirst = !asked.has(request);
    asked.add(request);
    return isFirst;
  };
  await walk(game, guest, { until: isTaught, minutes: 15 });
  servers.game.refuses = () => false;
  expect([...asked]).toEqual(
    expect.arrayContaining(['C2S_MCBuild', 'C2S_MCRepair', 'C2S_MCUnlock', 'C2S_ChapterBattleRet']),
  );
});

gameTest('who skips the tutorial is free, and stays free', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  await game.enterAs(guest);
  await walk(game, guest, { until: (player) => lessonOf(player) === 2, minutes: 5 });
  await game.tap('GuideWnd', 'btnJump');
  await expect.poll(() => isLed(game)).toBe(false);
  await game.page.reload();
  await game.enterAs(guest);
  expect(await isLed(game)).toBe(false);
});
