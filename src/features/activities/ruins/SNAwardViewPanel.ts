// What the trial at the ruins brings, for points and for ranks, and how far the player and his alliance are.

import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { RuinsActivityMgr } from '#data/activities/RuinsActivityMgr';
import { getItemName } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import {
  UI_SNAwardViewPanel,
  type UI_SNPlayerTaskCell,
  type UI_SNRankAwardCell,
} from '#ui/bindings/ActivityRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { medalOf } from '#ui/common/rows/medals';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the awards of the ruins trial beside the current points and ranks. The awards come from
 * config tables and the standings from the shared `RuinsData`. `draw` repaints the panel from what
 * is held, while `ask` sends the queries when the panel is shown or its page is turned; `e36002`
 * then leads to another `draw`. `SNPlayerTaskCell` and `SNRankAwardCell` are the rows of the two
 * lists, and both get their icon from `iconOn`.
 */
const MY_SCORE = 20875;
const ALLIANCE_SCORE = 20876;
const MY_RANK = 20877;
const ALLIANCE_RANK = 20878;
const FOR_GOALS = 54622;
const FOR_RANKS = 54623;
const GOAL = 20866;
const YOU = 20864;
const ALLIANCE = 20865;
const UNRANKED = '–';
const AMOUNT_SIZE = 25;

/** Page of `PageType`; the others are for ranks, by their types. */
const GOALS = 0;

export class SNAwardViewPanel extends UIWindow<UI_SNAwardViewPanel> {
  static {
    this.register(UI_SNAwardViewPanel, { title: 20895, closedBy: ['btnOK'] });
  }

  private showGoals!: ShowRows<Row<'RuinsProbeScoreAward'>>;
  private showPlaces!: ShowRows<Row<'RuinsProbeRankAward'>>;

  override onInit(): void {
    const { lstPlayerTask, lstRankAward } = this.view;
    this.captions({ btnOK: OK, btnPage1: 54611, btnPage2: 54620, btnPage3: 54621 });
    lstPlayerTask.setVirtual();
    lstRankAward.setVirtual();
    this.showGoals = this.rowsOf(lstPlayerTask, SNPlayerTaskCell);
    this.showPlaces = this.rowsOf(lstRankAward, SNRankAwardCell);
    // Fills the panel from data already held, before `onShowDone` asks for newer.
    this.draw();
  }

  protected override regEvent(): void {
    this.listen(e.e36002, this.draw);
    this.view.PageType.onChange(() => {
      // The rank pages share this list, so without the scroll a new page would open at the offset
      // of the one before.
      this.view.lstRankAward.scrollToRow(0);
      this.draw();
      this.ask();
    }, this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.ask();
  }

  /**
   * Kept apart from `draw` on purpose of order: `e36002` runs `draw`, and a query sent from there
   * could set off the next one without end.
   */
  private ask(): void {
    RuinsActivityMgr.it().sendQueryRuinsScore();
    RuinsActivityMgr.it().sendQueryRuinsRankInfo();
  }

  private draw(): void {
    const { view } = this;
    const trial = App.P.getRuinsData();
    const page = view.PageType.selectedIndex;
    view.ActState.isOn = trial.IsActivityRun();
    view.txtMyScore.text = LMgr.Targs(MY_SCORE, trial.getPlayerScore());
    view.txtGangScore.text = LMgr.Targs(ALLIANCE_SCORE, trial.getGangScore());
    // `||` is needed here because a rank of 0 counts as none: 0 shows the dash, 3 shows 3. With
    // `??` the 0 would be shown.
    view.txtMyRank.text = LMgr.Targs(MY_RANK, trial.getPlayerRank() || UNRANKED);
    view.txtGangRank.text = LMgr.Targs(ALLIANCE_RANK, trial.getGangRank() || UNRANKED);
    view.desStr_0.text = LMgr.TN(page === GOALS ? FOR_GOALS : FOR_RANKS);
    // Only the list of the page in view is filled. On the other pages the page index is itself the
    // `Type` looked up, so page 2 shows the rows with `Type` 2, and the order of the pages must
    // match the table.
    if (page === GOALS) this.showGoals(csvMgr.getCsvDataArray('RuinsProbeScoreAward') ?? []);
    else this.showPlaces(csvMgr.getDataArr('RuinsProbeRankAward', { Type: page }));
  }
}

/**
 * The caller has to take the icon with `own`, since no owner is set here.
 */
const iconOn = (view: UI_SNPlayerTaskCell['awrdIcon']): CAwardIcon => {
  const icon = CAwardIcon.on(view, { amount: true });
  icon.fontSizeNumber = AMOUNT_SIZE;
  return icon;
};

export class SNPlayerTaskCell extends UIComponent<UI_SNPlayerTaskCell> {
  static {
    register('SNPlayerTaskCell', this);
  }

  private icon!: CAwardIcon;

  override onInit(): void {
    // Made once for the row and only refilled by `setData`, because a virtual list uses its rows
    // again for other goals.
    this.icon = this.own(iconOn(this.view.awrdIcon));
  }

  setData({ Id, Award, PS, GS }: Row<'RuinsProbeScoreAward'>): void {
    const { txtTitle, txtPlayerScore, txtGangScore, IsSuccess } = this.view;
    const trial = App.P.getRuinsData();
    const [own, alliance] = [trial.getPlayerScore(), trial.getGangScore()];
    // Only the first pair of the award is shown.
    const [pair] = listCell<ItemPair>(Award);
    txtTitle.text = LMgr.Targs(GOAL, Id);
    txtPlayerScore.text = LMgr.Targs(YOU, `${own}/${PS}`);
    txtGangScore.text = LMgr.Targs(ALLIANCE, `${alliance}/${GS}`);
    // Both scores must reach their goal, and reaching it exactly is enough. With `PS` 100 and `GS`
    // 500, scores of 120 and 480 fail, while 100 and 500 succeed.
    IsSuccess.isOn = own >= PS && alliance >= GS;
    if (pair) this.icon.setData(pair);
    else this.icon.clear();
  }
}

export class SNRankAwardCell extends UIComponent<UI_SNRankAwardCell> {
  static {
    register('SNRankAwardCell', this);
  }

  private icon!: CAwardIcon;

  override onInit(): void {
    this.icon = this.own(iconOn(this.view.awardIcon));
  }

  /**
   * A row covers the places from `MinNum` to `MaxNum`. With 1 and 1 it shows "1" and the page that
   * `medalOf(1)` gives; with 4 and 10 it shows "4-10" on page 0.
   */
  setData({ MinNum, MaxNum, Award }: Row<'RuinsProbeRankAward'>): void {
    const { RankType, txtRank, txtItemName } = this.view;
    const isOne = MinNum === MaxNum;
    const [pair] = listCell<ItemPair>(Award);
    RankType.selectedIndex = isOne ? medalOf(MinNum) : 0;
    txtRank.text = isOne ? MinNum : `${MinNum}-${MaxNum}`;
    txtItemName.text = pair ? getItemName(pair[0]) : '';
    // Without an award the icon must be cleared, or a reused row would keep the one of its former
    // place.
    if (pair) this.icon.setData(pair);
    else this.icon.clear();
  }
}
