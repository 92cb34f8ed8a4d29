// What an invited friend has reached, and what that brings.
import { CommonWindow, ComPlayerHeadIcon, goalRow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  row,
  same,
  spare,
  text,
} from '../form';

/**
 * Shows an invited friend's head, name and power at the top of a dialog, then a text and a list of
 * goals. The rows come from the shared goalRow, whose options pair its own names with the names
 * used in this row, such as titleStr with titleDes.
 */
export const FriendInvitationInfoCell = goalRow('p5evpw', {
  canGetState: same('State'),
  btn: same('getBtn'),
  titleStr: same('titleDes'),
  jinDuStr: same('jinduStr'),
});

/**
 * The margins given in inside leave 750 - 80 = 670 in width and 1080 - 92 - 44 = 944 in height for
 * the content.
 */
export const FriendInvitationInfoWnd = component(
  'p5evpu',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    headIcon: ComPlayerHeadIcon,
    sexIcon: spare(loader),
    list: list(FriendInvitationInfoCell),
    nameStr: text,
    powerStr: text,
    onlineStr: spare(text),
    desStr: text,
  },
  (m) =>
    dialog(
      {
        w: 750,
        h: 1080,
        frame: m.comWindow,
        behind: m.bgMask,
        inside: { left: 40, right: 40, top: 92, bottom: 44 },
      },
      row(
        { h: 112, gap: GAP.near },
        m.headIcon,
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.nameStr({ style: 'heading', size: 26 }),
          m.powerStr({ size: 24 }),
        ),
      ),
      m.desStr({ style: 'small', lines: 2, middle: true }),
      listPanel(m.list, { selection: 'none' }),
    ),
);
