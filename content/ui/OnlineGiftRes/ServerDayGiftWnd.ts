// ServerDayGiftWnd.
import { CloseButton, ComItemIcon, RuleButton } from '../CommonRes';
import { component, loader, mask } from '../form';

export const ServerDayGiftWnd = component('lou97', {
  bgMask: mask,
  imgBg: loader,
  btnClose: CloseButton,
  gift_1: ComItemIcon,
  gift_2: ComItemIcon,
  gift_3: ComItemIcon,
  gift_4: ComItemIcon,
  gift_5: ComItemIcon,
  gift_6: ComItemIcon,
  gift_7: ComItemIcon,
  btnRule: RuleButton,
});
