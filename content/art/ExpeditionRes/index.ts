// Signs of the expedition: what its buttons lead to, and the flags on its checkpoints.
import { icon } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { blurred, DARK, definitions, disc, glow, lacquer, type Material } from '../paint';

const SIZE = 84;
/** A medal with something on it. */
function medal(name: string, ground: Material, metal: Material = 'gold'): Picture {
  return {
    w: SIZE,
    h: SIZE,
    svg: `${lacquer(disc(SIZE), ground, { rim: 5, metal: 'gold' })}${icon(name, metal, { x: 17, y: 16, size: SIZE - 34 })}`,
  };
}

const [W, H] = [92, 92];
const FOOT = 0.85 * H;
const shade = `${blurred(`<ellipse cx="${W / 2}" cy="${FOOT}" rx="30" ry="9" fill="${DARK}" opacity="0.55"/>`, 3)}`;

/** A place on the road, seen from where the army stands. */
function stop(name: string, ground: Material, metal: Material, size: number): Picture {
  const at = { x: (W - size) / 2, y: FOOT - size + 6 };
  const plate = `<g transform="translate(${at.x} ${at.y})">${lacquer(disc(size), ground, { rim: 4, metal: metal === 'stone' ? 'stone' : 'gold' })}${icon(name, metal, { x: size * 0.2, y: size * 0.2, size: size * 0.6 })}</g>`;
  return { w: W, h: H, svg: `${shade}${plate}` };
}

const light = glow([
  [0, '#ffe9a0', 0.95],
  [0.5, '#ffc44a', 0.5],
  [1, '#ffc44a', 0],
]);

export const pictures: Pictures = {
  sweep: medal('sword-brandish', 'vermilion'),
  camp: medal('camping-tent', 'jade'),
  troops: medal('battle-gear', 'blue'),
  shop: medal('shop', 'purple'),
  watch: medal('watchtower', 'orange'),
  journey: medal('treasure-map', 'bronze', 'parchment'),
  ranks: medal('laurels-trophy', 'ink'),
  stop0: stop('padlock', 'stone', 'stone', 50),
  stop1: stop('flying-flag', 'jade', 'gold', 58),
  stop2: stop('crossed-swords', 'vermilion', 'gold', 74),
  /** Under the army that stands there. */
  stop3: {
    w: W,
    h: H,
    svg: `${definitions(light)}<ellipse cx="${W / 2}" cy="${FOOT}" rx="42" ry="15" fill="${light[1]}"/>`,
  },
};
