// ExperienceChapterInfoPanel and the parts that only it uses.
import { ButtonBig, ButtonSmall, ComAwardIcon, CommGreenBar, CommonWindow, ComRedDot } from '../CommonRes';
import { button, component, list, loader, mask, movie, pages, text } from '../form';

export const ChapterStepCell = button('gsnfv', {
  Model: pages(3),
  IsSelected: pages(2),
  IsCurrent: pages(2),
  IsComplete: pages(2),
  ShowRedDot: pages(2),
  redDot: ComRedDot,
  t0: movie,
});

export const ExperienceChapterInfoPanel = component('lc5h3', {
  ViewModel: pages(2),
  StepComplete: pages(2),
  ChapterComplete: pages(2),
  StepIdx: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  imgTopTitle: loader,
  btnStep1: ChapterStepCell,
  btnStep2: ChapterStepCell,
  btnStep3: ChapterStepCell,
  btnStep4: ChapterStepCell,
  barTask: CommGreenBar,
  btnJump: ButtonSmall,
  btnGetStepAward: ButtonBig,
  btnBuyChapterAward: ButtonSmall,
  lstAwardStep: list(ComAwardIcon),
  lstAwardChapter: list(ComAwardIcon),
  txtTaskTitle: text,
  txtStepTitle: text,
  txtChapterTitle: text,
  txtTitle: text,
  txtCost: text,
});
