// Rewards that can be won here, or claimed.
import { component, dialog, FILL, list, picture, stack } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComAwardIcon } from './itemIcons';

/** Icons with room for their names, four beside each other, in a hollow of the panel. */
export const awardShelf = (icons: ReturnType<typeof list>) =>
  stack(
    { grow: true, h: 340 },
    picture('CommonRes/dark')(FILL),
    icons({
      ...FILL,
      left: 16,
      right: 12,
      top: 16,
      bottom: 8,
      layout: 'grid',
      columns: 4,
      gap: 36,
      rowGap: 8,
      rowsAt: 'center',
      selection: 'none',
    }),
  );

export const ComCheckAwardWnd = component(
  'l2levx',
  {
    btn: ButtonBig,
    comWindow: CommonWindow,
    list: list(ComAwardIcon),
  },

  (m) =>
    dialog({ h: 640, frame: m.comWindow }, awardShelf(m.list), m.btn({ align: 'center', purpose: 'yes' })),
);
