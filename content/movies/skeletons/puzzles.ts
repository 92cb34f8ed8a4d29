// Light in the two puzzles: around prizes of two colours ("honglan"), out of those that are complete ("sandian") and where
// they meet ("zha"); and over the pieces of a jigsaw ("xuanzhong").
import type { Key, SkeletonAction } from '../../../src/engine/skeleton/format';
import type { Picture } from '../../art/Picture';
import { blurred } from '../../art/paint';
import { type Flying, flight, partsOf, shine, spark, tracksOf } from './bits';
import type { Skeleton } from './index';
import { rays } from './rewards';

/** By action. */
const COLORS = { lan: '#6ab8ff', hong: '#ff7a5a' } as const;
type Color = keyof typeof COLORS;
const NAMES = Object.keys(COLORS) as Color[];

/**
 * Collects the entries for both colours in one record. For the pictures of "honglan" that gives
 * lan, lanShine, hong and hongShine. A key must contain the colour's name, or the second colour
 * replaces the first.
 */
const byColor = <T>(make: (name: Color, color: string) => readonly (readonly [string, T])[]) =>
  Object.fromEntries(NAMES.flatMap((name) => make(name, COLORS[name])));

/** Of a prize's place, and a little more. */
const [W, H] = [140, 138];

function frame(color: string): Picture {
  // Left open for two strokes, like a stencil. The wide one reaches 6 beyond the rectangle, which
  // lies 10 inside the picture, so 4 are left for the blur.
  const edge = `<rect x="10" y="10" width="${W - 20}" height="${H - 20}" rx="16" fill="none"`;
  return {
    w: W,
    h: H,
    svg: `${blurred(`${edge} stroke="${color}" stroke-width="12"/>`, 4)}${edge} stroke="#fffbe6" stroke-width="4"/>`,
  };
}

/** What the light passes has a frame, what it has won ("lan1", "hong1") shines. */
async function honglan(): Promise<Skeleton> {
  // Has no track for the shine, whose part is empty, so only the frame is seen.
  const passed = (name: Color): SkeletonAction => ({
    duration: 1000,
    tracks: { frame: { picture: [[0, name]] } },
  });
  // The frame pulses and ends at the 0.7 it began with; the shine has no alpha track and keeps the
  // 0.45 of its part.
  const won = (name: Color): SkeletonAction => ({
    duration: 1600,
    tracks: {
      frame: {
        picture: [[0, name]],
        alpha: [
          [0, 0.7, 'swing'],
          [800, 1, 'swing'],
          [1600, 0.7],
        ],
      },
      shine: { picture: [[0, `${name}Shine`]] },
    },
  });
  return {
    pictures: byColor((name, color) => [
      [name, frame(color)],
      [`${name}Shine`, shine(130, color)],
    ]),
    parts: [
      { name: 'shine', picture: '', alpha: 0.45, glows: true },
      { name: 'frame', picture: '' },
    ],
    actions: byColor((name) => [
      [name, passed(name)],
      [`${name}1`, won(name)],
    ]),
  };
}

/**
 * The last spark starts at 630 ms and is gone by 1330, within the 1400 of the actions that use it.
 */
const sparks = (picture: string, seed: number): Flying[] =>
  flight({
    picture,
    count: 10,
    seed,
    time: 700,
    starts: 700,
    from: [44, 40],
    way: [46, -70],
    glows: true,
    turn: 90,
  });

async function sandian(): Promise<Skeleton> {
  // One flight serves both colours. Its parts are called lan0 to lan9 in either action, and the
  // picture track added below gives them the colour of the action.
  const flying = sparks('lan', 3);
  return {
    pictures: byColor((name, color) => [[name, spark(30, color)]]),
    parts: partsOf(flying),
    actions: byColor((name) => [
      [
        name,
        {
          duration: 1400,
          tracks: Object.fromEntries(
            flying.map(({ name: part, track }) => [part, { ...track, picture: [[0, name]] }]),
          ),
        },
      ],
    ]),
  };
}

/** ms until the prizes meet, and of the light after it. */
const [MEETS, BURSTS] = [400, 850];
/** Puts sparks around the middle without a pattern. */
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

async function zha(): Promise<Skeleton> {
  const end = MEETS + BURSTS;
  // Dark until the prizes meet at 400 ms, full at 500, still 0.9 at 750 and gone at 1250. The
  // rays, the shine and the sparks share these keys, so they flash as one.
  const appears: Key[] = [
    [0, 0, 'hold'],
    [MEETS, 0],
    [MEETS + 100, 1],
    [MEETS + 350, 0.9],
    [end, 0],
  ];
  const flying = Array.from({ length: 24 }, (_, i): Flying => {
    // Each spark turns about 137.5 degrees on from the one before, and the distances repeat as
    // 130, 170, 210 and 250. Spark 5 thus flies 170. No dice are needed, and the burst is the same
    // in each build.
    const [angle, way] = [i * GOLDEN_ANGLE, 130 + (i % 4) * 40];
    const to = (distance: number): Key[] => [
      [MEETS, 0, 'cubicOut'],
      [end, distance],
    ];
    // Without x and y the part starts in the middle, and the track's keys carry it outwards from
    // the moment of meeting. The index keeps names apart, which matters because tracks are stored
    // by name.
    return {
      name: `spark${i}`,
      picture: 'spark',
      glows: true,
      track: { x: to(Math.cos(angle) * way), y: to(Math.sin(angle) * way), alpha: appears },
    };
  });
  // Waits at 0.3 while nothing is visible, then grows until the end, so the burst seems to come
  // out of the meeting point.
  const grows: Key[] = [
    [0, 0.3, 'hold'],
    [MEETS, 0.3, 'cubicOut'],
    [end, 1.5],
  ];
  return {
    density: 1,
    pictures: { rays: rays(420, 18, '#ffd35a'), shine: shine(360, '#ffc04a'), spark: spark(40, '#ffe28a') },
    parts: [
      { name: 'shine', picture: 'shine', glows: true },
      { name: 'rays', picture: 'rays', glows: true },
      ...partsOf(flying),
    ],
    actions: {
      zha: {
        duration: end,
        times: 1,
        tracks: {
          shine: { alpha: appears, scale: grows },
          rays: {
            alpha: appears,
            scale: grows,
            rotation: [
              [0, 0],
              [end, 60],
            ],
          },
          ...tracksOf(flying),
        },
      },
    },
  };
}

/** A glint crosses the piece now and then. */
async function xuanzhong(): Promise<Skeleton> {
  // The glint moves for 900 ms, and from 1500 to 4200 nothing is seen, which makes the pause
  // before it can come again.
  const [starts, ends, time] = [600, 1500, 4200];
  // Both axes use the same times and easing, so the path is a straight line from lower left to
  // upper right. The glint is brightest, at 0.55, halfway in time, at 1050 ms.
  const crosses = (from: number, to: number): Key[] => [
    [starts, from, 'swing'],
    [ends, to],
  ];
  return {
    density: 1,
    pictures: { glint: shine(84, '#ffe9b0') },
    parts: [{ name: 'glint', picture: 'glint', glows: true }],
    actions: {
      xuanzhong: {
        duration: time,
        tracks: {
          glint: {
            x: crosses(-42, 42),
            y: crosses(34, -34),
            alpha: [
              [0, 0, 'hold'],
              [starts, 0],
              [(starts + ends) / 2, 0.55],
              [ends, 0],
            ],
          },
        },
      },
    },
  };
}

export const puzzles = { honglan, sandian, zha, xuanzhong };
