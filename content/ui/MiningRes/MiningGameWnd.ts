// The mine's game: a miner runs down rails to one of four pots, past rocks that bar the ways across.
import { ButtonBig, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  list,
  loader,
  mask,
  movie,
  onSilk,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

/** Code works out from the tile where everything stands: sixteen tiles fit the screen. */
const TILE = { w: 44, h: 46 } as const;
/**
 * The grid's size in tiles. The last of LINES, 15, is the last column of 16, so fewer columns
 * would leave that line outside the grid.
 */
const [COLUMNS, ROWS] = [16, 21] as const;
/**
 * Half of the width that the tiles leave free, which centres the grid: on a screen 750 wide, (750
 * - 16 * 44) / 2 = 23.
 */
const LEFT = (SCREEN.w - COLUMNS * TILE.w) / 2;
/**
 * Leaves room above the grid for the start buttons, which stand at 102 and are 100 high, so they
 * end 4 units before it.
 */
const TOP = 206;
/** Of the four lines, in tiles. */
const LINES = [0, 5, 10, 15];
const middle = (line: number): number => LEFT + ((LINES[line] ?? 0) + 0.5) * TILE.w;

/**
 * Two tiles wide and a little less than two high (92), so a pot fits over the last two rows. With
 * TOP at 206 the pots start at 206 + 19 * 46 = 1080.
 */
const POT = 88;
/** The pots cover the last tiles of the lines, so that whoever comes down one falls into its pot. */
const POTS = TOP + (ROWS - 2) * TILE.h;

/**
 * Pages 1 to 4 of GoldType each have a pot picture of their own; page 0 is outside that range. The
 * loader over the pot starts hidden.
 */
export const GoldObject = component('1090t1t', { GoldType: pages(5), imgLoader: loader }, (m) =>
  stack(
    { w: POT, h: POT },
    picture('MiningRes/pot1')({ ...FILL, by: m.GoldType.pictures('MiningRes/pot', 1, 4) }),
    m.imgLoader({ ...FILL, hidden: true }),
  ),
);

/** Stands on its own corner: there the rails are under the miner's feet. */
export const MiningRole = component('56np1b', { IsRight: pages(2), t0: movie }, (m) => {
  // The offsets put the figure around the corner: its middle is at -37 + 38 = 1, the middle of the
  // box 2 wide, and 14 units of its height reach below. Another size needs new offsets, or the
  // miner walks beside the rails.
  const figure = picture('MiningRes/role0')({
    left: -37,
    top: -62,
    w: 76,
    h: 76,
    untouchable: true,
    by: m.IsRight.pictures('MiningRes/role'),
  });
  // The hop ends at the height where it began, so it can be repeated without drifting. It moves
  // the figure and not the box, which leaves the box's own position free for the walk.
  return stack(
    { w: 2, h: 2 },
    figure,
    m.t0(
      { box: figure, property: 'y', at: 0, lasts: 130, from: 0, to: -7, ease: 'sineOut' },
      { box: figure, property: 'y', at: 130, lasts: 130, from: -7, to: 0, ease: 'cubicIn' },
    ),
  );
});

/**
 * Shared by both sides of the card; different sizes would show during the turn.
 */
const CARD = { w: 190, h: 250 } as const;

/**
 * Pages 1 to 8 match the pictures card1 to card8, so the page number is the number of points on
 * show. Page 0 is outside that range.
 */
export const PointNum = component('ecan1g', { Number: pages(9) }, (m) =>
  stack(CARD, picture('MiningRes/card1')({ ...FILL, by: m.Number.pictures('MiningRes/card', 1, 8) })),
);

/** ms for half a turn. */
const HALF = 130;

/**
 * A turn is faked by squeezing: one side narrows to nothing, then the other widens, 260 ms in all.
 * movReset puts the back in view again at once, and has to run before the card can be turned anew.
 */
export const PointCard = component('ecan1f', { comPoint: PointNum, movShow: movie, movReset: movie }, (m) => {
  // Both sides are centred so that they shrink towards the middle of the card and not towards its
  // left edge.
  const back = picture('MiningRes/cardBack')({ ...CARD, centred: true });
  const face = m.comPoint({ ...CARD, centred: true });
  // The back comes after the face and so covers it. The face is set to width 0 at the very start,
  // or it would stick out on both sides of the narrowing back; it opens only at HALF, when the
  // back is gone.
  return stack(
    CARD,
    face,
    back,
    m.movShow(
      { box: back, property: 'scaleX', at: 0, lasts: HALF, from: 1, to: 0 },
      { box: face, property: 'scaleX', at: 0, from: 0, to: 0 },
      { box: face, property: 'scaleX', at: HALF, lasts: HALF, from: 0, to: 1 },
    ),
    m.movReset(
      { box: face, property: 'scaleX', at: 0, from: 0, to: 0 },
      { box: back, property: 'scaleX', at: 0, from: 1, to: 1 },
    ),
  );
});

/**
 * Only pages 1, 2, 4 and 5 have a track. On the others the picture is hidden, but the tile keeps
 * its size, so the grid doesn't shift.
 */
export const MiniGameTile = component('rh6o15', { TileIndex: pages(12) }, (m) =>
  stack(
    TILE,
    picture('MiningRes/track1')({
      ...FILL,
      untouchable: true,
      show: m.TileIndex(1, 2, 4, 5),
      by: [m.TileIndex.pictures('MiningRes/track', 1, 2), m.TileIndex.pictures('MiningRes/track', 4, 5)],
    }),
  ),
);

/**
 * Two separate states: IsSelected shows the miner with a glow, ShowArrow the arrow. Both use the
 * middle of the button, so whoever sets them decides whether they overlap.
 */
export const BtnPos = button(
  'rh6o16',
  { IsSelected: pages('no', 'yes'), ShowArrow: pages('no', 'yes'), t0: movie },
  (m) => {
    return stack(
      { w: 100, h: 100 },
      picture('CommonRes/glow')({ w: 130, h: 130, show: m.IsSelected('yes') }),
      picture('MiningRes/role1')({ w: 76, h: 76, show: m.IsSelected('yes') }),
      picture('CommonRes/arrow')({ w: 64, h: 64, rotation: 90, show: m.ShowArrow('yes') }),
      m.t0(),
    );
  },
);

/**
 * These names must match the loaders declared in MiningGameWnd, since they are used as keys there.
 * "as const" keeps them as exact names, so a wrong one fails to compile.
 */
const rocks = [
  'stone_1',
  'stone_2',
  'stone_3',
  'stone_4',
  'stone_5',
  'stone_6',
  'stone_7',
  'stone_8',
  'stone_9',
] as const;

/**
 * Two scenes in one window: the mine is always laid out, and the page 'cards' of ShowPanel puts
 * the cards over it. WinFlag and ShowBegin are separate from that, so a round's code has to set
 * all three.
 */
export const MiningGameWnd = component(
  'rh6op',
  {
    ShowPanel: pages('walk', 'cards'),
    WinFlag: pages('none', 'won', 'lost'),
    ShowBegin: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    btnRule: RuleButton,
    lstBox: list(MiniGameTile),
    btnPos1: BtnPos,
    btnPos2: BtnPos,
    btnPos3: BtnPos,
    btnPos4: BtnPos,
    mcGold1: GoldObject,
    mcGold2: GoldObject,
    mcGold3: GoldObject,
    mcGold4: GoldObject,
    stone_1: loader,
    stone_2: loader,
    stone_3: loader,
    stone_4: loader,
    stone_5: loader,
    stone_6: loader,
    stone_7: loader,
    stone_8: loader,
    stone_9: loader,
    comRole: MiningRole,
    bgTopMask: mask,
    cardRight: PointCard,
    cardLeft: PointCard,
    btnBig: ButtonBig,
    btnSmall: ButtonBig,
    txtTitle: text,
    txtDesc: text,
    movWin: movie,
    movLost: movie,
    movBegin: movie,
  },
  (m) => {
    // Stands inside the cards' scene, so WinFlag alone doesn't bring it into view; ShowPanel must
    // be on 'cards' too. The same goes for the sign of a loss.
    const won = picture('CommonRes/checkOn')({ w: 150, h: 150, centred: true, show: m.WinFlag('won') });
    const lost = picture('CommonRes/close')({ w: 150, h: 150, centred: true, show: m.WinFlag('lost') });
    // Pops a sign up within 180 ms. The last step changes nothing, from 1 to 1, and only makes the
    // movie longer: with a wait of 450 it ends at 570, so the sign can be seen before anything
    // that waits for the end goes on.
    const sign = (box: Part, wait: number) =>
      [
        { box, property: 'scaleX', at: 0, lasts: 180, from: 0.3, to: 1, ease: 'cubicOut' },
        { box, property: 'scaleY', at: 0, lasts: 180, from: 0.3, to: 1, ease: 'cubicOut' },
        { box, property: 'alpha', at: wait, lasts: 120, from: 1, to: 1 },
      ] as const;
    const hint = m.txtDesc({ style: 'light', size: 26, at: 'center', lines: 2, middle: true });
    // Kept in a variable because both the layout and movBegin need the same pieces. Half the
    // button's width, 50, is taken off so that each stands over the middle of its line.
    const starts = [m.btnPos1, m.btnPos2, m.btnPos3, m.btnPos4].map((place, i) =>
      place({ left: middle(i) - 50, top: 102, show: m.ShowBegin('yes') }),
    );
    // Later pieces lie over earlier ones: pots over tiles, then rocks, start buttons and the miner
    // on top. The rocks all start hidden in one spot and need a position before they are shown.
    // The tiles and pots let touches through. movBegin dims and lights the four start buttons
    // together, 900 ms for a round, ending at full strength.
    return stack(
      SCREEN,
      onSilk(m.comPanel)(FILL),
      m.btnRule({ left: 12, top: 12 }),
      // The mine keeps its width: everything in it has its place among the tiles.
      stack(
        { w: SCREEN.w, top: 0, bottom: 0 },
        m.lstBox({
          left: LEFT,
          top: TOP,
          w: COLUMNS * TILE.w,
          h: ROWS * TILE.h,
          layout: 'grid',
          columns: COLUMNS,
          gap: 0,
          selection: 'none',
          untouchable: true,
        }),
        ...[m.mcGold1, m.mcGold2, m.mcGold3, m.mcGold4].map((pot, i) =>
          pot({ left: middle(i) - POT / 2, top: POTS, untouchable: true }),
        ),
        ...rocks.map((rock) =>
          (m[rock] as Piece<{ left: number; top: number; w: number; h: number; url: string; hidden: true }>)({
            left: 0,
            top: TOP,
            w: 84,
            h: 66,
            url: 'ui://MiningRes/rock',
            hidden: true,
          }),
        ),
        ...starts,
        m.comRole({ left: middle(0), top: TOP }),
      ),
      stack(
        { ...FILL, show: m.ShowPanel('cards') },
        m.bgTopMask,
        column(
          { left: 40, right: 40, h: 660, gap: 24, justify: 'center' },
          m.txtTitle({ style: 'title', size: 38, at: 'center' }),
          hint,
          row({ gap: 60, justify: 'center', h: 260 }, m.cardLeft, m.cardRight),
          row(
            { gap: 40, justify: 'center', h: 100 },
            m.btnSmall({ w: 250, h: 88, purpose: 'other' }),
            m.btnBig({ w: 250, h: 88 }),
          ),
        ),
        won,
        lost,
      ),
      m.movWin(...sign(won, 450)),
      m.movLost(...sign(lost, 450)),
      m.movBegin(
        ...starts.flatMap((box) => [
          { box, property: 'alpha' as const, at: 0, lasts: 450, from: 1, to: 0.4 },
          { box, property: 'alpha' as const, at: 450, lasts: 450, from: 0.4, to: 1 },
        ]),
      ),
    );
  },
);
