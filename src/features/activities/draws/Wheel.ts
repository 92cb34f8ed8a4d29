// The ring of prizes, and the light that runs around it until it rests on what was won.
import type { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { TimerManager } from '#core/runtime/TimerManager';
import type { ItemPair } from '#protocol/index';
import type { UI_BigWheelItemCell, UI_BigWheelItemGroupCell } from '#ui/bindings/BigWheelRes';
import { numbered } from '#ui/common/controls/numbered';
import { lightUp } from '#ui/common/effects/lightUp';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { LightRun } from './LightRun';
import { wayTo } from './turning';

const LIGHT = 'zhuanpan';
/**
 * As a position this matches no slot, so light(NOWHERE) puts every slot out.
 */
const NOWHERE = -1;
/** ms for which the prize shines before it's handed over. */
const SHINES = 500;

class BigWheelItemCell extends UIComponent<UI_BigWheelItemCell> {
  static {
    register('BigWheelItemCell', this);
  }

  private icon!: CItemIcon;
  private light: Armature | null = null;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemCell));
    this.icon.isShowNum = true;
    this.view.loadIcon.url = 'bigWheelName_3_png';
  }

  show([item, amount]: ItemPair): void {
    this.icon.setConfigData(item, amount);
  }

  set isLit(isLit: boolean) {
    this.view.isChoose.isOn = isLit;
  }

  /** The light is there only while it's seen. */
  set shines(shines: boolean) {
    this.view.showArmture.isOn = shines;
    if (!shines) {
      this.light?.destroy();
      this.light = null;
    } else this.light ??= lightUp(this.view.loadAnimature, LIGHT);
  }

  protected override onDestroyChildren(): void {
    this.shines = false;
  }
}

/**
 * turnTo starts the light, lead moves it from slot to slot, and rest lets the prize shine for a
 * while before stop calls the owner back. The position outlives a turn, so the next one sets out
 * from where the last came to rest.
 */
export class Wheel extends UIComponent<UI_BigWheelItemGroupCell> {
  static {
    register('BigWheelItemGroupCell', this);
  }

  private slots: readonly BigWheelItemCell[] = [];
  private at = NOWHERE;
  private readonly run = new LightRun(
    (slot) => this.lead(slot),
    () => this.rest(),
  );
  private onStop: (() => void) | null = null;

  override onInit(): void {
    // Counted from 0, so the number in a view's name is also its index here and the slot number
    // turnTo expects.
    const views = numbered<UI_BigWheelItemCell>(this.view, 'item_', 0);
    this.slots = views.map((view) => this.own(BigWheelItemCell.on(view)));
    for (const [i, view] of views.entries()) view.itemBg.isOn = i === 0;
  }

  get isTurning(): boolean {
    // Stays true while the prize shines, too: the turn is over only when stop has cleared the
    // callback.
    return this.onStop !== null;
  }

  /** Another wheel: the light goes out. */
  show(prizes: readonly { gifts?: readonly ItemPair[] }[]): void {
    for (const [i, slot] of this.slots.entries()) {
      // Only the first gift of a prize is shown. A slot without one keeps its former icon.
      const [gift] = prizes[i]?.gifts ?? [];
      if (gift) slot.show(gift);
      slot.shines = false;
    }
    this.light(NOWHERE);
  }

  turnTo(slot: number, onStop: () => void): void {
    this.onStop = onStop;
    this.run.start(wayTo(slot, this.at));
  }

  private lead(slot: number): void {
    // Also puts out the prize of the turn before, which goes on shining until the light sets out
    // again.
    for (const other of this.slots) other.shines = false;
    this.light(slot);
  }

  private rest(): void {
    const prize = this.slots[this.at];
    // Assigning runs the two setters: the running light goes off and the shining one is created.
    if (prize) Object.assign(prize, { isLit: false, shines: true });
    TimerManager.it().doTimer(SHINES, 1, this.stop, this);
  }

  private light(at: number): void {
    this.at = at;
    for (const [i, slot] of this.slots.entries()) slot.isLit = i === at;
  }

  /** Also before it has come to rest. */
  stop(): void {
    const { onStop } = this;
    this.run.stop();
    TimerManager.it().removeAll(this);
    // Cleared before the call, so the callback runs once per turn, already sees isTurning as
    // false, and may start the next turn itself.
    this.onStop = null;
    onStop?.();
  }

  protected override onDestroyChildren(): void {
    // An owner still waiting for the turn hears of its end even when the wheel is destroyed in the
    // middle.
    this.stop();
  }
}
