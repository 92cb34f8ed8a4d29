// Who wants to join the alliance.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  column,
  component,
  dialog,
  emptyText,
  GAP,
  list,
  listPanel,
  mask,
  pages,
  spare,
  strip,
  text,
} from '../form';

/**
 * Lists applicants, each with a button to accept and one to refuse. The two buttons of 64 make 128
 * of the row's 156, which leaves 28 for the gap between them and the edges. unionNameStr is
 * declared as spare and isn't placed.
 */
export const ApplyMemberUnionCell = component(
  'fl85s',
  {
    passBtn: ButtonSmall,
    playerIR: ComPlayerHeadIcon,
    refuseBtn: ButtonSmall,
    playerNameStr: text,
    powerStr: text,
    lvStr: text,
    unionNameStr: spare(text),
  },
  (m) =>
    strip(
      {
        w: 572,
        h: 156,
        title: m.playerNameStr,
        picture: m.playerIR({ w: 96, h: 96 }),
        end: column(
          { w: 144, gap: GAP.tight, justify: 'center' },
          m.passBtn({ w: 144, h: 64, purpose: 'yes' }),
          m.refuseBtn({ w: 144, h: 64 }),
        ),
      },
      m.lvStr({ style: 'small' }),
      m.powerStr({ style: 'small' }),
    ),
);

/**
 * desStr stands in for the list only on the page hasAny no, so hasAny must be set again when the
 * last applicant is gone.
 */
export const ApplyMemberListUnionWnd = component(
  'fl85q',
  {
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    list: list(ApplyMemberUnionCell),
    desStr: text,
  },
  (m) =>
    dialog(
      { h: 900, frame: m.comWindow, behind: m.bgMask },
      listPanel(m.list, {}, emptyText(m.desStr, m.hasAny('no'))),
    ),
);
