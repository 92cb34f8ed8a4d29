// Four items of the bag side by side, and below them what the chosen one is for.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { isEquipment, isMould } from '#data/bag/equipFilter';
import { aboutItem, getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { treasureOf } from '#data/treasures/treasure';
import { Ease, Tween } from '#engine/index';
import { BuildType, Item_Type } from '#protocol/index';
import type { UI_BagLine } from '#ui/bindings/BagRes';
import { showItem } from '#ui/common/icons/showItem';
import { UIComponent } from '#ui/framework/UIComponent';

export const PER_LINE = 4;
const ABOUT = 20302;
const FORGE = 21541;
const DETAILS = 21542;
const NO_ARMOURY = 21543;
/** Pages of `SelectItem` by place. */
const POINTERS = [4, 1, 2, 3];
/** What a name has on either side more than in narrower lists. */
const NAME_ROOM = 20;
const CLOSED = 156;
const OPEN = 296;
/** ms */
const UNFOLDING = 150;
/** Page of the armoury's window where equipment is made. */
const FORGING = 1;

/** When a treasure that is being dug for is lost. */
const endOfDigging = ({ id, bigType }: BagItemData): number =>
  bigType === Item_Type.TreasureM ? (treasureOf(id)?.ETime ?? 0) : 0;

export class BagLine extends UIComponent<UI_BagLine> {
  private items: readonly BagItemData[] = [];
  private chosen: BagItemData | null = null;
  private goal = CLOSED;
  private onUnfolded = (): void => {};

  /** `onUnfolded`: the line has its whole height, and may reach out of sight. */
  override onInit(onTouch: (item: BagItemData | null) => void, onUnfolded: () => void): void {
    this.onUnfolded = onUnfolded;
    for (const [place, icon] of this.icons.entries()) {
      const { txtName } = icon.itemIcon;
      txtName.x -= NAME_ROOM;
      txtName.setSize(txtName.width + 2 * NAME_ROOM, txtName.height);
      icon.onClick(() => onTouch(this.items[place] ?? null), this);
    }
  }

  protected override regEvent(): void {
    this.view.btnAct.onClick(() => this.chosen && openEquipment(this.chosen), this);
  }

  protected override onDestroyChildren(): void {
    Tween.removeAll(this.view);
  }

  private get icons() {
    const { awIcon1, awIcon2, awIcon3, awIcon4 } = this.view;
    return [awIcon1, awIcon2, awIcon3, awIcon4];
  }

  /** Items with a place each; the last line may have fewer. */
  show(items: readonly BagItemData[], chosen: BagItemData | null): void {
    const isOther = items[0] !== this.items[0];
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
              canMerge: App.B.getArmPartIsMerget(item),
              ends: endOfDigging(item),
            }
          : null,
      );
    }
    this.describe(chosen ? items.indexOf(chosen) : -1);
    this.unfold(this.chosen ? OPEN : CLOSED, !isOther);
  }

  /** The lines below are pushed; a line that is used for other items just has its height. */
  private unfold(height: number, smoothly: boolean): void {
    if (height === this.goal) return;
    this.goal = height;
    const { view } = this;
    Tween.removeAll(view);
    if (smoothly) Tween.get(view).to({ height }, UNFOLDING, Ease.sineOut).call(this.onUnfolded);
    else view.height = height;
  }

  private describe(place: number): void {
    const { IsSelected, SelectItem, ActModel, txtDesc, btnAct } = this.view;
    const item = this.items[place];
    this.chosen = item ?? null;
    IsSelected.selectedIndex = item ? 1 : 0;
    SelectItem.selectedIndex = item ? (POINTERS[place] ?? 0) : 0;
    if (!item) return;
    const row = App.U.getItemCfg(item.itemCfgID);
    txtDesc.text = row ? LMgr.Targs(ABOUT, getItemName(item.itemCfgID), aboutItem(row)) : '';
    ActModel.isOn = isMould(item) || isEquipment(item);
    btnAct.title = LMgr.TN(isMould(item) ? FORGE : DETAILS);
  }
}

function openEquipment(item: BagItemData): void {
  if (isEquipment(item)) CGame.ui.showPanel('ComEquipInfoPanel', item.id);
  else if (App.M?.isHasBuildBuilding(BuildType.EquipResearch)) CGame.ui.showPanel('EquipMainWnd', FORGING);
  else tell(NO_ARMOURY);
}
