// Puts up several houses at once, on the free places of the city.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { MapMgr } from '#map/messages/MapMgr';
import type { Point } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { UI_CreateBuildOneKeyPanel } from '#ui/bindings/HudRes';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { UIWindow } from '#ui/framework/UIWindow';
import { costs } from '#ui/utils/costs';
import { pricesOf, showPrice } from './prices';

const SEVERAL = 21060;
const HOW_MANY = 54845;
const NAME = 20201;

export class CreateBuildOneKeyPanel extends UIWindow<UI_CreateBuildOneKeyPanel> {
  static {
    this.register(UI_CreateBuildOneKeyPanel, { title: SEVERAL, closedBy: ['bgMask'] });
  }

  /**
   * Null until the window opens, and also when the table doesn't know the building; `showCosts`
   * and `build` then do nothing.
   */
  private row: Row<'Build'> | null = null;
  private places: readonly Point[] = [];
  private amount!: CommonGroupSlider;

  /**
   * `building` is an id of the Build table. The strip's cell passes `places` already cut to the
   * number that the player can pay, so the length of the list is also the upper limit of the
   * slider.
   */
  override onInit(building: number, places: readonly Point[]): void {
    const { view } = this;
    const row = csvMgr.getDataById('Build', building);
    // Row and places are set before the slider gets its callback, because `showCosts` reads the
    // row.
    this.row = row;
    this.places = places;
    this.captions({ btnBuild: SEVERAL, desStr: HOW_MANY });
    this.amount = this.own(CommonGroupSlider.on(view.numBar));
    this.amount.setChangeFunction(this.showCosts, this);
    // Starts at the most that is possible: five places give a range from 1 to 5, standing at 5.
    this.amount.setRange(1, places.length, places.length);
    if (!row) return;
    view.txtName.text = LMgr.Targs(NAME, LMgr.TC(row.Name), row.Level);
    view.txtDesc.text = App.U.getBuildDescInfo(row);
    view.imgLoader.url = ConstUI.getBuildResPath(row.MapResId);
    this.showCosts();
  }

  protected override regEvent(): void {
    this.view.btnBuild.onClick(this.build, this);
  }

  private showCosts(): void {
    if (!this.row) return;
    const { view } = this;
    const prices = pricesOf(this.row);
    const parts = [
      [view.resIcon1, view.txtCost1],
      [view.resIcon2, view.txtCost2],
      [view.resIcon3, view.txtCost3],
      [view.resIcon4, view.txtCost4],
    ] as const;
    // The pages count from 0, so a building with two prices uses page 1.
    view.ResCount.selectedIndex = prices.length - 1;
    for (const [place, [icon, field]] of parts.entries()) {
      const price = prices[place];
      if (!price) continue;
      costs.setCommonCostInfo(icon, price[0]);
      // The price is for all of them together: 200 each with the slider at 3 shows 600, and the
      // colour is judged by the 600 as well.
      showPrice(field, [price[0], price[1] * this.amount.value]);
    }
  }

  private build(): void {
    if (!this.row) return;
    // The slider says how many, the list says where: at 3 out of five places the first three are
    // sent, in the order they came in. The message takes the building's type, not its id.
    MapMgr.it().sendCreateBuildOneKey(this.row.Type, this.places.slice(0, this.amount.value));
    // The same event that a tap on the strip of buildings sends.
    CGame.dispatchEvent(e.e10009);
    this.hiddenSelf();
  }
}
