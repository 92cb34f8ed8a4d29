// One grid of a map. Cells hold ids of the map file; 0 is empty.

export class TMapLayerData {
  /**
   * Row by row, with layerRow as the width: if that is 10, tile (2, 1) is cell 12.
   */
  private cells: Uint16Array;

  constructor(
    public layerRow: number,
    public layerCol: number,
  ) {
    this.cells = new Uint16Array(layerRow * layerCol);
  }

  /**
   * Without this check, x = layerRow would hit the next row's first cell.
   */
  private has(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.layerRow && y < this.layerCol;
  }

  getData(x: number, y: number): number {
    return this.has(x, y) ? (this.cells[y * this.layerRow + x] as number) : 0;
  }

  setData(x: number, y: number, id: number): void {
    if (this.has(x, y)) this.cells[y * this.layerRow + x] = id;
  }

  clean(): void {
    this.cells.fill(0);
  }

  /**
   * Afterwards every tile is outside: reads give 0.
   */
  clear(): void {
    this.layerRow = this.layerCol = 0;
    this.cells = new Uint16Array();
  }
}
