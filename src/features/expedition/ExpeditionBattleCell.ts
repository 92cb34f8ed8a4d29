// The camp's endless little fight: troops run on the spot, enemies come, fall and drift away. It only moves what is there.
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import { register } from '#core/registry';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { csvMgr } from '#core/tables/csvMgr';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { now } from '#engine/index';
import { ArmType } from '#protocol/index';
import { e } from '#types/events';
import { CMovieUnitType } from '#types/guide';
import type { UI_ExpeditionBattleCell } from '#ui/bindings/ExpeditionRes';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { UIComponent } from '#ui/framework/UIComponent';
import { type Fighter, Line, roll } from './skirmish';

/**
 * Plays a small skirmish on three lines above three moving grounds. Figures are built in onInit
 * and handed to one Line each; setArmData gives them their looks and has to run before anything
 * moves, since update does nothing until isReady is set. From then on update turns the time passed
 * into whole steps, and advance makes one step for the grounds and the lines, sending enemies
 * again when no line is busy. Directions and positions follow side, which mirrors the scene.
 */
const GROUNDS = ['expeditonFBg_1_png', 'expeditonFBg_2_png', 'expeditonFBg_3_png'];

/** ms from one update to the next, and how many are made up for after a pause. */
const UPDATE = 1000 / 60;
const MOST_UPDATES = 4;

/** Soldiers whom everybody can train. */
const COMMON = 1;
const KINDS = [ArmType.Infantry, ArmType.Cavalry, ArmType.Long] as const;

/**
 * Lets a Line move an icon cell as a Fighter. Position and width are read from the cell's view and
 * x is written to it, so there is no second copy that could differ.
 */
class Soldier implements Fighter {
  resId = 0;

  constructor(
    private readonly figure: ComAnimotionAndImgCell,
    private readonly facing: number,
  ) {}

  /**
   * A resId given here holds for this call only and isn't stored. With 0 nothing is drawn, and the
   * figure keeps what it had.
   */
  play(action: string, resId = this.resId): void {
    if (resId > 0) this.figure.setData_2(CMovieUnitType.ARMY, resId, action, this.facing);
  }

  show(isShown: boolean): void {
    this.figure.isVisible = isShown;
  }

  get width(): number {
    return this.figure.view.width;
  }

  get x(): number {
    return this.figure.view.x;
  }

  set x(x: number) {
    this.figure.view.x = x;
  }
}

export class ExpeditionBattleCell extends UIComponent<UI_ExpeditionBattleCell> {
  static {
    register('ExpeditionBattleCell', this);
  }

  private lines!: Line[];
  private grounds!: UI_ExpeditionBattleCell['loadBg_0'][];
  /**
   * 1 when the own soldiers face right, -1 when they face left.
   */
  private readonly side = App.isRTFModel ? -1 : 1;
  private isReady = false;
  private drawnAt = now();
  /** Updates that are still to be made, with a part of the next. */
  private due = 0;

  override onInit(): void {
    const { view, side } = this;
    const [forward, back] = side > 0 ? [CArrow.RIGHT, CArrow.LEFT] : [CArrow.LEFT, CArrow.RIGHT];
    this.grounds = [view.loadBg_0, view.loadBg_1, view.loadBg_2];
    // The grounds stand side by side. For side -1, with a view 600 wide and grounds of 500, they
    // start at -900, -400 and 100, so that the last one ends exactly at the right edge.
    for (const [i, ground] of this.grounds.entries()) {
      ground.url = GROUNDS[i] ?? '';
      // From the right the last one comes first.
      ground.x = side > 0 ? i * ground.width : (i - 2) * ground.width + view.width - ground.width;
    }
    this.lines = ([0, 1, 2] as const).map((line) => {
      // Only this one faces forward; the enemy and the blow that hits him both face back.
      const own = new Soldier(this.figure(view[`leftAnimotion_${line}`], true), forward);
      const enemy = new Soldier(this.figure(view[`rightAnimotion_${line}`], true), back);
      const blow = new Soldier(this.figure(view[`rightHitAnimotion_${line}`]), back);
      return new Line(own, enemy, blow, side, view.width);
    });
    this.listen(e.e97777, this.update);
  }

  private figure(
    view: UI_ExpeditionBattleCell['leftAnimotion_0'],
    hasShadow = false,
  ): ComAnimotionAndImgCell {
    const figure = this.own(ComAnimotionAndImgCell.on(view));
    if (hasShadow) figure.setBg();
    return figure;
  }

  /**
   * Army i of the checkpoint being fought meets the player's best soldiers of the kind at the same
   * index. A missing checkpoint, army or row ends in look 0, which Soldier.play doesn't draw.
   */
  setArmData(): void {
    const { curFightChapterId, curFightCheckPointId } = ExpeditionData.it().getCurFightData();
    const next = ExpeditionData.it().getCheckPointData(curFightChapterId)?.cfgData[curFightCheckPointId];
    for (const [i, line] of this.lines.entries()) {
      const [enemy = 0] = next?.sortArms[i] ?? [];
      const looks = enemy > 0 ? csvMgr.getDataById('Arms', enemy)?.MapResId : 0;
      line.set(bestOf(KINDS[i] ?? ArmType.Infantry), looks ?? 0);
      line.isMoving = Math.random() < 0.5;
    }
    this.isReady = true;
  }

  /** As often as time has passed, so that it runs no faster on quick screens. */
  private update(): void {
    const time = now();
    const passed = time - this.drawnAt;
    // Moved on even when the cell is hidden or not ready, so that this time isn't owed once it is
    // shown.
    this.drawnAt = time;
    if (!this.isReady || !this.isVisible) return;
    // A step is 1000 / 60 ms, so 25 ms add 1.5: one step is made and 0.5 is kept for the next
    // call. After 500 ms 30 steps would be due, but only 4 are made.
    this.due = Math.min(MOST_UPDATES, this.due + passed / UPDATE);
    for (; this.due >= 1; this.due--) this.advance();
  }

  private advance(): void {
    roll(this.grounds, this.side, this.view.width);
    let isBusy = false;
    // Goes through all the lines even after a busy one is found, because each needs its update in
    // this step.
    for (const line of this.lines) if (line.update()) isBusy = true;
    if (!isBusy) this.sendEnemies();
  }

  private sendEnemies(): void {
    let isAnybodyComing = false;
    for (const line of this.lines) {
      line.isMoving = Math.random() < 0.5;
      // The roll stands on a line of its own: ||= skips its right side once it is true, and the
      // later lines would then not be rolled.
      isAnybodyComing ||= line.isMoving;
    }
    const late = isAnybodyComing ? undefined : this.lines[CommonUtils.it().getRandomNum(1, 3)];
    if (late) late.isMoving = true;
  }

  /**
   * The figures are owned through own, the grounds are not, so their images are let go here.
   */
  protected override onDestroyChildren(): void {
    for (const ground of this.grounds) ground.url = '';
  }
}

/** The look of the best soldiers of a kind that the player's research knows. */
function bestOf(kind: ArmType): number {
  const research = App.C.getArmyMaxGroupLev(kind);
  // Without research, or without its row, level 1 is taken, so that a player who has researched
  // nothing still gets the look of the first soldiers.
  const level = research > 0 ? (csvMgr.getDataById('College', research)?.Level ?? 1) : 1;
  const row = csvMgr.getDataBy('Arms', { Type: kind, SType: COMMON, Level: level });
  return row?.MapResId ?? 0;
}
