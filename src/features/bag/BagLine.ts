// Four items of the bag side by side, and below them what the chosen one is for.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { getItemName } from '#data/items/names';
import type { UI_BagLine } from '#ui/bindings/BagRes';
import { showItem } from '#ui/common/icons/showItem';
import { UIComponent } from '#ui/framework/UIComponent';

export const PER_LINE = 4;
const ABOUT = 20302;
/** Pages of `SelectItem` by place. */
const POINTERS = [4, 1, 2, 3];
/** What a name has on either side more than in narrower lists. */
const NAME_ROOM = 20;
const CLOSED = 156;
const OPEN = 296;

export class BagLine extends UIComponent<UI_BagLine> {
  private items: readonly BagItemData[] = [];

  override onInit(onTouch: (item: BagItemData | null) => void): void {
    for (const [place, icon] of this.icons.entries()) {
      const { txtName } = icon.itemIcon;
      txtName.x -= NAME_ROOM;
      txtName.setSize(txtName.width + 2 * NAME_ROOM, txtName.height);
      icon.onClick(() => onTouch(this.items[place] ?? null), this);
    }
  }

  private get icons() {
    const { awIcon1, awIcon2, awIcon3, awIcon4 } = this.view;
    return [awIcon1, awIcon2, awIcon3, awIcon4];
  }

  /** Items with a place each; the last line may have fewer. */
  show(items: readonly BagItemData[], chosen: BagItemData | null): void {
    this.items = items;
    for (const [place, icon] of this.icons.entries()) {
      const item = items[place];
      showItem(
        icon,
        item
          ? {
              itemId: item.itemCfgID,
              amount: item.itemAmount,
              selected: item === chosen,
              isNew: item.isNewItem,
            }
          : null,
      );
    }
    this.describe(chosen ? items.indexOf(chosen) : -1);
  }

  private describe(place: number): void {
    const { IsSelected, SelectItem, txtDesc } = this.view;
    const item = this.items[place];
    IsSelected.selectedIndex = item ? 1 : 0;
    SelectItem.selectedIndex = item ? (POINTERS[place] ?? 0) : 0;
    this.view.setSize(this.view.width, item ? OPEN : CLOSED);
    if (!item) return;
    const row = App.U.getItemCfg(item.itemCfgID);
    txtDesc.text = row ? LMgr.Targs(ABOUT, getItemName(item.itemCfgID), LMgr.TC(row.Description)) : '';
  }
}
