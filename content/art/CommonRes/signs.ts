// Small signs: red dots, stars, arrows, currencies and lights.
import { icon, iconPicture } from '../icon';
import type { Picture, Pictures } from '../Picture';
import {
  DARK,
  definitions,
  disc,
  glow,
  gradient,
  lacquer,
  type Material,
  plate,
  RAMPS,
  raised,
} from '../paint';
import { frame } from './frames';

function star(material: Material, size = 36): Picture {
  const middle = size / 2;
  const points = Array.from({ length: 10 }, (_, i) => {
    const reach = (i % 2 === 0 ? 0.46 : 0.21) * size;
    const turn = (i * Math.PI) / 5 - Math.PI / 2;
    return `${middle + reach * Math.cos(turn)},${middle + 1 + reach * Math.sin(turn)}`;
  }).join(' ');
  const [light, bright, dark] = RAMPS[material];
  const fill = gradient([light, bright, dark]);
  return {
    w: size,
    h: size,
    svg: `${definitions(fill)}<polygon points="${points}" fill="${DARK}" stroke="${DARK}" stroke-width="3.500" stroke-linejoin="round"/>${raised(`<polygon points="${points}" fill="${fill[1]}"/>`, { edge: 1.1, height: 4 })}`,
  };
}

function light(size: number): Picture {
  const shine = glow([
    [0, '#fff2c2', 0.95],
    [0.35, '#ffc65a', 0.5],
    [1, '#ff9d2e', 0],
  ]);
  return {
    w: size,
    h: size,
    svg: `${definitions(shine)}<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${shine[1]}"/>`,
  };
}

/** Petals that turn while one waits. */
function spinner(size: number): Picture {
  const petals = Array.from(
    { length: 8 },
    (_, i) =>
      `<path d="M48 3C57 13 57 23 48 31C39 23 39 13 48 3Z" fill="${RAMPS.gold[1]}" opacity="${(i + 1.5) / 9.5}" transform="rotate(${i * 45} 48 48)"/>`,
  );
  return { w: size, h: size, svg: raised(petals.join(''), { edge: 1.2, height: 3 }) };
}

/** An old coin with a square hole. */
export function coin(size: number): string {
  const middle = size / 2;
  const hole = size * 0.13;
  const square = `M${middle - hole} ${middle - hole}V${middle + hole}H${middle + hole}V${middle - hole}Z`;
  const circle = disc(size);
  const fill = gradient(RAMPS.gold);
  return [
    definitions(fill),
    `<path fill-rule="evenodd" d="${circle(1)}${square}" fill="${DARK}"/>`,
    raised(`<path fill-rule="evenodd" d="${circle(2.4)}${square}" fill="${fill[1]}"/>`, {
      edge: 1,
      height: 4,
    }),
    raised(
      `<path fill-rule="evenodd" d="${circle(size * 0.13)}${circle(size * 0.19)}" fill="${RAMPS.gold[2]}"/>`,
      { edge: 0.6, height: 2 },
    ),
  ].join('');
}

/** What things cost, in the order of the cost icon's pages; 0 is for a picture of its own. */
const COSTS: Pictures = {
  cost1: { w: 44, h: 44, svg: coin(44) },
  cost2: iconPicture('emerald', 'jade', 44),
  cost3: iconPicture('wheat', 'gold', 44),
  cost4: iconPicture('log', 'bronze', 44),
  cost5: iconPicture('metal-bar', 'blue', 44),
  /** Experience and red packets; 6 and 7 have no picture of their own. */
  cost8: iconPicture('round-star', 'blue', 44),
  cost9: iconPicture('envelope', 'red', 44),
};

/** Infantry, cavalry, ranged. */
const ARMIES: Pictures = {
  army0: iconPicture('broadsword', 'white', 44),
  army1: iconPicture('horse-head', 'white', 44),
  army2: iconPicture('bow-arrow', 'white', 44),
};

const badge = (material: Material, name: string): Picture => ({
  w: 40,
  h: 40,
  svg:
    lacquer(disc(40), material, { metal: 'gold', rim: 2.5, fillet: false }) +
    icon(name, 'parchment', { x: 9, y: 9, size: 22 }),
});

/** What a hero or a plan of talents is good at: war, development, support. */
const TYPES: Pictures = {
  type1: badge('vermilion', 'crossed-swords'),
  type2: badge('jade', 'wheat'),
  type3: badge('ink', 'lotus'),
};

/** What towns give: attack, defence, health, and the speed of training, gathering and marches. Page 0 is for none. */
const ATTRIBUTES: Pictures = {
  attrib1: iconPicture('crossed-swords', 'red', 44),
  attrib2: iconPicture('rosa-shield', 'blue', 44),
  attrib3: iconPicture('hearts', 'vermilion', 44),
  attrib4: iconPicture('barracks-tent', 'bronze', 44),
  attrib5: iconPicture('wheat', 'gold', 44),
  attrib6: iconPicture('wingfoot', 'jade', 44),
};

/** Money in a red envelope, with a seal. */
const redPacket = (): Picture => {
  const paper = gradient(['#ff6a4a', '#d8281c', '#8a120e']);
  return {
    w: 120,
    h: 150,
    svg: [
      definitions(paper),
      raised(
        `<path d="M18 8H102Q112 8 112 18V132Q112 142 102 142H18Q8 142 8 132V18Q8 8 18 8Z" fill="${paper[1]}"/>`,
        {
          edge: 2,
          height: 5,
          shine: 0.5,
        },
      ),
      raised('<path d="M10 18Q10 10 18 10H102Q110 10 110 18V46Q60 92 10 46Z" fill="#e8402c"/>', {
        edge: 1.2,
        height: 3,
      }),
      `<g transform="translate(32 44)">${coin(56)}</g>`,
    ].join(''),
  };
};

export const signs: Pictures = {
  redPacket: redPacket(),
  ...ATTRIBUTES,
  man: iconPicture('male', 'blue', 32),
  woman: iconPicture('female', 'red', 32),
  place: iconPicture('position-marker', 'red', 32),
  /** What attacks take. */
  stamina: iconPicture('teapot-leaves', 'green', 44),
  /** In a beast's place that is empty. */
  noBeast: iconPicture('dragon-head', 'white', 92),
  equal: iconPicture('plain-circle', 'stone', 22),
  ...COSTS,
  ...TYPES,
  ...ARMIES,
  /** Before the player's power. */
  power: iconPicture('swords-emblem', 'gold', 44),
  vip: frame(74, 28, lacquer(plate(74, 28, 5), 'purple', { metal: 'gold', rim: 2.5, fillet: false }), 16, 12),
  redDot: { w: 34, h: 34, svg: lacquer(disc(34), 'red', { metal: 'parchment', rim: 2, fillet: false }) },
  star: star('gold'),
  starOff: star('stone'),
  arrow: { w: 44, h: 44, svg: icon('plain-arrow', 'gold', { x: 4, y: 4, size: 36, turn: -90 }) },
  /** Something can be done for a hero: a star, a skill; he is recommended. */
  starUp: badge('gold', 'upgrade'),
  skillUp: badge('purple', 'spell-book'),
  thumb: badge('vermilion', 'thumb-up'),
  skillMark: badge('purple', 'spell-book'),
  fragment: badge('ink', 'jigsaw-piece'),
  lock: iconPicture('padlock', 'bronze', 44),
  share0: iconPicture('share', 'white', 36),
  share1: iconPicture('film-projector', 'white', 36),
  time: iconPicture('hourglass', 'gold', 36),
  medal1: iconPicture('laurel-crown', 'gold', 56),
  medal2: iconPicture('laurel-crown', 'white', 56),
  medal3: iconPicture('laurel-crown', 'copper', 56),
  glow: light(160),
  spinner: spinner(96),
};
