// How long the largest battle's crowd takes to move on by a frame.
import { CrowdSimulator } from '#engine/index';
import { average, garbage, median, ROUNDS } from './measure';
import type { BenchRow } from './row';

const PER_SIDE = 126;
const COLUMNS = 9;
const SPACING = 40;
const STEPS = 100;

/** Two armies that walk into each other. */
function meet(): CrowdSimulator {
  const crowd = new CrowdSimulator({
    timeStep: 2,
    timeHorizon: 10,
    neighbourDistance: 40,
    maxNeighbours: 10,
    radius: 15,
    maxSpeed: 1,
  });
  for (const side of [-1, 1])
    for (let i = 0; i < PER_SIDE; i++) {
      const x = side * (SPACING + (i % COLUMNS) * SPACING);
      crowd.add(x, Math.floor(i / COLUMNS) * SPACING).preferredX = -side;
    }
  return crowd;
}

export default {
  async run(): Promise<BenchRow[]> {
    const rounds = Array.from({ length: ROUNDS }, () => {
      const crowd = meet();
      return average(() => crowd.step(), STEPS);
    });
    const crowd = meet();
    return [
      { label: `a step of ${2 * PER_SIDE} soldiers`, ours: median(rounds), limit: 1 },
      {
        label: 'thrown away by each step',
        ours: await garbage(() => crowd.step()),
        unit: 'bytes',
        limit: 100,
      },
    ];
  },
};
