// Takes a research of the city to its next level, with what the player owns or with cash for what is missing.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getEMoneyCfgID } from '#data/items/amounts';
import { CollegeMgr } from '#data/research/CollegeMgr';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { UI_CollegeUpgradeWnd } from '#ui/bindings/CollegeRes';
import { CResLine } from '#ui/common/rows/CResLine';
import { UIWindow } from '#ui/framework/UIWindow';
import { payFor } from '#ui/utils/payFor';
import { CollegeListCell } from './CollegeListCell';
import { goToMissing, HIGHEST, researchRow, type Step, showNeeds, stepOf } from './step';

const RESEARCH = 54661;
const WITH_CASH = 54662;
const AFTERWARDS = 23282;
const NEEDS = 23283;
const NOT_ENOUGH = 10202;
const PAY_MISSING = 21138;

/** Pages of `UseEMoney`. */
const enum Ways {
  None = 0,
  Owned = 1,
  Cash = 2,
}

export class CollegeUpgradeWnd extends UIWindow<UI_CollegeUpgradeWnd> {
  static {
    this.register(UI_CollegeUpgradeWnd, { closedBy: ['bgMask'] });
  }

  private researchId = 0;
  /**
   * Null at the highest level, where nothing is left to research; the three buttons then do
   * nothing.
   */
  private step: Step | null = null;
  private icons!: Record<'current' | 'next' | 'highest', CollegeListCell>;
  private lines: readonly CResLine[] = [];

  override onInit(id: number): void {
    const { view } = this;
    this.icons = {
      current: this.own(CollegeListCell.on(view.iconCurrent)),
      next: this.own(CollegeListCell.on(view.iconNext)),
      highest: this.own(CollegeListCell.on(view.iconMax)),
    };
    const { comRes1, comRes2, comRes3, comRes4, comRes5, comRes6 } = view;
    this.lines = [comRes1, comRes2, comRes3, comRes4, comRes5, comRes6].map((line) =>
      this.own(CResLine.on(line)),
    );
    this.captions({ btnUpgrade: RESEARCH, btnFast: WITH_CASH, btnJump: GO });
    this.captions({ desStr_0: AFTERWARDS, desStr_1: NEEDS });
    // Last, because it draws at once and needs the icons and lines made above.
    this.show(Number(id));
  }

  protected override onOpenedAgain(id: number): void {
    // The window is kept and shows the new id; icons, lines and captions from `onInit` are used
    // again.
    this.show(Number(id));
  }

  protected override onTopAgain(): void {
    this.draw();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnUpgrade.onClick(this.research, this);
    view.btnFast.onClick(this.payMissing, this);
    view.btnJump.onClick(this.jump, this);
    this.listen(e.e25001, this.onResearched);
    for (const event of [e.e20016, e.e20029, e.e11000, e.e23001, e.e23002] as const)
      this.listen(event, this.draw);
  }

  private show(id: number): void {
    this.researchId = id;
    this.draw();
  }

  private draw(): void {
    const { view, icons } = this;
    const row = researchRow(this.researchId);
    // An id without a row changes nothing: the earlier drawing and the earlier `step` stay.
    if (!row) return;
    this.frame.setTitle(LMgr.TC(row.Name));
    view.txtTitle.text = App.U.getCollegeDescInfo(row);
    this.step = stepOf(row);
    // The highest level has a page of its own. `UseEMoney` and `UseCityLev` are reset as well,
    // since an earlier research in the same window may have left them on.
    if (!this.step) {
      icons.highest.setData(row.Id);
      view.ResCount.selectedIndex = HIGHEST;
      view.UseEMoney.selectedIndex = Ways.None;
      view.UseCityLev.isOn = false;
      return;
    }
    icons.current.setData(row.Id);
    icons.next.setData(row.NextId);
    const { isOpen, shortfall } = this.step;
    // Fills the lines with what the step needs and answers with the page for `ResCount`. The lines
    // lead to the same place as `btnJump`.
    view.ResCount.selectedIndex = showNeeds(this.step, this.lines, () => this.jump());
    view.btnFast.txtCost.text = CMath.numToString(shortfall.cash);
    // With goods worth 120 missing, the page is `Cash` and the button shows 120; with 0 it is
    // `Owned`.
    view.UseEMoney.selectedIndex = shortfall.cash > 0 ? Ways.Cash : Ways.Owned;
    view.UseCityLev.isOn = !isOpen;
    view.btnUpgrade.enabled = view.btnFast.enabled = isOpen;
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  private research(): void {
    // Asked again although `draw` disables the button, because `step` is null at the highest level
    // and there would be nothing to send.
    if (!this.step?.isOpen) return;
    if (this.step.shortfall.isEnough) CollegeMgr.it().sendColleteUpByItem(this.researchId);
    else tell(NOT_ENOUGH);
  }

  private payMissing(): void {
    // Both are kept from before the question, so the answer pays for the research that was asked
    // about, even if the window has moved on to another one.
    const { researchId, step } = this;
    if (!step?.isOpen) return;
    const price = [getEMoneyCfgID(), step.shortfall.cash] as const;
    payFor({ price, question: LMgr.TN(PAY_MISSING), asks: 'IsAskColleteUpgrade' }, () =>
      CollegeMgr.it().sendColleteUpByEMoney(researchId),
    );
  }

  private jump(): void {
    // What is missing may be another research; it is then shown in this same window in place of
    // the present one.
    if (this.step) goToMissing(this.step, (id) => this.show(id));
  }

  /** Experience flies to the player's head, and the next level is offered; new players are led on. */
  private onResearched(type?: number): void {
    const row = researchRow(this.researchId);
    // Other research can finish while the window is open. Only the kind shown here counts; the
    // rest is ignored.
    if (!row || row.Type !== type) return;
    CGame.dispatchEvent(e.e10010, 0.5 * CGame.uiStageWidth, 0.6 * CGame.uiStageHeight);
    // A missing guild counts as true and goes on below. Only when the guild says that the button
    // isn't shown do both windows close, and no next level is offered.
    if (!(CGame.guild?.isShowBuildButton ?? true)) {
      this.hiddenSelf();
      CGame.ui.hidePanelByName('CollegeWnd');
      return;
    }
    const reached = App.C.getConfigByType(type);
    // `row` is still the level from before the rise, as `researchId` hasn't changed yet. Done at
    // level 4 with a `NextId`, the window goes on with the row now reached; if that row had no
    // next one, or nothing is found for the type, it closes.
    if (reached && row.NextId > 0) this.show(reached.Id);
    else this.hiddenSelf();
  }
}
