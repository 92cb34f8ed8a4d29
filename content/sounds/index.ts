// All sounds of the game. The table of sounds says when each plays.
import { heroSounds } from './heroes';
import { bell, drum, pluck, type Samples, wind } from './instruments';
import { type Cue, mix } from './mix';
import { battleMusic, cityMusic } from './music';

/** Strings struck one after the other. */
const run = (hertz: number[], gap: number, seconds: number, loudness = 0.7): Cue[] =>
  hertz.map((one, i) => [i * gap, pluck(one, seconds, { bright: 0.7 }), loudness]);

/**
 * Hertz of five tones within one octave. Doubling goes up an octave: D * 2 is 587.32, E * 4 is
 * 1318.52.
 */
const D = 293.66;
const E = 329.63;
const G = 392;
const A = 440;
const B = 493.88;

/** By resource name. */
export const sounds: Record<string, () => Samples> = {
  ...heroSounds,
  city_mp3: cityMusic,
  battle_mp3: battleMusic,
  // The low damp lets the string die almost at once. Loudness counts only against the other cues
  // of the same sound, since mix scales the peak of the whole to one level.
  click_mp3: () =>
    mix([
      [0, drum(420, 0.07, { stick: 0.8 }), 0.6],
      [0.004, pluck(A * 2, 0.12, { bright: 0.6, damp: 0.97 }), 0.5],
    ]),
  coin_mp3: () =>
    mix([
      [0, bell(2093, 0.35), 0.6],
      [0.07, bell(2637, 0.5), 0.7],
    ]),
  // The last string starts at 5 * 0.09 = 0.45 s, and the bell follows at 0.5.
  levelUp_mp3: () =>
    mix(
      [...run([D, G, A, B, D * 2, G * 2], 0.09, 1.6), [0.5, bell(G * 2, 1.8), 0.45], [0, drum(70, 0.7), 0.8]],
      {
        room: 0.6,
      },
    ),
  // The remainder makes the pitches jump instead of climb: 1760, 2283, 2806, 2229, 2752.
  gold_mp3: () =>
    mix(
      [0, 0.06, 0.11, 0.18, 0.24].map((at, i): Cue => [at, bell(1760 + ((i * 523) % 1100), 0.4), 0.5]),
      { room: 0.2 },
    ),
  mail_mp3: () =>
    mix([
      [0, wind(0.25, 0.5, 0.9), 0.3],
      [0.12, bell(B * 2, 0.7), 0.5],
      [0.28, bell(E * 4, 0.9), 0.5],
    ]),
  merge_mp3: () =>
    mix([[0, wind(0.3, 0.2, 0.8), 0.4], [0.18, drum(130, 0.3), 0.6], ...run([G, B, D * 2], 0.05, 0.9)], {
      room: 0.3,
    }),
  // Own partials replace those of the bell; the blows rise from 880 to 940 and 1000 hertz.
  repair_mp3: () =>
    mix(
      [0, 0.17, 0.34].map((at, i): Cue => [at, bell(880 + i * 60, 0.28, [1, 1.61, 2.93, 4.1]), 0.7]),
      { room: 0.25 },
    ),
  award_mp3: () => mix([...run([A, D * 2, E * 2], 0.055, 0.8, 0.6), [0.1, bell(A * 4, 0.6), 0.3]]),
  // The bell ends last, at 3.02 s, and the room adds 0.7 * 1.2 = 0.84 s for its echoes.
  start_mp3: () =>
    mix(
      [
        [0, drum(52, 1.6), 1],
        [0.02, bell(196, 3, [1, 1.48, 2.05, 2.76, 3.9]), 0.8],
        ...run([D, A, D * 2], 0.12, 2),
      ],
      {
        room: 0.7,
      },
    ),
  muster_mp3: () =>
    mix(
      [
        [0, drum(80, 0.4), 0.9],
        [0.14, drum(80, 0.4), 0.7],
        [0.28, drum(60, 0.8), 1],
        [0.28, bell(523, 0.8, [1, 1.5, 2.4]), 0.3],
      ],
      { room: 0.35 },
    ),
  redBag_mp3: () =>
    mix([...run([G, A, B, D * 2, E * 2, G * 2], 0.05, 0.9, 0.5), [0.3, bell(D * 8, 0.9), 0.4]], {
      room: 0.4,
    }),
};
