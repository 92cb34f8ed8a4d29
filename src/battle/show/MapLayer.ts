// The battle as one sees it: the field, both armies on it, and what flies between them.

import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { LoadAsync } from '#core/resources/LoadAsync';
import {
  Bitmap,
  Container,
  type DisplayObject,
  resources,
  stage,
  type Texture,
  type TouchEvent,
} from '#engine/index';
import { ArmType, type BattleInfoEx } from '#protocol/records/battle';
import { ConstUI } from '#types/ConstUI';
import { BattleEvent } from '#types/events';
import { Battlefield } from '../field/Battlefield';
import type { BattleScene, SkillEffect } from '../field/BattleScene';
import { Consts, Strike } from '../field/Consts';
import { getIdx, isMelee, Side } from '../field/FormationDefine';
import type { FormationView } from '../field/FormationView';
import type { View } from '../field/View';
import { Arrow } from './Arrow';
import { Blessing } from './Blessing';
import { Blood } from './Blood';
import { Camera } from './Camera';
import { anythingBut, DialogContainer } from './DialogContainer';
import { Effects } from './Effect';
import { FEAR, FearMark } from './FearMark';
import { Figure } from './Figure';
import { FrameSheets } from './frames';
import { HitEffect } from './HitEffect';
import { RING, SquadChoice } from './SquadChoice';
import { standApart } from './standApart';
import { ViewBar } from './ViewBar';

/** ms of battle time */
const FIRST_LOOK = 1000;
const MOVE_TIME = 800;
const TALK_TIME = 1600;
const SORT_TIME = 200;
const HIT_TIME = 600;
/**
 * Each soldier has a chance of one in this many at each turn of flash(), and the turns come this
 * many times in HIT_TIME, at least 75 ms apart. So a fighting soldier flashes about once in 600
 * ms.
 */
const HIT_ODDS = 8;
/** From a soldier's place to his feet. */
const FEET = 14;

const BLESSED = 3;

/**
 * The scale of the opening, while the camera visits the leaders; begin() starts the zoom away from
 * it.
 */
const NEAR = 1.5;
const MAP_HEIGHT = 1334;
/** From a leader's place to above his squad's flag. */
const HEAD = 128;
/** The slowest frame that the battle keeps up with, ms. */
const LONGEST_FRAME = 100;

const FONTS = {
  [Strike.Normal]: 'normalFont_fnt',
  [Strike.Charge]: 'critFont_fnt',
  [Strike.Skill]: 'skillFont_fnt',
};
/** The common blows of many squads leave room for the great ones. */
const SIZES = { [Strike.Normal]: 0.52, [Strike.Charge]: 0.75, [Strike.Skill]: 1 };
/** Pixels from an enemy leader to what he loses, which rises and leaves his number in sight. */
const ABOVE_FLAG = 145;
/** The common soldiers of both sides, by kind of troops, and their missiles. */
const SOLDIERS: Readonly<Record<Side, readonly string[]>> = {
  [Side.Up]: ['Army_30099', 'Army_31099', 'Army_32099'],
  [Side.Down]: ['Army_30098', 'Army_31098', 'Army_32098'],
};
const BUBBLE = ['dialogBox_png', 'dialogBox_head_png'];
/** What a battle begins with. */
export const firstPictures = [
  ...Object.values(SOLDIERS).flatMap((kinds) => kinds.map((looks) => `${looks}_stand_json`)),
  ...BUBBLE,
];
const ARROWS = { [Side.Up]: 'Effect_32099', [Side.Down]: 'Effect_32098' };
const HITS = { [Side.Up]: 'Effect_hit_099', [Side.Down]: 'Effect_hit_098' };

export interface Watched {
  attacker: BattleInfoEx;
  defender: BattleInfoEx;
  isHeroUnlock: boolean;
  /** The battle is decided. */
  onEnd: (isWon: boolean) => void;
}

/**
 * The cast holds because joined() puts nothing but figures into the entities. It compares the
 * soldiers' places, not the figures', so a man thrown into the air keeps his depth.
 */
const inDepth = (a: DisplayObject, b: DisplayObject): number =>
  (a as Figure).soldier.y < (b as Figure).soldier.y ? -1 : 1;

/**
 * The field reckons the battle in fixed steps and reports through the methods of BattleScene;
 * update() then moves the pictures to where the field has put everyone. All children live in map
 * coordinates, and look() alone turns these into a place on the screen.
 */
export class MapLayer extends Container implements BattleScene {
  readonly camera = new Camera(stage);
  readonly field: Battlefield;
  /** Battle time for each ms: 1, 2, or 10 to skip. */
  speed = 1;
  private readonly sheets = new FrameSheets();
  private readonly ground = new Bitmap();
  private readonly shadows = new Container();
  private readonly entities = new Container();
  private readonly sky = new Container();
  private readonly flags = new Container();
  /** What is said, and numbers: nothing flies over them. */
  private readonly words = new Container();
  private readonly effects = new Effects();
  /**
   * Soldiers still in the battle. left() moves a figure from here to `fallen`, where it only fades
   * and no longer follows its soldier.
   */
  private readonly figures = new Map<View, Figure>();
  private readonly fallen: Figure[] = [];
  private readonly bars = new Map<FormationView, ViewBar>();
  /** The same, the lowest first. */
  private readonly hanging: ViewBar[] = [];
  /**
   * Flags of beaten squads while they fade. They are no longer in `bars`, so later blows don't
   * reach them.
   */
  private readonly leavingBars: ViewBar[] = [];
  private readonly charges = new Map<FormationView, Armature>();
  readonly choice: SquadChoice;
  private lastWords = '';
  private scale = NEAR;
  /**
   * Null when no zoom is under way; the scale then stays as it is.
   */
  private scaleTo: { from: number; elapsed: number } | null = null;
  /** Battle time that no step has used yet. */
  private spare = 0;
  private sinceSort = 0;
  private sinceHit = 0;
  /**
   * Where the touch began on the stage, and where the camera was at that moment. Each drag is
   * measured from this start, so rounding doesn't add up from move to move.
   */
  private finger: { x: number; y: number; mapX: number; mapY: number } | null = null;
  /** The opening is over: the player may look around. */
  isOpen = false;

  constructor(private readonly watched: Watched) {
    super();
    // The order is that of drawing: the ground lies lowest, the words on top. The containers keep
    // touches from their children, so that a finger on a soldier or a flag is still meant for the
    // ground.
    for (const layer of [this.ground, this.shadows, this.entities, this.sky, this.flags, this.words]) {
      this.addChild(layer);
      if (layer instanceof Container) layer.touchChildren = false;
    }
    this.ground.touchEnabled = true;
    // Hundreds of soldiers needn't be drawn up anew for each arrow that flies over them.
    for (const layer of [this, this.entities, this.sky, this.flags, this.words]) layer.isLayer = true;
    this.loadGround();
    for (const part of [...BUBBLE, FEAR, RING, ...Object.values(FONTS)]) this.sheets.hold(part);
    const { attacker, defender, isHeroUnlock } = watched;
    // The field gets this layer as its scene, so whatever it reports finds the sheets, maps and
    // containers above already made. The choice needs the field and therefore comes after it.
    this.field = new Battlefield(attacker, defender, { scene: this, isHeroUnlock });
    this.choice = new SquadChoice(this.field, this.shadows);
    for (const side of [this.field.attacker, this.field.defender])
      for (const squad of side.squads.values()) this.raiseFlag(squad);
    this.ground.on('touchBegin', this.onTouch, this);
    this.ground.on('touchMove', this.onDrag, this);
    this.look();
    this.open();
  }

  private loadGround(): void {
    // Runs both when a picture has loaded and when the layer is added, whichever comes later.
    // Without a parent it does nothing, so a picture that arrives after clearUp() is ignored.
    const show = (key: string): void => {
      const texture = resources.get<Texture>(key);
      if (!texture || !this.parent) return;
      this.ground.texture = texture;
      this.ground.width = Consts.MAP_W;
      this.ground.height = Consts.MAP_H;
    };
    // From the second battle on the large picture is there already.
    const showBest = (): void => [ConstUI.battleSmallBg, ConstUI.battleBg].forEach(show);
    this.on('added', showBest, this);
    // This reference is not among those held by the sheets; clearUp() gives it back by itself.
    LoadAsync.it().load(ConstUI.battleBg, () => show(ConstUI.battleBg), this, true);
  }

  // ---- the opening ---------------------------------------------------------------------------------------------------

  /** The camera visits both leaders, who have their say; then the armies charge. */
  private open(): void {
    const { field } = this;
    // Each visit takes 800 ms of travel and 1600 ms of talk, so the armies charge after about 1000
    // + 2 * 2400 = 5800 ms of battle time.
    field.after(FIRST_LOOK, () => this.visit(Side.Up, () => this.visit(Side.Down, () => this.begin())));
  }

  private visit(side: Side, next: () => void): void {
    const leader = this.field.formation(side).squads.get(0)?.hero;
    if (!leader) return;
    this.camera.moveTo(leader, MOVE_TIME, () => {
      leader.say();
      this.field.after(TALK_TIME, next);
    });
  }

  private begin(): void {
    // Zoom and camera start together and both take MOVE_TIME, so they arrive together. The armies
    // don't wait for them: the charge below is ordered at once.
    this.scaleTo = { from: this.scale, elapsed: 0 };
    this.camera.moveTo({ x: Consts.MAP_W / 2, y: Consts.MAP_H / 2 }, MOVE_TIME, () => {
      this.isOpen = true;
      CGame.dispatchEvent(BattleEvent.MAP_BATTLE);
    });
    this.field.charge();
  }

  /** Help has come: the camera turns to it. */
  welcome(squad: FormationView): void {
    this.raiseFlag(squad);
    const { x, y } = squad.hero;
    // Only half way, so that the fight stays in sight: from x 400 towards a leader at 600 the
    // camera goes to 500.
    this.camera.moveTo({ x: (this.camera.x + x) / 2, y: (this.camera.y + y) / 2 }, MOVE_TIME / 2);
  }

  // ---- every frame ---------------------------------------------------------------------------------------------------

  update(elapsed: number): void {
    // The frame is cut to 100 ms before the speed counts: 250 ms at speed 2 give 200 ms of battle
    // time, not 500. After a long halt the battle thus doesn't leap ahead.
    const ms = Math.min(elapsed, LONGEST_FRAME) * this.speed;
    this.spare += ms;
    // What is less than a step stays in `spare` for the next frame. If a step were 40 ms, 100 ms
    // would give two steps and leave 20.
    for (; this.spare >= Consts.STEP; this.spare -= Consts.STEP) this.field.step();
    this.camera.update(ms);
    this.zoom(ms);
    // After the camera and the zoom, as it uses the results of both.
    this.look();
    for (const figure of this.figures.values()) figure.show(ms);
    this.fade(ms);
    this.followLeaders(ms);
    this.choice.follow();
    for (const [squad, charge] of this.charges) {
      charge.x = squad.hero.x;
      charge.y = squad.hero.y;
    }
    this.flash(ms);
    this.effects.play(ms);
    this.sort(ms);
  }

  private followLeaders(ms: number): void {
    // Three passes, since flags are moved apart by comparing them: all must have their places of
    // this frame before standApart() runs, and hang() then uses the lift.
    for (const bar of this.hanging) bar.follow();
    standApart(this.hanging, ms);
    for (const bar of this.hanging) bar.hang();
  }

  private zoom(ms: number): void {
    const { scaleTo } = this;
    if (!scaleTo) return;
    scaleTo.elapsed = Math.min(MOVE_TIME, scaleTo.elapsed + ms);
    // The least scale at which the map covers the stage, but never below 1: a stage 1600 high
    // needs about 1.2. It is reckoned anew in each frame of the zoom, so a change of the stage's
    // size meanwhile is heeded.
    const whole = Math.max(1, stage.stageHeight / MAP_HEIGHT, stage.stageWidth / Consts.MAP_W);
    // Half way from 1.5 to 1, after 400 ms, the scale is 1.25. The time is capped above, so it
    // doesn't overshoot.
    this.scale = scaleTo.from + ((whole - scaleTo.from) * scaleTo.elapsed) / MOVE_TIME;
    if (scaleTo.elapsed >= MOVE_TIME) this.scaleTo = null;
  }

  private look(): void {
    const { camera, field } = this;
    camera.setPos(camera.x, camera.y, this.scale);
    field.focus.x = camera.x;
    field.focus.y = camera.y;
    // The camera's point becomes the anchor and is laid on the middle of the stage, so the map
    // also scales about that point.
    this.anchorX = camera.x;
    this.anchorY = camera.y;
    this.x = stage.stageWidth / 2;
    this.y = stage.stageHeight / 2;
    this.scaleX = this.scaleY = this.scale;
  }

  /** Who stands nearer to us hides whoever stands behind him. */
  private sort(ms: number): void {
    // Sorting hundreds of figures in every frame would be costly. The price is that someone may
    // stand in the wrong order for a moment.
    this.sinceSort += ms;
    if (this.sinceSort < SORT_TIME) return;
    this.sinceSort = 0;
    this.entities.sortChildren(inDepth);
  }

  private fade(ms: number): void {
    // Backwards, because splice() moves up all that come after the one removed.
    for (let i = this.fallen.length - 1; i >= 0; i--) {
      const figure = this.fallen[i]!;
      if (figure.fade(ms)) continue;
      figure.removeFromParent();
      this.fallen.splice(i, 1);
    }
    for (let i = this.leavingBars.length - 1; i >= 0; i--) {
      const bar = this.leavingBars[i]!;
      if (bar.fade(ms)) continue;
      bar.clearUp();
      this.leavingBars.splice(i, 1);
    }
  }

  /** Here and there blades flash, and running feet raise dust. */
  private flash(ms: number): void {
    this.sinceHit += ms;
    if (this.sinceHit < HIT_TIME / HIT_ODDS) return;
    this.sinceHit = 0;
    for (const soldier of this.figures.keys()) {
      // The figures still include soldiers who are dying, and these neither run nor strike.
      if (Math.random() > 1 / HIT_ODDS || !soldier.isAlive) continue;
      if (soldier.action === 'run')
        this.puff('Effect_dust', this.shadows, soldier.x, soldier.y + FEET, false);
      else if (soldier.action === 'attack' && soldier.target && isMelee(soldier.kind))
        this.hit(soldier.side, soldier.target);
    }
  }

  private hit(by: Side, target: View): void {
    this.puff(HITS[by], this.sky, target.x, target.y - 14, by === Side.Up);
  }

  private puff(name: string, parent: Container, x: number, y: number, isMirrored: boolean): void {
    // While the sheet is on its way there are no frames and this flash is dropped, but get() has
    // asked for the sheet, so later ones will be seen.
    const frames = this.sheets.get(name, 1);
    if (frames.length > 0) this.effects.add(HitEffect.create(parent, frames, x, y, isMirrored));
  }

  // ---- the player's finger -------------------------------------------------------------------------------------------

  private onTouch(touch: TouchEvent): void {
    CGame.dispatchEvent(BattleEvent.CHAT_FOCUS_OUT);
    // From the stage to the map, where the leaders have their places. Squads can be chosen even
    // during the opening; only the camera is not yet the player's.
    const { x, y } = this.globalToLocal(touch.stageX, touch.stageY);
    this.choice.touch(x, y);
    if (!this.isOpen) return;
    // Otherwise a move under way, such as that of welcome(), would pull against the finger.
    this.camera.stop();
    this.finger = { x: touch.stageX, y: touch.stageY, mapX: this.camera.x, mapY: this.camera.y };
  }

  private onDrag(touch: TouchEvent): void {
    const { finger } = this;
    if (!finger || !this.isOpen) return;
    // Divided by the scale, the map keeps up with the finger: 60 pixels to the right at scale 1.5
    // move the camera 40 to the left.
    this.camera.setPos(
      finger.mapX + (finger.x - touch.stageX) / this.scale,
      finger.mapY + (finger.y - touch.stageY) / this.scale,
      this.scale,
    );
  }

  // ---- what the battle tells -----------------------------------------------------------------------------------------

  joined(soldier: View): void {
    const looks = SOLDIERS[soldier.side][soldier.kind] ?? '';
    const figure = new Figure(soldier, looks, this.sheets, Math.random());
    this.figures.set(soldier, figure);
    this.entities.addChild(figure);
  }

  left(soldier: View): void {
    const figure = this.figures.get(soldier);
    // The figure stays a child of the entities, so it is still sorted among the living until
    // fade() removes it.
    this.figures.delete(soldier);
    if (figure) this.fallen.push(figure);
  }

  fled(soldier: View): void {
    this.effects.add(FearMark.create(this.sky, soldier));
  }

  private raiseFlag(squad: FormationView): void {
    const bar = new ViewBar(squad);
    // Without a view the squad has no flag at all, so whoever looks into `bars` must reckon with
    // finding nothing.
    if (!bar.view) return;
    this.bars.set(squad, bar);
    this.hanging.push(bar);
    this.flags.addChild(bar.view.displayObject);
  }

  hurt(squad: FormationView): void {
    this.bars.get(squad)?.show();
    CGame.dispatchEvent(BattleEvent.UPDATE_HP, squad.side);
  }

  /**
   * The flag leaves both `bars` and `hanging`, which must hold the same ones, and fades from then
   * on. A squad beaten by ArmType.Long gets two bursts, by another kind one, and with -1 none.
   */
  beaten(squad: FormationView, by: ArmType | -1, x: number, y: number): void {
    const bar = this.bars.get(squad);
    this.bars.delete(squad);
    if (bar) {
      this.hanging.splice(this.hanging.indexOf(bar), 1);
      this.leavingBars.push(bar);
    }
    this.charging(squad, false);
    if (by === ArmType.Long) this.burst('gongmiaosha', squad.side === Side.Up ? 'hong' : 'lan', x, y);
    if (by >= 0) this.burst('miaosha', 'miaosha', x, y);
  }

  private burst(name: string, action: string, x: number, y: number): void {
    const light = Armature.create(this.sky, name, action, x, y, 1, this.speed, true);
    light.setCompleteCallBack(() => light.destroy(), this);
  }

  struck(squad: FormationView, amount: number, strike: Strike): void {
    const isEnemy = squad.side === Side.Up;
    const { x, y } = squad.hero;
    const lift = this.bars.get(squad)?.lift ?? 0;
    // For an enemy leader at 300, 400 whose flag is lifted by 10, the number starts at 350, 245;
    // for one of ours there at 220, 370.
    const [dx, dy] = isEnemy ? [50, -ABOVE_FLAG - lift] : [-80, -30];
    this.effects.add(Blood.show(this.words, FONTS[strike], isEnemy, x + dx, y + dy, amount, SIZES[strike]));
  }

  shot(archer: View, target: View): void {
    const from = { x: archer.x, y: archer.y - 20 };
    const to = { x: target.x, y: target.y - 10 };
    // The arrow flies to where the target stood when it was shot, but the flash looks up his place
    // on landing.
    const onLanded = archer.isHero ? () => this.hit(archer.side, target) : null;
    this.effects.add(Arrow.create(this.sky, ARROWS[archer.side], this.sheets, from, to, onLanded));
  }

  charging(squad: FormationView, isCharging: boolean): void {
    const running = this.charges.get(squad);
    // Told the same twice, nothing changes: a squad has one armature at most, and update() keeps
    // it on the leader.
    if (isCharging && !running) {
      const { x, y } = squad.hero;
      const action = squad.side === Side.Down ? '4' : '2';
      this.charges.set(squad, Armature.create(this.sky, 'qibing', action, x, y, 0));
    } else if (!isCharging && running) {
      this.charges.delete(squad);
      running.destroy();
    }
  }

  arrived(): void {
    CGame.dispatchEvent(BattleEvent.CHECK_JUMP);
  }

  /** Above his flag, whose number stays in sight. Nobody repeats what another one has just said. */
  said(leader: View, text: string): void {
    const flag = [...this.bars.values()].find(({ squad }) => squad.hero === leader)?.view;
    // An empty text or a repetition is replaced by another line, and what was really said is
    // remembered for the next leader.
    this.lastWords = text && text !== this.lastWords ? text : anythingBut(this.lastWords);
    this.effects.add(
      DialogContainer.create(this.words, leader.x, flag?.y ?? leader.y - HEAD, this.lastWords),
    );
  }

  /** On each leader and every third soldier: more wouldn't be seen, but drawn. */
  blessed(soldier: View, effect: SkillEffect): void {
    if (getIdx(soldier.id) % BLESSED !== 0) return;
    this.effects.add(new Blessing(this.sky, soldier, effect, this.speed));
  }

  cast(x: number, y: number, { StartEff, StartAction }: SkillEffect): void {
    this.burst(StartEff, StartAction, x, y);
  }

  second(left: number): void {
    CGame.dispatchEvent(BattleEvent.UPDATE_TIME, left);
  }

  ended(isWon: boolean): void {
    this.watched.onEnd(isWon);
  }

  clearUp(): void {
    // Effects end first, while their layers still stand, and pooled ones return to the pool.
    this.effects.clear();
    for (const charge of this.charges.values()) charge.destroy();
    this.charges.clear();
    this.field.clear();
    // Together these are all flags raised, since beaten() moves each from the one to the other.
    for (const bar of [...this.bars.values(), ...this.leavingBars]) bar.clearUp();
    this.removeFromParent();
    this.removeChildren();
    this.sheets.clear();
    LoadAsync.it().delResReference(ConstUI.battleBg);
  }
}
