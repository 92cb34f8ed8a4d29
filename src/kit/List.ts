// Rows drawn by code. A plain list builds all of them; a virtual one only those in view, and takes them up again for
// others. Rows may have any height, and may change it while they are shown.
import { Component } from './Component';
import type { ListDescription } from './description';
import type { ClickEvent, KitObject } from './KitObject';
import { Lines } from './Lines';
import { packages } from './packages';

/** A looping list is this many times as long as it says; near its ends it jumps back to the same rows in the middle. */
const LOOPS = 30;
/** Drawing a row can change its size, and with it which rows are in view. */
const MAX_PASSES = 10;

const SHARES = { left: 0, center: 0.5, right: 1 };

interface Row {
  object: Component;
  url: string;
  /** Counts up with every redraw of the list. */
  drawn: number;
}

export class List extends Component {
  readonly isList = true;
  renderer: ((index: number, row: Component) => unknown) | null = null;
  /** Address of the row for an index, where rows differ. */
  rowUrl: ((index: number) => string) | null = null;

  private readonly settings: ListDescription;
  private isVirtual = false;
  private isLoop = false;
  private count = 0;
  private chosen = -1;
  /** By place in the list, which in a looping one isn't the index in the data. */
  private readonly rows = new Map<number, Row>();
  private readonly idle = new Map<string, Component[]>();
  private readonly lines = new Lines();
  private redraws = 0;
  private drawing = false;

  constructor(settings: ListDescription = { layout: 'column' }) {
    super();
    this.settings = { ...settings };
    if (settings.scroll) this.makeScrollable(settings.scroll).onScroll(this.onScroll, this);
    if (settings.snap && this.scrollPane) this.scrollPane.snap = (place) => this.nearestStart(place);
    this.onClick(this.onClicked, this);
  }

  /** Builds only the rows in view; with `loop` they repeat without end. */
  setVirtual(loop = false): void {
    this.isVirtual = this.scrollPane !== null;
    this.isLoop = loop && this.isVirtual;
  }

  get itemCount(): number {
    return this.count;
  }

  /** Draws the rows in this call, also when the number is the same, and keeps the scroll position. */
  set itemCount(count: number) {
    const first = this.firstRowInView;
    const isOther = count !== this.count;
    this.count = Math.max(0, count);
    this.refresh();
    if (this.isLoop && isOther) this.scrollToRow(first);
  }

  /** Draws all rows that are there, anew. */
  refresh(): void {
    if (this.disposed) return;
    this.redraws++;
    for (const [place, { url }] of [...this.rows])
      if (place >= this.places || this.urlOf(place) !== url) this.drop(place);
    this.update();
  }

  /** Rows there are, with the repeated ones. */
  private get places(): number {
    return this.isLoop ? this.count * LOOPS : this.count;
  }

  private indexOf(place: number): number {
    return this.isLoop && this.count > 0 ? place % this.count : place;
  }

  // ---- shape -------------------------------------------------------------------------------------------------------

  /** Rows follow each other to the right. */
  private get along(): boolean {
    return this.settings.layout === 'row';
  }

  get columns(): number {
    const { layout, columns } = this.settings;
    if (layout === 'column' || layout === 'row') return 1;
    if (layout === 'grid' && columns) return columns;
    const gap = this.columnGap;
    return Math.max(1, Math.floor((this.width + gap) / (this.rowWidth + gap || 1)));
  }

  set columns(columns: number) {
    this.settings.layout = 'grid';
    this.settings.columns = columns;
    this.update();
  }

  get rowGap(): number {
    return this.settings.rowGap ?? 0;
  }
  set rowGap(gap: number) {
    this.settings.rowGap = gap;
    this.update();
  }
  get columnGap(): number {
    return this.settings.columnGap ?? 0;
  }
  set columnGap(gap: number) {
    this.settings.columnGap = gap;
    this.update();
  }
  get align(): 'left' | 'center' | 'right' {
    return this.settings.align ?? 'left';
  }
  set align(align: 'left' | 'center' | 'right') {
    this.settings.align = align === 'left' ? undefined : align;
    this.update();
  }

  /** Size of a row as it is laid out. */
  get rowWidth(): number {
    return this.usualSize.width;
  }

  get rowHeight(): number {
    return this.usualSize.height;
  }

  private get usualSize(): { width: number; height: number } {
    return packages.sizeOf(this.count > 0 ? this.urlOf(0) : (this.settings.row ?? ''));
  }

  /** Free room to the left of the first line. */
  get alignOffset(): number {
    return this.marginOf(0);
  }

  private lineOf(place: number): number {
    return Math.floor(place / this.columns);
  }

  private marginOf(line: number): number {
    const { columns, columnGap } = this;
    const inLine = Math.min(columns, this.places - line * columns);
    const row = this.rows.get(line * columns)?.object;
    const width = inLine * ((row?.width ?? this.rowWidth) + columnGap) - columnGap;
    return Math.max(0, this.width - width) * SHARES[this.align];
  }

  // ---- drawing -----------------------------------------------------------------------------------------------------

  /** Builds and draws what is missing, and brings everything to its place. */
  private update(): void {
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
      if (!this.disposed) this.lay();
    } finally {
      this.drawing = false;
    }
  }

  private get position(): number {
    const pane = this.scrollPane;
    return pane ? (this.along ? pane.posX : pane.posY) : 0;
  }

  private get view(): number {
    return this.along ? this.width : this.height;
  }

  /** True if the content has moved meanwhile, so that something else may be in view. */
  private drawInView(): boolean {
    const { lines, position } = this;
    const first = this.isVirtual ? lines.at(position) : 0;
    // What is seen stays where it is, whatever size the rows above it turn out to have.
    const fixed = this.firstBuilt(first);
    const distance = lines.startOf(fixed) - position;

    const from = this.withOutdatedBefore(first);
    let line = from;
    while (line < lines.count && !this.disposed && (!this.isVirtual || this.isWanted(line)))
      this.drawLine(line++);
    for (const place of [...this.rows.keys()])
      if (this.lineOf(place) < from || this.lineOf(place) >= line) this.drop(place);
    this.measureRows();

    const { scrollPane } = this;
    if (!scrollPane || this.disposed) return false;
    const moved = lines.startOf(fixed) - distance - position;
    if (moved !== 0 && this.isVirtual) this.shift(moved);
    if (this.along) scrollPane.setContentSize(lines.length, this.height);
    else scrollPane.setContentSize(this.width, lines.length);
    return this.isVirtual && this.position !== position;
  }

  private shift(by: number): void {
    this.scrollPane?.shift(this.along ? by : 0, this.along ? 0 : by);
  }

  private firstBuilt(from: number): number {
    for (
      let line = from;
      line < this.lines.count && this.lines.startOf(line) < this.position + this.view;
      line++
    )
      if (this.rows.has(line * this.columns)) return line;
    return from;
  }

  private withOutdatedBefore(line: number): number {
    let first = line;
    while (first > 0 && this.isOutdated(first - 1)) first--;
    return first;
  }

  private isWanted(line: number): boolean {
    return this.lines.startOf(line) < this.position + this.view || this.isOutdated(line);
  }

  /** Nobody sees an empty line, so it must be drawn to find out whether it still is one. */
  private isOutdated(line: number): boolean {
    return this.lines.isEmpty(line) && this.lines.isOutdated(line, this.redraws);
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
      if (row) size = Math.max(size, this.along ? row.width : row.height);
    }
    return size;
  }

  /** Rows change their height also while nobody draws them. */
  private measureRows(): void {
    const { columns } = this;
    for (const place of this.rows.keys())
      if (place % columns === 0) this.lines.set(place / columns, this.sizeOf(place / columns));
  }

  private lay(): void {
    const { lines, columns, columnGap, along } = this;
    for (const [place, { object }] of this.rows) {
      const line = Math.floor(place / columns);
      const start = lines.startOf(line);
      if (along) object.setXY(start, (this.height - object.height) * SHARES[this.align]);
      else object.setXY(this.marginOf(line) + (place % columns) * (object.width + columnGap), start);
    }
  }

  private onScroll(): void {
    if (this.isVirtual) this.update();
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

  private urlOf(place: number): string {
    return this.rowUrl?.(this.indexOf(place)) ?? this.settings.row ?? '';
  }

  private take(place: number): Row | null {
    const url = this.urlOf(place);
    const object = this.takeIdle(url) ?? this.make(url);
    if (!object) return null;
    this.fitWidth(object);
    const row = { object, url, drawn: 0 };
    let index = this.rows.size;
    for (const other of this.rows.keys()) if (other > place) index--;
    this.rows.set(place, row);
    this.addChildAt(object, index);
    object.on('sizeChanged', this.onRowSized, this);
    return row;
  }

  /** Code may have disposed of a row together with what it kept there. */
  private takeIdle(url: string): Component | undefined {
    const idle = this.idle.get(url);
    let row = idle?.pop();
    while (row?.disposed) row = idle?.pop();
    return row;
  }

  /** Rows can be tapped anywhere. */
  private make(url: string): Component | null {
    const row = packages.createByUrl(url);
    if (row) row.opaque = true;
    return row;
  }

  /** Rows of a column become as much wider or narrower as the list. */
  private fitWidth(row: Component): void {
    if (this.settings.layout !== 'column' || this.sourceWidth === 0) return;
    row.width = Math.min(this.width, row.sourceWidth + this.width - this.sourceWidth);
  }

  private drop(place: number): void {
    const row = this.rows.get(place);
    if (!row) return;
    const { object, url } = row;
    this.removeChild(object);
    const idle = this.idle.get(url);
    if (idle) idle.push(object);
    else this.idle.set(url, [object]);
    this.emit('rowDropped', object);
  }

  /** Also when code takes a row away. */
  override removeChild(child: KitObject): void {
    const place = this.placeOf(child);
    if (place >= 0) this.rows.delete(place);
    child.off('sizeChanged', this.onRowSized, this);
    super.removeChild(child);
  }

  private onRowSized(): void {
    this.update();
  }

  /** The list itself knows how far its rows reach. */
  override childChanged(): void {}

  protected override fitDisplay(): void {
    super.fitDisplay();
    for (const { object } of this.rows.values()) this.fitWidth(object);
    if (this.count > 0) this.update();
  }

  // ---- rows as code sees them --------------------------------------------------------------------------------------

  /** Told when the list has no use for a row; it may come back for another index. */
  onRowDropped(fn: (row: Component) => unknown, owner?: object): void {
    this.on('rowDropped', fn, owner);
  }

  get firstRowInView(): number {
    return this.indexOf(this.lines.at(this.position) * this.columns);
  }

  isRowBuilt(index: number): boolean {
    return this.rowAt(index) !== null;
  }

  isRowInView(index: number): boolean {
    const { lines, position, view } = this;
    return this.placesOf(index).some((place) => {
      const line = this.lineOf(place);
      return lines.startOf(line + 1) > position && lines.startOf(line) < position + view;
    });
  }

  rowAt(index: number): Component | null {
    const place = this.placesOf(index).find((other) => this.rows.has(other)) ?? -1;
    return this.rows.get(place)?.object ?? null;
  }

  /** Where a row stands: once, or many times in a looping list. */
  private placesOf(index: number): number[] {
    if (!this.isLoop) return [index];
    return Array.from({ length: LOOPS }, (_, round) => index + round * this.count);
  }

  private placeOf(row: KitObject): number {
    for (const [place, { object }] of this.rows) if (object === row) return place;
    return -1;
  }

  /** In the order of their indexes. */
  builtRows(): readonly Component[] {
    return this.children.slice() as Component[];
  }

  /** Brings the row to the beginning of the view, as far as the list reaches. */
  scrollToRow(index: number, animated = false): void {
    const line = this.lineOf(this.nearestPlace(Math.min(index, this.count - 1)));
    this.scroll(() => this.lines.startOf(line), animated);
  }

  /** Scrolls only as far as it takes to see the whole row. */
  showRow(index: number, animated = false): void {
    const line = this.lineOf(this.nearestPlace(index));
    const { position, view } = this;
    this.scroll(() => {
      const start = this.lines.startOf(line);
      const size = this.lines.startOf(line + 1) - start;
      return Math.min(start, Math.max(position, start + size - view));
    }, animated);
  }

  private scroll(aim: () => number, animated: boolean): void {
    const place = (): { x: number; y: number } => (this.along ? { x: aim(), y: 0 } : { x: 0, y: aim() });
    this.scrollPane?.scrollTo(place, animated);
  }

  private nearestPlace(index: number): number {
    if (!this.isLoop) return index;
    const first = this.lines.at(this.position);
    const distance = (place: number): number => Math.abs(place - first);
    return this.placesOf(index).reduce((near, place) => (distance(place) < distance(near) ? place : near));
  }

  private nearestStart({ x, y }: { x: number; y: number }): { x: number; y: number } {
    const position = this.along ? x : y;
    const line = this.lines.at(position);
    const [before, after] = [this.lines.startOf(line), this.lines.startOf(line + 1)];
    const start = position - before < after - position ? before : after;
    return this.along ? { x: start, y } : { x, y: start };
  }

  // ---- choice ------------------------------------------------------------------------------------------------------

  get selectedIndex(): number {
    return this.chosen;
  }

  /** Without an event or a click. */
  set selectedIndex(index: number) {
    this.chosen = index;
    for (const [place, { object }] of this.rows) this.showChosen(place, object);
  }

  private showChosen(place: number, row: Component): void {
    if ('selected' in row)
      row.selected = this.settings.selection !== 'none' && this.indexOf(place) === this.chosen;
  }

  /** The row and its index in the data. */
  onRowClick(fn: (row: Component, index: number) => unknown, owner?: object): void {
    this.on('rowClick', fn, owner);
  }

  offRowClick(fn: (row: Component, index: number) => unknown, owner?: object): void {
    this.off('rowClick', fn, owner);
  }

  private onClicked({ object }: ClickEvent): void {
    let row: KitObject | null = object;
    while (row && row.parent !== this) row = row.parent;
    const place = row ? this.placeOf(row) : -1;
    if (place < 0) return;
    const index = this.indexOf(place);
    if (this.settings.selection !== 'none') this.selectedIndex = index;
    this.emit('rowClick', row as Component, index);
  }

  override dispose(): void {
    super.dispose();
    this.rows.clear();
    for (const rows of this.idle.values()) for (const row of rows) row.dispose();
    this.idle.clear();
  }
}
