// The entry: sets the stage up and reads the settings that everything else needs.
import { capabilities, readPlayerSettings, resources, secrets, stage, startEngine } from '#engine/index';
import { Loader, root } from '#kit/index';
import { ChannelMgr } from '../channel/ChannelMgr';
import { page } from '../channel/page';
import { Statistics } from '../channel/Statistics';
import { type ClientConfig, GameConfig } from '../config/GameConfig';
import { Global } from '../config/Global';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { GameMultilingual } from '../language/GameMultilingual';
import { Net } from '../net/Net';
import { loadNeeded, loadNeededJson } from '../resources/neededFiles';
import { ResourceUtils } from '../resources/ResourceUtils';
import { UILoader } from '../resources/UILoader';
import { TimerManager } from '../runtime/TimerManager';
import { SceneManager } from '../scenes/SceneManager';
import { SoundControl } from '../sound/SoundControl';
import { journey } from './journey';
import { MainControl } from './MainControl';
import { showStartStep } from './startSteps';

const START_FRAME_RATE = 30;

/**
 * Runs the start as a chain in which a step begins when the one before has called back:
 * onAddToStage, firstVersion, checkVersion, gameStart, then MainControl. The progress told to the
 * host goes 50, 60, 70, 80 along the way; MainControl gives the 100.
 */
export class Main {
  /** Puts the game on the page's player element. */
  static async start(player: HTMLElement): Promise<void> {
    if (page.secretStore) secrets.keepIn(page.secretStore);
    // Begun but not awaited, so the engine's start doesn't wait for it.
    void secrets.ready();
    await startEngine(player, readPlayerSettings(player));
    new Main().onAddToStage();
  }

  private onAddToStage(): void {
    // Timers come first in every frame, and messages with them: the scene then sees what they have changed.
    TimerManager.it();
    Net.getConnection().watch(journey);
    stage.frameRate = START_FRAME_RATE;
    stage.orientation = capabilities.isMobile ? 'portrait' : 'auto';
    ChannelMgr.it().host.showProgress(50);
    stage.onActivate(() => ChannelMgr.it().onActivateAc(), this);
    stage.onDeactivate(() => ChannelMgr.it().onDeActivateAc(), this);
    stage.onResize(this.onResize, this);
    // Sets the scale mode and the root's size once by hand, without waiting for a first resize. No
    // scene runs yet, so getCurScene gives null and is skipped.
    this.onResize();
    Loader.useClass(UILoader);
    root.displayObject.name = 'uiRoot';
    root.y = CGame.uiTopOffset;
    root.reports.on('clickSound', () => SoundControl.playSoundE(SoundControl.sound_clientBtn));
    root.reports.on('buttonClick', (button) => CGame.dispatchButtonClick(button));
    this.loadIndex(GameConfig.CONFIG_VersionRES, this.firstVersion);
  }

  private onResize(): void {
    const isPhone = capabilities.isMobile || CGame.IS_FULL_SCREEN_MODEL;
    const isWide = GameConfig.getWindowScale() > GameConfig.getDesignScale();
    // On a phone the shape of the window decides: with a design scale of 0.5, a window scale of
    // 0.6 gives fixedHeight and 0.45 gives fixedWidth. Elsewhere it doesn't matter.
    stage.scaleMode = !isPhone ? 'showAll' : isWide ? 'fixedHeight' : 'fixedWidth';
    service('UIUtils')?.syncUIRootTop();
    root.setSize(CGame.uiStageWidth, CGame.uiStageHeight);
    service('UIManage')?.reSize(CGame.uiStageWidth, CGame.uiStageHeight);
    SceneManager.it().getCurScene()?.onResize();
  }

  private loadIndex(file: string, next: () => void): void {
    ResourceUtils.it().addConfig(file, GameConfig.getRoot());
    // The callback comes as a bare method, so the object goes along with it: firstVersion and
    // checkVersion both use this.
    ResourceUtils.it().loadConfig(next, this);
  }

  private firstVersion(): void {
    const { CONFIG_CFG, CONFIG_RES } = GameConfig;
    loadNeededJson<Partial<ClientConfig>>(CONFIG_CFG, ['ips', 'yuyue'], (config) => {
      GameConfig.config = config;
      ChannelMgr.it().host.inintSdk();
      // Without the service both stay undefined, and no connection is prepared ahead.
      const [host, port] = service('LoginMgr')?.getLoginIpPort() ?? [];
      if (host && port) Net.getConnection().prepare(host, port);
      this.loadIndex(CONFIG_RES, this.checkVersion);
    });
  }

  private checkVersion(): void {
    Statistics.sendEvt(Statistics.load_default_cfg);
    ChannelMgr.it().host.showProgress(60);
    // The check is optional: without the service the game starts at once, and with it only when
    // init calls back.
    const check = service('CheckVersion');
    if (check) check.init(() => this.gameStart());
    else this.gameStart();
  }

  private gameStart(): void {
    ChannelMgr.it().host.showProgress(70);
    showStartStep(1);
    const { CONFIG_GLOBAL, CONFIG_MULTILINGUAL } = GameConfig;
    loadNeeded([CONFIG_GLOBAL, CONFIG_MULTILINGUAL], () => {
      Statistics.sendEvt(Statistics.load_config_json);
      showStartStep(2);
      ChannelMgr.it().host.showProgress(80);
      Global.it().setData(resources.get(CONFIG_GLOBAL));
      // A missing language file counts as an empty table.
      GameMultilingual.initConfig(resources.get(CONFIG_MULTILINGUAL) ?? {});
      // Comes last: it listens for the login's events and starts ResourceMgr, so the settings
      // above are in place before that.
      MainControl.it().init();
    });
  }
}
