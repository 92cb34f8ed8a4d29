// Buys a skin, for a while or for good.
import { ButtonSmall, ComAnimotionAndImgCell, ComItemIcon, CommonWindow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  list,
  loader,
  mask,
  pages,
  picture,
  spare,
  stack,
  strip,
  text,
} from '../form';

/**
 * Shows a skin large and, below it, a list of items that can pay for it, each with its own button.
 * RoleBuildJiHuoCell is one such item; RoleBuildSkinWnd holds the preview, the name and the list.
 * The time shows on page 'owned' of jiHuoType, so a new skin has none.
 */
export const RoleBuildJiHuoCell = component(
  'kxur19',
  { itemIcon: ComItemIcon, useBtn: ButtonSmall, itemName: text, itemDes: text },
  (m) =>
    strip(
      { w: 600, h: 130, picture: m.itemIcon, title: m.itemName, end: m.useBtn({ purpose: 'pay' }) },
      m.itemDes({ style: 'small', lines: 2 }),
    ),
);

/**
 * The fixed height of 760 gives the list a definite rest to grow into. jiHuoIcon is declared with
 * spare and has no place in the layout.
 */
export const RoleBuildSkinWnd = component(
  'kxur18',
  {
    jiHuoType: pages('new', 'owned'),
    buildType: pages('city', 'march'),
    bgMask: mask,
    comWindow: CommonWindow,
    comAnimotionAndImgCell: ComAnimotionAndImgCell,
    list: list(RoleBuildJiHuoCell),
    buildName: text,
    timeStr: text,
    jiHuoIcon: spare(loader),
  },
  (m) =>
    dialog(
      { h: 760, frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 250 },
        picture('CommonRes/nightPanel')(FILL),
        m.comAnimotionAndImgCell({ scale: 1.4, untouchable: true }),
      ),
      column(
        { gap: 2 },
        m.buildName({ style: 'heading', at: 'center' }),
        m.timeStr({ style: 'small', at: 'center', show: m.jiHuoType('owned') }),
      ),
      m.list({ grow: true, gap: 10, selection: 'none' }),
    ),
);
