// Changes one thing about the player: his name, his sex, where he lives, or his head.
import { ButtonBig, ComCostIcon, CommonWindow, TabButton } from '../CommonRes';
import {
  actions,
  button,
  column,
  component,
  dialog,
  FILL,
  field,
  group,
  input,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  selected,
  stack,
  text,
  title,
  unseen,
} from '../form';

export const HeadCell = button(
  'dra3f',
  { headloader: loader },
  ({ headloader }) =>
    stack(
      { w: 112, h: 112 },
      headloader({ left: 10, right: 10, top: 10, bottom: 10 }),
      picture('CommonRes/head')({ ...FILL, untouchable: true }),
      picture('CommonRes/selected')({ ...FILL, untouchable: true, show: selected('yes') }),
    ),
  { button: { mode: 'radio' } },
);

export const PlaceCell = button(
  'pl4ce1',
  {},
  () =>
    stack(
      { w: 190, h: 60 },
      picture('CommonRes/well')(FILL),
      title({ size: 22, at: 'center', ...FILL, left: 8, right: 8 }),
      picture('CommonRes/selected')({ ...FILL, untouchable: true, show: selected('yes') }),
    ),
  { button: { mode: 'radio' } },
);

export const RoleInfoSecondWnd = component(
  'dra37',
  {
    StateControl: pages('name', 'sex', 'place', 'head'),
    PlaceControl: pages(2),
    sexType: pages('man', 'woman'),
    FreeModel: pages('free', 'priced'),
    ShowPrompt: pages(2),
    bgMask: mask,
    comPanel: CommonWindow,
    btnSex: ButtonBig,
    btnPlace: ButtonBig,
    btnHead: ButtonBig,
    btnName: ButtonBig,
    nameCom: field,
    costCom: ComCostIcon,
    lbName: text,
    inputPrompt: text,
    txtInput: input,
    txtMoney: text,
    txtInfo_1: text,
    grpName: group,
    btnMale: TabButton,
    btnFemale: TabButton,
    grpSex: group,
    paceCom: field,
    lbPlace: text,
    txtPlace: text,
    btnPlaceBlack: ButtonBig,
    grpPlace: group,
    hitLabel: text,
    placeList: list(PlaceCell),
    grpPlaceList: group,
    headList: list(HeadCell),
  },
  (m) =>
    dialog(
      { h: 720, frame: m.comPanel, behind: m.bgMask, gap: 14 },
      m.grpName(
        column(
          { gap: 8, show: m.StateControl('name') },
          m.lbName({ style: 'small' }),
          stack(
            { h: 66 },
            m.nameCom(FILL),
            m.txtInput({ ...FILL, left: 18, right: 18, size: 26, maxChars: 6 }),
          ),
        ),
      ),
      m.grpSex(
        row(
          { gap: 20, justify: 'center', show: m.StateControl('sex') },
          m.btnMale({ w: 220, tab: m.sexType('man') }),
          m.btnFemale({ w: 220, tab: m.sexType('woman') }),
        ),
      ),
      m.grpPlace(
        row(
          { gap: 12, h: 40, show: m.StateControl('place') },
          m.lbPlace({ style: 'small', w: 150 }),
          m.txtPlace({ style: 'heading', size: 24, grow: true }),
        ),
      ),
      m.grpPlaceList(
        stack(
          { h: 420, show: m.StateControl('place') },
          m.placeList({
            ...FILL,
            layout: 'grid',
            columns: 3,
            gap: 12,
            rowsAt: 'center',
            selection: 'single',
          }),
        ),
      ),
      stack(
        { h: 380, show: m.StateControl('head') },
        m.headList({ ...FILL, layout: 'grid', columns: 4, gap: 26, rowsAt: 'center', selection: 'single' }),
      ),
      row(
        {
          gap: 8,
          h: 44,
          justify: 'center',
          show: [m.FreeModel('priced'), m.StateControl('name', 'sex', 'place')],
        },
        m.costCom({ w: 40, h: 40 }),
        m.txtMoney({ style: 'heading', size: 26, w: 160 }),
      ),
      m.hitLabel({
        style: 'small',
        at: 'center',
        show: [m.FreeModel('free'), m.StateControl('name', 'sex', 'place')],
      }),
      actions(
        m.btnName({ purpose: 'yes', show: m.StateControl('name') }),
        m.btnSex({ purpose: 'yes', show: m.StateControl('sex') }),
        m.btnPlace({ purpose: 'yes', show: m.StateControl('place') }),
        m.btnHead({ purpose: 'yes', show: m.StateControl('head') }),
      ),
      unseen(m.inputPrompt, m.txtInfo_1, m.paceCom, m.btnPlaceBlack),
    ),
);
