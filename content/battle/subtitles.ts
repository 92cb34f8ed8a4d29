// What scrolls over the battles for areas; each area's battle has one of the groups. A line is due every second, each on
// a lane of its own: most of them are pauses, and words pass above and below the armies.
import { ON_FOOT } from '../city/troops';

const LINES = 16;
const GROUPS = 2;
const PAUSE = LINES + 1;
/** Of every ten lanes, those at the edges. */
const EDGES = [3, 4, 9];
const LANES = 10;
const SPEEDS = [6, 7, 5.5];

const Subtitle = [
  ...Array.from({ length: LINES }, (_, i) => ({ Id: i + 1, Title: `battle.words.${i + 1}` })),
  { Id: PAUSE, Title: '' },
];

const SubtitleGroup = Array.from({ length: GROUPS }, (_, group) => {
  const ids: number[] = [];
  for (let line = group + 1, slot = 0; line <= LINES; slot++) {
    const isSpoken = EDGES.includes(slot % LANES);
    ids.push(isSpoken ? line : PAUSE);
    if (isSpoken) line += GROUPS;
  }
  return { Id: group + 1, SubtitleIds: ids, Speeds: ids.map((_id, i) => SPEEDS[i % SPEEDS.length]) };
});

export const subtitleTables = { Subtitle, SubtitleGroup };

/** The second group calls riders and archers. */
export const subtitlesOf = (order: number): number => (order <= ON_FOOT ? 1 : 1 + (order % GROUPS));
