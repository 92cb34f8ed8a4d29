// Points for the pass: how many, what they cost, and where they lead.
import { BtnCostIcon_2, CommonWindow, GreenGroupSlider } from '../CommonRes';
import { column, component, dialog, FILL, GAP, loader, mask, picture, row, stack, text } from '../form';

/**
 * Shows a step from one score to another, with a slider, an explanation and a buy button below.
 * The two score labels are equally wide on either side of the arrow, and the left one is aligned
 * right, so its digits end beside the arrow however short the number is. No part depends on a
 * page, so the layout itself hides nothing.
 */
export const UnionTaskExAwardScoreBuyPanel = component(
  'vmsj1qv',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    imgBg: loader,
    btnBuy: BtnCostIcon_2,
    comGroupBar: GreenGroupSlider,
    imgIcon: loader,
    txtTitle: text,
    txtLeftScore: text,
    txtRightScore: text,
    txtInfo: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 130 },
        m.imgBg({ ...FILL, top: 10, bottom: 10 }),
        row(
          { ...FILL, left: 40, right: 40, gap: GAP.near },
          m.imgIcon({ w: 110, h: 110 }),
          column({ w: 130, justify: 'center' }, m.txtTitle({ style: 'light', size: 24 })),
          m.txtLeftScore({ style: 'number', size: 32, at: 'right', w: 110 }),
          picture('CommonRes/arrow')({ w: 36, h: 36 }),
          m.txtRightScore({ style: 'number', size: 32, w: 110 }),
        ),
      ),
      m.comGroupBar({ align: 'center' }),
      m.txtInfo({ style: 'small', at: 'center', lines: 2, middle: true }),
      m.btnBuy({ align: 'center' }),
    ),
);
