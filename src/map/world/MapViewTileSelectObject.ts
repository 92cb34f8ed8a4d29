// What can be done on a free tile of the world: the city moves there, troops camp, the alliance builds or is called.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { EmperorData } from '#data/emperor/EmperorData';
import { tell } from '#data/tell';
import { MarchType } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { MemberListFor } from '#types/cdef/social';
import { WPlaceType } from '#types/cdef/world';
import { e } from '#types/events';
import type { WPlaceData } from '#types/records';
import { UI_SceneTileSelectObj } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIPanel } from '#ui/framework/UIPanel';
import { CMapData } from '../data/CMapData';

/**
 * Id of a text that takes the two coordinates of the tile.
 */
const PLACE = 54171;

const STAYS = 21869;
const ARMIES_ARE_OUT = 54247;
const CAMPS_ALREADY = 20647;
const ALL_OUT = 20418;

export class MapViewTileSelectObject extends UIPanel<UI_SceneTileSelectObj> {
  static {
    register('MapViewTileSelectObject', this);
  }

  private x = 0;
  private y = 0;
  /**
   * Does nothing until `onInit` brings the real one.
   */
  private startMoving: (record: WPlaceData) => void = () => undefined;

  constructor() {
    super(UI_SceneTileSelectObj);
  }

  override onInit(startMoving: (record: WPlaceData) => void): void {
    this.startMoving = startMoving;
  }

  protected override regEvent(): void {
    const { btnMoveCity, btnBattleDef, btnPlace, btnYaoQing, clickPosCell } = this.view;
    btnMoveCity.onClick(this.moveCity, this);
    btnBattleDef.onClick(this.camp, this);
    btnPlace.onClick(this.build, this);
    btnYaoQing.onClick(this.invite, this);
    // Reads the tile when clicked, not when the handler is set. Unlike the other buttons it
    // doesn't call `done`.
    clickPosCell.onClick(() => CGame.ui.showPanel('WorldAddFavoritesPanel', this.x, this.y, null), this);
  }

  set menuType(page: number) {
    this.view.MenuType.selectedIndex = page;
  }

  /**
   * Has to come before a button is used: all of them act on the tile kept here, which is 0, 0
   * until then.
   */
  setClickWorldPos(x: number, y: number): void {
    this.x = x;
    this.y = y;
    this.view.clickPosCell.posStr.text = LMgr.Targs(PLACE, x, y);
  }

  private done(): void {
    CGame.dispatchEvent(e.e20042);
  }

  // ---- buttons ---------------------------------------------------------------------------------------------------

  private moveCity(): void {
    const { selfInfo, getSelfMarchList } = CMapData.it();
    // Between servers the city can't move while `fixedTime` is still ahead. The refusal returns
    // before `done`, so the event isn't sent.
    if (App.CS?.InCSMap && CGame.time.getLastSec(selfInfo.fixedTime) > 0) {
      tell(STAYS);
      return;
    }
    // Runs at once, or later when the player agrees in the tip. The tile is read only then, so a
    // tile set in the meantime would be the target.
    const start = (): void => {
      // Copied before `done`, whose listeners might set another tile.
      const { x: xTile, y: yTile } = this;
      this.done();
      this.startMoving({ xTile, yTile, type: WPlaceType.MoveCity, cfgId: 0, unitId: selfInfo.objId });
    };
    // With marches under way the player is asked first; unless he agrees, neither the event nor
    // the move happens.
    if (getSelfMarchList().size === 0) start();
    else
      CommonTip.showTip({
        text: LMgr.TN(ARMIES_ARE_OUT),
        title: LMgr.TN(NOTICE),
        type: TipType.TIP_TYPE_2,
        onOk: start,
      });
  }

  /**
   * Goes from the narrowest reason to the widest: a camp of his own on this tile, then no army
   * free, then no battle possible. The first two return without `done`.
   */
  private camp(): void {
    const { x, y } = this;
    const model = CMapData.it();
    if (model.getSelfMarchByPos(x, y, MarchType.Camp)) {
      CommonTip.showTip({ text: LMgr.TN(CAMPS_ALREADY) });
      return;
    }
    if (model.checkArmyFree()) return;
    // The notice and the panel exclude each other. When `isFightState` says no, neither appears
    // here, yet `done` still follows.
    if (!model.IsCanBattle()) tell(ALL_OUT);
    else if (EmperorData.it().isFightState(true))
      CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.TYPE_14_WorldCamp, { x, y });
    this.done();
  }

  private build(): void {
    const { x, y } = this;
    // Sent even where no panel opens, as for a member of a system family.
    this.done();
    if (!App.P.getIsSystemFamily()) CGame.ui.showPanel('UnionBuildWnd', 0, x, y);
  }

  private invite(): void {
    const alliance = App.P.getGangId();
    const clickChangePoint = { x: this.x, y: this.y };
    // Without an alliance the id isn't above 0: no list opens, but the event is still sent.
    if (alliance > 0)
      CGame.ui.showPanel('UnionMemberListWnd', MemberListFor.Inviting, alliance, { clickChangePoint });
    this.done();
  }
}
