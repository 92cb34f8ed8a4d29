// Draws an item, an amount of a currency or a reward on the icon that all packages use for them.
import { CMath } from '#core/runtime/CMath';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import type { UI_ComAwardIcon } from '../bindings/CommonRes';

/** Pages of `AwardType`. */
const NOTHING = 0;
const ITEM = 1;

export interface ShownItem {
  itemId: number;
  amount: number;
  selected?: boolean;
  /** With a red point. */
  isNew?: boolean;
}

const flag = (on = false): number => (on ? 1 : 0);

export function showItem(icon: UI_ComAwardIcon, shown: ShownItem | null): void {
  const item = shown && itemInfo(shown.itemId);
  icon.AwardType.selectedIndex = item ? ITEM : NOTHING;
  icon.ShowRedDot.selectedIndex = flag(!!item && shown.isNew);
  if (!item) return;
  const { itemIcon } = icon;
  itemIcon.iconImg.url = item.row.Icon;
  itemIcon.QualityType.selectedIndex = item.quality;
  itemIcon.IsSelected.selectedIndex = flag(shown.selected);
  itemIcon.ShowNum.selectedIndex = itemIcon.ShowName.selectedIndex = 1;
  itemIcon.numLabel.text = CMath.numToString(shown.amount);
  itemIcon.txtName.markup = true;
  itemIcon.txtName.text = getItemName(item.id, true);
}
