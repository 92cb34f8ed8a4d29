// Stands over the city that the player has chosen for a scroll that holds cities in their place.
import { LMgr } from '#core/language/LMgr';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { getTotalAmount } from '#data/items/amounts';
import { itemsOfType } from '#data/items/itemInfo';
import { createView } from '#kit/index';
import { Item_Type, MapObjType } from '#protocol/index';
import { UI_SceneWorldExtendMenu } from '#ui/bindings/SceneRes';
import { mapFiles } from '../data/mapFiles';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldObjects } from '../data/worldObjects';
import { CSMapMgr } from '../messages/CSMapMgr';

const USE_HERE = 21848;
/** Page of the layout. */
const CITY = 2;

/** The first that the player has; 0 for none. */
const ownedScroll = (): number =>
  itemsOfType(Item_Type.FixedReel).find(({ id }) => getTotalAmount(id) > 0)?.id ?? 0;

export class CityTarget extends BaseSpriteLayer {
  private readonly sign = createView(UI_SceneWorldExtendMenu);
  private city: WorldMapUnitData | null = null;

  constructor() {
    super('cityTarget');
    this.visible = false;
    if (!this.sign) return;
    this.sign.Model.selectedIndex = CITY;
    this.sign.btnOK.title = LMgr.TN(USE_HERE);
    this.sign.btnOK.onClick(this.use, this);
    this.addChild(this.sign.displayObject);
  }

  /** None: it goes. */
  choose(city: WorldMapUnitData | null): void {
    this.city = city;
    this.visible = city !== null;
    if (!city) return;
    const [left, top] = mapFiles.getMapCellPosXY(city.xTile, city.yTile);
    this.x = left + mapFiles.land.tileWidth / 2;
    this.y = top;
  }

  /** The city may have moved or fallen since. */
  check(): void {
    const { city } = this;
    if (city && worldObjects.getWorldUnitByPos(city.xTile, city.yTile)?.type !== MapObjType.Player)
      this.choose(null);
  }

  private use(): void {
    const scroll = ownedScroll();
    const unit = this.city && worldObjects.getWorldUnitByPos(this.city.xTile, this.city.yTile);
    if (unit?.type === MapObjType.Player && scroll > 0)
      CSMapMgr.it().sendUsePlayerFixReel(unit.objId, scroll);
    // A second tap would cost another scroll.
    this.choose(null);
  }

  onDestroy(): void {
    this.sign?.dispose();
    this.removeFromParent();
  }
}
