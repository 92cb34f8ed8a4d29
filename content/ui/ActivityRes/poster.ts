// The picture of an activity with what matters most: what to do, and how long it lasts.
import { type Box, column, FILL, GAP, type loader, type Part, picture, SCENE, stack } from '../form';

interface Poster {
  h?: number;
  picture: typeof loader;
  /** A sign at the beginning, before the texts. */
  sign?: typeof loader;
  rules?: () => Box;
  /** Lies over it. */
  over?: Part[];
}

const SIGN = 120;
const EDGE = 26;

/** Texts stand at its beginning, one below the other, from below. */
export const poster = ({ h = 230, picture: scene, sign, rules, over = [] }: Poster, ...texts: Part[]): Box =>
  stack(
    { h },
    picture('CommonRes/nightPanel')(FILL),
    scene({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
    ...(sign ? [sign({ left: EDGE, top: 18, w: SIGN, h: SIGN })] : []),
    column({ left: EDGE, bottom: 20, w: 400, gap: GAP.tight }, ...texts),
    ...(rules ? [stack({ right: 18, bottom: 18, w: 68, h: 68 }, rules)] : []),
    ...over,
  );
