// The bag: pages of items, four to a row, and what can be done with the chosen one.
import { ButtonBig, ButtonSmall, ComAwardIcon, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { column, component, emptyText, FILL, list, loader, pages, picture, row, stack, text } from '../form';

/**
 * Shows the bag as lines of four items, with a description that opens under the chosen one and a
 * bar of buttons that suit it. A line keeps which of its items is chosen in its own pages, while
 * the window's InfoType decides about the buttons. The slot width ties the two together: four
 * slots make 688, just what the window's 750 leaves after margins of 22 and 9 on both sides.
 */
const SLOT = 172;

/**
 * SelectItem lists 'first' as its last page, after 'fourth', so a page's position is not the
 * item's place. Go by the names here, and mind the order when setting the page by number.
 */
export const BagLine = component(
  '7mik15',
  {
    IsSelected: pages('no', 'yes'),
    SelectItem: pages('none', 'second', 'third', 'fourth', 'first'),
    ActModel: pages('none', 'equipment'),
    awIcon4: ComAwardIcon,
    awIcon3: ComAwardIcon,
    awIcon2: ComAwardIcon,
    awIcon1: ComAwardIcon,
    bgDesc: loader,
    txtDesc: text,
    btnAct: ButtonSmall,
    overTime: text,
  },
  (m) => {
    // Puts an icon in a box of fixed width. The boxes stand in a row without a gap, so slot n
    // starts at n * SLOT, which the pointer's position counts on.
    const slot = (icon: typeof m.awIcon1) => stack({ w: SLOT, h: 150 }, icon({ top: 6 }));
    /** Points from the description at the chosen item. */
    const pointer = (place: number, page: 'first' | 'second' | 'third' | 'fourth') =>
      picture('CommonRes/arrow')({
        w: 30,
        h: 30,
        top: 150,
        left: place * SLOT + (SLOT - 30) / 2,
        rotation: -90,
        show: m.SelectItem(page),
      });
    // The line itself is 156 high, but the description box runs from 172 to 304, below that
    // height. The pointers come last to lie over the box, reaching from 150 to 180 and so 8 into
    // it; their left edges are 71, 243, 415 and 587. Box and pointer hang on different pages,
    // IsSelected and SelectItem, so both have to be set for a chosen item.
    return stack(
      { w: 4 * SLOT, h: 156 },
      row({ top: 0, left: 0 }, slot(m.awIcon1), slot(m.awIcon2), slot(m.awIcon3), slot(m.awIcon4)),
      stack(
        { left: 4, right: 4, top: 172, h: 132, show: m.IsSelected('yes') },
        picture('CommonRes/row')(FILL),
        m.bgDesc({ ...FILL, untouchable: true }),
        m.txtDesc({
          size: 22,
          left: 26,
          right: 26,
          top: 14,
          bottom: 14,
          lines: 3,
          middle: true,
          markup: true,
        }),
        m.btnAct({ right: 16, show: m.ActModel('equipment') }),
        m.overTime({ style: 'small', right: 20, w: 160, bottom: 10 }),
      ),
      pointer(0, 'first'),
      pointer(1, 'second'),
      pointer(2, 'third'),
      pointer(3, 'fourth'),
    );
  },
);

/** Which buttons each page of `InfoType` shows. */
const SHOWN = {
  use: [2, 4, 6, 8, 13],
  merge: [3, 4, 7, 8, 15],
  sell: [5, 6, 7, 8],
  go: [9],
  repair: [10],
  check: [11],
  useAll: [12, 13],
  mergeAll: [14, 15],
  total: [16],
  equipment: [17],
};

/**
 * The buttons share three places: left, middle and right. The lists in SHOWN are disjoint for
 * buttons of the same place, so none cover each other; page 8, for example, shows selling at the
 * left, merging in the middle and using at the right. Page 1 is in no list and leaves the bar
 * empty. A new page must keep to this.
 */
export const ExBagWnd = component(
  '7mik14',
  {
    InfoType: pages(18),
    IsEmpty: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    lstItem: list(BagLine),
    btnSell: ButtonSmall,
    btnUse: ButtonBig,
    btnComp: ButtonSmall,
    btnJump: ButtonSmall,
    btnRepair: ButtonSmall,
    btnCheck: ButtonSmall,
    btnUseOneKey: ButtonSmall,
    btnMergeOneKey: ButtonSmall,
    btnAddSpeedSumit: ButtonSmall,
    btnEquipSplitAll: ButtonSmall,
    btnEquipSelect: ButtonSmall,
    tabList: list(TabButton),
    txtEmpty: text,
  },
  (m) =>
    stack(
      { w: 750, h: 1334 },
      m.comPanel(FILL),
      column(
        { left: 22, right: 22, top: 116, bottom: 28, gap: 14 },
        m.tabList({ layout: 'row', gap: 6, h: 64 }),
        stack(
          { grow: true },
          picture('CommonRes/nightPanel')(FILL),
          m.lstItem({ left: 9, right: 9, top: 18, bottom: 18, gap: 6 }),
          emptyText(m.txtEmpty, m.IsEmpty('yes')),
        ),
        stack(
          { h: 96 },
          text({
            text: '@bag.hint',
            style: 'small',
            at: 'center',
            lines: 2,
            middle: true,
            w: 560,
            h: 80,
            show: [m.InfoType(0), m.IsEmpty('no')],
          }),
          m.btnSell({ left: 20, show: m.InfoType(...SHOWN.sell) }),
          m.btnUseOneKey({ left: 20, show: m.InfoType(...SHOWN.useAll) }),
          m.btnEquipSelect({ left: 20, show: m.InfoType(...SHOWN.equipment) }),
          m.btnComp({ show: m.InfoType(...SHOWN.merge) }),
          m.btnJump({ show: m.InfoType(...SHOWN.go) }),
          m.btnRepair({ show: m.InfoType(...SHOWN.repair) }),
          m.btnCheck({ show: m.InfoType(...SHOWN.check) }),
          m.btnAddSpeedSumit({ w: 280, show: m.InfoType(...SHOWN.total) }),
          m.btnUse({ right: 20, show: m.InfoType(...SHOWN.use) }),
          m.btnMergeOneKey({ right: 20, show: m.InfoType(...SHOWN.mergeAll) }),
          m.btnEquipSplitAll({ right: 20, show: m.InfoType(...SHOWN.equipment) }),
        ),
      ),
    ),
);
