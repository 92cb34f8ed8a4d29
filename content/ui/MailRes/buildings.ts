// What scouts saw of an alliance's building: how it stands, and who guards it.
import { BtnNext_2, ButtonSmall, ComAwardIcon, ComPlayerHeadIcon } from '../CommonRes';
import { type Box, column, component, FILL, list, loader, pages, picture, row, stack, text } from '../form';
import { CAPTION, INNER, PLACE, sheet, TIME, WHOLE, WIDTH, whereAndWhen } from './report';

/**
 * StateType swaps the two arrow buttons in one place and shows the troops on 'open'. The list
 * begins at 144 and is 170 high to start with, so it reaches 314, well below the 150 of the closed
 * cell: an open cell needs more height, or it runs into the next one.
 */
export const GangBuildMarchInfoCell = component(
  'ujbqb6',
  {
    StateType: pages('closed', 'open'),
    bgCom: loader,
    playerIcon: ComPlayerHeadIcon,
    btnShow: BtnNext_2,
    btnHidden: BtnNext_2,
    txtTitle: text,
    txtCountTitle: text,
    txtName: text,
    txtCount: text,
    lstArms: list(ComAwardIcon),
  },
  (m) =>
    stack(
      { w: WIDTH, h: 150 },
      m.bgCom({ ...FILL, url: 'ui://CommonRes/row' }),
      row(
        { left: 18, right: 18, top: 18, h: 114, gap: 14 },
        m.playerIcon,
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.txtTitle({ style: 'small' }),
          m.txtName({ style: 'heading', size: 24 }),
          row({ gap: 4 }, m.txtCountTitle({ style: 'small', w: 130 }), m.txtCount({ size: 22, grow: true })),
        ),
        stack(
          { w: 64, h: 64 },
          m.btnShow({ start: { Arrow: 1 }, show: m.StateType('closed') }),
          m.btnHidden({ start: { Arrow: 3 }, show: m.StateType('open') }),
        ),
      ),
      m.lstArms({
        left: 20,
        right: 20,
        top: 144,
        h: 170,
        ...WHOLE,
        show: m.StateType('open'),
        layout: 'grid',
        columns: 4,
        gap: 56,
        rowGap: 8,
        rowsAt: 'center',
      }),
    ),
);

/**
 * The fixed caption width puts the amounts of both rows at the same x.
 */
const value = (caption: typeof text, amount: typeof text): Box =>
  row({ gap: 10, h: 36 }, caption({ style: 'small', w: 130 }), amount({ bold: true, grow: true }));

/**
 * No height is set for the column, and the component scrolls along y, so the sheet and the marches
 * below it move as one. txtInfo_1 goes to sheet on its own, ahead of the content, while txtInfo_2
 * and txtInfo_3 caption the building's HP and arms. The texts for place and time are laid out here
 * with the constants of the report module and then handed to whereAndWhen. The picture of the
 * building keeps 8 free at the left and right, where the well behind it stays visible.
 */
export const MailGangBuildViewCom = component(
  'zohbf8',
  {
    imgLoader: loader,
    txtBuildName: text,
    txtBuildHP: text,
    txtBuildArms: text,
    txtTime: text,
    txtPosTitle: text,
    defPos: text,
    btnBuildPos: ButtonSmall,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    lstMarch: list(GangBuildMarchInfoCell),
  },
  (m) =>
    column(
      { w: WIDTH, gap: 10 },
      sheet(
        330,
        m.txtInfo_1,
        whereAndWhen(m.txtPosTitle(CAPTION), m.defPos(PLACE), m.txtTime(TIME)),
        row(
          { gap: 18, w: INNER },
          stack(
            { w: 200, h: 180 },
            picture('CommonRes/well')(FILL),
            m.imgLoader({ ...FILL, left: 8, right: 8 }),
          ),
          column(
            { grow: true, gap: 6, justify: 'center' },
            m.txtBuildName({ style: 'heading' }),
            value(m.txtInfo_2, m.txtBuildHP),
            value(m.txtInfo_3, m.txtBuildArms),
            m.btnBuildPos,
          ),
        ),
      ),
      m.lstMarch({ h: 160, ...WHOLE, gap: 8 }),
    ),
  { overflow: 'scroll', scroll: 'y' },
);
