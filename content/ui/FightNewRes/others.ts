// Parts of FightNewRes that no window names.
import { type Box, component, FILL, movie, pages, picture, stack } from '../form';

/** Over the leader of a group: its kind, and how many of it are left. Own groups have pages 1 to 3, the enemy's 4 to 6. */
export const ArmyFlag = component(
  'ddu1s',
  {
    ArmyType: pages(7),
    selfBar: picture('CommonRes/barGreen'),
    enemyBar: picture('CommonRes/barRed'),
    movLight: movie,
  },
  ({ ArmyType, selfBar, enemyBar, movLight }) => {
    const bar = { left: 35, top: 5, w: 6, h: 32 };
    const own = selfBar({ ...bar, show: ArmyType(1, 2, 3) });
    const enemy = enemyBar({ ...bar, show: ArmyType(4, 5, 6) });
    const sign = (kind: number): Box =>
      picture(`CommonRes/army${kind}`)({ left: 6, top: 8, w: 24, h: 24, show: ArmyType(kind + 1, kind + 4) });
    const blink = [own, enemy].flatMap((box) => [
      { box, property: 'alpha', from: 1, to: 0.3, at: 0, lasts: 250 } as const,
      { box, property: 'alpha', from: 0.3, to: 1, at: 250, lasts: 250 } as const,
    ]);
    return stack(
      { w: 46, h: 42 },
      picture('CommonRes/dark')(FILL),
      own,
      enemy,
      ...[0, 1, 2].map(sign),
      movLight(...blink),
    );
  },
);
