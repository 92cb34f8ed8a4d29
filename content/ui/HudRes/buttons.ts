// Buttons of the main screen.
import { ComRedDot } from '../CommonRes';
import {
  area,
  type Box,
  bar,
  button,
  FILL,
  movie,
  own,
  type PageSet,
  type Part,
  pages,
  picture,
  place,
  row,
  stack,
  text,
  title,
} from '../form';

/**
 * Page 0 is off, so a button shows no dot until it is told to.
 */
export const RED_DOT = pages('off', 'on');
/**
 * The negative offsets let the dot stick out over the button's corner by 2 and 4. It belongs last
 * in a stack, or the picture would cover it.
 */
const badge = (show: PageSet): Part => ComRedDot({ right: -2, top: -4, w: 32, h: 32, show });

// ---- at the bottom -----------------------------------------------------------------------------------------------

/** A picture with its name below it. */
const named = (image: string, w: number, side = 76): Part[] => [
  picture(`HudRes/${image}`)({ w: side, h: side, top: 6 }),
  title({ style: 'light', size: 22, at: 'center', left: 2, right: 2, bottom: 6, w }),
];

/**
 * Builds a button of the bottom row. The id and the picture differ, and the width goes both to the
 * box and to the title, which must agree.
 */
const main = (id: string, image: string, w = 112) =>
  button(id, { ShowRedDot: RED_DOT }, ({ ShowRedDot }) =>
    stack({ w, h: 112 }, ...named(image, w), badge(ShowRedDot('on'))),
  );

export const BtnRole = main('skg1ay', 'heroes');
export const BtnBag = main('8ytrm', 'bag');
export const BtnMail = main('hbb99i', 'mail');
export const BtnMore = main('os0j1p3', 'more');
/**
 * Looks like the others but has its dot as a member, `redDot`, so that it can be reached by name;
 * `badge` makes one without a name. Its offsets repeat those of `badge` and have to change with
 * them.
 */
export const BtnGuild = button(
  'skg1az',
  { ShowRedDot: RED_DOT, redDot: ComRedDot },
  ({ ShowRedDot, redDot }) =>
    stack(
      { w: 112, h: 112 },
      ...named('alliance', 112),
      redDot({ right: -2, top: -4, w: 32, h: 32, show: ShowRedDot('on') }),
    ),
);
/**
 * Wider than the rest: from 4 it fills the corner up to 134, where the row in `HudBottomMenu`
 * begins.
 */
export const BtnToCity = main('hud1city', 'city', 130);
export const BtnToWorld = main('hud1world', 'world', 130);

// ---- round ones over the map ---------------------------------------------------------------------------------------

const drawn = (image: string, ShowRedDot: typeof RED_DOT): Box =>
  stack({ w: 92, h: 92 }, picture(`HudRes/${image}`)(FILL), badge(ShowRedDot('on')));

/**
 * Only for buttons with nothing but a dot. Those with further members call `drawn` themselves and
 * so keep the same look.
 */
const round = (id: string, image: string) =>
  button(id, { ShowRedDot: RED_DOT }, ({ ShowRedDot }) => drawn(image, ShowRedDot));

/**
 * The small initial is needed: `HudBottomMenu` takes it in shorthand, so this name is also the
 * member's name there.
 */
export const btnBuild = round('gh6l1k', 'build');
export const BtnSearch = round('hud1seek', 'search');
export const BtnMap = round('hud1map', 'map');
/**
 * Calls `drawn` directly because it has a movie besides the dot.
 */
export const BtnWorldHospital = button('l9z91r7', { ShowRedDot: RED_DOT, t0: movie }, (m) =>
  stack(drawn('hospital', m.ShowRedDot), m.t0()),
);
export const BtnAttackFlag = round('hud1atk', 'attack');
export const BtnHelpFlag = round('hud1help', 'help');
export const BtnComSmall = button('os0j1pj', { ButtonColor: pages(5), ShowRedDot: RED_DOT }, (m) =>
  drawn('buff', m.ShowRedDot),
);

/**
 * The glow is 130 wide on a button of 92 and comes first, so it shows around the task picture, not
 * over it.
 */
export const BtnTask = button(
  'okl38w',
  { IsComplete: pages('no', 'yes'), ShowRedHot: RED_DOT, spaceCom: place },
  ({ IsComplete, ShowRedHot, spaceCom }) =>
    stack(
      { w: 92, h: 92 },
      picture('CommonRes/glow')({ w: 130, h: 130, show: IsComplete('yes') }),
      spaceCom({ w: 2, h: 2 }),
      picture('HudRes/task')(FILL),
      badge(ShowRedHot('on')),
    ),
);

/**
 * The page number completes the picture's name: page 2 shows `skill2`. `skill0` is what page 0
 * shows, so a fifth page would need a `skill4`.
 */
export const BtnPlayerSkill = button('xqw1es', { SkillType: pages(4) }, ({ SkillType }) =>
  stack({ w: 92, h: 92 }, picture('HudRes/skill0')({ ...FILL, by: SkillType.pictures('HudRes/skill') })),
);

/**
 * The box is 12 higher than the picture. The plaque begins at 104 - 30 = 74 and so covers the
 * picture's lowest 18, where the title stands.
 */
export const BtnActivityIcon = button('lf1geo', { ActivityType: pages(6) }, ({ ActivityType }) =>
  stack(
    { w: 92, h: 104 },
    picture('HudRes/activity0')({ w: 92, h: 92, top: 0, by: ActivityType.pictures('HudRes/activity') }),
    picture('HudRes/plaque')({ left: 0, right: 0, bottom: 0, h: 30 }),
    title({ style: 'number', size: 20, at: 'center', left: 2, right: 2, bottom: 0, h: 30 }),
  ),
);

// ---- who the player is ---------------------------------------------------------------------------------------------

/** A figure on something bright in a groove. */
const figure = (id: string, fill: string) =>
  bar(id, {}, () =>
    stack(
      { w: 196, h: 36 },
      picture('CommonRes/barBack')(FILL),
      own('bar', picture(`CommonRes/${fill}`))({ left: 4, right: 4, top: 4, bottom: 4 }),
    ),
  );

/**
 * The fill is set in by 4 on each side, 188 by 28 at full length, so the groove stays visible as a
 * rim.
 */
export const HudExpBar = figure('hud1exp', 'barBlue');
export const HudStrengthBar = figure('hud1stam', 'barGreen');

/** Thumbs need more room than the figures. */
const THUMB = { w: 196, h: 52 } as const;
/**
 * The bar takes 38 of the 52 in `THUMB`; the rest is touch area without a picture.
 */
const LINE = { left: 0, right: 0, h: 38 } as const;

/**
 * The row has 196 - 24 = 172. The figure at the right takes 70 and the gap 6, which leaves 96 for
 * the title.
 */
export const BtnPlayerExp = button('o9sh1px', { spBar: HudExpBar, txtExp: text }, ({ spBar, txtExp }) =>
  stack(
    THUMB,
    area(FILL),
    spBar(LINE),
    row(
      { ...FILL, left: 12, right: 12, gap: 6 },
      title({ style: 'number', size: 22, grow: true }),
      txtExp({ style: 'light', size: 20, at: 'right', w: 70 }),
    ),
  ),
);

export const BtnStrength = button('lh7m1lx', { spBar: HudStrengthBar }, ({ spBar }) =>
  stack(THUMB, area(FILL), spBar(LINE), title({ style: 'light', size: 22, at: 'center', ...FILL })),
);

/**
 * As wide as the player's head in `HudNewWnd`, under which it stands.
 */
export const HudVipButton = button('gh6l1h', { ShowRedDot: RED_DOT }, ({ ShowRedDot }) =>
  stack(
    { w: 104, h: 52 },
    area(FILL),
    picture('CommonRes/vip')({ left: 0, right: 0, h: 44 }),
    title({ style: 'number', size: 22, at: 'center', ...FILL }),
    badge(ShowRedDot('on')),
  ),
);

/**
 * The number starts at 44, clear of the icon that ends at 6 + 30 = 36.
 */
export const HudFightButton = button('gh6l1i', { bgFight: picture('HudRes/plaque') }, ({ bgFight }) =>
  stack(
    THUMB,
    area(FILL),
    bgFight({ left: 0, right: 0, h: 40 }),
    picture('CommonRes/power')({ left: 6, w: 30, h: 30 }),
    title({ style: 'number', size: 24, left: 44, right: 8, h: 40 }),
  ),
);

/**
 * The names of the pictures count from 1 here, not 0: page 0 shows `cost1`, page 2 `cost3`. The
 * plaque starts at 14 so that the icon juts out over its left end.
 */
export const BtnCost = button('t3d4r', { CostType: pages(8) }, ({ CostType }) =>
  stack(
    { w: 146, h: 58 },
    area(FILL),
    picture('HudRes/plaque')({ left: 14, right: 4, h: 36 }),
    picture('CommonRes/cost1')({ left: 0, w: 40, h: 40, by: CostType.pictures('CommonRes/cost', 1, 5) }),
    title({ style: 'number', size: 22, left: 42, right: 12, h: 40 }),
  ),
);

/**
 * `HudJumpButtons` gives its list exactly this size, 60 by 84, so both must change together.
 */
export const JumpButton = button('myyadz', { Type: pages(7) }, ({ Type }) =>
  stack(
    { w: 60, h: 84 },
    picture('HudRes/ready0')({ w: 52, h: 52, top: 2, by: Type.pictures('HudRes/ready') }),
    title({ style: 'light', size: 16, at: 'center', left: 0, right: 0, bottom: 2 }),
  ),
);

/**
 * One arrow for each page, half a turn apart, in the same place.
 */
export const BtnJumpHidden = button('os0j1p0', { Model: pages('open', 'collapsed') }, ({ Model }) =>
  stack(
    { w: 44, h: 60 },
    picture('CommonRes/arrow')({ rotation: 180, show: Model('open') }),
    picture('CommonRes/arrow')({ rotation: 0, show: Model('collapsed') }),
  ),
);

/**
 * The star is smaller than the box, which leaves 12 more each way for the finger.
 */
export const BtnFavourites = button('hud1star', {}, () =>
  stack({ w: 64, h: 64 }, picture('HudRes/star')({ w: 52, h: 52 })),
);
