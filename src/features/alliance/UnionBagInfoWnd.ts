// What members keep in the alliance's warehouse.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { CMath } from '#core/runtime/CMath';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { demolish } from '#features/world/cards/buildingActions';
import { CMapData } from '#map/data/CMapData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { worldObjects } from '#map/data/worldObjects';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionBagInfoWnd, type UI_UnionBagResourceCell } from '#ui/bindings/UnionRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { UnionMineHeroCell } from './UnionMineHeroCell';
import { weightOf } from './warehouseAmounts';

/**
 * Shows either what members keep in a warehouse or which armies guard a tower, with a total, a
 * head count and rows that unfold. The warehouse asks the server on opening and fills its list
 * from the answer, while the tower reads the marches held on the client, at once and again on two
 * events. What is unfolded is kept outside the row cells, in the deposit itself or in a set of
 * user ids, so a tap changes that state and draws the rows again.
 */
const TITLE = 54186;
const ALL = 54219;
const MEMBERS = 54220;
const SOLDIERS = 54200;
const TOWER = 'alliance.towers';
const GUARDS = 'alliance.guards';
const WEIGHT = 54234;
const NOBODY = 21230;
const HEIGHT = { folded: 120, open: 326 } as const;

/** Whose members it shows: those who keep something in the warehouse, or those who guard a tower. */
const enum Building {
  Warehouse = 0,
  Tower = 1,
}
const RULES = { [Building.Warehouse]: 10057, [Building.Tower]: 10059 };

interface Deposit {
  name: string;
  head: string;
  weight: number;
  items: readonly ItemPair[];
  isOpen: boolean;
}

export class UnionBagInfoWnd extends UIWindow<UI_UnionBagInfoWnd> {
  static {
    this.register(UI_UnionBagInfoWnd, { is: ['membersOnly'] });
  }

  private unitId = '';
  private deposits: Deposit[] = [];
  private showDeposits!: ShowRows<Deposit>;
  /** Guards whose armies the player looks at. */
  private readonly open = new Set<number>();
  private showGuards!: ShowRows<WorldMarchData>;

  override onInit(unitId: string, building = Building.Warehouse): void {
    const { view } = this;
    const unit = worldObjects.getWorldUnitByID(unitId);
    this.unitId = unitId;
    const isTower = building === Building.Tower;
    this.frame.setTitle(isTower ? LMgr.TN(TOWER) : LMgr.TN(TITLE));
    this.captions({ delBtn: 54194, titleCell: isTower ? GUARDS : 54217 });
    this.captions({ txtNone: isTower ? NOBODY : 'alliance.nothingStored' });
    // The values of Building double as page numbers of this controller, so the two must stay in
    // step.
    view.collectState.selectedIndex = building;
    this.showDeposits = this.rowsOf(view.bagList, UnionBagResourceCell, (cell, deposit) =>
      cell.upData(deposit, () => this.turn(deposit)),
    );
    // Counts as filled until data says otherwise, so the window doesn't claim that nothing is
    // there while the answer is on its way.
    view.hasAny.isOn = true;
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES[building]), this);
    this.showGuards = this.rowsOf(view.towerList, UnionMineHeroCell, (cell, march) =>
      cell.upData(march, this.open.has(march.userID), () => this.turnGuard(march)),
    );
    // Everything below needs the unit. If it can't be found, the window keeps its captions and
    // asks the server for nothing.
    if (!unit) return;
    const { type, cfgID } = unit;
    view.loadIcon.url = CMapData.it().getResURL(type, cfgID);
    view.playerName.text = `[${unit.gangName}] ${CMapData.it().getCfgTypeName(type, cfgID)}`;
    view.delBtn.onClick(() => demolish(unit, () => this.hiddenSelf()), this);
    // Whichever unit the event is about, this one is looked up again, and the window closes once
    // it is gone.
    this.listen(e.e20049, () => worldObjects.getWorldUnitByID(unitId) || this.hiddenSelf());
    if (isTower) {
      this.listen(e.e20037, this.showGuarded);
      this.listen(e.e20038, this.showGuarded);
      this.showGuarded();
    } else UnionMgr.it().C2SGangBagSumW();
  }

  protected override regEvent(): void {
    this.listen(e.e33035, ({ SumWeight = 0, MemNum = 0, List = [] }) => {
      this.view.allSaveResource.text = LMgr.TN(ALL) + CMath.numToString(SumWeight);
      this.view.saveMemberNum.text = LMgr.TN(MEMBERS) + MemNum;
      this.view.hasAny.isOn = List.length > 0;
      const goods = Global.it().getGangBagItemId();
      // Each deposit gets a pair for every configured item, in that order, with 0 for what the
      // member lacks: items 1 and 2 with 50 stored of 2 become [1, 0] and [2, 50]. The objects are
      // new with each answer, so rows that were unfolded fold again.
      this.deposits = List.map(({ Head, Name, BagItems }) => ({
        name: Name,
        head: Head,
        weight: weightOf(BagItems),
        isOpen: false,
        items: goods.map((item): ItemPair => [item, BagItems[item] ?? 0]),
      }));
      this.showDeposits(this.deposits);
    });
  }

  private showGuarded(): void {
    const { view } = this;
    const unit = worldObjects.getWorldUnitByID(this.unitId);
    if (!unit) return;
    // Only marches on the unit's tile with IsStopModel set count, for the sum as well as the rows:
    // two of them with 300 and 200 soldiers give 500 and 2.
    const guards = CMapData.it()
      .getMarchByPosAllData(unit.xTile, unit.yTile)
      .filter(({ IsStopModel }) => IsStopModel);
    const soldiers = guards.reduce((sum, march) => sum + march.getTotalArmyCount(), 0);
    view.allSaveResource.text = LMgr.TN(SOLDIERS) + CMath.numToString(soldiers);
    view.saveMemberNum.text = LMgr.TN(MEMBERS) + guards.length;
    view.hasAny.isOn = guards.length > 0;
    this.showGuards(guards);
  }

  private turnGuard({ userID }: WorldMarchData): void {
    // The result of delete tells whether the guard was unfolded; if not, the id is added instead.
    // Since ids are kept rather than marches, the choice outlasts the fresh list that showGuarded
    // reads.
    if (!this.open.delete(userID)) this.open.add(userID);
    this.showGuarded();
  }

  /**
   * Flips the flag on the object that is in the list, so drawing the same array again is enough
   * and no request is made.
   */
  private turn(deposit: Deposit): void {
    deposit.isOpen = !deposit.isOpen;
    this.showDeposits(this.deposits);
  }
}

class UnionBagResourceCell extends UIComponent<UI_UnionBagResourceCell> {
  private head!: ComPlayerHeadIcon;
  /**
   * Does nothing until upData brings the handler of the row's deposit.
   */
  private onTurn = (): void => {};
  private showItems!: ShowRows<ItemPair>;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIcon));
    this.captions({ titleCell: 54239, desStr: 54238 });
    this.showItems = this.rowsOf(this.view.list, CAwardIcon, (icon, [item, amount]: ItemPair) => {
      icon.setLook({ amount: true });
      icon.setConfigData(item, amount);
    });
    // Calls through the field, so the click is set up once and still reaches the latest handler
    // when the cell is given another deposit.
    this.view.nextBtn.onClick(() => this.onTurn(), this);
  }

  upData({ head, name, weight, items, isOpen }: Deposit, onTurn: () => void): void {
    const { view } = this;
    this.onTurn = onTurn;
    this.head.setIcon(getPlayerHeadUrl(head));
    view.playerName.text = name;
    view.curNum.text = labelled(LMgr.TN(WEIGHT), CMath.numToString(weight));
    // Page 0 is the unfolded one, the reverse of the arrow's flag in the next line.
    view.shouSuoState.selectedIndex = isOpen ? 0 : 1;
    view.nextBtn.Arrow.isOn = isOpen;
    this.showItems(items);
    view.setSize(view.width, isOpen ? HEIGHT.open : HEIGHT.folded);
  }
}
