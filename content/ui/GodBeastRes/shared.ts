// Parts that several windows of GodBeastRes use.
import {
  type Box,
  bar,
  button,
  column,
  component,
  FILL,
  loader,
  own,
  type PagesPiece,
  type Part,
  type Place,
  pages,
  picture,
  stack,
  text,
} from '../form';

export const ExpProgressBar = bar('hwuu13', { ColorModel: pages(2), titleStr: text }, ({ titleStr }) =>
  stack(
    { w: 420, h: 36 },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture('CommonRes/barGold'))({ left: 4, right: 4, top: 4, bottom: 4 }),
    titleStr({ style: 'light', size: 22, at: 'center', ...FILL }),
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

/** The skill that the player uses himself, and how long it lasts or rests; a tap tells what it does. */
export const GodBeastSkillIcon = button(
  'kd9qt',
  {
    Model: pages('locked', 'open'),
    Statue: pages('ready', 'running', 'resting'),
    bgLoader: loader,
    iconLoader: loader,
    txtName: text,
    txtUnlockLev: text,
    desStr: text,
    txtTime: text,
  },
  (m) => {
    const isBusy = m.Statue('running', 'resting');
    return stack(
      { w: 140, h: 168 },
      stack(
        { w: 116, h: 116, top: 0 },
        picture('CommonRes/quality5')(FILL),
        m.bgLoader(FILL),
        m.iconLoader({ w: 96, h: 96, by: m.Model.changes({ alpha: { 0: 0.5 } }) }),
        picture('CommonRes/lock')({ top: 20, show: m.Model('locked') }),
        m.txtUnlockLev({
          style: 'light',
          size: 22,
          at: 'center',
          left: 4,
          right: 4,
          bottom: 8,
          show: m.Model('locked'),
        }),
        picture('CommonRes/dark')({ left: 4, right: 4, bottom: 4, h: 56, show: isBusy }),
        column(
          { left: 6, right: 6, bottom: 4, h: 56, justify: 'center', show: isBusy },
          m.desStr({ style: 'light', size: 22, at: 'center' }),
          m.txtTime({ style: 'light', size: 22, at: 'center' }),
        ),
      ),
      m.txtName({
        style: 'small',
        at: 'center',
        left: 0,
        right: 0,
        bottom: 0,
        h: 48,
        lines: 2,
        middle: true,
      }),
    );
  },
);

/** The beast in its light, with a plate below it that says who it is. */
export const onStage = (where: Place, [light, beast, glow]: [Part, Part, Part], ...plate: Part[]): Box =>
  stack(
    { left: 0, right: 0, ...where },
    light,
    beast,
    glow,
    stack({ w: 500, h: 92, bottom: 0 }, picture('CommonRes/dark')(FILL), ...plate),
  );

/** Where light and beast stand on it, from its middle. */
export const MIDDLE = { w: 2, h: 2, top: 290 } as const;
export const NAME = { style: 'number', size: 30, at: 'center', left: 78, right: 78, top: 8 } as const;
export const POWER = { style: 'light', at: 'center', left: 78, right: 78, bottom: 10 } as const;

/** Some help the city, others go to war. */
export const kindSign = (kind: PagesPiece): Box =>
  picture('CommonRes/type1')({
    w: 56,
    h: 56,
    left: 16,
    show: kind(1, 2),
    by: kind.changes({ icon: { 1: 'CommonRes/type2', 2: 'CommonRes/type1' } }),
  });
