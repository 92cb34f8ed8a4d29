// Parts of FightPVERes that no window names.
import { type Box, component, loader, movie, pages, picture, stack, text } from '../form';

const PLATE = { w: 96, h: 34 } as const;
/** The flags of two leaders who fight each other hang on both sides of them, the enemy's higher. */
const OWN = { left: 0, top: 30 } as const;
const ENEMY = { left: 102, top: 0 } as const;

/** Over a squad: its kind and its health. Own squads have pages 1 to 3, the enemy's 4 to 6. */
export const ArmyFlag = component(
  'w99c5c',
  {
    ArmyType: pages(7),
    hBg: loader,
    hBar: picture('CommonRes/barGreen'),
    bloodValue: text,
    vBar: picture('CommonRes/barRed'),
    movLight: movie,
  },
  ({ ArmyType, hBg, hBar, bloodValue, vBar, movLight }) => {
    const bar = ({ left, top }: { left: number; top: number }) => ({
      left: left + 35,
      top: top + 21,
      w: 54,
      h: 6,
    });
    const own = hBar({ ...bar(OWN), show: ArmyType(1, 2, 3) });
    const enemy = vBar({ ...bar(ENEMY), show: ArmyType(4, 5, 6) });
    const sign = (kind: number, { left, top }: { left: number; top: number }, page: number): Box =>
      picture(`CommonRes/army${kind}`)({ left: left + 6, top: top + 6, w: 22, h: 22, show: ArmyType(page) });
    const blink = [own, enemy].flatMap((box) => [
      { box, property: 'alpha', from: 1, to: 0.3, at: 0, lasts: 250 } as const,
      { box, property: 'alpha', from: 0.3, to: 1, at: 250, lasts: 250 } as const,
    ]);
    const number = ({ left, top }: { left: number; top: number }): [number, number] => [left + 33, top + 1];
    const enemyNumber = number(ENEMY);
    return stack(
      { w: 198, h: 64 },
      picture('FightPVERes/own')({ ...PLATE, ...OWN, show: ArmyType(1, 2, 3) }),
      picture('FightPVERes/enemy')({ ...PLATE, ...ENEMY, show: ArmyType(4, 5, 6) }),
      hBg({ ...bar(OWN) }),
      own,
      enemy,
      bloodValue({
        left: OWN.left + 33,
        top: OWN.top + 1,
        w: 60,
        h: 20,
        size: 20,
        at: 'center',
        style: 'light',
        by: ArmyType.changes({ xy: { 4: enemyNumber, 5: enemyNumber, 6: enemyNumber } }),
      }),
      ...[0, 1, 2].flatMap((kind) => [sign(kind, OWN, kind + 1), sign(kind, ENEMY, kind + 4)]),
      movLight(...blink),
    );
  },
);
