// Lists of tasks on one page, each with a tab of its own.
import { ComAwardGetCell, RuleButton, SecondTabButton } from '../CommonRes';
import { component, GAP, list, listPanel, loader, sheetPage, text } from '../form';
import { poster } from './poster';

export const SuperMainCell = component(
  'f3czut',
  {
    loadBg: loader,
    loadIcon: loader,
    ruleBtn: RuleButton,
    awardList: list(ComAwardGetCell),
    desStr: text,
    overTimeDes: text,
    tabList: list(SecondTabButton),
  },
  (m) =>
    sheetPage(
      poster(
        { h: 250, picture: m.loadBg, sign: m.loadIcon, rules: m.ruleBtn },
        m.desStr({ style: 'light' }),
        m.overTimeDes({ style: 'number' }),
      ),
      m.tabList({ layout: 'row', gap: GAP.tight, h: 66 }),
      listPanel(m.awardList, { selection: 'none' }),
    ),
);
