// Parts that several windows of WorldMapRes use.
import { button, pages } from '../form';

export const BtnCityName = button('90agz', { Type: pages(4) });

export const BtnPos = button('90agw', { PosType: pages(2) });
