// The player's talents: plans of them, each a tree in three branches.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getEMoneyCfgID } from '#data/items/amounts';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import type { PlayerCollegeData } from '#data/talents/PlayerCollegeData';
import { e } from '#types/events';
import { type UI_PlayerCollegeCell, UI_PlayerCollegeWnd } from '#ui/bindings/RoleInfoRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { payFor } from '#ui/utils/payFor';
import { PlayerCollegeIcon } from './PlayerCollegeIcon';
import { activate, planViews, priceOf, showActivation, showPlan } from './plans';

const RESET = 23349;
const RESET_QUESTION = 21142;
const ADD_FOR_VIP = 20971;
const ADD_FOR_PRICE = 20969;
const NO_MORE = 20970;
const FREE_FROM = 21059;
/**
 * In the order of the tabs and of the pages of CollegeType, as is ABOUT_BRANCH. The tables count
 * the same branches from 1, hence the i + 1 and branch + 1 below.
 */
const BRANCHES = ['talent.war', 'talent.growth', 'talent.care'] as const;
const ABOUT_BRANCH = [23332, 23330, 23331] as const;

/**
 * A function and not a constant, so the player's data is looked up at each use and not while the
 * module loads.
 */
const talents = (): PlayerCollegeData => App.P.getPlayerSkillData();

/**
 * One place in the grid of a branch: the lines drawn through it and perhaps a talent on top.
 */
interface TreeCell {
  plan: number;
  strokes: number;
  /** 0: only strokes. */
  talent: number;
}

export class PlayerCollegeCell extends UIComponent<UI_PlayerCollegeCell> {
  static {
    register('PlayerCollegeCell', this);
  }

  private icon!: PlayerCollegeIcon;

  override onInit(): void {
    this.icon = this.own(PlayerCollegeIcon.on(this.view.collegeIcon));
  }

  /**
   * A place without a talent gets only its strokes and is left before the icon is touched;
   * ShowSkill is off by then. Otherwise the level and the lock are those of the plan in the cell,
   * and a tap opens the panel for that same plan and talent.
   */
  setData({ plan, strokes, talent }: TreeCell): void {
    this.viewName = `cellege_${talent}`;
    this.view.LineModel.selectedIndex = strokes;
    this.view.ShowSkill.isOn = talent > 0;
    if (talent === 0) return;
    const all = talents();
    this.icon.setData(talent, all.getTalentCollegeLevel(plan, talent), all.getCollegeIsUnlock(plan, talent));
    this.icon.setCB(() => CGame.ui.showPanel('PlayerCollegeUpgradePanel', plan, talent), this);
  }
}

/**
 * Keeps two notions of the plan: PageIndex is what was tapped, while plan is what is drawn and
 * acted on. onPlan brings them together, taking over a plan the player has and turning the page
 * back for one that must be acquired first. Requests go out through RoleInfoMgr, and the two
 * events listened to bring everything up to date through draw.
 */
export class PlayerCollegeWnd extends UIWindow<UI_PlayerCollegeWnd> {
  static {
    this.register(UI_PlayerCollegeWnd, { title: 20940, coversMap: true });
  }

  private plan = 0;
  /**
   * The position of an icon here is the index of its plan, which drawPlans relies on.
   */
  private icons: readonly CPlayerTalentIcon[] = [];
  private current!: CPlayerTalentIcon;
  private showTree!: ShowRows<TreeCell>;

  /** Without a plan with the active one. */
  override onInit(plan = -1): void {
    const { view } = this;
    this.plan = plan >= 0 ? plan : talents().defaultTalentIdx;
    this.icons = planViews(view).map((icon) => this.own(CPlayerTalentIcon.on(icon)));
    this.current = this.own(CPlayerTalentIcon.on(view.btnCurrent));
    this.captions({ txtInfo_1: 23333, txtInfo_2: 23334, BtnEdit: 'profile.change' });
    this.showTree = this.rowsOf(view.lstColleges, PlayerCollegeCell);
    for (const [i, tab] of this.tabs.entries()) tab.txtName.text = LMgr.TN(BRANCHES[i]);
    view.btnReset.txtInfo.text = LMgr.TN(RESET);
    const price = priceOf(Global.it().getTalentResetCost());
    if (price) {
      App.U.setCommonCostInfo(view.btnReset.iconCost, price[0]);
      view.btnReset.title = String(price[1]);
    }
    // The page is set to the plan already stored, so onPlan would have nothing to do if it were
    // told of this change.
    view.PageIndex.selectedIndex = this.plan;
    this.draw();
  }

  protected override onOpenedAgain(plan = -1): void {
    // Only the page is turned. The rest is left to onPlan, so a plan the player doesn't have is
    // offered here too and not simply shown. Without a plan the window stays where it was.
    if (plan >= 0) this.view.PageIndex.selectedIndex = plan;
  }

  protected override regEvent(): void {
    const { view } = this;
    view.PageIndex.onChange(this.onPlan, this);
    view.CollegeType.onChange(this.onBranch, this);
    view.BtnEdit.onClick(() => CGame.ui.showPanel('PlayerTalentRenamePanel', this.plan), this);
    view.btnActive.onClick(() => activate(this.plan), this);
    view.btnReset.onClick(this.reset, this);
    for (const event of [e.e15003, e.e15004] as const) this.listen(event, this.draw);
  }

  private get tabs() {
    const { btnType1, btnType2, btnType3 } = this.view;
    return [btnType1, btnType2, btnType3];
  }

  // ---- what is shown -------------------------------------------------------------------------------------------------

  private draw(): void {
    const { view, plan } = this;
    const tree = talents().getTalentTree(plan);
    this.drawPlans();
    // The points belong to the player, and each plan spends them on its own: with 30 in total and
    // 12 used in this plan, 18 are left. It's never shown below 0.
    view.txtLastPoint.text = Math.max(0, talents().totalPoint - (tree?.usePoint ?? 0));
    view.txtCurName.text = tree?.talentName ?? '';
    for (const [i, tab] of this.tabs.entries()) tab.title = `x${tree?.getUsePointByType(i + 1) ?? 0}`;
    view.btnReset.enabled = (tree?.usePoint ?? 0) > 0;
    const isActive = plan === talents().defaultTalentIdx;
    const free = Global.it().getTalentFreeVIPLev();
    view.IsActive.isOn = isActive;
    // The hint about free changes is for those who could use it: the plan isn't the active one,
    // and the VIP level is still below the free one.
    view.ShowExchangeTip.isOn = !isActive && App.P.getVip() < free;
    view.txtExchangeTip.text = LMgr.Targs(FREE_FROM, free);
    showActivation(view.btnActive);
    this.drawTree();
  }

  /** The first that the player doesn't have yet tells its price. */
  private drawPlans(): void {
    const owned = talents().getTotalTalentCount();
    for (const [index, icon] of this.icons.entries()) {
      showPlan(icon, index);
      icon.view.ShowRedDot.isOn = talents().getTalentRedHotFlag(index);
      // Plans are owned from the first one on, so the count is also the index of the first missing
      // one. With 2 owned, the icon at index 2 tells its price; with all of them owned, none does.
      if (index !== owned) continue;
      // Free comes before the price, in the same order as in offerPlan, so the icon promises what
      // the tap then offers.
      if (this.isNextFree) icon.showFree();
      else if (this.priceOfNext) icon.setUnlockCost(...this.priceOfNext);
    }
    showPlan(this.current, this.plan);
  }

  private drawTree(): void {
    const { view, plan } = this;
    const branch = view.CollegeType.selectedIndex;
    const lines = csvMgr.getDataArr('PlayerCollegeUI', { Type: branch + 1 });
    // Each row of the table gives several cells, and flatMap puts them one after another in the
    // order of the table.
    this.showTree(
      lines.flatMap(({ LinePos, CollegePos }): TreeCell[] => {
        const ids = listCell<number>(CollegePos);
        // The two lists run side by side, and LinePos decides how many cells there are. Strokes 1,
        // 2, 3 with ids 0, 101 make three cells with talents 0, 101 and 0, as a missing id counts
        // as none.
        return listCell<number>(LinePos).map((strokes, i) => ({ plan, strokes, talent: ids[i] ?? 0 }));
      }),
    );
    view.txtDesInfo.text = LMgr.TN(ABOUT_BRANCH[branch]);
  }

  private onBranch(): void {
    // Back to the top, since a place scrolled to in one branch means nothing in the next.
    this.view.lstColleges.scrollToRow(0);
    this.drawTree();
  }

  // ---- plans ---------------------------------------------------------------------------------------------------------

  private get priceOfNext(): readonly [item: number, amount: number] | undefined {
    // The costs are indexed by how many plans are owned, so with 2 owned the entry at index 2 is
    // taken. Past the end an empty price is passed on, and offerPlan answers an undefined result
    // by saying that there are no more.
    return priceOf(Global.it().getTalentActiveCost()[talents().getTotalTalentCount()] ?? []);
  }

  private get isNextFree(): boolean {
    // With 3 plans granted by VIP and 2 owned, the next one is free; with 3 owned it has to be
    // paid for.
    return App.P.getVIPTalentCount() > talents().getTotalTalentCount();
  }

  /** A plan that the player doesn't have is offered. */
  private onPlan(): void {
    const { PageIndex } = this.view;
    // Also stops the round that would start if turning the page back further down is itself
    // reported as a change.
    if (PageIndex.selectedIndex === this.plan) return;
    if (PageIndex.selectedIndex < talents().getTotalTalentCount()) {
      this.plan = PageIndex.selectedIndex;
      this.draw();
      return;
    }
    // Turned back before the offer, so the page fits the plan that is still drawn, even if the
    // player declines.
    PageIndex.selectedIndex = this.plan;
    this.offerPlan();
  }

  private offerPlan(): void {
    const owned = talents().getTotalTalentCount();
    // Only sends the request, without saying which plan. It's handed on as what to do after
    // consent, whether the plan is free or paid for.
    const add = () => RoleInfoMgr.it().sendPlayerTalentActivate();
    const title = LMgr.TN(NOTICE);
    const price = this.priceOfNext;
    if (this.isNextFree)
      CommonTip.showTip({ text: LMgr.TN(ADD_FOR_VIP), title, type: TipType.TIP_TYPE_2, onOk: add });
    else if (price) {
      // How many can still be added, this one included: 6 costs and 2 owned leave 4.
      const left = Global.it().getTalentActiveCost().length - owned;
      payFor({ price, question: LMgr.Targs(ADD_FOR_PRICE, left) }, add);
    } else CommonTip.showTip({ text: LMgr.TN(NO_MORE), title });
  }

  /** Only cash is asked about. */
  private reset(): void {
    const price = priceOf(Global.it().getTalentResetCost());
    if (!price) return;
    // For any other currency the question stays undefined, and payFor gets the price alone.
    const question = price[0] === getEMoneyCfgID() ? LMgr.TN(RESET_QUESTION) : undefined;
    payFor({ price, question }, () => RoleInfoMgr.it().sendPlayerCollegeReset(this.plan));
  }
}
