// What a city grows by: lists of tasks that lead the way.
import { RuleButton, SecondTabButton } from '../CommonRes';
import { component, GAP, list, listPanel, loader, sheetPage, text } from '../form';
import { poster } from './poster';
import { KiingManualTaskCell } from './shared';

/**
 * Stacks a poster, a row of tabs 66 high and the panel of tasks. The poster takes its picture,
 * sign and rules button by role, while loadTitle_2 goes in through over with a place of its own.
 * The two times follow as the poster's texts.
 */
export const DevelopCityCell = component(
  'o5nguv',
  {
    loadBg: loader,
    loadTitle: loader,
    loadTitle_2: loader,
    tabList: list(SecondTabButton),
    awardList: list(KiingManualTaskCell),
    timeDes: text,
    timeDes_2: text,
    btnRule: RuleButton,
  },
  (m) =>
    sheetPage(
      poster(
        {
          picture: m.loadBg,
          sign: m.loadTitle,
          rules: m.btnRule,
          over: [m.loadTitle_2({ left: 160, top: 30, w: 96, h: 96 })],
        },
        m.timeDes({ style: 'light' }),
        m.timeDes_2({ style: 'number' }),
      ),
      m.tabList({ layout: 'row', gap: GAP.tight, h: 66 }),
      listPanel(m.awardList),
    ),
);
