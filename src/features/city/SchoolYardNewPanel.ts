// A drill ground: the troops that stand there ready, and the player's teams on their way.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '#data/attributes/AttributeData';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import type { OwnMarch } from '#types/records';
import { UI_SchoolYardNewPanel } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { DrillGround } from './DrillGround';
import { SchoolYardFightTeamCell } from './SchoolYardFightTeamCell';
import type { Troops } from './SchoolYardNewCell';
import { KINDS_PER_LINE, SchoolYardNewLine } from './SchoolYardNewLine';

/**
 * Keys are names of children in the view, values are text keys; captions takes them as a whole in
 * onInit.
 */
const CAPTIONS = {
  btnPage1: 21667,
  btnPage2: 21668,
  btnEdit: 23244,
  btnGroup: 23245,
  btnComOneKey: 23246,
  btnHospital: 21666,
  btnUpgrade: 21675,
  btnLimit: 21859,
} as const;
const BONUS = 21898;
const READY = 21669;
const HELD = 21662;
const AWAY = 21663;
const WOUNDED = 21665;
const TEAMS = 21664;
const IS_FULL = 20981;
const NOTHING_TO_MERGE = 20937;
const NO_LIMIT = 21858;
const HAVE_A_LOOK = 21852;

/**
 * The values are compared with the selected index of PageIndex, so they must follow the order of
 * the pages in the view.
 */
const enum Page {
  Troops = 0,
  Teams = 1,
}

/**
 * Window for one drill ground with two pages, troops and teams. Nearly every change ends in draw,
 * which refreshes the figures and then only the list of the page that is open.
 */
export class SchoolYardNewPanel extends UIWindow<UI_SchoolYardNewPanel> {
  static {
    this.register(UI_SchoolYardNewPanel);
  }

  private ground!: DrillGround;
  /**
   * The troops of the last drawing that found a building row; without a row they stay as they
   * were.
   */
  private kinds: readonly Troops[] = [];
  /**
   * One row of this list is a whole line of up to four kinds, not a single kind.
   */
  private showKinds!: ShowRows<Troops[]>;
  private showMarches!: ShowRows<OwnMarch>;
  /** Ids of marches. */
  private readonly folded = new Set<string>();

  override onInit(unitId: string): void {
    const { view } = this;
    // Comes first, because the title and each drawing read from the ground.
    this.ground = new DrillGround(unitId);
    this.frame.setTitle(this.ground.name);
    this.captions(CAPTIONS);
    view.lstArms.setVirtual();
    view.lstTeams.setVirtual();
    this.showKinds = this.rowsOf(view.lstArms, SchoolYardNewLine);
    // The folded set goes to each cell's onInit, so the cells change the panel's own set. Rows of
    // a virtual list are reused while scrolling, and a fold kept in the cell would move to another
    // team.
    this.showMarches = this.rowsOf(view.lstTeams, SchoolYardFightTeamCell, this.drawTeam, this.folded);
    // Waits until both row functions exist, as draw calls one of them.
    this.draw();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.PageIndex.onChange(this.turnPage, this);
    view.btnEdit.onClick(() => CGame.ui.showPanel('SchoolYardEditPanel', this.ground.unitId), this);
    view.btnGroup.onClick(this.gather, this);
    view.btnComOneKey.onClick(this.merge, this);
    view.btnHospital.onClick(() => CGame.ui.showPanel('HospitalPanel', this.ground.armyType), this);
    view.btnUpgrade.onClick(this.upgrade, this);
    view.btnLimit.onClick(this.offerCard, this);
    // These redraw whichever page is open, since the summary is drawn on both.
    for (const event of [e.e20053, e.e20054, e.e20075, e.e20060, e.e20016] as const)
      this.listen(event, this.draw);
    // These matter only to the list of teams, so the troops page ignores them. Turning to the
    // teams page draws anew anyway.
    for (const event of [e.e20037, e.e20087, e.e10000] as const)
      this.listen(event, () => {
        if (this.page === Page.Teams) this.draw();
      });
  }

  private get page(): Page {
    return this.view.PageIndex.selectedIndex;
  }

  private turnPage(): void {
    this.draw();
    // Scrolls after the drawing, when the list already has its new rows.
    if (this.page === Page.Teams) this.view.lstTeams.scrollToRow(0);
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private draw(): void {
    const { ground } = this;
    const { row } = ground;
    // The summary must come before the teams: both write txtFree, and on the teams page the count
    // of marches has to replace the count of ready troops.
    if (row) {
      this.kinds = ground.ready;
      this.drawSummary(row);
    }
    if (this.page === Page.Troops) this.showKinds(inLines(this.kinds, KINDS_PER_LINE));
    else this.drawTeams();
  }

  private drawSummary(row: Row<'Build'>): void {
    const { view, ground } = this;
    const { armyType, held, capacity, isUnlimited } = ground;
    const city = CMapData.it();
    view.txtAttrib.text = bonusOf(row);
    view.imgArmyType.url = `armyIcon_type${armyType}_png`;
    view.txtFree.text = LMgr.Targs(READY, city.getSchoolYardFreeArmyAmount(armyType));
    // With a limit it reads like 300/500; without one only the number held is shown.
    view.txtTotal.text = LMgr.Targs(HELD, isUnlimited ? held : `${held}/${capacity}`);
    // This switch and LimitModel are set to opposite values, so exactly one of them is on.
    view.IsCanUpgrade.isOn = !isUnlimited;
    view.LimitModel.isOn = isUnlimited;
    view.btnLimit.visible = !ChannelMgr.it().hidesPayment();
    view.txtWork.text = LMgr.Targs(AWAY, city.getSchoolYardSetOutAmount(armyType));
    view.txtHurt.text = LMgr.Targs(WOUNDED, city.getSchoolYardHurtAmount(armyType));
  }

  private drawTeams(): void {
    const { view } = this;
    // Copied into an array because the rows need an indexed list. While App.M is absent the page
    // shows no teams and 0 of 0.
    const marches = [...(App.M?.getSelfMarchList().values() ?? [])];
    const most = App.M?.getSelfMaxMarchCount() ?? 0;
    view.txtFree.text = LMgr.Targs(TEAMS, marches.length, most);
    this.showMarches(marches);
  }

  private drawTeam(cell: SchoolYardFightTeamCell, march: OwnMarch): void {
    // A fold changes the height of the row, so the list is refreshed to lay out the rows below it
    // again. The callback is set before the data, each time a row is drawn.
    cell.setChangeFunc(() => this.view.lstTeams.refresh(), this);
    cell.setData(march);
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  /** Takes the city's troops in. */
  private gather(): void {
    const { isUnlimited, capacity, held, buildType } = this.ground;
    // There has to be room for at least one more: 499 of 500 sends the request, 500 of 500 tells
    // the player that it is full. An unlimited ground skips the comparison.
    if (buildType && (isUnlimited || capacity > held)) MapMgr.it().sendSchoolYardSquareIn(buildType);
    else tell(IS_FULL);
  }

  private merge(): void {
    // One kind is enough, if there are at least two of it and it can go up a level. The count is
    // tested first, so single troops never reach the second test.
    const canMerge = this.ground.ready.some((kind) => kind.amount > 1 && kind.IsCanUpgrade());
    if (canMerge) CGame.ui.showPanel('SchoolYardCompNewPanel', this.ground.unitId);
    else tell(NOTHING_TO_MERGE);
  }

  private upgrade(): void {
    const { row } = this.ground;
    // Without a building row there is no id to open the upgrade panel with, and the button does
    // nothing.
    if (row) CGame.ui.showPanel('BuildUpgradePanel', row.Id);
  }

  private offerCard(): void {
    CommonTip.showTip({
      text: LMgr.TN(NO_LIMIT),
      title: LMgr.TN(NOTICE),
      type: TipType.TIP_TYPE_0,
      okName: LMgr.TN(HAVE_A_LOOK),
      // The welfare window opens only when the player confirms.
      onOk: () => CGame.ui.showPanel('WelfareMainWnd', ActivityTab.LifeCard),
    });
  }
}

/** What it adds to its troops: the last of its attributes. */
function bonusOf(row: Row<'Build'>): string {
  const lines = App.U.getAttributeCompare(new AttributeData().formatFromConfigID(row.AttrId));
  // Attributes that are not above 0 are passed over from the end: of 5, 0, 8, 0 the 8 is taken. If
  // none is above 0, the text is empty.
  const bonus = Object.values(lines).findLast(({ aSortValue }) => aSortValue > 0);
  return bonus ? LMgr.Targs(BONUS, `${bonus.attrName} +${bonus.aSortAttrValue}`) : '';
}
