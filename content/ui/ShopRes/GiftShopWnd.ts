// GiftShopWnd.
import {
  ButtonSmall,
  CheckButton,
  ComItemIcon,
  CommonFullScreenWnd,
  EMoneyButton,
  TabButton,
} from '../CommonRes';
import { component, group, list, pages, text } from '../form';

export const GiftShopWnd = component('mkru0', {
  PageIndex: pages(3),
  ActiveStatue: pages(2),
  bgCom: CommonFullScreenWnd,
  lstItems: list(ComItemIcon),
  itemCoinList2: list(ComItemIcon),
  itemBoxList2: list(ComItemIcon),
  itemShareList: list(ComItemIcon),
  lstPage: list(TabButton),
  btnFree: ButtonSmall,
  btnRefresh: EMoneyButton,
  txtRefreshTime: text,
  txtRefreshCount: text,
  txtDelay: text,
  txtInfo_1: text,
  shareRefreshBtn: ButtonSmall,
  checkJump: CheckButton,
  shareBuyNum: text,
  shareGroup: group,
  desStr: text,
});
