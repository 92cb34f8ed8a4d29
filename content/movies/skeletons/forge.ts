// The smiths' fire ("tiejiangpu"), and the light of a mould ("duanzao"): still ("1"), and as it's cast ("2").
import { flight, partsOf, shine, spark, tracksOf } from './bits';
import type { Skeleton } from './index';

/**
 * Makes two effects from flights of sparks: embers that climb over a wide fire, and a glow that
 * breathes, or flares while sparks burst from it. Both call flight once and split the result into
 * parts and tracks, which belong together by name. The last ember starts at about 2308 ms and
 * flies for at most 2400, so it is gone before the action's 4800 are over.
 */
async function tiejiangpu(): Promise<Skeleton> {
  const embers = flight({
    picture: 'spark',
    count: 26,
    seed: 5,
    time: 2400,
    starts: 2400,
    from: [230, 40],
    way: [60, -260],
    glows: true,
  });
  return {
    density: 1,
    pictures: { spark: spark(22, '#ffb14a') },
    parts: partsOf(embers),
    actions: { tiejiangpu: { duration: 4800, tracks: tracksOf(embers) } },
  };
}

async function duanzao(): Promise<Skeleton> {
  // The last spark starts at 286 ms (21/22 of 300) and is gone by 1086, within the 1100 of action
  // 2.
  const sparks = flight({
    picture: 'spark',
    count: 22,
    seed: 11,
    time: 800,
    starts: 300,
    from: [60, 20],
    way: [180, -180],
    glows: true,
  });
  // Both actions share the same parts, and only its alpha track hides a spark. The calm action
  // leaves those tracks out, so it empties the picture instead.
  const nothing = Object.fromEntries(
    sparks.map(({ name }) => [name, { picture: [[0, '']] as [number, string][] }]),
  );
  return {
    density: 1,
    pictures: { shine: shine(190, '#ffb14a'), spark: spark(30, '#ffe9a0') },
    parts: [{ name: 'shine', picture: 'shine', glows: true }, ...partsOf(sparks)],
    actions: {
      1: {
        duration: 2400,
        tracks: {
          shine: {
            alpha: [
              [0, 0.45, 'swing'],
              [1200, 0.85, 'swing'],
              [2400, 0.45],
            ],
          },
          ...nothing,
        },
      },
      2: {
        duration: 1100,
        times: 1,
        tracks: {
          shine: {
            alpha: [
              [0, 0.6],
              [150, 1],
              [1100, 0.4],
            ],
            scaleX: [
              [0, 1],
              [180, 1.5],
              [1100, 1],
            ],
            scaleY: [
              [0, 1],
              [180, 1.5],
              [1100, 1],
            ],
          },
          ...tracksOf(sparks),
        },
      },
    },
  };
}

export const forge = { tiejiangpu, duanzao };
