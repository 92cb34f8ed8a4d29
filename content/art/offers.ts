// What shops, cards and gifts look like: heroes on their terrace, and heaps of what is offered.
import { medal } from './HudRes/index';
import { type Stage, stage } from './heroes/grounds';
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';
import { definitions, disc, glow, type Material, RAMPS, raised, ring, solid } from './paint';
import { rays } from './reveals';

/**
 * A sign with its material, place and size; `turn` may be left out and then reaches `icon` as
 * undefined.
 */
type Thing = readonly [sign: string, material: Material, x: number, y: number, size: number, turn?: number];

/**
 * Paints in the order of the list, so what should lie in front has to come last.
 */
const heap = (things: readonly Thing[]): string =>
  things.map(([sign, material, x, y, size, turn]) => icon(sign, material, { x, y, size, turn })).join('');

/** A light behind something that matters. */
export function shine(x: number, y: number, r: number, color = '#ffd98a'): string {
  // One color at each stop; only its opacity falls, from 0.85 to 0 at the rim, so the circle has
  // no visible edge.
  const light = glow([
    [0, color, 0.85],
    [0.5, color, 0.3],
    [1, color, 0],
  ]);
  return `${definitions(light)}<circle cx="${x}" cy="${y}" r="${r}" fill="${light[1]}"/>`;
}

/** Things on a stage, with their light. */
export const on = (things: readonly Thing[], look: Omit<Stage, 'things'>, ...lights: string[]): Picture =>
  stage({ ...look, things: lights.join('') + heap(things) });

/**
 * Sizes that several scenes spread into their look. What a scene writes after the spread wins, so
 * a single measure can be changed there.
 */
const WIDE = { w: 674, h: 230 } as const;
/** Heroes stand below ribbon and clock. */
const ROW = { w: 620, h: 300, high: 232 } as const;
/**
 * Two scenes below take the width from here and set a lower height of their own.
 */
const TALL = { w: 674, h: 420 } as const;

/** Chests that promise more the more one looks. */
export const treasure = (x: number, y: number, size: number): Thing[] => [
  ['gold-stack', 'gold', x + size * 0.72, y + size * 0.4, size * 0.6],
  ['emerald', 'jade', x - size * 0.28, y + size * 0.55, size * 0.42],
  ['open-treasure-chest', 'gold', x, y, size],
];

/** Backgrounds of windows and rows, each a file of its own. */
export const offerScenes: Record<string, () => Picture> = {
  // VIP
  vipBg_3_png: () => stage({ ...WIDE, quality: 4, heroes: [1019] }),
  // No things at all: `on` is used just to put a light on the stage. It stands at 300, the middle
  // of the width of 600.
  vipBg_2_png: () => on([], { w: 600, h: 320, quality: 4, shade: 0 }, shine(300, 110, 170)),

  // Recharge gifts
  firstBg_0_png: () =>
    on(
      treasure(60, 206, 170),
      { ...TALL, quality: 4, heroes: [1021, 1019], shade: 0.7 },
      shine(145, 290, 170),
    ),
  // The chest spans 70 to 230 and 120 to 280, so a light at 150, 200 is right behind its middle.
  // From the same numbers `treasure` puts the gold at 185.2, 184 with size 96 and the emerald at
  // 25.2, 208 with size 67.2. The emerald starts 0.28 of the size left of the chest, so a smaller
  // `x` than that would cut it off.
  dayGfitBg_1_png: () =>
    on(
      treasure(70, 120, 160),
      { w: 620, h: 300, quality: 3, heroes: [1014], shade: 0.5 },
      shine(150, 200, 160),
    ),
  // The three rows share size and standing height and differ in quality and hero.
  offer_1_png: () => stage({ ...ROW, quality: 1, heroes: [1003] }),
  offer_2_png: () => stage({ ...ROW, quality: 2, heroes: [1010] }),
  offer_3_png: () => stage({ ...ROW, quality: 3, heroes: [1017] }),
  // Chest and light as in the daily gift above; move them together, since the light does not
  // follow the chest by itself.
  triggerGiftBg_0_png: () =>
    on(treasure(70, 120, 160), { ...ROW, quality: 4, heroes: [1021] }, shine(150, 200, 160)),
  otherRechange_1_png: () =>
    on(treasure(70, 100, 150), { w: 620, h: 260, quality: 2, heroes: [1007] }, shine(150, 170, 150)),

  // Packs of heroes
  heroPack_1_png: () => stage({ w: 694, h: 723, quality: 3, heroes: [1020], shade: 0.6 }),
  heroPack_2_png: () => stage({ w: 694, h: 723, quality: 4, heroes: [1022], shade: 0.6 }),

  // Gifts for time
  onlineGiftBg_png: () =>
    on(
      [['hourglass', 'gold', 70, 34, 130]],
      { w: 620, h: 190, quality: 2, heroes: [1013] },
      shine(135, 100, 110),
    ),
  // The present's middle is 70 + 65 = 135 across and 40 + 65 = 105 down, and the light is set
  // almost exactly there.
  bgServerDay_png: () =>
    on(
      [['present', 'red', 70, 40, 130]],
      { w: 620, h: 200, quality: 4, heroes: [1017, 1010] },
      shine(135, 106, 120),
    ),

  // Welfare
  weekBg_png: () => stage({ w: 750, h: 300, quality: 3, shade: 0 }),
  // Grows from left to right. The pot-grown tree in the middle overlaps the sprout, and the gold
  // overlaps the tree, because each is painted after the one before.
  rechShop_banner_grow: () =>
    on(
      [
        ['sprout', 'jade', 300, 130, 70],
        ['bonsai-tree', 'jade', 350, 60, 140],
        ['gold-stack', 'gold', 440, 130, 70],
      ],
      { ...WIDE, quality: 1, heroes: [1006], shade: 0.4 },
      shine(410, 130, 130),
    ),
  // The light is the exact middle of the chest: 90 + 70 and 60 + 70.
  bannerSums_png: () =>
    on(treasure(90, 60, 140), { ...WIDE, quality: 2, heroes: [1012], shade: 0.4 }, shine(160, 130, 150)),
  // The cauldron comes last, so it hides the lower parts of gold and emerald and they seem to rise
  // out of it. It starts at 90 down, while they start at 44 and 60. Its middle, 240 + 95 = 335, is
  // where the light stands.
  treasureBowl_png: () =>
    on(
      [
        ['gold-stack', 'gold', 268, 44, 100],
        ['emerald', 'jade', 350, 60, 70],
        ['cauldron', 'gold', 240, 90, 190],
      ],
      { w: 674, h: 300, quality: 4, shade: 0.2 },
      shine(335, 130, 200),
    ),
  makeWeekBg_png: () =>
    on(
      [['present', 'purple', 60, 36, 120]],
      { w: 674, h: 200, quality: 3, heroes: [1009], shade: 0.5 },
      shine(120, 100, 110),
    ),
  // The height has to follow the spread of `TALL`, or its 420 would win over 300. The key is the
  // one thing here that is turned.
  activityKey_bg_png: () =>
    on(
      [
        ['skeleton-key', 'gold', 190, 70, 110, -20],
        ['present', 'red', 300, 60, 150],
      ],
      { ...TALL, h: 300, quality: 2, heroes: [1004], shade: 0.3 },
      shine(370, 150, 150),
    ),
  // As above, the height after the spread replaces that of `TALL`.
  lifeCardBg_1_png: () => stage({ ...TALL, h: 330, quality: 3, heroes: [1023], shade: 0.6 }),
  // A tall page in portrait, with neither heroes nor shade.
  plotTask_bg_jpg: () => stage({ w: 750, h: 1624, quality: 4, shade: 0 }),
};

/** A card of lacquer with a sign on it. */
function card(ground: Material, sign: string, material: Material): Picture {
  // Icon and margins depend on this number: 30 on each side and 90 for the sign make up 150. A
  // change here needs new numbers there.
  const size = 150;
  const shape = disc(size);
  // The gap skips the third tone, so the ground falls from the middle tone straight to the
  // deepest.
  const [light, middle, , deep] = RAMPS[ground];
  const fill = glow(
    [
      [0, light],
      [0.55, middle],
      [1, deep],
    ],
    { r: 0.6 },
  );
  return {
    w: size,
    h: size,
    svg: [
      definitions(fill),
      `${solid(shape, 1)} fill="#1d1009"/>`,
      raised(`${ring(shape, 3, 12)} fill="${RAMPS.gold[1]}"/>`, { edge: 1.5, height: 4 }),
      `${solid(shape, 12)} fill="${fill[1]}"/>`,
      icon(sign, material, { x: 30, y: 30, size: 90 }),
    ].join(''),
  };
}

/**
 * Any number of things on a picture of fixed size; the last one given lies on top. Places count
 * from the corner of this picture, so a thing that reaches beyond 150 or 120 is cut off.
 */
const pile = (...things: Thing[]): Picture => ({ w: 150, h: 120, svg: heap(things) });

/** Small pictures, named by tables and windows. */
export const offerPictures: Pictures = {
  jade_1: pile(['swap-bag', 'bronze', 30, 15, 90], ['emerald', 'jade', 84, 66, 48]),
  jade_2: pile(
    ['locked-chest', 'bronze', 20, 10, 100],
    ['emerald', 'jade', 90, 64, 52],
    ['emerald', 'jade', 8, 72, 44],
  ),
  jade_3: pile(
    ['open-treasure-chest', 'gold', 22, 2, 106],
    ['emerald', 'jade', 96, 62, 52],
    ['emerald', 'jade', 2, 64, 50],
  ),
  jade_4: pile(['old-wagon', 'bronze', 14, 8, 116], ['gems', 'jade', 44, 0, 62]),
  jade_5: pile(
    ['shooner-sailboat', 'gold', 14, 2, 116],
    ['gems', 'jade', 2, 62, 56],
    ['gems', 'jade', 92, 62, 56],
  ),
  card_week: card('blue', 'sands-of-time', 'gold'),
  card_month: card('purple', 'calendar', 'gold'),
  vipIcon_1_png: iconPicture('crown', 'gold', 96),
  firstIcon_0_png: iconPicture('present', 'red', 96),
  dayGiftIcon_1_png: iconPicture('present', 'purple', 96),
  triggerGiftTxt_0_png: iconPicture('crested-helmet', 'gold', 96),
  // At the edge of the main screen.
  offerIcon_1: medal(72, ['crossed-swords', 'gold', 'jade']),
  offerIcon_2: medal(72, ['crested-helmet', 'gold']),
  offerIcon_3: medal(72, ['open-book', 'gold', 'vermilion']),
  offerIcon_4: medal(72, ['magnifying-glass', 'gold']),
  triggerGiftDis_0_png: iconPicture('present', 'red', 96),
  leapGift_png: iconPicture('wingfoot', 'gold', 96),
  makeWeekIcon_png: card('purple', 'present', 'gold'),
  FortuneBagIcon_png: iconPicture('present', 'orange', 96),
  offerRays: rays(260),
};
