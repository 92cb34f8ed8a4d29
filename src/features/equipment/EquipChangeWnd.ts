// Compares the worn piece with others of its place, and changes them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { BagItemData } from '#data/bag/BagItemData';
import { e } from '#types/events';
import { UI_EquipChangePanel } from '#ui/bindings/EquipRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { EquipAttribFullInfoObject } from './EquipAttribFullInfoObject';

export class EquipChangeWnd extends UIWindow<UI_EquipChangePanel> {
  static {
    this.register(UI_EquipChangePanel, { name: 'EquipChangeWnd', title: 21562 });
  }

  private chosen = '';
  private candidate!: EquipAttribFullInfoObject;

  override onInit(wornId: string): void {
    const { view } = this;
    this.own(EquipAttribFullInfoObject.on(view.leftInfo)).setData(wornId);
    this.candidate = this.own(EquipAttribFullInfoObject.on(view.rightInfo));
    this.captions({ txtTitle: 21567, txtTip: 21604, btnChange: 22087 });
    const worn = App.B.getDataByID(wornId);
    const others = worn ? App.B.getEquipArtifaceBySlot(worn.smallType, worn.skillType, [wornId]) : [];
    view.IsNone.isOn = others.length === 0;
    view.lstEquip.setVirtual();
    this.choose(others[0]?.id ?? '');
    this.rowsOf(view.lstEquip, CItemIcon, this.drawPiece)(others);
  }

  protected override regEvent(): void {
    this.view.btnChange.onClick(this.change, this);
  }

  private choose(id: string): void {
    this.chosen = id;
    this.candidate.setData(id);
    this.view.lstEquip.refresh();
  }

  private drawPiece(icon: CItemIcon, item: BagItemData): void {
    icon.isShowDefaultTip = false;
    icon.isShowName = true;
    icon.setItemData(item);
    icon.isSelected = item.id === this.chosen;
    icon.setCB(this.choose, this, item.id);
  }

  private change(): void {
    if (!this.chosen) return;
    CGame.dispatchEvent(e.e37011, this.chosen);
    this.hiddenSelf();
  }
}
