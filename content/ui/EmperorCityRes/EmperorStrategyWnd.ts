// One decree: what it does, what it costs, and who may issue it.
import { ButtonSmall, CMTitleLabel, CommonWindow } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  drawing,
  FILL,
  GAP,
  list,
  pages,
  row,
  stack,
  text,
} from '../form';
import { EmperorSkillIcon } from './shared';

/**
 * Shows a decree's icon, name and description, then a titled list of text lines and up to two
 * buttons. showBg gives a single line a faint brown ground behind its text, so it's set entry by
 * entry and the list itself knows nothing of it.
 */
export const EmperorStrategyInfoCell = component(
  'iqjh7c',
  { showBg: pages('no', 'yes'), desStr: text },
  (m) =>
    stack(
      { w: 590, h: 60 },
      drawing({ ...FILL, fill: 0x5b3a22, fillAlpha: 0.12, radius: 6, show: m.showBg('yes') }),
      m.desStr({ lines: 2, middle: true, markup: true, ...FILL, left: 14, right: 14 }),
    ),
);

/**
 * The list's 252 is just right for four lines: 4 x 60 + 3 x 4 = 252. With another line height or
 * gap it would cut a line or leave a strip free. twoBtn appears on 'both' only.
 */
export const EmperorStrategyWnd = component(
  'n8qctp',
  {
    hideBtn: pages('none', 'one', 'both'),
    comPanel: CommonWindow,
    list: list(EmperorStrategyInfoCell),
    oneBtn: ButtonSmall,
    skillCell: EmperorSkillIcon,
    skillDes: text,
    skillName: text,
    titleCell: CMTitleLabel,
    twoBtn: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comPanel },
      row(
        { gap: GAP.near, h: 110 },
        m.skillCell,
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.skillName({ style: 'heading' }),
          m.skillDes({ style: 'small', lines: 2, middle: true, h: 58 }),
        ),
      ),
      m.titleCell({ align: 'center' }),
      m.list({ h: 252, gap: 4, selection: 'none' }),
      actions(
        m.oneBtn({ w: 220, h: 70, purpose: 'main' }),
        m.twoBtn({ w: 220, h: 70, purpose: 'yes', show: m.hideBtn('both') }),
      ),
    ),
);
