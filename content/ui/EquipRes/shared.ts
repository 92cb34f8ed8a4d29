// Parts that several windows of EquipRes use.
import { ButtonSmall, ComItemIcon } from '../CommonRes';
import { button, component, loader, pages, text } from '../form';

export const EquipCollegeIcon = button('6zi54', {
  Model: pages(3),
  nameBgLoader: loader,
  bgLoader: loader,
  iconLoader: loader,
  txtName: text,
  txtLevel: text,
});

export const EquipCollegeIconSmall = component('9tzt2p', { bgLoader: loader, iconLoader: loader });

export const EquipMateInfo = component('6zi5a', {
  Type: pages(4),
  IsComplete: pages(2),
  iconLoader: loader,
  iconCollege: EquipCollegeIconSmall,
  btnJump: ButtonSmall,
  txtTitle: text,
  txtValue: text,
});

export const EquipAttribSmallLine = component('6zi5i', {
  ShowIcon: pages(2),
  Quality: pages(7),
  txtInfo: text,
});

export const EquipBoxStar = component('giru3c', { Quality: pages(7) });

export const EquipBoxCell = button('giru3b', {
  Statue: pages(3),
  Type: pages(4),
  IsSelected: pages(2),
  posItem: ComItemIcon,
  start4: EquipBoxStar,
  start3: EquipBoxStar,
  start2: EquipBoxStar,
  start1: EquipBoxStar,
  txtLevel: text,
});
