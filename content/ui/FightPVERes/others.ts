// Parts of FightPVERes that no window names.
import { component, FILL, loader, movie, pages, picture, stack, text } from '../form';

/** Over a squad: its kind, its health, and how many are left. Own squads have pages 1 to 3, the enemy's 4 to 6. */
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
    const place = { left: 29, top: 16, w: 60, h: 9 };
    const own = hBar({ ...place, show: ArmyType(1, 2, 3) });
    const enemy = vBar({ ...place, show: ArmyType(4, 5, 6) });
    const kinds = [0, 1, 2].map((kind) =>
      picture(`CommonRes/army${kind}`)({ left: 3, top: 2, w: 24, h: 24, show: ArmyType(kind + 1, kind + 4) }),
    );
    const blink = [own, enemy].flatMap((box) => [
      { box, property: 'alpha', from: 1, to: 0.3, at: 0, lasts: 250 } as const,
      { box, property: 'alpha', from: 0.3, to: 1, at: 250, lasts: 250 } as const,
    ]);
    return stack(
      { w: 94, h: 28 },
      picture('CommonRes/shade')(FILL),
      hBg(place),
      own,
      enemy,
      bloodValue({ left: 28, top: -3, w: 62, h: 20, size: 20, at: 'center', style: 'light' }),
      ...kinds,
      movLight(...blink),
    );
  },
);
