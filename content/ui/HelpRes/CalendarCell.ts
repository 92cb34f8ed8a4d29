// CalendarCell and the parts that only it uses.
import { button, component, pages, text } from '../form';

export const CalendarNumCell = button('pftjx9', {
  chooseState: pages(2),
  isData: pages(2),
  desStr: text,
  desStr_2: text,
});

export const CalendarCell = component('p336lj', {
  chooseState: pages(2),
  numState: pages(2),
  desStr_0: text,
  numCell_0: CalendarNumCell,
  numCell_1: CalendarNumCell,
  numCell_2: CalendarNumCell,
  numCell_3: CalendarNumCell,
  numCell_4: CalendarNumCell,
  numCell_5: CalendarNumCell,
});
