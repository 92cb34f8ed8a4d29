// EmperorOfficialWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, CommonFullScreenWnd } from '../CommonRes';
import { button, component, list, loader, pages, text } from '../form';
import { EmperorOfficalIcon, EmperorUserIcon } from './shared';

export const EmperorResChooseCell = button('hzxwxd', {
  IsSelected: pages(2),
  imgLoader: loader,
  txtName: text,
});

export const EmperorEnactCell = component('jqpb0n', {
  desStr_0: text,
  resCell_0: EmperorResChooseCell,
  resCell_1: EmperorResChooseCell,
  resCell_2: EmperorResChooseCell,
  resCell_3: EmperorResChooseCell,
  desStr_1: text,
  btn: ButtonBig,
});

export const EmperorOfficeGroupCell = component('d5xhe5', {
  job_0: EmperorOfficalIcon,
  job_1: EmperorOfficalIcon,
  job_2: EmperorOfficalIcon,
  job_3: EmperorOfficalIcon,
});

export const EmperorOfficeCell = component('dip1jh', {
  type: pages(2),
  enactCell: EmperorEnactCell,
  jobGroupCell: EmperorOfficeGroupCell,
  jobStr: text,
});

export const EmperorOfficalInfoCom = component('memj7s', { desStr: text, list: list(EmperorOfficeCell) });

export const EmperorOfficialWnd = component('qnigiw', {
  btnEdit: ButtonSmall,
  btnJoin: ButtonSmall,
  btnJump: ButtonSmall,
  comPanel: CommonFullScreenWnd,
  headIcon: EmperorUserIcon,
  jobInfoCell: EmperorOfficalInfoCom,
  loadBg: loader,
  txtCName: text,
});
