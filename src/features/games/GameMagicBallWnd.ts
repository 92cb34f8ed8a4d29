// The ball game: chains of one colour are drawn over the board until the time is up.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { SoundControl } from '#core/sound/SoundControl';
import { MiniGameData } from '#data/games/MiniGameData';
import { Point, type TouchEvent } from '#engine/index';
import { MiniGameType } from '#types/cdef/screens';
import {
  type UI_BtnLevel,
  UI_GameMagicBallWnd,
  type UI_MagicBallBgCell,
  type UI_MagicBallCell,
} from '#ui/bindings/GameHallRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { BallGame, type MBallArrow, SIDE } from './BallGame';
import { type GameLook, GameWnd } from './GameWnd';
import { HallPlays } from './HallPlays';

const LEVEL = 21071;
const TO_REACH = 21072;
const LEVELS = [21073, 21074, 21075] as const;
const TIME = 21079;
/** A finger reaches a ball a little inside its place: from here, and to here before its end. */
const [NEAR, FAR] = [5, 10] as const;
/** Between two looks along the way of a fast finger. */
const STEP = 36;
const BALLS = SIDE * SIDE;

/** Both ways around. */
const beside = (level: number, by: number): number => ((level - 1 + by + LEVELS.length) % LEVELS.length) + 1;

/**
 * One ball on the board. It knows its colour and its mark, but not its place: that is its index in
 * `balls` of the window.
 */
class MagicBallIconCell extends UIComponent<UI_MagicBallCell> {
  set iconType(colour: number) {
    this.view.Type.selectedIndex = colour;
  }

  set isSelected(isSelected: boolean) {
    this.view.IsSelected.isOn = isSelected;
  }

  /**
   * Takes a point in the coordinates of the list, as `view.x` and `view.y` are. In a cell 100
   * wide, `right` must be above 5 and below 90; on the rim the finger reaches no ball.
   */
  holds(x: number, y: number): boolean {
    const { view } = this;
    const [right, down] = [x - view.x, y - view.y];
    return right > NEAR && right < view.width - FAR && down > NEAR && down < view.height - FAR;
  }
}

/** Draws the lines that tie a ball to its neighbours. */
class MagicBallBgCell extends UIComponent<UI_MagicBallBgCell> {
  /**
   * The bits drawn last, so that `setData` can tell whether anything changed.
   */
  private links = 0;

  setData(ball?: MBallArrow): void {
    const links = ball?.links ?? 0;
    // `showBoard` calls this for the whole board after each deal; cells whose lines stay as they
    // are need no work.
    if (links === this.links) return;
    this.links = links;
    const { view } = this;
    // Each bit is `1 << direction`, just as `BallGame` sets it. If a chain leads from 0 to 1, ball
    // 0 has the bit for right and ball 1 the bit for left, so the two halves of the line meet.
    view.TopLeft.isOn = (links & (1 << CArrow.TOP_LEFT)) !== 0;
    view.Top.isOn = (links & (1 << CArrow.TOP)) !== 0;
    view.TopRight.isOn = (links & (1 << CArrow.TOP_RIGHT)) !== 0;
    view.Right.isOn = (links & (1 << CArrow.RIGHT)) !== 0;
    view.BottomRight.isOn = (links & (1 << CArrow.BOTTOM_RIGHT)) !== 0;
    view.Bottom.isOn = (links & (1 << CArrow.BOTTOM)) !== 0;
    view.BottomLeft.isOn = (links & (1 << CArrow.BOTTOM_LEFT)) !== 0;
    view.Left.isOn = (links & (1 << CArrow.LEFT)) !== 0;
  }
}

export class GameMagicBallWnd extends GameWnd<UI_GameMagicBallWnd> {
  static {
    this.register(UI_GameMagicBallWnd, { title: 21064, coversMap: true, is: ['game'] });
  }

  protected readonly look: GameLook = {
    type: MiniGameType.TYPE_2,
    rule: 10022,
    banners: ['gameHall_bgType2A_png', 'gameHall_bgType2B_png'],
  };
  protected readonly seconds = Global.it().getMagicBallGameTime();
  private readonly game = new BallGame(
    Global.it().getMagicBallScoreBase(),
    Global.it().getMagicBallScoreAdd(),
  );
  /** By place. */
  private readonly balls: MagicBallIconCell[] = [];
  /**
   * By place too: `links[7]` draws the lines of `balls[7]`.
   */
  private readonly links: MagicBallBgCell[] = [];
  /**
   * Where the finger was seen last, in coordinates of the stage: the next move is searched from
   * here.
   */
  private readonly finger = new Point();
  /**
   * True from `deal` until `stop` or `clear`; the touch handlers do nothing otherwise.
   */
  private isPlaying = false;
  /** Points that the chosen level asks for. */
  private needed = 0;
  /** Which of the three texts shows the next gain. */
  private shown = 0;

  protected choosePlays(): HallPlays {
    return new HallPlays(this.view, this.look.type, 1, this);
  }

  override onInit(): void {
    const { view } = this;
    // Both callbacks only collect the cells by place. Colours and lines come later from
    // `showBoard`, once a game has balls.
    this.list(view.lstIcon, MagicBallIconCell, (ball: MagicBallIconCell, place: number) => {
      this.balls[place] = ball;
    });
    this.list(view.lstBg, MagicBallBgCell, (links: MagicBallBgCell, place: number) => {
      this.links[place] = links;
    });
    for (const text of this.gains) text.visible = false;
    super.onInit();
    this.showLevel();
  }

  protected override regEvent(): void {
    super.regEvent();
    const { view } = this;
    view.btnLeft.onClick(() => this.changeLevel(-1), this);
    view.btnRight.onClick(() => this.changeLevel(1), this);
    view.btnRank.onClick(() => CGame.ui.showPanel('GameHallRankListPanel', this.look.type), this);
    // The touches are heard on the whole window, not on the balls, so a chain survives a finger
    // that strays into a gap.
    view.on('touchBegin', this.onTouchBegin, this);
    view.on('touchMove', this.onTouchMove, this);
    view.on('touchEnd', this.onTouchEnd, this);
  }

  protected showRewards(): void {
    CGame.ui.showPanel('GameMagicBallAwardViewPanel');
  }

  // ---- levels ------------------------------------------------------------------------------------------------------------

  private get level(): number {
    // Kept in the data and not in the window, so the choice is still there when the window opens
    // again.
    return MiniGameData.it().magicBoxSelectLev;
  }

  /**
   * Levels run from 1 to 3 and wrap: from 1, -1 gives (0 - 1 + 3) % 3 + 1 = 3, and from 3, 1 gives
   * (2 + 1 + 3) % 3 + 1 = 1.
   */
  private changeLevel(by: number): void {
    MiniGameData.it().magicBoxSelectLev = beside(this.level, by);
    this.showLevel();
  }

  private showLevel(): void {
    const { view, level, look } = this;
    const show = (button: UI_BtnLevel, shown: number, sign: 'n' | 's'): void => {
      button.Level.selectedIndex = shown;
      button.imgLoader.url = `magicLevel_${sign}${shown}_png`;
    };
    show(view.btnCurrent, level, 's');
    show(view.btnLevel, level, 's');
    show(view.btnLeft, beside(level, -1), 'n');
    show(view.btnRight, beside(level, 1), 'n');
    view.Level.selectedIndex = level;
    // Levels count from 1, the list of names from 0.
    view.txtType.text = LMgr.Targs(LEVEL, LMgr.TN(LEVELS[level - 1]));
    this.needed = MiniGameData.it().getMiniGameLevelScore(look.type, level);
    view.txtTypeScore.text = LMgr.Targs(TO_REACH, this.needed);
  }

  // ---- the game ------------------------------------------------------------------------------------------------------------

  protected deal(): void {
    // `run` of `GameWnd` calls this before `showTime`, so the bar has its maximum before its first
    // value. The game must start before the board is shown, since that reads the new balls.
    this.isPlaying = true;
    this.view.barTime.max = this.seconds;
    this.game.start();
    this.showBoard();
    this.showScore();
  }

  private showBoard(): void {
    const { view, balls, links, game } = this;
    // The rows are made for the first game and kept; later deals just colour them anew.
    if (view.lstIcon.itemCount !== BALLS) view.lstBg.itemCount = view.lstIcon.itemCount = BALLS;
    for (let place = 0; place < BALLS; place++) {
      const ball = balls[place];
      if (ball) ball.iconType = game.balls[place] ?? 0;
    }
    // Without a ball all lines go out: a new deal leaves no chain.
    for (const link of links) link.setData();
    for (const ball of balls) ball.isSelected = false;
    view.movDeal.play();
  }

  private showScore(): void {
    this.view.txtScore.text = `${this.game.score}/${this.needed}`;
  }

  protected showTime(left: number): void {
    this.view.txtLastTime.text = LMgr.Targs(TIME, CGame.time.formatSec(left, true));
    this.view.barTime.value = left;
  }

  protected stop(): void {
    // A chain still held when the time runs out earns nothing, as `onTouchEnd` then returns before
    // `release`. The next deal empties it.
    this.isPlaying = false;
  }

  /**
   * The second figure is the level here, whereas the memory game gives its pairs.
   */
  protected get reached(): readonly [number, number] {
    return [this.game.score, this.level];
  }

  /**
   * `rest` calls this, so it also runs while the window opens, before any game.
   */
  protected clear(): void {
    this.isPlaying = false;
    for (const text of this.gains) {
      text.movHidden.stop();
      text.visible = false;
    }
  }

  // ---- the finger ----------------------------------------------------------------------------------------------------------

  /** The ball at a point of the stage; -1 is none. */
  private ballAt(x: number, y: number): number {
    const { x: right, y: down } = this.view.lstIcon.globalToLocal(x, y);
    // Before the first deal the list may be empty, which gives -1 as well.
    return this.balls.findIndex((ball) => ball.holds(right, down));
  }

  private onTouchBegin({ stageX, stageY }: TouchEvent): void {
    // While a chain is there, another touch can't start a second one.
    if (!this.isPlaying || this.game.chain.length > 0) return;
    const place = this.ballAt(stageX, stageY);
    this.finger.set(stageX, stageY);
    // A touch that begins beside the balls starts no chain, even if the finger slides onto one
    // later.
    if (place < 0) return;
    this.game.begin(place);
    this.showChain(place);
  }

  /** A fast finger is seen only here and there: whatever lies on its way counts. */
  private onTouchMove({ stageX, stageY }: TouchEvent): void {
    const { finger } = this;
    if (!this.isPlaying || this.game.chain.length === 0) return;
    const { x, y } = finger;
    // A way of 90 is cut into ceil(90 / 36) = 3 steps of 30. At least one step is taken, so a
    // finger that hardly moved is looked at too and nothing is divided by 0.
    const steps = Math.max(1, Math.ceil(Math.hypot(stageX - x, stageY - y) / STEP));
    for (let step = 1; step <= steps; step++)
      this.reach(x + ((stageX - x) * step) / steps, y + ((stageY - y) * step) / steps);
    finger.set(stageX, stageY);
  }

  private reach(x: number, y: number): void {
    const place = this.ballAt(x, y);
    // Must be read before `moveTo`, which changes the end of the chain.
    const last = this.game.chain.at(-1)?.index ?? -1;
    if (place < 0 || place === last || !this.game.moveTo(place)) return;
    // Both ends are drawn again. When a ball joins, the former last one gets a line towards it;
    // when the finger goes back, the former last one has left the chain and loses mark and lines.
    this.showChain(place);
    this.showChain(last);
    SoundControl.playSoundE(SoundControl.sound_clientBtn);
  }

  /**
   * Brings one place in line with the chain; a place that isn't in it loses its mark and its
   * lines.
   */
  private showChain(place: number): void {
    const link = this.game.chain.find(({ index }) => index === place);
    const [ball, lines] = [this.balls[place], this.links[place]];
    if (ball) ball.isSelected = link !== undefined;
    lines?.setData(link);
  }

  private onTouchEnd(): void {
    const { game } = this;
    // `release` empties the chain, so its last ball has to be noted first.
    const last = game.chain.at(-1)?.index ?? -1;
    if (!this.isPlaying || last < 0) return;
    const gain = game.release();
    // A single ball pays nothing and brings no new deal: taking off its mark is enough.
    if (gain === 0) {
      this.showChain(last);
      return;
    }
    SoundControl.playSoundE(SoundControl.sound_mcMerge);
    this.showScore();
    this.showGain(gain);
    this.showBoard();
  }

  private get gains(): readonly UI_GameMagicBallWnd['movScore1'][] {
    const { movScore1, movScore2, movScore3 } = this.view;
    return [movScore1, movScore2, movScore3];
  }

  private showGain(gain: number): void {
    // The three texts take turns, 0, 1, 2, 0 and so on, so a quick second gain doesn't cut off the
    // first while it still fades.
    const text = this.gains[this.shown++ % this.gains.length];
    if (!text) return;
    text.visible = true;
    text.txtScore.text = `+${gain}`;
    text.movHidden.play(() => {
      text.visible = false;
    }, this);
  }
}
