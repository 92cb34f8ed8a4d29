// Draws an item, an amount of a currency or a reward on the icon that all packages use for them.
import { CMath } from '#core/runtime/CMath';
import { DateUtils } from '#core/time/DateUtils';
import { type ItemInfo, itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import type { UI_ComAwardIcon, UI_ComItemIcon } from '#ui/bindings/CommonRes';

/** Pages of `AwardType`. */
const NOTHING = 0;
const ITEM = 1;

export interface ShownItem {
  itemId: number;
  amount: number;
  selected?: boolean;
  /** With a red point. */
  isNew?: boolean;
  /** An army part of which there are enough for a better one. */
  canMerge?: boolean;
  /** When it's gone: the time left stands in its corner. */
  ends?: number;
}

const flag = (on = false): number => (on ? 1 : 0);

export function showItem(icon: UI_ComAwardIcon, shown: ShownItem | null): void {
  const item = shown && itemInfo(shown.itemId);
  icon.visible = Boolean(item);
  icon.AwardType.selectedIndex = item ? ITEM : NOTHING;
  icon.ShowRedDot.selectedIndex = flag(!!item && shown.isNew);
  if (!item) return;
  const { itemIcon } = icon;
  showItemIcon(itemIcon, item, shown.amount);
  itemIcon.IsSelected.selectedIndex = flag(shown.selected);
  itemIcon.ShowName.selectedIndex = 1;
  itemIcon.txtName.markup = true;
  itemIcon.txtName.text = getItemName(item.id, true);
  itemIcon.ShowSkillFlag.selectedIndex = flag(shown.canMerge);
  itemIcon.ShowExValue.selectedIndex = flag((shown.ends ?? 0) > 0);
  if (shown.ends) itemIcon.txtExValue.text = DateUtils.countTimeAc(shown.ends).sortTimeStr;
}

/** Picture, quality and amount. */
export function showItemIcon(icon: UI_ComItemIcon, { row, quality }: ItemInfo, amount: number): void {
  icon.iconImg.url = row.Icon;
  icon.QualityType.selectedIndex = quality;
  icon.ShowNum.selectedIndex = 1;
  icon.numLabel.text = CMath.numToString(amount);
}
