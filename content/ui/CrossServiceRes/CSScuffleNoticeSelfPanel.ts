// Tells the player of his own streak, and then goes by itself.
import { component, loader, mask, movie, SCREEN, stack, text } from '../form';

/**
 * Shows a smaller notice that fades in, stays and fades out again. The inner component holds
 * background, title and text, and the panel drives all of it as one box.
 */
export const ScuffleSelfNoticeObject = component(
  'u8er1x',
  { imgBgLoader: loader, imgTitleLoader: loader, txtTip: text },
  ({ imgBgLoader, imgTitleLoader, txtTip }) =>
    stack(
      { w: 750, h: 270 },
      imgBgLoader({ w: 750, h: 190, top: 70 }),
      imgTitleLoader({ w: 250, h: 170, top: 0 }),
      txtTip({ style: 'title', size: 30, at: 'center', left: 60, right: 60, top: 180, h: 70, lines: 2 }),
    ),
);

export const CSScuffleNoticeSelfPanel = component(
  'u8er1w',
  { bgMask: mask, comInfo: ScuffleSelfNoticeObject, movShow: movie },
  ({ bgMask, comInfo, movShow }) => {
    // The stack and both steps of the movie need this same box. It is fully seen from 200 to 1900
    // and gone at 2200; a longer first step must still end before the second starts.
    const notice = comInfo({ top: 330, untouchable: true });
    return stack(
      SCREEN,
      bgMask({ left: 0, right: 0, top: 330, bottom: 734, alpha: 0 }),
      notice,
      movShow(
        { box: notice, property: 'alpha', at: 0, lasts: 200, from: 0, to: 1 },
        { box: notice, property: 'alpha', at: 1900, lasts: 300, from: 1, to: 0 },
      ),
    );
  },
);
