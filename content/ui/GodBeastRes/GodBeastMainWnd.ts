// The divine beasts: one is chosen, and hatched, fed or shown in the city.
import { ButtonBig, ComGodBestIcon, CommGreenBar, CommonFullScreenWnd, ComRedDot } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  gap,
  list,
  loader,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
  title,
} from '../form';
import { AttribLine, ExpProgressBar, GodBeastSkillIcon } from './shared';

export const BtnRaise = button(
  'dvasp',
  { ShowRedDot: pages('off', 'on'), redDot: ComRedDot },
  ({ ShowRedDot, redDot }) =>
    stack(
      { w: 220, h: 76 },
      picture('CommonRes/button3')(FILL),
      title({ style: 'button', at: 'center', ...FILL, left: 18, right: 18 }),
      redDot({ right: -6, top: -6, show: ShowRedDot('on') }),
    ),
);

export const GodBeastMainWnd = component(
  'hrzq2',
  {
    Model: pages('egg', 'hatched', 'shown', 'full', 'fullShown', 'hatching'),
    comPanel: CommonFullScreenWnd,
    lstBeast: list(ComGodBestIcon),
    comEffBottom: place,
    imgHero: loader,
    comEffTop: place,
    btnHatch: ButtonBig,
    btnRaise: BtnRaise,
    skillIcon: GodBeastSkillIcon,
    btnView: ButtonBig,
    btnFast: ButtonBig,
    barTime: ExpProgressBar,
    expBar: CommGreenBar,
    lstAttrib: list(AttribLine),
    txtName: text,
    txtLevel: text,
    txtFight: text,
    desStr_0: text,
    desStr_1: text,
  },
  (m) => {
    const hatched = m.Model('hatched', 'shown', 'full', 'fullShown');
    const centre = { w: 2, h: 2, top: 300 } as const;
    return stack(
      SCREEN,
      m.comPanel(FILL),
      m.lstBeast({ layout: 'row', left: 20, right: 20, top: 112, h: 172, gap: 12, selection: 'none' }),
      stack(
        { left: 0, right: 0, top: 290, bottom: 470 },
        m.comEffBottom(centre),
        m.imgHero({ w: 420, h: 420, top: 30, by: m.Model.changes({ alpha: { 0: 0.35, 5: 0.6 } }) }),
        m.comEffTop(centre),
        stack(
          { w: 470, h: 92, bottom: 4 },
          picture('CommonRes/dark')(FILL),
          m.txtName({ style: 'number', size: 30, at: 'center', left: 20, right: 20, top: 8 }),
          m.txtFight({ style: 'light', at: 'center', left: 20, right: 20, bottom: 10, show: hatched }),
        ),
      ),
      stack(
        { left: 28, right: 28, bottom: 24, h: 436 },
        picture('CommonRes/sheet')(FILL),
        column(
          { ...FILL, left: 30, right: 30, top: 24, bottom: 22, gap: 10 },
          stack(
            { h: 40 },
            row(
              { ...FILL, gap: 14, show: hatched },
              m.txtLevel({ style: 'heading', w: 150, align: 'center' }),
              m.expBar({ grow: true, align: 'center' }),
            ),
            row(
              { ...FILL, gap: 14, show: m.Model('hatching') },
              m.desStr_1({ style: 'heading', w: 150, align: 'center' }),
              m.barTime({ grow: true, align: 'center' }),
            ),
          ),
          m.desStr_0({ style: 'heading', size: 24 }),
          row(
            { h: 152, gap: 14 },
            m.skillIcon,
            m.lstAttrib({ grow: true, w: 400, h: 150, gap: 4, selection: 'none' }),
          ),
          gap(),
          stack(
            { h: 80 },
            m.btnHatch({ show: m.Model('egg') }),
            m.btnFast({ start: { ButtonColor: 1 }, show: m.Model('hatching') }),
            row(
              { gap: 24, justify: 'center', show: hatched },
              m.btnView({ start: { ButtonColor: 2 } }),
              m.btnRaise,
            ),
          ),
        ),
      ),
    );
  },
);
