// OneKeyAppointWnd.
import { CloseButton, ComAttrCell_4, CommonWindow } from '../CommonRes';
import { component, list, mask } from '../form';

export const OneKeyAppointWnd = component('x8o8j', {
  bgMask: mask,
  comPanel: CommonWindow,
  closeBtn: CloseButton,
  list: list(ComAttrCell_4),
});
