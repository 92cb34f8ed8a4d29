// A large canvas with many drawn texts on it, in rows, and its copy on the graphics card.
import { Rectangle as PixiRectangle, Texture as PixiTexture, TextureSource } from 'pixi.js';
import { renderer } from '../stage/renderer';
import { type Span, Strip } from './Strip';

/** Pixels. */
export const PAGE_WIDTH = 2048;
export const PAGE_HEIGHT = 512;

/** Left free around each text, so that no neighbour shines in at its edges. */
export const BORDER = 1;
/** A row may be this much higher than what it holds. */
const MAX_WASTE = 1.25;
/** Rows of few different heights are filled better. */
const ROW_STEP = 2;
/** Changes are sent together when that adds no more pixels than this; each sending costs about as much. */
const WORTH_SENDING = 60_000;

/** Where a text lies on a page, with its border. */
export interface Place extends Span {
  readonly key: string;
  readonly page: AtlasPage;
  readonly row: Row;
  readonly height: number;
  /** The text without its border, in the units of its field. */
  readonly texture: PixiTexture;
}

interface Row extends Span {
  places: Strip<Place>;
  /** What the graphics card hasn't seen of it. */
  changedFrom: number;
  changedTo: number;
}

/** What a text asks for, with its border; `density` pixels make a unit of its field. */
export interface Wanted {
  key: string;
  width: number;
  height: number;
  density: number;
}

export class AtlasPage {
  readonly pen: CanvasRenderingContext2D;
  users = 0;
  /** For how long it has had none. */
  idle = 0;
  private readonly source = new TextureSource({ width: PAGE_WIDTH, height: PAGE_HEIGHT });
  private readonly rows: Strip<Row>;
  private hasChanged = false;
  private copy: object | null = null;

  constructor(private readonly forget: (place: Place) => void) {
    const canvas = document.createElement('canvas');
    canvas.width = PAGE_WIDTH;
    canvas.height = PAGE_HEIGHT;
    // Kept in main memory: what is drawn here is sent off at once.
    this.pen = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
    this.rows = new Strip<Row>(PAGE_HEIGHT, ({ places }) => places.all.forEach(this.drop));
  }

  private readonly drop = (place: Place): void => {
    this.pen.clearRect(place.start, place.row.start, place.size, place.height);
    this.forget(place);
  };

  /** A place on free ground or, with `reuse`, where texts lie that nobody shows any more. */
  find(wanted: Wanted, reuse: boolean): Place | null {
    const { width, height } = wanted;
    const rows = this.rows.all;
    // The last ones have most room.
    for (let i = rows.length - 1; i >= 0; i--) {
      const row = rows[i] as Row;
      if (row.size < height || row.size > height * MAX_WASTE) continue;
      const start = reuse ? row.places.makeRoom(width) : row.places.roomAtEnd(width);
      if (start >= 0) return this.put(wanted, row, start);
    }
    const size = Math.ceil(height / ROW_STEP) * ROW_STEP;
    const start = reuse ? this.rows.makeRoom(size) : this.rows.roomAtEnd(size);
    if (start < 0) return null;
    const places = new Strip<Place>(PAGE_WIDTH, this.drop);
    const row: Row = { start, size, users: 0, places, changedFrom: PAGE_WIDTH, changedTo: 0 };
    this.rows.put(row);
    return this.put(wanted, row, 0);
  }

  private put({ key, width, height, density }: Wanted, row: Row, left: number): Place {
    const top = row.start;
    row.changedFrom = Math.min(row.changedFrom, left);
    row.changedTo = Math.max(row.changedTo, left + width);
    this.hasChanged = true;
    const [inner, high] = [width - 2 * BORDER, height - 2 * BORDER];
    const texture = new PixiTexture({
      source: this.source,
      frame: new PixiRectangle(left + BORDER, top + BORDER, inner, high),
      orig: new PixiRectangle(0, 0, inner / density, high / density),
    });
    const place: Place = { key, page: this, row, start: left, size: width, height, users: 0, texture };
    row.places.put(place);
    return place;
  }

  /** Sends what has changed to the graphics card, or everything after the card has lost it. */
  upload(): void {
    const { texture, gl } = renderer();
    const copy = texture.getGlSource(this.source);
    const isLost = this.copy !== null && this.copy !== copy;
    this.copy = copy;
    if (!this.hasChanged && !isLost) return;
    // A bound texture isn't necessarily on the active unit: bind it anew.
    texture.unbind(this.source as never);
    texture.bindSource(this.source, 0);
    const premultiplied = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    if (isLost) this.send(0, 0, PAGE_WIDTH, PAGE_HEIGHT);
    else this.sendChanges();
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, premultiplied);
    this.hasChanged = false;
  }

  private sendChanges(): void {
    let [left, top, right, bottom, changed] = [0, 0, 0, 0, 0];
    for (const row of this.rows.all) {
      const { start, size, changedFrom, changedTo } = row;
      if (changedTo === 0) continue;
      row.changedFrom = PAGE_WIDTH;
      row.changedTo = 0;
      const [from, to] = [Math.min(left, changedFrom), Math.max(right, changedTo)];
      const pixels = (changedTo - changedFrom) * size;
      if (changed > 0 && (to - from) * (start + size - top) <= changed + pixels + WORTH_SENDING) {
        [left, right, bottom, changed] = [from, to, start + size, changed + pixels];
        continue;
      }
      if (changed > 0) this.send(left, top, right, bottom);
      [left, top, right, bottom, changed] = [changedFrom, start, changedTo, start + size, pixels];
    }
    this.send(left, top, right, bottom);
  }

  private send(left: number, top: number, right: number, bottom: number): void {
    const { gl } = renderer();
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, left);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, top);
    const [width, height] = [right - left, bottom - top];
    gl.texSubImage2D(gl.TEXTURE_2D, 0, left, top, width, height, gl.RGBA, gl.UNSIGNED_BYTE, this.pen.canvas);
  }

  dispose(): void {
    for (const row of this.rows.all) row.places.all.forEach(this.forget);
    this.source.destroy();
  }
}
