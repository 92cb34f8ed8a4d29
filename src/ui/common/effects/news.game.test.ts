// News cross the screen while the player does something else.
import { expect } from 'vitest';
import { MapObjType } from '#protocol/records/world';
import { GuideKey } from '#types/guide';
import type { GamePage } from '../../../../tools/GamePage';
import { gameTest } from '../../../../tools/gameTest';
import type { GuideManage } from '../../../features/guide/GuideManage';

/** Rows of tables: a building, and the news that somebody has drawn one of the best heroes. */
const [HOUSE, RECRUIT] = [5001, 50506];

async function hearNews(game: GamePage): Promise<void> {
  await game.ask(({ App, CGame }, Id) => {
    // In the first chapter there are none.
    App.P.setPlot(2);
    const Str = [JSON.stringify({ CId: 1007, Name: 'Lin', GangCode: '' })];
    CGame.msg.dispatch('S2C_Bcst', { Type: 2, Id, Str, BcstFlag: 0 });
  }, RECRUIT);
  await game.waitFor('RollContentWnd');
}

gameTest('news leave lists, lessons and presentations as they are', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer({ rich: true }));
  await game.openWindow('HeroMainWnd');
  await game.ask(({ CGame }) => CGame.ui.getPanel('HeroMainWnd')?.view.lstHero.scrollToRow(7));
  await hearNews(game);
  await game.dismiss('RollContentWnd');
  await game.settle();
  expect(await game.ask(({ CGame }) => CGame.ui.getPanel('HeroMainWnd')?.view.lstHero.isRowInView(0))).toBe(
    false,
  );

  await game.closeWindows();
  await game.openWindow('CommonNewBuildPanel', MapObjType.Build, HOUSE);
  await hearNews(game);
  expect(await game.ask(({ CGame }) => CGame.ui.getPanel('CommonNewBuildPanel')?.view.visible)).toBe(true);

  await game.closeWindows();
  await game.ask(
    ({ CGame }, lesson) => (CGame.guild as GuideManage).position.finished.delete(lesson),
    GuideKey.FUN_PLAYER_COLLEGE,
  );
  await game.openWindow('RoleInfoWnd');
  await hearNews(game);
  expect(await game.ask(({ CGame }) => (CGame.guild as GuideManage).getCurrentConfig()?.PanelName)).toBe(
    'RoleInfoWnd',
  );
});
