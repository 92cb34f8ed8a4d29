// How a small game is played, in a picture.
import { component, FILL, loader, mask, movie, SCREEN, stack } from '../form';

export const GameHelpPanel = component('e1uh2q', { bgMask: mask, imgLoader: loader, movShow: movie }, (m) => {
  const image = m.imgLoader({ w: 640, h: 760, centred: true });
  return stack(
    SCREEN,
    m.bgMask(FILL),
    image,
    m.movShow({ box: image, property: 'alpha', at: 0, lasts: 200, from: 0, to: 1 }),
  );
});
