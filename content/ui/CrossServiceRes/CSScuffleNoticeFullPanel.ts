// CSScuffleNoticeFullPanel and the parts that only it uses.
import { component, loader, mask, movie, text } from '../form';

export const ScuffleFulNoticeObject = component('mc701z', {
  imgBGLoader: loader,
  imgTitleBGLoader: loader,
  imgTitleLoader: loader,
  txtDesc: text,
});

export const CSScuffleNoticeFullPanel = component('o1zm1y', {
  sprMask: mask,
  comInfo: ScuffleFulNoticeObject,
  movShow: movie,
});
