// The lair is built of two materials that the player brings.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { GodBeastMgr } from '#data/beasts/GodBeastMgr';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { UI_GodBeastBuildPanel } from '#ui/bindings/GodBeastRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { counted } from './counted';

/**
 * Shows how much of each of two materials has been brought to the lair and sends more on a tap.
 * The material number, 0 for the left side and 1 for the right, picks the build cost, the count
 * already brought and the value sent along with the altar's id. Both refresh and bring take their
 * figures from stateOf, so the look of a button and the answer to a tap follow the same rule. A
 * tap changes nothing here: the numbers move when an event calls refresh.
 */
const OWNED = 20979;
const BROUGHT = 20980;
const BRING = 20991;

export class GodBeastBuildPanel extends UIWindow<UI_GodBeastBuildPanel> {
  static {
    this.register(UI_GodBeastBuildPanel, { title: 20978, closedBy: ['bgMask'] });
  }

  protected override regEvent(): void {
    const { btnLeft, btnRight } = this.view;
    btnLeft.onClick(() => this.bring(0), this);
    btnRight.onClick(() => this.bring(1), this);
    this.listen(e.e29002, this.refresh);
    this.listenToGoods(this.refresh);
    this.listen(e.e29001, this.showBeasts);
  }

  /** Its first egg waits. */
  private showBeasts(): void {
    // This event can come before the lair is complete, and then the panel stays open.
    if (!App.P.getGodBeastData().IsComplete) return;
    this.hiddenSelf();
    CGame.ui.showPanel('GodBeastMainWnd');
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    // The order matters: the position in this list is the material number passed to stateOf.
    const sides = [
      [view.imgLeft, view.txtLeftName, view.txtLeftAmount, view.btnLeft],
      [view.imgRight, view.txtRightName, view.txtRightAmount, view.btnRight],
    ] as const;
    for (const [material, [picture, name, amount, button]] of sides.entries()) {
      const { item, needed, brought, owned } = this.stateOf(material);
      picture.url = itemInfo(item)?.row.Icon ?? '';
      name.text = LMgr.Targs(BROUGHT, getItemName(item), counted(brought, needed), needed);
      amount.text = LMgr.Targs(OWNED, owned);
      button.title = LMgr.Targs(BRING, getItemName(item));
      // Greyed for two reasons that bring tells apart. With 10 needed, 4 brought and 0 owned, a
      // tap shows the tip about missing items; with 10 brought, it does nothing.
      button.grayed = brought >= needed || owned <= 0;
    }
  }

  private stateOf(material: number) {
    // Without a cost entry both become 0, so a count of 0 already passes as enough and nothing is
    // sent.
    const [item = 0, needed = 0] = Global.it().getGodBeastBuildCost()[material] ?? [];
    const brought = App.P.getGodBeastData().getBuildItemCount(material);
    return { item, needed, brought, owned: App.U.getTotalAmount(item) };
  }

  private bring(material: number): void {
    const { item, needed, brought, owned } = this.stateOf(material);
    if (brought >= needed) return;
    const lair = service('CMapData')?.getBuildUnitByType(BuildType.BeastAltar);
    if (owned <= 0) App.U.showItemNotEnoughTip(item);
    else if (lair?.objId) GodBeastMgr.it().sendGodBeastBuild(lair.objId, material);
  }
}
