// An expert finds out which skill a piece has; then it's shown.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { getTotalAmount } from '#data/items/amounts';
import { getItemName } from '#data/items/names';
import { e } from '#types/events';
import { UI_ComEquipAppraisalPanel, UI_ComEquipAppraisalSuccessPanel } from '#ui/bindings/CommonRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { skillName, skillRow } from './worth';

const COST = 21559;
const SURE = 21606;

export class ComEquipAppraisePanel extends UIWindow<UI_ComEquipAppraisalPanel> {
  static {
    // Registered under a name that differs from its binding's; showPanel() is called with this
    // one.
    this.register(UI_ComEquipAppraisalPanel, { name: 'ComEquipAppraisePanel', title: 21535 });
  }

  private bagId = '';
  private icon!: CItemIcon;

  override onInit(id: string): void {
    // Kept for the request, which is sent only after the question has been answered.
    this.bagId = id;
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.captions({ txtDesc: 21558, btnJump: 21560, btnOK: 21561 });
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.appraise, this);
    // Opens the tip about the item whether or not enough is owned.
    this.view.btnJump.onClick(() => App.U.showItemNotEnoughTip(this.cost[0]), this);
    // Goods may arrive while the panel is open, so the bar and the amount are drawn again.
    for (const event of [e.e23001, e.e23002] as const) this.listen(event, this.refresh);
  }

  /**
   * Only the first pair of the configured cost counts. Without one, item and amount are both 0, so
   * callers needn't check for undefined.
   */
  private get cost(): readonly [item: number, amount: number] {
    const [pair] = Global.it().getEquipSkillAppraiseCost();
    return [pair?.[0] ?? 0, pair?.[1] ?? 0];
  }

  private refresh(): void {
    const { view } = this;
    const [item, amount] = this.cost;
    const owned = getTotalAmount(item);
    this.icon.setConfigData(item, 1);
    view.txtTip.text = LMgr.Targs(COST, amount, getItemName(item));
    view.barAmount.max = amount;
    // The bar stops at its maximum while the text tells the true amount: with 120 owned and 90
    // needed, the bar stands at 90 and the text says 120/90.
    view.barAmount.value = Math.min(owned, amount);
    view.barAmount.titleStr.text = `${owned}/${amount}`;
    view.IsComplete.isOn = owned >= amount;
  }

  private appraise(): void {
    const [item, amount] = this.cost;
    // Checked before the question is put, so nobody confirms a payment that can't be made.
    if (getTotalAmount(item) < amount) {
      App.U.showItemNotEnoughTip(item);
      return;
    }
    CommonTip.showTip({
      text: LMgr.TN(SURE),
      title: LMgr.TN(NOTICE),
      type: TipType.TIP_TYPE_2,
      // Runs only on a yes. The panel closes at once without waiting for the answer; the skill is
      // shown by the success panel below.
      onOk: () => {
        EquipMgr.it().sendEquipAtrifaceSkillLook(this.bagId);
        this.hiddenSelf();
      },
    });
  }
}

export class ComEquipAppraiseSuccessPanel extends UIWindow<UI_ComEquipAppraisalSuccessPanel> {
  static {
    this.register(UI_ComEquipAppraisalSuccessPanel, {
      name: 'ComEquipAppraiseSuccessPanel',
      closedBy: ['btnOK'],
    });
  }

  /**
   * Gets the bag id and looks the piece up itself, so the skill shown is what the bag holds when
   * the panel opens. Without a skill row both texts are emptied.
   */
  override onInit(id: string): void {
    const { view } = this;
    const item = App.B.getDataByID(id);
    const skill = skillRow(item?.equpInfo);
    this.own(CItemIcon.on(view.itemIcon)).setItemData(item);
    view.txtSkillName.text = skill ? skillName(skill) : '';
    view.txtSkillDesc.text = skill ? LMgr.TC(skill.Desc) : '';
    this.captions({ txtTitle: 21534, btnOK: 23135 });
    view.playTeXiao.play();
  }
}
