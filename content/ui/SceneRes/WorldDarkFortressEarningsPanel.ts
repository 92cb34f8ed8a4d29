// WorldDarkFortressEarningsPanel.
import { CMTitleLabel, ComItemIcon, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const WorldDarkFortressEarningsPanel = component('mj7ue1', {
  hideTime: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  titleCell_1: CMTitleLabel,
  titleCell_2: CMTitleLabel,
  titleCell_3: CMTitleLabel,
  comProgressBar: CommGreenBar,
  list_1: list(ComItemIcon),
  list_2: list(ComItemIcon),
  list_3: list(ComItemIcon),
  desStr: text,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  desStr_5: text,
  loadBg: loader,
  loadIcon: loader,
});
