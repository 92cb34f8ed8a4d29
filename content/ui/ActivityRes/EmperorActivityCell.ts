// EmperorActivityCell and the parts that only it uses.
import { ButtonSmall, ComPlayerHeadIcon, RuleButton } from '../CommonRes';
import { button, component, group, loader, pages, text } from '../form';

export const EmperorCityCell = button('rjwyr3', {
  showHead: pages(2),
  loadBg: loader,
  loadIcon: loader,
  loadName: loader,
  iconPlayer: ComPlayerHeadIcon,
  jobName: text,
  playerName: text,
  showGroup: group,
  desStr: text,
});

export const EmperorActivityCell = component('rjwyr2', {
  ActState: pages(2),
  checkRuleBtn: RuleButton,
  checkAwardBtn: ButtonSmall,
  cityCell: EmperorCityCell,
  baoMingBtn: ButtonSmall,
  timeLoader: loader,
  loadTimeTxt: loader,
  txtLastTime: text,
});
