// The trial at the ruins: officers begin it, armies come in waves, and who withstands them is ranked.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { PLACE, TAGGED, UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { RuinsActivityMgr } from '#data/activities/RuinsActivityMgr';
import type { RuinsData } from '#data/activities/RuinsData';
import type { Ranked } from '#data/activities/ranks';
import { FunOpen } from '#data/progress/FunOpen';
import { HelpCall } from '#hud/alerts/HelpCall';
import { MapMgr } from '#map/messages/MapMgr';
import type { GangRankNode, RankData } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_SNActivityCell } from '#ui/bindings/ActivityRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { SNRankListCell } from './SNRankListCell';

/**
 * Shows the ruins trial as a page of the activity hub: the state of the trial on one page, and two
 * rankings on the others. What it draws comes mostly from the shared `RuinsData`, while queries go
 * out through `RuinsActivityMgr` and events lead back to `draw` or `fill`. `whatToDo` turns the
 * trial's state into a page of `ShowButton`, and `asPlayer` and `asAlliance` bring two kinds of
 * record into the one `Ranked` shape that the rows take. The `e99999` event keeps the countdowns
 * going and notices when the activity starts or stops.
 */
const TAB = 20863;
const RULES = 10007;
const OVER = 20874;

/** Pages of `PageType`. */
const enum Page {
  Trial = 0,
  Players = 1,
  Alliances = 2,
}

/** Pages of `ShowButton`: what the player can do. */
const enum Can {
  /** He is out. */
  Watch = 0,
  Begin = 1,
  Call = 2,
  JoinFirst = 3,
  /** His alliance has finished. */
  Rest = 4,
}

/**
 * The first test that fits decides, so their order matters. A player with gang id 0 gets
 * `JoinFirst` even while no activity runs, and a dead player whose alliance has finished gets
 * `Rest`, not `Watch`.
 */
function whatToDo(trial: RuinsData): Can {
  if (App.P.getGangId() <= 0) return Can.JoinFirst;
  // `Watch` also stands for the time when the activity isn't running, not just for a dead player.
  if (!trial.IsActivityRun()) return Can.Watch;
  if (!trial.IsGangStart()) return Can.Begin;
  if (trial.IsGangEnd()) return Can.Rest;
  return trial.IsDead() ? Can.Watch : Can.Call;
}

/**
 * `i` counts from 0, so the first record gets place 1. The tagged form of the name is used only
 * when both `J` and `C` are set; otherwise the name stands alone.
 */
const asPlayer = ({ H = '', N, J, C, V, I = 0 }: RankData, i: number): Ranked => ({
  place: i + 1,
  placeText: `${i + 1}`,
  score: CMath.numToString(V),
  head: H,
  vip: I,
  name: J && C ? LMgr.Targs(TAGGED, C, N) : N,
});

/**
 * Setting `emblem` is what makes `SNRankListCell` draw an alliance; `asPlayer` leaves it out.
 */
const asAlliance = ({ Name, Flag, Color, SumPower }: GangRankNode, i: number): Ranked => ({
  place: i + 1,
  placeText: `${i + 1}`,
  score: CMath.numToString(SumPower),
  name: Name,
  emblem: [Flag, Color],
});

export class SNActivityCell extends UIComponent<UI_SNActivityCell> {
  static {
    register('SNActivityCell', this);
  }

  private readonly help = new HelpCall({ countsRefusals: true, reserve: 1 });
  private selfRow!: SNRankListCell;
  private showRanks!: ShowRows<Ranked>;

  override onInit(): void {
    const { view } = this;
    const { cityIcon, lstRank, selfInfo } = view;
    // The player's own row has the same class as the list's rows but is bound to a fixed part of
    // the view, so scrolling doesn't move it.
    this.selfRow = this.own(SNRankListCell.on(selfInfo));
    view.adLoader.url = 'ruleBanner_10007_png';
    view.timeLoader.url = 'worldBossTitle_png';
    view.newFlag.bgLoader.url = 'actRedBg_png';
    this.captions({
      btnView: 20895,
      btnAwardView: 20895,
      btnStart: 54613,
      btnHelp: 54614,
      desStr_0: 54615,
      desStr_1: 54616,
      desStr_2: 54617,
      desStr_3: 54617,
      desStr_4: 54619,
      btnPage1: 52410,
      btnPage2: 54620,
      btnPage3: 54621,
    });
    cityIcon.desStr_0.text = LMgr.TN(54624);
    cityIcon.desStr_1.text = LMgr.TN(54625);
    // Only the first row of the table is used. Without a table or a row, `ruins` is undefined and
    // the icon stays as it is.
    const [ruins] = csvMgr.getCsvDataArray('WorldMapRuins') ?? [];
    if (ruins) cityIcon.loadIcon.url = `build_${ruins.Res}`;
    lstRank.setVirtual();
    this.showRanks = this.rowsOf(lstRank, SNRankListCell, (row, ranked: Ranked) => row.setData(ranked));
  }

  protected override regEvent(): void {
    const { PageType, btnView, btnAwardView, btnRule, btnStart, btnHelp, btnPos } = this.view;
    this.listen(e.e36001, this.fill);
    this.listen(e.e36003, this.draw);
    this.listen(e.e99999, this.tick);
    PageType.onChange(this.turn, this);
    for (const button of [btnView, btnAwardView])
      button.onClick(() => CGame.ui.showPanel('SNAwardViewPanel'), this);
    btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    btnStart.onClick(() => CGame.ui.showPanel('SNTipsPanel'), this);
    btnHelp.onClick(() => this.help.send(), this);
    btnPos.onClick(this.goThere, this);
  }

  upData(_: number, isChosen: boolean): void {
    // Choosing the tab leads back to the first page, while a mere refresh leaves the player on the
    // page he is reading.
    if (isChosen) this.view.PageType.selectedIndex = Page.Trial;
    this.upDataUI();
  }

  upDataUI(): void {
    // The query is sent first, but the page is drawn at once from what is already held; `e36003`
    // draws it again.
    RuinsActivityMgr.it().sendQueryRuinsProbeInfo();
    this.draw();
  }

  private get trial(): RuinsData {
    return App.P.getRuinsData();
  }

  // ---- the trial -----------------------------------------------------------------------------------------------------

  private draw(): void {
    const { view, trial } = this;
    // Events arrive while the page is hidden too. Without this test they would also send rank
    // queries from below.
    if (!this.isVisible) return;
    const can = whatToDo(trial);
    const pos = trial.getRuinsPos();
    // `tick` compares this flag with the running state. If it weren't set on each draw, `tick`
    // would see a difference every time and keep sending queries.
    view.ActivityState.isOn = trial.IsActivityRun();
    view.ActState.isOn = trial.IsActivityRun() && App.P.getGangId() > 0 && trial.IsGangActivityOpen();
    view.ShowButton.selectedIndex = can;
    if (can === Can.Rest) view.txtEndDesc.text = LMgr.Targs(OVER, trial.getGangCurrentStep());
    view.txtStep.text = `${trial.getGangCurrentStep()}`;
    if (pos) view.btnPos.title = LMgr.Targs(PLACE, pos.X, pos.Y);
    this.showTimes();
    // Only the ranking pages ask for ranks. `e36001` brings the lists to `fill`, which doesn't
    // call `draw`; if it did, each arrival would send another query.
    if (view.PageType.selectedIndex !== Page.Trial) RuinsActivityMgr.it().sendQueryRuinsRankInfo();
  }

  private tick(): void {
    if (!this.isVisible) return;
    // The day's time may have begun or ended.
    if (this.trial.IsActivityRun() !== this.view.ActivityState.isOn) this.upDataUI();
    else this.showTimes();
  }

  private showTimes(): void {
    const { view, trial } = this;
    // Counts down to the end while the activity runs, and to its beginning otherwise.
    const end = trial.IsActivityRun() ? trial.getActivityEndTime() : trial.getActivityBeginTime();
    const next = trial.getNextStepTime();
    // A time of 0 means there is nothing to count down to, and the text is left as it was.
    if (next > 0) view.txtNextTime.text = CGame.time.formatSec(CGame.time.getLastSec(next), true);
    if (end > 0) view.txtLastTime.text = CGame.time.formatSec(CGame.time.getLastSec(end));
  }

  private goThere(): void {
    const pos = this.trial.getRuinsPos();
    // Both conditions must hold before the map is asked for, and the position is tested first
    // because the request needs its `X` and `Y`.
    if (!pos || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
    MapMgr.it().sendWorldMapInfo(pos.X, pos.Y, true);
    CGame.ui.hidePanelByName('FSAttackListWnd');
  }

  // ---- ranks ---------------------------------------------------------------------------------------------------------

  private turn(): void {
    // Called without lists, `fill` empties the rows, so players don't linger on the alliances'
    // page. `draw` then sends the query whose result fills them.
    this.fill();
    this.draw();
  }

  private fill(players: readonly RankData[] = [], alliances: readonly GangRankNode[] = []): void {
    const page = this.view.PageType.selectedIndex;
    // Lists that arrive after the player has gone back to the trial are dropped; turning to a
    // ranking asks again.
    if (page === Page.Trial) return;
    const rows = page === Page.Players ? players.map(asPlayer) : alliances.map(asAlliance);
    this.showRanks(rows);
    this.view.NoRankFlag.isOn = rows.length === 0;
    if (page !== Page.Players) return;
    // The index among the players is also the index in `rows`: at index 2 he gets the row with
    // place 3. If he isn't listed it is -1, `rows[-1]` is undefined, and `unranked` takes over.
    const place = players.findIndex(({ U }) => U === App.P.getUserId());
    // An index of -1 makes `asPlayer` give place 0 and the text "0", so both are replaced here.
    const unranked = { ...asPlayer(App.U.getBaseRankData(), -1), place: -1, placeText: LMgr.TN(UNRANKED) };
    this.selfRow.setData(rows[place] ?? unranked, true);
  }
}

fixedPage(ActivityTab.yiJiShiNian, {
  title: TAB,
  make: () => SNActivityCell.on(viewOf(UI_SNActivityCell)),
});
