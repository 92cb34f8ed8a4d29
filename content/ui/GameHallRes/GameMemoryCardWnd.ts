// The memory game: two cards at a time are turned until the time is up.
import { ButtonSmall, CommonFullScreenWnd, GameTimeStep, RuleButton } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  group,
  list,
  loader,
  mask,
  movie,
  pages,
  picture,
  row,
  SCREEN,
  spare,
  stack,
  text,
} from '../form';
import { START, startPage } from './shared';

const CARD = { w: 156, h: 190 } as const;
/** ms for half a turn. */
const HALF = 110;
const FACES = 8;

export const MomoryCardCell = button(
  'nqlho',
  {
    IsSelected: pages('no', 'yes'),
    CardType: pages(FACES + 1),
    imgLoader: loader,
    imgSelected: loader,
    MovOpen: movie,
    MovClose: movie,
    MovLight: movie,
    MovStart: movie,
  },
  (m) => {
    const back = picture('GameHallRes/back')({ ...CARD, centred: true });
    const face = picture('GameHallRes/face1')({
      ...CARD,
      centred: true,
      by: m.CardType.pictures('GameHallRes/face', 1, FACES),
    });
    const glow = picture('CommonRes/glow')({ w: 260, h: 260, alpha: 0, centred: true, untouchable: true });
    const turn = (from: typeof back, to: typeof back) =>
      [
        { box: from, property: 'scaleX', at: 0, lasts: HALF, from: 1, to: 0 },
        { box: to, property: 'scaleX', at: 0, from: 0, to: 0 },
        { box: to, property: 'scaleX', at: HALF, lasts: HALF, from: 0, to: 1 },
      ] as const;
    return stack(
      CARD,
      glow,
      back,
      face,
      m.imgLoader({ ...FILL, hidden: true }),
      m.imgSelected({ ...FILL, hidden: true }),
      m.MovOpen(...turn(back, face)),
      m.MovClose(...turn(face, back)),
      m.MovLight(
        { box: glow, property: 'alpha', at: 0, lasts: 140, from: 0, to: 1 },
        { box: glow, property: 'alpha', at: 140, lasts: 260, from: 1, to: 0 },
        { box: face, property: 'alpha', at: 160, lasts: 240, from: 1, to: 0 },
      ),
      m.MovStart(
        { box: face, property: 'scaleX', at: 0, from: 0, to: 0 },
        { box: face, property: 'alpha', at: 0, from: 1, to: 1 },
        { box: glow, property: 'alpha', at: 0, from: 0, to: 0 },
        { box: back, property: 'scaleX', at: 0, from: 1, to: 1 },
        { box: back, property: 'scaleY', at: 0, lasts: 220, from: 0.6, to: 1, ease: 'cubicOut' },
      ),
    );
  },
);

const STARS = [1, 2, 3];

export const GameMemoryCardWnd = component(
  'nqlhk',
  {
    PageIndex: pages('start', 'ready', 'game'),
    IsPause: pages('no', 'yes'),
    Start: pages(4),
    ...START,
    comPanel: CommonFullScreenWnd,
    lstCards: list(MomoryCardCell),
    txtScore: text,
    txtComb: text,
    desStr_0: text,
    desStr_1: text,
    desStr_2: spare(text),
    txtLastTime: text,
    fontMask: spare(mask),
    btnContinue: spare(ButtonSmall),
    btnAwardView2: ButtonSmall,
    gameMain: group,
    btnRule: RuleButton,
    btnRank: ButtonSmall,
    btnAwardView: ButtonSmall,
    btnGameHelp: ButtonSmall,
    groupStart: group,
    mcTime: GameTimeStep,
  },
  (m) =>
    stack(
      SCREEN,
      m.comPanel(FILL),
      m.btnRule({ left: 12, top: 12 }),
      m.groupStart(
        startPage(
          m,
          m.PageIndex('start'),
          m.desStr_0({ style: 'heading', size: 34, at: 'center', lines: 2, middle: true }),
          m.desStr_1({ size: 26, at: 'center', lines: 3, middle: true }),
        ),
      ),
      m.mcTime({ show: m.PageIndex('ready') }),
      m.gameMain(
        stack(
          { left: 0, right: 0, top: 96, bottom: 0, show: m.PageIndex('game') },
          picture('CommonRes/dark')({ left: 16, right: 16, top: 36, h: 168 }),
          column(
            { left: 40, right: 40, top: 36, h: 168, gap: GAP.near, justify: 'center' },
            row(
              { justify: 'center', gap: GAP.near, h: 72 },
              picture('GameHallRes/time'),
              m.txtLastTime({ style: 'title', size: 56, w: 150 }),
              ...STARS.map((star) =>
                stack(
                  { w: 60, h: 60 },
                  picture('CommonRes/star')({ ...FILL, alpha: 0.3, grayed: true }),
                  picture('CommonRes/star')({ ...FILL, show: m.Start(...STARS.filter((at) => at >= star)) }),
                ),
              ),
            ),
            row(
              { gap: GAP.far, h: 40 },
              m.txtScore({ style: 'number', size: 28, at: 'center', grow: true }),
              m.txtComb({ style: 'number', size: 28, at: 'center', grow: true }),
            ),
          ),
          column(
            { left: 0, right: 0, top: 244, bottom: 0, gap: GAP.near, justify: 'center' },
            m.lstCards({
              h: 4 * CARD.h + 3 * 12,
              w: 4 * CARD.w + 3 * 12,
              align: 'center',
              layout: 'grid',
              columns: 4,
              gap: 12,
              selection: 'none',
            }),
            row({ justify: 'center', h: 76 }, m.btnAwardView2({ w: 220 })),
          ),
        ),
      ),
    ),
);
