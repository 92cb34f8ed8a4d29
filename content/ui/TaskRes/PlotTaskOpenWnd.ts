// A new chapter of the story, and what the last one has given for good.
import {
  column,
  component,
  FILL,
  list,
  loader,
  mask,
  movie,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * The width of 420 is repeated at attrList below; change both together. The value takes 150 and
 * the gap 16, so 254 remain for the name.
 */
export const AttribLine = component('uaaeb7', { txtAttr: text, txtValue: text }, (m) =>
  row(
    { w: 420, h: 44, gap: 16 },
    m.txtAttr({ style: 'light', size: 26, at: 'right', grow: true }),
    m.txtValue({ style: 'number', size: 28, w: 150 }),
  ),
);

/**
 * ShowAttrib 'yes' adds the curtain with the list of gains; with 'no' just the chapter and its
 * name stand on the picture.
 */
export const PlotTaskOpenWnd = component(
  'uenj5r',
  {
    ShowAttrib: pages('no', 'yes'),
    sprMask: mask,
    loadBg: loader,
    comSpace: place,
    txtChapter: text,
    txtName: text,
    attrList: list(AttribLine),
    playTween: movie,
  },
  (m) => {
    // Held in a constant because the same box is both placed and faded in by playTween.
    const name = m.txtName({ style: 'title', size: 52, at: 'center', left: 40, right: 40, top: 810, h: 70 });
    // The name fades in from 200 to 700. The label closeTweenAc follows at 5200, long after the
    // fade has ended; code that waits for it depends on its exact name.
    return stack(
      SCREEN,
      m.loadBg({ ...FILL, fill: 'cover' }),
      m.comSpace({ w: 2, h: 2, top: 500 }),
      m.txtChapter({ style: 'light', size: 28, at: 'center', left: 40, right: 40, top: 764, h: 40 }),
      name,
      stack(
        { w: 520, h: 250, top: 910, show: m.ShowAttrib('yes') },
        picture('CommonRes/curtain')(FILL),
        column(
          { ...FILL, top: 24, bottom: 16 },
          m.attrList({ w: 420, align: 'center', grow: true, selection: 'none' }),
        ),
      ),
      m.sprMask({ fillAlpha: 0 }),
      m.playTween(
        { box: name, property: 'alpha', at: 200, lasts: 500, from: 0, to: 1 },
        { label: 'closeTweenAc', at: 5200 },
      ),
    );
  },
);
