// UnionTaskExAwardScoreBuyPanel.
import { BtnCostIcon_2, CommonWindow, GreenGroupSlider } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const UnionTaskExAwardScoreBuyPanel = component('vmsj1qv', {
  bgMask: mask,
  comWindow: CommonWindow,
  imgBg: loader,
  btnBuy: BtnCostIcon_2,
  comGroupBar: GreenGroupSlider,
  imgIcon: loader,
  txtTitle: text,
  txtLeftScore: text,
  txtRightScore: text,
  txtInfo: text,
});
