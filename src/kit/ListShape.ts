// How the rows of a list are arranged: in a column, in a row or in a grid.
import { AFTools } from '#engine/index';
import { Component } from './Component';
import type { ListDescription } from './description';
import { packages } from './packages';

export const SHARES = { left: 0, center: 0.5, right: 1 };

export abstract class ListShape extends Component {
  protected readonly settings: ListDescription;
  /** Asked often while scrolling. */
  private usualSize: { width: number; height: number } | null = null;

  constructor(settings: ListDescription) {
    super();
    this.settings = { ...settings };
  }

  protected abstract update(): void;
  protected abstract urlOf(place: number): string;

  /** Rows follow each other to the right. */
  protected get along(): boolean {
    return this.settings.layout === 'row';
  }

  /** Rows beside each other begin at the right where texts do. */
  protected get mirrored(): boolean {
    return AFTools.textRTL && this.settings.layout !== 'column';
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
    return this.rowSize.width;
  }

  get rowHeight(): number {
    return this.rowSize.height;
  }

  private get rowSize(): { width: number; height: number } {
    this.usualSize ??= packages.sizeOf(this.urlOf(0));
    return this.usualSize;
  }

  protected forgetRowSize(): void {
    this.usualSize = null;
  }

  protected lineOf(place: number): number {
    return Math.floor(place / this.columns);
  }

  // Positions and sizes along the direction in which the lines follow each other.

  /** Of what begins at the right, as far as the player has scrolled: the content may still grow. */
  protected scrolled = 0;

  protected get position(): number {
    const pane = this.scrollPane;
    if (!pane || !this.along) return pane?.posY ?? 0;
    return this.mirrored ? this.scrolled : pane.posX;
  }

  /** From a place of the list to one of its pane, and back. */
  protected fromEnd(x: number): number {
    const pane = this.scrollPane;
    return this.mirrored && pane ? Math.max(0, pane.contentWidth - this.width) - x : x;
  }

  protected get view(): number {
    return this.along ? this.width : this.height;
  }

  protected shift(by: number): void {
    if (this.mirrored && this.along) {
      this.scrolled += by;
      this.keepPlace();
    } else this.scrollPane?.shift(this.along ? by : 0, this.along ? 0 : by);
  }

  /** The pane counts from the left. Where the content ends earlier now, so does the way. */
  protected keepPlace(isShorter = false): void {
    const pane = this.scrollPane;
    if (!pane || !this.mirrored || !this.along) return;
    if (isShorter) this.scrolled = Math.min(this.scrolled, this.fromEnd(0));
    pane.shift(this.fromEnd(this.scrolled) - pane.posX, 0);
  }
}
