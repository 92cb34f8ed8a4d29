// Parts of HudRes that no window names.
import { ComRedDot } from '../CommonRes';
import { button, component, pages } from '../form';

export const BtnDuplicate = button('ahmmel', { ShowRedDot: pages(2) });

export const CSMiniMapFlag = component('sqak1rn', { Type: pages(4) });

export const getMoneyBtn = button('yb4710', { redDot: ComRedDot });
