// An alliance's building with the armies that stand in it.
import {
  BtnNext_2,
  ButtonSmall,
  ComAwardIcon,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  RoundButton,
  RuleButton,
} from '../CommonRes';
import {
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  list,
  listPanel,
  loader,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
} from '../form';

/** An army in the building. It opens to show its troops, and is as high as code says. */
export const GangBuildMarchInfoCell = component(
  'grw8gh',
  {
    StateType: pages('closed', 'open'),
    ActModel: pages('other', 'member', 'own'),
    ArmyInfo: pages('whole', 'wounded'),
    bgCom: loader,
    playerIcon: ComPlayerHeadIcon,
    txtInfoTitle: text,
    btnHidden: BtnNext_2,
    btnShow: BtnNext_2,
    btnReturn: ButtonSmall,
    btnSelfReturn: ButtonSmall,
    btnAdd: RoundButton,
    lstArms: list(ComAwardIcon),
    txtName: text,
    txtCount: text,
    txtCountTitle: text,
    txtStatue: text,
    txtHunt: text,
    txtHuntTitle: text,
  },
  (m) => {
    // Shared by the hide button, the heading and the troop list, which appear together when the
    // row opens.
    const open = { show: m.StateType('open') } as const;
    // lstArms is tied to the row's bottom edge, so its height comes from the row: at 200 it gets
    // 200 - 178 = 22 units, at 400 it gets 222. An opened row therefore has to be made higher for
    // the troops to be seen. ActModel picks one of txtStatue, btnReturn and btnSelfReturn for the
    // same space at the right, which starts at 640 - 92 - 170 = 378, clear of the name's end at
    // 368. btnShow and btnHidden share one spot too, turned opposite ways.
    return stack(
      { w: 640, h: 200 },
      picture('CommonRes/row')(FILL),
      m.bgCom(FILL),
      m.playerIcon({ left: 18, top: 22, w: 104, h: 104 }),
      m.txtName({ style: 'heading', size: 24, left: 138, top: 24, w: 230, h: 34 }),
      m.txtCountTitle({ style: 'small', left: 138, top: 66, w: 100 }),
      m.txtCount({ size: 22, left: 240, top: 66, w: 120 }),
      m.txtHuntTitle({ style: 'small', left: 138, top: 98, w: 100, show: m.ArmyInfo('wounded') }),
      m.txtHunt({ size: 22, left: 240, top: 98, w: 120, show: m.ArmyInfo('wounded') }),
      m.txtStatue({ style: 'small', at: 'right', right: 92, top: 60, w: 170, show: m.ActModel('other') }),
      m.btnReturn({ right: 92, top: 42, w: 170, h: 66, show: m.ActModel('member') }),
      m.btnSelfReturn({ right: 92, top: 42, w: 170, h: 66, show: m.ActModel('own') }),
      m.btnShow({ right: 18, top: 42, rotation: 90, show: m.StateType('closed') }),
      m.btnHidden({ right: 18, top: 42, rotation: -90, ...open }),
      m.txtInfoTitle({ style: 'heading', size: 22, left: 24, right: 24, top: 142, h: 30, ...open }),
      m.lstArms({
        left: 20,
        right: 20,
        top: 178,
        bottom: 0,
        layout: 'grid',
        columns: 4,
        gap: 36,
        rowGap: 8,
        selection: 'none',
        rowsAt: 'center',
        ...open,
      }),
      m.btnAdd({ hidden: true, left: 0, top: 0 }),
    );
  },
);

/** Strength, time, speed. */
export const InfoImageIcon = component('jpqy0b', { Type: pages(6) }, ({ Type }) =>
  stack(
    { w: 40, h: 40 },
    picture('CommonRes/attrib2')({ ...FILL, show: Type(0) }),
    picture('CommonRes/time')({ ...FILL, show: Type(3) }),
  ),
);

/**
 * One line of the building's facts. The name always takes 130 units and the value the rest, so the
 * values of all three lines start at the same place.
 */
const fact = (icon: Part, name: Piece<TextOptions>, value: Piece<TextOptions>): Part =>
  row({ gap: 10, h: 40 }, icon, name({ style: 'small', w: 130 }), value({ size: 22, grow: true }));

/**
 * On 'looks' the whole button strip is hidden; 'member' shows btnAddArmy alone, and 'officer' adds
 * btnDelete. Both are placed by fixed offsets, so btnAddArmy doesn't move when btnDelete goes: one
 * ends at 200, the other starts at 237. The facts start at 308, past the picture column's end at
 * 24 + 260 = 284, and stop 90 short of the right edge to leave room for btnRule. HasArmies decides
 * whether txtNone shows, so it has to agree with lstMarch.
 */
export const WorldGangBuildInfoMorePanel = component(
  'grw8gg',
  {
    ActModel: pages('looks', 'officer', 'member'),
    StatueFlag: pages(4),
    HasArmies: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    btnDelete: ButtonSmall,
    btnAddArmy: ButtonSmall,
    btnRule: RuleButton,
    imgLoader: loader,
    lstMarch: list(GangBuildMarchInfoCell),
    icon1: InfoImageIcon,
    icon2: InfoImageIcon,
    icon3: InfoImageIcon,
    txtTitle1: text,
    txtTitle2: text,
    txtTitle3: text,
    txtPos: text,
    txtInfo1: text,
    txtInfo2: text,
    txtInfo3: text,
    txtGangName: text,
    txtArmys: text,
    txtNone: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      stack(
        { h: 300 },
        picture('CommonRes/row')(FILL),
        column(
          { left: 24, top: 20, w: 260, gap: 6 },
          stack({ w: 260, h: 156 }, picture('CommonRes/well')(FILL), m.imgLoader({ w: 250, h: 146 })),
          m.txtPos({ style: 'small', at: 'center' }),
          m.txtGangName({ style: 'small', at: 'center', lines: 2, h: 50 }),
        ),
        column(
          { left: 308, right: 90, top: 26, gap: 12 },
          fact(m.icon1, m.txtTitle1, m.txtInfo1),
          fact(m.icon2, m.txtTitle2, m.txtInfo2),
          fact(m.icon3, m.txtTitle3, m.txtInfo3),
          m.txtArmys({ style: 'heading', size: 24 }),
        ),
        m.btnRule({ right: 20, top: 20 }),
      ),
      listPanel(m.lstMarch, { gap: 8, selection: 'none' }, emptyText(m.txtNone, m.HasArmies('no'))),
      // Members have only the one in the middle.
      stack(
        { h: 80, show: m.ActModel('officer', 'member') },
        m.btnDelete({
          left: 0,
          top: 3,
          w: 200,
          h: 74,
          show: m.ActModel('officer'),
          purpose: 'danger',
        }),
        m.btnAddArmy({ left: 237, top: 3, w: 220, h: 74, purpose: 'main' }),
      ),
    ),
);
