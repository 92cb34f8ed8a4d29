// Presents a piece that has just been made.

import { App } from '#core/hub/App';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { e } from '#types/events';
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

  private icon!: CItemIcon;
  private lines: ComEquipAttribLine[] = [];
  private further: ComEquipAttribLine[] = [];

  /** `talent`: what the smiths have learned by it. */
  override onInit(id: string, talent = 0): void {
    const { view } = this;
    const line = (at: UI_EquipAttribLine) => this.own(ComEquipAttribLine.on(at));
    this.icon = this.own(CItemIcon.on(view.itemIcon));
    this.icon.isShowName = true;
    this.lines = [view.baseAttrib_1, view.baseAttrib_2, view.baseAttrib_3].map(line);
    this.further = [view.exAttrib_1, view.exAttrib_2, view.exAttrib_3, view.exAttrib_4].map(line);
    view.txtPValue.text = talent > 0 ? LMgr.Targs(GAINED, talent) : LMgr.TN(GAINED_NONE);
    this.captions({ txtTitle1: 21532, txtTitle3: 21534, txtSkillTip: 21539, btnOK: SURE });
    this.showPiece(id);
    // It may come later than the news that it's made.
    this.listen(e.e23001, (ids) => ids.includes(id) && this.showPiece(id));
    view.playTeXiao.play();
  }

  private showPiece(id: string): void {
    const { view } = this;
    const item = App.B.getDataByID(id);
    const piece = item?.equpInfo;
    this.icon.setItemData(item);
    showAttributes(piece, this.lines, this.further);
    view.HasSkill.isOn = (piece?.SId ?? 0) > 0;
    view.txtFight.text = LMgr.Targs(POWER, piece?.Power ?? 0);
    this.captions({ txtTitle2: stonesTitle(piece) });
  }
}
