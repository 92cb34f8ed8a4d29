// The dragon's visit: which wave it is, how long it lasts, and the way to each of the beasts.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import {
  bar,
  button,
  column,
  component,
  dialog,
  FILL,
  inPanel,
  list,
  own,
  pages,
  picture,
  place,
  row,
  stack,
  text,
} from '../form';

/**
 * The red picture sits 4 units inside the back on each side, so at 240 by 30 it has 232 by 22 to
 * fill. The title comes last to lie over both pictures.
 */
export const HPSlider = bar('xrqjix', { txtTitle: text }, ({ txtTitle }) =>
  stack(
    { w: 240, h: 30 },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture('CommonRes/barRed'))({ left: 4, right: 4, top: 4, bottom: 4 }),
    txtTitle({ style: 'light', size: 22, at: 'center', ...FILL }),
  ),
);

/**
 * One slot of 116 holds either the fight or the wait: 'alive' shows the health bar, distance and
 * jump button (30 + 8 + 66 = 104 high), 'away' shows txtTime over two lines. On 'other' neither
 * shows, while title and name stay. comSpace is a point in the middle of the well's width, 117 + 1
 * = 118 of 236.
 */
export const WorldBossBossInfo = component(
  'hv4r4h',
  {
    Model: pages('alive', 'away', 'other'),
    comSpace: place,
    txtTitle: text,
    txtBossName: text,
    txtDistance: text,
    txtTime: text,
    hpBar: HPSlider,
    btnJump: ButtonSmall,
  },
  (m) =>
    stack(
      { w: 600, h: 236 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 16, right: 16, top: 14, bottom: 14, gap: 18 },
        stack(
          { w: 236, h: 208 },
          picture('CommonRes/well')(FILL),
          m.comSpace({ w: 2, h: 2, left: 117, top: 100 }),
        ),
        column(
          { grow: true, gap: 8, justify: 'center' },
          m.txtTitle({ style: 'small' }),
          m.txtBossName({ style: 'heading', size: 30 }),
          stack(
            { h: 116 },
            column(
              { ...FILL, gap: 8, show: m.Model('alive') },
              row({ gap: 8, h: 30 }, m.hpBar({ h: 30, grow: true })),
              row(
                { gap: 8, h: 66 },
                m.txtDistance({ style: 'small', grow: true }),
                m.btnJump({ w: 156, h: 66 }),
              ),
            ),
            m.txtTime({ style: 'body', lines: 2, middle: true, ...FILL, show: m.Model('away') }),
          ),
        ),
      ),
    ),
);

/**
 * Pieces are placed by hand in a cell of 184 by 200, so moving one means checking its neighbours:
 * the bar starts at 162, just under the distance, which ends at 136 + 24 = 160. comSpace is
 * centred at 91 + 1 = 92, half the width.
 */
export const WorldBossMonsterCell = button(
  'vt0nx1',
  {
    IsDead: pages('no', 'yes'),
    comSpace: place,
    txtInfo_1: text,
    txtDistance: text,
    hpBar: HPSlider,
  },
  (m) =>
    stack(
      { w: 184, h: 200 },
      picture('CommonRes/row')(FILL),
      m.comSpace({ w: 2, h: 2, left: 91, top: 54 }),
      m.txtInfo_1({ style: 'small', at: 'center', left: 10, right: 10, top: 112, h: 26 }),
      m.txtDistance({ style: 'small', size: 22, at: 'center', left: 10, right: 10, top: 136, h: 24 }),
      m.hpBar({ left: 12, right: 12, top: 162, h: 28 }),
    ),
);

/**
 * Three cells of 184 with two gaps of 8 need 568 of the 602 units, so a wider cell or gap soon
 * costs a column.
 */
export const WorldBossMonsterList = component(
  'gp88tj',
  { txtTitle: text, lstMonster: list(WorldBossMonsterCell) },
  ({ txtTitle, lstMonster }) =>
    column(
      { w: 602, h: 520, gap: 6 },
      txtTitle({ style: 'heading', size: 24, at: 'center', h: 32 }),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        inPanel(lstMonster, { layout: 'grid', columns: 3, gap: 8 }),
      ),
    ),
);

/**
 * StepModel decides what fills the 236 high slot: txtRefrechTime on 'waiting' and 'young',
 * bossInfo on 'dragon'. The slot is as high as bossInfo, so the monster list below doesn't move
 * when the step changes. bossInfo is 600 wide against the list's 602, hence its left of 1.
 */
export const WorldBossListPanel = component(
  'm4m9js',
  {
    StepModel: pages('waiting', 'young', 'dragon'),
    ShowLastTime: pages(2),
    comWindow: CommonWindow,
    txtStep: text,
    txtLastCount: text,
    txtLastTime: text,
    txtRefrechTime: text,
    bossInfo: WorldBossBossInfo,
    monstList: WorldBossMonsterList,
  },
  (m) =>
    dialog(
      { h: 1050, frame: m.comWindow },
      row(
        { gap: 10, h: 32 },
        m.txtStep({ style: 'heading', size: 24, w: 130 }),
        m.txtLastCount({ style: 'small', grow: true, at: 'center' }),
        m.txtLastTime({ style: 'small', w: 210, at: 'right' }),
      ),
      stack(
        { h: 236 },
        stack(
          { ...FILL, show: m.StepModel('waiting', 'young') },
          picture('CommonRes/nightPanel')(FILL),
          m.txtRefrechTime({ style: 'light', size: 28, lines: 2, at: 'center', middle: true, ...FILL }),
        ),
        m.bossInfo({ left: 1, top: 0, show: m.StepModel('dragon') }),
      ),
      m.monstList({ grow: true }),
    ),
);
