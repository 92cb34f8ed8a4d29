// Who is ahead in this round of the war that the player fights in.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { tell } from '#data/tell';
import { wars } from '#map/data/wars';
import { CSMapMgr } from '#map/messages/CSMapMgr';
import type { RankData } from '#protocol/index';
import { e } from '#types/events';
import { UI_CSScuffleBattleRankWnd } from '#ui/bindings/CrossServiceRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { ComRankCell } from '#ui/common/rows/rankRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    CSScuffleBattleRankWnd: CSScuffleBattleRankWnd;
  }
}

const TITLE = 23468;
const POINTS = 21756;
const UNRANKED = 20879;
const NOBODY = 21757;
const OF_OTHERS = 21772;

const NO_RANK = -1;

export class CSScuffleBattleRankWnd extends UIWindow<UI_CSScuffleBattleRankWnd> {
  static {
    register('CSScuffleBattleRankWnd', this);
  }

  private players: readonly RankData[] = [];
  private showPlayers!: ShowRows<RankData>;
  private ownRow!: ComRankCell;

  constructor() {
    super(UI_CSScuffleBattleRankWnd);
  }

  override onInit(): void {
    const { view } = this;
    this.own(CommonFullScreenWnd.on(view.comPanel, LMgr.TN(TITLE), this));
    this.ownRow = this.own(ComRankCell.on(view.selfInfo));
    view.noDateStr.text = LMgr.TN(NOBODY);
    view.lstRank.setVirtual();
    this.showPlayers = this.rowsOf(view.lstRank, ComRankCell, (row, player, index) =>
      this.fill(row, player, index),
    );
    const { war, round } = this;
    if (round > 0) CSMapMgr.it().sendQueryScuffleRankInfo(war, round);
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e100100, (war, round) => {
      if (war === this.war && round === this.round) this.refresh();
    });
  }

  private get war(): number {
    return Number(wars.crossWarStatue?.CId ?? 0);
  }
  private get round(): number {
    return Number(wars.getCurrentOpenActivity()?.Base?.Round ?? 0);
  }

  private refresh(): void {
    const { view } = this;
    this.players = wars.getScuffleRankList(this.war, this.round);
    view.NoData.isOn = this.players.length === 0;
    this.showPlayers(this.players);
    const place = this.players.findIndex(({ U }) => U === App.P.getUserId());
    this.fill(this.ownRow, this.players[place] ?? App.U.getBaseRankData(), place);
  }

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

  private lookAt({ U, S }: RankData): void {
    if (U === App.P.getUserId()) return;
    if (App.U.getIsSameServerId(Number(S ?? 0))) App.U.showUserInfoPanel(U);
    else tell(OF_OTHERS);
  }
}
