// Says that the server is still being asked, while the player goes on.
import { component, movie, picture, stack } from '../form';

export const WaitingSign = component('w41tsg', { movWaiting: movie }, ({ movWaiting }) => {
  const spinner = picture('CommonRes/spinner')({ centred: true });
  return stack(
    { w: 110, h: 110 },
    picture('CommonRes/dark')({ w: 110, h: 110, alpha: 0.75 }),
    spinner,
    movWaiting({ at: 0, lasts: 1000, box: spinner, property: 'rotation', from: 0, to: 360 }),
  );
});
