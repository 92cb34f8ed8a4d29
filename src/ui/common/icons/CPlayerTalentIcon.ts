// One of the player's plans of talents.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { UI_ComPlayerTalentIcon } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';

const UNNAMED = 22077;
const LOCKED = 23076;
const FREE = 51605;
const SET = 54688;

/** Pages of `Type`; 1 to 3 are kinds of plans. */
const enum Plan {
  Locked = 0,
  Other = 4,
  Price = 5,
  Set = 6,
}

/**
 * Whatever setData stores stays in the fields, and syncView redraws from them, also once the icon
 * has been shown. A redraw of a locked plan returns it to page 0, so setUnlockCost and showFree
 * have to come after setData to stay visible.
 */
export class CPlayerTalentIcon extends UIComponent<UI_ComPlayerTalentIcon> {
  static {
    register('CPlayerTalentIcon', this);
  }

  type = 0;
  talentName = '';
  talentIndex = 0;
  isUnlocked = false;
  private onTap: ((icon: CPlayerTalentIcon) => unknown) | null = null;

  protected override regEvent(): void {
    // The field is read at the moment of the tap, so setCallBack may come later or replace the
    // callback, and a tap without one does nothing.
    this.view.onClick(() => this.onTap?.(this), this);
  }

  protected override onShowDone(): void {
    this.syncView();
  }

  setData(index: number, isUnlocked: boolean, type: number, name: string): void {
    this.talentIndex = index;
    this.isUnlocked = isUnlocked;
    this.type = type;
    this.talentName = name;
    this.syncView();
  }

  syncView(): void {
    const { type, talentName, isUnlocked } = this;
    if (!isUnlocked) {
      this.show(Plan.Locked, LOCKED);
      return;
    }
    // Types 1 to 3 are their own page numbers; anything else falls back to page 4, so 2 stays 2
    // while 0 and 7 both become 4.
    this.show(type >= 1 && type < Plan.Other ? type : Plan.Other);
    this.view.txtName.text = talentName === Global.it().getTalentBaseName() ? LMgr.TN(UNNAMED) : talentName;
  }

  private show(page: number, text?: TextKey): void {
    this.view.Type.selectedIndex = page;
    this.view.desStr_0.text = LMgr.TN(text);
  }

  /** What opening it costs. */
  setUnlockCost(itemId: number, amount: number): void {
    if (this.isUnlocked) return;
    this.show(Plan.Price);
    App.U.setCommonCostInfo(this.view.iconCost, itemId);
    this.view.txtCost.text = String(amount);
  }

  /** The player's VIP level brings it. */
  showFree(): void {
    if (!this.isUnlocked) this.show(Plan.Set, FREE);
  }

  /** A place where a plan can be chosen. */
  showSetView(): void {
    // Cleaning has to come first, since it ends on page 0 and would undo the page chosen next.
    this.clean();
    this.show(Plan.Set, SET);
  }

  clean(): void {
    this.type = this.talentIndex = 0;
    this.talentName = this.view.txtName.text = '';
    // With this set, setUnlockCost and showFree return without drawing until setData brings a
    // locked plan.
    this.isUnlocked = true;
    this.view.ShowRedDot.isOn = this.view.ShowRefreshFlag.isOn = false;
    this.show(Plan.Locked, LOCKED);
  }

  setCallBack(call: (icon: CPlayerTalentIcon) => unknown, owner: object): void {
    // The wrapper keeps `owner` as `this` of the callback.
    this.onTap = (icon) => call.call(owner, icon);
  }

  protected override onDestroyChildren(): void {
    this.onTap = null;
  }
}
