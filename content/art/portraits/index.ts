// Portraits of rulers. The table of heads names them.
import type { Pictures } from '../Picture';
import { RAMPS, raised } from '../paint';
import { BLACK, combed, fringe, longHair, topknot, WHITE } from './hair';
import { type Look, portrait } from './portrait';
import { gem, hair, metal, stroke } from './strokes';

/**
 * Describes eight rulers as data and has portrait paint them. A look holds colours and ready
 * strings of SVG, and those strings are written for the square of 128 that portrait uses, with the
 * face centred on x = 64. Inside front the pieces are joined from back to front: hair comes first
 * where there is any, then the cap or crown, then the gems that sit on it. What a look leaves out
 * is filled in by portrait: the first gives neither skin nor dusk and gets the defaults, and those
 * without back have nothing drawn behind the head.
 */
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

/**
 * Names count from 1 and follow the order of the list, so the first look becomes head_1 and the
 * eighth head_8. Append new rulers at the end: an insertion or a removal in the middle would give
 * the later names to other faces without any error. The pictures are drawn once, when the module
 * loads, and are then shared by whoever imports them. The look is passed on as it stands, so a sky
 * other than the default has to be in the look itself, whereas the heroes get theirs from their
 * position.
 */
export const portraits: Pictures = Object.fromEntries(
  looks.map((look, i) => [`head_${i + 1}`, portrait(look)]),
);
