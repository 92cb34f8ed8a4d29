// Rewards for something that the player may do now.
import { component, dialog, list, pages, row, text } from '../form';
import { ButtonBig } from './buttons';
import { awardShelf } from './ComCheckAwardWnd';
import { CommonWindow } from './frames';
import { ComAwardIcon } from './itemIcons';

/**
 * The button btn is there on both pages of btnType, and 'two' adds getBtn beside it. The shelf is
 * the one from ComCheckAwardWnd, so a change to its grid shows in both windows.
 */
export const ComCheckAwardWnd_2 = component(
  'zl0ee6',
  {
    btnType: pages('one', 'two'),
    btn: ButtonBig,
    comWindow: CommonWindow,
    desStr: text,
    getBtn: ButtonBig,
    list: list(ComAwardIcon),
  },

  (m) =>
    dialog(
      { h: 720, frame: m.comWindow },
      m.desStr({ at: 'center', lines: 2, middle: true }),
      awardShelf(m.list),
      row({ gap: 40, justify: 'center' }, m.btn({ purpose: 'yes' }), m.getBtn({ show: m.btnType('two') })),
    ),
);
