// What opens next in the game, and what that wins.
import { component, dialog, list } from '../form';
import { FunOpenListCell } from './awardRows';
import { CommonWindow } from './frames';

export const CommonFunOpenListPanel = component(
  'f84tdc',
  { comPanel: CommonWindow, lstFunOpen: list(FunOpenListCell) },
  (m) =>
    dialog(
      { w: 740, h: 1060, frame: m.comPanel },
      m.lstFunOpen({ grow: true, gap: 8, rowsAt: 'center', selection: 'none' }),
    ),
);
