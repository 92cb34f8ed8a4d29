// RoleInfoSecondWnd and the parts that only it uses.
import { ButtonSmall, ComCostIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { button, component, field, group, input, list, loader, mask, pages, text } from '../form';

export const HeadCell = button('dra3f', { headloader: loader });

export const RoleInfoSecondWnd = component('dra37', {
  StateControl: pages(3),
  PlaceControl: pages(2),
  sexType: pages(2),
  FreeModel: pages(2),
  ShowPrompt: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  btnSex: ButtonSmall,
  btnPlace: ButtonSmall,
  btnHead: ComPlayerHeadIcon,
  btnName: ButtonSmall,
  nameCom: field,
  costCom: ComCostIcon,
  lbName: text,
  inputPrompt: text,
  txtInput: input,
  txtMoney: text,
  txtInfo_1: text,
  grpName: group,
  btnMale: ButtonSmall,
  btnFemale: ButtonSmall,
  grpSex: group,
  paceCom: field,
  lbPlace: text,
  txtPlace: text,
  btnPlaceBlack: ButtonSmall,
  grpPlace: group,
  hitLabel: text,
  placeList: list(),
  grpPlaceList: group,
  headList: list(HeadCell),
});
