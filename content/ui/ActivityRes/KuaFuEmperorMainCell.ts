// A contest of servers for the throne: its stages, both sides, goals and rankings.
import { ButtonSmall, CommGreenBar, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  sheetPage,
  spare,
  stack,
  tabs,
  text,
} from '../form';
import { poster } from './poster';
import { JieDuanBtn, WorldBossBoxCell } from './shared';

/** Where the sides meet: the marker stands by their points. */
export const KuaFuProgressCell = component('psfyue', { moveIcon: loader }, (m) =>
  stack(
    { w: 240, h: 48 },
    picture('CommonRes/barBack')({ left: 0, right: 0, h: 28 }),
    m.moveIcon({ left: 96, w: 48, h: 48, url: 'ui://CommonRes/knob' }),
  ),
);

/**
 * One cell serves both sides: showColor picks the blue or the red ribbon, which fill the same
 * place. The name takes 10 to 40 from the top and the points 42 to 74, so they don't meet within
 * the 84. The button hangs 8 below the cell, so a parent that clips to the cell's bounds would cut
 * it. The member wrapped in spare is declared but has no place in the layout.
 */
export const KuaFuFlagCell = component(
  'psfyu1',
  {
    showColor: pages('blue', 'red'),
    showBtn: pages('no', 'yes'),
    loadBg: spare(loader),
    checkBtn: ButtonSmall,
    scoreValue: text,
    serverName: text,
  },
  (m) =>
    stack(
      { w: 210, h: 84 },
      picture('CommonRes/ribbonBlue')({ ...FILL, show: m.showColor('blue') }),
      picture('CommonRes/ribbon')({ ...FILL, show: m.showColor('red') }),
      m.serverName({ style: 'light', at: 'center', left: 30, right: 30, top: 10, h: 30 }),
      m.scoreValue({ style: 'number', at: 'center', left: 30, right: 30, top: 42, h: 32 }),
      m.checkBtn({ w: 120, bottom: -8, show: m.showBtn('yes') }),
    ),
);

/** Nobody sees it: rankings have tabs of their own. */
export const KuaFuRankBtn = button(
  'ndf7uh',
  { btnType: pages(4), desStr: text, desStr_2: text },
  ({ desStr, desStr_2 }) => column({ w: 150, h: 84 }, desStr, desStr_2),
);

/**
 * The boxes are passed as 0, 1, 2 from left to right, against the order of their declaration, and
 * are pushed to the right end of the bar below them. The column with boxes and bar takes what is
 * left of 650 - 40 = 610 after the 120 of the score and one gap.
 */
export const KuaFuAwardCell = component(
  'ndf7ug',
  {
    rankBtn: spare(KuaFuRankBtn),
    progress: CommGreenBar,
    box_2: WorldBossBoxCell,
    box_1: WorldBossBoxCell,
    box_0: WorldBossBoxCell,
    curScore: text,
  },
  (m) =>
    stack(
      { w: 650, h: 180 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 20, right: 20, gap: GAP.near },
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          row({ gap: 50, justify: 'end' }, m.box_0, m.box_1, m.box_2),
          m.progress({ h: 30 }),
        ),
        m.curScore({ style: 'heading', at: 'center', w: 120 }),
      ),
    ),
);

/**
 * Three tabs lead to two columns. 'goals' has its own list, while 'players' and 'alliances' share
 * one list, one own-rank cell and one button, so whoever changes the tab must also refill the list
 * and the cell, or the old ranking stays under the new tab. Stages, flags and points stand above
 * the tabs and don't depend on them. The tab ground comes before the tab group in its stack, so
 * the tabs lie over it. The members wrapped in spare aren't placed.
 */
export const KuaFuEmperorMainCell = component(
  'psfytz',
  {
    tabType: pages('goals', 'players', 'alliances'),
    loadBg: loader,
    btnBg: loader,
    progressBar: KuaFuProgressCell,
    leftFlagCell: KuaFuFlagCell,
    rightFlagCell: KuaFuFlagCell,
    loadTitle: spare(loader),
    ruleBtn: RuleButton,
    tabBtn_2: TabButton,
    tabBtn_1: TabButton,
    tabBtn_0: TabButton,
    tabGroup: group,
    jieDuanBtn_4: JieDuanBtn,
    jieDuanBtn_3: JieDuanBtn,
    jieDuanBtn_2: JieDuanBtn,
    jieDuanBtn_1: JieDuanBtn,
    jieDuanBtn_0: JieDuanBtn,
    curOverTimeDes: text,
    awardList: list(KuaFuAwardCell),
    goKuaFuBtn: spare(ButtonSmall),
    deadInfoBtn: spare(ButtonSmall),
    allRankList: list(ComRankCell_2),
    myRankCell: ComRankCell_2,
    checkAwardBtn: ButtonSmall,
    desStr: text,
    desStr_2: text,
  },
  (m) =>
    sheetPage(
      poster(
        { h: 200, picture: m.loadBg, rules: m.ruleBtn },
        m.desStr({ style: 'light', lines: 2, middle: true }),
        m.curOverTimeDes({ style: 'number' }),
      ),
      row(
        { gap: GAP.tight, justify: 'center' },
        ...[m.jieDuanBtn_0, m.jieDuanBtn_1, m.jieDuanBtn_2, m.jieDuanBtn_3, m.jieDuanBtn_4],
      ),
      m.desStr_2({ style: 'heading', size: 24, at: 'center' }),
      row({ gap: GAP.tight, justify: 'center' }, m.leftFlagCell, m.progressBar, m.rightFlagCell),
      stack({ h: 66 }, m.btnBg(FILL), m.tabGroup(tabs(m.tabType, m.tabBtn_0, m.tabBtn_1, m.tabBtn_2))),
      stack(
        { grow: true },
        column({ ...FILL, show: m.tabType('goals') }, listPanel(m.awardList)),
        column(
          { ...FILL, gap: GAP.near, show: m.tabType('players', 'alliances') },
          listPanel(m.allRankList, { empty: '@21757' }),
          stack({ h: 118 }, m.myRankCell()),
          stack({ h: 68 }, m.checkAwardBtn({ w: 240 })),
        ),
      ),
    ),
);
