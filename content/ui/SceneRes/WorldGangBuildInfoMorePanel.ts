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

/** Folded up; each line of icons that code unfolds makes it higher. */
const ROW = { w: 660, h: 150 } as const;

export const GangBuildMarchInfoCell = component(
  'grw8gh',
  {
    StateType: pages('folded', 'open'),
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
  (m) =>
    stack(
      ROW,
      picture('CommonRes/row')(FILL),
      m.bgCom({ ...FILL }),
      m.playerIcon({ left: 18, top: 22, w: 104, h: 104 }),
      column(
        { left: 138, top: 20, w: 250, gap: 8 },
        m.txtName({ style: 'heading', size: 24 }),
        row({ gap: 8, h: 28 }, m.txtCountTitle({ style: 'small', w: 110 }), m.txtCount({ size: 22, w: 120 })),
        row(
          { gap: 8, h: 28, show: m.ArmyInfo('wounded') },
          m.txtHuntTitle({ style: 'small', w: 110 }),
          m.txtHunt({ size: 22, w: 120 }),
        ),
      ),
      stack(
        { right: 84, top: 42, w: 180, h: 66 },
        m.txtStatue({ style: 'small', at: 'center', middle: true, ...FILL, show: m.ActModel('other') }),
        m.btnReturn({ ...FILL, show: m.ActModel('member') }),
        m.btnSelfReturn({ ...FILL, show: m.ActModel('own') }),
      ),
      m.btnShow({ right: 16, top: 44, w: 60, h: 60, rotation: 90, show: m.StateType('folded') }),
      m.btnHidden({ right: 16, top: 44, w: 60, h: 60, rotation: -90, show: m.StateType('open') }),
      m.txtInfoTitle({ style: 'small', left: 24, top: 148, w: 300, show: m.StateType('open') }),
      m.lstArms({
        ...{ left: 20, right: 20, top: 180, h: 150, show: m.StateType('open') },
        ...{ layout: 'grid', columns: 4, gap: 8, rowGap: 8, selection: 'none', rowsAt: 'center' },
      }),
      m.btnAdd({ hidden: true }),
    ),
);

/** Strength, time, speed. */
export const InfoImageIcon = component('jpqy0b', { Type: pages(6) }, ({ Type }) =>
  stack(
    { w: 40, h: 40 },
    picture('CommonRes/attrib1')({ ...FILL, show: Type(0) }),
    picture('CommonRes/time')({ ...FILL, show: Type(3) }),
  ),
);

const fact = (icon: Part, name: Piece<TextOptions>, value: Piece<TextOptions>): Part =>
  row({ gap: 10, h: 40 }, icon, name({ style: 'small', w: 130 }), value({ size: 22, grow: true }));

export const WorldGangBuildInfoMorePanel = component(
  'grw8gg',
  {
    ActModel: pages('looks', 'officer', 'member'),
    StatueFlag: pages(4),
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
  },
  (m) =>
    fullScreen(
      m.comPanel,
      stack(
        { h: 300 },
        picture('CommonRes/row')(FILL),
        column(
          { left: 24, top: 20, w: 260, gap: 6 },
          stack({ w: 260, h: 170 }, picture('CommonRes/well')(FILL), m.imgLoader({ w: 250, h: 160 })),
          m.txtPos({ style: 'small', at: 'center' }),
          m.txtGangName({ style: 'small', at: 'center' }),
        ),
        column(
          { left: 308, right: 90, top: 26, gap: 12 },
          fact(m.icon1({ hidden: true, w: 0 }), m.txtTitle1, m.txtInfo1),
          fact(m.icon2, m.txtTitle2, m.txtInfo2),
          fact(m.icon3, m.txtTitle3, m.txtInfo3),
          m.txtArmys({ style: 'heading', size: 24 }),
        ),
        m.btnRule({ right: 20, top: 20 }),
      ),
      listPanel(m.lstMarch, { gap: 8, selection: 'none' }),
      row(
        { gap: 24, justify: 'center', h: 80, show: m.ActModel('officer', 'member') },
        m.btnDelete({ w: 220, h: 74, show: m.ActModel('officer'), start: { ButtonColor: 0 } }),
        m.btnAddArmy({ w: 220, h: 74, start: { ButtonColor: 1 } }),
      ),
    ),
);
