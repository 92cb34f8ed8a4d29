// The hunt itself: the player aims by drawing a finger over the glade and shoots by letting go.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { journey } from '#core/start/journey';
import { csvMgr } from '#core/tables/csvMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { noteGame } from '#data/games/cutOff';
import { now, Tween } from '#engine/index';
import { createView, type KitObject } from '#kit/index';
import { e } from '#types/events';
import { UI_HuntingBattleWnd, UI_HuntingMonster } from '#ui/bindings/UnionRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { HuntingMonsterObj } from './HuntingMonsterObj';
import { countHits, Feat, queueOf, type Shot } from './hunt';

/**
 * Runs one hunt from the start movie to the report of the score. When the movie is over, `begin`
 * draws the whole queue of animals and starts the clocks; from then on the event of each second
 * counts down and lets animals in, while the event of each frame moves them and puts those that
 * are done into a pool. Touches go from `beginAim` through `aim` and `release` to `land`, where
 * the hits are counted. Time, the last arrow or closing the window leads to `end`, and the score
 * is told again until event e33002 arrives.
 */
const RATE = 21011;
const ARROWS = 21008;
const POINTS = 21009;
const WITH_HERO = 21010;
const GAINED = 21027;
const GAINED_ARROWS = 21028;
const GAINED_BY_HERO = 21029;

/**
 * Animals playing their death still count here, until `everyFrame` takes them out of `shown`.
 */
const MOST_SHOWN = 10;
/** Where animals begin: left of the screen, in three rows or in the air. */
const START = { x: -300, spread: 250, row: 120, rows: 3, top: -300, air: -590 } as const;
/** They are gone so many widths of the screen to the right. */
const END = 1.3;
/** ms for each pixel that an arrow flies, how small it gets, and until what it hit is counted. */
const FLIGHT = 700 / 500;
/**
 * An arrow ends its flight at 0.3 of its size, so `release` has to set the scale back to 1 before
 * the next one.
 */
const FAR = 0.3;
const LANDS = 300;
/** Seconds after which the end of a hunt is told again while nobody has answered. */
const PATIENCE = 5;
/** ms; a page that slept doesn't let all animals jump. */
const LONGEST_STEP = 250;

export class HuntingBattleWnd extends UIWindow<UI_HuntingBattleWnd> {
  static {
    this.register(UI_HuntingBattleWnd, { coversMap: true, is: ['game', 'membersOnly'] });
  }

  private heroId = 0;
  private rate = 0;
  private secondsLeft = 0;
  private arrowsLeft = 0;
  private score = 0;
  private aims = false;
  /**
   * True before the hunt as well as after it: until `begin` has run nobody can aim, no second is
   * counted, and closing the window sends no score.
   */
  private isOver = true;
  /** The server has said what the hunt was worth. */
  private isCounted = false;
  /** Seconds since the end. */
  private waits = 0;
  /** Engine times of the last counted second and of the last step. */
  private second = 0;
  private step = 0;
  private queue: number[] = [];
  private shown: HuntingMonsterObj[] = [];
  /**
   * Animals that were hit or walked out wait here; `spawn` takes them before it makes new ones,
   * and `setData` gives them a fresh life.
   */
  private readonly pool: HuntingMonsterObj[] = [];

  override onInit(heroId = 0): void {
    const { view } = this;
    this.heroId = heroId;
    view.imgBg.url = 'hunting_bg1_png';
    view.comArrow.imgNormal.url = 'hunting_arrow2_png';
    view.comArrow.imgBattle.url = 'hunting_arrow1_png';
    view.comTarget.t0.play(undefined, undefined, -1);
    CGame.ui.hidePanelByName('HuntingSelectHeroWnd');
    // The hunt starts only through this callback, so nothing of its time is lost to the movie.
    view.mcTime.MovieStart.play(this.begin, this);
  }

  protected override regEvent(): void {
    const { sprMask } = this.view;
    this.listen(e.e99999, this.everySecond);
    this.listen(e.e97777, this.everyFrame);
    this.listen(e.e33002, () => (this.isCounted = true));
    this.listen(e.e21002, (window) => window === 'FightVictoryWnd' && this.hiddenSelf());
    sprMask.on('touchBegin', ({ stageX, stageY }) => this.beginAim(stageX, stageY), this);
    // Moves count only between a valid `beginAim` and the release; a finger that came down while
    // an arrow flew moves nothing.
    sprMask.on('touchMove', ({ stageX, stageY }) => this.aims && this.aim(stageX, stageY), this);
    sprMask.on('touchEnd', ({ stageX, stageY }) => this.release(stageX, stageY), this);
  }

  /** The animals walk on meanwhile. */
  override get outlivesLine(): boolean {
    // Stays true after the end of the hunt too, as the score still has to be told until e33002
    // comes.
    return !this.isCounted;
  }

  private begin(): void {
    const { view } = this;
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    // Without a hero the rate is 0, and the part of the score that depends on it shows 0.
    this.rate = hero?.getUnionHuntingRate() ?? 0;
    view.ShowHero.isOn = hero !== null;
    if (hero) {
      const card = this.own(CHeroIcon.on(view.iconHero));
      card.isShowStatue = false;
      card.setData(hero.cfgID, { picks: true });
    }
    view.txtRate.text = LMgr.Targs(RATE, CMath.getNumRoundString(this.rate));
    this.secondsLeft = Global.it().getHuntingRoundTime();
    this.arrowsLeft = Global.it().getHuntingBaseArrowNum();
    this.queue = queueOf(csvMgr.getCsvDataArray('UnionHuntingMonster') ?? []);
    // Both clocks start at the same moment; left at 0, the first second counted would take off all
    // the time since the engine began.
    this.second = this.step = now();
    this.isOver = false;
    view.IsShowGame.isOn = true;
    this.showScore();
    this.spawn();
  }

  // ---- time --------------------------------------------------------------------------------------------------------

  private everySecond(): void {
    if (this.isOver) {
      // `isOver` alone can't tell a hunt that hasn't begun from one that has ended; `IsShowGame`
      // is switched on only in `begin`.
      const isAwaited = this.view.IsShowGame.isOn && !this.isCounted;
      if (isAwaited && ++this.waits % PATIENCE === 0) this.tell();
      return;
    }
    const passed = Math.floor((now() - this.second) / 1000);
    // Moves on by whole seconds only, so the rest isn't lost: after 2700 ms two seconds are taken
    // off and the other 700 ms count the next time.
    this.second += passed * 1000;
    this.secondsLeft = Math.max(0, this.secondsLeft - passed);
    this.view.txtTime.text = this.secondsLeft;
    this.note();
    if (this.secondsLeft === 0) this.end();
    else this.spawn();
  }

  /** All walk on; who is behind is drawn first. */
  private everyFrame(): void {
    const time = now();
    // A gap of 1000 ms moves the animals by 250 ms only, whereas `everySecond` takes the full time
    // off the clock.
    const passed = Math.min(LONGEST_STEP, time - this.step);
    this.step = time;
    const end = this.view.width * END;
    // Backwards, because `splice` shifts the entries behind the removed one, and those have been
    // visited already.
    for (let i = this.shown.length - 1; i >= 0; i--) {
      const animal = this.shown[i];
      if (!animal) continue;
      animal.moveToNext(passed);
      // An animal leaves in two ways: its death movie has hidden it, or it's past 1.3 widths,
      // which is x = 1300 in a window 1000 wide.
      if (animal.isVisible && animal.view.x <= end) continue;
      animal.stopMovie();
      animal.isVisible = false;
      this.shown.splice(i, 1);
      this.pool.push(animal);
    }
  }

  private spawn(): void {
    // The queue is touched only when there is room, so with ten animals shown the next kind waits
    // for a later second and isn't skipped.
    const kind = this.shown.length < MOST_SHOWN ? this.queue.shift() : undefined;
    if (kind === undefined) return;
    const { comSpace } = this.view;
    const animal = this.pool.shift() ?? this.makeAnimal();
    if (!animal) return;
    animal.setData(kind);
    const row = 1 + Math.floor(Math.random() * START.rows);
    // The rows lie at -180, -60 and 60 from the top of `comSpace`, for example 120 * 2 - 300 =
    // -60; flying animals share the one height of -590. `setData` must come first, as it decides
    // who flies.
    const y = comSpace.y + (animal.IsFlayUnit ? START.air : START.row * row + START.top);
    animal.view.setXY(START.x + START.spread * Math.random(), y);
    this.shown.push(animal);
    this.shown.sort((a, b) => a.view.y - b.view.y);
    // All are added again after sorting, not just the new one, because the order of adding decides
    // who covers whom.
    for (const one of this.shown) comSpace.addChild(one.view);
  }

  private makeAnimal(): HuntingMonsterObj | null {
    const view = createView(UI_HuntingMonster);
    return view && this.own(HuntingMonsterObj.on(view));
  }

  // ---- aiming and shooting -------------------------------------------------------------------------------------------

  private beginAim(stageX: number, stageY: number): void {
    const { view } = this;
    // One arrow at a time: `ShowArrowObject` stays on until `land`. So `arrowsLeft` can't fall
    // below zero, as `land` checks it before another shot can begin.
    if (this.isOver || view.ShowArrowObject.isOn) return;
    this.aims = true;
    view.ShowTarget.isOn = true;
    view.comArrow.BattleModel.selectedIndex = 0;
    this.aim(stageX, stageY);
  }

  private aim(stageX: number, stageY: number): void {
    const { view } = this;
    const { x, y } = view.globalToLocal(stageX, stageY);
    const { comArrow } = view;
    centre(view.comTarget, x, y);
    const bow = middleOf(comArrow, view);
    // The 90 degrees make a bow that points straight up the zero: a finger right above it gives 90
    // - 90 = 0, one to its right 180 - 90 = 90, one to its left 0 - 90 = -90.
    comArrow.rotation = (Math.atan2(bow.y - y, bow.x - x) * 180) / Math.PI - 90;
  }

  private release(stageX: number, stageY: number): void {
    if (!this.aims) return;
    this.aims = false;
    const { view } = this;
    const { comArrow, arrowObject } = view;
    // Time ran out while the finger was down: the target goes away and no arrow is spent.
    if (this.isOver) {
      view.ShowTarget.isOn = false;
      return;
    }
    this.aim(stageX, stageY);
    comArrow.BattleModel.selectedIndex = 1;
    view.ShowArrowObject.isOn = true;
    this.arrowsLeft--;
    view.txtArrow.text = LMgr.Targs(ARROWS, this.arrowsLeft);
    const from = middleOf(comArrow, view);
    const to = view.globalToLocal(stageX, stageY);
    arrowObject.rotation = comArrow.rotation;
    arrowObject.setScale(1, 1);
    // Comes after rotation and scale, since `centre` measures the middle of the arrow as it's
    // turned and sized at that moment.
    centre(arrowObject, from.x, from.y);
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    // The time grows with the distance: 500 pixels take 700 ms, and with the wait of 300 ms the
    // hit is tested one second after the release. Animals walk on until then, so the player has to
    // aim ahead of them.
    Tween.get(arrowObject, { override: true })
      .to(
        { x: arrowObject.x + dx, y: arrowObject.y + dy, scaleX: FAR, scaleY: FAR },
        Math.ceil(Math.hypot(dx, dy) * FLIGHT),
      )
      .call(() => (view.ShowTarget.isOn = false))
      .wait(LANDS)
      .call(() => this.land(stageX, stageY));
  }

  private land(stageX: number, stageY: number): void {
    const { view } = this;
    view.ShowArrowObject.isOn = false;
    view.comArrow.BattleModel.selectedIndex = 0;
    // One arrow can hit several animals that overlap. `hitTest` also takes hit points off, so it
    // must run just once per animal and shot.
    const hits = this.shown.flatMap((animal) => animal.hitTest(stageX, stageY) ?? []);
    const shot = countHits(hits);
    this.score += shot.points;
    // Won arrows are added before the check for the end, so a last arrow that brings down a bird
    // with arrows keeps the hunt going.
    this.arrowsLeft += shot.arrows;
    if (shot.points > 0 || shot.arrows > 0) this.tellShot(shot, stageX, stageY);
    this.showScore();
    if (this.arrowsLeft <= 0) this.end();
  }

  private tellShot({ points, arrows, feat }: Shot, stageX: number, stageY: number): void {
    const { view } = this;
    const { damageInfo: info } = view;
    const hasHero = view.ShowHero.isOn;
    info.FlagType.selectedIndex = feat;
    info.ShowState.selectedIndex = feat === Feat.Arrows || !hasHero ? 1 : 2;
    info.txtInfoA.text =
      feat === Feat.Arrows ? LMgr.Targs(GAINED_ARROWS, arrows) : LMgr.Targs(GAINED, points);
    info.txtInfoB.text = LMgr.Targs(GAINED_BY_HERO, Math.floor(points * this.rate));
    const { x, y } = view.globalToLocal(stageX, stageY);
    const top = Math.max(0, y - info.height);
    // Keeps the box inside the window: 200 wide and shot at x = 20, it would start at -80 and is
    // put at 0.
    info.setXY(Math.min(Math.max(0, x - info.width / 2), view.width - info.width), top);
    info.alpha = 1;
    view.ShowInfo.isOn = true;
    Tween.get(info, { override: true })
      .to({ y: feat === Feat.Arrows ? top : top - 100 }, 1500)
      .to({ alpha: 0 }, 500)
      .call(() => (view.ShowInfo.isOn = false));
  }

  private showScore(): void {
    const { view } = this;
    view.txtTime.text = this.secondsLeft;
    view.txtArrow.text = LMgr.Targs(ARROWS, this.arrowsLeft);
    view.txtBaseScore.text = LMgr.Targs(POINTS, this.score);
    // Rounded down from the whole sum, so it can be more than the single shots told: at a rate of
    // 0.5 three shots of 5 points tell 2 each, but 15 points give 7.
    view.txtHeroScore.text = LMgr.Targs(WITH_HERO, Math.floor(this.score * this.rate));
  }

  /** Once for each hunt; nobody aims any more. */
  private end(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.tell();
  }

  private note(): void {
    if (this.score > 0) noteGame('C2S_HuntingEnd', { Point: this.score });
  }

  private tell(): void {
    this.note();
    // While `journey.isAway` holds, the score is only noted; the repeats in `everySecond` try
    // again later.
    if (!journey.isAway) UnionMgr.it().sendHuntingEnd(this.score);
  }

  protected override onDestroyChildren(): void {
    const { arrowObject, damageInfo, comTarget } = this.view;
    // Who goes early has what he has shot so far.
    this.end();
    comTarget.t0.stop();
    // Otherwise the callbacks of a flying arrow or a fading box would still run on a window that
    // is gone.
    for (const moving of [arrowObject, damageInfo]) Tween.removeAll(moving);
  }
}

/**
 * Goes through global coordinates, so it holds for parts that are turned, scaled or nested deeper
 * in the view.
 */
function middleOf(part: KitObject, view: KitObject): { x: number; y: number } {
  const { x, y } = part.localToGlobal(part.width / 2, part.height / 2);
  return view.globalToLocal(x, y);
}

/** Puts its middle there, wherever it turns around. */
function centre(part: KitObject, x: number, y: number): void {
  const parent = part.parent;
  if (!parent) return;
  const middle = middleOf(part, parent);
  // Shifts by what the middle is off: at x = 30 with its middle at 50, a part wanted at 200 moves
  // to 180.
  part.setXY(part.x + x - middle.x, part.y + y - middle.y);
}
