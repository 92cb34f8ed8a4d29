// Who is ahead in a war between servers, altogether and in each round.
import { ButtonBig, CommonFullScreenWnd, ComRankCell, TabButton } from '../CommonRes';
import {
  actions,
  component,
  emptyText,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  spare,
  text,
} from '../form';

/**
 * Stacks tabs, a list of ranks, the player's own rank and a button in a full-screen frame. NoData
 * decides whether the list or the sentence in its stead is seen. The own rank uses the same cell
 * as the list and stands outside it, so it doesn't scroll away.
 */
export const CSScuffleActivityRankWnd = component(
  'c3re0',
  {
    PageIndex: pages(3),
    NoData: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    btnBg: spare(loader),
    lstRank: list(ComRankCell),
    tabList: list(TabButton),
    selfInfo: ComRankCell,
    noDateStr: text,
    btnOK: ButtonBig,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.tabList({ layout: 'row', gap: GAP.tight, h: 68 }),
      listPanel(m.lstRank, { gap: 8, show: m.NoData('no') }, emptyText(m.noDateStr, m.NoData('yes'))),
      m.selfInfo({ align: 'center' }),
      actions(m.btnOK({ w: 260, purpose: 'claim' })),
    ),
);
