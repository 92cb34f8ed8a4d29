// HUDBuffPanel and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const HUDBuffLine = component('b0vb1r4', {
  Type: pages(4),
  txtTitle: text,
  txtBuffInfo: text,
  txtLastTime: text,
});

export const HUDBuffPanel = component('b0vb1r3', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstBuff: list(HUDBuffLine),
});
