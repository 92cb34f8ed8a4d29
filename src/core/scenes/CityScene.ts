// The game itself: maps, main screen and windows.
import { e } from '#types/events';
import { Statistics } from '../channel/Statistics';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { attempt } from '../runtime/attempt';
import { BaseScene } from './BaseScene';
import { LayerDefine } from './LayerDefine';
import { SceneManager } from './SceneManager';
import { TopBanner } from './TopBanner';

/** Hidden while two full-screen windows lie over them. */
const MAIN_SCREEN = ['HudWnd', 'HUDBannerWnd'];

/**
 * Entering fills the stage with the shared layers before the map starts; leaving undoes the state
 * on them that would otherwise reach the next scene. In between, events drive what is visible:
 * syncMapVisible sorts out the windows, then onSyncUpdateEvent the map, main screen and guide.
 */
export class CityScene extends BaseScene {
  private m_isHiddenHUD = false;
  private m_isSendMsg = false;

  override onEnter(): void {
    SceneManager.it().isLoginGame = true;
    // Reset before super.onEnter, which registers the listener for e12005: an event from then on
    // may already send the queries, and a later reset would let them go out twice.
    this.m_isSendMsg = false;
    super.onEnter();
    const layers = LayerDefine.it();
    const { GameMain, BattleLayer, UIMain, TweenLayer, UITips, UIRollContent, UIGuide, UINetTip } = layers;
    for (const layer of [
      GameMain,
      BattleLayer,
      UIMain,
      TweenLayer,
      UITips,
      UIRollContent,
      UIGuide,
      UINetTip,
    ]) {
      this.addLayer(layer);
    }
    // This one goes into the top container, which onExit leaves on the stage.
    this.addTopLayer(layers.TopMain);
    this.addLayer(layers.UIMinGameBtn);
    service('UIUtils')?.syncUIRootTop();
    layers.TopMain.addChild(TopBanner.it());
    service('BattleMgr')?.goOn();
    Statistics.sendEvt(Statistics.run_game_main);
    CGame.ui.hidePanelByName('LoadingWindow');
    if (!CGame.ui.getPanelByName('GuideWnd')) CGame.ui.showPanel('GuideWnd');
    // Without a guild object this branch runs too. Each step has its own attempt, so a fault in
    // the guide doesn't hold back the first queries.
    if (!CGame.guild?.isNewUser) {
      attempt(() => CGame.guild?.checkAndShowGuideInfo());
      attempt(() => this.sendInitMessage());
    }
    if (CGame.map) {
      CGame.map.initLayer(GameMain);
      CGame.map.startGame();
    } else SceneManager.it().hideMaskPanel();
  }

  override onExit(): void {
    const battles = service('BattleMgr');
    // A battle goes on only if the scene is being renewed and the battle says that it outlives the
    // line.
    if (!SceneManager.it().isRenewing || !battles?.outlivesLine) battles?.exitBattle();
    // The scene may end in the middle of a drag. UIMain is shared between scenes and would stay
    // deaf to touches.
    this.setWindowsTouchable(true);
    this.m_isHiddenHUD = false;
    CGame.map?.clear();
    super.onExit();
  }

  override update(elapsed: number): void {
    service('BattleMgr')?.update(elapsed);
  }

  protected override regEvent(): void {
    CGame.event.on(e.e21001, this.syncMapVisible, this);
    CGame.event.on(e.e21002, this.syncMapVisible, this);
    CGame.event.on(e.e11006, this.onMapDragged, this);
    CGame.event.on(e.e11007, this.onMapReleased, this);
    CGame.event.on(e.e12005, this.sendInitMessage, this);
    CGame.event.on(e.e99999, this.onSyncUpdateEvent, this);
    CGame.event.on(e.e20064, this.onBattleBegins, this);
    CGame.event.on(e.e20065, this.onBattleEnds, this);
  }

  protected override unregEvent(): void {
    CGame.event.clear(this);
  }

  private onMapDragged(): void {
    this.setWindowsTouchable(false);
  }

  private onMapReleased(): void {
    this.setWindowsTouchable(true);
  }

  private setWindowsTouchable(touchable: boolean): void {
    const { UIMain } = LayerDefine.it();
    UIMain.touchable = touchable;
    UIMain.touchChildren = touchable;
  }

  private onBattleBegins(): void {
    // Set before the sync, which reads it when it decides on the main screen.
    this.m_isHiddenHUD = true;
    this.syncMapVisible();
  }

  private onBattleEnds(): void {
    this.m_isHiddenHUD = false;
    this.syncMapVisible();
  }

  /** The first questions to the server, once per entry. */
  sendInitMessage(): void {
    if (this.m_isSendMsg) return;
    this.m_isSendMsg = true;
    service('GameStart')?.sendFirstQueries();
  }

  /** Of several full-screen windows only the last is seen. */
  syncMapVisible(): void {
    const windows = CGame.ui.getFullScreenWnd();
    for (const name of windows) {
      // Of windows A, B and C only C is shown; a locked one keeps the visibility it has.
      if (!CGame.ui.isLockedVisiblePanel(name)) CGame.ui.setPanelVisible(name, name === windows.at(-1));
    }
    this.onSyncUpdateEvent();
  }

  private onSyncUpdateEvent(): void {
    // A single full-screen window still leaves the map and the main screen visible beneath it.
    const covered = CGame.ui.getFullScreenWnd().length >= 2;
    const { GameMain, UIGuide } = LayerDefine.it();
    GameMain.visible = !covered;
    for (const name of MAIN_SCREEN) CGame.ui.setPanelVisible(name, !covered && !this.m_isHiddenHUD);
    // Without a map the guide is visible.
    UIGuide.visible = !CGame.map?.IsLookModel;
  }
}
