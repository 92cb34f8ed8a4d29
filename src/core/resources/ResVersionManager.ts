// For deployments whose files keep their names when they change: adds a version to every address.
// `ResVersionManager.it().loadConfig(url, start, owner)`, and `initVersion()` before the first index.
import { http, resources } from '#engine/index';

export class ResVersionManager {
  private static readonly instance = new ResVersionManager();
  /** Versions by address. */
  static resVersionData: Readonly<Record<string, string>> = {};

  static it(): ResVersionManager {
    return ResVersionManager.instance;
  }

  loadConfig(url: string, done: () => void, owner: object): void {
    http.getJson(url, (_status, versions) => {
      if (typeof versions === 'object' && versions) ResVersionManager.resVersionData = { ...versions };
      done.call(owner);
    });
  }

  /** A file without a version never comes from a cache. */
  initVersion(): void {
    resources.versionOf = (url) => ResVersionManager.resVersionData[url] || String(Math.random());
  }
}
