// What can be done about a member: talk to him, give him a post, or remove him.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { actions, component, dialog, mask, text } from '../form';
import { JobNameUnionCell } from './shared';
import { who } from './who';

export const ManagementJobUnionWnd = component(
  '9qe113',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    headIR: ComPlayerHeadIcon,
    chatBtn: ButtonSmall,
    zuChuBtn: ButtonSmall,
    changeJobBtn: ButtonSmall,
    jobIR: JobNameUnionCell,
    playerNameStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      who(
        m.headIR,
        m.playerNameStr({ style: 'heading', lines: 2, middle: true }),
        m.jobIR({ align: 'start' }),
      ),
      actions(m.zuChuBtn({ purpose: 'danger' }), m.chatBtn, m.changeJobBtn({ purpose: 'yes' })),
    ),
);
