// CommonResourceWnd.
import { component, list, loader, pages, text } from '../form';
import { RuleButton, TabButton } from './buttons';
import { CommonFullScreenWnd } from './frames';
import { CommResourceLine } from './rows';

export const CommonResourceWnd = component('h54s5q', {
  PageIndex: pages(4),
  btnInfo: RuleButton,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  comPanel: CommonFullScreenWnd,
  imgLoader: loader,
  lstItem: list(CommResourceLine),
  txtNormal: text,
  txtSafe: text,
  txtTotal: text,
});
