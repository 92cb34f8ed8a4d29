// The field as one sees it: the ground, soldiers with their shadows and flags, and what flies over them. The view glides
// over it, or follows the player's finger.
import { Arrow } from '#battle/show/Arrow';
import { Effects } from '#battle/show/Effect';
import { FrameSheets } from '#battle/show/frames';
import { App } from '#core/hub/App';
import { LoadAsync } from '#core/resources/LoadAsync';
import { Bitmap, Container, type DisplayObject, resources, stage, type Texture, Tween } from '#engine/index';
import { createView } from '#kit/index';
import { ArmType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { UI_ArmyFlag } from '#ui/bindings/FightNewRes';
import { GuideFightNewRoleAI as Role } from './GuideFightNewRoleAI';
import { GuideFightNewRoleObject, looksOf } from './GuideFightNewRoleObject';
import type { Place } from './GuideFightNewUtils';
import type { View } from './script';

/** Around what is seen at first. */
const GROUND = { x: -525, y: -700, width: 1800, height: 2700 };
const SHADOW = 'army_shadow_png';
const KINDS = [ArmType.Infantry, ArmType.Cavalry, ArmType.Long];
/** What a battle begins with. */
export const firstPictures = [
  SHADOW,
  ...KINDS.flatMap((type) => [true, false].map((isAttacker) => `${looksOf(type, isAttacker)}_stand_json`)),
];
const FEET = 20;
const ARROWS = { attacker: 'Effect_32098', defender: 'Effect_32099' };
/** ms */
const TICK = 30;
/** Ticks between looks at who hides whom. */
const SORT = 6;

/** Where the view goes so that only ground is seen, also on a tablet. */
const overGround = ({ x, y }: Place): Place => ({
  x: Math.min(-GROUND.x, Math.max(x, stage.stageWidth - GROUND.x - GROUND.width)),
  y: Math.min(-GROUND.y, Math.max(y, stage.stageHeight - GROUND.y - GROUND.height)),
});

const inDepth = (a: DisplayObject, b: DisplayObject): number => a.y - b.y;

export class Field extends Container {
  /** What skills show. */
  readonly sky = new Container();
  /** A field of its own, if there is one. */
  private readonly picture = resources.has(ConstUI.battleBgGuide) ? ConstUI.battleBgGuide : ConstUI.battleBg;
  private readonly ground = new Bitmap();
  private readonly shadows = new Container();
  private readonly soldiers = new Container();
  private readonly flags = new Container();
  private readonly sheets = new FrameSheets();
  private readonly arrows = new Effects();
  private ticks = 0;
  private finger: Place | null = null;

  constructor() {
    super();
    for (const layer of [this.ground, this.shadows, this.soldiers, this.sky, this.flags]) {
      this.addChild(layer);
      if (layer instanceof Container) layer.touchChildren = false;
    }
    for (const layer of [this, this.soldiers, this.sky, this.flags]) layer.isLayer = true;
    const { picture } = this;
    if (picture === ConstUI.battleBg) this.showGround(ConstUI.battleSmallBg);
    LoadAsync.it().load(picture, () => this.showGround(picture), this, true);
    for (const picture of firstPictures) this.sheets.hold(picture);
    this.ground.touchEnabled = true;
    this.ground.on('touchBegin', ({ stageX, stageY }) => this.touch(stageX, stageY), this);
    this.ground.on('touchMove', ({ stageX, stageY }) => this.drag(stageX, stageY), this);
  }

  private showGround(key: string): void {
    const texture = resources.get<Texture>(key);
    if (texture) Object.assign(this.ground, { texture, ...GROUND });
  }

  // ---- who is on it ------------------------------------------------------------------------------------------------

  makeRole(armyId: number, type: number, isAttacker: boolean, isLeader: boolean): Role {
    const soldier = new GuideFightNewRoleObject(type, isAttacker, isLeader, this.sheets, this.sky);
    const shadow = new Bitmap(resources.get<Texture>(SHADOW));
    shadow.anchorX = shadow.width / 2;
    shadow.anchorY = shadow.height / 2 - FEET;
    this.shadows.addChild(shadow);
    this.soldiers.addChild(soldier);
    const flag = isLeader ? createView(UI_ArmyFlag) : null;
    if (flag) this.flags.addChild(flag.displayObject);
    return new Role(armyId, App.U.getArmyBaseHp(armyId), soldier, shadow, flag);
  }

  shoot({ x, y, isAtkRole }: Role, to: Place, onLanded: () => void): void {
    const name = isAtkRole ? ARROWS.attacker : ARROWS.defender;
    this.arrows.add(Arrow.create(this.sky, name, this.sheets, { x, y }, to, onLanded));
  }

  /** Every 30 ms. */
  tick(): void {
    this.arrows.play(TICK);
    if (this.ticks++ % SORT === 0) this.soldiers.sortChildren(inDepth);
  }

  // ---- what is seen of it --------------------------------------------------------------------------------------------

  /** Whatever else was to happen to the view doesn't. */
  hold(): void {
    Tween.removeAll(this);
  }

  glide([x, y, ms]: View, done: () => void = () => {}): void {
    this.hold();
    Tween.get(this).to(overGround({ x, y }), ms).call(done);
  }

  wait(ms: number, done: () => void): void {
    this.hold();
    Tween.get(this).wait(ms).call(done);
  }

  lookAt({ x, y }: Place): void {
    this.hold();
    Object.assign(this, overGround({ x: stage.stageWidth / 2 - x, y: stage.stageHeight / 2 - y }));
  }

  private touch(x: number, y: number): void {
    this.finger = { x, y };
  }

  /** Not at all when an edge of the ground would show. */
  private drag(x: number, y: number): void {
    const { finger } = this;
    if (!finger) return;
    const place = { x: this.x + x - finger.x, y: this.y + y - finger.y };
    this.finger = { x, y };
    const seen = overGround(place);
    if (seen.x === place.x && seen.y === place.y) Object.assign(this, place);
  }

  onDestroy(): void {
    this.hold();
    this.arrows.clear();
    this.sheets.clear();
    LoadAsync.it().delResReference(this.picture);
    this.removeFromParent();
  }
}
