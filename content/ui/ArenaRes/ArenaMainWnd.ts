// The arena: the player's place, whom he can challenge, and how often.
import { BtnAdd, ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon, RuleButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  list,
  listPanel,
  loader,
  picture,
  row,
  SCREEN,
  SHEET,
  stack,
  text,
} from '../form';

/**
 * Stacks a header with the rank and the resource, a list of opponents, and two rows of controls on
 * a full screen. An opponent's row runs from a number through the portrait, name, level and power
 * to the button that challenges him. Fixed widths at the left keep the rows aligned: of the 616
 * left by the insets, the number takes 76, the portrait 96 and three gaps 42, so text and button
 * share 402.
 */
export const ArenaRankCell = component(
  'r6hlj',
  {
    desStr: text,
    challengeBtn: ButtonSmall,
    playerLv: text,
    playerName: text,
    playerCell: ComPlayerHeadIcon,
    powerStr: text,
  },
  (m) =>
    stack(
      { w: 650, h: 132 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 20, top: 8, bottom: 12, gap: 14 },
        m.desStr({ style: 'number', size: 34, at: 'center', w: 76 }),
        m.playerCell({ w: 96, h: 96 }),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.playerName({ style: 'heading', size: 24 }),
          m.playerLv({ style: 'small' }),
          row(
            { gap: 6 },
            picture('CommonRes/attrib1')({ w: 30, h: 30 }),
            m.powerStr({ style: 'small', grow: true }),
          ),
        ),
        m.challengeBtn({ purpose: 'main' }),
      ),
    ),
);

/**
 * The frame comes first because it fills the screen behind the rest, and the rule button last,
 * outside the column, so that it sits at the screen's corner whatever the column holds. The label
 * desStr has a fixed width of 170, so hasChangeNum starts at the same place however long the label
 * is. The key `list` does not hide the imported function `list`, which is still what its value
 * calls.
 */
export const ArenaMainWnd = component(
  'y6nu6',
  {
    comWindow: CommonFullScreenWnd,
    addBtn: BtnAdd,
    ruleBtn: RuleButton,
    rankBtn: ButtonSmall,
    exchangeBtn: ButtonSmall,
    recordBtn: ButtonSmall,
    buZhenBtn: ButtonSmall,
    changeBtn: ButtonSmall,
    list: list(ArenaRankCell),
    loadIcon: loader,
    hasResValue: text,
    rankStr: text,
    desStr: text,
    hasChangeNum: text,
    timeStr: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.comWindow(FILL),
      column(
        SHEET,
        stack(
          { h: 200 },
          picture('ArenaRes/ground')(FILL),
          column(
            { left: 20, top: 18, w: 360, gap: 10 },
            m.rankStr({ style: 'title', size: 32 }),
            row({ gap: 8 }, m.loadIcon({ w: 44, h: 44 }), m.hasResValue({ style: 'number', grow: true })),
          ),
          row({ right: 16, bottom: 14, gap: 10 }, m.rankBtn, m.exchangeBtn),
        ),
        listPanel(m.list, { gap: 8, selection: 'none' }),
        row(
          { h: 92, gap: 10, pad: [0, 14] },
          column(
            { grow: true, gap: 4, justify: 'center' },
            row({ gap: 8 }, m.desStr({ w: 170 }), m.hasChangeNum({ style: 'heading', grow: true })),
            m.timeStr({ style: 'small' }),
          ),
          m.addBtn,
          m.changeBtn,
        ),
        row(
          { gap: 14, justify: 'center', h: 78 },
          m.recordBtn({ w: 220, h: 72 }),
          m.buZhenBtn({ w: 220, h: 72 }),
        ),
      ),
      m.ruleBtn({ left: 12, top: 12 }),
    ),
);
