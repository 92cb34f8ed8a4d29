// The whole world at once: markers for the places that matter, a filter for them, and two sheets to lay over the map.
import { ButtonSmall, CloseButton } from '../CommonRes';
import {
  button,
  component,
  drawing,
  FILL,
  list,
  loader,
  mask,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
  title,
} from '../form';

/**
 * Size of one filter button; the sheet of the menu is measured from it too.
 */
const FILTER = { w: 250, h: 64 } as const;
/**
 * Pages 0 to 6: the one that shows all and the six in SIGNS. The height of the menu depends on it
 * as well, so a further filter needs both a sign and a higher number here.
 */
const FILTERS = 7;

/** Signs of the markers, by the number of the filter; the first shows all. */
const SIGNS: Readonly<Record<number, string>> = {
  1: 'pos1',
  2: 'pos2',
  3: 'pos3',
  4: 'pos4',
  5: 'pos5',
  6: 'pos7',
};

/**
 * The common face of both filter buttons, which differ in the picture behind. Page 0 has no entry
 * in SIGNS, so its sign is the picture's own pos0. The names don't run in step with the pages:
 * page 6 gives WorldMapRes/pos7.
 */
const filter = (ViewType: ReturnType<typeof pages>, back: string) =>
  stack(
    FILTER,
    picture(back)(FILL),
    row(
      { ...FILL, left: 16, right: 12, gap: 8 },
      picture('WorldMapRes/pos0')({
        w: 40,
        h: 40,
        by: ViewType.changes({
          icon: Object.fromEntries(
            Object.entries(SIGNS).map(([page, name]) => [page, `WorldMapRes/${name}`]),
          ),
        }),
      }),
      title({ style: 'button', size: 22, grow: true, h: 44 }),
    ),
  );

/**
 * The cast to never fits any parameter, so the compiler doesn't check that ViewType suits the
 * function.
 */
export const BtnSelect = button('qd80d', { ViewType: pages(FILTERS) }, ({ ViewType }) =>
  filter(ViewType as never, 'CommonRes/button2'),
);

/**
 * The entries of the menu; the same face on a dark ground sets them apart from the selected one.
 */
export const BtnSelectBlack = button('90agv', { ViewType: pages(FILTERS) }, ({ ViewType }) =>
  filter(ViewType as never, 'CommonRes/dark'),
);

/** Leads to the tile that was tapped. */
export const GotoPos = button('ku101t', { txtPos: text }, ({ txtPos }) =>
  stack(
    { w: 210, h: 104 },
    picture('CommonRes/button0')(FILL),
    txtPos({ style: 'light', size: 22, at: 'center', left: 10, right: 10, top: 12, h: 34 }),
    title({ style: 'button', size: 26, at: 'center', left: 10, right: 10, bottom: 14, h: 40 }),
  ),
);

/**
 * Order matters here. The map comes first, then btnGoto over it, then the header and buttons.
 * maskSelected is invisible but fills the screen while the menu is open, and it stands before the
 * menu and btnSelected so that it covers everything except those two. btnGoto starts hidden in the
 * corner, so whoever shows it has to place it too. The menu is 250 + 20 = 270 wide and 7 * (64 +
 * 4) + 20 = 496 high; its bottom at 104 clears btnSelected, which reaches up to 30 + 64 = 94.
 */
export const WorldMapNewWnd = component(
  '7kta15',
  {
    ShowList: pages('no', 'yes'),
    sprMask: mask,
    comView: place,
    bgTopTitle: loader,
    closeBtn: CloseButton,
    btnRes: ButtonSmall,
    btnTown: ButtonSmall,
    btnGoto: GotoPos,
    maskSelected: mask,
    btnSelected: BtnSelect,
    lstMenu: list(BtnSelectBlack),
    title: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.sprMask({ ...FILL, fillAlpha: 1 }),
      m.comView(FILL),
      m.btnGoto({ left: 0, top: 0, hidden: true }),
      picture('CommonRes/dark')({ left: -12, right: -12, top: -12, h: 108 }),
      m.bgTopTitle({ left: 0, right: 0, top: 0, h: 96 }),
      picture('CommonRes/title')({ w: 440, h: 76, top: 8 }),
      m.title({ style: 'title', at: 'center', w: 300, top: 24 }),
      m.closeBtn({ right: 12, top: 12 }),
      row(
        { left: 20, right: 20, bottom: 28, h: 72, gap: 12, justify: 'end' },
        m.btnRes({ w: 190, h: 68, title: '@world.map.riches' }),
        m.btnTown({ w: 190, h: 68, title: '@world.map.land' }),
      ),
      m.maskSelected({ ...FILL, fillAlpha: 0, show: m.ShowList('yes') }),
      stack(
        {
          left: 20,
          bottom: 104,
          w: FILTER.w + 20,
          h: FILTERS * (FILTER.h + 4) + 20,
          show: m.ShowList('yes'),
        },
        drawing({ ...FILL, fill: 0x0a111b, fillAlpha: 0.6, radius: 12 }),
        m.lstMenu({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, gap: 4, selection: 'none' }),
      ),
      m.btnSelected({ left: 20, bottom: 30 }),
    ),
);
