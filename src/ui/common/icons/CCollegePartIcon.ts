// The icon of an army part, or of a slot that can hold one.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import type { BagItemData } from '#data/bag/BagItemData';
import { type ItemInfo, itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import { type ArmType, BuildType } from '#protocol/index';
import type { UI_ComPartIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `ButtonType`. */
export const enum PartPlace {
  Empty = 0,
  Add = 1,
  Locked = 2,
  Part = 3,
}

const BEST = 5;
const NOTHING_FITS = 20849;
const LEVEL_NEEDED = 54850;
const CAMP_NEEDED = 54851;
/** By type of army. */
const CAMPS: readonly BuildType[] = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];

interface Slot {
  army: ArmType;
  index: number;
}

const unlockLevel = ({ army, index }: Slot): number => Global.it().getCollegePartUnlockLevel(army, index);
/**
 * An army without an entry in CAMPS, or an App.M that isn't there yet, counts as having no camp.
 */
function hasCamp(army: ArmType): boolean {
  const camp = CAMPS[army];
  return camp !== undefined && App.M?.isHasBuildBuilding(camp) === true;
}

/**
 * Works in one of two modes. With a slot set, each syncInfo asks App.C what the army holds at that
 * index, and without one it draws the item given through fill. Both end in drawPart when there is
 * an item to show and in drawPlace when there isn't. Setters that change the mode call syncInfo
 * themselves.
 */
export class CCollegePartIcon extends UIComponent<UI_ComPartIcon> {
  static {
    register('CCollegePartIcon', this);
  }

  itemID = '';
  itemConfigID = 0;
  itemAmount = 0;
  isShowDefaultTip = true;
  /** Of an army, when the icon stands for one. */
  private slot: Slot | null = null;
  private isAddButton = false;
  private showsAmount = false;
  private showsName = false;

  protected override regEvent(): void {
    this.view.onClick(this.onTap, this);
  }

  protected override onShowDone(): void {
    // What a slot holds or allows may have changed while the icon was hidden, so it is asked
    // again.
    this.syncInfo();
  }

  /** The icon finds out by itself what the slot holds, and leads to where that can be changed. */
  setIndex(army: ArmType, index: number): void {
    this.slot = { army, index };
    this.isAddButton = false;
    this.syncInfo();
  }

  setConfigData(itemId: number, amount: number): void {
    this.fill(Number(itemId), Number(amount), '');
  }

  /** A stack of the bag. */
  setItemData(item: BagItemData | null): void {
    if (item) this.fill(item.itemCfgID, item.itemAmount, item.id);
    else this.clear();
  }

  private fill(itemId: number, amount: number, bagId: string): void {
    this.itemConfigID = itemId;
    this.itemAmount = amount;
    this.itemID = bagId;
    // Leaves slot mode. With the slot still set, syncInfo would replace the given id with the
    // army's part.
    this.slot = null;
    this.isAddButton = false;
    this.syncInfo();
  }

  /** An empty place with a plus; who shows it hears of the taps. */
  showAddButtonModel(isAddButton: boolean): void {
    // Must come before the flag is set, because fill turns isAddButton off and draws once without
    // it. Passing false removes the plus but keeps the item.
    if (isAddButton) this.fill(0, 0, '');
    this.isAddButton = isAddButton;
    this.syncInfo();
  }

  clear(): void {
    this.fill(0, 0, '');
    this.isSelected = false;
    this.showRedHotFlag(false);
  }

  syncInfo(): void {
    const { slot } = this;
    if (slot) this.itemConfigID = App.C.getArmyPartItem(slot.army, slot.index);
    const item = this.itemConfigID > 0 ? itemInfo(this.itemConfigID) : undefined;
    // Cleared first because an item outside a slot, and a place outside a slot, never set the dot
    // themselves.
    this.showRedHotFlag(false);
    if (item) this.drawPart(item);
    else this.drawPlace();
  }

  private drawPart({ row, quality }: ItemInfo): void {
    const { view, itemAmount } = this;
    this.showPlace(PartPlace.Part);
    view.imgItem.url = row.Icon;
    // Keeps the page between 0 and BEST: a quality of 7 gives page 5, and -1 gives page 0.
    view.Quality.selectedIndex = Math.min(BEST, Math.max(0, quality));
    view.txtNum.text = CMath.numToString(itemAmount);
    // A single piece shows no number even when amounts are wanted: 1 hides it, 2 shows it.
    view.ShowNum.isOn = this.showsAmount && itemAmount > 1;
    view.txtName.text = LMgr.TC(row.Name);
    view.ShowName.isOn = this.showsName;
    view.txtLevel.text = row.Show ? LMgr.TC(row.Show) : '';
    if (this.slot) this.showRedHotFlag(App.C.IsCanUpgradePart(this.slot.army, this.slot.index));
  }

  private drawPlace(): void {
    const { view } = this;
    view.ShowNum.isOn = view.ShowName.isOn = false;
    view.Quality.selectedIndex = 0;
    view.txtLevel.text = view.imgItem.url = '';
    if (this.slot) this.drawSlot(this.slot);
    else this.showPlace(this.isAddButton ? PartPlace.Add : PartPlace.Empty);
  }

  private drawSlot({ army, index }: Slot): void {
    // Both are needed: at city level 12 with an unlock level of 10, the slot still stays locked
    // until the camp is built.
    const isOpen = App.P.getMainCityLev() >= unlockLevel({ army, index }) && hasCamp(army);
    const isFree = isOpen && App.C.IsCanInstartPart(army, index);
    // An open slot into which nothing can be put gets the Part page with the picture left empty,
    // not the plus. The plus and the red dot go together.
    this.showPlace(isFree ? PartPlace.Add : isOpen ? PartPlace.Part : PartPlace.Locked);
    this.showRedHotFlag(isFree);
  }

  private showPlace(page: PartPlace): void {
    this.view.ButtonType.selectedIndex = page;
  }

  set isShowName(shown: boolean) {
    // Kept as well as shown, because drawPart and drawPlace write ShowName anew at each sync.
    this.showsName = shown;
    this.view.ShowName.isOn = shown;
  }

  set isShowNum(shown: boolean) {
    this.showsAmount = shown;
    this.view.ShowNum.isOn = shown;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  /** -1 keeps the layout's own size, here and below. */
  set fontSizeNumber(size: number) {
    if (size > 0) this.view.txtNum.size = size;
  }

  set fontSizeName(size: number) {
    if (size > 0) this.view.txtName.size = size;
  }

  /** Enough of it is there to merge it. */
  setIsMerget(canMerge: boolean): void {
    this.view.IsMerget.isOn = canMerge;
  }

  showRedHotFlag(shown: boolean): void {
    this.view.ShowRedDot.isOn = shown;
  }

  private onTap(): void {
    // Both steps can follow one tap: a filled slot shows the tip and then opens its window.
    // Turning isShowDefaultTip off leaves only the second.
    if (this.isShowDefaultTip && this.itemConfigID > 0)
      CGame.ui.showPanel('TipAwardInfoPanel', this.itemConfigID);
    if (this.slot) this.openSlot(this.slot);
  }

  private openSlot({ army, index }: Slot): void {
    // Goes by the page last drawn, so the answer matches what the player sees.
    if (this.view.ButtonType.selectedIndex === PartPlace.Locked) {
      const level = unlockLevel({ army, index });
      // A missing camp is told before a missing level. At level 8 of 10 without a camp, the player
      // hears of the camp first.
      if (hasCamp(army)) tell(LEVEL_NEEDED, level);
      else tell(CAMP_NEEDED);
      return;
    }
    const others = App.C.getArmyPartTypes(army, index);
    // A filled slot opens the window even when the bag has no other part for it. An empty one
    // needs at least one part of a fitting type.
    if (this.itemConfigID > 0 || App.B.getCollegePartList(others).length > 0)
      CGame.ui.showPanel('CollegeInstertPartWnd', army, index, others);
    else tell(NOTHING_FITS);
  }
}
