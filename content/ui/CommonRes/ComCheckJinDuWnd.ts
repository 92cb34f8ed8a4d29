// ComCheckJinDuWnd.
import { component, list, text } from '../form';
import { CommGreenBar } from './bars';
import { ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';
import { CMTitleLabel } from './labels';

export const ComCheckJinDuWnd = component('q6mpi7', {
  comWindow: CommonWindow,
  desStr: text,
  jumpBtn: ButtonSmall,
  list: list(ComItemIcon),
  progressBar: CommGreenBar,
  titleLabelIR: CMTitleLabel,
});
