// The way into the alliance's hunt: how often the player may still go, and what he has shot.
import { ButtonBig, ButtonSmall, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  loader,
  onSilk,
  type Part,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Builds the entrance screen of the hunt: a picture with the rules button and a caption, two score
 * rows, two side buttons and the button that starts the game. The helper gives both score rows the
 * same frame, and the window only supplies a name and a value for each. The texts for scores and
 * time arrive from outside.
 */
const sum = (name: Part, value: Part): Box =>
  stack(
    { h: 84 },
    picture('CommonRes/row')(FILL),
    row({ ...FILL, left: 24, right: 24, bottom: 6, gap: GAP.near }, name, value),
  );

export const HuntingMainWnd = component(
  'rcpphz',
  {
    btnBg: spare(loader),
    comWindow: CommonFullScreenWnd,
    loadBg: loader,
    imgAD: loader,
    btnRank: ButtonSmall,
    btnAward: ButtonSmall,
    btnLogin: ButtonBig,
    btnRule: RuleButton,
    txtBattleTime: text,
    txtInfo1: text,
    txtTotalScore: text,
    txtInfo2: text,
    txtToDayScore: text,
  },
  (m) => {
    const name = { style: 'heading', size: 26, grow: true } as const;
    // The fixed width keeps the two numbers in one column, while the names take whatever is left
    // of the row.
    const value = { style: 'heading', size: 32, at: 'right', w: 200 } as const;
    // The stack with the picture is the growing part and takes the height the rows below do not
    // need. The caption is 80 high and stands 8 above the bottom, so it ends 88 up and stays
    // within the shade of 96, which keeps it legible over the picture. Today's score comes before
    // the total, although its parts carry the number 2.
    return fullScreen(
      onSilk(m.comWindow),
      stack(
        { grow: true, align: 'fill' },
        m.loadBg({ ...FILL, fill: 'cover' }),
        m.imgAD({ w: 300, h: 300 }),
        picture('CommonRes/shade')({ left: 0, right: 0, bottom: 0, h: 96 }),
        text({
          style: 'light',
          size: 26,
          text: '@hunting.about',
          at: 'center',
          lines: 2,
          middle: true,
          left: 24,
          right: 24,
          bottom: 8,
          h: 80,
        }),
        m.btnRule({ right: 12, top: 12 }),
      ),
      sum(m.txtInfo2(name), m.txtToDayScore(value)),
      sum(m.txtInfo1(name), m.txtTotalScore(value)),
      row({ h: 84, gap: GAP.far, justify: 'center' }, m.btnRank({ w: 240 }), m.btnAward({ w: 240 })),
      column(
        { gap: GAP.near },
        m.txtBattleTime({ style: 'light', size: 26, at: 'center' }),
        m.btnLogin({ w: 320, align: 'center', purpose: 'main' }),
      ),
    );
  },
);
