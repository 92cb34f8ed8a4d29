// What windows that shorten a wait have in common: the speed-up items, and the button over one of them.
import {
  component,
  type ListOptions,
  type Look,
  type PageSet,
  type Part,
  type Piece,
  type Place,
  stack,
} from '../form';
import { ButtonSmall } from './buttons';

const PLATE = 52;
/** The icons in two rows, with their names. */
export const SPEED_UPS = 428;

/** Floats over an item: uses several at once. Code lays its lower edge over the icon's upper quarter. */
export const useSeveral = (id: string) =>
  component(id, { btnFast: ButtonSmall }, ({ btnFast }) =>
    stack({ w: 132, h: PLATE + 26 }, btnFast({ left: 0, right: 0, top: 0, h: PLATE })),
  );

export const speedUps = (
  items: Piece<ListOptions>,
  use: Piece<Look>,
  shown: PageSet,
  place: Place = {},
): Part =>
  stack(
    { h: SPEED_UPS, ...place },
    items({
      left: 0,
      right: 0,
      top: PLATE,
      bottom: 0,
      layout: 'grid',
      columns: 4,
      gap: 44,
      rowGap: 44,
      selection: 'none',
      rowsAt: 'center',
    }),
    use({ left: 0, top: 0, show: shown }),
  );
