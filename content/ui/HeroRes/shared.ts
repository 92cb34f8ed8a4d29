// Parts that several windows of HeroRes use.
import { BgItem, ComHeroIcon, ComHeroSkillIcon } from '../CommonRes';
import {
  type Box,
  button,
  component,
  FILL,
  loader,
  movie,
  type Part,
  pages,
  picture,
  place,
  row,
  type Step,
  stack,
  text,
} from '../form';

/**
 * Holds the star displays, the experience item and the cells that several windows place. Both star
 * displays light a star by listing the pages on which it shows, so setting one page number lights
 * all the stars up to it. HeroStarBar adds a movie for each star, and HeroStarCom only shows a
 * state. SubHeroLine works the same way, with pages that choose between a title and up to four
 * cards.
 */
const STAR = 34;
/**
 * Star numbers start at 1, because page 0 of both star displays means that no star is lit.
 */
const places = [1, 2, 3, 4, 5];

/** The steps of a star; each lights up with a jump. */
export const HeroStarBar = component(
  'b38e2x',
  {
    SubStar: pages(6),
    teXiaoIcon: place,
    star_1: movie,
    star_2: movie,
    star_3: movie,
    star_4: movie,
    star_5: movie,
  },
  (m) => {
    // A star shows on its own page and on every higher one. For step 3 the filter gives 3, 4 and
    // 5, so page 4 lights the stars 1 to 4 and leaves the fifth dim.
    const lit = places.map((step) =>
      picture('CommonRes/star')({
        w: STAR,
        h: STAR,
        centred: true,
        show: m.SubStar(...places.filter((count) => count >= step)),
      }),
    );
    // Gives the steps for one star, counted from 1, hence the index star - 1. A number outside 1
    // to 5 would find no box.
    const jump = (star: number): Step[] => {
      // Both axes share these values, so the star shrinks evenly from 2.6 times its size to its
      // normal one. If one axis had other times, the star would be distorted on the way.
      const grow = { box: lit[star - 1], at: 0, lasts: 350, from: 2.6, to: 1, ease: 'cubicOut' } as const;
      return [
        { ...grow, property: 'scaleX' },
        { ...grow, property: 'scaleY' },
      ];
    };
    // Five stars and four gaps take 5 * 34 + 4 * 8 = 202 of the width of 226, so the shade reaches
    // beyond them. The lit star lies over a dim one in each cell, and the row must hold the very
    // boxes that jump moves.
    return stack(
      { w: 5 * (STAR + 8) + 16, h: 46 },
      picture('CommonRes/shade')(FILL),
      m.teXiaoIcon({ w: 1, h: 1 }),
      row(
        { gap: 8 },
        ...lit.map((star) => stack({ w: STAR, h: STAR }, picture('CommonRes/starOff')({ alpha: 0.5 }), star)),
      ),
      m.star_1(...jump(1)),
      m.star_2(...jump(2)),
      m.star_3(...jump(3)),
      m.star_4(...jump(4)),
      m.star_5(...jump(5)),
    );
  },
);

/**
 * There are pages 0 to 6 for five stars. The added 6 is in the list of every star, so page 6 looks
 * the same as page 5; without it, page 6 would show no lit star. Inside the map, place is the
 * star's number and hides the imported function of that name.
 */
export const HeroStarCom = component('ho4a22', { StarCount: pages(7) }, ({ StarCount }) =>
  row(
    { gap: 2 },
    ...places.map((place) =>
      stack(
        { w: STAR, h: STAR },
        picture('CommonRes/starOff')({ alpha: 0.4 }),
        picture('CommonRes/star')({ show: StarCount(...[...places, 6].filter((count) => count >= place)) }),
      ),
    ),
  ),
);

/** Experience to tap or to hold; grey when there is none left. */
export const HeroExpItem = button(
  'uogl56',
  { ActModel: pages('some', 'none'), bgQuality: BgItem, imgLoader: loader, txtExp: text, txtNum: text },
  (m) =>
    stack(
      { w: 116, h: 150 },
      m.bgQuality({ w: 104, h: 104, top: 0 }),
      m.imgLoader({ w: 82, h: 82, top: 11, by: m.ActModel.changes({ alpha: { 1: 0.45 } }) }),
      picture('CommonRes/add')({ w: 46, h: 46, top: 29, show: m.ActModel('none') }),
      m.txtNum({ style: 'number', size: 22, at: 'right', left: 14, right: 16, top: 72, h: 28 }),
      m.txtExp({ style: 'small', at: 'center', left: 0, right: 0, bottom: 0, h: 40, lines: 2, middle: true }),
    ),
);

/**
 * Puts the cards side by side from the top left corner; without show nothing is added to the row.
 * SubHeroLine gives each card its own condition instead. There HeroCount starts at 0 for one hero,
 * so page 2 names the cards 1 to 3 and leaves out the fourth.
 */
const four = (cards: readonly Part[], show?: Parameters<typeof stack>[0]): Box =>
  row({ gap: 10, left: 0, top: 0, ...(show as object) }, ...cards);

/** Four heroes, a title between the two kinds, or a line that says that there are none. */
export const SubHeroLine = component(
  'euomhi',
  {
    ViewModel: pages('none', 'title', 'heroes'),
    HeroCount: pages(4),
    txtTitle: text,
    heroIcon1: ComHeroIcon,
    heroIcon2: ComHeroIcon,
    heroIcon3: ComHeroIcon,
    heroIcon4: ComHeroIcon,
  },
  (m) =>
    stack(
      { w: 662, h: 214 },
      stack(
        { left: 0, top: 4, w: 662, h: 48, show: m.ViewModel('title') },
        picture('CommonRes/ribbon')({ w: 480, h: 48 }),
        m.txtTitle({ style: 'number', at: 'center', w: 360, h: 48 }),
      ),
      four([
        m.heroIcon1({ show: m.ViewModel('heroes') }),
        m.heroIcon2({ show: [m.ViewModel('heroes'), m.HeroCount(1, 2, 3)] }),
        m.heroIcon3({ show: [m.ViewModel('heroes'), m.HeroCount(2, 3)] }),
        m.heroIcon4({ show: [m.ViewModel('heroes'), m.HeroCount(3)] }),
      ]),
    ),
);

/** A book or its pages, with how many there are. */
export const HeroSkillListCell = component(
  'ru6p2r',
  { IsRecommend: pages('no', 'yes'), skillIcon: ComHeroSkillIcon, txtCount: text },
  (m) =>
    stack(
      { w: 120, h: 172 },
      m.skillIcon({ top: 0 }),
      picture('CommonRes/thumb')({ w: 36, h: 36, left: 0, top: -6, show: m.IsRecommend('yes') }),
      m.txtCount({
        style: 'number',
        size: 22,
        at: 'right',
        left: 18,
        right: 16,
        top: 72,
        h: 28,
        untouchable: true,
      }),
    ),
);
