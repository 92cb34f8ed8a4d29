// Tells the player how far the start is, where the host shows it: on a page, the line under the loading bar.
import { ChannelMgr } from '../channel/ChannelMgr';
import { GameConfig } from '../config/GameConfig';

const FIRST_TEXT = 20001;

/** Shows the text of a step (0 to 7) . */
export function showStartStep(step: number): void {
  ChannelMgr.it().host.showStartText(GameConfig.getError(FIRST_TEXT + step));
}
