// Who guards a captive, for both sides.
import { ButtonBig, ButtonSmall, CommonWindow } from '../CommonRes';
import { component, dialog, mask, pages, row, stack } from '../form';
import { MarchArmyInfo } from './shared';

/**
 * Puts the guarding army above one strip of buttons that changes with ActModel. Both rows lie in
 * the same stack, 80 high: the captor sees btnReturn and btnChange, the captive btnCancel and
 * btnBattle. On 'other' neither row shows, yet the strip keeps its height, so the window doesn't
 * jump between pages.
 */
export const CaptureArmyInfoPanel = component(
  'snbwob',
  {
    ActModel: pages('captor', 'captive', 'other'),
    bgMask: mask,
    comPanel: CommonWindow,
    armyInfo: MarchArmyInfo,
    btnBattle: ButtonBig,
    btnCancel: ButtonBig,
    btnChange: ButtonSmall,
    btnReturn: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask(), gap: 20 },
      m.armyInfo(),
      stack(
        { h: 80 },
        row(
          { gap: 24, justify: 'center', left: 0, right: 0, h: 80, show: m.ActModel('captor') },
          m.btnReturn({ w: 200, h: 70, purpose: 'danger' }),
          m.btnChange({ w: 200, h: 70 }),
        ),
        row(
          { gap: 24, justify: 'center', left: 0, right: 0, h: 80, show: m.ActModel('captive') },
          m.btnCancel(),
          m.btnBattle,
        ),
      ),
    ),
);
