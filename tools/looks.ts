// Looks for something inside the page until it's there: to ask from outside each time would take far longer than a look.

export interface Looks<T> {
  readonly found: T | null;
  /** What kept it away last, and how often. */
  readonly fault: string;
  readonly same: number;
}

/** How time goes on between two looks. */
export interface Pace {
  /** Waits a moment. */
  pause(): Promise<void>;
  /** Ends with the next frame. */
  frame(): Promise<void>;
}

/** Looks, after which the page reports in any case. */
const ROUND = 50;

/** `rests`: frames through which it must stay as it is. */
export async function lookFor<T>(
  look: () => T | null | false | undefined,
  { pause, frame }: Pace,
  rests = 0,
): Promise<Looks<T>> {
  let [fault, same] = ['none', 0];
  let [last, rested] = ['', 0];
  for (let looks = 0; looks < ROUND; looks++) {
    try {
      const found = look();
      if (found) {
        const seen = JSON.stringify(found);
        rested = seen === last ? rested + 1 : 0;
        last = seen;
        if (rested >= rests) return { found, fault, same };
        await frame();
        continue;
      }
    } catch (error) {
      same = String(error) === fault ? same + 1 : 1;
      fault = String(error);
    }
    last = '';
    await pause();
  }
  return { found: null, fault, same };
}
