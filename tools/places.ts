// Where buttons and other things stand on the page, for tests that tap them. What can't be tapped yet tells why.
import { CGame } from '#core/hub/CGame';
import { type Container, type DisplayObject, isDeaf } from '#engine/index';
import type { Component, KitObject } from '#kit/index';

export interface Place {
  readonly x: number;
  readonly y: number;
}

/** ms through which a price must have stood on a button. */
const READ = 500;

function isIn(part: DisplayObject | null, whole: DisplayObject | null): boolean {
  for (let at = part; at; at = at.parent) if (at === whole) return true;
  return false;
}

/** What takes taps in an object's place, if something does, such as "btnOk of TipPanel". */
function coverOf(object: DisplayObject, x: number, y: number): string | null {
  const hit = CGame.stageMain.hitTest(x, y);
  if (isIn(hit, object) || isIn(object, hit)) return null;
  const cover: string[] = [];
  for (let at = hit; at; at = at.parent) if (at.name) cover.push(at.name);
  return cover.join(' of ') || 'nothing';
}

/** From the stage to the page. */
export function onPage({ x, y }: Place): Place {
  const { scale, left, top } = CGame.stageMain.layout;
  return { x: x * scale + left, y: y * scale + top };
}

/** Of anything shown. */
export const middleOf = (shown: Pick<DisplayObject, 'width' | 'height' | 'localToGlobal'>): Place =>
  onPage(shown.localToGlobal(shown.width / 2, shown.height / 2));

/** The middle of what can be tapped there. */
function freePlace(shown: DisplayObject, middle: Place): Place {
  const cover = coverOf(shown, middle.x, middle.y);
  if (cover) throw new Error(`it is covered by ${cover}, at ${middle.x}, ${middle.y}`);
  if (isDeaf(middle)) throw new Error('a tap there would still belong to the one before');
  return onPage(middle);
}

/** Icons and rows have hidden buttons by names that their window's own have, such as "btnDelete". */
function findShownPart(whole: KitObject, name: string): KitObject | null {
  if (!('children' in whole)) return null;
  for (const child of (whole as Component).children) {
    if (!child.isShown) continue;
    const found = child.name === name ? child : findShownPart(child, name);
    if (found) return found;
  }
  return null;
}

/** Of a window: "btnOk", or "lstRows/txtName" for the first in a part that is shown. */
function partOf(window: Component, view: Component, path: string): Component {
  let found = window;
  for (const part of path.split('/')) {
    const next = (findShownPart(found, part) ?? found.find(part)) as Component | null;
    if (!next) {
      const parts = (found === window ? view : found).members().map(({ name }) => name);
      throw new Error(`${found.name} has no part ${part}, but ${parts.join(', ') || 'nothing'}`);
    }
    found = next;
  }
  return found;
}

/** Of a button in a window that can be tapped. */
export function placeOf(window: string, button: string): Place {
  const panel = CGame.ui?.getPanelByName(window);
  if (!panel) throw new Error('it has no window');
  // While it moves, a window swallows taps.
  if (!panel.isInited || !panel.touchChildren) throw new Error('its window moves');
  const found = partOf(panel, panel.view, button);
  const place = freePlace(found.displayObject, found.localToGlobal(found.width / 2, found.height / 2));
  if (!found.enabled) throw new Error('it is switched off');
  for (let at: Component | null = found; at; at = at.parent)
    if (at.shownPrice?.isShown && at.shownPrice.seenFor < READ) throw new Error('its price has just come up');
  return place;
}

function findShown(node: DisplayObject, fits: (node: DisplayObject) => boolean): DisplayObject | null {
  if (!node.visible) return null;
  if (fits(node)) return node;
  for (const child of (node as Container).children ?? []) {
    const found = findShown(child, fits);
    if (found) return found;
  }
  return null;
}

/** Of what lies on the map itself, by its display name. Clouds may still lie over it. */
export function placeOnMap(name: string): Place | null {
  const found = findShown(CGame.stageMain, (node) => node.name === name);
  return found && freePlace(found, found.localToGlobal(found.width / 2, found.height / 2));
}

/** Clocks, and what else moves by itself. */
const MOVES = /\d+:\d\d|^x\d/;

/** All that a window says, as one reads it; null while it's closed. */
export function textsOf(window: string): string[] | null {
  const panel = CGame.ui.getPanelByName(window);
  if (!panel) return null;
  const texts: string[] = [];
  findShown(panel.displayObject, ({ text }: DisplayObject & { text?: unknown }) => {
    if (typeof text === 'string' && text && !MOVES.test(text)) texts.push(text);
    return false;
  });
  return texts;
}

/** Where a window shows a text. */
export function placeOfText(window: string, text: string): Place | null {
  const panel = CGame.ui.getPanelByName(window);
  const shows = (node: DisplayObject & { text?: unknown }) =>
    typeof node.text === 'string' && node.text.includes(text);
  const found = panel && findShown(panel.displayObject, shows);
  return found && middleOf(found);
}
