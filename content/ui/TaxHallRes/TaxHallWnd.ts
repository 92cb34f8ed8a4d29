// The tax hall: gold from the houses of the city, a few times a day, and luck that fills up.
import { ButtonBig, CloseButton, CommGreenBar, EMoneyButton, line } from '../CommonRes';
import {
  always,
  type Box,
  component,
  FILL,
  framed,
  GAP,
  list,
  mask,
  movie,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

/** How great the luck of a levy was. */
export const TaxHit = component('g90jxs', { hitControl: pages('plain', 'good', 'great', 'jackpot') }, (m) => {
  const word = (luck: 'plain' | 'good' | 'great' | 'jackpot', size: number): Box =>
    text({ text: `@tax.${luck}`, style: 'title', size, at: 'center', ...FILL, show: m.hitControl(luck) });
  // The glow is 180 high in a box of 90, so it reaches beyond the box, and it comes first to lie
  // behind the words. It belongs to the two best results; the size of the word grows with the
  // luck, from 34 to 62.
  return stack(
    { w: 420, h: 90 },
    picture('CommonRes/glow')({ w: 420, h: 180, untouchable: true, show: m.hitControl('great', 'jackpot') }),
    word('plain', 34),
    word('good', 42),
    word('great', 52),
    word('jackpot', 62),
  );
});

/** Houses of one kind. */
export const RoomLine = component('rm8ln', { txtName: text, txtCount: text }, (m) =>
  line(
    { w: 250, h: 36 },
    m.txtName({ grow: true }),
    m.txtCount({ style: 'heading', size: 24, at: 'right', w: 70 }),
  ),
);

/**
 * FreeControl swaps two buttons in the same space: btnFreeBuy while a levy is free, btnTaxation
 * with its price afterwards. The two armature members are places of 2 by 2, mere points at which
 * something else is put.
 */
export const TaxHallWnd = component(
  'nsi20',
  {
    FreeControl: pages('free', 'paid'),
    bgMask: mask,
    loadArmature_1: place,
    loadArmature_2: place,
    comHit: TaxHit,
    btnTaxation: EMoneyButton,
    progressBar: CommGreenBar,
    btnClose: CloseButton,
    btnFreeBuy: ButtonBig,
    txtCount: text,
    txtBar: text,
    txtGet: text,
    txtCrit: text,
    txtDesc: text,
    txtGain: text,
    txtHit: text,
    txtGetTitle: text,
    txtInfo_1: text,
    numList: list(RoomLine),
    hitTrans: movie,
  },
  (m) => {
    // A constant, since hitTrans has to move the very box that is placed in the stack. It starts
    // hidden and takes no taps.
    const hit = m.comHit({ top: 96, hidden: true, untouchable: true, centred: true });
    // Starts at 200, just below the luck word, which ends at 96 + 90 = 186. Hidden at first like
    // the word, and shared with hitTrans in the same way.
    const gold = m.txtHit({
      style: 'title',
      size: 44,
      at: 'center',
      w: 500,
      top: 200,
      hidden: true,
      untouchable: true,
    });
    // The movie at the end runs on one clock. The word grows from a fifth to full size by 300,
    // with equal tracks for both axes so that it keeps its shape, and is opaque by 100. The gold
    // follows from 120 to 320. Both hold until 1300 and are gone at 1500. Each box has two alpha
    // tracks, which must not overlap: anyone who lengthens the fade in has to keep its end before
    // 1300, or move both fades out together.
    return stack(
      SCREEN,
      m.bgMask,
      framed(
        { h: 1010, title: always('@tax.title'), close: m.btnClose },
        stack(
          { h: 370 },
          picture('CommonRes/nightPanel')(FILL),
          m.loadArmature_1({ w: 2, h: 2 }),
          m.loadArmature_2({ w: 2, h: 2 }),
          m.txtCount({ style: 'light', left: 44, top: 24, w: 270 }),
          m.txtGain({ style: 'light', at: 'right', right: 44, top: 24, w: 250 }),
          m.txtCrit({ style: 'title', size: 46, at: 'center', bottom: 18, w: 200 }),
          hit,
          gold,
        ),
        row(
          { h: 40, gap: GAP.near, justify: 'center' },
          m.txtGetTitle({ style: 'heading', at: 'right', w: 180 }),
          picture('CommonRes/cost1')({ w: 36, h: 36 }),
          m.txtGet({ style: 'number', size: 32, w: 180 }),
        ),
        row(
          { h: 36, gap: GAP.near },
          m.txtBar({ style: 'small', w: 210 }),
          m.progressBar({ grow: true, h: 36 }),
        ),
        m.txtDesc({ style: 'small', lines: 2, middle: true, at: 'center' }),
        stack(
          { grow: true, h: 140 },
          picture('CommonRes/well')(FILL),
          m.txtInfo_1({ style: 'small', at: 'center', left: 0, right: 0, top: 8 }),
          m.numList({
            left: 24,
            right: 24,
            top: 42,
            bottom: 8,
            layout: 'grid',
            columns: 2,
            gap: 30,
            rowGap: 2,
            selection: 'none',
          }),
        ),
        row(
          { h: 84, justify: 'center' },
          stack(
            { w: 300, h: 84 },
            m.btnFreeBuy({ ...FILL, purpose: 'claim', show: m.FreeControl('free') }),
            m.btnTaxation({ ...FILL, show: m.FreeControl('paid') }),
          ),
        ),
      ),
      m.hitTrans(
        { box: hit, property: 'scaleX', at: 0, lasts: 300, from: 0.2, to: 1, ease: 'cubicOut' },
        { box: hit, property: 'scaleY', at: 0, lasts: 300, from: 0.2, to: 1, ease: 'cubicOut' },
        { box: gold, property: 'alpha', at: 120, lasts: 200, from: 0, to: 1 },
        { box: gold, property: 'alpha', at: 1300, lasts: 200, from: 1, to: 0 },
        { box: hit, property: 'alpha', at: 0, lasts: 100, from: 0, to: 1 },
        { box: hit, property: 'alpha', at: 1300, lasts: 200, from: 1, to: 0 },
      ),
    );
  },
);
