// FriendInvitationMainCell and the parts that only it uses.
import { ButtonSmall, ComPlayerHeadIcon, RuleButton, TabButton } from '../CommonRes';
import { button, component, list, loader, pages } from '../form';
import { ZQJZAwardCell } from './shared';

export const BindingBtn = button('jh4v76', { ShowRedDot: pages(2), boxIcon: loader, loadIcon: loader });

export const FriendInvitationHeadCell = component('dkaopi', {
  showBox: pages(2),
  headIcon: ComPlayerHeadIcon,
  boxBtn: ButtonSmall,
});

export const FriendInvitationMainCell = component('j3vqpd', {
  tabType: pages(2),
  loadBg: loader,
  btnBg: loader,
  bindingBtn: BindingBtn,
  awardList: list(ZQJZAwardCell),
  headList: list(FriendInvitationHeadCell),
  sendHeadIcon: ComPlayerHeadIcon,
  tabBtn_0: TabButton,
  tabBtn_1: TabButton,
  ruleBtn: RuleButton,
});
