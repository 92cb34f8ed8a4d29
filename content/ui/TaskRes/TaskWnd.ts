// The tasks: the story's chapter, the main line, and those of the day with their boxes.
import {
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  line,
  TabButton,
} from '../CommonRes';
import {
  COLOR,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  pages,
  picture,
  row,
  stack,
  strip,
  tabs,
  text,
} from '../form';

/**
 * The common size of the three pages. TaskWnd stretches them with FILL, so these numbers are the
 * size they have on their own.
 */
const PAGE = { w: 694, h: 1100 };
/**
 * `as const` keeps 'row' a literal, which the type of `layout` needs. The chapter's list adds
 * `grow` and a width to it.
 */
const REWARDS = { layout: 'row', gap: GAP.tight, h: 104 } as const;
/**
 * PlotAwardCell raises the height to 100 for its end stack, to give the text of two lines more
 * room than the button needs.
 */
const BUTTON = { w: 150, h: 64 };
/**
 * Negative edges let the frame reach 6 beyond the strip on each side, so it comes out 12 wider and
 * 12 higher than the task.
 */
const AROUND = { left: -6, right: -6, top: -6, bottom: -6 };

/**
 * The 1 in `changes` is the index of the page 'next' in the list above it, so reordering the pages
 * would colour the wrong line. On 'now' the text keeps its usual colour.
 */
export const PlotTaskAttrText = component(
  'dsv68d',
  { isNext: pages('now', 'next'), desStr: text },
  ({ isNext, desStr }) =>
    line({ w: 300 }, desStr({ grow: true, by: isNext.changes({ color: { 1: COLOR.jade } }) })),
);

/**
 * TaskPlotInfo places this cell twice, for two stages side by side; isNext tells which of the two
 * name labels is seen. The attributes take the height that the fixed parts leave over.
 */
export const PlotTaskInfoCell = component(
  'lo1gzb',
  {
    isNext: pages('now', 'next'),
    curNameStr: text,
    nextNameStr: text,
    desStr: text,
    contentStr: text,
    attrList: list(PlotTaskAttrText),
  },
  (m) => {
    // Both names lie in the same space, so they share one look and differ in `show` alone.
    const name = { style: 'heading', size: 24, at: 'center', ...FILL } as const;
    return stack(
      { w: 340, h: 260 },
      picture('CommonRes/row')(FILL),
      column(
        { left: 16, right: 16, top: 14, bottom: 12, gap: GAP.tight },
        stack(
          { h: 34 },
          m.curNameStr({ ...name, show: m.isNext('now') }),
          m.nextNameStr({ ...name, show: m.isNext('next') }),
        ),
        m.contentStr({ size: 22, lines: 3, h: 76 }),
        m.desStr({ style: 'small' }),
        m.attrList({ grow: true, h: 60, gap: 2 }),
      ),
    );
  },
);

/**
 * The end of the strip holds three things in one place, one for each page of getState: the button,
 * the check mark, or a text saying why not yet. The rewards stay visible in all three.
 */
export const PlotAwardCell = component(
  'yqybn5',
  {
    getState: pages('open', 'claimed', 'later'),
    titleDes: text,
    desStr: text,
    txtInfo_1: text,
    list: list(ComItemIcon),
    getBtn: ButtonSmall,
  },
  (m) =>
    strip(
      {
        h: 200,
        title: m.titleDes,
        end: stack(
          { ...BUTTON, h: 100 },
          m.getBtn({ ...BUTTON, show: m.getState('open') }),
          picture('CommonRes/checkOn')({ show: m.getState('claimed') }),
          m.txtInfo_1({
            style: 'small',
            at: 'center',
            lines: 2,
            middle: true,
            ...FILL,
            show: m.getState('later'),
          }),
        ),
      },
      m.desStr({ style: 'small' }),
      m.list(REWARDS),
    ),
);

/**
 * Both columns start from the same small width of 10 and grow, so they share the row evenly
 * whatever their contents measure. isMax 'yes' hides the second one, title included, as no further
 * stage is left to show. The task list comes last and takes the height that remains.
 */
export const TaskPlotInfo = component(
  'wnvgkj',
  {
    isMax: pages('no', 'yes'),
    IsFullComplete: pages('no', 'yes'),
    titleCell_0: CMTitleLabel,
    plotTaskInfoCell_0: PlotTaskInfoCell,
    plotTaskInfoCell_1: PlotTaskInfoCell,
    titleCell_1: CMTitleLabel,
    taskList: list(PlotAwardCell),
    zjList: list(ComAwardIcon),
    zjGetBtn: ButtonSmall,
    txtTip: text,
  },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      row(
        { gap: GAP.near },
        column(
          { w: 10, grow: true, gap: GAP.tight },
          m.titleCell_0({ align: 'fill' }),
          m.plotTaskInfoCell_0({ align: 'fill' }),
        ),
        column(
          { w: 10, grow: true, gap: GAP.tight, show: m.isMax('no') },
          m.titleCell_1({ align: 'fill' }),
          m.plotTaskInfoCell_1({ align: 'fill' }),
        ),
      ),
      row(
        { gap: GAP.near, h: 112 },
        m.zjList({ ...REWARDS, grow: true, w: 100 }),
        m.zjGetBtn({ ...BUTTON, purpose: 'claim' }),
      ),
      m.txtTip({ style: 'small', at: 'center', show: m.IsFullComplete('yes') }),
      listPanel(m.taskList),
    ),
);

/**
 * Serves the main line and the daily tasks alike. BtnControl has five pages but three looks and an
 * empty one: 'goThere' and 'go' both show btnGoto, 'claim' shows btnReceive, 'claimed' the check
 * mark, and 'none' nothing. The frame around the strip depends on BgControl instead, so code has
 * to set both when a task is done.
 */
export const TaskCell = component(
  'nc6y8i',
  {
    BtnControl: pages('goThere', 'none', 'claim', 'go', 'claimed'),
    BgControl: pages('plain', 'first', 'second', 'done'),
    CornerControl: pages(2),
    txtName: text,
    lstReward: list(ComAwardIcon),
    btnReceive: ButtonSmall,
    btnGoto: ButtonSmall,
  },
  (m) =>
    strip(
      {
        h: 176,
        title: m.txtName,
        over: [picture('CommonRes/selected')({ ...AROUND, show: m.BgControl('done') })],
        end: stack(
          BUTTON,
          m.btnReceive({ ...FILL, show: m.BtnControl('claim') }),
          m.btnGoto({ ...FILL, show: m.BtnControl('goThere', 'go') }),
          picture('CommonRes/checkOn')({ show: m.BtnControl('claimed') }),
        ),
      },
      m.lstReward(REWARDS),
    ),
);

/**
 * Nothing but the list, which gets the whole page.
 */
export const TaskThreadPage = component('l3purz', { lstThread: list(TaskCell) }, ({ lstThread }) =>
  column(PAGE, listPanel(lstThread)),
);

/** The boxes stand on the bar: code puts them there. */
export const TaskDailyPage = component(
  'rm6o47',
  { boxBar: CommGreenBar, lbTaskNum: text, txtTaskNum: text, lstTask: list(TaskCell) },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      row(
        { gap: GAP.tight, h: 36, pad: [0, 12] },
        m.lbTaskNum({ grow: true }),
        m.txtTaskNum({ w: 160, at: 'right' }),
      ),
      stack({ h: 120 }, m.boxBar({ left: 20, right: 50, bottom: 10 })),
      listPanel(m.lstTask),
    ),
);

/**
 * The three pages lie in one stack and PageIndex shows one of them, so their state stays apart.
 * The buttons are handed to `tabs` in the order of the pages: story, main, daily. A new page needs
 * its name, its button and its entry in the stack at the same position.
 */
export const TaskWnd = component(
  'ao7k0u',
  {
    PageIndex: pages('story', 'main', 'daily'),
    comFull: CommonFullScreenWnd,
    subPlotInfo: TaskPlotInfo,
    subThreadPage: TaskThreadPage,
    subDailyPage: TaskDailyPage,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
  },
  (m) =>
    fullScreen(
      m.comFull,
      tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3),
      stack(
        { grow: true },
        m.subPlotInfo({ ...FILL, show: m.PageIndex('story') }),
        m.subThreadPage({ ...FILL, show: m.PageIndex('main') }),
        m.subDailyPage({ ...FILL, show: m.PageIndex('daily') }),
      ),
    ),
);
