// The war between servers: who fights, when, what the player has won there, and the way in.
import { ButtonSmall, ComServerTitle, RuleButton } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
  title,
} from '../form';

/**
 * Lays out a full-screen page for a war between servers from small cells declared first, since the
 * page at the end uses them as parts while the module loads. The page is one column: a banner with
 * state and time, a clock, the servers, ranks and scores, the way in, and a row of buttons. Pages
 * such as IsEnabled, ViewModel and ShowScore decide what is shown. In the login button, comSpace
 * is a single point at 66, 54, the middle of the picture: 20 + 92 / 2 and 108 / 2.
 */
export const BtnCSScuffleLogin = button(
  'bvuelp',
  { IsEnabled: pages('no', 'yes'), imgLoader: loader, comSpace: place },
  ({ IsEnabled, imgLoader, comSpace }) =>
    stack(
      { w: 420, h: 108 },
      picture('CommonRes/button2')({ ...FILL, show: IsEnabled('no') }),
      picture('CommonRes/button0')({ ...FILL, show: IsEnabled('yes') }),
      comSpace({ left: 66, top: 54, w: 1, h: 1 }),
      imgLoader({ left: 20, w: 92, h: 92 }),
      title({ style: 'button', size: 38, at: 'center', left: 110, right: 30, h: 70 }),
    ),
);

/**
 * Margins leave 286 of the 318 in width; the number takes 130 and the title grows into the rest.
 */
export const BtnScuffleRank = button(
  'nterzg',
  { txtFightRankTitle: text, txtFightRank: text },
  ({ txtFightRankTitle, txtFightRank }) =>
    stack(
      { w: 318, h: 64 },
      picture('CommonRes/well')(FILL),
      row(
        { ...FILL, left: 16, right: 16 },
        txtFightRankTitle({ grow: true }),
        txtFightRank({ style: 'heading', size: 26, at: 'right', w: 130 }),
      ),
    ),
);

/**
 * These pages are given by count, not by name as in the other cells.
 */
export const ServerNameLine = component(
  'r95etk',
  { Color: pages(4), ShowLine: pages(2), txtName: ComServerTitle },
  ({ txtName }) => stack({ w: 162, h: 44 }, txtName({ w: 150, h: 36 })),
);

/** A digit of the clock, or the colon between two. */
export const CSTimeCell = component(
  'heefxy',
  { ViewModel: pages('digit', 'colon'), txtValue: text },
  ({ ViewModel, txtValue }) =>
    stack(
      { w: 46, h: 64 },
      picture('CommonRes/dark')({ ...FILL, show: ViewModel('digit') }),
      txtValue({ style: 'number', size: 40, at: 'center', ...FILL }),
    ),
);

/**
 * The clock is exactly as wide as eight cells: 8 * 46 + 7 * 4 = 396, enough for six digits and two
 * colons. A change to the width of CSTimeCell or to the gap needs a new width here too.
 */
export const CSScuffleActivityCell = component(
  'r95ete',
  {
    ShowScore: pages('sum', 'parts'),
    titleLoader: loader,
    exTitleLoader: loader,
    bgServerName: loader,
    btnLogin: BtnCSScuffleLogin,
    btnHelp: ButtonSmall,
    btnRule: RuleButton,
    btnFightRank: BtnScuffleRank,
    btnMaxScore: ButtonSmall,
    btnAwardView: ButtonSmall,
    btnScore: ButtonSmall,
    lstServer: list(ServerNameLine),
    lstTime: list(CSTimeCell),
    txtArmyScore: text,
    txtCityScore: text,
    txtKillScore: text,
    txtServerTitle: text,
    txtLastTimeTitle: text,
    txtTime: text,
    txtStatue: text,
    txtRankTip: text,
  },
  (m) => {
    // Spread first in both banner texts, so what follows wins: txtTime turns 'number' into
    // 'light'. Both lie on the dark strip, which reaches from 26 to 118 above the bottom: the time
    // from 32 to 66, the state from 70 to 114.
    const over = { style: 'number', at: 'center', left: 30, right: 30 } as const;
    // With grow on each of them, the three scores share the width of their row.
    const part = { style: 'small', size: 22, at: 'center', grow: true } as const;
    return stack(
      SCREEN,
      column(
        { left: 28, right: 28, top: 212, bottom: 40, gap: GAP.near },
        stack(
          { h: 330 },
          m.titleLoader(FILL),
          m.exTitleLoader({ w: 170, h: 116, top: 16 }),
          m.btnRule({ right: 22, top: 22 }),
          picture('CommonRes/dark')({ left: 60, right: 60, bottom: 26, h: 92 }),
          m.txtStatue({ ...over, size: 32, bottom: 70, h: 44 }),
          m.txtTime({ ...over, style: 'light', size: 22, bottom: 32, h: 34 }),
        ),
        m.txtLastTimeTitle({ style: 'heading', size: 26, at: 'center', h: 36 }),
        m.lstTime({ layout: 'row', gap: 4, w: 396, h: 64, align: 'center' }),
        m.txtServerTitle({ style: 'heading', size: 26, at: 'center', h: 36 }),
        stack(
          { h: 48 },
          m.bgServerName(FILL),
          m.lstServer({ ...FILL, layout: 'row', gap: 8, rowsAt: 'center' }),
        ),
        row({ gap: GAP.near, justify: 'center', h: 64 }, m.btnFightRank(), m.btnMaxScore({ w: 318 })),
        row(
          { gap: GAP.tight, h: 34, show: m.ShowScore('parts') },
          m.txtArmyScore(part),
          m.txtCityScore(part),
          m.txtKillScore(part),
        ),
        stack({ grow: true }, m.btnLogin()),
        m.txtRankTip({ style: 'small', size: 22, at: 'center', h: 32 }),
        row({ gap: GAP.near, justify: 'center', h: 72 }, m.btnAwardView(), m.btnHelp(), m.btnScore()),
      ),
    );
  },
);
