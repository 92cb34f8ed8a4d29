// DivinationMainCell and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  ComCostIcon,
  CommGreenBar,
  RuleButton,
} from '../CommonRes';
import { button, component, loader, movie, pages, place, text } from '../form';

export const DivinationCardCell = button('r2d85z', {
  bgState: pages(3),
  loadIcon: loader,
  loadIcon_2: loader,
  playTween: movie,
});

export const DivinationGroupCard = component('cj0o9o', {
  cardCell_0: DivinationCardCell,
  cardCell_1: DivinationCardCell,
  cardCell_2: DivinationCardCell,
  cardCell_3: DivinationCardCell,
  cardCell_4: DivinationCardCell,
  cardCell_5: DivinationCardCell,
  cardCell_6: DivinationCardCell,
  cardCell_7: DivinationCardCell,
  cardCell_8: DivinationCardCell,
  cardCell_9: DivinationCardCell,
  cardCell_10: DivinationCardCell,
  cardCell_11: DivinationCardCell,
  playTween: movie,
});

export const DivinationBoxCell = button('neopqg', { getState: pages(3), loadBox: loader, desStr: text });

export const DivinationMainCell = component('ruposa', {
  showFinger: pages(2),
  loadBg_2: loader,
  loadBg: loader,
  loadDes: loader,
  loadDes_2: loader,
  titleCell: CMTitleLabel,
  ruleBtn: RuleButton,
  awardCell: ComAwardIcon,
  rankBtn: ButtonSmall,
  getBtn: ButtonBig,
  progressBar: CommGreenBar,
  costCell: ComCostIcon,
  chooseCardCell: DivinationCardCell,
  loadIcon: loader,
  desStr_3: text,
  timeStr_0: text,
  timeStr_1: text,
  desStr_2: text,
  costName: text,
  hasValue: text,
  cardName: text,
  cardGroupCell: DivinationGroupCard,
  loaArmature: place,
  boxCell_3: DivinationBoxCell,
  boxCell_2: DivinationBoxCell,
  boxCell_1: DivinationBoxCell,
  boxCell_0: DivinationBoxCell,
});
