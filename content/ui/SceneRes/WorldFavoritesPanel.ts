// Places of the world map that the player keeps: a tap leads there, and what he no longer needs is thrown away.
import {
  ButtonSmall,
  CheckButton,
  CommonWindow,
  ComPlayerHeadIcon,
  ComServerTitle,
  TabButton,
} from '../CommonRes';
import {
  area,
  button,
  component,
  dialog,
  emptyText,
  FILL,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  place,
  row,
  stack,
  strip,
  tabs,
  text,
} from '../form';

/**
 * Kept apart from the cell because comSpace is placed at half of it, 62 and 50, and so follows a
 * change of size.
 */
const LOOK = { w: 124, h: 100 } as const;

/**
 * Type decides what lies on the well: the face for a player, the tile for a free place, imgIcon
 * for a building, and both imgIcon and comSpace for a monster. bgMask covers the strip except for
 * the right 84 units, which leaves the 64 wide check button free to be tapped; widening that
 * button means raising the 84 too.
 */
export const WorldFavoritesCell = button(
  'hfp22t',
  {
    Type: pages('player', 'monster', 'building', 'free'),
    EditModel: pages('off', 'on'),
    isShowServer: pages('no', 'yes'),
    bgMask: area,
    imgTile: loader,
    comSpace: place,
    imgIcon: loader,
    faceIcon: ComPlayerHeadIcon,
    txtName: text,
    txtPos: text,
    serverNameCell: ComServerTitle,
    btnSelected: CheckButton,
  },
  (m) =>
    strip(
      {
        w: 574,
        h: 120,
        picture: stack(
          LOOK,
          picture('CommonRes/well')(FILL),
          m.imgTile({ ...FILL, left: 6, right: 6, top: 6, bottom: 6, show: m.Type('free') }),
          m.comSpace({ w: 2, h: 2, left: LOOK.w / 2, top: LOOK.h / 2, show: m.Type('monster') }),
          m.imgIcon({ ...FILL, left: 4, right: 4, top: 4, bottom: 4, show: m.Type('monster', 'building') }),
          m.faceIcon({ w: 92, h: 92, show: m.Type('player') }),
        ),
        title: m.txtName,
        end: m.btnSelected({ w: 64, show: m.EditModel('on') }),
        over: [m.bgMask({ ...FILL, right: 84 })],
      },
      row(
        { gap: 10, h: 32 },
        m.txtPos({ style: 'small', grow: true, h: 30 }),
        m.serverNameCell({ show: m.isShowServer('yes') }),
      ),
    ),
);

/**
 * IsEditModel brings out only the two extra buttons. The check buttons follow each cell's own
 * EditModel, so both have to be set when editing starts or ends. txtEmpty depends on HasPlaces,
 * which therefore has to agree with what lstCells holds. With all three buttons out, the row needs
 * 3 × 180 + 2 × 16 = 572 units.
 */
export const WorldFavoritesPanel = component(
  'qpme3w',
  {
    PageIndex: pages(3),
    IsEditModel: pages('off', 'on'),
    HasPlaces: pages('no', 'yes').from(1),
    txtEmpty: text,
    bgMask: mask,
    comPanel: CommonWindow,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    lstCells: list(WorldFavoritesCell),
    btnOption: ButtonSmall,
    btnSelectAll: ButtonSmall,
    btnDelete: ButtonSmall,
  },
  (m) =>
    dialog(
      { h: 960, frame: m.comPanel, behind: m.bgMask },
      tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3),
      listPanel(m.lstCells, { selection: 'none' }, emptyText(m.txtEmpty, m.HasPlaces('no'))),
      row(
        { gap: 16, justify: 'center', h: 76 },
        m.btnOption({ w: 180, h: 70, title: '@world.places.edit' }),
        m.btnSelectAll({ w: 180, h: 70, show: m.IsEditModel('on') }),
        m.btnDelete({ w: 180, h: 70, purpose: 'danger', show: m.IsEditModel('on') }),
      ),
    ),
);
