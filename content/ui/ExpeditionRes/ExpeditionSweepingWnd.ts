// A sweep brings at once what the camp would find in hours: the day's first is free.
import { BtnShare, ButtonBig, CommonWindow, EMoneyButton } from '../CommonRes';
import { actions, component, dialog, FILL, loader, mask, pages, stack, text } from '../form';

/**
 * Two switches work apart from each other. costType decides which of two buttons fills one slot of
 * 240 by 80, so going from free to paid does not shift the row; isShare adds the share button
 * beside it. The slot needs its fixed size because both buttons take theirs from it through FILL.
 */
export const ExpeditionSweepingWnd = component(
  'u15814',
  {
    costType: pages('free', 'paid'),
    isShare: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    costBtn: EMoneyButton,
    freeBtn: ButtonBig,
    loadBg: loader,
    desStr_2: text,
    timeDesStr: text,
    hasNumStr: text,
    shareBtn: BtnShare,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.loadBg({ w: 602, h: 230 }),
      m.desStr_2({ at: 'center', lines: 2, middle: true }),
      m.hasNumStr({ style: 'heading', at: 'center' }),
      m.timeDesStr({ style: 'small', at: 'center' }),
      actions(
        stack(
          { w: 240, h: 80 },
          m.freeBtn({ ...FILL, purpose: 'claim', show: m.costType('free') }),
          m.costBtn({ ...FILL, show: m.costType('paid') }),
        ),
        m.shareBtn({ show: m.isShare('yes') }),
      ),
    ),
);
