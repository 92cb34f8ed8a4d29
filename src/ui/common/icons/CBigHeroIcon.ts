// A place for a hero, with a button that empties it.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { UI_ComBigHeroIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { CHeroItemIcon } from './CHeroItemIcon';

/**
 * Shows one hero in a numbered place, or a prompt to choose one, and reports taps. setData stores
 * the id and place and picks the page, and the click handlers from regEvent read those fields when
 * a tap comes, so they pass on the latest values. The two callbacks may be set in any order, and a
 * tap with none set does nothing.
 */
const CHOOSE = 20813;

type Call = ((place: number, heroId: number) => unknown) | null;

export class CBigHeroIcon extends UIComponent<UI_ComBigHeroIcon> {
  static {
    register('CBigHeroIcon', this);
  }

  private hero!: CHeroItemIcon;
  private heroId = 0;
  private place = 0;
  private onTap: Call = null;
  private onDelete: Call = null;

  override onInit(showsName = true): void {
    this.hero = this.own(CHeroItemIcon.on(this.view.heroIcon));
    this.hero.isShowName = showsName;
    this.view.desStr.text = LMgr.TN(CHOOSE);
    this.setData(0);
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnDel.keepClicks = true;
    view.btnDel.onClick(() => this.onDelete?.(this.place, this.heroId), this);
    view.onClick(() => this.onTap?.(this.place, this.heroId), this);
  }

  setData(heroId: number, place = 0): void {
    this.heroId = Number(heroId);
    this.place = place;
    // An id without a row in the Hero table counts as empty too, but heroId keeps it, so
    // getHeroCfgID and the callbacks still give it out.
    const isTaken = this.heroId > 0 && csvMgr.getDataById('Hero', this.heroId) !== null;
    this.view.EditModel.selectedIndex = isTaken ? 0 : 1;
    if (isTaken) this.hero.setData(this.heroId);
  }

  getHeroCfgID(): number {
    return this.heroId;
  }

  setCallBack(call: NonNullable<Call>, owner: object): void {
    // The owner is bound here because the click handler calls onTap without one.
    this.onTap = (place, hero) => call.call(owner, place, hero);
  }

  setDeleteCallBack(call: NonNullable<Call>, owner: object): void {
    this.onDelete = (place, hero) => call.call(owner, place, hero);
  }

  protected override onDestroyChildren(): void {
    this.onTap = this.onDelete = null;
  }
}
