// What a building of the alliance takes from its vault, while the player looks for its place on the map above.
import { ButtonBig, ComCostIcon } from '../CommonRes';
import { column, component, FILL, loader, picture, row, SCREEN, stack, text } from '../form';

/**
 * Shared by the four amounts so that they stay equally wide. The const assertion keeps 'number' a
 * literal type instead of letting it widen to string.
 */
const COST = { style: 'number', size: 22, w: 92, h: 34 } as const;

/**
 * Only the lowest 330 units of the screen carry a panel, and no mask is laid over the rest.
 * flatMap turns each pair into an icon and its amount, side by side in one row: 100 for the label,
 * 4 × (36 + 92) for the pairs and 8 gaps of 6 make 660 units. The const assertion on the pairs
 * keeps icon and amount as separate types; without it both would be a union of the two.
 */
export const WorldBuildCostPanel = component(
  'unqrl4',
  {
    txtName: text,
    txtTip: text,
    txtInfo_1: text,
    imgIcon: loader,
    resIcon1: ComCostIcon,
    resIcon2: ComCostIcon,
    resIcon3: ComCostIcon,
    resIcon4: ComCostIcon,
    txtRes1: text,
    txtRes2: text,
    txtRes3: text,
    txtRes4: text,
    btnOK: ButtonBig,
    btnCancel: ButtonBig,
  },
  (m) =>
    stack(
      SCREEN,
      stack(
        { left: 0, right: 0, bottom: 0, h: 330 },
        picture('CommonRes/panel')(FILL),
        column(
          { left: 36, right: 36, top: 30, bottom: 30, gap: 10 },
          row(
            { gap: 20, h: 112 },
            stack(
              { w: 150, h: 112 },
              picture('CommonRes/well')(FILL),
              m.imgIcon({ ...FILL, left: 4, right: 4 }),
            ),
            column(
              { grow: true, gap: 4, justify: 'center' },
              m.txtName({ style: 'heading' }),
              m.txtTip({ style: 'small', lines: 2 }),
            ),
          ),
          row(
            { gap: 6, h: 44 },
            m.txtInfo_1({ style: 'body', w: 100 }),
            ...(
              [
                [m.resIcon1, m.txtRes1],
                [m.resIcon2, m.txtRes2],
                [m.resIcon3, m.txtRes3],
                [m.resIcon4, m.txtRes4],
              ] as const
            ).flatMap(([icon, amount]) => [icon({ w: 36, h: 36 }), amount(COST)]),
          ),
          row({ gap: 24, justify: 'center', h: 80 }, m.btnCancel(), m.btnOK()),
        ),
      ),
    ),
);
