// Picks the hero for a place in a line-up, and compares him with who holds it now.

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { DETAILS, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { e } from '#types/events';
import { UI_FightHeroSelectPanel } from '#ui/bindings/FightRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { FightHeroSelectLine, PER_LINE } from './FightHeroSelectLine';

const POWER = 20529;
const UNITS = 21319;
/** War, growth and support. */
const ATTRIBUTES = [20512, 20513, 20514] as const;
const PAGES = [21626, 21627, 21628, 21629, 21630] as const;
const NOBODY = 21631;
/** What the windows of comparison are opened for. */
const GO_HERO = 1;

const attributesOf = (hero: HeroInfoData): readonly number[] => [hero.attWar, hero.attGrow, hero.attAux];

export class FightHeroSelectPanel extends UIWindow<UI_FightHeroSelectPanel> {
  static {
    this.register(UI_FightHeroSelectPanel, { title: 20595, coversMap: true });
  }

  private kind = 0;
  private slot = 0;
  private base = 0;
  private selected = 0;
  private taken: readonly number[] = [];
  private heroes: readonly number[] = [];
  private card!: CHeroIcon;
  private skills: readonly CHeroSkillIcon[] = [];
  private readonly lines = new Set<FightHeroSelectLine>();

  override onInit(kind: number, slot: number, base: number, taken: readonly number[]): void {
    const { view } = this;
    this.kind = kind;
    this.slot = slot;
    this.base = this.selected = base;
    this.taken = taken;
    this.card = this.own(CHeroIcon.on(view.heroIcon));
    this.skills = [view.skillIcon1, view.skillIcon2, view.skillIcon3, view.skillIcon4].map((icon) =>
      this.own(CHeroSkillIcon.on(icon)),
    );
    for (const [page, tab] of [
      view.btnPage1,
      view.btnPage2,
      view.btnPage3,
      view.btnPage4,
      view.btnPage5,
    ].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(PAGES[page]), false);
    this.captions({ btnMoreInfo: DETAILS, btnHeroCompare: 51312, btnOK: OK, desStr_1: NOBODY });
    view.lstHeros.setVirtual();
    this.list(view.lstHeros, FightHeroSelectLine, this.drawLine);
  }

  protected override regEvent(): void {
    const { view } = this;
    view.HeroPage.onChange(this.showHeroes, this);
    view.btnOK.onClick(this.onOK, this);
    view.btnMoreInfo.onClick(this.showMore, this);
    view.btnHeroCompare.onClick(this.compare, this);
    this.listen(e.e31006, this.select);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.showHeroes();
  }

  private showHeroes(): void {
    const { view } = this;
    const army = view.HeroPage.selectedIndex - 1;
    this.heroes = App.P.getHeroData()
      .getAllPlanHeros(this.kind, null, false)
      .filter((id) => id === this.selected || !this.taken.includes(id))
      .filter((id) => army < 0 || csvMgr.getDataById('Hero', id)?.ArmType === army);
    this.selected ||= this.heroes[0] ?? 0;
    view.IsNone.selectedIndex = this.heroes.length > 0 ? 0 : 1;
    view.lstHeros.itemCount = Math.ceil(this.heroes.length / PER_LINE);
    view.lstHeros.showRow(Math.floor(Math.max(0, this.heroes.indexOf(this.selected)) / PER_LINE));
    this.showSelected();
  }

  private drawLine(line: FightHeroSelectLine, row: number): void {
    this.lines.add(line);
    line.setData(this.heroes.slice(row * PER_LINE, (row + 1) * PER_LINE), this.selected, this.base);
  }

  private select(hero: number): void {
    if (!this.heroes.includes(hero)) return;
    this.selected = hero;
    for (const line of this.lines) line.changeSelectID(hero);
    this.showSelected();
  }

  // ---- the chosen one ------------------------------------------------------------------------------------------------

  private showSelected(): void {
    if (this.selected <= 0) return;
    this.card.setData(this.selected, { picks: true });
    const hero = this.heroOf(this.selected);
    if (!hero) return;
    const { view } = this;
    view.txtFight.text = LMgr.Targs(POWER, hero.power);
    view.txtUnits.text = LMgr.Targs(UNITS, hero.armyCount);
    for (const [slot, icon] of this.skills.entries()) this.showSkill(hero, slot, icon);
    this.showAttributes(hero, this.base === this.selected ? null : this.heroOf(this.base));
  }

  private heroOf(id: number): HeroInfoData | null {
    return App.P.getHeroData().getDataByID(id);
  }

  private showSkill(hero: HeroInfoData, slot: number, icon: CHeroSkillIcon): void {
    const skill = hero.lstSkills[slot];
    const unlocks = Global.it().getHeroSkillUnlockLevel(slot);
    icon.setHeroInfoData(hero);
    if (skill && skill.cfgID > 0) icon.setData(skill.cfgID, skill.level);
    else icon.setUnlockFlag(hero.level >= unlocks, unlocks);
  }

  /** Against whoever holds the place, or against the best that this hero can become. */
  private showAttributes(hero: HeroInfoData, rival: HeroInfoData | null): void {
    const { view } = this;
    const parts = [
      [view.txtAttrib1, view.barAttrib1, view.arrow1],
      [view.txtAttrib2, view.barAttrib2, view.arrow2],
      [view.txtAttrib3, view.barAttrib3, view.arrow3],
    ] as const;
    const own = attributesOf(hero);
    const most = rival ? attributesOf(rival) : bestOf(hero);
    view.ViewModel.selectedIndex = rival ? 1 : 0;
    for (const [place, [text, bar, arrow]] of parts.entries()) {
      const [value, limit] = [own[place] ?? 0, most[place] ?? 0];
      text.text = LMgr.Targs(ATTRIBUTES[place], value);
      bar.max = Math.max(1, limit);
      bar.value = Math.min(value, limit);
      bar.Color.selectedIndex = rival && limit >= value ? 1 : 0;
      arrow.Color.selectedIndex = limit > value ? 1 : 0;
      arrow.IsVisible.selectedIndex = rival && limit !== value ? 1 : 0;
    }
  }

  private showMore(): void {
    const hero = this.heroOf(this.selected);
    if (hero) CGame.ui.showPanel('ComCheckHeroAttribInfoPanel', hero, GO_HERO);
  }

  private compare(): void {
    const [oldData, newData] = [this.heroOf(this.base), this.heroOf(this.selected)];
    if (oldData && newData) CGame.ui.showPanel('ComCheckHeroAttribInfoComPareWnd', { oldData, newData });
  }

  private onOK(): void {
    if (this.selected > 0 && this.selected !== this.base)
      CGame.dispatchEvent(e.e26003, this.slot, this.selected);
    this.hiddenSelf();
  }
}

/** What a hero reaches with his stars at the highest level. */
function bestOf(hero: HeroInfoData): readonly number[] {
  const row = csvMgr.getDataById('Hero', hero.cfgID);
  const base = listCell<number>(row?.BaseAttr);
  const gains = listCell<readonly number[]>(row?.StarAttr)[hero.star] ?? [];
  const levels = Global.it().getHeroMaxLevelByStar(hero.starBig);
  return base.map((value, place) => Number(value) + Number(gains[place] ?? 0) * levels);
}
