// HuntingExchangePanel.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const HuntingExchangePanel = component('infkik', {
  bgMask: mask,
  comWindow: CommonWindow,
  imgFood1: loader,
  imgFood2: loader,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
  txtInfo_5: text,
  txtInfo_6: text,
  txtTotalScore: text,
  txtTotalFood: text,
  txtLastScore: text,
  txtExchanged: text,
  txtCost: text,
  btnExchange: ButtonSmall,
});
