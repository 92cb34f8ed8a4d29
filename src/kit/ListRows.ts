// Builds, draws and places the rows of a list. A plain list builds all of them; a virtual one only those in view, and
// takes them up again for others. Rows may have any height, and may change it while they are shown.
import { Rectangle } from '#engine/index';
import { BESIDE, type Component } from './Component';
import type { KitObject } from './KitObject';
import { Lines } from './Lines';
import { ListShape, SHARES } from './ListShape';
import { RowPool } from './RowPool';

/** A looping list is this many times as long as it says; near its ends it goes on with the same rows in the middle. */
export const LOOPS = 30;
/** Drawing a row can change its size, and with it which rows are in view. */
const MAX_PASSES = 10;

/** As a method's type, so that a list of any rows also is a list of components. */
export type Renderer<Row> = { draw(index: number, row: Row): unknown }['draw'];

interface Row {
  object: Component;
  url: string;
  /** The redraw of the list that it was last part of. */
  drawn: number;
}

export abstract class ListRows extends ListShape {
  renderer: Renderer<Component> | null = null;
  /** Address of the row for an index, where rows differ. */
  rowUrl: ((index: number) => string) | null = null;

  protected isVirtual = false;
  protected isLoop = false;
  protected count = 0;
  /** By place in the list, which in a looping one isn't the index in the data. */
  protected readonly rows = new Map<number, Row>();
  protected readonly lines = new Lines();
  private readonly pool = new RowPool();
  private redraws = 0;
  private drawing = false;
  /** Where the names below rows beside each other end. */
  private lowest = 0;
  /** Room for names at the ends of rows beside each other. */
  private beside = { left: 0, right: 0 };

  protected abstract showChosen(place: number, row: Component): void;

  /** Draws all rows that are there, anew. */
  refresh(): void {
    if (this.disposed) return;
    this.redraws++;
    this.forgetRowSize();
    for (const [place, { url }] of [...this.rows])
      if (place >= this.places || this.urlOf(place) !== url) this.drop(place);
    this.update();
  }

  /** Rows there are, with the repeated ones. */
  protected get places(): number {
    return this.isLoop ? this.count * LOOPS : this.count;
  }

  protected indexOf(place: number): number {
    return this.isLoop && this.count > 0 ? place % this.count : place;
  }

  /** Builds and draws what is missing, and brings everything to its place. */
  protected update(): void {
    if (this.drawing || this.disposed) return;
    this.drawing = true;
    try {
      const size = this.along ? this.rowWidth : this.rowHeight;
      this.lines.shape(
        Math.ceil(this.places / this.columns),
        size,
        this.along ? this.columnGap : this.rowGap,
      );
      this.measureRows();
      if (this.isLoop) this.turn();
      for (let pass = 0; pass < MAX_PASSES && this.drawInView(); pass++);
      if (this.disposed) return;
      this.lay();
      this.cull();
      if (this.along) this.showNames();
    } finally {
      this.drawing = false;
    }
    this.parent?.closeRanks();
  }

  /** How high it would be if it showed all rows. */
  get rowsHeight(): number {
    return this.along ? this.height : this.lines.length;
  }

  /** True if the content has moved by it, so that something else may be in view. */
  private drawInView(): boolean {
    const { lines, position, scrollPane } = this;
    // What is seen stays where it is, whatever height the rows above it turn out to have.
    const fixed = this.isVirtual ? this.firstSeen() : 0;
    const above = lines.startOf(fixed) - position;
    this.dropUnseen(fixed);
    const from = this.drawLines(fixed, -1, above);
    const to = this.drawLines(fixed, 1, this.isVirtual ? this.view - above : Infinity);
    for (const place of [...this.rows.keys()])
      if (this.lineOf(place) < from || this.lineOf(place) >= to) this.drop(place);
    this.measureRows();

    if (!scrollPane || this.disposed) return false;
    const moved = lines.startOf(fixed) - above - position;
    if (moved !== 0 && this.isVirtual) this.shift(moved);
    const isShorter = lines.length < scrollPane.contentWidth;
    if (this.along) scrollPane.setContentSize(lines.length, this.height);
    else scrollPane.setContentSize(this.width, lines.length);
    this.keepPlace(isShorter);
    return this.isVirtual && this.position !== position;
  }

  /** Draws lines up or down from one until they fill the room; gives the end that it came to. */
  private drawLines(start: number, step: 1 | -1, room: number): number {
    const { lines } = this;
    let end = start;
    for (let left = room; !this.disposed; end += step) {
      const line = step > 0 ? end : end - 1;
      if (line < 0 || line >= lines.count) break;
      // Nobody sees an empty line: it must be drawn to find out whether it still is one.
      if (left < 0 || (left === 0 && !this.isOutdated(line))) break;
      this.drawLine(line);
      left -= lines.startOf(line + 1) - lines.startOf(line);
    }
    return end;
  }

  private isOutdated(line: number): boolean {
    return this.lines.isEmpty(line) && this.lines.isOutdated(line, this.redraws);
  }

  protected isSeen(line: number): boolean {
    const { lines, position, view } = this;
    return lines.startOf(line + 1) > position && lines.startOf(line) < position + view;
  }

  /** The first line in view that is built already, else the first in view. */
  private firstSeen(): number {
    const first = this.lines.at(this.position);
    for (let line = first; line < this.lines.count && this.isSeen(line); line++)
      if (this.rows.has(line * this.columns)) return line;
    return first;
  }

  /** Before others are built, which can then take up their rows. */
  private dropUnseen(fixed: number): void {
    if (!this.isVirtual) return;
    for (const place of [...this.rows.keys()]) {
      const line = this.lineOf(place);
      if (line !== fixed && !this.isSeen(line)) this.drop(place);
    }
  }

  private drawLine(line: number): void {
    const { lines, columns, redraws } = this;
    if (this.isVirtual && lines.isEmpty(line) && !lines.isOutdated(line, redraws)) return;
    const end = Math.min(this.places, (line + 1) * columns);
    for (let place = line * columns; place < end && !this.disposed; place++) this.drawRow(place);
    lines.setDrawn(line, redraws);
    lines.set(line, this.sizeOf(line));
    if (!this.isVirtual || !lines.isEmpty(line)) return;
    for (let place = line * columns; place < end; place++) this.drop(place);
  }

  private drawRow(place: number): void {
    const row = this.rows.get(place) ?? this.take(place);
    if (!row || row.drawn === this.redraws) return;
    row.drawn = this.redraws;
    this.showChosen(place, row.object);
    this.renderer?.(this.indexOf(place), row.object);
  }

  private sizeOf(line: number): number {
    let size = 0;
    for (let place = line * this.columns; place < (line + 1) * this.columns; place++) {
      const row = this.rows.get(place)?.object;
      if (row) size = Math.max(size, this.along ? row.width : row.height + row.overhang);
    }
    return size;
  }

  /** Rows change their height also while nobody draws them. */
  private measureRows(): void {
    const { columns } = this;
    for (const place of this.rows.keys())
      if (place % columns === 0) this.lines.set(place / columns, this.sizeOf(place / columns));
  }

  /** Free room to the left of the first line. */
  get alignOffset(): number {
    return this.marginOf(0);
  }

  private marginOf(line: number): number {
    const { columns, columnGap, align } = this;
    if (align === 'left') return 0;
    const inLine = Math.min(columns, this.places - line * columns);
    const row = this.rows.get(line * columns)?.object;
    const width = inLine * ((row?.width ?? this.rowWidth) + columnGap) - columnGap;
    return Math.max(0, this.width - width) * SHARES[align];
  }

  private lay(): void {
    const { lines, columns, columnGap, along, mirrored } = this;
    const room = along ? Math.max(this.width, lines.length) : this.width;
    for (const [place, { object }] of this.rows) {
      const line = Math.floor(place / columns);
      const start = lines.startOf(line);
      const x = along ? start : this.marginOf(line) + (place % columns) * (object.width + columnGap);
      const y = along ? (this.height - object.height) * SHARES[this.align] : start;
      object.setXY(mirrored ? room - x - object.width : x, y);
    }
  }

  protected onScroll(): void {
    if (!this.drawing && this.along && this.scrollPane) this.scrolled = this.fromEnd(this.scrollPane.posX);
    if (this.isVirtual) this.update();
    else this.cull();
  }

  /** Hundreds of rows out of sight would still be drawn. */
  private cull(): void {
    if (!this.scrollPane) return;
    const { columns } = this;
    for (const [place, { object }] of this.rows)
      object.displayObject.culled = !this.isSeen(Math.floor(place / columns));
    if (this.along) this.openEnds();
  }

  /** Of rows beside each other, only what scrolls out is cut off, not the names below, which may be wider than icons. */
  override clipInside(): void {
    const { width, height, lowest, beside } = this;
    if (!this.along) super.clipInside();
    else {
      const wide = beside.left + width + beside.right;
      this.displayObject.mask = new Rectangle(-beside.left, 0, wide, Math.max(height, lowest));
    }
  }

  /** Where the rows begin and end nothing has scrolled out. */
  private openEnds(): void {
    const { posX = 0, contentWidth = 0 } = this.scrollPane ?? {};
    const left = posX <= 0 ? BESIDE : 0;
    const right = posX >= Math.floor(contentWidth - this.width) ? BESIDE : 0;
    if (left === this.beside.left && right === this.beside.right) return;
    this.beside = { left, right };
    this.clipInside();
  }

  private showNames(): void {
    const { lowest } = this;
    this.lowest = 0;
    for (const { object } of this.rows.values())
      this.lowest = Math.max(this.lowest, object.y + object.height + object.overhang);
    if (this.lowest !== lowest && this.displayObject.mask) this.clipInside();
  }

  /** Far from the middle of a looping list, the same rows go on there. */
  private turn(): void {
    const { lines, count } = this;
    const place = lines.at(this.position);
    const middle = count * (LOOPS >> 1) + (place % (count || 1));
    if (count === 0 || Math.abs(place - middle) < count * (LOOPS / 2 - 2)) return;
    const distance = lines.startOf(place) - this.position;
    const rows = [...this.rows];
    this.rows.clear();
    for (const [old, row] of rows) this.rows.set(old + middle - place, row);
    this.measureRows();
    this.shift(lines.startOf(middle) - distance - this.position);
  }

  // ---- row objects -------------------------------------------------------------------------------------------------

  protected urlOf(place: number): string {
    const own = this.count > 0 ? this.rowUrl?.(this.indexOf(place)) : undefined;
    return own ?? this.settings.row ?? '';
  }

  private take(place: number): Row | null {
    const url = this.urlOf(place);
    const object = this.pool.take(url);
    if (!object) return null;
    this.fitWidth(object);
    const row = { object, url, drawn: 0 };
    let index = this.rows.size;
    for (const other of this.rows.keys()) if (other > place) index--;
    this.rows.set(place, row);
    this.addChildAt(object, index);
    object.on('sizeChanged', this.update, this);
    return row;
  }

  private drop(place: number): void {
    const row = this.rows.get(place);
    if (!row) return;
    this.removeChild(row.object);
    this.pool.put(row.url, row.object);
  }

  /** Rows of a column become as much wider or narrower as the list. */
  private fitWidth(row: Component): void {
    if (this.settings.layout !== 'column' || this.sourceWidth === 0) return;
    row.width = Math.min(this.width, row.sourceWidth + this.width - this.sourceWidth);
  }

  /** Also when code takes a row away. */
  override removeChild(child: KitObject): void {
    const place = this.placeOf(child);
    if (place >= 0) this.rows.delete(place);
    child.off('sizeChanged', this.update, this);
    super.removeChild(child);
  }

  protected placeOf(row: KitObject): number {
    for (const [place, { object }] of this.rows) if (object === row) return place;
    return -1;
  }

  /** The list itself knows how far its rows reach. */
  override childChanged(): void {}

  protected override fitDisplay(): void {
    super.fitDisplay();
    for (const { object } of this.rows.values()) this.fitWidth(object);
    if (this.count > 0) this.update();
  }

  override dispose(): void {
    super.dispose();
    this.rows.clear();
    this.pool.dispose();
  }
}
