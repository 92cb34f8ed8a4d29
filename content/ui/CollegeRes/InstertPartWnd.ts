// InstertPartWnd and the parts that only it uses.
import { ButtonSmall, CMTitleLabel, CommonWindow, ComPartIcon } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const PartInfoCell = component('mbex5n', {
  comIcon: ComPartIcon,
  titleCell: CMTitleLabel,
  txtName: text,
  txtDesc: text,
});

export const InstertPartWnd = component('gt6aly', {
  IsExchange: pages(2),
  HiddenList: pages(2),
  comPanel: CommonWindow,
  partCurrent: PartInfoCell,
  partNext: PartInfoCell,
  partList: list(ComPartIcon),
  txtDesc: text,
  btnInsert: ButtonSmall,
  btnExchange: ButtonSmall,
  btnRemove: ButtonSmall,
});
