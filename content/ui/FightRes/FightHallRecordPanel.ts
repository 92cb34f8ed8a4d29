// FightHallRecordPanel: who has helped to defend the city.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, dialog, emptyText, group, list, listPanel, mask, pages, strip, text } from '../form';

/**
 * Everything sits inside grpInfo, so the row can be handled as one. Of the 600, the portrait takes
 * 88 and the time 170, which leaves at most 342 for name and amount.
 */
export const FightHallRecordCell = component(
  'tep35n',
  { playerIcon: ComPlayerHeadIcon, txtName: text, txtAmount: text, txtTime: text, grpInfo: group },
  (m) =>
    m.grpInfo(
      strip(
        {
          w: 600,
          picture: m.playerIcon({ w: 88, h: 88 }),
          title: m.txtName,
          end: m.txtTime({ style: 'small', w: 170, at: 'right' }),
        },
        m.txtAmount({ style: 'small' }),
      ),
    ),
);

/**
 * The text for an empty list follows IsNone, not the number of rows, so whoever fills lstRecord
 * has to set that page too.
 */
export const FightHallRecordPanel = component(
  '7lb35m',
  {
    IsNone: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    lstRecord: list(FightHallRecordCell),
    txtNone: text,
  },
  (m) =>
    dialog(
      { h: 860, frame: m.comPanel, behind: m.bgMask },
      listPanel(m.lstRecord, {}, emptyText(m.txtNone, m.IsNone('yes'))),
    ),
);
