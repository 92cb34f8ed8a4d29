// What the war for the famous cities brings: the treasures of all cities, the awards of the war, what cities strengthen.
import { GREAT_CITY, SMALL_CITY } from '#core/language/commonTexts';
import { MingChenType } from '#types/cdef/world';
import { type UI_CheckMCAwardCell, UI_CheckMcAwardWnd } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { entry, HEIGHT, type MCViewAwardData, MCViewType } from './awardEntries';
import { CITY_TYPES } from './cities';
import { MCAwardCell } from './MCAwardCell';
import { MCCityBuffCell } from './MCCityBuffCell';
import { TeShuMCAwardCell } from './TeShuMCAwardCell';
import { forHolding, forTaking } from './wonAwards';

/**
 * Three tabs share one window, each with its own virtual list and row class. `onInit` binds the
 * three fillers, then `refresh` feeds only the list of the selected tab, once at opening and again
 * on each tab change. The awards tab is one flat list of titles and awards that `allAwards` builds
 * anew for each filling. Its row class draws titles itself and hands real awards to a nested
 * `MCAwardCell`, whose height it takes over.
 */
const FOR_TAKING = 20759;
const FOR_HOLDING = 20760;

const enum Tab {
  Treasures = 0,
  Awards = 1,
  Buffs = 2,
}

/**
 * A title covers whatever follows it until the next one, so the order here is the grouping the
 * player sees. `forTaking` and `forHolding` must each stay right behind their title.
 */
const allAwards = (): MCViewAwardData[] => [
  entry(MCViewType.RedTitle, FOR_TAKING),
  entry(MCViewType.BlackTitle, GREAT_CITY),
  ...forTaking(MingChenType.TYPE_2),
  entry(MCViewType.BlackTitle, SMALL_CITY),
  ...forTaking(MingChenType.TYPE_1),
  entry(MCViewType.GrayTitle, FOR_HOLDING),
  ...forHolding(),
];

export class CheckMcAwardWnd extends UIWindow<UI_CheckMcAwardWnd> {
  static {
    this.register(UI_CheckMcAwardWnd, { title: 20775 });
  }

  private showTreasures!: ShowRows<MingChenType>;
  private showAwards!: ShowRows<MCViewAwardData>;
  private showBuffs!: ShowRows<MingChenType>;

  override onInit(): void {
    const { view } = this;
    this.captions({
      tab_gzAward: 51012,
      tab_ptAward: 51013,
      tab_buffAward: 'famousCity.gains',
      desStr_0: 51011,
      txtBuffDesc: 21733,
    });
    for (const list of [view.txList, view.ptList, view.buffList]) list.setVirtual();
    // Two of the row classes take a city type through `setType`, so this adapter goes to both
    // lists; the awards list gets no drawer.
    const setType = (row: { setType(type: MingChenType): void }, type: MingChenType) => row.setType(type);
    this.showTreasures = this.rowsOf(view.txList, TeShuMCAwardCell, setType);
    this.showAwards = this.rowsOf(view.ptList, CheckMCAwardCell);
    this.showBuffs = this.rowsOf(view.buffList, MCCityBuffCell, setType);
    // Comes last because `refresh` calls the fillers assigned just above.
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.tabType.onChange(this.refresh, this);
  }

  private refresh(): void {
    const tab = this.view.tabType.selectedIndex;
    if (tab === Tab.Treasures) this.showTreasures(CITY_TYPES);
    else if (tab === Tab.Awards) this.showAwards(allAwards());
    else this.showBuffs(CITY_TYPES);
  }
}

/** Pages of `hideType`. */
const enum Shows {
  Award = 0,
  Title = 1,
  SecondTitle = 2,
}

class CheckMCAwardCell extends UIComponent<UI_CheckMCAwardCell> {
  private award!: MCAwardCell;

  override onInit(): void {
    this.award = this.own(MCAwardCell.on(this.view.awardCell));
  }

  setData(entry: MCViewAwardData): void {
    const { view } = this;
    const isSecond = entry.viewType === MCViewType.BlackTitle;
    // An award's height depends on its contents, so it is known only after the nested cell has
    // been filled; titles all use one fixed height.
    if (entry.viewType === MCViewType.Award) {
      view.hideType.selectedIndex = Shows.Award;
      const height = this.award.setData(entry);
      view.height = height;
      // It has followed its row once more.
      view.awardCell.height = height;
      return;
    }
    view.hideType.selectedIndex = isSecond ? Shows.SecondTitle : Shows.Title;
    view.height = HEIGHT.title;
    // Both title components get the text, so it is right on whichever of the two title pages is
    // showing.
    view.titleCell.title = view.titleCell_2.title = entry.title;
    view.titleCell.bgType.selectedIndex = entry.viewType === MCViewType.RedTitle ? 1 : 0;
    view.titleCell.hideBg.isOn = entry.viewType === MCViewType.TxtTitle;
  }
}
