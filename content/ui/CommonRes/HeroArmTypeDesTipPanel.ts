// HeroArmTypeDesTipPanel.
import { component, loader, mask, text } from '../form';

export const HeroArmTypeDesTipPanel = component('jg8voo', { bgDesc: loader, desStr: text, sprMask: mask });
