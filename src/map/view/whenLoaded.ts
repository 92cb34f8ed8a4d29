// Waits for pictures, but never for long: a line that fails mustn't keep the player from his map.
import { cancelDelay, delay, now, resources } from '#engine/index';

/** Until this engine time at most. Names that no index knows count as there. */
export function whenLoaded(names: readonly string[], until: number): Promise<void> {
  return new Promise((done) => {
    let missing = names.length;
    const timer = delay(Math.max(0, until - now()), done);
    const finish = (): void => {
      cancelDelay(timer);
      done();
    };
    if (missing === 0) finish();
    for (const name of names) {
      resources.load(name, () => {
        if (--missing === 0) finish();
      });
    }
  });
}
