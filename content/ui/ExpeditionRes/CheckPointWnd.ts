// The road of a chapter in a window of its own.
import { TRAIL } from '../../journey/roads';
import { ButtonSmall, CloseButton } from '../CommonRes';
import { component, FILL, mask, picture, SCREEN, stack, text } from '../form';
import { CheckPointCell } from './shared';

/**
 * A panel 920 high frames the same road cell that the main window of the expedition shows without
 * a frame. The road starts 84 down and takes its height from TRAIL, which leaves 836 to the lower
 * edge. The chapter name and the button are pinned to the bottom and drawn after the road.
 */
export const CheckPointWnd = component(
  'u158a',
  {
    sprMask: mask,
    checkPointCell: CheckPointCell,
    closeBtn: CloseButton,
    title: text,
    goChapterBtn: ButtonSmall,
    chapterNameStr: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.sprMask,
      stack(
        { left: 0, right: 0, h: 920 },
        picture('CommonRes/panel')(FILL),
        m.checkPointCell({ left: 0, right: 0, top: 84, h: TRAIL.h }),
        picture('CommonRes/title')({ w: 440, h: 72, top: -20 }),
        m.title({ style: 'title', at: 'center', w: 300, top: -6 }),
        m.closeBtn({ right: 6, top: 6 }),
        m.chapterNameStr({ style: 'heading', left: 40, bottom: 28, w: 420 }),
        m.goChapterBtn({ right: 40, bottom: 18 }),
      ),
    ),
);
