// Another ruler's card: who he is, and what one can do with him.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, dialog, grid, mask, pages, text } from '../form';
import { ruler } from '../SceneRes/captives';

/**
 * Shows another ruler's head and four lines about him, with six equal buttons below in a grid of
 * two columns. BUTTON sets their common size: two of 284 and the gap of 14 make a grid 582 wide.
 */
const BUTTON = { w: 284, h: 68 } as const;

/**
 * The grid fills in the order of its arguments, so btnAct1 and btnAct2 share the first row and
 * btnAct5 and btnAct6 the last.
 */
export const RankPlayerInfoWnd = component(
  'r7c21',
  {
    ActModel: pages('few', 'many'),
    bgMask: mask,
    titleBg: CommonWindow,
    nameLabel: text,
    nameLabel1: text,
    nameLabel2: text,
    locLabel: text,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnAct4: ButtonSmall,
    btnAct5: ButtonSmall,
    btnAct6: ButtonSmall,
    userIcon: ComPlayerHeadIcon,
  },
  (m) =>
    dialog(
      { frame: m.titleBg, behind: m.bgMask(), gap: 20 },
      ruler(m.userIcon, m.nameLabel, m.nameLabel1, m.nameLabel2, m.locLabel),
      grid(
        2,
        { gap: 14 },
        m.btnAct1(BUTTON),
        m.btnAct2(BUTTON),
        m.btnAct3(BUTTON),
        m.btnAct4(BUTTON),
        m.btnAct5(BUTTON),
        m.btnAct6(BUTTON),
      ),
    ),
);
