// Asks and tells during an update.
import { component, dialog, mask, pages, row, stack, text } from '../form';
import { VersionButton, VersionPanel } from './shared';

/**
 * Shows a message of up to four lines above its answers. Model picks them: 'one' shows sureBtn
 * alone, 'two' shows btnCancel and btnYes side by side. Both sets share the same 80 high space, so
 * the panel keeps its size.
 */
export const CheckVersionTipPanel = component(
  'r1jpyy',
  {
    Model: pages('one', 'two'),
    bgMask: mask,
    commonPanel: VersionPanel,
    label: text,
    btnYes: VersionButton,
    sureBtn: VersionButton,
    btnCancel: VersionButton,
  },
  (m) =>
    dialog(
      { h: 440, frame: m.commonPanel, behind: m.bgMask },
      m.label({ size: 26, lines: 4, at: 'center', middle: true, grow: true }),
      stack(
        { h: 80 },
        m.sureBtn({ show: m.Model('one') }),
        row({ left: 0, right: 0, gap: 40, justify: 'center', show: m.Model('two') }, m.btnCancel(), m.btnYes),
      ),
    ),
);
