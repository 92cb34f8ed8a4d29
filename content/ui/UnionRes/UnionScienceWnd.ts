// What the alliance can learn: a tree on two pages, three places in a line, each hanging on what stands above it.
import { ComHeroSkillIcon, CommonFullScreenWnd, ComRedDot, TabButton } from '../CommonRes';
import {
  type Box,
  component,
  drawing,
  FILL,
  fullScreen,
  group,
  list,
  listPanel,
  onSilk,
  type PageSet,
  pages,
  picture,
  stack,
  tabs,
  text,
} from '../form';

/**
 * Draws a tree of skills as a list of lines with three places each, joined by branches in the 30
 * units above the icons. The piece straight above an icon belongs to the skill's cell, while the
 * bends from the middle to a side belong to the line, as they cross from one cell into another.
 * Every piece exists in grey and in gold at the same spot, and the pages show one of them or none.
 * The places are computed once and used for cells and bends alike.
 */
const CELL = { w: 200, h: 226 } as const;
/** From the top of a line to its icons, and halfway. */
const ABOVE = 30;
const HALF = 15;
const THICK = 4;
const LINE = 640;
/**
 * Gives 10, 220 and 430: cells of 200 with 10 between them and at both ends, so the last one ends
 * at 630 of 640.
 */
const [FIRST, MIDDLE, LAST] = [0, 1, 2].map((place) => 10 + place * 210) as [number, number, number];

const GOLD = 0xffd873;
const GREY = 0x56697d;

/** A straight piece of a branch. */
const piece = (
  fill: number,
  place: { left: number; top: number; w: number; h: number },
  show: PageSet[],
): Box => drawing({ ...place, fill, show, untouchable: true });

/**
 * On side pages the straight piece is hidden, as the branch comes from a bend; both shows it too.
 * The alpha keys are page numbers of lockType: 1 is free, 2 is locked, and an open skill keeps its
 * full strength.
 */
export const UnionScienceSkillCell = component(
  'sqezkc',
  {
    upType: pages('side', 'straight', 'both'),
    isUp: pages('unknown', 'learnt'),
    isTop: pages('no', 'yes'),
    lockType: pages('open', 'free', 'locked'),
    ShowRedHot: pages('off', 'on'),
    skillIcon: ComHeroSkillIcon,
    levelLabel: text,
    skillNameLabel: text,
    redDot: ComRedDot,
  },
  (m) => {
    // Half the thickness is taken off to centre the piece: 200 / 2 - 4 / 2 gives 98.
    const above = { left: CELL.w / 2 - THICK / 2, top: 0, w: THICK, h: ABOVE };
    // These conditions must hold together, and learnt or unknown is added to them for the colour.
    // The top line has nothing above it to hang on.
    const hangs = [m.isTop('no'), m.upType('straight', 'both')];
    return stack(
      CELL,
      piece(GREY, above, [...hangs, m.isUp('unknown')]),
      piece(GOLD, above, [...hangs, m.isUp('learnt')]),
      m.skillIcon({ top: ABOVE, by: m.lockType.changes({ alpha: { 1: 0.75, 2: 0.45 } }) }),
      picture('CommonRes/lock')({
        w: 44,
        h: 44,
        top: ABOVE + 30,
        show: m.lockType('locked'),
        untouchable: true,
      }),
      picture('CommonRes/add')({
        w: 48,
        h: 48,
        top: ABOVE + 28,
        show: m.lockType('free'),
        untouchable: true,
      }),
      stack(
        { w: 84, h: 28, top: ABOVE + 84, show: m.isUp('learnt') },
        picture('CommonRes/footing')(FILL),
        m.levelLabel({ style: 'number', size: 22, at: 'center', ...FILL }),
      ),
      m.skillNameLabel({
        style: 'light',
        at: 'center',
        lines: 2,
        left: 4,
        right: 4,
        top: ABOVE + 116,
        h: 60,
      }),
      m.redDot({ left: 140, top: ABOVE - 8, show: m.ShowRedHot('on') }),
    );
  },
  // Its name, too.
  { opaque: true },
);

/** From the middle of the line above to one of its sides. */
function elbow(to: number, grey: PageSet, gold: PageSet): Box {
  // Both ends are centred as in the skill's cell: the middle gives 318, the first place 108 and
  // the last 528.
  const [from, end] = [MIDDLE, to].map((left) => left + CELL.w / 2 - THICK / 2) as [number, number];
  // Down, across, down. Going to the first place, the crossbar starts at 108 and is 210 + 4 wide,
  // so it ends at 322, flush with the outer edge of the stem. Without the added thickness a notch
  // would stay at the corner. Math.min lets the same sum serve both directions.
  const parts = (fill: number, show: PageSet): Box[] => [
    piece(fill, { left: from, top: 0, w: THICK, h: HALF }, [show]),
    piece(fill, { left: Math.min(from, end), top: HALF, w: Math.abs(end - from) + THICK, h: THICK }, [show]),
    piece(fill, { left: end, top: HALF, w: THICK, h: ABOVE - HALF }, [show]),
  ];
  return stack({ left: 0, top: 0, w: LINE, h: ABOVE }, ...parts(GREY, grey), ...parts(GOLD, gold));
}

/**
 * The page none matches neither colour, so a side without a branch stays empty.
 */
export const UnionScienceCell = component(
  'sqezk9',
  {
    leftUp: pages('none', 'unknown', 'learnt'),
    rightUp: pages('none', 'unknown', 'learnt'),
    isTop: pages('no', 'yes'),
    uPGroupLeft: group,
    uPGroupRight: group,
    skill1: UnionScienceSkillCell,
    skill2: UnionScienceSkillCell,
    skill3: UnionScienceSkillCell,
  },
  (m) =>
    stack(
      { w: LINE, h: CELL.h },
      m.uPGroupLeft(elbow(FIRST, m.leftUp('unknown'), m.leftUp('learnt'))),
      m.uPGroupRight(elbow(LAST, m.rightUp('unknown'), m.rightUp('learnt'))),
      m.skill1({ left: FIRST, top: 0 }),
      m.skill2({ left: MIDDLE, top: 0 }),
      m.skill3({ left: LAST, top: 0 }),
    ),
);

/**
 * The gap of 0 is needed for the tree: branches start at the very top of a line, and space between
 * lines would cut them off from the line above.
 */
export const UnionScienceWnd = component(
  'sqezkp',
  {
    scienceType: pages('prosperity', 'war'),
    titleBg: CommonFullScreenWnd,
    scienceList: list(UnionScienceCell),
    scienceType1: TabButton,
    scienceType2: TabButton,
  },
  (m) =>
    fullScreen(
      onSilk(m.titleBg),
      tabs(m.scienceType, m.scienceType1, m.scienceType2),
      listPanel(m.scienceList, { gap: 0 }),
    ),
);
