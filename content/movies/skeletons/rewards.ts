// Light for what the player has got: rays behind a victory ("shengli"), a shine around what he can take
// ("jnguangxiao"), flames under risen power ("zhanli"), the ring of a search ("leida") and of new troops
// ("hechengshibing").
import type { Key } from '../../../src/engine/skeleton/format';
import { dice } from '../../art/dusk/dice';
import type { Picture } from '../../art/Picture';
import { blurred, definitions, glow, RAMPS, raised } from '../../art/paint';
import { flight, partsOf, ring, shine, spark, tracksOf } from './bits';
import type { Skeleton } from './index';

/** Beams that fade towards their ends. */
export function rays(size: number, count: number, color: string): Picture {
  const middle = size / 2;
  // The light is palest and strongest at the middle, takes the given colour at about a third of
  // the way and has no alpha left at the rim, which hides where the beams are cut.
  const light = glow([
    [0, '#fff8d8', 0.95],
    [0.35, color, 0.55],
    [1, color, 0],
  ]);
  // Wide and narrow beams take turns, 0.2 and 0.1 radians across. This needs an even count: with
  // an odd one, two wide beams would meet where the circle closes. With 20 beams the step is 18
  // degrees, and the pattern repeats after 36.
  const beams = Array.from({ length: count }, (_, i) => {
    const wide = i % 2 ? 0.05 : 0.1;
    // Gives a point on the circle that touches the picture's sides, written as "x y" for the path.
    // One decimal keeps the drawing short.
    const end = (turn: number): string =>
      `${(middle + middle * Math.cos(turn)).toFixed(1)} ${(middle + middle * Math.sin(turn)).toFixed(1)}`;
    const turn = (i * 2 * Math.PI) / count;
    return `M${middle} ${middle}L${end(turn - wide)}L${end(turn + wide)}Z`;
  });
  // The beams are joined to one path, so one fill and one blur serve them all.
  return {
    w: size,
    h: size,
    svg: `${definitions(light)}${blurred(`<path d="${beams.join('')}" fill="${light[1]}"/>`, 2)}`,
  };
}

/** A slip of coloured paper. */
const slip = (color: string): Picture => ({
  w: 18,
  h: 26,
  svg: raised(`<path d="M3 2Q9 6 15 2V22Q9 26 3 22Z" fill="${color}"/>`, { edge: 0.8, height: 2 }),
});

/**
 * Two keys give a turn from rest to the given degrees at the given time; a negative number turns
 * the other way.
 */
export const turning = (degrees: number, time: number): Key[] => [
  [0, 0],
  [time, degrees],
];

/**
 * Comes up within 160, stays until 400 before the end and sinks to 0.75, not to nothing, so the
 * light still stands at the last key. The time must be over 560, or the keys would be out of
 * order. For 2400 they lie at 0, 160, 2000 and 2400.
 */
const appearing = (time: number): Key[] => [
  [0, 0],
  [160, 1],
  [time - 400, 1],
  [time, 0.75],
];

/** Confetti: up in a burst, then down in the air. */
function confetti(seed: number) {
  // All slips draw from this one seeded row of numbers, in the order of the calls below. One roll
  // more or less, or two swapped, changes the flight of the slips that follow.
  const roll = dice(seed);
  // Four colours with nine slips each make 36. The colour is both the key of the picture and the
  // start of the name, from red0 to blue8, so no name comes twice.
  return ['red', 'gold', 'jade', 'blue'].flatMap((picture, kind) =>
    Array.from({ length: 9 }, (_, i) => {
      // These ranges keep the keys below in order: the latest start, 160, plus 900 is 1060, well
      // before the earliest end, 1500. The latest end, 2300, with up to 3 more for the rotation,
      // fits into the 2400 of shengli.
      const [start, end] = [roll(0, 160), roll(1500, 2300)];
      // Even slips go to the right and odd ones to the left, so the burst stays balanced whatever
      // the dice say.
      const reach = roll(60, 380) * (i % 2 ? -1 : 1);
      // Negative is up. The fall adds at least 420 to a height of at most 300, so a slip ends 120
      // or more below the place it rose from.
      const high = roll(-300, -120);
      // The picture key at start brings the slip in at its own moment. The swings of scaleX
      // between 1 and -1 show it turning over in the air, and the last 300 fade it out.
      return {
        name: `${picture}${i}`,
        picture: '',
        track: {
          picture: [[start, picture]] as [number, string][],
          x: [
            [start, 0, 'sineOut'],
            [end, reach + roll(-30, 30)],
          ] as Key[],
          y: [
            [start, 0, 'sineOut'],
            [start + 380, high, 'cubicIn'],
            [end, high + roll(420, 900)],
          ] as Key[],
          rotation: turning(roll(-900, 900), end + kind),
          scaleX: [
            [start, 1, 'swing'],
            [start + 300, -1, 'swing'],
            [start + 600, 1, 'swing'],
            [start + 900, -1, 'swing'],
            [end, 1],
          ] as Key[],
          alpha: [
            [0, 1],
            [end - 300, 1],
            [end, 0],
          ] as Key[],
        },
      };
    }),
  );
}

async function shengli(): Promise<Skeleton> {
  const time = 2400;
  // The same list goes to partsOf and tracksOf below. Calling confetti for each would work just as
  // long as both calls had one seed.
  const slips = confetti(7);
  // "rays" and "back" share one picture. The second is larger, fainter and turns the other way, 35
  // degrees against 50, so the beams cross each other as they move. The four slip pictures have to
  // bear the colour names that confetti uses.
  return {
    density: 1,
    pictures: {
      rays: rays(560, 20, '#ffb63c'),
      shine: shine(320, '#ffd46a'),
      red: slip(RAMPS.vermilion[1]),
      gold: slip(RAMPS.gold[1]),
      jade: slip(RAMPS.jade[1]),
      blue: slip(RAMPS.blue[1]),
    },
    parts: [
      { name: 'rays', picture: 'rays', glows: true },
      { name: 'back', picture: 'rays', glows: true, scaleX: 1.25, scaleY: 1.25, alpha: 0.5 },
      { name: 'shine', picture: 'shine', glows: true },
      ...partsOf(slips),
    ],
    actions: {
      shengli: {
        duration: time,
        times: 1,
        tracks: {
          rays: { rotation: turning(50, time), alpha: appearing(time) },
          back: { rotation: turning(-35, time), alpha: appearing(time) },
          shine: {
            scale: [
              [0, 0.2, 'sineOut'],
              [220, 1.5],
              [600, 1],
            ],
            alpha: appearing(time),
          },
          ...tracksOf(slips),
        },
      },
    },
  };
}

async function jnguangxiao(): Promise<Skeleton> {
  const time = 2400;
  // The keys are set so that the end meets the start. Twelve beams of two widths repeat every 60
  // degrees, so after a turn of 120 the rays look as they did at 0, and their alpha is back at
  // 0.55.
  return {
    density: 1,
    pictures: { rays: rays(170, 12, '#ffd35a'), spark: spark(30, '#ffe28a') },
    parts: [
      { name: 'rays', picture: 'rays', glows: true },
      { name: 'spark1', picture: 'spark', x: -40, y: -38, glows: true },
      { name: 'spark2', picture: 'spark', x: 42, y: 30, glows: true },
    ],
    actions: {
      jnguangxiao: {
        duration: time,
        tracks: {
          rays: {
            rotation: turning(120, time),
            alpha: [
              [0, 0.55, 'swing'],
              [time / 2, 1, 'swing'],
              [time, 0.55],
            ],
          },
          spark1: { alpha: twinkle(0, time), rotation: turning(90, time) },
          spark2: { alpha: twinkle(time / 2, time), rotation: turning(-90, time) },
        },
      },
    },
  };
}

/**
 * Lets a spark shine up and fade within half of the time, beginning at "at". With 2400, spark1
 * peaks at 600 and is down to 0.1 at 1200; spark2 starts from 0.2, peaks at 1800 and is down at
 * 2400. The cap at time keeps the last key inside the action. It may stand below jnguangxiao
 * because that runs after the module has loaded.
 */
const twinkle = (at: number, time: number): Key[] => [
  [0, at === 0 ? 0 : 0.2, 'swing'],
  [at + time / 4, 1, 'swing'],
  [Math.min(time, at + time / 2), 0.1],
];

async function zhanli(): Promise<Skeleton> {
  const time = 1800;
  // The time and the starts add up to 1700, which leaves a little of the 1800 that the action
  // lasts.
  const sparks = flight({
    picture: 'spark',
    count: 12,
    seed: 5,
    time: 800,
    starts: 900,
    from: [170, 12],
    way: [20, -90],
    glows: true,
  });
  // The shine is pressed flat, 1.6 wide and 0.4 high, so it lies like a pool of light under the
  // sparks. It overshoots to 1.15 at 260, settles by 600 and is gone at the end.
  return {
    density: 1,
    pictures: { shine: shine(300, '#ff9a3c'), spark: spark(26, '#ffc25a') },
    parts: [{ name: 'shine', picture: 'shine', scaleX: 1.6, scaleY: 0.4, glows: true }, ...partsOf(sparks)],
    actions: {
      zhanli: {
        duration: time,
        times: 1,
        tracks: {
          shine: {
            scale: [
              [0, 0.2, 'sineOut'],
              [260, 1.15],
              [600, 1],
            ],
            alpha: [
              [0, 0],
              [160, 1],
              [1300, 0.9],
              [time, 0],
            ],
          },
          ...tracksOf(sparks),
        },
      },
    },
  };
}

/** 1: the ground lights up, 2: it goes on shining, 3: sparks rise in front. */
async function hechengshibing(): Promise<Skeleton> {
  // One set of sparks serves all three actions: 1 and 2 pass it to hidden, 3 to tracksOf. The time
  // and the starts make 1700, within the 1800 of action 3.
  const sparks = flight({
    picture: 'spark',
    count: 16,
    seed: 11,
    time: 900,
    starts: 800,
    from: [150, 20],
    way: [30, -320],
    glows: true,
  });
  const spin: Key[] = turning(60, 3000);
  // Action 1 leaves the rays and the ring at scale 1, where action 2 goes on without scale keys of
  // its own. Changing the last keys of 1 would show as a jump between them. The alpha of 1 comes
  // after the spread, so it replaces what partsOf may have set.
  return {
    density: 1,
    pictures: { rays: rays(520, 18, '#ffc04a'), ring: ring(420, '#ffd36a'), spark: spark(34, '#ffe08a') },
    parts: [
      { name: 'rays', picture: '', y: -120, glows: true },
      { name: 'ring', picture: '', glows: true },
      ...partsOf(sparks).map((part) => ({ ...part, alpha: 1 })),
    ],
    actions: {
      1: {
        duration: 700,
        times: 1,
        tracks: {
          rays: {
            picture: [[0, 'rays']],
            alpha: [
              [0, 0],
              [500, 1],
            ],
            scale: [
              [0, 0.3, 'sineOut'],
              [500, 1],
            ],
          },
          ring: {
            picture: [[0, 'ring']],
            scale: [
              [0, 0.2, 'sineOut'],
              [400, 1],
            ],
          },
          ...hidden(sparks),
        },
      },
      2: {
        duration: 3000,
        tracks: {
          rays: { picture: [[0, 'rays']], rotation: spin },
          ring: { picture: [[0, 'ring']] },
          ...hidden(sparks),
        },
      },
      3: { duration: 1800, times: 1, tracks: tracksOf(sparks) },
    },
  };
}

/**
 * Makes one track for each part, keyed by its name, with a single picture key at 0. It takes
 * anything that has a name, so the sparks can be passed as they are.
 */
const hidden = (parts: readonly { name: string }[]): Record<string, { picture: [number, string][] }> =>
  Object.fromEntries(parts.map(({ name }) => [name, { picture: [[0, '']] }]));

/**
 * The keys are the names of the functions, so renaming a function renames its skeleton too.
 */
export const rewards = { shengli, jnguangxiao, zhanli, hechengshibing };
