// Wishes: a member asks for a fragment of one of his heroes, and the others grant it.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { csvMgr } from '#core/tables/csvMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { itemInfo } from '#data/items/itemInfo';
import { getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import { grantWish } from '#features/chat/grantWish';
import type { Wish } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { type UI_UnionWishCell, type UI_UnionWishHeroLine, UI_UnionWishWnd } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { type Tab, TabBar } from '#ui/common/controls/TabBar';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const TITLE = 53003;
const RULE = 10050;
const WELL = 53004;
const WISHES_TODAY = 53006;
const GRANTED_TODAY = 53011;
const WEEK_CARD = 53013;
const NO_HERO = 21214;
const NO_WISH_LEFT = 21215;
const BACKGROUND = 'unionBg_4_png';
const GRANTED = 'xuyuan';
/**
 * Must equal the number of hero icons that UnionWishHeroLine has, since places are worked out from
 * it.
 */
const PER_LINE = 4;

/**
 * With 3 allowed and 1 used, 2 are left. Missing user data counts as none used; callers compare
 * with 0 by `<=` or `>`, so a negative result does no harm.
 */
const wishesLeft = (): number => Global.it().getGangWishNum() - (App.P.getUserData()?.WishNum ?? 0);

/**
 * Two pages under one controller: the player's own wish, with his heroes in lines of four, and the
 * well with the wishes of the alliance. Everything but the choice of a hero is read from the
 * shared data at each `refresh`, which the events and the tabs call.
 */
export class UnionWishWnd extends UIWindow<UI_UnionWishWnd> {
  static {
    this.register(UI_UnionWishWnd, { title: TITLE, coversMap: true, is: ['membersOnly'] });
  }

  private heroes: readonly HeroInfoData[] = [];
  /**
   * An index into `heroes`, not an id. It stays valid because that list is built and sorted once,
   * on opening.
   */
  private chosen = 0;
  private tabs!: TabBar;
  private showHeroes!: ShowRows<readonly HeroInfoData[]>;
  private showWishes!: ShowRows<Wish>;
  private light: Armature | null = null;

  override onInit(tab = 0): void {
    const { view } = this;
    this.frame.setRuleId(RULE);
    view.imgBgLoader.url = BACKGROUND;
    this.captions({ wishBtn: 23025, buyWeekBtn: 'alliance.wish.card', noDateStr: 'alliance.wish.none' });
    // Spread into a new array first, so that sorting doesn't touch the shared data. Quality
    // decides, then power, then the higher id, all descending: of two heroes of equal quality with
    // power 900 and 700, the first leads.
    this.heroes = [...App.P.getHeroData().getQDictionaryHeroData().values].sort(
      (a, b) => b.quality - a.quality || b.power - a.power || b.cfgID - a.cfgID,
    );
    const names: Tab[] = [
      { title: TITLE, hasNews: () => wishesLeft() > 0 && this.heroes.length > 0 },
      { title: WELL, hasNews: () => App.F.wishPoolRP.redState },
    ];
    this.tabs = this.own(TabBar.on(view.tabList, names, (index) => this.turn(index), Number(tab)));
    view.heroList.setVirtual();
    this.showHeroes = this.rowsOf(view.heroList, UnionWishHeroLine, (line, heroes, index) =>
      line.show(heroes, this.chosen - index * PER_LINE, (place) => this.choose(index * PER_LINE + place)),
    );
    view.wishList.setVirtual();
    this.showWishes = this.rowsOf(view.wishList, UnionWishCell);
    this.turn(Number(tab));
  }

  protected override regEvent(): void {
    const { wishBtn, buyWeekBtn } = this.view;
    this.listen(e.e33026, this.refresh);
    this.listen(e.e51003, this.refresh);
    this.listen(e.e33040, this.celebrate);
    wishBtn.onClick(this.wish, this);
    buyWeekBtn.onClick(this.offerCard, this);
  }

  private turn(tab: number): void {
    this.view.tabType.selectedIndex = tab;
    this.refresh();
  }

  private refresh(): void {
    const { tabType, titleStr } = this.view;
    this.tabs.refresh();
    titleStr.text = LMgr.TN(tabType.isOn ? WELL : TITLE);
    if (tabType.isOn) this.showWell();
    else this.showOwnPage();
  }

  private showOwnPage(): void {
    const { view } = this;
    const { WishNum = 0, WeekTime = 0 } = App.P.getUserData() ?? {};
    view.desStr.text = LMgr.Targs(WISHES_TODAY, WishNum, Global.it().getGangWishNum());
    // Only grayed, not disabled: a click still reaches `wish`, which tells the reason.
    view.wishBtn.grayed = wishesLeft() <= 0 || this.heroes.length === 0;
    // The card is offered when its time has run out by the server's clock, and not in channels
    // that hide payment.
    view.buyWeekBtn.visible = WeekTime <= CGame.time.serverTime && !ChannelMgr.it().hidesPayment();
    this.showHeroes(inLines(this.heroes, PER_LINE));
  }

  private showWell(): void {
    const { view } = this;
    const granted = App.P.getUserData()?.GodNum ?? 0;
    view.hasNumStr.text = LMgr.Targs(GRANTED_TODAY, granted, Global.it().getGangGodNum());
    // Wishes for an item the client doesn't know are dropped before the list and the empty notice
    // see them; an empty `Need` is looked up as item 0.
    const wishes = Object.values(App.F.getWishListData())
      .map(({ serverData }) => serverData)
      .filter(({ Need }) => itemInfo(Need[0]?.[0] ?? 0));
    view.hasAny.isOn = wishes.length > 0;
    this.showWishes(wishes);
  }

  private choose(place: number): void {
    this.chosen = place;
    // All lines are drawn again, because the old and the new choice may be in different ones.
    this.showHeroes(inLines(this.heroes, PER_LINE));
  }

  private wish(): void {
    const hero = this.heroes[this.chosen];
    // Looked up with 0 when there is no hero; the result isn't used then, as the first test below
    // ends in a message.
    const fragment = csvMgr.getDataById('Hero', hero?.cfgID ?? 0)?.Fragment ?? 0;
    if (!hero) tell(NO_HERO);
    else if (wishesLeft() <= 0) tell(NO_WISH_LEFT);
    else UnionMgr.it().C2SGWish([[fragment, 1]]);
  }

  private offerCard(): void {
    CommonTip.showTip({
      text: LMgr.Targs(WEEK_CARD, Global.it().getWeekWishNum()),
      type: TipType.TIP_TYPE_2,
      onOk: () => CGame.ui.showPanel('WelfareMainWnd', ActivityTab.weekCard),
    });
  }

  /** Over the hero for whom the player has wished, if he's in view. */
  private celebrate(): void {
    // An animation still running from an earlier wish is removed first, so there is at most one.
    this.dropLight();
    const { heroList, loadArmature } = this.view;
    // Searches by the name that UnionWishHeroLine gives its cards. The list is virtual, so a hero
    // scrolled out of view may have no card, and then nothing is played.
    const icon = heroList.find(`hero_${this.heroes[this.chosen]?.cfgID}`);
    if (!icon) return;
    // The icon and the animation's holder have different parents, so the icon's centre goes
    // through global coordinates into those of the holder.
    const { x, y } = icon.localToGlobal(icon.width / 2, icon.height / 2);
    const place = loadArmature.globalToLocal(x, y);
    const done = () => this.dropLight();
    this.light = Armature.create(
      ...([loadArmature.displayListContainer, GRANTED, GRANTED, place.x, place.y, 1, 1, false] as const),
      ...([null, null, done, this] as const),
    );
  }

  /**
   * Can be called at any time, also twice: the field is cleared after destroying, so the end of
   * the animation and the closing of the window don't get in each other's way.
   */
  private dropLight(): void {
    this.light?.destroy();
    this.light = null;
  }

  /**
   * The window may close in the middle of the animation, which must go with it. The main screen's
   * red mark is renewed as well, since wishes may have been made here.
   */
  protected override onDestroyChildren(): void {
    this.dropLight();
    UnionMgr.it().upUnionMainUIRedAc();
  }
}

/**
 * Four cards of the hero list. It knows only places 0 to 3; the window adds the offset of the
 * line.
 */
class UnionWishHeroLine extends UIComponent<UI_UnionWishHeroLine> {
  private cards: readonly CHeroIcon[] = [];
  /**
   * Does nothing until `show` brings the real one, so the click handlers can be bound before that.
   */
  private onChoose = (_place: number): void => {};

  override onInit(): void {
    const { heroIcon1, heroIcon2, heroIcon3, heroIcon4 } = this.view;
    this.cards = [heroIcon1, heroIcon2, heroIcon3, heroIcon4].map((view) => this.own(CHeroIcon.on(view)));
    // Bound once per card and passing through the field, so a reused line calls the latest
    // `onChoose` without binding again.
    for (const [place, card] of this.cards.entries()) card.setClickFunc(() => this.onChoose(place), this);
  }

  show(heroes: readonly HeroInfoData[], chosen: number, onChoose: (place: number) => void): void {
    this.onChoose = onChoose;
    for (const [place, card] of this.cards.entries()) {
      // The last line may be short: 10 heroes make lines of 4, 4 and 2, and the last hides two
      // cards.
      const hero = heroes[place];
      card.isVisible = hero !== undefined;
      if (!hero) continue;
      card.viewName = `hero_${hero.cfgID}`;
      card.setData(hero.cfgID, { picks: true });
      card.isSelected = place === chosen;
    }
  }
}

const GRANT = 53002;
const YOURS = 53010;

/**
 * A wish in the well. The player's own is marked by its page and a fixed text in place of the
 * name.
 */
class UnionWishCell extends UIComponent<UI_UnionWishCell> {
  private head!: ComPlayerHeadIcon;
  private icon!: CItemIcon;
  private wish: Wish | null = null;

  override onInit(): void {
    const { headIcon, itemIcon } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(headIcon));
    this.icon = this.own(CItemIcon.on(itemIcon));
    this.icon.isShowNum = true;
    this.captions({ btn: GRANT });
  }

  protected override regEvent(): void {
    // Reads the wish at the click, because the virtual list may have given this cell another one
    // since it was made.
    this.view.btn.onClick(() => this.wish && grantWish(this.wish.Id), this);
  }

  show(wish: Wish): void {
    const { view } = this;
    this.wish = wish;
    const isOwn = wish.UId === App.P.getUserId();
    this.viewName = `wish_${wish.UId}`;
    view.isMy.isOn = isOwn;
    this.head.setIcon(getPlayerHeadUrl(wish.Head));
    // Shows the first needed item with the amount 1, whatever amount the wish carries.
    this.icon.setConfigData(wish.Need[0]?.[0] ?? 0, 1);
    view.playerName.text = isOwn ? LMgr.TN(YOURS) : wish.Name;
    view.playerLv.text = LMgr.Targs(LV_SHORT, wish.Lv);
  }
}
