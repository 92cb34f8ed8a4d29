// Parts of FightPVERes that no window names.
import { component, drawing, loader, movie, pages, text } from '../form';

export const ArmyFlag = component('w99c5c', {
  ArmyType: pages(2),
  hBg: loader,
  hBar: drawing,
  bloodValue: text,
  vBar: drawing,
  movLight: movie,
});
