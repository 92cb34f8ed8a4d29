// Small shared signs: titles, costs, red dots, arrows, texts.
import {
  type Box,
  column,
  component,
  drawing,
  FILL,
  label,
  loader,
  movie,
  type PageSet,
  type PagesPiece,
  type Part,
  pages,
  picture,
  place,
  row,
  stack,
  text,
  title,
} from '../form';

/**
 * Supplies the small signs that larger windows and rows are put together from: ribbons with a
 * title, icons chosen by a number, clocks, grounds and two short animations. The second argument
 * of a sign names its members, and the builder after it receives them and lays them out. Pages
 * count from 0, and a page number often picks the picture or colour directly, so the order of
 * pages is part of the contract with whoever sets them. Where show gets a list, its conditions
 * must hold together. A sign used as a member of another must be declared above it, because member
 * maps are read while the module loads.
 */
const QUALITIES = 7;

/** The heading of a part of a window, on silk. */
export const CMTitleLabel = label(
  'xslgnv',
  { bgType: pages('grey', 'red', 'dark'), hideBg: pages('no', 'yes'), loadIcon: loader },
  ({ bgType, hideBg, loadIcon }) =>
    stack(
      { w: 420, h: 48 },
      picture('CommonRes/ribbonBlue')({ ...FILL, show: [bgType('grey', 'dark'), hideBg('no')] }),
      picture('CommonRes/ribbon')({ ...FILL, show: [bgType('red'), hideBg('no')] }),
      loadIcon({ w: 36, h: 36, left: 20 }),
      title({ style: 'number', at: 'center', ...FILL, left: 48, right: 48 }),
    ),
);

/**
 * Has no ribbon and no page sets, so the title stands directly on whatever lies behind it.
 */
export const CMTitleLabel_2 = label('e3jkwf', {}, () =>
  stack({ w: 420, h: 40 }, title({ style: 'heading', at: 'center', ...FILL })),
);

/**
 * Page 0 has the blue ribbon and pages 1, 2 and 3 share the other one, so one ribbon is visible on
 * each of the four pages. A fifth page would need adding to one of the two lists, or it would have
 * no ground. The words go into desStr, since no title is placed here as it is in CMTitleLabel.
 */
export const TitleLabel_2 = label('r43h14yp5', { Type: pages(4), desStr: text }, ({ Type, desStr }) =>
  stack(
    { w: 420, h: 48 },
    picture('CommonRes/ribbonBlue')({ ...FILL, show: Type(0) }),
    picture('CommonRes/ribbon')({ ...FILL, show: Type(1, 2, 3) }),
    desStr({ style: 'number', at: 'center', ...FILL, left: 60, right: 60 }),
  ),
);

/** The ground of an item in the colour of its quality. */
export const BgItem = component('qdb4rh', { Quality: pages(QUALITIES) }, ({ Quality }) =>
  stack(
    { w: 96, h: 96 },
    picture('CommonRes/quality0')({ ...FILL, by: Quality.pictures('CommonRes/quality') }),
  ),
);

/** Green upwards on page 0, red downwards on page 1. */
export const trendArrow = (page: number, side: number, show: PageSet[]): Box =>
  picture('CommonRes/arrow')({
    w: side,
    h: side,
    rotation: page === 0 ? -90 : 90,
    color: page === 0 ? 0x5fd158 : 0xf0452f,
    show,
  });

/**
 * Both arrows lie in the same square, and each needs IsVisible on 'yes' and Color on its own page.
 * The page number also sets the direction in trendArrow, so 'up' must stay page 0 and 'down' page
 * 1.
 */
export const ComArrowSmall = component(
  'ojmi3q',
  { Color: pages('up', 'down'), IsVisible: pages('no', 'yes').from(1) },
  ({ Color, IsVisible }) =>
    stack({ w: 28, h: 28 }, ...[0, 1].map((page) => trendArrow(page, 28, [IsVisible('yes'), Color(page)]))),
);

/** None, then attack, defence, health, and the speed of training, gathering and marches. */
export const ComAttribIcon = component('uc4kbe', { Type: pages(7) }, ({ Type }) =>
  stack(
    { w: 44, h: 44 },
    picture('CommonRes/attrib1')({
      ...FILL,
      show: Type(1, 2, 3, 4, 5, 6),
      by: Type.pictures('CommonRes/attrib', 1),
    }),
  ),
);

/** Infantry, cavalry, ranged. */
export const ArmyTypeIcon = component('w1armt', { armyType: pages(3) }, ({ armyType }) =>
  stack(
    { w: 52, h: 52 },
    picture('CommonRes/dark')(FILL),
    picture('CommonRes/army0')({ w: 40, h: 40, by: armyType.pictures('CommonRes/army') }),
  ),
);

/** What something costs: an item's picture on page 0, else a currency. */
export const ComCostIcon = component(
  'kpdn7o',
  { Type: pages(10), imgLoader: loader },
  ({ Type, imgLoader }) =>
    stack(
      { w: 40, h: 40 },
      imgLoader({ ...FILL, show: Type(0) }),
      picture('CommonRes/cost1')({
        ...FILL,
        show: Type(1, 2, 3, 4, 5, 7, 8, 9),
        by: [Type.pictures('CommonRes/cost', 1, 5), Type.pictures('CommonRes/cost', 8)],
      }),
    ),
);

/** A place in a ranking: the first three have a laurel. */
export const ComRankBg = component(
  'rwvu8f',
  { IconIndex: pages(6), ShowIcon: pages(2), rankindex: pages(5) },
  ({ rankindex }) => stack({ w: 76, h: 76 }, laurel(rankindex)),
);

/** The laurel of the first three places, which stand on three pages in a row. */
export const laurel = (place: PagesPiece, first = 1): Part => {
  // The keys are page numbers counted from first. With the default 1, pages 1, 2 and 3 give
  // medal1, medal2 and medal3, so in ComRankBg pages 0 and 4 have no laurel. A set whose first
  // place is page 0 needs first = 0.
  const icon = {
    [first]: 'CommonRes/medal1',
    [first + 1]: 'CommonRes/medal2',
    [first + 2]: 'CommonRes/medal3',
  };
  // One picture serves all three places: it starts as medal1 and the page swaps its icon. The
  // pages in show must match the keys above, or a page would appear with the wrong medal or none.
  return picture('CommonRes/medal1')({
    w: 64,
    h: 64,
    show: place(first, first + 1, first + 2),
    by: place.changes({ icon }),
  });
};

/**
 * The words show on page 'number', while 'dot' and 'new' leave the bare disc. No page hides the
 * dot as a whole, so its owner has to do that, as BottomBtn does with its ShowRedDot pages.
 */
export const ComRedDot = component(
  'tt6ndz',
  { RedDotType: pages('dot', 'number', 'new'), numStr: text },
  ({ RedDotType, numStr }) =>
    stack(
      { w: 32, h: 32 },
      picture('CommonRes/redDot')(FILL),
      numStr({ style: 'light', size: 22, stroke: 0, at: 'center', ...FILL, show: RedDotType('number') }),
    ),
);

/**
 * Page 0 has no entry among the colours and keeps the one from the style. Pages 1, 2 and 3 turn
 * the title light blue, orange and yellow.
 */
export const ComServerTitle = label('c4naji', { Color: pages(4) }, ({ Color }) =>
  stack(
    { w: 140, h: 32 },
    title({
      style: 'light',
      anyGround: true,
      at: 'center',
      ...FILL,
      by: Color.changes({ color: { 1: 0x8fd3ff, 2: 0xff9a7c, 3: 0xffd873 } }),
    }),
  ),
);

/**
 * The three tracks start together. The star shrinks from 2.2 times its size, about 48 wide, to its
 * own 22, and is fully opaque at 120, halfway through the 240 of the shrinking. Both scales need
 * the same timing, or the star would be distorted on the way.
 */
export const ComStarIcon = component('s70sah', { playStar: movie }, ({ playStar }) => {
  // Kept in a constant because the box laid out in the stack must be the very one that the tracks
  // move.
  const star = picture('CommonRes/star')({ w: 22, h: 22, centred: true });
  return stack(
    { w: 22, h: 22 },
    star,
    playStar(
      { box: star, property: 'scaleX', at: 0, lasts: 240, from: 2.2, to: 1, ease: 'cubicOut' },
      { box: star, property: 'scaleY', at: 0, lasts: 240, from: 2.2, to: 1, ease: 'cubicOut' },
      { box: star, property: 'alpha', at: 0, lasts: 120, from: 0, to: 1 },
    ),
  );
});

/** Counts down before a game: three, two, one. */
export const GameTimeStep = component('f49xdd', { MovieStart: movie }, ({ MovieStart }) => {
  // The digits lie on top of one another and start at alpha 0, so nothing is seen until the movie
  // reveals one. Their order in the array is the order in which they appear.
  const digits = (['3', '2', '1'] as const).map((digit) =>
    text({ text: digit, style: 'title', size: 160, at: 'center', ...FILL, alpha: 0, centred: true }),
  );
  // Digit i has the span from i * 1000 to the next thousand. For '2', i is 1: it appears at 1000,
  // shrinks from 1.6 to 0.8 until 1900 and fades from 1700 to 1950, which is before '1' appears at
  // 2000. A fade that ended later than 1000 after its start would let two digits overlap. The
  // property names need as const, since they would otherwise widen to string inside the callback.
  return stack(
    { w: 300, h: 300 },
    ...digits,
    MovieStart(
      ...digits.flatMap((box, i) => [
        { box, property: 'alpha' as const, at: i * 1000, from: 1, to: 1 },
        { box, property: 'scaleX' as const, at: i * 1000, lasts: 900, from: 1.6, to: 0.8 },
        { box, property: 'scaleY' as const, at: i * 1000, lasts: 900, from: 1.6, to: 0.8 },
        { box, property: 'alpha' as const, at: i * 1000 + 700, lasts: 250, from: 1, to: 0 },
      ]),
    ),
  );
});

/** A long text that scrolls. */
export const ComText = component(
  'r2rld8',
  { desStr: text },
  ({ desStr }) =>
    stack(
      { w: 560, h: 400 },
      desStr({ left: 0, right: 0, top: 0, lines: 2, autoSize: 'height', markup: true }),
    ),
  { opaque: true, overflow: 'scroll', scroll: 'y' },
);

/** A note that opens beside a help button. */
export const ComDesCell = component('nn833i', { comText: ComText }, ({ comText }) =>
  stack(
    { w: 460, h: 260 },
    picture('CommonRes/sheet')(FILL),
    comText({ ...FILL, left: 20, right: 20, top: 16, bottom: 16 }),
  ),
);

/**
 * Holds one character of the clock below, which uses six of these cells.
 */
export const ComOneTimeCell = component('vrcf0d', { timeStr: text }, ({ timeStr }) =>
  stack(
    { w: 34, h: 44 },
    picture('CommonRes/dark')(FILL),
    timeStr({ style: 'number', at: 'center', ...FILL }),
  ),
);

/**
 * A function and not a constant, so that the two colons of the clock are separate boxes.
 */
const colon = () => text({ text: ':', style: 'number', at: 'center', w: 12 });

/**
 * The cells run from left to right in pairs: for 12:34:56, cell 0 holds the 1, cell 1 the 2 and
 * cell 5 the 6. The colons are fixed text without a member name, so code fills the six cells and
 * nothing else.
 */
export const ComTimeCell = component(
  'h16umb',
  {
    oneTimeCell_0: ComOneTimeCell,
    oneTimeCell_1: ComOneTimeCell,
    oneTimeCell_2: ComOneTimeCell,
    oneTimeCell_3: ComOneTimeCell,
    oneTimeCell_4: ComOneTimeCell,
    oneTimeCell_5: ComOneTimeCell,
  },
  (m) =>
    row(
      { gap: 4 },
      m.oneTimeCell_0,
      m.oneTimeCell_1,
      colon(),
      m.oneTimeCell_2,
      m.oneTimeCell_3,
      colon(),
      m.oneTimeCell_4,
      m.oneTimeCell_5,
    ),
);

/**
 * At an alpha of 0.7 the dark sheet still lets 30 percent of what lies behind it through.
 */
export const BgMask = component('ss1q28', {}, () =>
  stack({ w: 750, h: 1334 }, drawing({ fill: 0x0a111b, fillAlpha: 0.7, ...FILL })),
);

/**
 * Draws nothing: it keeps a square of 120 with a place in it for something to be put there.
 */
export const ComArmySpace = component('jqlfe5', {}, () => stack({ w: 120, h: 120 }, place()));

/**
 * Just the shaded ground, without a text member.
 */
export const ComLastTime = component('hyqcpb', {}, () =>
  stack({ w: 160, h: 32 }, picture('CommonRes/shade')(FILL)),
);

/**
 * On page 'none' neither picture shows, but the square of 32 remains.
 */
export const ComSexIcon = component(
  'n2lceq',
  { SexControl: pages('none', 'man', 'woman') },
  ({ SexControl }) =>
    stack(
      { w: 32, h: 32 },
      picture('CommonRes/man')({ ...FILL, show: SexControl('man') }),
      picture('CommonRes/woman')({ ...FILL, show: SexControl('woman') }),
    ),
);

/**
 * The picture takes its height from grow within the column.
 */
export const ComTitleBg = component('tp4275', {}, () =>
  column({ w: 420, h: 72 }, picture('CommonRes/title')({ grow: true })),
);
