// FightHallRecordPanel: who has helped to defend the city.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, dialog, list, mask, strip, text } from '../form';

export const FightHallRecordCell = component(
  'tep35n',
  { playerIcon: ComPlayerHeadIcon, txtName: text, txtAmount: text, txtTime: text },
  (m) =>
    strip(
      {
        w: 600,
        picture: m.playerIcon({ w: 88, h: 88 }),
        title: m.txtName,
        end: m.txtTime({ style: 'small', w: 170, at: 'right' }),
      },
      m.txtAmount({ style: 'small' }),
    ),
);

export const FightHallRecordPanel = component(
  '7lb35m',
  { bgMask: mask, comPanel: CommonWindow, lstRecord: list(FightHallRecordCell) },
  (m) => dialog({ h: 860, frame: m.comPanel, behind: m.bgMask }, m.lstRecord({ grow: true })),
);
