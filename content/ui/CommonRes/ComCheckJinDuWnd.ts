// A goal: how far the player is, what it brings, and the way to it.
import { component, dialog, list, text } from '../form';
import { CommGreenBar } from './bars';
import { ButtonSmall } from './buttons';
import { awardShelf } from './ComCheckAwardWnd';
import { CommonWindow } from './frames';
import { ComAwardIcon } from './itemIcons';
import { CMTitleLabel } from './labels';

/**
 * Only the shelf grows, so it takes up the height that the title, the text, the bar and the button
 * leave of the 760. The title label is given bgType 1 as its start value, so the window needs no
 * code to choose it.
 */
export const ComCheckJinDuWnd = component(
  'q6mpi7',
  {
    comWindow: CommonWindow,
    desStr: text,
    jumpBtn: ButtonSmall,
    list: list(ComAwardIcon),
    progressBar: CommGreenBar,
    titleLabelIR: CMTitleLabel,
  },

  (m) =>
    dialog(
      { h: 760, frame: m.comWindow, gap: 16 },
      m.titleLabelIR({ align: 'center', start: { bgType: 1 } }),
      m.desStr({ at: 'center', lines: 2, middle: true }),
      m.progressBar({ align: 'center', w: 480 }),
      awardShelf(m.list),
      m.jumpBtn({ align: 'center', w: 220, h: 76, purpose: 'main' }),
    ),
);
