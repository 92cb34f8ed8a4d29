// An army on the world map: its troops and heroes and what it gathers, or all armies of a rally.
import { BtnNext_2, ComAwardIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  group,
  list,
  loader,
  mask,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { MarchArmyInfo } from './shared';

/** One army of a rally. It opens to show its troops, and is as high as code says. */
export const MarchInfoCell = component(
  'wybsxu',
  {
    StateType: pages('closed', 'open'),
    bgCom: loader,
    playerIcon: ComPlayerHeadIcon,
    txtName: text,
    txtCount: text,
    txtInfo_1: text,
    txtInfo_2: text,
    lstArms: list(ComAwardIcon),
    btnShow: BtnNext_2,
    btnHidden: BtnNext_2,
  },
  (m) => {
    // Spread into the parts that belong to the open state, so that the hide button, txtInfo_2 and
    // the list of arms come and go together.
    const open = { show: m.StateType('open') } as const;
    // A height of 200 suits the closed cell. The list of arms starts at 186 and is 160 high, so it
    // ends at 346, and an open cell must be given at least that much. The two arrow buttons share
    // one spot, turned opposite ways, and StateType shows one of them at a time.
    return stack(
      { w: 580, h: 200 },
      picture('CommonRes/row')(FILL),
      m.bgCom(FILL),
      m.playerIcon({ left: 20, top: 26, w: 108, h: 108 }),
      m.txtName({ style: 'heading', left: 144, right: 96, top: 34, h: 36 }),
      m.txtInfo_1({ style: 'small', left: 144, top: 80, w: 120 }),
      m.txtCount({ size: 22, left: 270, top: 80, w: 180 }),
      m.btnShow({ right: 22, top: 46, rotation: 90, show: m.StateType('closed') }),
      m.btnHidden({ right: 22, top: 46, rotation: -90, ...open }),
      m.txtInfo_2({ style: 'heading', size: 22, left: 24, right: 24, top: 150, h: 30, ...open }),
      m.lstArms({
        left: 20,
        right: 20,
        top: 186,
        h: 160,
        layout: 'grid',
        columns: 4,
        gap: 4,
        rowGap: 30,
        selection: 'none',
        rowsAt: 'center',
        ...open,
      }),
    );
  },
);

/**
 * Both parts arrive already styled; only the height and the gap are set here, so every line of the
 * gathering block keeps the same rhythm.
 */
const fact = (name: Part, value: Part): Part => row({ h: 30, gap: 10 }, name, value);

/**
 * PlayerModel decides what fills the body: armyInfo on 'alone', lstMarch on 'rally', both in the
 * same stack. PanelType bears on the gathering block and on nothing else in this layout.
 */
export const WorldMarchInfoPanel = component(
  'qhrgcl',
  {
    PanelType: pages('army', 'gathers'),
    PlayerModel: pages('alone', 'rally'),
    bgMask: mask,
    comPanel: CommonWindow,
    armyInfo: MarchArmyInfo,
    lstMarch: list(MarchInfoCell),
    imgLoader: loader,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtLev: text,
    txtPos: text,
    txtAmount: text,
    txtLastTime: text,
    txtUseTime: text,
    groupInfo: group,
  },
  (m) => {
    // The fixed width makes the three values start at the same place, however long a name is.
    const name = { style: 'small', w: 170 } as const;
    const value = { size: 22, grow: true, at: 'right' } as const;
    // Names a page of each switch, since the gathering block belongs to a single army and would
    // otherwise lie under the list of a rally.
    const gathers = { show: [m.PanelType('gathers'), m.PlayerModel('alone')] };
    // armyInfo hangs from the top and is 562 high by its own layout, while the gathering block
    // stands on the bottom with 232. The body therefore needs at least 794, or the two overlap.
    return dialog(
      { h: 940, frame: m.comPanel, behind: m.bgMask() },
      stack(
        { grow: true },
        m.armyInfo({ left: 0, top: 0, show: m.PlayerModel('alone') }),
        m.groupInfo(
          stack(
            { left: 0, right: 0, bottom: 0, h: 232, ...gathers },
            picture('CommonRes/row')({ ...FILL, ...gathers }),
            row(
              { ...FILL, left: 20, right: 24, top: 14, bottom: 14, gap: 18, ...gathers },
              column(
                { w: 170, gap: 2, justify: 'center' },
                m.imgLoader({ w: 170, h: 116 }),
                m.txtLev({ style: 'small', at: 'center' }),
                m.txtPos({ style: 'small', at: 'center' }),
              ),
              column(
                { grow: true, gap: 14, justify: 'center' },
                fact(m.txtInfo_1(name), m.txtAmount(value)),
                fact(m.txtInfo_2(name), m.txtUseTime(value)),
                fact(m.txtInfo_3(name), m.txtLastTime(value)),
              ),
            ),
          ),
        ),
        m.lstMarch({ ...FILL, gap: 8, selection: 'none', rowsAt: 'center', show: m.PlayerModel('rally') }),
      ),
    );
  },
);
