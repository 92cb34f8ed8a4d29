// Who is ahead in this round of the war between servers.
import { CommonFullScreenWnd, ComRankCell } from '../CommonRes';
import { component, emptyText, fullScreen, list, listPanel, pages, text } from '../form';

/**
 * Shows the ranks of one round in a full-screen frame, without tabs or buttons. NoData swaps the
 * list for a sentence, while the player's own rank below stays in both cases.
 */
export const CSScuffleBattleRankWnd = component(
  'c3red',
  {
    NoData: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    lstRank: list(ComRankCell),
    selfInfo: ComRankCell,
    noDateStr: text,
  },
  ({ NoData, comPanel, lstRank, selfInfo, noDateStr }) =>
    fullScreen(
      comPanel,
      listPanel(lstRank, { gap: 8, show: NoData('no') }, emptyText(noDateStr, NoData('yes'))),
      selfInfo({ align: 'center' }),
    ),
);
