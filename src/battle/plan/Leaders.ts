// Who leads the plan: two heroes, on the expedition one more for hire, and a divine beast.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { tell } from '#data/tell';
import type { GangRentHeroObj } from '#protocol/index';
import { GodBeastType } from '#protocol/index';
import type { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import type { UI_GroupHero } from '#ui/bindings/FightNewRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { pickBeast } from '../choose/pickBeast';
import { planKinds } from './planKinds';

const NOBODY_FREE = 20713;
const NEEDS_ALLIANCE = 52626;
const HIRES_LEFT = 30115;
/** How often the player may still hire a hero today. */
export function hiresLeft(): number {
  const { RentHeroFree = 0, RentHeroBuy = 0, RentHeroUse = 0 } = App.P.getGangInfo() ?? {};
  return Global.it().getRentHeroFree() - RentHeroFree + RentHeroBuy - RentHeroUse;
}

export class Leaders extends UIComponent<UI_GroupHero> {
  private icons: readonly CHeroIcon[] = [];
  private hiredIcon!: CHeroIcon;
  private beastIcon!: ComGodBeastIcon;
  private kind!: Kind;
  private onChanged: () => void = () => {};
  /** Rows of table Hero; 0 is nobody. */
  readonly heroes: [number, number] = [0, 0];
  hired: GangRentHeroObj | null = null;
  beast = 0;

  override onInit(kind: Kind, onChanged: () => void): void {
    const { view } = this;
    this.kind = kind;
    this.onChanged = onChanged;
    view.rentHero.isOn = planKinds[kind]?.hires === true;
    const [first, second, hired] = [view.heroIcon1, view.heroIcon2, view.heroIcon3].map((icon, slot) => {
      const card = this.own(CHeroIcon.on(icon));
      card.viewName = `heroIcon${slot + 1}`;
      return card;
    });
    this.icons = [first, second] as CHeroIcon[];
    this.hiredIcon = hired as CHeroIcon;
    for (const [slot, icon] of this.icons.entries()) {
      icon.setClickFunc(() => this.pickHero(slot), this, []);
      icon.setDeleteClickFunc(() => this.setHero(slot, 0), this, []);
    }
    this.hiredIcon.setClickFunc(this.pickHired, this, []);
    this.hiredIcon.setDeleteClickFunc(() => this.hire(null), this, []);
    view.btnDel_1.onClick(() => this.setHero(0, 0), this);
    view.btnDel_2.onClick(() => this.setHero(1, 0), this);
    view.btnDel_3.onClick(() => this.hire(null), this);
    this.beastIcon = this.own(ComGodBeastIcon.on(view.iconGodBeast));
    this.beastIcon.setViewType(GodBeastType._2);
    this.beastIcon.setClickCallBack(() => pickBeast(GodBeastType._2, this.beast), this, []);
    this.beastIcon.setDeleteCallBack(() => this.setBeast(0), this, []);
    this.hire(null);
  }

  /** Without telling anybody. */
  begin([first = 0, second = 0]: readonly number[], beast: number): void {
    this.heroes[0] = first;
    this.heroes[1] = second;
    this.beast = beast;
    this.draw();
  }

  setHero(slot: number, hero: number): void {
    this.heroes[slot] = hero;
    this.draw();
    this.onChanged();
  }

  setBeast(beast: number): void {
    this.beast = beast;
    this.draw();
    this.onChanged();
  }

  hire(hired: GangRentHeroObj | null): void {
    this.hired = hired;
    const { Id, Star: star, Lv: level } = hired?.Hero ?? { Id: 0, Star: 0, Lv: 0 };
    if (hired) this.hiredIcon.setData(Id, { picks: true, checkOwn: false, star, level });
    else this.hiredIcon.clean(true);
    this.view.ShowDel_3.isOn = hired !== null;
    this.view.rentHeroNumStr.text = LMgr.TN(HIRES_LEFT) + hiresLeft();
  }

  private draw(): void {
    const removals = [this.view.ShowDel_1, this.view.ShowDel_2];
    for (const [slot, icon] of this.icons.entries()) {
      const hero = this.heroes[slot] ?? 0;
      if (hero > 0) icon.setData(hero, { picks: true });
      else icon.clean(true);
      const shown = removals[slot];
      if (shown) shown.selectedIndex = hero > 0 ? 1 : 0;
    }
    this.beastIcon.isInsertModel = this.beast === 0;
    this.beastIcon.isShowDeleteButton = this.beast > 0;
    this.beastIcon.setData(this.beast, true);
    this.view.HeroStatue.selectedIndex = this.whoIsAway;
  }

  /** Page of `HeroStatue`. */
  private get whoIsAway(): number {
    const [left, right] = this.away;
    return (left ? 1 : 0) + (right ? 2 : 0);
  }

  /** True if one of them has come home or left since he was drawn. */
  look(): boolean {
    const hasChanged = this.view.HeroStatue.selectedIndex !== this.whoIsAway;
    if (hasChanged) this.draw();
    return hasChanged;
  }

  // ---- whom to choose ----------------------------------------------------------------------------------------------

  private pickHero(slot: number): void {
    const free = App.P.getHeroData().getAllPlanHeros(this.kind, this.heroes, false);
    if (free.length === 0) tell(NOBODY_FREE);
    else
      CGame.ui.showPanel('FightHeroSelectPanel', this.kind, slot + 1, this.heroes[slot] ?? 0, [
        ...this.heroes,
      ]);
  }

  /** Heroes of the player's allies; the answer opens the window. */
  private pickHired(): void {
    if (App.F.getFamilyName()) ExpeditionMgr.it().C2SGangRHQuery('1');
    else tell(NEEDS_ALLIANCE);
  }

  // ---- what they are worth -----------------------------------------------------------------------------------------

  private get away(): boolean[] {
    const heroes = App.P.getHeroData();
    return this.heroes.map((id) => heroes.getDataByID(id)?.IsFree(false) === false);
  }

  /** One of them marches or is otherwise gone. */
  get isAway(): boolean {
    return this.away.includes(true);
  }

  /** Heroes' own power and the beast's. */
  get power(): number {
    const heroes = App.P.getHeroData();
    const own = this.heroes.reduce((sum, id) => sum + (heroes.getDataByID(id)?.power ?? 0), 0);
    return own + App.P.getGodBeastData().getGodBeastForce(this.beast);
  }
}
