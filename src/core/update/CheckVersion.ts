// The update of native apps: before the start the app loads and unpacks what the installed client lacks; other packs
// come while the player plays.
import { http, resources } from '#engine/index';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { ChannelMgr } from '../channel/ChannelMgr';
import { callShell, onShell, readValue } from '../channel/shell';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { register } from '../registry';
import { LoadAsync } from '../resources/LoadAsync';
import { SceneManager } from '../scenes/SceneManager';
import { Failures } from './failures';
import { type Build, readPublished, type Versions } from './records';
import { SpeedLimit } from './SpeedLimit';
import { backgroundZips, clientZips, markApplied, startZips } from './zips';

/** Names of the app's calls. */
const enum Bridge {
  /**
   * Names with `c2n_` go out through `callShell`, names with `n2c_` come in through `onShell`.
   * They have to match the app letter for letter, odd spellings included.
   */
  AskRoot = 'c2n_url',
  Root = 'n2c_url',
  AskNet = 'c2n_checknet',
  Net = 'n2c_checknet',
  Limit = 'c2n_loadgameLimit',
  Load = 'c2n_loadgame',
  Speed = 'c2n_loadgameSpeed',
  Progress = 'n2c_loadprogress',
  ZipDone = 'n2c_loadDZipOver',
  AllDone = 'n2c_loadgame',
  Failed = 'n2c_downAndZipError',
  AskExit = 'n2c_exiGameTip',
}

/** What a download is for. */
export const enum DownType {
  /** The client itself: the page starts again with it. */
  Client = 1,
  /** Comes while the player plays. */
  Behind = 2,
  /** An established player waits for it. */
  Senior = 3,
}

/** Pages of the update screen. */
export const enum UpdatePage {
  Downloading = 0,
  Starting = 1,
}

/** Told to the channel. */
const enum Report {
  Started = 1,
  Finished = 2,
}

/**
 * Any other state, an empty one included, counts as no network.
 */
const HAS_NET = 'hasNet';

export interface NativeNotice {
  Title: string;
  Content: string;
}

/**
 * The check is a chain of questions and callbacks: `init` asks for the root, `onURL` loads the
 * local records, `onLocalRecords` asks for the network, `onCheckNetCB` fetches the published
 * records, and `versionCB` compares the two sides. The chain ends in `updateComplete`, in a
 * download or in a message to the player. `local` and `current` are what the file lists are worked
 * out from, and `CGame.downData` tells the later callbacks what the running download is for.
 */
export class CheckVersion {
  static {
    register('CheckVersion', this);
  }

  private static instance: CheckVersion | null = null;
  private root = '';
  private local: Versions = { version: { version: '' } };
  /**
   * Until an answer is accepted this has just the empty version record, so no packs are found
   * missing.
   */
  private current: Versions = this.local;
  private onDone: (() => void) | null = null;
  private notices: Record<string, NativeNotice> = {};
  private page = UpdatePage.Downloading;
  /**
   * In milliseconds; 0 until the first download, which is how a start without a download goes
   * unreported.
   */
  private startedAt = 0;
  private readonly failures = new Failures((type) => this.tryAgain(type));
  private readonly speedLimit = new SpeedLimit((downLimit) => callShell(Bridge.Speed, { downLimit }));

  /**
   * The callbacks are registered before `init` can ask anything, so an answer finds its receiver.
   * They read `local` and `current` when they are called, because the check replaces both objects.
   */
  constructor() {
    onShell(Bridge.Root, (root) => this.onURL(root));
    onShell(Bridge.Net, (state) => this.onCheckNetCB(state));
    onShell(Bridge.Progress, (text) => this.onLoadProgress(text));
    onShell(Bridge.ZipDone, (path) => markApplied(path, this.local, this.current, this.build));
    onShell(Bridge.AllDone, () => this.onLoadGame());
    onShell(Bridge.Failed, (text) => this.onDownAndZipError(text));
    onShell(Bridge.AskExit, () => this.failures.askToLeave());
  }

  static it(): CheckVersion {
    CheckVersion.instance ??= new CheckVersion();
    return CheckVersion.instance;
  }

  private get build(): Build {
    const { channelName, packageVersion } = ChannelMgr.it().host;
    return { channel: channelName, version: packageVersion };
  }

  private get hasPacks(): boolean {
    return ChannelMgr.it().host.hasResourcePacks;
  }

  getLocalVersion(): string {
    return this.local.version.version;
  }

  getNativeNotic(language: number): NativeNotice | null {
    return this.notices[language] ?? null;
  }

  // ---- the check -----------------------------------------------------------------------------------------------------

  init(onDone: () => void): void {
    this.onDone = onDone;
    callShell(Bridge.AskRoot);
  }

  /** What comes from the root is run: on the way it must be safe. */
  private onURL(root: string): void {
    // A refused root doesn't hold the player up: the installed client starts. The pattern is
    // case-sensitive, so "HTTPS:" is refused as well.
    if (!/^https:/.test(root) && !GameConfig.get('allowHttpUpdates')) {
      console.warn('the update server isn’t reached over https');
      this.updateComplete();
      return;
    }
    this.root = root;
    // Without pack support these records stay undefined, and the functions that list missing packs
    // then return nothing.
    const packs = this.hasPacks ? ['baseResversion_json', 'exBaseResversion_json', 'resVersion_json'] : [];
    LoadAsync.it().loadList(['version_json', ...packs], this.onLocalRecords, this);
  }

  private onLocalRecords(): void {
    // Gives an object with the one member, or an empty one if the record isn't there. Spread
    // below, an empty object overwrites nothing: without `version_json` the version stays ''.
    const read = <Key extends keyof Versions>(member: Key, key: string): Partial<Pick<Versions, Key>> => {
      const record = resources.get<Versions[Key]>(key);
      return record ? ({ [member]: record } as unknown as Pick<Versions, Key>) : {};
    };
    this.local = {
      ...this.local,
      ...read('version', 'version_json'),
      ...read('baseResVersion', 'baseResversion_json'),
      ...read('exBaseResversion', 'exBaseResversion_json'),
      ...read('resVersion', 'resVersion_json'),
    };
    // Asked last, because the comparison that follows needs the local records in place.
    callShell(Bridge.AskNet);
  }

  private onCheckNetCB(state: string): void {
    if (state !== HAS_NET) {
      this.updateComplete();
      return;
    }
    // The time in the query makes the address differ from earlier ones, so that an old cached
    // answer isn't used. A status other than 200 is passed on as undefined.
    const ask = (file: string, done: (answer: unknown) => void): void =>
      http.getJson(`${this.root}/${file}?${Date.now()}`, (status, value) =>
        done(status === 200 ? value : undefined),
      );
    ask('allVersion.json', (answer) => this.versionCB(answer));
    // Independent of the version answer: until this one arrives, `getNativeNotic` returns null.
    ask('notic.json', (answer) => {
      if (answer) this.notices = answer as Record<string, NativeNotice>;
    });
  }

  private versionCB(answer: unknown): void {
    const published = readPublished(answer);
    // A failed request and an unreadable answer end alike, with the start of the installed client.
    if (!published) {
      this.updateComplete();
      return;
    }
    // The local version record is the fallback: an answer that brings just `baseResVersion` counts
    // as the same client version, not as a new one.
    this.current = { version: this.local.version, ...published };
    const { channel, version } = this.build;
    const isUnderReview = version && this.current.version.tiShenVersion?.[channel]?.[version];
    const isNew = this.current.version.version !== this.local.version.version;
    // With packs the check goes on even when the versions are equal, since packs can be missing on
    // their own.
    if (isUnderReview || !(isNew || this.hasPacks)) {
      this.updateComplete();
      return;
    }
    this.setCheckVersionUIType(UpdatePage.Downloading);
    this.loadNewVersion();
  }

  private loadNewVersion(): void {
    const { local, current, build } = this;
    const isNew = current.version.version !== local.version.version;
    // A newer version that neither the update list nor a fitting package leads to: the player gets
    // a message, and the start doesn't go on.
    if (isNew && build.version && clientZips(local, current).length === 0) {
      this.failures.tellNoPackage();
      return;
    }
    const zips = this.hasPacks ? startZips(local, current, build) : clientZips(local, current);
    if (zips.length > 0) this.download(DownType.Client, zips);
    else {
      this.setCheckVersionUITypeValue(UpdatePage.Starting);
      this.updateComplete();
    }
  }

  /** The start goes on. */
  private updateComplete(): void {
    // Reached after a download when a retry finds nothing left to load; a finished client download
    // reloads the page instead.
    if (this.startedAt) {
      ChannelMgr.it().report({ type: Report.Finished, times: Date.now() - this.startedAt });
    }
    if (!this.build.version) this.onDestroyVersionLoadingUI();
    const done = this.onDone;
    // Cleared before the call, so that a later pass through here can't start the game a second
    // time.
    this.onDone = null;
    done?.();
    // Comes after the callback, so the packs load behind a start that is already under way.
    if (this.hasPacks) this.noUIdownAc();
  }

  // ---- downloads -----------------------------------------------------------------------------------------------------

  private announce(downType: DownType): void {
    CGame.downData = { downLimit: 0, downType };
    callShell(Bridge.Limit, CGame.downData);
  }

  /**
   * The purpose is announced before the files are named, because progress, completion and retries
   * look it up in `CGame.downData`. Each path gets a closing "&": 1.zip and 2.zip become
   * "1.zip&2.zip&". `readPublished` accepts no path with "&" in it, so the text splits cleanly.
   */
  private download(type: DownType, zips: readonly string[]): void {
    this.announce(type);
    this.startedAt = Date.now();
    ChannelMgr.it().report({ type: Report.Started });
    callShell(Bridge.Load, zips.map((path) => `${path}&`).join(''));
  }

  /**
   * Worked out anew at each access. `markApplied` changes `local` as files are unpacked, so a
   * retry gets just the rest.
   */
  private get packs(): string[] {
    return this.hasPacks ? backgroundZips(this.local, this.current, this.build) : [];
  }

  /** Files that can come while the player plays, as one text. */
  exdownZipStr(): string {
    return this.packs.map((path) => `${path}&`).join('');
  }

  noUIdownAc(): void {
    if (this.packs.length === 0) return;
    // Measuring has to be switched on before the first progress report of this download.
    this.speedLimit.begin();
    this.download(DownType.Behind, this.packs);
  }

  /** A player who has come far waits for the packs; without `start` the download under way goes on. */
  seniorPlayerDownAc(start = false): void {
    if (this.packs.length === 0) return;
    if (start) this.download(DownType.Senior, this.packs);
    else this.announce(DownType.Senior);
    this.setCheckVersionUITypeValue(UpdatePage.Downloading);
    CGame.ui.showPanel('CheckVersionWnd');
  }

  /**
   * `type` is what the app named in its failure text; the purpose in `CGame.downData` is looked at
   * first because it may have changed since the download began.
   */
  private tryAgain(type: DownType): void {
    // By now an established player may wait for what was to come behind the game.
    if (CGame.downData.downType === DownType.Senior) this.seniorPlayerDownAc(true);
    else if (type === DownType.Behind) this.noUIdownAc();
    else this.loadNewVersion();
  }

  /** "done&total&file&index&count"; the last three may be missing. */
  private onLoadProgress(text: string): void {
    const [done = '', total = '', file, index, count] = text.split('&');
    // An empty or missing field gives undefined, while "0" gives 0. From "300&1000" come 300 and
    // 1000, and the file, index and count stay undefined.
    const number = (field?: string): number | undefined => (field ? Number.parseInt(field, 10) : undefined);
    const loaded = number(done) ?? 0;
    CGame.dispatchEvent(
      e.e73001,
      loaded,
      number(total) ?? 0,
      file?.replace('.zip', ''),
      number(index),
      number(count),
    );
    if (CGame.downData.downType === DownType.Behind) this.speedLimit.measure(loaded, this.current.version);
  }

  private onDownAndZipError(text: string): void {
    // Without a download so far, or without a text, there is no failure to tell of.
    if (!this.startedAt || !text) return;
    const [error, type] = ['errorType', 'downType'].map((name) => Number(readValue(text, name)));
    // If the server names no number of tries, `tell` falls back to its own default of 3.
    this.failures.tell(error ?? 0, type as DownType, this.current.version.checkDownNum);
  }

  /** All files of the list are unpacked. */
  private onLoadGame(): void {
    const { downType } = CGame.downData;
    // The new client takes effect with the reload, so nothing else may go on in the old page.
    if (downType === DownType.Client) {
      callShell('c2n_reloadgame');
      globalThis.location.reload();
      return;
    }
    // What has come behind the game leaves the screen as it is.
    if (downType !== DownType.Senior) return;
    this.onDestroyVersionLoadingUI();
    service('LoginMgr')?.goGame();
  }

  // ---- the screen ----------------------------------------------------------------------------------------------------

  /** Brings the update screen up, before there is anything else. */
  setCheckVersionUIType(page: UpdatePage): void {
    this.page = page;
    // The update can come before the usual registration. The flag is shared through `CGame` and
    // set first, so the listeners and panels aren't registered twice.
    if (!CGame.initRegistered) {
      CGame.initRegistered = true;
      CGame.initListener();
      service('UIRegister')?.register();
    }
    if (SceneManager.it().getCurSceneConst() !== SceneConsts.Version)
      SceneManager.it().runScene(SceneConsts.Version, false, false);
    CGame.dispatchEvent(e.e73003, page);
  }

  /**
   * Changes the page without touching the scene, so it can also be used while the player is in the
   * game.
   */
  setCheckVersionUITypeValue(page: UpdatePage): void {
    this.page = page;
    CGame.dispatchEvent(e.e73003, page);
  }

  getCheckVersionUIType(): UpdatePage {
    return this.page;
  }

  onDestroyVersionLoadingUI(): void {
    CGame.ui.hidePanelByName('CheckVersionWnd');
  }
}
