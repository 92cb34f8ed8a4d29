// The second half of the start: resource index, texts of the language, login resources and the configuration bundle.
import { inflate, now, resources, utf8Decode } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { GameMultilingual } from '../language/GameMultilingual';
import { LMgr } from '../language/LMgr';
import { parseJson } from '../runtime/parseJson';
import { showStartStep } from '../start/startSteps';
import { csvMgr } from '../tables/csvMgr';
import { LoadAsync } from './LoadAsync';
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
    const bundle = GameMultilingual.getCurrentConfigPath();
    LoadAsync.it().load(bundle, () => this.onLanguageLoaded(bundle), this);
  }

  private onLanguageLoaded(bundle: string): void {
    GameMultilingual.initLanguageData(bundle);
    const index = GameMultilingual.getCurrentResConfigPath();
    if (!index) {
      this.loadLoginCfg();
      return;
    }
    ResourceUtils.it().addConfig(index, GameConfig.getRoot());
    ResourceUtils.it().loadConfig(this.loadLoginCfg, this);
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
    const bytes = resources.get<Uint8Array>(GameConfig.GAME_CFG);
    const files = bytes && (parseJson(utf8Decode(inflate(bytes))) as Record<string, string> | undefined);
    if (files) this.parseCfg(files);
    else this.retry();
  }

  /** Nothing works without the tables: ask for them again until they come. */
  private retry(): void {
    resources.release(GameConfig.GAME_CFG);
    showStartStep(5);
    resources.load(GameConfig.GAME_CFG, this.onLoginCfgLoaded, this);
  }

  /** Listeners of `e12001` run the whole login start before this returns. */
  private parseCfg(files: Record<string, string>): void {
    for (const item of resources.groupKeys(GameConfig.LOAD_GAME_CFG)) {
      const name = item.toLowerCase();
      const text = files[name];
      if (!text) continue;
      if (name === GameConfig.MAIN_CITY_MAP) service('CMapData')?.setMapText('city', text);
      else if (name === GameConfig.WORD_MAP) service('CMapData')?.setMapText('world', text);
      else if (name === GameConfig.CS_SUCFFLE_MAP) service('CSMapData')?.setMapText(text);
      csvMgr.txt[name] = text;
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
