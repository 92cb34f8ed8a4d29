// EmperorDonateRandWnd.
import { ComAwardIcon, CommonTabWindow, ComRankCell, ComRankCell_2, TabButton } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const EmperorDonateRandWnd = component('cyqn61', {
  PageIndex: pages(2),
  btnPage1: TabButton,
  btnPage2: TabButton,
  comPanel: CommonTabWindow,
  desStr: text,
  lstAwards: list(ComAwardIcon),
  lstRank: list(ComRankCell),
  myRankCell: ComRankCell_2,
});
