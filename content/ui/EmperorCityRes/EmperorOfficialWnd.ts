// The court: who reigns before the screen of dragons, and below him all who hold an office.
import { ButtonBig, ButtonSmall, CMTitleLabel, CommonFullScreenWnd } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { band, EmperorOfficalIcon, EmperorUserIcon } from './shared';

/**
 * Shows the ruler in a picture with buttons, and the court as a list below it. That list has one
 * cell type for three kinds of entry: EmperorOfficeCell turns by its type page into a title, a row
 * of four offices or a block of four choices. EmperorOfficalInfoCom holds the list, and the window
 * lets it grow under the picture. The cells share WIDTH, so the kinds line up.
 */
const WIDTH = 660;

/**
 * The icon ends at 12 + 72 = 84 and the name begins at 138 - 6 - 46 = 86. The selection picture
 * comes last so that it lies over both.
 */
export const EmperorResChooseCell = button(
  'hzxwxd',
  { IsSelected: pages('no', 'yes'), imgLoader: loader, txtName: text },
  (m) =>
    stack(
      { w: 148, h: 138 },
      picture('CommonRes/row')(FILL),
      m.imgLoader({ w: 72, h: 72, top: 12 }),
      m.txtName({
        style: 'small',
        at: 'center',
        left: 8,
        right: 8,
        lines: 2,
        middle: true,
        h: 46,
        bottom: 6,
      }),
      picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
    ),
);

/**
 * Between the insets 628 is left; four choices of 148 take 592, so three gaps can be 12 each at
 * most.
 */
export const EmperorEnactCell = component(
  'jqpb0n',
  {
    desStr_0: text,
    resCell_0: EmperorResChooseCell,
    resCell_1: EmperorResChooseCell,
    resCell_2: EmperorResChooseCell,
    resCell_3: EmperorResChooseCell,
    desStr_1: text,
    btn: ButtonBig,
  },
  (m) =>
    stack(
      { w: WIDTH, h: 356 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 16, right: 16, top: 14, bottom: 16, gap: GAP.tight },
        m.desStr_0({ style: 'heading', at: 'center' }),
        m.desStr_1({ style: 'small', at: 'center' }),
        row({ gap: GAP.near, justify: 'center' }, m.resCell_0, m.resCell_1, m.resCell_2, m.resCell_3),
        m.btn({ align: 'center', purpose: 'main' }),
      ),
    ),
);

/**
 * Four icons of 156 take 624 of the 660, which again allows gaps of 12 at most.
 */
export const EmperorOfficeGroupCell = component(
  'd5xhe5',
  {
    job_0: EmperorOfficalIcon,
    job_1: EmperorOfficalIcon,
    job_2: EmperorOfficalIcon,
    job_3: EmperorOfficalIcon,
  },
  (m) => row({ w: WIDTH, gap: GAP.near }, m.job_0, m.job_1, m.job_2, m.job_3),
);

/**
 * The 356 is the height of enactCell, so the two must change together; the row of offices needs
 * only 202.
 */
export const EmperorOfficeCell = component(
  'dip1jh',
  {
    type: pages('title', 'offices', 'bonus'),
    enactCell: EmperorEnactCell,
    jobGroupCell: EmperorOfficeGroupCell,
    jobStr: CMTitleLabel,
  },
  (m) =>
    stack(
      { w: WIDTH, h: 356 },
      m.jobStr({ top: 2, show: m.type('title') }),
      m.jobGroupCell({ top: 0, show: m.type('offices') }),
      m.enactCell({ top: 0, late: true, show: m.type('bonus') }),
    ),
);

export const EmperorOfficalInfoCom = component(
  'memj7s',
  { desStr: text, list: list(EmperorOfficeCell) },
  (m) =>
    column(
      { w: 694, h: 720, gap: GAP.tight },
      m.desStr({ style: 'small', at: 'center' }),
      listPanel(m.list, { gap: 10 }),
    ),
);

/**
 * The name keeps 150 free on both sides so that it stays centred and clear of btnEdit, which
 * covers 130 + 6 = 136 on the right.
 */
export const EmperorOfficialWnd = component(
  'qnigiw',
  {
    btnEdit: ButtonSmall,
    btnJoin: ButtonSmall,
    btnJump: ButtonSmall,
    comPanel: CommonFullScreenWnd,
    headIcon: EmperorUserIcon,
    jobInfoCell: EmperorOfficalInfoCom,
    loadBg: loader,
    txtCName: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      stack(
        { h: 426 },
        m.loadBg({ ...FILL, fill: 'cover' }),
        band(
          { left: 0, right: 0, top: 0, h: 60 },
          m.txtCName({ style: 'number', size: 28, at: 'center', ...FILL, left: 150, right: 150 }),
        ),
        m.btnEdit({ w: 130, h: 56, right: 6, top: 2, title: '@23324' }),
        m.headIcon({ top: 92 }),
        m.btnJump({ w: 200, left: 12, bottom: 10, title: '@54948' }),
        m.btnJoin({ w: 200, right: 12, bottom: 10, purpose: 'main' }),
      ),
      m.jobInfoCell({ grow: true }),
    ),
);
