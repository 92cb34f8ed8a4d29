// What can be done today: the functions of a server's first seven days, later the activities of the week.
import { ButtonSmall, CloseButton, ComAwardIcon } from '../CommonRes';
import {
  column,
  component,
  drawing,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  SCENE,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * `Model` alone decides which text is seen, so the words must go into the right one: `desStr_0`
 * for `day` and `locked`, `desStr_1` for `chosen`, `desStr_2` with `txtDay` for `weekday` and
 * `today`. A text set for another page stays hidden.
 */
export const BtnOpenDay = component(
  'fjdsm1',
  {
    Model: pages('day', 'chosen', 'locked', 'weekday', 'today'),
    LoginDay: pages(8),
    WeekDay: pages(8),
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    txtDay: text,
  },
  (m) => {
    // `left` and `right` come after the spread of `FILL` so that they win over it; the words then
    // have 84 − 8 = 76 of the width.
    const words = { size: 22, at: 'center', ...FILL, left: 4, right: 4 } as const;
    // Both pages of the week show the same two lines; `today` differs by the tint and the frame.
    const inWeek = m.Model('weekday', 'today');
    // The two lines share one style, so that neither stands out from the other.
    const date = { style: 'small', size: 22, at: 'center' } as const;
    // Later parts lie over earlier ones: first the plate, then the tint and frame of a chosen day
    // or today, then the words, with the lock on top in the corner.
    return stack(
      { w: 84, h: 84 },
      picture('CommonRes/row')(FILL),
      drawing({
        left: 7,
        right: 7,
        top: 7,
        bottom: 9,
        fill: 0xe2ad55,
        fillAlpha: 0.7,
        show: m.Model('chosen', 'today'),
      }),
      picture('CommonRes/selected')({ ...FILL, show: m.Model('chosen', 'today') }),
      m.desStr_0({ ...words, style: 'small', show: m.Model('day', 'locked') }),
      m.desStr_1({ ...words, style: 'heading', show: m.Model('chosen') }),
      column(
        { ...FILL, left: 8, right: 8, justify: 'center', show: inWeek },
        m.desStr_2(date),
        m.txtDay(date),
      ),
      picture('CommonRes/lock')({ w: 30, h: 30, right: 0, top: 0, show: m.Model('locked') }),
    );
  },
);

/**
 * `Type` swaps the left side: one long text, or a name with a row of rewards. Both begin at 24 and
 * are 330 wide, so they end at 354, well before the button, whose left edge is at 640 − 12 − 164 =
 * 464. The list is 440 wide before its scale of 0.76, which brings it to about 334. `HideJump`
 * removes the button whichever `Type` is set.
 */
export const FunListCell = component(
  'brn4hr',
  {
    Type: pages('text', 'rewards'),
    HideJump: pages('no', 'yes'),
    imgLoader: loader,
    txtName: text,
    txtDesc: text,
    lstAwards: list(ComAwardIcon),
    btnGo: ButtonSmall,
  },
  (m) =>
    stack(
      { w: 640, h: 190 },
      m.imgLoader({ ...FILL, ...SCENE }),
      m.txtDesc({
        style: 'light',
        size: 26,
        lines: 4,
        middle: true,
        left: 24,
        top: 20,
        bottom: 20,
        w: 330,
        show: m.Type('text'),
      }),
      column(
        { left: 24, top: 18, bottom: 14, w: 330, gap: GAP.tight, show: m.Type('rewards') },
        m.txtName({ style: 'title', size: 28 }),
        // Four have room beside the picture.
        m.lstAwards({ w: 440, h: 104, scale: 0.76, layout: 'row', gap: 6, selection: 'none' }),
      ),
      m.btnGo({ w: 164, right: 12, bottom: 10, purpose: 'main', show: m.HideJump('no') }),
    ),
);

/**
 * The margins leave 714 − 60 = 654 for the column, and a week of days fits that exactly: 7 × 84 +
 * 6 × 11 = 654. Changing the width of a day, the gap or the margins breaks this fit. The cells of
 * `lstFun`, 640 wide, fit as well. `IsNone` has to be set along with the list, for it is what
 * shows the picture and words for an empty day. The close button comes last because it hangs over
 * the corner of the panel.
 */
export const TodayFunListPanel = component(
  'xvinp5',
  {
    IsNone: pages('no', 'yes'),
    adLoader: loader,
    titleLoader: loader,
    imgNone: loader,
    btnClose: CloseButton,
    lstDay: list(BtnOpenDay),
    lstFun: list(FunListCell),
  },
  (m) =>
    stack(
      SCREEN,
      mask,
      stack(
        { w: 714, h: 1180 },
        picture('CommonRes/panel')(FILL),
        column(
          { left: 30, right: 30, top: 30, bottom: 38, gap: GAP.near },
          stack(
            { h: 200 },
            m.adLoader({ ...FILL, ...SCENE }),
            row(
              { left: 28, right: 300, gap: GAP.near },
              m.titleLoader({ w: 84, h: 84 }),
              text({ style: 'title', size: 40, text: '@23501', grow: true }),
            ),
          ),
          m.lstDay({ h: 88, layout: 'row', gap: 11, rowsAt: 'center', selection: 'none' }),
          listPanel(
            m.lstFun,
            { selection: 'none' },
            column(
              { w: 400, gap: GAP.near, show: m.IsNone('yes') },
              m.imgNone({ w: 160, h: 160, align: 'center' }),
              text({ style: 'light', size: 26, at: 'center', text: '@today.none' }),
            ),
          ),
        ),
        m.btnClose({ right: -2, top: -14 }),
      ),
    ),
);
