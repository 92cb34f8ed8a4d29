// PlotTaskOpenWnd and the parts that only it uses.
import { component, list, loader, mask, movie, pages, place, text } from '../form';

export const AttribLine = component('uaaeb7', { txtAttr: text, txtValue: text });

export const PlotTaskOpenWnd = component('uenj5r', {
  ShowAttrib: pages(2),
  sprMask: mask,
  loadBg: loader,
  comSpace: place,
  attrList: list(AttribLine),
  playTween: movie,
});
