// What a report brings: rewards, or merits of a war between servers.
import { CMTitleLabel, ComAwardIcon } from '../CommonRes';
import { column, component, FILL, list, loader, pages, picture, row, stack, text } from '../form';
import { MailTextInfoCell } from './comparison';
import { INNER, WHOLE, WIDTH } from './report';

/**
 * The star comes after the icon so that it lies over its upper left corner, and only on the page
 * 'first'.
 */
export const MailAwardIcon = component(
  'ddo6hb',
  { AwardType: pages('usual', 'first'), itemIcon: ComAwardIcon },
  (m) =>
    stack(
      { w: 110, h: 170 },
      m.itemIcon({ top: 4 }),
      picture('CommonRes/star')({ w: 38, h: 38, left: 0, top: 0, show: m.AwardType('first') }),
    ),
);

/**
 * One line holds four awards, so a list of six takes two lines. Four icons of 110 and three gaps
 * of 44 make 572, which is what the row needs of INNER.
 */
export const MailAwardInfoLine = component(
  'e1kcy0',
  { cell_1: MailAwardIcon, cell_2: MailAwardIcon, cell_3: MailAwardIcon, cell_4: MailAwardIcon },
  (m) => row({ w: INNER, gap: 44, justify: 'center' }, m.cell_1, m.cell_2, m.cell_3, m.cell_4),
);

/** How the award block begins, by the report that holds it. */
export const AWARDS = { spoils: 0, rewards: 1, scouting: 2, dragon: 3 } as const;

/**
 * AWARDS gives the numbers of the first four pages, so those names must keep their places at the
 * front. The list starts at 70 with a height of 10, which just fills the 80 of the block.
 */
export const MailFightAwardInfo = component(
  'zqwk3y',
  {
    ResultType: pages(
      ...['spoils', 'rewards', 'scouting', 'dragon', 'gathered', 'ruins', 'fortress', 'merits', 'hunt'],
    ),
    titleCell: CMTitleLabel,
    lstAward: list(MailAwardInfoLine),
    infoKill: MailTextInfoCell,
    infoCity: MailTextInfoCell,
    infoFly: MailTextInfoCell,
  },
  (m) => {
    // Decides between the two contents, which both begin at 70: this page shows the three lines of
    // text, the others the award list. The list names its pages by number and leaves out 7, which
    // is 'merits'. A page added to ResultType shows no awards until its number is added there.
    const merits = m.ResultType('merits');
    return stack(
      { w: WIDTH, h: 80 },
      picture('CommonRes/row')(FILL),
      m.titleCell({ top: 14 }),
      m.lstAward({
        left: 14,
        right: 14,
        top: 70,
        h: 10,
        ...WHOLE,
        show: m.ResultType(0, 1, 2, 3, 4, 5, 6, 8),
      }),
      column({ left: 20, right: 20, top: 70, show: merits }, m.infoKill, m.infoCity, m.infoFly),
    );
  },
);

/** Never has anything to show. */
export const MailResCell = component(
  'mv8jyjl',
  { titleCell: CMTitleLabel, loadIcon: loader, desStr: text, moneyValue: text },
  (m) =>
    stack(
      { w: WIDTH, h: 60 },
      m.titleCell({ w: 10, h: 10, left: 0 }),
      m.loadIcon({ w: 40, h: 40, left: 14 }),
      m.desStr({ left: 60, w: 260 }),
      m.moneyValue({ right: 14, w: 260, at: 'right' }),
    ),
);
