// Parts that several windows of ActivityRes use.
import { ComAwardIcon, ComRedDot, goalRow, placeReward, rankRow } from '../CommonRes';
import {
  button,
  component,
  FILL,
  loader,
  movie,
  pages,
  picture,
  place,
  selected,
  stack,
  text,
  title,
} from '../form';

/** A tab below the hub's own. */
export const SubMenuButton = button(
  'efa1j2',
  { ShowRedDot: pages('off', 'on'), titleUp: text, titleDown: text, redDot: ComRedDot },
  (m) => {
    // Both titles take the same place and style, so the name doesn't jump when the tab is chosen.
    // Only their conditions differ, and exactly one of them shows.
    const name = { style: 'button', size: 22, at: 'center', ...FILL, left: 10, right: 10 } as const;
    // The red dot comes last and reaches 4 above the tab, so it lies over either picture. It goes
    // by ShowRedDot alone and can show on a chosen tab too.
    return stack(
      { w: 160, h: 56 },
      picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
      picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
      m.titleUp({ ...name, show: selected('no') }),
      m.titleDown({ ...name, show: selected('yes') }),
      m.redDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    );
  },
  { button: { mode: 'radio' } },
);

/**
 * Made by goalRow like ZQJZAwardCell below, so a change to that helper reaches both.
 */
export const KiingManualTaskCell = goalRow('efa1iw');

/** A level of the pass; golden once that is bought. */
export const KMLevelIcon = component(
  'efa1j0',
  { Type: pages('common', 'golden', 'commonEmpty', 'goldenEmpty'), txtSpecial: text, txtNormal: text },
  (m) => {
    // Both texts use this place, as no more than one of them shows at a time.
    const number = { style: 'number', size: 36, at: 'center', left: 20, right: 20, top: 36, h: 48 } as const;
    // Four pages come down to two badges and two texts. The badge goes by the colour, the number
    // by the full page: `goldenEmpty` shows the golden badge with no number, `golden` shows the
    // same badge with txtSpecial on it.
    return stack(
      { w: 120, h: 120 },
      picture('ActivityRes/badge0')({ ...FILL, show: m.Type('common', 'commonEmpty') }),
      picture('ActivityRes/badge1')({ ...FILL, show: m.Type('golden', 'goldenEmpty') }),
      m.txtNormal({ ...number, show: m.Type('common') }),
      m.txtSpecial({ ...number, show: m.Type('golden') }),
    );
  },
);

/** A prize of the puzzle of two colours. Its light rests on what is won. */
export const RedBlueAwardIcon = button(
  'atjns3',
  {
    State: pages('empty', 'prize', 'complete'),
    Type: pages('blue', 'red'),
    comEffect: place,
    awIcon: ComAwardIcon,
    comTopEffect: place,
    txtComplete: text,
    t0: movie,
  },
  (m) =>
    stack(
      { w: 128, h: 126 },
      picture('ActivityRes/slotBlue')({ ...FILL, show: m.Type('blue') }),
      picture('ActivityRes/slotRed')({ ...FILL, show: m.Type('red') }),
      stack({ w: 2, h: 2 }, m.comEffect({ w: 2, h: 2 })),
      m.awIcon({ show: m.State('prize', 'complete') }),
      stack(
        { left: 4, right: 4, bottom: 6, h: 34, show: m.State('complete') },
        picture('CommonRes/dark')(FILL),
        m.txtComplete({ style: 'light', size: 22, at: 'center', ...FILL, left: 4, right: 4 }),
      ),
      stack({ w: 2, h: 2 }, m.comTopEffect({ w: 2, h: 2 })),
      m.t0(),
    ),
);

/** A card: face down, or of one of three kinds. It turns around its upright middle. */
export const HeroKeepLookIconCell = button(
  'jlr2rf',
  {
    Type: pages('hidden', 'first', 'second', 'third'),
    IsSelected: pages('no', 'yes'),
    loadIcon: loader,
    lightBg: loader,
    Mov: movie,
    LightMovie: movie,
  },
  (m) => {
    // Kept as a constant because the movie below has to move this very box. The picture follows
    // the page of Type, with card0 as the one to begin with. `centred` lets scaleX shrink it
    // towards its middle and not towards its left edge.
    const face = picture('ActivityRes/card0')({
      ...FILL,
      centred: true,
      by: m.Type.pictures('ActivityRes/card'),
    });
    // Begins with alpha 0, so it can't be seen until LightMovie runs. That movie brings it up by
    // 250, holds it until 650 and has it gone at 900. It's wider than the card, 190 against 150,
    // and untouchable, so it takes no touches beyond the card's edge.
    const light = picture('CommonRes/glow')({ w: 190, h: 190, alpha: 0, untouchable: true });
    // Half a turn, used twice by Mov: the width goes from 1 to 0 until 130, then back to 1 until
    // 260. The label RChange falls at 130, when the card has no width, so a new face set at that
    // moment appears without a visible jump. Whoever changes `lasts` has to move the label and the
    // second half with it.
    const turn = { box: face, property: 'scaleX', lasts: 130 } as const;
    return stack(
      { w: 150, h: 150 },
      stack(FILL, light),
      face,
      m.loadIcon({ ...FILL, untouchable: true }),
      m.lightBg({ ...FILL, untouchable: true }),
      m.Mov(
        { ...turn, at: 0, from: 1, to: 0 },
        { label: 'RChange', at: 130 },
        { ...turn, at: 130, from: 0, to: 1 },
      ),
      m.LightMovie(
        { box: light, property: 'alpha', at: 0, lasts: 250, from: 0, to: 1 },
        { box: light, property: 'alpha', at: 650, lasts: 250, from: 1, to: 0 },
      ),
    );
  },
);

/** A box for points; the points stand below it. */
export const WorldBossBoxCell = button(
  'bhgfls',
  { Model: pages('locked', 'ready', 'claimed'), BoxType: pages(5), iconLoader: loader, t0: movie },
  (m) => {
    // The three pictures and iconLoader share this place, so the box doesn't shift when its Model
    // turns. It's centred across the 84 of the cell: 6 + 72 + 6. iconLoader has no condition and
    // lies over whichever picture shows.
    const box = { left: 6, top: 4, w: 72, h: 72 } as const;
    // A constant, because t0 below changes the alpha of this same box. It shows only on `ready`,
    // so the pulse from 0.3 to 1 can't be seen on the other pages, even if the movie runs. It
    // comes first in the stack and so lies behind the box.
    const glow = picture('CommonRes/glow')({ left: 0, top: 0, w: 84, h: 84, show: m.Model('ready') });
    return stack(
      { w: 84, h: 104 },
      glow,
      picture('ActivityRes/boxLocked')({ ...box, show: m.Model('locked') }),
      picture('ActivityRes/boxReady')({ ...box, show: m.Model('ready') }),
      picture('ActivityRes/boxOpen')({ ...box, show: m.Model('claimed') }),
      m.iconLoader(box),
      title({ style: 'light', size: 24, at: 'center', left: -10, right: -10, bottom: 0, h: 30 }),
      m.t0({ box: glow, property: 'alpha', at: 0, lasts: 700, from: 0.3, to: 1 }),
    );
  },
);

/** What somebody has done to the dragon; every other line is darker. */
export const WorldBossBattleInfoLine = component(
  'bhgfm0',
  { IsDouble: pages('no', 'yes'), ColorModel: pages(2), WModel: pages('short', 'wide'), txtInfo: text },
  (m) =>
    stack(
      { w: 612, h: 40 },
      picture('CommonRes/dark')({ ...FILL, show: m.IsDouble('yes') }),
      m.txtInfo({ style: 'light', ...FILL, left: 14, right: 14, markup: true }),
    ),
);

/** A day of a contest: what it asks for, and whether it's over, on or still to come. */
export const JieDuanBtn = button(
  'lrkyhr',
  {
    hideBg: pages(2),
    ShowRedDot: pages('off', 'on'),
    clickState: pages('ahead', 'now', 'over'),
    hideBg_2: pages(4),
    title_2: text,
    title_3: text,
    redDot: ComRedDot,
  },
  (m) => {
    // title_2 and title_3 share this place, and clickState shows one of them. title_3 sets its own
    // style after the spread; before it, `light` would win.
    const day = { style: 'light', size: 22, at: 'center', left: 4, right: 4, top: 10 } as const;
    // `ahead` and `over` look the same but for the check mark, which only `over` gets. On `now`
    // the other tab picture and title_3 take their place. The red dot and the mark both sit at the
    // upper right corner, and the dot is drawn last.
    return stack(
      { w: 130, h: 92 },
      picture('CommonRes/tabOff')({ ...FILL, show: m.clickState('ahead', 'over') }),
      picture('CommonRes/tabOn')({ ...FILL, show: m.clickState('now') }),
      m.title_2({ ...day, show: m.clickState('ahead', 'over') }),
      m.title_3({ ...day, style: 'number', show: m.clickState('now') }),
      title({ style: 'light', size: 22, at: 'center', left: 4, right: 4, bottom: 12 }),
      picture('CommonRes/checkOn')({ w: 34, h: 34, right: -4, top: -6, show: m.clickState('over') }),
      m.redDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    );
  },
);

/**
 * This row and the two after it come whole from helpers of CommonRes and add only their ids, so
 * their looks are changed there and not here.
 */
export const ZQJZAwardCell = goalRow('nr3xht');
export const ZQJZRankCell = rankRow('nr3xhv');
export const ZQJZCheckRankCell = placeReward('nr3xi7');
