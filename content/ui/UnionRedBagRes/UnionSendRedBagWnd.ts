// Sends a red packet of the bag, with a wish.
import { ButtonBig, CloseButton } from '../CommonRes';
import {
  actions,
  component,
  FILL,
  field,
  GAP,
  input,
  loader,
  mask,
  pages,
  row,
  spare,
  stack,
  text,
} from '../form';
import { redPaper } from './envelope';

/**
 * Shows what a packet is worth and takes a short wish before it is sent. In the wish's stack the
 * order counts: the field's ground, then the prompt, then the input on top. Prompt and input have
 * the same insets of 20, so typed words begin where the prompt did. The prompt can't be touched
 * and shows only while ShowPrompt is yes, so that page must go to no once there is text. The input
 * takes at most 10 characters.
 */
export const UnionSendRedBagWnd = component(
  'v9zie',
  {
    loadBg: spare(loader),
    ShowPrompt: pages('no', 'yes'),
    bgMask: mask,
    loadIcon: loader,
    closeBtn: CloseButton,
    sendBtn: ButtonBig,
    desStr_3: text,
    desStr_4: text,
    sendPrompt: text,
    sendDesStr: input,
    desStr: text,
    desStr_2: text,
    getValueStr: text,
  },
  (m) =>
    redPaper(
      { w: 620, h: 640, behind: m.bgMask, close: m.closeBtn },
      m.loadIcon({ w: 130, h: 130, align: 'center' }),
      row(
        { h: 60, gap: GAP.near, justify: 'center' },
        m.desStr({ style: 'light', size: 24, at: 'right', w: 150 }),
        m.getValueStr({ style: 'title', size: 44, at: 'center', w: 150 }),
        m.desStr_4({ style: 'number', w: 120 }),
      ),
      m.desStr_2({ style: 'light', size: 24, at: 'center' }),
      m.desStr_3({ style: 'light', size: 24 }),
      stack(
        { h: 60 },
        field({ ...FILL }),
        m.sendPrompt({
          style: 'small',
          ...FILL,
          left: 20,
          right: 20,
          show: m.ShowPrompt('yes'),
          untouchable: true,
        }),
        m.sendDesStr({ ...FILL, left: 20, right: 20, maxChars: 10 }),
      ),
      actions(m.sendBtn({ purpose: 'main' })),
    ),
);
