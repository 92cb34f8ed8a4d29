// Items, and everything else that can be won or paid.
import { CGame } from '#core/hub/CGame';
import { allItems } from '#data/items/itemInfo';
import type { Component } from '#kit/index';
import { ItemId } from '#protocol/samples/items';
import { UI_ComAwardIcon, UI_ComAwardLine, UI_ComItemIcon, UI_ComPartIcon } from '#ui/bindings/CommonRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CCollegePartIcon } from '#ui/common/icons/CCollegePartIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { ComAwardLine } from '#ui/common/rows/ComAwardLine';
import { Board } from './Board';
import { make } from './make';

/** Names stand below the icons. */
const NAME = 60;

/**
 * `change` runs last and can override what was set before: the example "own text" gets the amount
 * 1 through setConfigData and then "999/1000" through setAmount.
 */
function icon(itemId: number, amount: number, change: (icon: CItemIcon) => void = () => {}): UI_ComItemIcon {
  const made = CItemIcon.on(make(UI_ComItemIcon));
  made.isShowNum = made.isShowName = true;
  made.setConfigData(itemId, amount);
  change(made);
  return made.view;
}

/**
 * Name and amount are switched on through the options of `on`, not by flags afterwards as in
 * icon(). Troops and heroes aren't items: they come with itemId 0 and amount 0, and `change` then
 * fills the icon with setArmyInfo or setHeroInfo.
 */
function award(
  itemId: number,
  amount: number,
  change: (icon: CAwardIcon) => void = () => {},
): UI_ComAwardIcon {
  const made = CAwardIcon.on(make(UI_ComAwardIcon), { name: true, amount: true });
  made.setConfigData(itemId, amount);
  change(made);
  return made.view;
}

/**
 * Takes a slice of all items in the order in which allItems() holds them; `from` is included and
 * `to` is not. A range past the end just gives fewer icons. The id is written below each one, so
 * that a wrong picture can be traced to its item.
 */
function allPictures(from: number, to: number): Board {
  const board = new Board();
  for (const { id } of [...allItems().values()].slice(from, to)) board.add(icon(id, 5), `${id}`, NAME);
  return board;
}

export const items: Record<string, () => Board> = {
  items() {
    // One hour from now, in seconds of the server's time. It's worked out when the page is built,
    // since a value taken on import would grow stale and might come before the clock is set.
    const hour = CGame.time.serverTime + 3600;
    return new Board()
      .heading('Qualities')
      .add(icon(ItemId.Gold, 1), 'none', NAME)
      .add(icon(ItemId.SpeedUp5Min, 20), 'white', NAME)
      .add(icon(ItemId.GranaryChest, 12), 'green', NAME)
      .add(icon(ItemId.SpeedUp8H, 3), 'blue', NAME)
      .add(icon(ItemId.SpeedUp12H, 1), 'purple', NAME)
      .add(icon(ItemId.SpeedUp24H, 1), 'orange', NAME)
      .heading('Amounts')
      .add(icon(ItemId.Jade, 999_999_999_999), '12 digits', NAME)
      .add(icon(ItemId.Food, 123_456), '', NAME)
      .add(icon(ItemId.Whetstone, 25_600), '', NAME)
      .add(icon(ItemId.Wood, 1), '1', NAME)
      .add(
        icon(ItemId.Jade, 1, (one) => one.setAmount('999/1000')),
        'own text',
        NAME,
      )
      .heading('States')
      .add(
        icon(ItemId.GoldenSummons, 2, (one) => {
          one.isSelected = true;
        }),
        'selected',
        NAME,
      )
      .add(
        icon(ItemId.AzureBlade, 1, (one) => {
          one.isEquipUsed = true;
        }),
        'worn',
        NAME,
      )
      .add(
        icon(ItemId.TigerHelmet, 1, (one) => {
          one.isEquipLocked = true;
        }),
        'locked',
        NAME,
      )
      .add(icon(190002, 1), 'great skill', NAME)
      .add(
        icon(ItemId.Truce8H, 1, (one) => one.setLastTime(hour)),
        'time left',
        NAME,
      )
      .add(
        icon(ItemId.SpeedUp12H, 1, (one) => one.setItemGray(true)),
        'grey',
        NAME,
      )
      .add(make(UI_ComItemIcon), 'empty', NAME)
      .heading('Whatever a reward is')
      .add(award(ItemId.Summons, 5), 'item', NAME)
      .add(award(180102, 3), 'army part', NAME)
      .add(
        award(0, 0, (one) => one.setArmyInfo(1001, 250)),
        'troops',
        NAME,
      )
      .add(
        award(0, 0, (one) => one.setHeroInfo(1001, true)),
        'hero',
        NAME,
      )
      .add(
        award(ItemId.GoldenSummons, 1, (one) => one.setRedFlag(true)),
        'new',
        NAME,
      )
      .heading('A line of rewards')
      .add(line());
  },
  parts() {
    // Returns the wrapper and not the view, unlike the other helpers, because two callers still
    // have to switch something on; hence the `.view` where parts are hung. An id of 0 skips
    // setConfigData and leaves the icon empty.
    const part = (id: number, amount: number): CCollegePartIcon => {
      const made = CCollegePartIcon.on(make(UI_ComPartIcon));
      made.isShowName = made.isShowNum = true;
      if (id > 0) made.setConfigData(id, amount);
      return made;
    };
    // A slot gets only its index, with no part and no show flags. The first argument stays 0 for
    // all three slots, and the second runs from 0 to 2.
    const slot = (index: number): UI_ComPartIcon => {
      const made = CCollegePartIcon.on(make(UI_ComPartIcon));
      made.setIndex(0, index);
      return made.view;
    };
    // Starts as the same empty icon that hangs beside it, so the two differ only by the add
    // button.
    const add = part(0, 0);
    add.showAddButtonModel(true);
    const merges = part(180101, 14);
    // Switched on by hand: this page doesn't derive it from the 14 parts, so changing the amount
    // above won't change the mark.
    merges.setIsMerget(true);
    return new Board()
      .heading('Army parts')
      .add(part(180101, 1).view, 'one', NAME)
      .add(part(180102, 3).view, 'three', NAME)
      .add(merges.view, 'can merge', NAME)
      .add(part(0, 0).view, 'empty', NAME)
      .add(add.view, 'add', NAME)
      .heading('Slots of the infantry')
      .add(slot(0))
      .add(slot(1))
      .add(slot(2));
  },
  // The ranges meet without overlap, as the end of one is the start of the next: places 0 to 41,
  // 42 to 83 and 84 to 139. They're fixed, so items beyond the 140th need another page.
  itemPictures: () => allPictures(0, 42),
  itemPictures2: () => allPictures(42, 84),
  itemPictures3: () => allPictures(84, 140),
};

/**
 * Declared as a function and thus hoisted, which lets the page above call it. The rewards are
 * pairs of id and amount, and an army part such as 180102 stands among the items like any other.
 */
function line(): Component {
  const made = ComAwardLine.on(make(UI_ComAwardLine));
  made.setData([
    [ItemId.GoldenSummons, 1],
    [180102, 3],
    [ItemId.Jade, 1500],
    [ItemId.LegendFragment, 20],
  ]);
  return made.view;
}
