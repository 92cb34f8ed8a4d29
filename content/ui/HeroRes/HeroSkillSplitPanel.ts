// Splits some books of a skill.
import { ButtonBig, ComItemIcon, CommonWindow, GroupSlider } from '../CommonRes';
import { component, dialog, mask, picture, row, text } from '../form';
import { HeroSkillListCell } from './shared';

/**
 * The row reads from the skill through the arrow to the item. Both icons start at the top of the
 * row, so they line up even if their heights differ, while the 56 high arrow is centred with 60
 * above and below. The slider stands under them.
 */
export const HeroSkillSplitPanel = component(
  '8zl72u',
  {
    bgMask: mask,
    commonPanel: CommonWindow,
    btnOK: ButtonBig,
    btnCancel: ButtonBig,
    comBar: GroupSlider,
    itemIcon: ComItemIcon,
    skillIcon: HeroSkillListCell,
    desStr: text,
  },
  (m) =>
    dialog(
      { frame: m.commonPanel, behind: m.bgMask },
      m.desStr({ style: 'heading', size: 26, at: 'center' }),
      row(
        { h: 176, gap: 50, justify: 'center' },
        m.skillIcon({ align: 'start' }),
        picture('CommonRes/arrow')({ w: 56, h: 56, align: 'center' }),
        m.itemIcon({ align: 'start' }),
      ),
      m.comBar({ align: 'center' }),
      row({ h: 80, gap: 30, justify: 'center' }, m.btnCancel(), m.btnOK),
    ),
);
