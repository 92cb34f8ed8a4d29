// Loads the resource indexes and groups of the start-up.
import { resources } from '#engine/index';
import { loadNeededIndex } from './neededFiles';

export class ResourceUtils {
  private static readonly instance = new ResourceUtils();
  private waiting: { file: string; root: string }[] = [];

  static it(): ResourceUtils {
    return ResourceUtils.instance;
  }

  /** Names an index file for the next `loadConfig`. */
  addConfig(file: string, root: string): void {
    this.waiting.push({ file, root });
  }

  /**
   * Takes the named indexes in order, one at a time: each that arrives calls this again, and
   * `done` runs once none is left, at once if none was named. `loadNeededIndex` repeats a failed
   * one until it comes, so that one holds up the rest and `done`.
   */
  loadConfig(done: () => void, owner: object): void {
    const index = this.waiting.shift();
    if (index) loadNeededIndex(index.root + index.file, index.root, () => this.loadConfig(done, owner));
    else done.call(owner);
  }

  loadGroup(
    name: string,
    done: () => void,
    progress: ((loaded: number, total: number) => void) | null,
    owner: object,
  ): void {
    resources.loadGroup(
      name,
      (failed) => {
        // Failures are only logged: `done` runs even if files are missing, and it isn't told
        // which.
        if (failed.length > 0) console.warn(`${name}资源组有资源加载失败`, failed);
        done.call(owner);
      },
      progress?.bind(owner),
    );
  }

  /** Loads resources and groups as one group. */
  loadGroups(
    name: string,
    keys: readonly string[],
    done: () => void,
    progress: ((loaded: number, total: number) => void) | null,
    owner: object,
  ): void {
    resources.createGroup(name, keys);
    this.loadGroup(name, done, progress, owner);
  }
}
