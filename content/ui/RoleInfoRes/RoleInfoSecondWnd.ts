// Changes one thing about the player: his name, his sex, where he lives, or his head.
import { ButtonBig, ComCostIcon, CommonWindow, TabButton } from '../CommonRes';
import {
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
  spare,
  stack,
  text,
  title,
} from '../form';

/**
 * Changes the name, sex, place or head of the player in one window, with StateControl choosing
 * which of the four is seen. That page decides three things together: the form in the upper area,
 * whether the strip for the cost appears, and which confirm button lies at the bottom. HeadCell
 * and PlaceCell are the choices in the two lists; as radio buttons in lists of single selection
 * they show their frame when chosen. HeadCell's ring is untouchable, so it does not take the tap.
 */
export const HeadCell = button(
  'dra3f',
  { headloader: loader },
  ({ headloader }) =>
    stack(
      { w: 112, h: 112 },
      headloader({ left: 10, right: 10, top: 10, bottom: 10 }),
      picture('CommonRes/head')({ ...FILL, untouchable: true }),
      picture('CommonRes/selected')({ ...FILL, show: selected('yes') }),
    ),
  { button: { mode: 'radio' } },
);

/**
 * It has no members of its own: the name of the place is the button's title. Three cells of 190
 * with two gaps of 12 make a row of 594.
 */
export const PlaceCell = button(
  'pl4ce1',
  {},
  () =>
    stack(
      { w: 190, h: 60 },
      picture('CommonRes/well')(FILL),
      title({ size: 22, at: 'center', ...FILL, left: 8, right: 8 }),
      picture('CommonRes/selected')({ ...FILL, show: selected('yes') }),
    ),
  { button: { mode: 'radio' } },
);

/**
 * A new page of StateControl needs its form, its button and, if it costs something, its name in
 * the condition of the cost strip. The head is left out there, so neither price nor hint shows for
 * it, whatever FreeModel says. For the other three, 'priced' shows the icon and the amount, 'free'
 * shows hitLabel in the same place. The place page is made of two parts with the same condition:
 * the current place in the top 40, and the list from 56 down.
 */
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
    inputPrompt: spare(text),
    txtInput: input,
    txtMoney: text,
    txtInfo_1: spare(text),
    grpName: group,
    btnMale: TabButton,
    btnFemale: TabButton,
    grpSex: group,
    paceCom: spare(field),
    lbPlace: text,
    txtPlace: text,
    btnPlaceBlack: spare(ButtonBig),
    grpPlace: group,
    hitLabel: text,
    placeList: list(PlaceCell),
    grpPlaceList: group,
    headList: list(HeadCell),
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 14 },
      stack(
        { h: 290 },
        m.grpName(
          column(
            { left: 0, right: 0, top: 70, gap: 8, show: m.StateControl('name') },
            m.lbName({ style: 'small' }),
            stack({ h: 66 }, m.nameCom(FILL), m.txtInput({ ...FILL, left: 18, right: 18, size: 26 })),
          ),
        ),
        m.grpSex(
          row(
            { left: 0, right: 0, top: 110, gap: 20, justify: 'center', show: m.StateControl('sex') },
            m.btnMale({ w: 220, tab: m.sexType('man') }),
            m.btnFemale({ w: 220, tab: m.sexType('woman') }),
          ),
        ),
        m.grpPlace(
          row(
            { left: 0, right: 0, top: 0, h: 40, gap: 12, show: m.StateControl('place') },
            m.lbPlace({ style: 'small', w: 220 }),
            m.txtPlace({ style: 'heading', size: 24, grow: true }),
          ),
        ),
        m.grpPlaceList(
          stack(
            { ...FILL, top: 56, show: m.StateControl('place') },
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
          { ...FILL, show: m.StateControl('head') },
          m.headList({ ...FILL, layout: 'grid', columns: 4, gap: 26, rowsAt: 'center', selection: 'single' }),
        ),
      ),
      stack(
        { h: 44, show: m.StateControl('name', 'sex', 'place') },
        row(
          { ...FILL, gap: 8, justify: 'center', show: m.FreeModel('priced') },
          m.costCom({ w: 40, h: 40 }),
          m.txtMoney({ style: 'heading', size: 26, w: 100 }),
        ),
        m.hitLabel({ style: 'small', at: 'center', middle: true, ...FILL, show: m.FreeModel('free') }),
      ),
      stack(
        { h: 84 },
        m.btnName({ purpose: 'yes', show: m.StateControl('name') }),
        m.btnSex({ purpose: 'yes', show: m.StateControl('sex') }),
        m.btnPlace({ purpose: 'yes', show: m.StateControl('place') }),
        m.btnHead({ purpose: 'yes', show: m.StateControl('head') }),
      ),
    ),
);
