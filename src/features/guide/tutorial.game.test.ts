// Ways out of the lessons: for who can't pay for one, and for who has had enough.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { lessonOf } from '../../../tools/walk/lessons';
import { walk } from '../../../tools/walk/walk';

const isLed = (game: GamePage): Promise<boolean> =>
  game.ask(({ CGame }) => CGame.guild?.isMainGuildEnd === false);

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
