// Makes a piece of equipment from a mould, two materials, and stones for what it adds besides.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { BagItemData } from '#data/bag/BagItemData';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import type { AwardData } from '#data/items/AwardData';
import { sortAwardList, sortBagList } from '#data/items/awards';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { UI_EquipArtifaceMakePage } from '#ui/bindings/EquipRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { GAINS_NONE, GAINS_TALENT } from './EquipMainMouldPage';
import { EquipMateInfoLine } from './EquipMateInfoLine';
import { EquipMateralIcon, EquipStoneCircleIcon, EquipStoneDesLine } from './materialIcons';
import { Smithy } from './Smithy';
import { showTalent } from './talentButton';

const STONES_LOCKED = 21614;
const NO_MOULD = 21524;
const NO_STONES = 21526;
const CLOSE = 23337;

/** Pages of `ViewModel`. */
const enum Show {
  Making = 0,
  Moulds = 1,
  Stones = 2,
}

export class EquipMainArtifacePage extends UIComponent<UI_EquipArtifaceMakePage> {
  static {
    register('EquipMainArtifacePage', this);
  }

  private qualities: readonly boolean[] = [true, true, true, true];
  private armies: readonly boolean[] = [true, true, true];
  private chosenMould = '';
  private chosenStone = 0;
  private mould!: EquipMateralIcon;
  private materials: readonly EquipMateralIcon[] = [];
  private sockets: readonly EquipStoneCircleIcon[] = [];
  private talent!: EquipMateInfoLine;
  private costs: readonly EquipMateInfoLine[] = [];
  private showEffects!: ShowRows<readonly [number, string]>;
  private showMoulds!: ShowRows<BagItemData>;
  private showStones!: ShowRows<AwardData>;

  override onInit(): void {
    const { view } = this;
    this.own(new Smithy(view));
    this.mould = this.own(EquipMateralIcon.on(view.mouldIcon));
    // Its name stands where it said what is missing.
    view.mouldIcon.ShowName.isOn = false;
    this.mould.setClickFunc(this.backToMoulds, this);
    this.materials = [view.mIconLeft, view.mIconRight].map((icon) => this.own(EquipMateralIcon.on(icon)));
    for (const icon of this.materials) icon.touchEnabled = false;
    this.sockets = [view.stoneIcon1, view.stoneIcon2, view.stoneIcon3].map((icon) =>
      this.own(EquipStoneCircleIcon.on(icon)),
    );
    this.talent = this.own(EquipMateInfoLine.on(view.mCollegeInfo));
    this.costs = [view.mMarteInfo, view.mCostPointInfo].map((line) => this.own(EquipMateInfoLine.on(line)));
    this.showEffects = this.rowsOf(view.lstAttrib, EquipStoneDesLine);
    view.lstMould.setVirtual();
    view.lstStone.setVirtual();
    this.showMoulds = this.rowsOf(view.lstMould, CItemIcon, this.drawMould);
    this.showStones = this.rowsOf(view.lstStone, CItemIcon, this.drawStone);
    this.captions({
      txtTitleInfo: 21505,
      txtTitleMould: 21506,
      txtTitleStone: 21507,
      btnMouldMake: 21508,
      btnMouldCheck: 21509,
      btnMouldSelected: 21510,
      btnStoneSelected: 21510,
      txtMouldTip: 21511,
      txtStoneTip: 21512,
      btnMouldJump: 21605,
      btnStoneJump: 21607,
      btnMouldClose: CLOSE,
      btnStoneClose: CLOSE,
    });
    view.ViewModel.selectedIndex = Show.Moulds;
    this.syncView();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnEquipCollege.onClick(() => CGame.ui.showPanel('EquipCollegeWnd'), this);
    view.btnMouldCheck.onClick(
      () => CGame.ui.showPanel('EquipSelectFactorPanel', false, this.qualities, this.armies),
      this,
    );
    view.btnMouldSelected.onClick(this.placeMould, this);
    view.btnMouldClose.onClick(this.leaveMoulds, this);
    view.btnMouldJump.onClick(() => CGame.dispatchEvent(e.e37017, 1), this);
    view.btnStoneSelected.onClick(this.placeStone, this);
    view.btnStoneClose.onClick(this.leaveStones, this);
    view.btnStoneJump.onClick(this.goToStones, this);
    view.btnMouldMake.onClick(this.make, this);
    this.listen(e.e37006, this.clear);
    this.listen(e.e37007, this.openSocket);
    this.listen(e.e37008, this.emptySocket);
    this.listen(e.e37009, this.filter);
    this.listen(e.e37010, this.onMade);
    this.listen(e.e37013, this.syncView);
    for (const event of [e.e37002, e.e37003] as const) this.listen(event, this.onLearned);
  }

  private show(page: Show): void {
    this.view.ViewModel.selectedIndex = page;
    this.syncView();
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  syncView(): void {
    const { view } = this;
    showTalent(view.btnEquipCollege);
    if (!this.mould.itemID) this.mould.setInfo(LMgr.TN(NO_MOULD));
    if (view.ViewModel.selectedIndex === Show.Making) this.drawMaking();
    else if (view.ViewModel.selectedIndex === Show.Moulds) this.listMoulds();
    else this.listStones();
  }

  private drawMaking(): void {
    const pieceId = itemInfo(this.mould.itemCfgID)?.row.UseGain ?? 0;
    const row = pieceId > 0 ? csvMgr.getDataById('EquipMake', pieceId) : null;
    if (row) {
      this.talent.setCollegeInfo(row.CollegeId);
      for (const [i, [item, amount]] of listCell<ItemPair>(row.Cost).slice(0, 2).entries()) {
        this.materials[i]?.setData(item, amount);
        this.costs[i]?.setItemCost(item, amount);
      }
      const gain = EquipData.it().getTalentAddByArtifac(pieceId);
      const text = gain > 0 ? LMgr.Targs(GAINS_TALENT, gain) : LMgr.TN(GAINS_NONE);
      this.view.txtEquipCollegeAdd.text = text;
    }
    const set = this.sockets.filter(({ itemCfgID }) => itemCfgID > 0);
    this.showEffects(
      set.length > 0
        ? set.map((socket, i) => [i + 1, socket.getDescInfo()] as const)
        : [[0, LMgr.TN(NO_STONES)]],
    );
  }

  private listMoulds(): void {
    const moulds = App.B.getEquipMouldList(this.qualities, this.armies).sort(sortBagList);
    if (!this.chosenMould) this.chosenMould = moulds[0]?.id ?? '';
    this.view.IsNone.isOn = moulds.length === 0;
    this.view.btnMouldSelected.enabled = moulds.length > 0;
    this.showMoulds(moulds);
  }

  private drawMould(icon: CItemIcon, item: BagItemData): void {
    icon.isShowDefaultTip = false;
    icon.isShowName = icon.isShowNum = true;
    icon.setItemData(item);
    icon.isSelected = item.id === this.chosenMould;
    icon.setCB(() => {
      this.chosenMould = item.id;
      this.view.lstMould.refresh();
    }, this);
  }

  /** Those in the sockets are no longer there. */
  private listStones(): void {
    const quality = itemInfo(this.mould.itemCfgID)?.quality ?? 0;
    const stones = App.B.getEquipStoneList(quality).filter((stone) => {
      stone.amount -= this.sockets.filter(({ itemCfgID }) => itemCfgID === stone.itemCfgID).length;
      return stone.amount > 0;
    });
    this.view.IsNone.isOn = stones.length === 0;
    this.view.btnStoneSelected.enabled = this.chosenStone > 0;
    this.showStones(stones.sort(sortAwardList));
  }

  private drawStone(icon: CItemIcon, { itemCfgID, amount }: AwardData): void {
    icon.isShowDefaultTip = false;
    icon.isShowName = icon.isShowNum = true;
    icon.setConfigData(itemCfgID, amount);
    icon.isSelected = itemCfgID === this.chosenStone;
    icon.setCB(() => {
      this.chosenStone = itemCfgID;
      this.syncView();
    }, this);
  }

  // ---- the mould -----------------------------------------------------------------------------------------------------

  private filter(qualities: readonly boolean[], armies: readonly boolean[]): void {
    this.qualities = qualities;
    this.armies = armies;
    this.chosenMould = '';
    this.syncView();
  }

  /** Stones of a lower quality than the new mould come out. */
  private placeMould(): void {
    if (!App.B.getDataByID(this.chosenMould)) return;
    this.mould.itemID = this.chosenMould;
    this.mould.setInfo(getItemName(this.mould.itemCfgID));
    const quality = itemInfo(this.mould.itemCfgID)?.quality ?? 0;
    for (const socket of this.sockets)
      if ((itemInfo(socket.itemCfgID)?.quality ?? quality) < quality) socket.clearData();
    this.show(Show.Making);
  }

  private leaveMoulds(): void {
    if (this.mould.itemID) this.show(Show.Making);
    else tell(NO_MOULD);
  }

  private backToMoulds(): void {
    if (!this.mould.itemID) return;
    this.chosenMould = this.mould.itemID;
    this.show(Show.Moulds);
  }

  private clear(): void {
    this.chosenMould = '';
    for (const part of [this.mould, ...this.materials, ...this.sockets]) part.clearData();
    this.show(Show.Moulds);
  }

  // ---- stones --------------------------------------------------------------------------------------------------------

  private openSocket(index: number, stoneId: number): void {
    if (!EquipData.it().isUnlockStone) tell(STONES_LOCKED);
    else if (!this.mould.itemID) tell(NO_MOULD);
    else {
      for (const socket of this.sockets) socket.isSelected = socket.viewIndex === index;
      this.chosenStone = stoneId;
      this.show(Show.Stones);
    }
  }

  private placeStone(): void {
    if (this.chosenStone === 0) return;
    for (const socket of this.sockets.filter(({ isSelected }) => isSelected))
      socket.setData(this.chosenStone);
    this.leaveStones();
  }

  private leaveStones(): void {
    for (const socket of this.sockets) socket.isSelected = false;
    this.show(Show.Making);
  }

  private goToStones(): void {
    CGame.dispatchEvent(e.e37017, 2);
    this.leaveStones();
  }

  private emptySocket(index: number): void {
    this.sockets[index]?.clearData();
    this.syncView();
  }

  private onLearned(): void {
    for (const socket of this.sockets) socket.syncView();
    this.syncView();
  }

  // ---- making --------------------------------------------------------------------------------------------------------

  private make(): void {
    const stones = this.sockets.map(({ itemCfgID }) => itemCfgID).filter((id) => id > 0);
    if (this.mould.itemID && [...this.costs, this.talent].every((need) => need.check()))
      EquipMgr.it().sendEquipArtifaceMake(this.mould.itemCfgID, stones);
  }

  private onMade(): void {
    const { chosenMould } = this;
    this.clear();
    if (App.B.getDataByID(chosenMould)) this.chosenMould = chosenMould;
    this.syncView();
  }
}
