// Rows that windows put into lists or beside texts: needs of an upgrade, rewards to claim, lent heroes.
import type { GangRentHeroObj } from '#protocol/index';
import { BuildType } from '#protocol/index';
import { ItemId } from '#protocol/samples/items';
import {
  UI_ComAwardGetCell,
  UI_ComDesCell,
  UI_ComHeroRentCell,
  UI_ComRankCell_4,
  UI_ComResLine,
  UI_ComTimeCell,
  UI_FunctionBtn,
  UI_KMAwardCell_2,
} from '#ui/bindings/CommonRes';
import { FunctionBtn } from '#ui/common/controls/pictureButtons';
import { ComAwardGetCell, ComKMAwardCell } from '#ui/common/rows/awardCells';
import { ComHeroRentCell } from '#ui/common/rows/ComHeroRentCell';
import { CResLine } from '#ui/common/rows/CResLine';
import { ComRankCell_4 } from '#ui/common/rows/rankRows';
import { ComDesCell, ComResLine, ComTimeCell } from '#ui/common/rows/smallRows';
import { Board } from './Board';
import { make } from './make';

/**
 * Builds two pages of rows that normally sit in lists: what an upgrade needs, and what can be
 * claimed or lent. The helpers wrap a fresh view, fill it with made-up data and return the view
 * for the Board. Rows that occur once are filled in the page functions themselves. Captions and
 * progress texts are given ready-made beside the numbers, so an edit to one must be repeated in
 * the other.
 */
const LONG = 'Wei Qingzhao of the Northern River';

/**
 * One kind of row serves two needs, and `fill` chooses: setData for a resource to be paid,
 * setBuildData for a building.
 */
function need(fill: (line: CResLine) => void): UI_ComResLine {
  const made = CResLine.on(make(UI_ComResLine));
  fill(made);
  return made.view;
}

/**
 * Only the needed amount differs between examples. `as const` keeps the type of `kind` at the
 * literal 1; without it, it would widen to number.
 */
const cost = (needed: number) => ({
  kind: 1 as const,
  index: 0,
  cfgId: 1,
  itemId: ItemId.Wood,
  needed,
  price: 40,
});

/**
 * `grayed` drives both the caption and the state, so a row that says "Claimed" is also passed as
 * grey. The progress reads 12/12 either way.
 */
function claim(grayed: boolean): UI_ComAwardGetCell {
  const made = ComAwardGetCell.on(make(UI_ComAwardGetCell));
  made.setBtnName(grayed ? 'Claimed' : 'Claim');
  made.setTitleStr('Win twelve battles against the wandering tribes of the north');
  made.setJinDu('12/12');
  // Each id becomes a pair with the amount 1500. Here `as const` makes it a tuple of two, where a
  // plain array literal would be typed as number[].
  const awardData = [
    ItemId.Jade,
    ItemId.GoldenSummons,
    180102,
    ItemId.LegendFragment,
    ItemId.SpeedUp5Min,
    ItemId.GildedChest,
  ].map((id) => [id, 1500] as const);
  made.upData({ awardData, grayed });
  return made.view;
}

/**
 * The state goes through unchanged; the page shows 0, 1 and 2 side by side.
 */
function glowing(state: number): UI_KMAwardCell_2 {
  const made = ComKMAwardCell.on(make(UI_KMAwardCell_2));
  made.upData(ItemId.Jade, 1500, state);
  return made.view;
}

function lent(selected: boolean): UI_ComHeroRentCell {
  const made = ComHeroRentCell.on(make(UI_ComHeroRentCell));
  const Hero = { Id: 1006, Lv: 60, Star: 12 };
  // The sample holds only Head, Hero and Num, and the cast through unknown silences the compiler
  // about the rest. If the cell starts to read another field of the object, it will find undefined
  // here, and no type error will tell.
  made.upData({
    itemData: { Head: 'head_2', Hero, Num: 3 } as unknown as GangRentHeroObj,
    sortName: LONG,
    attrListData: ['Attack +1200', 'Defence +900', 'Health +12,500', 'Leadership +300'],
  });
  made.isSelectedAc(selected);
  return made.view;
}

export const lines: Record<string, () => Board> = {
  needs() {
    const resource = ComResLine.on(make(UI_ComResLine));
    resource.upData({
      btnName: 'Go',
      barValue: 7,
      barMaxValue: 12,
      progressDes: '7/12',
      resmodelIndex: 1,
      loadIcon: 'LimitBuildIcon_11',
    });
    const clock = ComTimeCell.on(make(UI_ComTimeCell));
    clock.setTime(5405);
    // ComDesCell takes its text as the second argument of `on`, so it needs no setter afterwards
    // and can be made within the chain.
    return new Board('paper')
      .heading('What an upgrade needs')
      .add(need((line) => line.setData(cost(500))))
      .add(need((line) => line.setData(cost(999_999_999))))
      .add(need((line) => line.setBuildData(BuildType.MainCity, 6)))
      .add(need((line) => line.setBuildData(BuildType.InfantryCamp, 6)))
      .add(resource.view)
      .heading('Small ones')
      .add(ComDesCell.on(make(UI_ComDesCell), 'The bonus of your team is +35% at the moment.').view)
      .add(clock.view);
  },
  claims() {
    const shop = FunctionBtn.on(make(UI_FunctionBtn));
    shop.setNameStr('Alliance shop');
    shop.setRedType(0);
    shop.setRedNum(120);
    const row = ComRankCell_4.on(make(UI_ComRankCell_4));
    row.setHead('head_1');
    row.setName(LONG);
    row.setScore('123,456,789');
    row.setRankValue('12');
    row.setRankIndex(12);
    // There are no headings here, so lines break only where the next row would pass the right
    // edge.
    return new Board('paper')
      .add(claim(false))
      .add(claim(true))
      .add(glowing(0))
      .add(glowing(1))
      .add(glowing(2))
      .add(shop.view)
      .add(lent(false))
      .add(lent(true))
      .add(row.view);
  },
};
