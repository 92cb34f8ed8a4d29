// Who plays a small game best, and what that wins.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { TAGGED, UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { onOneLine } from '#core/language/playerText';
import { register } from '#core/registry';
import { MiniGameData } from '#data/games/MiniGameData';
import { MiniGameMgr } from '#data/games/MiniGameMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { YuYueData } from '#data/reservation/YuYueData';
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import type { RankData as Ranked } from '#protocol/index';
import { MiniGameType } from '#types/cdef/screens';
import { e } from '#types/events';
import {
  UI_GameHallRankAwardViewPanel,
  UI_GameHallRankListPanel,
  type UI_RankAwardCell,
  type UI_RankBg,
  type UI_RankCell,
} from '#ui/bindings/GameHallRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { medalOf } from '#ui/common/rows/medals';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type Awards, type RankRange, rankedPlaces, rankRewards } from './rewards';
import { AwardRow } from './rewardWindows';

/**
 * Shows the ranking of a small game and, in a second window, what each range of places wins. The
 * ranking opens empty, asks the reservation service or the game server depending on the channel,
 * and fills itself when the event with the players comes. The player's own row is taken from the
 * same answer and drawn by the same cell class. One helper draws the badge for single places and
 * for ranges.
 */
const MORE = 54747;
/** Of the ranking's columns, and of the first place's rewards. */
const HEADINGS = [54612, 23114, 54748, 54749] as const;
const PLACES = 53841;

/**
 * Only a single place can have a medal. For 4 to 10 the medal is 0, the icon is off and the title
 * reads 4-10; for place 1 it is what medalOf gives, and the title is 1.
 */
function showRank(view: UI_RankBg, first: number, last = first): void {
  const medal = first === last ? medalOf(first) : 0;
  view.ShowIcon.isOn = medal > 0;
  view.IconIndex.selectedIndex = view.RankIndex.selectedIndex = medal;
  view.title.text = first === last ? first : `${first}-${last}`;
}

// ---- the ranking -----------------------------------------------------------------------------------------------------

export class GameHallRankCell extends UIComponent<UI_RankCell> {
  static {
    register('GameHallRankCell', this);
  }

  private head!: ComPlayerHeadIcon;
  /**
   * Stays 0 until the row is filled, which showUser takes for nobody.
   */
  private userId = 0;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  protected override regEvent(): void {
    this.view.playerIcon.onClick(this.showUser, this);
  }

  /** `rank` 0: none. */
  setData(rank: number, { U, H, N, V, C, I = 0 }: Ranked): void {
    this.userId = U;
    showRank(this.view.bgRank, rank);
    // This has to follow showRank, which has just written 0 as the title.
    if (rank === 0) this.view.bgRank.title.text = LMgr.TN(UNRANKED);
    this.head.setIcon(getPlayerHeadUrl(H));
    this.head.setVipLv(I, 1);
    const name = onOneLine(N);
    // The tagged form is used only if C isn't empty; otherwise the name stands alone.
    this.view.txtUserName.text = C ? LMgr.Targs(TAGGED, onOneLine(C), name) : name;
    this.view.txtScore.text = V;
  }

  private showUser(): void {
    // A tap does nothing on a row without a user, on the player's own row or on the reservation
    // channel.
    const isOther = this.userId > 0 && this.userId !== App.P.getUserId();
    if (isOther && !ChannelMgr.it().isYuYueAc()) App.U.showUserInfoPanel(this.userId);
  }
}

export class GameHallRankListPanel extends UIWindow<UI_GameHallRankListPanel> {
  static {
    this.register(UI_GameHallRankListPanel, { title: 21082 });
  }

  /**
   * Set in onInit before ask reads it; the button for more passes it on to the rewards.
   */
  private game = MiniGameType.TYPE_1;
  private showRanked!: ShowRows<Ranked>;
  private ownRow!: GameHallRankCell;

  override onInit(game: MiniGameType = MiniGameType.TYPE_1): void {
    const { view } = this;
    this.game = game;
    view.btnMore.title = LMgr.TN(MORE);
    // The order of HEADINGS is that of the labels desStr_0 to desStr_3. The cast is needed because
    // entries gives a plain number.
    for (const [label, text] of HEADINGS.entries())
      view[`desStr_${label as 0 | 1 | 2 | 3}`].text = LMgr.TN(text);
    // The range that begins with place 1 holds its rewards as the third element; without such a
    // range the list stays empty.
    const awards = rankRewards(game).find(([first]) => first === 1)?.[2] ?? [];
    this.rowsOf(view.lstAwards, CAwardIcon, null, { amount: true })(awards);
    this.ownRow = this.own(GameHallRankCell.on(view.comSelf));
    view.comSelf.IsSelf.isOn = true;
    view.lstRank.setVirtual();
    // The place isn't read from the data but follows from the order: the first player of the
    // answer gets 1.
    this.showRanked = this.rowsOf(view.lstRank, GameHallRankCell, (row, player, index) =>
      row.setData(index + 1, player),
    );
    // Listening comes before asking, so no answer is missed. Until it comes, the empty ranking
    // drawn below shows the player as unranked.
    this.listen(e.e28003, this.show);
    this.show([]);
    this.ask();
  }

  private ask(): void {
    // Only the game server needs this record for its question. Without one nothing is asked there,
    // and the ranking stays empty.
    const record = MiniGameData.it().getInfoByType(this.game);
    if (ChannelMgr.it().isYuYueAc()) YuYueMgr.it().C2SGameRank();
    else if (record) MiniGameMgr.it().sendQueryMiniGameRank(record.Id);
  }

  protected override regEvent(): void {
    this.view.btnMore.onClick(() => CGame.ui.showPanel('GameHallRankAwardViewPanel', this.game), this);
  }

  private show(ranked: readonly Ranked[]): void {
    this.showRanked(ranked);
    const isReserved = ChannelMgr.it().isYuYueAc();
    // The reservation service's players are told apart by J, the others by U. Index 2 means place
    // 3; a player who isn't listed gives -1, so his rank becomes 0, which the row shows as
    // unranked.
    const place = ranked.findLastIndex(({ J, U }) =>
      isReserved ? J === YuYueData.it().userId : U === App.P.getUserId(),
    );
    // Someone who isn't in the ranking has no entry there, so his row is drawn from the base data.
    this.ownRow.setData(place + 1, ranked[place] ?? App.U.getBaseRankData());
  }
}

// ---- rewards ---------------------------------------------------------------------------------------------------------

export class GameHallRankAwardCell extends AwardRow<UI_RankAwardCell> {
  static {
    register('GameHallRankAwardCell', this);
  }

  setData(first: number, last: number, awards: Awards): void {
    showRank(this.view.bgRank, first, last);
    this.showAwards(awards);
  }
}

export class GameHallRankAwardViewPanel extends UIWindow<UI_GameHallRankAwardViewPanel> {
  static {
    this.register(UI_GameHallRankAwardViewPanel, { title: 21081 });
  }

  override onInit(game: MiniGameType = MiniGameType.TYPE_1): void {
    const { lstRank, desStr } = this.view;
    desStr.text = LMgr.Targs(PLACES, rankedPlaces(game));
    lstRank.setVirtual();
    // A range holds first place, last place and rewards in the order of setData's parameters, so
    // it can be spread.
    this.rowsOf(lstRank, GameHallRankAwardCell, (row, range: RankRange) => row.setData(...range))(
      rankRewards(game),
    );
  }
}
