// ActivityCalendarWnd.
import { ComItemIcon, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const ActivityCalendarWnd = component('p336la', {
  acType: pages(2),
  loadBg: loader,
  loadTitle: loader,
  dailyTabBtn: TabButton,
  largeTabBtn: TabButton,
  desStr: text,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  list: list(ComItemIcon),
});
