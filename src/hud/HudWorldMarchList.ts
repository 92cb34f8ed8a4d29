// The player's marches at the side of the world: what each is doing, how long it takes, and ways to hurry or recall it.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMapData } from '#map/data/CMapData';
import { describeMarch } from '#map/data/describeMarch';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import { recallMarch } from '#map/messages/recallMarch';
import { MarchType } from '#protocol/index';
import { e } from '#types/events';
import type { UI_WorldTeamCell, UI_WorldTeamList } from '#ui/bindings/HudRes';
import { CommonTip } from '#ui/common/CommonTip';
import { UIComponent } from '#ui/framework/UIComponent';
import { isBuilt } from './built';

const TITLE = 20428;
const SPEED_UP = 'WorldAddSpeedItemPanel';
const IS_GONE = 20438;

/** Pages of a row's buttons. */
const enum Orders {
  Moving = 1,
  Standing = 2,
}

/** Where they stand, these are at work for a time; others stay until they're called. */
const WORK: readonly MarchType[] = [
  ...[MarchType.Collection, MarchType.Ruins, MarchType.GangIron, MarchType.GangBag],
  ...[MarchType.DarkFortress, MarchType.Treasure],
];

const marches = (): WorldMarchData[] => [...CMapData.it().getSelfMarchList().values()];

class HudWorldMarchCell extends UIComponent<UI_WorldTeamCell> {
  static {
    register('HudWorldMarchCell', this);
  }

  private march: WorldMarchData | null = null;

  protected override regEvent(): void {
    const { btnBg, btnAddSpeed, btnQuit } = this.view;
    btnBg.onClick(this.goThere, this);
    btnAddSpeed.onClick(this.hurry, this);
    btnQuit.onClick(() => this.march && recallMarch(this.march.objID), this);
    this.listen(e.e99999, this.updateTime);
  }

  setData(march: WorldMarchData | null): void {
    const { view } = this;
    this.march = march;
    if (!march) return;
    if (!march.isFullInfo) MapMgr.it().sendQueryMarchInfo(march.objID);
    const waits = march.IsMusterWait && march.type !== MarchType.Muster;
    view.BtnModel.selectedIndex = march.IsStopModel || waits ? Orders.Standing : Orders.Moving;
    view.btnAddSpeed.visible = isBuilt(SPEED_UP);
    view.iconStatue.MatchType.selectedIndex = march.getStatueIcon();
    view.txtInfo.text = view.txtInfoBig.text = describeMarch(march);
    this.updateTime();
  }

  private updateTime(): void {
    const { march, view } = this;
    if (!march) return;
    const stays = march.IsStopModel;
    view.ShowTimeBar.isOn = stays && !WORK.includes(march.type);
    const total = stays ? march.endTime - march.startTime : march.totalSec;
    const left = Math.max(0, stays ? CGame.time.getLastSec(march.endTime) : march.getLastSec());
    view.barTime.max = total;
    view.barTime.value = total - left;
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
    if (CMapData.it().getWorldMarchByID(this.march.objID))
      CGame.ui.showPanelByName(SPEED_UP, [0, this.march.objID]);
    else CommonTip.showLabelTip(LMgr.TN(IS_GONE));
  }

  /** The one that the map shows, or would show for it. */
  mark(id: string): void {
    const { march } = this;
    this.view.IsSelected.isOn =
      id !== '' &&
      (march?.objID === id || (march?.IsHiddenMember === true && march.teamMasterMarchID === id));
  }
}

export class HudWorldMarchList extends UIComponent<UI_WorldTeamList> {
  static {
    register('HudWorldMarchList', this);
  }

  private isOpen = true;
  private shown: readonly WorldMarchData[] = [];
  /** On the map. */
  private selected = '';

  override onInit(): void {
    this.list(this.view.lstTeam, HudWorldMarchCell, (cell, index) => {
      cell.setData(this.shown[index] ?? null);
      cell.mark(this.selected);
    });
    this.syncDisplay();
  }

  protected override regEvent(): void {
    this.view.btnTitle.onClick(this.changeVisible, this);
    for (const change of [e.e20037, e.e20087, e.e20040, e.e20022] as const)
      this.listen(change, () => this.syncDisplay());
    this.listen(e.e10021, this.select);
    this.listen(e.e10022, () => this.select(''));
  }

  private select(id: string): void {
    if (id === this.selected) return;
    this.selected = id;
    this.syncDisplay();
  }

  changeVisible(): void {
    this.isOpen = !this.isOpen;
    this.syncDisplay();
  }

  syncDisplay(): void {
    const { view } = this;
    this.shown = marches();
    view.IsOpen.isOn = this.isOpen;
    view.txtTitle.text = LMgr.Targs(TITLE, this.shown.length, CMapData.it().getSelfMaxMarchCount());
    view.lstTeam.itemCount = this.shown.length;
  }
}
