// FightDefeat and the parts that only it uses.
import { ButtonBig, ButtonSmall, CloseButton } from '../CommonRes';
import { button, component, list, mask, movie, pages, place, text } from '../form';

export const BtnUpgradeForce = button('gwrr6h', { Model: pages(3), btn: ButtonBig, txtInfo: text });

export const FightDefeat = component('qze32b', {
  TypeControl: pages(2),
  ShowUpgrade: pages(2),
  MiniGameModel: pages(2),
  sprMask: mask,
  effLoader: place,
  BtnBack: ButtonSmall,
  BtnClose: CloseButton,
  BtnAttack: ButtonSmall,
  lstJump: list(BtnUpgradeForce),
  txtMiniScore: text,
  desStr: text,
  movEnd: movie,
  moveNext: movie,
});
