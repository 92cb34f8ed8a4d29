// Parts that several windows of CollegeRes use.
import { button, loader, pages, place, text } from '../form';

export const CollegeCell = button('yi4e26', {
  IsCityLev: pages(2),
  IsLocked: pages(2),
  ShowRedDot: pages(2),
  IsBuildLocked: pages(2),
  sprBg: loader,
  sprLine: loader,
  iconLoader: loader,
  comSpace: place,
  txtName: text,
  txtLevel: text,
});
