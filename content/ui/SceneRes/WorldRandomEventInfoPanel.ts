// WorldRandomEventInfoPanel and the parts that only it uses.
import { ButtonBig } from '../CommonRes';
import { component, mask, pages, place, text } from '../form';

export const WorldRandomEventInfoCell = component('zeeao8', {
  DisplayArrow: pages(4),
  comSpace: place,
  txtDesc: text,
  txtPos: text,
  btnGo: ButtonBig,
});

export const WorldRandomEventInfoPanel = component('r0g2ff', {
  bgMask: mask,
  comInfo: WorldRandomEventInfoCell,
});
