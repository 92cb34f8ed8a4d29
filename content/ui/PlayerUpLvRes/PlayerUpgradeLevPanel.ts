// Celebrates a new level of the player; a touch anywhere closes it.
import { ComPlayerHeadIcon } from '../CommonRes';
import { COLOR, component, FILL, mask, movie, picture, place, row, stack, text } from '../form';

/**
 * What lies over the mask is mostly untouchable, so that it doesn't keep a touch from the mask.
 */
export const PlayerUpgradeLevPanel = component(
  'oyx95z',
  {
    sprMask: mask,
    effLoader: place,
    playerIcon: ComPlayerHeadIcon,
    txtPrevLev: text,
    txtNewLev: text,
    txtPoint: text,
    txtDescTip: text,
    playAc: movie,
  },
  (m) => {
    // The scale equals the 1.4 at which playAc ends; change both together, or the head jumps in
    // size.
    const head = m.playerIcon({ top: 410, scale: 1.4, untouchable: true });
    // The old level is set to the right and the new one starts at the left, so both stay close to
    // the arrow whether they have one digit or three.
    const board = stack(
      { left: 0, right: 0, top: 560, h: 250 },
      picture('CommonRes/curtain')({ ...FILL, untouchable: true }),
      row(
        { left: 60, right: 60, top: 34, h: 90, gap: 30, justify: 'center' },
        m.txtPrevLev({ style: 'title', size: 56, at: 'right', w: 170 }),
        picture('CommonRes/arrow')({ w: 70, h: 70 }),
        m.txtNewLev({ style: 'title', size: 72, w: 170 }),
      ),
      m.txtPoint({ style: 'number', size: 28, at: 'center', left: 60, right: 60, top: 136 }),
      m.txtDescTip({ style: 'light', at: 'center', color: COLOR.mist, left: 60, right: 60, top: 190 }),
    );
    // The board unfolds in 220 ms, and the head starts 80 ms later and ends at 340. Both of the
    // head's scales run alike, or it would be distorted. The effect's point is at the board's top
    // edge, 560, and lies behind head and board.
    return stack(
      { w: 750, h: 1334 },
      m.sprMask({ fillAlpha: 0.8 }),
      m.effLoader({ w: 2, h: 2, top: 560, untouchable: true }),
      head,
      board,
      m.playAc(
        { box: board, property: 'scaleY', at: 0, lasts: 220, from: 0.1, to: 1, ease: 'cubicOut' },
        { box: head, property: 'scaleX', at: 80, lasts: 260, from: 0.6, to: 1.4, ease: 'cubicOut' },
        { box: head, property: 'scaleY', at: 80, lasts: 260, from: 0.6, to: 1.4, ease: 'cubicOut' },
      ),
    );
  },
);
