// A new ruler's requests that go wrong once don't end the lessons, nor does what they bring confuse them when it's late.
import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';
import { isTaught } from '../../../tools/walk/lessons';
import { walk } from '../../../tools/walk/walk';

gameTest('what the server turns down once is done at the next try', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  await game.enterAs(guest);
  servers.game.newsLag = 60;
  const asked = new Set<string>();
  servers.game.refuses = (request) => {
    const isFirst = !asked.has(request);
    asked.add(request);
    return isFirst;
  };
  await walk(game, guest, { until: isTaught, minutes: 15 });
  Object.assign(servers.game, { refuses: () => false, newsLag: 0 });
  expect([...asked]).toEqual(
    expect.arrayContaining(['C2S_MCBuild', 'C2S_MCRepair', 'C2S_MCUnlock', 'C2S_ChapterBattleRet']),
  );
});
