// Bandits on the world map: how strong they are, what they guard, and the way to them.
import { ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, FILL, list, loader, mask, pages, picture, row, stack, text } from '../form';
import { BtnStrengthBattle } from './shared';
import { besideObject, cardButtons, cardHead, cardLine, cardMarks, worldCard } from './worldCards';

export const WorldMonsterInfoCell = component(
  'iv4m9r',
  {
    DisplayArrow: pages(4),
    ActType: pages('alone', 'together'),
    bgImage: loader,
    btnBattle: BtnStrengthBattle,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    btnGroupBattle: BtnStrengthBattle,
    lstAwards: list(ComAwardIcon),
    txtInfo_1: text,
    txtUserName: text,
    txtUserLevel: text,
    txtArmCount: text,
    txtRefreshTime: text,
    txtPos: text,
    txtTimeTitle: text,
    txtForce: text,
  },
  (m) =>
    worldCard(
      430,
      cardMarks(m.btnCollection, m.btnShare),
      cardHead(
        stack({ w: 130, h: 104 }, picture('CommonRes/well')(FILL), m.bgImage({ w: 130, h: 92 })),
        m.txtUserName,
        row(
          { gap: 10, h: 26 },
          m.txtUserLevel({ style: 'small', w: 70 }),
          m.txtPos({ style: 'small', grow: true }),
        ),
        m.txtForce({ style: 'small' }),
      ),
      m.txtArmCount({ style: 'small' }),
      m.txtInfo_1({ style: 'small' }),
      m.lstAwards({ h: 84, layout: 'row', gap: -24, selection: 'none' }),
      cardLine(m.txtTimeTitle, m.txtRefreshTime),
      cardButtons(
        m.btnBattle({ w: 164, h: 66 }),
        m.btnGroupBattle({ w: 164, h: 66, show: m.ActType('together') }),
      ),
    ),
);

export const WorldMonsterInfo = component(
  'e81hub',
  { bgMask: mask, comInfo: WorldMonsterInfoCell },
  ({ bgMask, comInfo }) => besideObject(bgMask({ ...FILL, fillAlpha: 0 }), comInfo),
);
