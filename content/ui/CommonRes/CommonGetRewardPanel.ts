// Celebrates what the player has got.
import { COLOR, component, drawing, FILL, list, movie, pages, picture, place, stack, text } from '../form';
import { CommonGetRewardLine } from './awardRows';
import { ButtonBig } from './buttons';

/**
 * Darkens the screen and shows a titled board with the list of awards over it and a button below.
 * AwardLine moves the list down when there is little in it: y is 590 on page 0 and 500 on page 1,
 * while page 2 has no entry.
 */
export const CommonGetRewardPanel = component(
  'xeucbk',
  {
    AwardLine: pages('one', 'two', 'more'),
    btnRevice: ButtonBig,
    loadArmature: place,
    lstAwards: list(CommonGetRewardLine),
    txtTitle: text,
    playTeXiao: movie,
  },

  (m) => {
    // Kept apart from the list, because the movie stretches this box and the awards aren't to be
    // squeezed along with it.
    const board = stack(
      { left: 0, right: 0, h: 690, top: 340 },
      picture('CommonRes/curtain')(FILL),
      picture('CommonRes/ribbon')({ left: 40, right: 40, h: 64, top: -32 }),
      m.txtTitle({ style: 'title', at: 'center', w: 480, h: 48, top: -24 }),
    );
    // Three lines, and enough of a fourth to be seen.
    const rows = m.lstAwards({
      w: 620,
      h: 640,
      top: 385,
      gap: 10,
      rowsAt: 'center',
      selection: 'none',
      by: m.AwardLine.changes({ xy: { 0: [65, 590], 1: [65, 500] } }),
    });
    // The board opens from a tenth of its height to full in 200, and the label playCaiDai falls at
    // 160, just before it's done.
    return stack(
      { w: 750, h: 1334 },
      drawing({ ...FILL, fill: COLOR.night, fillAlpha: 0.78 }),
      m.loadArmature({ top: 290, w: 10, h: 10 }),
      board,
      rows,
      m.btnRevice({ bottom: 200, purpose: 'yes' }),
      m.playTeXiao(
        { box: board, property: 'scaleY', at: 0, lasts: 200, from: 0.1, to: 1, ease: 'cubicOut' },
        { label: 'playCaiDai', at: 160 },
        { at: 300 },
      ),
    );
  },
);
