// The road of a chapter: thirty checkpoints, and the army that walks from one to the next.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CArrow } from '#core/movie/CArrow';
import { register } from '#core/registry';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { Tween } from '#engine/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type { UI_CheckPointBtn, UI_CheckPointCell } from '#ui/bindings/ExpeditionRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { UIComponent } from '#ui/framework/UIComponent';

const GROUND = 'expeditionMaxBg_2_jpg';
const STOPS = 30;
const FRICTION = 0.3;
const ARMY = 30005;
/** ms for each pixel of the way. */
const PACE = 5;
/** Where buttons stand on the ground, as a share of their height. */
const FOOT = 0.85;
/** The army's feet stand so far down in its picture. */
const GROUND_LINE = 0.7;
/** Pixels in view before the place that counts. */
const BEFORE = 200;
const DOWN = 50;

/** Pages of a checkpoint. */
const enum State {
  Locked = 0,
  Taken = 1,
  Next = 2,
  LastTaken = 3,
}

/**
 * With 5 as the current stop, 6 is locked, 5 is next, 4 is the last taken and 3 is simply taken.
 */
const stateOf = (stop: number, current: number): State => {
  if (stop > current) return State.Locked;
  if (stop === current) return State.Next;
  return stop === current - 1 ? State.LastTaken : State.Taken;
};

class CheckPointBtn extends Tappable<UI_CheckPointBtn> {
  setState(state: State): void {
    this.view.curState.selectedIndex = state;
  }

  setName(name: string): void {
    this.view.title = name;
  }
}

/**
 * Each redraw reads the current position from the store, moves the army and then paints the
 * buttons. The position seen last time is remembered, and the difference decides whether the army
 * walks or just stands. Stops count from 1 throughout, while `stops` is an array from 0.
 */
export class CheckPointCell extends UIComponent<UI_CheckPointCell> {
  static {
    register('CheckPointCell', this);
  }

  /** The first checkpoint first. */
  private stops!: CheckPointBtn[];
  private army!: ComAnimotionAndImgCell;
  private chapter = 0;
  /** Where the player fought when the road was last drawn. */
  private last: { chapter: number; stop: number } | null = null;

  override onInit(): void {
    const { view } = this;
    if (view.scrollPane) view.scrollPane.decelerationRate = FRICTION;
    view.loadBg.url = GROUND;
    this.stops = Array.from({ length: STOPS }, (_, i) => {
      // The view numbers its buttons from the far end: stop 1 is btn_29 and stop 30 is btn_0.
      const button = this.own(CheckPointBtn.on(view[`btn_${STOPS - 1 - i}` as 'btn_0']));
      // The chapter is read at the tap, not when the button is made, so it follows a later
      // `setCurChapterId`.
      button.setCB(() => CGame.ui.showPanel('ChallengeCheckPointWnd', this.chapter, i + 1), this);
      return button;
    });
    this.army = this.own(ComAnimotionAndImgCell.on(view.comAnimotionAndImgCell));
  }

  getCurChapterId(): number {
    return this.chapter;
  }

  setCurChapterId(chapter: number): void {
    this.chapter = chapter;
    this.upData();
  }

  upData(): void {
    const { curFightChapterId, curFightCheckPointId: stop, isMax } = ExpeditionData.it().getCurFightData();
    this.placeArmy(curFightChapterId, stop, isMax);
    for (const [i, button] of this.stops.entries()) {
      button.setState(stateOf(i + 1, stop));
      button.setName(i + 1 === stop ? `${curFightChapterId}-${stop}` : '');
    }
  }

  // ---- the army ----------------------------------------------------------------------------------------------------

  private placeArmy(chapter: number, stop: number, isMax: boolean): void {
    // On the first draw the last position equals the present one, so opening the road never starts
    // a walk.
    const last = this.last ?? { chapter, stop };
    this.last = { chapter, stop };
    // Must happen before the army is placed again: a walk still running would go on moving the
    // figure and finally make it stand at its old goal.
    Tween.removeAll(this.view.comAnimotionAndImgCell);
    // The army waits one stop behind the one being fought for, so both ends of a walk need a stop
    // before them. Going from 4 to 5 it walks from 3 to 4. Going from 1 to 2 there is no walk, as
    // it was hidden before and first appears at 1.
    const hasAdvanced = last.chapter === chapter && stop > 2 && last.stop > 1 && last.stop !== stop;
    if (hasAdvanced) {
      this.walk(last.stop - 1, stop - 1);
      this.lookAt(last.stop - 1, stop - 1, stop);
      return;
    }
    // At the first stop nothing has been taken yet, so there is no place for the army to stand.
    this.army.isVisible = stop !== 1;
    // At the very end it stands on the last one.
    const rest = isMax ? stop : Math.max(1, stop - 1);
    if (stop === 1) this.lookAt(1);
    else {
      this.stand(rest);
      this.lookAt(rest, stop);
    }
  }

  /**
   * Gives the upper left corner of the figure that centres it on the button and sets its feet on
   * the button's foot. For a button at x 100, 40 wide, and a figure 200 wide, x is 100 + 20 - 100
   * = 20.
   */
  private footOf(stop: number): { x: number; y: number } {
    const { x, y, width, height } = this.buttonOf(stop);
    const { width: wide, height: high } = this.view.comAnimotionAndImgCell;
    return { x: x + width / 2 - wide / 2, y: y + height * FOOT - high * GROUND_LINE };
  }

  /**
   * Expects a stop from 1 to 30. As an arrow function it keeps `this` when `lookAt` passes it
   * straight to `map`.
   */
  private buttonOf = (stop: number): UI_CheckPointBtn => (this.stops[stop - 1] as CheckPointBtn).view;

  private stand(stop: number): void {
    const { x, y } = this.footOf(stop);
    this.view.comAnimotionAndImgCell.setXY(x, y);
    this.army.setData_2(CMovieUnitType.ARMY, ARMY, CMovieActionType.STAND, CArrow.BOTTOM_RIGHT);
  }

  private walk(from: number, to: number): void {
    const [start, end] = [this.footOf(from), this.footOf(to)];
    const figure = this.view.comAnimotionAndImgCell;
    figure.setXY(start.x, start.y);
    this.army.isVisible = true;
    const arrow = CArrow.getArrowByPos(start.x, start.y, end.x, end.y);
    this.army.setData_2(CMovieUnitType.ARMY, ARMY, CMovieActionType.RUN, arrow);
    // The time grows with the distance: 300 pixels across and 400 down make a way of 500, which
    // takes 2500 ms. On arrival `stand` replaces the running picture with the resting one.
    const way = Math.hypot(end.x - start.x, end.y - start.y);
    Tween.get(figure)
      .to(end, way * PACE)
      .call(() => this.stand(to), this);
  }

  /** Brings the first of these to the side where the road begins. */
  private lookAt(...stops: number[]): void {
    const { scrollPane, width } = this.view;
    const buttons = stops.map(this.buttonOf);
    // From right to left, the rightmost edge counts: at 1500 in a view 800 wide it scrolls to 1500
    // + 200 - 800 = 900. Otherwise the leftmost edge counts: at 600 it scrolls to 400.
    const x = App.isRTFModel
      ? Math.max(...buttons.map((button) => button.x + button.width)) + BEFORE - width
      : Math.min(...buttons.map((button) => button.x)) - BEFORE;
    // Stops close to the start would give a negative position, which becomes 0. The vertical
    // position is the same for every stop.
    scrollPane?.setPos(Math.max(0, x), DOWN);
  }

  protected override onDestroyChildren(): void {
    // Without this a walk under way could go on moving the figure and call `stand` after the cell
    // is destroyed.
    Tween.removeAll(this.view.comAnimotionAndImgCell);
  }
}
