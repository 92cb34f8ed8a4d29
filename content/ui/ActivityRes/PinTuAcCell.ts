// PinTuAcCell and the parts that only it uses.
import { ComItemIcon, ComRedDot, RuleButton } from '../CommonRes';
import { button, component, list, loader, movie, pages, text } from '../form';

export const BoxGetState = button('tj1ee6', { getState: pages(3), loadIcon: loader });

export const BtnTuKuai = button('xorj3s', {
  getState: pages(3),
  loadIcon: loader,
  redDot: ComRedDot,
  titleStr: text,
  fanzhuan: movie,
});

export const TuKuaiCell = component('nmv6fu', { getState: pages(4), tukuaiIR: BtnTuKuai });

export const BtnGetState = button('uayns7', { getState: pages(3), redDot: ComRedDot });

export const PinTuAcCell = component('iostf1', {
  loadBg: loader,
  boxGetStateBtn: BoxGetState,
  list: list(ComItemIcon),
  ruleBtn: RuleButton,
  timeStr_0: text,
  desStr: text,
  timeStr_1: text,
  tuKuaiBtn_0: TuKuaiCell,
  tuKuaiBtn_1: TuKuaiCell,
  tuKuaiBtn_2: TuKuaiCell,
  tuKuaiBtn_3: TuKuaiCell,
  tuKuaiBtn_4: TuKuaiCell,
  tuKuaiBtn_5: TuKuaiCell,
  tuKuaiBtn_6: TuKuaiCell,
  tuKuaiBtn_7: TuKuaiCell,
  tuKuaiBtn_8: TuKuaiCell,
  tuKuaiBtn_9: TuKuaiCell,
  tuKuaiBtn_10: TuKuaiCell,
  tuKuaiBtn_11: TuKuaiCell,
  tuKuaiBtn_12: TuKuaiCell,
  tuKuaiBtn_13: TuKuaiCell,
  tuKuaiBtn_14: TuKuaiCell,
  tuKuaiBtn_15: TuKuaiCell,
  awardBtn_0: BtnGetState,
  awardBtn_1: BtnGetState,
  awardBtn_2: BtnGetState,
  awardBtn_3: BtnGetState,
  awardBtn_4: BtnGetState,
  awardBtn_5: BtnGetState,
  awardBtn_6: BtnGetState,
  awardBtn_7: BtnGetState,
});
