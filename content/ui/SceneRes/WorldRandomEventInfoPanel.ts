// Something stirs on the world map: what it is shows who goes there.
import { ButtonBig } from '../CommonRes';
import { component, FILL, mask, pages, place, stack, text } from '../form';
import { besideObject, worldCard } from './worldCards';

export const WorldRandomEventInfoCell = component(
  'zeeao8',
  { DisplayArrow: pages(4), comSpace: place, txtDesc: text, txtPos: text, btnGo: ButtonBig },
  (m) =>
    worldCard(
      264,
      stack({ w: 2, h: 2 }, m.comSpace({ w: 2, h: 2 })),
      m.txtPos({ style: 'heading', size: 24, h: 34 }),
      m.txtDesc({ style: 'body', size: 22, lines: 3, h: 88 }),
      m.btnGo({ w: 220, h: 72, align: 'center' }),
    ),
);

export const WorldRandomEventInfoPanel = component(
  'r0g2ff',
  { bgMask: mask, comInfo: WorldRandomEventInfoCell },
  ({ bgMask, comInfo }) => besideObject(bgMask({ ...FILL, fillAlpha: 0 }), comInfo),
);
