// The posts of the city.
import { ButtonBig, ComAttrCell_0, CommonFullScreenWnd, TabButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  FILL,
  fullScreen,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';
import { AppointHeroIcon } from './shared';

/**
 * Lays out a scrolling list of posts under two tabs, with one big button below. A row shows a
 * post's picture, name and total on the left and two hero places on the right; HasAttrib decides
 * whether the space under the name holds a plain description or a heading with a list of
 * attributes. The row is 660 wide: insets of 18 leave 624, and two icons of 130 with two gaps of
 * 14 leave 336 for the text.
 */
export const AppointCell = component(
  'hbdzb',
  {
    HasAttrib: pages('no', 'yes'),
    TileSize: pages('plain', 'palace'),
    imgBuild: loader,
    iconLeft: AppointHeroIcon,
    iconRight: AppointHeroIcon,
    lstAttrib: list(ComAttrCell_0),
    txtBuild: text,
    txtDesc: text,
    desStr: text,
    txtTotal: text,
  },
  (m) =>
    stack(
      { w: 660, h: 238 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 18, right: 18, top: 12, bottom: 18, gap: 14 },
        column(
          { grow: true, gap: 4 },
          row(
            { h: 64, gap: 12 },
            m.imgBuild({ w: 60, h: 60, align: 'center' }),
            column(
              { grow: true, justify: 'center' },
              m.txtBuild({ style: 'heading', size: 24 }),
              m.txtTotal({ style: 'small' }),
            ),
          ),
          stack(
            { grow: true },
            m.txtDesc({ style: 'small', lines: 3, left: 0, right: 0, top: 0, show: m.HasAttrib('no') }),
            column(
              { ...FILL, gap: 0, show: m.HasAttrib('yes') },
              m.desStr({ style: 'heading', size: 20 }),
              // The palace's four resources are just as high.
              m.lstAttrib({ grow: true, gap: -6, selection: 'none' }),
            ),
          ),
        ),
        m.iconLeft({ align: 'center' }),
        m.iconRight({ align: 'center' }),
      ),
    ),
);

/**
 * The list takes no selection of its own, because the things to tap are the two AppointHeroIcon
 * buttons inside a row. The tabs are passed as btnPage1, btnPage2, the reverse of their
 * declaration, so this argument order is the one to keep in step with PageIndex.
 */
export const AppointMainWnd = component(
  'hbdz0',
  {
    PageIndex: pages(2),
    comPanel: CommonFullScreenWnd,
    lstItem: list(AppointCell),
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupTab: group,
    btnOneKey: ButtonBig,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.groupTab(tabs(m.PageIndex, m.btnPage1, m.btnPage2)),
      listPanel(m.lstItem, { selection: 'none' }),
      actions(m.btnOneKey),
    ),
);
