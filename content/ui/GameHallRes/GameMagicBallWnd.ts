// The ball game: chains of one colour are drawn over the board until the time is up.
import { ButtonSmall, CommGreenBar, CommonFullScreenWnd, GameTimeStep, RuleButton } from '../CommonRes';
import {
  type Box,
  button,
  column,
  component,
  drawing,
  FILL,
  GAP,
  group,
  list,
  loader,
  movie,
  pages,
  picture,
  place,
  row,
  SCREEN,
  spare,
  stack,
  text,
} from '../form';
import { START, startPage } from './shared';

/** Of a ball with the room around it. */
const CELL = 112;
const COLUMNS = 6;
const BOARD = CELL * COLUMNS;

export const BtnLevel = button('cpkv1k', { Level: pages(4), imgLoader: loader }, (m) =>
  stack({ w: 150, h: 150 }, m.imgLoader(FILL)),
);

/** Half of the line between two balls: from the middle of this one to the edge, or to the corner. */
function half(degrees: number, show: ReturnType<ReturnType<typeof pages>>): Box {
  const isCorner = degrees % 90 !== 0;
  const [w, h] = [(CELL / 2) * (isCorner ? Math.SQRT2 : 1) + 6, 18];
  const angle = (degrees * Math.PI) / 180;
  const middle = [CELL / 2 + (Math.cos(angle) * w) / 2, CELL / 2 + (Math.sin(angle) * w) / 2];
  const [x = 0, y = 0] = middle;
  const look = { fill: 0xffe9a0, fillAlpha: 0.95, radius: 8, rotation: degrees, show };
  return drawing({ left: Math.round(x - w / 2), top: Math.round(y - h / 2), w: Math.round(w), h, ...look });
}

export const MagicBallBgCell = component(
  'hrxxe',
  {
    TopLeft: pages(2),
    Top: pages(2),
    TopRight: pages(2),
    Left: pages(2),
    Right: pages(2),
    BottomLeft: pages(2),
    BottomRight: pages(2),
    Bottom: pages(2),
  },
  (m) =>
    stack(
      { w: CELL, h: CELL },
      half(0, m.Right(1)),
      half(45, m.BottomRight(1)),
      half(90, m.Bottom(1)),
      half(135, m.BottomLeft(1)),
      half(180, m.Left(1)),
      half(225, m.TopLeft(1)),
      half(270, m.Top(1)),
      half(315, m.TopRight(1)),
    ),
);

export const MagicBallCell = button('hrxxb', { Type: pages(4), IsSelected: pages(2) }, (m) =>
  stack(
    { w: CELL, h: CELL },
    picture('CommonRes/glow')({ w: 150, h: 150, show: m.IsSelected(1) }),
    picture('GameHallRes/ball0')({ w: 96, h: 96, by: m.Type.pictures('GameHallRes/ball') }),
  ),
);

/** Points that rise from the board and fade. */
export const ScoreCell = component('hrxxh', { txtScore: text, movHidden: movie }, (m) => {
  const score = m.txtScore({
    style: 'title',
    size: 72,
    stroke: 8,
    at: 'center',
    w: 300,
    h: 100,
    centred: true,
  });
  return stack(
    { w: 300, h: 100 },
    score,
    m.movHidden(
      { box: score, property: 'alpha', at: 0, from: 1, to: 1 },
      { box: score, property: 'scaleX', at: 0, lasts: 160, from: 0.5, to: 1, ease: 'cubicOut' },
      { box: score, property: 'scaleY', at: 0, lasts: 160, from: 0.5, to: 1, ease: 'cubicOut' },
      { box: score, property: 'y', at: 0, lasts: 900, from: 0, to: -110, ease: 'cubicOut' },
      { box: score, property: 'alpha', at: 500, lasts: 400, from: 1, to: 0 },
    ),
  );
});

export const GameMagicBallWnd = component(
  'hrxx4',
  {
    PageIndex: pages('start', 'ready', 'game'),
    Level: pages(4),
    ...START,
    comPanel: CommonFullScreenWnd,
    btnCurrent: BtnLevel,
    btnLeft: BtnLevel,
    btnRight: BtnLevel,
    btnRank: ButtonSmall,
    btnAwardView: ButtonSmall,
    btnRule: RuleButton,
    btnGameHelp: ButtonSmall,
    txtType: text,
    txtTypeScore: text,
    groupStart: group,
    comSpace: spare(place),
    barTime: CommGreenBar,
    lstBg: list(MagicBallBgCell),
    lstIcon: list(MagicBallCell),
    movScore1: ScoreCell,
    movScore2: ScoreCell,
    movScore3: ScoreCell,
    movDeal: movie,
    txtScore: text,
    txtLastTime: text,
    btnLevel: BtnLevel,
    groupGame: group,
    mcTime: GameTimeStep,
  },
  (m) => {
    const board = { w: BOARD, h: BOARD, layout: 'grid', columns: COLUMNS, gap: 0 } as const;
    const balls = m.lstIcon({ ...board, selection: 'none', centred: true });
    return stack(
      SCREEN,
      m.comPanel(FILL),
      m.btnRule({ left: 12, top: 12 }),
      m.groupStart(
        startPage(
          m,
          m.PageIndex('start'),
          row(
            { h: 190, gap: GAP.far, justify: 'center' },
            m.btnLeft({ w: 120, h: 120 }),
            m.btnCurrent({ w: 190, h: 190 }),
            m.btnRight({ w: 120, h: 120 }),
          ),
          m.txtType({ style: 'heading', at: 'center' }),
          m.txtTypeScore({ at: 'center' }),
        ),
      ),
      m.mcTime({ show: m.PageIndex('ready') }),
      m.groupGame(
        stack(
          { left: 0, right: 0, top: 96, bottom: 0, show: m.PageIndex('game') },
          picture('CommonRes/dark')({ left: 16, right: 16, top: 36, h: 168 }),
          row(
            { left: 40, right: 40, top: 36, h: 168, gap: GAP.far },
            m.btnLevel({ w: 130, h: 130 }),
            column(
              { grow: true, gap: GAP.near, justify: 'center' },
              m.txtScore({ style: 'title', size: 46, at: 'center' }),
              m.barTime({ h: 34 }),
              m.txtLastTime({ style: 'number', at: 'center' }),
            ),
          ),
          column(
            { left: 0, right: 0, top: 244, bottom: 0, justify: 'center' },
            stack(
              { w: BOARD + 40, h: BOARD + 40, align: 'center' },
              picture('CommonRes/nightPanel')(FILL),
              m.lstBg(board),
              balls,
              ...[m.movScore1, m.movScore2, m.movScore3].map((score) => score({ untouchable: true })),
            ),
          ),
          m.movDeal(
            { box: balls, property: 'alpha', at: 0, lasts: 160, from: 0.2, to: 1 },
            { box: balls, property: 'scaleX', at: 0, lasts: 200, from: 0.9, to: 1, ease: 'cubicOut' },
            { box: balls, property: 'scaleY', at: 0, lasts: 200, from: 0.9, to: 1, ease: 'cubicOut' },
          ),
        ),
      ),
    );
  },
);
