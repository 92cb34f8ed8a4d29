// Takes a building to its next level: what it becomes, what that needs, and what it costs.
import { ButtonBig, ButtonSmall, CommonWindow, ComResLine, EMoneyButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  loader,
  mask,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { buildingPicture } from './shared';

/**
 * Draws a building with its name below, and uses that icon three times in a window that shows
 * either a step to the next level or the highest level reached. ResCount drives the window: pages
 * 0 to 7 are the number of needs to list, and page 9 swaps the pair of icons for the single
 * iconMax. UseEMoney then chooses which button takes the shared place at the bottom. The helper
 * from turns a first page into the run of pages on which a line shows.
 */
export const BuildIcon = component(
  'nu7xap',
  { BuildSize: pages(4), ShowName: pages('no', 'yes').from(1), imgLoader: loader, txtName: text },
  (m) =>
    stack(
      { w: 258, h: 212 },
      picture('CommonRes/glow')({ left: 20, right: 20, top: 30, bottom: 30, alpha: 0.8 }),
      buildingPicture(m.imgLoader, 250, 180),
      m.txtName({
        style: 'heading',
        size: 23,
        at: 'center',
        left: 0,
        right: 0,
        bottom: 0,
        show: m.ShowName('yes'),
      }),
    ),
);

/** Lines in use; the highest level has a page of its own. */
const LINES = 7;
/**
 * Index of the page for the highest level. ResCount gets one page more than this, so that its
 * pages run from 0 to 9 and this index exists.
 */
const HIGHEST = 9;

/**
 * Gives the pages from first up to LINES, both included: from(6) has length 2 and is 6, 7. From
 * LINES + 1 it would be empty.
 */
const from = (first: number): number[] => Array.from({ length: LINES + 1 - first }, (_, i) => first + i);

export const BuildUpgradePanel = component(
  'n9on70',
  {
    ResCount: pages(HIGHEST + 1),
    UseEMoney: pages('highest', 'owned', 'missing'),
    ShowUpgrade: pages(2),
    bgMask: mask,
    comPanel: CommonWindow,
    iconCurrent: BuildIcon,
    iconNext: BuildIcon,
    iconMax: BuildIcon,
    comRes1: ComResLine,
    comRes2: ComResLine,
    comRes3: ComResLine,
    comRes4: ComResLine,
    comRes5: ComResLine,
    comRes6: ComResLine,
    comRes7: ComResLine,
    btnFast: EMoneyButton,
    btnStart: ButtonBig,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo: text,
    btnJump: ButtonSmall,
  },
  (m) => {
    // Page 0 is added by hand because from(1) starts at 1: a step that needs nothing must still
    // show its icons, texts and buttons.
    const grows = m.ResCount(0, ...from(1));
    const { comRes1, comRes2, comRes3, comRes4, comRes5, comRes6, comRes7 } = m;
    // Line i shows on page i + 1 and on every higher page up to 7. With ResCount at 3, comRes1 to
    // comRes3 show, and comRes4, which starts at 4, doesn't. The needs must therefore be filled in
    // from comRes1 on without gaps.
    const lines = [comRes1, comRes2, comRes3, comRes4, comRes5, comRes6, comRes7].map(
      (line, i): Part => line({ h: 64, show: m.ResCount(...from(i + 1)) }),
    );
    // btnFast and btnStart lie in one stack because at most one shows: 'missing' brings the first,
    // 'owned' the second, 'highest' neither. The stack also depends on grows, so both conditions
    // must hold.
    return dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 8 },
      stack(
        { h: 220 },
        row(
          { ...FILL, gap: 4, justify: 'between', show: grows },
          m.iconCurrent,
          picture('CommonRes/arrow')({ w: 60, h: 60 }),
          m.iconNext,
        ),
        m.iconMax({ show: m.ResCount(HIGHEST) }),
      ),
      column(
        { gap: 2, show: grows },
        m.txtInfo_1({ style: 'small', at: 'center' }),
        m.txtInfo({ at: 'center', lines: 2, middle: true }),
        m.txtInfo_2({ style: 'small', at: 'center' }),
      ),
      column({ gap: 6 }, ...lines),
      stack(
        { h: 92, show: grows },
        m.btnFast({ show: m.UseEMoney('missing') }),
        m.btnStart({ show: m.UseEMoney('owned') }),
        m.btnJump({ hidden: true, w: 1, h: 1 }),
      ),
    );
  },
);
