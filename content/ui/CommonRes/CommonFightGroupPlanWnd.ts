// CommonFightGroupPlanWnd.
import { component, loader, mask, pages, place, text } from '../form';
import { ButtonBig, CheckButton } from './buttons';
import { CommonWindow } from './frames';

export const CommonFightGroupPlanWnd = component('orrkyip', {
  BattleModel: pages(2),
  TargetType: pages(3),
  TimeModel: pages(2),
  ViewModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  btnCheck: CheckButton,
  btnTime1: CheckButton,
  btnTime2: CheckButton,
  btnTime3: CheckButton,
  btnTime4: CheckButton,
  battlePlayerIcon: loader,
  btnBattle: ButtonBig,
  comSpace: place,
  loadIcon: loader,
  txtName: text,
  txtPos: text,
  txtLastTime: text,
  setDesStr: text,
});
