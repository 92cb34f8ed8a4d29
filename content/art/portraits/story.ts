// Who tells the story: the steward, the captain of the guard, and the one who makes trouble.
import type { Picture } from '../Picture';
import { RAMPS, raised } from '../paint';
import { BLACK, combed, fringe, longHair, topknot, WHITE } from './hair';
import { figure, fullBeard } from './heroes';
import { gem, hair, metal, stroke } from './strokes';

/** Counts everything twice, and his worries three times. */
const steward = (): Picture =>
  figure(
    {
      robe: ['#3f5d4c', '#e6cf9a'],
      back: topknot(WHITE),
      beard: hair(
        'M46 74Q50 82 58 80Q64 78 70 80Q78 82 82 74Q84 96 64 116Q44 96 46 74ZM58 81H70Q64 86 58 81Z',
        WHITE[0],
        WHITE[1],
        'M52 86Q56 100 62 110M76 86Q72 100 66 110',
      ),
      front:
        combed(WHITE) +
        stroke('M43 51Q50 44 60 50M68 50Q78 44 85 51', 4, '#f0ece2') +
        raised('<path d="M40 30Q40 10 64 8Q88 10 88 30Q64 22 40 30Z" fill="#2a2433"/>', {
          edge: 1.3,
          height: 3,
        }) +
        gem(64, 17, 3, RAMPS.jade[1]),
    },
    { holds: ['abacus', 'bronze'] },
    false,
  );

/** Sleeps in her boots. */
const captain = (): Picture =>
  figure(
    {
      woman: true,
      robe: ['#9c2f22', '#e9b64a'],
      back: longHair(BLACK),
      front: fringe(BLACK) + metal('M36 42Q64 24 92 42L91 47Q64 31 37 47Z') + gem(64, 36, 3),
    },
    { armour: 'silver', weapon: 'spear' },
    true,
  );

/** His tooth is gold, his word isn't. */
const bandit = (): Picture =>
  figure(
    {
      robe: ['#5a3a2a', '#b08a4a'],
      skin: ['#d49a6c', '#8a5230'],
      back: longHair(['#2a1a16', '#6a4030']),
      beard: fullBeard(['#2a1a16', '#6a4030']),
      front:
        fringe(['#2a1a16', '#6a4030']) +
        stroke('M80 48L74 74', 1.8, '#b04a3a') +
        raised('<path d="M33 46Q64 24 95 46L94 54Q64 34 34 54Z" fill="#7a1f18"/>', { edge: 1.4, height: 3 }) +
        metal('M61 80H65V85H61Z'),
    },
    { armour: 'bronze', weapon: 'axe' },
    true,
  );

/**
 * The values are the painters themselves, not finished pictures: scenes spreads this map, and
 * figure runs only when an entry is called, anew for each call. In scenes this map is spread after
 * heroImages, so a key found in both would paint the person from here. Within a front the pieces
 * are joined in painting order, and later ones cover earlier ones. The captain's band therefore
 * follows her fringe, and her gem follows the band: at x 64 the band's curves pass y 33 and y 39,
 * just the span of a gem with radius 3 at y 36. Keep that order when adding pieces.
 */
export const storyPeople: Record<string, () => Picture> = {
  talk_101_png: steward,
  talk_102_png: captain,
  talk_103_png: bandit,
};
