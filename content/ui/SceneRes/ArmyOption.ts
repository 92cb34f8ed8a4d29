// ArmyOption.
import { ButtonSmall, EMoneyButton } from '../CommonRes';
import { component, pages } from '../form';

export const ArmyOption = component('plc3hw', {
  SizeModel: pages(4),
  btnDelete: ButtonSmall,
  btnFast: EMoneyButton,
});
