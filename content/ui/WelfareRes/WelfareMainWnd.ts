// WelfareMainWnd and the parts that only it uses.
import { ButtonBig, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, input, list, loader, pages, text } from '../form';

export const ActivityKeyCom = component('l6n9u', {
  ShowPrompt: pages(2),
  imgBg: loader,
  imgAD: loader,
  btnUse: ButtonBig,
  txtPrompt: text,
  txtInput: input,
});

export const WelfareMainWnd = component('n8r1g', {
  uiType: pages(2),
  comWindow: CommonFullScreenWnd,
  comActivityKey: ActivityKeyCom,
  tabList: list(TabButton),
});
