// TaxHallWnd and the parts that only it uses.
import { ButtonSmall, CloseButton, CommGreenBar, EMoneyButton, line } from '../CommonRes';
import { component, list, mask, movie, pages, place, text } from '../form';

export const TaxHit = component('g90jxs', { hitControl: pages(4) });

/** Houses of one kind. */
export const RoomLine = component('rm8ln', { txtName: text, txtCount: text }, (m) =>
  line({}, m.txtName({ grow: true }), m.txtCount({ style: 'number', at: 'right', w: 110 })),
);

export const TaxHallWnd = component('nsi20', {
  FreeControl: pages(2),
  bgMask: mask,
  loadArmature_1: place,
  loadArmature_2: place,
  comHit: TaxHit,
  btnTaxation: EMoneyButton,
  progressBar: CommGreenBar,
  btnClose: CloseButton,
  btnFreeBuy: ButtonSmall,
  txtCount: text,
  txtBar: text,
  txtGet: text,
  txtCrit: text,
  txtDesc: text,
  txtGain: text,
  txtHit: text,
  txtGetTitle: text,
  txtInfo_1: text,
  numList: list(RoomLine),
  hitTrans: movie,
});
