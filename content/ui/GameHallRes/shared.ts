// Parts that several windows of GameHallRes use.
import {
  type Box,
  component,
  FILL,
  mask,
  type Part,
  type Piece,
  pages,
  picture,
  stack,
  type TextOptions,
  text,
} from '../form';

/** A rank, or the medal for it. */
export const RankBg = component(
  'cpkv25',
  { RankIndex: pages(5), ShowIcon: pages('rank', 'medal'), IconIndex: pages(6), title: text },
  (m) =>
    stack(
      { w: 112, h: 64 },
      ...[1, 2, 3].map((place) =>
        picture(`CommonRes/medal${place}`)({ w: 60, h: 60, show: [m.ShowIcon('medal'), m.IconIndex(place)] }),
      ),
      m.title({ style: 'heading', at: 'center', ...FILL, show: m.ShowIcon('rank') }),
    ),
);

/** How many games at a time: what is chosen, and the choices of its menu. */
const count = (back: Part, info: Piece<TextOptions>): Box =>
  stack({ w: 220, h: 56 }, back, info({ style: 'light', at: 'center', ...FILL, left: 10, right: 10 }));

export const GameTimeSelectInfo = component('oh8532', { bgMask: mask, txtInfo: text }, (m) =>
  count(m.bgMask({ fillAlpha: 0.9, radius: 8 }), m.txtInfo),
);

export const GameTimeSelectCell = component(
  'oh8533',
  { IsSelected: pages('no', 'yes'), bgMask: mask, txtInfo: text },
  (m) =>
    count(
      stack(
        FILL,
        m.bgMask({ radius: 8 }),
        picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
      ),
      m.txtInfo,
    ),
);
