// What refining takes and gives: rough stones to choose an amount of, the stones that may come out, and the supply.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { e } from '#types/events';
import type { UI_EquipRoughStoneIcon, UI_EquipStoneRecIcon, UI_ItemCountCom } from '#ui/bindings/EquipRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { HeldButton } from './HeldButton';

const MAY_COME = 21481;
const [INK, RED] = [0x5b3a22, 0xa32a19] as const;

/**
 * The number lives in `count`, always between 0 and the configured maximum as far as the two
 * buttons change it. Writing `useCount` only redraws; `step` alone also dispatches e37005 with
 * this icon's index, so an owner can set the number without causing that event.
 */
export class EquipRoughStoneIcon extends UIComponent<UI_EquipRoughStoneIcon> {
  static {
    register('EquipRoughStoneIcon', this);
  }

  itemCfgID = 0;
  private index = 0;
  private count = 0;
  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.own(new HeldButton(this.view.btnAdd, () => this.step(1)));
    this.own(new HeldButton(this.view.btnDel, () => this.step(-1)));
  }

  setData(index: number, itemId: number): void {
    this.index = index;
    this.itemCfgID = itemId;
    this.icon.setConfigData(itemId, 1);
    this.view.txtName.text = getItemName(itemId);
    // Comes last because the redraw it causes compares the stock of `itemCfgID` with the number,
    // so the new id must already be stored.
    this.useCount = 0;
  }

  get useCount(): number {
    return this.count;
  }

  set useCount(count: number) {
    this.count = count;
    this.syncCount();
  }

  syncCount(): void {
    const { btnAdd, btnDel, txtCount } = this.view;
    btnAdd.grayed = this.count >= Global.it().getEquipRoughStoneMaxUse();
    btnDel.grayed = this.count <= 0;
    txtCount.text = String(this.count);
    // The stock colours the number but does not limit it: with 3 in stock, 4 can still be chosen
    // and is shown in red.
    txtCount.color = getTotalAmount(this.itemCfgID) >= this.count ? INK : RED;
  }

  private step(by: 1 | -1): void {
    const count = this.count + by;
    // The grey look set in `syncCount` is separate from this check, which keeps the range. At a
    // maximum of 10, a step from 10 gives 11 and ends here, without redraw or event.
    if (count < 0 || count > Global.it().getEquipRoughStoneMaxUse()) return;
    this.useCount = count;
    CGame.dispatchEvent(e.e37005, this.index);
  }
}

export class EquipStoneRectangleIcon extends UIComponent<UI_EquipStoneRecIcon> {
  static {
    register('EquipStoneRectangleIcon', this);
  }

  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.captions({ txtTitle: MAY_COME });
  }

  set itemCfgID(itemId: number) {
    this.icon.setConfigData(itemId, 1);
    this.view.txtTitle.text = getItemName(itemId) || LMgr.TN(MAY_COME);
  }

  /** A share of 1. */
  set percent(chance: number) {
    // 0.125 is handed on as 12.5; zero and anything below it show dashes instead of a percentage.
    this.view.txtPercent.text = chance > 0 ? `${CMath.numToString(100 * chance, 2)}%` : '--';
  }
}

/** The same in the colour of the stone's quality. */
export class EquipStoneRecIcon extends EquipStoneRectangleIcon {
  static {
    register('EquipStoneRecIcon', this);
  }

  /**
   * The inherited setter fills the icon and a plain title first; the title is then replaced, so
   * this order matters.
   */
  override set itemCfgID(itemId: number) {
    super.itemCfgID = itemId;
    this.view.txtTitle.text = getItemName(itemId, true);
  }
}

export class EquipItemCountObject extends UIComponent<UI_ItemCountCom> {
  static {
    register('EquipItemCountObject', this);
  }

  private itemId = 0;

  setData(itemId: number): void {
    this.itemId = itemId;
    this.view.imgLoader.url = itemInfo(itemId)?.row.Icon ?? '';
    this.setUseCount(0);
  }

  /** What stays when so many are used. */
  setUseCount(count: number): void {
    // With 3 in stock and 5 used it shows 0, not a negative number.
    this.view.title.text = CMath.numToString(Math.max(0, getTotalAmount(this.itemId) - count));
  }
}
