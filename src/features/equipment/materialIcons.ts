// What a piece is made of: its mould, two materials, and up to three stones.

import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { EquipData } from '#data/equipment/EquipData';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem, getItemName } from '#data/items/names';
import { e } from '#types/events';
import type {
  UI_EquipMateralIcon,
  UI_EquipStoneCircleIcon,
  UI_EquipStoneDesLine,
} from '#ui/bindings/EquipRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const ENOUGH = 21503;
const MISSING = 21504;
/** Page of `Type` with something in it. */
const FILLED = 2;

export class EquipMateralIcon extends UIComponent<UI_EquipMateralIcon> {
  static {
    register('EquipMateralIcon', this);
  }

  private icon!: CItemIcon;
  private emptyPage = 0;
  private bagId = '';
  private itemId = 0;
  private needed = 0;
  private info = '';
  private onTap: () => unknown = () => {};

  override onInit(): void {
    this.emptyPage = this.view.Type.selectedIndex;
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.icon.isShowDefaultTip = false;
    this.icon.setCB(() => this.onTap(), this);
    this.draw();
  }

  protected override regEvent(): void {
    this.view.btnDel.onClick(() => CGame.dispatchEvent(e.e37006), this);
  }

  setData(itemId: number, needed = 0): void {
    this.itemId = itemId;
    this.needed = needed;
    this.draw();
  }

  /** An entry of the bag, which can be taken away again. */
  get itemID(): string {
    return this.bagId;
  }

  set itemID(id: string) {
    this.bagId = id;
    this.itemId = App.B.getDataByID(id)?.itemCfgID ?? 0;
    this.draw();
  }

  get itemCfgID(): number {
    return this.itemId;
  }

  clearData(): void {
    this.bagId = '';
    this.itemId = 0;
    this.needed = 0;
    this.info = '';
    this.draw();
  }

  setInfo(text: string): void {
    this.info = text;
    this.draw();
  }

  setClickFunc(call: () => unknown, owner: object): void {
    this.onTap = () => call.call(owner);
  }

  private draw(): void {
    const { view, itemId } = this;
    view.ShowDelete.isOn = this.bagId !== '';
    view.Type.selectedIndex = itemId > 0 ? FILLED : this.emptyPage;
    view.txtName.text = itemId > 0 ? getItemName(itemId) : '';
    view.txtCount.text = this.info || this.supply();
    if (itemId > 0) this.icon.setConfigData(itemId, 1);
  }

  private supply(): string {
    if (this.itemId === 0) return '';
    return LMgr.TN(getTotalAmount(this.itemId) >= this.needed ? ENOUGH : MISSING);
  }
}

/** Pages of `Model`. */
const enum Socket {
  Locked = 0,
  Empty = 1,
  Filled = 2,
}

export class EquipStoneCircleIcon extends UIComponent<UI_EquipStoneCircleIcon> {
  static {
    register('EquipStoneCircleIcon', this);
  }

  itemCfgID = 0;
  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.syncView();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnDel.onClick(() => CGame.dispatchEvent(e.e37008, this.viewIndex), this);
    view.onClick(() => CGame.dispatchEvent(e.e37007, this.viewIndex, this.itemCfgID), this);
  }

  get viewIndex(): number {
    return this.view.ViewIndex.selectedIndex;
  }

  get isSelected(): boolean {
    return this.view.IsSelected.isOn;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  setData(stoneId: number): void {
    this.itemCfgID = stoneId;
    this.syncView();
  }

  clearData(): void {
    this.isSelected = false;
    this.setData(0);
  }

  getDescInfo(): string {
    const row = itemInfo(this.itemCfgID)?.row;
    return row ? aboutItem(row) : '';
  }

  syncView(): void {
    const { view, itemCfgID } = this;
    view.Model.selectedIndex =
      itemCfgID > 0 ? Socket.Filled : EquipData.it().isUnlockStone ? Socket.Empty : Socket.Locked;
    view.txtItemName.text = itemCfgID > 0 ? getItemName(itemCfgID) : '';
    if (itemCfgID > 0) this.icon.setConfigData(itemCfgID, 1);
  }
}

export class EquipStoneDesLine extends UIComponent<UI_EquipStoneDesLine> {
  static {
    register('EquipStoneDesLine', this);
  }

  /** 0: it tells that there is none. */
  setData([number, text]: readonly [number: number, text: string]): void {
    this.view.ViewIndex.selectedIndex = number;
    this.view.txtInfo.text = text;
  }
}
