// The kingdom at dusk: sky, mountains in mist, a walled city with lit pagodas. The login screen pans over it.

import type { Picture } from './Picture';
import { glow, gradient } from './paint';

/** The same "random" numbers at every build. */
function dice(seed: number): () => number {
  // The seed must be between 1 and 2147483646. Zero would stay zero for ever, as the state is only
  // multiplied.
  let state = seed;
  return () => {
    // The product stays below 2 ** 53, so it is exact and gives the same row of numbers on any
    // machine. Results lie strictly between 0 and 1. With small seeds the first one is tiny: 11
    // gives 184877 / 2147483647, about 0.00009, and only the second, about 0.45, looks random.
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/** A ridge of mountains from the left edge to the right, rough and never repeating. */
function ridge(
  width: number,
  bottom: number,
  top: number,
  height: number,
  seed: number,
  steps: number,
): string {
  const roll = dice(seed);
  // Shifts the waves against each other, so that every seed gives a different ridge. They are
  // rolled before the points, which go on with the same dice.
  const phases = Array.from({ length: 5 }, () => roll() * Math.PI * 2);
  // One point more than steps, so that the first lies at 0 and the last exactly at width.
  const points = Array.from({ length: steps + 1 }, (_, i) => {
    const x = (i / steps) * width;
    const t = (i / steps) * Math.PI * 2;
    // Broad waves give the massifs and fast ones the crags; the last roll roughens each point.
    // Math.abs folds its sine into humps that meet in sharp notches, like valleys between peaks.
    // The factors 1.3 and 2.7 aren't whole, so the right end doesn't meet the left: the ridge
    // can't be tiled.
    const wave =
      Math.sin(t * 1.3 + (phases[0] ?? 0)) * 0.5 +
      Math.abs(Math.sin(t * 2.7 + (phases[1] ?? 0))) * 0.7 +
      Math.sin(t * 7 + (phases[2] ?? 0)) * 0.16 +
      Math.sin(t * 17 + (phases[3] ?? 0)) * 0.07 +
      (roll() - 0.5) * 0.06;
    // A higher wave means a smaller y, as y grows downwards. At 0 the point lies 0.75 of height
    // below top, at 1 only 0.15. The largest sum, 1.46, rises about 0.13 of height above top, so
    // top is no strict limit.
    return `${x.toFixed(1)} ${(top + height * (0.75 - wave * 0.6)).toFixed(1)}`;
  });
  // Goes down to bottom at both ends and closes, so the ridge is a filled area instead of a line.
  return `M0 ${bottom}L${points.join('L')}L${width} ${bottom}Z`;
}

interface Roof {
  width: number;
  height: number;
}

/** A roof with the swung eaves of the old kingdom, its middle at 0, its foot at y. */
function roof(y: number, { width, height }: Roof, fill: string): string {
  // The eaves reach 8 beyond the width on both sides, and their tips lie 7 above the foot, which
  // gives the upward swing. For a width of 250 they span -133 to 133.
  const half = width / 2;
  // Half of the flat ridge on top: 40 for a width of 250, so 80 in all.
  const top = width * 0.16;
  return `<path d="M${-half - 8} ${y - 7}Q${-half * 0.62} ${y - height * 0.3} ${-top} ${y - height}H${top}Q${half * 0.62} ${y - height * 0.3} ${half + 8} ${y - 7}Q${half * 0.8} ${y + 1} ${half * 0.72} ${y}H${-half * 0.72}Q${-half * 0.8} ${y + 1} ${-half - 8} ${y - 7}Z" fill="${fill}"/>`;
}

function windows(y: number, width: number, height: number, count: number, light: string): string {
  // Each window gets an equal share of the width and fills 0.44 of it, in the middle. A width of
  // 100 with 2 windows gives shares of 50, middles at -25 and 25, and panes 22 wide.
  const gap = width / count;
  return Array.from({ length: count }, (_, i) => {
    const x = -width / 2 + gap * (i + 0.5);
    return `<rect x="${x - gap * 0.22}" y="${y}" width="${gap * 0.44}" height="${height}" rx="1.500" fill="${light}"/>`;
  }).join('');
}

/** A tower of several floors, each smaller than the one below. */
function pagoda(
  x: number,
  foot: number,
  width: number,
  floors: number,
  walls: string,
  roofs: string,
  light: string,
): string {
  const parts: string[] = [];
  // Climbs from floor to floor, so it gets smaller, while w shrinks along with it. Both carry over
  // from one turn of the loop to the next.
  let y = foot;
  let w = width;
  for (let floor = 0; floor < floors; floor++) {
    const h = w * 0.36;
    // One pixel higher than the floor, so that no seam shows at its foot. Walls take 0.68 of the
    // width; the roof, drawn after them, hangs over.
    parts.push(`<rect x="${-w * 0.34}" y="${y - h}" width="${w * 0.68}" height="${h + 1}" fill="${walls}"/>`);
    // About one window for 26 pixels of width, but at least two: 250 gives 10, and a small top
    // floor of 40 still gets 2.
    parts.push(windows(y - h * 0.72, w * 0.58, h * 0.5, Math.max(2, Math.round(w / 26)), light));
    parts.push(roof(y - h, { width: w, height: w * 0.2 }, roofs));
    // The climb is less than wall and roof together, 0.14 against the roof's 0.2, so the next
    // floor rises out of the roof. At w = 250 the wall is 90 and the roof 50 high; y goes up by 90
    // + 35 = 125, and the next floor is 200 wide.
    y -= h + w * 0.14;
    w *= 0.8;
  }
  // Here y and w already belong to the floor that would come next, so the spire starts within the
  // last roof and fits its size.
  parts.push(
    `<path d="M-2.500 ${y + w * 0.1}L0 ${y - w * 0.5}L2.500 ${y + w * 0.1}Z" fill="${roofs}"/><circle cy="${y - w * 0.2}" r="4" fill="#ffd873"/>`,
  );
  // All parts are drawn around x = 0 and moved only here, which is why roof() and windows() take
  // no x.
  return `<g transform="translate(${x} 0)">${parts.join('')}</g>`;
}

function wall(width: number, y: number, height: number, fill: string, shade: string): string {
  const tooth = 26;
  // A tooth of 26, then a gap of 26. For a width of 1000 that is 20 + 1 teeth, the last at 1040:
  // the one too many makes sure that the right edge is reached. They begin 2 below the wall's top,
  // so they are joined to it.
  const teeth = Array.from(
    { length: Math.ceil(width / tooth / 2) + 1 },
    (_, i) => `M${i * tooth * 2} ${y + 2}v-15h${tooth}v15z`,
  ).join('');
  // Rounded down, so the lines between the stones stay on the wall: a height of 240 gives 10, the
  // last at 24 + 198 = 222.
  const courses = Array.from(
    { length: Math.floor(height / 22) },
    (_, i) => `<rect y="${y + 24 + i * 22}" width="${width}" height="1.500" fill="${shade}" opacity="0.35"/>`,
  ).join('');
  return `<path d="${teeth}" fill="${fill}"/><rect y="${y}" width="${width}" height="${height}" fill="${fill}"/><rect y="${y}" width="${width}" height="7" fill="${shade}" opacity="0.6"/>${courses}`;
}

function lantern(x: number, y: number, size: number, halo: string): string {
  // The halo is a ready paint, defined once by the caller. It is drawn first and at 3.4 times the
  // size, so the lantern stands before its own light.
  return `<circle cx="${x}" cy="${y}" r="${size * 3.4}" fill="${halo}"/><path d="M${x} ${y - size * 2.4}V${y - size}" stroke="#3a1a10" stroke-width="1.500"/><ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.86}" fill="#ff8a3c"/><ellipse cx="${x}" cy="${y}" rx="${size * 0.45}" ry="${size * 0.8}" fill="#ffe0a0"/><path d="M${x} ${y + size * 0.9}v${size}" stroke="#d0462c" stroke-width="2"/>`;
}

function cloud(x: number, y: number, width: number, fill: string, opacity: number): string {
  // The height follows the width, and the three ellipses lie in one group: its opacity applies to
  // them as a whole, so their overlaps don't show.
  const h = width * 0.07;
  return `<g fill="${fill}" opacity="${opacity}"><ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${h}"/><ellipse cx="${x - width * 0.18}" cy="${y - h * 0.8}" rx="${width * 0.22}" ry="${h * 1.1}"/><ellipse cx="${x + width * 0.14}" cy="${y - h * 0.5}" rx="${width * 0.28}" ry="${h * 0.9}"/></g>`;
}

/** A pine of the foreground, bent by the wind. */
function pine(x: number, foot: number, size: number, flip: number): string {
  // Rows are x, y and radius of a flat crown. Each gets a second, smaller ellipse a little higher,
  // which makes its top uneven.
  const crowns = [
    [-20, -96, 58],
    [26, -122, 46],
    [-8, -152, 40],
    [44, -84, 40],
  ].map(
    ([cx = 0, cy = 0, r = 0]) =>
      `<ellipse cx="${cx}" cy="${cy}" rx="${r}" ry="${r * 0.3}"/><ellipse cx="${cx + 6}" cy="${cy - r * 0.2}" rx="${r * 0.66}" ry="${r * 0.28}"/>`,
  );
  // A flip of -1 mirrors the tree. The trunk's foot is at 0, so neither mirroring nor size moves
  // it off x and foot.
  return `<g transform="translate(${x} ${foot}) scale(${flip * size} ${size})" fill="#0a111c"><path d="M-9 0Q-2 -60 8 -84Q14 -104 4 -150L10 -150Q24 -104 18 -82Q10 -50 12 0Z"/><path d="M6 -70Q-10 -88 -30 -94L-28 -98Q-6 -94 10 -78ZM14 -84Q26 -98 40 -86L38 -82Q28 -90 16 -78Z"/>${crowns.join('')}</g>`;
}

/**
 * Places across are shares of the width, but those downwards are mostly fixed distances from the
 * horizon. The feet of the nearest pines lie at half the height + 765, so below a height of 1530
 * they fall under the lower edge.
 */
export function dusk(width: number, height: number): Picture {
  const roll = dice(11);
  const sun = width * 0.6;
  const horizon = height * 0.5;
  // Each paint comes as its definition and its reference. A new one must also be added to the defs
  // at the head of svg, or shapes filled with it stay empty.
  const [skyDefinition, sky] = gradient([
    [0, '#101b33'],
    [0.22, '#2c2f59'],
    [0.36, '#7a3f63'],
    [0.46, '#d5664e'],
    [0.54, '#f9a75c'],
    [0.62, '#ffd591'],
  ]);
  const [sunDefinition, sunLight] = glow([
    [0, '#fff6d8', 1],
    [0.12, '#ffe3a0', 0.95],
    [0.3, '#ffb45e', 0.5],
    [1, '#ff7a3c', 0],
  ]);
  // Shared by all lanterns, which receive the reference as an argument.
  const [haloDefinition, halo] = glow([
    [0, '#ffb45e', 0.75],
    [1, '#ff7a3c', 0],
  ]);
  const [mistDefinition, mist] = gradient([
    [0, '#ffd9a6', 0],
    [1, '#ffc18a', 0.62],
  ]);
  const [footDefinition, footMist] = gradient([
    [0, '#7b4658', 0],
    [1, '#4d3150', 0.75],
  ]);
  const [wallDefinition, wallPaint] = gradient(['#6e3f42', '#3a2438', '#1c1629']);
  const [groundDefinition, ground] = gradient(['#1a1626', '#070b14']);
  const [nearDefinition, nearRoof] = gradient(['#8d3f34', '#3c1f2c']);
  // Four rolls for each star, in the order x, y, radius, opacity. They keep to the upper 0.3 of
  // the picture, where the sky is still dark.
  const stars = Array.from(
    { length: 90 },
    () =>
      `<circle cx="${(roll() * width).toFixed(0)}" cy="${(roll() * height * 0.3).toFixed(0)}" r="${(0.6 + roll() * 1.2).toFixed(1)}" opacity="${(0.3 + roll() * 0.7).toFixed(2)}"/>`,
  ).join('');
  // From far to near: each ridge starts lower, is darker and covers more. The mist after each lies
  // over its foot and is covered in turn by the next ridge, which sets them apart in depth.
  const layers = [
    { top: horizon - 190, height: 230, color: '#b8636a', seed: 5, opacity: 0.55 },
    { top: horizon - 110, height: 200, color: '#8a4c66', seed: 23, opacity: 0.85 },
    { top: horizon - 20, height: 170, color: '#5b3a58', seed: 71, opacity: 1 },
  ].map(
    ({ top, height: tall, color, seed, opacity }) =>
      `<path d="${ridge(width, horizon + 420, top, tall, seed, 240)}" fill="${color}" opacity="${opacity}"/><rect y="${top + tall * 0.45}" width="${width}" height="${tall}" fill="${mist}" opacity="0.6"/>`,
  );
  const city = horizon + 265;
  // The far towers stand 54 higher than the near ones and have flat roofs of one colour. Their
  // widths come from 84 + (i * 37) % 40, giving 84, 121, 118, 115, 112, 109, so neighbours differ
  // without dice.
  const far = (x: number, w: number, floors: number): string =>
    pagoda(x, city - 8, w, floors, '#54304a', '#3f2542', '#ffcf7a');
  const near = (x: number, w: number, floors: number): string =>
    pagoda(x, city + 46, w, floors, '#4a2733', nearRoof, '#ffd98a');
  // Gatehouse, lanterns, road and pines all hang on this height, and city on the horizon; so
  // moving the horizon moves the whole town.
  const wallTop = city + 60;
  const gate = width * 0.5;
  // The order is the depth: sky, sun, clouds, ridges, far towers, mist, near towers, wall, gate,
  // ground, road, pines. The mist has to stay between the two rows of towers, since it pales only
  // the far ones. The ground comes after the wall and hides its straight foot.
  const svg = [
    `<defs>${skyDefinition}${sunDefinition}${haloDefinition}${mistDefinition}${footDefinition}${wallDefinition}${groundDefinition}${nearDefinition}</defs>`,
    `<rect width="${width}" height="${height}" fill="${sky}"/><g fill="#fff">${stars}</g>`,
    `<circle cx="${sun}" cy="${horizon - 90}" r="420" fill="${sunLight}"/><circle cx="${sun}" cy="${horizon - 90}" r="62" fill="#fff3d0"/>`,
    cloud(width * 0.2, horizon - 330, 420, '#e58a6a', 0.45),
    cloud(width * 0.8, horizon - 410, 520, '#b0607a', 0.4),
    cloud(width * 0.52, horizon - 260, 360, '#ffc08a', 0.55),
    cloud(width * 0.05, horizon - 200, 380, '#ffb07a', 0.4),
    ...layers,
    [0.07, 0.2, 0.34, 0.66, 0.79, 0.93]
      .map((at, i) => far(width * at, 84 + ((i * 37) % 40), 2 + (i % 3)))
      .join(''),
    `<rect y="${city - 130}" width="${width}" height="230" fill="${footMist}"/>`,
    near(width * 0.14, 150, 3),
    near(width * 0.29, 118, 2),
    near(width * 0.73, 122, 2),
    near(width * 0.87, 160, 4),
    near(gate, 250, 5),
    wall(width, wallTop, 240, wallPaint, '#120c18'),
    `<g transform="translate(${gate} 0)"><rect x="-150" y="${wallTop - 26}" width="300" height="240" fill="#33202f"/><path d="M-58 ${wallTop + 214}V${wallTop + 96}Q-58 ${wallTop + 36} 0 ${wallTop + 36}Q58 ${wallTop + 36} 58 ${wallTop + 96}V${wallTop + 214}Z" fill="#0b0a12"/><path d="M-48 ${wallTop + 214}V${wallTop + 98}Q-48 ${wallTop + 46} 0 ${wallTop + 46}Q48 ${wallTop + 46} 48 ${wallTop + 98}V${wallTop + 214}Z" fill="#ff9d4a" opacity="0.28"/>${roof(wallTop - 24, { width: 350, height: 62 }, nearRoof)}</g>`,
    [-118, -78, 78, 118].map((x) => lantern(gate + x, wallTop + 70, 11, halo)).join(''),
    [0.06, 0.18, 0.3, 0.7, 0.82, 0.94].map((at) => lantern(width * at, wallTop + 52, 9, halo)).join(''),
    `<path d="M0 ${wallTop + 196}Q${width * 0.25} ${wallTop + 170} ${width * 0.5} ${wallTop + 212}T${width} ${wallTop + 190}V${height}H0Z" fill="${ground}"/>`,
    `<path d="M${gate - 50} ${wallTop + 208}Q${gate - 120} ${wallTop + 330} ${gate - 330} ${height}H${gate + 330}Q${gate + 110} ${wallTop + 330} ${gate + 50} ${wallTop + 208}Z" fill="#2b2130" opacity="0.85"/>`,
    pine(width * 0.1, wallTop + 330, 1.7, 1),
    pine(width * 0.92, wallTop + 350, 1.9, -1),
    pine(width * 0.29, wallTop + 420, 1.1, -1),
    pine(width * 0.73, wallTop + 440, 1.2, 1),
    `<g fill="none" stroke="#2a2340" stroke-width="2.500" stroke-linecap="round">${[0, 1, 2, 3, 4]
      .map((i) => {
        const x = sun - 210 + i * 34;
        const y = horizon - 240 - (i % 3) * 18 - i * 5;
        return `<path d="M${x} ${y}q8 -9 14 0q7 -9 15 -2"/>`;
      })
      .join('')}</g>`,
  ].join('');
  return { w: width, h: height, svg };
}
