// Rewards of the day for videos.
import { CMTitleLabel } from '../CommonRes';
import { component, list, listPanel, loader, sheetPage, text } from '../form';
import { poster } from './poster';
import { ZQJZAwardCell } from './shared';

/**
 * Lays out a sheet page from top to bottom: a poster with picture, sign and a light line of text,
 * then a title, then the list of awards, which takes no selection.
 */
export const AdExpertCell = component(
  'huuobe',
  {
    loadBg: loader,
    loadTitle: loader,
    titleCell: CMTitleLabel,
    timeDes: text,
    awardList: list(ZQJZAwardCell),
  },
  (m) =>
    sheetPage(
      poster({ picture: m.loadBg, sign: m.loadTitle, h: 216 }, m.timeDes({ style: 'light' })),
      m.titleCell({ w: 560, align: 'center' }),
      listPanel(m.awardList, { selection: 'none' }),
    ),
);
