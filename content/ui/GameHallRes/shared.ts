// Parts that several windows of GameHallRes use.
import { component, FILL, mask, pages, picture, stack, text } from '../form';

/** A rank, or the medal for it. */
export const RankBg = component(
  'cpkv25',
  { RankIndex: pages(5), ShowIcon: pages('rank', 'medal'), IconIndex: pages(6), title: text },
  (m) =>
    stack(
      { w: 84, h: 64 },
      ...[1, 2, 3].map((place) =>
        picture(`CommonRes/medal${place}`)({ w: 60, h: 60, show: [m.ShowIcon('medal'), m.IconIndex(place)] }),
      ),
      m.title({ style: 'heading', at: 'center', ...FILL, middle: true, lines: 2, show: m.ShowIcon('rank') }),
    ),
);

export const GameTimeSelectInfo = component('oh8532', { bgMask: mask, txtInfo: text });

export const GameTimeSelectCell = component('oh8533', { IsSelected: pages(2), bgMask: mask, txtInfo: text });
