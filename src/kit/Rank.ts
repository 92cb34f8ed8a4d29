// Keeps things beside or below each other together: what is hidden or empty leaves no gap, short texts and lists take no
// more room than they need, and the frame of a dialog becomes as small as what it holds.
import { AFTools } from '#engine/index';
import type { Component } from './Component';
import type { Hold, RankDescription, RankPart } from './description';
import type { KitObject } from './KitObject';
import type { List } from './List';
import { type Extent, spread } from './spread';
import type { TextView } from './TextView';

const ABSENT = -1;
/** Room for what an empty list says. */
const EMPTY_LIST = 160;
/** Sizes that never agree don't hold up the game. */
const ROUNDS = 8;
/** Letters such as "y" reach so far below the last line. */
const TAILS = 8;
/** How much of its part's growth moves a child. */
const SHARES: Readonly<Record<Hold, number>> = { start: 0, grow: 0, center: 0.5, end: 1 };

interface Part {
  objects: readonly KitObject[];
  plan: RankPart;
  /** Where the layout has it, with all others there. */
  place: Extent;
  /** How much it asks for at the moment. */
  size: number;
  /** How far it has been moved and stretched. */
  moved: number;
  stretched: number;
}

export class Rank {
  private readonly parts: readonly Part[];
  private readonly frame: readonly KitObject[];
  /** By how much the frame is smaller. */
  private spare = 0;
  /** From the beginning of the first to the end of the last. */
  private taken: number;
  private isClosing = false;
  /** Since it has last looked at its parts. */
  private isAsked = false;

  constructor(
    private readonly plan: RankDescription,
    children: readonly KitObject[],
    private readonly earlier: readonly Rank[],
  ) {
    const objectsAt = (places: number[] = []) => places.flatMap((place) => children[place] ?? []);
    const places = spread(plan, plan.parts);
    this.frame = objectsAt(plan.frame);
    this.taken = lengthOf(places);
    this.parts = plan.parts.map((part, i) => ({
      objects: objectsAt(part.children),
      plan: part,
      place: places[i] as Extent,
      size: part.size,
      moved: 0,
      stretched: 0,
    }));
  }

  /** To be called when something in it was shown, hidden or written. Moving its parts may cause further calls. */
  close(): void {
    this.isAsked = true;
    if (this.isClosing) return;
    this.isClosing = true;
    for (let round = 0; this.isAsked && round < ROUNDS; round++) {
      this.isAsked = false;
      this.closeOnce();
    }
    this.isClosing = false;
  }

  private closeOnce(): void {
    let isSame = true;
    for (const part of this.parts) {
      const size = this.sizeOf(part);
      isSame &&= size === part.size;
      part.size = size;
    }
    if (isSame) return;
    const present = this.parts.filter(({ size }) => size !== ABSENT);
    const extents = this.share(present);
    for (const [i, part] of present.entries()) this.put(part, extents[i] as Extent);
    this.taken = lengthOf(extents);
    if (this.frame.length > 0) this.fitFrame();
  }

  /** Lists grow only as far as they have rows. */
  private share(present: readonly Part[]): Extent[] {
    const sharers = present.map(({ size, plan }) => ({ size: Math.min(size, plan.size), grows: plan.grows }));
    const extents = spread(this.plan, sharers);
    const isFull = present.map(
      ({ size, plan }, i) => plan.holdsOnly === 'scrolled' && size < (extents[i]?.size ?? 0),
    );
    if (!isFull.includes(true)) return extents;
    return spread(
      this.plan,
      present.map(({ size }, i) => (isFull[i] ? { size } : (sharers[i] as Extent & { grows?: true }))),
    );
  }

  private sizeOf({ objects, plan, place }: Part): number {
    const { holdsOnly, size, inner } = plan;
    if (!objects.some((object) => object.isShown && !(isText(object) && object.text === ''))) return ABSENT;
    if (inner !== undefined) return this.earlier[inner]?.taken ?? size;
    if (!holdsOnly) return size;
    let largest = holdsOnly === 'scrolled' ? EMPTY_LIST : 0;
    for (const object of objects) {
      if (!object.isShown) continue;
      if (holdsOnly === 'texts') largest = Math.max(largest, Math.min(size, (object as TextView).textWidth));
      else largest = Math.max(largest, place.size - object.sourceHeight + contentOf(object));
    }
    return largest;
  }

  private put(part: Part, { at, size }: Extent): void {
    const { objects, plan, place } = part;
    const margin = plan.holdsOnly === 'texts' ? marginOf(objects[0] as TextView, plan.size - size) : 0;
    const moved = at - place.at - margin;
    const stretched = plan.grows ? size - place.size : 0;
    const [further, larger] = [moved - part.moved, stretched - part.stretched];
    part.moved = moved;
    part.stretched = stretched;
    for (const [i, object] of objects.entries()) {
      const hold = plan.holds?.[i] ?? 'grow';
      this.change(object, 'carry', further + larger * SHARES[hold]);
      if (hold === 'grow') this.change(object, 'stretch', larger);
    }
  }

  private fitFrame(): void {
    const spare = this.plan.size - this.taken;
    const more = spare - this.spare;
    this.spare = spare;
    for (const object of this.frame) {
      this.change(object, 'carry', more / 2);
      this.change(object, 'stretch', -more);
    }
  }

  private change(object: KitObject, how: 'carry' | 'stretch', by: number): void {
    if (by === 0) return;
    if (this.plan.side === 'x') object[how](by, 0);
    else object[how](0, by);
  }
}

function lengthOf(extents: readonly Extent[]): number {
  const [first, last] = [extents[0], extents.at(-1)];
  return first && last ? last.at + last.size - first.at : 0;
}

function contentOf(object: KitObject): number {
  if ('isList' in object) return (object as List).rowsHeight;
  const pane = 'scrollPane' in object ? (object as Component).scrollPane : null;
  return pane ? pane.contentHeight + TAILS : 0;
}

const isText = (object: KitObject): object is TextView => 'textWidth' in object;

/** Between the beginning of a text's place and its first letter. */
function marginOf({ align }: TextView, spare: number): number {
  if (align === 'center') return spare / 2;
  return (align === 'right') !== AFTools.textRTL ? spare : 0;
}
