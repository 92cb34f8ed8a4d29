import { expect, test } from 'vitest';
import { type CrowdAgent, CrowdSimulator } from './index';

const RADIUS = 15;
/** In a dense crowd shoulders may brush. */
const APART = 2 * RADIUS * 0.95;
const simulate = (): CrowdSimulator =>
  new CrowdSimulator({
    timeStep: 2,
    timeHorizon: 10,
    neighbourDistance: 40,
    maxNeighbours: 10,
    radius: RADIUS,
    maxSpeed: 1,
  });

/** Steers as battle units do: straight at the goal, at full speed until nearly there. */
function steer(agent: CrowdAgent, goal: { x: number; y: number }, speed = 1): void {
  const x = goal.x - agent.x;
  const y = goal.y - agent.y;
  const length = Math.max(1, Math.hypot(x, y));
  agent.preferredX = (x / length) * speed;
  agent.preferredY = (y / length) * speed;
}

const distance = (a: { x: number; y: number }, b: { x: number; y: number }): number =>
  Math.hypot(a.x - b.x, a.y - b.y);

function closest(agents: readonly CrowdAgent[]): number {
  let least = Infinity;
  for (const a of agents) for (const b of agents) if (a !== b) least = Math.min(least, distance(a, b));
  return least;
}

test('two troops walk through each other without overlap, and everybody arrives', () => {
  const crowd = simulate();
  const goals = new Map<CrowdAgent, { x: number; y: number }>();
  for (const side of [-1, 1])
    for (let i = 0; i < 20; i++) {
      const x = side * (150 + (i % 4) * 60);
      const y = Math.floor(i / 4) * 60;
      goals.set(crowd.add(x, y), { x: -x, y });
    }
  let least = Infinity;
  for (let step = 0; step < 600; step++) {
    for (const [agent, goal] of goals) steer(agent, goal);
    crowd.step();
    least = Math.min(least, closest(crowd.agents));
  }
  expect(least).toBeGreaterThan(APART);
  for (const [agent, goal] of goals) expect(distance(agent, goal)).toBeLessThan(5);
});

test.each([0, 3, -7])(
  'a standing agent stays, and who comes straight at it (%i px beside) goes around',
  (beside) => {
    const crowd = simulate();
    const standing = crowd.add(0, 0);
    standing.maxNeighbours = 0;
    const walking = crowd.add(-200, beside);
    let least = Infinity;
    for (let step = 0; step < 300; step++) {
      steer(walking, { x: 200, y: beside });
      crowd.step();
      least = Math.min(least, distance(walking, standing));
    }
    expect([standing.x, standing.y]).toEqual([0, 0]);
    expect(least).toBeGreaterThan(APART);
    expect(distance(walking, { x: 200, y: beside })).toBeLessThan(5);
  },
);

test.each([
  [0.5, 1],
  [1, 2],
  [2, 4],
  [10, 20],
])('an agent that wants to go at speed %d moves %d px a step', (speed, pixels) => {
  const crowd = simulate();
  const agent = crowd.add(5, 0);
  agent.preferredX = speed;
  crowd.step();
  crowd.step();
  expect(agent.x).toBeCloseTo(5 + 2 * pixels);
});

test('agents put at the same place come apart, also in a crowd', () => {
  const crowd = simulate();
  for (let i = 0; i < 12; i++) crowd.add(100, 100);
  for (let step = 0; step < 300; step++) crowd.step();
  expect(closest(crowd.agents)).toBeGreaterThan(APART);
});

test('who is removed is in nobody’s way, and who is put elsewhere goes on from there', () => {
  const crowd = simulate();
  const wall = crowd.add(40, 0);
  wall.maxNeighbours = 0;
  const agent = crowd.add(0, 0);
  agent.preferredX = 1;
  crowd.remove(wall);
  crowd.remove(wall);
  expect(crowd.agents).toEqual([agent]);
  for (let step = 0; step < 20; step++) crowd.step();
  expect([agent.x, agent.y]).toEqual([40, 0]);
  agent.x = -500;
  crowd.step();
  expect(agent.x).toBe(-498);
});
