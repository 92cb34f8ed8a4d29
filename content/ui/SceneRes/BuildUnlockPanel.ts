// The building that a battle would free. Who isn't strong enough yet is shown what helps first.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, loader, mask, pages, picture, stack, text } from '../form';
import { buildingPicture } from './shared';

/**
 * Shows the building over a glow, its title and description, and the way into battle. Guards
 * 'stronger' adds the red warning and the button to grow, which carries its own title key. The
 * battle button has no condition, so the warning advises but doesn't bar the fight: on 'beatable'
 * it is simply the one button left.
 */
export const BuildUnlockPanel = component(
  'pc7ic8',
  {
    Guards: pages('beatable', 'stronger'),
    comPanel: CommonWindow,
    imgLoader: loader,
    mask,
    txtTitle: text,
    txtDesc: text,
    txtStronger: text,
    btnGrow: ButtonBig,
    btnBattle: ButtonBig,
  },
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
      m.txtStronger({ at: 'center', lines: 2, color: 0xa02c1c, show: m.Guards('stronger') }),
      m.btnGrow({ align: 'center', w: 300, title: '@guide.grow', show: m.Guards('stronger') }),
      m.btnBattle({ align: 'center' }),
    ),
);
