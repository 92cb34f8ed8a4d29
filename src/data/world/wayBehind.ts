// How far a march has come. Map and servers must agree on it.

/** After how many seconds on the way a march was sped up, and how many it gained. */
export type SpeedUp = readonly [at: number, gained: number];

/** The share of its way behind it after so many seconds: each speed-up shortens what was left just then. */
export function wayBehind(seconds: number, total: number, speedUps: readonly SpeedUp[]): number {
  // Asked for each march in each frame: nothing is made here.
  let way = 0;
  let mark = 0;
  let left = total;
  let speed = 1 / left;
  for (let i = 0; i < speedUps.length; i++) {
    const [at, gained] = speedUps[i] as SpeedUp;
    if (at >= seconds) break;
    way += (at - mark) * speed;
    left -= at - mark + gained;
    mark = at;
    // It arrives at once.
    if (left <= 0) return 1;
    speed = (1 - way) / left;
  }
  const all = way + Math.max(0, seconds - mark) * speed;
  return Number.isFinite(all) ? Math.min(1, all) : 1;
}
