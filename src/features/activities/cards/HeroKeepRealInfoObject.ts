// What others have won, one line after the other. It moves only while it's seen.

import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { awardsOf } from '#data/activities/cardLines';
import { HeroLookData } from '#data/heroes/HeroLookData';
import { Tween } from '#engine/index';
import type { BigPrize, ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { UI_HeroKeepRealTimeInfo, UI_HeroKeepRealTimeInfoCell } from '#ui/bindings/ActivityRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { HeroKeepIconObject } from './HeroKeepIconObject';

/** Height of a line, and ms that it takes to pass. */
const [ROW, PASSING] = [120, 500];
/** Seconds for which each stays. */
const STAYS = 3;
/** Small prizes aren't told of. */
const SMALL = 4;
/**
 * Older wins kept when a new one comes in, which makes 21 with the new one. A list from the server
 * isn't cut.
 */
const MOST = 20;

class HeroKeepRealInfoCell extends UIComponent<UI_HeroKeepRealTimeInfoCell> {
  static {
    register('HeroKeepRealInfoCell', this);
  }

  private cards: readonly HeroKeepIconObject[] = [];
  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    const { icon_1, icon_2, icon_3, lstAwards } = this.view;
    this.cards = [icon_1, icon_2, icon_3].map((card) => this.own(HeroKeepIconObject.on(card)));
    this.showAwards = this.rowsOf(lstAwards, CAwardIcon, null, { amount: true });
  }

  /**
   * For an award that isn't known, the winner's name still stands there, with no prize name, no
   * items and the cards face down.
   */
  show({ AwardID, SendName }: BigPrize): void {
    const prize = HeroLookData.it().getAcHeroLookCardIdData(AwardID);
    const [row] = prize?.itemData ?? [];
    this.view.txtUName.text = SendName;
    this.view.txtAwardName.text = LMgr.TC(row?.cfg.Des ?? '');
    for (const [i, card] of this.cards.entries()) card.show(prize?.boxData[0]?.[i]);
    this.showAwards(row ? awardsOf(row) : []);
  }
}

/**
 * An award without a known prize isn't told of either, as its line would be half empty.
 */
const isTold = ({ AwardID }: BigPrize): boolean => {
  const [row] = HeroLookData.it().getAcHeroLookCardIdData(AwardID)?.itemData ?? [];
  return row !== undefined && row.cfg.AwardType !== SMALL;
};

/**
 * Two line views are enough for any number of wins. One stands at 0, the other waits a row below;
 * after each move they change roles, and the waiting one is filled anew just before it comes up.
 */
export class HeroKeepRealInfoObject extends UIComponent<UI_HeroKeepRealTimeInfo> {
  static {
    register('HeroKeepRealInfoObject', this);
  }

  /**
   * The first is the one that stands there, the second the one that waits. Their order in this
   * array is swapped after each move.
   */
  private lines: HeroKeepRealInfoCell[] = [];
  private wins: BigPrize[] = [];
  /** Of the line that stands there. */
  private at = 0;
  /**
   * Ticks since the last move, counted only while there's something to move and the page is seen.
   */
  private stays = 0;
  private isSeen: () => boolean = () => true;

  override onInit(isSeen: () => boolean): void {
    this.isSeen = isSeen;
    this.lines = [this.view.info1, this.view.info2].map((line) => this.own(HeroKeepRealInfoCell.on(line)));
    this.captions({ txtDescInfo: 21461 });
  }

  protected override regEvent(): void {
    this.listen(e.e32023, ({ ShowList = [] }) => {
      // Newest first, the order that a single new win keeps by going in at the front.
      this.wins = ShowList.filter(isTold).toSorted((a, b) => b.SendTime - a.SendTime);
      this.begin();
    });
    this.listen(e.e32024, (win) => {
      if (!isTold(win)) return;
      this.wins = [win, ...this.wins].slice(0, MOST + 1);
      // With one or two wins, the number of lines in view may change, so everything is placed
      // anew. From three on the standing line stays; at -1, the next tick reads index 0, the
      // newest.
      if (this.wins.length <= 2) this.begin();
      else this.at = -1; // The newest comes next.
    });
    this.listen(e.e99999, this.tick);
  }

  private begin(): void {
    this.at = 0;
    // The pages of InfoCount are 0 for no win, 1 for one and 2 for two or more.
    this.view.InfoCount.selectedIndex = Math.min(2, this.wins.length);
    this.place();
  }

  /** One line stands there, the next waits below. */
  private place(): void {
    this.stays = 0;
    for (const [i, line] of this.lines.entries()) {
      // Math.max avoids a remainder by 0 when there are no wins. With a single win both lines get
      // it, since 1 % 1 is 0.
      const win = this.wins[(this.at + i) % Math.max(1, this.wins.length)];
      line.view.y = i * ROW;
      if (win) line.show(win);
    }
  }

  private tick(): void {
    // The order matters: stays is raised only if the tests before it let it through. At STAYS = 3
    // the first two ticks only count, and the third moves the lines.
    if (this.wins.length < 2 || !this.isSeen() || ++this.stays < STAYS) return;
    const [gone, next] = this.lines;
    // Wraps at the end: with 5 wins and at = 4, the next is 5 % 5 = 0.
    const win = this.wins[(this.at + 1) % this.wins.length];
    if (!gone || !next || !win) return;
    this.stays = 0;
    next.show(win);
    Tween.get(gone.view, { override: true }).to({ y: -ROW }, PASSING);
    Tween.get(next.view, { override: true })
      .to({ y: 0 }, PASSING)
      .call(() => {
        // Only once the move is done does the index advance. The line that left at the top is put
        // below, and reversing makes the one now at 0 the first, as the next tick expects.
        this.at = (this.at + 1) % this.wins.length;
        gone.view.y = ROW;
        this.lines.reverse();
      });
  }

  protected override onDestroyChildren(): void {
    // A tween still running would go on moving a line that's gone, and then call back into this
    // object.
    for (const line of this.lines) Tween.removeAll(line.view);
  }
}
