// Plans an army: who goes, who leads, and whether it's enough.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComArmyIcon,
  ComArrowSmall,
  ComCostIcon,
  ComGodBestIcon,
  ComHeroIcon,
  CommonFullScreenWnd,
  ComPlayerTalentIcon,
  GroupSlider,
  RoundButton,
  RuleButton,
} from '../CommonRes';
import {
  type Box,
  button,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  fullScreen,
  gap,
  group,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

export const FightPlanArmyCell = component(
  'ca1p19',
  {
    ShowFlag: pages('none', 'beats', 'beaten'),
    btnMax: ButtonSmall,
    barCount: GroupSlider,
    btnAdd: RoundButton,
    btnDel: RoundButton,
    armIcon: ComArmyIcon,
    comFlag: ComArrowSmall,
    txtArmName: text,
    txtCount: text,
  },
  (m) =>
    stack(
      { w: 690, h: 132 },
      picture('CommonRes/row')(FILL),
      m.armIcon({ left: 16, w: 104, h: 104 }),
      m.comFlag({ left: 88, top: 6, w: 34, h: 34, show: m.ShowFlag('beats', 'beaten') }),
      m.txtArmName({ style: 'heading', size: 24, left: 136, top: 12, w: 272, h: 32 }),
      m.txtCount({ style: 'heading', size: 24, right: 132, top: 12, w: 150, h: 32, at: 'right' }),
      m.barCount({ left: 130, right: 122, bottom: 8 }),
      m.btnMax({ right: 14, w: 100, h: 60, bottom: 16 }),
      m.btnAdd({ w: 1, h: 1, hidden: true, left: 0, top: 0 }),
      m.btnDel({ w: 1, h: 1, hidden: true, left: 0, top: 0 }),
    ),
);

export const BtnTeamFlag = button(
  'ca1p1e',
  {
    IconType: pages('none', 'infantry', 'cavalry', 'ranged'),
    IsSelected: pages('no', 'yes'),
    txtIndex: text,
  },
  ({ IconType, IsSelected, txtIndex }) =>
    stack(
      { w: 76, h: 84 },
      picture('CommonRes/tabOff')(FILL),
      picture('CommonRes/tabOn')({ ...FILL, show: IsSelected('yes') }),
      picture('CommonRes/army0')({
        w: 40,
        h: 40,
        top: 8,
        show: IconType('infantry', 'cavalry', 'ranged'),
        by: IconType.changes({ icon: { 1: 'CommonRes/army0', 2: 'CommonRes/army1', 3: 'CommonRes/army2' } }),
      }),
      txtIndex({ style: 'number', size: 22, at: 'center', left: 6, right: 6, bottom: 6 }),
    ),
);

export const FightPlanSelectInfo = component(
  'hnad1h',
  {
    SelectType: pages('count', 'level', 'speed'),
    sprMask: mask,
    btnSpeed: ButtonSmall,
    btnLevel: ButtonSmall,
    btnCount: ButtonSmall,
  },
  (m) => {
    const order = (button: typeof m.btnCount, page: 'count' | 'level' | 'speed') =>
      stack(
        { w: 180, h: 66 },
        button(FILL),
        picture('CommonRes/selected')({ ...FILL, show: m.SelectType(page) }),
      );
    return stack(
      { w: 750, h: 1334 },
      m.sprMask({ fillAlpha: 0.2 }),
      stack(
        { left: 30, bottom: 120, w: 220, h: 250 },
        picture('CommonRes/nightPanel')(FILL),
        column(
          { ...FILL, top: 20, bottom: 20, gap: 8, justify: 'center' },
          order(m.btnCount, 'count'),
          order(m.btnLevel, 'level'),
          order(m.btnSpeed, 'speed'),
        ),
      ),
    );
  },
);

export const GroupHero = component(
  'hwo52y',
  {
    rentHero: pages('no', 'yes'),
    HeroStatue: pages(4),
    ShowDel_1: pages('no', 'yes'),
    ShowDel_2: pages('no', 'yes'),
    ShowDel_3: pages('no', 'yes'),
    heroIcon1: ComHeroIcon,
    heroIcon2: ComHeroIcon,
    heroIcon3: ComHeroIcon,
    iconGodBeast: ComGodBestIcon,
    btnDel_1: RoundButton,
    btnDel_2: RoundButton,
    btnDel_3: RoundButton,
    titleCell_0: CMTitleLabel,
    titleCell_1: CMTitleLabel,
    txtHeroCount: text,
    rentHeroNumStr: text,
    desStr_0: spare(text),
  },
  (m) => {
    const place = (hero: Box, remove: Box): Box => stack({ w: 138, h: 194 }, hero, remove);
    /** As drawn, faces and all, but a little smaller. */
    const card = { scale: 0.86 } as const;
    const cross = { right: -10, top: -6, w: 44, h: 44 } as const;
    return stack(
      { w: 690, h: 212 },
      picture('CommonRes/well')(FILL),
      row(
        { ...FILL, left: 14, right: 14, gap: 14 },
        place(m.heroIcon1(card), m.btnDel_1({ ...cross, show: m.ShowDel_1('yes') })),
        place(m.heroIcon2(card), m.btnDel_2({ ...cross, show: m.ShowDel_2('yes') })),
        stack(
          { w: 138, h: 194, show: m.rentHero('yes') },
          m.heroIcon3(card),
          m.btnDel_3({ ...cross, show: m.ShowDel_3('yes') }),
        ),
        gap(),
        m.iconGodBeast({ w: 118, h: 141 }),
      ),
      m.rentHeroNumStr({
        left: 462,
        top: 150,
        w: 90,
        h: 52,
        style: 'small',
        size: 22,
        lines: 2,
        at: 'center',
        show: m.rentHero('yes'),
      }),
      m.txtHeroCount({ w: 1, h: 1, hidden: true, left: 0, top: 0 }),
      m.titleCell_0({ w: 1, h: 1, hidden: true, left: 0, top: 0 }),
      m.titleCell_1({ w: 1, h: 1, hidden: true, left: 0, top: 0 }),
    );
  },
);

export const PlayerSkillSmallIcon = component('luj82h', { bgLoader: loader, iconLoader: loader }, (m) =>
  stack({ w: 72, h: 72 }, m.bgLoader(FILL), m.iconLoader({ left: 8, right: 8, top: 8, bottom: 8 })),
);

export const FightTeamLine = component(
  'lou930',
  { IsSelected: pages('no', 'yes'), btnMoreTeam: ButtonSmall, iconTeam: BtnTeamFlag, txtTSelectName: text },
  (m) =>
    stack(
      { w: 360, h: 50 },
      drawing({ ...FILL, fill: COLOR.gold, fillAlpha: 0.35, radius: 8, show: m.IsSelected('yes') }),
      m.iconTeam({ scale: 0.56, centred: true, left: -6 }),
      m.txtTSelectName({ style: 'heading', left: 64, right: 8 }),
      m.btnMoreTeam({ hidden: true }),
    ),
);

export const FightNewPlanWnd = component(
  'imqp0',
  {
    SelectType: pages('nobody', 'somebody'),
    ShowSelect: pages('no', 'yes'),
    ResType: pages('load', 'field', 'expedition'),
    UseSkill: pages('no', 'yes'),
    BattleView: pages(8),
    ViewModel: pages(10),
    Restraint: pages('no', 'yes'),
    TeamModel: pages('few', 'many', 'edit', 'none'),
    ShowTeamList: pages('no', 'yes'),
    ShowRule: pages('no', 'yes'),
    comBg: CommonFullScreenWnd,
    btnMoreTeam: ButtonSmall,
    btnSelectTeam: ButtonSmall,
    lstTeams: list(BtnTeamFlag),
    desStr: text,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    txtTSelectName: text,
    txtTCurrentName: text,
    btnEdit: ButtonSmall,
    btnTeamSet: ButtonSmall,
    groupTeam: group,
    btnTalent: ComPlayerTalentIcon,
    btnUseSkill: ButtonSmall,
    lstSkills: list(PlayerSkillSmallIcon),
    txtBuffInfo: text,
    txtBuffInfo_2: text,
    groupTalent: group,
    heroGroup: GroupHero,
    costIcon: ComCostIcon,
    txtArms: text,
    txtArmType: text,
    txtWeight: text,
    txtWeightTitle: text,
    groupInfo: group,
    groupPVEInfo: group,
    txtFight: text,
    lstArms: list(FightPlanArmyCell),
    btnAuto: ButtonSmall,
    btnBattle: ButtonBig,
    btnSelect: ButtonSmall,
    btnCancelAll: ButtonSmall,
    comSelectInfo: FightPlanSelectInfo,
    restraintMask: mask,
    bgDesc: loader,
    showRestraint: group,
    bgTeamMask: mask,
    bgTeamList: loader,
    lstFightTeam: list(FightTeamLine),
    btnRule: RuleButton,
  },
  (m) => {
    const hasHeroes = m.ViewModel(1, 2, 3, 4, 5, 8, 9);
    const hasTalents = m.ViewModel(2, 3, 4, 5, 6, 7);
    const fact = (name: Box, value: Box): Box => row({ gap: 8, w: 317, h: 36 }, name, value);
    const name = { style: 'small', size: 22, w: 120 } as const;
    const value = { style: 'heading', size: 24, grow: true } as const;
    const nowhere = { w: 1, h: 1, hidden: true, left: 0, top: 0 } as const;

    const teams = m.groupTeam(
      row(
        { h: 88, gap: 8, show: m.TeamModel('few', 'many', 'edit') },
        column({ w: 112, justify: 'center' }, m.desStr_0({ style: 'small', lines: 2 })),
        stack(
          { grow: true, h: 84 },
          m.lstTeams({ ...FILL, layout: 'row', gap: 6, show: m.TeamModel('few', 'many') }),
          row(
            { ...FILL, gap: 10, show: m.TeamModel('edit') },
            m.txtTCurrentName({ style: 'heading', grow: true }),
            m.btnEdit({ w: 130, h: 60 }),
          ),
        ),
        m.btnMoreTeam({ w: 110, h: 60, show: m.TeamModel('many') }),
        m.btnTeamSet({ w: 120, h: 60, show: m.TeamModel('few', 'many') }),
      ),
    );
    /** Between the heroes and the beast. */
    const talents = m.groupTalent(
      stack(
        { left: 312, top: 0, w: 236, h: 212, show: hasTalents },
        // On the expedition a third hero stands here.
        m.btnTalent({
          left: 0,
          top: 46,
          w: 112,
          h: 112,
          by: m.ResType.changes({ xy: { 2: [486, 150] }, size: { 2: [90, 90] } }),
        }),
        stack(
          { right: 0, top: 0, w: 118, h: 212, show: m.ResType('load', 'field') },
          m.btnUseSkill({ left: 0, top: 40, w: 118, h: 58 }),
          m.lstSkills({ left: 0, top: 104, w: 118, h: 50, layout: 'row', gap: 4, show: m.UseSkill('yes') }),
        ),
        m.txtBuffInfo(nowhere),
        m.txtBuffInfo_2(nowhere),
      ),
    );
    const hint = m.groupPVEInfo(m.desStr_3({ style: 'heading', size: 24, at: 'center', h: 34 }));
    const facts = stack(
      { h: 130 },
      picture('CommonRes/well')(FILL),
      m.groupInfo(
        column(
          { ...FILL, left: 18, right: 18, justify: 'center', gap: 4 },
          row(
            { gap: 20 },
            fact(m.desStr_1(name), m.txtArms(value)),
            fact(m.desStr_2(name), m.txtArmType(value)),
          ),
          row(
            { gap: 20 },
            fact(
              row(
                { w: 120, gap: 4 },
                m.txtWeightTitle({ ...name, w: 86 }),
                m.costIcon({ w: 30, h: 30, show: m.ResType('field') }),
              ),
              m.txtWeight(value),
            ),
            m.txtFight({ style: 'heading', size: 24, w: 317 }),
          ),
          hint,
        ),
      ),
    );

    return stack(
      { w: 750, h: 1334 },
      fullScreen(
        m.comBg,
        stack({ h: 212, align: 'fill' }, m.heroGroup({ ...FILL, show: hasHeroes }), talents),
        facts,
        m.lstArms({ grow: true, gap: 8 }),
        teams,
        row(
          { h: 84, gap: 10 },
          m.btnSelect({ w: 132, h: 64 }),
          stack(
            { w: 150, h: 66 },
            m.btnAuto({ ...FILL, purpose: 'main', show: m.SelectType('nobody') }),
            m.btnCancelAll({ ...FILL, show: m.SelectType('somebody') }),
          ),
          gap(),
          m.btnBattle({ w: 260, h: 80 }),
        ),
      ),
      m.btnRule({ left: 20, top: 22, show: m.ShowRule('yes') }),
      m.btnSelectTeam(nowhere),
      m.txtTSelectName(nowhere),
      m.bgDesc(nowhere),
      m.comSelectInfo({ ...FILL, show: m.ShowSelect('yes') }),
      stack(
        { ...FILL, show: m.ShowTeamList('yes') },
        m.bgTeamMask({ fillAlpha: 0.3 }),
        stack(
          { left: 30, right: 30, top: 230, h: 500 },
          stack(
            { right: 0, w: 400, h: 500 },
            picture('CommonRes/panel')(FILL),
            m.bgTeamList(nowhere),
            m.lstFightTeam({ ...FILL, left: 20, right: 20, top: 20, bottom: 20 }),
          ),
        ),
      ),
      stack(
        { ...FILL, show: m.Restraint('yes') },
        m.restraintMask({ fillAlpha: 0 }),
        m.showRestraint(
          stack(
            { w: 420, h: 96 },
            picture('CommonRes/dark')(FILL),
            m.desStr({ style: 'light', left: 20, right: 20, top: 8, bottom: 8, lines: 2, at: 'center' }),
          ),
        ),
      ),
    );
  },
);
