// Parts that several windows of EmperorCityRes use.
import { ComCostIcon, ComPlayerHeadIcon } from '../CommonRes';
import { button, component, loader, pages, text } from '../form';

export const EmperorHeadCell = component('zijgul', { loadName: loader, playerIcon: ComPlayerHeadIcon });

export const EmperorOfficalIcon = component('qizpsf', {
  jobName: text,
  loadJob: loader,
  playerIcon: ComPlayerHeadIcon,
  playerName: text,
});

export const EmperorResCell_2 = component('x49eu2', { loadIcon: loader, resName: text, resValue: text });

export const EmperorResSmall = component('kv9ch6', { costCell: ComCostIcon, title: text });

export const EmperorSkillIcon = button('lngnk0', {
  ShowFlag: pages(2),
  isChoose: pages(2),
  desStr: text,
  imgLoader: loader,
  nameStr: text,
});

export const EmperorUserIcon = component('gchlqa', {
  IsNone: pages(2),
  desStr: text,
  headCell: EmperorHeadCell,
  txtCurGangName: text,
  txtEmperorName: text,
});
