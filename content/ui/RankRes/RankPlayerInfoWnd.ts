// RankPlayerInfoWnd.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, mask, pages, text } from '../form';

export const RankPlayerInfoWnd = component('r7c21', {
  ActModel: pages(2),
  bgMask: mask,
  titleBg: CommonWindow,
  nameLabel: text,
  nameLabel1: text,
  nameLabel2: text,
  locLabel: text,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnAct4: ButtonSmall,
  btnAct5: ButtonSmall,
  btnAct6: ButtonSmall,
  userIcon: ComPlayerHeadIcon,
});
