// Who is the strongest: rulers, alliances, fighters of the arena, and who gives the most.
import { CommonFullScreenWnd, ComRankCell, TabButton } from '../CommonRes';
import { component, emptyText, fullScreen, list, listPanel, pages, stack, text } from '../form';

/**
 * Shows one ranking at a time under a row of tabs, with the player's own place above the list in
 * the same kind of cell as the rows. The text for an empty list names all four pages, so a new
 * page must be added there too.
 */
export const RankMainWnd = component(
  'r7c20',
  {
    rankTypeChange: pages('power', 'alliances', 'arena', 'redPackets'),
    titleBg: CommonFullScreenWnd,
    selfIndex: ComRankCell,
    tabList: list(TabButton),
    rankList: list(ComRankCell),
    noDateStr: text,
  },
  (m) =>
    fullScreen(
      m.titleBg,
      m.tabList({ layout: 'row', h: 70, gap: 6 }),
      stack({ h: 122 }, m.selfIndex({ w: 666 })),
      listPanel(
        m.rankList,
        { selection: 'none' },
        emptyText(m.noDateStr, m.rankTypeChange('power', 'alliances', 'arena', 'redPackets')),
      ),
    ),
);
