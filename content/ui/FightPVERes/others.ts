// Parts of FightPVERes that no window names.
import { component, loader, movie, pages, picture, text } from '../form';

export const ArmyFlag = component('w99c5c', {
  ArmyType: pages(2),
  hBg: loader,
  hBar: picture('CommonRes/barGreen'),
  bloodValue: text,
  vBar: picture('CommonRes/barGreen'),
  movLight: movie,
});
