// The same eight prizes on two sides: one draws for jade, the other for tickets.
import { BtnAdd, CItemButton, ComCostIcon, RuleButton } from '../CommonRes';
import {
  besideText,
  column,
  component,
  FILL,
  GAP,
  grid,
  loader,
  picture,
  place,
  row,
  sheetPage,
  stack,
  text,
} from '../form';
import { poster } from './poster';
import { RedBlueAwardIcon } from './shared';

export const RedBlueSupperzzleCell = component(
  'atjns2',
  {
    bgLoader: loader,
    titleLoader: loader,
    iconCost: ComCostIcon,
    btnRule: RuleButton,
    btnBuyLeft: CItemButton,
    btnBuyRight: CItemButton,
    btnAdd: BtnAdd,
    leftIcon_2: RedBlueAwardIcon,
    leftIcon_1: RedBlueAwardIcon,
    leftIcon_4: RedBlueAwardIcon,
    leftIcon_3: RedBlueAwardIcon,
    leftIcon_6: RedBlueAwardIcon,
    leftIcon_5: RedBlueAwardIcon,
    leftIcon_8: RedBlueAwardIcon,
    leftIcon_7: RedBlueAwardIcon,
    rightIcon_1: RedBlueAwardIcon,
    rightIcon_2: RedBlueAwardIcon,
    rightIcon_3: RedBlueAwardIcon,
    rightIcon_4: RedBlueAwardIcon,
    rightIcon_5: RedBlueAwardIcon,
    rightIcon_6: RedBlueAwardIcon,
    rightIcon_7: RedBlueAwardIcon,
    rightIcon_8: RedBlueAwardIcon,
    txtDesc: text,
    txtLastTime: text,
    txtLastCost: text,
    txtEndDesc: text,
    comHand: place,
  },
  (m) => {
    const left = [
      ...[m.leftIcon_1, m.leftIcon_2, m.leftIcon_3, m.leftIcon_4],
      ...[m.leftIcon_5, m.leftIcon_6, m.leftIcon_7, m.leftIcon_8],
    ];
    const right = [
      ...[m.rightIcon_1, m.rightIcon_2, m.rightIcon_3, m.rightIcon_4],
      ...[m.rightIcon_5, m.rightIcon_6, m.rightIcon_7, m.rightIcon_8],
    ];
    const side = (slots: typeof left, type: number, button: typeof m.btnBuyLeft) =>
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        column(
          { ...FILL, top: 18, bottom: 18, gap: GAP.near, justify: 'between' },
          grid(2, { gap: 14, align: 'center' }, ...slots.map((slot) => slot({ start: { Type: type } }))),
          button({ w: 270, h: 84, align: 'center' }),
        ),
      );
    return stack(
      { w: 750, h: 1334 },
      sheetPage(
        poster(
          { h: 262, picture: m.bgLoader, sign: m.titleLoader, rules: m.btnRule },
          m.txtDesc({ style: 'light', lines: 2 }),
          m.txtLastTime({ style: 'number' }),
        ),
        row({ grow: true, gap: GAP.near }, side(left, 0, m.btnBuyLeft), side(right, 1, m.btnBuyRight)),
        besideText(
          m.txtEndDesc({ style: 'small', lines: 2, middle: true, grow: true }),
          m.iconCost({ w: 48, h: 48 }),
          m.txtLastCost({ style: 'heading', size: 26, w: 110 }),
          m.btnAdd(),
        ),
      ),
      m.comHand({ w: 2, h: 2, left: 0, top: 0, untouchable: true }),
    );
  },
);
