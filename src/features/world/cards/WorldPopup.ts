// A card beside an object of the world map: what it is, and what the player can do there.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { worldShareRequirtAc } from '#data/chat/sharePlace';
import type { Component, KitObject } from '#kit/index';
import { CMapManage } from '#map/CMapManage';
import { CMapData } from '#map/data/CMapData';
import { objectTables } from '#map/data/objectTables';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { worldObjects } from '#map/data/worldObjects';
import { e } from '#types/events';
import type { UI_ButtonSmall } from '#ui/bindings/CommonRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { liftFor, type Pointing, placeBeside, Side } from './placeBeside';

const REMEMBER = 23235;
const SHARE = 54819;

export interface Card extends Pointing {
  btnCollection: UI_ButtonSmall;
  btnShare: UI_ButtonSmall;
}

export interface PopupView extends Component {
  bgMask: KitObject;
  comInfo: Card;
}

export abstract class WorldPopup<V extends PopupView> extends UIWindow<V> {
  private at = { x: 0, y: 0 };
  /** That the object covers. */
  private tiles = 1;
  protected unitId = '';

  /** With the middle of the object on the stage, and its id. */
  override onInit(x: number, y: number, unitId: string): void {
    this.at = { x, y };
    this.unitId = unitId;
    this.prepare();
  }

  /** What never changes on the card. */
  protected prepare(): void {}

  protected abstract draw(unit: WorldMapUnitData): void;

  /** Null once it's gone: the card keeps what it says, and its buttons do nothing. */
  protected get unit(): WorldMapUnitData | null {
    return worldObjects.getWorldUnitByID(this.unitId);
  }

  protected override regEvent(): void {
    const { bgMask, comInfo } = this.view;
    bgMask.onClick(this.hiddenSelf, this);
    comInfo.btnCollection.title = LMgr.TN(REMEMBER);
    comInfo.btnShare.title = LMgr.TN(SHARE);
    comInfo.btnCollection.onClick(this.remember, this);
    comInfo.btnShare.onClick(this.share, this);
    this.listen(e.e20034, this.syncDisplay);
    this.listen(e.e20049, (x, y) => {
      const { unit } = this;
      if (!unit || (unit.xTile === x && unit.yTile === y)) this.syncDisplay();
    });
  }

  private remember(): void {
    const { unit } = this;
    if (unit && !CMapData.it().checkFavoritePos(unit.xTile, unit.yTile))
      CGame.ui.showPanel('WorldAddFavoritesPanel', unit.xTile, unit.yTile, unit);
  }

  private share(): void {
    const { unit } = this;
    if (unit) worldShareRequirtAc(unit, unit.xTile, unit.yTile);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncDisplay();
  }

  /** Whether the card goes with its object. */
  protected readonly goesWithObject: boolean = false;

  syncDisplay(): void {
    const { unit } = this;
    if (!unit) {
      if (this.goesWithObject) this.hiddenSelf();
      return;
    }
    this.draw(unit);
    this.tiles = objectTables.getResSize(unit.type, unit.cfgID);
    this.place();
  }

  protected place(): void {
    const { comInfo } = this.view;
    let side = placeBeside(comInfo, this.at, this.tiles);
    const lift = liftFor(comInfo, side, this.at.y);
    if (lift > 0) {
      CMapManage.it().moveView(lift);
      this.at.y -= lift;
      side = placeBeside(comInfo, this.at, this.tiles);
    }
    // They don't cover the object.
    const marks = [comInfo.btnCollection, comInfo.btnShare];
    for (const mark of marks) mark.y = side === Side.Below ? 0 : comInfo.height - mark.height;
  }
}
