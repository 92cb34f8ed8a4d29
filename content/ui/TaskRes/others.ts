// Parts of TaskRes that no window names.
import { button, pages, picture, stack, text } from '../form';

/** A box over the bar of the day's tasks. */
export const TaskDailyBox = button(
  'mppsp3',
  { boxType: pages(5), StateControl: pages('locked', 'ready', 'claimed'), txtNum: text },
  (m) =>
    stack(
      { w: 84, h: 96 },
      picture('CommonRes/glow')({ left: 0, right: 0, top: 0, h: 84, show: m.StateControl('ready') }),
      picture('TaskRes/boxLocked')({ left: 6, top: 4, w: 72, h: 72, show: m.StateControl('locked') }),
      picture('TaskRes/boxReady')({ left: 6, top: 4, w: 72, h: 72, show: m.StateControl('ready') }),
      picture('TaskRes/boxOpen')({ left: 6, top: 4, w: 72, h: 72, show: m.StateControl('claimed') }),
      m.txtNum({ style: 'light', size: 24, at: 'center', left: 0, right: 0, bottom: 0, h: 30 }),
    ),
);
