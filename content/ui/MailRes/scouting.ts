// What scouts saw in a city: its ruler's heroes and troops, and who helps him.
import { ButtonSmall, ComAwardIcon, ComHeroIcon } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  list,
  loader,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ActModelFlag } from './fighters';
import { INNER, ribbon, WHOLE, WIDTH } from './report';

/** Troops with their names below: four beside each other. */
const TROOPS = { ...WHOLE, layout: 'grid', columns: 4, gap: 56, rowGap: 8, rowsAt: 'center' } as const;

/**
 * Both heroes hang on page 0 and vanish together on page 1. The result is an array because callers
 * spread it into a row.
 */
const heroes = (
  state: ReturnType<typeof pages>,
  first: typeof ComHeroIcon,
  second: typeof ComHeroIcon,
): Part[] => [first({ show: state(0) }), second({ show: state(0) })];

/**
 * Gives the city's ruler and his helpers the same width and spacing.
 */
const force = (...parts: Part[]): Box => column({ w: INNER, gap: 8 }, ...parts);

/**
 * bgInfo lies under the heroes and txtInfo_4. These two take turns in the same 214: page 0 of
 * NoHero shows the heroes, page 1 the text. followHeight names the list as a string, so renaming
 * lstArmy means changing it there too.
 */
export const MailViewPlayerInfo = component(
  'hgte1j',
  {
    NoHero: pages(2),
    bgInfo: loader,
    btnMoreInfo: ButtonSmall,
    hero1: ComHeroIcon,
    hero2: ComHeroIcon,
    lstArmy: list(ComAwardIcon),
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
  },
  (m) =>
    force(
      row({ h: 66 }, m.txtInfo_1({ style: 'heading', grow: true }), m.btnMoreInfo),
      m.txtInfo_2({ style: 'small' }),
      stack(
        { h: 214 },
        m.bgInfo(FILL),
        row({ left: 0, top: 0, gap: 12 }, ...heroes(m.NoHero, m.hero1, m.hero2)),
        m.txtInfo_4({ style: 'small', at: 'center', ...FILL, show: m.NoHero(1) }),
      ),
      m.txtInfo_3({ style: 'small' }),
      m.lstArmy({ h: 170, ...TROOPS }),
    ),
  { followHeight: 'lstArmy' },
);

/**
 * The flag starts on page 1, the second one in ActModelFlag, which shows the sign for defence. A
 * divider opens each entry and sets it apart from the one above. Unlike the ruler's block, this
 * one has no text to stand in for the heroes on page 1.
 */
export const MailViewHelpPlayerInfo = component(
  'jaeh2x',
  {
    NoHero: pages(2),
    lstArmy: list(ComAwardIcon),
    hero1: ComHeroIcon,
    hero2: ComHeroIcon,
    btnMoreInfo: ButtonSmall,
    rightFlag: ActModelFlag,
    txtName: text,
    txtCount: text,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
  },
  (m) =>
    force(
      picture('CommonRes/divider'),
      row(
        { h: 66, gap: 10 },
        m.rightFlag({ start: { AtkModel: 1 } }),
        column(
          { grow: true, justify: 'center' },
          m.txtName({ style: 'heading', size: 24 }),
          row(
            { gap: 10 },
            m.txtInfo_1({ style: 'small', grow: true }),
            m.txtCount({ style: 'small', w: 200 }),
          ),
        ),
        m.btnMoreInfo,
      ),
      m.txtInfo_2({ style: 'small' }),
      row({ h: 214, gap: 12 }, ...heroes(m.NoHero, m.hero1, m.hero2)),
      m.txtInfo_3({ style: 'small' }),
      m.lstArmy({ h: 170, ...TROOPS }),
    ),
  { followHeight: 'lstArmy' },
);

/**
 * The parts are placed by hand instead of through sheet. The ribbon starts at 14 and is 44 high,
 * so comDefInfo at 66 leaves 8 below it. The list of helpers is shown for 'yes' alone, and its gap
 * of 12 must come after ...WHOLE to count.
 */
export const MailViewMoreInfo = component(
  'hgte1k',
  {
    HasHelpPlayer: pages('no', 'yes'),
    comDefInfo: MailViewPlayerInfo,
    lstPlayer: list(MailViewHelpPlayerInfo),
    txtDefTitle: text,
  },
  (m) =>
    stack(
      { w: WIDTH, h: 600 },
      picture('CommonRes/row')(FILL),
      column({ left: 20, right: 20, top: 14 }, ribbon(m.txtDefTitle)),
      m.comDefInfo({ left: 20, top: 66 }),
      m.lstPlayer({ left: 20, right: 20, top: 560, h: 40, ...WHOLE, gap: 12, show: m.HasHelpPlayer('yes') }),
    ),
);
