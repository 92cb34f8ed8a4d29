// CSScuffleNoticeSelfPanel and the parts that only it uses.
import { component, loader, mask, movie, text } from '../form';

export const ScuffleSelfNoticeObject = component('u8er1x', {
  imgBgLoader: loader,
  imgTitleLoader: loader,
  txtTip: text,
});

export const CSScuffleNoticeSelfPanel = component('u8er1w', {
  bgMask: mask,
  comInfo: ScuffleSelfNoticeObject,
  movShow: movie,
});
