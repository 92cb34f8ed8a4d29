// Files by name: what the index knows, what is loaded, and the loads under way. Nothing missing ever throws.
import {
  addIndex,
  addResource,
  createGroup,
  findByName,
  findHolder,
  groupKeys,
  hasGroup,
  type Resource,
} from './catalogue';
import type { ResourceIndex } from './formats';
import { bringAhead, Sheet } from './loaders';
import { loadFile, whenLineIsFree, whenLoaded } from './loading';
import { versions } from './readFile';

/** What a key means within the resource that holds it. */
function dataOf({ name, data }: Resource, key: string): unknown {
  if (name === key) return data;
  return data instanceof Sheet
    ? (data.textures.get(key) ?? data.textures.get(key.slice(name.length + 1)) ?? null)
    : null;
}

/** Some servers answer with a page of their own instead of a missing file. */
const isIndex = (value: unknown): value is ResourceIndex =>
  ['resources', 'groups'].every((key) => Array.isArray((value as Record<string, unknown> | null)?.[key]));

function free(resource: Resource): void {
  const held = resource.data as { dispose?: () => void } | null;
  resource.data = null;
  held?.dispose?.();
}

export const resources = {
  /** Gives the version that is added to an address. */
  get versionOf(): ((url: string) => string) | null {
    return versions.of;
  },

  set versionOf(rule: ((url: string) => string) | null) {
    versions.of = rule;
  },

  addIndex,

  loadIndex(url: string, root: string, done: (ok: boolean) => void): void {
    void loadFile('json', url).then((index) => {
      const isOne = isIndex(index);
      if (isOne) addIndex(index, root);
      done(isOne);
    });
  },

  /** Whether the index knows the resource or frame; loads nothing. */
  has(key: string): boolean {
    return findHolder(key) !== undefined;
  },

  /** The resource that holds a key: a name, `name.frame` or a frame's own name. */
  resourceOf(key: string): string | null {
    return findHolder(key)?.name ?? null;
  },

  /** What is loaded, or null; starts no load. */
  get<T = unknown>(key: string): T | null {
    const resource = findHolder(key);
    return resource ? (dataOf(resource, key) as T | null) : null;
  },

  /** Calls back with the data, at once when it is loaded, and with null when it can't be had. */
  load<T = unknown>(key: string, done?: (data: T | null, key: string) => void, owner?: object): void {
    const resource = findHolder(key);
    if (resource) whenLoaded(resource, () => done?.call(owner, dataOf(resource, key) as T | null, key));
    else done?.call(owner, null, key);
  },

  /** As `load`, but leaves the line to others first: for what may come late, such as music. */
  loadLast(key: string, done?: (data: unknown, key: string) => void, owner?: object): void {
    whenLineIsFree(() => resources.load(key, done, owner));
  },

  /** Brings a picture's files while the line is free. Until it's loaded, it takes hardly any memory. */
  bringAhead(key: string): void {
    const resource = findHolder(key);
    if (resource?.data !== null) return;
    const { type, url } = resource;
    whenLineIsFree(() => void loadFile(type, url, () => bringAhead(type, url)));
  },

  groupKeys,
  hasGroup,
  createGroup,

  /** Always completes, and names what couldn't be had. */
  loadGroup(
    name: string,
    done: (failed: readonly string[]) => void,
    progress?: (done: number, total: number) => void,
  ): void {
    const keys = groupKeys(name);
    const failed: string[] = [];
    let count = 0;
    if (keys.length === 0) done(failed);
    for (const key of keys) {
      resources.load(key, (data) => {
        if (data === null) failed.push(key);
        count++;
        progress?.(count, keys.length);
        if (count === keys.length) done(failed);
      });
    }
  },

  /** Frees a resource, or, when only a group has this name, all that the group holds. */
  release(name: string): void {
    const resource = findByName(name);
    if (resource) free(resource);
    else for (const key of groupKeys(name)) if (key !== name) resources.release(key);
  },

  /** Puts in what code has made: pictures drawn at run time, and fixtures. */
  put(name: string, data: unknown): void {
    const resource = findByName(name);
    if (resource) resource.data = data;
    else addResource({ name, type: 'json', url: '', data, waiting: null });
  },
};
