// Portraits of rulers, put together from faces, hair, headdresses and robes. The table of heads names them.
import type { Picture, Pictures } from './Picture';
import { blurred, definitions, glow, gradient, inside, newId, RAMPS, raised } from './paint';

const SIZE = 128;
const FACE = 'M38 52Q37 27 64 27Q91 27 90 52Q90 70 81 82Q72 93 64 93Q56 93 47 82Q38 70 38 52Z';
const INK = '#20141a';

type Stroke = (path: string, width: number, color?: string) => string;
const stroke: Stroke = (path, width, color = INK) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const metal = (path: string): string =>
  raised(`<path d="${path}" fill="${RAMPS.gold[1]}" stroke="${RAMPS.gold[3]}" stroke-width="0.800"/>`, {
    edge: 0.9,
    height: 3,
  });

const gem = (x: number, y: number, r: number, color: string = RAMPS.red[1]): string =>
  raised(`<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`, { edge: 0.8, height: 2.5 });

/** A mass of hair with strands that catch the light. */
function hair(path: string, color: string, light: string, strands: string): string {
  return `<path d="${path}" fill="${color}"/>${inside(path, `<g opacity="0.55">${stroke(strands, 1.6, light)}</g>`)}`;
}

interface Look {
  /** Behind the head. */
  back?: string;
  /** Over the face. */
  front: string;
  skin?: [light: string, shade: string];
  robe: [color: string, trim: string];
  woman?: boolean;
  beard?: string;
  dusk?: [near: string, far: string];
  eyes?: string;
}

function face({ woman, skin = ['#f8d6b4', '#d59572'], eyes = '#4a2c1c' }: Look): string {
  const tone = gradient([skin[0], skin[0], skin[1]]);
  const blush = glow([
    [0, '#e0654a', 0.35],
    [1, '#e0654a', 0],
  ]);
  const eye = (side: number): string => {
    const x = 64 + side * 11.5;
    const outline = woman
      ? `M${x - 6.5} 61Q${x} 54.500 ${x + 6.5} 60Q${x + 1} 65 ${x - 6.5} 61Z`
      : `M${x - 6} 60.500Q${x} 56 ${x + 6} 60Q${x} 63.500 ${x - 6} 60.500Z`;
    return `<path d="${outline}" fill="#fff8ee"/>${inside(outline, `<circle cx="${x}" cy="60" r="3.700" fill="${eyes}"/><circle cx="${x}" cy="60" r="1.800" fill="#120a0a"/><circle cx="${x + 1.3}" cy="58.600" r="1" fill="#fff"/>`)}${stroke(
      woman ? `M${x - 7} 61Q${x} 53.500 ${x + 7} 59.500` : `M${x - 6.5} 60.500Q${x} 55.500 ${x + 6.5} 59.800`,
      woman ? 2 : 1.7,
    )}`;
  };
  const brows = woman
    ? stroke('M45 51.500Q52 47 59 50M69 50Q76 47 83 51.500', 1.8)
    : stroke('M44 52Q52 46.500 59.500 51.500M68.500 51.500Q76 46.500 84 52', 3.2);
  return [
    definitions(tone, blush),
    `<path d="M55 80H73V104Q64 112 55 104Z" fill="${skin[1]}"/>`,
    `<ellipse cx="38" cy="61" rx="5" ry="8" fill="${skin[1]}"/><ellipse cx="90" cy="61" rx="5" ry="8" fill="${skin[1]}"/>`,
    `<path d="${FACE}" fill="${tone[1]}"/>`,
    inside(
      FACE,
      `${blurred(`<path d="M30 20H50Q42 50 50 84L64 98H30Z" fill="${skin[1]}" opacity="0.55"/><path d="M36 24H92V42Q64 34 36 42Z" fill="#5a2a1c" opacity="0.35"/>`, 3)}<circle cx="48" cy="71" r="9" fill="${blush[1]}"/><circle cx="80" cy="71" r="9" fill="${blush[1]}"/>`,
    ),
    eye(-1),
    eye(1),
    brows,
    stroke('M66 62Q68.500 70 65 72.500Q63 73.500 61.500 72.500', 1.5, skin[1]),
    woman
      ? '<path d="M58 80.500Q61.500 77.500 64 79Q66.500 77.500 70 80.500Q64 86 58 80.500Z" fill="#c2402f"/><path d="M58 80.500Q64 82 70 80.500" stroke="#7a1a18" stroke-width="0.900" fill="none"/>'
      : stroke('M57.500 81Q64 83.500 70.500 80.500', 2, '#9a4a38'),
  ].join('');
}

function robe([color, trim]: [string, string]): string {
  const cloth = gradient([color, '#1a0f16']);
  const outline = 'M2 128Q4 106 44 98L64 116L84 98Q124 106 126 128Z';
  const band = (path: string): string =>
    raised(`<path d="${path}" fill="${trim}"/>`, { edge: 1, height: 2.5, shine: 0.3 });
  return `${definitions(cloth)}<path d="M50 94H78L64 124Z" fill="#f4ead6"/><path d="${outline}" fill="${cloth[1]}"/>${band('M85 97L76 95L54 128H66Z')}${band('M43 97L52 95L76 128H64Z')}`;
}

function portrait(look: Look): Picture {
  const [near, far] = look.dusk ?? ['#e8945a', '#3a2a4c'];
  const air = glow(
    [
      [0, near],
      [1, far],
    ],
    { y: 0.4, r: 0.75 },
  );
  const clip = newId();
  return {
    w: SIZE,
    h: SIZE,
    svg: `${definitions(air)}<defs><clipPath id="${clip}"><rect width="${SIZE}" height="${SIZE}"/></clipPath></defs><g clip-path="url(#${clip})"><rect width="${SIZE}" height="${SIZE}" fill="${air[1]}"/>${look.back ?? ''}${robe(look.robe)}${face(look)}${look.beard ?? ''}${look.front}</g>`,
  };
}

const BLACK = ['#1d1620', '#5a4a68'] as const;
const WHITE = ['#d9d4cc', '#ffffff'] as const;

/** Hair combed back over the crown of the head. */
const combed = ([color, light]: readonly [string, string]): string =>
  hair(
    'M36 58Q30 18 64 17Q98 18 92 58Q90 44 82 37Q64 28 46 37Q38 44 36 58Z',
    color,
    light,
    'M40 48Q44 28 62 20M48 38Q54 26 64 19M88 48Q84 28 66 20M80 38Q74 26 64 19',
  );

const topknot = ([color, light]: readonly [string, string]): string =>
  hair('M54 20Q50 4 64 4Q78 4 74 20Z', color, light, 'M58 18Q57 9 63 6M70 18Q71 9 65 6');

const longHair = ([color, light]: readonly [string, string]): string =>
  hair(
    'M30 58Q26 14 64 14Q102 14 98 58Q100 92 108 118L84 122V70H44V122L20 118Q28 92 30 58Z',
    color,
    light,
    'M34 50Q32 90 26 116M40 60Q40 96 36 118M94 50Q96 90 102 116M88 60Q88 96 92 118',
  );

const fringe = ([color, light]: readonly [string, string]): string =>
  hair(
    'M34 64Q28 18 64 17Q100 18 94 64Q90 46 78 36Q70 33 65 26Q58 36 48 39Q38 46 34 64Z',
    color,
    light,
    'M38 54Q40 32 60 21M44 42Q52 30 62 21M90 54Q88 32 68 21M82 40Q76 28 67 21',
  );

const looks: Look[] = [
  // The young king.
  {
    robe: ['#a52a1c', '#e9b64a'],
    back: topknot(BLACK),
    front:
      combed(BLACK) +
      metal('M50 20Q48 8 54 10L58 4L64 0.500L70 4L74 10Q80 8 78 20Q64 15 50 20Z') +
      gem(64, 11.5, 3),
  },
  // The queen.
  {
    woman: true,
    robe: ['#8e2748', '#f0c25a'],
    back: longHair(BLACK),
    dusk: ['#f0a878', '#4c2a4e'],
    front:
      fringe(BLACK) +
      metal('M36 34Q44 14 54 20Q58 8 64 3Q70 8 74 20Q84 14 92 34Q64 16 36 34Z') +
      gem(64, 15, 3.4) +
      gem(49, 22.5, 2, RAMPS.jade[1]) +
      gem(79, 22.5, 2, RAMPS.jade[1]) +
      gem(64, 44, 1.8),
  },
  // The general.
  {
    robe: ['#3c4a5e', '#c0863c'],
    skin: ['#e9b98f', '#a9683f'],
    dusk: ['#c8694a', '#241f38'],
    beard: hair(
      'M44 76Q48 88 58 84Q64 80 70 84Q80 88 84 76Q86 100 64 110Q42 100 44 76ZM57 82H71Q64 89 57 82Z',
      BLACK[0],
      BLACK[1],
      'M50 86Q54 98 62 106M78 86Q74 98 66 106M64 90V108',
    ),
    front:
      raised('<path d="M32 66Q26 16 64 14Q102 16 96 66L90 64Q92 46 82 40H46Q36 46 38 64Z" fill="#5c7390"/>', {
        edge: 1.6,
        height: 4,
      }) +
      metal('M33 44Q64 30 95 44L94 50Q64 37 34 50Z') +
      metal('M61 14L64 0.500L67 14L74 22L64 34L54 22Z') +
      gem(64, 23, 3),
  },
  // The scholar.
  {
    robe: ['#2f6a58', '#e8dcc0'],
    dusk: ['#e0b07a', '#2c4450'],
    beard: stroke('M59 78Q54 84 51 90M69 78Q74 84 77 90M64 87V101', 2.2),
    front:
      hair(
        'M35 58Q34 40 40 36H88Q94 40 93 58Q90 46 86 42H42Q38 46 35 58Z',
        BLACK[0],
        BLACK[1],
        'M38 50V40M90 50V40',
      ) +
      raised(
        '<path d="M36 40Q34 12 52 10Q64 4 76 10Q94 12 92 40Q64 32 36 40ZM36 30Q18 26 4 32Q18 36 36 36ZM92 30Q110 26 124 32Q110 36 92 36Z" fill="#2a2433"/>',
        { edge: 1.3, height: 3, shine: 0.5 },
      ) +
      gem(64, 25, 3, RAMPS.jade[1]),
  },
  // The huntress.
  {
    woman: true,
    robe: ['#4c6a34', '#c98a4a'],
    skin: ['#f0c49a', '#bd7c54'],
    back: longHair(['#4a2418', '#a8623c']),
    dusk: ['#f2bd78', '#3c4434'],
    eyes: '#2f5a3a',
    front:
      fringe(['#4a2418', '#a8623c']) +
      raised(
        '<path d="M35 44Q64 28 93 44L92 51Q64 35 36 51Z" fill="#a8321f"/><path d="M88 44L108 16Q110 34 94 50Z" fill="#e8e0d0"/><path d="M92 47L118 34Q112 48 95 53Z" fill="#c84a2c"/>',
        { edge: 1, height: 2.5, shine: 0.3 },
      ),
  },
  // The old master.
  {
    robe: ['#6a5a86', '#e6dccb'],
    dusk: ['#dcc0a0', '#3a3858'],
    back: topknot(WHITE),
    beard: hair(
      'M42 72Q46 84 58 81Q64 78 70 81Q82 84 86 72Q90 106 64 127Q38 106 42 72ZM58 81H70Q64 86 58 81Z',
      WHITE[0],
      WHITE[1],
      'M48 84Q52 104 62 120M80 84Q76 104 66 120M56 88Q58 106 64 122M72 88Q70 106 64 122',
    ),
    front:
      combed(WHITE) +
      stroke('M43 52Q50 46 60 51M68 51Q78 46 85 52', 4.4, '#f4f0e8') +
      metal('M55 17H73V21H55Z'),
  },
  // The princess of the desert road.
  {
    woman: true,
    robe: ['#23608a', '#f2d27a'],
    skin: ['#eebd92', '#b97750'],
    dusk: ['#f4c27c', '#5a3448'],
    eyes: '#2a5f74',
    back: raised(
      '<path d="M26 60Q22 8 64 8Q106 8 102 60Q106 100 118 128H10Q22 100 26 60Z" fill="#2f7aa8"/>',
      {
        edge: 3,
        height: 4,
        shine: 0.2,
      },
    ),
    front:
      fringe(BLACK) +
      raised('<path d="M30 66Q24 10 64 10Q104 10 98 66Q94 34 64 27Q34 34 30 66Z" fill="#3a8cbc"/>', {
        edge: 2,
        height: 3,
        shine: 0.2,
      }) +
      metal('M36 45Q64 24 92 45L91 49Q64 30 37 49Z') +
      gem(64, 38.5, 3, RAMPS.blue[1]),
  },
  // The rider of the steppe.
  {
    robe: ['#7a4a26', '#e0cfae'],
    skin: ['#e2ab7e', '#9c5c38'],
    dusk: ['#e8a860', '#46302c'],
    beard: stroke(
      'M55 78.500Q59 76.500 64 78.500Q69 76.500 73 78.500M55 78.500Q50 82 49 90M73 78.500Q78 82 79 90',
      2.6,
    ),
    front:
      hair(
        'M35 62Q34 44 42 38H86Q94 44 93 62L98 92L90 90L88 50H40L38 90L30 92Z',
        BLACK[0],
        BLACK[1],
        'M36 56L34 88M92 56L94 88',
      ) +
      raised(
        '<path d="M40 34Q42 10 64 4Q86 10 88 34Z" fill="#a23a22"/><path d="M31 44Q30 30 40 31Q64 24 88 31Q98 30 97 44Q64 33 31 44Z" fill="#d8c4a0"/>',
        { edge: 1.8, height: 4, shine: 0.2 },
      ) +
      gem(64, 15, 3, RAMPS.gold[1]),
  },
];

export const portraits: Pictures = Object.fromEntries(
  looks.map((look, i) => [`head_${i + 1}`, portrait(look)]),
);
