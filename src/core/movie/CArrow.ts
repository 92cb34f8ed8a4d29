// The eight directions of movies on the maps. Up and down are those of the screen; 0 is no direction.
import { CMath } from '../runtime/CMath';

const directions = {
  TOP_LEFT: 1,
  TOP: 2,
  TOP_RIGHT: 3,
  RIGHT: 4,
  BOTTOM_RIGHT: 5,
  BOTTOM: 6,
  BOTTOM_LEFT: 7,
  LEFT: 8,
} as const;

const { TOP_LEFT, TOP, TOP_RIGHT, RIGHT, BOTTOM_RIGHT, BOTTOM, BOTTOM_LEFT, LEFT } = directions;

const CLOCKWISE = [TOP, TOP_RIGHT, RIGHT, BOTTOM_RIGHT, BOTTOM, BOTTOM_LEFT, LEFT, TOP_LEFT] as const;
const COUNTER_CLOCKWISE = [RIGHT, TOP_RIGHT, TOP, TOP_LEFT, LEFT, BOTTOM_LEFT, BOTTOM, BOTTOM_RIGHT] as const;

/** Where the drawn units look, clockwise from the top: the maps are seen from above at a slant. */
const FACING = [360, 56.25, 90, 123.75, 180, 236.25, 270, 303.75] as const;

/** Eighths of a turn, each around its direction. Angles below 0 belong to the first. */
function eighthOf(angle: number): number {
  const rest = angle % 360;
  return rest < 0 ? 0 : Math.floor((rest + 22.5) / 45) % 8;
}

export const CArrow = {
  ...directions,

  /** Of an angle clockwise from the top. */
  getArrow: (angle: number): number => CLOCKWISE[eighthOf(angle)] ?? TOP,

  /** From the first point to the second. */
  getArrowByPos(x1: number, y1: number, x2: number, y2: number): number {
    const angle = CMath.getPointAngle(x1, y1, x2, y2) - 90;
    return CArrow.getArrow(angle < 0 ? angle + 360 : angle);
  },

  /** Of an angle counter-clockwise from the right. */
  getArrow360: (angle: number): number => COUNTER_CLOCKWISE[eighthOf(angle)] ?? RIGHT,

  /** The diagonal, or the next one counter-clockwise, of an angle counter-clockwise from the right. */
  getFourArrow(angle: number): number {
    const eighth = eighthOf(angle);
    return COUNTER_CLOCKWISE[eighth % 2 === 0 ? eighth + 1 : eighth] ?? TOP_RIGHT;
  },

  /** Turns a movie that plays `getArrow(angle)` to the very angle. */
  getMovieRotation: (angle: number): number => angle - (FACING[eighthOf(angle)] ?? 0),
};
