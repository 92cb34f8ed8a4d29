// Who fought for the emperor's city.
import { ButtonBig, CommonWindow, ComPlayerHeadIcon, strip } from '../CommonRes';
import { actions, component, dialog, list, listPanel, mask, text } from '../form';

/**
 * Lists fights in a window, each on a strip with a player's head and a description. The strip of
 * 112 keeps 10 free above and below, so 92 is left for the head of 88.
 */
export const EmperorBattleRecordCell = component(
  'nthja',
  { userIcon: ComPlayerHeadIcon, txtDesc: text },
  (m) => strip(112, m.userIcon({ w: 88, h: 88 }), m.txtDesc({ style: 'heading', size: 24, grow: true })),
);

/**
 * An empty list has a text of its own, named by its key.
 */
export const EmperorBattleRecordWnd = component(
  'nthj7',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    closeBtn: ButtonBig,
    lstRecord: list(EmperorBattleRecordCell),
  },
  (m) =>
    dialog(
      { h: 900, w: 740, frame: m.comPanel, behind: m.bgMask },
      listPanel(m.lstRecord, { empty: '@court.noFights', left: 4, right: 4 }),
      actions(m.closeBtn),
    ),
);
