// GuideWnd and the parts that only it uses.
import { ButtonSmall } from '../CommonRes';
import { component, loader, mask, movie, pages, place, same, text } from '../form';

export const TipArrowDown = component('ndq817', {
  Arrow: pages(4),
  bgTipDown: loader,
  bgTipDown_2: same('bgTipDown'),
  txtInfo: text,
});

export const TipArrowUp = component('ndq818', {
  Arrow: pages(4),
  bgTipsUp: loader,
  bgTipsUp_2: same('bgTipsUp'),
  txtInfo: text,
});

export const GuideWnd = component('uaby0', {
  GuildType: pages(2),
  ShowHand: pages(2),
  TipType: pages(2),
  ShowJump: pages(2),
  ShowFSLight: pages(2),
  sprMask: mask,
  comNull: place,
  imgTalk: loader,
  comHand: place,
  comLight: place,
  comWarring: place,
  comEffect: place,
  btnJump: ButtonSmall,
  tipUp: TipArrowUp,
  tipDown: TipArrowDown,
  txtInfo: text,
  txtName: text,
  t0: movie,
  t1: movie,
  t2: movie,
});
