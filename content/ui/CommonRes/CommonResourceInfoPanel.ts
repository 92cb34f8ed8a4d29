// What a resource is for.
import { component, dialog, mask, text } from '../form';
import { CommonWindow } from './frames';

/**
 * Shows one text in a window 460 high; the text reads markup and grows into the free height.
 */
export const CommonResourceInfoPanel = component(
  'e0927w',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    txtDesc: text,
  },

  (m) =>
    dialog(
      { h: 460, frame: m.comWindow, behind: m.bgMask },
      m.txtDesc({ lines: 8, grow: true, markup: true }),
    ),
);
