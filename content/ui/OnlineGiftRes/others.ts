// Parts of OnlineGiftRes that no window names.
import { ComItemIcon } from '../CommonRes';
import { component, movie, pages, text } from '../form';

export const ServerDayGiftCell = component('lou9b', {
  Statue: pages(3),
  Quality: pages(7),
  itemIcon: ComItemIcon,
  txtDay: text,
  t0: movie,
});
