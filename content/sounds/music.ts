// The two pieces of music, written in the five-tone scale: a calm one for the city, one with drums for battle.
import { drum, flute, pluck, type Samples } from './instruments';
import { type Cue, mix } from './mix';

/** Steps of the scale in half tones: gong, shang, jue, zhi, yu. */
const SCALE = [0, 2, 4, 7, 9];

/** The n-th tone of the scale above the ground tone; negative ones lie below. */
function tone(ground: number, n: number): number {
  const octave = Math.floor(n / SCALE.length);
  const step = SCALE[n - octave * SCALE.length] ?? 0;
  return ground * 2 ** (octave + step / 12);
}

/** Tones as words, one a beat: "5" sounds, "5/7" are two halves, "." rests, "5_" rings on. */
function melody(
  text: string,
  beat: number,
  play: (n: number, beats: number) => Samples,
  loudness: number,
): Cue[] {
  return text
    .trim()
    .split(/\s+/)
    .flatMap((word, i) => {
      const parts = word.split('/');
      return parts.flatMap((part, j): Cue[] => {
        if (part === '.') return [];
        const beats = part.endsWith('_') ? 3 : 1;
        const accent = i % 4 === 0 && j === 0 ? 1.15 : 1;
        return [[(i + j / parts.length) * beat, play(Number.parseInt(part, 10), beats), loudness * accent]];
      });
    });
}

const CITY_BEAT = 0.86;
const CITY_GROUND = 293.66;

const zither = (n: number): Samples => pluck(tone(CITY_GROUND, n), 3.4, { bright: 0.55, damp: 0.9975 });
const low = (n: number): Samples => pluck(tone(CITY_GROUND / 4, n), 4.2, { bright: 0.3, damp: 0.998 });
const bamboo = (n: number, beats: number): Samples => flute(tone(CITY_GROUND, n), beats * CITY_BEAT);

/** An evening in the city. */
export function cityMusic(): Samples {
  const strings = `
    5 4/3 2 .   3 2/1 0 .   2 3/4 5 7   5_ . . .
    7 5/4 5 .   4 3/2 3 .   2 1/0 2 3   2_ . . .
    5 4/3 2 3/4 5 7/8 7 .   8 7/5 4 5   3_ . . .
    4 3/2 1 .   2 3/2 0 .   1 0/-1 0 2  0_ . . .`;
  const ground = `
    0 . 3 .  0 . 3 .  3 . 6 .  5 . 3 .
    5 . 8 .  3 . 6 .  0 . 3 .  4 . 2 .
    0 . 3 .  5 . 8 .  4 . 7 .  3 . 6 .
    4 . 7 .  0 . 3 .  3 . 1 .  0 . 5 .`;
  const reply = `
    . . . .  . . . .  . . . .  . . 7_ .
    . . . .  . . . .  . . . .  . . 5_ .
    . . . .  . . . .  . . . .  . 8_ . .
    . . . .  . . . .  . . . .  . . . .`;
  return mix(
    [
      ...melody(strings, CITY_BEAT, zither, 0.8),
      ...melody(ground, CITY_BEAT, low, 0.55),
      ...melody(reply, CITY_BEAT, bamboo, 0.13),
    ],
    { room: 0.75, length: 64 * CITY_BEAT + 2.4 },
  );
}

const BATTLE_BEAT = 0.5;
const BATTLE_GROUND = 220;

/** Drums under hurried strings. */
export function battleMusic(): Samples {
  const strings = `
    -1/-1 2/-1 3/2 -1  -1/-1 2/-1 4/3 2   -1/-1 2/-1 3/2 -1  4/3 2/3 2/1 -1
    -1/2 4/2 -1/2 4/2  1/3 4/3 1/3 4/3    0/2 3/2 0/2 3/2    4/3 2/1 -1 .
    4/4 5/4 7/5 4      4/4 5/4 7/8 7      5/4 2/4 5/4 2      4/3 2/1 2/3 -1
    -1/-1 2/-1 3/2 -1  -1/-1 2/-1 4/3 2   4/5 4/3 2/3 2/1    -1 . -1 .`;
  const bar = (deep: string, high: string): string[] => [deep, high];
  const bars = Array.from({ length: 16 }, (_, i) =>
    i % 4 === 3 ? bar('0 0/0 . 0', '1/1 . 1/1 1/1') : bar('0 . 0/0 .', '. 1 . 1/1'),
  );
  const deep = bars.map(([line]) => line).join(' ');
  const high = bars.map(([, line]) => line).join(' ');
  const string = (n: number): Samples => pluck(tone(BATTLE_GROUND, n), 0.9, { bright: 0.75, damp: 0.99 });
  return mix(
    [
      ...melody(strings, BATTLE_BEAT, string, 0.5),
      ...melody(deep, BATTLE_BEAT, () => drum(58, 0.9), 0.95),
      ...melody(high, BATTLE_BEAT, () => drum(150, 0.25, { stick: 0.7 }), 0.32),
    ],
    { room: 0.35, length: 64 * BATTLE_BEAT },
  );
}
