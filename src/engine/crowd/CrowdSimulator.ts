// Moves a crowd so that nobody walks through anybody: every agent takes the velocity nearest to its wish that avoids its
// neighbours, who do the same.
import { CrowdAgent } from './CrowdAgent';
import { giveWay } from './giveWay';
import { Rules } from './Rules';

export interface CrowdSettings {
  /** Units of time that one step takes. */
  timeStep: number;
  /** How far ahead in time agents avoid each other. */
  timeHorizon: number;
  /** Others further away aren't seen. */
  neighbourDistance: number;
  /** What new agents get; nobody can have more neighbours. */
  maxNeighbours: number;
  radius: number;
  maxSpeed: number;
}

export class CrowdSimulator {
  /** In the order added. */
  readonly agents: CrowdAgent[] = [];
  /** From left to right, so that neighbours stand close together in the list. */
  private readonly byX: CrowdAgent[] = [];
  private readonly near: CrowdAgent[] = [];
  private readonly distances: Float64Array;
  private readonly rules: Rules;
  private readonly spare: Rules;

  constructor(private readonly settings: CrowdSettings) {
    const { maxNeighbours } = settings;
    this.distances = new Float64Array(maxNeighbours);
    this.rules = new Rules(maxNeighbours);
    this.spare = new Rules(maxNeighbours);
  }

  add(x: number, y: number): CrowdAgent {
    const { maxNeighbours, radius, maxSpeed } = this.settings;
    const agent = Object.assign(new CrowdAgent(), { x, y, maxNeighbours, radius, maxSpeed });
    this.agents.push(agent);
    this.byX.push(agent);
    return agent;
  }

  remove(agent: CrowdAgent): void {
    for (const list of [this.agents, this.byX]) {
      const index = list.indexOf(agent);
      if (index >= 0) list.splice(index, 1);
    }
  }

  /** Always the same stretch of time, whatever has passed. */
  step(): void {
    const { agents, settings } = this;
    this.sort();
    for (let i = 0; i < this.byX.length; i++) this.choose(i);
    for (let i = 0; i < agents.length; i++) {
      const agent = agents[i]!;
      agent.velocityX = agent.nextX;
      agent.velocityY = agent.nextY;
      agent.x += agent.velocityX * settings.timeStep;
      agent.y += agent.velocityY * settings.timeStep;
    }
  }

  /** Hardly anybody overtakes anybody between two steps, so one pass nearly does. */
  private sort(): void {
    const list = this.byX;
    for (let i = 1; i < list.length; i++) {
      const agent = list[i]!;
      let place = i;
      for (; place > 0 && list[place - 1]!.x > agent.x; place--) list[place] = list[place - 1]!;
      list[place] = agent;
    }
  }

  private choose(index: number): void {
    const { rules, near, settings } = this;
    const agent = this.byX[index]!;
    rules.count = 0;
    const count = this.findNeighbours(index);
    for (let i = 0; i < count; i++) giveWay(agent, near[i]!, settings.timeHorizon, settings.timeStep, rules);

    const { preferredX: x, preferredY: y } = agent;
    rules.wishX = x;
    rules.wishY = y;
    // Whoever is told to go faster than agents do, as in a battle at double speed, may.
    rules.speed = Math.max(agent.maxSpeed, Math.sqrt(x * x + y * y));
    const broken = rules.findNearest();
    if (broken < rules.count) rules.breakLeast(broken, this.spare);
    agent.nextX = rules.bestX;
    agent.nextY = rules.bestY;
  }

  /** Fills `near` with the nearest agents, the nearest first; gives their number. */
  private findNeighbours(index: number): number {
    const list = this.byX;
    const { x } = list[index]!;
    const { neighbourDistance: range } = this.settings;
    let count = 0;
    for (let i = index - 1; i >= 0 && x - list[i]!.x < range; i--)
      count = this.consider(list[i]!, list[index]!, count);
    for (let i = index + 1; i < list.length && list[i]!.x - x < range; i++)
      count = this.consider(list[i]!, list[index]!, count);
    return count;
  }

  private consider(other: CrowdAgent, agent: CrowdAgent, count: number): number {
    const { near, distances, settings } = this;
    const most = Math.min(agent.maxNeighbours, settings.maxNeighbours);
    const distance = (other.x - agent.x) ** 2 + (other.y - agent.y) ** 2;
    if (distance >= settings.neighbourDistance ** 2) return count;
    let place = count;
    while (place > 0 && distances[place - 1]! > distance) place--;
    if (place >= most) return count;
    const grown = Math.min(count + 1, most);
    for (let i = grown - 1; i > place; i--) {
      near[i] = near[i - 1]!;
      distances[i] = distances[i - 1]!;
    }
    near[place] = other;
    distances[place] = distance;
    return grown;
  }
}
