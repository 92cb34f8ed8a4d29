// RoleBuildSkinWnd and the parts that only it uses.
import { ButtonBig, ComAnimotionAndImgCell, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const RoleBuildJiHuoCell = component('kxur19', {
  itemIcon: ComItemIcon,
  useBtn: ButtonBig,
  itemName: text,
  itemDes: text,
});

export const RoleBuildSkinWnd = component('kxur18', {
  jiHuoType: pages(2),
  buildType: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  comAnimotionAndImgCell: ComAnimotionAndImgCell,
  list: list(RoleBuildJiHuoCell),
  buildName: text,
  timeStr: text,
  jiHuoIcon: loader,
});
