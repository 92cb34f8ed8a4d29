// The head of a battle report: both sides, what they were, and how many.
import { ComPlayerHeadIcon } from '../CommonRes';
import { carved } from '../CommonRes/carved';
import {
  type Box,
  button,
  column,
  component,
  FILL,
  loader,
  pages,
  picture,
  place,
  row,
  stack,
  text,
  title,
} from '../form';
import { WIDTH } from './report';

/** Takes the beaten ruler captive; its title tells how long that is possible. */
export const BtnOccupy = button('kbyufp', {}, () =>
  carved(
    150,
    66,
    0,
    row(
      { ...FILL, left: 14, right: 14, gap: 6 },
      picture('MailRes/prison')({ w: 36, h: 36 }),
      title({ style: 'button', size: 22, at: 'center', grow: true }),
    ),
  ),
);

/**
 * Both signs take the same place, and AtkModel shows one of them. Scouting reports use this flag
 * too, so its size of 48 counts there as well.
 */
export const ActModelFlag = component('wvjmrt', { AtkModel: pages('attack', 'defence') }, ({ AtkModel }) =>
  stack(
    { w: 48, h: 48 },
    picture('CommonRes/dark')(FILL),
    picture('MailRes/attack')({ w: 36, h: 36, show: AtkModel('attack') }),
    picture('MailRes/defence')({ w: 36, h: 36, show: AtkModel('defence') }),
  ),
);

/** How many armies fought together. */
export const GroupModelFlag = component(
  'cxqcq8',
  { ActModel: pages('alone', 'attack', 'defence'), txtCount: text, txtInfo: text },
  (m) =>
    stack(
      { w: 200, h: 34, show: m.ActModel('attack', 'defence') },
      picture('CommonRes/shade')(FILL),
      row(
        { ...FILL, left: 10, right: 10, gap: 6, justify: 'center' },
        m.txtInfo({ style: 'light', w: 110 }),
        m.txtCount({ style: 'light', w: 40 }),
      ),
    ),
);

/**
 * With 14 to the edge each side takes 230, which leaves 666 - 460 = 206 in the middle for the
 * versus picture (84) and the capture button (150).
 */
const SIDE = 216;
/**
 * Other offsets hang on this: the flag starts at 124 - 34 = 90 and ends at 90 + 48 = 138, just
 * above the names at 124 + 16 = 140.
 */
const HEAD = 124;

/**
 * The computed key [edge] pins the box to its own side, while the flag is pinned to the opposite
 * one, so both flags lean towards the middle. Heights are nearly used up: 304 - 14 - 10 leaves
 * 280, and the column ends at 140 + 60 + 2 + 40 + 2 + 34 = 278. A higher name or place needs a
 * higher report head too.
 */
const fighter = (
  edge: 'left' | 'right',
  head: Box[],
  name: typeof text,
  where: typeof text,
  flag: typeof ActModelFlag,
  group: typeof GroupModelFlag,
): Box =>
  stack(
    { w: SIDE, top: 14, bottom: 10, [edge]: 14 },
    stack({ w: HEAD, h: HEAD, top: 0 }, ...head),
    flag({ top: HEAD - 34, [edge === 'left' ? 'right' : 'left']: 28 }),
    column(
      { left: 0, right: 0, top: HEAD + 16, gap: 2 },
      name({ style: 'heading', size: 24, at: 'center', lines: 2, middle: true, h: 60 }),
      where({ size: 22, at: 'center', color: 0x1d5a8c, bold: true, h: 40 }),
      group({ align: 'center' }),
    ),
  );

/**
 * The left side is a ruler's icon on every page, the right side depends on BattleModel: an icon
 * for 'ruler', and for 'beast' or 'city' a well with something on it. The well comes before
 * comSpace and imgBuild, or it would cover them. comSpace is a mere point at 62, 106: centred and
 * near the lower edge of the head. The capture button starts at 134, which is 16 below the end of
 * the versus picture at 34 + 84 = 118.
 */
export const MailFightPlayerInfo = component(
  'krbb14',
  {
    BattleModel: pages('ruler', 'beast', 'city'),
    AtkModel: pages('defends', 'attacks'),
    BuildSize: pages(5),
    ShowOccupy: pages('no', 'yes'),
    imgBuild: loader,
    leftIcon: ComPlayerHeadIcon,
    rightIcon: ComPlayerHeadIcon,
    leftPos: text,
    rightPos: text,
    btnCapture: BtnOccupy,
    leftFlag: ActModelFlag,
    rightFlag: ActModelFlag,
    comSpace: place,
    leftGroup: GroupModelFlag,
    rightGroup: GroupModelFlag,
    leftName: text,
    rightName: text,
  },
  (m) =>
    stack(
      { w: WIDTH, h: 304 },
      picture('CommonRes/row')(FILL),
      fighter('left', [m.leftIcon(FILL)], m.leftName, m.leftPos, m.leftFlag, m.leftGroup),
      fighter(
        'right',
        [
          m.rightIcon({ ...FILL, show: m.BattleModel('ruler') }),
          picture('CommonRes/well')({ ...FILL, show: m.BattleModel('beast', 'city') }),
          m.comSpace({ w: 1, h: 1, left: HEAD / 2, top: HEAD - 18, show: m.BattleModel('beast') }),
          m.imgBuild({ ...FILL, left: 6, right: 6, top: 6, bottom: 6, show: m.BattleModel('city') }),
        ],
        m.rightName,
        m.rightPos,
        m.rightFlag,
        m.rightGroup,
      ),
      picture('MailRes/versus')({ w: 84, h: 84, top: 34 }),
      m.btnCapture({ top: 134, show: m.ShowOccupy('yes') }),
    ),
);
