// What a controller's pages change of a child: looks and place on some pages; on the others it has its own.
import type { Component } from './Component';
import type { PageDescription } from './description';
import { Hidden, type KitObject } from './KitObject';

type Properties = Record<string, unknown>;
type Values = Record<number, number | string | readonly number[]>;

/** The properties behind each entry of the description. */
const PROPERTIES: [entry: keyof PageDescription, ...properties: string[]][] = [
  ['xy', 'laidX', 'laidY'],
  ['size', 'laidWidth', 'laidHeight'],
  ['alpha', 'alpha'],
  ['color', 'color'],
  // Texts and loaders, else what buttons and labels call them.
  ['text', 'text'],
  ['text', 'title'],
  ['icon', 'url'],
  ['icon', 'icon'],
];

/** What code writes here on one page isn't meant for that page alone. */
const WRITTEN_BY_CODE = new Set(['color', 'text', 'title', 'url', 'icon']);

export function followPages(
  parent: Component,
  child: KitObject,
  descriptions: readonly PageDescription[],
): void {
  const shownOn = descriptions.filter(({ visible }) => visible);
  const updateShown = (): void =>
    child.setHidden(
      Hidden.byPages,
      !shownOn.every(({ controller, visible }) =>
        visible?.includes(parent.getController(controller)?.selectedIndex ?? 0),
      ),
    );
  for (const description of descriptions) {
    const { visible, grayed } = description;
    const controller = parent.getController(description.controller);
    if (!controller) continue;
    if (visible) controller.follow(updateShown);
    if (grayed)
      controller.follow((page) => {
        child.grayed = grayed.includes(page);
      });
    for (const [entry, ...properties] of PROPERTIES) {
      const values = description[entry] as Values | undefined;
      if (!values) continue;
      properties.forEach((property, i) => {
        if (property in child)
          controller.follow(changer(child as unknown as Properties, property, values, i));
      });
    }
  }
}

/** Places and sizes are pairs. */
function valueOn(page: number, values: Values, place: number): unknown {
  const value = values[page];
  return typeof value === 'object' ? value[place] : value;
}

function changer(
  object: Properties,
  property: string,
  values: Values,
  place: number,
): (page: number) => void {
  let own: unknown;
  let ofPage: unknown;
  return (page) => {
    const present = object[property];
    if (ofPage === undefined || (WRITTEN_BY_CODE.has(property) && present !== ofPage)) own = present;
    const value = valueOn(page, values, place);
    if (value !== undefined || ofPage !== undefined) object[property] = value ?? own;
    ofPage = value;
  };
}
