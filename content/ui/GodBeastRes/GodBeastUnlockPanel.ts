// Hatches a divine beast, or finishes it at once.
import { ButtonBig, CMTitleLabel, ComCostIcon, CommonWindow, EMoneyButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  group,
  list,
  mask,
  pages,
  picture,
  richText,
  row,
  spare,
  stack,
  text,
} from '../form';
import { AttribLine, ExpProgressBar, GodBeastSkillIcon } from './shared';

/**
 * Lays out a dialog with a title, a skill beside its attributes, a box in the middle and a line
 * for one button, all led by ViewType. On 'hatching' the box holds the time bar and the button is
 * btnFast; on the other three pages it holds the two unlock texts and the button is btnUnlock. The
 * cost line belongs to 'short' alone.
 */
export const GodBeastUnlockPanel = component(
  'kd9qq',
  {
    desStr_2: spare(text),
    ViewType: pages('short', 'ready', 'hatching', 'free'),
    bgMask: mask,
    comPanel: CommonWindow,
    titleCell: CMTitleLabel,
    lstAttrib: list(AttribLine),
    skillIcon: GodBeastSkillIcon,
    costIcon: ComCostIcon,
    timeBar: ExpProgressBar,
    groupAttrib: group,
    groupFree: group,
    groupFast: group,
    groupTime: group,
    txtUnlockDesc1: richText,
    txtUnlockDesc2: richText,
    txtCost: text,
    desStr_0: text,
    desStr_1: text,
    desStr_3: text,
    desStr_4: text,
    desStr_5: text,
    btnFast: EMoneyButton,
    btnUnlock: ButtonBig,
  },
  (m) => {
    // Each page except 'hatching'. The box and the button line both put two things on one spot and
    // choose between them by this set and 'hatching', so the two must not overlap and must
    // together name all pages.
    const waits = m.ViewType('short', 'ready', 'free');
    // Heads the box in both of its states, through desStr_1 and desStr_4, so the headline looks
    // the same when the page changes.
    const label = { style: 'heading', size: 24, at: 'center' } as const;
    const need = { at: 'center', lines: 2, middle: true } as const;
    // Only the box in the middle grows: it takes what the fixed rows of 172, 40 and 80 and the
    // texts leave of the height.
    return dialog(
      { h: 840, frame: m.comPanel, behind: m.bgMask },
      m.titleCell({ align: 'center' }),
      m.desStr_0({ style: 'small', at: 'center' }),
      m.groupAttrib(
        row(
          { h: 172, gap: 14 },
          m.skillIcon,
          m.lstAttrib({ grow: true, w: 380, h: 168, gap: 8, selection: 'none' }),
        ),
      ),
      stack(
        { grow: true },
        picture('CommonRes/row')(FILL),
        m.groupFree(
          column(
            { ...FILL, left: 20, right: 20, top: 16, bottom: 16, gap: 10, show: waits },
            m.desStr_1(label),
            m.txtUnlockDesc1(need),
            m.txtUnlockDesc2(need),
          ),
        ),
        m.groupTime(
          column(
            { left: 20, right: 20, gap: 14, show: m.ViewType('hatching') },
            m.desStr_4(label),
            m.timeBar({ align: 'center' }),
            m.desStr_5({ style: 'small', at: 'center' }),
          ),
        ),
      ),
      m.groupFast(
        row(
          { h: 40, gap: 8, justify: 'center', show: m.ViewType('short') },
          m.desStr_3({ style: 'heading', size: 22, at: 'right', w: 360 }),
          m.costIcon({ w: 34, h: 34, start: { Type: 2 } }),
          m.txtCost({ style: 'heading', w: 140 }),
        ),
      ),
      stack({ h: 80 }, m.btnUnlock({ show: waits }), m.btnFast({ show: m.ViewType('hatching') })),
    );
  },
);
