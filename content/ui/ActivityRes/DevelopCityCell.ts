// DevelopCityCell.
import { RuleButton, TabButton } from '../CommonRes';
import { component, list, loader, text } from '../form';
import { KiingManualTaskCell } from './shared';

export const DevelopCityCell = component('o5nguv', {
  loadBg: loader,
  loadTitle: loader,
  loadTitle_2: loader,
  tabList: list(TabButton),
  awardList: list(KiingManualTaskCell),
  timeDes: text,
  timeDes_2: text,
  btnRule: RuleButton,
});
