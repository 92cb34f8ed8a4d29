// The UI packages that are there, and the making of their components.
import { resources } from '#engine/index';
import type { Component } from './Component';
import type { ComponentDescription, ComponentKind, PackageDescription } from './description';

type ComponentClass = new () => Component;

interface Package {
  description: PackageDescription;
  byName: Map<string, ComponentDescription>;
  byId: Map<string, ComponentDescription>;
}

const ID_LENGTH = 8;

const loaded = new Map<string, Package>();
/** View classes by address, with the package's and the component's id. */
const classes = new Map<string, ComponentClass>();
/** Base classes by kind; filled by the kit's index, since they are made of what this file makes. */
export const kinds = {} as Record<ComponentKind, ComponentClass>;

/** Both forms of address: by ids, and "ui://Package/Component". */
function find(url: string): [Package, ComponentDescription] | null {
  const address = url.slice('ui://'.length);
  const slash = address.indexOf('/');
  if (slash >= 0) return findByName(address.slice(0, slash), address.slice(slash + 1));
  const id = address.slice(0, ID_LENGTH);
  for (const found of loaded.values()) {
    const component = found.description.id === id && found.byId.get(address.slice(ID_LENGTH));
    if (component) return [found, component];
  }
  return null;
}

function findByName(packageName: string, name: string): [Package, ComponentDescription] | null {
  const found = loaded.get(packageName) ?? addLoaded(packageName);
  const component = found?.byName.get(name);
  return found && component ? [found, component] : null;
}

/** Packages whose parts others use come with their groups: they are taken in when first asked for. */
function addLoaded(name: string): Package | null {
  const description = resources.get<PackageDescription>(name);
  if (!description?.components) return null;
  const entries = description.components;
  const added: Package = {
    description,
    byName: new Map(entries.map((component) => [component.name, component])),
    byId: new Map(entries.map((component) => [component.id, component])),
  };
  loaded.set(name, added);
  return added;
}

function make([{ description }, component]: [Package, ComponentDescription]): Component {
  const Class = classes.get(`ui://${description.id}${component.id}`) ?? kinds[component.kind];
  const made = new Class();
  made.onBuilt(component);
  return made;
}

export const packages = {
  /** Texts of layouts that begin with "@" are keys of the language table. */
  textSource: (key: string): string => key,

  textOf(text: string): string {
    return text.startsWith('@') ? packages.textSource(text.slice(1)) : text;
  },

  /** Takes in a package whose description is loaded. */
  add(name: string): boolean {
    return loaded.has(name) || addLoaded(name) !== null;
  },

  has(name: string): boolean {
    return loaded.has(name);
  },

  remove(name: string): void {
    loaded.delete(name);
  },

  /** From now on the component is made as an instance of this class, wherever it stands. */
  register(url: string, cls: ComponentClass): void {
    classes.set(url, cls);
  },

  /** Null while the package isn't there: the usual first answer, after which callers load it. */
  create(packageName: string, component: string): Component | null {
    const found = loaded.has(packageName) ? findByName(packageName, component) : null;
    return found && make(found);
  },

  createByUrl(url: string): Component | null {
    const found = find(url);
    return found && make(found);
  },

  urlOf(packageName: string, component: string): string | null {
    const found = findByName(packageName, component);
    return found && `ui://${found[0].description.id}${found[1].id}`;
  },

  /** An empty component, for what code puts there. */
  empty(): Component {
    return new kinds.component();
  },
};

/** A view class: the component that it stands for is told by its statics. */
export interface ViewClass<V extends Component> {
  new (): V;
  readonly URL: string;
  readonly PACKAGE: string;
  readonly COMPONENT: string;
}

export function createView<V extends Component>({ PACKAGE, COMPONENT }: ViewClass<V>): V | null {
  return packages.create(PACKAGE, COMPONENT) as V | null;
}
