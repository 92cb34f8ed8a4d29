// What the armies wear: puts pieces on, takes them off, and leads to all that improves them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { sortBagList } from '#data/items/awards';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import type { EquipSlotData } from '#protocol/index';
import { e } from '#types/events';
import { UI_EquipWearWnd } from '#ui/bindings/EquipRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { EquipAttribLine, showAttributes } from './attributeLines';
import { EquipSlotIcon } from './EquipSlotIcon';
import { Smithy } from './Smithy';
import { bonusesOf, SkillState, skillName, skillRow, skillState, slotGrade, slotLevel } from './worth';

/**
 * In the order of the tabs; the index is also the army's number and the page of `ArmyType`.
 */
const ARMIES = [23264, 23265, 23266] as const;
const POWER_IN_SLOT = 'equip.powerInSlot';
const APPRAISE = 21535;
const TRAIN_SKILL = 21615;
const NOTHING_ELSE = 21623;
const NOTHING_TO_LEARN = 21624;
/** Page of the workshop. */
const PIECES = 1;
/** Mode of the panel that tells about a piece. */
const TO_WEAR = 1;

export class EquipWearWnd extends UIWindow<UI_EquipWearWnd> {
  static {
    this.register(UI_EquipWearWnd, { title: 21446 });
  }

  /**
   * Only the slot has a field. The chosen army is the page of `ArmyType`, so the tabs can change
   * it without any code here.
   */
  private slot = 0;
  private slots: readonly EquipSlotIcon[] = [];
  private icon!: CItemIcon;
  private lines: readonly EquipAttribLine[] = [];
  private further: readonly EquipAttribLine[] = [];
  private showPieces!: ShowRows<BagItemData>;

  override onInit(army = 0, slot = 0): void {
    const { view } = this;
    this.slot = slot;
    // The whole view is passed, so a fire burns as well if the view has a `comSpace` to hold it.
    this.own(new Smithy(view, 'equip_bgTop_png'));
    for (const [i, tab] of [view.tButton1, view.tButton2, view.tButton3].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(ARMIES[i]), false);
    this.slots = [view.eqPos_1, view.eqPos_2, view.eqPos_3].map((place, i) => {
      const icon = this.own(EquipSlotIcon.on(place, i));
      // The index goes along with the callback and reaches choose() as the slot's number.
      icon.setCB(this.choose, this, i);
      return icon;
    });
    this.icon = this.own(CItemIcon.on(view.eqCurrent));
    const line = (at: UI_EquipWearWnd['attBase1']) => this.own(EquipAttribLine.on(at));
    this.lines = [view.attBase1, view.attBase2, view.attBase3].map(line);
    this.further = [view.attExtend1, view.attExtend2, view.attExtend3, view.attExtend4].map(line);
    // A virtual list reuses its rows for other pieces, which is why drawPiece() sets everything it
    // needs each time.
    view.lstEquip.setVirtual();
    this.showPieces = this.rowsOf(view.lstEquip, CItemIcon, this.drawPiece);
    view.powerIcon.url = 'ui://CommonRes/attrib1';
    this.captions({
      txtListName: 21567,
      txtEquipTip: 21604,
      txtSkillUnlockTip: 21539,
      btnDown: 22086,
      btnChange: 22087,
      btnTrain: 22084,
      btnTrain2: 22084,
      btnEquipForging: 22085,
      btnEquipForging2: 22085,
    });
    // Has to be set before refresh(), which reads the army back from this page.
    view.ArmyType.selectedIndex = army;
    this.refresh();
  }

  /** Opened again for another place. */
  protected override onOpenedAgain(army?: number, slot = 0): void {
    // Opened without an army, the window keeps the army and slot chosen before. With an army but
    // no slot it goes to slot 0.
    if (army !== undefined) {
      this.view.ArmyType.selectedIndex = army;
      this.slot = slot;
    }
    this.refresh();
  }

  protected override onTopAgain(): void {
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.ArmyType.onChange(this.refresh, this);
    // Taking off uses the same request as putting on, for the army and slot now on show.
    view.btnDown.onClick(() => this.wear(''), this);
    view.btnChange.onClick(this.change, this);
    view.btnSkillForging.onClick(this.improveSkill, this);
    // Both buttons do the same. The arrow function reads army and slot at the tap, so the window
    // opens for the current choice.
    for (const button of [view.btnTrain, view.btnTrain2])
      button.onClick(() => CGame.ui.showPanel('EquipSlotUpgradeWnd', this.army, this.slot), this);
    for (const button of [view.btnEquipForging, view.btnEquipForging2])
      button.onClick(() => CGame.ui.showPanel('EquipMainWnd', PIECES), this);
    // The event brings just the piece's id; wear() adds the army and slot chosen here.
    this.listen(e.e37011, this.wear);
    // Any of these may change what is worn, the slot or the goods on show, so each one redraws the
    // whole window rather than a part.
    for (const event of [e.e37012, e.e37013, e.e37014, e.e37015, e.e37016, e.e23001, e.e23002] as const)
      this.listen(event, this.refresh);
  }

  private get army(): number {
    return this.view.ArmyType.selectedIndex;
  }

  /**
   * Looked up anew at each access, so no old record is held after an answer replaces it. Null if
   * the slot has none.
   */
  private get record(): EquipSlotData | null {
    return EquipData.it().getEquipSlotInfo(this.army, this.slot);
  }

  /**
   * Null for an empty slot as well as for a missing record, so callers need just one check.
   */
  private get worn(): BagItemData | null {
    return this.record?.Id ? App.B.getDataByID(this.record.Id) : null;
  }

  private choose(slot: number): void {
    this.slot = slot;
    this.refresh();
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private refresh(): void {
    // The getters are read once, so that one drawing uses the same record and piece throughout.
    const { view, army, record, worn } = this;
    view.armyLoader.url = `armyIcon_type${army}_png`;
    for (const [i, icon] of this.slots.entries()) {
      icon.show(army);
      icon.isSelected = i === this.slot;
    }
    // Switches between the page of the worn piece and the list of pieces that could go into the
    // empty slot.
    view.PageIndex.isOn = worn !== null;
    // A worn piece comes from a record, so the second check only tells the compiler that it isn't
    // null.
    if (worn && record) this.drawWorn(worn, record);
    else this.listPieces();
  }

  private drawWorn(item: BagItemData, record: EquipSlotData): void {
    const { view } = this;
    this.icon.setItemData(item);
    view.txtTName.text = getItemName(item.itemCfgID);
    view.powerStr.text = LMgr.Targs(POWER_IN_SLOT, record.Power);
    view.txtTLevel.text = slotLevel(record);
    view.txtTQuality.text = slotGrade(record);
    // The slot's bonuses go in with the piece: one for its own attributes, one for the further
    // ones. At most three and four are shown, and spare lines are hidden.
    showAttributes(item.equpInfo, this.lines, this.further, bonusesOf(record));
    const state = skillState(item.equpInfo);
    const skill = skillRow(item.equpInfo);
    // The values of SkillState serve as pages of `HasSkill`, so the enum and the controller must
    // keep the same order.
    view.HasSkill.selectedIndex = state;
    view.btnSkillForging.title = LMgr.TN(state === SkillState.Known ? TRAIN_SKILL : APPRAISE);
    // Emptied for a piece without a skill row, or the skill of the piece shown before would
    // remain.
    view.txtSkillName.text = skill ? skillName(skill) : '';
    view.txtSkillDesc.text = skill ? LMgr.TC(skill.Desc) : '';
  }

  private listPieces(): void {
    const pieces = App.B.getEquipArtifaceBySlot(this.army, this.slot).sort(sortBagList);
    // Taken from the same list that fills the rows, so the hint for an empty list can't disagree
    // with it.
    this.view.IsNone.isOn = pieces.length === 0;
    this.showPieces(pieces);
  }

  private drawPiece(icon: CItemIcon, item: BagItemData): void {
    icon.isShowDefaultTip = false;
    icon.isShowName = true;
    icon.setItemData(item);
    // A tap doesn't wear the piece; it opens the panel about it in the mode for wearing. The
    // callback is set with every drawing because the row may have belonged to another piece.
    icon.setCB(() => CGame.ui.showPanel('ComEquipInfoPanel', item.id, TO_WEAR), this);
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  private wear(id: string): void {
    EquipMgr.it().sendEquipAtrifaceWear(id, this.army, this.slot);
  }

  private change(): void {
    const { worn } = this;
    // Asks first whether there is another piece for this slot, passing the worn one's id along.
    // With none, a message appears instead of a window with nothing to choose.
    if (worn && App.B.getEquipArtifaceBySlot(this.army, this.slot, [worn.id]).length > 0)
      CGame.ui.showPanel('EquipChangeWnd', worn.id);
    else tell(NOTHING_ELSE);
  }

  private improveSkill(): void {
    const { worn } = this;
    const state = skillState(worn?.equpInfo);
    // Without a piece or without a skill the button does nothing.
    if (!worn || state === SkillState.None) return;
    // A hidden skill has to be appraised first. A known one can be trained, but only if the bag
    // has a piece with a skill to learn from; otherwise a message says so.
    if (state === SkillState.Hidden) CGame.ui.showPanel('ComEquipAppraisePanel', worn.id);
    else if (App.B.getAllSkillEquipAltiface().length > 0) CGame.ui.showPanel('EquipSkillUpgradeWnd', worn.id);
    else tell(NOTHING_TO_LEARN);
  }
}
