// Books that were drawn, or bound of their pages.
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { itemInfo } from '#data/items/itemInfo';
import { getColorString, getItemName } from '#data/items/names';
import type { SkillShow } from '#protocol/index';
import { type UI_HeroGetNewSkillCell, UI_HeroGetNewSkillPanel } from '#ui/bindings/HeroRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { HeroSkillListObjectCell } from './HeroSkillList';

const MADE_OF = 20553;

class HeroGetNewSkillCell extends UIComponent<UI_HeroGetNewSkillCell> {
  private cell!: HeroSkillListObjectCell;

  override onInit(): void {
    this.cell = this.own(HeroSkillListObjectCell.on(this.view.skillIcon));
  }

  setData({ SId, SNum, MId, MNum }: SkillShow): void {
    this.cell.setConfig(SId);
    this.cell.setAmount(SNum);
    const pages = getColorString(`${getItemName(MId)} x${MNum}`, itemInfo(MId)?.quality ?? 0);
    this.view.txtDesc.text = MNum > 0 ? LMgr.Targs(MADE_OF, pages) : '';
  }
}

export class HeroGetNewSkillPanel extends UIWindow<UI_HeroGetNewSkillPanel> {
  static {
    this.register(UI_HeroGetNewSkillPanel, { closedBy: ['btnOK'] });
  }

  override onInit(books: readonly SkillShow[]): void {
    const { lstSkills, btnOK } = this.view;
    btnOK.title = LMgr.TN(OK);
    this.rowsOf(lstSkills, HeroGetNewSkillCell)(books);
  }
}
