// What the player can do with a march that he has picked on the map: follow it, look at it, hurry it, call it home.
import { ButtonBig, ButtonSmall } from '../CommonRes';
import { component, FILL, movie, pages, picture, stack, text } from '../form';

/**
 * Builds a row of buttons whose number and places depend on the march, and a plate that carries
 * this row under a name and a position. The page of MarchType both shows a button and moves it, so
 * the buttons in view stay centred without holes. The plate takes its width from the row, and its
 * own page MenuVisible shows or hides all its pieces together.
 */
const BUTTON = { w: 106, h: 60 } as const;
/**
 * From the left edge of one button to that of the next: 106 + 6 = 112.
 */
const APART = BUTTON.w + 6;
/**
 * Room for the fullest page, four buttons: 4 * 112 + 2 = 450. The first then starts at 225 - 224 +
 * 3 = 4 and the last ends at 340 + 106 = 446, which leaves 4 on both sides.
 */
const WIDTH = 4 * APART + 2;

/** The middle of the menu's width belongs to all buttons of a page together. */
const place = (index: number, count: number): [number, number] => [
  WIDTH / 2 + (index - count / 2) * APART + 3,
  0,
];

/**
 * The keys of xy are page numbers in the order of MarchType, so 1 is 'offered' and 5 is 'waiting';
 * inserting a page shifts them. Every page in a button's show needs an entry in its xy, and the
 * count given to place must match the buttons seen on that page, as with the three on 'going'.
 */
export const WorldMarchMenuObj = component(
  'sylcqi',
  {
    MarchType: pages('none', 'offered', 'going', 'returning', 'ally', 'waiting'),
    btnArmy: ButtonSmall,
    btnArmyInfo: ButtonSmall,
    btnStart: ButtonBig,
    btnEnd: ButtonSmall,
    btnSpeed: ButtonSmall,
    btnReturn: ButtonSmall,
  },
  ({ MarchType, ...m }) =>
    stack(
      { w: WIDTH, h: BUTTON.h },
      m.btnArmy({
        ...BUTTON,
        left: 0,
        top: 0,
        title: '@world.march.follow',
        purpose: 'other',
        show: MarchType('offered'),
        by: MarchType.changes({ xy: { 1: place(0, 4) } }),
      }),
      m.btnStart({
        ...BUTTON,
        left: 0,
        top: 0,
        title: '@world.march.start',
        purpose: 'other',
        show: MarchType('offered'),
        by: MarchType.changes({ xy: { 1: place(2, 4) } }),
      }),
      m.btnEnd({
        ...BUTTON,
        left: 0,
        top: 0,
        title: '@world.march.target',
        show: MarchType('offered'),
        by: MarchType.changes({ xy: { 1: place(3, 4) } }),
      }),
      m.btnSpeed({
        ...BUTTON,
        left: 0,
        top: 0,
        title: '@world.march.hurry',
        purpose: 'pay',
        show: MarchType('going', 'returning'),
        by: MarchType.changes({ xy: { 2: place(0, 3), 3: place(0, 2) } }),
      }),
      m.btnArmyInfo({
        ...BUTTON,
        left: 0,
        top: 0,
        title: '@20652',
        show: MarchType('offered', 'going', 'returning', 'ally', 'waiting'),
        by: MarchType.changes({
          xy: { 1: place(1, 4), 2: place(1, 3), 3: place(1, 2), 4: place(0, 1), 5: place(0, 2) },
        }),
      }),
      m.btnReturn({
        ...BUTTON,
        left: 0,
        top: 0,
        title: '@20638',
        purpose: 'danger',
        show: MarchType('going', 'waiting'),
        by: MarchType.changes({ xy: { 2: place(2, 3), 5: place(1, 2) } }),
      }),
    ),
);

/**
 * The texts keep 130 free at the right because btnPos takes 112 + 10 = 122 there. The menu, 60
 * high and 8 from the bottom, starts at 76, below the position, which ends at 66. The movies
 * change only alpha; MenuVisible has to be set separately.
 */
export const SceneWorldMarchMenu = component(
  'manq1z',
  {
    MenuVisible: pages('hidden', 'shown'),
    comMenu: WorldMarchMenuObj,
    txtUserName: text,
    txtPos: text,
    btnPos: ButtonSmall,
    showMenu: movie,
    hideMenu: movie,
  },
  (m) =>
    stack(
      { w: WIDTH + 16, h: 144 },
      picture('CommonRes/dark')({ ...FILL, show: m.MenuVisible('shown') }),
      m.txtUserName({ style: 'light', left: 18, right: 130, top: 8, h: 30, show: m.MenuVisible('shown') }),
      m.txtPos({
        style: 'light',
        size: 22,
        left: 18,
        right: 130,
        top: 38,
        h: 28,
        show: m.MenuVisible('shown'),
      }),
      m.btnPos({
        right: 10,
        top: 8,
        w: 112,
        h: 56,
        title: '@world.march.target',
        show: m.MenuVisible('shown'),
      }),
      m.comMenu({ left: 8, bottom: 8, show: m.MenuVisible('shown') }),
      m.showMenu({ at: 0, lasts: 160, property: 'alpha', from: 0, to: 1, ease: 'sineOut' }),
      m.hideMenu({ at: 0, lasts: 120, property: 'alpha', from: 1, to: 0 }),
    ),
);
