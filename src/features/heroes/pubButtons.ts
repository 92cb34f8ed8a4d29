// Buttons of the Hall of Heroes: a draw with its price, and the hero whom a hall should look for.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import { type ItemPair, Pub, type SkillGetObj } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import type { UI_BtnBox, UI_BtnGetHero, UI_BtnGetSkill } from '#ui/bindings/HeroRes';
import type { TextKey } from '#ui/bindings/texts';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const FREE = 52528;
const RATE = 20511;
const DRAWS_LEFT = 20510;
/** Pages of `ButtonColor`. */
const [RED, BLUE] = [0, 2];

/** One of the two pubs that look for a wanted hero. */
export interface Draw {
  name: TextKey;
  isTen: boolean;
  cost: () => ItemPair | [];
  isFree?: () => boolean;
}

/**
 * Free draws need both: fewer taken than allowed, and no seconds left to wait. With 5 allowed, a
 * count of 5 ends them even when the time is up. Before the data has come nothing is free.
 */
const isDue = (draws: SkillGetObj | null, free: number): boolean =>
  draws !== null && draws.LowNum < free && CGame.time.getLastSec(draws.LowTime) === 0;
const heroDraws = () => App.P.getHeroData().getHeroGetData();
const skillDraws = () => App.P.getHeroData().getSkillGetData();

const RECRUIT = 54784;
const RECRUIT_TEN = 54785;
const SEARCH = 54786;
const SEARCH_TEN = 54787;
const one = { isTen: false } as const;
const ten = { isTen: true } as const;

/**
 * `satisfies` checks each entry against `Draw` but keeps the exact keys, from which `DrawKind` is
 * made. A kind without an entry here can't be given to a button.
 */
export const draws = {
  [MergeEventType.HERO_NORMAL_ONCE]: {
    ...one,
    name: RECRUIT,
    // Prices are functions, so the settings are read when a button is shown and not while this
    // module loads.
    cost: () => Global.it().getHeroPubNormalSingle(),
    isFree: () => isDue(heroDraws(), Global.it().getHeroPubNormalFreeCount()),
  },
  [MergeEventType.HERO_NORMAL_TEN]: {
    ...ten,
    name: RECRUIT_TEN,
    cost: () => Global.it().getHeroPubNormalTen(),
  },
  [MergeEventType.HERO_SPECIAL_ONCE]: {
    ...one,
    name: RECRUIT,
    cost: () => Global.it().getHeroPubSpecialSingle(),
  },
  [MergeEventType.HERO_SPECIAL_TEN]: {
    ...ten,
    name: RECRUIT_TEN,
    cost: () => Global.it().getHeroPubSpecialTen(),
  },
  [MergeEventType.HERO_SKILL_ONCE]: {
    ...one,
    name: SEARCH,
    cost: () => Global.it().getHeroSkillPubSingle(),
    isFree: () => isDue(skillDraws(), Global.it().getHeroSkillFreeCount()),
  },
  [MergeEventType.HERO_SKILL_TEN]: { ...ten, name: SEARCH_TEN, cost: () => Global.it().getHeroSkillPubTen() },
  [MergeEventType.HERO_FRIENDL_ONCE]: {
    ...one,
    name: RECRUIT,
    cost: () => Global.it().getFriendPubOnceItems(),
  },
  [MergeEventType.HERO_FRIENDL_TEN]: {
    ...ten,
    name: RECRUIT_TEN,
    cost: () => Global.it().getFriendPubTenItems(),
  },
} satisfies { [Kind in MergeEventType]?: Draw };

export type DrawKind = keyof typeof draws;

/**
 * Serves two kinds of view, for heroes and for skills. All that differs between draws comes from
 * the table above, looked up by `kind`.
 */
export class HeroPubGetButton extends UIComponent<UI_BtnGetHero | UI_BtnGetSkill> {
  static {
    register('HeroPubGetButton', this);
  }

  private kind: DrawKind = MergeEventType.HERO_NORMAL_ONCE;

  override onInit(kind: DrawKind): void {
    this.kind = kind;
    // Each keeps its own name for the tutorial.
    this.viewName = this.view.name;
    this.view.desStr_1.text = LMgr.TN(FREE);
    this.syncInfo();
  }

  protected override regEvent(): void {
    const { view } = this;
    // One of the two views has an inner button that takes the taps and has a colour; in the other
    // the whole view is tapped.
    const area = 'btn' in view ? view.btn : view;
    if ('btn' in view) view.btn.ButtonColor.selectedIndex = draws[this.kind].isTen ? RED : BLUE;
    area.onClick(() => App.P.getHeroData().sendHeroPubMessage(this.kind), this);
  }

  /**
   * Can be called again whenever the bag or the free draws change; it reads everything anew.
   */
  syncInfo(): void {
    const { view } = this;
    // The type is widened to `Draw` because most entries have no `isFree`, and the exact types
    // wouldn't allow asking for it.
    const draw: Draw = draws[this.kind];
    const [item, amount] = draw.cost();
    view.UseCount.selectedIndex = draw.isTen ? 1 : 0;
    view.FreeModel.selectedIndex = draw.isFree?.() ? 1 : 0;
    view.desStr_0.text = LMgr.TN(draw.name);
    // A price may be an empty pair. Then icon, amount and colour of the price stay as they are.
    if (item === undefined || amount === undefined) return;
    view.itemIcon.url = itemInfo(item)?.row.Icon ?? '';
    view.txtCount.text = amount;
    // Owning exactly the price is enough: 10 of 10 selects page 1, 9 of 10 page 0.
    view.IsSuccess.selectedIndex = App.U.getTotalAmount(item) >= amount ? 1 : 0;
  }
}

/** Pages of `UnlockModel`. */
const enum Wish {
  Locked = 0,
  Open = 1,
  Chosen = 2,
}

/**
 * Shows one of three states: too few draws so far, free to choose, or a hero chosen. The owner has
 * to pass the progress in through `setData`; until then it counts as 0.
 */
export class HeroPubSearchButton extends UIComponent<UI_BtnBox> {
  static {
    register('HeroPubSearchButton', this);
  }

  private pub = Pub.Normal;
  private progress = 0;
  private icon!: CHeroItemIcon;

  override onInit(pub: Pub): void {
    this.pub = pub;
    this.icon = this.own(CHeroItemIcon.on(this.view.iconHero));
    // The icon lies within the box and takes no taps of its own.
    this.icon.touchEnabled = false;
  }

  protected override regEvent(): void {
    this.view.bgBox.onClick(this.open, this);
    // Hero 0 stands for nobody, so sending it clears the wish; `setData` reads 0 in the same way.
    this.view.btnDel.onClick(() => HeroMgr.it().sendHeroLook(this.pub, 0), this);
  }

  private get needed(): number {
    const global = Global.it();
    return this.pub === Pub.Normal ? global.getHeroPubNormalLookCount() : global.getHeroPubSpecialLookCount();
  }

  /**
   * With 30 draws needed, a progress of 12 shows the box locked with 12 and 30 in its text. From
   * 30 on it is open, or chosen if a hero is set.
   */
  setData(progress: number): void {
    this.progress = progress;
    const { view, needed } = this;
    const wanted = wantedIn(this.pub);
    if (progress < needed) {
      view.UnlockModel.selectedIndex = Wish.Locked;
      view.txtCount.text = LMgr.Targs('pub.draws', progress, needed);
      return;
    }
    view.UnlockModel.selectedIndex = wanted > 0 ? Wish.Chosen : Wish.Open;
    // Nobody is chosen, so there is neither an icon nor a rate to fill in.
    if (wanted === 0) return;
    this.icon.setData(wanted, true);
    const row = csvMgr.getDataById('Hero', wanted);
    view.txtRate.text = row ? LMgr.Targs(RATE, Global.it().getHeroSearchRate(row.Quality)) : '';
  }

  private open(): void {
    // Uses the progress of the last `setData`. With 30 needed and 12 done, the player is told of
    // 18 left; at 0 or below the choice opens.
    const left = this.needed - this.progress;
    if (left <= 0) CGame.ui.showPanel('HeroSelectWnd', this.pub);
    else tell(DRAWS_LEFT, left);
  }
}

/**
 * Gives 0 while no hero is chosen.
 */
export function wantedIn(pub: Pub): number {
  const heroes = App.P.getHeroData();
  return pub === Pub.Normal ? heroes.getNormalSearchHeroID() : heroes.getSpecialSearchHeroID();
}
