// What stands between the messages.
import { component, FILL, picture, stack, text } from '../form';
import { WIDTH } from './shared';

/** When the next ones were written. */
export const TimeChatCell = component('jbr11a', { timeStr: text }, ({ timeStr }) =>
  stack(
    { w: WIDTH, h: 40 },
    picture('CommonRes/shade')({ w: 190, h: 32 }),
    timeStr({ style: 'light', size: 22, at: 'center', ...FILL }),
  ),
);

/** News of the war; a tap leads there. */
export const SystemNoticeCell = component('n3pd1k', { txtNotice: text }, ({ txtNotice }) =>
  stack(
    { w: WIDTH, h: 76 },
    picture('CommonRes/ribbonBlue')(FILL),
    txtNotice({
      style: 'light',
      lines: 2,
      at: 'center',
      middle: true,
      markup: true,
      ...FILL,
      left: 60,
      right: 60,
    }),
  ),
);
