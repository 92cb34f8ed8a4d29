// Celebrates what the player has got.
import { COLOR, component, drawing, FILL, list, movie, pages, picture, place, stack, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonGetRewardLine } from './rows';

export const CommonGetRewardPanel = component(
  'xeucbk',
  {
    AwardLine: pages(2),
    btnRevice: ButtonBig,
    loadArmature: place,
    lstAwards: list(CommonGetRewardLine),
    txtTitle: text,
    playTeXiao: movie,
  },

  (m) =>
    stack(
      { w: 750, h: 1334 },
      drawing({ ...FILL, fill: COLOR.night, fillAlpha: 0.8 }),
      m.loadArmature({ top: 260, w: 10, h: 10 }),
      picture('CommonRes/ribbon')({ left: 0, right: 0, h: 84, top: 330 }),
      m.txtTitle({ style: 'title', size: 44, at: 'center', w: 500, top: 342 }),
      m.lstAwards({ w: 570, h: 500, top: 450, rowsAt: 'center' }),
      m.btnRevice({ bottom: 220 }),
      m.playTeXiao({ label: 'playCaiDai', at: 0 }, { at: 300 }),
    ),
);
