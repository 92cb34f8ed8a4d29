// Feeds a divine beast.
import { BtnNext_2, ButtonBig, ComCostIcon, CommGreenBar, CommonFullScreenWnd } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  list,
  loader,
  onSilk,
  pages,
  picture,
  place,
  row,
  SCREEN,
  spare,
  stack,
  text,
  title,
} from '../form';
import { AttribLine, GodBeastSkillIcon, kindSign, MIDDLE, NAME, onStage, POWER } from './shared';

/**
 * Lays out the window where a beast is fed: the stage above, and a sheet with level, skill,
 * attributes and two wells below. The narrow well holds the meal that is free at times, with a
 * price line that shows only on the 'paid' page of NormalModel. The wide well holds a count, two
 * notes and two buttons of the same kind, each showing an item and a number. Model only swaps one
 * line of text for another on the same spot.
 */
export const BtnUseItem = button(
  'hrzq1',
  { btnBg: spare(loader), iconItem: loader, txtCount: text },
  ({ iconItem, txtCount }) =>
    stack(
      { w: 204, h: 92 },
      picture('CommonRes/button0')(FILL),
      column(
        { ...FILL, left: 12, right: 12, top: 8, bottom: 8, justify: 'center' },
        title({ style: 'button', size: 22, at: 'center' }),
        row({ gap: 6, justify: 'center' }, iconItem({ w: 36, h: 36 }), txtCount({ style: 'number', w: 70 })),
      ),
    ),
);

/**
 * The columns in both wells use this, so their contents keep the same margin of 12. With 'between'
 * the last part sits at the bottom, and in both wells that part is 88 high, so the buttons line up
 * as long as the wells are equally high. Change the height of btnFree and that of btnOnce and
 * btnTen together.
 */
const MEAL = { left: 12, right: 12, top: 12, bottom: 12, gap: 6, justify: 'between' } as const;

/**
 * Model and NormalModel are independent: the first picks desStr_0 or desStr_1, the second shows or
 * hides the price. Neither hides a button here, so btnFree, btnOnce and btnTen keep their places
 * when the beast is 'full'. HeroType goes to kindSign, which shows its sign on pages 1 and 2 but
 * not on page 0.
 */
export const GodBeastRaiseWnd = component(
  'glmw1d',
  {
    IsView: pages(2),
    imgType: spare(loader),
    Model: pages('hungry', 'full'),
    HeroType: pages(3),
    NormalModel: pages('free', 'paid'),
    comPanel: CommonFullScreenWnd,
    comEffBottom: place,
    imgHero: place,
    comEffTop: place,
    btnNextPage: BtnNext_2,
    btnPrevPage: BtnNext_2,
    imgName: loader,
    lstAttrib: list(AttribLine),
    skillIcon: GodBeastSkillIcon,
    iconFreeItem: ComCostIcon,
    btnFree: ButtonBig,
    btnOnce: BtnUseItem,
    btnTen: BtnUseItem,
    expBar: CommGreenBar,
    comSpace: place,
    txtName: text,
    txtLevel: text,
    txtFight: text,
    txtTipDesc: text,
    txtFreeDesc: text,
    txtItemCount: text,
    txtLastTime: text,
    txtNormalCount: text,
    desStr_0: text,
    desStr_1: text,
  },
  (m) => {
    // Three notes share this, and each use adds its own size: txtFreeDesc gets a height of 56,
    // while txtLastTime and txtTipDesc stand side by side in a row of 56.
    const note = { style: 'small', at: 'center', lines: 2, middle: true } as const;
    // The row of wells takes the height that the rest of the sheet leaves. Of 596, the margins of
    // 24 and 22 leave 550; the parts of 40, 2, 172 and 34 and four gaps of 8 use 280, so 270
    // remain. Anything added above the wells makes them lower.
    return stack(
      SCREEN,
      onSilk(m.comPanel)(FILL),
      onStage(
        { top: 110, bottom: 636 },
        [m.comEffBottom(MIDDLE), m.imgHero(MIDDLE), m.comEffTop(MIDDLE)],
        kindSign(m.HeroType),
        m.txtName(NAME),
        m.txtFight(POWER),
        m.imgName({ w: 56, h: 56, right: 16 }),
      ),
      m.btnPrevPage({ left: 20, top: 350, start: { Arrow: 2 } }),
      m.btnNextPage({ right: 20, top: 350 }),
      stack(
        { left: 28, right: 28, bottom: 24, h: 596 },
        picture('CommonRes/sheet')(FILL),
        column(
          { ...FILL, left: 26, right: 26, top: 24, bottom: 22, gap: 8 },
          row(
            { h: 40, gap: 14 },
            m.txtLevel({ style: 'heading', w: 150, align: 'center' }),
            m.expBar({ grow: true, align: 'center' }),
          ),
          m.comSpace({ w: 2, h: 2, align: 'center' }),
          row(
            { h: 172, gap: 14 },
            m.skillIcon,
            m.lstAttrib({ grow: true, w: 400, h: 168, gap: 8, selection: 'none' }),
          ),
          stack(
            { h: 34 },
            m.desStr_0({ ...FILL, style: 'heading', at: 'center', show: m.Model('hungry') }),
            m.desStr_1({ ...FILL, style: 'heading', at: 'center', show: m.Model('full') }),
          ),
          // What is free at times, and the best food beside it.
          row(
            { grow: true, gap: 14 },
            stack(
              { w: 226 },
              picture('CommonRes/well')(FILL),
              column(
                MEAL,
                m.txtFreeDesc({ ...note, h: 56 }),
                row(
                  { h: 34, gap: 6, justify: 'center', show: m.NormalModel('paid') },
                  m.iconFreeItem({ w: 32, h: 32 }),
                  m.txtNormalCount({ style: 'heading', size: 22, w: 130 }),
                ),
                m.btnFree({ h: 88, align: 'fill', purpose: 'other' }),
              ),
            ),
            stack(
              { grow: true, w: 300 },
              picture('CommonRes/well')(FILL),
              column(
                MEAL,
                m.txtItemCount({ style: 'heading', size: 22, at: 'center' }),
                row(
                  { h: 56, gap: 8 },
                  m.txtLastTime({ ...note, grow: true, w: 150 }),
                  m.txtTipDesc({ ...note, grow: true, w: 150 }),
                ),
                row(
                  { h: 88, gap: 12 },
                  m.btnOnce({ grow: true, w: 100, h: 88 }),
                  m.btnTen({ grow: true, w: 100, h: 88 }),
                ),
              ),
            ),
          ),
        ),
      ),
    );
  },
);
