// Parts of WorldMapRes that no window names.
import { ButtonSmall } from '../CommonRes';
import { component, pages } from '../form';
import { BtnCityName, BtnPos } from './shared';

export const ComPos = component('ei141a', {
  CityModel: pages(2),
  btnPos: BtnPos,
  btnCityName: BtnCityName,
  btnUserName: ButtonSmall,
});

export const ComTown = component('j7fa1r', { Type: pages(4) });
