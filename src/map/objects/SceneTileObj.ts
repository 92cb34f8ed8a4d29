// The unit that the player handles, and the ghost of a building that he places: with the ground that it would cover.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { BuildType, MapObjType } from '#protocol/index';
import { cityUnits } from '../data/cityUnits';
import type { MapUnitData } from '../data/MapUnitData';
import { Caption } from '../view/Caption';
import { GroundMark } from '../view/GroundMark';
import { buildingLevel } from './buildingLook';
import { UnitView } from './UnitView';

/** Pixels. */
const NAME = { size: 24, room: 240 } as const;

export class SceneTileObj extends UnitView {
  static {
    register('SceneTileObj', this);
  }

  private readonly ground = new GroundMark();
  private readonly nameplate = new BaseSpriteLayer('nameplate');
  private readonly caption = new Caption(NAME.size, 0);
  /** The player holds it: troops move, buildings wear their level. */
  isSelectModel = false;

  constructor() {
    super();
    this.nudgeMs = 500;
    this.addChildAt(this.ground, 0);
    this.nameplate.addChild(this.caption);
    this.addChild(this.nameplate);
  }

  override syncDisplay(): void {
    super.syncDisplay();
    this.nameTroops(this.cfgID);
  }

  override setVisualData(cfgId: number): void {
    super.setVisualData(cfgId);
    this.nameTroops(cfgId);
  }

  /** Below them; buildings have signs. */
  private nameTroops(cfgId: number): void {
    const row = this.resType === MapObjType.Arm ? csvMgr.getDataById('Arms', cfgId) : undefined;
    const { x, y, width, height } = this.rectangle;
    this.nameplate.visible = row !== undefined;
    this.nameplate.x = x + width / 2;
    this.nameplate.y = y + height;
    this.caption.write(row ? LMgr.TC(row.Name) : '', NAME.room);
  }

  set visualViewModel(ghost: boolean) {
    this.isGhost = ghost;
  }

  /** Colours the ground under it, or clears it. */
  setDragStatue(isBlocked: boolean, shows: boolean): void {
    if (shows) this.ground.show(this.rectangle, !isBlocked);
    else this.ground.hide();
  }

  override clean(): void {
    super.clean();
    this.nameplate.visible = false;
    this.setDragStatue(false, false);
  }

  /** Whatever he has chosen for the others. */
  protected override isNamed(): boolean {
    return true;
  }

  protected findUnit(id: string): MapUnitData | null {
    return cityUnits.getCityUnitByID(id);
  }

  protected playsMovie(): boolean {
    return (this.isSelectModel || CGame.IsShowMapUnitMovie) && CGame.IsOpenFullEffect;
  }

  protected badgeOf(row: Row<'Build'>): number {
    const shows = this.isSelectModel || CGame.IsShowMapLevel;
    return shows && row.Type !== BuildType.BeastAltar ? buildingLevel(row) : 0;
  }
}
