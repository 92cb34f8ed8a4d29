// Each hero presents himself with a few notes of his own: drums and low strings for war, strings for growth, a flute for
// support. The best are answered by a bell.
import { HeroQuality } from '../../src/protocol/records/hero';
import { heroTables } from '../heroes/heroes';
import { bell, drum, flute, pluck, type Samples } from './instruments';
import { type Cue, mix } from './mix';

const SCALE = [293.66, 329.63, 392, 440, 493.88, 587.33, 659.26, 783.99];
/** Steps of the scale, for each of the six heroes of a quality. */
const TUNES = [
  [0, 0, 3, 5],
  [2, 4, 3, 5],
  [5, 4, 2, 3],
  [3, 0, 5, 7],
  [0, 2, 5, 4],
  [3, 5, 7, 5],
];

const PLAYED: readonly ((notes: readonly number[]) => Cue[])[] = [
  (notes) =>
    notes.flatMap((hertz, i): Cue[] => [
      [i * 0.18, drum(58 + i * 6, 0.6), 0.9],
      [i * 0.18, pluck(hertz / 2, 1.2, { bright: 0.9 }), 0.8],
    ]),
  (notes) => notes.map((hertz, i): Cue => [i * 0.14, pluck(hertz, 1.3, { bright: 0.6 }), 0.7]),
  (notes) => notes.map((hertz, i): Cue => [i * 0.28, flute(hertz, 0.6), 0.7]),
];

function tuneOf({ Id, Type, Quality }: (typeof heroTables.Hero)[number]): Samples {
  const notes = (TUNES[(Id - 1) % TUNES.length] ?? []).map((step) => SCALE[step] ?? 0);
  const answer: Cue[] = Quality === HeroQuality._4 ? [[0.75, bell((notes[0] ?? 0) * 2, 1.6), 0.4]] : [];
  return mix([...(PLAYED[Type - 1]?.(notes) ?? []), ...answer], { room: 0.15 * Quality });
}

export const heroSounds: Record<string, () => Samples> = Object.fromEntries(
  heroTables.Hero.map((hero) => [`hero${hero.Id}_mp3`, () => tuneOf(hero)]),
);
