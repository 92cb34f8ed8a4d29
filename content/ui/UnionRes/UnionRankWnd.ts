// How members compare: by power, and by what they have given.
import { CommonFullScreenWnd, ComRankCell, TabButton } from '../CommonRes';
import {
  column,
  component,
  emptyText,
  fullScreen,
  GAP,
  group,
  list,
  listPanel,
  onSilk,
  pages,
  tabs,
  text,
} from '../form';

/**
 * Ranks members in one list under a row of tabs, with the player's own place below it in the same
 * kind of cell. The second row of tabs shows only while given is chosen, and rankDetails keeps its
 * choice apart from the main one. As all rankings share the list, it has to be filled anew, and
 * hasAny set, when either choice changes.
 */
export const UnionRankWnd = component(
  'sqezko',
  {
    lRankTypeChange: pages('power', 'given', 'kills'),
    rankDetails: pages(3),
    hasAny: pages('no', 'yes'),
    titleBg: CommonFullScreenWnd,
    rankList: list(ComRankCell),
    noDateStr: text,
    lRankType3: TabButton,
    lRankType2: TabButton,
    lRankType1: TabButton,
    dType3: TabButton,
    dType2: TabButton,
    dType1: TabButton,
    selfIndex: ComRankCell,
    showSelfGroup: group,
  },
  (m) =>
    fullScreen(
      onSilk(m.titleBg),
      tabs(m.lRankTypeChange, m.lRankType1, m.lRankType2, m.lRankType3),
      {
        ...column(
          { grow: true, gap: GAP.near },
          column({ show: m.lRankTypeChange('given') }, tabs(m.rankDetails, m.dType1, m.dType2, m.dType3)),
          listPanel(m.rankList, {}, emptyText(m.noDateStr, m.hasAny('no'))),
        ),
        closes: true,
      },
      m.showSelfGroup(column(m.selfIndex({ align: 'center' }))),
    ),
);
