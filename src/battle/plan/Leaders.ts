// Who leads the plan: two heroes and a divine beast.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { BuildType } from '#protocol/index';
import { FunOpenType } from '#types/features';
import type { UI_GroupHero } from '#ui/bindings/FightNewRes';
import { CHeroIcon } from '#ui/common/CHeroIcon';
import { ComGodBeastIcon } from '#ui/common/ComGodBeastIcon';
import { CommonTip } from '#ui/common/CommonTip';
import { UIComponent } from '#ui/framework/UIComponent';

const NOBODY_FREE = 20713;
const NO_LAIR = 21034;
const BEAST = 20982;
/** Beasts that go to battle. */
const WAR_BEAST = 2;

export class Leaders extends UIComponent<UI_GroupHero> {
  private icons: readonly CHeroIcon[] = [];
  private beastIcon!: ComGodBeastIcon;
  private kind = 0;
  private onChanged: () => void = () => {};
  /** Rows of table Hero; 0 is nobody. */
  readonly heroes: [number, number] = [0, 0];
  beast = 0;

  override onInit(kind: number, onChanged: () => void): void {
    const { view } = this;
    this.kind = kind;
    this.onChanged = onChanged;
    view.desStr_0.text = LMgr.TN(BEAST);
    this.icons = [view.heroIcon1, view.heroIcon2].map((icon, slot) => {
      const card = this.own(CHeroIcon.on(icon));
      card.viewName = `heroIcon${slot + 1}`;
      card.setClickFunc(() => this.pickHero(slot), this, []);
      card.setDeleteClickFunc(() => this.setHero(slot, 0), this, []);
      return card;
    });
    for (const [slot, button] of [view.btnDel_1, view.btnDel_2].entries())
      button.onClick(() => this.setHero(slot, 0), this);
    this.beastIcon = this.own(ComGodBeastIcon.on(view.iconGodBeast));
    this.beastIcon.setViewType(WAR_BEAST);
    this.beastIcon.setClickCallBack(this.pickBeast, this, []);
    this.beastIcon.setDeleteCallBack(() => this.setBeast(0), this, []);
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
  }

  private pickHero(slot: number): void {
    const free = App.P.getHeroData().getAllPlanHeros(this.kind, this.heroes, false);
    if (free.length === 0) CommonTip.showLabelTip(LMgr.TN(NOBODY_FREE));
    else
      CGame.ui.showPanelByName('FightHeroSelectPanel', [
        this.kind,
        slot + 1,
        this.heroes[slot] ?? 0,
        [...this.heroes],
      ]);
  }

  private pickBeast(): void {
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1026, true)) return;
    if (!App.M?.getBuildUnitByType(BuildType.BeastAltar)) CommonTip.showLabelTip(LMgr.TN(NO_LAIR));
    else if (App.P.getGodBeastData().getGodBeastList(WAR_BEAST).length > 0)
      CGame.ui.showPanelByName('GodBeastSelectPanel', [WAR_BEAST, this.beast]);
    else CGame.ui.showPanelByName('GodBeastMainWnd');
  }

  /** Heroes' own power and the beast's. */
  get power(): number {
    const heroes = App.P.getHeroData();
    const own = this.heroes.reduce((sum, id) => sum + (heroes.getDataByID(id)?.power ?? 0), 0);
    return own + App.P.getGodBeastData().getGodBeastForce(this.beast);
  }
}
