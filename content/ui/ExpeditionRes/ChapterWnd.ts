// ChapterWnd and the parts that only it uses.
import { CloseButton, ComRedDot } from '../CommonRes';
import { button, component, loader, mask, pages, text } from '../form';

export const ChapterBtn = button('u158f', { curState: pages(2), ShowRedDot: pages(2), redDot: ComRedDot });

export const ChapterCell = component('u158h', {
  loadBg: loader,
  loadMinBg_0: loader,
  loadMinBg_1: loader,
  loadMinBg_2: loader,
  loadMinBg_3: loader,
  loadMinBg_4: loader,
  loadMinBg_5: loader,
  loadMinBg_6: loader,
  loadMinBg_7: loader,
  loadMinBg_8: loader,
  loadMinBg_9: loader,
  chapterBtn_0: ChapterBtn,
  chapterBtn_1: ChapterBtn,
  chapterBtn_2: ChapterBtn,
  chapterBtn_3: ChapterBtn,
  chapterBtn_4: ChapterBtn,
  chapterBtn_5: ChapterBtn,
  chapterBtn_6: ChapterBtn,
  chapterBtn_7: ChapterBtn,
  chapterBtn_8: ChapterBtn,
  chapterBtn_9: ChapterBtn,
});

export const ChapterWnd = component('dj3f2g', {
  sprMask: mask,
  chatperCell: ChapterCell,
  closeBtn: CloseButton,
  title: text,
});
