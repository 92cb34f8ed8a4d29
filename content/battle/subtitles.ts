// What scrolls over the battles for areas; each area's battle has one of the groups.
const LINES = 16;
const GROUPS = 2;
const SPEEDS = [2, 3, 2.5, 3.5, 2];

const Subtitle = Array.from({ length: LINES }, (_, i) => ({ Id: i + 1, Title: `battle.words.${i + 1}` }));

const SubtitleGroup = Array.from({ length: GROUPS }, (_, group) => {
  const ids = Subtitle.map(({ Id }) => Id).filter((id) => id % GROUPS === group);
  return { Id: group + 1, SubtitleIds: ids, Speeds: ids.map((_id, i) => SPEEDS[i % SPEEDS.length]) };
});

export const subtitleTables = { Subtitle, SubtitleGroup };

export const subtitlesOf = (order: number): number => 1 + (order % GROUPS);
