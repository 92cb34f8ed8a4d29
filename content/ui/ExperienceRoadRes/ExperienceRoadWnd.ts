// ExperienceRoadWnd and the parts that only it uses.
import { CommonWindow, ComRedDot, RuleButton } from '../CommonRes';
import { button, component, loader, pages, text } from '../form';

export const ChapterCell = button('gsnfu', {
  IsCurrent: pages(2),
  ItemModel: pages(2),
  IsComplete: pages(2),
  ShowRedDot: pages(2),
  imgCity: loader,
  imgIcon: loader,
  redDot: ComRedDot,
  txtPlotName: text,
  txtNum: text,
});

export const ExperienceRoadWnd = component('lc5h0', {
  PlotIndex: pages(2),
  comWindow: CommonWindow,
  imgTitle: loader,
  txtInfo: text,
  btnRule: RuleButton,
  line_1: loader,
  line_2: loader,
  line_3: loader,
  line_4: loader,
  line_5: loader,
  line_6: loader,
  chapter_1: ChapterCell,
  chapter_2: ChapterCell,
  chapter_3: ChapterCell,
  chapter_4: ChapterCell,
  chapter_5: ChapterCell,
  chapter_6: ChapterCell,
  chapter_7: ChapterCell,
});
