// Plays the tutorial's stories in the city: the view glides, troops march, buildings change.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import type { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { StoryPlayer, type StoryStage } from '#data/guide/StoryPlayer';
import { Tween } from '#engine/index';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { AppEventKey, CMovieActionType, CMovieUnitType, type StoryMovie } from '#types/guide';
import { cityBuildings } from '../data/cityBuildings';
import { cityUnits } from '../data/cityUnits';
import { mapFiles } from '../data/mapFiles';
import { tutorial } from '../data/tutorial';
import type { CityScene } from './CityScene';

/** Engine frames for each picture. */
const PACE = 3;
/**
 * Fewer frames for each picture than PACE, so those who run out of the palace move their legs
 * faster.
 */
const RUN_PACE = 2;
const RUN_MS = 500;
const APART_MS = 100;
const DOWN = 15;
const DIMMED = 0.5;
const ANNOUNCEMENT = 'CommonFunOpenUnlockPanel';

export class CityStories {
  /**
   * By the key that the story gives them. They stay from one movie to the next until the story
   * deletes them or clear runs.
   */
  private readonly troops = new Map<string, CMovie2D>();
  private readonly effects = new Map<string, Armature>();
  /**
   * Those of marchIn. They have no key, so no step of a movie can reach them; endMarch or clear
   * gives them back.
   */
  private marching: CMovie2D[] = [];
  private readonly player: StoryPlayer;

  constructor(
    private readonly scene: CityScene,
    /** Tree tops and mist. */
    private readonly over: BaseSpriteLayer,
  ) {
    // Field initialisers run before this body, so the stage exists here although it's declared
    // further down. Setting it later than this line would hand the player undefined.
    this.player = new StoryPlayer(this.stage, () => CGame.guild?.checkNextStep(true));
  }

  listen(): void {
    CGame.event.on(e.e20058, this.play, this);
    CGame.event.on(e.e20059, this.stop, this);
  }

  ignore(): void {
    CGame.event.clear(this);
    this.clear();
  }

  private play(story: number): void {
    this.player.play(story);
  }

  /** The player has turned to something else: nobody of the story stays in his city. */
  private stop(): void {
    // Must precede clear, which empties the list. A march cut short still has to mark the opening
    // as complete and show the real units again.
    if (this.marching.length > 0) this.endMarch();
    this.clear();
  }

  private readonly stage: StoryStage = {
    showTalk: (lines, done) => void CGame.ui.showPanel('GuideTalkPanel', lines, done, this),
    city: {
      moveView: (x, y, ms, overlay, done) => this.moveView(x, y, ms, overlay, done),
      playMovie: (movie) => this.playMovie(movie),
      runAppEvent: (key, done) => this.runAppEvent(key, done),
    },
  };

  // ---- steps -----------------------------------------------------------------------------------------------------

  /** Places are given as the ground's offset from the screen's corner. */
  private moveView(x: number, y: number, ms: number | undefined, overlay: number, done: () => void): void {
    const { camera } = this.scene;
    // Only a timed glide with an overlay of 1 dims the layer; any other move brings it back to
    // full.
    this.over.alpha = ms !== undefined && overlay === 1 ? DIMMED : 1;
    // Turns the offset into the point that comes to the middle of the screen. On a stage 800 wide
    // an x of -600 gives 400 + 600 = 1000.
    const [toX, toY] = [camera.stageWidth / 2 - x, camera.stageHeight / 2 - y];
    camera.stop();
    // An earlier glide would go on pulling at the camera. Its pending calls go with it, so its
    // done isn't called any more.
    Tween.removeAll(camera);
    if (ms === undefined) camera.lookAt(toX, toY);
    else Tween.get(camera).to({ x: toX, y: toY }, ms).call(camera.lookAt, camera, [toX, toY]).call(done);
  }

  /** The first soldiers come, and are announced once they are there. */
  private runAppEvent(key: AppEventKey, done: () => void): void {
    // Other keys have nothing to play here, so the story goes on at once.
    if (key !== AppEventKey.PlayArmyLogin) done();
    else this.marchIn(() => this.announce(FunOpenType.TYPE_1050, done));
  }

  /** `done` when the player has read it. */
  private announce(feature: FunOpenType, done: () => void): void {
    // Hears of every window that closes and waits for its own. It stops listening before done, so
    // a next step that opens the same panel can't call it twice.
    const onClosed = (window: string): void => {
      if (window !== ANNOUNCEMENT) return;
      CGame.event.off(e.e21002, onClosed, this);
      done();
    };
    CGame.event.on(e.e21002, onClosed, this);
    CGame.ui.showPanel(ANNOUNCEMENT, [feature]);
  }

  /**
   * The order of the lists matters: a movie can create troops and move them in one go, and an
   * action from playArmyMovie replaces the run that moveArmy began. Deletions come last, so a key
   * both created and deleted is gone at the end. A list may be absent.
   */
  private playMovie(movie: StoryMovie): void {
    for (const [type, state] of movie.showBuild ?? []) this.showBuilding(type, state);
    for (const [key, look, x, y, direction, scale] of movie.createArmy ?? []) {
      // Troops already under this key are given back first; set alone would lose hold of them and
      // leave them on the layer.
      this.dropTroops(key);
      this.troops.set(key, this.makeTroops(look, x, y, direction, PACE, scale));
    }
    for (const [key, x, y, ms, direction] of movie.moveArmy ?? []) {
      const troops = this.raise(key);
      troops?.playMovie(CMovieActionType.RUN, direction);
      if (troops) Tween.get(troops, { override: true }).to({ x, y }, ms);
    }
    for (const [key, action, direction] of movie.playArmyMovie ?? [])
      this.raise(key)?.playMovie(action, direction);
    for (const [key, name, x, y, times] of movie.playEffect ?? []) {
      this.dropEffect(key);
      this.effects.set(key, Armature.create(this.scene.hand, name, name, x, y, times));
    }
    for (const key of (movie.deleteArmy ?? []).flat()) this.dropTroops(key);
    for (const key of (movie.deleteEffect ?? []).flat()) this.dropEffect(key);
  }

  private showBuilding(type: number, state: number): void {
    const unit = cityBuildings.getBuildUnitByType(type);
    if (!unit) return;
    // Written into the model's own unit, so the building keeps this state after the story, for
    // clear doesn't undo it.
    unit.buildModel = state;
    const cell = this.scene.board.showUnit(unit);
    cell.isAway = false;
    if (!unit.IsNeedRepair) cell.playGroupEffect();
  }

  // ---- troops ----------------------------------------------------------------------------------------------------

  private makeTroops(
    look: number,
    x: number,
    y: number,
    direction: number,
    pace: number,
    scale = 1,
  ): CMovie2D {
    const troops = App.U.getCacheMovie2D();
    troops.setData(CMovieUnitType.ARMY, look);
    troops.setSpeed(pace);
    // Set even at its default of 1, so the size doesn't depend on what the cached movie was used
    // for before.
    troops.setScale(scale);
    troops.playMovie(CMovieActionType.RUN, direction);
    troops.x = x;
    troops.y = y;
    this.scene.hand.addChild(troops);
    return troops;
  }

  /**
   * Finds the troops and also puts them over the others in the layer. An unknown key gives
   * undefined, and callers skip it.
   */
  private raise(key: string): CMovie2D | undefined {
    const troops = this.troops.get(key);
    if (troops) this.scene.hand.addChild(troops);
    return troops;
  }

  private giveBack(troops: CMovie2D): void {
    // A run still under way would otherwise move the movie while its next user has it, or report
    // an arrival that no longer counts.
    Tween.removeAll(troops);
    App.U.pushCacheMovie2D(troops);
  }

  private dropTroops(key: string): void {
    const troops = this.troops.get(key);
    if (troops) this.giveBack(troops);
    this.troops.delete(key);
  }

  private dropEffect(key: string): void {
    this.effects.get(key)?.destroy();
    this.effects.delete(key);
  }

  /** The first troops run out of the palace, each to his place. */
  private marchIn(onThere: () => void): void {
    const hall = cityBuildings.getBuildUnitByType(BuildType.MainCity);
    this.over.alpha = 1;
    // Without a palace nobody can run out of it, but the announcement must still come or the story
    // would stand still.
    if (!hall) {
      onThere();
      return;
    }
    const [width, height] = [mapFiles.getTileWidth(), mapFiles.getTileHeight()];
    const [fromX, fromY] = mapFiles.getMapCellPosXY(hall.xTile, hall.yTile);
    // Counts the soldiers sent, and then those still on their way.
    let left = 0;
    const settle = (): void => {
      // The runners leave and the real units appear before the announcement opens over them.
      this.endMarch();
      onThere();
    };
    const arrive = (troops: CMovie2D): void => {
      troops.playMovie(CMovieActionType.STAND, CArrow.BOTTOM);
      if (--left === 0) settle();
    };
    for (const unit of cityUnits.getAllUnit().values()) {
      // Only army units outside the school yard with a row in 'Arms' take part.
      const row = unit.IsArmyUnit && !unit.IsInSchoolYard ? csvMgr.getDataById('Arms', unit.cfgID) : null;
      if (!row) continue;
      const [x, y] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
      const way = CArrow.getArrowByPos(fromX, fromY, x, y);
      const troops = this.makeTroops(row.MapResId, fromX, fromY + height / 2, way, RUN_PACE);
      // Hidden until its turn, or all would stand on one spot in the palace.
      troops.visible = false;
      // Three soldiers wait 0, 100 and 200 ms and run 500 each, so the last arrives after 700. It
      // brings left from 1 to 0 and settles the march.
      Tween.get(troops)
        .wait(APART_MS * left++)
        .set({ visible: true })
        .to({ x: x + width / 2, y: y + height / 2 + DOWN }, RUN_MS)
        .call(arrive, undefined, [troops]);
      this.marching.push(troops);
    }
    // Nobody was sent, so no arrival will ever settle it.
    if (left === 0) settle();
  }

  private endMarch(): void {
    if (tutorial.playsOpening && CGame.guild) CGame.guild.isInitMovieComplete = true;
    for (const troops of this.marching) this.giveBack(troops);
    this.marching = [];
    // All real units show again except the one picked up, whose copy stands in for it.
    for (const cell of this.scene.board.units) cell.isAway = cell.cellData.unitID === cityUnits.selectUnitID;
  }

  private clear(): void {
    // Stopped first, so that no further step brings in troops while these are cleared away.
    this.player.stop();
    Tween.removeAll(this.scene.camera);
    this.over.alpha = 1;
    for (const key of [...this.troops.keys()]) this.dropTroops(key);
    for (const key of [...this.effects.keys()]) this.dropEffect(key);
    for (const troops of this.marching) this.giveBack(troops);
    this.marching = [];
  }
}
