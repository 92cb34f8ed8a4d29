// What the index files know: every resource by name, the sheet that holds a frame, and the groups.
import type { ResourceIndex, ResourceType } from './formats';

export interface Resource {
  name: string;
  type: ResourceType;
  url: string;
  data: unknown;
  /** Who waits for the load under way. */
  waiting: (() => void)[] | null;
}

/** By the resource's own name and by the names of its frames. */
const holders = new Map<string, Resource>();
const groups = new Map<string, readonly string[]>();

const words = (text: string | undefined): string[] => (text ? text.split(',') : []);

/** Entries of a later index replace earlier ones of the same name. */
export function addIndex({ resources, groups: lists }: ResourceIndex, root: string): void {
  for (const { name, type, url, subkeys } of resources) {
    const resource = addResource({ name, type, url: root + url, data: null, waiting: null });
    for (const frame of words(subkeys)) if (!findByName(frame)) holders.set(frame, resource);
  }
  for (const { name, keys } of lists) groups.set(name, words(keys));
}

export function addResource(resource: Resource): Resource {
  holders.set(resource.name, resource);
  return resource;
}

/** The resource of this very name. */
export function findByName(name: string): Resource | undefined {
  const holder = holders.get(name);
  return holder?.name === name ? holder : undefined;
}

/** The resource that holds a key: its name, `name.frame` or a frame's own name. */
export function findHolder(key: string): Resource | undefined {
  const holder = holders.get(key);
  if (holder) return holder;
  const dot = key.indexOf('.');
  return dot > 0 ? findByName(key.slice(0, dot)) : undefined;
}

export const hasGroup = (name: string): boolean => groups.has(name);

export function createGroup(name: string, keys: readonly string[]): void {
  groups.set(name, [...keys]);
}

/** Groups may hold names of other groups. */
export function groupKeys(name: string): readonly string[] {
  return (groups.get(name) ?? []).flatMap((key) =>
    key !== name && groups.has(key) ? groupKeys(key) : [key],
  );
}
