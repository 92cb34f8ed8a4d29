// The leader gives his alliance another name, flag or way to let others in.
import { CommonWindow, EMoneyButton } from '../CommonRes';
import { actions, component, dialog, mask } from '../form';
import { FORM, formParts } from './fields';

export const ChangeUnionInfoWnd = component(
  'jc7d1l',
  { bgMask: mask, comWindow: CommonWindow, ...FORM, createCostBtn: EMoneyButton },
  (m) => dialog({ frame: m.comWindow, behind: m.bgMask }, ...formParts(m), actions(m.createCostBtn)),
);
