// The throne hall: vermilion pillars, a golden screen of dragons, and steps that lead up to it. Windows of the court show
// parts of it.
import { times } from './dusk/dice';
import { icon, iconShape } from './icon';
import type { Picture } from './Picture';
import { blurred, definitions, glow, gradient, RAMPS, raised } from './paint';

/**
 * Paints one throne hall as SVG text and cuts court pictures out of it. hall joins the layers from
 * back to front, part shows a chosen region of the result, and treasury and dimmed lay more over
 * such a cut. The pieces share the measures declared here, so moving PILLARS or FLOOR moves
 * pillars, curtain and steps together; the screen, the lanterns and the regions in courtScenes
 * have numbers of their own and must be matched by hand. Nothing is painted until an entry of
 * courtScenes is called.
 */
const [W, H] = [750, 460];
const MIDDLE = W / 2;
/** Where the steps begin. */
const FLOOR = 350;
/**
 * Must stay in rising order, since curtain takes each neighbour as the end of a fold. The right
 * pair mirrors the left: 48, 176, 574, 702.
 */
const PILLARS = [48, 176, W - 176, W - 48];

function pillar(x: number, thickness: number): string {
  const lacquer = gradient(['#3a0a0a', '#c23a26', '#e8684a', '#8e2218', '#2c0808'], 0);
  const left = x - thickness / 2;
  const gold = (y: number, h: number): string =>
    raised(
      `<rect x="${left - 5}" y="${y}" width="${thickness + 10}" height="${h}" rx="3" fill="${RAMPS.gold[1]}"/>`,
      {
        edge: 0.8,
        height: 2,
      },
    );
  // The icon's shape is drawn on a square of 512, so this scale makes it as wide as the pillar: 42
  // / 512 is about 0.082.
  const dragon = `<g transform="translate(${left} 130) scale(${thickness / 512})" fill="#ffd873" opacity="0.5">${iconShape('dragon-spiral')}</g>`;
  // The shaft starts at the top edge and ends at 356; the lower band, from 336 to 358, covers its
  // foot.
  return `${definitions(lacquer)}<rect x="${left}" width="${thickness}" height="${FLOOR + 6}" fill="${lacquer[1]}"/>${dragon}${gold(46, 14)}${gold(FLOOR - 14, 22)}`;
}

/** Silk that hangs from the beam, gathered between the pillars. */
function curtain(): string {
  const silk = gradient(['#7c1a1c', '#c8382a', '#6a1214']);
  // The list is shifted by one against PILLARS, so the same index gives a fold's start here and
  // its end there. At 0 the fold runs from 0 to 48; at 4 PILLARS has no entry and W closes the
  // last one, from 702 to 750.
  const folds = [0, ...PILLARS]
    .map((x, i) => {
      const next = PILLARS[i] ?? W;
      // A control point, not the lowest point: with ends at 56 and control at 104 the cloth hangs
      // down to 80.
      const fold = `${(x + next) / 2} 104`;
      return `<path d="M${x} 40H${next}V56Q${fold} ${x} 56Z" fill="${silk[1]}"/><path d="M${x} 56Q${fold} ${next} 56" fill="none" stroke="#ffd873" stroke-width="3.500"/>`;
    })
    .join('');
  return `${definitions(silk)}${folds}`;
}

function screen(): string {
  const gold = glow([
    [0, '#fff0b8', 1],
    [0.55, '#e8a93c', 1],
    [1, '#8a5418', 1],
  ]);
  const light = glow([
    [0, '#ffd98a', 0.75],
    [1, '#ffd98a', 0],
  ]);
  const y = 196;
  return [
    definitions(gold, light),
    `<ellipse cx="${MIDDLE}" cy="${y}" rx="330" ry="230" fill="${light[1]}"/>`,
    raised(`<circle cx="${MIDDLE}" cy="${y}" r="138" fill="${gold[1]}"/>`, { edge: 1.6, height: 5 }),
    `<circle cx="${MIDDLE}" cy="${y}" r="124" fill="none" stroke="#7c2014" stroke-width="4"/>`,
    `<g transform="translate(${MIDDLE - 98} ${y - 92}) scale(${196 / 512})" fill="#a8361e" opacity="0.75">${iconShape('sea-dragon')}</g>`,
  ].join('');
}

function steps(): string {
  const carpet = gradient(['#d2402c', '#7a1614']);
  const stairs = times(4, (i) => {
    // Each stair is 28 high and begins 46 further out than the one above: y 350, 378, 406, 434
    // with reach 150, 196, 242, 288. The list of shades needs one colour for each stair.
    const [y, reach] = [FLOOR + i * 28, 150 + i * 46];
    const shade = ['#8a6a4c', '#7a5c42', '#6a4f3a', '#5a4231'][i];
    return `<path d="M${MIDDLE - reach} ${y}H${MIDDLE + reach}L${MIDDLE + reach + 14} ${y + 28}H${MIDDLE - reach - 14}Z" fill="${shade}"/><path d="M${MIDDLE - reach} ${y}H${MIDDLE + reach}" stroke="#e8c48a" stroke-width="2" opacity="0.7"/>`;
  });
  return `${definitions(carpet)}${stairs}<path d="M${MIDDLE - 62} ${FLOOR}H${MIDDLE + 62}L${MIDDLE + 104} ${H}H${MIDDLE - 104}Z" fill="${carpet[1]}"/><path d="M${MIDDLE - 54} ${FLOOR}L${MIDDLE - 92} ${H}M${MIDDLE + 54} ${FLOOR}L${MIDDLE + 92} ${H}" stroke="#ffd873" stroke-width="3" fill="none"/>`;
}

function hall(): string {
  const wall = gradient(['#2a0f14', '#5c1e1e', '#2e1014']);
  const floor = gradient(['#3c2420', '#150c0c']);
  const lanterns = [112, W - 112].map(
    (x) =>
      `${blurred(`<circle cx="${x}" cy="150" r="52" fill="#ffa84a" opacity="0.5"/>`, 16)}<path d="M${x} 40V112" stroke="#1d1009" stroke-width="2"/>${icon('asian-lantern', 'orange', { x: x - 38, y: 104, size: 76 })}`,
  );
  // The order is the depth. The screen's light reaches y 426 and so falls on the floor, the steps
  // cover part of it, and the pillars come after the curtain to hide where its folds meet.
  return [
    definitions(wall, floor),
    `<rect width="${W}" height="${FLOOR}" fill="${wall[1]}"/>`,
    `<rect y="${FLOOR}" width="${W}" height="${H - FLOOR}" fill="${floor[1]}"/>`,
    screen(),
    steps(),
    `<rect width="${W}" height="44" fill="#3a1512"/><path d="M0 42H${W}" stroke="#ffd873" stroke-width="3"/>`,
    curtain(),
    ...PILLARS.map((x) => pillar(x, 42)),
    ...lanterns,
  ].join('');
}

/** A part of it, so many of its pixels wide. */
function part(w: number, h: number, x = 0, y = 0, width = W): Picture {
  // The height follows from the width at the picture's proportions, so nothing is stretched. A 694
  // by 234 picture showing 570 units takes about 192 of height: from y 150 it ends at 342, where
  // emperorBg_7_png begins.
  const view = `${x} ${y} ${width} ${(width * h) / w}`;
  return { w, h, svg: `<svg width="${w}" height="${h}" viewBox="${view}">${hall()}</svg>` };
}

/** A ground for light texts. */
const dimmed = ({ w, h, svg }: Picture): Picture => ({
  w,
  h,
  svg: `${svg}<rect width="${w}" height="${h}" fill="#0e1522" opacity="0.68"/>`,
});

/** Whose money it is: chests before the wall. */
function treasury(): Picture {
  const { w, h, svg } = part(600, 230, 60, 110, 630);
  // Placed in the picture's own units, not the hall's. The open chest comes last because it
  // overlaps each of the others by 10 units.
  const chests = [
    icon('locked-chest', 'bronze', { x: 90, y: 86, size: 130 }),
    icon('locked-chest', 'bronze', { x: 380, y: 86, size: 130 }),
    icon('open-treasure-chest', 'gold', { x: 210, y: 46, size: 180 }),
  ];
  return {
    w,
    h,
    svg: `${svg}<rect width="${w}" height="${h}" fill="#160b0b" opacity="0.35"/>${chests.join('')}`,
  };
}

export const courtScenes = {
  emperorBg_0_png: treasury,
  emperorBg_1_png: (): Picture => ({
    w: 120,
    h: 120,
    svg: icon('open-treasure-chest', 'gold', { x: 4, y: 4, size: 112 }),
  }),
  emperorBg_2_png: () => part(694, 220, 28, 60, 694),
  emperorBg_3_png: () => part(W, H),
  emperorBg_4_png: () => part(W, 420),
  emperorBg_5_png: () => part(694, 300, 28, 60, 694),
  emperorBg_6_png: () => dimmed(part(694, 234, 90, 150, 570)),
  emperorBg_7_png: () => dimmed(part(694, 86, 90, 342, 570)),
};
