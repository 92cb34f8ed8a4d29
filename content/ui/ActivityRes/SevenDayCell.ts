// Seven days of goals: the chest that they fill, the market, and the goals of each day.
import { ComAwardGetCell, CommGreenBar, ComRedDot, RuleButton, SecondTabButton } from '../CommonRes';
import { component, FILL, GAP, list, listPanel, loader, sheetPage, stack, text } from '../form';
import { poster } from './poster';
import { SubMenuButton } from './shared';

export const SevenDayCell = component(
  'rhbzeu',
  {
    loadBg: loader,
    loadTitle: loader,
    progressBar: CommGreenBar,
    ruleBtn: RuleButton,
    proGressBarValue: text,
    timeStr: text,
    desStr: text,
    maxTitleList: list(SecondTabButton),
    minTitleList: list(SubMenuButton),
    boxIcon: loader,
    exchangeIcon: loader,
    getNumStr: ComRedDot,
    exchangeRP: ComRedDot,
    awardTypeList: list(ComAwardGetCell),
    getTimeStr: text,
  },
  (m) =>
    sheetPage(
      poster(
        {
          h: 300,
          picture: m.loadBg,
          over: [
            m.loadTitle({ left: 26, top: 20, w: 110, h: 110 }),
            m.ruleBtn({ left: 320, top: 24 }),
            stack(
              { right: 190, top: 34, w: 110, h: 110 },
              m.exchangeIcon(FILL),
              m.exchangeRP({ right: 0, top: 0 }),
            ),
            stack(
              { right: 34, top: 20, w: 130, h: 130 },
              m.boxIcon({ ...FILL, url: 'ui://ActivityRes/hoard' }),
              m.getNumStr({ right: 4, top: 0 }),
            ),
            m.getTimeStr({ style: 'light', at: 'right', right: 26, w: 226, top: 156 }),
          ],
        },
        m.desStr({ style: 'light', lines: 2, middle: true }),
        stack({ h: 32 }, m.progressBar(FILL), m.proGressBarValue({ style: 'number', at: 'center', ...FILL })),
        m.timeStr({ style: 'light' }),
      ),
      m.maxTitleList({ layout: 'row', gap: GAP.tight, h: 66 }),
      m.minTitleList({ layout: 'row', gap: GAP.tight, h: 58 }),
      listPanel(m.awardTypeList),
    ),
);
