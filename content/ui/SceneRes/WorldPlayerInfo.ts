// Another ruler's city on the world map, or the player's own.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, FILL, loader, mask, pages, picture, row, stack, text } from '../form';
import { besideObject, cardHead, cardMarks, worldCard } from './worldCards';

const STAR = 26;

/** How well the city's walls hold. */
export const WorldDefCount = component('kg8nyz', { DefCount: pages(6) }, ({ DefCount }) =>
  stack(
    { w: 5 * STAR, h: STAR },
    ...[1, 2, 3, 4, 5].map((count) =>
      picture('CommonRes/star')({
        ...{ w: STAR, h: STAR, left: (count - 1) * STAR, top: 0 },
        show: DefCount(...[1, 2, 3, 4, 5].filter((page) => page >= count)),
      }),
    ),
  ),
);

const BUTTON = { w: 188, h: 64 } as const;

export const WorldPlayerInfoCell = component(
  'fndo9d',
  {
    ActModel: pages('near', 'other'),
    DisplayArrow: pages(4),
    bgImage: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnAct4: ButtonSmall,
    btnAct5: ButtonSmall,
    btnAct6: ButtonSmall,
    playerIcon: ComPlayerHeadIcon,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    defCount: WorldDefCount,
    txtUserName: text,
    txtPos: text,
    txtGuild: text,
    txtForce: text,
  },
  (m) =>
    worldCard(
      486,
      cardMarks(m.btnCollection, m.btnShare),
      cardHead(
        stack({ w: 104, h: 104 }, m.bgImage(FILL), m.playerIcon(FILL)),
        m.txtUserName,
        m.txtPos({ style: 'small' }),
        row({ h: STAR }, m.defCount({ w: 5 * STAR, h: STAR })),
      ),
      m.txtForce({ style: 'small' }),
      m.txtGuild({ style: 'small' }),
      row({ gap: 12, justify: 'center', h: 66 }, m.btnAct1(BUTTON), m.btnAct2(BUTTON)),
      row(
        { gap: 12, justify: 'center', h: 66 },
        m.btnAct3(BUTTON),
        m.btnAct4({ ...BUTTON, show: m.ActModel('other') }),
      ),
      row(
        { gap: 12, justify: 'center', h: 66, show: m.ActModel('other') },
        m.btnAct5(BUTTON),
        m.btnAct6(BUTTON),
      ),
    ),
);

export const WorldPlayerInfo = component(
  'pfjpwb',
  { bgMask: mask, comInfo: WorldPlayerInfoCell },
  ({ bgMask, comInfo }) => besideObject(bgMask({ ...FILL, fillAlpha: 0 }), comInfo),
);
