// Parts that several pages of the welfare window use.
import { ButtonBig, ComAwardIcon } from '../CommonRes';
import { component, GAP, list, pages, picture, row, spare, stack, strip, text } from '../form';

/** Pages lie below the tabs of the window. */
export const PAGE = { w: 694, h: 1080 } as const;
export const REWARDS = { layout: 'row', gap: GAP.tight, h: 104, selection: 'none' } as const;

/** What a level or a sum brings: "5/7" at its end. */
export const RechCell = component(
  'e2mh7',
  {
    hitLabel1: spare(text),
    isGet: pages('open', 'claimed', 'later'),
    getBtn: ButtonBig,
    rewardList: list(ComAwardIcon),
    strLabel1: text,
    strLabel2: spare(text),
    strLabel3: text,
    strLabel4: text,
  },
  (m) =>
    strip(
      {
        h: 190,
        end: stack(
          { w: 160, h: 150 },
          m.getBtn({ w: 160, h: 66, purpose: 'claim', show: m.isGet('open', 'later') }),
          picture('CommonRes/checkOn')({ show: m.isGet('claimed') }),
        ),
      },
      row(
        { gap: 4, h: 34 },
        m.strLabel1({ w: 210 }),
        m.strLabel3({ style: 'heading', size: 24, at: 'right', grow: true }),
        m.strLabel4({ style: 'body', w: 130 }),
      ),
      m.rewardList(REWARDS),
    ),
);

/** A privilege of a card. */
export const WeekDesCell = component('gpwu19', { desStr: text }, ({ desStr }) =>
  row(
    { w: 380, h: 36, gap: GAP.tight },
    picture('CommonRes/star')({ w: 24, h: 24 }),
    desStr({ style: 'light', size: 22, grow: true }),
  ),
);
