// Gifts for who comes at the right hours of the day.
import { ButtonBig, CMTitleLabel, ComAnimotionAndImgCell, ComItemIcon, RuleButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  sheetPage,
  spare,
  stack,
  text,
} from '../form';
import { poster } from './poster';

/**
 * Builds a page with a poster, a title and a list of gifts, and the cell for one gift. A cell
 * shows the item, its hours with a text of up to three lines, and at its end either a button or a
 * picture. getState decides between those two: `open` brings the button, `closed` the picture.
 * Both stand in one place of 180 by 96, so the texts keep their width when the state turns. The
 * three animations are marked `spare`, as the layout gives them no place.
 */
export const WxArmAnimationCell = component(
  'z0lnp2',
  {
    getState: pages('closed', 'open'),
    armNum: pages(2),
    animation_2: spare(ComAnimotionAndImgCell),
    animation_1: spare(ComAnimotionAndImgCell),
    animation_0: spare(ComAnimotionAndImgCell),
    itemCell: ComItemIcon,
    loadIcon: loader,
    getBtn: ButtonBig,
    timeStr: text,
    armValueStr: text,
  },
  (m) =>
    stack(
      { w: 660, h: 160 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 24, right: 24, bottom: 6, gap: GAP.far },
        m.itemCell({ align: 'center' }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.timeStr({ style: 'heading', size: 28 }),
          m.armValueStr({ style: 'small', lines: 3 }),
        ),
        stack(
          { w: 180, h: 96, align: 'center' },
          m.getBtn({ w: 180, show: m.getState('open') }),
          m.loadIcon({ w: 84, h: 84, show: m.getState('closed') }),
        ),
      ),
    ),
);

/**
 * The poster is 216 high instead of the 230 it would take by itself, and desStr lies on it as its
 * only text. titleBg is declared as `spare` and isn't laid out. The list comes last and can't be
 * selected from, so a gift is taken by the button in its cell.
 */
export const WxArmGetCell = component(
  'z0lnp1',
  {
    loadBg: loader,
    loadTitle: loader,
    titleBg: spare(loader),
    btnRule: RuleButton,
    titleCell: CMTitleLabel,
    list: list(WxArmAnimationCell),
    desStr: text,
  },
  (m) =>
    sheetPage(
      poster(
        { picture: m.loadBg, sign: m.loadTitle, rules: m.btnRule, h: 216 },
        m.desStr({ style: 'light', size: 24, lines: 2 }),
      ),
      m.titleCell({ w: 560, align: 'center' }),
      listPanel(m.list, { selection: 'none' }),
    ),
);
