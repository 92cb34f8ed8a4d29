// FightHallWnd: who defends the city, who has come to help, and the teams that are kept for battles.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComArmyIcon,
  ComAwardIcon,
  ComGodBestIcon,
  ComHeroIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  ComPlayerTalentIcon,
  TabButton,
} from '../CommonRes';
import {
  type Box,
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  gap,
  group,
  list,
  type Part,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';

/** As high as a hero needs for his face above his stars and name. */
const HERO = { w: 142, h: 192 } as const;
const BEAST = { w: 108, h: 129 } as const;
const TALENT = { w: 108, h: 108 } as const;
/**
 * The edges come after FILL so that they win over its own. FightTeamCell overrides the sides once
 * more, with 14.
 */
const INSIDE = { ...FILL, left: 18, right: 18, top: 12, bottom: 12 } as const;

/** Of a team: as wide as the sheets, so that six troops stand beside each other. */
const TEAM = { w: 690, h: 398 } as const;

/**
 * The picture fills the sheet behind a column that loses 24 of the height to its margins. A sheet
 * of 280 therefore holds 256, enough for rows of 44 and 192 with the gap of 8 between them.
 */
const sheet = (h: number, ...parts: Part[]): Box =>
  stack({ h, align: 'fill' }, picture('CommonRes/row')(FILL), column({ ...INSIDE, gap: 8 }, ...parts));

/**
 * The heights fit exactly: 398 less 24 of margin is 374, and 60 + 192 + 106 with two gaps of 8 is
 * 374 as well. A row that grows here needs a higher TEAM.
 */
export const FightTeamCell = component(
  'kxc86m',
  {
    ShowInfo: pages('locked', 'empty', 'kept'),
    comHero1: ComHeroIcon,
    comHero2: ComHeroIcon,
    iconTalent: ComPlayerTalentIcon,
    comGodBeastA: ComGodBestIcon,
    btnSet: ButtonSmall,
    lstArms: list(ComArmyIcon),
    txtTeamID: text,
    desStr: text,
    txtDesc: text,
  },
  (m) => {
    // Shared by the heroes' row and the troops, so that both come and go together.
    const kept = { show: m.ShowInfo('kept') } as const;
    // One place for two texts, which never meet because one belongs to 'empty' and the other to
    // 'locked'. It starts at 80, below the heading row that ends at 12 + 60 = 72.
    const words = {
      style: 'small',
      size: 24,
      lines: 2,
      at: 'center',
      middle: true,
      left: 40,
      right: 40,
      top: 80,
      bottom: 0,
    } as const;
    return stack(
      TEAM,
      picture('CommonRes/row')(FILL),
      column(
        { ...INSIDE, left: 14, right: 14, gap: 8, closes: true },
        row(
          { h: 60, gap: 12 },
          m.txtTeamID({ style: 'heading', grow: true }),
          m.btnSet({ h: 60, show: m.ShowInfo('empty', 'kept') }),
        ),
        row(
          { h: 192, gap: 14, ...kept },
          m.comHero1(HERO),
          m.comHero2(HERO),
          gap(),
          m.comGodBeastA(BEAST),
          m.iconTalent(TALENT),
        ),
        m.lstArms({ layout: 'row', h: 106, ...kept }),
      ),
      m.desStr({ ...words, show: m.ShowInfo('empty') }),
      m.txtDesc({ ...words, show: m.ShowInfo('locked') }),
    );
  },
);

/**
 * IsInCity chooses what stands under the amount: the time bar on 'marching', the time as text on
 * 'here', neither on 'unknown'. The box is 124 high, while the title starts at 122 and the troops
 * reach from 184 to 288, so an open cell needs room below that this layout does not set.
 */
export const FightHallHelpCell = component(
  'mb4p3i',
  {
    StateControl: pages('folded', 'open'),
    bgCom: picture('CommonRes/row'),
    btnShow: BtnNext_2,
    btnHidden: BtnNext_2,
    IsInCity: pages('unknown', 'marching', 'here'),
    playerIcon: ComPlayerHeadIcon,
    timeBar: CommGreenBar,
    btnRepat: ButtonSmall,
    titleCell: CMTitleLabel,
    lstArms: list(ComAwardIcon),
    txtName: text,
    txtTime: text,
    txtAmount: text,
  },
  (m) => {
    // The title, the troops and btnHidden follow this one condition. btnShow has the opposite page
    // and the same square, so one of the two buttons is there in either state.
    const open = { show: m.StateControl('open') } as const;
    return stack(
      { w: 660, h: 124 },
      m.bgCom(FILL),
      row(
        { left: 18, right: 14, top: 12, h: 100, gap: 12 },
        m.playerIcon({ w: 92, h: 92 }),
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.txtName({ style: 'heading', size: 26 }),
          m.txtAmount({ style: 'small' }),
          m.timeBar({ h: 26, w: 260, show: m.IsInCity('marching') }),
          m.txtTime({ style: 'small', show: m.IsInCity('here') }),
        ),
        m.btnRepat({ h: 60 }),
        stack(
          { w: 64, h: 64 },
          m.btnShow({ show: m.StateControl('folded') }),
          m.btnHidden({ start: { Arrow: 1 }, ...open }),
        ),
      ),
      m.titleCell({ top: 122, ...open }),
      m.lstArms({
        left: 30,
        right: 30,
        top: 184,
        h: 104,
        layout: 'grid',
        columns: 4,
        gap: 40,
        rowGap: 10,
        selection: 'none',
        ...open,
      }),
    );
  },
);

/**
 * PageIndex chooses between the defence and the kept teams. ShowList governs only the text for an
 * empty list of helpers; it is set apart from the list, so the two have to be kept in step.
 */
export const FightHallWnd = component(
  'mb4p2w',
  {
    ShowList: pages('no', 'yes'),
    PageIndex: pages('defence', 'teams'),
    comBg: CommonFullScreenWnd,
    btnUpgrade: ButtonBig,
    btnRecord: ButtonSmall,
    iconTalent: ComPlayerTalentIcon,
    comHero1: ComHeroIcon,
    comHero2: ComHeroIcon,
    comGodBeastA: ComGodBestIcon,
    comGodBeastB: ComGodBestIcon,
    lstHelp: list(FightHallHelpCell),
    desStr_0: text,
    txtTotal: text,
    txtTotal2: text,
    desStr_1: text,
    titleCell_0: CMTitleLabel,
    titleCell_1: CMTitleLabel,
    lstTeams: list(FightTeamCell),
    tButton2: TabButton,
    tButton1: TabButton,
    menuGroup: group,
  },
  (m) => {
    // Two sheets of fixed height stand above, and the helpers' list takes what is left. In a sheet
    // 690 wide there is room for 654: two heroes, the talent and two beasts need 608, the five
    // gaps 40, so only 6 remain and nothing more fits in that row.
    const defence = column(
      { ...FILL, gap: 12, show: m.PageIndex('defence') },
      sheet(
        280,
        row({ h: 44, gap: 16 }, m.titleCell_0({ w: 290 }), m.titleCell_1({ w: 290 })),
        row(
          { h: 192, gap: 8 },
          m.comHero1(HERO),
          m.comHero2(HERO),
          m.iconTalent(TALENT),
          gap(),
          m.comGodBeastA(BEAST),
          m.comGodBeastB(BEAST),
        ),
      ),
      sheet(
        96,
        row(
          { h: 68, gap: 12 },
          column(
            { grow: true, justify: 'center' },
            m.txtTotal2({ style: 'small' }),
            m.txtTotal({ style: 'heading', size: 24 }),
          ),
          m.btnRecord({ w: 210, h: 62 }),
          m.btnUpgrade({ w: 170, h: 66 }),
        ),
      ),
      stack(
        { grow: true, align: 'fill' },
        picture('CommonRes/nightPanel')(FILL),
        m.lstHelp({ left: 14, right: 14, top: 16, bottom: 16, rowsAt: 'center' }),
        emptyText(m.desStr_1, m.ShowList('no')),
      ),
      m.desStr_0({ style: 'small', at: 'center' }),
    );
    // Both pages fill the same space and PageIndex shows one of them. The tabs are handed over
    // with button 1 first, though the parts name button 2 first.
    return fullScreen(
      m.comBg,
      m.menuGroup(tabs(m.PageIndex, m.tButton1, m.tButton2)),
      stack(
        { grow: true, align: 'fill' },
        defence,
        m.lstTeams({ ...FILL, rowsAt: 'center', show: m.PageIndex('teams') }),
      ),
    );
  },
);
