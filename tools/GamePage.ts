// The game in a real browser, for tests that play it as a player would: look for a button, tap it, see what comes.
import { randomUUID } from 'node:crypto';
import { type Browser, chromium, type Page } from 'playwright';
import { LANGUAGES, textsIn } from '../content/build/readTexts';
import type { Guest, Servers } from '../server/main';
import type { CMapIndex } from '../src/types/map';
import { SceneConsts } from '../src/types/screens';
import { browserPath } from './browser';
import { fileHeads } from './fileHeads';
import type { InGame } from './inGame';
import type { Looks } from './looks';
import type { Place } from './places';
import { settling } from './settled';
import { drawNothing, drawSeldom, keepNothing } from './sparing';
import { EMPTY_PAGE } from './testPage';
import { setWrong } from './wrongTime';

/** ms that a window or page may take to come on a machine with ten times as much to do as it can. */
const PATIENCE = 120_000;

/** Looks, at least six seconds of them, after which the same fault stays. A busy machine takes longer for as many. */
const SAME = 300;
const STAYS = /has no part|is covered by (?!.*(maskLoading|CommonDelayPanel|nothing))/;

/** ms that they take to open. */
const CLOUDS = 400;

/** ms by which the clocks of the players' devices are wrong in tests. */
const WRONG = 10 * 86_400_000;

/** ms between two frames of a page that is used, and of one that isn't. */
const [PAUSE, REST] = [100, 1000];

/** Gifts of the day, or what can be done on it, lie over the main screen when somebody comes. */
const GREETINGS = ['ServerDayGiftWnd', 'DayGiftWnd', 'TodayFunListPanel'];

/** Threads of their own save a script time only while other cores have nothing to do. */
const ONE_OF_MANY = ['--js-flags=--single-threaded'];

/** To be shared by several pages. `beside`: others run at the same time. */
export const launchBrowser = (beside = false): Promise<Browser> =>
  chromium.launch({ executablePath: browserPath(), args: beside ? ONE_OF_MANY : [] });

/** A question as the page runs it; as a text, since the test runner would rewrite its imports. */
const asked = <A>(question: (game: InGame, argument: A) => unknown, argument?: A): string =>
  `() => (${question})(inGame, ${JSON.stringify(argument)})`;

export class GamePage {
  readonly errors: string[] = [];
  /** Waits until pictures have come and movements have ended. */
  readonly settle: () => Promise<void>;
  /** The last ones, which may come in turn. */
  private questions: readonly string[] = [];

  private constructor(
    readonly page: Page,
    private readonly watched: boolean,
    readonly close: () => Promise<void>,
  ) {
    page.on('pageerror', (error) => this.errors.push(String(error)));
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.push(message.text());
    });
    this.settle = watched ? settling(page) : settling(page, () => this.run('inGame.moment()'));
  }

  /**
   * `frames`: how many a second are drawn. Without a graphics card each costs a good part of a processor.
   * `draws`: off where nobody looks, which spares most of the work.
   * `watched`: off where nobody takes pictures either. Time jumps there while one waits, so that movements end sooner.
   * `browser`: one that runs already, and goes on when the page closes.
   * `phone`: the game fills the screen, as on phones, instead of keeping its shape.
   * `density`: pixels of the screen for each of the page's.
   * `before`: what is done with the page before it opens.
   */
  static async open(
    url: string,
    {
      language = '2',
      width = 375,
      height = 667,
      frames = 1000 / PAUSE,
      draws = true,
      watched = true,
      browser = undefined as Browser | undefined,
      phone = false,
      density = 1,
      before = (_page: Page): Promise<unknown> => Promise.resolve(),
    } = {},
  ): Promise<GamePage> {
    const home = browser ?? (await launchBrowser());
    const page = await home.newPage({
      viewport: { width, height },
      deviceScaleFactor: density,
      ...(phone && { userAgent: 'Android Mobile' }),
    });
    page.setDefaultTimeout(PATIENCE);
    const [, announcement = ''] =
      textsIn(LANGUAGES[Number(language)] ?? '').find(([key]) => key === 'notice.text') ?? [];
    const known = { defaultLanguage: language, openNoticState: announcement };
    // The announcement would open over the login screen.
    await page.addInitScript((entries) => {
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, known);
    await page.addInitScript(drawSeldom, 1000 / frames);
    if (!draws) await page.addInitScript(drawNothing);
    if (!watched) {
      await page.addInitScript(keepNothing, fileHeads());
      await page.addInitScript(setWrong, WRONG);
    }
    await before(page);
    const game = new GamePage(page, watched, () => (browser ? page.close() : home.close()));
    await page.goto(url);
    return game;
  }

  /** Ends the game, and lets the page forget it. Who has added a script or a listener to the page takes it away himself. */
  async leave(): Promise<GamePage> {
    await this.page.unrouteAll();
    // Where no game runs that could remember something yet.
    await this.page.goto(new URL(EMPTY_PAGE, this.page.url()).href);
    await this.page.evaluate(async () => {
      localStorage.clear();
      sessionStorage.clear();
      for (const { name = '' } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
    });
    return this;
  }

  /** Opens the game in a page that others have left, as on a device of its own: a third of the work for a new page. */
  async openAnew(url: string): Promise<void> {
    this.errors.length = 0;
    await this.page.goto(url);
  }

  /**
   * Runs a function of a test in the page, with the game's own hub and stores. Its answer is copied: ask for no windows.
   * Who asks the same again waits for something, and time goes on for him.
   */
  ask<T, A>(question: (game: InGame, argument: A) => T, argument?: A): Promise<Awaited<T>> {
    const code = asked(question, argument);
    const isWaiting = !this.watched && this.questions.includes(code);
    this.questions = [code, ...this.questions.slice(0, 2)];
    return this.run(`(${isWaiting ? 'inGame.goOn(), ' : ''}(${code})())`);
  }

  private run<T>(code: string): Promise<T> {
    const run = `() => ${code}`;
    return this.page.evaluate(
      `((run) => (globalThis.inGame ? run() : import('/inGame.js').then(run)))(${run})`,
    );
  }

  /** Id of the scene that runs. */
  scene(): Promise<number> {
    return this.ask(({ SceneManager }) => SceneManager.it().getCurSceneConst());
  }

  /** Waits until a question has an answer; `rests`: one that stays for so many frames. */
  async until<T, A>(
    what: string,
    question: (game: InGame, argument: A) => T | null | false | undefined,
    argument?: A,
    rests = 0,
  ): Promise<T> {
    // Tests may set the clock.
    const end = performance.now() + PATIENCE;
    let fault = 'none';
    let looks = 0;
    while (performance.now() < end) {
      const round = await this.run<Looks<T>>(
        `inGame.seek(${asked(question, argument)}, ${this.watched}, ${rests})`,
      ).catch((error) => ({ found: null, fault: String(error), same: 1 }));
      if (round.found) return round.found;
      looks = round.fault === fault ? looks + round.same : round.same;
      fault = round.fault;
      if (looks > SAME && STAYS.test(fault)) break;
      // A page that is loaded anew answers nothing.
      if (round.same === 1) await this.page.waitForTimeout(50);
    }
    throw new Error(`${what} didn't come. Errors: ${[fault, ...this.errors].join('\n')}`);
  }

  /** Waits for a window to be open and to take taps. */
  async waitFor(window: string): Promise<void> {
    await this.until(
      window,
      ({ CGame }, name) => {
        const panel = CGame.ui?.getPanelByName(name);
        return panel?.isInited && panel.touchChildren;
      },
      window,
    );
  }

  isOpen(window: string): Promise<boolean> {
    return this.ask(({ CGame }, name) => CGame.ui.getPanelByName(name) !== null, window);
  }

  /** Waits until a window has closed by itself. */
  async seeClosed(window: string): Promise<void> {
    await this.until(
      `The end of ${window}`,
      ({ CGame }, name) => CGame.ui.getPanelByName(name) === null,
      window,
    );
  }

  /** Waits for a window and closes it: what a player has got lies over everything. */
  async dismiss(window: string): Promise<void> {
    await this.waitFor(window);
    await this.ask(({ CGame }, name) => CGame.ui.hidePanelByName(name), window);
  }

  /** Taps a button of a window once it rests there and is free: "btnOk", or "lstRows/txtName" for the first in a part. */
  async tap(window: string, button: string): Promise<void> {
    const { x, y } = await this.see(window, button, 1);
    await this.page.mouse.click(x, y);
  }

  /** Two quick taps on it, as impatient players do. */
  async doubleTap(window: string, button: string): Promise<void> {
    const { x, y } = await this.see(window, button, 1);
    await this.page.mouse.dblclick(x, y);
  }

  /** Taps the first text of a window that has these words. */
  tapText(window: string, words: string): Promise<void> {
    return this.tapFound(words, ({ placeOfText }, given) => placeOfText(...given), [window, words] as const);
  }

  /** Taps what lies on the map itself, by its display name, once the map rests. */
  tapOnMap(name: string): Promise<void> {
    // On a busy machine the map may be late to set out.
    return this.tapFound(name, ({ placeOnMap }, wanted) => placeOnMap(wanted), name, 4);
  }

  /** Taps the place that a question finds, once it stays the same for so many frames. */
  async tapFound<A>(
    what: string,
    question: (game: InGame, argument: A) => Place | null,
    argument?: A,
    frames = 1,
  ): Promise<void> {
    const { x, y } = await this.until(what, question, argument, frames);
    await this.page.mouse.click(x, y);
  }

  /** Lets ms go by in the game at once; servers and files take their own time. */
  pass(ms: number): Promise<void> {
    return this.run(`inGame.stepFrame(${ms})`);
  }

  /** Waits for a button that can be tapped, and rests for so many frames; tells its middle on the page. */
  see(window: string, button: string, frames = 0): Promise<Place> {
    return this.until(
      `${button} of ${window}`,
      ({ placeOf }, [name, target]) => placeOf(name, target),
      [window, button] as const,
      frames,
    );
  }

  /** Waits until the player stands in the city and the game's tables are there. */
  async reachCity(): Promise<void> {
    await this.until(
      'The city',
      ({ CGame, SceneManager }, city) => SceneManager.it().getCurSceneConst() === city && CGame.initConfigRes,
      SceneConsts.City,
    );
  }

  /** Breaks all lines, and waits until this player and others have been brought back. */
  async loseLine({ game }: Servers, ...others: GamePage[]): Promise<void> {
    const pages = [this, ...others];
    // Each login has its own. They may be back before anybody sees them away.
    const keys = await Promise.all(pages.map((page) => page.ask(({ login }) => login().getLoginKey())));
    game.closeSockets();
    const isBack = ({ journey, login }: InGame, old?: string): boolean =>
      login().getLoginKey() !== old && !journey.isAway;
    await Promise.all(pages.map((page, i) => page.until('The way back', isBack, keys[i])));
  }

  /** Changes the map, and waits until the clouds have opened over it. */
  async showMap(map: CMapIndex): Promise<void> {
    await this.ask(({ CGame }, to) => CGame.map?.ChangeSceneView(to), map);
    await this.until(
      'The map',
      ({ CMapData, MaskLoading }, to) => CMapData.it().currentMap === to && !MaskLoading.it().parent,
      map,
    );
  }

  /** Straight into the city, without the login's buttons; also in the place of another player. */
  async enterAs({ name, password, player }: Guest): Promise<void> {
    if ((await this.scene()) === SceneConsts.City) await this.leaveCity();
    await this.see('LoginWindow', 'btnLogin');
    const oldKey = await this.ask(
      ({ login }, [name, password]) => {
        const key = login().getLoginKey();
        login().C2SLogin(name, password);
        return key;
      },
      [name, password] as const,
    );
    await this.until(
      'The list of servers',
      ({ login }, old) => !['', old].includes(login().getLoginKey()),
      oldKey,
    );
    await this.ask(({ login }) => login().OnClickGoGame());
    await this.until(
      'The open city',
      ({ App, MaskLoading, SceneManager, hurry }, [id, clouds]) => {
        const isCovered = MaskLoading.it().parent;
        // Nobody need wait until they have closed and opened again.
        if (isCovered) hurry(clouds);
        return App.P.getUserId() === id && SceneManager.it().isLoginGame && !isCovered;
      },
      [player.user.UserID, CLOUDS] as const,
    );
    // Until the main screen is there, the city takes no taps.
    await this.waitFor('HudWnd');
    await this.until('All that the game asks for first', ({ questions }) => questions.areAnswered);
    await this.ask(({ App, CGame }, greetings) => {
      // It would come when the one before has closed.
      App.U.showDayGiftUIAC();
      for (const name of greetings) CGame.ui.hidePanelByName(name);
    }, GREETINGS);
  }

  /** For the next test: at the login screen, with the servers that the settings name by now. */
  async beginAnew(): Promise<void> {
    await this.ask(async ({ GameConfig }, pause) => {
      window.pause = pause;
      GameConfig.config = await (await fetch('/resource/config/config.json')).json();
    }, PAUSE);
    await this.closeWindows();
    await this.leaveCity();
    this.errors.length = 0;
  }

  /** Until the next test: nobody is there, and little happens. */
  async rest(): Promise<void> {
    await this.ask(({ hangUp }, pause) => {
      hangUp();
      window.pause = pause;
    }, REST);
  }

  /** Back to the login screen, without the clouds. */
  private leaveCity(): Promise<void> {
    return this.ask(
      ({ Net, SceneManager, stepFrame }, [login, clouds]) => {
        Net.getConnection().closeSocket(false);
        // What the server has said last comes to the old scene, as it does behind the clouds.
        stepFrame(clouds);
        SceneManager.it().runScene(login, false, false);
      },
      [SceneConsts.Login, CLOUDS] as const,
    );
  }

  /** Opens a window by its registered name, and waits for it. */
  openWindow(name: string, ...args: unknown[]): Promise<void> {
    const shown = this.ask(
      ({ CGame }, [window, given]) =>
        CGame.ui.getUINameClass(window) !== null && CGame.ui.showPanelByName(window, given) !== null,
      [name, args] as const,
    );
    return this.untilOpen(name, shown);
  }

  /** The same with a sample of `tools/shots/samples.ts`. */
  openSample(name: string): Promise<void> {
    const shown = this.ask(
      ({ CGame, sampleOf }, window) =>
        CGame.ui.getUINameClass(window) !== null &&
        CGame.ui.showPanelByName(window, sampleOf(window)) !== null,
      name,
    );
    return this.untilOpen(name, shown);
  }

  private async untilOpen(name: string, shown: Promise<boolean>): Promise<void> {
    const exists = await shown;
    if (!exists) throw new Error(`There is no window ${name}: is it registered, and its folder's index.ts?`);
    const state = await this.until(
      name,
      ({ CGame }, window) => {
        const panel = CGame.ui.getPanelByName(window);
        if (!panel) return 'closed';
        return panel.isInited && panel.touchChildren && 'open';
      },
      name,
    );
    if (state === 'closed') {
      const [fault = ''] = this.errors.at(-1)?.split('\n') ?? [];
      throw new Error(`${name} closed itself: does it need arguments, or another scene? ${fault}`);
    }
  }

  /** Waits until the player has heard what has become of his taps: it may close windows, open some, or change a price. */
  async hearAnswers(): Promise<void> {
    await this.until('The answers', ({ questions }) => !questions.isPlayerWaiting);
  }

  /** Back to the plain city, whatever opened. */
  async closeWindows(): Promise<void> {
    await this.hearAnswers();
    await this.ask(({ CGame }) => {
      CGame.ui.hideAllPanel();
      // They stay until they are answered or seen, and so would lie over the next test.
      for (const name of ['ComNetErrorPanel', 'CommonFunOpenUnlockPanel'])
        CGame.ui.hidePanelByName(name, true);
    });
  }

  /** Takes a new player from the login screen into the city. */
  async enterAsVisitor(): Promise<void> {
    await this.tap('LoginWindow', 'btnLogin');
    await this.tap('LoginWindow', 'btnCurrentServer');
    await this.tap('LoginWindow', 'lstServer/LoginServerListCell');
    await this.tap('LoginWindow', 'btnLogin');
    await this.createRuler();
  }

  /** With a name of his own: the proposed ones may be taken. */
  async createRuler(): Promise<void> {
    await this.see('LoginWindow', 'btnCreate');
    await this.ask(
      ({ CGame }, name) => {
        const login = CGame.ui.getPanel('LoginWindow');
        if (login) login.view.txtCreateName.text = name;
      },
      randomUUID().slice(0, 6),
    );
    await this.tap('LoginWindow', 'btnCreate');
    await this.reachCity();
  }

  /** Of the screen, also where nothing is drawn otherwise. */
  async picture(path?: string): Promise<Buffer> {
    const look = (isSeen: boolean) =>
      this.page.evaluate((seen) => void Object.assign(window, seen), { isSeen });
    await look(true);
    await this.until('The next frames', () => true, undefined, 2);
    const picture = await this.page.screenshot({ path });
    await look(false);
    return picture;
  }
}
