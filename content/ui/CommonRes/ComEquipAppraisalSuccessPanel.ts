// What the expert has found.
import { COLOR, component, drawing, FILL, movie, picture, place, stack, text } from '../form';
import { ButtonBig } from './buttons';
import { ComItemIcon } from './itemIcons';

/**
 * Lays itself out on a full stage of 750 by 1334 instead of using dialog, so it brings its own
 * dark background and has no frame with a title.
 */
export const ComEquipAppraisalSuccessPanel = component(
  'mbbviv',
  {
    btnOK: ButtonBig,
    itemIcon: ComItemIcon,
    loadArmature: place,
    txtSkillDesc: text,
    txtSkillName: text,
    txtTitle: text,
    playTeXiao: movie,
  },
  (m) => {
    // Kept in a constant because playTeXiao has to name it. The ribbon of 64 starts at -32 and the
    // title of 48 at -24, so both are centred on the upper edge of the board.
    const board = stack(
      { left: 0, right: 0, h: 460, top: 420 },
      picture('CommonRes/curtain')(FILL),
      picture('CommonRes/ribbon')({ left: 40, right: 40, h: 64, top: -32 }),
      m.txtTitle({ style: 'title', at: 'center', w: 480, h: 48, top: -24 }),
      m.itemIcon({ top: 80, scale: 1.3 }),
      m.txtSkillName({ style: 'number', size: 30, at: 'center', left: 40, right: 40, top: 226 }),
      m.txtSkillDesc({ style: 'light', lines: 4, at: 'center', left: 60, right: 60, top: 280, h: 140 }),
    );
    // The board unfolds from a tenth of its height within 200, and what lies in it is stretched
    // along. btnOK and loadArmature stand outside it and keep their shape. The last entry names no
    // box, so it moves nothing and only marks the time 300.
    return stack(
      { w: 750, h: 1334 },
      drawing({ ...FILL, fill: COLOR.night, fillAlpha: 0.8 }),
      m.loadArmature({ top: 330, w: 10, h: 10 }),
      board,
      m.btnOK({ bottom: 220 }),
      m.playTeXiao(
        { box: board, property: 'scaleY', at: 0, lasts: 200, from: 0.1, to: 1, ease: 'cubicOut' },
        { at: 300 },
      ),
    );
  },
);
