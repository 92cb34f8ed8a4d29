// Takes a building to its next level: with what the player owns, with cash for what is missing, or by the way to what
// must come first.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { GlobalData } from '#data/player/GlobalData';
import { tell } from '#data/tell';
import type { Point } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { BuildType, type ItemPair, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { UI_BuildUpgradePanel } from '#ui/bindings/SceneRes';
import { CommonTip, ItemTipType } from '#ui/common/CommonTip';
import { CResLine } from '#ui/common/rows/CResLine';
import { findButtonCentre } from '#ui/framework/buttonSearch';
import { UIWindow } from '#ui/framework/UIWindow';
import { BuildIcon } from './BuildIcon';
import { type Shortfall, shortfallOf } from './shortfall';

/**
 * Shows what a building's next level costs and requires, and sends the request for it. The id
 * passed in is kept in `buildId`; `row` looks its table row up anew at each use, and `draw` fills
 * the window from it. `drawNeeds` sets `shortfall`, which both paying buttons later read, so a
 * drawing has to come before a click can mean anything. When a requirement is unmet, `jump` points
 * this same window at the building that must come first. The window closes itself once an upgrade
 * of the shown type is announced.
 */
const TITLE = 20588;
const UPGRADE = 23281;
const BECOMES = 23282;
const NEEDS = 23283;
const NOT_ENOUGH = 10202;
const PAY_MISSING = 21138;
const NO_BUILDING = 20850;
const NO_BUILDING_OF_LEVEL = 20851;
const NO_RESEARCH = 20447;
const UPGRADED = 21823;

/**
 * There are this many line components in the view. `drawNeeds` cuts its list to this length, so an
 * index into `lines` stays within 0 to 6.
 */
const LINES = 7;
/** Page of `ResCount` at the highest level. */
const HIGHEST = 9;
/** What `LvCost` counts as in a purchase. */
const BUILDING_COST = 1;

/** Pages of `UseEMoney`. */
const enum Ways {
  None = 0,
  Owned = 1,
  Cash = 2,
}

export class BuildUpgradePanel extends UIWindow<UI_BuildUpgradePanel> {
  static {
    this.register(UI_BuildUpgradePanel, { closedBy: ['bgMask'] });
  }

  private buildId = 0;
  private current!: BuildIcon;
  private next!: BuildIcon;
  private highest!: BuildIcon;
  private lines: readonly CResLine[] = [];
  /**
   * Replaced by each `drawNeeds`. Until then `upgrade` would answer with the notice, as `isEnough`
   * starts false.
   */
  private shortfall: Shortfall = { isEnough: false, cash: 0 };

  override onInit(buildId: number): void {
    const { view } = this;
    const { comRes1, comRes2, comRes3, comRes4, comRes5, comRes6, comRes7 } = view;
    this.current = this.own(BuildIcon.on(view.iconCurrent));
    this.next = this.own(BuildIcon.on(view.iconNext));
    this.highest = this.own(BuildIcon.on(view.iconMax));
    // The order here is the order on screen: `drawNeeds` fills the lines from the front, and the
    // page of `ResCount` is the number filled.
    this.lines = [comRes1, comRes2, comRes3, comRes4, comRes5, comRes6, comRes7].map((line) =>
      this.own(CResLine.on(line)),
    );
    for (const button of [view.btnFast, view.btnStart, view.btnJump]) button.title = LMgr.TN(UPGRADE);
    this.captions({ txtInfo_1: BECOMES, txtInfo_2: NEEDS });
    this.show(buildId);
  }

  /**
   * The window may be asked for while it is already open. The components made in `onInit` are kept
   * and the new building takes the place of the old one.
   */
  protected override onOpenedAgain(buildId: number): void {
    this.show(buildId);
  }

  /**
   * What the player owns may have changed while another window lay on top, so costs and conditions
   * are computed again for the same building.
   */
  protected override onTopAgain(): void {
    this.draw();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnStart.onClick(this.upgrade, this);
    view.btnFast.onClick(this.payMissing, this);
    view.btnJump.onClick(this.jump, this);
    this.listen(e.e20016, this.onUpgraded);
    // `draw` takes no arguments and reads everything anew, so one handler serves these events
    // whatever they carry.
    for (const event of [e.e20029, e.e11000, e.e23001, e.e23002, e.e25001] as const)
      this.listen(event, this.draw);
  }

  /** Only buildings with levels of their own. */
  private get row(): Row<'Build'> | null {
    const row = csvMgr.getDataById('Build', this.buildId);
    // A missing row and a row whose `LvType` isn't 1 both give null. Callers check for it: `draw`
    // then leaves the window as it was, and the buttons do nothing.
    return row?.LvType === 1 ? row : null;
  }

  private show(buildId: number): void {
    this.buildId = buildId;
    this.draw();
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private draw(): void {
    const { view, row } = this;
    if (!row) return;
    this.frame.setTitle(LMgr.Targs(TITLE, LMgr.TC(row.Name)));
    const next = row.NextId;
    // A `NextId` of 0 marks the last level. There is no next row to describe or price, so the
    // method ends here, before `drawNeeds`.
    if (next === 0) {
      view.ResCount.selectedIndex = HIGHEST;
      view.UseEMoney.selectedIndex = Ways.None;
      this.highest.setData(this.buildId);
      return;
    }
    this.current.setData(this.buildId);
    this.next.setData(next);
    // The description is that of the level to come, not of the present one.
    view.txtInfo.text = App.U.getBuildDescInfo(csvMgr.getDataById('Build', next));
    this.drawNeeds(row);
  }

  private drawNeeds(row: Row<'Build'>): void {
    const { view } = this;
    // Cells with fewer than two numbers name no item and amount. They are dropped before the
    // shortfall is computed and before lines are made, so both work on the same list.
    const costs = listCell<ItemPair>(row.LvCost).filter((pair) => pair.length >= 2);
    const prices = listCell<number>(row.FinishCost);
    this.shortfall = shortfallOf(costs, prices, (item) => App.U.getTotalAmount(item));
    const conditions = this.conditionsOf(row);
    const draws = [
      ...conditions.map(({ draw }) => draw),
      ...costs.map(([itemId, needed], index) => (line: CResLine) => {
        // `index` counts costs, not lines. A cost without an entry in `FinishCost` is shown with a
        // price of 0.
        const price = prices[index] ?? 0;
        line.setData({ kind: BUILDING_COST, index, cfgId: this.buildId, itemId, needed, price });
      }),
    ].slice(0, LINES);
    for (const [i, draw] of draws.entries()) draw(this.lines[i] as CResLine);
    view.ResCount.selectedIndex = draws.length;
    view.btnFast.txtCost.text = CMath.numToString(this.shortfall.cash);
    // The page follows the cash price alone. With a price of 0 the plain button is shown, and
    // `upgrade` still checks `isEnough` before it sends.
    view.UseEMoney.selectedIndex = this.shortfall.cash > 0 ? Ways.Cash : Ways.Owned;
    // Unmet conditions can't be bought off: they disable the cash button as well. An empty list of
    // conditions counts as met.
    view.btnStart.enabled = view.btnFast.enabled = conditions.every(({ isMet }) => isMet);
  }

  /** What must come first: the palace's level, another building's, a research. */
  private conditionsOf(row: Row<'Build'>): { isMet: boolean; draw: (line: CResLine) => void }[] {
    // A limit of 0 or a missing row leaves a falsy entry in the array, which the filter at the end
    // removes. With `LvLimit` 5, no needed building and `CollegeLimit` 0, one condition remains.
    const palaceLevel = row.LvLimit;
    const building = this.neededBuilding(row);
    const researchId = row.CollegeLimit;
    const research = researchId > 0 && csvMgr.getDataById('College', researchId);
    return [
      palaceLevel > 0 && {
        isMet: App.P.getMainCityLev() >= palaceLevel,
        draw: (line: CResLine) => line.setBuildData(BuildType.MainCity, palaceLevel, () => this.jump()),
      },
      building && {
        isMet: levelOf(building) >= building.Level,
        // This leads through the same `jump` as the palace's line, so while the palace is too low,
        // a click here goes to the palace first.
        draw: (line: CResLine) => line.setBuildData(building.Type, building.Level, () => this.jump()),
      },
      research && {
        isMet: App.C.checkCollegeIsSuccess(researchId),
        draw: (line: CResLine) => line.setCollectData(researchId, () => openResearch(research.Type)),
      },
    ].filter((condition) => !!condition);
  }

  /** The first level of a kind names the ruler's level there, which is no row. */
  private neededBuilding({ MakeLimit }: Row<'Build'>): Row<'Build'> | null {
    // A value that is no key of the table gives null, which `conditionsOf` takes as no condition
    // and `jump` as nowhere to go.
    return csvMgr.getCsvData('Build')?.[MakeLimit] ?? null;
  }

  /** Whoever is led to the upgrade is led to what is missing for it first. */
  override getButtonPos(name: string): Point | null {
    // The page number limits the search to lines now on display. Lines behind it still hold what
    // an earlier building put there.
    const shown = this.lines.slice(0, this.view.ResCount.selectedIndex);
    const missing = name === 'btnStart' ? shown.find(({ leadsOn }) => leadsOn) : undefined;
    return missing ? findButtonCentre(missing.view, 'btnJump') : super.getButtonPos(name);
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  private upgrade(): void {
    if (!this.row) return;
    if (this.shortfall.isEnough) MapMgr.it().sendBuildUpgrade(0, this.buildId);
    else tell(NOT_ENOUGH);
  }

  private payMissing(): void {
    // The id is taken now, because the question below may be answered after the window has turned
    // to another building.
    const { buildId } = this;
    const { cash } = this.shortfall;
    if (!this.row) return;
    const send = () => MapMgr.it().sendBuildUpgrade(1, buildId);
    // Owning exactly the price is enough: with a price of 50, 49 leads to the shop and 50 goes on.
    if (App.P.getEMoney() < cash) App.U.gotoShopUI();
    else if (!GlobalData.IsAskBuildUpgrade) send();
    else {
      const item = App.P.getTokenCfgID(TokenType.Cash);
      CommonTip.showItemTip(LMgr.TN(PAY_MISSING), item, cash, ItemTipType.ITEM_TIP_TYPE_1, (ticked) => {
        // Ticking the box switches the question off for later purchases as well, since the flag
        // lies in `GlobalData` and not in this window.
        GlobalData.IsAskBuildUpgrade = !ticked;
        send();
      });
    }
  }

  /** To what must be upgraded before. */
  private jump(): void {
    const { row } = this;
    if (!row) return;
    const city = CMapData.it();
    // The palace is dealt with before the other building, and `show` reuses this window for it. A
    // player who follows the button thus meets the requirements one at a time.
    if (App.P.getMainCityLev() < row.LvLimit) {
      this.show(city.getBuildID(BuildType.MainCity));
      return;
    }
    const needed = this.neededBuilding(row);
    if (!needed) return;
    const hasLevels = needed.LvType === 1;
    // Of several buildings of the kind, the highest counts, as it does in `levelOf`. None at all
    // counts as level 0 there, but here it needs a notice, because there is nothing to upgrade.
    const building = city.getMaxLevelBuildUnitByType(needed.Type);
    if (!building) {
      const name = LMgr.TC(needed.Name);
      // `row` would refuse a building without levels of its own, so this window can't show it.
      // Hence the two notices here, and below the choice between turning to the building and
      // closing.
      if (hasLevels) tell(NO_BUILDING, name);
      else tell(NO_BUILDING_OF_LEVEL, needed.Level, name);
    } else if (levelOf(needed) >= needed.Level) return;
    else if (hasLevels) this.show(building.cfgID);
    else this.hiddenSelf();
  }

  /** Experience flies to the player's head. */
  private onUpgraded({ Type }: { Type: number }): void {
    const { row } = this;
    // The event names a type of building, not an id. Upgrades of other types leave the window
    // open.
    if (!row || row.Type !== Type) return;
    CGame.dispatchEvent(e.e10010, 0.5 * CGame.uiStageWidth, 0.6 * CGame.uiStageHeight);
    // `buildId` still names the level before the upgrade, so one is added: a row of level 4 is
    // announced as 5.
    tell(UPGRADED, LMgr.TC(row.Name), row.Level + 1);
    this.hiddenSelf();
  }
}

/** Of the best building of the same kind in the city. */
const levelOf = ({ Type }: Row<'Build'>): number =>
  CMapData.it().getMaxLevelBuildUnitByType(Type)?.level ?? 0;

/**
 * Without the research building there is only a notice. Otherwise the window opens on the row that
 * `getConfigByType` gives for the type, not on the id that the condition named.
 */
function openResearch(type: number): void {
  if (!CMapData.it().getBuildUnitByType(BuildType.Research)) {
    tell(NO_RESEARCH);
    return;
  }
  const research = App.C.getConfigByType(type);
  if (research) CGame.ui.showPanel('CollegeUpgradeWnd', research.Id);
}
