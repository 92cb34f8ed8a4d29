// The dragon's visit: the player's damage and its boxes, what points buy, and which alliances fight bravest.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTHING_YET } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { DateUtils } from '#core/time/DateUtils';
import { openInWorld } from '#data/jumps/places';
import { type BossBox, DragonComingData } from '#data/worldBoss/DragonComingData';
import { DragonComingMgr } from '#data/worldBoss/DragonComingMgr';
import { ArmType, type AttLog, type GangRankNode, type ItemPair } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { CMovieUnitType } from '#types/guide';
import { UI_WorldBossActivityCell } from '#ui/bindings/ActivityRes';
import type { TextKey } from '#ui/bindings/texts';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { Figure } from '#ui/common/icons/Figure';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { ACTComBoxCell } from '../parts/boxes';
import { Countdown } from '../parts/Countdown';
import { RankList } from '../parts/ranks';
import { WorldBossExchangeCell } from './WorldBossExchangeCell';
import { WorldBossLogLine } from './WorldBossLogLine';

/**
 * Draws the dragon's visit on three tabs: damage with its reward boxes, goods to exchange, and the
 * ranks of alliances. The state lives in DragonComingData; upData asks the server for news and
 * draws what is known, and events then redraw the whole page or just the part they concern. While
 * he is here the fight and its countdown are drawn, and while he is away his figure is. When the
 * countdown ends the page draws itself again.
 */
const TAB = 20953;
const RULES = 10012;
const ARMY = 20942;
const DAMAGE = 20955;
const REWARDS = 20946;
/**
 * Partial on purpose: an army type without an entry gives undefined, so the lookup has no text key
 * for it.
 */
const ARMIES: { readonly [Type in ArmType]?: TextKey } = {
  [ArmType.Infantry]: 23264,
  [ArmType.Cavalry]: 23265,
  [ArmType.Long]: 23266,
};
/**
 * The height given to a line of the log, used to work out how many entries fit.
 */
const LINE = 40;
const AWARD_SIZE = 0.8;
const FIGURE_SIZE = 2;
const ALLIANCE_LOTS = 1;

/** Pages of `PageType`. */
const enum Page {
  Damage = 0,
  Exchange = 1,
  Alliances = 2,
}

export class WorldBossActivityCell extends UIComponent<UI_WorldBossActivityCell> {
  static {
    register('WorldBossActivityCell', this);
  }

  private countdown!: Countdown;
  /**
   * Null while no figure stands on the page. showFigure makes it, and leave takes it away.
   */
  private figure: Figure | null = null;
  private boxes: readonly ACTComBoxCell[] = [];
  private alliances!: RankList;
  private showAwards!: ShowRows<ItemPair>;
  private showLog!: ShowRows<AttLog>;
  private showGoods!: ShowRows<Row<'NewShop'>>;

  override onInit(): void {
    const { view } = this;
    view.adLoader.url = 'worldBossADImg_png';
    view.bgTitleLoader.url = 'actRedBg_png';
    view.actTitleLoader.url = 'worldBossTitle_png';
    view.titleCell.title = LMgr.TN(54631);
    this.captions({
      desStr_1: 54629,
      desStr_2: 54628,
      btnAwardView: 52411,
      btnDamageRank: 21082,
      btnViewMore: 54603,
      unionAuctionBtn: 53724,
      btnPage1: 52410,
      btnPage2: 54633,
      btnPage3: 54632,
      noDateStr: NOTHING_YET,
      noLog: NOTHING_YET,
    });
    view.btnJump.desStr_0.text = LMgr.TN(54601);
    view.btnJump.desStr_1.text = LMgr.TN(54602);
    view.barDamage.titleStr.text = '';
    this.countdown = this.own(Countdown.on(view.txtLastTime, this));
    // The order must match visit.boxes, because drawBox finds a cell by its place.
    this.boxes = [view.btnBox1, view.btnBox2, view.btnBox3, view.btnBox4].map((box) =>
      this.own(ACTComBoxCell.on(box)),
    );
    this.alliances = this.own(RankList.on(view.unionRankList));
    this.showAwards = this.rowsOf(
      view.lstAwards,
      CAwardIcon,
      (icon, [item]: ItemPair) => {
        icon.setScale(AWARD_SIZE);
        icon.setConfigData(item, 0);
      },
      { name: true },
    );
    this.showLog = this.rowsOf(view.lstInfo, WorldBossLogLine, (line, entry: AttLog, i) =>
      line.setData(i, entry, 0, false),
    );
    this.showGoods = this.rowsOf(view.lstExchange, WorldBossExchangeCell);
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e35001, this.draw);
    // This news passes through onNews, which drops it while the page is hidden or no visit runs;
    // e35001 redraws without that check.
    this.listen(e.e35002, this.onNews);
    this.listen(e.e35004, this.showAlliances);
    // Only the red dots are refreshed here, which is cheaper than drawing the page.
    this.listen(e.e35005, this.drawTabs);
    this.listen(e.e16001, this.drawGoods);
    this.listenToGoods(this.drawGoods);
    view.PageType.onChange(this.turn, this);
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    view.btnAwardView.onClick(() => CGame.ui.showPanel('WorldBossAwardViewPanel'), this);
    view.btnDamageRank.onClick(() => CGame.ui.showPanel('WorldBossDamageRankPanel'), this);
    view.btnViewMore.onClick(() => CGame.ui.showPanel('WorldBossRecordListPanel'), this);
    view.unionAuctionBtn.onClick(this.showLots, this);
    view.btnJump.onClick(this.goToHunt, this);
  }

  private get visit(): DragonComingData {
    return DragonComingData.it();
  }

  upData(): void {
    if (this.visit.isShowRedHot) this.visit.isShowRedHot = false;
    DragonComingMgr.it().sendQueryInfo();
    // Draws the known state at once; the answer to the query isn't waited for.
    this.draw();
  }

  /** What comes while it's open, it hears itself. */
  upDataUI(): void {
    this.drawTabs();
  }

  /** He doesn't move where nobody looks. */
  leave(): void {
    // Both steps are needed: showFigure does nothing while the field is set, so a destroyed figure
    // left there would never be replaced.
    this.figure?.onDestroy();
    this.figure = null;
  }

  private onNews(): void {
    // Nothing is lost on a hidden page, since upData draws all of it again.
    if (this.isVisible && this.visit.IsRuning()) this.draw();
  }

  /** Nothing can be claimed any more. */
  private onLeft(): void {
    // The visit is read anew, so the page can change from the fight to the figure before others
    // hear of it.
    this.draw();
    CGame.dispatchEvent(e.e32002);
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private draw(): void {
    const { view, visit } = this;
    const isHere = visit.IsRuning();
    // One flag drives both switches, so the state of the page and the jump button can't disagree.
    view.ActState.isOn = view.ShowJump.isOn = isHere;
    if (isHere) this.drawFight();
    else this.showFigure();
    this.showAwards(Global.it().getWorldBossViewAwards());
    // Ends in drawTabs, so the red dots are up to date after a full draw without a call of their
    // own.
    this.drawGoods();
  }

  private drawFight(): void {
    const { view, visit } = this;
    const army = ARMIES[visit.getSeedArmyType()];
    const over = CGame.time.formatSec(0);
    this.countdown.until(visit.endTime, { text: 'time.clock', over, onEnd: () => this.onLeft() });
    view.txtBossKArmy.text = LMgr.Targs(ARMY, LMgr.TN(army));
    view.txtTotalDamage.text = LMgr.Targs(DAMAGE, visit.totalDamage);
    view.barDamage.value = visit.getDamageAwardPercent();
    // Boxes beyond the four cells are left out: with five in the data, the fifth isn't drawn.
    for (const [i, box] of visit.boxes.slice(0, this.boxes.length).entries()) this.drawBox(i, box);
    // Takes just as many entries as fit whole: a list 210 high with lines of 40 asks for 5.
    const log = visit.getLastLog(Math.floor(view.lstInfo.height / LINE));
    this.showLog(log);
    view.noLog.visible = log.length === 0;
  }

  /**
   * Gives a box its score, its state and its tap. The tap keeps the isReady of this drawing, so a
   * box must be drawn again after a change for its tap to follow.
   */
  private drawBox(place: number, box: BossBox): void {
    const cell = this.boxes[place];
    if (!cell) return;
    cell.boxScore = box.Value;
    const isTaken = this.visit.getDamageAwardFinish(box);
    // A taken box is never ready, even though its damage is still reached.
    const isReady = !isTaken && this.visit.getDamageAwardCompleteFlag(box);
    // 2 is taken, 1 can be claimed, 0 is not reached yet.
    cell.boxStatue = isTaken ? 2 : isReady ? 1 : 0;
    cell.setCB(() => {
      // A box that can be claimed sends its id; one that is taken or not reached shows what is in
      // it instead.
      if (isReady) DragonComingMgr.it().sendGetDamageGift(box.Id);
      else CGame.ui.showPanel('TipAwardPanel', listCell<ItemPair>(box.Reward), LMgr.TN(REWARDS));
    }, this);
  }

  /** He is shown while he is away. */
  private showFigure(): void {
    const row = csvMgr.getDataById('WorldMapMonster', this.visit.getWorldBossCfgID());
    // draw runs often, so a figure that already stands is kept and not started again. Without a
    // table row there is nothing to play.
    if (this.figure || !row) return;
    this.figure = new Figure(this.view.comSpace);
    this.figure.play(CMovieUnitType.MONSTER, row.Id, row.Res, FIGURE_SIZE);
  }

  private drawGoods(): void {
    this.showGoods(this.visit.goods);
    this.drawTabs();
  }

  private drawTabs(): void {
    this.view.btnPage1.ShowRedDot.isOn = this.visit.IsHaveDamageAwardComplete();
    this.view.btnPage2.ShowRedDot.isOn = this.visit.IsHaveExchangeTipFlag();
  }

  /**
   * The list comes with the event and isn't stored here. Places follow its order, the first entry
   * being place 1, so it must arrive already sorted.
   */
  private showAlliances(alliances: readonly GangRankNode[]): void {
    this.view.noDateStr.visible = alliances.length === 0;
    const rows = alliances.map(({ Name, Flag, Color, SumPower }, i) => ({
      place: i + 1,
      placeText: `${i + 1}`,
      name: Name,
      score: CMath.numToString(SumPower),
      emblem: [Flag, Color] as const,
    }));
    this.alliances.showAll(rows);
  }

  // ---- taps ----------------------------------------------------------------------------------------------------------

  private turn(): void {
    const page = this.view.PageType.selectedIndex;
    // The goods start from the top at each visit to their tab.
    if (page === Page.Exchange) this.view.lstExchange.scrollToRow(0);
    // The ranks are asked for whenever this tab is opened; showAlliances draws them when e35004
    // brings them.
    if (page === Page.Alliances) DragonComingMgr.it().sendQueryDamageRank();
  }

  private goToHunt(): void {
    // Read before the jump, because opening the world can change which map is shown.
    const isInCity = App.M?.IsInCityMap;
    openInWorld('WorldBossListPanel');
    // The activity window is closed unless the jump began in the city. With no map at all the
    // value is undefined, which counts as outside it.
    if (!isInCity) CGame.ui.hidePanelByName('ActivityMainWnd');
  }

  /** Each day of the week brings other goods. */
  private showLots(): void {
    // endTime is in seconds and the formatter takes milliseconds. The weekday is that of the
    // visit's end, not of today.
    const { day } = DateUtils.it().getFormatBySecond9(this.visit.endTime * 1000);
    // Keeps the lots of the alliance sort for that weekday; day becomes a number first because the
    // comparison is strict. A missing table gives an empty window.
    const lots = (csvMgr.getCsvDataArray('GangAuction') ?? []).filter(
      ({ Sort, Week }) => Sort === ALLIANCE_LOTS && Week === Number(day),
    );
    CGame.ui.showPanel('UnionAuctionCheckAwardWnd', lots);
  }

  protected override onDestroyChildren(): void {
    // The figure is made with new and not handed to own like the other parts, so it has to be
    // destroyed here.
    this.leave();
  }
}

// Runs when the module is loaded, which is what makes the page known to the hub.
fixedPage(ActivityTab.DragonComming, {
  title: TAB,
  make: () => WorldBossActivityCell.on(viewOf(UI_WorldBossActivityCell)),
});
