// Rows of attributes and of rankings.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { AuctionItem, ItemPair } from '#protocol/index';
import { ItemId } from '#protocol/samples/items';
import {
  UI_ComAttrCell_0,
  UI_ComAttrCell_2,
  UI_ComAttrCell_4,
  UI_ComAuctionCell,
  UI_ComKeZhiCell,
  UI_ComRankCell,
  UI_ComRankCell_2,
  UI_ComRankCell_3,
} from '#ui/bindings/CommonRes';
import { ComAuctionCell } from '#ui/common/auctions/ComAuctionCell';
import {
  ComAttrCell_0,
  ComAttrCell_2,
  ComAttrCell_4,
  ComKeZhiCell,
  Trend,
} from '#ui/common/rows/attributeRows';
import { ComRankCell, ComRankCell_2, ComRankCell_3 } from '#ui/common/rows/rankRows';
import { Board } from './Board';
import { make } from './make';

/**
 * At 34 characters it stands beside short names such as 'Shen', so one board shows whether a name
 * still fits its row. It names every bidder in lotsForSale too.
 */
const LONG = 'Wei Qingzhao of the Northern River';

/**
 * The wrapper from `on` is used for its setters only. What goes back is its view, because that is
 * what a Board takes in `add`.
 */
function compared(trend: Trend): UI_ComAttrCell_0 {
  const row = ComAttrCell_0.on(make(UI_ComAttrCell_0));
  row.setAttrDes('Attack');
  row.setAttrValue('+12.5%');
  // True for Up and Down, false for Same. The rows of beforeAndAfter fill their hideJianTou field
  // by the same rule.
  row.hideJianTou(trend !== Trend.Same);
  row.hideJianTouType(trend);
  return row.view;
}

function attributes(): UI_ComAttrCell_2 {
  const rows = ComAttrCell_2.on(make(UI_ComAttrCell_2));
  // Three rows come from the index: value_0 runs 1200, 2400, 3600 and value_1 runs 1500, 3000,
  // 4500. Only the last row, index 2, gets hideState 1.
  rows.upData({
    titleStr: 'Camp, level 12',
    listData: ['Trained at once', 'Room for troops on the training ground', 'Power'].map((des_0, index) => ({
      icon: `ui://CommonRes/attrib${index}`,
      des_0,
      value_0: 1200 * (index + 1),
      des_1: 'Next level',
      value_1: 1500 * (index + 1),
      hideState: index === 2 ? 1 : 0,
    })),
  });
  return rows.view;
}

function beforeAndAfter(): UI_ComAttrCell_4 {
  const rows = ComAttrCell_4.on(make(UI_ComAttrCell_4));
  // All three rows carry the same numbers, so they differ by trend alone. The trend is passed in
  // and not worked out: the Down row also goes from 999,999 to 1,200,000.
  rows.upData({
    titleStr: 'After the change',
    listData: [Trend.Up, Trend.Down, Trend.Same].map((jianTouType) => ({
      des_0: 'Marching speed',
      value_0: 999_999,
      value_1: 1_200_000,
      hideJianTou: jianTouType !== Trend.Same,
      jianTouType,
    })),
  });
  return rows.view;
}

/**
 * `index` counts from 0 while the rank shown counts from 1, so index 120 reads '121'.
 */
function ranked(index: number, name: string, change: (row: ComRankCell) => void = () => {}): UI_ComRankCell {
  const row = ComRankCell.on(make(UI_ComRankCell));
  row.setHead('head_1');
  row.setPlayerLv(12);
  row.setName(name);
  row.setPowerStr('12,345,678');
  row.setRankValue(`${index + 1}`);
  row.setRankIndex(index);
  row.setPosStr(true, 'Kunlun');
  // Runs after all the defaults, so a caller can override any of them: 'Me' calls setRankIndex a
  // second time, with the extra flag.
  change(row);
  return row.view;
}

/** The world's auction has begun. */
export function lotsForSale(): AuctionItem[] {
  const now = CGame.time.serverTime;
  // Changes the shared auction in App.F, not a copy. Every call moves the start to 3600 before the
  // present server time and the end to 18,000 after it, so the auction is under way whenever the
  // lots are asked for.
  Object.assign(App.F.worldAuction, { start: now - 3600, end: now + 3600 * 5 });
  // Needs the player that startGame takes in, so lotsForSale must not run before it.
  const player = App.P.getUserId();
  // Bids by user 9 stand for somebody else's, which holds only while the sample player has another
  // id.
  const bid = (UserId: number, amount: number) => ({
    UserId,
    UserName: LONG,
    Price: [[ItemId.Jade, amount]] as ItemPair[],
    DoTime: now,
  });
  // `change` is spread last and replaces whole fields: lot 4 ends up with no StartPrice at all,
  // not with 400 Jade.
  const lot = (id: number, item: number, change: Partial<AuctionItem> = {}): AuctionItem => ({
    AuctionId: id,
    ShopItem: [[item, 5]],
    StartPrice: [[ItemId.Jade, 400]],
    BuyPrice: [[ItemId.Jade, 12_000]],
    End: 0,
    EndTime: now + 3600,
    ...change,
  });
  // Keep the order in mind when adding lots: firstLot in windows.ts picks by position from what
  // lotsOf makes of this list.
  return [
    lot(1, ItemId.GoldenSummons),
    lot(2, ItemId.CasketOfChoice, { CurAuctionDo: bid(9, 800) }),
    lot(3, ItemId.SpeedUp8H, {
      CurAuctionDo: bid(player, 900),
      LogAuctionDo: [],
      UserIn: { [player]: { Last: 0 } },
    }),
    lot(4, ItemId.GildedChest, { StartPrice: [], End: 1 }),
    lot(5, ItemId.EmberStone, { End: 2, CurAuctionDo: bid(9, 1500) }),
  ];
}

/**
 * These are functions and not finished boards, since at import neither the packages nor the player
 * are loaded. Each call makes new views.
 */
export const rows: Record<string, () => Board> = {
  attributes() {
    const better = ComKeZhiCell.on(make(UI_ComKeZhiCell));
    better.upData({ aArmyIcon: '0', bArmyIcon: '1', keZhiState: true });
    return new Board('paper')
      .add(compared(Trend.Up))
      .add(compared(Trend.Down))
      .add(compared(Trend.Same))
      .add(attributes())
      .add(beforeAndAfter())
      .add(better.view);
  },
  ranks() {
    const prizes = ComRankCell_3.on(make(UI_ComRankCell_3));
    // `as const` keeps each entry a pair of id and amount; without it the type would widen to an
    // array of numbers.
    const awardData = [ItemId.SpeedUp5Min, ItemId.CasketOfChoice, 150001, ItemId.Jade].map((id) => ({
      awardData: [id, 1200] as const,
    }));
    prizes.upData({ rankStr: '1', awardData }, 0);
    const alliance = ComRankCell_2.on(make(UI_ComRankCell_2));
    alliance.setRankType(1);
    alliance.setUnionIcon(2, 3);
    alliance.setName('[HAN] Red Cliff');
    alliance.setScore('999,999');
    alliance.setRankValue('2');
    alliance.setRankIndex(2);
    return new Board('paper')
      .add(ranked(0, 'Lin Yue'))
      .add(ranked(1, LONG))
      .add(ranked(2, 'Shen', (row) => row.setServerNameCell(true, 2)))
      .add(ranked(3, LONG, (row) => row.setServerNameCell(true, 1)))
      .add(ranked(120, 'Me', (row) => row.setRankIndex(120, true)))
      .add(prizes.view)
      .add(alliance.view);
  },
  auction() {
    const page = ComAuctionCell.on(make(UI_ComAuctionCell), 1);
    // The argument is evaluated first, so the auction's start and end are set before the page gets
    // its lots.
    page.setData(lotsForSale());
    return new Board('paper').add(page.view);
  },
};
