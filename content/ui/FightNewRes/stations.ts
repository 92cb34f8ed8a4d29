// Where the armies of the told battle stand when it begins.
import { type Box, component, drawing, pages, stack } from '../form';

export const ComSpace = component(
  'imqp9',
  { ShowMask: pages('shadow', 'lit', 'none').from(2), PosIndex: pages(13), imgShandow: drawing },
  (m) =>
    stack(
      { w: 2, h: 2 },
      m.imgShandow({
        w: 90,
        h: 44,
        shape: 'ellipse',
        fill: 0,
        fillAlpha: 0.3,
        show: m.ShowMask('shadow', 'lit'),
      }),
    ),
);

/** Lanes by how far aside they are, and who stands in them, the nearest to the enemy first. */
const LANES: readonly (readonly [aside: number, places: readonly number[]])[] = [
  [0, [1, 5, 8]],
  [-1, [2, 4, 7]],
  [1, [3, 6, 9]],
  [-2, [10, 12]],
  [2, [11, 13]],
];
/** Where the armies meet, on the part of the field that is seen first. */
const MIDDLE = { x: 375, y: 640 };
/** Towards the enemy, and across to the next lane, of one length. */
const AHEAD = { x: 0.814, y: -0.581 };
const ACROSS = { x: 0.814, y: 0.581 };
/** Between armies and their lines, and between lanes. */
const [TO_FIRST_LINE, TO_NEXT_LINE, TO_NEXT_LANE] = [250, 185, 170];

type Side = 'atk' | 'def';

export function stationOf(side: Side, place: number): { x: number; y: number } {
  const [aside, places] = LANES.find(([, some]) => some.includes(place)) ?? [0, [place]];
  const back = (TO_FIRST_LINE + TO_NEXT_LINE * places.indexOf(place)) * (side === 'atk' ? -1 : 1);
  const across = aside * TO_NEXT_LANE;
  return {
    x: MIDDLE.x + AHEAD.x * back + ACROSS.x * across,
    y: MIDDLE.y + AHEAD.y * back + ACROSS.y * across,
  };
}

const PLACES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] as const;
type Station = `${Side}RoleBase_${(typeof PLACES)[number]}`;
type Stations = Record<Station, typeof ComSpace>;

export const STATIONS = Object.fromEntries(
  (['atk', 'def'] as const).flatMap((side) => PLACES.map((place) => [`${side}RoleBase_${place}`, ComSpace])),
) as Stations;

export const stations = (m: Stations, side: Side): Box =>
  stack(
    { left: 0, top: 0, w: 1, h: 1 },
    ...PLACES.map((place) => {
      const { x, y } = stationOf(side, place);
      return m[`${side}RoleBase_${place}`]({ left: Math.round(x), top: Math.round(y), untouchable: true });
    }),
  );
