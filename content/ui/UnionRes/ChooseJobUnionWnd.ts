// ChooseJobUnionWnd.
import { ButtonSmall, CheckButton, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, mask, pages, text } from '../form';
import { JobNameUnionCell } from './shared';

export const ChooseJobUnionWnd = component('9qe116', {
  Page: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  changeJobBtn: ButtonSmall,
  headIR: ComPlayerHeadIcon,
  playerNameStr: text,
  curJobStr: JobNameUnionCell,
  checkBtn_1: CheckButton,
  checkBtn_2: CheckButton,
  checkBtn_3: CheckButton,
  checkBtn_4: CheckButton,
  jobIconType_1: JobNameUnionCell,
  jobIconType_2: JobNameUnionCell,
  jobIconType_3: JobNameUnionCell,
  jobIconType_4: JobNameUnionCell,
});
