// McBaoMingWnd and the parts that only it uses.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const McCitySelectCell = component('pd56e8', {
  ActStatue: pages(3),
  JoinStatue: pages(2),
  IsOccupy: pages(2),
  loadIcon: loader,
  imgStatue: loader,
  imgNameBg: loader,
  imgName: loader,
  txtName: text,
  txtStatue: text,
});

export const McBaoMingWnd = component('pd56e5', {
  ViewModel: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  btnOK: ButtonBig,
  btnSend: ButtonBig,
  loadBg: loader,
  desStr_0: text,
  desStr_1: text,
  cityCell_0: McCitySelectCell,
  cityCell_1: McCitySelectCell,
  cityCell_2: McCitySelectCell,
  cityCell_3: McCitySelectCell,
  cityCell_4: McCitySelectCell,
  cityCell_5: McCitySelectCell,
  cityCell_6: McCitySelectCell,
  cityCell_7: McCitySelectCell,
  imgEmperor: loader,
});
