// WorldJumpPanel.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { component, input, mask, text } from '../form';

export const WorldJumpPanel = component('r86mmn', {
  bgMask: mask,
  comPanel: CommonWindow,
  txtInfo_1: text,
  txtPosX: input,
  txtInfo_2: text,
  txtPosY: input,
  btnJump: ButtonSmall,
});
