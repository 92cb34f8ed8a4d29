// ChallengeCheckPointWnd.
import { ButtonSmall, ComAwardIcon, ComHeroIcon, ComKeZhiCell, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const ChallengeCheckPointWnd = component('u158z', {
  bgMask: mask,
  comWindow: CommonWindow,
  checkAttrBtn: ButtonSmall,
  challengeBtn: ButtonSmall,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  contentStr: text,
  heroList: list(ComHeroIcon),
  awardList: list(ComAwardIcon),
  keZhiCell_0: ComKeZhiCell,
  desStr_3: text,
  keZhiCell_1: ComKeZhiCell,
});
