// Another player's city, visited by taps from the world and left again.
import { expect } from 'vitest';
import { CMapIndex } from '#types/map';
import { gameTest } from '../../../tools/gameTest';

gameTest(
  'a visitor is given something by the hall of a city, and finds back to the world',
  async ({ borrow, servers }) => {
    const game = await borrow();
    const [guest, host] = [servers.newPlayer(), servers.newPlayer()];
    await game.enterAs(guest);
    await game.tap('HudWnd', 'btnWorld');
    await game.see('HudWnd', 'btnSearch');
    // Kept before the visit, because the way back must end at this very place.
    const place = await game.ask(({ CMapData }) => CMapData.it().getCurrentViewPos());
    // The visit begins with the request itself instead of a search for the city on the map. The
    // host's id is handed over as an argument of its own.
    await game.ask(({ classOf }, id) => {
      const { it } = classOf('MapMgr') as never as { it(): { sendUserCityLook(id: number): void } };
      it().sendUserCityLook(id);
    }, host.player.user.UserID);

    await game.see('HudWnd', 'closeBtn');
    await game.tapOnMap('btnOne');
    // The gift is counted in the host's record, not the guest's, and may arrive after the tap,
    // hence the polling.
    await expect.poll(() => host.player.user.Visit.BVisitAwardNum).toBe(1);
    await game.tap('HudWnd', 'closeBtn');
    await game.see('HudWnd', 'btnSearch');
    const here = await game.ask(({ CMapData }) => [
      CMapData.it().currentMap,
      CMapData.it().getCurrentViewPos(),
    ]);
    // Both must match: the world's map, and the view at the place it had before.
    expect(here).toEqual([CMapIndex.WORLD_MAP, place]);
    expect(game.errors).toEqual([]);
  },
);
