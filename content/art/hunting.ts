// The glade where alliances hunt, and the bow.
import { dice } from './dusk/dice';
import type { Picture, Pictures } from './Picture';
import { blurred, definitions, glow, gradient, RAMPS, raised } from './paint';

/** A dark pine, as wide as a third of its height. */
function pine(x: number, foot: number, high: number, fill: string): string {
  // Three tiers from the top down, each 0.46 of the height and starting 0.24 after the last, so
  // they overlap. The lowest ends at 0.94, and the trunk fills the rest.
  const tiers = [0, 0.24, 0.48].map((from) => {
    const [top, end, wide] = [
      foot - high + high * from,
      foot - high + high * (from + 0.46),
      high * (0.1 + from * 0.2),
    ];
    // Down the right side, across, and up the left side. All tiers run the same way round, so
    // their overlaps stay filled.
    return `M${x} ${top}Q${x + wide * 0.4} ${(top + end) / 2} ${x + wide} ${end}H${x - wide}Q${x - wide * 0.4} ${(top + end) / 2} ${x} ${top}Z`;
  });
  return `<path d="${tiers.join('')}M${x - 4} ${foot}V${foot - high * 0.1}H${x + 4}V${foot}Z" fill="${fill}"/>`;
}

/** Evening light over hills, a line of trees, and grass that grows towards us. */
function glade(w: number, h: number, horizon: number): Picture {
  // Trees, then grass, then hills draw from this one roll; the hills come last because hill is
  // called only while the svg is put together. Another call in between changes what everything
  // after it gets.
  const roll = dice(w + horizon);
  const sky = gradient(['#3a3a66', '#a8586a', '#f2a65a', '#ffd890']);
  const grass = gradient(['#8a9a4a', '#4f6f3a', '#27452c', '#16301f']);
  const sun = glow([
    [0, '#fff3c8', 0.95],
    [0.3, '#ffcf7a', 0.6],
    [1, '#ffb060', 0],
  ]);
  const hill = (y: number, high: number, fill: string): string => {
    // Six peaks from edge to edge, each 0.2 to 1 of high above y. The thick round stroke below
    // softens them into hills.
    const tops = Array.from({ length: 6 }, (_, i) => `${(w / 5) * i} ${y - roll(0.2, 1) * high}`);
    return `<path d="M0 ${y}L${tops.join('L')}L${w} ${horizon + 40}H0Z" fill="${fill}" stroke="${fill}" stroke-width="40" stroke-linejoin="round"/>`;
  };
  // The count divides by 34 but the trees stand 36 apart, so the row passes the right edge: at 700
  // wide, 21 trees, the last near 710. Their feet lie below the horizon, where the grass drawn
  // afterwards covers them.
  const trees = Array.from({ length: Math.ceil(w / 34) }, (_, i) =>
    pine(i * 36 + roll(-12, 12) - 10, horizon + roll(8, 30), roll(80, 190), i % 2 ? '#33513f' : '#26402f'),
  );
  const blades = Array.from({ length: 260 }, () => {
    // The power below 1 pushes blades towards the lower edge, where the ground is near: a roll of
    // 0.5 becomes 0.62.
    const y = horizon + 30 + roll() ** 0.7 * (h - horizon - 30);
    // 0 at the horizon and 1 at the lower edge; blades grow with it up to 42 pixels.
    const near = (y - horizon) / (h - horizon);
    const [x, long] = [roll(0, w), 8 + 34 * near];
    return `M${x.toFixed(0)} ${y.toFixed(0)}q${roll(-4, 4).toFixed(1)} ${(-long / 2).toFixed(1)} ${roll(-10, 10).toFixed(1)} ${(-long).toFixed(1)}`;
  });
  return {
    w,
    h,
    svg: [
      definitions(sky, grass, sun),
      `<rect width="${w}" height="${horizon + 20}" fill="${sky[1]}"/>`,
      `<circle cx="${w * 0.7}" cy="${horizon - 70}" r="${horizon * 0.6}" fill="${sun[1]}"/>`,
      hill(horizon - 30, 130, '#7a5470'),
      hill(horizon - 6, 80, '#55506a'),
      ...trees,
      `<rect y="${horizon}" width="${w}" height="${h - horizon}" fill="${grass[1]}"/>`,
      blurred(
        `<ellipse cx="${w * 0.6}" cy="${horizon + 60}" rx="${w * 0.45}" ry="46" fill="#e8c070" opacity="0.35"/>`,
        20,
      ),
      `<path d="${blades.join('')}" fill="none" stroke="#a8b45a" stroke-width="2.4" stroke-linecap="round" opacity="0.5"/>`,
    ].join(''),
  };
}

export const huntingScenes = {
  hunting_bg0_png: () => glade(700, 768, 360),
  hunting_bg1_png: () => glade(913, 1624, 560),
};

const BOW = { w: 300, h: 170 } as const;

/** Drawn, or let go; the grip is its middle. */
function bow(isDrawn: boolean): Picture {
  // Both strings end at the same tips of the bow; drawn, the string is pulled down to 150,150,
  // where the arrow's shaft ends.
  const string = isDrawn ? 'M20 60L150 150L280 60' : 'M20 60L280 60';
  // Left open on purpose of use: the fill and the closing of the tag are added where the wood is
  // drawn.
  const wood =
    '<path d="M14 66Q40 20 110 22Q150 4 190 22Q260 20 286 66Q250 42 190 42Q150 30 110 42Q50 42 14 66Z"';
  const arrow = `<path d="M147 150V-6H153V150Z" fill="${RAMPS.bronze[1]}"/><path d="M150 -2L140 18H160Z" fill="${RAMPS.silver[0]}"/><path d="M147 150L136 166V140L147 128ZM153 150L164 166V140L153 128Z" fill="${RAMPS.vermilion[1]}"/>`;
  // The arrow lies over the string but under wood and grip, so it seems to pass behind the hand's
  // place.
  return {
    ...BOW,
    svg: [
      `<path d="${string}" fill="none" stroke="#f4e3c1" stroke-width="3"/>`,
      ...(isDrawn ? [raised(arrow, { edge: 0.6, height: 2 })] : []),
      raised(`${wood} fill="${RAMPS.vermilion[2]}"/>`, { edge: 1.2, height: 5, shine: 0.5 }),
      raised(`<path d="M130 14H170V42H130Z" fill="${RAMPS.gold[1]}"/>`, { edge: 0.8, height: 3 }),
    ].join(''),
  };
}

/** Aimed at the trees. */
const aimed = `<g transform="translate(150 158) rotate(38) scale(1.25) translate(-150 -84)">${bow(true).svg}</g>`;

/**
 * Drawn on loading, unlike the scenes. The third holds the drawn bow again, a quarter larger and
 * turned by 38 degrees around its point 150,84, which lands at 150,158.
 */
export const hunting: Pictures = {
  hunting_arrow1_png: bow(false),
  hunting_arrow2_png: bow(true),
  hunting_bg2_png: { w: 300, h: 300, svg: aimed },
};
