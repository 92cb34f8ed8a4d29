// RedBlueSupperzzleCell.
import { CItemButton, ComCostIcon, RoundButton, RuleButton } from '../CommonRes';
import { component, loader, place, text } from '../form';
import { RedBlueAwardIcon } from './shared';

export const RedBlueSupperzzleCell = component('atjns2', {
  bgLoader: loader,
  titleLoader: loader,
  iconCost: ComCostIcon,
  btnRule: RuleButton,
  btnBuyLeft: CItemButton,
  btnBuyRight: CItemButton,
  btnAdd: RoundButton,
  leftIcon_2: RedBlueAwardIcon,
  leftIcon_1: RedBlueAwardIcon,
  leftIcon_4: RedBlueAwardIcon,
  leftIcon_3: RedBlueAwardIcon,
  leftIcon_6: RedBlueAwardIcon,
  leftIcon_5: RedBlueAwardIcon,
  leftIcon_8: RedBlueAwardIcon,
  leftIcon_7: RedBlueAwardIcon,
  rightIcon_1: RedBlueAwardIcon,
  rightIcon_2: RedBlueAwardIcon,
  rightIcon_3: RedBlueAwardIcon,
  rightIcon_4: RedBlueAwardIcon,
  rightIcon_5: RedBlueAwardIcon,
  rightIcon_6: RedBlueAwardIcon,
  rightIcon_7: RedBlueAwardIcon,
  rightIcon_8: RedBlueAwardIcon,
  txtDesc: text,
  txtLastTime: text,
  txtLastCost: text,
  txtEndDesc: text,
  comHand: place,
});
