// CSScuffleScoreInfoPanel and the parts that only it uses.
import { CommonWindow, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';

export const ScuffleScoreLine = component('c3reb', { IsDouble: pages(2), txtValue: text, txtName: text });

export const CSScuffleScoreInfoPanel = component('c3rec', {
  PageIndex: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  btnPage3: TabButton,
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupPage: group,
  lstScore: list(ScuffleScoreLine),
  txtTitle1: text,
  txtTitle2: text,
});
