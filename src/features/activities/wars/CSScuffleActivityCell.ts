// The page of a war between servers: its rounds, the player's points, and the way in.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { toast } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { CSMapMgr } from '#map/messages/CSMapMgr';
import { MapMgr } from '#map/messages/MapMgr';
import { CrossWarType } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { CMapIndex } from '#types/map';
import {
  UI_CSScuffleActivityCell,
  type UI_CSTimeCell,
  type UI_ServerNameLine,
} from '#ui/bindings/ActivityRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { phaseOf } from './warPhase';

/**
 * Shows one war: its days, the phase with a countdown, the player's points and the servers taking
 * part. upData chooses the war and syncDisplay draws everything from the record that wars holds,
 * again whenever event e100101 names this war. Between those, tick moves only the clock, until the
 * phase has run out and the whole page is drawn anew. The button to enter first asks refusal, then
 * takes a path that depends on the map the player is on.
 */
const REALMS = 21636;
const RANK = 21641;
const RANKS = 21655;
const POINTS = 21649;
const HELP = 'hud.menu.25';
const ENTER = 21653;
const PLACE = 21642;
const FOR_THE_BEST = 21643;
const SUM = 21647;
const KILLS = 21644;
const CITIES = 21645;
const DRIVEN_OFF = 21646;

const ARMIES_OUT = 21745;
const ONLY_THE_BEST = 21746;
const ENDS_SOON = 21747;
const OVER = 21744;
const NOT_YET = 20842;
/** Nobody joins a round in its last seconds. */
const TOO_LATE = 60;

const PORTAL = 'chuansong';
const RULES = 10052;
/**
 * Stands in when there is no record of the player's points, so that every line shows 0.
 */
const NO_HITS = { sum: 0, kill: 0, city: 0, fly: 0 };

/**
 * One sign of the countdown. A colon switches the cell to a look of its own.
 */
class TimeCell extends UIComponent<UI_CSTimeCell> {
  show(sign: string): void {
    this.view.ViewModel.isOn = sign === ':';
    this.view.txtValue.text = sign;
  }
}

class CSScuffleServerLine extends UIComponent<UI_ServerNameLine> {
  static {
    register('CSScuffleServerLine', this);
  }

  /**
   * The four colors repeat: places 0 to 3 take one each, and place 4 begins again with 0.
   */
  setData(place: number, name: string, hasLine = true): void {
    const { Color, ShowLine, txtName } = this.view;
    Color.selectedIndex = txtName.Color.selectedIndex = place % 4;
    txtName.title = name;
    ShowLine.isOn = hasLine;
  }
}

export class CSScuffleActivityCell extends UIComponent<UI_CSScuffleActivityCell> {
  static {
    register('CSScuffleActivityCell', this);
  }

  private war = 0;
  private servers: string[] = [];
  private showServers!: ShowRows<string>;
  /**
   * The time left as text, one cell for each sign. With '12:34' the first cell takes '1'; under
   * isRTFModel, where the first cell stands at the right, it takes at(-1), the '4'.
   */
  private clock = '';
  /**
   * End of the phase in server time. 0 means that no phase is known yet, and tick then does
   * nothing.
   */
  private endTime = 0;
  private portal: Armature | null = null;

  override onInit(): void {
    const { view } = this;
    view.titleLoader.url = 'scuffle_title_png';
    view.exTitleLoader.url = 'scuffle_exTitle_png';
    view.btnLogin.imgLoader.url = 'scuffle_login_png';
    this.captions({ btnLogin: ENTER, txtServerTitle: REALMS });
    view.btnFightRank.txtFightRankTitle.text = LMgr.TN(RANK);
    this.captions({ btnAwardView: RANKS, btnScore: POINTS, btnHelp: HELP });
    view.btnRule.visible = csvMgr.getDataById('Rule', RULES) !== null;
    // Clocks are read from the left in every language, lists begin at the right in some.
    this.list(view.lstTime, TimeCell, (cell, index) =>
      cell.show(this.clock.at(App.isRTFModel ? -1 - index : index) ?? ''),
    );
    // The last server gets no line below it. The length is read from this.servers, so that field
    // must be filled before showServers is called.
    this.showServers = this.rowsOf(view.lstServer, CSScuffleServerLine, (line, server, index) =>
      line.setData(index, server, index < this.servers.length - 1),
    );
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnLogin.onClick(this.enter, this);
    view.btnMaxScore.onClick(() => {
      view.ShowScore.isOn = !view.ShowScore.isOn;
    }, this);
    view.btnFightRank.onClick(() => {
      if (FunOpen.it().IsFunOpen(FunOpenType.TYPE_1008, true)) CGame.ui.showPanel('RankMainWnd');
    }, this);
    view.btnHelp.onClick(() => CGame.ui.showPanel('CSScuffleHelpPanel'), this);
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    view.btnAwardView.onClick(() => CGame.ui.showPanel('CSScuffleActivityRankWnd', this.war), this);
    view.btnScore.onClick(() => CGame.ui.showPanel('CSScuffleScoreInfoPanel', this.war), this);
    this.listen(e.e99999, this.tick);
    // News of other wars is ignored, as the cell shows one at a time.
    this.listen(e.e100101, (war) => war === this.war && this.syncDisplay());
  }

  /**
   * The war must be set first, since syncDisplay and the listener compare or look up by it. Only a
   * war of type _1 is asked about at the server; the page is drawn at once from what is already
   * known.
   */
  upData(war: number): void {
    this.war = war;
    if (csvMgr.getDataById('CrossWar', war)?.Type === CrossWarType._1)
      CSMapMgr.it().sendQueryScuffleInfo(war);
    this.syncDisplay();
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private syncDisplay(): void {
    const record = wars.getCSActivityInfoByID(this.war);
    // Without a record nothing is touched, and the page stays as it was until event e100101 comes.
    if (!record?.Base) return;
    const { view } = this;
    const { StartTime, EndTime } = record.Base;
    const day = (time: unknown): string => CGame.time.formatDataString(Number(time), 'yyyy.mm.dd');
    view.txtTime.text = `${day(StartTime)} - ${day(EndTime)}`;
    view.txtRankTip.text = LMgr.Targs(FOR_THE_BEST, csvMgr.getDataById('CrossWar', this.war)?.Rank ?? 0);
    this.showScores();
    const phase = phaseOf(record, CGame.time.serverTime);
    // Without a phase the texts and endTime keep their last values, but the way in is closed
    // below.
    if (phase) {
      view.txtStatue.text = LMgr.Targs(phase.text, phase.round);
      view.txtLastTimeTitle.text = LMgr.TN(phase.until);
      this.endTime = phase.ends;
    }
    this.showWayIn(phase?.isFought ?? false);
    // Servers without a name are left out before the rows are counted, so colors and the last line
    // follow what is really shown.
    this.servers = (record.SvrArr ?? []).map((id) => App.U.getServerName(Number(id))).filter((name) => name);
    this.showServers(this.servers);
    this.showClock();
  }

  private showScores(): void {
    const { view } = this;
    const own = wars.getScuffleActivityData(this.war);
    const { sum, kill, city, fly } = own?.total ?? NO_HITS;
    // Ranks count from 1; 0 stands for a player without one.
    const rank = own?.curRankIdx ?? 0;
    view.btnFightRank.txtFightRank.text = rank > 0 ? LMgr.Targs(PLACE, rank) : LMgr.TN(UNRANKED);
    view.btnMaxScore.title = LMgr.Targs(SUM, sum);
    view.txtArmyScore.text = LMgr.Targs(KILLS, kill);
    view.txtCityScore.text = LMgr.Targs(CITIES, city);
    view.txtKillScore.text = LMgr.Targs(DRIVEN_OFF, fly);
  }

  private showWayIn(isOpen: boolean): void {
    const { btnLogin } = this.view;
    btnLogin.IsEnabled.isOn = isOpen;
    // The animation is made the first time the way is open and then kept; later calls only show or
    // hide it.
    if (isOpen) this.portal ??= Armature.create(btnLogin.comSpace.displayObject, PORTAL, PORTAL, 0, 0, 0);
    if (this.portal) this.portal.visible = isOpen;
  }

  private tick(): void {
    // A hidden page does no work. Its clock is right again with the first tick after it appears,
    // because the time left is always worked out from endTime.
    if (this.endTime <= 0 || !this.isVisible) return;
    // The next phase has begun.
    if (this.endTime < CGame.time.serverTime) this.syncDisplay();
    else this.showClock();
  }

  private showClock(): void {
    const left = this.endTime - CGame.time.serverTime;
    // At exactly 0 seconds the clock is still shown. Once the end has passed, the text is empty
    // and the list has no cells.
    this.clock = this.endTime > 0 && left >= 0 ? CGame.time.formatSec(left) : '';
    // The length of the text can change as time runs down, so the number of cells is set along
    // with it; refresh then makes them read the new signs.
    this.view.lstTime.itemCount = this.clock.length;
    this.view.lstTime.refresh();
  }

  // ---- the way in --------------------------------------------------------------------------------------------------

  private enter(): void {
    const refusal = this.refusal();
    // An empty text means that nothing speaks against entering.
    if (refusal) {
      toast(refusal);
      return;
    }
    const map = CMapData.it();
    CGame.ui.showDelayPanel();
    // From the city the join is sent directly. From the world map the player has to quit first, so
    // only the quit is sent, and the goal and the war are left in CMapData. In both cases the
    // fields are set before the message goes out.
    if (map.IsInCityMap) {
      map.nextMap = CMapIndex.CSMAP_Scuffle;
      CSMapMgr.it().sendCrossWarJoin(this.war);
    } else if (map.IsInWorldMap) {
      map.prevMap = CMapIndex.CSMAP_Scuffle;
      map.prevCrossCId = this.war;
      MapMgr.it().sendWorldMapQuit();
    }
  }

  /**
   * Gives the first reason that applies: armies on the march, then the round's time, then the
   * rank. Without a current round the time is not tested.
   */
  private refusal(): string {
    if (CMapData.it().getSelfMarchList().size > 0) return LMgr.TN(ARMIES_OUT);
    const record = wars.getCSActivityInfoByID(this.war);
    const round = record?.Round?.[Number(record.Base?.Round)];
    if (round) {
      const now = CGame.time.serverTime;
      const left = Number(round.EndTime) - now;
      // With 59 seconds left he is refused, with exactly 60 he still gets in.
      if (left > 0 && left < TOO_LATE) return LMgr.TN(ENDS_SOON);
      if (left < 0) return LMgr.TN(OVER);
      if (now < Number(round.StartTime)) return LMgr.TN(NOT_YET);
    }
    const worst = csvMgr.getDataById('CrossWar', this.war)?.Rank ?? 0;
    const rank = wars.getScuffleActivityData(this.war)?.curRankIdx ?? 0;
    // A Rank of 0 in the table sets no limit. With 100, rank 100 may enter and 101 may not; a
    // player without a rank has 0 and is not held back here.
    return worst > 0 && rank > worst ? LMgr.Targs(ONLY_THE_BEST, worst) : '';
  }

  protected override onDestroyChildren(): void {
    // Set to null as well as destroyed, so that showWayIn would make a new one instead of touching
    // the dead one.
    this.portal?.destroy();
    this.portal = null;
  }
}

fixedPage(ActivityTab.CS_Scuffle, {
  title: 21634,
  // Keys are the ids of the wars; hasNews turns such an id back into its record to ask for the red
  // flag.
  keys: () => wars.getScuffleBattleActivityList().map(({ Base }) => Number(Base?.CId)),
  hasNews: (war) => wars.getActivityRedFlag(wars.getCSActivityInfoByID(war)),
  make: () => CSScuffleActivityCell.on(viewOf(UI_CSScuffleActivityCell)),
});
