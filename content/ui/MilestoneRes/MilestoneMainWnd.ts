// MilestoneMainWnd and the parts that only it uses.
import { ButtonSmall, CloseButton, ComAwardIcon, CommGreenBar, ComRedDot, TitleLabel_2 } from '../CommonRes';
import { area, button, component, list, loader, mask, movie, pages, place, text } from '../form';

export const MilestoneLockBtn = button('gmp2o', { loadIcon: loader, loadTitle: loader, loadLv: loader });

export const MilestoneNextBtn = button('bz88t', { ShowRedDot: pages(2), redDot: ComRedDot });

export const MilestoneMainCell = component('9rwk5', {
  isLock: pages(2),
  jinDuState: pages(2),
  taskType: pages(2),
  getState: pages(4),
  getState_2: pages(2),
  loadTitle: loader,
  loadBg: loader,
  addAttrIcon: loader,
  awardList: list(ComAwardIcon),
  awardList_2: list(ComAwardIcon),
  loadGetIcon: loader,
  animotionGroup: place,
  clickGetGroup: area,
  redDot: ComRedDot,
  animotionGroup_2: place,
  clickGetGroup_2: area,
  redDot_2: ComRedDot,
  progressbar: CommGreenBar,
  progressbar_2: CommGreenBar,
  lockBtn: MilestoneLockBtn,
  leftBtn: MilestoneNextBtn,
  rightBtn: MilestoneNextBtn,
  checkAwardBtn: ButtonSmall,
  closeBtn: CloseButton,
  titleCell: TitleLabel_2,
  titleCell_2: TitleLabel_2,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  checkRank: ButtonSmall,
  titleStr: text,
  jinDuStr: text,
});

export const MilestoneMainWnd = component('9rwk0', {
  sprMask: mask,
  milestoneMainCell: MilestoneMainCell,
  playMove: movie,
});
