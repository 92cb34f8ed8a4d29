// Parts of GuideRes that no window names.
import { component, loader, place } from '../form';

export const BgGuildTip = component('h0d61k', { txtBg: loader });

export const GuideSpace = component('zy3d1e', { comView: place });
