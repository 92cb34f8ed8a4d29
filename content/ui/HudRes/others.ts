// Parts of HudRes that no window names.
import { ComRedDot } from '../CommonRes';
import { button, component, pages, picture, stack } from '../form';

export const BtnDuplicate = button('ahmmel', { ShowRedDot: pages(2) });

/** A city on the chart of a war: its middle is its place. */
export const CSMiniMapFlag = component(
  'sqak1rn',
  { Type: pages('nobody', 'own', 'other', 'ally') },
  ({ Type }) =>
    stack(
      { w: 1, h: 1 },
      picture('HudRes/chartOther')({ left: -4, top: -4, w: 9, h: 9, show: Type('other') }),
      picture('HudRes/chartAlly')({ left: -4, top: -4, w: 9, h: 9, show: Type('ally') }),
      picture('HudRes/chartOwn')({ left: -9, top: -9, w: 19, h: 19, show: Type('own') }),
    ),
);

export const getMoneyBtn = button('yb4710', { redDot: ComRedDot });
