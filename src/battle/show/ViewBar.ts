// The flag over a squad: its kind, its side, and how much of its health is left.
import { CMath } from '#core/runtime/CMath';
import { createView } from '#kit/index';
import { ArmType } from '#protocol/records/battle';
import { UI_ArmyFlag } from '#ui/bindings/FightPVERes';
import { Side } from '../field/FormationDefine';
import type { FormationView } from '../field/FormationView';
import type { Flag } from './standApart';

const LIFT = 60;
/** The enemy's plate hangs on the other side, and higher. */
const ENEMY = { x: 102, y: -30 };
/** Below this share the flag warns. */
const LOW = 0.2;
const FADE = 300;

const PAGES: Readonly<Record<Side, Readonly<Record<number, number>>>> = {
  [Side.Down]: { [ArmType.Infantry]: 1, [ArmType.Cavalry]: 2, [ArmType.Long]: 3 },
  [Side.Up]: { [ArmType.Infantry]: 4, [ArmType.Cavalry]: 5, [ArmType.Long]: 6 },
};

export class ViewBar implements Flag {
  /**
   * May be missing; the methods then still keep the place and the time of fading, but draw
   * nothing.
   */
  readonly view = createView(UI_ArmyFlag);
  x = 0;
  y = 0;
  /**
   * How far the flag is raised above its usual height to stand clear of others; hang() subtracts
   * it, as y grows downwards.
   */
  lift = 0;
  private readonly fullWidth: number;
  private fading = 0;

  constructor(readonly squad: FormationView) {
    const { view } = this;
    // Must be read before show() narrows the bar, as every later width is a share of it.
    this.fullWidth = view?.hBar.width ?? 0;
    if (!view) return;
    view.touchable = false;
    view.ArmyType.selectedIndex = PAGES[squad.side][squad.troop.kind] ?? 0;
    this.show();
    this.follow();
    this.hang();
  }

  show(): void {
    const { view, squad } = this;
    if (!view) return;
    // 300 of 1200 give 0.25, a quarter of the full width. A squad whose maxHp is 0 counts as empty
    // instead of dividing by zero.
    const share = squad.maxHp > 0 ? squad.curHp / squad.maxHp : 0;
    view.bloodValue.text = CMath.numToString(Math.floor(squad.curHp));
    for (const bar of [view.hBar, view.vBar]) bar.width = Math.round(this.fullWidth * share);
    // The warning is for the living only, and isn't started again while it plays.
    if (share > 0 && share <= LOW && !view.movLight.playing) view.movLight.play();
  }

  follow(): void {
    const { hero, side } = this.squad;
    const { x, y } = side === Side.Up ? ENEMY : { x: 0, y: 0 };
    // The place of the plate, which for an enemy is beside the leader; hang() sets the view by the
    // leader himself.
    this.x = hero.x + x;
    this.y = hero.y + y;
  }

  hang(): void {
    const { view, squad } = this;
    if (!view) return;
    view.x = Math.round(squad.hero.x - view.width / 2);
    view.y = Math.round(squad.hero.y - LIFT - view.height - this.lift);
  }

  /** False when nothing is left to see. */
  fade(ms: number): boolean {
    this.fading += ms;
    // Half seen after 150 ms. A long last frame would bring it below 0 without the limit.
    if (this.view) this.view.alpha = Math.max(0, 1 - this.fading / FADE);
    return this.fading < FADE;
  }

  clearUp(): void {
    this.view?.removeFromParent();
    this.view?.dispose();
  }
}
