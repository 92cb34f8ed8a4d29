// Keeps drawn texts side by side on a few large canvases, so that a whole screen of text is one draw call. Equal texts
// share a place; places that nobody uses are given away again, row by row.
import { CanvasSource } from 'pixi.js';
import { renderer } from '../stage/renderer';

export interface Place {
  page: Page;
  x: number;
  y: number;
  width: number;
  height: number;
  key: string;
  users: number;
  row: Row;
}

interface Row {
  y: number;
  height: number;
  /** Where the free part begins. */
  x: number;
  used: number;
  places: Place[];
}

const PAGE_SIZE = 1024;
/** A row may be this much higher than what it holds. */
const MAX_WASTE = 1.35;

type Pen = OffscreenCanvasRenderingContext2D;

class Page {
  readonly source: CanvasSource;
  readonly pen: Pen;
  private readonly rows: Row[] = [];
  private bottom = 0;
  /** Rows of pixels that the graphics card hasn't seen. */
  private changedFrom = Infinity;
  private changedTo = 0;
  private uploaded = false;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    const canvas = new OffscreenCanvas(width, height);
    this.pen = canvas.getContext('2d', { willReadFrequently: true }) as Pen;
    this.source = new CanvasSource({ resource: canvas as never, resolution: 1, autoDensity: false });
    this.source.alphaMode = 'premultiply-alpha-on-upload';
  }

  get isUnused(): boolean {
    return this.rows.every((row) => row.used === 0);
  }

  place(key: string, width: number, height: number, forget: (place: Place) => void): Place | null {
    const row = this.findRow(width, height, forget);
    if (!row) return null;
    const place: Place = { page: this, x: row.x, y: row.y, width, height, key, users: 0, row };
    row.x += width;
    row.places.push(place);
    this.pen.clearRect(place.x, place.y, width, height);
    this.changedFrom = Math.min(this.changedFrom, place.y);
    this.changedTo = Math.max(this.changedTo, place.y + height);
    return place;
  }

  private findRow(width: number, height: number, forget: (place: Place) => void): Row | null {
    const fitting = this.rows.filter((row) => row.height >= height && row.height <= height * MAX_WASTE);
    const open = fitting.find((row) => row.x + width <= this.width);
    if (open) return open;
    const unused = fitting.find((row) => row.used === 0);
    if (unused) {
      unused.places.forEach(forget);
      unused.places = [];
      unused.x = 0;
      return unused;
    }
    if (this.bottom + height > this.height) return null;
    const row: Row = { y: this.bottom, height, x: 0, used: 0, places: [] };
    this.bottom += height;
    this.rows.push(row);
    return row;
  }

  /** Forgets all rows of a page that nobody uses. */
  clear(forget: (place: Place) => void): void {
    for (const row of this.rows) row.places.forEach(forget);
    this.rows.length = 0;
    this.bottom = 0;
  }

  /** Sends only the changed rows of pixels. */
  upload(): void {
    if (this.changedTo === 0) return;
    const [from, to] = [this.changedFrom, this.changedTo];
    this.changedFrom = Infinity;
    this.changedTo = 0;
    const { gl, texture } = renderer();
    if (!this.uploaded || !('texStorage2D' in gl)) {
      this.uploaded = true;
      this.source.update();
      return;
    }
    // A bound texture isn't necessarily on the active unit: bind it anew.
    texture.unbind(this.source as never);
    texture.bindSource(this.source, 0);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, from);
    const canvas = this.source.resource as unknown as HTMLCanvasElement;
    gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, from, this.width, to - from, gl.RGBA, gl.UNSIGNED_BYTE, canvas);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  }
}

const pages: Page[] = [];
const places = new Map<string, Place>();

const forget = (place: Place): void => void places.delete(place.key);

/** The place of a text: found by its key, or made and drawn. The caller gives it back with `release`. */
export function takePlace(key: string, width: number, height: number, draw: (pen: Pen) => void): Place {
  let place = places.get(key);
  if (!place) {
    place = newPlace(key, Math.ceil(width), Math.ceil(height));
    places.set(key, place);
    const { pen } = place.page;
    pen.save();
    pen.beginPath();
    pen.rect(place.x, place.y, place.width, place.height);
    pen.clip();
    pen.translate(place.x, place.y);
    draw(pen);
    pen.restore();
  }
  place.users++;
  place.row.used++;
  return place;
}

function newPlace(key: string, width: number, height: number): Place {
  if (width > PAGE_SIZE || height > PAGE_SIZE)
    return addPage(width, height).place(key, width, height, forget) as Place;
  for (const page of pages) {
    if (page.width !== PAGE_SIZE) continue;
    const place = page.place(key, width, height, forget);
    if (place) return place;
  }
  const unused = pages.find((page) => page.width === PAGE_SIZE && page.height === PAGE_SIZE && page.isUnused);
  unused?.clear(forget);
  return (unused ?? addPage(PAGE_SIZE, PAGE_SIZE)).place(key, width, height, forget) as Place;
}

function addPage(width: number, height: number): Page {
  const page = new Page(width, height);
  pages.push(page);
  return page;
}

export function release(place: Place): void {
  place.users--;
  place.row.used--;
  const { page } = place;
  const isOwnPage = page.width !== PAGE_SIZE || page.height !== PAGE_SIZE;
  if (!isOwnPage || !page.isUnused) return;
  forget(place);
  pages.splice(pages.indexOf(page), 1);
  page.source.destroy();
}

export function uploadTexts(): void {
  for (const page of pages) page.upload();
}

/** For tests: what the atlas holds now. */
export const atlasUse = (): { pages: number; used: number } => ({
  pages: pages.length,
  used: [...places.values()].filter((place) => place.users > 0).length,
});
