// Rewards whose time has come are asked for: by the clock, not by whoever draws them, and again only after a while, so that a
// server that is late isn't flooded.
import { CGame } from '#core/hub/CGame';
import type { Time } from '#protocol/index';

const PAUSE = 10;

export class DueRewards {
  private readonly asked = new Map<number, { reward: Time; at: Time }>();

  /** Every second; true when the city is to be asked about now. */
  isDue(city: number, reward: Time): boolean {
    const now = CGame.time.serverTime;
    const last = this.asked.get(city);
    if (reward > now || (last?.reward === reward && now - last.at < PAUSE)) return false;
    this.asked.set(city, { reward, at: now });
    return true;
  }
}
