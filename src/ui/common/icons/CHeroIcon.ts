// The card of a hero. Who owns him sees his level, stars and state; who doesn't sees how many fragments are still
// missing, or the button that makes him of them. An empty card stands for a place in a team.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { starsOf } from '#data/heroes/stars';
import { e } from '#types/events';
import type { UI_ComHeroIcon } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';
import { ComStarIcon } from './ComStarIcon';
import { heroPages, levelText } from './heroLooks';

/**
 * Draws a hero's card and turns its taps into events and callbacks. setData keeps the id and the
 * look, and syncDisplay draws from them, so the card can be drawn again later without its caller.
 * From there the path splits: drawRank for a hero who is owned or shown as given, drawFragments
 * for one the player lacks. The page set in ActType also steers the taps, as the card itself
 * ignores them while it offers to compose. Flags such as isShowInBattleFlag change only the view,
 * so they belong after setData.
 */
const COMPOSE = 20729;
const ADD = 20813;

/** Pages of `ActType`. */
const enum Card {
  Hero = 0,
  Fragments = 1,
  Compose = 2,
  EmptyPlace = 3,
  EmptyTeamPlace = 4,
}

/** Pages of `Statue` beside the hero's own states, and what stands on them. */
const IN_TEAM = 4;
/**
 * Indexed by the page passed to showState, so each page needs an entry. Pages 3 and 4 share one
 * text.
 */
const STATES: readonly (TextKey | 0)[] = [0, 54674, 21186, 54675, 54675];

/** Pages of `RedHotState`. */
const enum Mark {
  None = 0,
  Star = 1,
  Skill = 2,
}

export interface HeroLook {
  /** The card is there to pick a hero: it never offers to compose. */
  picks?: boolean;
  /** Off: shown as given, whoever owns him. */
  checkOwn?: boolean;
  /** Marks what can be done for him. */
  marks?: boolean;
  /** In place of the own hero's. */
  star?: number;
  level?: number;
}

export class CHeroIcon extends UIComponent<UI_ComHeroIcon> {
  static {
    register('CHeroIcon', this);
  }

  private heroId = 0;
  private look: HeroLook = {};
  private showsState = true;
  private stars = 0;
  /**
   * Set by playLastStarAc and used up by drawStar, so the animation plays once and not at each
   * redraw.
   */
  private lastStarIsNew = false;
  private onTap: ((heroId: number) => unknown) | null = null;
  private onDelete: ((heroId: number) => unknown) | null = null;

  override onInit(): void {
    const { lstStar } = this.view;
    this.list(lstStar, ComStarIcon, this.drawStar);
    this.captions({ btnGroup: COMPOSE, desStr_0: ADD });
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnDelete.keepClicks = view.btnGroup.keepClicks = true;
    view.btnDelete.onClick(() => this.onDelete?.(this.heroId), this);
    view.btnGroup.onClick(this.compose, this);
    view.onClick(this.tapped, this);
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  setData(heroId: number, look: HeroLook = {}): void {
    this.heroId = heroId;
    // Replaces the whole look: an option left out goes back to its default and isn't carried over
    // from the hero before.
    this.look = look;
    if (heroId > 0) this.syncDisplay();
    else this.clean();
  }

  /** An empty place: of a team that goes to battle, or of one that is kept. */
  clean(ofTeam = false, ofKeptTeam = false): void {
    const { view } = this;
    this.heroId = 0;
    this.look = {};
    // ofTeam wins when both are set. With neither, the card takes the Hero page with its fields
    // blank.
    view.ActType.selectedIndex = ofTeam ? Card.EmptyTeamPlace : ofKeptTeam ? Card.EmptyPlace : Card.Hero;
    for (const pages of [view.HeroType, view.Quality, view.Statue, view.ArmyType, view.RedHotState])
      pages.selectedIndex = 0;
    view.IsSelected.isOn = view.ShowDelete.isOn = view.ShowRecommend.isOn = false;
    view.txtName.text = view.txtCount.text = view.txtLevel.text = view.desStr.text = view.imgLoader.url = '';
    this.showStars(0);
  }

  syncInfo(): void {
    this.syncDisplay();
  }

  syncDisplay(): void {
    const { view, look } = this;
    view.RedHotState.selectedIndex = Mark.None;
    view.ShowRedDot.isOn = false;
    // Comes before the branches because neither a hero of whom only fragments are shown nor one
    // shown as given sets a state. Without it, a reused card would keep that of the hero before.
    this.showState(0);
    const row = this.heroId > 0 ? csvMgr.getDataById('Hero', this.heroId) : null;
    if (!row) return;
    this.drawHero(row);
    const checksOwn = look.checkOwn ?? true;
    const own = checksOwn ? App.P.getHeroData().getDataByID(this.heroId) : null;
    // A null in own can mean not owned or not asked, so checksOwn is tested again. With checkOwn
    // false the card shows a rank and never fragments.
    if (checksOwn && !own) this.drawFragments(row);
    else this.drawRank(own);
  }

  private drawHero(row: Row<'Hero'>): void {
    const { view } = this;
    const { type, quality } = heroPages(row);
    view.HeroType.selectedIndex = type;
    view.Quality.selectedIndex = quality;
    const army = row.ArmType;
    // Page 0 is for armies outside 0 to 3, and the others move up by one: ArmType 2 gives page 3,
    // and -1 gives page 0.
    view.ArmyType.selectedIndex = army >= 0 && army <= 3 ? army + 1 : 0;
    view.imgLoader.url = row.HeadIcon;
    view.txtName.text = LMgr.TC(row.Name);
  }

  private drawRank(own: HeroInfoData | null): void {
    const { view, look } = this;
    view.ActType.selectedIndex = Card.Hero;
    // A star in the look goes before the hero's own, and 0 counts as not given. Given stars pass
    // through starsOf, while starBig is used as it is.
    this.showStars(look.star || !own ? starsOf(look.star ?? 0) : own.starBig);
    // Here too 0 means not given: look.level 0 with an own level of 30 shows 30, and without an
    // own hero it shows 0.
    view.txtLevel.text = levelText(look.level || (own?.level ?? 0));
    if (!own) return;
    this.showState(this.showsState ? own.state : 0);
    if (look.marks) view.RedHotState.selectedIndex = markOf(own);
  }

  private drawFragments({ Fragment, Merge }: Row<'Hero'>): void {
    const { view } = this;
    const [held, needed] = [App.U.getTotalAmount(Fragment), Merge];
    // With 12 fragments held and 10 needed, the Compose page appears. With picks set, the same
    // card stays on Fragments.
    const isEnough = held >= needed && !this.look.picks;
    view.ActType.selectedIndex = isEnough ? Card.Compose : Card.Fragments;
    view.txtCount.text = `${held}/${needed}`;
    view.barCount.max = needed;
    // The bar stops at its maximum while the text doesn't: 12 of 10 reads "12/10" over a bar at
    // 10.
    view.barCount.value = Math.min(held, needed);
  }

  private showState(page: number): void {
    this.view.Statue.selectedIndex = page;
    const text = STATES[page];
    this.view.desStr.text = LMgr.TN(text);
  }

  private showStars(count: number): void {
    this.stars = count;
    this.view.lstStar.itemCount = count;
  }

  private drawStar(star: ComStarIcon, index: number): void {
    // Only the last star plays: of 4 stars, the one at index 3. The flag stays set until that star
    // is drawn.
    if (!this.lastStarIsNew || index + 1 !== this.stars) return;
    this.lastStarIsNew = false;
    star.playStarAc();
  }

  /** He has earned a star. */
  playLastStarAc(): void {
    this.lastStarIsNew = true;
    // The count stays the same. It is set again to have the list draw its stars, as drawStar is
    // where the flag is read.
    this.showStars(this.stars);
  }

  // ---- looks -------------------------------------------------------------------------------------------------------

  getConfigID(): number {
    return this.heroId;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  set isCanDeleted(shown: boolean) {
    this.view.ShowDelete.isOn = shown;
  }

  /** The team has him already, in the place for which one is chosen. */
  set isShowInBattleFlag(isInTeam: boolean) {
    // False changes nothing, so it can't take the mark away. The next syncDisplay does, by putting
    // the hero's own state back.
    if (isInTeam && this.showsState) this.showState(IN_TEAM);
  }

  set isShowStatue(shown: boolean) {
    this.showsState = shown;
    // Draws the whole card again, so an in-team mark set earlier is lost and has to be set after
    // this.
    this.syncDisplay();
  }

  set isShowRecommendFlag(shown: boolean) {
    this.view.ShowRecommend.isOn = shown;
  }

  set isShowLevel(shown: boolean) {
    this.view.txtLevel.visible = shown;
  }

  setNameText(name: string): void {
    this.view.txtName.text = name;
  }

  /** Of an empty place. */
  setDescStr(text: string): void {
    this.view.desStr_0.text = text;
  }

  setMask(page: number): void {
    this.view.IsMask.selectedIndex = page;
  }

  // ---- taps --------------------------------------------------------------------------------------------------------

  /** Called with the given arguments, or with the hero's id where none are given. */
  setClickFunc<Args extends unknown[]>(call: (...args: Args) => unknown, owner: object, args?: Args): void {
    this.onTap = handlerOf(call, owner, args);
  }

  setDeleteClickFunc<Args extends unknown[]>(
    call: (...args: Args) => unknown,
    owner: object,
    args?: Args,
  ): void {
    this.onDelete = handlerOf(call, owner, args);
  }

  private tapped(): void {
    if (this.view.ActType.selectedIndex === Card.Compose) return;
    // An empty place gets this far too, so listeners and the callback must expect a hero id of 0.
    CGame.dispatchEvent(e.e31006, this.heroId, this.look.picks ?? false);
    this.onTap?.(this.heroId);
  }

  private compose(): void {
    const row = csvMgr.getDataById('Hero', this.heroId);
    if (!row) return;
    const fragment = row.Fragment;
    // Counted again at the tap, since the fragments may have been spent after the button was
    // drawn.
    if (App.U.getTotalAmount(fragment) >= row.Merge) HeroMgr.it().sendHeroMerge(this.heroId);
    else App.U.showItemNotEnoughTip(fragment);
  }

  protected override onDestroyChildren(): void {
    this.onTap = this.onDelete = null;
  }
}

const markOf = (hero: HeroInfoData): Mark => {
  // A star goes before a skill when both can be had, as the card has room for one mark.
  if (hero.IsCanUpgradeStar()) return Mark.Star;
  return hero.IsCanLearnSkill() ? Mark.Skill : Mark.None;
};

function handlerOf<Args extends unknown[]>(
  call: (...args: Args) => unknown,
  owner: object,
  args: Args | undefined,
): (heroId: number) => unknown {
  // Only missing arguments are replaced by the id. An empty array is kept, so the call then gets
  // no arguments at all.
  return (heroId) => call.apply(owner, args ?? ([heroId] as unknown as Args));
}
