// Keeps a frame rate on displays that are faster.

/** Milliseconds: the display's frames come a little early or late, and that must not cost one. */
const TOLERANCE = 3;

/** Tells, for each frame of the display, whether it is one of ours. */
export function makePacer(): (time: number, frameRate: number) => boolean {
  let due = 0;
  return (time, frameRate) => {
    if (time < due - TOLERANCE) return false;
    due = Math.max(due + 1000 / frameRate, time);
    return true;
  };
}
