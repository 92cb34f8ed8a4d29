// Pictures that fill the screen, each a file of its own.
import { journeyScenes } from '../journey';
import { cityWarScenes } from '../journey/famousCities';
import { battlefield } from '../scene/battlefield';
import { activityScenes } from './activities';
import { divinationScenes } from './divination';
import { dusk } from './dusk';
import { dice, times } from './dusk/dice';
import { exchangeScenes } from './exchange';
import { gameScenes, mineScenes } from './games';
import { gatheringScenes } from './gatherings';
import { heroGrounds } from './heroes/grounds';
import { huntingScenes } from './hunting';
import { icon } from './icon';
import { late } from './late';
import { manualScenes } from './manual';
import { milestoneScenes } from './milestones';
import { offerScenes } from './offers';
import type { Picture } from './Picture';
import { blurred, definitions, glow, gradient, newId, paper, plate } from './paint';
import { heroImages } from './portraits/heroes';
import { storyPeople } from './portraits/story';
import { reportBanners } from './reports';
import { rays } from './reveals';
import { courtScenes } from './throneHall';
import { todayScenes } from './today';
import { treasureScenes } from './treasures';
import { redPapers } from './unionSigns';
import { warScenes } from './war';
import { wheelScenes } from './wheel';
import { bossScenes } from './worldBoss';

/** Big enough for the tallest phones. */
const TALL = { w: 750, h: 1624 } as const;
/** As tall, in the proportions of the screen: fills a wide one by its width and a tall one by its height. */
const FILLING = { w: 913, h: 1624 } as const;

/** Quiet ground of full-screen windows: night-blue silk with woven waves. */
function silk(): Picture {
  const cloth = gradient(['#2a4058', '#192839', '#0e1722']);
  const light = glow([
    [0, '#e2ad55', 0.16],
    [1, '#e2ad55', 0],
  ]);
  const wave = newId();
  const arcs = [46, 34, 22, 10].map((r) => `M${50 - r} 50A${r} ${r} 0 0 1 ${50 + r} 50`).join('');
  const threads = `<path d="${arcs}"/><path d="${arcs}" transform="translate(-50 25)"/><path d="${arcs}" transform="translate(50 25)"/>`;
  return {
    ...FILLING,
    svg: `${definitions(cloth, light)}<defs><pattern id="${wave}" width="100" height="50" patternUnits="userSpaceOnUse"><g fill="none" stroke="#e2ad55" stroke-width="1.400">${threads}</g></pattern></defs><rect width="100%" height="100%" fill="${cloth[1]}"/><rect width="100%" height="100%" fill="url(#${wave})" opacity="0.15"/><ellipse cx="50%" cy="300" rx="620" ry="520" fill="${light[1]}"/>`,
  };
}

/** One bank of rolling cloud: round crests with curls in them, and mist below. */
function cloudBank(y: number, shift: number, [crest, foot]: readonly [string, string]): string {
  const roll = dice(Math.round(y) + 31);
  const mist = gradient([
    [0, crest],
    [0.5, foot],
    [1, foot],
  ]);
  let x = -shift;
  let [line, curls] = [`M${x} ${y + 260}V${y}`, ''];
  while (x < TALL.w + 40) {
    const r = roll(38, 82);
    line += `a${r} ${r * 0.92} 0 0 1 ${r * 2} 0`;
    if (r > 55)
      curls += `M${x + r * 0.35} ${y + 6}a${r * 0.62} ${r * 0.58} 0 1 1 ${r * 1.1} ${r * 0.1}a${r * 0.34} ${r * 0.32} 0 1 1 ${-r * 0.62} ${-r * 0.1}a${r * 0.15} ${r * 0.14} 0 1 1 ${r * 0.28} 0`;
    x += r * 2;
  }
  const outline = `${line}V${y + 260}Z`;
  return [
    definitions(mist),
    blurred(`<path d="${outline}" fill="#6a3450" opacity="0.5"/>`, 12),
    `<path d="${outline}" fill="${mist[1]}"/>`,
    `<path d="${line}${curls}" fill="none" stroke="#fff6e2" stroke-width="2.600" opacity="0.75"/>`,
  ].join('');
}

/** A sea of clouds at dusk, which covers the change of scenes. */
function clouds(): Picture {
  const air = gradient(['#5c3560', '#b9606a', '#f0a070']);
  const tones = [
    ['#e88a6c', '#b45c6c'],
    ['#f2a478', '#c96d6c'],
    ['#f8bd8a', '#dc8470'],
    ['#fcd2a2', '#e89c7c'],
    ['#fee4c0', '#f2b48e'],
  ] as const;
  const banks = times(15, (i) =>
    cloudBank(70 + i * 112, (i * 67) % 120, tones[Math.floor((i / 15) * tones.length)] ?? tones[0]),
  );
  return { ...TALL, svg: `${definitions(air)}<rect width="100%" height="100%" fill="${air[1]}"/>${banks}` };
}

/** Grass around the city, repeated without a seam. */
function meadow(side: number): Picture {
  const [shade, blades] = [newId(), newId()];
  const noise = (id: string, frequency: string, matrix: string): string =>
    `<filter id="${id}" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"><feTurbulence type="fractalNoise" baseFrequency="${frequency}" numOctaves="4" seed="8" stitchTiles="stitch"/><feColorMatrix values="${matrix}"/></filter>`;
  return {
    w: side,
    h: side,
    svg: `<defs>${noise(shade, '0.0117 0.0156', '0 0 0 0 0.26  0 0 0 0 0.24  0 0 0 0 0.17  2.2 0 0 0 -0.85')}${noise(blades, '0.25 0.125', '0 0 0 0 0.76  0 0 0 0 0.68  0 0 0 0 0.38  1.8 0 0 0 -0.85')}</defs><rect width="100%" height="100%" fill="#9c8a49"/><rect width="100%" height="100%" filter="url(#${shade})" opacity="0.6"/><rect width="100%" height="100%" filter="url(#${blades})" opacity="0.5"/>`,
  };
}

/** A part of the evening over the kingdom, so many of its pixels wide. */
const banner = (x: number, y: number, width: number, h = 300): Picture => {
  const w = 694;
  const part = `${x} ${y} ${width} ${(width * h) / w}`;
  return { w, h, svg: `<svg width="${w}" height="${h}" viewBox="${part}">${dusk(1400, TALL.h).svg}</svg>` };
};

/** The city at the end of the road, as a new ruler first sees it. */
const arrival = (): Picture => {
  const { w, h } = FILLING;
  return {
    w,
    h,
    svg: `<svg width="${w}" height="${h}" viewBox="330 480 643 1144">${dusk(1400, TALL.h).svg}</svg>`,
  };
};

/** The smiths' fire, an anvil before it; a lower picture leaves out what stands above. */
function smithy(shown: number, hasAnvil = true): Picture {
  const [w, h] = [694, 450];
  const wall = gradient(['#2c1a18', '#4a2418', '#1c1210']);
  const fire = glow([
    [0, '#ffe6a0', 0.95],
    [0.3, '#ff9a3a', 0.75],
    [0.7, '#c8401c', 0.3],
    [1, '#c8401c', 0],
  ]);
  const stones = times(7, (line) =>
    times(9, (i) => {
      const x = i * 86 - (line % 2) * 43;
      return `<rect x="${x}" y="${line * 44 + 4}" width="80" height="38" rx="7"/>`;
    }),
  );
  const all = [
    definitions(wall, fire),
    `<rect width="${w}" height="${h}" fill="${wall[1]}"/><g fill="#8a4a2c" opacity="0.16">${stones}</g>`,
    `<path d="M187 400V210a160 150 0 0 1 320 0V400Z" fill="#120a08"/>`,
    `<ellipse cx="347" cy="330" rx="330" ry="230" fill="${fire[1]}"/>`,
    `<rect y="380" width="${w}" height="78" fill="#150d0b"/>`,
    hasAnvil ? icon('anvil', 'silver', { x: 247, y: 186, size: 200 }) : '',
    blurred(`<ellipse cx="347" cy="386" rx="190" ry="16" fill="#ff9a3a" opacity="0.45"/>`, 8),
  ].join('');
  // What is raised or blurred is drawn as far as its drawing reaches: that stays whole.
  const whole = `<svg y="${shown - h}" width="${w}" height="${h}">${all}</svg>`;
  return { w, h: shown, svg: `<svg width="${w}" height="${shown}">${whole}</svg>` };
}

/** What is shown until the whole picture has come. */
const shrunk = ({ w, h, svg }: Picture, size: number): Picture => ({
  w: w * size,
  h: h * size,
  svg: `<svg width="${w * size}" height="${h * size}" viewBox="0 0 ${w} ${h}">${svg}</svg>`,
});

/** Painted once for both sizes. */
const field = late(battlefield);

/** Height of the pictures in the supply hall. */
const SUPPLIES = 560;

/** By resource name. */
export const scenes: Record<string, () => Picture | Promise<Picture>> = {
  ...heroImages,
  ...storyPeople,
  bgView_1_png: () => rays(700),
  ...heroGrounds,
  ...warScenes,
  ...journeyScenes,
  ...cityWarScenes,
  expeditonHunBg_png: silk,
  ...offerScenes,
  ...activityScenes,
  ...gatheringScenes,
  ...manualScenes,
  ...exchangeScenes,
  ...reportBanners,
  ...redPapers,
  ...huntingScenes,
  ...gameScenes,
  ...mineScenes,
  ...milestoneScenes,
  ...bossScenes,
  ...wheelScenes,
  ...divinationScenes,
  ...treasureScenes,
  ...todayScenes,
  loginBg_big_jpg: () => dusk(1400, TALL.h),
  loginBg_jpg: () => dusk(TALL.w, TALL.h),
  CommBg: silk,
  bgChatWnd_png: () => shrunk(dusk(TALL.w, TALL.h), 0.5),
  banner1_png: () => banner(330, 640, 740, SUPPLIES),
  banner2_png: () => banner(0, 500, 694, SUPPLIES),
  banner3_png: () => banner(720, 540, 680, SUPPLIES),
  banner6_png: () => banner(60, 860, 560),
  unionBg_0_png: () => banner(330, 700, 860, 250),
  unionBg_1_png: () => banner(560, 700, 800, 230),
  unionBg_4_png: () => banner(60, 700, 760, 230),
  captureTitleBg_png: () => ({ w: 562, h: 142, svg: paper(plate(562, 142, 8)) }),
  ruleBanner_10007_png: () => banner(420, 700, 640),
  SN_Banana_png: () => banner(420, 700, 678, 184),
  ruleBanner_10008_png: () => banner(560, 700, 640),
  equip_bg_png: () => smithy(450),
  equip_bg2_png: () => smithy(370),
  equip_bgTop_png: () => smithy(270, false), // places for pieces stand before it
  roleInfo_bg_jpg: () => banner(200, 560, 980, 460),
  collegeBg_png: () => banner(240, 740, 700, 176),
  ...courtScenes,
  kuaFuEmperorBg_0_png: () => banner(180, 620, 1040),
  kuaFuEmperorBg_1_png: () => banner(420, 640, 860, 200),
  bgCloud_png: clouds,
  guideTopImage_png: arrival,
  CityBgLoop_jpg: () => meadow(512),
  fight_jpg: field,
  fight_small_jpg: async () => shrunk(await field(), 0.25),
  CityMiniMap_png: () => meadow(256),
};
