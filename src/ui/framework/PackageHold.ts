// Holds on to everything that a UI package needs, for as long as a window or panel lives.
import { LoadAsync } from '#core/resources/LoadAsync';
import { ownFiles } from '#core/resources/neededFiles';
import { resources } from '#engine/index';
import { packages } from '#kit/index';

export class PackageHold {
  private readonly keys: string[] = [];
  private dropped = false;

  constructor(readonly packageName: string) {}

  take(): void {
    for (const key of resources.groupKeys(this.packageName)) {
      this.keys.push(key);
      LoadAsync.it().addResReference(key);
    }
  }

  /** Loads the package's files, then the package, if none is missing; nothing is reported to an owner that has let go meanwhile. */
  load(done: (loaded: boolean) => void): void {
    LoadAsync.it().makeRoom();
    const finish = (): void => {
      if (this.dropped) return;
      const isThere =
        ownFiles(this.packageName).every((key) => resources.get(key)) && packages.add(this.packageName);
      if (!isThere) this.forget();
      done(isThere);
    };
    resources.loadGroup(this.packageName, finish);
  }

  /** What is missing or damaged is asked for again the next time. */
  private forget(): void {
    packages.remove(this.packageName);
    resources.release(this.packageName);
  }

  drop(): void {
    this.dropped = true;
    while (this.keys.length > 0) LoadAsync.it().delResReference(this.keys.pop() as string);
  }
}
