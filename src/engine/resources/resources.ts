// Files by name: what the index knows, what is loaded, and the loads under way. Nothing missing ever throws.
import { Texture } from '../display/Texture';
import type { ResourceIndex, ResourceType } from './formats';
import { loaders, Sheet } from './loaders';

interface Resource {
  name: string;
  type: ResourceType;
  url: string;
  data: unknown;
  /** Callbacks of the load under way. */
  waiting: ((data: unknown) => void)[] | null;
  frames: readonly string[];
}

const MAX_PARALLEL = 6;
const MAX_RETRIES = 5;
/** ms before the second retry; the first comes at once, each later pause is twice as long. */
const PAUSE = 200;

const known = new Map<string, Resource>();
/** The sheet that holds a frame, by the frame's own name. */
const holders = new Map<string, Resource>();
const groups = new Map<string, readonly string[]>();
const queue: Resource[] = [];
let loading = 0;

const words = (text: string | undefined): string[] => (text ? text.split(',') : []);

function addIndex({ resources: files, groups: lists }: ResourceIndex, root: string): void {
  for (const { name, type, url, subkeys } of files) {
    const frames = words(subkeys);
    const resource = { name, type, url: root + url, data: null, waiting: null, frames };
    known.set(name, resource);
    for (const frame of frames) holders.set(frame, resource);
  }
  for (const { name, keys } of lists) groups.set(name, words(keys));
}

function find(key: string): Resource | undefined {
  const direct = known.get(key) ?? holders.get(key);
  if (direct) return direct;
  const dot = key.indexOf('.');
  return dot > 0 ? known.get(key.slice(0, dot)) : undefined;
}

function dataOf(key: string): unknown {
  const resource = find(key);
  if (!resource || resource.name === key) return resource?.data ?? null;
  if (!(resource.data instanceof Sheet)) return null;
  const { textures } = resource.data;
  return textures.get(key) ?? textures.get(key.slice(resource.name.length + 1)) ?? null;
}

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

async function fetchWithRetries({ type, url }: Resource): Promise<unknown> {
  const address = resources.versionOf ? versioned(url, resources.versionOf(url)) : url;
  for (let retry = 0; retry <= MAX_RETRIES; retry++) {
    if (retry > 1) await pause(PAUSE * 2 ** (retry - 2));
    try {
      return await loaders[type](address);
    } catch (error) {
      if (retry === MAX_RETRIES) console.warn(`not loaded: ${url}`, error);
    }
  }
  return null;
}

const versioned = (url: string, version: string): string =>
  `${url}${url.includes('?') ? '&' : '?'}v=${version}`;

function startNext(): void {
  while (loading < MAX_PARALLEL) {
    const resource = queue.shift();
    if (!resource) return;
    loading++;
    void fetchWithRetries(resource).then((data) => {
      loading--;
      resource.data = data;
      const waiting = resource.waiting ?? [];
      resource.waiting = null;
      startNext();
      for (const call of waiting) {
        try {
          call(data);
        } catch (error) {
          console.error(error);
        }
      }
    });
  }
}

function loadResource(resource: Resource, done: (data: unknown) => void): void {
  if (resource.data !== null) done(resource.data);
  else if (resource.waiting) resource.waiting.push(done);
  else {
    resource.waiting = [done];
    queue.push(resource);
    startNext();
  }
}

function free(resource: Resource | undefined): void {
  if (!resource) return;
  const { data } = resource;
  resource.data = null;
  if (data instanceof Sheet || data instanceof Texture) data.dispose();
}

/** Groups may hold names of other groups. */
function members(name: string): readonly string[] {
  return (groups.get(name) ?? []).flatMap((key) => (key !== name && groups.has(key) ? members(key) : [key]));
}

export const resources = {
  /** Gives the version that is added to an address. */
  versionOf: null as ((url: string) => string) | null,

  /** Entries of a later index replace earlier ones of the same name. */
  loadIndex(url: string, root: string, done: (ok: boolean) => void): void {
    loaders.json(url).then(
      (index) => {
        addIndex(index as ResourceIndex, root);
        done(true);
      },
      () => done(false),
    );
  },

  addIndex,

  /** Whether the index knows the resource or frame; loads nothing. */
  has(key: string): boolean {
    return known.has(key) || holders.has(key) || find(key) !== undefined;
  },

  /** The resource that holds a key: a name, `name.frame` or a frame's own name. */
  resourceOf(key: string): string | null {
    return find(key)?.name ?? null;
  },

  /** What is loaded, or null; starts no load. */
  get<T = unknown>(key: string): T | null {
    return dataOf(key) as T | null;
  },

  /** Calls back with the data, at once when it is loaded, and with null when it can't be had. */
  load<T = unknown>(key: string, done?: (data: T | null, key: string) => void, owner?: object): void {
    const resource = find(key);
    if (resource) loadResource(resource, () => done?.call(owner, dataOf(key) as T | null, key));
    else done?.call(owner, null, key);
  },

  groupKeys: members,

  hasGroup(name: string): boolean {
    return groups.has(name);
  },

  createGroup(name: string, keys: readonly string[]): void {
    groups.set(name, [...keys]);
  },

  /** Always completes, and names what couldn't be had. */
  loadGroup(
    name: string,
    done: (failed: readonly string[]) => void,
    progress?: (done: number, total: number) => void,
  ): void {
    const keys = members(name);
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

  /** Frees a resource, or all of a group. */
  release(name: string): void {
    if (groups.has(name)) for (const key of members(name)) free(known.get(key));
    else free(known.get(name));
  },

  /** Puts in what code has made: pictures drawn at run time, and fixtures. */
  put(name: string, data: unknown): void {
    const resource = known.get(name);
    if (resource) resource.data = data;
    else known.set(name, { name, type: 'json', url: '', data, waiting: null, frames: [] });
  },
};
