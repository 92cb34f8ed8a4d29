// Better weapons for an army: begins the smiths' work, and makes it faster with items or cash.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import type { Row } from '#core/tables/Tables';
import { cashForTime } from '#data/city/cash';
import { getEMoneyCfgID } from '#data/items/amounts';
import { CollegeMgr } from '#data/research/CollegeMgr';
import { tell } from '#data/tell';
import { SpeedUpWindow } from '#features/city/SpeedUpWindow';
import { e } from '#types/events';
import { UI_CollegeArmyUpgradeWnd } from '#ui/bindings/CollegeRes';
import type { UI_EMoneyButton } from '#ui/bindings/CommonRes';
import { CResLine } from '#ui/common/rows/CResLine';
import { payFor } from '#ui/utils/payFor';
import { ArmyCollegeUpgraceCell, showProgress } from './ArmyCollegeUpgraceCell';
import { CCollegeArmyIcon } from './CCollegeArmyIcon';
import { canHaveLifeCard, offerLifeCard } from './lifeCard';
import { goToMissing, HIGHEST, researchRow, type Step, showNeeds, stepOf } from './step';

const START = 'research.start';
const AT_ONCE = 'research.atOnce';
const NEEDS = 23283;
const HURRY = 54660;
const NOT_ENOUGH = 10202;
const TEAMS_BUSY = 21453;
const PAY = 21139;
/** Page of `ResCount`. */
const RUNNING = 0;

export class CollegeArmyUpgradeWnd extends SpeedUpWindow<UI_CollegeArmyUpgradeWnd> {
  static {
    this.register(UI_CollegeArmyUpgradeWnd, { closedBy: ['bgMask'] });
  }

  protected readonly setting = Global.it().getCollegeArmyFastItems();
  protected readonly secondsPerCash = Global.it().getCollegeArmyFastEMoneyCost();
  protected readonly cashQuestion = PAY;
  /** What it was opened for, and what it shows: perhaps a team's work. */
  private openedFor = 0;
  /**
   * Differs from `openedFor` after a click on a team's `btnFast`, which changes this one alone.
   * Whatever is drawn, paid or sent goes by `shown`.
   */
  private shown = 0;
  /**
   * Null at the highest level. `draw` sets it even while the smiths work, because `payCash` gives
   * up without it.
   */
  private step: Step | null = null;
  private teams: readonly ArmyCollegeUpgraceCell[] = [];
  private lines: readonly CResLine[] = [];
  private icons!: Record<'work' | 'current' | 'next' | 'highest', CCollegeArmyIcon>;

  override onInit(id: number): void {
    const { view } = this;
    // The order matters: `draw` gives the first running research to the first team and the second
    // to the second.
    this.teams = [
      this.own(ArmyCollegeUpgraceCell.on(view.upgradeInfo1, 1)),
      this.own(ArmyCollegeUpgraceCell.on(view.upgradeInfo2, 2)),
    ];
    this.icons = {
      work: this.own(CCollegeArmyIcon.on(view.iconWork)),
      current: this.own(CCollegeArmyIcon.on(view.iconCurrent)),
      next: this.own(CCollegeArmyIcon.on(view.iconNext)),
      highest: this.own(CCollegeArmyIcon.on(view.iconMax)),
    };
    const { comRes1, comRes2, comRes3, comRes4, comRes5, comRes6 } = view;
    this.lines = [comRes1, comRes2, comRes3, comRes4, comRes5, comRes6].map((line) =>
      this.own(CResLine.on(line)),
    );
    this.captions({ desStr_2: NEEDS, desStr_3: HURRY });
    this.captions({ btnFast: AT_ONCE, btnAddSpeedFast: AT_ONCE });
    this.startSpeedUp();
    // Comes last, since it draws at once and needs the teams, the icons and the lines made above.
    this.open(Number(id));
  }

  protected override onOpenedAgain(id: number): void {
    this.open(Number(id));
  }

  protected override onTopAgain(): void {
    this.draw();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnStart.onClick(this.begin, this);
    view.btnFast.onClick(this.payCash, this);
    // Only the teams' bars move here; the rest of the window is left to `draw`.
    this.listen(e.e99999, () => {
      for (const team of this.teams) team.syncInfo();
    });
    this.listen(e.e25001, this.onResearched);
    // Goes to `show` and not to `open`, so a look at a team's work doesn't change what the window
    // returns to once a research is done.
    this.listen(e.e25003, this.show);
    for (const event of [e.e25004, e.e20016, e.e20029, e.e11000, e.e23001, e.e23002, e.e51000] as const)
      this.listen(event, this.draw);
  }

  private open(id: number): void {
    this.openedFor = id;
    this.show(id);
  }

  private show(id: number): void {
    this.shown = id;
    this.draw();
  }

  /** The player's own level of what it was opened for, wherever that has come by now. */
  private onResearched(): void {
    CGame.dispatchEvent(e.e10010, 0.5 * CGame.uiStageWidth, 0.6 * CGame.uiStageHeight);
    // Goes by `openedFor`, so if the window was showing a team's work it comes back to its own
    // research. When the player has no entry for that type, it stays with the id it was opened
    // for.
    const type = researchRow(this.openedFor)?.Type ?? 0;
    this.open(App.C.getData(type)?.CId ?? this.openedFor);
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private get isRunning(): boolean {
    return App.C.getCurrentArmyCollegeByID(this.shown) !== null;
  }

  private draw(): void {
    const row = researchRow(this.shown);
    // An id without a row leaves the last drawing as it is.
    if (!row) return;
    const running = App.C.getCurrentUpgraceCollege();
    // A team without an entry gets 0. With one research running, the second team is therefore
    // drawn as idle or, without the life card, as locked.
    for (const [i, team] of this.teams.entries()) team.setData(running[i]?.CId ?? 0);
    this.frame.setTitle(LMgr.TC(row.Name));
    this.step = stepOf(row);
    // Running work is asked for first, because a research that is being worked on can have a next
    // step too and would otherwise be drawn as one still to begin.
    if (this.isRunning) this.drawWork(row);
    else if (this.step) this.drawStep(this.step);
    else this.drawHighest(row);
    this.showItems();
  }

  private drawWork(row: Row<'College'>): void {
    const { view } = this;
    view.ResCount.selectedIndex = RUNNING;
    this.icons.work.setData(row.Id);
    view.txtName.text = `${LMgr.TC(row.Name)} ${LMgr.Targs(LV_SHORT, row.Level)}`;
    view.txtDesc.text = App.U.getCollegeDescInfo(row);
  }

  private drawStep(step: Step): void {
    const { view, icons } = this;
    const { row, next, isOpen } = step;
    icons.current.setData(row.Id);
    icons.next.setData(next.Id);
    // The description is made from a copy whose `NextId` is 0, here and for the next level below.
    // The rows themselves stay as they were, which matters because `step` is still used for
    // paying.
    view.txtDescCurrent.text = App.U.getCollegeDescInfo({ ...row, NextId: 0 });
    view.txtDescNext.text = App.U.getCollegeDescInfo({ ...next, NextId: 0 });
    // `showNeeds` fills the six lines and answers with the page to show. If what is missing leads
    // to another research, that one is opened as the window's own, so `openedFor` moves along with
    // it.
    view.ResCount.selectedIndex = showNeeds(step, this.lines, () => goToMissing(step, (id) => this.open(id)));
    // `LvTime` isn't shown as it stands: the player's `CollegeSpeed` goes into the time on the
    // button.
    const seconds = App.U.getSortAttrTime(row.LvTime, App.P.getAttrib().getAttr('CollegeSpeed'));
    view.btnStart.title = LMgr.Targs(START, CGame.time.formatSec(seconds));
    view.btnFast.txtCost.text = CMath.numToString(this.cash);
    // One rule for both buttons: while the step isn't open, neither the items nor cash can begin
    // it. `begin` and `payCash` check it again.
    view.btnStart.enabled = view.btnFast.enabled = isOpen;
  }

  private drawHighest(row: Row<'College'>): void {
    this.view.ResCount.selectedIndex = HIGHEST;
    this.icons.highest.setData(row.Id);
    this.view.txtDescMax.text = App.U.getCollegeDescInfo(row);
  }

  protected override showTimeLeft(): number {
    const left = CGame.time.getLastSec(App.C.getCurrentArmyCollegeByID(this.shown)?.Time ?? 0);
    // The bar and the price are touched only while time is left; the caller learns from the
    // returned number whether there is any.
    if (left > 0) {
      showProgress(this.view.barCurrent, this.shown, left);
      this.showPrice(left);
    }
    return left;
  }

  // ---- paying --------------------------------------------------------------------------------------------------------

  protected override get cashButton(): UI_EMoneyButton {
    return this.view.btnAddSpeedFast;
  }

  /** For what is missing and for the time; while the smiths work, for the time that is left. */
  private get cash(): number {
    // Asking for the price also redraws the bar and the hurry price, as `showTimeLeft` does both.
    // Time left means the work is running, and then the missing goods no longer count.
    const left = this.showTimeLeft();
    if (left > 0) return cashForTime(left, this.secondsPerCash);
    if (!this.step) return 0;
    // If the missing goods come to 30 and the whole time to 20, the price is 50. With everything
    // at hand `shortfall.cash` adds nothing and only the time is paid.
    return this.step.shortfall.cash + cashForTime(this.step.row.LvTime, this.secondsPerCash);
  }

  protected override payCash(): void {
    // Kept before the question is asked: the window may show another research by the time the
    // player says yes, and the payment has to go to the one he was asked about.
    const { shown } = this;
    const price = [getEMoneyCfgID(), this.cash] as const;
    // `isOpen` matters only for work still to begin; running work can be hurried without it.
    if (!this.step || (!this.isRunning && !this.step.isOpen)) return;
    payFor({ price, question: LMgr.TN(PAY), asks: 'IsAskArmyCollegeUpgrade' }, () => {
      // Looked up again after the answer, because the work may have begun or ended while the
      // question stood. Running work is hurried, otherwise the research is bought outright.
      if (App.C.getCurrentArmyCollegeByID(shown)) CollegeMgr.it().sendArmyCollegeSpeedUpByEMoney(shown);
      else CollegeMgr.it().sendArmyCollegeUpgradeByEMoney(shown);
    });
  }

  protected sendItems(index: number, amount: number): void {
    CollegeMgr.it().sendArmyCollegeSpeedUpByItem(this.shown, index, amount);
  }

  protected sendCash(): void {
    CollegeMgr.it().sendArmyCollegeSpeedUpByEMoney(this.shown);
  }

  private begin(): void {
    if (!this.step?.isOpen) return;
    // Free teams are checked before the goods, so a player who lacks both hears about the teams
    // first. With all of them busy he is offered the life card if he can have it, and only a
    // message if not.
    if (App.C.IsFullWork()) {
      if (canHaveLifeCard()) offerLifeCard();
      else tell(TEAMS_BUSY);
    } else if (this.step.shortfall.isEnough) CollegeMgr.it().sendArmyCollegeUpgradeByItem(this.shown);
    else tell(NOT_ENOUGH);
  }
}
