// The divine beasts: one is chosen, and hatched, fed or shown in the city.
import {
  BtnNext_2,
  ButtonBig,
  ComGodBestIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComRedDot,
} from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  gap,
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
import {
  AttribLine,
  ExpProgressBar,
  GodBeastSkillIcon,
  kindSign,
  MIDDLE,
  NAME,
  onStage,
  POWER,
} from './shared';

/**
 * Lays out the window for one chosen beast: the stage above, a row of beasts between two arrows,
 * and a sheet with level, skill, attributes and buttons at the bottom. The page of Model decides
 * what the sheet shows: 'egg' has a text and the hatch button, 'hatching' a time bar and the fast
 * button, and the other four pages have level, experience and the pair for viewing and raising.
 * The button for raising is a component of its own, since it carries a red dot that its own page
 * set turns on.
 */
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
    imgType: spare(loader),
    Model: pages('egg', 'hatched', 'shown', 'full', 'fullShown', 'hatching'),
    HeroType: pages(3),
    comPanel: CommonFullScreenWnd,
    lstBeast: list(ComGodBestIcon),
    comEffBottom: place,
    imgHero: place,
    comEffTop: place,
    btnHatch: ButtonBig,
    btnNextPage: BtnNext_2,
    btnPrevPage: BtnNext_2,
    btnRaise: BtnRaise,
    skillIcon: GodBeastSkillIcon,
    btnView: ButtonBig,
    btnFast: ButtonBig,
    barTime: ExpProgressBar,
    imgName: loader,
    expBar: CommGreenBar,
    lstAttrib: list(AttribLine),
    txtName: text,
    txtLevel: text,
    txtFight: text,
    desStr_0: text,
    desStr_1: text,
  },
  (m) => {
    // The four pages on which the beast is out of its egg. The fight value, the level row and the
    // last pair of buttons all hang on this one set. A further page of Model has to be named here,
    // or beside 'egg' or 'hatching' below, or the top line of the sheet and its button line stay
    // empty on it.
    const hatched = m.Model('hatched', 'shown', 'full', 'fullShown');
    // The heights fit together from the bottom: the sheet reaches from 24 to 428, the list from
    // 438 to 610, and the stage begins at 620, which leaves 10 between each two. Whoever makes one
    // of them higher must move those above it.
    return stack(
      SCREEN,
      onSilk(m.comPanel)(FILL),
      onStage(
        { top: 106, bottom: 620 },
        [m.comEffBottom(MIDDLE), m.imgHero(MIDDLE), m.comEffTop(MIDDLE)],
        kindSign(m.HeroType),
        m.txtName(NAME),
        m.txtFight({ ...POWER, show: hatched }),
        m.imgName({ w: 56, h: 56, right: 16 }),
      ),
      m.btnPrevPage({ left: 40, bottom: 486, start: { Arrow: 2 } }),
      // Three in view: the one in the middle is chosen.
      m.lstBeast({ layout: 'row', w: 456, h: 172, bottom: 438, gap: 30, selection: 'none' }),
      m.btnNextPage({ right: 40, bottom: 486 }),
      stack(
        { left: 28, right: 28, bottom: 24, h: 404 },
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
            m.desStr_0({ ...FILL, style: 'heading', at: 'center', show: m.Model('egg') }),
          ),
          row(
            { h: 172, gap: 14 },
            m.skillIcon,
            m.lstAttrib({ grow: true, w: 400, h: 168, gap: 8, selection: 'none' }),
          ),
          gap(),
          stack(
            { h: 80 },
            m.btnHatch({ show: m.Model('egg') }),
            m.btnFast({ show: m.Model('hatching') }),
            row({ gap: 24, justify: 'center', show: hatched }, m.btnView({ purpose: 'other' }), m.btnRaise),
          ),
        ),
      ),
    );
  },
);
