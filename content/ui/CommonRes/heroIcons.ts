// Icons of heroes and what they take to battle: skills, divine beasts, talents.
import {
  type Box,
  button,
  COLOR,
  component,
  drawing,
  FILL,
  list,
  loader,
  type PagesPiece,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { CommGreenBar } from './bars';
import { ButtonSmall } from './buttons';
import { ComCostIcon, ComRedDot, ComStarIcon } from './labels';
import { CloseButton } from './signs';
import {
  amount,
  atFoot,
  below,
  heroSlot,
  ICON,
  INSET,
  level,
  OFF_ON,
  QUALITY,
  selection,
  slot,
} from './slots';

/** War, development, support. */
const typeBadge = (type: PagesPiece, side: number): Part =>
  picture('CommonRes/type1')({
    w: side,
    h: side,
    right: 2,
    top: 2,
    show: type(1, 2, 3),
    by: type.pictures('CommonRes/type', 1, 3),
  });

const plate = (part: Part, h: number, more: Parameters<typeof stack>[0] = {}): Box =>
  stack({ left: 8, right: 8, bottom: 8, h, ...more }, picture('CommonRes/footing')(FILL), part);

/** The hero card. */
export const ComHeroIcon = button(
  '9hksg',
  {
    HeroType: pages(4),
    ActType: pages('hero', 'fragments', 'compose', 'empty', 'emptyTeam'),
    Quality: pages(5),
    IsSelected: OFF_ON,
    Statue: pages(5),
    RedHotState: pages('none', 'star', 'skill'),
    ShowRedDot: OFF_ON,
    ShowDelete: OFF_ON,
    ShowRecommend: OFF_ON,
    IsMask: OFF_ON,
    ArmyType: pages(5),
    bgBox: loader,
    imgLoader: loader,
    selectImg: loader,
    lstStar: list(ComStarIcon),
    barCount: CommGreenBar,
    btnGroup: ButtonSmall,
    desStr: text,
    txtCount: text,
    txtName: text,
    txtLevel: text,
    desStr_0: text,
    btnDelete: CloseButton,
    redDot: ComRedDot,
  },
  (m) => {
    const shown = m.ActType('hero', 'fragments', 'compose');
    const missing = m.ActType('fragments', 'compose');
    const empty = m.ActType('empty', 'emptyTeam');
    return stack(
      { w: 158, h: 214 },
      stack({ ...FILL, show: shown }, heroSlot(m.Quality)),
      picture('CommonRes/nightPanel')({ ...FILL, show: empty }),
      m.bgBox(FILL),
      m.imgLoader({ left: 9, right: 9, top: 9, h: 140, fill: 'width', show: shown }),
      drawing({
        left: 9,
        right: 9,
        top: 9,
        bottom: 9,
        fill: 0x0a111b,
        fillAlpha: 0.45,
        radius: 8,
        show: missing,
      }),
      plate(
        m.txtName({
          style: 'light',
          size: 22,
          lines: 2,
          lineSpacing: 0,
          at: 'center',
          middle: true,
          ...FILL,
        }),
        54,
        { show: shown },
      ),
      m.lstStar({
        layout: 'flow',
        gap: 0,
        left: 4,
        right: 4,
        h: 28,
        bottom: 60,
        rowsAt: 'center',
        selection: 'none',
        untouchable: true,
        show: m.ActType('hero'),
      }),
      m.txtLevel({ ...level, size: 22, show: m.ActType('hero') }),
      typeBadge(m.HeroType, 42),
      picture('CommonRes/army0')({
        w: 34,
        h: 34,
        right: 8,
        top: 46,
        show: [m.ArmyType(1, 2, 3), shown],
        by: m.ArmyType.changes({
          icon: { 1: 'CommonRes/army0', 2: 'CommonRes/army1', 3: 'CommonRes/army2' },
        }),
      }),
      stack(
        { left: 8, right: 8, top: 84, h: 36, show: m.Statue(1, 2, 3, 4) },
        picture('CommonRes/ribbon')(FILL),
        m.desStr({ style: 'light', size: 22, at: 'center', ...FILL, left: 4, right: 4 }),
      ),
      picture('CommonRes/add')({ w: 60, h: 60, top: 54, show: empty }),
      m.desStr_0({
        style: 'light',
        size: 22,
        at: 'center',
        lines: 2,
        left: 12,
        right: 12,
        top: 124,
        show: empty,
      }),
      m.barCount({ left: 14, right: 14, h: 28, bottom: 66, show: m.ActType('fragments') }),
      m.txtCount({
        style: 'light',
        size: 22,
        at: 'center',
        left: 14,
        right: 14,
        bottom: 66,
        h: 28,
        show: m.ActType('fragments'),
      }),
      m.btnGroup({
        left: 8,
        right: 8,
        h: 58,
        bottom: 54,
        purpose: 'main',
        show: m.ActType('compose'),
      }),
      picture('CommonRes/starUp')({ w: 44, h: 44, left: 4, top: 34, show: m.RedHotState('star') }),
      picture('CommonRes/skillUp')({ w: 44, h: 44, left: 4, top: 34, show: m.RedHotState('skill') }),
      picture('CommonRes/thumb')({ w: 44, h: 44, left: -8, top: -8, show: m.ShowRecommend('on') }),
      drawing({
        ...FILL,
        fill: COLOR.night,
        fillAlpha: 0.6,
        radius: 12,
        untouchable: true,
        show: m.IsMask('on'),
      }),
      m.selectImg(FILL),
      selection(m.IsSelected),
      m.btnDelete({ right: -14, top: -14, w: 56, h: 56, show: m.ShowDelete('on') }),
      m.redDot({ right: -6, top: -6, show: m.ShowRedDot('on') }),
    );
  },
);

export const ComHeroIconSmall = button(
  'ktjha8',
  {
    ShowName: OFF_ON,
    QualityType: QUALITY,
    IsSelected: OFF_ON,
    HeroStar: pages(6),
    ShowLevel: OFF_ON,
    HeroType: pages(4),
    IsAddModel: OFF_ON,
    quailityImg: loader,
    imgLoader: loader,
    selectImg: loader,
    txtName: text,
    txtLevel: text,
    s5: loader,
    s4: loader,
    s3: loader,
    s1: loader,
    s2: loader,
  },
  (m) => {
    const star = { w: 18, h: 18, url: 'ui://CommonRes/star' };
    return stack(
      ICON,
      heroSlot(m.QualityType),
      m.quailityImg(FILL),
      m.imgLoader({ ...INSET, show: m.IsAddModel('off') }),
      picture('CommonRes/add')({ w: 52, h: 52, show: m.IsAddModel('on') }),
      typeBadge(m.HeroType, 32),
      stack(
        { left: 7, right: 7, bottom: 7, h: 26, show: [m.IsAddModel('off'), m.HeroStar(1, 2, 3, 4, 5)] },
        picture('CommonRes/footing')(FILL),
        row(
          { ...FILL, justify: 'center' },
          m.s1({ ...star, show: m.HeroStar(1, 2, 3, 4, 5) }),
          m.s2({ ...star, show: m.HeroStar(2, 3, 4, 5) }),
          m.s3({ ...star, show: m.HeroStar(3, 4, 5) }),
          m.s4({ ...star, show: m.HeroStar(4, 5) }),
          m.s5({ ...star, show: m.HeroStar(5) }),
        ),
      ),
      m.txtLevel({ ...level, show: m.ShowLevel('on') }),
      m.selectImg(FILL),
      selection(m.IsSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
    );
  },
);

export const ComBigHeroIcon = component(
  'hjfqkk',
  { EditModel: pages('hero', 'empty'), btnDel: CloseButton, desStr: text, heroIcon: ComHeroIconSmall },
  ({ EditModel, btnDel, desStr, heroIcon }) =>
    stack(
      { w: 140, h: 150 },
      heroIcon({ top: 8, show: EditModel('hero') }),
      picture('CommonRes/add')({ top: 24, show: EditModel('empty') }),
      desStr({
        style: 'light',
        size: 22,
        at: 'center',
        left: 0,
        right: 0,
        bottom: 4,
        show: EditModel('empty'),
      }),
      btnDel({ right: 0, top: 0, w: 50, h: 50, show: EditModel('hero') }),
    ),
);

export const ComHeroBFIcon = component('zax3l1', {}, () => stack(ICON, picture('CommonRes/quality3')(FILL)));

// ---- what heroes take along ------------------------------------------------------------------------------------------

export const ComHeroSkillIcon = button(
  'rscf5n',
  {
    ActModel: pages('locked', 'open', 'skill', 'none').from(2),
    IsFragment: OFF_ON,
    LearnModel: pages(4),
    Quality: QUALITY,
    SelectedModel: pages(3),
    ShowLevel: OFF_ON,
    ShowName: OFF_ON,
    SkillType: pages(4),
    imgLoader: loader,
    txtLevel: text,
    txtName: text,
    txtState: text,
  },
  (m) =>
    stack(
      ICON,
      slot(m.Quality),
      m.imgLoader({ ...INSET, show: m.ActModel('skill') }),
      picture('CommonRes/lock')({ w: 48, h: 48, show: m.ActModel('locked') }),
      picture('CommonRes/add')({ w: 52, h: 52, show: m.ActModel('open') }),
      typeBadge(m.SkillType, 32),
      atFoot(m.txtLevel(amount), m.ShowLevel('on')),
      picture('CommonRes/fragment')({ w: 32, h: 32, left: 2, bottom: 2, show: m.IsFragment('on') }),
      stack(
        { left: 6, right: 6, h: 32, show: m.LearnModel(1, 2) },
        picture('CommonRes/ribbon')(FILL),
        m.txtState({ style: 'light', size: 22, at: 'center', ...FILL }),
      ),
      selection(m.SelectedModel, 1, 2),
      m.txtName({ ...below, left: -9, right: -9, show: m.ShowName('on') }),
    ),
);

export const ComSkillIcon = button(
  'l7iaon',
  {
    IsSelected: OFF_ON,
    QualityType: QUALITY,
    ShowName: OFF_ON,
    ShowNum: OFF_ON,
    SkillType: pages(4),
    imgLoader: loader,
    txtName: text,
    txtNum: text,
  },
  (m) =>
    stack(
      ICON,
      slot(m.QualityType),
      m.imgLoader(INSET),
      typeBadge(m.SkillType, 32),
      atFoot(m.txtNum(amount), m.ShowNum('on')),
      selection(m.IsSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
    ),
);

export const ComGodBestIcon = button(
  'k186m6',
  {
    IsSelected: OFF_ON,
    Model: pages('locked', 'unlocked', 'insert'),
    ShowDelete: OFF_ON,
    ShowRedDot: OFF_ON,
    Type: pages(4),
    btnDelete: CloseButton,
    imgBg: loader,
    imgIcon: loader,
    imgLocked: loader,
    imgSelected: loader,
    imgType: loader,
    txtName: text,
  },
  (m) =>
    stack(
      { w: 132, h: 158 },
      picture('CommonRes/quality4')({
        ...FILL,
        by: m.Type.changes({ icon: { 1: 'CommonRes/quality6', 2: 'CommonRes/quality3' } }),
      }),
      m.imgBg(FILL),
      picture('CommonRes/noBeast')({ top: 14, alpha: 0.35, show: m.Model('unlocked') }),
      m.imgIcon({
        left: 11,
        right: 11,
        top: 10,
        h: 110,
        show: m.Model('unlocked', 'locked'),
        by: m.Model.changes({ alpha: { 0: 0.7 } }),
      }),
      m.imgLocked({ w: 52, h: 52, url: 'ui://CommonRes/lock', show: m.Model('locked') }),
      picture('CommonRes/add')({ w: 48, h: 48, top: 13, show: m.Model('insert') }),
      text({
        text: '@20982',
        style: 'light',
        size: 22,
        lines: 2,
        at: 'center',
        middle: true,
        left: 8,
        right: 8,
        bottom: 10,
        h: 58,
        show: m.Model('insert'),
      }),
      m.imgType({ w: 36, h: 36, left: 6, top: 6 }),
      stack(
        { left: 8, right: 8, bottom: 8, h: 52, show: m.Model('unlocked') },
        picture('CommonRes/footing')(FILL),
        m.txtName({
          style: 'light',
          size: 22,
          lines: 2,
          lineSpacing: 0,
          at: 'center',
          middle: true,
          ...FILL,
          left: 2,
          right: 2,
        }),
      ),
      m.imgSelected({ ...FILL, show: m.IsSelected('on') }),
      selection(m.IsSelected),
      m.btnDelete({ right: -14, top: -14, w: 56, h: 56, show: m.ShowDelete('on') }),
      ComRedDot({ right: -6, top: -6, show: m.ShowRedDot('on') }),
    ),
);

export const ComPlayerTalentIcon = button(
  'n990qo',
  {
    ShowRedDot: OFF_ON,
    ShowRefreshFlag: OFF_ON,
    Type: pages('locked', 'war', 'growth', 'help', 'other', 'price', 'set'),
    desStr_0: text,
    iconCost: ComCostIcon,
    txtCost: text,
    txtName: text,
  },
  (m) =>
    stack(
      { w: 120, h: 120 },
      picture('CommonRes/quality0')({
        ...FILL,
        by: m.Type.changes({
          icon: {
            1: 'CommonRes/quality6',
            2: 'CommonRes/quality2',
            3: 'CommonRes/quality3',
            4: 'CommonRes/quality5',
          },
        }),
      }),
      picture('CommonRes/type1')({
        w: 50,
        h: 50,
        top: 6,
        show: m.Type('war', 'growth', 'help'),
        by: m.Type.pictures('CommonRes/type', 1, 3),
      }),
      picture('CommonRes/star')({ w: 48, h: 48, top: 6, show: m.Type('other') }),
      picture('CommonRes/lock')({ w: 44, h: 44, top: 14, show: m.Type('locked', 'price') }),
      picture('CommonRes/add')({ w: 46, h: 46, top: 8, show: m.Type('set') }),
      m.desStr_0({
        style: 'light',
        size: 24,
        at: 'center',
        lines: 2,
        lineSpacing: 0,
        middle: true,
        left: 6,
        right: 6,
        bottom: 4,
        h: 60,
        show: m.Type('locked', 'set'),
      }),
      row(
        { gap: 2, justify: 'center', left: 8, right: 8, bottom: 16, h: 32, show: m.Type('price') },
        m.iconCost({ w: 30, h: 30 }),
        m.txtCost({ style: 'number', size: 28, w: 62 }),
      ),
      stack(
        { left: 6, right: 6, bottom: 6, h: 60, show: m.Type('war', 'growth', 'help', 'other') },
        picture('CommonRes/footing')(FILL),
        m.txtName({
          style: 'light',
          size: 26,
          at: 'center',
          lines: 2,
          lineSpacing: 0,
          middle: true,
          ...FILL,
        }),
      ),
      picture('CommonRes/checkOn')({ w: 36, h: 36, left: 2, top: 2, show: m.ShowRefreshFlag('on') }),
      ComRedDot({ right: -4, top: -4, show: m.ShowRedDot('on') }),
    ),
);
