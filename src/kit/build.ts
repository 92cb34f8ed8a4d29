// Makes the members of a component from its description.
import { assembly, type Component, type Member } from './Component';
import { Controller } from './Controller';
import { Drawing } from './Drawing';
import type { ChildDescription, ComponentDescription, NestedDescription } from './description';
import { Group } from './Group';
import { InputText } from './InputText';
import type { KitObject } from './KitObject';
import { List } from './List';
import { Loader } from './Loader';
import { Picture } from './Picture';
import { isPictureFont, PictureText } from './PictureText';
import { packages } from './packages';
import { followPages } from './pages';
import { RichText } from './RichText';
import { TextView } from './TextView';
import { Transition } from './Transition';

/** Parts of buttons, labels and bars that are found by name and don't count as members. */
const OWN_PARTS: Record<string, readonly string[]> = {
  component: [],
  label: ['title', 'icon'],
  button: ['title', 'icon'],
  progressBar: ['title', 'icon', 'bar'],
  slider: ['title', 'icon', 'bar', 'knob'],
};

interface Shelves {
  controller(controller: Controller): void;
  children(children: readonly KitObject[]): void;
  transition(transition: Transition): void;
}

assembly.build = build;

/** Hands the parts over as they are made, and gives the members in binding order. */
export function build(component: Component, description: ComponentDescription, shelves: Shelves): Member[] {
  const controllers = (description.controllers ?? []).map(
    ({ name, pages, start }) => new Controller(name, pages, start),
  );
  for (const controller of controllers) shelves.controller(controller);

  const layouts = description.children;
  const children = layouts.map(makeChild);
  shelves.children(children);
  for (const child of children) component.addChild(child);
  for (const [i, child] of children.entries())
    tie(child, layouts[i] as ChildDescription, component, children);

  const transitions = (description.transitions ?? []).map(
    ({ name, steps }) => new Transition(name, component, steps),
  );
  for (const transition of transitions) shelves.transition(transition);
  startFilms(component, description, transitions);
  if (description.followHeight) followHeight(component, description.followHeight);

  const own = OWN_PARTS[description.kind] ?? [];
  const named = children.filter((child) => child.name && !own.includes(child.name));
  return [...controllers, ...named, ...transitions];
}

function makeChild(layout: ChildDescription): KitObject {
  const child = makeKind(layout);
  child.name = layout.name ?? '';
  child.sourceWidth = layout.width ?? child.width;
  child.sourceHeight = layout.height ?? child.height;
  child.setSize(child.sourceWidth, child.sourceHeight);
  if (layout.pivot) child.setPivot(...layout.pivot);
  child.setXY(layout.x, layout.y);
  if (layout.scale) child.setScale(...layout.scale);
  if (layout.rotation) child.rotation = layout.rotation;
  if (layout.alpha !== undefined) child.alpha = layout.alpha;
  if (layout.visible === false) child.visible = false;
  if (layout.touchable === false) child.touchable = false;
  if (layout.grayed) child.grayed = true;
  if (layout.liesOn && 'liesOn' in child) child.liesOn = layout.liesOn;
  return child;
}

function makeKind(layout: ChildDescription): KitObject {
  switch (layout.kind) {
    case 'component':
      return makeNested(layout.component);
    case 'picture':
      return Object.assign(
        new Picture(layout.picture?.src),
        layout.picture?.color !== undefined && { color: layout.picture.color },
      );
    case 'drawing':
      return new Drawing(layout.drawing);
    case 'loader':
      return Loader.make(layout.loader);
    case 'list':
      return new List(layout.list);
    case 'group':
      return new Group();
    default:
      return makeText(layout);
  }
}

function makeText({ kind, text = {} }: ChildDescription): KitObject {
  const Kind = kind === 'richText' ? RichText : kind === 'input' ? InputText : TextView;
  const made = isPictureFont(text.font) ? new PictureText(text) : new Kind(text);
  if (text.text) made.text = packages.textOf(text.text);
  return made;
}

function makeNested(nested: NestedDescription | undefined): KitObject {
  const made = (nested && packages.createByUrl(nested.src, nested.late)) ?? packages.empty();
  const { title, icon, selected, controllers = {} } = nested ?? {};
  for (const [name, page] of Object.entries(controllers)) {
    const controller = made.getController(name);
    if (controller) controller.selectedIndex = page;
  }
  if (title !== undefined && 'title' in made) made.title = packages.textOf(title);
  if (icon !== undefined && 'icon' in made) made.icon = icon;
  if (selected && 'selected' in made) made.selected = true;
  return made;
}

/** Ties a child to its parent, its neighbours, its group and the pages of the parent. */
function tie(
  child: KitObject,
  layout: ChildDescription,
  parent: Component,
  children: readonly KitObject[],
): void {
  for (const { target, sides } of layout.relations ?? []) {
    const isParent = target < 0;
    (isParent ? parent : children[target])?.ties.push({ follower: child, sides, isParent });
  }
  const group = layout.group === undefined ? undefined : children[layout.group];
  if (group instanceof Group) group.add(child);
  if (layout.pages) followPages(parent, child, layout.pages);
  if (layout.whileEmpty) (parent.getChild(layout.whileEmpty) as List).showWhileEmpty(child);
  const tab = layout.component?.tab;
  const controller = tab && parent.getController(tab.controller);
  if (controller && 'tieToPage' in child) (child as TabButton).tieToPage(controller, tab.page);
}

type TabButton = KitObject & { tieToPage(controller: Controller, page: number): void };

/** Some films begin by themselves when their component is seen. */
function startFilms(
  component: Component,
  { transitions = [] }: ComponentDescription,
  films: Transition[],
): void {
  transitions.forEach(({ auto }, i) => {
    if (auto === undefined) return;
    const start = (): void => films[i]?.play(undefined, undefined, auto);
    component.displayObject.on('addedToStage', start);
    if (component.displayObject.stage) start();
    component.displayObject.on('removedFromStage', () => films[i]?.stop());
  });
}

function followHeight(component: Component, name: string): void {
  component.getChild(name)?.ties.push({ follower: component, sides: ['height'], isParent: false });
}
