// One hero: his picture above, and below it his attributes, level, stars and skills, or how to win him.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  ComHeroSkillIcon,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  RuleButton,
  TabButton,
} from '../CommonRes';
import {
  type Box,
  button,
  column,
  component,
  FILL,
  gap,
  group,
  list,
  loader,
  onSilk,
  type Part,
  pages,
  picture,
  place,
  row,
  SCREEN,
  spare,
  stack,
  tabs,
  text,
  type Words,
} from '../form';
import { HeroExpItem, HeroStarBar, HeroStarCom } from './shared';

/**
 * The size that the four pages under the tabs share. With 24 below it a page ends at 544, and the
 * tabs begin at 552; a higher page would run into them.
 */
const PAGE = { w: 694, h: 520 } as const;
/**
 * `start` keeps the icons at the top of their row, which is higher than they are.
 */
const SKILL = { w: 104, h: 104, align: 'start' } as const;

/**
 * The paper under a page. The margins leave 694 − 60 = 634 by 520 − 42 = 478 on a common page, and
 * the parts follow from the top with 10 between them. Their heights and gaps have to fit into
 * that.
 */
const sheet = (place: { w: number; h: number }, ...parts: Part[]): Box =>
  stack(
    place,
    picture('CommonRes/sheet')(FILL),
    column({ ...FILL, left: 30, right: 30, top: 22, bottom: 20, gap: 10 }, ...parts),
  );

/**
 * For the pages under the tabs; the locked one calls `sheet` itself, with its own height.
 */
const page = (...parts: Part[]): Box => sheet(PAGE, ...parts);

/** Words over a bar. */
const over = (bar: Part, words: Part, more: Parameters<typeof stack>[0] = {}): Box =>
  stack({ w: 120, h: 34, ...more }, bar, words);
/**
 * The text fills the same box as the bar and so stays in its middle, however wide the bar is.
 */
const words = { style: 'light', size: 22, at: 'center', ...FILL } as const;

/**
 * The height is fixed, so a caption takes the same room on each page that uses it.
 */
const caption = { style: 'heading', size: 24, h: 34 } as const;

/** A sign and what it counts, on a plate. */
const figure = (sign: string, value: Part): Box =>
  stack(
    { grow: true, w: 200, h: 56 },
    picture('CommonRes/well')(FILL),
    row(
      { ...FILL, left: 10, right: 8, gap: 8 },
      picture(`CommonRes/${sign}`)({ w: 36, h: 36, align: 'center' }),
      value,
    ),
  );
/**
 * For the text on a plate: it starts from 100 and grows into what the sign leaves.
 */
const value = { grow: true, w: 100, align: 'center' } as const;

/**
 * The row is 164 high for icons of 104, so 60 stay free below them. The four take 416 of 634 − 56
 * = 578, which leaves 54 between neighbours.
 */
const skills = (...icons: Part[]): Box => row({ h: 164, justify: 'between', pad: [0, 28] }, ...icons);

/**
 * The page is nearly full: the rows take 40 + 66 + 56 + 56 + 34 + 164 = 416 and the five gaps 50,
 * together 466 of 478. Another row needs something else to shrink. The fourth plate holds two
 * texts in place of one, the amount and a green addition of fixed width; the row around them takes
 * over the growing that `value` does elsewhere.
 */
export const HeroInfoAttribCom = component(
  'ho4a1x',
  {
    btnMoreAttrib: ButtonSmall,
    btnAttribInfo: RuleButton,
    skillIcon_1: ComHeroSkillIcon,
    skillIcon_2: ComHeroSkillIcon,
    skillIcon_3: ComHeroSkillIcon,
    skillIcon_4: ComHeroSkillIcon,
    barExp: CommGreenBar,
    comStar: HeroStarCom,
    desStr_0: text,
    desStr_1: text,
    txtLevel: text,
    txtExp: text,
    txtAttrib_1: text,
    txtAttrib_2: text,
    txtAttrib_3: text,
    txtAttrib_4: text,
    txtAttribAdd: text,
  },
  (m) =>
    page(
      row(
        { h: 40, gap: 14 },
        m.txtLevel({ style: 'heading', w: 150, align: 'center' }),
        over(m.barExp(FILL), m.txtExp(words), { grow: true, align: 'center' }),
        m.comStar({ align: 'center' }),
      ),
      row(
        { h: 66, gap: 12 },
        m.desStr_1({ ...caption, grow: true, align: 'center' }),
        m.btnMoreAttrib({ w: 200 }),
        m.btnAttribInfo,
      ),
      row({ gap: 12 }, figure('type1', m.txtAttrib_1(value)), figure('type2', m.txtAttrib_2(value))),
      row(
        { gap: 12 },
        figure('type3', m.txtAttrib_3(value)),
        figure(
          'army0',
          row(
            { grow: true, gap: 6, align: 'center' },
            m.txtAttrib_4({ grow: true, w: 100 }),
            m.txtAttribAdd({ w: 74, color: 0x2f7a4c, bold: true }),
          ),
        ),
      ),
      m.desStr_0(caption),
      skills(m.skillIcon_1(SKILL), m.skillIcon_2(SKILL), m.skillIcon_3(SKILL), m.skillIcon_4(SKILL)),
    ),
);

/**
 * The two `gap()` parts share the spare height, so the items and their line of words stand midway
 * between the bar and the button. `comSpace` is a point of 2 by 2 on the bar, a place to hang
 * something on rather than a thing to be seen.
 */
export const HeroInfoLevelCom = component(
  'mmc32n',
  {
    lstItems: list(HeroExpItem),
    btnOneKey: ButtonBig,
    barExp: CommGreenBar,
    comSpace: place,
    desStr: text,
    txtLevel: text,
    txtMaxLevel: text,
    txtExp: text,
  },
  (m) =>
    page(
      row(
        { h: 44 },
        m.txtLevel({ style: 'heading', size: 32, grow: true }),
        m.txtMaxLevel({ style: 'small', size: 22, at: 'right', w: 280 }),
      ),
      stack({ h: 40 }, m.barExp(FILL), m.txtExp(words), m.comSpace({ w: 2, h: 2 })),
      gap(),
      m.desStr({ style: 'small', size: 22, at: 'center' }),
      m.lstItems({ layout: 'row', h: 156, gap: 12, rowsAt: 'center', selection: 'none' }),
      gap(),
      m.btnOneKey({ align: 'center', w: 260 }),
    ),
);

/**
 * `ActType` decides what stands here. `none` shows a lock in place of the icon; `locked` the icon
 * without a button; `fixed` and `upgrade` the icon with `btnUpgrade`; `learn` the icon with
 * `btnLearn`. The two texts share one place and neither follows the state, so only one may hold
 * words at a time. They end at 98, above the button, which begins at 186 − 10 − 60 = 116.
 */
export const HeroSkillUpgradeIcon = component(
  'ho4a21',
  {
    ActType: pages('none', 'fixed', 'upgrade', 'locked', 'learn'),
    btnUpgrade: ButtonSmall,
    btnLearn: ButtonSmall,
    skillIcon: ComHeroSkillIcon,
    txtDesc: text,
    txtMaxLev: text,
  },
  (m) =>
    stack(
      { w: 311, h: 186 },
      picture('CommonRes/row')(FILL),
      m.skillIcon({ left: 22, top: 14, show: m.ActType('fixed', 'upgrade', 'locked', 'learn') }),
      picture('CommonRes/lock')({ left: 50, top: 42, show: m.ActType('none') }),
      m.txtDesc({ style: 'small', lines: 3, middle: true, left: 138, right: 14, top: 14, h: 84 }),
      m.txtMaxLev({ style: 'small', lines: 3, middle: true, left: 138, right: 14, top: 14, h: 84 }),
      m.btnUpgrade({ right: 12, bottom: 10, w: 150, h: 60, show: m.ActType('fixed', 'upgrade') }),
      m.btnLearn({
        right: 12,
        bottom: 10,
        w: 150,
        h: 60,
        purpose: 'main',
        show: m.ActType('learn'),
      }),
    ),
);

/**
 * Two icons and the gap fill the width exactly: 2 × 311 + 12 = 634. In height the page takes 66 +
 * 2 × 186 + 2 × 10 = 458 of 478.
 */
export const HeroInfoSkillCom = component(
  'e429pt',
  {
    Skill1: HeroSkillUpgradeIcon,
    Skill2: HeroSkillUpgradeIcon,
    Skill3: HeroSkillUpgradeIcon,
    Skill4: HeroSkillUpgradeIcon,
    btnLiboary: ButtonSmall,
    desStr: text,
  },
  (m) =>
    page(
      row({ h: 66 }, m.desStr({ ...caption, grow: true, align: 'center' }), m.btnLiboary({ w: 200 })),
      row({ gap: 12 }, m.Skill1, m.Skill2),
      row({ gap: 12 }, m.Skill3, m.Skill4),
    ),
);

/**
 * `ShowExchange` and `IsMaxStar` are separate states: the first shows both lines of fragments, the
 * second only the words about the highest star. Neither touches `btnUpgrade`, so whoever sets them
 * must see to the button too.
 */
export const HeroInfoStarCom = component(
  'kfie3y',
  {
    IsMaxStar: pages('no', 'yes'),
    ShowExchange: pages('no', 'yes'),
    btnGetFragment: ButtonSmall,
    btnExchange: ButtonSmall,
    btnUpgrade: ButtonBig,
    imgFragment: loader,
    imgLoader: loader,
    comStar: HeroStarCom,
    starBar: HeroStarBar,
    txtMaxStar: text,
    txtFragment: text,
    txtCommFragment: text,
  },
  (m) => {
    // The condition sits in here, so both lines come and go together.
    const line = (icon: Part, amount: Part, action: Part): Box =>
      stack(
        { h: 84, show: m.ShowExchange('yes') },
        picture('CommonRes/row')(FILL),
        row({ ...FILL, left: 20, right: 14, gap: 16 }, icon, amount, action),
      );
    // Options for the two pictures, not a part; inside `line` the same name means the finished
    // picture.
    const icon = { w: 60, h: 60, align: 'center' } as const;
    // The amount grows, which pushes the button to the right end of the line.
    const amount = { style: 'heading', grow: true, align: 'center' } as const;
    // Both rows use the same widths, 240 + 14 + 256 = 510, and are centred, so the captions end
    // and the stars begin at the same place in each. Without the fixed 256 the two kinds of stars
    // could shift their rows apart.
    const told = (name: Words, stars: Part): Box =>
      row(
        { h: 46, gap: 14, justify: 'center' },
        text({ ...caption, text: name, at: 'right', w: 240, align: 'center' }),
        stack({ w: 256 }, stars),
      );
    // `gap()` takes the height left over and so holds the button at the foot of the page.
    return page(
      told('@hero.stars', m.comStar({ align: 'center' })),
      told('@hero.steps', m.starBar({ align: 'center' })),
      m.txtMaxStar({ style: 'heading', at: 'center', show: m.IsMaxStar('yes') }),
      line(m.imgFragment(icon), m.txtFragment(amount), m.btnGetFragment({ align: 'center' })),
      line(m.imgLoader(icon), m.txtCommFragment(amount), m.btnExchange({ align: 'center' })),
      gap(),
      m.btnUpgrade({ align: 'center', w: 260 }),
    );
  },
);

/**
 * The greater height takes the room of the tabs: with 24 below, the sheet reaches 616, and the
 * tabs would end at 618. Its rows take 488 and their gaps 50, together 538 of the 550 inside.
 * `btnGo` and `btnJoin` share one place, and `IsCanJoin` shows one or the other.
 */
export const HeroInfoLockedCom = component(
  'ho4a23',
  {
    IsCanJoin: pages('no', 'yes'),
    barFragment: CommGreenBar,
    btnAttribInfo: RuleButton,
    skillIcon_1: ComHeroSkillIcon,
    skillIcon_2: ComHeroSkillIcon,
    skillIcon_3: ComHeroSkillIcon,
    skillIcon_4: ComHeroSkillIcon,
    itemFragment: ComItemIcon,
    btnJoin: ButtonBig,
    btnGo: ButtonBig,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    txtDesc: text,
    txtAttrib_1: text,
    txtAttrib_2: text,
    txtAttrib_3: text,
    txtAttrib_4: text,
  },
  (m) =>
    // It has no tabs above it.
    sheet(
      { ...PAGE, h: 592 },
      row({ h: 66 }, m.desStr_1({ ...caption, grow: true, align: 'center' }), m.btnAttribInfo),
      row({ gap: 12 }, figure('type1', m.txtAttrib_1(value)), figure('type2', m.txtAttrib_2(value))),
      row({ gap: 12 }, figure('type3', m.txtAttrib_3(value)), figure('army0', m.txtAttrib_4(value))),
      m.desStr_0(caption),
      skills(m.skillIcon_1(SKILL), m.skillIcon_2(SKILL), m.skillIcon_3(SKILL), m.skillIcon_4(SKILL)),
      row(
        { h: 112, gap: 16 },
        m.itemFragment({ align: 'center' }),
        column(
          { grow: true, align: 'center', gap: 4 },
          m.desStr_2(caption),
          row({ h: 34 }, over(m.barFragment(FILL), m.txtDesc(words), { grow: true })),
        ),
        stack(
          { w: 220, h: 76, align: 'center' },
          m.btnGo({ show: m.IsCanJoin('no') }),
          m.btnJoin({ purpose: 'main', show: m.IsCanJoin('yes') }),
        ),
      ),
    ),
);

/**
 * The icons go by the number of the page, so they must keep the order of the names: 0 is `foot`, 3
 * is `all`, which takes a medal instead of an army's sign. Add or move a name and the table has to
 * follow.
 */
export const BtnArmType = button('mtldfx', { armType: pages('foot', 'riders', 'archers', 'all') }, (m) =>
  stack(
    { w: 72, h: 72 },
    picture('CommonRes/dark')(FILL),
    picture('CommonRes/army0')({
      w: 46,
      h: 46,
      by: m.armType.changes({
        icon: { 0: 'CommonRes/army0', 1: 'CommonRes/army1', 2: 'CommonRes/army2', 3: 'CommonRes/medal1' },
      }),
    }),
  ),
);

/**
 * `PageIndex` chooses what fills the lower part: 0 attributes, 1 level, 2 stars, 3 skills, 4 the
 * locked page, for which the tabs are hidden. Stars come before skills, unlike in the list of
 * members, and the tab buttons follow these numbers in order. `ShowChangeButton` shows or hides
 * both arrows at once.
 */
export const HeroInfoMainWnd = component(
  'ho4a1c',
  {
    btnNameInfo: spare(text),
    HeroType: pages(4),
    PageIndex: pages(5),
    ShowChangeButton: pages('no', 'yes'),
    Quality: pages(7),
    comPanel: CommonFullScreenWnd,
    imgShandow: loader,
    comEffBottom: place,
    imgHero: loader,
    comEffTop: place,
    comArrib: HeroInfoAttribCom,
    comLevel: HeroInfoLevelCom,
    comSkill: HeroInfoSkillCom,
    comStar: HeroInfoStarCom,
    comLocked: HeroInfoLockedCom,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    groupTab: group,
    btnArmType: BtnArmType,
    btnHeroJB: ButtonSmall,
    btnShare: ButtonSmall,
    btnStrategy: ButtonSmall,
    btnNextPage: BtnNext_2,
    btnPrevPage: BtnNext_2,
    txtHeroName: text,
    txtFight: text,
  },
  (m) => {
    // Shared by both arrows, which are the same kind of button; the one on the left gets another
    // `Arrow` page at the start, so that it differs from the one on the right.
    const arrow = { h: 64, w: 64, top: 340, show: m.ShowChangeButton('yes') } as const;
    // A point for effects. One is placed before the hero's picture and one after it, so that one
    // lies behind him and the other in front, at the same spot.
    const centre = { w: 2, h: 2, bottom: 300 } as const;
    // One size for the three buttons with words, so that they line up below `btnArmType`.
    const side = { w: 150, h: 60 } as const;
    // Heights are counted from the foot of the screen so that the parts don't meet: the hero's
    // area ends at 626, the tabs reach from 552 to 618, a common page ends at 544 and the locked
    // one at 616. A change to one of these numbers has to be checked against the others. The plate
    // with the name comes after the picture and its effects and so lies over the hero's feet.
    return stack(
      SCREEN,
      onSilk(m.comPanel)(FILL),
      stack(
        { left: 0, right: 0, top: 100, bottom: 626 },
        m.imgShandow({ w: 520, h: 120, bottom: 30 }),
        m.comEffBottom(centre),
        m.imgHero({ left: 60, right: 60, top: 8, bottom: 60, fill: 'height' }),
        m.comEffTop(centre),
        stack(
          { w: 470, h: 92, bottom: 4 },
          picture('CommonRes/dark')(FILL),
          picture('CommonRes/type1')({
            w: 56,
            h: 56,
            left: 14,
            by: m.HeroType.pictures('CommonRes/type', 1, 3),
          }),
          m.txtHeroName({ style: 'number', size: 30, at: 'center', left: 74, right: 24, top: 8 }),
          m.txtFight({ style: 'light', at: 'center', left: 74, right: 24, bottom: 10 }),
        ),
        column(
          { right: 14, top: 14, gap: 10 },
          m.btnArmType({ align: 'end' }),
          m.btnHeroJB({ ...side, title: '@51904' }),
          m.btnStrategy({ ...side, title: '@53623' }),
          m.btnShare({ ...side, title: '@54819' }),
        ),
        m.btnPrevPage({ ...arrow, left: 14, start: { Arrow: 2 } }),
        m.btnNextPage({ ...arrow, right: 14 }),
      ),
      m.groupTab(
        stack(
          { left: 28, right: 28, h: 66, bottom: 552, show: m.PageIndex(0, 1, 2, 3) },
          column(FILL, tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4)),
        ),
      ),
      m.comArrib({ bottom: 24, show: m.PageIndex(0) }),
      m.comLevel({ bottom: 24, show: m.PageIndex(1) }),
      m.comStar({ bottom: 24, show: m.PageIndex(2) }),
      m.comSkill({ bottom: 24, show: m.PageIndex(3) }),
      m.comLocked({ bottom: 24, show: m.PageIndex(4) }),
    );
  },
);
