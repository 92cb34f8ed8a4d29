// The building that a battle would free.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, loader, mask, picture, stack, text } from '../form';
import { buildingPicture } from './shared';

export const BuildUnlockPanel = component(
  'pc7ic8',
  { comPanel: CommonWindow, imgLoader: loader, mask, txtTitle: text, txtDesc: text, btnBattle: ButtonBig },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.mask(), gap: 16 },
      stack(
        { h: 290 },
        picture('CommonRes/well')(FILL),
        picture('CommonRes/glow')({ w: 440, h: 260 }),
        buildingPicture(m.imgLoader, 460, 270),
      ),
      m.txtTitle({ style: 'heading', at: 'center' }),
      m.txtDesc({ at: 'center', lines: 3 }),
      m.btnBattle({ align: 'center' }),
    ),
);
