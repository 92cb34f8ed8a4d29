// Lets the game's time jump.
import { Net } from '#core/net/Net';
import { stepFrame } from '#engine/index';

export function passTime(ms?: number): void {
  // The server's time doesn't jump along: heartbeats that are faster than its answers tell nothing of the line.
  Net.getConnection()['unanswered'] = 0;
  stepFrame(ms);
}
