// Parts that several windows of RoleInfoRes use.
import { button, loader, pages, text } from '../form';

export const PlayerCollegeIcon = button('rv9u2a', {
  Model: pages(3),
  bgLoader: loader,
  iconLoader: loader,
  txtName: text,
  txtLevel: text,
});
