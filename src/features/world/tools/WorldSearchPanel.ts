// Looks for an enemy, a field or another place of the world map; what was chosen last is chosen again.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { CWorldSearchData } from '#data/records/CWorldSearchData';
import { say } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { CollectType, MapObjType, Search } from '#protocol/index';
import { WSearchSubType, WSearchType } from '#types/cdef/world';
import { UI_WorldSearchPanel } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { codeOfMonster, type Found, isMonster, monsterOfCode, type Quarry, quarryOf } from './quarries';
import { WorldSearchCell } from './WorldSearchCell';

/**
 * Lets the player pick a kind of target and a step on its ladder, then asks the server to find
 * one. Opening the window or changing the tab restores the remembered choice, which selects a
 * Quarry; that in turn restores the remembered step, which is clamped, saved and drawn. The search
 * reads the step back from the saved record and not from the slider. That record belongs to
 * CMapData, so choices outlive the window.
 */
const TABS = [23183, 23184, 23185] as const;
const SEARCH = 23182;
const LEVEL = 20926;
const UP_TO = 51805;
const BEAT_FIRST = 20626;
const NEEDS_PALACE = 20841;
const NAMES: Partial<Record<number, TextKey>> = { [CollectType.Food]: 20613, [CollectType.Wood]: 20612 };
/**
 * Used for any field type that has no entry in NAMES.
 */
const IRON = 20614;

/**
 * Options and remember deal in search codes, but remembered may give another number: the enemy
 * page stores the bare monster type, which openPage turns back into a code.
 */
interface Page {
  options(): readonly WSearchSubType[];
  remembered(saved: CWorldSearchData): number;
  remember(saved: CWorldSearchData, code: WSearchSubType): void;
}

const PAGES: Readonly<Record<WSearchType, Page>> = {
  [WSearchType.MONSTER]: {
    options: () => Global.it().getWorldSearchMonsterTypes().map(codeOfMonster),
    remembered: ({ saveMonsterType }) => saveMonsterType,
    remember: (saved, code) => {
      saved.saveMonsterType = monsterOfCode(code);
    },
  },
  [WSearchType.RESOURCE]: {
    options: () => Global.it().getWorldSearchResTypes(),
    remembered: ({ saveResourceType }) => saveResourceType,
    remember: (saved, code) => {
      saved.saveResourceType = code;
    },
  },
  [WSearchType.OTHER]: {
    options: () => [WSearchSubType.BOSS, WSearchSubType.RUINS, WSearchSubType.DARK_FORTRESS],
    remembered: ({ saveOtherType }) => saveOtherType,
    remember: (saved, code) => {
      saved.saveOtherType = code;
    },
  },
};

export class WorldSearchPanel extends UIWindow<UI_WorldSearchPanel> {
  static {
    this.register(UI_WorldSearchPanel, { title: 20415, closedBy: ['bgMask'] });
  }

  private level!: CommonGroupSlider;
  private options: readonly WSearchSubType[] = [];
  private showOptions!: ShowRows<WSearchSubType>;
  private chosen = WSearchSubType.NONE;
  private quarry!: Quarry;
  /** Chosen by whoever opened the window; counts once. */
  private wanted = 0;

  override onInit(page = WSearchType.MONSTER, wanted = 0, isAsBefore = false): void {
    const { view } = this;
    this.level = this.own(CommonGroupSlider.on(view.sliderCount));
    this.level.isShowCount = false;
    // Slider moves pass through chooseStep too, so a value beyond the open steps is pulled back to
    // the last open one.
    this.level.setChangeFunction(() => this.chooseStep(this.level.value), this);
    for (const [place, tab] of [view.btnPage1, view.btnPage2, view.btnPage3].entries())
      tab.title = LMgr.TN(TABS[place]);
    this.captions({ btnSearch: SEARCH, txtLevelTitle: LEVEL });
    this.showOptions = this.rowsOf(view.lstItems, WorldSearchCell, (cell, code) => {
      cell.show(code, code === this.chosen);
    });
    // Has to be set before openPage, which uses it up.
    this.wanted = Number(wanted);
    // With isAsBefore the last tab wins over the page that was passed in.
    view.SearchPage.selectedIndex = isAsBefore ? this.saved.lastTabIndex : page;
    this.openPage();
  }

  protected override regEvent(): void {
    const { SearchPage, lstItems, btnSearch } = this.view;
    SearchPage.onChange(this.openPage, this);
    lstItems.onRowClick((_, index) => this.choose(this.options[index] ?? WSearchSubType.NONE), this);
    btnSearch.onClick(this.search, this);
  }

  private get saved(): CWorldSearchData {
    return CMapData.it().searchData;
  }

  private get page(): WSearchType {
    return this.view.SearchPage.selectedIndex;
  }

  private openPage(): void {
    const { options, remembered } = PAGES[this.page];
    this.saved.lastTabIndex = this.page;
    this.options = options();
    // Zero means that the opener asked for nothing, so the saved choice is taken. On the enemy
    // page either one may be a bare type; a number below MONSTER_TYPE_1 is shifted to its code,
    // and a code is kept as it is.
    const wanted = this.wanted || remembered(this.saved);
    // Cleared so that a later change of tab goes by what was remembered there.
    this.wanted = 0;
    // Enemies are called by their kind, too.
    const code = this.page === WSearchType.MONSTER && !isMonster(wanted) ? codeOfMonster(wanted) : wanted;
    // A choice that the page doesn't offer gives way to the first option, and an empty page to
    // NONE.
    this.choose(this.options.includes(code) ? code : (this.options[0] ?? WSearchSubType.NONE));
  }

  private choose(code: WSearchSubType): void {
    // Set before the rows are drawn, because each row compares its code with this field.
    this.chosen = code;
    this.quarry = quarryOf(code);
    // A fallback choice is saved as well and replaces the one that was no longer offered.
    PAGES[this.page].remember(this.saved, code);
    this.showOptions(this.options);
    this.chooseStep(this.saved[this.quarry.saved]);
  }

  private chooseStep(wanted: number): void {
    const { quarry, view } = this;
    // A saved step of 0 means none yet, so the ladder's own start is used. With 7 steps open, a
    // wanted 12 becomes 7. The outer maximum keeps the step at 1 even when no step is open.
    const step = Math.max(1, Math.min(wanted || quarry.first, quarry.open));
    this.saved[quarry.saved] = step;
    this.level.setRange(1, quarry.steps, step);
    // Greyed at the last open step, which may come before the end of the slider: with 30 steps and
    // 7 open, it is greyed from 7 on.
    view.sliderCount.btnAdd.grayed = step >= quarry.open;
    view.txtValue.text = quarry.nameOf(step);
    view.hideSearch.isOn = quarry.object === MapObjType.Ruins;
    view.txtMaxTip.text = this.page === WSearchType.MONSTER ? LMgr.Targs(UP_TO, quarry.open) : '';
  }

  // ---- the search --------------------------------------------------------------------------------------------------

  private search(): void {
    const { quarry } = this;
    const found = quarry.at(this.saved[quarry.saved]);
    // If the tables have no row for this step, or the player may not go there yet, nothing is sent
    // and the window stays open.
    if (!found || !this.isOpen(found)) return;
    const isRuins = quarry.object === MapObjType.Ruins;
    // Ruins and fortresses are sent with type 0. Ruins also replace the row's id with
    // Search.AnyRuins, so the chosen row doesn't reach the server. Bosses have the object Monster
    // and so keep their type.
    const type = isRuins || quarry.object === MapObjType.DarkFortress ? 0 : Number(found.Type);
    MapMgr.it().sendWorldSearch(quarry.object, type, isRuins ? Search.AnyRuins : found.Id);
    this.hiddenSelf();
  }

  private isOpen({ Type, Level }: Found): boolean {
    if (this.page === WSearchType.MONSTER) {
      const best = this.saved.maxBattleMonsterLev;
      // With 6 as the best level beaten, level 7 passes, while level 8 calls say with 7 and
      // returns its answer.
      return Number(Level) <= best + 1 || say(BEAT_FIRST, best + 1);
    }
    // Bosses, ruins and fortresses have no level condition here.
    if (this.page !== WSearchType.RESOURCE) return true;
    const needed = Global.it().getResourceUnlockLev(Number(Type));
    return (
      needed <= App.P.getMainCityLev() || say(NEEDS_PALACE, needed, LMgr.TN(NAMES[Number(Type)] ?? IRON))
    );
  }
}
