// Tells everybody of a streak that is a legend.
import { component, loader, mask, movie, SCREEN, stack, text } from '../form';

/**
 * Shows a notice that unfolds, stays a while and fades out. The inner component lays a title over
 * its background with the text below; the panel places it and gives it a movie.
 */
export const ScuffleFulNoticeObject = component(
  'mc701z',
  { imgBGLoader: loader, imgTitleBGLoader: loader, imgTitleLoader: loader, txtDesc: text },
  ({ imgBGLoader, imgTitleBGLoader, imgTitleLoader, txtDesc }) =>
    stack(
      { w: 750, h: 420 },
      imgBGLoader({ w: 750, h: 300, top: 80 }),
      imgTitleBGLoader({ w: 260, h: 260, top: 0 }),
      imgTitleLoader({ w: 300, h: 204, top: 26 }),
      txtDesc({ style: 'title', size: 32, at: 'center', left: 50, right: 50, top: 262, h: 96, lines: 2 }),
    ),
);

export const CSScuffleNoticeFullPanel = component(
  'o1zm1y',
  { sprMask: mask, comInfo: ScuffleFulNoticeObject, movShow: movie },
  ({ sprMask, comInfo, movShow }) => {
    // Kept in a constant because the movie must move the very box that the stack holds. Its
    // background begins 80 down, at 280 on the screen, where the mask begins too.
    const notice = comInfo({ top: 200, untouchable: true });
    // The notice opens from a twentieth of its height in 220, then starts to fade at 2700 and is
    // gone at 3000.
    return stack(
      SCREEN,
      sprMask({ left: 0, right: 0, top: 280, bottom: 754, alpha: 0 }),
      notice,
      movShow(
        { box: notice, property: 'scaleY', at: 0, lasts: 220, from: 0.05, to: 1, ease: 'cubicOut' },
        { box: notice, property: 'alpha', at: 2700, lasts: 300, from: 1, to: 0 },
      ),
    );
  },
);
