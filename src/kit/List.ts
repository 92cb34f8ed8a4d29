// Rows drawn by code: how many there are, where they are, and which one the player taps.
import { Button } from './Button';
import type { Component } from './Component';
import type { ListDescription } from './description';
import { type ClickEvent, Hidden, type KitObject } from './KitObject';
import { ListRows, LOOPS, type Renderer } from './ListRows';

type RowClick = (row: Component, index: number) => unknown;

/** The rows are of the view class that the layout names: `list(MailRow)`. */
export class List<Row extends Component = Component> extends ListRows {
  declare renderer: Renderer<Row> | null;
  readonly isList = true;
  private chosen = -1;
  private inPlace: KitObject | null = null;

  constructor(settings: ListDescription = { layout: 'column' }) {
    super(settings);
    if (settings.scroll) this.makeScrollable(settings.scroll).onScroll(this.onScroll, this);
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
    this.inPlace?.setHidden(Hidden.byRows, count > 0);
  }

  /** Seen in place of rows, once it's known that there are none. */
  showWhileEmpty(sign: KitObject): void {
    this.inPlace = sign;
    sign.setHidden(Hidden.byRows, true);
  }

  override get takesTaps(): boolean {
    return this.hears('rowClick');
  }

  // ---- rows as code sees them --------------------------------------------------------------------------------------

  get firstRowInView(): number {
    return this.indexOf(this.lines.at(this.position) * this.columns);
  }

  isRowBuilt(index: number): boolean {
    return this.rowAt(index) !== null;
  }

  isRowInView(index: number): boolean {
    return this.placesOf(index).some((place) => this.isSeen(this.lineOf(place)));
  }

  rowAt(index: number): Row | null {
    const place = this.placesOf(index).find((other) => this.rows.has(other)) ?? -1;
    return (this.rows.get(place)?.object as Row | undefined) ?? null;
  }

  /** Where a row stands: once, or many times in a looping list. */
  private placesOf(index: number): number[] {
    if (!this.isLoop) return [index];
    return Array.from({ length: LOOPS }, (_, round) => index + round * this.count);
  }

  /** In the order of their indexes. */
  builtRows(): readonly Row[] {
    return this.children.slice() as Row[];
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
    this.scroll(
      () => Math.min(this.lines.startOf(line), Math.max(position, this.lines.endOf(line) - view)),
      animated,
    );
  }

  private scroll(aim: () => number, animated: boolean): void {
    const place = (): { x: number; y: number } =>
      this.along ? { x: this.fromEnd(aim()), y: 0 } : { x: 0, y: aim() };
    this.scrollPane?.scrollTo(place, animated);
  }

  private nearestPlace(index: number): number {
    if (!this.isLoop) return index;
    const first = this.lines.at(this.position);
    const distance = (place: number): number => Math.abs(place - first);
    return this.placesOf(index).reduce((near, place) => (distance(place) < distance(near) ? place : near));
  }

  /** Scrolling comes to rest at the beginning of a row. */
  snapToRows(): void {
    if (this.scrollPane) this.scrollPane.snap = (place) => this.nearestStart(place);
  }

  private nearestStart({ x, y }: { x: number; y: number }): { x: number; y: number } {
    const position = this.along ? this.fromEnd(x) : y;
    const line = this.lines.at(position);
    const [before, after] = [this.lines.startOf(line), this.lines.startOf(line + 1)];
    const start = position - before < after - position ? before : after;
    return this.along ? { x: this.fromEnd(start), y } : { x, y: start };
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

  protected showChosen(place: number, row: Component): void {
    if (row instanceof Button)
      row.selected = this.settings.selection !== 'none' && this.indexOf(place) === this.chosen;
  }

  /** The row and its index in the data. */
  onRowClick(fn: (row: Row, index: number) => unknown, owner?: object): void {
    this.on('rowClick', fn as RowClick, owner);
  }

  private onClicked({ object }: ClickEvent): void {
    let row: KitObject | null = object;
    while (row && row.parent !== this) row = row.parent;
    const place = row ? this.placeOf(row) : -1;
    if (place < 0) return;
    const index = this.indexOf(place);
    if (this.settings.selection !== 'none') this.selectedIndex = index;
    this.raise('rowClick', row as Component, index);
  }
}
