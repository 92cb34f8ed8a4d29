// The walled city: pagodas with lit windows behind the wall, and the gatehouse.
import { blurred, definitions, gradient, inside, newId } from '../paint';
import { dice, times } from './dice';

/** Colours of a tower, from near and clear to far and misty. */
interface Haze {
  wall: string;
  post: string;
  roofLit: string;
  /**
   * Second stop of the roof gradient, and the plain colour of the ridge line and the spire.
   */
  roof: string;
  window: string;
  edge: string;
}

const NEAR: Haze = {
  wall: '#5a2a2c',
  post: '#8e3b2c',
  roofLit: '#8a5246',
  roof: '#2d1f33',
  window: '#ffd184',
  edge: '#ffc37a',
};
const FAR: Haze = {
  wall: '#7c4458',
  post: '#96535c',
  roofLit: '#a4616a',
  roof: '#5f3a5c',
  window: '#ffc78a',
  edge: '#f7a878',
};

/** A roof with swung eaves; its middle stands at 0, its eaves at y. */
function roof(y: number, width: number, height: number, haze: Haze): string {
  const half = width / 2;
  const top = half * 0.36;
  // The corners of the eaves curl up by this much above y and reach 10 past half on both sides, so
  // the drawn roof is 20 wider than width.
  const tip = height * 0.34;
  const outline = `M${-half - 10} ${y - tip}Q${-half * 0.66} ${y - height * 0.28} ${-top} ${y - height}H${top}Q${half * 0.66} ${y - height * 0.28} ${half + 10} ${y - tip}Q${half * 0.86} ${y + 2} ${half * 0.6} ${y}H${-half * 0.6}Q${-half * 0.86} ${y + 2} ${-half - 10} ${y - tip}Z`;
  const slope = gradient([haze.roofLit, haze.roof]);
  // One gap for about 9 units of width: 168 gives 19 gaps and, with the line that closes the row,
  // 20 lines. A width below 4.5 would round to 0 and make t NaN.
  const rows = Math.round(width / 9);
  const tiles = times(rows + 1, (i) => {
    const t = i / rows - 0.5;
    return `M${t * top * 2} ${y - height}Q${t * half * 1.5} ${y - height * 0.3} ${t * width * 1.04} ${y + 2}`;
  });
  return [
    definitions(slope),
    `<path d="${outline}" fill="${slope[1]}"/>`,
    inside(
      outline,
      `<path d="${tiles}" fill="none" stroke="#140c1c" stroke-opacity="0.35" stroke-width="1.500"/>`,
    ),
    `<path d="M${-half - 10} ${y - tip}Q${-half * 0.86} ${y + 2} ${-half * 0.6} ${y}H${half * 0.6}Q${half * 0.86} ${y + 2} ${half + 10} ${y - tip}" fill="none" stroke="${haze.edge}" stroke-width="1.800" opacity="0.85"/>`,
    `<path d="M${-top - 5} ${y - height - 5}L${-top} ${y - height}H${top}L${top + 5} ${y - height - 5}" fill="none" stroke="${haze.roof}" stroke-width="4" stroke-linecap="round"/>`,
  ].join('');
}

/** One storey: posts, paper windows with light behind them, and a balcony. */
function storey(y: number, width: number, height: number, haze: Haze): string {
  // At least three bays, however narrow the storey. The lowest storey of a tower 168 wide measures
  // 114.24, which gives 5 bays of about 22.8.
  const bays = Math.max(3, Math.round(width / 24));
  const bay = width / bays;
  const light = gradient(['#fff0bd', haze.window, '#d9823f']);
  const top = y - height;
  const panes = times(
    bays,
    (i) =>
      `<rect x="${-width / 2 + i * bay + bay * 0.16}" y="${top + height * 0.3}" width="${bay * 0.68}" height="${height * 0.46}"/>`,
  );
  const lattice = times(
    bays,
    (i) =>
      `M${-width / 2 + (i + 0.5) * bay} ${top + height * 0.3}v${height * 0.46}M${-width / 2 + i * bay + bay * 0.16} ${top + height * 0.52}h${bay * 0.68}`,
  );
  // One more post than bays, so both ends of the wall get one; 1.6 is half a post and centres it
  // on the line between two bays.
  const posts = times(
    bays + 1,
    (i) =>
      `<rect x="${-width / 2 + i * bay - 1.6}" y="${top}" width="3.200" height="${height}" fill="${haze.post}"/>`,
  );
  // Painted back to front. The wall is one unit taller than the storey, so that no slit shows at
  // its foot; the shadow of the eaves falls over panes and posts alike.
  return [
    definitions(light),
    `<rect x="${-width / 2}" y="${top}" width="${width}" height="${height + 1}" fill="${haze.wall}"/>`,
    `<g fill="${light[1]}">${panes}</g><path d="${lattice}" stroke="${haze.wall}" stroke-width="1.300" opacity="0.8"/>`,
    posts,
    `<rect x="${-width / 2}" y="${top}" width="${width}" height="${height * 0.24}" fill="#170c18" opacity="0.55"/>`,
    `<rect x="${-width / 2 - 4}" y="${y - height * 0.16}" width="${width + 8}" height="${height * 0.12}" fill="${haze.post}"/>`,
  ].join('');
}

interface Tower {
  x: number;
  foot: number;
  /**
   * Span of the lowest roof without its curled tips; the storey beneath takes 0.68 of it.
   */
  width: number;
  floors: number;
}

function tower({ x, foot, width, floors }: Tower, haze: Haze): string {
  const parts: string[] = [];
  let [y, w] = [foot, width];
  for (let floor = 0; floor < floors; floor++) {
    const height = w * 0.3 + 6;
    parts.push(storey(y, w * 0.68, height, haze));
    const ridge = w * 0.21 + 5;
    parts.push(roof(y - height + 2, w, ridge, haze));
    // Puts the next storey 5 below the ridge of the roof just drawn: that roof sits 2 under the
    // top of its storey, and 7 is held back here. The storey is painted later and so hides the
    // flat ridge. With w at 168 the step is 56.4 + 40.28 - 7 = 89.68.
    y -= height + ridge - 7;
    w *= 0.82;
  }
  // By now y and w belong to the storey that would come next, so the spire starts inside the last
  // roof and gets smaller with more floors.
  const spire = `<path d="M-3 ${y + 4}V${y - w * 0.16}L0 ${y - w * 0.42}L3 ${y - w * 0.16}V${y + 4}Z" fill="${haze.roof}"/><circle cy="${y - w * 0.12}" r="${w * 0.035}" fill="#ffd48a"/>`;
  return `<g transform="translate(${x} 0)">${parts.join('')}${spire}</g>`;
}

/** Light that leaks from the windows into the evening. */
const lamplight = (x: number, y: number, w: number, h: number, opacity = 0.4): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${h}" fill="#ffb25e" opacity="${opacity}"/>`;

/**
 * Here x and y are the middle of the paper and size is half its width. The cord reaches 2.2 sizes
 * up and 2.1 down. The caps come last and cover the gap between the paper, which ends at 0.88 of
 * size, and the cord, which stops at size.
 */
export function lantern(x: number, y: number, size: number): string {
  const paper = gradient(['#ff7a3a', '#ffd98a', '#e8502a']);
  return `${definitions(paper)}<path d="M${x} ${y - size * 2.2}V${y - size}M${x} ${y + size}V${y + size * 2.1}" stroke="#c33a22" stroke-width="${size * 0.16}"/><ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.88}" fill="${paper[1]}"/><path d="M${x - size * 0.4} ${y - size * 0.8}Q${x - size * 0.7} ${y} ${x - size * 0.4} ${y + size * 0.8}M${x + size * 0.4} ${y - size * 0.8}Q${x + size * 0.7} ${y} ${x + size * 0.4} ${y + size * 0.8}" fill="none" stroke="#b5321c" stroke-width="1" opacity="0.6"/><rect x="${x - size * 0.45}" y="${y - size * 1.05}" width="${size * 0.9}" height="${size * 0.24}" fill="#5c2418"/><rect x="${x - size * 0.45}" y="${y + size * 0.82}" width="${size * 0.9}" height="${size * 0.24}" fill="#5c2418"/>`;
}

/** Battlements, bricks and the walk on top. */
function wall(width: number, top: number, height: number): string {
  const brick = newId();
  const stone = gradient(['#8a5450', '#573349', '#291c31']);
  const merlon = 30;
  // Teeth stand 48 apart, 30 of stone and 18 of gap. A width of 1000 gives 22, the last beyond the
  // right edge. They start 3 below top, where the wall painted afterwards covers their feet.
  const teeth = times(
    Math.ceil(width / merlon / 1.6) + 1,
    (i) => `M${i * merlon * 1.6} ${top + 3}v-17h${merlon}v17z`,
  );
  return [
    definitions(stone),
    `<defs><pattern id="${brick}" width="44" height="24" patternUnits="userSpaceOnUse"><path d="M0 0.700H44M0 12.700H44M10 0V12M32 12V24" stroke="#180f1c" stroke-opacity="0.4" stroke-width="1.400" fill="none"/></pattern></defs>`,
    `<path d="${teeth}" fill="#9a5f56"/><path d="${teeth}" fill="none" stroke="#ffb987" stroke-opacity="0.5" stroke-width="1.200"/>`,
    `<rect y="${top}" width="${width}" height="${height}" fill="${stone[1]}"/><rect y="${top}" width="${width}" height="${height}" fill="url(#${brick})"/>`,
    `<rect y="${top}" width="${width}" height="6" fill="#c07a62"/><rect y="${top + 6}" width="${width}" height="7" fill="#180f1c" opacity="0.5"/>`,
  ].join('');
}

/** Banner of the house that holds the city. */
function banner(x: number, y: number): string {
  const silk = gradient(['#d9452c', '#7a1a16']);
  return `${definitions(silk)}<path d="M${x - 15} ${y}H${x + 15}V${y + 84}L${x} ${y + 72}L${x - 15} ${y + 84}Z" fill="${silk[1]}"/><circle cx="${x}" cy="${y + 30}" r="8.500" fill="none" stroke="#ffcf7a" stroke-width="2.500"/><path d="M${x - 18} ${y}H${x + 18}" stroke="#3a1a14" stroke-width="4" stroke-linecap="round"/>`;
}

function gatehouse(x: number, top: number, height: number): string {
  const stone = gradient(['#9a6258', '#5c364a', '#2a1c31']);
  const warm = gradient(['#ffb65c', '#b24a26', '#3a1820']);
  // Growing moves the sides and the crown outwards but leaves the foot, and the level where the
  // curve begins, in place. Painted as 14, 9, 3 and 0, the shapes leave rims 5, 6 and 3 wide.
  const arch = (grow: number): string =>
    `M${-52 - grow} ${top + height}V${top + 84}Q${-52 - grow} ${top + 30 - grow} 0 ${top + 30 - grow}Q${52 + grow} ${top + 30 - grow} ${52 + grow} ${top + 84}V${top + height}Z`;
  const studs = times(4, (row) =>
    times(
      6,
      (i) =>
        `<circle cx="${(i < 3 ? -44 : 10) + (i % 3) * 17}" cy="${top + 106 + row * 26}" r="2.600" fill="#ffcf7a"/>`,
    ),
  );
  return `<g transform="translate(${x} 0)">${[
    definitions(stone, warm),
    `<path d="M-150 ${top - 16}H150L164 ${top + height}H-164Z" fill="${stone[1]}"/>`,
    `<rect x="-156" y="${top - 22}" width="312" height="9" fill="#c98468"/>`,
    `<path d="${arch(14)}" fill="#b57a64"/><path d="${arch(9)}" fill="#7a4a4a"/><path d="${arch(3)}" fill="#2a1520"/>`,
    `<path d="${arch(0)}" fill="${warm[1]}"/>`,
    inside(
      arch(0),
      `<path d="M-52 ${top + 70}h46v${height}h-46zM6 ${top + 70}h46v${height}h-46z" fill="#5e1f1a" opacity="0.85"/>${studs}`,
    ),
  ].join('')}</g>`;
}

/** `top` is the walk on the wall, `x` the middle of the gate. */
export function city(width: number, x: number, top: number): string {
  // Draws are taken in order, x before width for one tower after another, so an extra roll or a
  // swapped field would change the towers that follow.
  const roll = dice(41);
  const far = times(Math.ceil(width / 105), (i) =>
    tower({ x: i * 105 + roll(10, 80), foot: top - 36, width: roll(74, 118), floors: 2 + (i % 3) }, FAR),
  );
  // Painted in this order, so the great tower on the axis comes last and lies over its neighbours.
  // Feet at top + 4 vanish behind the wall, the middle one behind the storey over the gate.
  const near: Tower[] = [
    { x: x - 560, foot: top + 4, width: 168, floors: 3 },
    { x: x - 385, foot: top + 4, width: 130, floors: 2 },
    { x: x - 250, foot: top + 4, width: 172, floors: 4 },
    { x: x + 248, foot: top + 4, width: 160, floors: 3 },
    { x: x + 390, foot: top + 4, width: 134, floors: 2 },
    { x: x + 556, foot: top + 4, width: 176, floors: 4 },
    { x, foot: top - 10, width: 290, floors: 5 },
  ];
  // Laid between the far and the near towers, so it veils the first group and leaves the second
  // clear.
  const haze = gradient([
    [0, '#d9806a', 0],
    [1, '#d9806a', 0.4],
  ]);
  const glowing = near.map((one) =>
    lamplight(one.x, one.foot - one.width * 0.35, one.width * 0.7, one.width * 0.5, 0.3),
  );
  const lamps = [-560, -440, -330, -230, 230, 330, 440, 560].map((at) => x + at);
  // The order is the depth of the scene. The gatehouse starts 6 lower than the wall and is 6
  // shorter, so both end at top + 190; change the two heights together.
  return [
    far,
    `${definitions(haze)}<rect y="${top - 260}" width="${width}" height="270" fill="${haze[1]}"/>`,
    blurred(glowing.join(''), 26),
    near.map((one) => tower(one, NEAR)).join(''),
    wall(width, top, 190),
    gatehouse(x, top + 6, 184),
    [-110, 110].map((at) => banner(x + at, top + 34)).join(''),
    `<g transform="translate(${x} 0)">${storey(top - 14, 236, 52, NEAR)}${roof(top - 62, 350, 78, NEAR)}</g>`,
    blurred(lamps.map((at) => lamplight(at, top + 56, 40, 40, 0.6)).join(''), 14),
    lamps.map((at) => lantern(at, top + 56, 12)).join(''),
  ].join('');
}
