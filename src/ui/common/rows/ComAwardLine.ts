// A row of rewards: `ComAwardLine.on(view.line).setData([[itemId, amount], …])`.
import { register } from '#core/registry';
import type { BagItemData } from '#data/bag/BagItemData';
import type { Component } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import { numbered } from '#ui/common/controls/numbered';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';

export class ComAwardLine extends UIComponent<Component> {
  static {
    register('ComAwardLine', this);
  }

  private icons: CAwardIcon[] = [];
  private onTap: ((icon: CAwardIcon) => unknown) | null = null;

  override onInit(): void {
    this.icons = numbered<UI_ComAwardIcon>(this.view, 'cell_').map((view, place) => {
      const icon = CAwardIcon.on(view, { name: true, amount: true });
      icon.viewName = `cell_${place + 1}`;
      icon.setCB(() => this.onTap?.(icon), this);
      return icon;
    });
  }

  /** What doesn't fit isn't shown; an empty list changes nothing. */
  setData(pairs: readonly Readonly<ItemPair>[]): void {
    this.fill(pairs, (icon, [id, amount]) => icon.setConfigData(id, amount));
  }

  setBagItemData(items: readonly BagItemData[]): void {
    this.fill(items, (icon, item) => icon.setItemData(item));
  }

  private fill<Entry>(entries: readonly Entry[], show: (icon: CAwardIcon, entry: Entry) => void): void {
    if (entries.length === 0) return;
    for (const [place, icon] of this.icons.entries()) {
      const entry = entries[place];
      icon.isVisible = entry !== undefined;
      if (entry !== undefined) show(icon, entry);
    }
  }

  /** By kind, and by entry of the bag. */
  setSelected(itemId: number): void {
    for (const icon of this.icons) icon.isSelected = icon.itemCfgID === itemId;
  }

  setSelectedItem(bagId: string): void {
    for (const icon of this.icons) icon.isSelected = icon.itemID === bagId;
  }

  getViewItems(): CAwardIcon[] {
    return this.icons.filter((icon) => icon.isVisible);
  }

  setCallBack(call: (icon: CAwardIcon) => unknown, owner: object): void {
    this.onTap = (icon) => call.call(owner, icon);
  }

  set isShowTip(shown: boolean) {
    for (const icon of this.icons) icon.isShowTip = shown;
  }

  set isShowName(shown: boolean) {
    for (const icon of this.icons) icon.isShowName = shown;
  }

  set isShowNum(shown: boolean) {
    for (const icon of this.icons) icon.isShowNum = shown;
  }

  set fontSizeNumber(size: number) {
    for (const icon of this.icons) icon.fontSizeNumber = size;
  }

  set fontSizeName(size: number) {
    for (const icon of this.icons) icon.fontSizeName = size;
  }

  protected override onDestroyChildren(): void {
    this.onTap = null;
    for (const icon of this.icons) icon.onDestroy();
  }
}
