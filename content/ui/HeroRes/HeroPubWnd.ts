// The Hall of Heroes: three halls that bring heroes, and the library that brings books.
import {
  ButtonBig,
  ButtonSmall,
  CloseButton,
  ComHeroIconSmall,
  CommonFullScreenWnd,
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
  loader,
  onSilk,
  type PagesPiece,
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
} from '../form';

/**
 * Both draw buttons take this size. Its height of 92 is also written out in the rows that hold
 * them, in HeroPubPage and HeroPubWnd, so change them together.
 */
const BUTTON = { w: 264, h: 92 } as const;

/**
 * These names must match the ones that DrawParts lists for UseCount, or neither button can hand
 * its members to priced.
 */
const USE = pages('one', 'ten', 'other');
/**
 * On 'no' priced shows icon and count, on 'yes' the free text in their place.
 */
const FREE = pages('no', 'yes');
/**
 * The order matters: the colour change of the count is keyed by 0, the place of 'no'.
 */
const OWNS = pages('no', 'yes');

/**
 * What priced needs from either button. Each caller spreads its own members to supply the page
 * controls, then adds the four parts, already styled, under these names.
 */
interface DrawParts {
  UseCount: PagesPiece<'one' | 'ten' | 'other'>;
  FreeModel: PagesPiece<'no' | 'yes'>;
  IsSuccess: PagesPiece<'no' | 'yes'>;
  icon: Part;
  count: Part;
  /**
   * Stands outside the FreeModel choice, so it shows in both states.
   */
  name: Part;
  /**
   * Lies in the same 38 high stack as icon and count, so the name does not move when the price
   * gives way to it.
   */
  free: Part;
}

/** What it brings above, its price below. */
const priced = ({ FreeModel, icon, count, name, free }: DrawParts): Box =>
  column(
    { ...FILL, left: 14, right: 14, top: 8, bottom: 8, justify: 'center' },
    name,
    stack(
      { h: 38 },
      row({ gap: 8, justify: 'center', show: FreeModel('no') }, icon, count),
      stack({ ...FILL, show: FreeModel('yes') }, free),
    ),
  );

/**
 * The parts of the price lie over btn in BtnGetHero; untouchable keeps them from catching the tap
 * meant for it.
 */
const name = { style: 'button', size: 24, at: 'center', untouchable: true } as const;
const free = { style: 'number', size: 26, at: 'center', ...FILL, untouchable: true } as const;
/**
 * As high as the price line in priced, which is 38.
 */
const icon = { w: 38, h: 38, untouchable: true } as const;

/**
 * Holds a whole ButtonBig as a child and lays the price over it, whereas BtnGetSkill is itself the
 * button. The price option refers to itemIcon by name, so a rename must reach it too.
 */
export const BtnGetHero = component(
  'o2totk',
  {
    UseCount: USE,
    FreeModel: FREE,
    IsSuccess: OWNS,
    btn: ButtonBig,
    itemIcon: loader,
    txtCount: text,
    desStr_0: text,
    desStr_1: text,
  },
  (m) => {
    // The colour turns to 0xff8a70 on page 0 of IsSuccess, which is 'no'. Icon, gap and count take
    // 38 + 8 + 70 = 116 of the 236 that priced leaves between its side insets.
    const count = {
      style: 'number',
      w: 70,
      untouchable: true,
      by: m.IsSuccess.changes({ color: { 0: 0xff8a70 } }),
    } as const;
    // btn must come first, or it would cover the price.
    return stack(
      BUTTON,
      m.btn(FILL),
      priced({
        ...m,
        icon: m.itemIcon(icon),
        count: m.txtCount(count),
        name: m.desStr_0(name),
        free: m.desStr_1(free),
      }),
    );
  },
  { price: 'itemIcon' },
);

/** For whom the hall looks. */
export const BtnBox = component(
  'dmnby7',
  {
    UnlockModel: pages('locked', 'open', 'chosen'),
    bgBox: loader,
    iconHero: ComHeroIconSmall,
    btnDel: CloseButton,
    txtRate: text,
    txtCount: text,
  },
  (m) => {
    // Rate and count share one place under the box, as the first shows only on 'chosen' and the
    // second only on 'locked'; on 'open' the place is empty. The negative sides widen it from 120
    // to 140.
    const words = { style: 'light', size: 22, at: 'center', left: -10, right: -10, bottom: 0 } as const;
    // Order decides what lies on top: bgBox covers the whole cell, and btnDel follows it so that
    // it stays above. On 'locked' the box shows lock and count, on 'open' the plus picture, on
    // 'chosen' the hero with rate and delete button. The wish text belongs to the first two
    // states.
    return stack(
      { w: 120, h: 136 },
      stack(
        { w: 120, h: 104, top: 0, show: m.UnlockModel('locked', 'open') },
        picture('CommonRes/dark')(FILL),
        picture('CommonRes/lock')({ w: 38, h: 38, top: 8, show: m.UnlockModel('locked') }),
        picture('CommonRes/add')({ w: 38, h: 38, top: 8, show: m.UnlockModel('open') }),
        text({
          text: '@pub.wish',
          style: 'light',
          size: 22,
          lines: 2,
          lineSpacing: 0,
          at: 'center',
          middle: true,
          left: 4,
          right: 4,
          bottom: 4,
          h: 56,
        }),
      ),
      m.iconHero({ top: 0, show: m.UnlockModel('chosen') }),
      m.txtCount({ ...words, show: m.UnlockModel('locked') }),
      m.txtRate({ ...words, show: m.UnlockModel('chosen') }),
      m.bgBox(FILL),
      m.btnDel({ right: -14, top: -14, w: 50, h: 50, show: m.UnlockModel('chosen') }),
    );
  },
);

/**
 * The special hall stands first, then the normal one, then that of friends, which shows only on
 * the 'friends' page of PubType.
 */
export const HeroPubPage = component(
  'ww9gm9',
  {
    txtFriendMaxLast: spare(text),
    PubType: pages('plain', 'friends'),
    imgNormal: loader,
    imgSpecal: loader,
    imgFriend: loader,
    comNormalSingle: BtnGetHero,
    comNormalTen: BtnGetHero,
    comSpecialSingle: BtnGetHero,
    comSpecialTen: BtnGetHero,
    comFriendSingle: BtnGetHero,
    comFriendTen: BtnGetHero,
    comNormalSet: BtnBox,
    comSpecialSet: BtnBox,
    btnNormalView: ButtonSmall,
    btnSpecialView: ButtonSmall,
    btnFriendView: ButtonSmall,
    txtFreeInfo: text,
    txtNormalCount: text,
    txtSpecalCount: text,
    txtFriendCount: text,
    txtNormalMaxLast: text,
    txtSpecalMaxLast: text,
    txtSpecalTip: text,
  },
  (m) => {
    // The base for the lines of each hall. Callers spread it first and then override: the first
    // line of each hall becomes style 'number', size 24 and higher than 30.
    const line = { style: 'light', size: 22, h: 30 } as const;
    // Builds one hall from its parts, with fixed places that just clear each other. The tallest
    // text block, in the special hall, is 66 + 30 + 30 and two gaps of 4, so from 20 it ends at
    // 154, before the view button at 168. That button ends at 230, and the row of draw buttons
    // starts at 350 - 16 - 92 = 242. The wish box ends at 142 from the left, before both.
    const hall = (banner: Part, view: Part, wish: Part, buttons: readonly Part[], ...lines: Part[]): Box =>
      stack(
        { w: 694, h: 350 },
        picture('CommonRes/nightPanel')(FILL),
        banner,
        // A counter before the heroes, on which the buttons lie.
        picture('CommonRes/shade')({ left: 8, right: 8, bottom: 8, h: 116 }),
        column({ left: 24, top: 20, w: 330, gap: 4 }, ...lines),
        // The faces of the heroes at the right stay free.
        stack({ left: 22, bottom: 17, w: 120, h: 136 }, wish),
        stack({ left: 154, top: 168, w: 164, h: 62 }, view),
        row({ left: 152, right: 14, bottom: 16, h: 92, justify: 'center', gap: 10 }, ...buttons),
      );
    // Keeps each banner 10 within the edge of its panel.
    const inside = { left: 10, right: 10, top: 10, bottom: 10 } as const;
    // Three halls of 350 and two gaps of 16 make 1082, within the height of 1090. The friends'
    // hall sits in a stack of its own size because hall takes no show condition. It has no wish
    // box, so gap(10) fills that argument.
    return column(
      { w: 694, h: 1090, gap: 16 },
      hall(
        m.imgSpecal(inside),
        m.btnSpecialView({}),
        m.comSpecialSet({}),
        [m.comSpecialSingle, m.comSpecialTen],
        m.txtSpecalTip({ ...line, style: 'number', size: 24, lines: 2, h: 66 }),
        m.txtSpecalCount(line),
        m.txtSpecalMaxLast(line),
      ),
      hall(
        m.imgNormal(inside),
        m.btnNormalView({}),
        m.comNormalSet({}),
        [m.comNormalSingle, m.comNormalTen],
        m.txtFreeInfo({ ...line, style: 'number', size: 24, h: 36 }),
        m.txtNormalCount(line),
        m.txtNormalMaxLast(line),
      ),
      stack(
        { w: 694, h: 350, show: m.PubType('friends') },
        hall(
          m.imgFriend(inside),
          m.btnFriendView({}),
          gap(10),
          [m.comFriendSingle, m.comFriendTen],
          m.txtFriendCount({ ...line, style: 'number', size: 24, h: 36 }),
        ),
      ),
    );
  },
);

/**
 * Shares priced and the name, free and icon styles with BtnGetHero, so a change to any of them
 * alters both buttons.
 */
export const BtnGetSkill = button(
  'nzhd3h',
  {
    UseCount: USE,
    FreeModel: FREE,
    IsSuccess: OWNS,
    itemIcon: loader,
    txtCount: text,
    desStr_0: text,
    desStr_1: text,
  },
  (m) =>
    stack(
      BUTTON,
      picture('CommonRes/button0')(FILL),
      priced({
        ...m,
        icon: m.itemIcon(icon),
        count: m.txtCount({ style: 'number', w: 70, by: m.IsSuccess.changes({ color: { 0: 0xff8a70 } }) }),
        name: m.desStr_0(name),
        free: m.desStr_1(free),
      }),
    ),
  { price: 'itemIcon' },
);

/**
 * PageIndex picks between the hero page and the skill page. Both start at 196, under the tabs, and
 * since each shows on one page only they never overlap.
 */
export const HeroPubWnd = component(
  '9hksj',
  {
    bgSkillPub: spare(loader),
    PageIndex: pages('heroes', 'skills'),
    comPanel: CommonFullScreenWnd,
    comPub: HeroPubPage,
    btnSpace: place,
    comSkillSingle: BtnGetSkill,
    comSkillTen: BtnGetSkill,
    btnSkillLiboary: ButtonSmall,
    btnSkillView: ButtonSmall,
    btnPage1: TabButton,
    btnPage2: TabButton,
    groupTab: group,
    skillGroup: group,
    desStr_0: text,
    txtSkillBuyTime: text,
    txtSkillFreeInfo: text,
    txtSkillItemCount: text,
  },
  (m) => {
    // For the three information lines of the skill page; the heading above them has its own style.
    const line = { style: 'light', size: 24, at: 'center', h: 36 } as const;
    // The lower panel of the skill page is 380 high, and its insets leave 326. Three lines of 36,
    // the 92 high button row and five gaps of 8 take 240, so 86 remain for the heading and the
    // free space above the buttons.
    return stack(
      SCREEN,
      onSilk(m.comPanel)(FILL),
      m.groupTab(column({ left: 28, right: 28, top: 112 }, tabs(m.PageIndex, m.btnPage1, m.btnPage2))),
      m.comPub({ top: 196, show: m.PageIndex('heroes') }),
      m.skillGroup(
        stack(
          { left: 28, right: 28, top: 196, bottom: 30, show: m.PageIndex('skills') },
          m.btnSpace({ w: 2, h: 2, top: 330 }),
          row(
            { left: 0, right: 0, top: 0, h: 66, justify: 'between' },
            m.btnSkillLiboary({ w: 200 }),
            m.btnSkillView,
          ),
          stack(
            { left: 0, right: 0, bottom: 0, h: 380 },
            picture('CommonRes/nightPanel')(FILL),
            column(
              { ...FILL, left: 30, right: 30, top: 26, bottom: 28, gap: 8 },
              m.desStr_0({ style: 'number', size: 28, at: 'center' }),
              m.txtSkillFreeInfo(line),
              m.txtSkillItemCount(line),
              m.txtSkillBuyTime(line),
              gap(),
              row({ h: 92, justify: 'center', gap: 24 }, m.comSkillSingle, m.comSkillTen),
            ),
          ),
        ),
      ),
    );
  },
);
