// The drawn pieces of text of one look: letters in a colour, or their outlines. Each piece is kept as long as a text shows
// it, and until its ground on the atlas is needed.
import { AFTools } from './AFTools';
import { BORDER, PAGE_HEIGHT, PAGE_WIDTH, type Place } from './AtlasPage';
import type { Extent, Face } from './Face';
import { withSigns } from './pieces';
import { findPlace, usePlace } from './TextAtlas';
import { cssColor } from './TextLook';

/** Single characters are drawn for so many places between two pixels, to be spaced evenly. */
export const PHASES = 4;
/** Pieces wider than a page lie in several tiles of this many pixels. */
const TILE = PAGE_WIDTH - 2 * BORDER;
/** Players pile up marks on letters: a piece is cut where it would cover its neighbours, or where a page ends. */
const HIGHEST = PAGE_HEIGHT / 2 - BORDER;
/** Sizes of the letters, from their middle line: Arabic with all its vowel signs reaches beyond 1.3. */
const REACH = 1.5;
/** Pixels by which outlines and letters overlap. */
const SEAM = 2;
/** Looks with nothing drawn are forgotten when there are this many. */
const MAX_LOOKS = 1000;

const looks = new Map<string, Letters>();

/** `stroke`: outline width, 0 for the letters themselves; `density`: pixels per unit of the text's field. */
export function lettersOf(face: Face, color: number, stroke: number, density: number): Letters {
  const rightToLeft = AFTools.textRTL;
  const name = `${density},${stroke},${color}${rightToLeft ? '<' : '>'}${face.name}`;
  let letters = looks.get(name);
  if (!letters) {
    if (looks.size >= MAX_LOOKS) for (const [other, { isEmpty }] of looks) if (isEmpty) looks.delete(other);
    letters = new Letters(face, color, stroke, density, rightToLeft);
    looks.set(name, letters);
  }
  return letters;
}

export class Letters {
  /** Of each piece by phase and tile: a screen of numbers looks up thousands, so no names are put together for them. */
  private readonly places = new Map<string, (Place | undefined)[]>();

  constructor(
    readonly face: Face,
    private readonly color: number,
    private readonly stroke: number,
    readonly density: number,
    private readonly rightToLeft: boolean,
  ) {}

  get isEmpty(): boolean {
    return this.places.size === 0;
  }

  tilesOf(extent: Extent): number {
    return Math.ceil(this.widthOf(extent) / TILE);
  }

  /** The place of a piece, for the caller to give back; `phase` tells how far between two pixels the piece begins. */
  take(piece: string, phase: number, tile: number): Place {
    const place = this.places.get(piece)?.[phase + tile * PHASES] ?? this.draw(piece, phase, tile);
    usePlace(place);
    return place;
  }

  private keep(piece: string, index: number, place: Place): void {
    const drawn = this.places.get(piece) ?? [];
    drawn[index] = place;
    this.places.set(piece, drawn);
  }

  private forget(piece: string, index: number): void {
    const drawn = this.places.get(piece);
    if (!drawn) return;
    drawn[index] = undefined;
    if (!drawn.some(Boolean)) this.places.delete(piece);
  }

  private draw(piece: string, phase: number, tile: number): Place {
    const { density, stroke } = this;
    const extent = this.face.extentOf(piece);
    const left = this.leftOf(extent) + tile * TILE;
    const reach = Math.min(HIGHEST, Math.ceil((REACH * this.face.size + stroke) * density));
    const top = Math.max(-reach, Math.floor((-extent.above - stroke) * density));
    const width = Math.min(TILE, this.widthOf(extent) - tile * TILE);
    const height = Math.min(reach, Math.ceil((extent.below + stroke) * density)) - top;
    const index = phase + tile * PHASES;
    const place = findPlace({ left, top, width, height, onDropped: () => this.forget(piece, index) });
    this.keep(piece, index, place);

    const { pen } = place.page;
    pen.save();
    pen.beginPath();
    pen.rect(place.start, place.row.start, place.size, place.height);
    pen.clip();
    pen.translate(place.start + BORDER - left + phase / PHASES, place.row.start + BORDER - top);
    pen.scale(density, density);
    this.write(pen, this.rightToLeft ? withSigns(piece) : piece, extent.width);
    pen.restore();
    return place;
  }

  /** In right-to-left languages text is drawn from its right end. */
  private write(pen: CanvasRenderingContext2D, piece: string, width: number): void {
    const { rightToLeft, stroke } = this;
    pen.font = this.face.css;
    pen.textBaseline = 'middle';
    pen.textAlign = rightToLeft ? 'right' : 'left';
    pen.direction = rightToLeft ? 'rtl' : 'ltr';
    pen.strokeStyle = pen.fillStyle = cssColor(this.color);
    pen.lineJoin = 'round';
    const from = rightToLeft ? width : 0;
    if (stroke === 0) {
      pen.fillText(piece, from, 0);
      return;
    }
    pen.lineWidth = stroke * 2;
    pen.strokeText(piece, from, 0);
    // Hollow but for a seam: fading text would let it shine through the letters.
    pen.globalCompositeOperation = 'destination-out';
    pen.fillText(piece, from, 0);
    pen.globalCompositeOperation = 'source-over';
    pen.lineWidth = Math.min(SEAM / this.density, stroke * 2);
    pen.strokeText(piece, from, 0);
  }

  private leftOf({ left }: Extent): number {
    return Math.floor((-left - this.stroke) * this.density);
  }

  /** One pixel more than it needs, for any phase. */
  private widthOf(extent: Extent): number {
    const right = Math.max(extent.width, extent.right) + this.stroke;
    return Math.ceil(right * this.density) + 1 - this.leftOf(extent);
  }
}
