import { expect, test } from 'vitest';
import { Container } from '#engine/index';
import type { Battlefield } from '../field/Battlefield';
import { Side } from '../field/FormationDefine';
import { SquadChoice } from './SquadChoice';

test('a squad of ours takes the enemy who is touched after it, also in a melee', () => {
  const targets: unknown[] = [];
  const squad = (side: Side, x: number, y: number) => ({
    side,
    isAlive: true,
    hero: { x, y },
    setTFView: (target: unknown) => targets.push(target),
  });
  const ours = squad(Side.Down, 0, 0);
  const [near, far] = [squad(Side.Up, 10, -60), squad(Side.Up, 20, -130)];
  const side = (...squads: object[]) => ({ squads: new Map(squads.entries()) });
  const field = { attacker: side(ours), defender: side(near, far) } as unknown as Battlefield;
  const choice = new SquadChoice(field, new Container());

  // Without a squad of ours there is nobody to send, and all three lie under this finger.
  expect([choice.touch(20, -160), choice.touch(150, 0)]).toEqual([false, false]);
  expect([choice.touch(0, -80), targets]).toEqual([true, []]);
  for (const [x, y] of [
    [10, -90],
    [20, -160],
    [0, -30],
  ] as const)
    choice.touch(x, y);
  expect(targets).toEqual([near, far, near]);
  // Touched where no enemy stands, a squad of ours is chosen anew.
  expect([choice.touch(-35, 25), targets.length]).toEqual([true, 3]);
  ours.isAlive = false;
  choice.touch(10, -90);
  expect(targets).toEqual([near, far, near]);
});
