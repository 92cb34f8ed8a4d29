// GuideBeginPanel.
import { component, loader, mask, movie } from '../form';

export const GuideBeginPanel = component('jajat', { sprMask: mask, imgLoader: loader, movStart: movie });
