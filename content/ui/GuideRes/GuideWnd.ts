// Lies over everything and shows the step of the tutorial that is due: what isn't meant grows dark, a hand points, and
// somebody says why. Code puts the hand, the light and the balloons where they belong.
import { ButtonSmall } from '../CommonRes';
import {
  component,
  FILL,
  loader,
  mask,
  movie,
  pages,
  picture,
  place,
  SCREEN,
  same,
  stack,
  text,
} from '../form';
import { goesOn, sheet, speaker } from './talk';

const BALLOON = { w: 420, h: 130 } as const;

/** Its tip is above or below, or to one side. */
export const TipArrowDown = component(
  'ndq817',
  { Arrow: pages(4), bgTipDown: loader, bgTipDown_2: same('bgTipDown'), txtInfo: text },
  ({ bgTipDown, txtInfo }) =>
    stack(
      BALLOON,
      bgTipDown({ w: 2, h: 2 }),
      picture('CommonRes/sheet')(FILL),
      txtInfo({ ...FILL, left: 34, right: 34, top: 24, bottom: 24, lines: 3, at: 'center', middle: true }),
    ),
);

export const TipArrowUp = component(
  'ndq818',
  { Arrow: pages(4), bgTipsUp: loader, bgTipsUp_2: same('bgTipsUp'), txtInfo: text },
  ({ bgTipsUp, txtInfo }) =>
    stack(
      BALLOON,
      bgTipsUp({ w: 2, h: 2 }),
      picture('CommonRes/sheet')(FILL),
      txtInfo({ ...FILL, left: 34, right: 34, top: 24, bottom: 24, lines: 3, at: 'center', middle: true }),
    ),
);

export const GuideWnd = component(
  'uaby0',
  {
    GuildType: pages('none', 'click', 'story', 'black', 'action', 'default', 'centre').from(3),
    ShowHand: pages('no', 'yes'),
    TipType: pages('none', 'talk', 'up', 'down', 'other', 'aside'),
    ShowJump: pages('no', 'yes'),
    /** Somebody marches towards the player: an enemy, or help. */
    ShowFSLight: pages('none', 'attack', 'help'),
    sprMask: mask,
    comNull: place,
    imgTalk: loader,
    comHand: place,
    comLight: place,
    comWarring: place,
    comEffect: place,
    btnJump: ButtonSmall,
    tipUp: TipArrowUp,
    tipDown: TipArrowDown,
    txtInfo: text,
    txtName: text,
    t0: movie,
    t1: movie,
    t2: movie,
  },
  (m) => {
    const talks = m.TipType('talk');
    const adviser = { figure: m.imgTalk, name: m.txtName, side: 'left' } as const;
    const point = { w: 2, h: 2, left: 0, top: 0 } as const;
    const alarm = (light: string, page: 'attack' | 'help') =>
      picture(`GuideRes/${light}`)({ ...FILL, untouchable: true, show: m.ShowFSLight(page) });
    return stack(
      SCREEN,
      alarm('alarm', 'attack'),
      alarm('relief', 'help'),
      m.sprMask({ fill: 0, fillAlpha: 1, show: m.GuildType('black') }),
      m.comNull({ ...FILL, show: m.GuildType('click', 'story', 'action', 'default', 'centre') }),
      m.comWarring(point),
      m.comEffect({ w: 2, h: 2 }),
      stack({ ...FILL, show: talks }, speaker(adviser), sheet(m.txtInfo, [adviser]), goesOn()),
      m.comLight({ ...point, show: m.ShowHand('yes') }),
      m.tipUp({ untouchable: true, show: m.TipType('up') }),
      m.tipDown({ untouchable: true, show: m.TipType('down') }),
      m.comHand({ ...point, show: m.ShowHand('yes') }),
      // Beside the ruler's own numbers, and below the titles of windows. Their X is on the other side: who closes one
      // doesn't mean to end the lessons.
      m.btnJump({ left: 320, top: 96, title: '@guide.skip', show: m.ShowJump('yes') }),
      m.t0(),
      m.t1(),
      m.t2(),
    );
  },
);
