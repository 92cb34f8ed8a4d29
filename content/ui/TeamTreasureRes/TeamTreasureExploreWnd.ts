// Allies give provisions until the exact place of a treasure is known.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import {
  button,
  column,
  component,
  dialog,
  FILL,
  GAP,
  loader,
  mask,
  type Part,
  pages,
  picture,
  row,
  SCENE,
  stack,
  text,
  title,
} from '../form';

/** `boxType`: who begins, explores and digs has a better one each time. */
export const TeamTreasureMinBtn = button(
  'hvlqo',
  { boxType: pages('begun', 'explored', 'dug') },
  ({ boxType }) =>
    stack(
      { w: 190, h: 140 },
      ...(['begun', 'explored', 'dug'] as const).map((box) =>
        picture(`TeamTreasureRes/${box}`)({ w: 96, h: 96, top: 0, show: boxType(box) }),
      ),
      stack(
        { left: 0, right: 0, h: 40, bottom: 0 },
        picture('CommonRes/dark')(FILL),
        title({ style: 'light', size: 22, at: 'center', ...FILL, left: 8, right: 8 }),
      ),
    ),
);

/**
 * Both cards of the window are built here, so they keep the same measures. Of the 190 height, 12
 * and 16 stay free, which leaves 162; a button of 66 then leaves 96 for the two texts and the
 * gaps.
 */
const provision = (needed: Part, owned: Part, give: Part): Part =>
  stack(
    { grow: true, w: 280, h: 190 },
    picture('CommonRes/row')(FILL),
    column(
      { ...FILL, left: 16, right: 16, top: 12, bottom: 16, gap: GAP.tight, justify: 'between' },
      needed,
      owned,
      give,
    ),
  );

/**
 * Members ending in _0 and _1 form two sets: text, owned amount and button of one set must go into
 * the same card, or a button would stand under the other provision.
 */
export const TeamTreasureExploreWnd = component(
  'hvlqh',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    loadBg: loader,
    box_0: TeamTreasureMinBtn,
    box_1: TeamTreasureMinBtn,
    box_2: TeamTreasureMinBtn,
    useBtn_0: ButtonSmall,
    useBtn_1: ButtonSmall,
    posStr: text,
    desStr: text,
    typeStr: text,
    savaValue: text,
    hasNumDesStr: text,
    hasNum_0: text,
    hasNum_1: text,
    useDesStr_0: text,
    useDesStr_1: text,
  },
  (m) => {
    // Shared by both cards so that their texts look alike; "as const" keeps 'center' a literal
    // type instead of widening it to string.
    const needed = { size: 22, lines: 2, at: 'center', middle: true, markup: true } as const;
    const owned = { style: 'small', at: 'center', markup: true } as const;
    // The scene comes first in its stack so that texts and boxes lie over it. Start pages 0, 1 and
    // 2 make the boxes show begun, explored and dug from left to right. desStr remains a part of
    // the window, but hidden and 1 by 1, so it is never seen.
    return dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 300 },
        m.loadBg({ ...FILL, ...SCENE }),
        m.typeStr({ style: 'light', left: 18, top: 14, w: 330 }),
        m.posStr({ style: 'light', at: 'right', right: 18, top: 14, w: 200 }),
        row(
          { left: 8, right: 8, bottom: 10, justify: 'between' },
          m.box_0({ start: { boxType: 0 } }),
          m.box_1({ start: { boxType: 1 } }),
          m.box_2({ start: { boxType: 2 } }),
        ),
      ),
      m.savaValue({ lines: 2, at: 'center', middle: true }),
      m.desStr({ w: 1, h: 1, hidden: true }),
      m.hasNumDesStr({ style: 'heading', size: 24, at: 'center', markup: true }),
      row(
        { gap: GAP.near },
        provision(m.useDesStr_0(needed), m.hasNum_0(owned), m.useBtn_0({ h: 66, align: 'fill' })),
        provision(m.useDesStr_1(needed), m.hasNum_1(owned), m.useBtn_1({ h: 66, align: 'fill' })),
      ),
    );
  },
);
