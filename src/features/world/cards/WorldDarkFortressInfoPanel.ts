// A fortress of the dark powers: whoever takes and holds it earns what its cellars give, stage by stage.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { DETAILS, LV_SHORT, POWER_IS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { checks, march } from '#features/world/armies/marchChecks';
import type { Component } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapMgr } from '#map/messages/MapMgr';
import { type ItemPair, MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldDarkFortressInfoPanel } from '#ui/bindings/SceneRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import type { Line } from './CardFlow';
import { type FortressState, Hold, holdOf, StageBar, stageOf } from './fortress';
import { type Action, BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';

const PLACE = 20565;
const THIS_STAGE = 52201;
const GONE_IN = 54132;
const REWARDS = 52202;
const STAGES_LEFT = 52203;
const ATTACK = 20606;

const EARNINGS = 52204;
const HOLDER = 52205;
const RECALL = 20634;
const SCOUT = 20400;
const ALREADY_THERE = 54192;

export class WorldDarkFortressInfoPanel extends ObjectCard<UI_WorldDarkFortressInfoPanel> {
  static {
    this.register(UI_WorldDarkFortressInfoPanel);
  }

  private state: FortressState | null = null;
  private bar!: StageBar;
  private showSpoils!: (items: readonly Readonly<ItemPair>[]) => void;
  private goneAt = 0;

  protected override prepare(): void {
    const { comInfo } = this.view;
    comInfo.nextStr.text = LMgr.TN(THIS_STAGE);
    comInfo.txtTimeTitle.text = LMgr.TN(GONE_IN);
    comInfo.titleCell.title = LMgr.TN(REWARDS);
    comInfo.attrBtn.title = LMgr.TN(ATTACK);
    this.bar = new StageBar(this.own(ComProgressbar.on(comInfo.comProgressBar)));
    this.showSpoils = this.spoilsIn(comInfo.lstAwards);
  }

  protected override lines(): Line[] {
    const { hasNumStr, comProgressBar, nextStr, txtRefreshTime, txtTimeTitle, titleCell, lstAwards } =
      this.view.comInfo;
    return [[hasNumStr], [nextStr, comProgressBar], [txtTimeTitle, txtRefreshTime], [titleCell], [lstAwards]];
  }

  protected override otherButtons(): Component[] {
    return [this.view.comInfo.attrBtn];
  }

  protected override regEvent(): void {
    super.regEvent();
    this.view.comInfo.attrBtn.onClick(() => this.unit && this.take(this.unit), this);
    this.listen(e.e99999, this.count);
  }

  private rowOf = ({ cfgID }: WorldMapUnitData) => csvMgr.getDataById('WorldMapDarkFortress', cfgID);

  private ask(): void {
    const { unit } = this;
    if (unit) MapMgr.it().sendC2SDarkFortressShowInfo(unit.xTile, unit.yTile);
  }

  /** Each change brings the state anew, and the state the rest of the card. */
  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const { type, cfgID, xTile, yTile } = unit;
    const name = CMapData.it().getCfgTypeName(type, cfgID);
    comInfo.nameStr.text = `${name} ${LMgr.Targs(LV_SHORT, CMapData.it().getResLevel(type, cfgID))}`;
    comInfo.txtPos.text = LMgr.Targs(PLACE, xTile, yTile);
    comInfo.imgLoader.url = CMapData.it().getResURL(type, cfgID);
    comInfo.attrBtn.txtStrength.text = this.rowOf(unit)?.Strength ?? '';
    this.goneAt = unit.clearTime;
    comInfo.attrBtn.visible = this.state !== null;
    if (this.state) this.showState(unit, this.state);
    else this.showActions();
    this.count();
    this.ask();
  }

  /** The server has told how the fortress stands. */
  upData(state: FortressState): void {
    this.state = state;
    const { unit } = this;
    if (!unit) return;
    if (!state.Num) {
      this.hiddenSelf();
      return;
    }
    this.showState(unit, state);
    this.place();
  }

  private showState(unit: WorldMapUnitData, state: FortressState): void {
    const { comInfo } = this.view;
    const hold = holdOf(state);
    comInfo.garrison.selectedIndex = hold;
    comInfo.powerStr.text = LMgr.Targs(
      POWER_IS,
      CMath.numToString(hold === Hold.Untouched ? (state.Power ?? 0) : 0),
    );
    comInfo.hasNumStr.text = `${LMgr.TN(STAGES_LEFT)}${state.Num ?? 0}`;
    const row = this.rowOf(unit);
    if (row) {
      const stage = stageOf(row, state);
      this.showSpoils([...stage.sure, ...stage.possible]);
      this.bar.show(stage, hold);
    }
    this.showButtons(unit, hold);
  }

  private showButtons(unit: WorldMapUnitData, hold: Hold): void {
    const earnings: Action = [
      BLUE,
      EARNINGS,
      this.opens('WorldDarkFortressEarningsPanel', [this.unitId, this.state]),
    ];
    const isHeld = hold === Hold.Held;
    const isOwn = isHeld && unit.userID === App.P.getUserId();
    const isAlly = isHeld && !isOwn && unit.gangId > 0 && unit.gangId === App.P.getGangId();
    const isOpen = !isOwn && !isAlly;
    const { attrBtn, hideStrengthBtn, lineNumType } = this.view.comInfo;
    attrBtn.visible = hideStrengthBtn.isOn = isOpen;
    lineNumType.isOn = isOpen && isHeld;
    this.showActions(
      isHeld
        ? [BLUE, HOLDER, this.profileOf(unit.userID)]
        : [BLUE, DETAILS, this.opens('WorldCheckDarkFortressInfoPanel', [this.unitId])],
      earnings,
      isOwn ? [RED, RECALL, () => this.recall(unit)] : null,
      isOpen && isHeld ? [YELLOW, SCOUT, () => this.scout(unit, checks.hasSlot)] : null,
    );
  }

  private count(): void {
    const { txtRefreshTime, txtTimeTitle } = this.view.comInfo;
    txtTimeTitle.visible = txtRefreshTime.visible = this.goneAt > 0;
    txtRefreshTime.text = CGame.time.formatSec(CGame.time.getLastSec(this.goneAt));
    if (this.bar.count()) this.ask();
  }

  private take(unit: WorldMapUnitData): void {
    const needed = [
      checks.hasStamina,
      checks.hasTroops,
      checks.hasSlot,
      checks.isFirst(MarchType.DarkFortress, ALREADY_THERE),
      checks.mayFight,
    ];
    const hasOwnGuards = this.state && holdOf(this.state) === Hold.Untouched;
    const guards = hasOwnGuards ? listCell<ItemPair>(this.rowOf(unit)?.Arms) : [];
    march(unit, needed, () => this.plan(Kind.TYPE_21_DarkFortressHelp, this.unitId, guards));
  }
}
