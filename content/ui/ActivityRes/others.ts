// Parts of ActivityRes that no window names.
import { ComAuctionCell, ComItemIcon, ComRedDot } from '../CommonRes';
import { button, component, label, list, pages, SCREEN, stack, text } from '../form';

/**
 * Registers components that other windows don't import by name, mostly as a bare id, some with the
 * members that code may reach. Only AuctionActivityCell brings a layout.
 */
export const SubPageButton = button('gnx4h9', { ShowRedDot: pages(2), redDot: ComRedDot });

export const PowerRankCheckAwardCell = component('frhwnh', {
  RankIndex: pages(5),
  txtRank: text,
  list: list(ComItemIcon),
});

export const AcTitleLabel = label('ot8z0c');

export const AnswerAwardCell = component('si16s5');

export const AnswerInfoCell = component('ebjfrh');

/**
 * Top and bottom are both set, so the height of the inner cell follows from SCREEN: what is left
 * after 206 above and 34 below.
 */
export const AuctionActivityCell = component('dq2zdc', { auctionCell: ComAuctionCell }, (m) =>
  stack(SCREEN, m.auctionCell({ w: 698, top: 206, bottom: 34 })),
);

export const BaseAnswerCell_2 = component('f9cicy');

export const BonfireAwardCell = component('nr7cj7');

export const CSScuffleFightLine = component('kcdq1x');
