// Games and gifts of the event window by taps: each is played to its reward, which comes once however fast one taps.
import { expect } from 'vitest';
import type { Component } from '#kit/index';
import type { UI_AcceptInvitationWnd } from '#ui/bindings/ActivityRes';
import { activities } from '../../../content/activities';
import { progressOf, renew, setCalendar } from '../../../server/game/features/activities/calendar';
import type { Player } from '../../../server/game/players';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

/**
 * Plays activities of the event window with taps and checks both ends: progress through the
 * captured player, amounts and window state through `game.ask`. Values that change some time after
 * a tap are wrapped in functions and polled. Double taps are the rule for buttons that pay, and
 * the exact amounts afterwards show that the second tap brought nothing more.
 */
const [JADE, SCOUT] = [420_001, 110_106];
const [CARDS, COLOURS] = [3001, 3101];
const INVITATIONS = 13;

/**
 * The item goes in as an argument of the callback and is not taken from the closure; keep it so
 * for whatever else a callback of `ask` needs.
 */
const owned = (game: GamePage, item: number) => () =>
  game.ask(({ App }, id) => App.U.getTotalAmount(id), item);

/** Twice on a part of the open page, by its member: buttons that a class wraps have the name of that class. */
async function tapTwice(game: GamePage, member: string): Promise<void> {
  // Null until the window, its page and the named member are all there, which is what the poll
  // below waits for.
  const place = () =>
    game.ask(({ CGame, middleOf }, name) => {
      const hub = CGame.ui.getPanelByName('ActivityMainWnd') as unknown as Hub | null;
      const button = hub?.page?.view[name];
      return button ? middleOf(button) : null;
    }, member);
  await expect.poll(place).not.toBeNull();
  await game.settle();
  // Asked again after settling, because the place that ended the poll may have been measured while
  // the page was still moving.
  const { x = 0, y = 0 } = (await place()) ?? {};
  await game.page.mouse.dblclick(x, y);
}

/**
 * The few members of the window that these tests reach for. The casts to it go through `unknown`,
 * so a renamed member shows up when the tests run and not when they compile.
 */
interface Hub {
  page: { view: Record<string, Component> } | null;
  choose(tab: number): void;
}

/** The server's. */
function progress(player: Player | undefined, id: number) {
  // Undefined as long as no player has entered, or if no activity has this id; callers chain on
  // with `?.`.
  const activity = activities.find((one) => one.id === id);
  return player && activity && progressOf(player, activity);
}

/** Closes what was won, one window after the other, until nothing follows. */
async function takeRewards(game: GamePage, isDone: () => boolean | Promise<boolean>): Promise<void> {
  await expect
    .poll(
      async () => {
        // Hidden anew in each round, since another reward may follow the one just closed. `isDone`
        // runs as often, so it may also do something, such as tapping a button that has appeared.
        await game.ask(({ CGame }) => CGame.ui.hidePanelByName('CommonGetRewardPanel'));
        return isDone();
      },
      { timeout: 20_000 },
    )
    .toBe(true);
}

gameTest('nine cards are turned over, pay their lines, and are dealt anew', async ({ enter }) => {
  let player: Player | undefined;
  const game = await enter((entering) => {
    player = entering;
    setCalendar(entering, 1.5);
    renew(entering);
    // Nine scouts for nine cards at one each: 8 are left after the first card and 0 at the end.
    entering.user.Bags[900] = { ProData: [SCOUT, 9], Bind: 0 };
  });
  const open = () => progress(player, CARDS)?.InNode?.InF?.[2]?.length;
  const scouts = owned(game, SCOUT);
  await game.openWindow('ActivityMainWnd', null, { UIMaxType: 18 });
  // Two quick taps on one card must open one and cost one scout, hence 1 open and 8 left.
  await game.doubleTap('ActivityMainWnd', 'HeroKeepCardList/HeroKeepIconObject');
  await expect.poll(open).toBe(1);
  await expect.poll(scouts).toBe(8);
  const isFree = () =>
    game.ask(({ CGame }) => {
      const hub = CGame.ui.getPanelByName('ActivityMainWnd') as unknown as Hub | null;
      return hub?.page?.view.freeBtn?.visible ?? false;
    });
  const before = await owned(game, JADE)();
  // The tap is part of the poll and is repeated until all nine are open, so one that comes too
  // early does no harm.
  await expect
    .poll(async () => {
      await tapTwice(game, 'btnOneKey');
      return open();
    })
    .toBe(9);
  // Between closing rewards it taps the free button whenever that shows. The count falling from 9
  // back to 0 tells that the cards were dealt anew.
  await takeRewards(game, async () => {
    if (await isFree()) await tapTwice(game, 'freeBtn');
    return open() === 0;
  });
  expect(await scouts()).toBe(0);
  // Not an exact sum, as the rewards may contain jade; it only must not have become less.
  expect(await owned(game, JADE)()).toBeGreaterThanOrEqual(before);
  expect(game.errors).toEqual([]);
});

gameTest(
  'a light runs to the prize of the blue side; the red one is free, and seen at once by who goes on',
  async ({ enter }) => {
    let player: Player | undefined;
    const game = await enter((entering) => {
      player = entering;
      setCalendar(entering, 1.5);
    });
    // Counts the slots marked 1 at index `side`: 1 goes with the left button, 2 with the right
    // one.
    const won = (side: number) => () =>
      progress(player, COLOURS)?.InNode?.InF?.filter((slot) => slot[side] === 1).length;
    await game.openWindow('ActivityMainWnd', null, { UIMaxType: 19 });
    await tapTwice(game, 'btnBuyLeft');
    await expect.poll(won(1)).toBe(1);
    await game.dismiss('CommonGetRewardPanel');
    await tapTwice(game, 'btnBuyRight');
    await expect.poll(won(2)).toBe(1);
    // Leaves the page by choosing another tab without closing anything first; the reward must come
    // all the same, and once.
    await game.ask(({ CGame }) => (CGame.ui.getPanelByName('ActivityMainWnd') as unknown as Hub).choose(0));
    await game.waitFor('CommonGetRewardPanel');
    expect([won(1)(), won(2)(), game.errors]).toEqual([1, 1, []]);
  },
);

gameTest('a friend’s code binds once and brings its gift', async ({ enter, servers }) => {
  const friend = servers.newPlayer().player;
  const game = await enter();
  const jade = owned(game, JADE);
  const before = await jade();
  await game.openWindow('ActivityMainWnd', INVITATIONS);
  await game.tap('ActivityMainWnd', 'bindingBtn');
  await game.tap('AcceptInvitationWnd', 'editTitle');
  // The code is the account id times 10,000 in hexadecimal: an id of 1 would be typed as 2710.
  await game.page.keyboard.type((friend.user.AccID * 10_000).toString(16));
  await game.tap('AcceptInvitationWnd', 'btn');
  const isBound = () =>
    game.ask(({ CGame }) => {
      const { view } = CGame.ui.getPanelByName('AcceptInvitationWnd') as unknown as {
        view: UI_AcceptInvitationWnd;
      };
      return view.isBinding.isOn;
    });
  await expect.poll(isBound).toBe(true);
  // The same button that bound the code now fetches the gift. Two quick taps must bring 100, not
  // 200.
  await game.doubleTap('AcceptInvitationWnd', 'btn');
  await expect.poll(jade).toBe(before + 100);
  expect(game.errors).toEqual([]);
});

gameTest('a friend pays once for having come, and once for his level', async ({ enter, servers }) => {
  const friend = servers.newPlayer().player;
  const game = await enter(({ user }) => {
    // Done inside the callback because the friend has to name the entering player's account, which
    // is first known here.
    Object.assign(friend.user, { Referrer: user.AccID, IdentityLv: 10 });
  });
  const jade = owned(game, JADE);
  const before = await jade();
  await game.openWindow('ActivityMainWnd', INVITATIONS);
  const friends = () =>
    game.ask(({ classOf }) => {
      const { it } = classOf('ReferrerData') as never as { it(): { getInvited(): object } };
      return Object.keys(it().getInvited()).length;
    });
  // The buttons are tapped only after the client has heard of the friend.
  await expect.poll(friends).toBe(1);
  await game.doubleTap('ActivityMainWnd', 'getBtn');
  await expect.poll(jade).toBe(before + 50);
  await game.dismiss('CommonGetRewardPanel');
  await game.tap('ActivityMainWnd', 'FriendInvitationHeadCell');
  await game.doubleTap('FriendInvitationInfoWnd', 'getBtn');
  // 50 for having come and 50 for the level make 100. The sum is read once more after the panel
  // has come, when a double payment could show.
  await expect.poll(jade).toBe(before + 100);
  await game.waitFor('CommonGetRewardPanel');
  expect([await jade(), game.errors]).toEqual([before + 100, []]);
});
