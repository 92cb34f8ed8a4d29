// All that makes a line-up strong: research, parts and equipment of each army, heroes, attributes and a divine beast.
import {
  ComAnimotionAndImgCell,
  ComAttrCell_0,
  ComGodBestIcon,
  ComHeroIcon,
  ComHeroSkillIcon,
  ComItemIcon,
  CommonWindow,
  ComPartIcon,
} from '../CommonRes';
import {
  button,
  column,
  component,
  dialog,
  FILL,
  type LoaderOptions,
  list,
  loader,
  mask,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Small icons build up to one long scrolling page about a line-up. Icons fill a row for each army,
 * such rows and the hero cells fill sections with a heading and a dark ground, and the window only
 * frames the page. Two page switches decide whether the blocks for the beast and the attributes
 * are seen. The size here is that of one icon.
 */
const ICON = { w: 104, h: 104 } as const;

/**
 * One of three faces shows for each page of hideType. The page 'nothing' shows the part icon too,
 * so it does not leave the place blank. Only the research face uses loadIcon and txtLevel; on the
 * other pages they are hidden along with their stack.
 */
export const ExpeditionPartIcon = button(
  '9zvj2h',
  {
    hideType: pages('part', 'research', 'nothing', 'equipment'),
    partIcon: ComPartIcon,
    itemCell: ComItemIcon,
    loadIcon: loader,
    txtLevel: text,
  },
  (m) =>
    stack(
      ICON,
      m.partIcon({ ...FILL, show: m.hideType('part', 'nothing') }),
      m.itemCell({ ...FILL, show: m.hideType('equipment') }),
      stack(
        { ...FILL, show: m.hideType('research') },
        picture('CommonRes/quality3')(FILL),
        m.loadIcon({ w: 66, h: 66, top: 8 }),
        m.txtLevel({ style: 'number', size: 22, at: 'center', left: 4, right: 4, bottom: 6, h: 28 }),
      ),
    ),
);

/**
 * The widths fit exactly: 590 less 64 for the picture and a gap of 2 leaves 524, which is five
 * icons of 104 with four gaps of 1. A wider gap or icon would cut the fifth. The animation starts
 * up and left of its slot, yet the row counts only the slot's 64.
 */
export const PartsTypeCell = component(
  'u1581n',
  { animotionCell: ComAnimotionAndImgCell, list: list(ExpeditionPartIcon) },
  (m) =>
    row(
      { w: 590, h: 116, gap: 2 },
      stack({ w: 64, h: 116 }, m.animotionCell({ left: -48, top: -46 })),
      m.list({ grow: true, h: 104, layout: 'row', gap: 1, selection: 'none' }),
    ),
);

/**
 * Skills read in lines: 0 and 1 above, 2 and 3 below. The four are fixed parts and not a list, so
 * a hero with fewer skills still has four places here.
 */
export const ExpeditionHeroAndSkillCell = component(
  '8nan1p',
  {
    heroCell: ComHeroIcon,
    skillCell_0: ComHeroSkillIcon,
    skillCell_1: ComHeroSkillIcon,
    skillCell_2: ComHeroSkillIcon,
    skillCell_3: ComHeroSkillIcon,
  },
  (m) =>
    row(
      { w: 590, h: 220, gap: 14 },
      m.heroCell,
      column(
        { grow: true, gap: 4, justify: 'center' },
        row({ gap: 60 }, m.skillCell_0, m.skillCell_1),
        row({ gap: 60 }, m.skillCell_2, m.skillCell_3),
      ),
    ),
);

/**
 * Inside a section the column places the heading, so this is passed as it is. The two blocks built
 * by hand, for the beast and the attributes, must add left, right and top themselves.
 */
const heading = { style: 'heading', size: 26 } as const;
/**
 * Read only by attrList. Within section the rest parameter has the same name and hides this
 * constant.
 */
const rows = { gap: 2, selection: 'none' } as const;

/** Under a heading, on a ground of its own. */
const section = (title: Part, ground: Piece<LoaderOptions>, ...rows: Part[]): Part[] => [
  title,
  stack(
    ground({ ...FILL, url: 'ui://CommonRes/dark', fill: 'none' }),
    column({ left: 8, right: 8, top: 8, bottom: 8 }, ...rows),
  ),
];

/**
 * On screen the headings run 2, 0, 1, 5, 4, 3, so a text must be set by its place and not by its
 * number. The beast shows only on page 3 of HasGodBeast, and the attributes show on page 'yes' of
 * hideAttr, whatever its name suggests. Their block is 1860 high and leaves 1818 under the
 * heading, far more than the view, hence the scrolling of the whole cell. bgCell_3 is hidden, so
 * that block alone has no ground.
 */
export const ExpeditionCheckFightInfoCell = component(
  'r0qc1o',
  {
    hideAttr: pages('no', 'yes'),
    HasGodBeast: pages(4),
    bgCell_0: loader,
    bgCell_1: loader,
    bgCell_2: loader,
    bgCell_3: loader,
    bgCell_4: loader,
    bgCell_5: loader,
    partsSkillTypeCell_0: PartsTypeCell,
    partsSkillTypeCell_1: PartsTypeCell,
    partsSkillTypeCell_2: PartsTypeCell,
    partsTypeCell_0: PartsTypeCell,
    partsTypeCell_1: PartsTypeCell,
    partsTypeCell_2: PartsTypeCell,
    equipTypeCell_0: PartsTypeCell,
    equipTypeCell_1: PartsTypeCell,
    equipTypeCell_2: PartsTypeCell,
    heroAndskillCell_0: ExpeditionHeroAndSkillCell,
    heroAndskillCell_1: ExpeditionHeroAndSkillCell,
    godIcon: ComGodBestIcon,
    attrList: list(ComAttrCell_0),
    lstGodAttrib: list(ComAttrCell_0),
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    desStr_4: text,
    desStr_5: text,
  },
  (m) =>
    stack(
      { w: 606, h: 920 },
      column(
        { left: 0, right: 0, top: 0, gap: 8 },
        ...section(m.desStr_2(heading), m.bgCell_2, m.heroAndskillCell_0, m.heroAndskillCell_1),
        ...section(
          m.desStr_0(heading),
          m.bgCell_0,
          ...[m.partsSkillTypeCell_0, m.partsSkillTypeCell_1, m.partsSkillTypeCell_2],
        ),
        ...section(m.desStr_1(heading), m.bgCell_1, m.partsTypeCell_0, m.partsTypeCell_1, m.partsTypeCell_2),
        ...section(m.desStr_5(heading), m.bgCell_5, m.equipTypeCell_0, m.equipTypeCell_1, m.equipTypeCell_2),
        stack(
          { h: 210, show: m.HasGodBeast(3) },
          m.desStr_4({ ...heading, left: 0, right: 0, top: 0 }),
          m.bgCell_4({ left: 0, right: 0, top: 40, bottom: 0, url: 'ui://CommonRes/dark', fill: 'none' }),
          m.godIcon({ left: 14, top: 46 }),
          m.lstGodAttrib({ left: 160, right: 14, top: 56, bottom: 10, selection: 'none' }),
        ),
        stack(
          { h: 1860, show: m.hideAttr('yes') },
          m.desStr_3({ ...heading, left: 0, right: 0, top: 0 }),
          m.bgCell_3({ w: 2, h: 2, hidden: true }),
          m.attrList({ left: 0, right: 0, top: 42, bottom: 0, ...rows }),
        ),
      ),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

/**
 * With grow the page takes the height the dialog has to give, in place of its own 920; the rest is
 * reached by scrolling.
 */
export const ExpeditionCheckFightInfoWnd = component(
  'u1581l',
  { bgMask: mask, comWindow: CommonWindow, expeditionCheckFightInfoCell: ExpeditionCheckFightInfoCell },
  (m) =>
    dialog({ h: 1180, frame: m.comWindow, behind: m.bgMask }, m.expeditionCheckFightInfoCell({ grow: true })),
);
