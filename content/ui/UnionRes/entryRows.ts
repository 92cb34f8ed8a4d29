// Buildings of the alliance as rows that open them: warehouse, mine and tower.
import { ButtonSmall } from '../CommonRes';
import { area, column, component, FILL, GAP, loader, pages, picture, row, stack, text } from '../form';

/**
 * Makes the row components for three buildings from one function, which takes only the component's
 * id. The rows therefore share their members and layout, and a change here reaches all three. In a
 * row clickLoad lies over the picture, and the button shows only while openState is open; the
 * texts stay in both states.
 */
const entry = (id: string) =>
  component(
    id,
    {
      openState: pages('closed', 'open'),
      loadIcon: loader,
      clickLoad: area,
      desStr_0: text,
      typeNameStr: text,
      openBtn: ButtonSmall,
      desStr_1: text,
      timeStr: text,
      posStr: text,
    },
    (m) =>
      stack(
        { w: 650, h: 150 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 18, right: 18, gap: GAP.near },
          stack({ w: 130, h: 110 }, m.loadIcon(FILL), m.clickLoad),
          column(
            { grow: true, justify: 'center' },
            m.typeNameStr({ style: 'heading' }),
            m.posStr({ style: 'small' }),
            row(
              { gap: GAP.tight },
              m.desStr_0({ style: 'small', grow: true }),
              m.desStr_1({ style: 'small', grow: true }),
            ),
            m.timeStr({ style: 'small' }),
          ),
          m.openBtn({ w: 150, show: m.openState('open') }),
        ),
      ),
  );

/**
 * These calls run while the module loads, so entry, being a const, has to stay above them.
 */
export const UnionCangKuCell = entry('k1ipfn');
export const UnionKuangCell = entry('n8laff');
export const UnionTowerCell = entry('xm7bgv');
