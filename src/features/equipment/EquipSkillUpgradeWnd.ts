// Trains the skill of a worn piece with the help of another one, which is used up.

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import type { BagItemData } from '#data/bag/BagItemData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { e } from '#types/events';
import { UI_EquipSkillUpgradeWnd } from '#ui/bindings/EquipRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { EquipMateInfoLine } from './EquipMateInfoLine';
import { SkillState, skillName, skillRow, skillState } from './worth';

/**
 * Pairs the piece being trained with a teacher from the bag and shows what the training would do.
 * The window keeps two ids; refresh looks both up again and redraws everything from them, so
 * clicks and events merely change an id or the page and then call refresh. The list page picks the
 * teacher, the work page shows both skills, the cost and the outcome, and train sends the two ids.
 */
const REPLACES = 21608;
const CHANCE = 21609;
const HIGHEST = 21616;
const LIST_TITLE = 'equip.teacher';

/** Pages of `OpenModel`. */
const enum Show {
  List = 0,
  Work = 1,
}

export class EquipSkillUpgradeWnd extends UIWindow<UI_EquipSkillUpgradeWnd> {
  static {
    this.register(UI_EquipSkillUpgradeWnd, { title: 21446 });
  }

  /**
   * Ids are kept instead of the items, so a piece that has left the bag is noticed at the next
   * refresh.
   */
  private trained = '';
  private teacher = '';
  private icons!: Record<'trained' | 'teacher', CItemIcon>;
  private cost!: EquipMateInfoLine;
  private showPieces!: ShowRows<BagItemData>;

  override onInit(id: string): void {
    const { view } = this;
    this.trained = id;
    this.icons = {
      trained: this.own(CItemIcon.on(view.iconCurrent)),
      teacher: this.own(CItemIcon.on(view.iconNew)),
    };
    for (const icon of Object.values(this.icons)) icon.isShowDefaultTip = false;
    this.cost = this.own(EquipMateInfoLine.on(view.mCostPointInfo));
    // A virtual list reuses its icons for other pieces while scrolling, so drawPiece has to set
    // everything that can differ between two pieces.
    view.lstEquip.setVirtual();
    this.showPieces = this.rowsOf(view.lstEquip, CItemIcon, this.drawPiece);
    this.captions({
      txtTitle1: 21534,
      txtTitle2: 21534,
      txtEquipTitle: LIST_TITLE,
      txtEquipTip: 21604,
      btnEQSelected: SURE,
      btnListClose: 23337,
      btnView: 21535,
      btnWork: 21615,
      txtSkillViewTip: 21539,
    });
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.iconNew.onClick(() => this.show(Show.List), this);
    for (const button of [view.btnEQSelected, view.btnListClose])
      button.onClick(() => this.show(Show.Work), this);
    view.btnDelete.onClick(this.drop, this);
    view.btnView.onClick(() => CGame.ui.showPanel('ComEquipAppraisePanel', this.teacher), this);
    view.btnWork.onClick(this.train, this);
    // Events about another piece are ignored. For the trained one the teacher is dropped and the
    // list opens for the next choice.
    this.listen(e.e37014, (id) => {
      if (id === this.trained) this.drop();
    });
    for (const event of [e.e37013, e.e23001, e.e23002] as const) this.listen(event, this.refresh);
  }

  private show(page: Show): void {
    this.view.OpenModel.selectedIndex = page;
    this.refresh();
  }

  private train(): void {
    // The cost is checked after the teacher, so no message about a missing item appears while
    // there is no teacher.
    if (this.teacher && this.cost.check())
      EquipMgr.it().sendEquipAtrifaceSkillFoster(this.trained, this.teacher);
  }

  private drop(): void {
    // Cleared before show, whose refresh would otherwise draw the old teacher again.
    this.teacher = '';
    this.show(Show.List);
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view, icons } = this;
    const trained = App.B.getDataByID(this.trained);
    const teacher = App.B.getDataByID(this.teacher);
    const own = skillRow(trained?.equpInfo);
    const other = skillRow(teacher?.equpInfo);
    if (trained) icons.trained.setItemData(trained);
    view.txtSkillName.text = own ? skillName(own) : '';
    view.txtSkillDesc.text = own ? LMgr.TC(own.Desc) : '';
    if (teacher) icons.teacher.setItemData(teacher);
    else {
      icons.teacher.clear();
      // Forgets an id whose piece is no longer in the bag, so that train can't send it.
      this.teacher = '';
    }
    view.txtSkillNameNew.text = other ? skillName(other) : '';
    view.txtSkillDescNew.text = other ? LMgr.TC(other.Desc) : '';
    // The way back from the list to the work page opens once a teacher is chosen.
    view.btnEQSelected.enabled = view.btnListClose.visible = teacher !== null;
    view.ActModel.selectedIndex = teacher ? skillState(teacher.equpInfo) : SkillState.None;
    this.tellOutcome(trained, teacher);
    // Just the first entry of the configured cost is used; with an empty list the line stays as it
    // was.
    const [cost] = Global.it().getEquipSkillUpgradeCost();
    if (cost) this.cost.setItemCost(cost[0], cost[1]);
    // The trained piece is left out, so it can't be its own teacher. The list is drawn last
    // because the marks in it depend on the teacher settled above.
    this.showPieces(App.B.getAllSkillEquipAltiface().filter(({ id }) => id !== this.trained));
  }

  /** The same skill may rise; another one takes its place. */
  private tellOutcome(trained: BagItemData | null, teacher: BagItemData | null): void {
    const { txtTipNew, btnWork } = this.view;
    const [own, other] = [skillRow(trained?.equpInfo), skillRow(teacher?.equpInfo)];
    // Both pieces need a skill. The button may still be turned off below, when the skill can't
    // rise further.
    btnWork.enabled = own !== null && other !== null;
    // Emptied before the return, or the outcome of an earlier pair would remain.
    txtTipNew.text = '';
    if (!own || !other) return;
    // Different skills are compared by SkillId, and the level plays no part in that case. For the
    // same skill below the highest level, the chance is Odds from the teacher's row divided by
    // 100, so 2500 gives 25.
    if (own.SkillId !== other.SkillId)
      txtTipNew.text = LMgr.Targs(REPLACES, LMgr.TC(own.Name), own.Level, LMgr.TC(other.Name), other.Level);
    else if (own.Level >= Global.it().getEquipSkillMaxLevel()) {
      txtTipNew.text = LMgr.TN(HIGHEST);
      btnWork.enabled = false;
    } else txtTipNew.text = LMgr.Targs(CHANCE, CMath.numToString(other.Odds / 100));
  }

  private drawPiece(icon: CItemIcon, item: BagItemData): void {
    icon.isShowDefaultTip = false;
    icon.isShowName = true;
    icon.setItemData(item);
    icon.isEquipSelected = item.id === this.teacher;
    // Set anew with each drawing, so a reused icon picks the piece it shows now. The refresh draws
    // the list again, which moves the mark from the old teacher to the new one.
    icon.setCB(() => {
      this.teacher = item.id;
      this.refresh();
    }, this);
  }
}
