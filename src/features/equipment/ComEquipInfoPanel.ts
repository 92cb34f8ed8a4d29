// Tells all about a piece of equipment, and leads to what can be done with it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { getEquipArtifaceSplitItems } from '#data/equipment/yields';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import type { EquipSlotData } from '#protocol/index';
import { e } from '#types/events';
import { UI_ComEquipInfoPanel, type UI_EquipAttribLine } from '#ui/bindings/CommonRes';
import { CommonTip, ItemTipType } from '#ui/common/CommonTip';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { ComEquipAttribLine, showAttributes, stonesTitle } from './attributeLines';
import { bonusesOf, SkillState, skillName, skillRow, skillState, slotGrade, slotLevel } from './worth';

const POWER = 'equip.ownPower';
const BOUND = 21531;
const LOCK = 21610;
const UNLOCK = 'equip.unlock';
const IS_LOCKED = 21611;
const SPLIT = 21549;

/** What the panel was opened for. */
export const enum EquipView {
  Wear = 1,
  Own = 2,
  /** A piece of somebody else. */
  Other = 3,
}
const PAGES = { [EquipView.Own]: 0, [EquipView.Wear]: 1, [EquipView.Other]: 2 } as const;

export interface OtherPiece {
  equipSlotData: EquipSlotData | null;
  bagItemData: BagItemData;
}

export class ComEquipInfoPanel extends UIWindow<UI_ComEquipInfoPanel> {
  static {
    this.register(UI_ComEquipInfoPanel, { title: 21528, closedBy: ['bgMask'] });
  }

  private bagId = '';
  private kind: EquipView = EquipView.Own;
  private other: OtherPiece | null = null;
  private icon!: CItemIcon;
  private lines: readonly ComEquipAttribLine[] = [];
  private further: readonly ComEquipAttribLine[] = [];

  override onInit(id: string, kind: EquipView = EquipView.Own, other: OtherPiece | null = null): void {
    const { view } = this;
    this.bagId = id;
    this.kind = kind;
    this.other = other;
    this.icon = this.own(CItemIcon.on(view.eqIcon));
    this.icon.isShowDefaultTip = false;
    const line = (at: UI_EquipAttribLine) => this.own(ComEquipAttribLine.on(at));
    this.lines = [view.baseAttrib_1, view.baseAttrib_2, view.baseAttrib_3].map(line);
    this.further = [view.exAttrib_1, view.exAttrib_2, view.exAttrib_3, view.exAttrib_4].map(line);
    this.captions({
      txtTitle1: 21532,
      txtTitle3: 21534,
      txtBind: BOUND,
      txtSlotDesc: 21538,
      txtSkillTip: 21539,
      btnView: 21535,
      btnEquip: 21536,
      btnGoto: 21602,
      btnSplit: 21537,
    });
    this.refresh();
  }

  protected override onOpenedAgain(id: string, kind = this.kind, other = this.other): void {
    Object.assign(this, { bagId: id, kind, other });
    this.refresh();
  }

  protected override onTopAgain(): void {
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnEquip.onClick(this.wear, this);
    view.btnGoto.onClick(this.goToSlot, this);
    view.btnLocked.onClick(this.lock, this);
    view.btnSplit.onClick(this.split, this);
    view.btnView.onClick(() => CGame.ui.showPanel('ComEquipAppraisePanel', this.bagId), this);
    for (const event of [e.e37012, e.e37013, e.e37016, e.e23001] as const) this.listen(event, this.refresh);
  }

  private get item(): BagItemData | null {
    return this.kind === EquipView.Other ? (this.other?.bagItemData ?? null) : App.B.getDataByID(this.bagId);
  }

  private get isLocked(): boolean {
    return this.item?.equpInfo?.Lock === 1;
  }

  private refresh(): void {
    const { view, item, kind, other } = this;
    const piece = item?.equpInfo;
    view.OpenType.selectedIndex = PAGES[kind];
    if (!item || !piece) return;
    const isOther = kind === EquipView.Other;
    const slot = isOther
      ? (other?.equipSlotData ?? null)
      : EquipData.it().getEquipSlotInfo(item.smallType, item.skillType);
    if (isOther) this.icon.setConfigData(item.itemCfgID, item.itemAmount);
    else this.icon.setItemData(item);
    view.txtEName.text = getItemName(item.itemCfgID);
    view.txtFight.text = LMgr.Targs(POWER, piece.Power ?? 0);
    view.IsBind.isOn = item.isBind;
    view.txtSlotLev.text = slot ? slotLevel(slot) : '';
    view.txtSlotQuality.text = slot ? slotGrade(slot) : '';
    this.captions({ txtTitle2: stonesTitle(piece) });
    showAttributes(piece, this.lines, this.further, bonusesOf(slot));
    const state = skillState(piece);
    const skill = skillRow(piece);
    view.ViewSkill.selectedIndex = isOther && state === SkillState.Hidden ? SkillState.Known : state;
    view.txtSkillName.text = skill ? skillName(skill) : '';
    view.txtSkillDesc.text = skill ? LMgr.TC(skill.Desc) : '';
    view.btnSplit.enabled = !EquipData.it().checkEquipArtifaceInSlot(item.smallType, item.skillType, item.id);
    view.btnLocked.title = LMgr.TN(this.isLocked ? UNLOCK : LOCK);
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  private wear(): void {
    CGame.dispatchEvent(e.e37011, this.bagId);
    this.hiddenSelf();
  }

  private goToSlot(): void {
    const { item } = this;
    if (!item) return;
    CGame.ui.showPanel('EquipWearWnd', item.smallType, item.skillType);
    this.hiddenSelf();
  }

  private lock(): void {
    EquipMgr.it().sendEquipAtrifaceLocked(this.bagId, !this.isLocked);
  }

  private split(): void {
    const { bagId, item } = this;
    if (!item) return;
    if (this.isLocked) {
      tell(IS_LOCKED);
      return;
    }
    const gains = getEquipArtifaceSplitItems([bagId]);
    CommonTip.showItemListTip(LMgr.TN(SPLIT), gains, ItemTipType.ITEM_TIP_TYPE_0, () => {
      EquipMgr.it().sendEquipAtrifaceSplitOnce(bagId);
      this.hiddenSelf();
    });
  }
}
