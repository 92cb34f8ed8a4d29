// An animation in the middle of the screen.
import { component, place, SCREEN, stack } from '../form';

export const ComMoviePanel = component('cl72tm', { comSpace: place }, (m) =>
  stack(SCREEN, m.comSpace({ w: 2, h: 2 })),
);
