// The player himself: who he is, how he looks, what blesses him, and where his strength comes from.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  ComAnimotionAndImgCell,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  CommReverseProgressBar,
  ComPlayerHeadIcon,
  ComRedDot,
  ItemCostButton,
  TabButton,
} from '../CommonRes';
import {
  button,
  COLOR,
  column,
  component,
  FILL,
  fullScreen,
  group,
  list,
  loader,
  onSilk,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
  title,
} from '../form';
import { fact, value } from './shared';

// Skins ---------------------------------------------------------------------------------------------------

export const RoleInfoBaseCell = button(
  'oncgv',
  {
    buildType: pages('city', 'march'),
    isSelected: pages('no', 'yes'),
    comAnimotionAndImgCell: ComAnimotionAndImgCell,
    redDot: ComRedDot,
    txtName: text,
    noJiHuoName: text,
  },
  (m) =>
    stack(
      { w: 160, h: 180 },
      picture('CommonRes/row')(FILL),
      m.comAnimotionAndImgCell({ w: 140, h: 130, top: 6, untouchable: true }),
      m.txtName({ size: 22, color: COLOR.jade, at: 'center', left: 6, right: 6, bottom: 10 }),
      m.noJiHuoName({ style: 'small', at: 'center', left: 6, right: 6, bottom: 10 }),
      picture('CommonRes/selected')({ ...FILL, show: m.isSelected('yes') }),
      m.redDot({ right: 2, top: 2 }),
    ),
);

/**
 * Previews one skin above a row of skins to choose from. The row takes 184 and the gap 10, so the
 * preview gets 466 of the 660. Its texts sit 22 inside the sheet on both sides, and the empty
 * stack that grows pushes the buttons to the bottom. The two buttons follow different controllers:
 * jiHuoType 'forSale' shows skinGetBtn, and isUse 'yes' shows useBtn. Both can be seen at once,
 * and then take 138 + 8 + 138 = 284 of the 286 there.
 */
export const RoleSkinObject = component(
  'oovqq6',
  {
    buildType: pages('city', 'march'),
    jiHuoType: pages('forever', 'forSale'),
    isUse: pages('no', 'yes'),
    bgImage: loader,
    comAnimotionAndImgCell: ComAnimotionAndImgCell,
    listBase: list(RoleInfoBaseCell),
    skinGetBtn: ButtonBig,
    useBtn: ButtonBig,
    isUseLabel: text,
    leftDes_0: text,
    leftDes_1: text,
    leftDes_2: text,
    leftDes_3: text,
    rightDes: text,
  },
  (m) =>
    column(
      { w: 694, h: 660, gap: 10 },
      stack(
        { grow: true },
        m.bgImage({ ...FILL, fill: 'cover' }),
        m.comAnimotionAndImgCell({ left: 92, top: 130, scale: 1.75, untouchable: true }),
        picture('CommonRes/sheet')({ right: 12, top: 12, bottom: 12, w: 330 }),
        column(
          { right: 34, top: 30, bottom: 28, w: 286, gap: 4 },
          m.rightDes({ style: 'heading', at: 'center' }),
          m.isUseLabel({ style: 'small', at: 'center', lines: 2, middle: true }),
          m.leftDes_0({ style: 'small' }),
          m.leftDes_1({ size: 22, lines: 2 }),
          m.leftDes_2({ style: 'small' }),
          m.leftDes_3({ size: 22, lines: 2 }),
          stack({ grow: true }),
          row(
            { gap: 8, justify: 'center', h: 70 },
            m.skinGetBtn({ w: 138, h: 66, purpose: 'main', show: m.jiHuoType('forSale') }),
            m.useBtn({ w: 138, h: 66, purpose: 'yes', show: m.isUse('yes') }),
          ),
        ),
      ),
      m.listBase({ h: 184, layout: 'row', gap: 12 }),
    ),
);

// Blessings -----------------------------------------------------------------------------------------------

export const BUFF = { closed: 140, item: 118 } as const;

/**
 * One item inside an opened RoleBuffCell; its width of 650 is what that cell's list has left, 690
 * less 20 at both sides. Its height comes from BUFF because the list starts with a height of 1 and
 * has to be given room when opened: three items need 3 * 118 = 354, and as the list begins at 140
 * - 4 = 136, they end at 490. A height changed here without BUFF would break that sum. btnBuy and
 * btnUse share one place, and UseModel shows one of them.
 */
export const RoleBuffItemCell = component(
  'd26m14',
  {
    UseModel: pages('use', 'buy'),
    itemIcon: ComItemIcon,
    btnBuy: ItemCostButton,
    btnUse: ButtonBig,
    txtTitle: text,
    txtDesc: text,
  },
  (m) =>
    row(
      { w: 650, h: BUFF.item, gap: 14 },
      m.itemIcon,
      column(
        { grow: true, justify: 'center', gap: 2 },
        m.txtTitle({ style: 'heading', size: 24 }),
        m.txtDesc({ style: 'small', lines: 2, middle: true }),
      ),
      stack(
        { w: 200, h: 76 },
        m.btnBuy({ w: 200, show: m.UseModel('buy') }),
        m.btnUse({ w: 200, purpose: 'yes', show: m.UseModel('use') }),
      ),
    ),
);

/** Opens to the items that bring it. */
export const RoleBuffCell = component(
  'd26m13',
  {
    OpenModel: pages('closed', 'open'),
    RunModel: pages('idle', 'running', 'resting'),
    bgSub: spare(loader),
    bg: loader,
    btnOpen: BtnNext_2,
    timeBar: CommReverseProgressBar,
    bgItem: spare(loader),
    useItemIcon: loader,
    iconImg: loader,
    txtTitle: text,
    txtDesc: text,
    txtInfo: text,
    lstSub: list(RoleBuffItemCell),
    txtCDTime: text,
  },
  (m) =>
    stack(
      { w: 690, h: BUFF.closed },
      picture('CommonRes/row')(FILL),
      m.bg({ left: 0, right: 0, top: 0, h: BUFF.closed }),
      picture('CommonRes/quality3')({ w: 96, h: 96, left: 18, top: 20 }),
      m.iconImg({ w: 76, h: 76, left: 28, top: 30, untouchable: true }),
      column(
        { left: 130, right: 90, top: 14, h: 112, gap: 4 },
        row(
          { h: 34, gap: 8 },
          m.txtTitle({ style: 'heading', size: 24, grow: true }),
          m.txtInfo({ style: 'small', at: 'right', w: 150 }),
        ),
        m.txtDesc({ style: 'small' }),
        stack(
          { h: 34 },
          m.timeBar({ ...FILL, untouchable: true, show: m.RunModel('running') }),
          m.txtCDTime({ size: 22, color: COLOR.vermilion, ...FILL, show: m.RunModel('resting') }),
        ),
      ),
      m.btnOpen({ right: 14, top: 36 }),
      m.useItemIcon({ w: 44, h: 44, left: 84, top: 80, untouchable: true }),
      m.lstSub({ left: 20, right: 20, top: BUFF.closed - 4, h: 1, gap: 0, selection: 'none' }),
    ),
);

// Attributes ----------------------------------------------------------------------------------------------

export const RoleInfoAttribCell = component(
  'zirg15',
  { IsShowBg: pages('no', 'yes'), txtName: text, txtValue: text },
  (m) =>
    stack(
      { w: 640, h: 45 },
      picture('CommonRes/well')({ ...FILL, show: m.IsShowBg('yes') }),
      row(
        { ...FILL, left: 18, right: 18 },
        m.txtName({ size: 22, grow: true }),
        m.txtValue({ size: 22, color: COLOR.jade, at: 'right', w: 180 }),
      ),
    ),
);

/**
 * The three titles get the same options, so all of them start at top 0 and would cover one another
 * if left as laid out. These numbers describe one section, a title of 44 and its list 6 below; the
 * place of the second and third section has to follow from the height of the lists before them.
 */
const heading = { style: 'heading', at: 'center', left: 0, right: 0, top: 0, h: 44 } as const;
/**
 * The starting height of 45 is one RoleInfoAttribCell, and there is no gap, so a list needs 45 for
 * each row it holds: four rows take 180 and end at 230 below the start of their section. An empty
 * list needs none. A new row height must be changed here and in the cell together. Content that
 * passes the 620 of the page scrolls up and down.
 */
const rows = { left: 0, right: 0, top: 50, h: 45, gap: 0, selection: 'none' } as const;

/** Three lists below each other; code sets their heights. */
export const RoleInfoAttribPage = component(
  'zirg16',
  {
    titleArmBg: spare(loader),
    titleGrowBg: spare(loader),
    titleOtherBg: spare(loader),
    titleArm: text,
    titleGrow: text,
    titleOther: text,
    lstArm: list(RoleInfoAttribCell),
    lstGrow: list(RoleInfoAttribCell),
    lstOther: list(RoleInfoAttribCell),
  },
  (m) =>
    stack(
      { w: 640, h: 620 },
      m.titleArm(heading),
      m.lstArm(rows),
      m.titleGrow(heading),
      m.lstGrow(rows),
      m.titleOther(heading),
      m.lstOther(rows),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

// The window ----------------------------------------------------------------------------------------------

export const BtnPlayerCollege = button('rv9u27', { ShowRedDot: pages('no', 'yes'), redDot: ComRedDot }, (m) =>
  stack(
    { w: 164, h: 64 },
    picture('CommonRes/button0')(FILL),
    title({ style: 'button', size: 24, at: 'center', ...FILL, left: 12, right: 12 }),
    m.redDot({ right: -4, top: -6, show: m.ShowRedDot('yes') }),
  ),
);

/**
 * Size of the six small buttons beside the facts. Its height of 52 equals the two upper rows that
 * hold BtnName and btnUpgrade, so a taller button would need taller rows.
 */
const small = { w: 112, h: 52 } as const;

/**
 * The upper sheet stays while PageIndex changes what lies below the tabs. Its order matters to
 * code that sets it by number: 'march' is 4, after 'none', which shows nothing. 'city' and 'march'
 * share comSkin, so its contents have to be filled anew between them. The buffs and the attributes
 * each have a background with its own condition, to be kept equal to that of the content. No tab
 * is tied to a page here, so code must do it. In the sheet, 364 less the fixed rows and gaps
 * leaves 164 for three rows of facts, about 54 each.
 */
export const RoleInfoWnd = component(
  'kksv0',
  {
    SexControl: pages('man', 'woman'),
    PageIndex: pages('city', 'buffs', 'attributes', 'none', 'march'),
    comFull: CommonFullScreenWnd,
    comSkin: RoleSkinObject,
    expBar: CommGreenBar,
    BtnName: ButtonSmall,
    BtnPlace: ButtonSmall,
    BtnSex: ButtonSmall,
    btnHead: ComPlayerHeadIcon,
    BtnCopy: ButtonSmall,
    btnArmyMore: ButtonSmall,
    btnUpgrade: ButtonSmall,
    laServer: text,
    laServerID: text,
    laLevel: text,
    laSex: text,
    laPlace: text,
    laCombat: text,
    txtName: text,
    txtServer: text,
    txtServerID: text,
    txtLevel: text,
    txtPlace: text,
    txtCombat: text,
    laGuild: text,
    txtGuild: text,
    laArmyCount: text,
    txtTotalArms: text,
    grpInfo: group,
    lstBuff: list(RoleBuffCell),
    comAttrib: RoleInfoAttribPage,
    btnBg: spare(loader),
    tabList: list(TabButton),
    BtnSetup: ButtonSmall,
    BtnPlayerCollege,
    btnRank: ButtonSmall,
  },
  (m) =>
    fullScreen(
      onSilk(m.comFull),
      m.grpInfo(
        stack(
          { h: 396 },
          picture('CommonRes/sheet')(FILL),
          column(
            { ...FILL, left: 24, right: 22, top: 16, bottom: 16, gap: 4 },
            row(
              { h: 118, gap: 18 },
              m.btnHead,
              column(
                { grow: true, gap: 6, justify: 'center' },
                row({ h: 52, gap: 8 }, m.txtName({ style: 'heading', grow: true }), m.BtnName(small)),
                row(
                  { h: 52, gap: 8 },
                  m.laLevel({ style: 'small', w: 104 }),
                  m.txtLevel({ style: 'heading', size: 24, w: 60 }),
                  m.expBar({ grow: true, w: 120, h: 32 }),
                  m.btnUpgrade(small),
                ),
              ),
            ),
            row(
              { gap: 16 },
              fact(
                m.laSex,
                stack(
                  { grow: true, w: 60, h: 36 },
                  picture('CommonRes/man')({ w: 34, h: 34, left: 0, show: m.SexControl('man') }),
                  picture('CommonRes/woman')({ w: 34, h: 34, left: 0, show: m.SexControl('woman') }),
                ),
                m.BtnSex(small),
              ),
              fact(m.laPlace, m.txtPlace(value), m.BtnPlace(small)),
            ),
            row(
              { gap: 16 },
              fact(m.laServerID, m.txtServerID(value), m.BtnCopy(small)),
              fact(m.laServer, m.txtServer(value)),
            ),
            row(
              { gap: 16 },
              fact(m.laArmyCount, m.txtTotalArms(value), m.btnArmyMore(small)),
              fact(m.laGuild, m.txtGuild(value)),
            ),
            row(
              { gap: 10, h: 66 },
              m.laCombat({ style: 'small', w: 80 }),
              m.txtCombat({ style: 'heading', size: 24, color: COLOR.vermilion, grow: true, w: 60 }),
              m.BtnPlayerCollege({ w: 150 }),
              m.btnRank({ w: 130, h: 64 }),
              m.BtnSetup({ w: 130, h: 64 }),
            ),
          ),
        ),
      ),
      m.tabList({ h: 64, layout: 'row', gap: 6 }),
      stack(
        { grow: true },
        m.comSkin({ ...FILL, show: m.PageIndex('city', 'march') }),
        picture('CommonRes/nightPanel')({ ...FILL, show: m.PageIndex('buffs') }),
        m.lstBuff({
          ...FILL,
          left: 2,
          right: 2,
          top: 12,
          bottom: 12,
          gap: 8,
          selection: 'none',
          show: m.PageIndex('buffs'),
        }),
        picture('CommonRes/sheet')({ ...FILL, show: m.PageIndex('attributes') }),
        m.comAttrib({ ...FILL, left: 24, right: 24, top: 20, bottom: 20, show: m.PageIndex('attributes') }),
      ),
    ),
);
