// Who plays a small game best, and what that wins.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Profile } from '#core/channel/platform';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { getPlayerHeadUrl } from '#data/items/names';
import { reservationSettings, YuYueData } from '#data/reservation/YuYueData';
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import type { Component, List } from '#kit/index';
import type { ItemPair, RankData as Ranked } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import {
  UI_GameHallRankAwardViewPanel,
  UI_GameHallRankListPanel,
  UI_GameMemoryCardAwardViewPanel,
  type UI_MemoryCardAwardViewCell,
  type UI_RankAwardCell,
  type UI_RankBg,
  type UI_RankCell,
} from '#ui/bindings/GameHallRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    GameHallRankListPanel: GameHallRankListPanel;
    GameHallRankAwardViewPanel: GameHallRankAwardViewPanel;
    GameMemoryCardAwardViewPanel: GameMemoryCardAwardViewPanel;
  }
}

const RANKS = 21082;
const RANK_REWARDS = 21081;
const REWARDS = 21083;
const UNRANKED = 20879;
const MORE = 54747;
/** Of the ranking's columns, and of the first place's rewards. */
const HEADINGS = [54612, 23114, 54748, 54749];
const FOR_PAIRS = 54754;
const PLACES = 53841;
const MEDALS = 3;

type Awards = readonly Readonly<ItemPair>[];

function showRank(view: UI_RankBg, first: number, last = first): void {
  const hasMedal = first === last && first >= 1 && first <= MEDALS;
  view.ShowIcon.isOn = hasMedal;
  view.IconIndex.selectedIndex = view.RankIndex.selectedIndex = hasMedal ? first : 0;
  view.title.text = first === last ? first : `${first}-${last}`;
}

/** Ranges of ranks and what they win, in their order. */
const rewards = (): (readonly [first: number, last: number, awards: Awards])[] =>
  Object.entries(reservationSettings()?.Game.Rank ?? {}).map(([range, awards]) => {
    const [, first = 0, last = 0] = range.split('_').map(Number);
    return [first, last, awards];
  });

abstract class AwardRow<V extends Component & { lstAwards: List<UI_ComAwardIcon> }> extends UIComponent<V> {
  protected showAwards!: ShowRows<Awards[number]>;

  override onInit(): void {
    this.showAwards = this.rowsOf(this.view.lstAwards, CAwardIcon, null, { amount: true });
  }
}

// ---- the ranking -----------------------------------------------------------------------------------------------------

export class GameHallRankCell extends UIComponent<UI_RankCell> {
  static {
    register('GameHallRankCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  /** `rank` 0: none. */
  setData(rank: number, { H, N, V }: Ranked): void {
    showRank(this.view.bgRank, rank);
    if (rank === 0) this.view.bgRank.title.text = LMgr.TN(UNRANKED);
    this.head.setIcon(getPlayerHeadUrl(H));
    this.view.txtUserName.text = N;
    this.view.txtScore.text = V;
  }
}

/** The player as his platform knows him. */
function ownRecord(): Ranked {
  const { wxUserInfo } = ChannelMgr.it().host as { wxUserInfo?: Profile | null };
  const { avatarUrl = '', nickName = '' } = wxUserInfo?.userInfo ?? {};
  return { U: 0, H: avatarUrl, N: nickName, V: 0 };
}

export class GameHallRankListPanel extends UIWindow<UI_GameHallRankListPanel> {
  static {
    register('GameHallRankListPanel', this);
  }

  private showRanked!: ShowRows<Ranked>;
  private ownRow!: GameHallRankCell;

  constructor() {
    super(UI_GameHallRankListPanel);
  }

  override onInit(): void {
    const { view } = this;
    this.own(CommonWindow.on(view.comPanel, LMgr.TN(RANKS), this));
    view.btnMore.title = LMgr.TN(MORE);
    for (const [label, text] of HEADINGS.entries())
      view[`desStr_${label as 0 | 1 | 2 | 3}`].text = LMgr.TN(text);
    const awards = rewards().find(([first]) => first === 1)?.[2] ?? [];
    this.rowsOf(view.lstAwards, CAwardIcon, null, { amount: true })(awards);
    this.ownRow = this.own(GameHallRankCell.on(view.comSelf));
    view.comSelf.IsSelf.isOn = true;
    view.lstRank.setVirtual();
    this.showRanked = this.rowsOf(view.lstRank, GameHallRankCell, (row, player, index) =>
      row.setData(index + 1, player),
    );
    this.listen(e.e28003, this.show);
    this.show([]);
    YuYueMgr.it().C2SGameRank();
  }

  protected override regEvent(): void {
    this.view.btnMore.onClick(() => CGame.ui.showPanel('GameHallRankAwardViewPanel'), this);
  }

  private show(ranked: readonly Ranked[]): void {
    this.showRanked(ranked);
    const place = ranked.findLastIndex(({ J }) => J === YuYueData.it().userId);
    this.ownRow.setData(place + 1, ranked[place] ?? ownRecord());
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
    register('GameHallRankAwardViewPanel', this);
  }

  constructor() {
    super(UI_GameHallRankAwardViewPanel);
  }

  override onInit(): void {
    const { comPanel, lstRank, desStr } = this.view;
    const ranges = rewards();
    this.own(CommonWindow.on(comPanel, LMgr.TN(RANK_REWARDS), this));
    desStr.text = LMgr.Targs(PLACES, reservationSettings()?.Game.RankNum ?? 0);
    this.rowsOf(lstRank, GameHallRankAwardCell, (row, range: (typeof ranges)[number]) =>
      row.setData(...range),
    )(ranges);
  }
}

export class MemoryCardAwardViewCell extends AwardRow<UI_MemoryCardAwardViewCell> {
  static {
    register('MemoryCardAwardViewCell', this);
  }

  setData(level: number, pairs: string, awards: Awards): void {
    this.view.StarLevel.selectedIndex = level;
    this.view.desStr.text = LMgr.Targs(FOR_PAIRS, pairs);
    this.showAwards(awards);
  }
}

export class GameMemoryCardAwardViewPanel extends UIWindow<UI_GameMemoryCardAwardViewPanel> {
  static {
    register('GameMemoryCardAwardViewPanel', this);
  }

  constructor() {
    super(UI_GameMemoryCardAwardViewPanel);
  }

  override onInit(): void {
    const { comPanel, lstAwards } = this.view;
    // By rising number of pairs, as keys that are numbers are.
    const levels = Object.entries(reservationSettings()?.Game.Conf ?? {});
    this.own(CommonWindow.on(comPanel, LMgr.TN(REWARDS), this));
    this.rowsOf(lstAwards, MemoryCardAwardViewCell, (row, [pairs, awards]: (typeof levels)[number], index) =>
      row.setData(index + 1, pairs, awards),
    )(levels);
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(this.hiddenSelf, this);
  }
}
