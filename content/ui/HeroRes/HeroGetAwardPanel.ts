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
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * `autoRun` moves the very box that is laid out, so `prize` is made once and used in both places.
 * The label `playSound` sits on the first step, at 0; code that listens for it depends on that
 * name.
 */
export const HeroAwardIcon = component('uf88aw', { awardIcon: ComAwardIcon, autoRun: movie }, (m) => {
  // Room for the light around the best.
  const prize = m.awardIcon({ top: 40, centred: true });
  // The step lacks a `property`, which is added below for each axis. Both axes share these
  // numbers, or the icon would be pulled out of shape on the way.
  const grow = { box: prize, at: 0, lasts: 260, from: 2.2, to: 1, ease: 'cubicOut' } as const;
  // The icon is fully opaque at 120, when its scale has already come down from 2.2 to about 1.19;
  // the rest of the shrinking, up to 260, is seen clearly.
  return stack(
    { w: 130, h: 212 },
    prize,
    m.autoRun(
      { box: prize, property: 'alpha', at: 0, lasts: 120, from: 0, to: 1, label: 'playSound' },
      { ...grow, property: 'scaleX' },
      { ...grow, property: 'scaleY' },
    ),
  );
});

/**
 * Four icons take 4 × 130 + 3 × 40 = 640 of the 750, which leaves 55 at each side. A draw of ten
 * thus needs three lines, 3 × 212 = 636 high.
 */
export const HeroGetAwardLine = component(
  'tlplhy',
  { cell_1: HeroAwardIcon, cell_2: HeroAwardIcon, cell_3: HeroAwardIcon, cell_4: HeroAwardIcon },
  (m) => row({ w: 750, gap: 40, justify: 'center' }, m.cell_1, m.cell_2, m.cell_3, m.cell_4),
);

/**
 * The words and the price lie over the real button, so they are untouchable and a tap reaches
 * `btn` beneath. `price` names the member `itemIcon` by a string: rename both together.
 */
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
  { price: 'itemIcon' },
);

/**
 * Three movies share the work and can be played apart: `hiddenMask` lets a flash fade, `playTitle`
 * unrolls the title, and `movButton` brings in the count and the buttons. The parts they move are
 * made first, because the layout and the movies must hold the same boxes.
 */
export const HeroGetAwardPanel = component(
  'urvbqu',
  {
    ShowButton: pages('no', 'yes'),
    sprMask: mask,
    imgBg: loader,
    comLight: place,
    listAwards: list(HeroGetAwardLine),
    comContinue: BtnContinue,
    btnOK: ButtonBig,
    txtCount: text,
    txtTitle: text,
    hiddenMask: movie,
    playTitle: movie,
    movButton: movie,
  },
  (m): Box => {
    // Its own alpha is 0, so it covers nothing at rest; only `hiddenMask` makes it seen, from 0.8
    // down to 0.
    const flash = drawing({ ...FILL, fill: 0xfff4d8, alpha: 0, untouchable: true });
    // Centred, so that stretching it from a tenth of its width opens it to both sides.
    const banner = picture('CommonRes/title')({ ...FILL, centred: true });
    // Kept apart from the banner, so the letters fade in without being stretched along with it.
    const title = m.txtTitle({ style: 'title', size: 32, at: 'center', ...FILL, left: 30, right: 30 });
    const owned = m.txtCount({ style: 'light', size: 24, at: 'center' });
    const again = m.comContinue();
    // The height matches the 92 of `BtnContinue`, which stands beside it.
    const leave = m.btnOK({ h: 92 });
    // The common fade, without a `box`. A step that starts later must set `at` after the spread,
    // as the title does: it fades in from 160 to 420, while the banner is open at 320.
    const appears = { property: 'alpha', at: 0, lasts: 260, from: 0, to: 1 } as const;
    // The order is the depth: backdrop, picture, a dark veil that keeps the words readable,
    // prizes, title, buttons, and the flash over them all. The title ends at 120 + 84 = 204, above
    // the prizes at 250. `ShowButton` hides the whole column at the foot, so `movButton` has
    // something to show only when it is `yes`.
    return stack(
      SCREEN,
      drawing({ ...FILL, fill: 0x10182a }),
      m.imgBg({ ...FILL, fill: 'cover' }),
      drawing({ ...FILL, fill: 0x0a1020, fillAlpha: 0.45 }),
      m.comLight({ w: 2, h: 2, top: 240 }),
      m.sprMask({ fillAlpha: 0 }),
      m.listAwards({ left: 0, right: 0, top: 250, bottom: 320, gap: 0, selection: 'none' }),
      stack({ w: 470, h: 84, top: 120 }, banner, title),
      column(
        { left: 40, right: 40, bottom: 120, gap: 16, show: m.ShowButton('yes') },
        owned,
        row({ h: 92, gap: 40, justify: 'center' }, again, leave),
      ),
      flash,
      m.hiddenMask({ box: flash, property: 'alpha', at: 0, lasts: 500, from: 0.8, to: 0 }),
      m.playTitle(
        { box: banner, property: 'scaleX', at: 0, lasts: 320, from: 0.1, to: 1, ease: 'cubicOut' },
        { ...appears, box: title, at: 160 },
      ),
      m.movButton({ ...appears, box: owned }, { ...appears, box: again }, { ...appears, box: leave }),
    );
  },
);
