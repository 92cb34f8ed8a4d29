// One ruler of a report: his heroes and all that strengthened his army.
import { ComHeroIcon, CommonWindow } from '../CommonRes';
import {
  type Box,
  COLOR,
  column,
  component,
  dialog,
  drawing,
  FILL,
  list,
  pages,
  row,
  stack,
  text,
} from '../form';
import { HeroSkillInfo } from './heroes';

/**
 * Shared by the attribute lines and the page that lists them, so a line is as wide as its list.
 * The two heroes also add up to it: 294 + 14 + 294 = 602.
 */
const WIDTH = 602;
/** Has room for names of two lines. */
const LINE = 64;
/**
 * Both halves of a line start from the same width of 200 and both grow, so they stay equal. Of the
 * 602, margins of 10 and the gap of 24 leave 558, or 279 for each; less 76 for the value and a gap
 * of 4, a name has 199.
 */
const half = (name: typeof text, value: typeof text): Box =>
  row(
    { grow: true, w: 200, gap: 4 },
    name({ style: 'small', lines: 2, middle: true, h: LINE, grow: true }),
    value({ size: 22, at: 'right', w: 76 }),
  );

/**
 * IsDoubleLine only lays a faint brown ground under the line. It does not change the height, which
 * has room for two lines of text on either page.
 */
export const MailPlayerAttribLine = component(
  'qfkwxi',
  {
    IsDoubleLine: pages('no', 'yes'),
    txtLeftName: text,
    txtLeftValue: text,
    txtRightName: text,
    txtRightValue: text,
  },
  (m) =>
    stack(
      { w: WIDTH, h: LINE },
      drawing({ ...FILL, fill: COLOR.brown, fillAlpha: 0.12, radius: 6, show: m.IsDoubleLine('yes') }),
      row(
        { ...FILL, left: 10, right: 10, gap: 24 },
        half(m.txtLeftName, m.txtLeftValue),
        half(m.txtRightName, m.txtRightValue),
      ),
    ),
);

/**
 * The skills are a rest parameter, so their number is up to the caller. Beside the icon of 130 and
 * the gap of 8, caption and skills have 156 of the 294.
 */
const hero = (icon: typeof ComHeroIcon, caption: typeof text, ...skills: (typeof HeroSkillInfo)[]): Box =>
  row(
    { w: 294, gap: 8 },
    icon({ w: 130 }),
    column(
      { grow: true, gap: 4 },
      caption({ style: 'heading', size: 22 }),
      ...skills.map((skill) => skill({ align: 'fill' })),
    ),
  );

/**
 * Only the attribute list grows and takes what the headings and heroes leave of the 820. It has no
 * gap between its lines, so their grounds follow each other directly, and nothing in it can be
 * selected.
 */
export const MailPlayerInfoAttrib = component(
  'jaeh2v',
  {
    heroLeft: ComHeroIcon,
    heroRight: ComHeroIcon,
    leftSkill1: HeroSkillInfo,
    leftSkill2: HeroSkillInfo,
    leftSkill3: HeroSkillInfo,
    leftSkill4: HeroSkillInfo,
    rightSkill1: HeroSkillInfo,
    rightSkill2: HeroSkillInfo,
    rightSkill3: HeroSkillInfo,
    rightSkill4: HeroSkillInfo,
    lstAttrib: list(MailPlayerAttribLine),
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
  },
  (m) =>
    column(
      { w: WIDTH, h: 820, gap: 10 },
      m.txtInfo_1({ style: 'heading', at: 'center' }),
      row(
        { gap: 14 },
        hero(m.heroLeft, m.txtInfo_3, m.leftSkill1, m.leftSkill2, m.leftSkill3, m.leftSkill4),
        hero(m.heroRight, m.txtInfo_4, m.rightSkill1, m.rightSkill2, m.rightSkill3, m.rightSkill4),
      ),
      m.txtInfo_2({ style: 'heading', at: 'center' }),
      m.lstAttrib({ grow: true, gap: 0, selection: 'none' }),
    ),
);

export const MailPlayerInfoWnd = component(
  'kr37me',
  { comPanel: CommonWindow, comPlayerInfo: MailPlayerInfoAttrib, txtUserName: text },
  (m) =>
    dialog(
      { frame: m.comPanel },
      m.txtUserName({ style: 'heading', at: 'center' }),
      m.comPlayerInfo({ align: 'center' }),
    ),
);
