// The winners of a round. When the time is up everybody sails home.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { MapMgr } from '#map/messages/MapMgr';
import type { GameReplies, RankData, Received } from '#protocol/index';
import { e } from '#types/events';
import { UI_CSScuffleVictoryPanel, type UI_ScuffleVictoryPlayerInfo } from '#ui/bindings/CrossServiceRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows up to three winners and counts down to the departure. The message that ends the round
 * brings the winners, while the table of wars says how many seconds are left. Each e99999 event
 * takes one of them, and both the last one and the exit button go through the same leave.
 */
const LEAVING = 21785;
const LEAVE = 'hud.menu.24';

/**
 * One seat among the winners, which can also stay empty.
 */
class ScuffleVictoryPlayerCell extends UIComponent<UI_ScuffleVictoryPlayerInfo> {
  static {
    register('ScuffleVictoryPlayerCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon.playerIcon));
  }

  setData(place: number, player: Received<RankData> | undefined): void {
    const { view } = this;
    // With two winners List[2] is undefined, so the third seat is hidden and nothing of it is
    // filled.
    view.visible = player !== undefined;
    if (!player) return;
    view.playerIcon.bgLoader.url = `scuffleVictory_bgRank${place}_png`;
    this.head.setIcon(getPlayerHeadUrl(player.H ?? ''));
    view.txtPlayerName.text = playerText(player.N ?? '');
    view.txtServerName.text = App.U.getServerName(Number(player.S ?? 0));
    view.txtScore.text = Number(player.V ?? 0);
  }
}

export class CSScuffleVictoryPanel extends UIWindow<UI_CSScuffleVictoryPanel> {
  static {
    this.register(UI_CSScuffleVictoryPanel);
  }

  private secondsLeft = 0;

  override onInit({ CId, List = [] }: Received<GameReplies['S2C_CW1Finish']>): void {
    const { view } = this;
    view.bgTitle.url = 'newArmy_titleBg_png';
    view.imgTitle.url = 'scuffleVictory_rankTitle_png';
    view.bgSit.url = 'scuffleVictory_bgRank_png';
    view.btnExit.title = LMgr.TN(LEAVE);
    // The index counts from 0 and places from 1; the place also chooses the picture behind the
    // seat.
    for (const [i, seat] of [view.playerInfo_1, view.playerInfo_2, view.playerInfo_3].entries())
      this.own(ScuffleVictoryPlayerCell.on(seat)).setData(i + 1, List[i]);
    // A war without a row in the table gives 0 seconds: no countdown is shown, nobody is sent home
    // by it, and the exit button remains the way out.
    this.secondsLeft = csvMgr.getDataById('CrossWar', Number(CId))?.KickSec ?? 0;
    this.countDown();
  }

  protected override regEvent(): void {
    this.view.btnExit.onClick(this.leave, this);
    this.listen(e.e99999, this.countDown);
  }

  /**
   * Writes the number first and then lowers it. With KickSec 3, onInit shows 3, the next event
   * shows 2, and the one after shows 1, reaches 0 and leaves in the same call. The check at the
   * top keeps later events from leaving a second time.
   */
  private countDown(): void {
    if (this.secondsLeft <= 0) return;
    this.view.txtExit.text = LMgr.Targs(LEAVING, this.secondsLeft);
    this.secondsLeft--;
    if (this.secondsLeft === 0) this.leave();
  }

  private leave(): void {
    // Put up before the quit is sent, so that it already covers the time until the map changes.
    CGame.ui.showDelayPanel();
    MapMgr.it().sendWorldMapQuit();
    CGame.ui.hidePanel(this);
  }
}
