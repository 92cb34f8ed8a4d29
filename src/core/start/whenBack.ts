// Phones cut the line when something covers the app. What a host answers meanwhile, such as a video that was watched to its
// end, waits until the player is back in his game.
import { delay } from '#engine/index';
import { ChannelMgr } from '../channel/ChannelMgr';
import { service } from '../hub/services';
import { journey, Step } from './journey';

/** ms between two looks. The first waits, too: a line that was cut meanwhile may tell it after the host has answered. */
const PAUSE = 500;

/** Before the game opens there is no line that could break. */
const isBack = (): boolean => ChannelMgr.it().isYuYueAc() || (journey.step === Step.Plays && !journey.isAway);

const player = () => service('Player')?.getUserData()?.UserID;

/** Not for somebody else who has logged in meanwhile. */
export function whenBack(run: () => void, asked = player()): void {
  delay(PAUSE, () => {
    if (!isBack()) whenBack(run, asked);
    else if (player() === asked) run();
  });
}

/** For what follows a window: at once, unless that has closed because the line broke or the player has left. */
export function whenHere(run: () => void): void {
  if (journey.isAway) whenBack(run);
  else run();
}
