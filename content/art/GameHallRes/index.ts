// Pictures of the small games: the cards of the memory game.
import { icon, iconPicture } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { definitions, gradient, type Material, RAMPS, rim, round, SHADOW, solid } from '../paint';

const W = 156;
const H = 190;

/** What can be found, each in a colour of its own. */
const FACES: readonly (readonly [name: string, material: Material])[] = [
  ['lotus', 'purple'],
  ['pagoda', 'red'],
  ['asian-lantern', 'orange'],
  ['horse-head', 'bronze'],
  ['samurai-helmet', 'blue'],
  ['bow-arrow', 'green'],
  ['emerald', 'jade'],
  ['crown', 'gold'],
];

function card(colours: readonly string[], metal: Material, drawing: string): Picture {
  const ground = gradient([...colours]);
  const shape = round(W, H, 16);
  return {
    w: W,
    h: H,
    svg: [
      definitions(ground),
      `${solid(shape, SHADOW + 4)} fill="${ground[1]}"/>`,
      drawing,
      rim(shape, { metal, rim: 6 }),
    ].join(''),
  };
}

const face = ([name, material]: (typeof FACES)[number]): Picture =>
  card(['#fbf0d4', '#ecd6a4'], 'gold', icon(name, material, { x: 28, y: 45, size: 100 }));

const back = card(
  [RAMPS.blue[2], RAMPS.blue[3]],
  'bronze',
  icon('wheat', 'bronze', { x: 18, y: 35, size: 120, turn: 45 }),
);

export const pictures: Pictures = {
  back,
  time: iconPicture('hourglass', 'gold', 56),
  ...Object.fromEntries(FACES.map((what, i) => [`face${i + 1}`, face(what)])),
};
