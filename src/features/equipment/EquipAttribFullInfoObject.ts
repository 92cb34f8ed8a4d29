// All about a piece in short, with what its slot adds.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { EquipData } from '#data/equipment/EquipData';
import { getItemName } from '#data/items/names';
import type { UI_EquipAttribSmallLine, UI_EquipFullInfoObject } from '#ui/bindings/EquipRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { EquipAttribSmallLine, showAttributes, stonesTitle } from './attributeLines';
import { bonusesOf, skillName, skillRow, skillState, slotGrade, slotLevel } from './worth';

const POWER = 'equip.ownPower';

export class EquipAttribFullInfoObject extends UIComponent<UI_EquipFullInfoObject> {
  static {
    register('EquipAttribFullInfoObject', this);
  }

  private icon!: CItemIcon;
  private lines: readonly EquipAttribSmallLine[] = [];
  private further: readonly EquipAttribSmallLine[] = [];

  override onInit(): void {
    const { view } = this;
    const line = (at: UI_EquipAttribSmallLine) => this.own(EquipAttribSmallLine.on(at));
    this.icon = this.own(CItemIcon.on(view.itemIcon));
    this.icon.isShowDefaultTip = false;
    this.lines = [view.baseAttrib_1, view.baseAttrib_2, view.baseAttrib_3].map(line);
    this.further = [view.exAttrib_1, view.exAttrib_2, view.exAttrib_3, view.exAttrib_4].map(line);
    this.captions({ txtTitle1: 21532, txtTitle3: 21534, txtSkillTip: 21539 });
  }

  setData(id: string): void {
    const { view } = this;
    const item = App.B.getDataByID(id);
    const piece = item?.equpInfo;
    if (!item || !piece) return;
    const slot = EquipData.it().getEquipSlotInfo(item.smallType, item.skillType);
    this.icon.setItemData(item);
    view.txtEName.text = getItemName(item.itemCfgID);
    view.txtFight.text = LMgr.Targs(POWER, piece.Power ?? 0);
    view.txtSlotLev.text = slot ? slotLevel(slot) : '';
    view.txtSlotQuality.text = slot ? slotGrade(slot) : '';
    this.captions({ txtTitle2: stonesTitle(piece) });
    showAttributes(piece, this.lines, this.further, bonusesOf(slot));
    const skill = skillRow(piece);
    view.SkillModel.selectedIndex = skillState(piece);
    view.txtSkillName.text = skill ? skillName(skill) : '';
    view.txtSkillDesc.text = skill ? LMgr.TC(skill.Desc) : '';
  }
}
