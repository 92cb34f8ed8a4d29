// The trial at the ruins by taps.
import { afterEach, expect, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { troopRow } from '../../../../content/city/troops';
import { setCalendar } from '../../../../server/game/features/activities/calendar';
import type { Player } from '../../../../server/game/players';
import { allianceSeats } from '../../../../server/game/world/alliances/alliances';
import { gameTest } from '../../../../tools/gameTest';

/**
 * Plays the ruins trial through the game's own windows. The first test begins it, calls for help
 * and opens the awards; the second moves the clock to see a wave, a rank and the mail.
 * `becomeOfficer` runs in the callback given to `enter`, so the player has his alliance and rights
 * before the first window opens.
 */
const HUB = 'ActivityMainWnd';
const RUINS = 3;

const MINUTE = 60_000;
const ROW = troopRow(ArmType.Infantry, 6);

afterEach(() => void vi.restoreAllMocks());

/** Each test has an alliance and a day of its own: an alliance has one trial a day, and who had one is ranked with others. */
function becomeOfficer(player: Player, seat = 0): void {
  // A seat without an alliance gives gang id 0, and then the hub asks the player to join one
  // instead of letting him begin.
  const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[seat]?.gang ?? {};
  // Seat 0 gives 2.5 and seat 1 about 2.54, so the two tests don't start at the same time.
  setCalendar(player, 2.5 + seat / 24);
  Object.assign(player.user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
}

gameTest('an officer begins the trial at the ruins; then the alliance can be called', async ({ enter }) => {
  const game = await enter((player) => becomeOfficer(player));
  await game.openWindow(HUB, RUINS);
  await game.tap(HUB, 'btnStart');
  await game.tap('SNTipsPanel', 'btnYes');
  await game.tap(HUB, 'btnHelp');
  // Polled because the taps don't wait for the new state to reach the client's data.
  await expect.poll(() => game.ask(({ App }) => App.P.getRuinsData().IsGangActivityOpen())).toBe(true);
  await game.tap(HUB, 'btnView');
  await game.waitFor('SNAwardViewPanel');
  expect(game.errors).toEqual([]);
});

gameTest('who withstands a wave is ranked, and rewarded when the day is over', async ({ enter }) => {
  // The real function is kept before the spy replaces it; calling `Date.now` inside the mock would
  // call the mock again without end.
  const clock = Date.now;
  let ahead = 0;
  vi.spyOn(Date, 'now').mockImplementation(() => clock() + ahead);
  let mails = (): unknown => '';
  const game = await enter((player) => {
    becomeOfficer(player, 1);
    // The 900 troops are all standing by, with none out or hurt, so the numbers of the record
    // agree.
    player.user.MainCity.Square = { [ROW]: { CId: ROW, Num: 900, Standby: 900, SetOut: 0, Hurt: 0 } };
    mails = () => JSON.stringify(player.features.mails);
  });
  const wave = () => game.ask(({ App }) => App.P.getRuinsData().getGangCurrentStep());
  await game.openWindow(HUB, RUINS);
  await game.tap(HUB, 'btnStart');
  await game.tap('SNTipsPanel', 'btnYes');
  await game.see(HUB, 'btnHelp');
  ahead += MINUTE;
  await expect.poll(wave).toBe(1);
  // Together with the minute before, the clock is now 21 minutes ahead.
  ahead += 20 * MINUTE;
  await game.tap(HUB, 'btnPage2');
  // True once he has a rank that the visible list is long enough to hold: rank 3 needs at least
  // three rows. A rank of 0 or a missing list gives false, so polling goes on.
  const ranked = () =>
    game.ask(({ App, CGame }, hub) => {
      const list = CGame.ui.getPanelByName(hub)?.find('lstRank') as { itemCount?: number } | null;
      // Allies, whom other tests have left there, are ranked with him.
      const place = App.P.getRuinsData().getPlayerRank();
      return place > 0 && place <= (list?.itemCount ?? 0);
    }, HUB);
  await expect.poll(ranked).toBe(true);
  // This text is also the start of the one expected below, so it shows that the mail about ranks
  // hasn't come before the day is over.
  expect(mails()).not.toContain('ruins.mail');
  ahead += 24 * 60 * MINUTE;
  await expect.poll(mails).toContain('ruins.mail.ranks');
  expect(game.errors).toEqual([]);
});
