// The infirmary: who is treated, who waits, and how long it still takes.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { cashForTime } from '#data/city/cash';
import { tell } from '#data/tell';
import { now } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { BuildType, TokenType } from '#protocol/index';
import { CollegeType } from '#types/CollegeType';
import { e } from '#types/events';
import { UI_HospitalPanel } from '#ui/bindings/SceneRes';
import { CommonTip } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';
import { BEDS_PER_LINE, HospitalPanelCellLine, type Patient } from './HospitalPanelCellLine';

/**
 * Lists the infirmary's patients by type of troops and offers to heal, speed up, pay or enlarge.
 * The selected page is the filter: `armyType` derives from it, `draw` fetches `treated` and
 * `waiting` for it, and `drawLine` cuts both lists into rows of beds. Events go through `refresh`,
 * which puts off drawings that come too soon, and `everySecond` catches up on them while it moves
 * the progress bar. Time left and price are read from the city on each use and are not stored.
 */
const PAGES = [23263, 23264, 23265, 23266] as const;
const CAPTIONS = {
  btnSingle: 23257,
  btnAll: 23258,
  btnAdd: 23259,
  btnStart: 23260,
  btnUpgrade: 23261,
  txtTitle: 23262,
} as const;
const BEDS = 20114;
const BEDS_IN_WAR = 21791;
const NOBODY = 20116;
const AT_WORK = 21423;
const NO_WOUNDED = 20630;
const HEAL_ALL = 20102;

/** ms */
const PAUSE = 1000;

/** Page of the troops of a type: the first shows all. */
const pageOf = (armyType: number): number => (armyType in PAGES.slice(1) ? armyType + 1 : 0);

export class HospitalPanel extends UIWindow<UI_HospitalPanel> {
  static {
    this.register(UI_HospitalPanel, { title: 20111, coversMap: true });
  }

  private treated: Patient[] = [];
  private waiting: Patient[] = [];
  private needsDrawing = false;
  /**
   * Minus infinity makes the time since the last drawing infinite, so the first `refresh` isn't
   * held back.
   */
  private drawnAt = Number.NEGATIVE_INFINITY;

  override onInit(armyType = -1): void {
    const { view } = this;
    for (const [i, tab] of [view.btnPage1, view.btnPage2, view.btnPage3, view.btnPage4].entries())
      tab.title = LMgr.TN(PAGES[i]);
    for (const button of ['btnSingle', 'btnAll', 'btnAdd', 'btnStart', 'btnUpgrade'] as const)
      view[button].title = LMgr.TN(CAPTIONS[button]);
    view.txtTitle.text = LMgr.TN(CAPTIONS.txtTitle);
    view.CSModel.isOn = App.CS?.InCSMap ?? false;
    // Must be set before `draw`, which reads the filter back from the page.
    view.PageIndex.selectedIndex = pageOf(armyType);
    view.armyList.setVirtual();
    this.list(view.armyList, HospitalPanelCellLine, this.drawLine);
    this.draw();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.PageIndex.onChange(this.turnPage, this);
    view.btnAll.onClick(this.speedUp, this);
    view.btnAdd.onClick(this.addBeds, this);
    view.btnStart.onClick(this.heal, this);
    view.btnUpgrade.onClick(this.upgrade, this);
    view.btnFast.onClick(this.payCash, this);
    // These may come in bursts and so take the throttled way; `turnPage` calls `draw` directly, to
    // answer the player at once.
    for (const event of [e.e25001, e.e20016, e.e20060] as const) this.listen(event, this.refresh);
    this.listen(e.e99999, this.everySecond);
  }

  /** Of the troops that the page shows; -1 is all. */
  private get armyType(): number {
    // The reverse of `pageOf`: page 0 gives -1, page 2 gives type 1.
    return this.view.PageIndex.selectedIndex - 1;
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private turnPage(): void {
    this.draw();
    // Another page shows other patients, so the old scroll position would mean nothing.
    this.view.armyList.scrollToRow(0);
  }

  /** Much may happen at once: the list is built once a second at most. */
  private refresh(): void {
    if (now() - this.drawnAt < PAUSE) this.needsDrawing = true;
    else this.draw();
  }

  private everySecond(): void {
    // Goes through `refresh` and not straight to `draw`, so the pause still holds if a drawing
    // took place a moment ago.
    if (this.needsDrawing) this.refresh();
    this.showProgress();
  }

  private draw(): void {
    const city = CMapData.it();
    // While the city data is locked nothing is drawn, and the flag stays up so that the next tick
    // tries again. `drawnAt` isn't touched in that case, so the retry isn't delayed by it.
    this.needsDrawing = city.getRefreshLockedFlag();
    if (this.needsDrawing) return;
    this.drawnAt = now();
    const { view, armyType } = this;
    const list = (isTreated: boolean): Patient[] =>
      city.getHospitalArmyList(isTreated, !isTreated, armyType).map((record) => ({ record, isTreated }));
    // Both lists must be in place before `itemCount` is set below, because `drawLine` reads them
    // when the rows are built.
    this.treated = list(true);
    this.waiting = list(false);
    // Page 0 when nobody is being treated, 1 when treatment runs and no wounded are left, 2 when
    // there are both.
    view.ActModel.selectedIndex = city.IsHospitalWork() ? (city.HasHospitalWoundedArmy() ? 2 : 1) : 0;
    view.btnAdd.visible = city.getBuildUnitByType(BuildType.Research) !== null;
    view.txtAmount.text = this.bedsText();
    // Rounded up so that a part-filled line is counted: 10 beds make 3 lines. The beds are those
    // of the whole infirmary, whichever page is selected.
    view.armyList.itemCount = Math.ceil(city.getTotalHospitalCount() / BEDS_PER_LINE);
    this.showProgress();
  }

  private bedsText(): string {
    const city = CMapData.it();
    const used = city.getHospitalUseCount();
    const isInWar = App.CS?.IsInCrossServiceSucffleMap ?? false;
    // In the war the text takes one number, the beds in use, and leaves out the total.
    return isInWar ? LMgr.Targs(BEDS_IN_WAR, used) : LMgr.Targs(BEDS, used, city.getTotalHospitalCount());
  }

  private drawLine(line: HospitalPanelCellLine, index: number): void {
    const first = index * BEDS_PER_LINE;
    const beds = Math.min(BEDS_PER_LINE, CMapData.it().getTotalHospitalCount() - first);
    // Treated patients come first, so those who wait fill the beds after them.
    line.setData(beds, [...this.treated, ...this.waiting].slice(first, first + beds));
  }

  private showProgress(): void {
    const { timeBar, btnFast } = this.view;
    const patient = CMapData.it().getCurrentHospitalUnit();
    const { left } = this;
    timeBar.max = patient?.Time ?? 100;
    // The bar shows time passed: of 60 seconds with 20 left it stands at 40. With no patient it is
    // empty, out of a nominal 100.
    timeBar.value = patient ? patient.Time - left : 0;
    timeBar.titleStr.text = patient ? CGame.time.formatSec(left) : LMgr.TN(NOBODY);
    btnFast.txtCost.text = this.price;
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  /** Of everybody, whatever the page shows. */
  private speedUp(): void {
    if (CMapData.it().IsHospitalWork()) CGame.ui.showPanel('SpeedUpPanel');
  }

  private addBeds(): void {
    const research = App.C.getConfigByType(CollegeType.TYPE_16);
    if (research) CGame.ui.showPanel('CollegeUpgradeWnd', research.Id);
  }

  /** Those whom the page shows. */
  private heal(): void {
    // The request names the type of the page, -1 for all, and not the single patients. An empty
    // `waiting` ends in a notice: either the troops of this page are already being treated, or
    // there are none.
    if (this.waiting.length > 0) MapMgr.it().sendHospitalRepair(this.armyType);
    else tell(this.treated.length > 0 ? AT_WORK : NO_WOUNDED);
  }

  private upgrade(): void {
    const infirmary = CMapData.it().getBuildUnitByType(BuildType.Hospital);
    if (infirmary) CGame.ui.showPanel('BuildUpgradePanel', infirmary.cfgID);
  }

  /** Seconds until the one who is treated is well. */
  private get left(): number {
    // Computed from the end time at each call, so the bar and its text move without a new drawing
    // of the list.
    return CGame.time.getLastSec(CMapData.it().getCurrentHospitalLastTime());
  }

  /** Of everybody, whatever the page shows: the request heals them all. */
  private get price(): number {
    return cashForTime(CMapData.it().getTotalHospotalTime(), Global.it().getArmyRecoveryFastEMoneyCost());
  }

  private payCash(): void {
    // Read once, because the getter follows the clock: the amount compared with the purse is then
    // also the amount in the question.
    const { price } = this;
    // Below 1 there is nothing to pay for, so neither the shop nor the question appears.
    if (price < 1) return;
    if (App.P.getEMoney() < price) App.U.gotoShopUI();
    else
      CommonTip.showItemTip(LMgr.TN(HEAL_ALL), App.P.getTokenCfgID(TokenType.Cash), price, undefined, () =>
        MapMgr.it().sendArmyRecoveryFastAllEMoney(),
      );
  }
}
