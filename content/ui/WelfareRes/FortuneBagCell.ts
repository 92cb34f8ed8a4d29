// FortuneBagCell.
import { ButtonBig, ComAwardIcon } from '../CommonRes';
import { component, group, list, loader, pages, place, text } from '../form';

export const FortuneBagCell = component('ov6o8', {
  showDis: pages(2),
  bannerType: pages(2),
  showGift: pages(2),
  hideTimer: pages(2),
  hideDes: pages(2),
  bgImage: loader,
  hitLabel1: text,
  loadArmature: place,
  loadIcon: loader,
  gangGiftDes: text,
  loadArmatureGroup: place,
  rewardList: list(ComAwardIcon),
  getBtn: ButtonBig,
  disLabel: text,
  disGroup: group,
  labelIcon: loader,
  hitLabel3: text,
  timerIcon: loader,
  timerLabel: text,
  timerGroup: group,
});
