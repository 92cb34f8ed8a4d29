// The hunt: animals run past, the player draws a bow below them.
import { ComHeroIcon, GameTimeStep } from '../CommonRes';
import {
  area,
  column,
  component,
  FILL,
  loader,
  movie,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * Lays out the hunting game in layers, with the bow, the target mark, the flying arrow and the
 * result of a shot as components of their own. HuntingBattleWnd stacks them over the background
 * and shows or hides them through two-page controllers. The animals are not among its parts:
 * HuntingMonster stands alone, with comSpace as an empty place in the window. Positions that
 * change during play are left at a starting value here and have to be set from outside.
 */
const BOW = { w: 300, h: 170 } as const;

/**
 * The background stays, while the two bow pictures fill the same box and replace each other with
 * the page of BattleModel. They need the same outline, or the bow jumps when the page changes.
 */
export const HuntingArrowCom = component(
  'infkiw',
  { BattleModel: pages('drawn', 'shot'), imgBg: loader, imgNormal: loader, imgBattle: loader },
  (m) =>
    stack(
      BOW,
      m.imgBg(FILL),
      m.imgNormal({ ...FILL, show: m.BattleModel('drawn') }),
      m.imgBattle({ ...FILL, show: m.BattleModel('shot') }),
    ),
);

/**
 * The mark turns through one movie, t0, which starts at 0 and goes from 0 to 360. The end looks
 * like the beginning, so a repeated turn joins without a visible jump.
 */
export const HuntingArrowTarget = component('pnykj4', { t0: movie }, (m) => {
  // Kept in a variable because the same box is needed twice: once as a child of the stack and once
  // as the thing the movie turns. It is centred so that it spins about its middle.
  const aim = picture('UnionRes/aim')({ ...FILL, centred: true });
  return stack(
    { w: 110, h: 110 },
    aim,
    m.t0({ box: aim, property: 'rotation', at: 0, lasts: 3000, from: 0, to: 360 }),
  );
});

/** An arrow on its way. */
export const HuntingArrow = component('hunta1', {}, () =>
  stack({ w: 28, h: 150 }, picture('UnionRes/arrow')(FILL)),
);

/** What a shot has brought. */
export const HuntingStateInfo = component(
  'pnykj9',
  {
    ShowState: pages('nothing', 'base', 'both'),
    FlagType: pages('none', 'arrows', 'head', 'two', 'three'),
    txtInfoA: text,
    txtInfoB: text,
  },
  (m) => {
    // One look for all three headings. They lie on top of each other, and FlagType lets through
    // one at most.
    const flag = { style: 'title', size: 34, at: 'center' } as const;
    // The pages 'none' and 'arrows' show no heading. For ShowState, 'base' shows only txtInfoA,
    // 'both' adds txtInfoB, and 'nothing' hides the two. For example, 'head' with 'both' gives a
    // heading and two numbers. The headings share one row 48 high instead of having a row each.
    return column(
      { w: 360, h: 150, gap: 2, justify: 'end' },
      stack(
        { h: 48 },
        text({ ...flag, ...FILL, text: '@hunting.head', show: m.FlagType('head') }),
        text({ ...flag, ...FILL, text: '@hunting.two', show: m.FlagType('two') }),
        text({ ...flag, ...FILL, text: '@hunting.three', show: m.FlagType('three') }),
      ),
      m.txtInfoA({ style: 'number', size: 34, at: 'center', show: m.ShowState('base', 'both') }),
      m.txtInfoB({ style: 'number', size: 28, at: 'center', show: m.ShowState('both') }),
    );
  },
);

/** An animal: its feet stand at its origin. Head and body are where arrows hit. */
export const HuntingMonster = component(
  'pnykj5',
  {
    MonsterType: pages('other', 'hare', 'deer', 'boar', 'goose'),
    comMovie: place,
    comBody: area,
    comHead: area,
  },
  (m) => {
    // Turns a list of corners into positions by page number. Counting starts at 1 because page 0,
    // 'other', has no entry and keeps the plain left and top. The first corner [55, 95] thus
    // becomes { 1: [55, 95] } and applies to the hare; the fourth applies to the goose. The order
    // must follow the pages of MonsterType.
    const at = (
      spots: readonly (readonly [left: number, top: number])[],
    ): { xy: Record<number, [number, number]> } => ({
      xy: Object.fromEntries(spots.map(([left, top], i) => [i + 1, [left, top] as [number, number]])),
    });
    // Only the corners differ between animals; the body stays 105 by 70 and the head 55 by 60. The
    // areas may overlap: the deer's head spans 145 to 200 across and 15 to 75 down, its body 50 to
    // 155 and 65 to 135, so a point such as (150, 70) lies in both. The movie's place of 2 by 2
    // sits at (105, 95), the middle of the 210 by 190 box.
    return stack(
      { w: 210, h: 190 },
      m.comMovie({ w: 2, h: 2, left: 105, top: 95 }),
      m.comBody({
        left: 45,
        right: undefined,
        top: 80,
        bottom: undefined,
        w: 105,
        h: 70,
        by: m.MonsterType.changes(
          at([
            [55, 95],
            [50, 65],
            [45, 75],
            [60, 70],
          ]),
        ),
      }),
      m.comHead({
        left: 150,
        right: undefined,
        top: 20,
        bottom: undefined,
        w: 55,
        h: 60,
        by: m.MonsterType.changes(
          at([
            [130, 85],
            [145, 15],
            [145, 80],
            [160, 55],
          ]),
        ),
      }),
    );
  },
);

/**
 * ShowTarget, ShowArrowObject and ShowInfo each govern one moving part, so these can come and go
 * independently of IsShowGame. ShowHero governs the hero's score, icon and rate together.
 */
export const HuntingBattleWnd = component(
  'infkir',
  {
    ShowHero: pages('no', 'yes'),
    IsShowGame: pages('no', 'yes'),
    ShowTarget: pages('no', 'yes'),
    ShowArrowObject: pages('no', 'yes'),
    ShowInfo: pages('no', 'yes'),
    sprMask: area,
    imgBg: loader,
    comSpace: place,
    comArrow: HuntingArrowCom,
    comTarget: HuntingArrowTarget,
    txtArrow: text,
    txtBaseScore: text,
    txtHeroScore: text,
    txtRate: text,
    txtTime: text,
    iconHero: ComHeroIcon,
    arrowObject: HuntingArrow,
    damageInfo: HuntingStateInfo,
    mcTime: GameTimeStep,
  },
  (m) => {
    // The bow, the upper bar and the hero's corner all wait for this page. mcTime uses the
    // opposite page, so it is never shown together with them.
    const plays = m.IsShowGame('yes');
    const line = { style: 'number', size: 26 } as const;
    // The order runs from back to front: background, touch area, then the things that move. The
    // parts above the area that are marked untouchable leave the touch to what lies beneath. The
    // target, the arrow and the shot's result start at (0, 0), which is only a beginning. The
    // hero's column stands outside the upper bar, so it has to name both conditions itself, while
    // txtHeroScore inherits the bar's and needs only ShowHero.
    return stack(
      SCREEN,
      m.imgBg({ ...FILL, fill: 'cover' }),
      m.sprMask,
      m.comSpace({ w: 750, h: 4, left: 0, top: 400, untouchable: true }),
      m.comTarget({ left: 0, top: 0, untouchable: true, show: m.ShowTarget('yes') }),
      m.arrowObject({ left: 0, top: 0, centred: true, untouchable: true, show: m.ShowArrowObject('yes') }),
      m.comArrow({ bottom: 70, centred: true, untouchable: true, show: plays }),
      m.damageInfo({ left: 0, top: 0, untouchable: true, show: m.ShowInfo('yes') }),
      stack(
        { left: 16, right: 16, top: 20, h: 132, show: plays },
        picture('CommonRes/shade')(FILL),
        row(
          { ...FILL, left: 24, right: 24, gap: 12 },
          column(
            { grow: true, gap: 6, justify: 'center' },
            m.txtArrow(line),
            m.txtBaseScore(line),
            m.txtHeroScore({ ...line, show: m.ShowHero('yes') }),
          ),
          m.txtTime({ style: 'title', size: 56, at: 'center', w: 120 }),
        ),
      ),
      column(
        { left: 20, bottom: 60, w: 140, gap: 4, show: [plays, m.ShowHero('yes')] },
        m.iconHero({ w: 130, h: 166, untouchable: true }),
        m.txtRate({ style: 'light', at: 'center' }),
      ),
      m.mcTime({ untouchable: true, show: m.IsShowGame('no') }),
    );
  },
);
