// EmperorOfficeInfoWnd.
import { ButtonSmall, ComAttrCell_0, CommonWindow } from '../CommonRes';
import { component, list, pages, text } from '../form';
import { EmperorOfficalIcon } from './shared';

export const EmperorOfficeInfoWnd = component('f9l9qm', {
  Type: pages(4),
  appointBtn: ButtonSmall,
  chatBtn: ButtonSmall,
  comPanel: CommonWindow,
  desStr: text,
  jobCell: EmperorOfficalIcon,
  list: list(ComAttrCell_0),
  outgoingBtn: ButtonSmall,
  playerInfoBtn: ButtonSmall,
  timeStr: text,
});
