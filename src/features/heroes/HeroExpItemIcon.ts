// An item that gives experience: a tap uses one, holding uses more and more quickly. Its owner sends the request.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { itemInfo } from '#data/items/itemInfo';
import { dragStarted } from '#kit/index';
import type { ExpItemType } from '#types/cdef/items';
import { e } from '#types/events';
import type { UI_HeroExpItem } from '#ui/bindings/HeroRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** Ticks of 30 ms until a finger that rests begins to use items, and from one to the next. */
const FIRST = 10;
const SLOWEST = 11;
const FASTEST = 3;

export class HeroExpItemIcon extends UIComponent<UI_HeroExpItem> {
  static {
    register('HeroExpItemIcon', this);
  }

  private index = 0;
  private itemId = 0;
  private kind: ExpItemType = 1;
  private label = '';
  private count = 0;
  /** Ticks until the next use while a finger rests on it. */
  private left = 0;
  private pause = SLOWEST;
  private isHeld = false;
  /** Its owner has refused or asked: the finger that still rests here means no more. */
  private isRefused = false;

  protected override regEvent(): void {
    const { view } = this;
    view.on('touchBegin', this.begin, this);
    view.on('releaseOutside', this.stopAutoUse, this);
    view.on('removed', this.stopAutoUse, this);
    view.onClick(this.tapped, this);
    dragStarted.add(this.stopAutoUse, this);
  }

  setData(index: number, itemId: number, kind: ExpItemType): void {
    this.index = index;
    this.itemId = itemId;
    this.kind = kind;
    this.draw();
  }

  setName(name: string): void {
    this.label = name;
    this.draw();
  }

  setAmount(count: number): void {
    const { txtNum, ActModel } = this.view;
    this.count = count;
    txtNum.text = CMath.numToString(count);
    ActModel.selectedIndex = count > 0 ? 0 : 1;
  }

  private draw(): void {
    const item = itemInfo(this.itemId);
    if (!item) return;
    const { imgLoader, bgQuality, txtExp } = this.view;
    imgLoader.url = item.row.Icon;
    bgQuality.Quality.selectedIndex = item.quality;
    txtExp.text = this.label || LMgr.TC(item.row.Name);
    this.setAmount(App.U.getTotalAmount(this.itemId));
  }

  // ---- touches -------------------------------------------------------------------------------------------------------

  private begin(): void {
    if (!this.isHeld) CGame.event.on(e.e97777, this.tick, this);
    this.isHeld = true;
    this.isRefused = false;
    this.left = FIRST;
    this.pause = SLOWEST;
  }

  stopAutoUse(): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    CGame.event.off(e.e97777, this.tick, this);
    if (this.view && !this.view.disposed) this.draw();
  }

  refuse(): void {
    this.isRefused = true;
    this.stopAutoUse();
  }

  private tick(): void {
    if (--this.left > 0) return;
    this.left = this.pause;
    this.pause = Math.max(FASTEST, this.pause - 1);
    this.use();
  }

  private use(): void {
    if (this.count <= 0) return;
    this.setAmount(this.count - 1);
    CGame.dispatchEvent(e.e31010, this.index, 1, this.kind);
  }

  private tapped(): void {
    const { count, isRefused } = this;
    this.stopAutoUse();
    if (isRefused) return;
    if (count > 0) CGame.dispatchEvent(e.e31010, this.index, 1, this.kind);
    else CGame.ui.showPanel('CommonAccessPanel', this.itemId, 0);
  }

  protected override onDestroyChildren(): void {
    dragStarted.remove(this.stopAutoUse, this);
    this.stopAutoUse();
  }
}
