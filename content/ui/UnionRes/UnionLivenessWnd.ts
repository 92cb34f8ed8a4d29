// How active the alliance is today, and what each stage brings all members.
import { ComItemIcon, CommonWindow, RuleButton } from '../CommonRes';
import {
  type Box,
  bar,
  button,
  column,
  component,
  dialog,
  FILL,
  GAP,
  list,
  mask,
  own,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Lays out four stages between a total at the top and a note at the foot. Each stage joins a box
 * that shows its state, a bar with a value above it, and a list of awards. One helper gives all
 * four the same shape, and the suffixes _0 to _3 tie the parts of a stage together, so each stage
 * has a bar and a state of its own to be set.
 */
export const UnionLivenessAwardCell = component('cbj8gy', { list: list(ComItemIcon) }, (m) =>
  row({ w: 340, h: 110 }, m.list({ layout: 'row', grow: true, h: 108, rowsAt: 'right' })),
);

/**
 * The key 2 in the alpha change is the number of a page, counted from 0: waits is 0, reached is 1,
 * and before is 2, which shows the box at half strength. A new page has to go at the end, or this
 * number would point to another state. The tick hangs 8 beyond the corner on purpose of its
 * negative insets.
 */
export const UnionLivenessBtn = button('affzhp', { btnState: pages('waits', 'reached', 'before') }, (m) =>
  stack(
    { w: 72, h: 72 },
    picture('CommonRes/dark')(FILL),
    picture('UnionRes/box')({ w: 60, h: 60, by: m.btnState.changes({ alpha: { 2: 0.5 } }) }),
    picture('CommonRes/checkOn')({ w: 44, h: 44, right: -8, bottom: -8, show: m.btnState('reached') }),
  ),
);

/**
 * The fill is named bar because a FairyGUI progress bar finds the part it resizes by that name;
 * under another name it would stay at full length. The insets of 4 keep it inside the frame, so at
 * a width of 200 a full bar is 192 long.
 */
export const UnionProgressBar = bar(
  'affzh6',
  { ShowInfo: pages('hidden', 'shown', 'other'), titleStr: text },
  (m) =>
    stack(
      { w: 200, h: 28 },
      picture('CommonRes/barBack')(FILL),
      own('bar', picture('CommonRes/barGreen'))({ left: 4, right: 4, top: 4, bottom: 4 }),
      m.titleStr({ style: 'light', size: 22, at: 'center', ...FILL, show: m.ShowInfo('shown', 'other') }),
    ),
);

/**
 * Inside this helper the parameter bar hides the imported function of the same name. The value is
 * placed above the bar, although it is passed after it.
 */
const stage = (sign: Part, bar: Part, end: Part, awards: Part): Box =>
  stack(
    { h: 136 },
    picture('CommonRes/row')(FILL),
    row(
      { ...FILL, left: 18, right: 12, bottom: 6, gap: GAP.near },
      sign,
      column({ grow: true, gap: GAP.tight, justify: 'center' }, end, bar),
      awards,
    ),
  );

export const UnionLivenessWnd = component(
  'lpxygx',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    curValue: text,
    ruleBtn: RuleButton,
    desStr_2: text,
    desStr_3: text,
    progressBar_0: UnionProgressBar,
    progressBar_1: UnionProgressBar,
    progressBar_2: UnionProgressBar,
    progressBar_3: UnionProgressBar,
    bgIcon_0: UnionLivenessBtn,
    bgIcon_1: UnionLivenessBtn,
    bgIcon_2: UnionLivenessBtn,
    bgIcon_3: UnionLivenessBtn,
    awardCell_0: UnionLivenessAwardCell,
    awardCell_1: UnionLivenessAwardCell,
    awardCell_2: UnionLivenessAwardCell,
    awardCell_3: UnionLivenessAwardCell,
    jinDuValue_0: text,
    jinDuValue_1: text,
    jinDuValue_2: text,
    jinDuValue_3: text,
  },
  (m) => {
    // Shared by the four values, so that the stages can't drift apart in style.
    const end = { style: 'heading', size: 26 } as const;
    // Narrows each award list from its own 340 to 330, which leaves more of the row to the bar.
    const awards = { w: 330 } as const;
    // The stages are written out because their parts are separate fields; each call must take all
    // four parts with the same suffix, or a box would show the state of another stage.
    return dialog(
      { frame: m.comWindow, behind: m.bgMask },
      row({ h: 60, gap: GAP.near }, m.curValue({ style: 'heading', size: 30, grow: true }), m.ruleBtn),
      m.desStr_2({ style: 'small' }),
      stage(m.bgIcon_0, m.progressBar_0, m.jinDuValue_0(end), m.awardCell_0(awards)),
      stage(m.bgIcon_1, m.progressBar_1, m.jinDuValue_1(end), m.awardCell_1(awards)),
      stage(m.bgIcon_2, m.progressBar_2, m.jinDuValue_2(end), m.awardCell_2(awards)),
      stage(m.bgIcon_3, m.progressBar_3, m.jinDuValue_3(end), m.awardCell_3(awards)),
      m.desStr_3({ style: 'small', at: 'center' }),
    );
  },
);
