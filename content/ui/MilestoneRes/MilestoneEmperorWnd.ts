// Who held the capital when the last goal ended.
import { CommonWindow, ComPlayerHeadIcon, ComUnionIcon } from '../CommonRes';
import { component, dialog, FILL, loader, mask, pages, picture, SCENE, stack, text } from '../form';

/**
 * State picks one of three pictures for the same spot, so they never stand there together. They
 * end at 174 or 170, just above the name plate at 196. On the plate the name is inset by 74 on
 * both sides, though the icon (14 + 52 = 66) is only on the left: the equal insets keep the name
 * in the middle. Those insets must follow FILL in the object to take effect.
 */
export const MilestoneEmperorWnd = component(
  'ikc8nq',
  {
    State: pages('nobody', 'player', 'alliance'),
    bgMask: mask,
    comWindow: CommonWindow,
    loadBg: loader,
    loadEmperorIcon: loader,
    loadBg_2: loader,
    loadName: loader,
    playerCell: ComPlayerHeadIcon,
    gangIcon: ComUnionIcon,
    des: text,
    desStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask() },
      stack(
        { h: 420 },
        m.loadBg({ ...FILL, ...SCENE }),
        m.loadEmperorIcon({ w: 150, h: 150, top: 24, show: m.State('nobody') }),
        m.playerCell({ w: 130, h: 130, top: 40, show: m.State('player') }),
        m.gangIcon({ w: 130, h: 130, top: 40, show: m.State('alliance') }),
        stack(
          { left: 90, right: 90, top: 196, h: 72 },
          m.loadBg_2(FILL),
          m.loadName({ left: 14, w: 52, h: 52 }),
          m.desStr({ style: 'number', size: 26, at: 'center', ...FILL, left: 74, right: 74 }),
        ),
        picture('CommonRes/shade')({ left: 0, right: 0, bottom: 0, h: 92 }),
        m.des({
          style: 'light',
          size: 24,
          lines: 2,
          middle: true,
          at: 'center',
          left: 30,
          right: 30,
          bottom: 14,
        }),
      ),
    ),
);
