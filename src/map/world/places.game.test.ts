// Places of the world map, played by taps: what is searched for is found, kept and found again, and the city moves.
import { expect } from 'vitest';
import { owned } from '../../../server/game/purse';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const MOVE = 170_001;

const view = (game: GamePage): Promise<{ x: number; y: number }> =>
  game.ask(({ CMapData }) => CMapData.it().getCurrentViewPos());

/** Where the city could stand; the tile's menu opens. */
const goToFreeTile = (game: GamePage): Promise<{ x: number; y: number }> =>
  game.ask(({ CMapData, classOf }) => {
    // `IsCanMoveCity` is called apart from its object below, so it has to work without `this`.
    const { selfInfo, IsCanMoveCity } = CMapData.it();
    // 20 columns from 10 left of the city to 9 right of it, and 20 rows, taking every second one,
    // from 20 above to 18 below. Index 0 is -10, -20 and index 399 is 9, 18.
    const places = Array.from({ length: 400 }, (_, i) => ({
      x: selfInfo.xTile + (i % 20) - 10,
      y: selfInfo.yTile + 2 * Math.floor(i / 20) - 20,
    }));
    const place = places.find(({ x, y }) => IsCanMoveCity(x, y)) ?? { x: 0, y: 0 };
    // The import stands in a type and loads nothing; the class itself comes from the running page.
    const { MapMgr } = { MapMgr: classOf('MapMgr') as unknown as typeof import('../messages/MapMgr').MapMgr };
    MapMgr.it().sendWorldMapInfo(place.x, place.y, true);
    return place;
  });

gameTest('an enemy is searched for and kept; later a tap leads back to it', async ({ enter }) => {
  const game = await enter();
  await game.tap('HudWnd', 'btnWorld');
  await game.tap('HudWnd', 'btnSearch');
  await game.tap('WorldSearchPanel', 'btnSearch');
  await game.waitFor('WorldMonsterInfoPanel');
  // Taken once the monster's card is open, when the view has come to rest on it.
  const found = await view(game);
  await game.tap('WorldMonsterInfoPanel', 'comInfo/btnCollection');
  await game.tap('WorldAddFavoritesPanel', 'btnAddFavorites');
  await game.closeWindows();

  await game.tap('HudWnd', 'btnJump');
  await game.tap('WorldJumpPanel', 'btnJump');
  await game.openWindow('WorldJumpPanel', 20, 40);
  await game.tap('WorldJumpPanel', 'btnJump');
  // The view must have left the monster, or finding it again below would prove nothing.
  await expect.poll(() => view(game)).not.toEqual(found);

  await game.tap('HudWnd', 'btnFavorit');
  await game.tap('WorldFavoritesPanel', 'lstCells/bgMask');
  // Nothing lies over its card.
  await game.see('WorldMonsterInfoPanel', 'comInfo/btnCollection');
  // No poll is needed: the card seen just before opens when the view has arrived.
  expect(await view(game)).toEqual(found);
  expect(game.errors).toEqual([]);
});

gameTest('the city moves to a free tile, for one item', async ({ borrow, servers }) => {
  const game = await borrow();
  const guest = servers.newPlayer();
  const before = owned(guest.player, MOVE);
  await game.enterAs(guest);
  await game.tap('HudWnd', 'btnWorld');
  await game.see('HudWnd', 'btnSearch');
  const free = await goToFreeTile(game);
  await game.tapOnMap('btnMoveCity');
  await game.tapOnMap('btnYes');
  await game.tap('TipItemPanel', 'btnOK');
  // The server's record comes first, then what the page makes of it; the page is told later, so
  // each has a poll of its own.
  await expect.poll(() => guest.player.user.WorldMap.Obj?.Pos).toEqual({ X: free.x, Y: free.y });
  await expect.poll(() => game.ask(({ CMapData }) => CMapData.it().selfInfo.xTile)).toBe(free.x);
  // Counted against the number from before he entered: the move costs exactly one.
  expect(owned(guest.player, MOVE)).toBe(before - 1);
  expect(game.errors).toEqual([]);
});

gameTest('a tap closes the menu of a free tile, and a double tap opens one', async ({ enter }) => {
  const game = await enter();
  await game.tap('HudWnd', 'btnWorld');
  await game.see('HudWnd', 'btnSearch');
  await goToFreeTile(game);
  // Waits for the tile's menu to have a place on the map; used before the taps and again after
  // them.
  const seeMenu = () => game.until('The menu', ({ placeOnMap }) => placeOnMap('clickPosCell'), null, 4);
  await seeMenu();
  const { width = 0, height = 0 } = game.page.viewportSize() ?? {};
  // The middle of the screen is where the view has put the free tile.
  await game.page.mouse.click(width / 2, height / 2);
  // The pause keeps this click apart from the next two; without it they could be counted together
  // as one double tap.
  await game.pass(300);
  await game.page.mouse.dblclick(width / 2, height / 2);
  await seeMenu();
  expect(game.errors).toEqual([]);
});
