// Parts of WorldMapRes that no window names.
import { component, pages, picture, stack } from '../form';
import { BtnCityName, BtnPos } from './shared';

const W = 230;
const H = 200;

/** Room for "Guarded by" and a name. */
const HOLDER = 340;

/** A place that matters, in the middle: a sign alone, or a city's name and who holds it below. */
export const ComPos = component(
  'ei141a',
  {
    CityModel: pages('sign', 'city', 'claimed'),
    btnPos: BtnPos,
    btnCityName: BtnCityName,
    btnUserName: BtnCityName,
  },
  ({ CityModel, btnPos, btnCityName, btnUserName }) =>
    stack(
      { w: W, h: H },
      btnPos({ show: CityModel('sign') }),
      btnCityName({ w: W, top: H / 2 + 8, show: CityModel('city', 'claimed') }),
      btnUserName({
        w: HOLDER,
        left: (W - HOLDER) / 2,
        top: H / 2 + 44,
        start: { Type: 2 },
        show: CityModel('city', 'claimed'),
      }),
      picture('CommonRes/star')({ w: 30, h: 30, top: H / 2 - 62, show: CityModel('claimed') }),
    ),
);

/** An alliance's land or tower, by its colour. */
export const ComTown = component('j7fa1r', { Type: pages(15) });
