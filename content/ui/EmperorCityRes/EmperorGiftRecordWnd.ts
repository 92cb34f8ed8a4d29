// Whom the emperor has given something.
import { ButtonBig, CommonWindow, EmperorGiftRecordCell } from '../CommonRes';
import { actions, component, dialog, list, listPanel } from '../form';

/**
 * Shows record cells in a list inside a 740 by 900 dialog, with a text for an empty list and one
 * closing button beneath it.
 */
export const EmperorGiftRecordWnd = component(
  'wip090',
  { btnClose: ButtonBig, comPanel: CommonWindow, lstRecord: list(EmperorGiftRecordCell) },
  (m) =>
    dialog(
      { h: 900, w: 740, frame: m.comPanel },
      listPanel(m.lstRecord, { empty: '@court.noGifts', left: 4, right: 4 }),
      actions(m.btnClose),
    ),
);
