// Something stirs on the world map: what it is shows who goes there.
import { ButtonBig } from '../CommonRes';
import { column, component, place, row, stack, text } from '../form';
import { cardWindow, pointing, worldCard } from './worldCards';

/**
 * Sets a picture area beside the text, with the button below. comSpace is a mere point at 78, 71,
 * the middle of the 156 by 142 area, so what is put there needs its origin at its centre. Place,
 * gap and description add up to 142.
 */
export const WorldRandomEventInfoCell = component(
  'zeeao8',
  { ...pointing, comSpace: place, txtDesc: text, txtPos: text, btnGo: ButtonBig },
  (m) =>
    worldCard(
      320,
      m,
      row(
        { gap: 12, h: 142 },
        stack({ w: 156, h: 142 }, m.comSpace({ w: 2, h: 2, left: 78, top: 71 })),
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.txtPos({ style: 'heading', size: 24, h: 34 }),
          m.txtDesc({ style: 'small', lines: 4, h: 104 }),
        ),
      ),
      m.btnGo({ w: 220, h: 72, align: 'center' }),
    ),
);

export const WorldRandomEventInfoPanel = cardWindow('r0g2ff', WorldRandomEventInfoCell);
