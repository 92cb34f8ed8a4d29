// Whether words have gone out. The same ones wait until the answer to the last is there, and the player is told why.
import { tell } from '../tell';

const ON_ITS_WAY = 'chat.onItsWay';

export function spoken(isSent: boolean): boolean {
  if (!isSent) tell(ON_ITS_WAY);
  return isSent;
}
