// Pictures that stand alone: backgrounds, the logo and the clouds between scenes.
import { dusk } from './dusk';
import type { Picture } from './Picture';
import { glow, gradient, RAMPS } from './paint';

/** Big enough for the tallest phones. */
const TALL = 1624;

/** The kingdom's seal: a phoenix crown over the game's name. */
function logo(): Picture {
  const [goldDefinition, gold] = gradient(RAMPS.gold);
  const [redDefinition, red] = gradient(RAMPS.vermilion);
  const [haloDefinition, halo] = glow([
    [0, '#ffd27a', 0.65],
    [1, '#ff9d2e', 0],
  ]);
  const title = (paint: string, more: string): string =>
    `<text x="260" y="176" text-anchor="middle" font-family="Noto Serif CJK SC, Noto Serif, serif" font-weight="900" font-size="104" letter-spacing="10" ${more} fill="${paint}">王城暮色</text>`;
  const name = (paint: string, more: string): string =>
    `<text x="260" y="236" text-anchor="middle" font-family="Noto Serif, serif" font-weight="700" font-size="38" letter-spacing="7" ${more} fill="${paint}">KINGDOM AT DUSK</text>`;
  const dark = 'stroke="#2a0f08" stroke-width="14" stroke-linejoin="round"';
  const svg = [
    `<defs>${goldDefinition}${redDefinition}${haloDefinition}</defs>`,
    `<ellipse cx="260" cy="150" rx="260" ry="130" fill="${halo}"/>`,
    `<g transform="translate(260 52)" stroke="#2a0f08" stroke-width="3" stroke-linejoin="round"><path d="M-74 26Q-96 -14 -60 -30Q-56 -6 -34 2Q-36 -34 0 -48Q36 -34 34 2Q56 -6 60 -30Q96 -14 74 26Q36 12 0 12Q-36 12 -74 26Z" fill="${gold}"/><circle cy="-16" r="12" fill="${red}"/><circle cx="-46" cy="4" r="5" fill="${red}"/><circle cx="46" cy="4" r="5" fill="${red}"/></g>`,
    title('#2a0f08', dark),
    title(gold, ''),
    name('#2a0f08', dark),
    name('#fff1cc', ''),
  ].join('');
  return { w: 520, h: 260, svg };
}

/** Quiet ground of full-screen windows. */
function silk(): Picture {
  const [definition, paint] = gradient(['#24384f', '#16232f', '#0f1822']);
  const waves = Array.from({ length: 18 }, (_, row) =>
    Array.from({ length: 9 }, (_, column) => {
      const x = column * 100 + (row % 2) * 50;
      const y = row * 96 + 60;
      return [44, 32, 20].map((r) => `<path d="M${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}"/>`).join('');
    }).join(''),
  ).join('');
  return {
    w: 750,
    h: TALL,
    svg: `<defs>${definition}</defs><rect width="750" height="${TALL}" fill="${paint}"/><g fill="none" stroke="#e2ad55" stroke-width="1.500" opacity="0.07">${waves}</g>`,
  };
}

/** Clouds that cover the change of scenes. */
function clouds(): Picture {
  const [definition, paint] = gradient(['#f7d9b0', '#d99a7c', '#7b4a66']);
  const [puffDefinition, puff] = glow([
    [0, '#fff4e0', 0.95],
    [0.6, '#ffe2bd', 0.6],
    [1, '#ffd2a0', 0],
  ]);
  const puffs = Array.from({ length: 46 }, (_, i) => {
    const x = (i * 197) % 750;
    const y = (i * 311) % TALL;
    const r = 120 + ((i * 53) % 120);
    return `<ellipse cx="${x}" cy="${y}" rx="${r * 1.5}" ry="${r * 0.7}" fill="${puff}"/>`;
  }).join('');
  return {
    w: 750,
    h: TALL,
    svg: `<defs>${definition}${puffDefinition}</defs><rect width="750" height="${TALL}" fill="${paint}"/>${puffs}`,
  };
}

/** Grass around the city, repeated without a seam. */
function meadow(): Picture {
  const tufts = Array.from({ length: 120 }, (_, i) => {
    const x = (i * 137) % 512;
    const y = (i * 271) % 512;
    return `<path d="M${x} ${y}q2 -8 1 -12M${x + 4} ${y}q3 -5 6 -9M${x - 3} ${y}q-3 -5 -6 -8"/>`;
  }).join('');
  return {
    w: 512,
    h: 512,
    svg: `<rect width="512" height="512" fill="#6f8a4a"/><g stroke="#8fa85e" stroke-width="1.600" fill="none" opacity="0.7">${tufts}</g>`,
  };
}

/** Each becomes a file of its own; the name's ending tells its kind. */
export const scenes: Record<string, () => Picture> = {
  loginBg_big_jpg: () => dusk(1400, TALL),
  loginBg_jpg: () => dusk(750, TALL),
  login_logo_png: logo,
  adFirstLoading_png: logo,
  CommBg_jpg: silk,
  bgCloud_png: clouds,
  CityBgLoop_jpg: meadow,
  CityMiniMap_png: () => ({ ...meadow(), w: 256, h: 256 }),
};
