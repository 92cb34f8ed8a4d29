// Packs with a hero: one tab for each, the hero himself, and what comes with him.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  CommonFullScreenWnd,
  ComRedDot,
} from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  pages,
  picture,
  row,
  SCENE,
  SCREEN,
  selected,
  stack,
  text,
  title,
} from '../form';

/**
 * A tab that works as a radio button: its own selected state swaps the two background pictures, so
 * no member is needed for that. The name is likewise the button's own title and not a member.
 * ShowRedDot is separate from the selection, so a tab can carry the dot in either state; the dot
 * sits 4 above the upper edge.
 */
export const SuperShopTitleCell = button(
  'sup3r1',
  { ShowRedDot: pages('off', 'on'), loadIcon: loader },
  (m) =>
    stack(
      { w: 330, h: 100 },
      picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
      picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
      row(
        { ...FILL, left: 14, right: 14, gap: GAP.near },
        m.loadIcon({ w: 76, h: 76 }),
        title({ style: 'button', size: 24, grow: true, lines: 2, middle: true, h: 70 }),
      ),
      ComRedDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    ),
  { button: { mode: 'radio' } },
);

/**
 * Lays out the screen itself instead of using `fullScreen`: the panel fills everything, and the
 * column starts 116 below the top. ViewType 'plain' hides the description and the skill button;
 * the scene, the name and the time stay. In the stack the panel comes first and the scene after
 * it, inset by 10 so that a rim of the panel remains visible. The lower block is tight: 340 less
 * the edges of 18 and 22 leaves 300, of which the list, the price line and the button take 104 +
 * 40 + 76 = 220. Title and gaps share the last 80.
 */
export const SuperShopWnd = component(
  'az2plh',
  {
    ViewType: pages('hero', 'plain'),
    comPanel: CommonFullScreenWnd,
    bgLoader: loader,
    nameLoader: loader,
    loadDes: loader,
    lstTitle: list(SuperShopTitleCell),
    lstAwards: list(ComAwardIcon),
    comAwards: CMTitleLabel,
    txtInfo_1: text,
    txtMoney: text,
    txtLastTime: text,
    checkSkillBtn: ButtonSmall,
    btnAction: ButtonBig,
  },
  (m) =>
    stack(
      SCREEN,
      m.comPanel(FILL),
      column(
        { left: 28, right: 28, top: 116, bottom: 32, gap: GAP.near },
        m.lstTitle({ layout: 'row', h: 100, gap: GAP.near }),
        stack(
          { grow: true, h: 520 },
          picture('CommonRes/nightPanel')(FILL),
          m.bgLoader({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
          m.nameLoader({ left: 24, top: 24, w: 260, h: 80 }),
          m.txtLastTime({ style: 'number', size: 26, left: 28, top: 24, w: 400 }),
          m.loadDes({ left: 24, top: 110, w: 260, h: 200, show: m.ViewType('hero') }),
          m.checkSkillBtn({ left: 24, bottom: 24, show: m.ViewType('hero') }),
        ),
        stack(
          { h: 340 },
          picture('CommonRes/nightPanel')(FILL),
          column(
            { ...FILL, left: 24, right: 24, top: 18, bottom: 22, gap: GAP.near },
            m.comAwards({ align: 'fill' }),
            m.lstAwards({ layout: 'row', h: 104, gap: 16, selection: 'none' }),
            row(
              { h: 40, gap: GAP.tight, justify: 'center' },
              m.txtInfo_1({ style: 'light', w: 330, at: 'right' }),
              picture('CommonRes/cost2')({ w: 34, h: 34 }),
              m.txtMoney({ style: 'number', size: 28, w: 150 }),
            ),
            row({ h: 76, justify: 'center' }, m.btnAction({ w: 300, purpose: 'pay' })),
          ),
        ),
      ),
    ),
);
