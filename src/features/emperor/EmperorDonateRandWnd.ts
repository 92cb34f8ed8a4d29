// Who has given most to the realm, and what that brings.
import { App } from '#core/hub/App';
import { UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import type { ItemPair, RankData } from '#protocol/index';
import { e } from '#types/events';
import { UI_EmperorDonateRandWnd } from '#ui/bindings/EmperorCityRes';
import { ComRankCell_2, ComRankCell_3, type RankReward } from '#ui/common/rows/rankRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

const WHEN = 54911;

type Donor = Pick<RankData, 'U' | 'H' | 'N' | 'V'>;

/**
 * Draws both the list rows and the player's own row. A rank of 0 or less has no number and shows
 * the `UNRANKED` text instead.
 */
function draw(cell: ComRankCell_2, { H, N, V }: Donor, rank: number, isOwn = false): void {
  cell.setHead(H);
  cell.setName(N);
  cell.setScore(CMath.numToString(V));
  cell.setRankIndex(rank, isOwn);
  cell.setRankValue(rank > 0 ? `${rank}` : LMgr.TN(UNRANKED));
}

/**
 * A reward for a single rank shows one number and a span shows both ends: 3 and 3 give 3, 4 and 10
 * give "4-10". A missing table gives an empty list.
 */
const rewards = (): RankReward[] =>
  (csvMgr.getCsvDataArray('EmperorCityRankAward') ?? []).map(({ MinNum, MaxNum, Award }) => ({
    rankStr: MinNum === MaxNum ? MinNum : `${MinNum}-${MaxNum}`,
    awardData: App.U.getSortAwardList_3(listCell<ItemPair>(Award)),
  }));

export class EmperorDonateRandWnd extends UIWindow<UI_EmperorDonateRandWnd> {
  static {
    this.register(UI_EmperorDonateRandWnd, { title: 54966 });
  }

  private mine!: ComRankCell_2;
  private showDonors!: ShowRows<Donor>;

  override onInit(): void {
    const { myRankCell, lstRank, lstAwards, desStr } = this.view;
    this.captions({ btnPage1: 54909, btnPage2: 54910 });
    desStr.text = LMgr.Targs(WHEN, '');
    this.mine = this.own(ComRankCell_2.on(myRankCell));
    lstRank.setVirtual();
    lstAwards.setVirtual();
    // Rows count from 0 and ranks from 1. Nothing is sorted here, so the order in which the donors
    // arrive is the ranking.
    this.showDonors = this.rowsOf(lstRank, ComRankCell_2, (cell, donor, i) => draw(cell, donor, i + 1));
    this.rowsOf(lstAwards, ComRankCell_3, (cell, reward: RankReward, i) => cell.upData(reward, i))(rewards());
    // Until the ranking arrives, the own row shows the player unranked with a score of 0.
    this.showOwn([]);
  }

  protected override regEvent(): void {
    // The listener is in place before the request goes out, so the answer finds it.
    this.listen(e.e71001, this.upData);
    EmperorMgr.it().C2SEmperorCityMoneyRank();
  }

  private upData(donors: readonly Donor[]): void {
    this.showDonors(donors);
    this.showOwn(donors);
  }

  private showOwn(donors: readonly Donor[]): void {
    // -1 when the player isn't among the donors. Then `donors[-1]` is undefined, so `none` is
    // drawn with rank -1; found at index 0, he gets rank 1.
    const place = donors.findIndex(({ U }) => U === App.P.getUserId());
    const none: Donor = { U: App.P.getUserId(), H: App.P.getUserHead(), N: App.P.getName(), V: 0 };
    draw(this.mine, donors[place] ?? none, place < 0 ? -1 : place + 1, true);
  }
}
