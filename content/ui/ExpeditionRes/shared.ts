// What several windows of the expedition use: a shelf of icons, and the road of a chapter with its thirty checkpoints.
import { stops, TRAIL } from '../../journey/roads';
import { ComAnimotionAndImgCell } from '../CommonRes';
import {
  type Box,
  button,
  component,
  FILL,
  type ListOptions,
  loader,
  type Piece,
  pages,
  picture,
  stack,
  title,
} from '../form';

/** Cards, or icons with room for their names, in a hollow of the panel. */
export const shelf = (icons: Piece<ListOptions>, h: number, gap = 36): Box =>
  stack(
    { h },
    picture('CommonRes/dark')(FILL),
    icons({ ...FILL, left: 34, right: 14, top: 12, layout: 'row', gap, selection: 'none' }),
  );

const STOP = { w: 92, h: 92 } as const;
/** Where it stands on the ground, as a share of its height. */
const FOOT = 0.85;

export const CheckPointBtn = button(
  'u1582',
  { curState: pages('locked', 'taken', 'next', 'last') },
  ({ curState }) =>
    stack(
      STOP,
      picture('ExpeditionRes/stop0')({
        ...STOP,
        left: 0,
        top: 0,
        by: curState.pictures('ExpeditionRes/stop'),
      }),
      title({ style: 'number', size: 22, at: 'center', left: -10, right: -10, bottom: -16, h: 28 }),
    ),
);

const stopMembers = {
  btn_0: CheckPointBtn,
  btn_1: CheckPointBtn,
  btn_2: CheckPointBtn,
  btn_3: CheckPointBtn,
  btn_4: CheckPointBtn,
  btn_5: CheckPointBtn,
  btn_6: CheckPointBtn,
  btn_7: CheckPointBtn,
  btn_8: CheckPointBtn,
  btn_9: CheckPointBtn,
  btn_10: CheckPointBtn,
  btn_11: CheckPointBtn,
  btn_12: CheckPointBtn,
  btn_13: CheckPointBtn,
  btn_14: CheckPointBtn,
  btn_15: CheckPointBtn,
  btn_16: CheckPointBtn,
  btn_17: CheckPointBtn,
  btn_18: CheckPointBtn,
  btn_19: CheckPointBtn,
  btn_20: CheckPointBtn,
  btn_21: CheckPointBtn,
  btn_22: CheckPointBtn,
  btn_23: CheckPointBtn,
  btn_24: CheckPointBtn,
  btn_25: CheckPointBtn,
  btn_26: CheckPointBtn,
  btn_27: CheckPointBtn,
  btn_28: CheckPointBtn,
  btn_29: CheckPointBtn,
};

/** The last button is the first checkpoint. */
export const CheckPointCell = component(
  'u1580',
  { loadBg: loader, ...stopMembers, comAnimotionAndImgCell: ComAnimotionAndImgCell },
  ({ loadBg, comAnimotionAndImgCell, ...buttons }) =>
    stack(
      { w: 750, h: TRAIL.h },
      loadBg({ left: 0, top: 0, w: TRAIL.w, h: TRAIL.h, turns: true }),
      ...stops.map(([x, y], i) =>
        buttons[`btn_${stops.length - 1 - i}` as keyof typeof buttons]({
          left: x - STOP.w / 2,
          top: Math.round(y - STOP.h * FOOT),
        }),
      ),
      comAnimotionAndImgCell({ left: 0, top: 0, untouchable: true }),
    ),
  { overflow: 'scroll', scroll: 'x' },
);
