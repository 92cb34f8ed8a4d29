// What everybody may know of an alliance, and the way to join it.
import { ButtonSmall, CommonWindow, ComUnionIcon } from '../CommonRes';
import { actions, column, component, dialog, FILL, GAP, mask, picture, row, stack, text } from '../form';

/**
 * Binds the parts of the window to their names and lays them out from top to bottom: the icon
 * beside a column of five texts, a heading, the notice, then the two buttons. The layout gives the
 * text parts styles but no content, so their values have to be set from outside. The notice lies
 * over a stretched background inside a box 136 high; its insets of 12 above and below leave 112
 * for three lines.
 */
export const CheckUnionBaseInfoWnd = component(
  'teggg',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    iconIR: ComUnionIcon,
    daiHaoStr: text,
    unionNameStr: text,
    playerNameStr: text,
    powerStr: text,
    memberNumStr: text,
    desStr: text,
    noticStr: text,
    memberBtn: ButtonSmall,
    applyBtn: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      row(
        { h: 190, gap: GAP.far },
        m.iconIR({ w: 150, h: 150 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.unionNameStr({ style: 'heading', size: 30 }),
          m.daiHaoStr({ style: 'small' }),
          m.playerNameStr,
          m.powerStr,
          m.memberNumStr,
        ),
      ),
      m.desStr({ style: 'heading' }),
      stack(
        { h: 136 },
        picture('CommonRes/well')(FILL),
        m.noticStr({ ...FILL, left: 18, right: 18, top: 12, bottom: 12, lines: 3 }),
      ),
      actions(m.memberBtn({ title: '@50119' }), m.applyBtn({ title: '@50114', purpose: 'main' })),
    ),
);
