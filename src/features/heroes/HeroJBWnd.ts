// Bonds: heroes who belong together, and what the player gains by those whom he has.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { gainsOfBond, heroesOfBond } from '#data/heroes/bonds';
import { ColorDef } from '#types/ColorDef';
import { type UI_HeroJBCell, UI_HeroJBWnd } from '#ui/bindings/HeroRes';
import { TabBar } from '#ui/common/controls/TabBar';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the bonds of a chosen type, each with its name, gains and heroes, and tells how many of
 * the heroes in bonds the player has. onInit counts them, builds the tabs and opens the first;
 * showType filters the table and hands the rows to the list. The total is worked out once, in
 * onInit, and doesn't depend on the tab.
 */
const MET = 51903;

const heroOf = (id: number) => App.P.getHeroData().getDataByID(id);

/**
 * Each gain becomes a coloured text, 30 turning into +30, and goes to the bond's Desc under its
 * key and not by order.
 */
function describe(bond: Row<'HeroJB'>): string {
  const values = Object.entries(App.U.getAttributeCompare(gainsOfBond(bond))).map(
    ([key, { aSortAttrValue }]) => [key, LMgr.TargsStr(ColorDef.defaule_type.yellow_2, `+${aSortAttrValue}`)],
  );
  return LMgr.TargsStr_2(LMgr.TC(bond.Desc), Object.fromEntries(values));
}

class HeroJBCell extends UIComponent<UI_HeroJBCell> {
  private showHeroes!: ShowRows<number>;

  override onInit(): void {
    this.showHeroes = this.rowsOf(this.view.heroList, CHeroItemIcon, (icon, id) => {
      const hero = heroOf(id);
      icon.isShowName = true;
      icon.isShowLevel = hero !== null;
      icon.setData(id, false, hero?.level ?? 0, hero?.star ?? 0);
      // Set in both cases, so that drawing an owned hero clears the grey left by another.
      icon.view.grayed = hero === null;
    });
  }

  show(bond: Row<'HeroJB'>): void {
    const { titleCell, desStr } = this.view;
    titleCell.title = LMgr.TC(bond.Name);
    desStr.text = describe(bond);
    this.showHeroes(heroesOfBond(bond));
  }
}

export class HeroJBWnd extends UIWindow<UI_HeroJBWnd> {
  static {
    this.register(UI_HeroJBWnd, { title: 51904, coversMap: true });
  }

  private showBonds!: ShowRows<Row<'HeroJB'>>;

  override onInit(): void {
    const { tabList, list, getNumStr } = this.view;
    // A hero of two bonds counts twice: with bonds of 1, 2 and 2, 3 and only hero 2 owned, the
    // text gets 2 and 4.
    const members = (csvMgr.getCsvDataArray('HeroJB') ?? []).flatMap(heroesOfBond);
    getNumStr.text = LMgr.Targs(MET, members.filter((id) => heroOf(id)).length, members.length);
    list.setVirtual();
    this.showBonds = this.rowsOf(list, HeroJBCell);
    const types = Global.it().getJBTypeName();
    const tabs = types.map(([name = '']) => ({ title: () => LMgr.byNumber(name) }));
    // The type is the second entry of the tab's row, not the tab's place. A missing one becomes
    // NaN, which equals no Type, so the list is empty.
    const open = (index: number): void => this.showType(Number(types[index]?.[1]));
    this.own(TabBar.on(tabList, tabs, open));
    open(0);
  }

  private showType(type: number): void {
    this.showBonds((csvMgr.getCsvDataArray('HeroJB') ?? []).filter(({ Type }) => Type === type));
    // Another type starts at its top and not where the last one was scrolled to.
    this.view.list.scrollToRow(0);
  }
}
