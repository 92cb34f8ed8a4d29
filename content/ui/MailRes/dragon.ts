// How a fight with the dragon went.
import { ButtonSmall } from '../CommonRes';
import { COLOR, column, component, drawing, FILL, loader, pages, picture, row, stack, text } from '../form';
import { AWARDS, MailFightAwardInfo } from './awards';
import { CAPTION, INNER, sheet, TIME, WIDTH, whereAndWhen } from './report';

/**
 * Draws the report of a dragon fight on one scrolling page: where and when, the boss with its
 * health, the damage with four lines of figures, then the awards. The health bar lays two equal
 * colour strips over each other inside a frame, and each strip picks its colour through its own
 * ColorType page. MailWorldBossCom puts these parts into sheets, whose headings are txtInfo_1 and
 * txtInfo_2.
 */
export const MailWorldBossTextCell = component(
  'qsu43s',
  { IsDoubleModel: pages('no', 'yes'), InfoType: pages(2), txtInfo: text, txtLeft: text },
  (m) =>
    stack(
      { w: INNER, h: 42 },
      drawing({ ...FILL, fill: COLOR.brown, fillAlpha: 0.12, radius: 6, show: m.IsDoubleModel('yes') }),
      row(
        { ...FILL, left: 16, right: 16 },
        m.txtInfo({ style: 'small', grow: true }),
        m.txtLeft({ bold: true, at: 'right', w: 340 }),
      ),
    ),
);

/**
 * Keys are the page numbers of ColorType. Another colour needs its entry here and a higher count
 * in pages(6).
 */
const BARS = { 0: 0x3a2a22, 1: 0xc8402b, 2: 0xd98a2b, 3: 0xc9b23a, 4: 0x4f9a4a, 5: 0x3f7fb0 };

/**
 * Object.entries turns keys into strings, so Number brings them back: entry '3' is drawn as
 * 0xc9b23a and shown on page 3 alone.
 */
export const WorldBossHPColorBar = component('qsu4yit', { ColorType: pages(6) }, ({ ColorType }) =>
  stack(
    { w: 600, h: 28 },
    ...Object.entries(BARS).map(([page, fill]) =>
      drawing({ ...FILL, fill, radius: 8, show: ColorType(Number(page)) }),
    ),
  ),
);

/**
 * The strips of 600 by 28 sit 6 inside the frame: 6 + 600 + 6 = 612 and 6 + 28 + 6 = 40. A new
 * strip size needs a new frame size. Both texts come after the strips, which keeps them on top.
 */
export const WorldBossHPBar = component(
  'qsu4yir',
  { barBottom: WorldBossHPColorBar, barTop: WorldBossHPColorBar, txtCount: text, txtPercent: text },
  (m) =>
    stack(
      { w: 612, h: 40 },
      picture('CommonRes/barBack')(FILL),
      m.barBottom({ left: 6, top: 6 }),
      m.barTop({ left: 6, top: 6 }),
      m.txtPercent({ style: 'number', size: 22, at: 'center', ...FILL }),
      m.txtCount({ style: 'number', size: 24, at: 'right', ...FILL, right: 16 }),
    ),
);

/**
 * The picture ends 40 above the bottom of its 260, and that band is left for the boss's name. No
 * height is set on the column, only WIDTH.
 */
export const MailWorldBossCom = component(
  'qsu43n',
  {
    btnPos: ButtonSmall,
    txtTime: text,
    txtPosTitle: text,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
    comAwardInfo: MailFightAwardInfo,
    txtDamage: text,
    bossInfo_1: MailWorldBossTextCell,
    bossInfo_2: MailWorldBossTextCell,
    bossInfo_3: MailWorldBossTextCell,
    bossInfo_4: MailWorldBossTextCell,
    bossLoader: loader,
    txtBossName: text,
    txtLastHp: text,
    bossHPBar: WorldBossHPBar,
  },
  (m) =>
    column(
      { w: WIDTH, gap: 10 },
      sheet(
        528,
        m.txtInfo_1,
        whereAndWhen(m.txtPosTitle(CAPTION), m.btnPos({ w: 220 }), m.txtTime({ ...TIME, grow: true })),
        stack(
          { h: 260 },
          m.bossLoader({ ...FILL, bottom: 40 }),
          m.txtBossName({ style: 'title', at: 'center', left: 40, right: 40, bottom: 0 }),
        ),
        m.txtInfo_4({ style: 'small', at: 'center' }),
        m.bossHPBar({ align: 'center' }),
        m.txtLastHp({ style: 'small', at: 'center' }),
      ),
      sheet(
        290,
        m.txtInfo_2,
        row(
          { h: 40, pad: [0, 16] },
          m.txtInfo_3({ style: 'small', grow: true }),
          m.txtDamage({ style: 'heading', at: 'right', w: 180 }),
        ),
        column(m.bossInfo_1, m.bossInfo_2, m.bossInfo_3, m.bossInfo_4),
      ),
      m.comAwardInfo({ start: { ResultType: AWARDS.dragon } }),
    ),
  { overflow: 'scroll', scroll: 'y' },
);
