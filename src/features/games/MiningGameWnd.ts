// The mine's game: the player picks a line, guesses cards at rocks, and finds what is in the pot at the end.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { Net } from '#core/net/Net';
import { CMath } from '#core/runtime/CMath';
import { SoundControl } from '#core/sound/SoundControl';
import { journey } from '#core/start/journey';
import { noteGame } from '#data/games/cutOff';
import { MiningMgr } from '#data/games/MiningMgr';
import { now, Point } from '#engine/index';
import type { Loader } from '#kit/index';
import { MINE_ROCKS } from '#protocol/index';
import { e } from '#types/events';
import { type UI_GoldObject, type UI_MiniGameTile, UI_MiningGameWnd } from '#ui/bindings/MiningRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { numbered } from '#ui/common/controls/numbered';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { kindOf, MineWalk, placeRocks } from './MineWalk';

/**
 * Runs one game in the mine from laying the ground to telling the result. MineWalk holds the rules
 * and the miner's place, while this window draws him and drives the walk one step per tick event.
 * pick asks for the game, setOff starts the walk, and from there he runs until a rock or a pot is
 * met. A rock leads to a card guess, after which goOn removes it or turns him back and lets him
 * run again; a pot ends the game, and the result is repeated until it is answered. state decides
 * which events and taps count.
 */
const LABELS = { btnBig: 23374, btnSmall: 23375, txtTitle: 23376, txtDesc: 23377 } as const;
const LEAVE = 21077;
const RULES = 10023;
const HIGHEST_CARD = 8;
/** ms between two steps. */
const TICK = 33;
/** Seconds after which an end without an answer is told again. */
const PATIENCE = 5;
/** Seconds in which a game that is cut off has only begun: it may begin again. */
const BEGUN = 4;

/**
 * The order matters: whatever comes after Waits is treated as a game that has been granted.
 */
const enum State {
  /** The player picks a line. */
  Picks,
  /** The server hasn't granted the game yet. */
  Waits,
  Walks,
  Guesses,
  /** In a pot. */
  Ended,
}

const enum Guess {
  None = 0,
  Right = 1,
  Wrong = 2,
}

/**
 * From 1 to 8, each equally likely: a random 0.99 gives 1 + floor(7.92) = 8.
 */
const card = (): number => 1 + Math.floor(Math.random() * HIGHEST_CARD);

class MiniGameTile extends UIComponent<UI_MiniGameTile> {
  setData(cell: number): void {
    this.view.TileIndex.selectedIndex = kindOf(cell);
  }
}

export class MiningGameWnd extends UIWindow<UI_MiningGameWnd> {
  static {
    this.register(UI_MiningGameWnd, { title: 21089, coversMap: true, is: ['game'] });
  }

  private state = State.Picks;
  /** Plays that this game takes. */
  private plays = 1;
  private path = 0;
  private walk!: MineWalk;
  /** Where the miner stood before his last step, and when he took it. */
  private readonly from = new Point();
  private steppedAt = 0;
  /**
   * The index is also the rock's number in walk.rocks, so the two must be filled in step.
   */
  private rocks: Loader[] = [];
  /** Number of the rock that bars the way. */
  private rock = 0;
  private cards: readonly [shown: number, hidden: number] = [0, 0];
  private pot = 0;
  /** Seconds since the miner has set off. */
  private underWay = 0;
  /** Since the pot was reached; -1 once the server has answered. */
  private seconds = -1;

  override onInit(plays = 1): void {
    const { view } = this;
    this.plays = plays;
    this.frame.setCloseFunction(this.leave, this);
    this.frame.setExtendBackground('bgMiningGame_png');
    this.frame.setExtendBackgroundVisible(true);
    this.captions(LABELS);
    // The mine isn't mirrored, but its frame is: the way out would lie below this button.
    if (App.isRTFModel) view.btnRule.x = view.width - view.btnRule.x - view.btnRule.width;
    // The names in the view count from 1, the rocks here from 0. The cast only satisfies the type
    // checker.
    this.rocks = Array.from({ length: MINE_ROCKS }, (_, i) => view[`stone_${i + 1}` as 'stone_1']);
    // Needs rocks, which it puts in place, and must come before the listeners, which use the walk
    // it creates.
    this.layTiles();
    this.listen(e.e14001, this.onAnswer);
    this.listen(e.e14002, this.setOff);
    this.listen(e.e97777, this.step);
    this.listen(e.e99999, this.everySecond);
    this.listen(e.e21002, (name) => {
      if (name === 'CommonGetRewardPanel' && this.state === State.Ended) this.hiddenSelf();
    });
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    for (const [i, button] of this.starts.entries()) button.onClick(() => this.pick(i + 1), this);
    view.btnBig.onClick(() => this.guess((shown, hidden) => hidden > shown), this);
    view.btnSmall.onClick(() => this.guess((shown, hidden) => hidden < shown), this);
  }

  /**
   * True once the game is granted, and before that only while the start request is being asked.
   */
  override get outlivesLine(): boolean {
    return this.state > State.Waits || Net.isAsked('C2S_MiningStart');
  }

  // ---- the ground ----------------------------------------------------------------------------------------------------------

  private get starts() {
    const { btnPos1, btnPos2, btnPos3, btnPos4 } = this.view;
    return [btnPos1, btnPos2, btnPos3, btnPos4];
  }

  private layTiles(): void {
    const { view, rocks } = this;
    const grid = Global.it().getMiningGameData();
    const tiles = this.rowsOf(view.lstBox, MiniGameTile);
    // Where texts run from the right lists do, too; the mine is the same for everybody.
    tiles(grid.flatMap((row) => (App.isRTFModel ? row.toReversed() : row)));
    // The tile size is read from the first laid cell, so the list has to be filled before this.
    const { width: w = 0, height: h = 0 } = view.lstBox.rowAt(0) ?? {};
    const { x: left, y: top } = view.lstBox;

    // The kinds are shuffled over the four pots on each opening. Ids start at 1, which leaves 0
    // for a game that is given up.
    const kinds = CMath.getRandomSortArray(4);
    const pots = numbered<UI_GoldObject>(view, 'mcGold').map((pot, i) => {
      const id = (kinds[i] ?? 0) + 1;
      pot.GoldType.selectedIndex = id;
      // The walk counts from the corner of the grid, so the list's own place is taken off here and
      // added again when something is drawn.
      return { id, x: pot.x - left, y: pot.y - top, w: pot.width, h: pot.height };
    });
    this.walk = new MineWalk(grid, { w, h }, pots);

    for (const [i, [column, row]] of placeRocks(grid).entries()) {
      const rock = rocks[i];
      if (!rock) continue;
      const { width, height } = rock;
      // Centred on the right edge of its tile and standing on the tile's bottom. With tiles of 44
      // by 46, a rock of 84 by 66 at column 12, row 2 lies at x 13 * 44 - 42 = 530 and y 3 * 46 -
      // 66 = 72.
      const place = { x: (column + 1) * w - width / 2, y: (row + 1) * h - height };
      this.walk.rocks.set(i, { ...place, w: width, h: height });
      Object.assign(rock, { x: left + place.x, y: top + place.y, visible: true });
    }

    view.ShowBegin.isOn = true;
    view.comRole.visible = false;
    for (const start of this.starts) start.ShowArrow.isOn = true;
    view.movBegin.play(undefined, undefined, -1);
  }

  // ---- the way down --------------------------------------------------------------------------------------------------------

  private pick(path: number): void {
    // Only the first tap counts; a second one would ask the server for another game.
    if (this.state !== State.Picks) return;
    this.state = State.Waits;
    this.path = path;
    for (const [i, start] of this.starts.entries()) {
      start.ShowArrow.isOn = false;
      start.touchable = false;
      start.IsSelected.isOn = i + 1 === path;
    }
    MiningMgr.it().sendMiningGameStart(this.plays);
  }

  private setOff(): void {
    const { view } = this;
    // The state is tested first because walk.start puts the miner back at the top, which a late
    // event must not do to a game under way.
    if (this.state !== State.Waits || !this.walk.start(this.path)) return;
    this.state = State.Walks;
    view.ShowBegin.isOn = false;
    view.movBegin.stop();
    view.comRole.visible = true;
    this.run();
    this.showMiner();
  }

  private run(): void {
    const { comRole } = this.view;
    this.state = State.Walks;
    // Without this he would be drawn gliding from the place before his last step.
    this.from.set(this.walk.x, this.walk.y);
    comRole.t0.play(undefined, undefined, -1);
    comRole.on('frame', this.showMiner, this);
  }

  private rest(): void {
    const { comRole } = this.view;
    comRole.t0.stop(true);
    comRole.off('frame', this.showMiner, this);
    // With both ends of the glide equal, he is drawn exactly where he stopped, whatever the time.
    // The frame listener is gone by now, hence the one call by hand.
    this.from.set(this.walk.x, this.walk.y);
    this.showMiner();
  }

  /** He takes a step at a time, and is seen to glide from one to the next. */
  private showMiner(): void {
    const { view, walk, from } = this;
    // 11 ms after a step from 40 to 44 the share is a third, so he is drawn at about 41.3. The cap
    // keeps him at the target when the next tick is late.
    const share = Math.min(1, (now() - this.steppedAt) / TICK);
    const [x, y] = [from.x + (walk.x - from.x) * share, from.y + (walk.y - from.y) * share];
    view.comRole.setXY(view.lstBox.x + x, view.lstBox.y + y);
  }

  private step(): void {
    const { walk } = this;
    if (this.state !== State.Walks) return;
    // Must be noted before walk.step, which moves the walk's own place.
    this.from.set(walk.x, walk.y);
    this.steppedAt = now();
    const met = walk.step();
    // On the way down he keeps facing the way he last ran.
    if (walk.arrow !== CArrow.BOTTOM) this.view.comRole.IsRight.isOn = walk.arrow === CArrow.RIGHT;
    if (!met) return;
    this.rest();
    if (met.what === 'rock') this.showCards(met.id);
    else this.end(met.id);
  }

  // ---- at a rock -----------------------------------------------------------------------------------------------------------

  private showCards(rock: number): void {
    const { view } = this;
    const shown = card();
    let hidden = card();
    // Drawn again only once, so equal cards remain possible, in 1 of 64 cases instead of 1 of 8.
    if (hidden === shown) hidden = card();
    this.state = State.Guesses;
    this.rock = rock;
    this.cards = [shown, hidden];
    view.WinFlag.selectedIndex = Guess.None;
    view.cardLeft.comPoint.Number.selectedIndex = shown;
    view.cardRight.comPoint.Number.selectedIndex = hidden;
    view.ShowPanel.isOn = true;
    view.cardRight.movReset.play();
    view.cardLeft.movShow.play();
    this.letGuess(true);
  }

  private letGuess(lets: boolean): void {
    this.view.btnBig.enabled = this.view.btnSmall.enabled = lets;
  }

  /** Equal cards lose. */
  private guess(isRight: (shown: number, hidden: number) => boolean): void {
    if (this.state !== State.Guesses) return;
    const { view } = this;
    // Stays off until the next rock, so there is one guess for each meeting. The state doesn't
    // change before run, and could not stop a second tap during the movies.
    this.letGuess(false);
    view.cardRight.movShow.play(() => {
      const hasWon = isRight(...this.cards);
      view.WinFlag.selectedIndex = hasWon ? Guess.Right : Guess.Wrong;
      if (hasWon) SoundControl.playSoundE(SoundControl.sound_buildRepair);
      (hasWon ? view.movWin : view.movLost).play(() => this.goOn(hasWon), this);
    }, this);
  }

  /**
   * A met rock leaves the walk's column and row as they were, so the next step enters the same
   * tile again: with the rock deleted he passes, and after turnBack he heads for his line.
   */
  private goOn(hasWon: boolean): void {
    const rock = this.rocks[this.rock];
    if (hasWon) {
      this.walk.rocks.delete(this.rock);
      if (rock) rock.visible = false;
    } else this.walk.turnBack();
    this.view.ShowPanel.isOn = false;
    this.run();
  }

  // ---- the end -------------------------------------------------------------------------------------------------------------

  private get broken(): number {
    // Stones in the view less those still in the walk: 9 less 7 means 2 are broken. It relies on
    // layTiles having given every stone a rock.
    return this.rocks.length - this.walk.rocks.size;
  }

  private end(pot: number): void {
    this.state = State.Ended;
    this.pot = pot;
    // Starts the count for telling again, and has to be set before the first telling so that an
    // answer can put it to -1.
    this.seconds = 0;
    this.tell();
  }

  private tell(): void {
    // Nothing is sent while journey.isAway holds; the repeats from tellAgain make up for it later.
    if (!journey.isAway) MiningMgr.it().sendMiningGameEnd(this.broken, this.pot);
  }

  private onAnswer(): void {
    if (this.state === State.Ended) this.seconds = -1;
  }

  private everySecond(): void {
    if (this.state === State.Ended) this.tellAgain();
    else if (this.state > State.Waits && ++this.underWay > BEGUN)
      noteGame('C2S_MiningEnd', { Stone: this.broken, GoldPos: this.walk.nextPot });
  }

  private tellAgain(): void {
    if (this.seconds < 0) return;
    // Sends at 5, 10, 15 seconds and so on, until an answer sets the count to -1.
    if (++this.seconds % PATIENCE === 0) this.tell();
  }

  private leave(): void {
    // Before the miner sets off and after the end the window closes without a question.
    if (this.state !== State.Walks && this.state !== State.Guesses) {
      this.hiddenSelf();
      return;
    }
    CommonTip.showTip({
      text: LMgr.TN(LEAVE),
      title: LMgr.TN(NOTICE),
      type: TipType.TIP_TYPE_2,
      onOk: () => this.quit(),
    });
  }

  /** The miner goes on while the player is asked. */
  private quit(): void {
    // The game may have ended and closed this window while the question was still open.
    if (!this.isInited) return;
    // Giving up counts as no rocks and no pot. If he reached a pot in the meantime, end has
    // already dealt with the real result, which zeros must not follow.
    if (this.state !== State.Ended) MiningMgr.it().sendMiningGameEnd(0, 0);
    this.hiddenSelf();
  }
}
