// What shows while a finger rests on a unit, and what it then offers.
import { ButtonSmall } from '../CommonRes';
import { component, movie, pages, picture, row, stack } from '../form';

/**
 * Fills a short bar, then offers two buttons in the same place. Statue picks the stage: nothing on
 * 'waits', the bar on 'fills', both buttons on 'open'.
 */
const WIDTH = 120;
/**
 * How long the bar takes to fill.
 */
const FILL_MS = 360;

/**
 * The same box goes to the stack and to the movie, so the movie widens the very picture that is
 * drawn. It ends at 116, leaving 2 free on each side.
 */
export const DeleteMovie = component('vk1gwn', { movShow: movie }, ({ movShow }) => {
  const filled = picture('CommonRes/barRed')({ left: 2, top: 2, w: WIDTH - 4, h: 14 });
  return stack(
    { w: WIDTH, h: 18 },
    picture('CommonRes/barBack')({ left: 0, top: 0, w: WIDTH, h: 18 }),
    filled,
    movShow({ at: 0, lasts: FILL_MS, box: filled, property: 'width', from: 10, to: WIDTH - 4 }),
  );
});

/**
 * The bar is centred by hand: (336 - 120) / 2 puts it at 108.
 */
export const DeleteOption = component(
  'bah2qf',
  {
    Statue: pages('waits', 'fills', 'open'),
    btnDelete: ButtonSmall,
    btnMuster: ButtonSmall,
    movProgress: DeleteMovie,
  },
  ({ Statue, btnDelete, btnMuster, movProgress }) =>
    stack(
      { w: 336, h: 66 },
      movProgress({ top: 24, left: (336 - WIDTH) / 2, show: Statue('fills') }),
      row(
        { left: 0, top: 0, w: 336, gap: 8, justify: 'center' },
        btnMuster({ purpose: 'main', show: Statue('open') }),
        btnDelete({ purpose: 'danger', show: Statue('open') }),
      ),
    ),
);
