// Who has hurt the dragon most, and the player's own place.
import { CommonWindow, ComPlayerHeadIcon, ComRankBg } from '../CommonRes';
import {
  component,
  dialog,
  FILL,
  GAP,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Shows a ranking as a list under a line of headings, with the player's own row fixed below it.
 * The list and the own row use the same cell, so both look alike and a change to the cell reaches
 * both. PLACE and SCORE are the widths of the outer columns; the cell and the headings both reckon
 * with them, so that they move together.
 */
const [PLACE, SCORE] = [104, 124];

/**
 * The name gets what the fixed columns leave. From 572 the margins take 14 and 18, and the rank,
 * the portrait and the score take 104, 84 and 124, so 228 remain, less the three gaps. That is
 * narrow, so the name may run to three lines.
 */
export const WorldBossDamageRankCell = component(
  'loromu',
  {
    ShowRankText: pages('medal', 'text'),
    bgRank: ComRankBg,
    playerIcon: ComPlayerHeadIcon,
    txtRank: text,
    txtUserName: text,
    txtScore: text,
  },
  (m) =>
    stack(
      { w: 572, h: 108 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 18, bottom: 4, gap: GAP.near },
        stack(
          { w: PLACE, h: 80 },
          m.bgRank,
          m.txtRank({ style: 'number', size: 26, at: 'center', ...FILL, show: m.ShowRankText('text') }),
        ),
        m.playerIcon({ w: 84, h: 84 }),
        m.txtUserName({ style: 'heading', size: 22, grow: true, lines: 3, middle: true }),
        m.txtScore({ style: 'heading', size: 24, at: 'right', w: SCORE }),
      ),
    ),
);

/**
 * selfInfo stands outside the list, so it stays in sight while the list scrolls.
 */
export const WorldBossDamageRankPanel = component(
  'lv8smp',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    lstRank: list(WorldBossDamageRankCell),
    selfInfo: WorldBossDamageRankCell,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
  },
  (m) => {
    // Shared by the three headings, which add only their widths; `as const` keeps the values
    // literal for the options.
    const title = { style: 'small', at: 'center' } as const;
    // The outer headings are 28 wider than their columns, 132 and 152, and the middle one grows
    // between them. The stack around the own row is 108 high, the height of the cell.
    return dialog(
      { h: 1040, frame: m.comWindow, behind: m.bgMask() },
      row(
        { h: 32, gap: GAP.near },
        m.desStr_0({ ...title, w: PLACE + 28 }),
        m.desStr_1({ ...title, grow: true }),
        m.desStr_2({ ...title, w: SCORE + 28 }),
      ),
      listPanel(m.lstRank, { empty: '@dragon.unhurt', selection: 'none' }),
      stack({ h: 108 }, m.selfInfo()),
    );
  },
);
