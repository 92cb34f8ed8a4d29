import { expect, test } from 'vitest';
import { Container } from '#engine/index';
import type { Battlefield } from '../field/Battlefield';
import { Side } from '../field/FormationDefine';
import { SquadChoice } from './SquadChoice';

test('a squad of ours takes the enemy who is touched after it', () => {
  const targets: unknown[] = [];
  const squad = (side: Side, x: number, y: number) => ({
    ...{ side, isAlive: true, hero: { x, y } },
    setTFView: (target: unknown) => targets.push(target),
  });
  const [ours, theirs, behind] = [squad(Side.Down, 0, 0), squad(Side.Up, 300, 0), squad(Side.Up, 300, -60)];
  const side = (...squads: object[]) => ({ squads: new Map(squads.entries()) });
  const field = { attacker: side(ours), defender: side(theirs, behind) } as unknown as Battlefield;
  const choice = new SquadChoice(field, new Container());

  expect([choice.touch(300, -50), targets]).toEqual([true, []]);
  expect([choice.touch(150, 0), choice.touch(0, -100), choice.touch(300, -50)]).toEqual([false, true, true]);
  expect(targets).toEqual([theirs]);
  ours.isAlive = false;
  choice.touch(300, -190);
  expect(targets).toEqual([theirs]);
});
