// The market of the seven days: packs for what their goals bring.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import {
  component,
  dialog,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  row,
  SCENE,
  stack,
  strip,
  text,
} from '../form';

/** What it brings, what it costs, and how often it can be had. */
export const SevenDayCheckAwardCell = component(
  'rhbzf0',
  {
    exChangeList: list(ComItemIcon),
    getBtn: ButtonBig,
    itemIR: ComItemIcon,
    jinduStr: text,
    titleDes: text,
  },
  (m) =>
    strip(
      {
        w: 566,
        h: 150,
        picture: m.itemIR({ w: 104, h: 104 }),
        title: m.titleDes,
        end: row(
          { gap: GAP.near },
          m.exChangeList({ layout: 'row', w: 104, h: 104, selection: 'none' }),
          m.getBtn({ w: 150 }),
        ),
      },
      m.jinduStr({ style: 'small' }),
    ),
);

export const SevenDayExChangeWnd = component(
  'rhbzey',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    list: list(SevenDayCheckAwardCell),
    loadBg: loader,
  },
  (m) =>
    dialog(
      { h: 1100, frame: m.comWindow, behind: m.bgMask },
      stack({ h: 190 }, m.loadBg({ ...FILL, ...SCENE })),
      listPanel(m.list),
    ),
);
