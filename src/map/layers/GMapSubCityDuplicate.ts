// Marks the area of the city that is fought for.
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { Point } from '#engine/index';
import { ARMDef } from '#types/ARMDef';
import { mapFiles } from '../data/mapFiles';
import { footprintBox, isInDiamond } from '../view/footprint';

/** Tiles of an area. */
const AREA = 16;
/**
 * Pixels that the mark stands below the middle of the area.
 */
const MARK_DOWN = 50;

const scratch = new Point();

export class GMapSubCityDuplicate extends BaseSpriteLayer {
  static {
    register('GMapSubCityDuplicate', this);
  }

  /**
   * In the layer's own coordinates, and without extent until `show` hands it in again with the
   * real tile size. The centre getters, the mark and the touch test all rely on it, so `show`
   * comes first.
   */
  readonly rect = footprintBox(AREA, 0, 0);
  private mark: Armature | null = null;

  constructor() {
    super('duplicateObj');
    this.touchChildren = false;
    this.visible = false;
  }

  /** On an area's lowest tile. */
  show(x: number, y: number, isFought: boolean): void {
    footprintBox(AREA, mapFiles.getTileWidth(), mapFiles.getTileHeight(), this.rect);
    [this.x, this.y] = mapFiles.getMapCellPosXY(x, y);
    this.visible = true;
    if (!isFought) this.dropMark();
    const { DUPLICATEE_MOV: mark } = ARMDef;
    const { x: left, y: top, width, height } = this.rect;
    // A mark that plays already is kept, so showing the area again doesn't start its animation
    // over.
    if (isFought)
      this.mark ??= Armature.create(this, mark, mark, left + width / 2, top + height / 2 + MARK_DOWN, 0);
  }

  get centerX(): number {
    return this.x + this.rect.x + this.rect.width / 2;
  }

  get centerY(): number {
    return this.y + this.rect.y + this.rect.height / 2;
  }

  /**
   * The stage point is brought into the layer's coordinates, where `rect` lies. Hidden or
   * detached, the area takes no touch.
   */
  IsTouch(stageX: number, stageY: number): boolean {
    return (
      this.visible &&
      this.parent !== null &&
      isInDiamond(this.globalToLocal(stageX, stageY, scratch), this.rect)
    );
  }

  private dropMark(): void {
    this.mark?.destroy();
    // Without this, `??=` in `show` would keep the destroyed mark and create no new one.
    this.mark = null;
  }

  clear(): void {
    this.dropMark();
    this.visible = false;
    this.removeFromParent();
  }
}
