// An army on the world map: what it consists of, and what it gathers. Of a rally, all its armies.
import { CGame } from '#core/hub/CGame';
import { LV_SHORT, PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapObjType, type MarchCollect } from '#protocol/index';
import { e } from '#types/events';
import { UI_WorldMarchInfoPanel } from '#ui/bindings/SceneRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { MarchArmyInfoCell } from './MarchArmyInfoCell';
import { MarchPlayerCell } from './MarchPlayerCell';

const LOADED = 23210;
const LEFT = 23211;
const USED = 'world.march.gathered';
const COMES_HOME = 20426;

/** `MarchCollect.Type`. */
const enum Source {
  Treasure = 1,
  Alliance = 2,
}

export class WorldMarchInfoPanel extends UIWindow<UI_WorldMarchInfoPanel> {
  static {
    this.register(UI_WorldMarchInfoPanel, { title: 20652, closedBy: ['bgMask'] });
  }

  private marchId = '';
  private army!: MarchArmyInfoCell;
  private showRally!: ShowRows<string>;

  override onInit(march: string): void {
    this.marchId = march;
    const { armyInfo, lstMarch } = this.view;
    this.army = this.own(MarchArmyInfoCell.on(armyInfo));
    this.showRally = this.rowsOf(lstMarch, MarchPlayerCell, (cell, march) => cell.setMarchID(march));
    this.captions({ txtInfo_1: LOADED, txtInfo_2: USED, txtInfo_3: LEFT });
    this.syncDisplay();
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.count);
    this.listen(e.e20037, this.syncDisplay);
  }

  /** Null once it's home: the last that was known of it stays. */
  private get march(): WorldMarchData | null {
    return CMapData.it().getWorldMarchByID(this.marchId);
  }

  private syncDisplay(): void {
    const { march, view } = this;
    if (!march) return;
    const leader = march.teamMasterMarchID;
    view.PlayerModel.isOn = leader !== '';
    if (leader) {
      this.showRally(
        CMapData.it()
          .getTeamMarchList(leader)
          .map(({ objID }) => objID),
      );
      return;
    }
    this.army.setMarchID(this.marchId);
    const { collectInfo } = march;
    view.PanelType.isOn = collectInfo !== null && collectInfo.Type !== Source.Treasure;
    if (collectInfo) this.showSource(march, collectInfo);
  }

  private showSource(march: WorldMarchData, { Type, CId, Items }: MarchCollect): void {
    const { items, IsReturn, IsStopModel } = march;
    const { txtPos, txtLev, imgLoader, txtAmount, txtInfo_2, txtUseTime, txtLastTime } = this.view;
    const isAlliance = Type === Source.Alliance;
    txtPos.text = IsReturn
      ? LMgr.Targs(PLACE, march.xStart, march.yStart)
      : LMgr.Targs(PLACE, march.xEnd, march.yEnd);
    const field = isAlliance ? null : csvMgr.getDataById('WorldMapResource', CId);
    txtLev.text = field ? LMgr.Targs(LV_SHORT, field.Level) : '';
    const kind = isAlliance ? MapObjType.GangIron : MapObjType.Resource;
    imgLoader.url = CMapData.it().getResURL(kind, CId);
    txtInfo_2.visible = txtUseTime.visible = IsStopModel;
    if (IsStopModel) {
      this.count();
      return;
    }
    const [, amount = 0] = Items?.[0] ?? items[0] ?? [];
    txtAmount.text = amount > 0 ? CMath.numToString(amount) : '';
    txtLastTime.text = LMgr.TN(COMES_HOME);
  }

  /** While the player's own army gathers. */
  private count(): void {
    const march = CMapData.it().getSelfMarchByID(this.marchId);
    if (!march?.IsStopModel) return;
    const { time } = CGame;
    const now = time.serverTime;
    const { Num = 0, Time = march.startTime, Speed = 0 } = march.collectInfo ?? {};
    const { txtAmount, txtUseTime, txtLastTime } = this.view;
    txtAmount.text = CMath.numToString(Math.floor((now - Time) * Speed + Num));
    txtUseTime.text = time.formatSec(Math.max(0, now - march.startTime));
    txtLastTime.text = time.formatSec(Math.max(0, march.endTime - now));
  }
}
