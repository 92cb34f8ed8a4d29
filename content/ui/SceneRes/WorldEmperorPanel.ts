// WorldEmperorPanel and the parts that only it uses.
import { ButtonSmall, CommGreenBar, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const WorldEmperorInfoCell = component('o9s7d0', {
  ActModel: pages(2),
  DisplayArrow: pages(2),
  IsOpen: pages(2),
  UseStatue: pages(2),
  ShowBar: pages(2),
  bgImage: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnAct4: ButtonSmall,
  btnAct5: ButtonSmall,
  btnAct6: ButtonSmall,
  playerIcon: ComPlayerHeadIcon,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  imgIcon: loader,
  pointBar: CommGreenBar,
  txtTitle: text,
  txtInfo1: text,
  txtInfo2: text,
  txtInfo3: text,
  txtCityName: text,
});

export const WorldEmperorPanel = component('ccrgdt', { bgMask: mask, comInfo: WorldEmperorInfoCell });
