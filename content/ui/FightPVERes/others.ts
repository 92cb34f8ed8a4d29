// Parts of FightPVERes that no window names.
import { component, loader, movie, pages, picture, stack, text } from '../form';

/** Over a squad: its kind, its health, and how many are left. Own squads have pages 1 to 3, the enemy's 4 to 6. */
export const ArmyFlag = component(
  'w99c5c',
  {
    ArmyType: pages(7),
    hBg: loader,
    hBar: loader,
    bloodValue: text,
    vBar: picture('CommonRes/barGreen'),
    movLight: movie,
  },
  ({ ArmyType, hBg, hBar, bloodValue, vBar, movLight }) => {
    const bar = hBar({
      left: 31,
      top: 17,
      w: 58,
      h: 8,
      fill: 'scale',
      url: 'CommonRes/barGreen',
      by: ArmyType.changes({ icon: { 4: 'CommonRes/barRed', 5: 'CommonRes/barRed', 6: 'CommonRes/barRed' } }),
    });
    const kinds = [0, 1, 2].map((kind) =>
      picture(`CommonRes/army${kind}`)({ left: 2, top: 2, w: 24, h: 24, show: ArmyType(kind + 1, kind + 4) }),
    );
    return stack(
      { w: 94, h: 28 },
      picture('CommonRes/shade')({ left: 0, right: 0, top: 0, bottom: 0 }),
      hBg({ left: 31, top: 17, w: 58, h: 8 }),
      vBar({ left: 31, top: 17, w: 0, h: 0 }),
      bar,
      bloodValue({ left: 28, top: -2, w: 64, h: 20, size: 16, at: 'center', style: 'light' }),
      ...kinds,
      movLight(
        { box: bar, property: 'alpha', from: 1, to: 0.3, at: 0, lasts: 250 },
        { box: bar, property: 'alpha', from: 0.3, to: 1, at: 250, lasts: 250 },
      ),
    );
  },
);
