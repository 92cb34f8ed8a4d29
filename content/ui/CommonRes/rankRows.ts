// Rows of rank lists.
import {
  type Box,
  component,
  FILL,
  type Look,
  list,
  loader,
  type PagesPiece,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ComItemIcon } from './itemIcons';
import { ComServerTitle, laurel } from './labels';
import { ComPlayerHeadIcon, ComUnionIcon } from './playerIcons';
import { inside, lines, OFF_ON, strip, WIDTH } from './strips';

/**
 * The order counts: place passes 1 to laurel by default, which is the index of 'first' here. A
 * page put before it would need another number.
 */
const PLACE = pages('others', 'first', 'second', 'third', 'own');
/**
 * 'none' in front moves 'first' to index 2, so users of these pages must call place with 2, as
 * rankRow does.
 */
const PLACE_OR_NONE = pages('none', 'others', 'first', 'second', 'third', 'own');
/**
 * The label comes after the laurel in the stack and so lies over it. The argument first is the
 * index of the page 'first' in the given pages.
 */
const place = (label: Part, index: PagesPiece, first = 1): Part =>
  stack({ w: 84, h: 76 }, laurel(index, first), label);
/** Who has no place yet is told so in a word: it keeps its distance from the head. */
const placeText = { style: 'number', size: 24, at: 'center', ...FILL, left: -6, right: -2 } as const;
/**
 * Fixed at 170 wide and set to the right, so that scores of different length end at the same edge
 * from row to row.
 */
const score = { style: 'heading', size: 24, at: 'right', w: 170 } as const;

/** Scores end before the notch in the frame of the player's own row. */
const RANKED = { ...inside, right: 22, gap: 10 };

/** A frame around the player's own row. */
const own = (index: PagesPiece<'own'>): Part =>
  picture('CommonRes/selected')({ ...FILL, show: index('own') });

/**
 * One definition serves both kinds of row, since portrait accepts exactly this type. Its two pages
 * are opposites: head and emblem fill the same box and one of them shows.
 */
const RANK_TYPE = pages('player', 'alliance');

/** A ranked player's head, or the emblem of a ranked alliance. */
const portrait = (head: Piece<Look>, emblem: Piece<Look>, type: typeof RANK_TYPE): Box =>
  stack(
    { w: 96, h: 96 },
    head({ ...FILL, show: type('player') }),
    emblem({ ...FILL, show: type('alliance') }),
  );

/**
 * What cellBg loads covers the row picture, and the frame of the own row lies above both but below
 * the texts. The server title is 30 high in a box of 62, so top 16 centres it; it lies over the
 * right end of the name.
 */
export const ComRankCell = component(
  'wsyqxx',
  {
    CSModel: OFF_ON,
    RankIcon: pages(4),
    rankType: RANK_TYPE,
    rankindex: PLACE,
    areaIcon: loader,
    cellBg: loader,
    huizhangIcon: ComUnionIcon,
    indexLabel: text,
    localLabel: text,
    nameLabel: text,
    powerLabel: text,
    serverName: ComServerTitle,
    userIcon: ComPlayerHeadIcon,
  },
  (m) =>
    stack(
      { w: WIDTH, h: 118 },
      picture('CommonRes/row')(FILL),
      m.cellBg(FILL),
      own(m.rankindex),
      row(
        RANKED,
        place(m.indexLabel(placeText), m.rankindex),
        portrait(m.userIcon, m.huizhangIcon, m.rankType),
        lines(
          stack(
            { h: 62 },
            m.nameLabel({ style: 'heading', size: 24, lines: 2, middle: true, ...FILL }),
            m.serverName({ w: 136, h: 30, top: 16, right: 0, show: m.CSModel('on') }),
          ),
          row(
            { gap: 6 },
            m.areaIcon({ w: 24, h: 24, url: 'ui://CommonRes/place' }),
            m.localLabel({ style: 'small', grow: true }),
          ),
        ),
        m.powerLabel({ ...score, lines: 2, middle: true }),
      ),
    ),
);

/**
 * Makes a new component at each call, so every caller needs an id of its own. The 2 given to place
 * matches PLACE_OR_NONE, where 'first' has index 2; with the default of 1 the laurels would start
 * at 'others'.
 */
export const rankRow = (id: string) =>
  component(
    id,
    {
      RankIndex: PLACE_OR_NONE,
      rankType: RANK_TYPE,
      huizhangIcon: ComUnionIcon,
      loadBg: loader,
      txtName: text,
      txtRank: text,
      txtScore: text,
      userIcon: ComPlayerHeadIcon,
    },
    (m) =>
      stack(
        { w: WIDTH, h: 118 },
        picture('CommonRes/row')(FILL),
        m.loadBg(FILL),
        own(m.RankIndex),
        row(
          RANKED,
          place(m.txtRank(placeText), m.RankIndex, 2),
          portrait(m.userIcon, m.huizhangIcon, m.rankType),
          m.txtName({ style: 'heading', size: 24, lines: 2, middle: true, grow: true }),
          m.txtScore(score),
        ),
      ),
  );

/**
 * Differs from ComRankCell_4 in its id alone, so a change to rankRow reaches both.
 */
export const ComRankCell_2 = rankRow('cig0i2');
export const ComRankCell_4 = rankRow('ik6bgl');

/** What a place wins. */
export const placeReward = (id: string) =>
  component(id, { RankIndex: PLACE, list: list(ComItemIcon), txtRank: text }, (m) =>
    strip(132, place(m.txtRank(placeText), m.RankIndex), m.list({ layout: 'row', grow: true, h: 108 })),
  );

/**
 * Uses PLACE, which has no 'none', so the default start of 1 in place is right here.
 */
export const ComRankCell_3 = placeReward('ydy71l');

/** What some ranks win. */
export const ComRankAwardCell = component(
  'x4dg9d',
  { RankIndex: pages('others', 'first', 'second', 'third'), txtRank: text, listAward: list(ComItemIcon) },
  (m) =>
    strip(
      132,
      place(m.txtRank(placeText), m.RankIndex),
      m.listAward({ layout: 'row', gap: 8, grow: true, h: 108 }),
    ),
);
