// Parts that several windows of HudRes use.
import { ComRedDot } from '../CommonRes';
import {
  button,
  FILL,
  loader,
  type PagesPiece,
  type Part,
  type Place,
  pages,
  picture,
  stack,
  text,
  title,
} from '../form';

export const BtnTeamSet = button('8qye1ge', { ShowRedDot: pages('off', 'on'), redDot: ComRedDot }, (m) =>
  stack(
    { w: 220, h: 76 },
    picture('CommonRes/button2')(FILL),
    title({ style: 'button', at: 'center', ...FILL, left: 20, right: 20 }),
    m.redDot({ right: -6, top: -8, show: m.ShowRedDot('on') }),
  ),
);

/** What comes, by page of `type`: an attack, help, a rally that gathers, a scout; the ruins' armies attack, too. */
export const threatSigns = (type: PagesPiece, place: Place, ...ruins: number[]): Part[] =>
  ['attack', 'help', 'rally', 'scout'].map((sign, page) =>
    picture(`HudRes/${sign}`)({ ...place, w: 52, h: 52, show: type(page, ...(page === 0 ? ruins : [])) }),
  );

/** Opens something at the edge of the main screen, with its name, the time that is left and its news. */
export const HUDMenuIcon = button(
  'lh7m1ma',
  {
    ExFlag: pages('none', 'new', 'reward', 'count'),
    ButtonType: pages(36),
    ShowTime: pages('no', 'yes'),
    RedFlagArrow: pages('left', 'right'),
    imgIcon: loader,
    txtName: text,
    txtRedHotCount: text,
    txtTime: text,
  },
  (m) => {
    const dot = (side: 'left' | 'right', x: number): Part =>
      picture('CommonRes/redDot')({
        left: x,
        top: -2,
        w: 28,
        h: 28,
        show: [m.RedFlagArrow(side), m.ExFlag('new', 'reward', 'count')],
      });
    return stack(
      { w: 84, h: 100 },
      m.imgIcon({ w: 72, h: 72, top: 0, by: m.ButtonType.pictures('ui://HudRes/menu', 1) }),
      dot('left', 2),
      dot('right', 54),
      m.txtRedHotCount({
        style: 'number',
        size: 20,
        at: 'center',
        left: 2,
        top: -1,
        w: 28,
        h: 26,
        by: m.RedFlagArrow.changes({ xy: { 1: [54, -1] } }),
      }),
      picture('HudRes/plaque')({ left: 0, right: 0, top: 46, h: 26, show: m.ShowTime('yes') }),
      m.txtTime({
        style: 'number',
        size: 20,
        at: 'center',
        left: 2,
        right: 2,
        top: 46,
        h: 26,
        show: m.ShowTime('yes'),
      }),
      m.txtName({ style: 'light', size: 20, at: 'center', ...FILL, left: -6, right: -6, top: 72, lines: 1 }),
    );
  },
);
