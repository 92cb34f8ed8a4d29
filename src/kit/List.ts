// Rows drawn by code. A plain list builds all of them; a virtual one only those in view, and takes them up again for
// others. Rows may have any height, and may change it while they are shown.
import { CallList } from '#engine/index';
import { Component } from './Component';
import type { ListDescription } from './description';
import type { ClickEvent, KitObject } from './KitObject';
import { packages } from './packages';
import { ScrollPane } from './ScrollPane';

type RowButton = Component & { selected: boolean };

/** A looping list is this many times as long as it says; it jumps back to its middle when nobody looks. */
const LOOPS = 30;
/** Drawing a row can change its size, and with it which rows are in view. */
const MAX_PASSES = 8;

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
  private readonly built = new Map<number, Component>();
  private readonly urls = new WeakMap<Component, string>();
  private readonly idle = new Map<string, Component[]>();
  /** Sizes along the scroll direction, by line. */
  private sizes: number[] = [];
  private starts: number[] = [0];
  private usualSize = 0;
  private usualWidth = 0;
  private drawing = false;
  private readonly clicks = new CallList<[row: Component, index: number]>();
  private readonly dropped = new CallList<[row: Component]>();

  constructor(settings: ListDescription = { layout: 'column' }) {
    super();
    this.settings = { ...settings };
    if (settings.scroll) this.scrollPane = new ScrollPane(this, settings.scroll);
    this.scrollPane?.onScroll(this.onScroll, this);
    this.on('click', this.onClicked, this);
  }

  /** Builds only the rows in view; `loop`: rows repeat without end, and code takes the index modulo the count. */
  setVirtual(loop = false): void {
    this.isVirtual = this.scrollPane !== null;
    this.isLoop = loop && this.isVirtual;
  }

  get itemCount(): number {
    return this.count;
  }

  /** Draws the rows in this call, also when the number is the same, and keeps the scroll position. */
  set itemCount(count: number) {
    const isNew = this.isLoop && count > 0 && count !== this.count;
    this.count = Math.max(0, count);
    this.refresh();
    if (isNew)
      this.scrollPane?.setPos(this.along ? this.middleOfLoop : 0, this.along ? 0 : this.middleOfLoop);
  }

  private get middleOfLoop(): number {
    return this.startOf(this.lineOf(this.count * Math.floor(LOOPS / 2)));
  }

  /** Rows there are, with the repeated ones. */
  private get total(): number {
    return this.isLoop ? this.count * LOOPS : this.count;
  }

  /** Lines follow each other to the right. */
  private get along(): boolean {
    return this.settings.layout === 'row';
  }

  get columns(): number {
    const { layout, columns, columnGap = 0 } = this.settings;
    if (layout === 'column' || layout === 'row') return 1;
    if (layout === 'grid' && columns) return columns;
    return Math.max(1, Math.floor((this.width + columnGap) / ((this.usualWidth || this.width) + columnGap)));
  }

  set columns(columns: number) {
    this.settings.columns = columns;
    this.refresh();
  }

  get rowGap(): number {
    return this.settings.rowGap ?? 0;
  }
  set rowGap(gap: number) {
    this.settings.rowGap = gap;
    this.refresh();
  }
  get columnGap(): number {
    return this.settings.columnGap ?? 0;
  }
  set columnGap(gap: number) {
    this.settings.columnGap = gap;
    this.refresh();
  }
  get align(): 'left' | 'center' | 'right' {
    return this.settings.align ?? 'left';
  }
  set align(align: 'left' | 'center' | 'right') {
    this.settings.align = align === 'left' ? undefined : align;
    this.lay();
  }

  private lineOf(index: number): number {
    return Math.floor(index / this.columns);
  }

  private get lineGap(): number {
    return this.along ? this.columnGap : this.rowGap;
  }

  /** Draws all rows that are there, anew. */
  refresh(): void {
    for (const [index, row] of [...this.built])
      if (index >= this.total || this.urlOf(index) !== this.urls.get(row)) this.drop(index);
    this.draw([...this.built.keys()]);
  }

  /** Draws the given rows and those that come into view, until the sizes have settled. */
  private draw(again: readonly number[] = []): void {
    if (this.drawing) return;
    this.drawing = true;
    const stale = new Set(again);
    for (let pass = 0; pass < MAX_PASSES; pass++) {
      const [from, to] = this.range();
      for (const index of [...this.built.keys()]) if (index < from || index >= to) this.drop(index);
      let drawn = false;
      for (let index = from; index < to; index++) {
        const isNew = !this.built.has(index);
        if (!isNew && !stale.delete(index)) continue;
        this.drawRow(index);
        drawn = true;
      }
      this.measure();
      if (!drawn && pass > 0) break;
    }
    this.lay();
    this.drawing = false;
  }

  private drawRow(index: number): void {
    const row = this.built.get(index) ?? this.take(index);
    if (!row) return;
    if ('selected' in row) (row as RowButton).selected = this.isChosen(index);
    this.renderer?.(index, row);
  }

  private urlOf(index: number): string {
    return this.rowUrl?.(index) ?? this.settings.row ?? '';
  }

  private take(index: number): Component | null {
    const url = this.urlOf(index);
    const row = this.idle.get(url)?.pop() ?? packages.createByUrl(url);
    if (!row) return null;
    this.urls.set(row, url);
    if (this.settings.layout === 'column' && this.width > 0)
      row.width = Math.min(this.width, Math.max(row.sourceWidth, 1)) || this.width;
    this.usualSize ||= this.along ? row.width : row.height;
    this.usualWidth ||= row.width;
    this.built.set(index, row);
    this.addChild(row);
    row.on('sizeChanged', this.onRowSized, this);
    return row;
  }

  private drop(index: number): void {
    const row = this.built.get(index);
    if (!row) return;
    this.built.delete(index);
    row.off('sizeChanged', this.onRowSized, this);
    this.removeChild(row);
    const url = this.urls.get(row) ?? '';
    const idle = this.idle.get(url);
    if (idle) idle.push(row);
    else this.idle.set(url, [row]);
    this.dropped.run(row);
  }

  /** Told when a row leaves the list; it may come back for another index. */
  onRowDropped(fn: (row: Component) => unknown, owner?: object): void {
    this.dropped.add(fn, owner);
  }

  private onRowSized(): void {
    if (this.drawing) return;
    this.measure();
    this.draw();
  }

  private measure(): void {
    const lines = Math.ceil(this.total / this.columns);
    if (this.sizes.length !== lines) {
      this.sizes.length = Math.min(this.sizes.length, lines);
      while (this.sizes.length < lines) this.sizes.push(-1);
    }
    const biggest = new Map<number, number>();
    for (const [index, row] of this.built) {
      const line = this.lineOf(index);
      biggest.set(line, Math.max(biggest.get(line) ?? 0, this.along ? row.width : row.height));
    }
    for (const [line, size] of biggest) this.sizes[line] = size;
    let at = 0;
    this.starts = this.sizes.map((size) => {
      const start = at;
      const known = size < 0 ? this.usualSize : size;
      at += known > 0 ? known + this.lineGap : 0;
      return start;
    });
    this.starts.push(at);
    const length = Math.max(0, at - this.lineGap);
    if (this.along) this.scrollPane?.setContentSize(length, this.height);
    else this.scrollPane?.setContentSize(this.width, length);
  }

  private startOf(line: number): number {
    return this.starts[Math.min(Math.max(line, 0), this.starts.length - 1)] ?? 0;
  }

  private get position(): number {
    const pane = this.scrollPane;
    return pane ? (this.along ? pane.posX : pane.posY) : 0;
  }

  private get view(): number {
    return this.along ? this.width : this.height;
  }

  /** Indexes that must be built: all, or those in view. */
  private range(): [from: number, to: number] {
    if (!this.isVirtual) return [0, this.total];
    if (this.sizes.length === 0 || this.usualSize === 0) return [0, Math.min(this.total, this.columns)];
    const from = this.lineAt(this.position);
    const to = this.lineAt(this.position + this.view) + 1;
    return [from * this.columns, Math.min(this.total, to * this.columns)];
  }

  /** The line that covers a place. */
  private lineAt(position: number): number {
    let [low, high] = [0, Math.max(0, this.sizes.length - 1)];
    while (low < high) {
      const middle = (low + high + 1) >> 1;
      if (this.startOf(middle) <= position) low = middle;
      else high = middle - 1;
    }
    return low;
  }

  private lay(): void {
    const { columns, columnGap } = this;
    const share = { left: 0, center: 0.5, right: 1 }[this.align];
    for (const [index, row] of this.built) {
      const start = this.startOf(this.lineOf(index));
      if (this.along) {
        row.setXY(start, (this.height - row.height) * (share === 0 ? 0 : share));
        continue;
      }
      const inLine = Math.min(columns, this.total - this.lineOf(index) * columns);
      const lineWidth = inLine * row.width + (inLine - 1) * columnGap;
      const left = share * Math.max(0, this.width - lineWidth);
      row.setXY(left + (index % columns) * (row.width + columnGap), start);
    }
  }

  private onScroll(): void {
    if (!this.isVirtual) return;
    const [from, to] = this.range();
    if (!this.built.has(from) || !this.built.has(to - 1) || this.built.size !== to - from) this.draw();
    if (this.isLoop && !this.drawing) this.turn();
  }

  /** Near an end of a looping list the same rows stand half its length away. */
  private turn(): void {
    const pane = this.scrollPane;
    const half = this.startOf(this.lineOf(this.count * Math.floor(LOOPS / 2)));
    if (!pane || half === 0) return;
    const round = this.startOf(this.lineOf(this.count));
    if (this.position < round) pane.shift(this.along ? half : 0, this.along ? 0 : half);
    else if (this.position > half * 2 - round) pane.shift(this.along ? -half : 0, this.along ? 0 : -half);
  }

  protected override onSized(): void {
    super.onSized();
    if (this.count > 0) this.draw();
  }

  // ---- rows as code sees them -------------------------------------------------------------------------------------

  get firstRowInView(): number {
    return this.lineAt(this.position) * this.columns;
  }

  isRowBuilt(index: number): boolean {
    return this.built.has(index);
  }

  isRowInView(index: number): boolean {
    const line = this.lineOf(index);
    return this.startOf(line + 1) > this.position && this.startOf(line) < this.position + this.view;
  }

  rowAt(index: number): Component | null {
    return this.built.get(index) ?? null;
  }

  /** In the order of their indexes. */
  builtRows(): readonly Component[] {
    return [...this.built].sort(([a], [b]) => a - b).map(([, row]) => row);
  }

  scrollToRow(index: number, animated = false): void {
    const place = (): number => this.startOf(this.lineOf(Math.min(index, this.total - 1)));
    const move = (): void =>
      this.scrollPane?.setPos(this.along ? place() : 0, this.along ? 0 : place(), animated);
    move();
    // Sizes on the way are known only after drawing.
    if (!animated) move();
  }

  // ---- choice ------------------------------------------------------------------------------------------------------

  get selectedIndex(): number {
    return this.chosen;
  }

  /** Without an event or a click. */
  set selectedIndex(index: number) {
    this.chosen = index;
    for (const [at, row] of this.built)
      if ('selected' in row) (row as RowButton).selected = this.isChosen(at);
  }

  private isChosen(index: number): boolean {
    return this.settings.selection === 'single' && index === this.chosen;
  }

  /** The row and its index in the data. */
  onRowClick(fn: (row: Component, index: number) => unknown, owner?: object): void {
    this.clicks.add(fn, owner);
  }

  offRowClick(fn: (row: Component, index: number) => unknown, owner?: object): void {
    this.clicks.remove(fn, owner);
  }

  private onClicked({ object }: ClickEvent): void {
    let row: KitObject | null = object;
    while (row && row.parent !== this) row = row.parent;
    for (const [index, built] of this.built) {
      if (built !== row) continue;
      if (this.settings.selection === 'single') this.selectedIndex = index;
      this.clicks.run(built, index);
      return;
    }
  }

  override dispose(): void {
    for (const rows of this.idle.values()) for (const row of rows) row.dispose();
    this.idle.clear();
    this.built.clear();
    super.dispose();
  }
}
