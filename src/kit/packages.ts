// The UI packages that are there, what is in them, and the making of their components.
import { Rectangle, resources, type Texture } from '#engine/index';
import type { Component } from './Component';
import { reports } from './clicks';
import type {
  ComponentDescription,
  ComponentKind,
  PackageDescription,
  PictureDescription,
} from './description';

type ComponentClass = new () => Component;

/** Things of a package by name, and by id too. */
interface Shelf<Item> {
  byName: Map<string, Item>;
  byId: Map<string, Item>;
}

interface Package {
  name: string;
  id: string;
  components: Shelf<ComponentDescription>;
  pictures: Shelf<Picture>;
}

interface Picture extends PictureDescription {
  /** In the engine's resources. */
  key: string;
}

export interface FoundPicture {
  texture: Texture | null;
  /** The middle that is stretched. */
  grid: Rectangle | null;
}

const NO_SIZE = { width: 0, height: 0 };
const NO_PICTURE: FoundPicture = { texture: null, grid: null };

const SCHEME = 'ui://';
const ID_LENGTH = 8;

const loaded = new Map<string, Package>();
/** View classes by address, in whichever form they were registered. */
const classes = new Map<string, ComponentClass>();
/** Base classes by kind; filled by the kit's index, since they are made of what this file makes. */
export const kinds = {} as Record<ComponentKind, ComponentClass>;

function shelve<Item extends { id: string }>(items: [name: string, item: Item][]): Shelf<Item> {
  return { byName: new Map(items), byId: new Map(items.map(([, item]) => [item.id, item])) };
}

/** Packages whose parts others use come with their groups: they are taken in when first asked for. */
function packageOf(name: string): Package | null {
  return loaded.get(name) ?? takeIn(name);
}

function takeIn(name: string): Package | null {
  const description = resources.get<PackageDescription>(name);
  if (!description?.components) return null;
  const { id, components, pictures } = description;
  const found: Package = {
    name,
    id,
    components: shelve(components.map((component) => [component.name, component])),
    pictures: shelve(
      Object.entries(pictures).map(([picture, place]) => [
        picture,
        { ...place, key: `${name}_atlas${place.atlas}.${picture}` },
      ]),
    ),
  };
  loaded.set(name, found);
  reports.emit('packageAdded', name);
  return found;
}

/** Both forms of address: "ui://Package/Item", and by ids. The scheme can be left out of the first. */
function find<Item>(url: string, shelfOf: (from: Package) => Shelf<Item>): [Package, Item] | null {
  const address = url.startsWith(SCHEME) ? url.slice(SCHEME.length) : url;
  const slash = address.indexOf('/');
  const isNamed = slash >= 0;
  const from = isNamed ? packageOf(address.slice(0, slash)) : packageById(address.slice(0, ID_LENGTH));
  const item = isNamed
    ? from && shelfOf(from).byName.get(address.slice(slash + 1))
    : from && shelfOf(from).byId.get(address.slice(ID_LENGTH));
  return from && item ? [from, item] : null;
}

function packageById(id: string): Package | null {
  for (const found of loaded.values()) if (found.id === id) return found;
  return null;
}

function findComponent(url: string): [Package, ComponentDescription] | null {
  return find(url, ({ components }) => components);
}

function make([from, component]: [Package, ComponentDescription], late: boolean): Component {
  const Class =
    classes.get(`${SCHEME}${from.id}${component.id}`) ??
    classes.get(`${SCHEME}${from.name}/${component.name}`) ??
    kinds[component.kind];
  const made = new Class();
  if (late) made.buildWhenShown(component);
  else made.buildFrom(component);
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
    return packageOf(name) !== null;
  },

  has(name: string): boolean {
    return loaded.has(name);
  },

  remove(name: string): void {
    if (loaded.delete(name)) reports.emit('packageRemoved', name);
  },

  /** From now on the component is made as an instance of this class, wherever it stands. */
  register(url: string, cls: ComponentClass): void {
    classes.set(url, cls);
  },

  /** Null while the package isn't there: the usual first answer, after which callers load it. */
  create(packageName: string, component: string): Component | null {
    return loaded.has(packageName) ? packages.createByUrl(`${SCHEME}${packageName}/${component}`) : null;
  },

  /** `late`: what is inside comes when a page shows the component. */
  createByUrl(url: string, late = false): Component | null {
    const found = findComponent(url);
    return found && make(found, late);
  },

  urlOf(packageName: string, component: string): string | null {
    const found = findComponent(`${SCHEME}${packageName}/${component}`);
    return found && `${SCHEME}${found[0].id}${found[1].id}`;
  },

  /** The size that a component is laid out with. */
  sizeOf(url: string): { width: number; height: number } {
    return findComponent(url)?.[1] ?? NO_SIZE;
  },

  pictureOf(url: string): FoundPicture {
    const picture = find(url, ({ pictures }) => pictures)?.[1];
    if (!picture) return NO_PICTURE;
    const texture = resources.get<Texture>(picture.key);
    return { texture, grid: picture.grid ? new Rectangle(...picture.grid) : null };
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
