// What deeds in a war between servers are worth.
import { CommonWindow, TabButton } from '../CommonRes';
import {
  COLOR,
  component,
  dialog,
  drawing,
  FILL,
  group,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';

/**
 * Lists deeds with their worth under three tabs. A line shows the name at the left and the value
 * at the right, and IsDouble lays a faint gold over the strip but under the texts, so they stay
 * readable.
 */
export const ScuffleScoreLine = component(
  'c3reb',
  { IsDouble: pages('no', 'yes'), txtValue: text, txtName: text },
  (m) =>
    stack(
      { w: 560, h: 60 },
      picture('CommonRes/row')(FILL),
      drawing({ ...FILL, fill: COLOR.gold, fillAlpha: 0.18, radius: 8, show: m.IsDouble('yes') }),
      row(
        { ...FILL, left: 50, right: 50 },
        m.txtName({ style: 'heading', size: 24, grow: true }),
        m.txtValue({ style: 'heading', size: 24, at: 'right', w: 160 }),
      ),
    ),
);

/**
 * The buttons go to tabs in the order 1, 2, 3, as many as PageIndex has pages; the order in which
 * they are declared doesn't matter for that. One list and one pair of headings serve all three
 * pages, so code has to fill them for the page that is open.
 */
export const CSScuffleScoreInfoPanel = component(
  'c3rec',
  {
    PageIndex: pages('troops', 'cities', 'rulers'),
    bgMask: mask,
    comWindow: CommonWindow,
    btnPage3: TabButton,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupPage: group,
    lstScore: list(ScuffleScoreLine),
    txtTitle1: text,
    txtTitle2: text,
  },
  (m) =>
    dialog(
      { h: 1000, frame: m.comWindow, behind: m.bgMask },
      m.groupPage(tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3)),
      row(
        { h: 40 },
        m.txtTitle1({ style: 'heading', size: 24, grow: true }),
        m.txtTitle2({ style: 'heading', size: 24, at: 'right', w: 200 }),
      ),
      listPanel(m.lstScore),
    ),
);
