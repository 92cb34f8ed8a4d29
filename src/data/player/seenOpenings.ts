// What opens for a while and the player has looked at: a lost line doesn't make it new again.
import type { Time } from '#protocol/index';
import { storeOf } from '../stores';

export class SeenOpenings {
  /** When the last one began that he has seen. */
  limitedShop: Time = 0;
  ruins: Time = 0;

  static it(): SeenOpenings {
    return storeOf(SeenOpenings);
  }
}
