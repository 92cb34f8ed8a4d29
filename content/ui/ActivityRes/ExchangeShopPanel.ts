// ExchangeShopPanel and the parts that only it uses.
import { ButtonSmall, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';
import { ExchangeShopListCell } from './shared';

export const ExchangeAwardCell = component('gezqn2', {
  itemCell: ComItemIcon,
  exChangeBtn: ButtonSmall,
  checkBtn: ButtonSmall,
  itemName: text,
  hasBuyNumStr: text,
});

export const ExchangeShopPanel = component('gezqn0', {
  bgMask: mask,
  comWindow: CommonWindow,
  exchangeTypeCell: ExchangeShopListCell,
  list: list(ExchangeAwardCell),
});
