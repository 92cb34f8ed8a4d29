// Buttons that say what a tap costs.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import type { Row } from '#core/tables/Tables';
import type { UI_BtnCostIcon_2, UI_BtnCostIcon_3, UI_CItemButton } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { BadgedButton } from './BadgedButton';
import { ComRedDot } from './ComRedDot';

/**
 * Puts a price and the icon of its currency on a button. One class takes an item's id and a
 * number, writes the number itself and has a free state; the other two take a finished price text
 * and the currency's row, and differ in where they put the price. All of them leave the icon to
 * the same helper of `App.U`.
 */
const COLOURS = 4;

/** `button.setData(itemId, amount)`; an amount of 0 is free. */
export class CItemButton extends BadgedButton<UI_CItemButton> {
  static {
    register('CItemButton', this);
  }

  private colour = 0;

  override onInit(): void {
    super.onInit();
    // Shows the button as free until a price is given.
    this.setData(0, 0);
  }

  setData(itemId: number, amount: number): void {
    const { view } = this;
    view.IsFree.isOn = amount <= 0;
    // Negative amounts count as free too. Icon and price keep their former contents, to be
    // overwritten by the next real price.
    if (amount <= 0) return;
    App.U.setCommonCostInfo(view.costIcon, itemId);
    view.txtCost.text = CMath.numToString(amount);
  }

  setText(text: string): void {
    this.view.title = text;
  }

  get buttonColor(): number {
    return this.colour;
  }

  /** 0 red, 1 yellow, 2 blue, 3 green. */
  set buttonColor(colour: number) {
    // Anything outside 0 to 3 becomes 0, so 4 gives red, and the getter then answers 0 as well.
    this.colour = colour >= 0 && colour < COLOURS ? colour : 0;
    this.view.Type.selectedIndex = this.colour;
  }

  setCostColor(color: number): void {
    this.view.txtCost.color = color;
  }
}

/** The price in the title, and what it was before. */
export class BtnCostIcon_2 extends UIComponent<UI_BtnCostIcon_2> {
  static {
    register('BtnCostIcon_2', this);
  }

  setNoDisCountBtn(price: string, currency: Row<'Item'>): void {
    this.view.discount.isOn = false;
    this.view.title = price;
    App.U.setCommonCostInfo(this.view.costIcon, currency.Id);
  }

  setDisCountBtn(price: string, fullPrice: string, currency: Row<'Item'>): void {
    // Has to come first, since it also turns the discount off; the next line turns it on again.
    this.setNoDisCountBtn(price, currency);
    this.view.discount.isOn = true;
    this.view.title_1.text = fullPrice;
  }
}

/** The name in the title, and the price below it. */
export class BtnCostIcon_3 extends UIComponent<UI_BtnCostIcon_3> {
  static {
    register('BtnCostIcon_3', this);
  }

  private badge!: ComRedDot;

  override onInit(): void {
    this.badge = ComRedDot.on(this.view.redDot);
    this.badge.isVisible = false;
  }

  setBtnName(name = ''): void {
    this.view.title = name;
  }

  setNoDisCountBtn(price: string, currency: Row<'Item'>): void {
    this.view.title_1.text = price;
    App.U.setCommonCostInfo(this.view.costIcon, currency.Id);
  }

  protected override onDestroyChildren(): void {
    // The badge was made without `own`, so this class ends it itself.
    this.badge.onDestroy();
  }
}
