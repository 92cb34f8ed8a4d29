// Who belongs to the team: the captain sends members away, and everybody can leave.
import { ButtonBig, ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, dialog, list, listPanel, mask, pages, picture, strip, text } from '../form';

/**
 * Shows a team as a list of strips, with one button in each strip for that member and one big
 * button below the list for the window as a whole. The strip's iconState decides about the medal
 * in its upper left corner: it shows on `leader` and on `me`, and is missing on `member`. What a
 * strip's button says or does isn't tied to iconState here.
 */
export const TeamTaskManageListCell = component(
  'sqqnnm',
  {
    iconState: pages('member', 'leader', 'me'),
    btn: ButtonSmall,
    playerIcon: ComPlayerHeadIcon,
    jinDuStr: text,
    powerStr: text,
    nameStr: text,
  },
  (m) =>
    strip(
      {
        w: 572,
        h: 140,
        picture: m.playerIcon({ w: 96, h: 96 }),
        title: m.nameStr,
        end: m.btn({ w: 160 }),
        over: [
          picture('CommonRes/medal1')({ w: 40, h: 40, left: 8, top: 8, show: m.iconState('leader', 'me') }),
        ],
      },
      m.powerStr({ size: 22 }),
      m.jinDuStr({ style: 'small' }),
    ),
);

/**
 * The list has selection off, so a touch on a strip selects nothing and the buttons alone act. The
 * big button has the purpose `danger`, unlike those in the strips, which name no purpose.
 */
export const TeamTaskManegeListWnd = component(
  'sqqnnl',
  { bgMask: mask, comWindow: CommonWindow, list: list(TeamTaskManageListCell), btn: ButtonBig },
  (m) =>
    dialog(
      { h: 960, frame: m.comWindow, behind: m.bgMask },
      listPanel(m.list, { selection: 'none' }),
      m.btn({ w: 320, align: 'center', purpose: 'danger' }),
    ),
);
