// A field on the world map: what it holds, who gathers there, and the way to it.
import { ButtonBig, ButtonSmall, ComAwardIcon, CommGreenBar } from '../CommonRes';
import { component, FILL, list, loader, mask, pages, picture, row, stack, text } from '../form';
import { besideObject, cardHead, cardLine, cardMarks, worldCard } from './worldCards';

export const WorldReourceInfoCell = component(
  'iv4m9p',
  {
    ActModel: pages('free', 'own', 'other', 'ally'),
    DisplayArrow: pages(4),
    ResIcon: pages(5),
    bgImage: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    lstAwards: list(ComAwardIcon),
    btnStart: ButtonBig,
    imgLoader: loader,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    txtTitleDesc: text,
    progressBar: CommGreenBar,
    txtUserName: text,
    txtUserLevel: text,
    txtDesc: text,
    txtPos: text,
    txtDescTitle: text,
    txtRefreshTime: text,
    txtTimeTitle: text,
    speedStr: text,
  },
  (m) =>
    worldCard(
      392,
      cardMarks(m.btnCollection, m.btnShare),
      cardHead(
        stack(
          { w: 130, h: 104 },
          picture('CommonRes/well')(FILL),
          m.bgImage(FILL),
          m.imgLoader({ w: 130, h: 92 }),
        ),
        m.txtUserName,
        row(
          { gap: 10, h: 26 },
          m.txtUserLevel({ style: 'small', w: 70 }),
          m.txtPos({ style: 'small', grow: true }),
        ),
        m.speedStr({ style: 'small' }),
      ),
      m.txtDescTitle({ style: 'small' }),
      m.progressBar({ h: 32 }),
      cardLine(m.txtTimeTitle, m.txtRefreshTime),
      stack(
        { h: 150 },
        m.txtTitleDesc({ style: 'small', left: 0, right: 0, top: 0 }),
        m.txtDesc({ style: 'small', left: 0, right: 0, top: 28 }),
        m.lstAwards({ layout: 'row', left: 0, right: 0, top: 56, h: 90, gap: 8 }),
        m.btnStart({ w: 220, h: 72, show: m.ActModel('free') }),
        row(
          {
            gap: 12,
            justify: 'center',
            h: 70,
            top: 0,
            left: 0,
            right: 0,
            show: m.ActModel('own', 'other', 'ally'),
          },
          m.btnAct1({ w: 184, h: 66 }),
          m.btnAct2({ w: 184, h: 66 }),
        ),
        m.btnAct3({ w: 184, h: 66, bottom: 0, show: m.ActModel('own', 'other') }),
      ),
    ),
);

export const WorldResourceInfo = component(
  'b3ei2e',
  { bgMask: mask, comInfo: WorldReourceInfoCell },
  ({ bgMask, comInfo }) => besideObject(bgMask({ ...FILL, fillAlpha: 0 }), comInfo),
);
