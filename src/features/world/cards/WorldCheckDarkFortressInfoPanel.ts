// Who defends a dark fortress that nobody has taken yet.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { worldObjects } from '#map/data/worldObjects';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_WorldCheckDarkFortressInfoPanel } from '#ui/bindings/SceneRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

const GARRISON = 52207;
const TROOPS = 20636;

export class WorldCheckDarkFortressInfoPanel extends UIWindow<UI_WorldCheckDarkFortressInfoPanel> {
  static {
    this.register(UI_WorldCheckDarkFortressInfoPanel, { title: 52206 });
  }

  private heroes: CHeroIcon[] = [];
  private troops: readonly Readonly<ItemPair>[] = [];
  private showTroops!: ShowRows<Readonly<ItemPair>>;
  private unitId = '';

  override onInit(unitId: string): void {
    const { view } = this;
    this.unitId = unitId;
    view.titleCell_2.title = LMgr.TN(TROOPS);
    this.heroes = [view.heroIconCell_0, view.heroIconCell_1].map((card) => this.own(CHeroIcon.on(card)));
    this.showTroops = this.rowsOf(view.list, CAwardIcon, (icon, [troops, amount]) => {
      icon.setLook({ name: true, amount: true });
      icon.setArmyInfo(troops, amount);
    });
  }

  protected override regEvent(): void {
    this.listen(e.e20034, this.refresh);
    this.listen(e.e20049, this.refresh);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const unit = worldObjects.getWorldUnitByID(this.unitId);
    if (!unit) {
      this.hiddenSelf();
      return;
    }
    const row = csvMgr.getDataById('WorldMapDarkFortress', unit.cfgID);
    const heroes = listCell<readonly number[]>(row?.Hero);
    for (const [place, card] of this.heroes.entries()) {
      const [hero = 0, , level = 0] = heroes[place] ?? [];
      card.view.visible = hero > 0;
      card.setData(hero, { picks: true, checkOwn: false, star: level, level });
    }
    this.troops = listCell<ItemPair>(row?.Arms);
    this.view.titleCell_1.title = LMgr.Targs(
      GARRISON,
      this.troops.reduce((sum, [, amount]) => sum + amount, 0),
    );
    this.showTroops(this.troops);
  }
}
