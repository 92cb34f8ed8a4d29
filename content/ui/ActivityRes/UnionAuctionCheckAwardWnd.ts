// What the alliance can bid for after the dragon's visit.
import { ComAwardLine, CommonWindow } from '../CommonRes';
import { component, dialog, list, listPanel, mask, text } from '../form';

export const UnionAuctionCheckAwardWnd = component(
  'stvdoc',
  { bgMask: mask, comWindow: CommonWindow, list: list(ComAwardLine), des: text },
  (m) =>
    dialog(
      { h: 800, frame: m.comWindow, behind: m.bgMask() },
      m.des({ lines: 2, middle: true, at: 'center' }),
      listPanel(m.list, { selection: 'none' }),
    ),
);
