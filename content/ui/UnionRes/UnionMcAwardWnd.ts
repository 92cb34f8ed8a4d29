// The alliance's famous cities: what they yield, who governs all of them, and the tasks of those that aren't taken yet.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  TabButton,
} from '../CommonRes';
import {
  actions,
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  group,
  inPanel,
  list,
  loader,
  onSilk,
  pages,
  picture,
  row,
  spare,
  stack,
  tabs,
  text,
} from '../form';
import { awardRow, DROPS } from './cityAwards';

/**
 * Shows one of four tabs in a single panel: awards for small and for great cities, the governors
 * of cities, and city tasks. The window holds three lists on top of each other, and its pages
 * decide which list, or which text in place of a list, can be seen. The award cell has four forms
 * of its own. Its row serves both award and countdown, where only countdown adds the time bar,
 * while a title or a centred note replaces the row on the other two pages. The button to hand out
 * awards depends on IsCanReward as well.
 */
export const UnionMCAwardCell = component(
  'rtwofc',
  {
    AwardModel: pages('award', 'title', 'later', 'countdown'),
    IsCanReward: pages('no', 'yes'),
    barTime: CommGreenBar,
    awIcon: ComAwardIcon,
    fenPeibtn: ButtonSmall,
    titleCell: CMTitleLabel,
    ptList: list(ComAwardIcon),
    titleStr_0: text,
    txtDescTitle: spare(text),
    desStr_4: text,
    desStr_2: text,
    desStr_0: text,
  },
  (m) =>
    stack(
      { w: 650, h: 328 },
      awardRow(
        650,
        {
          icon: m.awIcon({ top: 0 }),
          title: m.titleStr_0,
          about: m.desStr_0,
          bar: m.barTime({ h: 32, show: m.AwardModel('countdown') }),
          button: m.fenPeibtn({ w: 140, purpose: 'main', show: m.IsCanReward('yes') }),
          inside: m.desStr_4,
          drops: m.ptList({ ...DROPS, w: 600 }),
        },
        m.AwardModel('award', 'countdown'),
      ),
      m.titleCell({ top: 4, show: m.AwardModel('title') }),
      stack(
        { ...FILL, show: m.AwardModel('later') },
        picture('CommonRes/row')(FILL),
        m.desStr_2({ style: 'body', at: 'center', ...FILL, left: 30, right: 30 }),
      ),
    ),
);

/**
 * A picture column of 170 stands beside the facts, which take the rest of the width. The margins
 * of 14 and 18 leave 204 of the 236 in height; the picture uses 130 of it and the button has to
 * fit into the remaining 74, less the gap.
 */
export const MCCityTaskInfo = component(
  'df18nm',
  {
    imgCity: loader,
    barTime: CommGreenBar,
    btnExAward: ButtonSmall,
    txtTaskTitle: text,
    cityName: text,
    desStr: text,
    txtTaskAwardTitle: text,
    txtTaskInfo: text,
    txtTaskAward: text,
  },
  (m) => {
    // Both text rows and the bar's row use this width of 130, so that what follows the labels
    // starts at the same place in all three.
    const label = { style: 'small', w: 130 } as const;
    // The height is fixed at 60 for up to two lines, with the text in the middle, so a short text
    // doesn't make its row lower than a long one.
    const value = { style: 'body', size: 22, grow: true, lines: 2, middle: true, h: 60 } as const;
    return stack(
      { w: 650, h: 236 },
      picture('CommonRes/row')(FILL),
      row(
        { left: 18, right: 18, top: 14, bottom: 18, gap: GAP.near },
        column(
          { w: 170, gap: GAP.near },
          m.imgCity({ h: 130, align: 'fill' }),
          m.btnExAward({ purpose: 'claim' }),
        ),
        column(
          { grow: true, gap: GAP.tight },
          m.cityName({ style: 'heading' }),
          row({ gap: GAP.tight, h: 34 }, m.desStr(label), m.barTime({ grow: true, w: 100 })),
          row({ gap: GAP.tight }, m.txtTaskTitle(label), m.txtTaskInfo(value)),
          row({ gap: GAP.tight }, m.txtTaskAwardTitle(label), m.txtTaskAward(value)),
        ),
      ),
    );
  },
);

/**
 * Two of these and a gap of 12 make 648, which fits the 650 of the cell that lists them in two
 * columns. A change of width here must keep to that sum.
 */
export const MCOneGuiShuCell = component(
  'r5b9ex',
  { btn: ButtonBig, cityName: text, desStr: text, imgCity: loader },
  (m) =>
    stack(
      { w: 318, h: 286 },
      picture('CommonRes/row')(FILL),
      column(
        { left: 14, right: 14, top: 10, bottom: 16, gap: GAP.tight },
        m.imgCity({ h: 96, align: 'fill' }),
        m.cityName({ style: 'heading', size: 24, at: 'center' }),
        m.desStr({ style: 'small', at: 'center', lines: 2, middle: true, h: 56 }),
        m.btn({ h: 60, align: 'center', w: 200, purpose: 'other' }),
      ),
    ),
);

/**
 * Two headings lie on the same spot and CityType shows one of them; they differ in title and
 * bgType. The list starts at 286, the height of one row of cities. As three cities already need
 * two rows, followHeight names the list whose height the cell goes by.
 */
export const MCGuiShuCell = component(
  'r5b9ev',
  { CityType: pages('small', 'great'), lstCity: list(MCOneGuiShuCell) },
  (m) =>
    column(
      { w: 650, gap: GAP.near },
      stack(
        { h: 48 },
        CMTitleLabel({ title: '@20758', show: m.CityType('small') }),
        CMTitleLabel({ title: '@20757', start: { bgType: 1 }, show: m.CityType('great') }),
      ),
      m.lstCity({ h: 286, layout: 'grid', columns: 2, gap: 12, selection: 'none' }),
    ),
  { followHeight: 'lstCity' },
);

/**
 * The tab buttons are handed over in the order of tabType's pages, cj, gj, gs, ts for small,
 * great, governors, tasks, which is the reverse of their declaration. Keep the two orders in step,
 * or a button opens another tab's content.
 */
export const UnionMcAwardWnd = component(
  'r5b9ey',
  {
    awardInfo: spare(text),
    tabType: pages('small', 'great', 'governors', 'tasks'),
    ActState: pages('none', 'register', 'awards', '3', 'noSmall', 'noGreat', 'smallLater', 'greatLater'),
    HasTask: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    recordBtn: ButtonSmall,
    btnTaskRank: ButtonSmall,
    lstCity: list(MCGuiShuCell),
    lstAward: list(UnionMCAwardCell),
    txtDesc: text,
    tab_tsBtn: TabButton,
    tab_gsBtn: TabButton,
    tab_gjBtn: TabButton,
    tab_cjBtn: TabButton,
    tabGroup: group,
    tabList: spare(list(TabButton)),
    lstTask: list(MCCityTaskInfo),
    txtTaskDesc: text,
    groupTask: group,
  },
  (m) => {
    // Small and great share one list and one text, so whoever changes the tab must also fill the
    // list for it. ActState then chooses between them: on awards the list shows, on noGreat the
    // text does, and on page 3 neither.
    const onAwards = m.tabType('small', 'great');
    // Each tab's content covers the whole panel, so these layers are kept apart by show alone and
    // not by their place.
    const whole = { ...FILL } as const;
    return fullScreen(
      onSilk(m.comWindow),
      m.tabGroup(tabs(m.tabType, m.tab_cjBtn, m.tab_gjBtn, m.tab_gsBtn, m.tab_tsBtn)),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        stack({ ...whole, show: [onAwards, m.ActState('awards')] }, inPanel(m.lstAward)),
        stack(
          { ...whole, show: onAwards },
          emptyText(
            m.txtDesc,
            m.ActState('none', 'register', 'noSmall', 'noGreat', 'smallLater', 'greatLater'),
          ),
        ),
        stack({ ...whole, show: m.tabType('governors') }, inPanel(m.lstCity)),
        m.groupTask(
          stack(
            { ...whole, show: m.tabType('tasks') },
            inPanel(m.lstTask, { show: m.HasTask('yes') }),
            emptyText(m.txtTaskDesc, m.HasTask('no')),
          ),
        ),
      ),
      actions(
        m.recordBtn({ w: 230, purpose: 'other' }),
        m.btnTaskRank({ w: 230, purpose: 'other', show: m.tabType('tasks') }),
      ),
    );
  },
);
