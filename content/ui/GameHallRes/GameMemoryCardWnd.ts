// The memory game: two cards at a time are turned until the time is up.
import {
  ButtonBig,
  ButtonSmall,
  CommonFullScreenWnd,
  GameTimeStep,
  RoundButton,
  RuleButton,
} from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  group,
  list,
  loader,
  mask,
  movie,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { GameTimeSelectCell, GameTimeSelectInfo } from './shared';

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

/** A fan of cards, for the start page. */
const fan = () =>
  stack(
    { h: 320 },
    ...[1, 3, 7, 6, 8].map((face, i) =>
      picture(`GameHallRes/face${face}`)({
        ...CARD,
        left: 115 + i * 70,
        top: 40 + Math.abs(i - 2) * 16,
        rotation: (i - 2) * 12,
        centred: true,
      }),
    ),
  );

export const GameMemoryCardWnd = component(
  'nqlhk',
  {
    PageIndex: pages('start', 'ready', 'game'),
    IsPause: pages('no', 'yes'),
    Start: pages(4),
    ShowAddButton: pages('no', 'yes'),
    MenuModel: pages('none', 'closed', 'open'),
    comPanel: CommonFullScreenWnd,
    lstCards: list(MomoryCardCell),
    txtScore: text,
    txtComb: text,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    txtLastTime: text,
    fontMask: mask,
    btnContinue: ButtonSmall,
    btnAwardView2: ButtonSmall,
    gameMain: group,
    btnStart: ButtonBig,
    btnAdd: RoundButton,
    btnRule: RuleButton,
    btnRank: ButtonSmall,
    btnAwardView: ButtonSmall,
    btnGameHelp: RuleButton,
    comMenu: GameTimeSelectInfo,
    txtLastCount: text,
    txtCostNum: text,
    txtActivityTime: text,
    groupStart: group,
    mcTime: GameTimeStep,
    menuMask: mask,
    menuBgMask: mask,
    lstMenu: list(GameTimeSelectCell),
  },
  (m) =>
    fullScreen(
      m.comPanel,
      stack(
        { grow: true },
        m.groupStart(
          column(
            { ...FILL, left: 30, right: 30, gap: GAP.far, justify: 'center', show: m.PageIndex('start') },
            fan(),
            m.desStr_0({ style: 'heading', at: 'center', lines: 2, middle: true }),
            m.desStr_1({ at: 'center', lines: 3, middle: true }),
            m.txtLastCount({ style: 'heading', size: 24, at: 'center' }),
            m.txtActivityTime({ style: 'small', at: 'center' }),
            m.btnStart({ align: 'center', w: 300, h: 90 }),
            row(
              { justify: 'center', gap: GAP.near, h: 76 },
              m.btnRank({ w: 190 }),
              m.btnAwardView({ w: 190 }),
              m.btnRule,
            ),
          ),
        ),
        m.mcTime({ show: m.PageIndex('ready') }),
        // For the game hall, where plays cost coins.
        ...[m.desStr_2, m.txtCostNum, m.btnAdd, m.btnGameHelp, m.btnContinue, m.comMenu, m.lstMenu].map(
          (part) => (part as typeof m.btnAdd)({ w: 200, h: 60, hidden: true }),
        ),
        ...[m.fontMask, m.menuMask, m.menuBgMask].map((part) => part({ w: 200, h: 60, hidden: true })),
        m.gameMain(
          column(
            { ...FILL, left: 6, right: 6, top: 14, gap: GAP.near, show: m.PageIndex('game') },
            row(
              { h: 70, gap: GAP.near, pad: [0, 12] },
              picture('GameHallRes/time'),
              m.txtLastTime({ style: 'number', size: 40, w: 90 }),
              m.txtScore({ style: 'heading', at: 'center', grow: true }),
              ...[1, 2, 3].map((star) =>
                stack(
                  { w: 46, h: 46 },
                  picture('CommonRes/star')({ w: 46, h: 46, alpha: 0.25 }),
                  picture('CommonRes/star')({
                    w: 46,
                    h: 46,
                    show: m.Start(...[1, 2, 3].filter((level) => level >= star)),
                  }),
                ),
              ),
            ),
            m.txtComb({ at: 'center' }),
            m.lstCards({ h: 800, w: 662, align: 'center', layout: 'grid', columns: 4, gap: 12 }),
            row({ justify: 'center', h: 76 }, m.btnAwardView2({ w: 220 })),
          ),
        ),
      ),
    ),
);
