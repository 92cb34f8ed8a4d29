// A member in a ranking of the alliance: his place, his head, his post and what he has done.
import { App } from '#core/hub/App';
import { UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { getPlayerHeadUrl } from '#data/items/names';
import type { Component, TextView } from '#kit/index';
import type { RankMemberNode } from '#protocol/index';
import type { UI_ComPlayerHeadIcon, UI_ComRankBg } from '#ui/bindings/CommonRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { medalOf } from '#ui/common/rows/medals';
import { UIComponent } from '#ui/framework/UIComponent';

const NAME = 21030;
/** Page of the badge in the player's own row; the first three have medals. */
const OWN_BADGE = 4;

type RankView = Component & {
  bgRank: UI_ComRankBg;
  txtPlace: TextView;
  playerIcon: UI_ComPlayerHeadIcon;
  txtUserName: TextView;
  txtScore: TextView;
};

export class MemberRankCell<V extends RankView = RankView> extends UIComponent<V> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  /** 0 is no place. */
  show({ Head, Name, Position, RankV }: RankMemberNode, place: number, isOwn = false): void {
    const { bgRank, txtPlace, txtUserName, txtScore } = this.view;
    const medal = medalOf(place);
    bgRank.ShowIcon.isOn = medal > 0;
    bgRank.IconIndex.selectedIndex = medal;
    bgRank.rankindex.selectedIndex = medal || (isOwn ? OWN_BADGE : 0);
    txtPlace.text = medal > 0 ? '' : place > 0 ? place : LMgr.TN(UNRANKED);
    this.head.setIcon(getPlayerHeadUrl(Head));
    txtUserName.text = LMgr.Targs(NAME, playerText(Name), App.F.getJobNameStr(Position));
    txtScore.text = this.scoreText(RankV);
  }

  protected scoreText(score: number): string {
    return `${score}`;
  }
}

/** The player's own entry and place; without one he has done nothing yet. */
export function ownRank(ranks: readonly RankMemberNode[]): [entry: RankMemberNode, place: number] {
  const place = ranks.findIndex(({ MemberId }) => MemberId === App.P.getUserId());
  const nothing: RankMemberNode = {
    MemberId: App.P.getUserId(),
    Name: App.P.getName(),
    Head: App.P.getUserHead(),
    RankV: 0,
    Position: Math.max(0, App.F.getMyUnionJob()),
  };
  return [ranks[place] ?? nothing, place + 1];
}
