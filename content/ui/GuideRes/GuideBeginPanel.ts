// The first thing that a new ruler sees of his kingdom: a picture, and an invitation to tap.
import { component, FILL, loader, mask, movie, SCREEN, stack, text } from '../form';

/**
 * Covers the screen with an opaque mask, a picture and two fixed texts, and has one movie bring
 * them in one after another. Picture and texts are untouchable, which leaves the tap to what lies
 * beneath them.
 */
export const GuideBeginPanel = component(
  'jajat',
  { sprMask: mask, imgLoader: loader, movStart: movie },
  ({ sprMask, imgLoader, movStart }) => {
    const scene = imgLoader({ ...FILL, fill: 'cover', untouchable: true });
    const welcome = text({
      style: 'title',
      size: 46,
      lines: 2,
      middle: true,
      at: 'center',
      left: 60,
      right: 60,
      top: 250,
      h: 130,
      text: '@guide.welcome',
      untouchable: true,
    });
    const invitation = text({
      style: 'light',
      size: 30,
      at: 'center',
      left: 60,
      right: 60,
      bottom: 150,
      text: '@guide.tap',
      untouchable: true,
    });
    const appears = { property: 'alpha', from: 0, to: 1 } as const;
    // The fades overlap: the picture runs from 0 to 700, the welcome from 500 to 1200, the
    // invitation from 1100 to 1600.
    return stack(
      SCREEN,
      sprMask({ fillAlpha: 1 }),
      scene,
      welcome,
      invitation,
      movStart(
        { ...appears, box: scene, at: 0, lasts: 700 },
        { ...appears, box: welcome, at: 500, lasts: 700 },
        { ...appears, box: invitation, at: 1100, lasts: 500 },
      ),
    );
  },
);
