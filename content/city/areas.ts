// The city's ground: an open place in the middle, and around it areas of 4 × 4 tiles that lie in the mist until the
// player opens them, the nearest first.

export const MAP = { width: 24, height: 96, tileWidth: 120, tileHeight: 60 } as const;

/** Tiles along one side of an area. */
export const SIDE = 4;

/** A place along the two axes of the ground: `a` runs down to the right, `b` down to the left. */
export interface Spot {
  a: number;
  b: number;
}

export interface Tile {
  x: number;
  y: number;
}

export const tileAt = ({ a, b }: Spot): Tile => ({ x: Math.floor((a - b) / 2), y: a + b });

export const spotOf = ({ x, y }: Tile): Spot => {
  const across = 2 * x + (y & 1);
  return { a: (y + across) / 2, b: (y - across) / 2 };
};

export interface Area {
  /** Two digits: its place along both axes. */
  id: number;
  /** Its bottom tile. */
  head: Spot;
  /** 0 is in the open middle; others are opened in the order of this number. */
  order: number;
}

/** Areas between the middle and the left or right edge, and the top or bottom edge. */
const REACH = { across: 3, along: 7 };
const MIDDLE = 5;
const OPEN = 2;

/** The bottom tile of the area in the middle. */
const CENTRE: Spot = { a: 37, b: 14 };

function placeArea(across: number, along: number): Area {
  const [i, j] = [(along + across) / 2, (along - across) / 2];
  return {
    id: (i + MIDDLE) * 10 + j + MIDDLE,
    head: { a: CENTRE.a + i * SIDE, b: CENTRE.b + j * SIDE },
    order: 0,
  };
}

/** How far an area lies from the middle, for the eye: rows are half as high as columns are wide. */
const distance = (across: number, along: number): number => Math.hypot(across * 2, along) - along / 100;

function layOut(): Area[] {
  const areas: { area: Area; far: number }[] = [];
  for (let along = -REACH.along; along <= REACH.along; along++) {
    for (let across = -REACH.across; across <= REACH.across; across++) {
      const isCorner = Math.abs(across) === REACH.across && Math.abs(along) >= REACH.along - 2;
      if ((across + along) % 2 === 0 && !isCorner)
        areas.push({ area: placeArea(across, along), far: distance(across, along) });
    }
  }
  areas.sort((one, other) => one.far - other.far);
  let order = 0;
  for (const { area, far } of areas) area.order = far < OPEN * 1.2 ? 0 : ++order;
  return areas.map(({ area }) => area);
}

export const allAreas: readonly Area[] = layOut();
export const openAreas = allAreas.filter((area) => area.order === 0);
export const lockedAreas = allAreas.filter((area) => area.order > 0);

/** The areas that share an edge with one. */
export const neighboursOf = ({ id }: Area): Area[] =>
  allAreas.filter((other) => [1, 10].includes(Math.abs(other.id - id)));

/** All tiles of an area, the head first. */
export const tilesOf = ({ head }: Area): Tile[] =>
  Array.from({ length: SIDE * SIDE }, (_, i) =>
    tileAt({ a: head.a - (i % SIDE), b: head.b - Math.floor(i / SIDE) }),
  );
