// PinTuAcCell and the parts that only it uses.
import { ComItemIcon, ComRedDot, RuleButton } from '../CommonRes';
import { button, component, FILL, list, loader, movie, pages, picture, stack, text } from '../form';

const BOX = { left: 6, top: 6, w: 72, h: 72 } as const;

export const BoxGetState = button('tj1ee6', { getState: pages(3), loadIcon: loader });

export const BtnTuKuai = button('xorj3s', {
  getState: pages(3),
  loadIcon: loader,
  redDot: ComRedDot,
  titleStr: text,
  fanzhuan: movie,
});

export const TuKuaiCell = component('nmv6fu', { getState: pages(4), tukuaiIR: BtnTuKuai });

/** The box of a line. */
export const BtnGetState = button(
  'uayns7',
  { getState: pages('locked', 'ready', 'claimed'), redDot: ComRedDot },
  (m) =>
    stack(
      { w: 84, h: 84 },
      picture('CommonRes/glow')({ ...FILL, show: m.getState('ready') }),
      picture('ActivityRes/boxLocked')({ ...BOX, show: m.getState('locked') }),
      picture('ActivityRes/boxReady')({ ...BOX, show: m.getState('ready') }),
      picture('ActivityRes/boxOpen')({ ...BOX, show: m.getState('claimed') }),
      m.redDot({ right: 0, top: 0, show: m.getState('ready') }),
    ),
);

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
