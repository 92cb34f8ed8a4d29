// Who has shot most today.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { ItemPair, RankMemberNode } from '#protocol/index';
import { e } from '#types/events';
import { type UI_HuntingRankCell, UI_HuntingRankWnd } from '#ui/bindings/UnionRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { foodIcon } from './food';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    HuntingRankWnd: HuntingRankWnd;
  }
}

const TITLE = 21012;
const UNRANKED = 20879;
const NAME = 21030;

export class HuntingRankWnd extends UIWindow<UI_HuntingRankWnd> {
  static {
    register('HuntingRankWnd', this);
  }

  private ownRow!: HuntingRankCell;
  private showRanks!: ShowRows<RankMemberNode>;

  constructor() {
    super(UI_HuntingRankWnd);
  }

  override onInit(): void {
    const { view } = this;
    this.own(CommonFullScreenWnd.on(view.comPanel, LMgr.TN(TITLE), this)).setWhiteBgVisible(false);
    this.captions({ txtTitle1: 23113, txtTitle2: 23114, txtTitle3: 23115, txtTitle4: 23116 });
    this.ownRow = this.own(HuntingRankCell.on(view.comSelf));
    view.lstRank.setVirtual();
    this.showRanks = this.rowsOf(view.lstRank, HuntingRankCell, (cell, one, index) =>
      cell.show(one, index + 1),
    );
    this.take([]);
    UnionMgr.it().sendQueryHuntingRank();
  }

  protected override regEvent(): void {
    this.listen(e.e33001, this.take);
  }

  private take(list: readonly RankMemberNode[]): void {
    const ranks = list[0] ? list : [];
    const place = ranks.findIndex(({ MemberId }) => MemberId === App.P.getUserId());
    this.showRanks(ranks);
    this.ownRow.show(ranks[place] ?? myself(), place + 1, true);
  }
}

const myself = (): RankMemberNode => ({
  ...{ MemberId: App.P.getUserId(), Name: App.P.getName(), Head: App.P.getUserHead(), RankV: 0 },
  Position: Math.max(0, App.F.getMyUnionJob()),
});

/** What a place brings at the end of the day. */
function awardOf(place: number): number {
  const row = csvMgr
    .getCsvDataArray('UnionHuntingRankAward')
    ?.find(({ MinNum, MaxNum }) => Number(MinNum) <= place && place <= Number(MaxNum));
  return listCell<ItemPair>(row?.Award)[0]?.[1] ?? 0;
}

/** Pages of the badge: the first three have laurels. */
const OWN_BADGE = 4;

class HuntingRankCell extends UIComponent<UI_HuntingRankCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
    this.view.imgFood.url = foodIcon();
  }

  /** 0 is no place. */
  show({ Head, Name, Position, RankV }: RankMemberNode, place: number, isOwn = false): void {
    const { view } = this;
    const hasLaurel = place > 0 && place <= 3;
    view.bgRank.ShowIcon.isOn = hasLaurel;
    view.bgRank.IconIndex.selectedIndex = hasLaurel ? place : 0;
    view.bgRank.rankindex.selectedIndex = hasLaurel ? place : isOwn ? OWN_BADGE : 0;
    view.txtPlace.text = hasLaurel ? '' : place > 0 ? place : LMgr.TN(UNRANKED);
    this.head.setIcon(getPlayerHeadUrl(Head));
    view.txtUserName.text = LMgr.Targs(NAME, Name, App.F.getJobNameStr(Position));
    view.txtScore.text = RankV;
    view.txtFood.text = awardOf(place);
  }
}
