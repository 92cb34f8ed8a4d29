// Parts that several windows of WorldMapRes use.
import { button, FILL, pages, picture, stack, title } from '../form';

/** The name of a city, of the emperor's, or of who holds it. */
export const BtnCityName = button('90agz', { Type: pages('town', 'capital', 'holder', 'none') }, ({ Type }) =>
  stack(
    { w: 230, h: 36 },
    picture('CommonRes/shade')({ ...FILL, show: Type('town', 'capital') }),
    title({
      style: 'light',
      size: 22,
      at: 'center',
      ...FILL,
      left: 6,
      right: 6,
      by: Type.changes({ color: { 0: 0xffd873, 1: 0xff9a7c, 2: 0xfff3dc } }),
    }),
  ),
);

export const BtnPos = button('90agw', { PosType: pages(8) }, ({ PosType }) =>
  stack({ w: 52, h: 52 }, picture('WorldMapRes/pos0')({ ...FILL, by: PosType.pictures('WorldMapRes/pos') })),
);
