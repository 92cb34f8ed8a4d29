// What a draw has brought.
import { ButtonBig, ComAwardIcon } from '../CommonRes';
import {
  type Box,
  column,
  component,
  drawing,
  FILL,
  list,
  loader,
  mask,
  movie,
  pages,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

export const HeroAwardIcon = component('uf88aw', { awardIcon: ComAwardIcon, autoRun: movie }, (m) => {
  const prize = m.awardIcon({ top: 0, centred: true });
  const grow = { box: prize, at: 0, lasts: 260, from: 2.2, to: 1, ease: 'cubicOut' } as const;
  return stack(
    { w: 130, h: 176 },
    prize,
    m.autoRun(
      { box: prize, property: 'alpha', at: 0, lasts: 120, from: 0, to: 1, label: 'playSound' },
      { ...grow, property: 'scaleX' },
      { ...grow, property: 'scaleY' },
    ),
  );
});

export const HeroGetAwardLine = component(
  'tlplhy',
  { cell_1: HeroAwardIcon, cell_2: HeroAwardIcon, cell_3: HeroAwardIcon, cell_4: HeroAwardIcon },
  (m) => row({ w: 640, gap: 40 }, m.cell_1, m.cell_2, m.cell_3, m.cell_4),
);

export const BtnContinue = component(
  'ps18vb',
  { ActModel: pages('heroes', 'skills'), btn: ButtonBig, itemIcon: loader, txtCount: text, desStr: text },
  (m) =>
    stack(
      { w: 264, h: 92 },
      m.btn(FILL),
      column(
        { ...FILL, left: 14, right: 14, top: 8, bottom: 8, justify: 'center' },
        m.desStr({ style: 'button', size: 24, at: 'center', untouchable: true }),
        row(
          { gap: 8, justify: 'center' },
          m.itemIcon({ w: 38, h: 38, untouchable: true }),
          m.txtCount({ style: 'number', w: 70, untouchable: true }),
        ),
      ),
    ),
);

export const HeroGetAwardPanel = component(
  'urvbqu',
  {
    ShowTitle: pages('no', 'yes'),
    ShowButton: pages('no', 'yes'),
    sprMask: mask,
    imgBg: loader,
    listAwards: list(HeroGetAwardLine),
    comContinue: BtnContinue,
    btnOK: ButtonBig,
    txtCount: text,
  },
  (m): Box =>
    stack(
      SCREEN,
      drawing({ ...FILL, fill: 0x10182a }),
      m.imgBg({ ...FILL, fill: 'height' }),
      drawing({ ...FILL, fill: 0x0a1020, fillAlpha: 0.45 }),
      m.sprMask({ fillAlpha: 0 }),
      m.listAwards({ w: 640, top: 260, bottom: 330, gap: 20, selection: 'none' }),
      column(
        { left: 40, right: 40, bottom: 120, gap: 16, show: m.ShowButton('yes') },
        m.txtCount({ style: 'light', size: 24, at: 'center' }),
        row(
          { h: 92, gap: 40, justify: 'center' },
          m.comContinue,
          m.btnOK({ h: 92, start: { ButtonColor: 2 } }),
        ),
      ),
    ),
);
