// Who digs at a treasure, how far they are, and when it's dug out.
import {
  BtnNext_2,
  ButtonSmall,
  ComAwardIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
} from '../CommonRes';
import {
  column,
  component,
  drawing,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  SCENE,
  stack,
  text,
} from '../form';
import { TeamTreasureMaxBtn } from './shared';

/** Code counts on the height of a folded row. */
const FOLDED = 148;

/**
 * A row for one digging place, which has three pages: taken and unfolded, taken and folded, or
 * free. Whoever fills the row must set shouSuoState, because it decides whether the player's line
 * or the line with joinBtn is seen.
 */
export const TeamTreasureMiningInfoCell = component(
  'hvlq16',
  {
    shouSuoState: pages('unfolded', 'folded', 'free'),
    headIcon: ComPlayerHeadIcon,
    btn: BtnNext_2,
    playerName: text,
    curNum: text,
    miningJinDuStr: text,
    joinBtn: ButtonSmall,
    desStr_2: text,
    list: list(ComAwardIcon),
    desStr: text,
  },
  (m) => {
    // True for both taken pages, so the player's line stays in place when the row is folded or
    // unfolded.
    const taken = m.shouSuoState('unfolded', 'folded');
    // The two lines occupy the same 140 (148 - 8) and never show together. What unfolding adds
    // lies lower: desStr_2 begins at 134 and the list at 148 + 18 = 166, ending at 366. The height
    // given here is only the folded one, so the row has to be made taller from outside to hold the
    // list. A change of FOLDED moves all of these together.
    return stack(
      { w: 640, h: FOLDED },
      picture('CommonRes/row')({ ...FILL, bottom: 8 }),
      row(
        { left: 18, right: 18, top: 0, h: FOLDED - 8, gap: GAP.near, show: taken },
        m.headIcon({ w: 92, h: 92 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.playerName({ style: 'heading', size: 24 }),
          m.curNum({ style: 'small' }),
        ),
        m.miningJinDuStr({ size: 22, w: 190, lines: 2, at: 'center', middle: true }),
        m.btn({ rotation: 90 }),
      ),
      row(
        { left: 18, right: 18, top: 0, h: FOLDED - 8, gap: GAP.near, show: m.shouSuoState('free') },
        m.desStr({ grow: true, lines: 2, middle: true }),
        m.joinBtn({ w: 170, title: '@53149', purpose: 'main' }),
      ),
      m.desStr_2({
        style: 'small',
        at: 'center',
        left: 18,
        right: 18,
        top: FOLDED - 14,
        show: m.shouSuoState('unfolded'),
      }),
      m.list({
        left: 24,
        right: 24,
        top: FOLDED + 18,
        h: 200,
        layout: 'grid',
        columns: 4,
        gap: 30,
        rowGap: 60,
        selection: 'none',
      }),
    );
  },
);

/**
 * The scene stack is drawn in order: background, treasure picture, chest, then a dark band 92 high
 * that keeps the two light texts readable over any background. The texts share the band's width
 * equally, as both grow. The list has no gap because each row already leaves 8 free below its own
 * picture; a gap here would add to that.
 */
export const TeamTreasureMiningInfoWnd = component(
  'hvlq10',
  {
    comWindow: CommonFullScreenWnd,
    loadBg: loader,
    loadIcon: loader,
    list: list(TeamTreasureMiningInfoCell),
    desStr: text,
    boxBtn: TeamTreasureMaxBtn,
    jinduStr: text,
    hasTimeStr: text,
    saveArmsStr: text,
    desStr_2: text,
    progressbar: CommGreenBar,
  },
  (m) =>
    fullScreen(
      m.comWindow,
      stack(
        { h: 330 },
        m.loadBg({ ...FILL, ...SCENE }),
        m.loadIcon({ w: 240, h: 220, left: 6, top: 6 }),
        m.boxBtn({ right: 20, top: 24 }),
        drawing({ left: 0, right: 0, bottom: 0, h: 92, fill: 0x16202e, fillAlpha: 0.6 }),
        row(
          { left: 18, right: 18, bottom: 8, h: 76 },
          m.hasTimeStr({ style: 'light', lines: 2, grow: true, at: 'center', middle: true, markup: true }),
          m.saveArmsStr({ style: 'light', lines: 2, grow: true, at: 'center', middle: true, markup: true }),
        ),
      ),
      row({ gap: GAP.near, pad: [0, 10] }, m.jinduStr({ w: 210 }), m.progressbar({ grow: true, h: 34 })),
      m.desStr_2({ style: 'small', at: 'center' }),
      m.desStr({ style: 'heading', at: 'center' }),
      listPanel(m.list, { empty: '@52536', gap: 0, selection: 'none' }),
    ),
);
