// What the makers of the game ask the player, and what he gets for his answers.
import { ButtonBig, CheckButton_2, CloseButton, CMTitleLabel, ComAwardIcon } from '../CommonRes';
import { column, component, FILL, list, loader, mask, picture, row, SCREEN, stack, text } from '../form';

/**
 * The question's width, from which that of its answers follows: margins of 16 on both sides leave
 * 600 - 32 = 568. The panel's column is 690 - 88 = 602 wide, so a question just fits.
 */
const WIDTH = 600;

/**
 * The check button is untouchable: it shows the mark but does not take the touch itself.
 */
export const QuestionAskCell = component('nx7myj0', { btnAsk: CheckButton_2, txtInfo: text }, (m) =>
  row(
    { w: WIDTH - 32, h: 50, gap: 10 },
    m.btnAsk({ h: 50, untouchable: true }),
    m.txtInfo({ grow: true, lines: 2, middle: true, h: 50, size: 22 }),
  ),
);

/**
 * lstQuestion starts with the height of one answer. Three answers of 50 without a gap need 150,
 * and followHeight ties the cell's height to that list by its name, so the string must change if
 * the member is renamed.
 */
export const QuestionCell = component(
  'nx7myj1',
  { txtQuestion: text, lstQuestion: list(QuestionAskCell) },
  (m) =>
    stack(
      { w: WIDTH, h: 150 },
      picture('CommonRes/well')(FILL),
      column(
        { left: 16, right: 16, top: 14, gap: 6 },
        m.txtQuestion({ style: 'heading', size: 24, lines: 2, middle: true }),
        m.lstQuestion({ h: 50, gap: 0, selection: 'none' }),
      ),
    ),
  { followHeight: 'lstQuestion' },
);

/**
 * The questions alone grow and so take the room between the title and the awards. The close button
 * comes after the column, which keeps it above the content.
 */
export const QuestionPanel = component(
  'nx7myiz',
  {
    bgMask: mask,
    bg: loader,
    btnSend: ButtonBig,
    btnClose: CloseButton,
    lstQuestion: list(QuestionCell),
    lstAward: list(ComAwardIcon),
    txtTitle: text,
    titleCell: CMTitleLabel,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask,
      stack(
        { w: 690, h: 1080 },
        picture('CommonRes/panel')(FILL),
        m.bg(FILL),
        column(
          { left: 44, right: 44, top: 40, bottom: 36, gap: 14 },
          m.txtTitle({ style: 'heading', size: 30, at: 'center' }),
          m.lstQuestion({ grow: true, gap: 12, selection: 'none', rowsAt: 'center' }),
          m.titleCell({ align: 'center' }),
          m.lstAward({ layout: 'row', w: 232, h: 108, gap: 20, align: 'center', selection: 'none' }),
          m.btnSend({ align: 'center', purpose: 'main' }),
        ),
        m.btnClose({ right: 8, top: 8 }),
      ),
    ),
);
