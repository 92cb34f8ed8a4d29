// The Hall of Heroes: draws of heroes, and of books with skills.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { DateUtils } from '#core/time/DateUtils';
import { awardsOf } from '#data/items/AwardData';
import { getItemName } from '#data/items/names';
import { FunOpen } from '#data/progress/FunOpen';
import type { TextView } from '#kit/index';
import {
  DRAWS_FOR_THE_BEST,
  type ItemPair,
  Pub,
  type SkillGetObj,
  type SkillShow,
  TokenType,
} from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_HeroPubWnd } from '#ui/bindings/HeroRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { UIWindow } from '#ui/framework/UIWindow';
import { Drawn, noteHero } from './HeroGetAwardPanel';
import { showBanner } from './heroBanner';
import { HeroPubGetButton, HeroPubSearchButton } from './pubButtons';

const TABS = [54805, 54806] as const;
const PREVIEW = 53512;
const LIBRARY = 20653;
const ABOUT_SKILLS = 54804;
const LEFT_TODAY = 20504;
const OWNED = 20505;
const FREE_COUNT = 20506;
const NO_FREE = 20507;
const FREE_IN = 20508;
const FRIENDSHIP = 21408;
const SURE_SOON = 21684;
const SURE_NOW = 21685;
const RESULTS = 'HeroGetAwardPanel';
const BOOKS = 'HeroGetNewSkillPanel';

export class HeroPubWnd extends UIWindow<UI_HeroPubWnd> {
  static {
    this.register(UI_HeroPubWnd, { title: 20600, coversMap: true });
  }

  private buttons: readonly HeroPubGetButton[] = [];
  private wishes: readonly HeroPubSearchButton[] = [];
  private lights: readonly Armature[] = [];
  /** Whether the heroes of the last draw are new; the window of results reads and clears it. */
  private readonly news = new Map<number, boolean>();
  /** Books that were drawn or bound, until they have been shown. */
  private readonly books = new Map<number, SkillShow>();

  override onInit(page = 0): void {
    const { view } = this;
    const { comPub } = view;
    this.frame.setExtendBackgroundVisible(true);
    for (const [index, tab] of [view.btnPage1, view.btnPage2].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(TABS[index]), false);
    showBanner(comPub.imgNormal, 'bannerNormal_png');
    showBanner(comPub.imgSpecal, 'bannerSpecial_png');
    showBanner(comPub.imgFriend, 'bannerFriend_png');
    this.buttons = (
      [
        [comPub.comNormalSingle, MergeEventType.HERO_NORMAL_ONCE],
        [comPub.comNormalTen, MergeEventType.HERO_NORMAL_TEN],
        [comPub.comSpecialSingle, MergeEventType.HERO_SPECIAL_ONCE],
        [comPub.comSpecialTen, MergeEventType.HERO_SPECIAL_TEN],
        [comPub.comFriendSingle, MergeEventType.HERO_FRIENDL_ONCE],
        [comPub.comFriendTen, MergeEventType.HERO_FRIENDL_TEN],
        [view.comSkillSingle, MergeEventType.HERO_SKILL_ONCE],
        [view.comSkillTen, MergeEventType.HERO_SKILL_TEN],
      ] as const
    ).map(([button, kind]) => this.own(HeroPubGetButton.on(button, kind)));
    this.wishes = [
      this.own(HeroPubSearchButton.on(comPub.comNormalSet, Pub.Normal)),
      this.own(HeroPubSearchButton.on(comPub.comSpecialSet, Pub.Special)),
    ];
    for (const preview of this.previews) preview.title = LMgr.TN(PREVIEW);
    this.captions({ btnSkillLiboary: LIBRARY, desStr_0: ABOUT_SKILLS });
    this.lights = ['shu', 'guang'].map((light) =>
      Armature.create(view.btnSpace.displayObject, light, light, 0, 0, 0),
    );
    view.PageIndex.selectedIndex = page;
  }

  /** In the order in which the window of prizes counts them: normal, special, skills, friends. */
  private get previews() {
    const { comPub, btnSkillView } = this.view;
    return [comPub.btnNormalView, comPub.btnSpecialView, btnSkillView, comPub.btnFriendView];
  }

  protected override regEvent(): void {
    const { view } = this;
    view.PageIndex.onChange(this.showPage, this);
    for (const [index, preview] of this.previews.entries())
      preview.onClick(() => CGame.ui.showPanel('HeroPubViewAwardPanel', index + 1), this);
    view.btnSkillLiboary.onClick(() => CGame.ui.showPanel('HeroSkillLearnPanel', 2, 0, 0), this);
    for (const changed of [e.e31001, e.e31005, e.e11000, e.e23001, e.e23002] as const)
      this.listen(changed, this.refresh);
    this.listen(e.e99999, this.showFreeDraws);
    this.listen(e.e31002, (pool, prizes) => this.showResults(Drawn.Heroes, pool, prizes));
    this.listen(e.e31008, (prizes) => this.showResults(Drawn.Skills, 1, prizes));
    this.listen(e.e31003, (hero, isNew) => noteHero(this.news, hero, isNew));
    this.listen(e.e31009, () => this.news.clear());
    this.listen(e.e31017, this.keepBooks);
    this.listen(e.e21002, this.onWindowClosed);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.showPage();
  }

  private showPage(): void {
    const { comPub, PageIndex } = this.view;
    this.frame.setExtendBackground(PageIndex.selectedIndex === 0 ? 'bgHeroInfo_0_png' : 'bgHeroPub_png');
    comPub.PubType.selectedIndex = FunOpen.it().IsFunOpen(FunOpenType.TYPE_1057) ? 1 : 0;
    this.refresh();
  }

  // ---- what is left, owned and free ----------------------------------------------------------------------------------

  private refresh(): void {
    const { view } = this;
    const { comPub } = view;
    const global = Global.it();
    const heroes = App.P.getHeroData();
    const draws = heroes.getHeroGetData();
    const skills = heroes.getSkillGetData();
    for (const button of this.buttons) button.syncInfo();
    if (draws) {
      this.wishes[0]?.setData(draws.LowLook ?? 0);
      this.wishes[1]?.setData(draws.HighLook ?? 0);
      const [low, high] = [global.getHeroPubNormalDayMaxCount(), global.getHeroPubSpecialDayMaxCount()];
      comPub.txtNormalMaxLast.text = LMgr.Targs(LEFT_TODAY, low - draws.LowMax);
      comPub.txtSpecalMaxLast.text = LMgr.Targs(LEFT_TODAY, high - draws.HighMax);
      const sure = DRAWS_FOR_THE_BEST - ((draws.HighSum ?? 0) % DRAWS_FOR_THE_BEST);
      comPub.txtSpecalTip.text = sure === 1 ? LMgr.TN(SURE_NOW) : LMgr.Targs(SURE_SOON, sure);
      showOwned(comPub.txtNormalCount, global.getHeroPubNormalTen());
      showOwned(comPub.txtSpecalCount, global.getHeroPubSpecialTen());
    }
    if (skills) {
      view.txtSkillBuyTime.text = LMgr.Targs(LEFT_TODAY, global.getHeroSkillMaxCount() - skills.LowMax);
      showOwned(view.txtSkillItemCount, global.getHeroSkillPubTen());
    }
    const friendship = App.U.getCostTotalAmount(TokenType.FriendPoint);
    comPub.txtFriendCount.text = LMgr.Targs(FRIENDSHIP, friendship);
    App.U.setGObjectRedFlag(view.btnPage1, heroes.getHeroPubFreeFlag());
    App.U.setGObjectRedFlag(view.btnPage2, heroes.getSkillPubFreeFlag());
    this.showFreeDraws();
  }

  /** Every second. */
  private showFreeDraws(): void {
    const { comPub, txtSkillFreeInfo } = this.view;
    const heroes = App.P.getHeroData();
    showFree(comPub.txtFreeInfo, heroes.getHeroGetData(), Global.it().getHeroPubNormalFreeCount());
    showFree(txtSkillFreeInfo, heroes.getSkillGetData(), Global.it().getHeroSkillFreeCount());
    for (const button of this.buttons) button.syncInfo();
  }

  // ---- results -------------------------------------------------------------------------------------------------------

  private showResults(drawn: Drawn, pool: number, prizes: readonly ItemPair[]): void {
    if (!CGame.ui.getPanelByName(RESULTS))
      CGame.ui.showPanel(RESULTS, drawn, pool, awardsOf(prizes), this.news);
    this.refresh();
  }

  private keepBooks(drawn: readonly SkillShow[]): void {
    for (const { SId, SNum, MId, MNum } of drawn) {
      const kept = this.books.get(SId);
      this.books.set(SId, { SId, MId, SNum: SNum + (kept?.SNum ?? 0), MNum: MNum + (kept?.MNum ?? 0) });
    }
  }

  private onWindowClosed(name: string): void {
    if (name === RESULTS && this.books.size > 0) CGame.ui.showPanel(BOOKS, [...this.books.values()]);
    if (name === BOOKS) this.books.clear();
  }

  protected override onDestroyChildren(): void {
    for (const light of this.lights) light.destroy();
  }
}

function showOwned(text: TextView, [item]: ItemPair | []): void {
  if (item !== undefined) text.text = LMgr.Targs(OWNED, getItemName(item), App.U.getTotalAmount(item));
}

function showFree(text: TextView, draws: SkillGetObj | null, free: number): void {
  if (!draws) return;
  const left = CGame.time.getLastSec(draws.LowTime);
  if (draws.LowNum >= free) text.text = LMgr.TN(NO_FREE);
  else if (left > 0) text.text = LMgr.Targs(FREE_IN, DateUtils.countTimeAc(draws.LowTime).sortTimeStr);
  else text.text = LMgr.Targs(FREE_COUNT, free - draws.LowNum, free);
}
