// The player's talents: several plans, each a tree in three branches.
import {
  BtnTalentActive,
  ButtonSmall,
  ComCostIcon,
  CommonFullScreenWnd,
  ComPlayerTalentIcon,
} from '../CommonRes';
import {
  button,
  COLOR,
  column,
  component,
  FILL,
  fullScreen,
  group,
  list,
  onSilk,
  pages,
  picture,
  row,
  selected,
  stack,
  text,
  title,
} from '../form';
import { PlayerCollegeCell, plans } from './shared';

/**
 * Shows the player's talents as a grid for one branch of one plan. PageIndex picks among seven
 * plans, CollegeType among three branches, and IsActive tells whether the plan on view is the one
 * in force. The branch buttons are radio buttons that swap tabOff for tabOn when selected. Their
 * own title is the number at the right, while the name goes into txtName. Type counts from 1,
 * matching the pictures type1 to type3, whereas CollegeType counts from 0: the second button has
 * Type 2 and tab page 1.
 */
export const BtnPlayerCollegeType = button(
  'rv9u2d',
  { Type: pages(4), txtName: text },
  (m) =>
    stack(
      { w: 220, h: 66 },
      picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
      picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
      picture('CommonRes/type1')({ w: 40, h: 40, left: 14, by: m.Type.pictures('CommonRes/type', 1, 3) }),
      m.txtName({ style: 'button', size: 24, left: 60, right: 58, h: 40 }),
      title({ style: 'number', size: 24, at: 'right', right: 14, w: 50, h: 40 }),
    ),
  { button: { mode: 'radio' } },
);

/**
 * The button's own title is the price beside the icon; the caption goes into txtInfo. The option
 * price names the member iconCost as a string, so the two must be renamed together.
 */
export const BtnPlayerCollegeReset = button(
  'rv9u2f',
  { iconCost: ComCostIcon, txtInfo: text },
  (m) =>
    stack(
      { w: 190, h: 76 },
      picture('CommonRes/button2')(FILL),
      column(
        { ...FILL, left: 10, right: 10, top: 6, bottom: 8, justify: 'center' },
        m.txtInfo({ style: 'button', size: 22, at: 'center' }),
        row(
          { gap: 6, justify: 'center' },
          m.iconCost({ w: 28, h: 28 }),
          title({ style: 'number', size: 22, w: 80 }),
        ),
      ),
    ),
  { price: 'iconCost' },
);

/**
 * The seven btnModel buttons go to plans together with the seven pages of PageIndex, so both
 * counts must change together. btnCurrent repeats the plan on view and is untouchable, so it takes
 * no taps. The tip and txtInfo_2 lie in the same strip of 32 but follow different controllers;
 * with both on 'yes' they are drawn over each other. btnActive disappears once IsActive is 'yes',
 * while btnReset stays. The grid leaves no gap, so neighbouring cells of the tree touch.
 */
export const PlayerCollegeWnd = component(
  'rv9u28',
  {
    PageIndex: pages(7),
    CollegeType: pages(3),
    IsActive: pages('no', 'yes'),
    ShowExchangeTip: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    BtnEdit: ButtonSmall,
    btnModel_1: ComPlayerTalentIcon,
    btnModel_2: ComPlayerTalentIcon,
    btnModel_3: ComPlayerTalentIcon,
    btnModel_4: ComPlayerTalentIcon,
    btnModel_5: ComPlayerTalentIcon,
    btnModel_6: ComPlayerTalentIcon,
    btnModel_7: ComPlayerTalentIcon,
    pageGroup: group,
    btnType1: BtnPlayerCollegeType,
    btnType2: BtnPlayerCollegeType,
    btnType3: BtnPlayerCollegeType,
    typeGroup: group,
    btnCurrent: ComPlayerTalentIcon,
    btnActive: BtnTalentActive,
    btnReset: BtnPlayerCollegeReset,
    lstColleges: list(PlayerCollegeCell),
    txtDesInfo: text,
    txtCurName: text,
    txtInfo_1: text,
    txtInfo_2: text,
    txtLastPoint: text,
    txtExchangeTip: text,
  },
  (m) =>
    fullScreen(
      onSilk(m.comPanel),
      m.pageGroup(
        row(
          { h: 108, justify: 'between' },
          ...plans(m.PageIndex, [
            m.btnModel_1,
            m.btnModel_2,
            m.btnModel_3,
            m.btnModel_4,
            m.btnModel_5,
            m.btnModel_6,
            m.btnModel_7,
          ]),
        ),
      ),
      stack(
        { h: 176 },
        picture('CommonRes/sheet')(FILL),
        row(
          { ...FILL, left: 22, right: 22, top: 14, bottom: 18, gap: 16 },
          m.btnCurrent({ untouchable: true }),
          column(
            { grow: true, gap: 6, justify: 'center' },
            row(
              { h: 54, gap: 8 },
              m.txtCurName({ style: 'heading', grow: true }),
              m.BtnEdit({ w: 120, h: 54 }),
            ),
            row(
              { h: 32, gap: 8 },
              m.txtInfo_1({ size: 22, grow: true }),
              m.txtLastPoint({ style: 'heading', size: 26, color: COLOR.jade, w: 90, at: 'right' }),
            ),
            stack(
              { h: 32 },
              m.txtExchangeTip({ style: 'small', ...FILL, show: m.ShowExchangeTip('yes') }),
              m.txtInfo_2({ size: 22, color: COLOR.jade, ...FILL, show: m.IsActive('yes') }),
            ),
          ),
          column(
            { w: 190, gap: 4, justify: 'center' },
            m.btnActive({ w: 190, h: 70, show: m.IsActive('no') }),
            m.btnReset({ h: 70 }),
          ),
        ),
      ),
      m.typeGroup(
        row(
          { justify: 'between' },
          m.btnType1({ tab: m.CollegeType(0), start: { Type: 1 } }),
          m.btnType2({ tab: m.CollegeType(1), start: { Type: 2 } }),
          m.btnType3({ tab: m.CollegeType(2), start: { Type: 3 } }),
        ),
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.lstColleges({
          left: 35,
          right: 35,
          top: 18,
          bottom: 16,
          layout: 'grid',
          columns: 3,
          gap: 0,
          selection: 'none',
        }),
      ),
      m.txtDesInfo({ style: 'light', at: 'center', lines: 2, middle: true }),
    ),
);
