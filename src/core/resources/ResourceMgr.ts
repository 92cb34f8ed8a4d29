// The second half of the start: resource index, texts of the language and login resources. The configuration bundle
// comes while the player logs in.
import { now, resources, secrets } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { ChannelMgr } from '../channel/ChannelMgr';
import { page } from '../channel/page';
import { Statistics } from '../channel/Statistics';
import { GameConfig } from '../config/GameConfig';
import { App } from '../hub/App';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { GameMultilingual } from '../language/GameMultilingual';
import { LMgr } from '../language/LMgr';
import { askReservation } from '../net/askReservation';
import { showStartStep } from '../start/startSteps';
import { csvMgr } from '../tables/csvMgr';
import { loadNeededPackages, loadPacked } from './neededFiles';
import { ResourceUtils } from './ResourceUtils';

const LOADED_TIP = 21145;

export class ResourceMgr {
  private static readonly instance = new ResourceMgr();
  private connected = false;
  private unpacked = false;
  private began = 0;
  private tables: Promise<void> | null = null;

  static it(): ResourceMgr {
    return ResourceMgr.instance;
  }

  start(): void {
    this.connected = this.unpacked = false;
    showStartStep(3);
    // They come beside the indexes.
    void GameMultilingual.loadOwnTexts();
    ResourceUtils.it().addConfig(GameConfig.CONFIG_RES_TEX, GameConfig.getRoot());
    ResourceUtils.it().loadConfig(() => {
      showStartStep(4);
      Statistics.sendEvt(Statistics.load_res_index);
      if (GameConfig.getYuYue()) askReservation(() => this.loadLanguageCfg());
      else this.loadLanguageCfg();
    }, this);
  }

  loadLanguageCfg(): void {
    loadPacked<{ data?: string }>(GameMultilingual.getCurrentConfigPath(), async ({ data = '' }) => {
      GameMultilingual.initLanguageData(data, await GameMultilingual.loadOwnTexts());
      if (!this.knowsNumbers()) void this.loadTables();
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
    service('LoginMgr')?.setSubPackageLoading(false, ChannelMgr.it().isYuYueAc() ? 4 : 2);
    this.began = now();
    // The login doesn't wait for its logo, which is there in time on all but the slowest lines.
    resources.load(CGame.LOGO_URL);
    const keys: string[] = [ConstUI.LoginRes, ConstUI.cityMainBgLoop, ConstUI.miniMapCityMain];
    if (ChannelMgr.it().isYuYueAc()) keys.push(GameConfig.CONFIG_WXAppoint);
    ResourceUtils.it().loadGroups(
      GameConfig.LOAD_GAME_GROUP,
      keys,
      this.onLoginCfgLoaded,
      this.onProgress,
      this,
    );
  }

  private onProgress(loaded: number, total: number): void {
    const percent = Math.floor((100 * loaded) / total);
    page.hostLoadingPage?.setPercent(percent);
    CGame.dispatchEvent(e.e12003, percent);
  }

  private onLoginCfgLoaded(): void {
    showStartStep(6);
    Statistics.sendEvt(Statistics.load_login_res);
    service('LoginMgr')?.setSubPackageLoading(false, 3);
    loadNeededPackages([ConstUI.LoginRes, ConstUI.CommonRes], async () => {
      if (!this.knowsNumbers()) await this.loadTables();
      // The login reads the remembered password.
      await secrets.ready();
      CGame.dispatchEvent(e.e12004, LMgr.TN(LOADED_TIP));
      CGame.dispatchEvent(e.e12001);
    });
  }

  /** Whether the language's texts stand under their numbers. Else a table tells their keys. */
  private knowsNumbers(): boolean {
    return App.getKey(LOADED_TIP) !== '';
  }

  /** Tables and maps. */
  loadTables(): Promise<void> {
    this.tables ??= new Promise((done) =>
      loadPacked<Record<string, string>>(GameConfig.GAME_CFG, (files) => {
        this.parseCfg(files);
        done();
      }),
    );
    return this.tables;
  }

  private parseCfg(files: Record<string, string>): void {
    for (const item of resources.groupKeys(GameConfig.LOAD_GAME_CFG)) {
      const name = item.toLowerCase();
      if (files[name]) csvMgr.txt[name] = files[name];
    }
    LMgr.init();
    Statistics.sendEvt(Statistics.parse_zip);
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
