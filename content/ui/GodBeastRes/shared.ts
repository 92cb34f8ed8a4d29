// Parts that several windows of GodBeastRes use.
import { bar, button, component, FILL, loader, own, pages, picture, stack, text } from '../form';

export const ExpProgressBar = bar('hwuu13', { ColorModel: pages(2), titleStr: text }, ({ titleStr }) =>
  stack(
    { w: 420, h: 36 },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture('CommonRes/barGold'))({ left: 4, right: 4, top: 4, bottom: 4 }),
    titleStr({ style: 'light', size: 20, at: 'center', ...FILL }),
  ),
);

/** What the beast adds. */
export const AttribLine = component(
  'kvwpms',
  { Model: pages(3), IsUnlocked: pages('no', 'yes'), txtDesc: text },
  ({ IsUnlocked, txtDesc }) =>
    stack(
      { w: 480, h: 44 },
      txtDesc({ ...FILL, left: 14, right: 14, by: IsUnlocked.changes({ alpha: { 0: 0.55 } }) }),
    ),
);

/** The skill that the player uses himself; a tap tells what it does. */
export const GodBeastSkillIcon = button(
  'kd9qt',
  { Model: pages('locked', 'open'), iconLoader: loader, txtName: text },
  (m) =>
    stack(
      { w: 130, h: 150 },
      picture('CommonRes/quality5')({ w: 104, h: 104, top: 0 }),
      m.iconLoader({ w: 84, h: 84, top: 10, by: m.Model.changes({ alpha: { 0: 0.5 } }) }),
      picture('CommonRes/lock')({ top: 30, show: m.Model('locked') }),
      m.txtName({
        style: 'small',
        at: 'center',
        left: 0,
        right: 0,
        bottom: 0,
        h: 42,
        lines: 2,
        middle: true,
      }),
    ),
);
