// SNAwardViewPanel and the parts that only it uses.
import { ButtonBig, ComAwardIcon, CommonWindow, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';

export const SNPlayerTaskCell = component('mt74ia', {
  IsSuccess: pages(2),
  awrdIcon: ComAwardIcon,
  txtPlayerScore: text,
  txtGangScore: text,
  txtTitle: text,
});

export const SNRankAwardCell = component('mt74ic', {
  RankType: pages(2),
  awardIcon: ComAwardIcon,
  txtItemName: text,
  txtRank: text,
});

export const SNAwardViewPanel = component('o16qhh', {
  ActState: pages(2),
  PageType: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  btnOK: ButtonBig,
  desStr_0: text,
  btnPage3: TabButton,
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupPage: group,
  lstPlayerTask: list(SNPlayerTaskCell),
  lstRankAward: list(SNRankAwardCell),
  txtMyScore: text,
  txtMyRank: text,
  txtGangRank: text,
  txtGangScore: text,
});
