// Small games by taps: each is begun, played to its end and paid once, and another one is a tap away.
import { expect } from 'vitest';
import type { Player } from '../../../server/game/players';
import { owned } from '../../../server/game/purse';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { List, TextView } from '../../kit/index';

/**
 * Plays the small games in a page and checks both what it shows and what the server holds for the
 * player. The server's player object is shared with the tests, which prepare it before entering
 * and read it afterwards. Time is moved by hand: the start of a run is set back on the server, and
 * frames are stepped in the page. Each test also demands that the page has gathered no errors.
 */
const [COIN, LANTERN] = [400008, 400009];
const STONES = [110013, 110014];
const [CARDS, BALL] = [1, 2];
const PATIENCE = { timeout: 60_000 };

interface Row {
  /** Of the controller that says what lies there. */
  page: number;
  x: number;
  y: number;
}

/** What the rows of a list show, and where they are. */
const look = (game: GamePage, window: string, list: string, controller: string): Promise<Row[]> =>
  game.ask(
    ({ CGame, middleOf }, [window, list, controller]) => {
      // A window or list that isn't there gives no rows instead of an error, and a row without the
      // controller gets page -1.
      const found = CGame.ui.getPanelByName(window)?.find(list) as List | null;
      return (found?.builtRows() ?? []).map((row) => {
        const page = row.getController(controller)?.selectedIndex ?? -1;
        return { page, ...middleOf(row) };
      });
    },
    [window, list, controller] as const,
  );

/**
 * A missing window or field reads as an empty text, so a caller that polls may ask too early
 * without failing.
 */
const read = (game: GamePage, window: string, text: string): Promise<string> =>
  game.ask(
    ({ CGame }, [window, text]) =>
      (CGame.ui.getPanelByName(window)?.find(text) as TextView | null)?.text ?? '',
    [window, text] as const,
  );

const close = (game: GamePage, window: string): Promise<void> =>
  game.ask(({ CGame }, name) => CGame.ui.hidePanelByName(name), window);

/** Lets time pass, for the server, too. */
async function pass(game: GamePage, { features }: Player, seconds: number): Promise<void> {
  const { run } = features.games as { run: { began: number } };
  // The run must have begun already. The server counts in seconds and the page in milliseconds: 61
  // is taken off the start here and becomes a step of 61000 below. The server goes first, so a
  // result sent during that step meets a run that is old enough.
  run.began -= seconds;
  await game.ask(({ stepFrame }, ms) => stepFrame(ms), seconds * 1000);
}

/** Impatiently. Who plays for the first time is shown how it goes. */
async function start(game: GamePage, window: string, isFirst: boolean, part: string): Promise<void> {
  await game.doubleTap(window, 'btnStart');
  if (isFirst) await game.tap('GameHelpPanel', 'imgLoader');
  await game.see(window, part);
}

/** The longest row of balls of one colour that lie beside each other. */
function chainOf(balls: readonly Row[]): Row[] {
  const chains = balls.map((first, place) => {
    // The balls lie in rows of six. From place 8 the slice ends at 8 - 2 + 6 = 12, the end of that
    // row, so a chain never runs over into the next one.
    const row = balls.slice(place, place - (place % 6) + 6);
    // This is -1 when the rest of the row has one colour, and then all of it is the chain.
    const end = row.findIndex(({ page }) => page !== first.page);
    return end < 0 ? row : row.slice(0, end);
  });
  // Of equally long chains the first is kept. There is no starting value, so an empty board throws
  // here.
  return chains.reduce((best, chain) => (chain.length > best.length ? chain : best));
}

gameTest('balls are drawn into chains; two plays at once win twice, once', async ({ enter }) => {
  // Filled by the callback of enter with the server's own object, so later reads see what the
  // server has changed.
  let player = {} as Player;
  const game = await enter((one) => {
    player = one;
    // Two plays are free: with a coin there are three to choose from.
    one.user.Bags = { 1: { ProData: [COIN, 1], Bind: 0 } };
  });
  const window = 'GameMagicBallWnd';
  await game.openWindow('GameHallMainWnd');
  await game.tap('GameHallMainWnd', 'lstGames/gameCell_1');
  await game.waitFor(window);
  await game.tap(window, 'comMenu');
  // The checks below show what this tap chooses: two plays at once.
  await game.tap(window, 'lstMenu');
  expect(await read(game, window, 'txtCount'), 'free plays cost nothing').toBe('0');
  await start(game, window, true, 'lstIcon');
  // Counted after the start, so the difference at the end is what this game has won.
  const lanterns = owned(player, LANTERN);
  // Two free plays are used and the coin is still there, so the double tap has begun one game and
  // not two.
  expect([player.user.CircusTroupeMap[BALL]?.Free, owned(player, COIN)]).toEqual([2, 1]);
  // Takes the leading digits and ignores what follows. Without digits it is NaN, which isn't below
  // 400 and ends the loop.
  const score = async (): Promise<number> => Number.parseInt(await read(game, window, 'txtScore'), 10);
  // Ends at 400 points, or after 60 chains, so a board that gives no more points can't keep the
  // test going for ever.
  for (let chains = 0; chains < 60 && (await score()) < 400; chains++) {
    // The board is read anew for each chain, since the last one has changed it.
    const [first, ...others] = chainOf(await look(game, window, 'lstIcon', 'Type'));
    await game.page.mouse.move(first?.x ?? 0, first?.y ?? 0);
    // The button stays down while the mouse passes over the other balls in their order; letting go
    // ends the chain.
    await game.page.mouse.down();
    for (const { x, y } of others) await game.page.mouse.move(x, y);
    await game.page.mouse.up();
  }
  const reached = await score();
  await pass(game, player, 61);
  await game.waitFor('FightVictoryWnd');
  // The lanterns are those for both plays, while the log holds the score as it was shown, not
  // doubled.
  expect([owned(player, LANTERN) - lanterns, player.user.CircusTroupeLog[BALL]]).toEqual([20, reached]);
  await close(game, 'FightVictoryWnd');
  await game.see(window, 'btnStart');
  expect(game.errors).toEqual([]);
});

gameTest(
  'the miner comes to a pot, past rocks that cards may break, and what it holds is his',
  async ({ enter, servers }) => {
    let player = {} as Player;
    const game = await enter((one) => {
      player = one;
      // With an empty bag at the start, whatever lies in it at the end has come from the mine.
      Object.assign(one.user, { MiningNum: 0, Bags: {} });
    });
    const window = 'MiningGameWnd';
    await game.openWindow('MiningMainWnd');
    await game.tap('MiningMainWnd', 'btnGame');
    await game.tap(window, 'btnPos3');
    // The server must have counted the start before the line is cut; otherwise the request might
    // be lost instead of its answer.
    await expect.poll(() => player.user.MiningNum).toBe(1);
    await game.loseLine(servers);
    // A start whose answer was lost has been asked for once more.
    await game.hearAnswers();
    const { run } = player.features.mine as { run: { began: number } };
    // Only the server's side of time is moved here; the page catches up in hurry.
    run.began -= 60;
    /** What waits for the player after some seconds. */
    const hurry = (): Promise<'cards' | 'stones' | ''> =>
      game.ask(({ CGame, questions, stepFrame }) => {
        // Steps at most 60 frames of 34 ms, about two seconds of the game, and stops as soon as a
        // question to the server is open, so the game doesn't run ahead of the answer.
        for (let tick = 0; tick < 60 && questions.areAnswered; tick++) stepFrame(34);
        const panels = CGame.ui;
        if (panels.getPanelByName('CommonGetRewardPanel')) return 'stones';
        const button = panels.getPanelByName('MiningGameWnd')?.find('btnBig');
        return button?.isShown && button.enabled ? 'cards' : '';
      });
    // Cards are played whenever the button offers them; otherwise time just goes on. The loop has
    // no bound of its own and ends only with the reward window.
    for (let waits = await hurry(); waits !== 'stones'; waits = await hurry())
      if (waits === 'cards') await game.tap(window, 'btnBig');
    expect(Object.keys(player.user.Bags)).not.toEqual([]);
    await close(game, 'CommonGetRewardPanel');
    await game.see('HudWnd', 'btnBag');
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'who loads the page anew in the middle of a game has what he had reached, once',
  async ({ open, servers }) => {
    const game = await open();
    // The same guest enters after each reload, so the server meets a player whose game it already
    // knows.
    const guest = servers.newPlayer();
    const { user, features } = guest.player;
    Object.assign(user, { MiningNum: 0, Bags: {} });
    await game.enterAs(guest);
    const play = async (): Promise<void> => {
      await game.openWindow('MiningMainWnd');
      await game.tap('MiningMainWnd', 'btnGame');
      await game.tap('MiningGameWnd', 'btnPos3');
    };
    await play();
    await expect.poll(() => user.MiningNum).toBe(1);
    (features.mine as { run: { began: number } }).run.began -= 60;
    // The frames below should belong to a game that has been granted, so the answer to the start
    // is awaited first.
    await game.until('The start', ({ questions }) => questions.areAnswered);
    await game.ask(({ stepFrame }) => {
      // 200 frames of 34 ms are 6.8 seconds, so the page has played for a while when it is loaded
      // anew.
      for (let tick = 0; tick < 200; tick++) stepFrame(34);
    });
    await game.page.reload();
    await game.enterAs(guest);
    // Nothing is tapped after entering: the reward of the broken game has to come by itself.
    await game.waitFor('CommonGetRewardPanel');
    // A deep copy, because the server may change the bag in place, and comparing it with itself
    // would prove nothing.
    const won = structuredClone(user.Bags);
    expect(Object.keys(won)).not.toEqual([]);
    await close(game, 'CommonGetRewardPanel');

    await game.page.reload();
    await game.enterAs(guest);
    await play();
    // The second game has been counted, and the bag is still the same as after the first: entering
    // again hasn't paid the old game twice.
    await expect.poll(() => user.MiningNum, PATIENCE).toBe(2);
    expect([user.Bags, game.errors]).toEqual([won, []]);
  },
);

gameTest('members of an alliance exchange stones in their chat', async ({ borrow, servers }) => {
  const [ada, ben] = [servers.newPlayer(), servers.newPlayer()];
  // Both players get the same alliance, since the exchange is closed to those without one.
  const alliance = { GangId: 20_002, GangName: 'Iron Lotus', GangCode: 'LOT', IdentityLv: 20 };
  for (const [i, { player }] of [ada, ben].entries()) {
    // Each holds one stone, and not the same: Ada the first of the two, Ben the second.
    const Bags = { 1: { ProData: [STONES[i] ?? 0, 1] as [number, number], Bind: 0 } };
    Object.assign(player.user, { ...alliance, Bags });
  }
  const [first, second] = await Promise.all([borrow(), borrow()]);
  await Promise.all([first.enterAs(ada), second.enterAs(ben)]);
  await first.openWindow('MiningMakeWnd');
  await first.tap('MiningMakeWnd', 'exchangeBtn');
  await first.tap('MiningExchangeWnd', 'lstItems/CItemIcon');
  await first.tap('MiningExchangeWnd', 'needItem');
  // His own stone isn't listed, so the other one is the first.
  await first.tap('MiningExchangeWnd', 'lstItems/CItemIcon');
  await first.tap('MiningExchangeWnd', 'sureBtn');
  await second.openWindow('ChatWnd');
  await second.tap('ChatWnd', 'btnPage2');
  await second.tap('ChatWnd', 'otherExChangeBtn');
  // A function, because poll calls it until the amounts fit. It gives a line for each player with
  // his count of either stone, so the start is [1, 0] and [0, 1], and the exchange turns that
  // round.
  const stones = () => [ada, ben].map(({ player }) => STONES.map((stone) => owned(player, stone)));
  await expect.poll(stones, PATIENCE).toEqual([
    [0, 1],
    [1, 0],
  ]);
  expect([...first.errors, ...second.errors]).toEqual([]);
});

gameTest(
  'midnight and a lost line don’t spoil a game, and none leaves a card behind for the next',
  async ({ enter, servers }) => {
    let player = {} as Player;
    const game = await enter((one) => {
      player = one;
    });
    const window = 'GameMemoryCardWnd';
    const cards = (): Promise<Row[]> => look(game, window, 'lstCards', 'CardType');
    const turn = ({ x, y }: Row): Promise<void> => game.page.mouse.click(x, y);
    await game.openWindow(window);
    await start(game, window, true, 'btnAwardView2');
    // One card is left lying open when the first game ends; the next game must not take it for the
    // first half of a pair.
    const [lastTurned] = await cards();
    if (lastTurned) await turn(lastTurned);
    // Hands the page a message as if the server had sent it; the server's own record stays as it
    // is.
    const tellGames = (CircusTroupeMap: object): Promise<void> =>
      game.ask(
        ({ CGame }, map) => CGame.msg.dispatch('S2C_CircusTroupeInfo', { Ret: 1, CircusTroupeMap: map }),
        CircusTroupeMap,
      );
    // This is midnight for the page: in the middle of a game it hears of no games at all.
    await tellGames({});
    await pass(game, player, 101);
    await game.waitFor('FightDefeatWnd');
    // The page gets the server's true record back before the next game is begun.
    await tellGames(player.user.CircusTroupeMap);
    await close(game, 'FightDefeatWnd');

    await start(game, window, false, 'btnAwardView2');
    // What the pairs already found show; the filter leaves them out, so each call takes a new
    // pair.
    const found = new Set<number>();
    const findPair = async (score: string): Promise<void> => {
      const [first, ...others] = (await cards()).filter(({ page }) => !found.has(page));
      found.add(first?.page ?? 0);
      const second = others.find(({ page }) => page === first?.page);
      for (const card of [first, second]) if (card) await turn(card);
      // Waiting for the score makes sure that the pair has been settled before the next card is
      // turned. The text holds more than the number, so it is only searched for it.
      await expect.poll(() => read(game, window, 'txtScore'), PATIENCE).toContain(score);
    };
    await findPair('20');
    // Two games have been started by now, and the messages made up above haven't changed that
    // count.
    expect(player.user.CircusTroupeMap[CARDS]?.Free).toBe(2);
    await game.loseLine(servers);
    await game.see(window, 'btnAwardView2');
    // The second pair adds to the first, so the points from before the lost line are still there.
    await findPair('40');

    // Without a line the result waits until there is one again.
    servers.game.closeSockets();
    await pass(game, player, 101);
    await game.waitFor('FightDefeatWnd');
    expect(player.user.CircusTroupeLog[CARDS]).toBe(40);
    await close(game, 'FightDefeatWnd');
    await game.see(window, 'btnStart');
    expect(game.errors).toEqual([]);
  },
);
