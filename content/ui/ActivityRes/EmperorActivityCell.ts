// The war for the throne as a page of the activities: when it comes, and who reigns until then.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import {
  actions,
  button,
  column,
  component,
  FILL,
  GAP,
  group,
  loader,
  pages,
  picture,
  row,
  sheetPage,
  stack,
  text,
} from '../form';

/**
 * Builds a page from a banner with the time, a large view of the city and a row of three buttons.
 * The city view is a button of its own, with the picture at the back, a ribbon with text across it
 * and a plate for the emperor at the bottom. Two switches sit on that plate, the page emperor of
 * showHead and the group around it, so it is seen only if both let it show.
 */
export const EmperorCityCell = button(
  'rjwyr3',
  {
    showHead: pages('nobody', 'emperor'),
    loadBg: loader,
    loadIcon: loader,
    loadName: loader,
    iconPlayer: ComPlayerHeadIcon,
    jobName: text,
    playerName: text,
    showGroup: group,
    desStr: text,
  },
  (m) =>
    stack(
      { w: 694, h: 744 },
      m.loadBg({ ...FILL, url: 'mc_bg_1_png', fill: 'cover' }),
      m.loadIcon({ w: 660, h: 500, top: 20 }),
      stack(
        { w: 340, h: 56, top: 516 },
        picture('CommonRes/ribbon')(FILL),
        m.desStr({ style: 'number', size: 28, at: 'center', ...FILL, left: 50, right: 50 }),
      ),
      m.showGroup(
        stack(
          { w: 500, h: 130, bottom: 24, show: m.showHead('emperor') },
          picture('CommonRes/dark')(FILL),
          row(
            { ...FILL, left: 18, right: 18, gap: GAP.near },
            m.iconPlayer({ w: 100, h: 100 }),
            column(
              { grow: true, justify: 'center' },
              row(
                { gap: GAP.tight },
                m.loadName({ w: 106, h: 28 }),
                m.jobName({ style: 'light', grow: true }),
              ),
              m.playerName({ style: 'number', size: 26, lines: 2, middle: true, h: 66 }),
            ),
          ),
        ),
      ),
    ),
);

/**
 * The time stands on a dark plate of 84 that begins 14 above the bottom. The row of 76 begins at
 * 18, which leaves 4 of the plate free below and above it. Of the page's three parts only the city
 * cell grows, so it takes the height that the banner and the buttons leave.
 */
export const EmperorActivityCell = component(
  'rjwyr2',
  {
    ActState: pages('peace', 'war'),
    checkRuleBtn: ButtonSmall,
    checkAwardBtn: ButtonSmall,
    cityCell: EmperorCityCell,
    baoMingBtn: ButtonSmall,
    timeLoader: loader,
    loadTimeTxt: loader,
    txtLastTime: text,
  },
  (m) =>
    sheetPage(
      stack(
        { h: 230 },
        m.timeLoader({ ...FILL, fill: 'cover' }),
        picture('CommonRes/dark')({ w: 380, bottom: 14, h: 84 }),
        row(
          { w: 340, bottom: 18, h: 76, gap: GAP.near, justify: 'center' },
          m.loadTimeTxt({ w: 60, h: 60 }),
          m.txtLastTime({ style: 'title', size: 40, w: 230 }),
        ),
      ),
      m.cityCell({ grow: true }),
      actions(
        m.checkRuleBtn({ w: 190 }),
        m.baoMingBtn({ w: 220, h: 76, purpose: 'main' }),
        m.checkAwardBtn({ w: 190 }),
      ),
    ),
);
