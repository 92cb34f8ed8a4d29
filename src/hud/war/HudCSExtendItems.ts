// The items that only help in a war between servers, in a strip that slides in from the edge.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { getTotalAmount } from '#data/items/amounts';
import { type ItemInfo, itemsOfType } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import { Tween } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { CSMapMgr } from '#map/messages/CSMapMgr';
import { Item_Type } from '#protocol/index';
import { e } from '#types/events';
import type { UI_CSExtendItems } from '#ui/bindings/HudRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

const NONE_LEFT = 21860;
/** ms that it takes to slide in or out. */
const SLIDE = 200;

export class HudCSExtendItems extends UIComponent<UI_CSExtendItems> {
  static {
    register('HudCSExtendItems', this);
  }

  private showItems!: ShowRows<ItemInfo>;
  private isOut = true;

  override onInit(): void {
    this.view.visible = false;
    this.showItems = this.rowsOf(this.view.lstItems, CItemIcon, this.drawItem);
  }

  protected override regEvent(): void {
    this.listen(e.e23001, this.syncView);
    this.listen(e.e23002, this.syncView);
    this.listen(e.e10036, () => this.slide(false));
  }

  syncView(): void {
    this.showItems([...itemsOfType(Item_Type.FixedReel), ...itemsOfType(Item_Type.FindUser)]);
  }

  private drawItem(icon: CItemIcon, item: ItemInfo): void {
    const amount = getTotalAmount(item.id);
    icon.isShowNum = true;
    icon.isShowDefaultTip = false;
    icon.setConfigData(item.id, amount);
    icon.view.grayed = amount <= 0;
    icon.setCB(this.use, this, item);
  }

  private use({ id, type }: ItemInfo): void {
    if (this.isOut) return;
    if (getTotalAmount(id) <= 0) {
      tell(NONE_LEFT);
      return;
    }
    if (!wars.IsInCrossServiceSucffleMap || !CMapData.it().IsInCSMap) return;
    if (type === Item_Type.FixedReel) CGame.dispatchEvent(e.e100104);
    else CSMapMgr.it().sendUseFindUser(id);
    this.slide(false);
  }

  // ---- in and out --------------------------------------------------------------------------------------------------

  toggle(): void {
    this.slide(this.isOut);
  }

  /** Out of the edge beside its button, or back behind it. */
  private slide(isIn: boolean): void {
    if (isIn === !this.isOut) return;
    this.isOut = !isIn;
    if (isIn) this.syncView();
    const { view } = this;
    const room = view.parent?.width ?? 0;
    const away = App.isRTFModel ? -view.width : room;
    if (isIn) view.x = away;
    view.visible = true;
    const beside = App.isRTFModel ? BUTTON : room - view.width - BUTTON;
    Tween.get(view, { override: true })
      .to({ x: isIn ? beside : away }, SLIDE)
      .call(() => {
        view.visible = !this.isOut;
      });
  }
}

/** Room for the button that opens it. */
const BUTTON = 110;
