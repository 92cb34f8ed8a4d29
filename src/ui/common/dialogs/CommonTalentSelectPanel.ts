// Which plan of talents holds: for battles, for the city's defence, or for one saved team.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { OK } from '#core/language/commonTexts';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { PlayerCollegeSelType } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { TalentChangeType } from '#types/cdef/screens';
import { e } from '#types/events';
import { UI_CommonTalentSelectPanel } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows seven plans of talents, with `PageIdx` holding the one being looked at. The kind given at
 * opening decides which plan counts as active and where the choice goes: for a saved team, OK
 * dispatches e26013 with the page's index; for the other kinds, the activate button sends a
 * request to the server. Until one of these is pressed, turning pages changes nothing but the
 * display.
 */
const PLANS = 20974;
const USE = 54670;
const TITLES: Record<TalentChangeType, TextKey> = {
  [TalentChangeType.Type_0_DefaultTalent]: 20967,
  [TalentChangeType.Type_1_CityDefineTalent]: 20965,
  [TalentChangeType.Type_2_BattleTalent]: 20966,
  [TalentChangeType.Type_3_FightTeam]: 21272,
};

export class CommonTalentSelectPanel extends UIWindow<UI_CommonTalentSelectPanel> {
  static {
    this.register(UI_CommonTalentSelectPanel, { title: 20968 });
  }

  private kind = TalentChangeType.Type_0_DefaultTalent;
  /** Of the saved team. */
  private teamPlan = 0;
  private icons: readonly CPlayerTalentIcon[] = [];

  /** `plan`: what the saved team has now. */
  override onInit(kind: TalentChangeType, plan = 0): void {
    const { view } = this;
    this.kind = kind;
    this.teamPlan = plan;
    this.captions({ titleCell: PLANS, btnOK: OK, btnActive: USE, txtTitle: TITLES[kind] });
    const { btnModel_1, btnModel_2, btnModel_3, btnModel_4, btnModel_5, btnModel_6, btnModel_7 } = view;
    this.icons = [btnModel_1, btnModel_2, btnModel_3, btnModel_4, btnModel_5, btnModel_6, btnModel_7].map(
      (icon) => this.own(CPlayerTalentIcon.on(icon)),
    );
    this.listen(e.e15004, this.syncActive);
    this.syncPlans();
    // Needs `kind` and `teamPlan` stored first, because `activePlan` reads both.
    view.PageIdx.selectedIndex = this.activePlan;
    this.syncActive();
  }

  protected override regEvent(): void {
    const { PageIdx, btnActive, btnOK } = this.view;
    PageIdx.onChange(this.syncActive, this);
    btnActive.onClick(this.activate, this);
    btnOK.onClick(this.confirm, this);
  }

  private get isForTeam(): boolean {
    return this.kind === TalentChangeType.Type_3_FightTeam;
  }

  /**
   * A team's plan comes from the caller, the others from the player's skill data. The battle kind
   * has no index of its own here and shares the default one.
   */
  private get activePlan(): number {
    const { defaultTalentIdx, cityDefineTalentIdx } = App.P.getPlayerSkillData();
    if (this.isForTeam) return this.teamPlan;
    return this.kind === TalentChangeType.Type_1_CityDefineTalent ? cityDefineTalentIdx : defaultTalentIdx;
  }

  /** The plan that holds already can't be chosen again; that of a team is chosen with OK. */
  private syncActive(): void {
    const { ActType, PageIdx } = this.view;
    // With plan 2 active, page 2 turns the switch off and page 4 turns it on.
    ActType.isOn = !this.isForTeam && PageIdx.selectedIndex !== this.activePlan;
  }

  private syncPlans(): void {
    for (const [index, icon] of this.icons.entries()) {
      const tree = App.P.getPlayerSkillData().getTalentTree(index);
      tree?.syncCurrentType();
      // A plan without a tree still gets its icon, with type 0 and an empty name, but takes no
      // taps.
      icon.setData(index, tree !== null, tree?.viewType ?? 0, tree?.talentName ?? '');
      icon.view.touchable = tree !== null;
    }
    const { btnActive } = this.view;
    const [item, amount] = Global.it().getTalentChangeCost();
    btnActive.IsFreeModel.isOn = this.isFree;
    // When the change is free, or no cost is configured, the price's icon and text stay untouched.
    if (this.isFree || item === undefined || amount === undefined) return;
    App.U.setCommonCostInfo(btnActive.iconCost, item);
    btnActive.txtCost.text = amount;
  }

  private get isFree(): boolean {
    return App.P.getVip() >= Global.it().getTalentFreeVIPLev();
  }

  /**
   * Sends the change only if it is free or affordable. At a cost of 100 with 60 owned, the quick
   * purchase opens, with the full 100 as its amount, and no request goes out; exactly 100 is
   * enough. A missing cost stops a paying player silently.
   */
  private activate(): void {
    const [item, amount] = Global.it().getTalentChangeCost();
    if (!this.isFree) {
      if (item === undefined || amount === undefined) return;
      if (App.U.getTotalAmount(item) < amount) {
        App.U.speedyBuyByUse(item, amount, MergeEventType.BUY_AND_USE);
        return;
      }
    }
    const purpose =
      this.kind === TalentChangeType.Type_1_CityDefineTalent
        ? PlayerCollegeSelType._1
        : PlayerCollegeSelType._0;
    RoleInfoMgr.it().sendPlayerCollegeChange(purpose, this.view.PageIdx.selectedIndex);
  }

  /**
   * For kinds other than the team's, OK just closes, and a page that wasn't activated is
   * forgotten.
   */
  private confirm(): void {
    if (this.isForTeam) CGame.dispatchEvent(e.e26013, this.view.PageIdx.selectedIndex);
    this.hiddenSelf();
  }
}
