// Who has shot most today.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import type { ItemPair, RankMemberNode } from '#protocol/index';
import { e } from '#types/events';
import { type UI_HuntingRankCell, UI_HuntingRankWnd } from '#ui/bindings/UnionRes';
import { MemberRankCell, ownRank } from '#ui/common/rows/MemberRankCell';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { foodIcon } from './food';

/**
 * Shows the ranking of the alliance's hunters, with the player's own row apart from the list.
 * Opening it asks the server for the ranks, and event e33001 brings them to `take`, which fills
 * both places. Each row adds the food that its place earns, read from the award table.
 */
export class HuntingRankWnd extends UIWindow<UI_HuntingRankWnd> {
  static {
    this.register(UI_HuntingRankWnd, { title: 21012, coversMap: true, is: ['membersOnly'] });
  }

  private ownRow!: HuntingRankCell;
  private showRanks!: ShowRows<RankMemberNode>;

  override onInit(): void {
    const { view } = this;
    this.captions({ txtTitle1: 23113, txtTitle2: 23114, txtTitle3: 23115, txtTitle4: 23116 });
    this.ownRow = this.own(HuntingRankCell.on(view.comSelf));
    view.lstRank.setVirtual();
    this.showRanks = this.rowsOf(view.lstRank, HuntingRankCell, (cell, one, index) =>
      cell.show(one, index + 1),
    );
    // The own row is filled from an empty ranking first, so it isn't blank while the answer is on
    // its way.
    this.ownRow.show(...ownRank([]), true);
    UnionMgr.it().sendQueryHuntingRank();
  }

  protected override regEvent(): void {
    this.listen(e.e33001, this.take);
  }

  private take(list: readonly RankMemberNode[]): void {
    // Without a first member the list counts as empty.
    const ranks = list[0] ? list : [];
    this.showRanks(ranks);
    this.ownRow.show(...ownRank(ranks), true);
  }
}

/** What a place brings at the end of the day. */
function awardOf(place: number): number {
  // Both ends of a range belong to it: a row from 4 to 10 covers place 4 as well as place 10. A
  // place outside the ranges gets 0.
  const row = csvMgr
    .getCsvDataArray('UnionHuntingRankAward')
    ?.find(({ MinNum, MaxNum }) => MinNum <= place && place <= MaxNum);
  return listCell<ItemPair>(row?.Award)[0]?.[1] ?? 0;
}

class HuntingRankCell extends MemberRankCell<UI_HuntingRankCell> {
  override onInit(): void {
    super.onInit();
    this.view.imgFood.url = foodIcon();
  }

  override show(member: RankMemberNode, place: number, isOwn = false): void {
    super.show(member, place, isOwn);
    // Uses the place handed in, which starts at 1 in the list because `showRanks` adds one to the
    // index.
    this.view.txtFood.text = awardOf(place);
  }
}
