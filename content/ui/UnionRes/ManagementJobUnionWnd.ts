// ManagementJobUnionWnd.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, mask, text } from '../form';
import { JobNameUnionCell } from './shared';

export const ManagementJobUnionWnd = component('9qe113', {
  bgMask: mask,
  comWindow: CommonWindow,
  headIR: ComPlayerHeadIcon,
  chatBtn: ButtonSmall,
  zuChuBtn: ButtonSmall,
  changeJobBtn: ButtonSmall,
  jobIR: JobNameUnionCell,
  playerNameStr: text,
});
