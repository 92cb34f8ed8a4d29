// SchoolYardCompNewPanel.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { component, list, pages, text } from '../form';
import { SchoolYardNewCell } from './shared';

export const SchoolYardCompNewPanel = component('xfsyn0', {
  IsNone: pages(2),
  bgCom: CommonWindow,
  lstBase: list(SchoolYardNewCell),
  lstEnd: list(SchoolYardNewCell),
  desStr: text,
  btnComOneKey: ButtonSmall,
});
