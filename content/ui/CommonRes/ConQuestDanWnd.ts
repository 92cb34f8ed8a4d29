// ConQuestDanWnd.
import { component, loader, mask, text } from '../form';

export const ConQuestDanWnd = component('yxz8tp', { desStr: text, jianIcon: loader, sprMask: mask });
