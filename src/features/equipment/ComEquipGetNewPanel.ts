// Presents a piece that has just been made.

import { App } from '#core/hub/App';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UI_ComEquipGetNewPanel, type UI_EquipAttribLine } from '#ui/bindings/CommonRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { ComEquipAttribLine, showAttributes, stonesTitle } from './attributeLines';

const POWER = 'equip.ownPower';
const GAINED = 21619;
const GAINED_NONE = 21620;

export class ComEquipGetNewPanel extends UIWindow<UI_ComEquipGetNewPanel> {
  static {
    this.register(UI_ComEquipGetNewPanel, { closedBy: ['btnOK'] });
  }

  /** `talent`: what the smiths have learned by it. */
  override onInit(id: string, talent = 0): void {
    const { view } = this;
    const item = App.B.getDataByID(id);
    const line = (at: UI_EquipAttribLine) => this.own(ComEquipAttribLine.on(at));
    const icon = this.own(CItemIcon.on(view.itemIcon));
    icon.isShowName = true;
    icon.setItemData(item);
    showAttributes(
      item?.equpInfo,
      [view.baseAttrib_1, view.baseAttrib_2, view.baseAttrib_3].map(line),
      [view.exAttrib_1, view.exAttrib_2, view.exAttrib_3, view.exAttrib_4].map(line),
    );
    view.HasSkill.isOn = (item?.equpInfo?.SId ?? 0) > 0;
    view.txtFight.text = LMgr.Targs(POWER, item?.equpInfo?.Power ?? 0);
    view.txtPValue.text = talent > 0 ? LMgr.Targs(GAINED, talent) : LMgr.TN(GAINED_NONE);
    this.captions({
      txtTitle1: 21532,
      txtTitle2: stonesTitle(item?.equpInfo),
      txtTitle3: 21534,
      txtSkillTip: 21539,
      btnOK: SURE,
    });
    view.playTeXiao.play();
  }
}
