// The second half of the start: resource index, texts of the language, login resources and the configuration bundle.
import { now, resources } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { GameMultilingual } from '../language/GameMultilingual';
import { LMgr } from '../language/LMgr';
import { showStartStep } from '../start/startSteps';
import { csvMgr } from '../tables/csvMgr';
import { loadNeeded, loadPacked } from './neededFiles';
import { ResourceUtils } from './ResourceUtils';

const LOADED_TIP = 21145;

export class ResourceMgr {
  private static readonly instance = new ResourceMgr();
  private connected = false;
  private unpacked = false;
  private began = 0;

  static it(): ResourceMgr {
    return ResourceMgr.instance;
  }

  start(): void {
    this.connected = this.unpacked = false;
    showStartStep(3);
    ResourceUtils.it().addConfig(GameConfig.CONFIG_RES_TEX, GameConfig.getRoot());
    ResourceUtils.it().loadConfig(() => {
      showStartStep(4);
      this.loadLanguageCfg();
    }, this);
  }

  loadLanguageCfg(): void {
    loadPacked<{ data?: string }>(GameMultilingual.getCurrentConfigPath(), ({ data }) => {
      if (data) GameMultilingual.initLanguageData(data);
      this.loadLanguageRes();
    });
  }

  /** The language's own pictures and packages are extras: without their index the common ones show. */
  private loadLanguageRes(): void {
    const index = GameMultilingual.getCurrentResConfigPath();
    const root = GameConfig.getRoot();
    if (index) resources.loadIndex(root + index, root, () => this.loadLoginCfg());
    else this.loadLoginCfg();
  }

  private loadLoginCfg(): void {
    showStartStep(5);
    this.began = now();
    const keys = [GameConfig.GAME_CFG, ConstUI.LoginRes, ConstUI.cityMainBgLoop, ConstUI.miniMapCityMain];
    ResourceUtils.it().loadGroups(
      GameConfig.LOAD_GAME_GROUP,
      keys,
      this.onLoginCfgLoaded,
      this.onProgress,
      this,
    );
  }

  private onProgress(loaded: number, total: number): void {
    CGame.dispatchEvent(e.e12003, Math.floor((100 * loaded) / total));
  }

  private onLoginCfgLoaded(): void {
    showStartStep(6);
    CGame.dispatchEvent(e.e12004, LMgr.TN(LOADED_TIP));
    loadNeeded([ConstUI.LoginRes], () => loadPacked(GameConfig.GAME_CFG, this.parseCfg.bind(this)));
  }

  /** Listeners of `e12001` run the whole login start before this returns. */
  private parseCfg(files: Record<string, string>): void {
    for (const item of resources.groupKeys(GameConfig.LOAD_GAME_CFG)) {
      const name = item.toLowerCase();
      if (files[name]) csvMgr.txt[name] = files[name];
    }
    CGame.dispatchEvent(e.e12001);
    this.unpacked = true;
    this.checkReady();
  }

  /** The player's record has arrived. */
  setConnectComplete(): void {
    this.connected = true;
    this.checkReady();
  }

  setConnectError(): void {
    this.connected = false;
  }

  private checkReady(): void {
    if (this.connected && this.unpacked) CGame.dispatchEvent(e.e12002, now() - this.began);
  }
}
