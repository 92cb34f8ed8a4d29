// CSScuffleRankAwardPanel.
import { ButtonBig, CommonWindow, ComRankAwardCell, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';

export const CSScuffleRankAwardPanel = component('c3re1', {
  PageIndex: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  btnOK: ButtonBig,
  btnPage1: TabButton,
  btnPage2: TabButton,
  groupPage: group,
  lstRankAward: list(ComRankAwardCell),
  desStr_0: text,
});
