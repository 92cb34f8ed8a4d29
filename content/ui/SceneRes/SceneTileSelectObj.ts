// Over a free tile of the world map: its place, and what can be done there.
import { ButtonSmall } from '../CommonRes';
import { button, component, FILL, pages, picture, row, stack, text } from '../form';

const W = 172;
const H = 68;
const GAP = 8;
/** Rows of buttons above the place. */
const ROWS = 2;

/** The place; a tap remembers it. */
export const CollectionPosCell = button('tuy4hk', { posStr: text }, ({ posStr }) =>
  stack(
    { w: 2 * W + GAP, h: 64 },
    picture('CommonRes/dark')({ ...FILL, top: 4, bottom: 4 }),
    row(
      { ...FILL, left: 14, right: 14, gap: 8, justify: 'center' },
      posStr({ style: 'light', size: 24, at: 'center', w: 200, h: 40 }),
      picture('CommonRes/star')({ w: 36, h: 36 }),
    ),
  ),
);

/** A page is the sum of the numbers of its buttons; the war between servers has one of its own. */
const BITS = [1, 2, 4, 8] as const;
const ALL = BITS.reduce<number>((sum, bit) => sum + bit, 0);
const WAR = 18;
const shownOn = (page: number): readonly number[] =>
  BITS.filter((bit) => (page === WAR ? bit <= 2 : (page & bit) > 0));
const TITLES = ['@world.tile.move', '@world.tile.camp', '@world.tile.build', '@world.tile.invite'] as const;
const PAGES = [...Array.from({ length: ALL + 1 }, (_, page) => page), WAR];

/** Buttons stand two in a row, right over the place. */
function placeOn(page: number, bit: number): [x: number, y: number] {
  const shown = shownOn(page);
  const index = shown.indexOf(bit);
  const rows = Math.ceil(shown.length / 2);
  const isAlone = index === shown.length - 1 && index % 2 === 0;
  return [
    isAlone ? (W + GAP) / 2 : (index % 2) * (W + GAP),
    (ROWS - rows + Math.floor(index / 2)) * (H + GAP),
  ];
}

export const SceneTileSelectObj = component(
  'aosjt5',
  {
    MenuType: pages(WAR + 1),
    btnMoveCity: ButtonSmall,
    btnBattleDef: ButtonSmall,
    btnPlace: ButtonSmall,
    btnYaoQing: ButtonSmall,
    clickPosCell: CollectionPosCell,
  },
  (m) =>
    stack(
      { w: 2 * W + GAP, h: ROWS * (H + GAP) + 64 },
      ...[m.btnMoveCity, m.btnBattleDef, m.btnPlace, m.btnYaoQing].map((one, index) => {
        const bit = BITS[index] ?? 0;
        const on = PAGES.filter((page) => shownOn(page).includes(bit));
        return one({
          w: W,
          h: H,
          left: 0,
          top: 0,
          purpose: index === 0 ? 'main' : 'other',
          title: TITLES[index],
          show: m.MenuType(...on),
          by: m.MenuType.changes({ xy: Object.fromEntries(on.map((page) => [page, placeOn(page, bit)])) }),
        });
      }),
      m.clickPosCell({ left: 0, bottom: 0 }),
    ),
);
