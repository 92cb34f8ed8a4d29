// Uses, composes or sells some of an item, or pays for recruits of the expedition with it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOT_BOUGHT, USE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { csvMgr } from '#core/tables/csvMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { BagMgr } from '#data/bag/BagMgr';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { type ItemInfo, itemInfo } from '#data/items/itemInfo';
import { aboutItem, getColorString, getItemName } from '#data/items/names';
import { tell, toast } from '#data/tell';
import { FuncType, Item_Type } from '#protocol/index';
import { ItemActionModel } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_CommonItemUsePanel } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { askForBuff } from './askForBuff';

const COMPOSE = 20729;
const SELL = 20727;
const TITLES: Record<ItemActionModel, TextKey> = {
  [ItemActionModel.ITEM_USE]: USE,
  [ItemActionModel.ITEM_GROUP]: COMPOSE,
  [ItemActionModel.ITEM_SELL]: SELL,
  [ItemActionModel.ITEM_EXPEDITION_COST]: USE,
};
const HOW_MANY = 54683;
const RECIPE = 20862;
const NO_MATERIAL = 20308;
const SELL_QUESTION = 20304;

const isFunction = ({ type, itemType }: ItemInfo, ...kinds: FuncType[]): boolean =>
  type === Item_Type.Function && kinds.includes(itemType);

/** These last for a time and are used one by one. */
const isBuff = (item: ItemInfo): boolean => isFunction(item, FuncType.Cover, FuncType.CityBuff);

export class CommonItemUsePanel extends UIWindow<UI_CommonItemUsePanel> {
  static {
    this.register(UI_CommonItemUsePanel);
  }

  private item: ItemInfo | undefined;
  private action = ItemActionModel.ITEM_USE;
  /** Recruits that the expedition has room for. */
  private wanted = 0;
  private slider!: CommonGroupSlider;

  override onInit(itemId: number, action = ItemActionModel.ITEM_USE, _resource = 0, wanted = 0): void {
    const { barAmount } = this.view;
    this.item = itemInfo(Number(itemId));
    this.action = action;
    this.wanted = wanted;
    this.frame.setTitle(LMgr.TN(TITLES[action]));
    this.slider = this.own(CommonGroupSlider.on(barAmount));
    this.captions({ btnUse: USE, btnGroup: COMPOSE, btnShell: SELL, desStr: HOW_MANY });
    for (const done of [e.e23003, e.e23005, e.e23006] as const) this.listen(done, this.hiddenSelf);
    if (this.item) this.show(this.item);
  }

  protected override regEvent(): void {
    const { btnUse, btnGroup, btnShell } = this.view;
    btnUse.onClick(this.use, this);
    btnGroup.onClick(this.compose, this);
    btnShell.onClick(this.sell, this);
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private show(item: ItemInfo): void {
    const { itemIcon, txtName, txtDesc, ActType, ShowSingle } = this.view;
    const recruits = this.action === ItemActionModel.ITEM_EXPEDITION_COST;
    ActType.selectedIndex = recruits ? ItemActionModel.ITEM_USE : this.action;
    const icon = this.own(CItemIcon.on(itemIcon));
    icon.isShowNum = true;
    icon.setConfigData(item.id, this.owned);
    txtName.text = LMgr.TC(item.row.Name);
    txtDesc.text = aboutItem(item.row);
    ShowSingle.isOn = this.action === ItemActionModel.ITEM_USE && isBuff(item);
    this.setAmount(item);
  }

  private get owned(): number {
    return this.item ? App.U.getTotalAmount(this.item.id) : 0;
  }

  private setAmount(item: ItemInfo): void {
    const isCompose = this.action === ItemActionModel.ITEM_GROUP;
    const each = isCompose ? this.needed(item) : 0;
    this.view.ResNeed.isOn = isCompose;
    this.view.txtNeed.text = each > 0 ? this.recipeText(item, each) : '';
    const most = Math.min(this.owned, this.mostFor(item));
    if (each > 0) {
      const products = Math.max(1, Math.min(Math.floor(this.owned / each), this.mostFor(item)));
      this.slider.setRange(1, products, products);
    } else this.slider.setRange(1, most, isFunction(item, FuncType.Strength, FuncType.Sweep) ? 1 : most);
  }

  private mostFor(item: ItemInfo): number {
    const limits = Global.it();
    switch (this.action) {
      case ItemActionModel.ITEM_GROUP:
        return limits.getBagMaxCompCount();
      case ItemActionModel.ITEM_SELL:
        return limits.getBagMaxSellCount();
      case ItemActionModel.ITEM_EXPEDITION_COST:
        return this.wanted;
      default:
        if (isBuff(item)) return 1;
        // Troops need a free tile each.
        if (item.type === Item_Type.Arm) return App.M?.getTotalSpaceTiles() ?? 0;
        return limits.getBagMaxUseCount();
    }
  }

  private needed({ id, row }: ItemInfo): number {
    return App.B.getMergeConfig(row.MergeId)?.getMeterialAmount(id) ?? 0;
  }

  private recipeText({ id, row }: ItemInfo, each: number): string {
    const product = App.B.getMergeConfig(row.MergeId)?.getFirstProductName() ?? '';
    return LMgr.Targs(RECIPE, each, getItemName(id, true), product);
  }

  // ---- what it does ------------------------------------------------------------------------------------------------

  private get stack(): BagItemData | null {
    return this.item ? App.B.getBagItemDataByItemID(this.item.id) : null;
  }

  private use(): void {
    const { item, stack } = this;
    if (this.action === ItemActionModel.ITEM_EXPEDITION_COST) this.recruit();
    else if (!item || !stack) return;
    else if (isBuff(item)) askForBuff(item, () => this.useBuff());
    else BagMgr.it().sendUseItem(stack.id, Math.min(this.slider.value, stack.itemAmount));
  }

  private recruit(): void {
    const [[, each = 1] = []] = Global.it().getRecruitCost();
    const stage = Math.max(1, App.P.getExpedition()?.CId ?? 1);
    const room = csvMgr.getDataById('Expedition', stage)?.ArmMax ?? 0;
    const free = room - (App.P.getExpedition()?.ArmNum ?? 0);
    const recruits = Math.min(free, Math.floor(this.owned / each), this.slider.value);
    if (recruits > 0) ExpeditionMgr.it().C2SExpeditionGetArm(recruits);
    else this.hiddenSelf();
  }

  private useBuff(): void {
    const { stack } = this;
    this.hiddenSelf();
    if (stack) BagMgr.it().sendUseItem(stack.id, 1);
  }

  private compose(): void {
    const { item, stack } = this;
    if (!item || !stack) return;
    const each = this.needed(item);
    const count = this.slider.value;
    if (each <= 0) toast(labelled(getItemName(item.id), LMgr.TN(NOT_BOUGHT)));
    else if (this.owned < each * count) tell(NO_MATERIAL);
    else {
      CGame.dispatchEvent(e.e23008, item.id);
      BagMgr.it().sendMergeItem(item.row.MergeId, count);
      this.hiddenSelf();
    }
  }

  private sell(): void {
    const { item, stack } = this;
    if (!item || !stack) return;
    const count = this.slider.value;
    const name = getColorString(LMgr.TC(item.row.Name), item.quality);
    CommonTip.showTip({
      text: LMgr.Targs(SELL_QUESTION, count, name, count * item.row.Price),
      type: TipType.TIP_TYPE_2,
      onOk: () => BagMgr.it().sendSellItem(stack.id, count),
    });
  }
}
