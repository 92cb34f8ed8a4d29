// PromotePowerWnd.
import { component, place, text } from '../form';

export const PromotePowerWnd = component('qoo1ac', { animationGroup: place, powerStr: text });
