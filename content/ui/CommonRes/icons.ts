// Shared icons: items, heroes, skills, troops, heads, badges.
import {
  button,
  COLOR,
  component,
  drawing,
  FILL,
  group,
  list,
  loader,
  movie,
  type PagesPiece,
  type Part,
  pages,
  picture,
  place,
  row,
  stack,
  text,
} from '../form';
import { CommGreenBar } from './bars';
import { CloseButton } from './buttons';
import { BgItem, CMTitleLabel, ComCostIcon, ComRedDot, ComStarIcon } from './labels';

/**
 * Builds the layouts of the shared icons. Each icon is a constant made by button or component from
 * an id, a table of named pieces (page switches, loaders, texts, nested icons) and a function that
 * places those pieces in a stack. Calling a page switch with page names gives the condition that a
 * part takes as its show, so switching a page changes what is visible without moving anything.
 * Later entries of a stack lie over earlier ones, which is why slots come first and selection
 * frames near the end. These calls run while the module loads, so an icon nested in another has to
 * be declared above it.
 */
const OFF_ON = pages('off', 'on');
/**
 * Seven pages, numbered 0 to 6. The page number picks the slot picture, so page 3 gives quality3.
 * ComPartIcon lists these page numbers by hand and has to follow if the count changes.
 */
const QUALITY = pages(7);
/**
 * The common square of the slot icons. Icons that share it can replace each other in one spot,
 * which ComAwardIcon relies on.
 */
const ICON = { w: 104, h: 104 } as const;
/**
 * Margins instead of a size, so the picture follows its container: inside the 104 square it gets
 * 104 - 8 - 8 = 88 each way, inside the 80 square of the small army icon 64. The rim of the slot
 * stays visible around it.
 */
const INSET = { left: 8, right: 8, top: 8, bottom: 8 } as const;

/** The slot in the colour of the quality. */
const slot = (quality: PagesPiece): Part =>
  picture('CommonRes/quality0')({ ...FILL, by: quality.pictures('CommonRes/quality') });

/** A golden frame around what is selected. */
const selection = (selected: PagesPiece): Part =>
  drawing({
    ...FILL,
    fillAlpha: 0,
    line: 5,
    lineColor: COLOR.gold,
    radius: 12,
    untouchable: true,
    show: selected(1),
  });

/**
 * Lower right corner, with the text running up to 10 from the edge. The const assertion keeps
 * words such as 'number' and 'right' as literal types when the object is spread into a placement.
 * A show condition is added where it is used, since each icon has its own switch.
 */
const amount = { style: 'number', size: 22, at: 'right', left: 8, right: 10, bottom: 6 } as const;
/**
 * Upper left corner. The right margin of 40 keeps a long text out of the opposite corner: in a 104
 * slot the box is 104 - 10 - 40 = 54 wide. Icons that need more room, or whose slot starts further
 * in, override left or right after the spread, because the later key wins.
 */
const level = { style: 'number', size: 20, left: 10, right: 40, top: 6 } as const;
/** Names stand below the slot, outside the icon's own area. */
const below = { style: 'light', size: 20, at: 'center', left: -10, right: -10, bottom: -30 } as const;

// ---- items and troops ----------------------------------------------------------------------------------------------

export const ComItemIcon = button(
  'p99p1n',
  {
    ShowName: OFF_ON,
    QualityType: QUALITY,
    ShowNum: OFF_ON,
    IsSelected: OFF_ON,
    HiddenBg: OFF_ON,
    ShowExValue: OFF_ON,
    ShowSkillFlag: OFF_ON,
    ButtonType: pages(4),
    EquipUsed: OFF_ON,
    EquipLocked: OFF_ON,
    IsEquipSelected: OFF_ON,
    IsBind: OFF_ON,
    EquipHasSkill: OFF_ON,
    quailityImg: loader,
    iconImg: loader,
    selectImg: loader,
    numLabel: text,
    txtName: text,
    txtExValue: text,
    txtUsed: text,
  },
  (m) =>
    stack(
      ICON,
      stack({ ...FILL, show: m.HiddenBg('off') }, slot(m.QualityType)),
      m.quailityImg(FILL),
      m.iconImg(INSET),
      picture('CommonRes/star')({ w: 28, h: 28, left: 4, bottom: 4, show: m.EquipHasSkill('on') }),
      picture('CommonRes/lock')({ w: 30, h: 30, right: 4, top: 4, show: m.EquipLocked('on') }),
      picture('CommonRes/star')({ w: 28, h: 28, right: 4, top: 4, show: m.ShowSkillFlag('on') }),
      m.txtExValue({ ...level, right: 10, show: m.ShowExValue('on') }),
      m.numLabel({ ...amount, show: m.ShowNum('on') }),
      stack(
        { left: 6, right: 6, h: 32, show: m.EquipUsed('on') },
        picture('CommonRes/ribbon')(FILL),
        m.txtUsed({ style: 'number', size: 20, at: 'center', ...FILL }),
      ),
      m.selectImg(FILL),
      selection(m.IsSelected),
      selection(m.IsEquipSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
    ),
);

/**
 * Makes one troop icon for a given side, so the sizes share pieces and layout and differ just in
 * id and outer box. Slot and picture stretch with the side, but text sizes and margins stay fixed,
 * so a much smaller side would crowd the level and the number. The shaded band shows on three
 * pages of Statue and disappears on 'none'; its wording comes from whoever fills txtDes. The name
 * hangs 30 below the box and reaches 10 past either side, so neighbours in a list need that room.
 */
const army = (id: string, side: number) =>
  button(
    id,
    {
      IsSelected: OFF_ON,
      QualityType: QUALITY,
      ShowName: OFF_ON,
      ShowNum: OFF_ON,
      Statue: pages('none', 'hospital', 'hurt', 'set'),
      iconImg: loader,
      numLabel: text,
      quailityImg: loader,
      txtDes: text,
      txtLevel: text,
      txtName: text,
    },
    (m) =>
      stack(
        { w: side, h: side },
        slot(m.QualityType),
        m.quailityImg(FILL),
        m.iconImg(INSET),
        m.txtLevel(level),
        m.numLabel({ ...amount, show: m.ShowNum('on') }),
        stack(
          { left: 6, right: 6, h: 30, show: m.Statue('hospital', 'hurt', 'set') },
          picture('CommonRes/shade')(FILL),
          m.txtDes({ style: 'light', size: 20, at: 'center', ...FILL }),
        ),
        selection(m.IsSelected),
        m.txtName({ ...below, show: m.ShowName('on') }),
      ),
  );

/**
 * The side equals that of ICON, so ComAwardIcon can place this icon without giving it a size.
 */
export const ComArmyIcon = army('hjtbcm', 104);
/**
 * At this side the picture gets 64 each way and the level text 80 - 10 - 40 = 30 in width, enough
 * for short numbers.
 */
export const ComArmyIconSmall = army('tut71h', 80);

/**
 * Rebuilds the common slot inside a taller box: margins of 8 leave 120 - 16 = 104 in width, equal
 * to its height. The picture of 88 at top 8 matches INSET, and the level starts at 18 because the
 * slot itself starts at 8. The time band runs from 70 to 100, so it stays within the slot. The
 * name has its own strip inside the box here, instead of hanging below it as with the other icons.
 * There is no quality switch, so the colour is fixed.
 */
export const ComArmyCollegeIcon = button(
  'ykluv7',
  { IsWork: OFF_ON, ShowRedDot: OFF_ON, imgIcon: loader, txtLevel: text, txtName: text, txtTime: text },
  (m) =>
    stack(
      { w: 120, h: 150 },
      picture('CommonRes/quality3')({ left: 8, right: 8, top: 0, h: 104 }),
      m.imgIcon({ w: 88, h: 88, top: 8 }),
      m.txtLevel({ ...level, left: 18 }),
      stack(
        { left: 8, right: 8, top: 70, h: 30, show: m.IsWork('on') },
        picture('CommonRes/shade')(FILL),
        m.txtTime({ style: 'light', size: 20, at: 'center', ...FILL }),
      ),
      m.txtName({ style: 'light', size: 20, at: 'center', left: 0, right: 0, bottom: 8 }),
      ComRedDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    ),
);

/**
 * Quality 0 shows the nested BgItem, qualities 1 to 6 show the coloured slot, so one background is
 * visible on each page. The slot sits in a stack of its own because slot takes no show condition;
 * the wrapper hides it as a whole. A new quality page has to be added to this second list, or a
 * part of that quality would have no background.
 */
export const ComPartIcon = button(
  'bz5e3w',
  {
    ButtonType: pages(4),
    IsMerget: OFF_ON,
    IsSelected: OFF_ON,
    Quality: QUALITY,
    ShowName: OFF_ON,
    ShowNum: OFF_ON,
    ShowRedDot: OFF_ON,
    bgQuality: BgItem,
    imgItem: loader,
    txtLevel: text,
    txtName: text,
    txtNum: text,
  },
  (m) =>
    stack(
      ICON,
      m.bgQuality({ ...FILL, show: m.Quality(0) }),
      stack({ ...FILL, show: m.Quality(1, 2, 3, 4, 5, 6) }, slot(m.Quality)),
      m.imgItem(INSET),
      m.txtLevel(level),
      m.txtNum({ ...amount, show: m.ShowNum('on') }),
      selection(m.IsSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
      ComRedDot({ right: -4, top: -4, show: m.ShowRedDot('on') }),
    ),
);

// ---- heroes ---------------------------------------------------------------------------------------------------------

/** Heroes count their qualities one lower than items. */
const heroSlot = (quality: PagesPiece): Part =>
  picture('CommonRes/quality1')({
    ...FILL,
    by: quality.changes({
      icon: Object.fromEntries([0, 1, 2, 3, 4].map((page) => [page, `CommonRes/quality${page + 1}`])),
    }),
  });

/** The hero card. */
export const ComHeroIcon = button(
  '9hksg',
  {
    HeroType: pages(4),
    ActType: pages('hero', 'fragments', 'compose', 'empty', 'locked'),
    Quality: pages(5),
    IsSelected: OFF_ON,
    Statue: pages(5),
    RedHotState: pages('none', 'star', 'skill'),
    ShowRedDot: OFF_ON,
    ShowDelete: OFF_ON,
    ShowRecommend: OFF_ON,
    IsMask: OFF_ON,
    ArmyType: pages(4),
    bgBox: loader,
    imgLoader: loader,
    selectImg: loader,
    lstStar: list(ComStarIcon),
    barCount: CommGreenBar,
    btnGroup: group,
    desStr: text,
    txtCount: text,
    txtName: text,
    txtLevel: text,
    desStr_0: text,
    btnDelete: CloseButton,
    redDot: ComRedDot,
  },
  (m) => {
    // The pages on which the card stands for some hero, shared by portrait and name so that both
    // come and go together. The two pages left out, 'empty' and 'locked', show desStr_0 instead.
    // Stars and level belong to 'hero', bar and count to 'fragments', the button to 'compose';
    // these three take turns in the same strip above the name, so their conditions must not
    // overlap.
    const shown = m.ActType('hero', 'fragments', 'compose');
    return stack(
      { w: 158, h: 214 },
      heroSlot(m.Quality),
      m.bgBox(FILL),
      m.imgLoader({ left: 8, right: 8, top: 8, bottom: 44, show: shown }),
      picture('CommonRes/shade')({ left: 6, right: 6, bottom: 6, h: 40 }),
      m.txtLevel({ ...level, show: m.ActType('hero') }),
      m.lstStar({
        layout: 'row',
        gap: 0,
        left: 10,
        right: 10,
        h: 24,
        bottom: 46,
        untouchable: true,
        show: m.ActType('hero'),
      }),
      m.txtName({ style: 'light', at: 'center', left: 8, right: 8, bottom: 10, show: shown }),
      m.desStr({
        style: 'light',
        size: 20,
        at: 'center',
        left: 8,
        right: 8,
        top: 90,
        show: m.Statue(1, 2, 3, 4),
      }),
      m.desStr_0({
        style: 'light',
        size: 20,
        at: 'center',
        lines: 2,
        left: 12,
        right: 12,
        top: 70,
        show: m.ActType('empty', 'locked'),
      }),
      m.barCount({ left: 10, right: 10, h: 26, bottom: 48, show: m.ActType('fragments') }),
      m.txtCount({
        style: 'light',
        size: 20,
        at: 'center',
        left: 10,
        right: 10,
        bottom: 50,
        show: m.ActType('fragments'),
      }),
      m.btnGroup(
        stack(
          { left: 14, right: 14, h: 44, bottom: 48, show: m.ActType('compose') },
          picture('CommonRes/button3')(FILL),
        ),
      ),
      picture('CommonRes/arrow')({ w: 32, h: 32, right: 8, top: 8, show: m.RedHotState('star', 'skill') }),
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
      m.btnDelete({ right: -12, top: -12, show: m.ShowDelete('on') }),
      m.redDot({ right: -6, top: -6, show: m.ShowRedDot('on') }),
    );
  },
);

/**
 * Unlike the large card, this one takes the seven item qualities through slot: page 2 gives
 * quality2 here but quality3 on the large card. Whoever sets both has to shift the number by one.
 * IsAddModel swaps portrait and stars for the add sign, while level and name keep following their
 * own switches, so an empty place needs those turned off separately.
 */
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
    // Shared by the five star loaders, with the picture set in advance so that nobody has to load
    // it. The conditions below build up: HeroStar 3 satisfies those of s1, s2 and s3 but not of s4
    // and s5, and page 0 shows none. The number of the page is thus the number of stars.
    const star = { w: 18, h: 18, url: 'ui://CommonRes/star' };
    return stack(
      ICON,
      slot(m.QualityType),
      m.quailityImg(FILL),
      m.imgLoader({ ...INSET, show: m.IsAddModel('off') }),
      picture('CommonRes/add')({ w: 52, h: 52, show: m.IsAddModel('on') }),
      m.txtLevel({ ...level, show: m.ShowLevel('on') }),
      row(
        { left: 6, right: 6, h: 18, bottom: 6, justify: 'center', show: m.IsAddModel('off') },
        m.s1({ ...star, show: m.HeroStar(1, 2, 3, 4, 5) }),
        m.s2({ ...star, show: m.HeroStar(2, 3, 4, 5) }),
        m.s3({ ...star, show: m.HeroStar(3, 4, 5) }),
        m.s4({ ...star, show: m.HeroStar(4, 5) }),
        m.s5({ ...star, show: m.HeroStar(5) }),
      ),
      m.selectImg(FILL),
      selection(m.IsSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
    );
  },
);

/**
 * The small icon is 104 high and starts at 8, so it ends at 112 and leaves 38 for the description
 * at the foot. The inner icon's own name, if switched on, would hang into that same strip. The
 * delete button is placed last so that it lies over the icon.
 */
export const ComBigHeroIcon = component(
  'hjfqkk',
  { EditModel: OFF_ON, btnDel: CloseButton, desStr: text, heroIcon: ComHeroIconSmall },
  ({ EditModel, btnDel, desStr, heroIcon }) =>
    stack(
      { w: 140, h: 150 },
      heroIcon({ top: 8 }),
      desStr({ style: 'light', size: 20, at: 'center', left: 0, right: 0, bottom: 4 }),
      btnDel({ right: 0, top: 0, show: EditModel('on') }),
    ),
);

/**
 * Declares no pieces, so there is no named part to fill or switch: a plain slot with a fixed
 * colour.
 */
export const ComHeroBFIcon = component('zax3l1', {}, () => stack(ICON, picture('CommonRes/quality3')(FILL)));

// ---- skills, beasts and talents ---------------------------------------------------------------------------------------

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
      picture('CommonRes/lock')({ show: m.ActModel('locked') }),
      picture('CommonRes/add')({ w: 52, h: 52, show: m.ActModel('open') }),
      m.txtLevel({ ...amount, show: m.ShowLevel('on') }),
      m.txtState({ style: 'light', size: 20, at: 'center', left: 4, right: 4, top: 36 }),
      drawing({
        ...FILL,
        fillAlpha: 0,
        line: 5,
        lineColor: COLOR.gold,
        radius: 12,
        untouchable: true,
        show: m.SelectedModel(1, 2),
      }),
      m.txtName({ ...below, show: m.ShowName('on') }),
    ),
);

/**
 * The plain counterpart of ComHeroSkillIcon: it has no locked or open state, so the picture
 * carries no condition and an empty loader leaves the bare slot visible. The number in the corner
 * is a count with its own switch.
 */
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
      m.txtNum({ ...amount, show: m.ShowNum('on') }),
      selection(m.IsSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
    ),
);

/**
 * The three pages of Model each show one thing in the middle: the lock, the icon or the add sign.
 * The lock's loader has its picture set in advance, whereas imgIcon and imgType wait to be filled.
 * The icon keeps 40 free at the bottom for the name. IsSelected drives both imgSelected and the
 * gold frame over it. The delete button hangs 12 past the corner and comes last, so the frame does
 * not cover it.
 */
export const ComGodBestIcon = button(
  'k186m6',
  {
    IsSelected: OFF_ON,
    Model: pages('locked', 'unlocked', 'insert'),
    ShowDelete: OFF_ON,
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
      picture('CommonRes/quality4')(FILL),
      m.imgBg(FILL),
      m.imgIcon({ left: 8, right: 8, top: 8, bottom: 40, show: m.Model('unlocked') }),
      m.imgLocked({ w: 44, h: 44, url: 'ui://CommonRes/lock', show: m.Model('locked') }),
      picture('CommonRes/add')({ w: 56, h: 56, show: m.Model('insert') }),
      m.imgType({ w: 36, h: 36, left: 6, top: 6 }),
      m.txtName({ style: 'light', size: 20, at: 'center', left: 6, right: 6, bottom: 8 }),
      m.imgSelected({ ...FILL, show: m.IsSelected('on') }),
      selection(m.IsSelected),
      m.btnDelete({ right: -12, top: -12, show: m.ShowDelete('on') }),
    ),
);

/**
 * The colour changes are keyed by page number, not by name: 1 is 'war', 2 'growth' and 3 'help',
 * and the remaining pages have no entry beside the base picture quality0. Reordering the names
 * would therefore move the colours without any error. On 'price' a caption and a cost row appear;
 * icon, gap and text take 28 + 4 + 60 = 92 of the row's 112, so a cost text much wider than 60
 * does not fit its box.
 */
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
          icon: { 1: 'CommonRes/quality6', 2: 'CommonRes/quality2', 3: 'CommonRes/quality3' },
        }),
      }),
      picture('CommonRes/lock')({ top: 20, show: m.Type('locked') }),
      m.desStr_0({
        style: 'light',
        size: 20,
        at: 'center',
        left: 6,
        right: 6,
        top: 16,
        show: m.Type('price'),
      }),
      row(
        { gap: 4, justify: 'center', left: 4, right: 4, top: 44, show: m.Type('price') },
        m.iconCost({ w: 28, h: 28 }),
        m.txtCost({ style: 'number', size: 20, w: 60 }),
      ),
      m.txtName({ style: 'light', size: 20, at: 'center', left: 6, right: 6, bottom: 10 }),
      ComRedDot({ right: -4, top: -4, show: m.ShowRedDot('on') }),
    ),
);

// ---- players and alliances ---------------------------------------------------------------------------------------------

export const ComPlayerHeadIcon = button(
  'schi41',
  {
    IsAddModel: OFF_ON,
    ShowLevel: OFF_ON,
    hideVip: pages('hidden', 'shown'),
    ShowDefaultIcon: OFF_ON,
    VipPos: pages('right', 'left'),
    HideBackground: OFF_ON,
    ShowRedDot: OFF_ON,
    ShowDes: OFF_ON,
    bg: loader,
    imgLoader: loader,
    comSpace: place,
    txtLevel: text,
    vipLv: text,
    str: text,
    redDot: ComRedDot,
  },
  (m) =>
    stack(
      { w: 110, h: 110 },
      drawing({ ...INSET, fill: COLOR.night, show: m.HideBackground('off') }),
      m.bg(INSET),
      m.imgLoader(INSET),
      m.comSpace(INSET),
      picture('CommonRes/head')({ ...FILL, untouchable: true }),
      picture('CommonRes/add')({ w: 56, h: 56, show: m.IsAddModel('on') }),
      stack(
        { w: 48, h: 28, left: 2, bottom: 2, show: m.ShowLevel('on') },
        picture('CommonRes/shade')(FILL),
        m.txtLevel({ style: 'number', size: 20, at: 'center', ...FILL }),
      ),
      m.vipLv({
        style: 'number',
        size: 20,
        at: 'right',
        left: 40,
        right: 6,
        top: 4,
        show: m.hideVip('shown'),
      }),
      m.str({ style: 'light', size: 20, at: 'center', left: 4, right: 4, bottom: 4, show: m.ShowDes('on') }),
      m.redDot({ right: -6, top: -6, show: m.ShowRedDot('on') }),
    ),
);

/**
 * Two loaders on top of each other: the background fills the square and the sign is inset by a
 * fifth on each side, so it takes three fifths of the side at whatever size. Neither has a picture
 * of its own, so both must be filled from outside.
 */
const badge = (id: string, side: number) =>
  component(id, { unionIconBg: loader, unionIconTop: loader }, ({ unionIconBg, unionIconTop }) =>
    stack(
      { w: side, h: side },
      unionIconBg(FILL),
      unionIconTop({ left: side / 5, right: side / 5, top: side / 5, bottom: side / 5 }),
    ),
  );

/**
 * The inset is 96 / 5 = 19.2, which leaves 57.6 for the sign.
 */
export const ComUnionIcon = badge('k9vo4x', 96);
/**
 * The inset is 64 / 5 = 12.8, which leaves 38.4 for the sign.
 */
export const ComHuiZhangIcon = badge('xy5o3l', 64);

/**
 * Stands at fixed heights, so hiding the count or the office title closes no gap. The head is 110
 * high and starts at 12, ending at 122; the title runs from 104 to 140 and so covers its lowest
 * 18, which works because it comes later in the stack. The player's name starts just under it at
 * 146. Changing the size of the head means moving the title too.
 */
export const EmperorPlayerIcon = component(
  'u7es8c',
  {
    IsSelected: OFF_ON,
    ShowCount: OFF_ON,
    ShowOffice: OFF_ON,
    headIR: ComPlayerHeadIcon,
    jobIR: CMTitleLabel,
    playerName: text,
    powerDes: text,
    powerValue: text,
    txtCount: text,
  },
  (m) =>
    stack(
      { w: 210, h: 250 },
      picture('CommonRes/row')(FILL),
      m.headIR({ top: 12 }),
      m.txtCount({ style: 'number', at: 'right', right: 16, top: 16, w: 80, show: m.ShowCount('on') }),
      m.jobIR({ left: 8, right: 8, h: 36, top: 104, show: m.ShowOffice('on') }),
      m.playerName({ style: 'heading', size: 24, at: 'center', left: 12, right: 12, top: 146 }),
      m.powerDes({ style: 'small', at: 'center', left: 12, right: 12, top: 180 }),
      m.powerValue({ style: 'number', at: 'center', left: 12, right: 12, top: 206 }),
      selection(m.IsSelected),
    ),
);

// ---- whatever a reward is ------------------------------------------------------------------------------------------------

export const ComAwardIcon = component(
  'njvuos',
  {
    AwardType: pages('nothing', 'item', 'part', 'army', 'hero'),
    ShowRedDot: OFF_ON,
    armyIcon: ComArmyIcon,
    effectLoader: loader,
    heroIcon: ComHeroIconSmall,
    itemIcon: ComItemIcon,
    partIcon: ComPartIcon,
  },
  (m) =>
    stack(
      ICON,
      m.itemIcon({ show: m.AwardType('item') }),
      m.partIcon({ show: m.AwardType('part') }),
      m.armyIcon({ show: m.AwardType('army') }),
      m.heroIcon({ show: m.AwardType('hero') }),
      m.effectLoader({ ...FILL, untouchable: true }),
      ComRedDot({ right: -4, top: -4, show: m.ShowRedDot('on') }),
    ),
);

/** Springs out when a reward is shown. */
export const ComTweenAwardIcon = component(
  'kqeq85',
  { awardIcon: ComAwardIcon, autoRun: movie },
  ({ awardIcon, autoRun }) => {
    // Kept in a constant because the same box is both placed in the stack and named by the movie's
    // steps. Both scales run together over 260, so the icon keeps its proportions, while alpha is
    // already full at 160.
    const icon = awardIcon({ centred: true });
    return stack(
      { w: 120, h: 120 },
      icon,
      autoRun(
        { label: 'playSound', at: 0 },
        { box: icon, property: 'scaleX', at: 0, lasts: 260, from: 0.2, to: 1, ease: 'cubicOut' },
        { box: icon, property: 'scaleY', at: 0, lasts: 260, from: 0.2, to: 1, ease: 'cubicOut' },
        { box: icon, property: 'alpha', at: 0, lasts: 160, from: 0, to: 1 },
      ),
    );
  },
);

/**
 * Picture and animation share the whole square and take turns by page, so they are never visible
 * together. Whatever is put into comSpace has to suit a place of 160 by 160.
 */
export const ComAnimotionAndImgCell = component(
  'yqlcjp',
  { animationState: pages('picture', 'animation'), comSpace: place, loadIcon: loader },
  ({ animationState, comSpace, loadIcon }) =>
    stack(
      { w: 160, h: 160 },
      loadIcon({ ...FILL, show: animationState('picture') }),
      comSpace({ ...FILL, show: animationState('animation') }),
    ),
);
