// Parts of UnionRes that no window names.
import { area, button, component, pages, place } from '../form';

export const UnionBaseBtn = button('teggi', { btnType: pages(4) });

export const ComHot = component('pnykj6', { Type: pages(4) });

export const BtnArrow = button('txz6lc', { Arrow: pages(4) });

export const HuntingMonster = component('pnykj5', {
  MonsterType: pages(2),
  comMovie: place,
  comBody: area,
  comHead: area,
});
