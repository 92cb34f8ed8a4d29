// Leads from the loaded files to the login and into the game, and keeps the connection alive.
import { delay, now, ticker } from '#engine/index';
import { packages } from '#kit/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { ChannelMgr } from '../channel/ChannelMgr';
import { Statistics } from '../channel/Statistics';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { LMgr } from '../language/LMgr';
import { Net } from '../net/Net';
import { ResourceMgr } from '../resources/ResourceMgr';
import { attempt } from '../runtime/attempt';
import { MaskLoading } from '../scenes/MaskLoading';
import { SceneManager } from '../scenes/SceneManager';
import { SoundControl } from '../sound/SoundControl';
import { SoundManager } from '../sound/SoundManager';
import { backToLogin } from './backToLogin';
import { journey, Step } from './journey';
import { leaveLoadingPage } from './loadingPage';
import { loadRestOfGame, waitForRestOfGame } from './restOfGame';
import { showStartStep } from './startSteps';

/** ms between two heartbeats. */
const HEARTBEAT = 1900;
const NO_SERVER = 10014;
/** Told to the channel. */
const NO_ADDRESS = { type: 6, code: 1 };
/** ms that a player has been online for one mark in the statistics. */
const ONLINE = 60_000;

/** ms after which the login's buttons have been drawn: nothing else may hold them up. */
const LOGIN_FIRST = 100;

export class MainControl {
  private static readonly instance = new MainControl();
  private _lastTime = 0;
  private _wgTime = 0;
  private _WGNum = 0;
  private _loginPing = false;
  private _onlineTime = 0;

  static it(): MainControl {
    return MainControl.instance;
  }

  init(): void {
    CGame.event.on(e.e12001, this.onLoginResFinish, this);
    CGame.event.on(e.e12002, this.onGameResFinish, this);
    CGame.event.once(e.e67000, () => delay(LOGIN_FIRST, this.prepareCity, this), this);
    ResourceMgr.it().start();
  }

  private prepareCity(): void {
    void loadRestOfGame();
    MaskLoading.loadAhead();
  }

  /** While it's on, the login server hears the heartbeat. */
  setLoginPingState(on: boolean): void {
    this._loginPing = on;
  }

  /** The number that the server sent last; the next heartbeat gives it back. */
  setWGNum(num: number): void {
    this._WGNum = num;
  }

  getWGNum(): number {
    return this._WGNum;
  }

  private onLoginResFinish(): void {
    showStartStep(7);
    leaveLoadingPage();
    this.checkCommonRes();
    ticker.add(this.update, this);
    LMgr.init();
    service('LoginMgr')?.init();
    Net.registerMsg();
    if (!CGame.initRegistered) {
      CGame.initRegistered = true;
      CGame.initListener();
      service('UIRegister')?.register();
    }
    this.openLogin();
    ChannelMgr.it().host.showProgress(100);
  }

  /** On the chat platform players enter without a login screen: their host shows a loading page until the city. */
  private openLogin(): void {
    if (ChannelMgr.it().isWxGameAc() && !GameConfig.getYuYue()) {
      void loadRestOfGame();
      service('LoginMgr')?.loginConnect();
    } else SceneManager.it().runScene(SceneConsts.Login, false, !ChannelMgr.it().isNativeSDK());
  }

  private checkCommonRes(): void {
    if (packages.add(ConstUI.CommonRes)) CGame.initCommonRes = true;
  }

  /** The player has chosen a server. */
  connectGameServer(): void {
    const server = service('LoginMgr')?.getServerInfo();
    if (!server?.Ip) {
      ChannelMgr.it().report(NO_ADDRESS);
      journey.stop(GameConfig.getError(NO_SERVER), backToLogin);
      return;
    }
    const [ownHost = '', port] = server.Ip.split(':');
    Statistics.sendEvt(Statistics.login_game_server);
    const throughGate = GameConfig.useSdk() || ChannelMgr.it().isMiniGame();
    const host = throughGate ? (GameConfig.getIps()[1] ?? ownHost) : ownHost;
    journey.go(Step.Loads);
    void waitForRestOfGame().then(() => {
      // Meanwhile the player may have gone back.
      if (journey.step !== Step.Loads) return;
      journey.go(Step.DialsGame);
      Net.getConnection().connect(host, Number(port), this.connectSuccess, this);
    });
  }

  private connectSuccess(): void {
    this._loginPing = false;
    journey.go(Step.Enters);
    Statistics.sendEvt(Statistics.login_game_server_complete);
    service('LoginMgr')?.authenticate();
  }

  /** The player's record and the game's resources are there. */
  private onGameResFinish(loadMs: number): void {
    this.checkCommonRes();
    CGame.initConfigRes = true;
    service('LoginMgr')?.sendResLoadingTime(loadMs);
    SoundManager.it().setBgIsOpen(CGame.IsOpenMusic);
    // Whoever comes back to his city still hears what was playing.
    if (SceneManager.it().getCurSceneConst() !== SceneConsts.City)
      SoundControl.playBgm(SoundControl.music_default);
    // A feature that fails here doesn't keep the player out.
    attempt(() => service('GameStart')?.prepareStores());
    attempt(() => CGame.guild?.initGuidInfo());
    service('LoginMgr')?.C2SJoinGame();
    // No scene comes before the city there: the clouds wait for it.
    if (ChannelMgr.it().isWxGameAc()) SceneManager.it().showMaskPanel();
  }

  private update(): void {
    const time = now();
    const elapsed = time - this._lastTime;
    this._lastTime = time;
    const scene = SceneManager.it().getCurScene();
    if (!scene) return;
    scene.update(elapsed);
    this._onlineTime += elapsed;
    if (this._onlineTime > ONLINE) {
      this._onlineTime = 0;
      Statistics.sendEvt(Statistics.act_gametime);
    }
    this._wgTime += elapsed;
    if (this._wgTime < HEARTBEAT) return;
    // What is left counts for the next one; after a stall one is enough.
    this._wgTime %= HEARTBEAT;
    if (Net.getConnection().getIsConnect()) this.sendHeartbeat();
  }

  private sendHeartbeat(): void {
    if (!Net.getConnection().beat()) {
      journey.onSilence();
      return;
    }
    const atLogin = SceneManager.it().getCurSceneConst() === SceneConsts.Login;
    if (atLogin && this._loginPing) service('GlobalMgr')?.C2SPing();
    else service('GlobalMgr')?.C2SWG(this._WGNum);
  }
}
