// WorldResTownInfoPanel and the parts that only it uses.
import { ButtonSmall, ComAttribIcon, ComCostIcon } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const WorldResTownInfoCell = component('r7hegd', {
  DisplayArrow: pages(2),
  TownType: pages(2),
  bgImage: loader,
  resIcon1: ComCostIcon,
  resIcon2: ComCostIcon,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  imgLoader: loader,
  txtUserName: text,
  txtPos: text,
  txtDescTitle: text,
  txtRes1: text,
  txtRes2: text,
  txtRes3: text,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  attIcon: ComAttribIcon,
});

export const WorldResTownInfoPanel = component('ev7gkb', { bgMask: mask, comInfo: WorldResTownInfoCell });
