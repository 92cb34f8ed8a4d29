// The alliance's fights: rallies, attacks on its members and buildings, and what was fought before.
import { ButtonSmall, CommonFullScreenWnd } from '../CommonRes';
import {
  actions,
  component,
  emptyText,
  FILL,
  fullScreen,
  list,
  listPanel,
  loader,
  onSilk,
  pages,
  picture,
  text,
} from '../form';
import { armies, FIGHT, fight, WHO } from './fights';
import { FightListPlayerIcon } from './shared';

/**
 * Lists fights, each drawn by the layout that FIGHT and fight provide, and offers a button for the
 * records. A cell gives that layout a background, a page set and a picture for each side, and two
 * blocks of armies, top and bottom. Each block has its own pages to show either the armies or a
 * text that there is nobody.
 */
export const UnionNewFightListCell = component(
  'iqm8mf',
  {
    ...FIGHT,
    bgMask: picture('CommonRes/row'),
    LeftType: WHO,
    RightType: WHO,
    ShowTopDesc: pages('armies', 'nobody'),
    ShowBottomDesc: pages('armies', 'nobody'),
    leftBuildImgLoader: loader,
    rightBuildImgLoader: loader,
    btnHelp: FightListPlayerIcon,
    lstBottom: list(FightListPlayerIcon),
    txtBottomUser: text,
    txtBottomDesc: text,
  },
  (m) =>
    fight(
      m,
      m.bgMask(FILL),
      [m.LeftType, m.leftBuildImgLoader],
      [m.RightType, m.rightBuildImgLoader],
      [
        armies(m.ShowTopDesc, m.txtTopUser, m.txtTopDesc, m.lstTop),
        armies(m.ShowBottomDesc, m.txtBottomUser, m.txtBottomDesc, m.lstBottom),
      ],
      m.btnHelp({ align: 'center', show: m.AtkModel('they') }),
    ),
);

/**
 * The text for an empty list follows hasAny and not the list itself, so both must be set together.
 */
export const UnionNewFightListWnd = component(
  'iqm8m6',
  {
    hasAny: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    btnRecord: ButtonSmall,
    lstInfo: list(UnionNewFightListCell),
    txtNone: text,
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      listPanel(m.lstInfo, {}, emptyText(m.txtNone, m.hasAny('no'))),
      actions(m.btnRecord({ w: 240 })),
    ),
);
