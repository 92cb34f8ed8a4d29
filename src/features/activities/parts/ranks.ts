// Rankings of players or alliances in a page: the list, and the player's own row below it.
//
//   this.ranks = this.own(RankList.on(view.allRankList, view.myRankCell));
//   this.ranks.show(playerRanks(cfg, reply, score));
import { register } from '#core/registry';
import type { Ranked } from '#data/activities/ranks';
import type { List } from '#kit/index';
import type { UI_ComRankCell_2 } from '#ui/bindings/CommonRes';
import { ComRankCell_2, ComRankCell_3 } from '#ui/common/rows/rankRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws rankings: rowsOf hands each entry of the virtual list to ZQJZRankCell.setData, and show
 * passes the player's entry to the same method for the separate row. Both are therefore drawn
 * alike apart from the own flag. onInit has to run before show or showAll, as it makes the
 * function that fills the list.
 */
const [PLAYER, ALLIANCE] = [0, 1];

export class ZQJZRankCell extends ComRankCell_2 {
  static {
    register('ZQJZRankCell', this);
  }

  /**
   * The emblem alone decides the kind: with one the row counts as ALLIANCE and gets the union
   * icon, without one as PLAYER. A missing head or vip is still set, as '' or 0.
   */
  setData({ place, placeText, name, score, head = '', vip = 0, emblem }: Ranked, isOwn = false): void {
    this.setRankType(emblem ? ALLIANCE : PLAYER);
    if (emblem) this.setUnionIcon(...emblem);
    this.setHead(head);
    this.setVipLv(vip, isOwn ? 1 : 0);
    this.setName(name);
    this.setScore(score);
    this.setRankValue(placeText);
    this.setRankIndex(place, isOwn);
  }
}

/** What ranks win. */
export class ZQJZCheckRankCell extends ComRankCell_3 {
  static {
    register('ZQJZCheckRankCell', this);
  }
}

export class RankList extends UIComponent<List<UI_ComRankCell_2>> {
  private showRows!: ShowRows<Ranked>;
  private ownRow: ZQJZRankCell | null = null;

  override onInit(own: UI_ComRankCell_2 | null = null): void {
    this.view.setVirtual();
    this.showRows = this.rowsOf(this.view, ZQJZRankCell, (row, ranked: Ranked) => row.setData(ranked));
    // Without a view for it ownRow stays null, and show skips that entry.
    if (own) this.ownRow = this.own(ZQJZRankCell.on(own));
  }

  /** Where nobody has a row of his own. */
  showAll(rows: readonly Ranked[]): void {
    this.showRows(rows);
  }

  show({ rows, own }: { rows: readonly Ranked[]; own: Ranked }): void {
    this.showRows(rows);
    this.ownRow?.setData(own, true);
  }
}
