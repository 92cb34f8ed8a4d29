// One thing on the board of a city: its place, its picture, and the effects that play over it.
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { Point, type Rectangle, Tween } from '#engine/index';
import { BuildType } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { captures } from '../data/captures';
import { cityUnits } from '../data/cityUnits';
import { hospital } from '../data/hospital';
import type { MapUnitData } from '../data/MapUnitData';
import { MapViewCellData } from '../data/MapViewCellData';
import { mapFiles } from '../data/mapFiles';
import type { UnitView } from '../objects/UnitView';
import { isInDiamond } from '../view/footprint';
import { playGains, playLevelBadge } from './mergeTexts';

/** Animations over a unit, of which it shows one of each at a time. */
type Effect = 'state' | 'heal' | 'merge' | 'capture';

/** The merge animation by the tiles of the unit, and one more when it brought something besides. */
const MERGES: Readonly<Record<number, readonly [plain: string, withMore: string]>> = {
  1: ['1', '1_1'],
  9: ['3', '3'],
};
const MERGE_LARGE = ['2', '2_1'] as const;
const SMOKE: Readonly<Record<number, number>> = { 1: 0.5, 9: 1.5, 16: 2 };
const FADE_MS = 200;
const ENDLESS = 0;

const scratch = new Point();

export abstract class MapObjectCell<View extends UnitView> extends BaseSpriteLayer {
  readonly cellData = new MapViewCellData();
  protected shown: View | null = null;
  private readonly effects = new Map<Effect, Armature>();
  /** The tile of the unit that this one would merge with; both 0 for none. */
  visualTileX = 0;
  visualTileY = 0;

  constructor() {
    super('');
    this.touchChildren = false;
  }

  protected abstract makeView(): View;

  get unitView(): View | null {
    return this.shown;
  }

  protected ensureView(): View {
    if (!this.shown) {
      this.shown = this.makeView();
      this.addChildAt(this.shown, 0);
    }
    return this.shown;
  }

  /** Names of what it shows. */
  get pictures(): string[] {
    return this.shown?.pictures ?? [];
  }

  get IsInited(): boolean {
    return this.shown !== null;
  }

  // ---- place -----------------------------------------------------------------------------------------------------

  get xTile(): number {
    return this.cellData.xTile;
  }

  get yTile(): number {
    return this.cellData.yTile;
  }

  get rect(): Rectangle | null {
    return this.shown?.rectangle ?? null;
  }

  /** Tiles that it covers. */
  get viewSize(): number {
    const { tileDataID } = this.cellData;
    return (tileDataID > 0 && mapFiles.getCityMapTileInfo(tileDataID)?.size) || this.cellData.getSize();
  }

  /** The middle of its ground, by which units are drawn over each other. */
  get centerX(): number {
    const { rect } = this;
    return this.x + (rect ? rect.x + rect.width / 2 : 0);
  }

  get centerY(): number {
    const { rect } = this;
    return this.y + (rect ? rect.y + rect.height / 2 : 0);
  }

  /** The top of what is seen of it. */
  get ridge(): number {
    return this.y + (this.shown?.ridge ?? 0);
  }

  get posHeadX(): number {
    return this.x + mapFiles.getTileWidth() / 2;
  }

  get posHeadY(): number {
    return this.y + mapFiles.getTileHeight() / 2;
  }

  setCellIndex(x: number, y: number): void {
    this.cellData.xTile = x;
    this.cellData.yTile = y;
    this.rename();
  }

  /** The tutorial finds cells by their names. */
  protected rename(): void {
    this.name = `${this.cellData.tileDataID > 0 ? 'tile' : 'obj'}_${this.xTile}_${this.yTile}`;
  }

  movePos(dx: number, dy: number): void {
    this.x += dx;
    this.y += dy;
  }

  /** A touch on its ground, or on what the eye sees of it. */
  IsTouch(stageX: number, stageY: number): boolean {
    const { rect } = this;
    if (!this.parent || !rect || !this.visible) return false;
    const point = this.globalToLocal(stageX, stageY, scratch);
    return isInDiamond(point, rect) || (this.shown?.isSeenAt(point.x, point.y) ?? false);
  }

  // ---- motions ---------------------------------------------------------------------------------------------------

  startLoopMove(x: number, y: number): void {
    this.shown?.startLoopMove(x, y);
    this.shown?.setLightModel(true);
  }

  stopLoopMove(): void {
    this.shown?.stopLoopMove();
    this.shown?.setLightModel(false);
  }

  playJumpMovie(): void {
    this.shown?.playJumpMovie();
  }

  setLightModel(on: boolean): void {
    this.shown?.setLightModel(on);
  }

  /** Fades while it hovers over the unit that it would merge with. */
  playHiddenMovie(x: number, y: number): void {
    this.visualTileX = x;
    this.visualTileY = y;
    Tween.get(this).to({ alpha: 0 }, FADE_MS);
  }

  stopHiddenMovie(): void {
    this.visualTileX = this.visualTileY = 0;
    Tween.removeAll(this);
    this.alpha = 1;
  }

  // ---- effects ---------------------------------------------------------------------------------------------------

  private play(
    effect: Effect,
    file: string,
    action: string,
    across: number,
    down: number,
    times: number,
  ): void {
    this.stop(effect);
    const { x, y, width, height } = this.rect ?? { x: 0, y: 0, width: 0, height: 0 };
    const armature = Armature.create(this, file, action, x + width * across, y + height * down, times);
    this.effects.set(effect, armature);
    if (times !== ENDLESS) armature.setCompleteCallBack(() => this.stop(effect), this);
  }

  private stop(effect: Effect): void {
    this.effects.get(effect)?.destroy();
    this.effects.delete(effect);
  }

  /** Wounds, healing and captivity, as the model has them now. */
  playStatueMovie(): void {
    const unit = cityUnits.getCityUnitByID(this.cellData.unitID);
    if (!unit) return;
    const state = stateOf(unit);
    if (state) this.play('state', ARMDef.ARM_ZHUANTAI, state, 0.5, 0.5, ENDLESS);
    else this.stop('state');
    const { buildType } = unit;
    if (buildType === BuildType.Prison)
      this.showCapture('nuli', 'nuli', captures.getCaptureDataByID(unit.objId));
    if (buildType === BuildType.MainCity) this.showCapture('lunxian', '3', captures.selfCaptureMaster);
  }

  private showCapture(file: string, action: string, captive: object | null): void {
    if (!captive) this.stop('capture');
    else if (!this.effects.has('capture')) this.play('capture', file, action, 0.5, 1, ENDLESS);
  }

  syncArmyStatue(id: string): void {
    if (cityUnits.getCityUnitByID(id)?.IsArmyUnit) this.playStatueMovie();
  }

  /** Below 0 without the badge of the new level; 0 takes the unit's own. */
  playGroupEffect(level = 0, bringsMore = false): void {
    const { cellData, shown: view } = this;
    const size = this.viewSize || 1;
    const action = (MERGES[size] ?? MERGE_LARGE)[bringsMore ? 1 : 0];
    this.play('merge', ARMDef.HECHEN, action, 0.5, 0.5, 1);
    view?.playPop();
    const shown = level || cityUnits.getResLevel(cellData.resType, cellData.cfgID);
    if (level < 0 || shown <= 0 || !this.rect) return;
    playLevelBadge(this, shown, this.rect);
    playGains(this, this.getArmyUpgradeAttribs(), this.rect);
  }

  /** What troops have gained over the level below, as texts. */
  getArmyUpgradeAttribs(): string[] {
    const unit = cityUnits.getCityUnitByID(this.cellData.unitID);
    const row = unit?.IsArmyUnit ? csvMgr.getDataById('Arms', unit.cfgID) : null;
    const before = row && csvMgr.getDataBy('Arms', { Type: row.Type, Level: row.Level - 1 });
    const now = row && csvMgr.getDataById('ArmAttr', row.ArmAttrId);
    const old = before && csvMgr.getDataById('ArmAttr', before.ArmAttrId);
    if (!now || !old) return [];
    return GAINS.flatMap(([key, text]) => {
      const more = now[key] - old[key];
      return more > 0 ? [LMgr.Targs(text, `+${more}`)] : [];
    });
  }

  playSelectedEffect(): void {
    const { rect } = this;
    if (!rect) return;
    const [x, y] = [rect.x + rect.width / 2, rect.y + rect.height / 2];
    const smoke = Armature.create(this, ARMDef.YANWU, ARMDef.YANWU, x, y, 1, 1, true);
    smoke.setScale(SMOKE[this.viewSize] ?? 1);
    smoke.setCompleteCallBack(() => smoke.destroy(), this);
  }

  /** Healed; one that plays already plays on. */
  playSafeMovie(): void {
    if (!this.effects.has('heal')) this.play('heal', ARMDef.ZHILIAO, ARMDef.ZHILIAO, 0.5, 0.5, 1);
  }

  clearAllMovie(): void {
    for (const effect of this.effects.keys()) this.stop(effect);
    this.shown?.stopPop();
  }

  // ---- the end ---------------------------------------------------------------------------------------------------

  clearView(): void {
    this.visible = false;
    this.clearAllMovie();
    this.shown?.clean();
  }

  /** Ready for another life, with its view. */
  onDestroy(): void {
    this.stopHiddenMovie();
    this.clearView();
    this.cellData.copy(null);
    this.data = null;
    this.x = this.y = 0;
    this.removeFromParent();
  }
}

const GAINS = [
  ['Hp', 20118],
  ['Att', 20119],
  ['Def', 20120],
  ['Speed', 20121],
] as const;

/** The animation of troops that are laid up. */
function stateOf(unit: MapUnitData): string {
  if (unit.IsInHospital) return hospital.checkIsInHospital(unit.objId) ? ARMDef.ZHILIAO : ARMDef.SHIWANG;
  return unit.IsHurt ? ARMDef.SHIWANG : '';
}
