// EmperorStrategyWnd and the parts that only it uses.
import { ButtonSmall, CMTitleLabel, CommonWindow } from '../CommonRes';
import { component, list, pages, text } from '../form';
import { EmperorSkillIcon } from './shared';

export const EmperorStrategyInfoCell = component('iqjh7c', { showBg: pages(2), desStr: text });

export const EmperorStrategyWnd = component('n8qctp', {
  hideBtn: pages(2),
  comPanel: CommonWindow,
  list: list(EmperorStrategyInfoCell),
  oneBtn: ButtonSmall,
  skillCell: EmperorSkillIcon,
  skillDes: text,
  skillName: text,
  titleCell: CMTitleLabel,
  twoBtn: ButtonSmall,
});
