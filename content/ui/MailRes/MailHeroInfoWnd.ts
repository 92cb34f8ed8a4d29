// A hero of a report: his attributes and skills.
import { ComHeroIcon, ComHeroSkillIcon, CommGreenBar, CommonWindow } from '../CommonRes';
import { type Box, column, component, dialog, FILL, group, loader, mask, row, stack, text } from '../form';

/**
 * Caption and value have fixed widths and only the bar grows, so the bars of the three rows begin
 * and end at the same x. A caption too long for 90 must not be solved in one row alone, or that
 * row falls out of line.
 */
const attribute = (caption: typeof text, bar: typeof CommGreenBar, value: typeof text): Box =>
  row(
    { gap: 10, h: 40 },
    caption({ style: 'small', w: 90 }),
    bar({ grow: true, w: 200 }),
    value({ bold: true, at: 'right', w: 80 }),
  );

/**
 * The numbered texts do not follow the order on the screen: txtInfo_1 heads the attributes, 3 to 5
 * caption the bars for War, Grow and Aux, and txtInfo_2 heads the skills below. The four skill
 * icons are wrapped in groupSkill, through which they can be handled as one.
 */
export const MailHeroInfoWnd = component(
  'jaeh2q',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    adLoader: loader,
    heroIcon: ComHeroIcon,
    skillIcon1: ComHeroSkillIcon,
    skillIcon2: ComHeroSkillIcon,
    skillIcon3: ComHeroSkillIcon,
    skillIcon4: ComHeroSkillIcon,
    groupSkill: group,
    barWar: CommGreenBar,
    barGrow: CommGreenBar,
    barAux: CommGreenBar,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
    txtInfo_5: text,
    txtWar: text,
    txtGrow: text,
    txtAux: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask(), gap: 14 },
      stack({ h: 186 }, m.adLoader({ ...FILL, fill: 'width' })),
      row(
        { gap: 18 },
        m.heroIcon,
        column(
          { grow: true, gap: 8, justify: 'center' },
          m.txtInfo_1({ style: 'heading' }),
          attribute(m.txtInfo_3, m.barWar, m.txtWar),
          attribute(m.txtInfo_4, m.barGrow, m.txtGrow),
          attribute(m.txtInfo_5, m.barAux, m.txtAux),
        ),
      ),
      m.txtInfo_2({ style: 'heading' }),
      m.groupSkill(
        row(
          { gap: 46, h: 174, justify: 'center' },
          ...[m.skillIcon1, m.skillIcon2, m.skillIcon3, m.skillIcon4].map((icon) => icon({ align: 'start' })),
        ),
      ),
    ),
);
