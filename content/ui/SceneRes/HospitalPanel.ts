// The infirmary: its beds, who lies in them, and how long the one being healed still takes.
import {
  BgItem,
  ButtonBig,
  ButtonSmall,
  CheckButton_2,
  CloseButton,
  CommGreenBar,
  CommonFullScreenWnd,
  EMoneyButton,
  TabButton,
} from '../CommonRes';
import {
  column,
  component,
  FILL,
  fullScreen,
  group,
  list,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Builds the infirmary from units set four to a row, with tabs above and the healing controls
 * below. A unit's cell has a page set for each thing that can vary, so its bar, level, frame and
 * small buttons switch independently. The panel's ActModel and CSModel choose the controls, and
 * PageIndex the tab. SIDE is the edge of a unit's square, from which the picture and the selection
 * frame are measured.
 */
const SIDE = 132;

/**
 * The picture is 20 smaller than the square and starts 10 lower, which leaves an edge of 10 all
 * round. The selection frame is 12 larger and starts 6 higher, at -2, so it stands out by 6. The
 * bar shows on every ShowBar page but 'none'; txtStatue comes after it and so is written over it,
 * but has no condition and must be emptied when there is nothing to say. The level shows on 'yes'
 * only, not on 'name'.
 */
export const ArmyUnitCell = component(
  'xzpg0s',
  {
    ActModel: pages('free', 'taken', 'add', 'locked'),
    IsSelected: pages('no', 'yes'),
    ShowBar: pages('none', 'building', 'moving', 'training', 'healing', 'waiting'),
    ShowChooice: pages('no', 'yes'),
    ShowDelBtn: pages('no', 'yes'),
    ShowInfo: pages('no', 'yes', 'name'),
    bgQuaility: BgItem,
    iconImg: loader,
    btnChoice: CheckButton_2,
    btnDel: CloseButton,
    timeBar: CommGreenBar,
    txtLevel: text,
    txtStatue: text,
  },
  (m) =>
    stack(
      { w: 160, h: 182 },
      m.bgQuaility({ w: SIDE, h: SIDE, top: 4 }),
      picture('CommonRes/add')({ w: 56, h: 56, top: 42, show: m.ActModel('add') }),
      m.iconImg({ w: SIDE - 20, h: SIDE - 20, top: 14 }),
      m.txtLevel({ style: 'number', size: 22, left: 24, w: 90, top: 10, show: m.ShowInfo('yes') }),
      picture('CommonRes/selected')({ w: SIDE + 12, h: SIDE + 12, top: -2, show: m.IsSelected('yes') }),
      m.timeBar({
        w: 142,
        h: 26,
        top: 142,
        show: m.ShowBar('building', 'moving', 'training', 'healing', 'waiting'),
      }),
      m.txtStatue({ style: 'light', size: 22, at: 'center', left: 4, right: 4, top: 140, h: 28 }),
      m.btnChoice({ right: 0, top: 0, show: m.ShowChooice('yes') }),
      m.btnDel({ right: -4, top: -8, show: m.ShowDelBtn('yes') }),
    ),
);

/**
 * One entry of the list is a row of four units, not one unit: ten units need three entries, and
 * the last has two cells to spare. Four cells of 160 and three gaps of 4 make 652.
 */
export const HospitalPanelCell = component(
  'iokmlw',
  { cell_1: ArmyUnitCell, cell_2: ArmyUnitCell, cell_3: ArmyUnitCell, cell_4: ArmyUnitCell },
  (m) => row({ gap: 4 }, m.cell_1, m.cell_2, m.cell_3, m.cell_4),
);

/**
 * ActModel 'still' shows btnStart, 'healing' shows btnAll, and 'both' shows the two together.
 * CSModel works apart from it: 'home' brings btnAdd and btnUpgrade, 'war' brings btnFast in their
 * stead. So 'home' with 'healing' leaves btnUpgrade alone in the last row. The tabs are tied to
 * PageIndex 0 to 3 in order, and a fifth tab would need a fifth page. The list takes the height
 * that the fixed rows leave, since its stack is the part that grows.
 */
export const HospitalPanel = component(
  'qe7f8i',
  {
    ActModel: pages('still', 'healing', 'both'),
    PageIndex: pages(4),
    CSModel: pages('home', 'war'),
    bgCom: CommonFullScreenWnd,
    timeBar: CommGreenBar,
    btnSingle: ButtonSmall,
    btnAll: ButtonSmall,
    btnAdd: ButtonSmall,
    btnStart: ButtonBig,
    btnUpgrade: ButtonBig,
    btnFast: EMoneyButton,
    armyList: list(HospitalPanelCell),
    txtAmount: text,
    txtTitle: text,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    groupTab: group,
  },
  (m) =>
    fullScreen(
      m.bgCom,
      m.groupTab(
        row(
          { gap: 6, justify: 'center' },
          m.btnPage1({ w: 168, tab: m.PageIndex(0) }),
          m.btnPage2({ w: 168, tab: m.PageIndex(1) }),
          m.btnPage3({ w: 168, tab: m.PageIndex(2) }),
          m.btnPage4({ w: 168, tab: m.PageIndex(3) }),
        ),
      ),
      row(
        { gap: 12, h: 66 },
        m.txtTitle({ style: 'heading', grow: true }),
        m.txtAmount({ style: 'heading', size: 24, at: 'right', w: 260 }),
        m.btnAdd({ show: m.CSModel('home') }),
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.armyList({ left: 18, right: 18, top: 20, bottom: 20, gap: 4 }),
      ),
      row(
        { gap: 14, h: 72 },
        m.timeBar({ grow: true, h: 40 }),
        m.btnAll({ show: m.ActModel('healing', 'both'), purpose: 'pay' }),
        m.btnSingle({ hidden: true, w: 1, h: 1 }),
      ),
      row(
        { gap: 24, justify: 'center', h: 88 },
        m.btnUpgrade({ show: m.CSModel('home'), purpose: 'other' }),
        column({ show: m.CSModel('war') }, m.btnFast),
        m.btnStart({ show: m.ActModel('still', 'both') }),
      ),
    ),
);
