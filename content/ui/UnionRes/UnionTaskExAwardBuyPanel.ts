// Both passes of the alliance's tasks: what they hold, and what they cost.
import { ButtonSmall, ComAwardIcon, CommonWindow } from '../CommonRes';
import {
  type Box,
  column,
  component,
  dialog,
  FILL,
  GAP,
  list,
  loader,
  mask,
  type Part,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Stacks two equal blocks under a shared heading, one for each pass, with a picture, a title, a
 * buy button and a row of awards. One helper builds both blocks, so a change to it moves both.
 * These options are shared by the two award lists.
 */
const ICONS = { layout: 'row', gap: 6, h: 108 } as const;

/**
 * The awards hang from the bottom: 300 less 20 and their height of 108 puts their top at 172,
 * clear of the header that ends at 122. The five arguments share the type Part, so swapping two
 * still compiles.
 */
const pass = (ground: Part, icon: Part, title: Part, awards: Part, buy: Part): Box =>
  stack(
    { h: 300 },
    picture('CommonRes/row')(FILL),
    stack({ left: 12, right: 12, top: 12, h: 110 }, ground),
    row(
      { left: 34, right: 34, top: 12, h: 110, gap: GAP.near },
      icon,
      column({ grow: true, justify: 'center' }, title),
      buy,
    ),
    column({ left: 24, right: 24, bottom: 20 }, awards),
  );

export const UnionTaskExAwardBuyPanel = component(
  'vmsj1qt',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    imgBg2: loader,
    imgIcon2: loader,
    imgBg1: loader,
    imgIcon1: loader,
    btnBuy2: ButtonSmall,
    btnBuy1: ButtonSmall,
    lstAward2: list(ComAwardIcon),
    lstAward1: list(ComAwardIcon),
    txtTitle0: text,
    txtTitle1: text,
    txtTitle2: text,
  },
  (m) => {
    const icon = { w: 100, h: 100 } as const;
    const title = { style: 'number', size: 26 } as const;
    return dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.txtTitle0({ style: 'body', lines: 2, middle: true, at: 'center' }),
      pass(
        m.imgBg1(FILL),
        m.imgIcon1(icon),
        m.txtTitle1(title),
        m.lstAward1(ICONS),
        m.btnBuy1({ w: 170, purpose: 'pay' }),
      ),
      pass(
        m.imgBg2(FILL),
        m.imgIcon2(icon),
        m.txtTitle2(title),
        m.lstAward2(ICONS),
        m.btnBuy2({ w: 170, purpose: 'pay' }),
      ),
    );
  },
);
