// Parts of WelfareRes that no window names.
import { component, pages } from '../form';

export const MakeWeekBgCell_2 = component('lupb1y', { isGrayed: pages(2) });

export const MakeWeekBgCell_3 = component('q28122', { isGrayed: pages(2) });

export const MakeWeekBgCell = component('lupb1x', { isGrayed: pages(2) });
