// AccountSetWnd and the parts that only it uses.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const ChannelCell = component('fkt9fg', { btnType: pages(4), funIcon: loader, iconLabel: loader });

export const AccountSetWnd = component('fkt9ff', {
  maskBg: mask,
  titleBg: CommonWindow,
  btnHead: ComPlayerHeadIcon,
  nameLabel: text,
  serverLabel: text,
  levelLabel: text,
  txtTitle_0: text,
  txtTitle_1: text,
  txtTitle_2: text,
  txtTitle_3: text,
  txtTitle_4: text,
  txtTitle_5: text,
  txtTitle_6: text,
  fbBindBtn: ChannelCell,
  telBindBtn: ChannelCell,
  googleBindBtn: ChannelCell,
  emailBindBtn: ChannelCell,
  fbSwithchBtn: ChannelCell,
  telSwitchBtn: ChannelCell,
  googleSwitchBtn: ChannelCell,
  emailSwitchBtn: ChannelCell,
});
