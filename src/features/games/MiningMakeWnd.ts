// Makes mining stones of others, one or as many as the player can.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CMath } from '#core/runtime/CMath';
import { BagMgr } from '#data/bag/BagMgr';
import { BagSortData } from '#data/bag/BagSortData';
import { type StoneRecipe, stoneRecipes, timesWithinReach } from '#data/games/MiningData';
import { getTotalAmount } from '#data/items/amounts';
import { tell } from '#data/tell';
import { Item_Type, type ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_MakeCell, UI_MiningMakeWnd } from '#ui/bindings/MiningRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the recipes with what each costs and what the player owns, and sends the chosen one with
 * how often it is to be carried out. Four events lead to the same redraw, which looks up the owned
 * amounts anew. Both make buttons share one path and differ only in how they count. The exchange
 * button passes the stones from the bag on to another window, for members of a family only.
 */
const LABELS = { makeBtn: 50028, exchangeBtn: 50002, oneKeyMakeBtn: 23369 } as const;
const CHOOSE_FIRST = 50018;
const TOO_LITTLE = 50017;
const JOIN_FIRST = 54178;
const [ENOUGH, LACKING] = [0xffc15d, 0xff0000] as const;

class MakeCell extends UIComponent<UI_MakeCell> {
  private product!: CItemIcon;
  private showCost!: ShowRows<ItemPair>;

  override onInit(): void {
    this.product = this.own(CItemIcon.on(this.view.resulltItem));
    this.product.isShowNum = true;
    this.showCost = this.rowsOf(this.view.itemList, CItemIcon, (icon, [item, needed]: ItemPair) => {
      const owned = getTotalAmount(item);
      icon.isShowNum = true;
      icon.setConfigData(item, needed);
      // This comes after setConfigData, which was given the needed number, so that the text ends
      // as owned over needed: 3 of 5 reads 3/5 in the colour for lacking, 5 of 5 counts as enough.
      icon.setAmount(`${CMath.numToString(owned)}/${needed}`);
      icon.view.numLabel.color = owned < needed ? LACKING : ENOUGH;
    });
  }

  setData({ product, cost }: StoneRecipe): void {
    this.product.setConfigData(...product);
    this.showCost(cost);
  }
}

export class MiningMakeWnd extends UIWindow<UI_MiningMakeWnd> {
  static {
    this.register(UI_MiningMakeWnd, { title: 50015, closedBy: ['bgMask'] });
  }

  /**
   * Fetched once and never replaced, so the selected index of the list always fits this array.
   */
  private readonly recipes = stoneRecipes();
  private showRecipes!: ShowRows<StoneRecipe>;

  override onInit(): void {
    const { view } = this;
    this.captions(LABELS);
    this.showRecipes = this.rowsOf(view.subList, MakeCell);
    for (const change of [e.e23001, e.e23002, e.e23003, e.e23006] as const)
      this.listen(change, this.updateList);
    this.updateList();
    // Chooses the first recipe that can be made at least once. If there is none the index is -1,
    // and make then asks the player to choose.
    view.subList.selectedIndex = this.recipes.findIndex((recipe) => timesWithinReach(recipe) > 0);
  }

  protected override regEvent(): void {
    const { view } = this;
    view.makeBtn.onClick(() => this.make(() => 1), this);
    view.oneKeyMakeBtn.onClick(() => this.make(timesWithinReach), this);
    view.exchangeBtn.onClick(this.exchange, this);
  }

  /** What the bag holds has changed; the choice stays. */
  updateList(): void {
    this.showRecipes(this.recipes);
  }

  /**
   * A recipe out of reach is refused before anything is sent. The count is worked out at the tap,
   * from the recipe chosen then.
   */
  private make(times: (recipe: StoneRecipe) => number): void {
    const recipe = this.recipes[this.view.subList.selectedIndex];
    if (!recipe) tell(CHOOSE_FIRST);
    else if (timesWithinReach(recipe) < 1) tell(TOO_LITTLE);
    else BagMgr.it().sendMergeItem(recipe.id, times(recipe));
  }

  private exchange(): void {
    // Read at the tap, so the exchange window gets the stones of this moment.
    const stones = App.B.getItemsByType([new BagSortData(Item_Type.Mate)]);
    if (App.F.getHasFamily()) CGame.ui.showPanel('MiningExchangeWnd', stones);
    else tell(JOIN_FIRST);
  }
}
