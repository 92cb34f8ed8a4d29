// A box that gives one reward of the player's choice: opens some, or only shows what can be chosen.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { OK, USE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { BagMgr } from '#data/bag/BagMgr';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import { UI_CommonItemSelectPanel, type UI_ItemSelectCell } from '#ui/bindings/CommonRes';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const CHOOSE = 54681;
const HOW_MANY = 54682;
const NAME_AND_AMOUNT = 20814;

interface Box {
  readonly id: number;
  readonly isShownOnly: boolean;
  /** Place of the reward that he wants. */
  chosen: number;
}

/** Pages of a row's `State`. */
const enum Choice {
  Shown = 0,
  Open = 1,
  Chosen = 2,
}

export class CommonItemSelectCell extends UIComponent<UI_ItemSelectCell> {
  static {
    register('CommonItemSelectCell', this);
  }

  private icon!: CAwardIcon;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.itemIcon, { amount: true }));
  }

  show([itemId, amount]: Readonly<ItemPair>, choice: Choice): void {
    this.icon.setConfigData(itemId, amount);
    this.view.txtName.text = LMgr.Targs(NAME_AND_AMOUNT, getItemName(itemId), amount);
    this.view.State.selectedIndex = choice;
  }
}

export class CommonItemSelectPanel extends UIWindow<UI_CommonItemSelectPanel> {
  static {
    this.register(UI_CommonItemSelectPanel, { closedBy: ['btnOK'], layer: 'UITips' });
  }

  private box!: Box;
  /** Those in which he has found it. */
  private readonly outer: Box[] = [];
  private owned = -1;
  private rewards: readonly ItemPair[] = [];
  private showRewards!: ShowRows<ItemPair>;
  private slider!: CommonGroupSlider;

  override onInit(boxId: number, isShownOnly = true): void {
    const { barAmount, lstAwards } = this.view;
    this.slider = this.own(CommonGroupSlider.on(barAmount));
    this.captions({ desStr_0: CHOOSE, desStr_1: HOW_MANY, btnUse: USE, btnOK: OK });
    this.showRewards = this.rowsOf(lstAwards, CommonItemSelectCell, this.drawReward);
    this.frame.setCloseFunction(this.hiddenSelf, this);
    this.listenToGoods(this.refresh);
    this.show({ id: boxId, isShownOnly, chosen: 0 });
  }

  /** A box among the rewards has been tapped. */
  protected override onOpenedAgain(boxId: number, isShownOnly = true): void {
    this.outer.push(this.box);
    this.show({ id: boxId, isShownOnly, chosen: 0 });
  }

  /** Leads back to the box in which this one lies. */
  override hiddenSelf(): void {
    const outer = this.outer.pop();
    if (outer) this.show(outer);
    else super.hiddenSelf();
  }

  private show(box: Box): void {
    const row = itemInfo(box.id)?.row;
    this.box = box;
    this.owned = -1;
    this.rewards = listCell<ItemPair>(row && csvMgr.getDataById('ChoiceBox', row.UseGain)?.Award);
    this.frame.setTitle(row ? LMgr.TC(row.Name) : '');
    this.view.ViewModel.isOn = box.isShownOnly;
    this.refresh();
  }

  protected override regEvent(): void {
    const { lstAwards, btnUse } = this.view;
    lstAwards.onRowClick((_, index) => this.choose(index), this);
    btnUse.onClick(this.use, this);
  }

  /** Closes with the last box. While there are as many, what the player chooses stays. */
  private refresh(): void {
    const { id, isShownOnly } = this.box;
    const owned = App.U.getTotalAmount(id);
    if (owned === this.owned) return;
    this.owned = owned;
    if (owned === 0 && !isShownOnly) {
      this.hiddenSelf();
      return;
    }
    const most = Math.min(owned, Global.it().getBagMaxUseCount());
    this.slider.setRange(1, most, most);
    this.showRewards(this.rewards);
  }

  private drawReward(row: CommonItemSelectCell, reward: ItemPair, index: number): void {
    const { isShownOnly, chosen } = this.box;
    const choice = index === chosen ? Choice.Chosen : Choice.Open;
    row.show(reward, isShownOnly ? Choice.Shown : choice);
  }

  private choose(index: number): void {
    this.box.chosen = index;
    this.view.lstAwards.refresh();
  }

  private use(): void {
    const { id, chosen } = this.box;
    const stack = App.B.getBagItemDataByItemID(id);
    if (stack) BagMgr.it().sendUseItem(stack.id, Math.min(this.slider.value, stack.itemAmount), chosen);
  }
}
