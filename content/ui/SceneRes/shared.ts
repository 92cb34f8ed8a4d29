// Parts that several windows of SceneRes use.
import {
  ComArmyIcon,
  ComGodBestIcon,
  ComHeroIcon,
  CommGreenBar,
  ComPlayerHeadIcon,
  ComRedDot,
  useSeveral,
} from '../CommonRes';
import {
  type Box,
  bar,
  button,
  column,
  component,
  FILL,
  type Look,
  list,
  loader,
  movie,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
  title,
} from '../form';

export const TilePosInfo = component('tpznoo', { state: pages(5), imgTile: loader });

/** The places that the largest object can cover. */
export const TILES = {
  tile_1: TilePosInfo,
  tile_2: TilePosInfo,
  tile_3: TilePosInfo,
  tile_4: TilePosInfo,
  tile_5: TilePosInfo,
  tile_6: TilePosInfo,
  tile_7: TilePosInfo,
  tile_8: TilePosInfo,
  tile_9: TilePosInfo,
  tile_10: TilePosInfo,
  tile_11: TilePosInfo,
  tile_12: TilePosInfo,
  tile_13: TilePosInfo,
  tile_14: TilePosInfo,
  tile_15: TilePosInfo,
  tile_16: TilePosInfo,
};

/** Which fight for an area comes next. */
export const DuplicateBar = component(
  'mwsccm',
  { title: text, txtStep: text, bar: CommGreenBar },
  ({ title, txtStep, bar: won }) =>
    stack(
      { w: 320, h: 104 },
      picture('CommonRes/dark')(FILL),
      title({
        style: 'light',
        size: 22,
        at: 'center',
        left: 16,
        right: 16,
        top: 10,
        h: 54,
        lines: 2,
        middle: true,
      }),
      won({ left: 20, top: 68, w: 280, h: 24 }),
      txtStep({ style: 'light', size: 22, at: 'center', left: 20, right: 20, top: 68, h: 24 }),
    ),
);

export const ArmyMovieSpace = component('hzckbk', { bgLoader: loader, imgArmyLoader: loader });

export const LevelUpInfoCom = component('rvicxe', { txtLevel: text });

/** The building that waits in an area. */
export const UnlockBuildInfo = component(
  'v3dkuk',
  { imgLoader: loader, txtInfo: text },
  ({ imgLoader, txtInfo }) =>
    stack(
      { w: 340, h: 116 },
      picture('CommonRes/dark')(FILL),
      imgLoader({ left: -8, top: -30, w: 176, h: 140 }),
      txtInfo({ style: 'light', size: 22, left: 148, right: 14, top: 8, h: 100, lines: 4, middle: true }),
    ),
);

export const ArrowFull = component('cmqhd3', { TileSize: pages(5) });

export const BuildingBar = bar('viow3x', {}, () => picture('SceneRes/menuProgress')());

const MENU = { w: 84, h: 108 } as const;

/** A seal over a building. Its page is what it does; what it earns or how long it takes stands below. */
export const FastMenuCell = button(
  'lxngkz',
  {
    MenuType: pages(40),
    ShowRedHot: pages('off', 'on'),
    BtnArrow: pages(3),
    ShowTime: pages('off', 'on'),
    imgLoader: loader,
    comBar: BuildingBar,
    txtMonery: text,
    txtTime: text,
  },
  ({ MenuType, ShowRedHot, ShowTime, imgLoader, comBar, txtMonery, txtTime }) =>
    stack(
      MENU,
      comBar({ top: 0, left: 0, show: MenuType(7) }),
      picture('SceneRes/menu8')({ top: 4, left: 4, by: MenuType.pictures('SceneRes/menu', 1, 39) }),
      imgLoader({ top: 16, left: 16, w: 52, h: 52, show: MenuType(1) }),
      ComRedDot({ top: -4, right: 0, show: ShowRedHot('on') }),
      txtMonery({ style: 'light', size: 22, at: 'center', left: -10, right: -10, bottom: 0 }),
      txtTime({
        style: 'light',
        size: 22,
        at: 'center',
        left: -10,
        right: -10,
        bottom: 0,
        show: ShowTime('on'),
      }),
    ),
);

const BESIDE = MENU.w + 4;
const MENU_ROOM = { w: 4 * BESIDE, h: 150 } as const;
/** Pages of a building's menu by the number of its buttons. */
const COUNTS = { one: [1, 4, 6, 7], two: [2, 5], three: [3, 8] } as const;

/** Where a button stands: all that are shown lie beside each other, around the middle. */
function places(index: number): Record<number, [number, number]> {
  const counts: Record<number, number> = {};
  for (const page of COUNTS.one) counts[page] = 1;
  for (const page of COUNTS.two) counts[page] = 2;
  for (const page of COUNTS.three) counts[page] = 3;
  return Object.fromEntries(
    Object.entries(counts).map(([page, count]) => [
      page,
      [MENU_ROOM.w / 2 + (index - count / 2) * BESIDE + 2, 0],
    ]),
  );
}

export const MENU_PARTS = {
  MenuType: pages(9),
  IsCapture: pages('free', 'captive'),
  btnOne: FastMenuCell,
  btnTwo: FastMenuCell,
  btnThree: FastMenuCell,
  expBar: CommGreenBar,
  txtUserName: text,
  userIcon: ComPlayerHeadIcon,
  ShakeMoney: movie,
};

type MenuParts = typeof MENU_PARTS;

/** The seals in a row, the taps of a repair below them, and the captive of a prison. */
export function buildingMenu({ MenuType, IsCapture, ...m }: MenuParts): Box {
  const one = m.btnOne({
    left: 0,
    top: 0,
    show: MenuType(1, 2, 3, 4, 5, 6, 7, 8),
    by: MenuType.changes({ xy: places(0) }),
  });
  return stack(
    MENU_ROOM,
    one,
    m.btnTwo({ left: 0, top: 0, show: MenuType(2, 3, 5, 8), by: MenuType.changes({ xy: places(1) }) }),
    m.btnThree({ left: 0, top: 0, show: MenuType(3, 8), by: MenuType.changes({ xy: places(2) }) }),
    m.expBar({ w: 120, h: 20, top: 90, show: MenuType(6) }),
    m.userIcon({ w: 56, h: 56, top: -62, left: 90, show: IsCapture('captive') }),
    m.txtUserName({ style: 'light', at: 'center', w: 160, top: -48, left: 150, show: IsCapture('captive') }),
    m.ShakeMoney(
      { at: 0, lasts: 160, box: one, property: 'rotation', from: 0, to: 8 },
      { at: 160, lasts: 160, box: one, property: 'rotation', from: 8, to: -8 },
      { at: 320, lasts: 160, box: one, property: 'rotation', from: -8, to: 0 },
      { at: 1200, property: 'rotation', box: one, to: 0 },
    ),
  );
}

/** Opens an area: what is missing, or what it costs. */
export const BtnUnlock = button(
  'uhkn5b',
  { txtCost: text },
  ({ txtCost }) =>
    stack(
      { w: 250, h: 92 },
      picture('CommonRes/button3')(FILL),
      title({ style: 'button', size: 24, at: 'center', left: 14, right: 14, top: 10, h: 34 }),
      row(
        { left: 14, right: 14, top: 46, h: 34, gap: 6, justify: 'center' },
        picture('CommonRes/cost1')({ w: 32, h: 32 }),
        txtCost({ style: 'number', size: 24, w: 110 }),
      ),
    ),
  { price: 'txtCost' },
);

/** Two swords that call to battle. */
export const BtnDuplicate = button('nqngkn', {}, () => picture('SceneRes/menuBattle')());

/** A layer of a beast's life; each has its colour. */
export const BossHPColorBar = component(
  'jppx07',
  { ColorType: pages('None', 'Red', 'Gold', 'Green', 'Blue', 'Purple') },
  ({ ColorType }) =>
    stack(
      { w: 152, h: 20 },
      ...(['Red', 'Gold', 'Green', 'Blue', 'Purple'] as const).map((color) =>
        picture(`CommonRes/bar${color}`)({ ...FILL, show: ColorType(color) }),
      ),
    ),
);

/** The layer that is being worn down lies over the next one. */
export const BossHPBar = component(
  'hn5560',
  { barBottom: BossHPColorBar, barTop: BossHPColorBar, txtCount: text, txtPercent: text },
  (m) =>
    stack(
      { w: 160, h: 28 },
      picture('CommonRes/barBack')(FILL),
      m.barBottom({ left: 4, top: 4 }),
      m.barTop({ left: 4, top: 4 }),
      m.txtPercent({ style: 'light', size: 22, left: 12, top: 0, w: 76, h: 28 }),
      m.txtCount({ style: 'light', size: 22, at: 'right', right: 12, top: 0, w: 52, h: 28 }),
    ),
);

/** An attack, with the stamina that it takes. */
export const BtnStrengthBattle = button('kljzlc', { txtStrength: text }, ({ txtStrength }) =>
  stack(
    { w: 164, h: 66 },
    picture('CommonRes/button0')(FILL),
    title({ style: 'button', size: 24, at: 'center', left: 10, right: 10, top: 5, h: 30 }),
    row(
      { left: 10, right: 10, top: 34, h: 26, gap: 4, justify: 'center' },
      picture('CommonRes/stamina')({ w: 26, h: 26 }),
      txtStrength({ style: 'number', size: 22, w: 34 }),
    ),
  ),
);

export const ComFastUsee = useSeveral('ihqmx8');

/** Pictures of buildings have much room around them, for their shadows: it reaches beyond the place, and takes no taps there. */
export const buildingPicture = (picture: Piece<Look>, w: number, h: number, top = 0): Part =>
  picture({ w, h, top: top - 0.16 * h, scale: 1.45, untouchable: true });

/** Where a soldier stands in a window. */
export const stage = (army: Piece<Look>, side = 170): Part =>
  stack(
    { w: side, h: side },
    picture('CommonRes/well')(FILL),
    picture('CommonRes/glow')({ w: side, h: side * 0.7, bottom: 0 }),
    army({ w: 10, h: 10, left: side / 2, top: side * 0.66, scale: side / 95 }),
  );

/** The numbers of a kind of troops below each other. */
export const attributes = (...texts: Piece<TextOptions>[]): Part =>
  column({ gap: 2 }, ...texts.map((one) => one({ size: 22 })));

export const SchoolYardNewCell = component('r9k1nq', { armyIcon: ComArmyIcon, txtAmount: text }, (m) =>
  stack(
    { w: 150, h: 172 },
    m.armyIcon({ top: 4 }),
    stack(
      { w: 90, h: 30, top: 71 },
      picture('CommonRes/footing')(FILL),
      m.txtAmount({ style: 'number', size: 22, at: 'right', ...FILL, right: 6 }),
    ),
  ),
);

/** Something that the world can be searched for. */
export const WorldSearchInfoCell = button(
  'mmehr3',
  { IsSelected: pages('no', 'yes'), ViewType: pages(11), imgLoader: loader, txtName: text },
  ({ IsSelected, ViewType, imgLoader, txtName }) =>
    stack(
      { w: 128, h: 188 },
      picture('CommonRes/selected')({ w: 128, h: 128, top: 0, show: IsSelected('yes') }),
      picture('SceneRes/search1')({ w: 104, h: 104, top: 12, by: ViewType.pictures('SceneRes/search', 1) }),
      imgLoader({ w: 90, h: 90, top: 19 }),
      txtName({
        size: 22,
        bold: true,
        at: 'center',
        left: 0,
        right: 0,
        bottom: 0,
        h: 58,
        lines: 2,
        middle: true,
      }),
    ),
);

/** Which level: what is chosen stands over the slider, and below how far it goes. */
export const chooseLevel = (slider: Piece<Look>, most: Part, ...chosen: Part[]): Part =>
  column(
    { gap: 2 },
    stack({ h: 110 }, slider({ bottom: 0 }), row({ top: 0, h: 44, gap: 10, justify: 'center' }, ...chosen)),
    most,
  );

/** What an army consists of: its troops, and below them who leads it. */
export const MarchArmyInfo = component(
  'sznnk2',
  {
    HasHero: pages('no', 'yes'),
    HasGodBeast: pages('no', 'yes'),
    heroIcon1: ComHeroIcon,
    heroIcon2: ComHeroIcon,
    iconGodBeast: ComGodBestIcon,
    lstArms: list(ComArmyIcon),
    txtInfo_1: text,
    txtInfo_2: text,
  },
  (m) => {
    const led = { show: m.HasHero('yes') } as const;
    return stack(
      { w: 602, h: 562 },
      m.txtInfo_2({ style: 'heading', size: 24, left: 0, right: 0, top: 0, h: 32 }),
      picture('CommonRes/well')({ left: 0, right: 0, top: 34, h: 346 }),
      m.lstArms({
        left: 14,
        right: 14,
        top: 42,
        h: 334,
        selection: 'none',
        layout: 'grid',
        columns: 4,
        gap: 40,
        rowGap: 8,
        rowsAt: 'center',
      }),
      m.txtInfo_1({ style: 'heading', size: 24, left: 0, right: 0, top: 383, h: 32, ...led }),
      m.heroIcon1({ left: 0, top: 416, w: 116, h: 146, ...led }),
      m.heroIcon2({ left: 130, top: 416, w: 116, h: 146, ...led }),
      m.iconGodBeast({ left: 270, top: 416, w: 122, h: 146, show: m.HasGodBeast('yes') }),
    );
  },
);
