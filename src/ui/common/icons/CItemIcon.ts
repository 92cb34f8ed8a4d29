// The icon of an item: goods, currencies, equipment, skills.
//
//   const icon = CItemIcon.on(view.itemIcon);
//   icon.isShowNum = true;
//   icon.setConfigData(itemId, amount);
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { DateUtils } from '#core/time/DateUtils';
import type { BagItemData } from '#data/bag/BagItemData';
import { EquipData } from '#data/equipment/EquipData';
import { type ItemInfo, itemInfo } from '#data/items/itemInfo';
import { FuncType, Item_Type, type ItemPair } from '#protocol/index';
import { QuilityColor } from '#types/cdef/items';
import { e } from '#types/events';
import type { UI_ComItemIcon } from '#ui/bindings/CommonRes';
import { PressAndHold } from '#ui/common/controls/PressAndHold';
import { Tappable } from '#ui/common/controls/Tappable';

const WORN = 21525;

/** What a tap and a long press do. */
export const enum IconClick {
  /** A tap tells about the item, and calls back. */
  Tell = 0,
  /** A tap calls back. Holding tells about the item and calls back, once … */
  HoldOnce = 1,
  /** … or again and again. */
  HoldOn = 2,
  /** The same, but holding only tells. */
  TellOnHold = 3,
  TellWhileHeld = 4,
}

/** These come one by one. */
const WITHOUT_AMOUNT = [Item_Type.Hero, Item_Type.Equip];
/** Their mark is shown elsewhere. */
const WITHOUT_MARK = [Item_Type.ArmPart, Item_Type.EquipMould];

export class CItemIcon extends Tappable<UI_ComItemIcon> {
  static {
    register('CItemIcon', this);
  }

  /** Entry of the bag; empty when only the kind is known. */
  itemID = '';
  itemConfigID = 0;
  itemAmount = 0;
  /** In place of the item's own name and amount. */
  private ownName = '';
  private ownAmount = '';
  private showsAmount = false;
  private endTime = 0;
  /** Off: a tap only calls back. */
  isShowDefaultTip = true;
  isCBValue = IconClick.Tell;

  override onInit({ name = false, amount = false }: { name?: boolean; amount?: boolean } = {}): void {
    this.view.txtUsed.text = LMgr.TN(WORN);
    if (name) this.isShowName = true;
    if (amount) this.isShowNum = true;
  }

  protected override regEvent(): void {
    super.regEvent();
    PressAndHold.on(this.view, () => this.held());
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  /** A stack of the bag. */
  setItemData(item: BagItemData | null): void {
    if (item) this.fill(item.itemCfgID, item.itemAmount, item.id);
    else this.clear();
  }

  /** An item and its amount, as rewards and costs have them. */
  setData([itemId, amount]: Readonly<ItemPair>): void {
    this.setConfigData(itemId, amount);
  }

  setConfigData(itemId: number, amount: number): void {
    this.fill(Number(itemId), Number(amount), '');
  }

  private fill(itemId: number, amount: number, bagId: string): void {
    this.itemConfigID = itemId;
    this.itemAmount = amount;
    this.itemID = bagId;
    this.stopCountdown();
    const item = itemInfo(itemId);
    if (item) this.draw(item);
  }

  private draw(item: ItemInfo): void {
    const { view } = this;
    view.iconImg.url = item.row.Icon;
    view.QualityType.selectedIndex = item.quality;
    view.ShowSkillFlag.isOn = item.type === Item_Type.Skill && item.quality >= QuilityColor.QUALITY_ORANGE;
    view.txtName.text = this.ownName || LMgr.TC(item.row.Name);
    view.ShowNum.isOn = this.showsAmount;
    const hasAmount = !WITHOUT_AMOUNT.includes(item.type);
    view.numLabel.text = hasAmount ? this.ownAmount || CMath.numToString(this.itemAmount) : '';
    this.showMark(item.row.Show && !WITHOUT_MARK.includes(item.type) ? LMgr.TC(item.row.Show) : '');
    view.EquipUsed.isOn = view.EquipLocked.isOn = view.EquipHasSkill.isOn = false;
    const owned = this.itemID ? App.B.getDataByID(this.itemID) : null;
    if (owned?.bigType === Item_Type.Equip) this.drawEquipment(owned);
  }

  private drawEquipment({ id, smallType, skillType, equpInfo }: BagItemData): void {
    const { view } = this;
    this.showMark('');
    view.numLabel.text = '';
    view.EquipUsed.isOn = EquipData.it().checkEquipArtifaceInSlot(smallType, skillType, id);
    view.EquipLocked.isOn = equpInfo?.Lock === 1;
    view.EquipHasSkill.isOn = (equpInfo?.SId ?? 0) > 0;
  }

  private showMark(text: string): void {
    this.view.ShowExValue.isOn = text !== '';
    this.view.txtExValue.text = text;
  }

  /** In place of the item's name; empty for its own again when it's next filled. */
  setName(name: string): void {
    this.ownName = name;
    this.view.txtName.text = name;
  }

  setAmount(amount: string): void {
    this.ownAmount = amount;
    this.view.numLabel.text = amount;
  }

  clear(): void {
    const { view } = this;
    this.itemConfigID = this.itemAmount = 0;
    this.itemID = '';
    this.stopCountdown();
    view.iconImg.url = view.txtName.text = '';
    view.QualityType.selectedIndex = 0;
    for (const state of [
      view.ShowNum,
      view.IsSelected,
      view.ShowExValue,
      view.ShowSkillFlag,
      view.EquipUsed,
      view.EquipLocked,
      view.EquipHasSkill,
    ])
      state.isOn = false;
    this.forgetCB();
  }

  // ---- looks -------------------------------------------------------------------------------------------------------

  set isShowNum(shown: boolean) {
    this.showsAmount = shown;
    this.view.ShowNum.isOn = shown;
  }

  set isShowName(shown: boolean) {
    this.view.ShowName.isOn = shown;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  set isEquipSelected(selected: boolean) {
    this.view.IsEquipSelected.isOn = selected;
  }

  get isEquipUsed(): boolean {
    return this.view.EquipUsed.isOn;
  }

  set isEquipUsed(used: boolean) {
    this.view.EquipUsed.isOn = used;
  }

  get isEquipLocked(): boolean {
    return this.view.EquipLocked.isOn;
  }

  set isEquipLocked(locked: boolean) {
    this.view.EquipLocked.isOn = locked;
  }

  /** -1 keeps the layout's own size, here and below. */
  set fontSizeNumber(size: number) {
    if (size > 0) this.view.numLabel.size = this.view.txtExValue.size = size;
  }

  set fontSizeName(size: number) {
    if (size > 0) this.view.txtName.size = size;
  }

  /** Greys the picture and its slot, but no text. */
  set isGrayModel(grey: boolean) {
    this.view.iconImg.grayed = this.view.quailityImg.grayed = grey;
  }

  setItemGray(grey: boolean): void {
    this.view.grayed = grey;
  }

  setModel(page: number): void {
    this.view.ButtonType.selectedIndex = page;
  }

  // ---- countdown ---------------------------------------------------------------------------------------------------

  /** Counts down to a time of the server; to be set after the item. */
  setLastTime(end: number): void {
    this.stopCountdown();
    this.endTime = end;
    if (end > 0) CGame.event.on(e.e99999, this.showTimeLeft, this);
    this.showTimeLeft();
  }

  private stopCountdown(): void {
    if (this.endTime > 0) CGame.event.off(e.e99999, this.showTimeLeft, this);
    this.endTime = 0;
  }

  private showTimeLeft(): void {
    this.showMark(DateUtils.countTimeAc(this.endTime).sortTimeStr);
  }

  // ---- touches -----------------------------------------------------------------------------------------------------

  protected override tapped(): void {
    if (this.isCBValue === IconClick.Tell && this.isShowDefaultTip) this.showTipUI();
    this.callBack();
  }

  /** Tells whether it wants to hear more. */
  private held(): boolean {
    const { isCBValue } = this;
    if (isCBValue === IconClick.Tell) return false;
    this.showTipUI();
    if (isCBValue === IconClick.HoldOnce || isCBValue === IconClick.HoldOn) this.callBack();
    return isCBValue === IconClick.HoldOn || isCBValue === IconClick.TellWhileHeld;
  }

  /** Tells what the item is; of a choice box, what can be chosen. */
  showTipUI(): void {
    const item = itemInfo(this.itemConfigID);
    if (!item) return;
    if (item.type === Item_Type.Function && item.itemType === FuncType.ChoiceBox)
      CGame.ui.showPanel('CommonItemSelectPanel', item.id, true);
    else CGame.ui.showPanel('TipAwardInfoPanel', item.id, this.view);
  }

  protected override onDestroyChildren(): void {
    this.clear();
  }
}
