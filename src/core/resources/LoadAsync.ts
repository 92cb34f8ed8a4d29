// Loads resources and counts who uses them. What nobody refers to goes at the next sweep.
import { pictureMemory, resources } from '#engine/index';
import { packages } from '#kit/index';
import { CGame } from '../hub/CGame';
import { QDictionary } from '../runtime/QDictionary';
import { TimerManager } from '../runtime/TimerManager';

/** ms */
const SWEEP = 15_000;

/** Bytes of pictures; phones with 2 GB bear some 250 MB, and a large window brings 40. */
const MOST = 180e6;

const PINNED = [
  'CommonRes',
  'SceneRes',
  'SceneRes_atlas0',
  'CommBg',
  'ItemA_json',
  'ItemB_json',
  'ItemC_json',
  'ItemD_json',
  'ItemE_json',
  'ItemF_json',
  'bgHeroPub_png',
  'normalFont_fnt',
  'skillFont_fnt',
  'critFont_fnt',
  'fight_small_jpg',
];

const isPinned = (name: string): boolean => PINNED.includes(name) || name.startsWith('CommonRes_atlas');

export class LoadAsync {
  private static instance: LoadAsync | null = null;
  readonly resRef = new QDictionary<number>();

  static it(): LoadAsync {
    if (!LoadAsync.instance) {
      LoadAsync.instance = new LoadAsync();
      TimerManager.it().doTimer(SWEEP, 0, LoadAsync.instance.dropUnused, LoadAsync.instance);
    }
    return LoadAsync.instance;
  }

  load<T>(
    key: string,
    done: (data: T | null, key: string) => void,
    owner: object,
    addReference = false,
  ): void {
    resources.load<T>(key, done, owner);
    if (addReference) this.addResReference(key);
  }

  /** One after the other. An empty list never calls back. */
  loadList(keys: readonly string[], done: () => void, owner: object): void {
    const next = (index: number): void => {
      const key = keys[index];
      if (key === undefined) done.call(owner);
      else resources.load(key, () => next(index + 1));
    };
    if (keys.length > 0) next(0);
  }

  /** A part of a sheet counts for the whole sheet; unknown keys don't count. */
  addResReference(key: string): void {
    const name = resources.resourceOf(key);
    if (name) this.resRef.set(name, (this.resRef.get(name) ?? 0) + 1);
  }

  delResReference(key: string): boolean {
    const name = resources.resourceOf(key);
    const count = name ? (this.resRef.get(name) ?? 0) : 0;
    if (!name || count === 0) return false;
    this.resRef.set(name, count - 1);
    return true;
  }

  getResReference(name: string): number | null {
    return this.resRef.get(name);
  }

  clearAllRes(): void {
    for (const name of this.resRef.keys) this.delResReference(name);
  }

  /** Before new pictures come: who opens one window after the other is faster than the sweep. */
  makeRoom(): void {
    if (pictureMemory() > MOST) this.dropUnused();
  }

  /** By itself every few seconds, and whenever much has gone at once. */
  dropUnused(): void {
    for (const name of this.resRef.keys) {
      if ((this.resRef.get(name) ?? 0) > 0 || name === CGame.LOGO_URL || isPinned(name)) continue;
      // What is still on its way goes once it is here.
      if (resources.get(name) === null) continue;
      this.resRef.remove(name);
      if (packages.has(name)) packages.remove(name);
      resources.release(name);
    }
  }
}
