// ShareTipPanel.
import { component, mask, text } from '../form';
import { ButtonBig, ButtonSmall } from './buttons';
import { CommonWindow } from './frames';

export const ShareTipPanel = component('hm81aq', {
  bgMask: mask,
  btnCancel: ButtonBig,
  commonPanel: CommonWindow,
  label: text,
  shareBtn: ButtonSmall,
});
