// CommonResourceInfoPanel.
import { component, mask, text } from '../form';
import { CommonWindow } from './frames';

export const CommonResourceInfoPanel = component('e0927w', {
  bgMask: mask,
  comWindow: CommonWindow,
  txtDesc: text,
});
