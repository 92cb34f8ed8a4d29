// The team that fights the great monsters on its own.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { AutoBattData } from '#data/battle/AutoBattData';
import { MapMgr } from '#map/messages/MapMgr';
import type { AutoMonsterComSet, AutoMonsterSet } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { WorldMonsterType } from '#types/cdef/index';
import { e } from '#types/events';
import { UI_AutoBattleSetPanel } from '#ui/bindings/HudRes';
import { AutoBattlePanel, type Common, type Texts } from './AutoBattlePanel';
import { mayRally } from './allowed';

const LEVEL = 52101;
const STAMINA = 54840;
/** The levels to choose from. */
const LEVELS = [54836, 54837, 54838] as const;

export class AutoBattleSetPanel extends AutoBattlePanel<UI_AutoBattleSetPanel> {
  static {
    this.register(UI_AutoBattleSetPanel, { title: 21105 });
  }

  protected readonly plan = ConstFightOpenType.TYPE_30_AutoBattleSet;
  protected readonly goesOn = false;
  protected readonly stamina = Global.it().getWorldMonsterGroupBattleStrength();
  protected readonly texts: Texts = {
    heals: 54834,
    goesOn: 54835,
    start: 54842,
    stop: 54841,
    amount: 54830,
    fought: 21110,
    foughtOf: 21111,
    rules: 10025,
  };

  override onInit(): void {
    const { view } = this;
    this.captions({ txtLevel: LEVEL, desStr_2: STAMINA });
    for (const [level, button] of [view.btnMenu1, view.btnMenu2, view.btnMenu3].entries())
      button.title = LMgr.TN(LEVELS[level]);
    super.onInit();
  }

  protected override regEvent(): void {
    super.regEvent();
    const { view } = this;
    view.btnAddStrength.onClick(this.addStamina, this);
    view.btnLevel.onClick(() => this.openMenu(true), this);
    view.bgMenuMask.onClick(() => this.openMenu(false), this);
    for (const [level, button] of [view.btnMenu1, view.btnMenu2, view.btnMenu3].entries())
      button.onClick(() => this.choose(level), this);
    this.listen(e.e10027, this.refresh);
  }

  protected get orders() {
    return AutoBattData.it().getOptionInfo();
  }
  protected get isRunning(): boolean {
    return AutoBattData.it().IsAutoBattleTeamRuning();
  }
  protected get isReady(): boolean {
    return AutoBattData.it().IsTeamReady();
  }
  protected get monster(): number {
    return csvMgr.getDataBy('WorldMapMonster', { Type: WorldMonsterType.TYPE_4 })?.Id ?? 0;
  }

  protected showTarget(name: string): void {
    this.view.txtBossName.text = name;
  }

  protected override showChoices(orders: AutoMonsterComSet | AutoMonsterSet | null): void {
    super.showChoices(orders);
    this.choose(orders && 'TarLv' in orders ? orders.TarLv : 0);
  }

  protected showCosts(): void {
    const { view } = this;
    view.txtStrength1.text = this.stamina * (view.btnLimit.selected ? 1 : this.amount.value);
    view.txtStrength2.text = App.P.getStrength();
  }

  private openMenu(isOpen: boolean): void {
    this.view.ShowMenu.isOn = isOpen;
  }

  private choose(level: number): void {
    const { view } = this;
    view.MenuType.selectedIndex = level;
    view.txtLevelMenu.text = view.desStr_1.text = LMgr.TN(LEVELS[level]);
    this.openMenu(false);
  }

  protected sendOrders(orders: Common): void {
    if (!mayRally()) return;
    if (!AutoBattData.it().getAutoBattleInfo()) this.chooseTeam();
    else MapMgr.it().sendAutoBattleStart({ ...orders, TarLv: this.view.MenuType.selectedIndex });
  }

  protected callOff(): void {
    MapMgr.it().sendAutoBattleEnd();
  }
}
