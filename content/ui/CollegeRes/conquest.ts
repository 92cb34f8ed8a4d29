// Tiers of conquest, which nothing leads to yet.
import { ButtonBig, CommGreenBar } from '../CommonRes';
import { button, COLOR, component, drawing, FILL, list, loader, pages, stack, text } from '../form';

export const ConquerLineCell = component('ei2xrh', { isLock: pages('open', 'locked') }, ({ isLock }) =>
  stack(
    { w: 60, h: 8 },
    drawing({ ...FILL, fill: COLOR.gold, radius: 4, by: isLock.changes({ alpha: { 1: 0.3 } }) }),
  ),
);

export const ConquerBuffCell = button('lwl97j', { loadIcon: loader, buffName: text, lvStr: text });

export const ConquerBuffGroupCell = component('e6av1v', {
  isFirst: pages(2),
  lineCell_0: ConquerLineCell,
  lineCell_1: ConquerLineCell,
  lineCell_2: ConquerLineCell,
  lineCell_3: ConquerLineCell,
  buffCell_0: ConquerBuffCell,
  buffCell_1: ConquerBuffCell,
  buffCell_2: ConquerBuffCell,
  buffCell_3: ConquerBuffCell,
});

export const ConquerCelll = component('a4ngmr', {
  progress: CommGreenBar,
  loadIcon: loader,
  buffList: list(ConquerBuffGroupCell),
  getBtn: ButtonBig,
  nameStr: text,
  desStr: text,
});
