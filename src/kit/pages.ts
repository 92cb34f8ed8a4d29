// What a controller's pages change of a child: looks and place of each page; other pages keep the child's own.
import type { Component } from './Component';
import type { PageDescription } from './description';
import type { KitObject } from './KitObject';

interface Changes {
  xy: [number, number];
  size: [number, number];
  color: number;
  text: string;
  icon: string;
  alpha: number;
}

type Changeable = KitObject & { color?: number; text?: string; title?: string; url?: string; icon?: string };

/** How each property is read and written. */
const PROPERTIES: {
  [Key in keyof Changes]: [(o: Changeable) => Changes[Key], (o: Changeable, v: Changes[Key]) => void];
} = {
  xy: [(o) => [o.x, o.y], (o, [x, y]) => o.setXY(x, y)],
  size: [(o) => [o.width, o.height], (o, [width, height]) => o.setSize(width, height)],
  color: [(o) => o.color ?? 0, (o, color) => Object.assign(o, { color })],
  text: [
    (o) => o.text ?? o.title ?? '',
    (o, text) => Object.assign(o, 'text' in o ? { text } : { title: text }),
  ],
  icon: [(o) => o.url ?? o.icon ?? '', (o, url) => Object.assign(o, 'url' in o ? { url } : { icon: url })],
  alpha: [(o) => o.alpha, (o, alpha) => void Object.assign(o, { alpha })],
};

export function followPages(
  parent: Component,
  child: KitObject,
  descriptions: readonly PageDescription[],
): void {
  const visibleOn = descriptions.filter((description) => description.visible);
  const checkVisible = (): void =>
    child.setShown(
      'byPages',
      visibleOn.every(({ controller, visible }) =>
        visible?.includes(parent.getController(controller)?.selectedIndex ?? 0),
      ),
    );
  for (const description of descriptions) {
    const controller = parent.getController(description.controller);
    if (!controller) continue;
    if (description.visible) controller.follow(checkVisible);
    const { grayed } = description;
    if (grayed) controller.follow((page) => Object.assign(child, { grayed: grayed.includes(page) }));
    for (const key of Object.keys(PROPERTIES) as (keyof Changes)[]) {
      const values = description[key];
      if (values) controller.follow(changer(child, key, values));
    }
  }
}

function changer<Key extends keyof Changes>(
  child: Changeable,
  key: Key,
  values: Record<number, Changes[Key]>,
): (page: number) => void {
  const [read, write] = PROPERTIES[key];
  let own: Changes[Key] | undefined;
  return (page) => {
    const value = values[page];
    if (value !== undefined) {
      own ??= read(child);
      write(child, value);
    } else if (own !== undefined) {
      write(child, own);
      own = undefined;
    }
  };
}
