// The prize that the round's card brings: the player chooses it.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  FILL,
  list,
  listPanel,
  loader,
  pages,
  picture,
  SCENE,
  stack,
  text,
} from '../form';

/**
 * Puts the chosen prize at the top of a dialog, the prizes to choose from in a list below it and
 * the button at the end. isChoose switches the slot: on no, an empty quality frame shows, and on
 * yes the award cell. Both share one box of 108 by 108, so nothing moves when the page changes.
 */
export const DivinationChooseAwardWnd = component(
  'v3o1y8',
  {
    isChoose: pages('no', 'yes'),
    comWindow: CommonWindow,
    loadBg: loader,
    awardCell: ComItemIcon,
    desStr: text,
    list: list(ComItemIcon),
    btn: ButtonBig,
  },
  (m) =>
    dialog(
      { h: 900, frame: m.comWindow },
      stack(
        { h: 190 },
        m.loadBg({ ...FILL, ...SCENE }),
        column(
          { left: 24, top: 0, bottom: 0, w: 300, justify: 'center' },
          m.desStr({ style: 'light', size: 24, lines: 4 }),
        ),
        stack(
          { w: 108, h: 108, right: 96, top: 22 },
          picture('CommonRes/quality0')({ ...FILL, show: m.isChoose('no') }),
          m.awardCell({ show: m.isChoose('yes') }),
        ),
      ),
      listPanel(m.list, { layout: 'flow', gap: 28, rowGap: 44, selection: 'none' }),
      actions(m.btn({ purpose: 'main' })),
    ),
);
