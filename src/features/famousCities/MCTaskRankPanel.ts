// Which members have done most for the tasks of famous cities.
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import type { RankMemberNode } from '#protocol/index';
import { type UI_MCTaskRankCell, UI_MCTaskRankPanel } from '#ui/bindings/UnionRes';
import { MemberRankCell, ownRank } from '#ui/common/rows/MemberRankCell';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Fills the window once at opening from the ranking already held in `MCData`. The same row class
 * draws the player's own line and the list, and supplies only the wording of the score.
 */
const DEEDS = 21723;

export class MCTaskRankPanel extends UIWindow<UI_MCTaskRankPanel> {
  static {
    this.register(UI_MCTaskRankPanel, { title: 21724 });
  }

  override onInit(): void {
    const { selfInfo, lstRank } = this.view;
    const ranks = MCData.it().getCityTaskRankList();
    // `ownRank` yields the leading arguments of `show`, and the final true is passed for this line
    // alone.
    this.own(MCTaskRankCell.on(selfInfo)).show(...ownRank(ranks), true);
    this.captions({ txtNone: 'city.task.nobody' });
    this.view.hasAny.isOn = ranks.length > 0;
    lstRank.setVirtual();
    // The rank is simply the place in the list: index 0 becomes rank 1. The ranking must therefore
    // arrive in order.
    const draw = (row: MCTaskRankCell, member: RankMemberNode, index: number) => row.show(member, index + 1);
    this.rowsOf(lstRank, MCTaskRankCell, draw)(ranks);
  }
}

class MCTaskRankCell extends MemberRankCell<UI_MCTaskRankCell> {
  protected override scoreText(score: number): string {
    return LMgr.Targs(DEEDS, score);
  }
}
