// The trial at the ruins by taps.
import { expect } from 'vitest';
import { setCalendar } from '../../../../server/game/features/activities/calendar';
import { allianceSeats } from '../../../../server/game/world/alliances';
import { gameTest } from '../../../../tools/gameTest';

const HUB = 'ActivityMainWnd';
const RUINS = 3;

gameTest('an officer begins the trial at the ruins; then the alliance can be called', async ({ enter }) => {
  const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
  const game = await enter((player) => {
    setCalendar(player, 2.5);
    Object.assign(player.user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
  });
  await game.openWindow(HUB, RUINS);
  await game.tap(HUB, 'btnStart');
  await game.tap('SNTipsPanel', 'btnYes');
  await game.tap(HUB, 'btnHelp');
  await expect.poll(() => game.ask(({ App }) => App.P.getRuinsData().IsGangActivityOpen())).toBe(true);
  await game.tap(HUB, 'btnView');
  await game.waitFor('SNAwardViewPanel');
  expect(game.errors).toEqual([]);
});
