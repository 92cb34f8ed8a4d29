// One of the player's marches: what it does, how long it takes, and ways to hurry or recall it. The last row may tell
// how to get another.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { describeMarch } from '#map/data/describeMarch';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import { recallMarch } from '#map/messages/recallMarch';
import { MarchType } from '#protocol/index';
import { e } from '#types/events';
import type { UI_WorldTeamCell } from '#ui/bindings/HudRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIComponent } from '#ui/framework/UIComponent';

const SPEED_UP = 'WorldAddSpeedItemPanel';
const IS_GONE = 20438;
const LOOK = 20898;

/** Pages of a row's buttons. */
const enum Orders {
  Moving = 1,
  Standing = 2,
  Offer = 3,
}

/** Page of `MatchType`. */
const NO_ICON = 0;

/** Where they stand, these are at work for a time. */
const WORK: readonly MarchType[] = [
  ...[MarchType.Collection, MarchType.Ruins, MarchType.GangIron, MarchType.GangBag],
  ...[MarchType.DarkFortress, MarchType.Treasure],
];

export class HudWorldMarchCell extends UIComponent<UI_WorldTeamCell> {
  static {
    register('HudWorldMarchCell', this);
  }

  private march: WorldMarchData | null = null;

  protected override regEvent(): void {
    const { btnBg, btnAddSpeed, btnQuit, btnOpen } = this.view;
    btnBg.onClick(this.goThere, this);
    btnAddSpeed.onClick(this.hurry, this);
    btnQuit.onClick(() => this.march && recallMarch(this.march.objID), this);
    btnOpen.onClick(askForQueue, this);
    this.listen(e.e99999, this.updateTime);
  }

  setData(march: WorldMarchData | null): void {
    this.march = march;
    if (march) this.showMarch(march);
    else this.showOffer();
  }

  private showOffer(): void {
    const { view } = this;
    view.BtnModel.selectedIndex = Orders.Offer;
    view.ShowTimeBar.isOn = true;
    view.iconStatue.MatchType.selectedIndex = NO_ICON;
    view.txtInfoBig.text = Global.addQueueData.desStr;
  }

  private showMarch(march: WorldMarchData): void {
    const { view } = this;
    if (!march.isFullInfo) MapMgr.it().sendQueryMarchInfo(march.objID);
    const waits = march.IsMusterWait && march.type !== MarchType.Muster;
    view.BtnModel.selectedIndex = march.IsStopModel || waits ? Orders.Standing : Orders.Moving;
    view.iconStatue.MatchType.selectedIndex = march.getStatueIcon();
    view.txtInfo.text = view.txtInfoBig.text = describeMarch(march);
    this.updateTime();
  }

  private updateTime(): void {
    const { march, view } = this;
    if (!march) return;
    const stands = march.IsStopModel;
    const works = stands && WORK.includes(march.type);
    const gathers = stands && march.type === MarchType.Muster;
    const total = works ? march.endTime - march.startTime : march.totalSec;
    const left = Math.max(0, works ? CGame.time.getLastSec(march.endTime) : march.getLastSec());
    // Others stay until they're called.
    view.ShowTimeBar.isOn = stands && !works && !gathers;
    view.barTime.max = total;
    view.barTime.value = total - left;
    // That it gathers stands above.
    view.barTime.txtValue.text = CGame.time.formatSec(left);
  }

  /** With the army on its way, or to where it stands. Who marches with a rally is seen only in its leader. */
  private goThere(): void {
    const { march } = this;
    if (!march) return;
    if (march.IsStopModel || march.IsMusterWait) {
      CGame.dispatchEvent(e.e20008, '');
      MapMgr.it().sendWorldMapInfo(march.xEnd, march.yEnd, true);
      CGame.dispatchEvent(e.e10021, march.objID);
    } else CGame.dispatchEvent(e.e20008, march.IsHiddenMember ? march.teamMasterMarchID : march.objID, true);
  }

  private hurry(): void {
    if (!this.march) return;
    if (CMapData.it().getWorldMarchByID(this.march.objID)) CGame.ui.showPanel(SPEED_UP, 0, this.march.objID);
    else tell(IS_GONE);
  }

  /** The one that the map shows, or would show for it. */
  mark(id: string): void {
    const { march } = this;
    this.view.IsSelected.isOn =
      id !== '' &&
      (march?.objID === id || (march?.IsHiddenMember === true && march.teamMasterMarchID === id));
  }
}

/** Whether there is a way to lead one more march. */
export const canGetQueue = (): boolean => Global.addQueueData.type >= 0;

function askForQueue(): void {
  const { tipStr, jumpId } = Global.addQueueData;
  CommonTip.showTip({
    text: tipStr,
    type: TipType.TIP_TYPE_2,
    okName: LMgr.TN(LOOK),
    onOk: () => NewJumpData.jumpByID(jumpId),
  });
}
