// Parts of WelfareRes that no window names.
import { ButtonBig } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import { RechCell, WeekDesCell } from './shared';

export const MakeWeekBgCell_2 = component('lupb1y', { isGrayed: pages(2) });

export const MakeWeekBgCell_3 = component('q28122', { isGrayed: pages(2) });

export const MakeWeekBgCell = component('lupb1x', { isGrayed: pages(2) });

export const SpecialMallCell = component('gn22f', {
  funType: pages(2),
  taskList: list(RechCell),
  bannerIcon: loader,
  timeDes: text,
  buyBtn: ButtonBig,
});

export const WeekCardCell = component('r7mu2', { list: list(WeekDesCell) });
