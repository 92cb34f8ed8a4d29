// What the rankings of a war between servers share: the players of a round, and where the player himself stands.
import { App } from '#core/hub/App';
import { UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { tell } from '#data/tell';
import type { Component, Controller, List, TextView } from '#kit/index';
import { wars } from '#map/data/wars';
import { CSMapMgr } from '#map/messages/CSMapMgr';
import type { RankData } from '#protocol/index';
import { e } from '#types/events';
import type { UI_CommonFullScreenWnd, UI_ComRankCell } from '#ui/bindings/CommonRes';
import { ComRankCell } from '#ui/common/rows/rankRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Draws the ranking of one war and round, with the player's own row apart from the list.
 * Subclasses say which war and round through two getters, and those are read afresh at each step.
 * The ask method only sends the question; refresh shows what the client already holds, and runs
 * again when e100100 reports the same war and round.
 */
const POINTS = 21756;
const NOBODY = 21757;
const OF_OTHERS = 21772;

/**
 * What findIndex gives when the player is not in the list.
 */
const NO_RANK = -1;

/**
 * The parts that a window's view must have to be used with this base class.
 */
type RankView = Component & {
  NoData: Controller;
  comPanel: UI_CommonFullScreenWnd;
  lstRank: List<UI_ComRankCell>;
  selfInfo: UI_ComRankCell;
  noDateStr: TextView;
};

/**
 * A subclass that overrides onInit has to call super.onInit before refresh, because the own row
 * and the row function are created there.
 */
export abstract class WarRankWnd<V extends RankView> extends UIWindow<V> {
  private players: readonly RankData[] = [];
  private showPlayers!: ShowRows<RankData>;
  private ownRow!: ComRankCell;

  protected abstract get war(): number;
  /** 0 is the whole war. */
  protected abstract get round(): number;

  /**
   * Typed with never so that subclasses may take parameters of their own, such as the number of a
   * war.
   */
  override onInit(..._: never[]): void {
    const { selfInfo, noDateStr, lstRank } = this.view;
    this.ownRow = this.own(ComRankCell.on(selfInfo));
    noDateStr.text = LMgr.TN(NOBODY);
    lstRank.setVirtual();
    this.showPlayers = this.rowsOf(lstRank, ComRankCell, (row, player: RankData, index) =>
      this.fill(row, player, index),
    );
  }

  protected override regEvent(): void {
    this.listen(e.e100100, (war, round) => {
      // Rankings of another war or round are ignored. It refreshes and does not ask again, or each
      // answer would lead to the next question.
      if (war === this.war && round === this.round) this.refresh();
    });
  }

  protected ask(): void {
    CSMapMgr.it().sendQueryScuffleRankInfo(this.war, this.round);
  }

  protected refresh(): void {
    this.players = wars.getScuffleRankList(this.war, this.round);
    this.view.NoData.isOn = this.players.length === 0;
    this.showPlayers(this.players);
    // A player outside the list gets place -1. There is no element at -1, so the own row falls
    // back on his base data and reads as unranked.
    const place = this.players.findIndex(({ U }) => U === App.P.getUserId());
    this.fill(this.ownRow, this.players[place] ?? App.U.getBaseRankData(), place);
  }

  /**
   * Fills both the rows of the list and the own row. The place counts from 0, so the first player
   * is shown as 1, while setRankIndex gets the place as it is.
   */
  private fill(row: ComRankCell, player: RankData, place: number): void {
    const isOwn = player.U === App.P.getUserId();
    row.setHead(player.H);
    row.setPlayerLv(player.L);
    row.setVipLv(player.I ?? 0);
    row.setName(playerText(player.N));
    row.setRankType(0);
    row.setRankValue(place === NO_RANK ? LMgr.TN(UNRANKED) : String(place + 1));
    row.setRankIndex(place, isOwn);
    row.setPosStr(true, player.P ?? '');
    row.setPowerStr(LMgr.Targs(POINTS, player.V));
    row.setCSInfo(true, Number(player.S ?? 0), this.war);
    row.setHeadIconCB(this.lookAt, this, player);
  }

  /**
   * A tap on one's own head does nothing. Details are opened only for players of the same server;
   * for the others a short notice is shown.
   */
  private lookAt({ U, S }: RankData): void {
    if (U === App.P.getUserId()) return;
    if (App.U.getIsSameServerId(Number(S ?? 0))) App.U.showUserInfoPanel(U);
    else tell(OF_OTHERS);
  }
}
