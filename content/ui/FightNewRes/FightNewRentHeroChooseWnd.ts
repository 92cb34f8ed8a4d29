// FightNewRentHeroChooseWnd: hires a hero of the alliance for a battle of the expedition.
import {
  ButtonBig,
  ComAttrCell_5,
  ComHeroIcon,
  ComHeroRentCell,
  CommonFullScreenWnd,
  TabButton,
} from '../CommonRes';
import {
  column,
  component,
  FILL,
  fullScreen,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

export const FightNewRentHeroChooseWnd = component(
  'noz02u',
  {
    isChooseData: pages('nobody', 'chosen'),
    comWindow: CommonFullScreenWnd,
    btnBg: loader,
    rentBtn: ButtonBig,
    heroCell: ComHeroIcon,
    hasRentNum: text,
    buyRentNum: text,
    tabList: list(TabButton),
    list: list(ComHeroRentCell),
    attrList: list(ComAttrCell_5),
    heroName: text,
  },
  (m) =>
    fullScreen(
      m.comWindow,
      stack(
        { h: 232 },
        picture('CommonRes/well')(FILL),
        row(
          { ...FILL, left: 18, right: 18, top: 14, bottom: 14, gap: 20 },
          m.heroCell({ w: 160, h: 204 }),
          column(
            { grow: true, gap: 6, justify: 'center' },
            m.heroName({ style: 'heading', size: 28, show: m.isChooseData('chosen') }),
            m.attrList({ h: 140, gap: 0, show: m.isChooseData('chosen') }),
          ),
        ),
      ),
      m.tabList({ layout: 'row', h: 66, gap: 6 }),
      listPanel(m.list, { empty: '@alliance.lend.none', gap: 8 }),
      row(
        { h: 90, gap: 16 },
        column(
          { grow: true, justify: 'center', gap: 4 },
          m.hasRentNum({ style: 'heading', size: 24 }),
          m.buyRentNum({ style: 'small' }),
        ),
        m.rentBtn({ w: 260, h: 80 }),
      ),
      m.btnBg({ w: 1, h: 1, hidden: true }),
    ),
);
