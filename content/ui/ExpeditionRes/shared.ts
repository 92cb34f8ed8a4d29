// Parts that several windows of ExpeditionRes use.
import { ComAnimotionAndImgCell } from '../CommonRes';
import { button, component, loader, pages } from '../form';

export const CheckPointBtn = button('u1582', { curState: pages(2) });

export const CheckPointCell = component('u1580', {
  loadBg: loader,
  btn_0: CheckPointBtn,
  btn_1: CheckPointBtn,
  btn_2: CheckPointBtn,
  btn_3: CheckPointBtn,
  btn_4: CheckPointBtn,
  btn_5: CheckPointBtn,
  btn_6: CheckPointBtn,
  btn_7: CheckPointBtn,
  btn_8: CheckPointBtn,
  btn_9: CheckPointBtn,
  btn_10: CheckPointBtn,
  btn_11: CheckPointBtn,
  btn_12: CheckPointBtn,
  btn_13: CheckPointBtn,
  btn_14: CheckPointBtn,
  btn_15: CheckPointBtn,
  btn_16: CheckPointBtn,
  btn_17: CheckPointBtn,
  btn_18: CheckPointBtn,
  btn_19: CheckPointBtn,
  btn_20: CheckPointBtn,
  btn_21: CheckPointBtn,
  btn_22: CheckPointBtn,
  btn_23: CheckPointBtn,
  btn_24: CheckPointBtn,
  btn_25: CheckPointBtn,
  btn_26: CheckPointBtn,
  btn_27: CheckPointBtn,
  btn_28: CheckPointBtn,
  btn_29: CheckPointBtn,
  comAnimotionAndImgCell: ComAnimotionAndImgCell,
});
