// SchoolYardEditPanel and the parts that only it uses.
import { ButtonSmall, ComArmyIcon, CommonWindow, GroupSlider, RoundButton } from '../CommonRes';
import { component, list, text } from '../form';

export const SchoolYardPlanArmyCell = component('nz1a6x', {
  armIcon: ComArmyIcon,
  txtArmName: text,
  txtCount: text,
  barCount: GroupSlider,
  btnAdd: RoundButton,
  btnDel: RoundButton,
  btnMax: ButtonSmall,
});

export const SchoolYardEditPanel = component('pf6q4k', {
  bgCom: CommonWindow,
  armyList: list(SchoolYardPlanArmyCell),
  txtTotalCount: text,
  btnDelete: ButtonSmall,
  btnReturn: ButtonSmall,
  btnSelectAll: ButtonSmall,
});
