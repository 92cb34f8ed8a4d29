// Picks a ruler: who is crowned, appointed, given something, or named by a decree.
import { ButtonBig, ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import {
  actions,
  button,
  column,
  component,
  FILL,
  field,
  fullScreen,
  GAP,
  input,
  list,
  listPanel,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Shows rulers as cards in two columns, with a search field above and one button below to confirm.
 * A card turns on two separate pages: ShowCount brings up jobIR in the upper right corner, and
 * IsSelected lays a frame over the whole card. The head is untouchable, so a touch on it goes to
 * the card, which is the button. Two cards of 324 and the gap of 10 need a width of 658.
 */
export const EmperorPlayerIcon_1 = button(
  'kx7pq1',
  {
    IsSelected: pages('no', 'yes'),
    ShowCount: pages('no', 'yes'),
    headIR: ComPlayerHeadIcon,
    jobIR: text,
    playerName: text,
    powerDes: text,
    powerValue: text,
  },
  (m) =>
    stack(
      { w: 324, h: 132 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 12, right: 14, gap: GAP.near },
        m.headIR({ w: 104, h: 104, untouchable: true }),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.playerName({ style: 'heading', size: 24, lines: 2, middle: true, h: 60 }),
          row(
            { gap: GAP.tight },
            m.powerDes({ style: 'small', w: 76 }),
            m.powerValue({ style: 'heading', size: 22, grow: true }),
          ),
        ),
      ),
      m.jobIR({ style: 'small', at: 'center', right: 8, top: 4, w: 100, show: m.ShowCount('yes') }),
      picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
    ),
);

/**
 * The prompt and editTxt have the same insets, so the prompt stands where the typed text will
 * appear. It's untouchable, so it doesn't keep a touch from the input. It shows on 'empty' only,
 * and nothing in this layout changes ShowPromptInfo: it has to follow what is typed, or the prompt
 * would stay under the text. The input takes 30 characters at most.
 */
export const EmperorUserSelectWnd = component(
  'mnzg0u',
  {
    ShowPromptInfo: pages('written', 'empty'),
    btn: ButtonBig,
    comPanel: CommonFullScreenWnd,
    desStr: text,
    editTxt: input,
    list: list(EmperorPlayerIcon_1),
    searchBtn: ButtonSmall,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.desStr({ style: 'body', at: 'center', lines: 2, middle: true }),
      row(
        { gap: GAP.near, h: 72 },
        stack(
          { grow: true, h: 60 },
          field(FILL),
          text({
            text: '@50139',
            style: 'small',
            alpha: 0.7,
            untouchable: true,
            show: m.ShowPromptInfo('empty'),
            ...FILL,
            left: 18,
            right: 18,
          }),
          m.editTxt({ ...FILL, left: 18, right: 18, maxChars: 30 }),
        ),
        m.searchBtn,
      ),
      listPanel(m.list, { empty: '@court.noAllies', layout: 'grid', columns: 2, gap: 10, rowsAt: undefined }),
      actions(m.btn({ w: 300, purpose: 'main' })),
    ),
);
