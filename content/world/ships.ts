// Junks of pirates, who lie in wait where servers fight each other.
import type { Vector } from '../movies/figures/vectors';
import { bar, DARK_WOOD, GOLD, lantern } from '../scene/parts';
import { banner, barrel, chest } from '../scene/props';
import { box, type Face, surface } from '../scene/render/faces';
import { boards, plain } from '../scene/render/materials';

const PLANKS = boards('#8a5a36', 5);
const DECK = boards('#b98a58', 4);
const FOAM = plain('#a9cdd2', { grain: 0.3 });
/** Steps along the hull, and around it. */
const LONG = 16;
const ROUND = 10;

interface Ship {
  long: number;
  /** Places of its masts along the hull, and how high they are. */
  masts: readonly (readonly [x: number, height: number])[];
  sail: string;
  /** Of a sail, as a share of its mast's height. */
  broad?: number;
}

/** High at both ends, higher at the stern. */
const sheer = (s: number): number => 12 + (s > 0 ? 12 : 20) * Math.abs(s) ** 2.4;
/**
 * Widest in the middle with 16.5, and still 2.5 at both ends, so the hull closes bluntly. It needs
 * s between -1 and 1: beyond that the root of a negative number gives NaN.
 */
const halfWidth = (s: number): number => 14 * (1 - Math.abs(s) ** 3.2) ** 0.6 + 2.5;

function hull(long: number): Face[] {
  // 17 points from the stern at -1 to the bow at 1, in steps of an eighth.
  const along = Array.from({ length: LONG + 1 }, (_, i) => (2 * i) / LONG - 1);
  // The second side is the first one turned half around, with both x and z negated, not just
  // mirrored. That keeps the order of its points, so both sides face outwards.
  const side = (towards: 1 | -1): Face[] =>
    surface(
      Array.from({ length: ROUND + 1 }, (_, k) => {
        const up = k / ROUND;
        return along.map((s): Vector => {
          // The root makes the hull swell quickly above the water: amidships it grows from about
          // 10.2 at the bottom to 16.5 at the rim.
          const out = halfWidth(s) * (0.62 + 0.38 * Math.sqrt(up));
          // Since x is negated for the other side, the height has to be taken at s * towards, or
          // the high stern would end up at the bow.
          return [towards * s * (long / 2) * (0.86 + 0.14 * up), up * sheer(s * towards), towards * out];
        });
      }),
      PLANKS,
    );
  // The deck follows the curve of the rim, 4 below it and 1.5 inside, so that the planks stand
  // above it as a rail.
  const deck = surface(
    [1, -1].map((edge) =>
      along.map((s): Vector => [s * (long / 2) * 0.97, sheer(s) - 4, edge * (halfWidth(s) - 1.5)]),
    ),
    DECK,
  );
  const rim = [1, -1].flatMap((edge) =>
    bar(
      along.map((s): Vector => [(s * long) / 2, sheer(s) + 0.6, edge * halfWidth(s)]),
      1.3,
      DARK_WOOD,
    ),
  );
  return [...side(1), ...side(-1), ...deck, ...rim];
}

/** Mats between battens, broader below the top. */
function sail(x: number, height: number, color: string, broad: number): Face[] {
  const mats = 5;
  const cloth = plain(color, { grain: 0.16 });
  // The sail starts at 22 and ends 2 below the mast's nominal height. A mast of 78 gives mats of
  // 54 / 5 = 10.8.
  const high = (height - 24) / mats;
  // Counted from the lowest mat. With a height of 78 and a share of 0.5 the widths run from 39 at
  // the bottom to about 28 at the top.
  const widthAt = (i: number): number =>
    height * broad * (1 + 0.2 * Math.sin((i / mats) * Math.PI) - 0.1 * i);
  return [
    ...bar(
      [
        [x, 8, 0],
        [x, height + 4, 0],
      ],
      1.8,
      DARK_WOOD,
      1,
    ),
    ...Array.from({ length: mats }, (_, i) => {
      // Each mat is 1.4 lower than its step, which leaves a slit below the next one. The batten
      // lies at its lower edge, slightly in front of the cloth.
      const [w, y] = [widthAt(i), 22 + i * high];
      return [
        ...box({ at: [x - 3, y, 3], size: [w, high - 1.4, 1.6] }, cloth),
        ...bar(
          [
            [x - 3 - w / 2, y, 4],
            [x - 3 + w / 2, y, 4],
          ],
          0.9,
          DARK_WOOD,
        ),
      ];
    }).flat(),
  ];
}

const junk = ({ long, masts, sail: color, broad = 0.5 }: Ship): Face[] => [
  ...surface(
    [1.1, 0.9].map((size, i) =>
      Array.from({ length: 25 }, (_, k): Vector => {
        // Starting at half a turn puts the seam of the foam at the back.
        const angle = (k / 24) * 2 * Math.PI + Math.PI;
        return [Math.sin(angle) * (long / 2) * size, i * 0.6, Math.cos(angle) * 18 * size];
      }),
    ),
    FOAM,
  ),
  ...hull(long),
  ...masts.flatMap(([x, height]) => sail(x, height, color, broad)),
];

/** Pirates, those who carry what they have robbed, and their lord. */
export const junks: readonly (() => Face[])[] = [
  () => [
    ...junk({ long: 82, masts: [[4, 78]], sail: '#a8432e' }),
    ...banner([-34, 26, 0], 34, '#2b2430', 13),
  ],
  () => [
    ...junk({
      long: 92,
      masts: [
        [-20, 66],
        [16, 80],
      ],
      sail: '#c9a66a',
      broad: 0.42,
    }),
    ...chest([-2, 9, 8], 0.6),
    ...barrel([32, 12, 4], 0.8),
  ],
  () => [
    ...junk({
      long: 106,
      masts: [
        [-32, 70],
        [0, 98],
        [32, 72],
      ],
      sail: '#5a3a6c',
      broad: 0.33,
    }),
    ...banner([-46, 30, 0], 44, '#a8432e', 16),
    ...lantern([49, 26, 0], 1.4),
    ...bar(
      [
        [46, 20, 0],
        [58, 34, 0],
      ],
      2.4,
      GOLD,
      1,
    ),
  ],
];
