// The rules of the ball game: a chain leads from ball to ball of one colour, also across corners. Long ones are worth far
// more than short ones, and each brings new balls.
import { CArrow } from '#core/movie/CArrow';
import { CMath } from '#core/runtime/CMath';

export const SIDE = 6;
const COLOURS = 4;
/** Of each colour at least. */
const LEAST = 6;

/** A ball of the chain. `links`: a bit for each direction of `CArrow` in which it's tied to another. */
export interface MBallArrow {
  readonly index: number;
  readonly type: number;
  links: number;
}

/** By column and row of the neighbour, from -1. */
const ARROWS = [
  [CArrow.TOP_LEFT, CArrow.TOP, CArrow.TOP_RIGHT],
  [CArrow.LEFT, 0, CArrow.RIGHT],
  [CArrow.BOTTOM_LEFT, CArrow.BOTTOM, CArrow.BOTTOM_RIGHT],
] as const;

/** Where a place lies, seen from another; 0 if they aren't neighbours. */
export function getArrow(to: number, from: number): number {
  const across = (to % SIDE) - (from % SIDE);
  const down = Math.floor(to / SIDE) - Math.floor(from / SIDE);
  return ARROWS[down + 1]?.[across + 1] ?? 0;
}

const opposite = (arrow: number): number => (arrow > 4 ? arrow - 4 : arrow + 4);

export function dealBalls(): number[] {
  const balls = Array.from({ length: SIDE * SIDE }, (_, i) =>
    i < COLOURS * LEAST ? i % COLOURS : Math.floor(Math.random() * COLOURS),
  );
  return CMath.sortArrayRandom(balls);
}

export class BallGame {
  /** Colours, row by row. */
  balls: number[] = [];
  chain: MBallArrow[] = [];
  score = 0;

  /** Points for a chain of two are twice `base`, and `extra`. */
  constructor(
    private readonly base: number,
    private readonly extra: number,
  ) {}

  start(): void {
    this.score = 0;
    this.deal();
  }

  deal(): void {
    this.balls = dealBalls();
    this.chain = [];
  }

  /** A finger goes down. */
  begin(index: number): void {
    this.chain = [{ index, type: this.balls[index] ?? 0, links: 0 }];
  }

  /** The finger comes to a ball: it joins the chain, or the last one leaves it again. True if either happened. */
  moveTo(index: number): boolean {
    const { chain, balls } = this;
    const last = chain.at(-1);
    const arrow = last ? getArrow(index, last.index) : 0;
    if (!last || arrow === 0) return false;
    const before = chain.at(-2);
    if (before?.index === index) {
      chain.pop();
      before.links &= ~(1 << opposite(arrow));
      return true;
    }
    if (balls[index] !== last.type || chain.some((ball) => ball.index === index)) return false;
    last.links |= 1 << arrow;
    chain.push({ index, type: last.type, links: 1 << opposite(arrow) });
    return true;
  }

  /** The finger lets go: what the chain is worth. Then new balls are there. */
  release(): number {
    const { length } = this.chain;
    this.chain = [];
    if (length < 2) return 0;
    const gain = (length - 1) * length * this.base + this.extra;
    this.score += gain;
    this.deal();
    return gain;
  }
}
