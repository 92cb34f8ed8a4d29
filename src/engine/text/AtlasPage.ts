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
/** Where a piece lies on a page, with its border. */
export interface Place extends Span {
  readonly page: AtlasPage;
  readonly row: Row;
  readonly height: number;
  /** The drawn piece without its border. */
  readonly texture: PixiTexture;
  /** Its corner, in pixels from where the piece begins on its middle line. */
  readonly left: number;
  readonly top: number;
  /** Told when the place is given to another piece. */
  readonly onDropped: () => void;
}

interface Row extends Span {
  places: Strip<Place>;
  /** What the graphics card hasn't seen of it. */
  changedFrom: number;
  changedTo: number;
}

/** What a piece asks for, in pixels and without its border. */
export interface Wanted extends Pick<Place, 'left' | 'top' | 'onDropped'> {
  width: number;
  height: number;
}

export class AtlasPage {
  readonly pen: CanvasRenderingContext2D;
  users = 0;
  /** For how long it has had none. */
  idle = 0;
  private readonly source = new TextureSource({ width: PAGE_WIDTH, height: PAGE_HEIGHT });
  private readonly rows = new Strip<Row>(PAGE_HEIGHT, ({ places }) => places.all.forEach(this.drop));
  private hasChanged = false;
  private copy: object | null = null;

  constructor() {
    const canvas = document.createElement('canvas');
    canvas.width = PAGE_WIDTH;
    canvas.height = PAGE_HEIGHT;
    // Kept in main memory: what is drawn here is sent off at once.
    this.pen = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  }

  private readonly drop = (place: Place): void => {
    this.pen.clearRect(place.start, place.row.start, place.size, place.height);
    place.texture.destroy();
    place.onDropped();
  };

  /** A place on free ground or, with `reuse`, where texts lie that nobody shows any more. */
  find(wanted: Wanted, reuse: boolean): Place | null {
    const [width, height] = [wanted.width + 2 * BORDER, wanted.height + 2 * BORDER];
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

  private put({ left, top, width, height, onDropped }: Wanted, row: Row, start: number): Place {
    const place: Place = {
      page: this,
      row,
      start,
      size: width + 2 * BORDER,
      height: height + 2 * BORDER,
      users: 0,
      texture: new PixiTexture({
        source: this.source,
        frame: new PixiRectangle(start + BORDER, row.start + BORDER, width, height),
      }),
      left,
      top,
      onDropped,
    };
    row.places.put(place);
    row.changedFrom = Math.min(row.changedFrom, start);
    row.changedTo = Math.max(row.changedTo, start + place.size);
    this.hasChanged = true;
    return place;
  }

  /** Sends what has changed to the graphics card, or everything after the card has lost it. */
  upload(): void {
    const { texture, gl } = renderer();
    const copy = texture.getGlSource(this.source);
    const isLost = this.copy !== null && this.copy !== copy;
    this.copy = copy;
    if (!this.hasChanged && !isLost) return;
    this.hasChanged = false;
    // A bound texture isn't necessarily on the active unit: bind it anew.
    texture.unbind(this.source as never);
    texture.bindSource(this.source, 0);
    const premultiplied = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    if (isLost || !('texStorage2D' in gl)) this.sendWhole(gl);
    else this.sendChanges(gl);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, premultiplied);
  }

  private sendWhole(gl: WebGLRenderingContext): void {
    gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, 0, gl.RGBA, gl.UNSIGNED_BYTE, this.pen.canvas);
  }

  private sendChanges(gl: WebGL2RenderingContext): void {
    const { canvas } = this.pen;
    for (const row of this.rows.all) {
      const { changedFrom: from, changedTo: to, start, size } = row;
      if (to === 0) continue;
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, from);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, start);
      gl.texSubImage2D(gl.TEXTURE_2D, 0, from, start, to - from, size, gl.RGBA, gl.UNSIGNED_BYTE, canvas);
      row.changedFrom = PAGE_WIDTH;
      row.changedTo = 0;
    }
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  }

  countUsed(): number {
    const places = this.rows.all.flatMap((row) => row.places.all);
    return places.filter(({ users }) => users > 0).length;
  }

  dispose(): void {
    for (const row of this.rows.all) row.places.all.forEach(this.drop);
    this.source.destroy();
  }
}
