// One printed line of a measurement. A module of this folder exports `default { run(): Promise<BenchRow[]> }`.

export interface BenchRow {
  label: string;
  ours: number;
  /** The same work done with the bare library; the limit then holds for the ratio, else for our own figure. */
  bare?: number;
  /** "ms" unless told otherwise. */
  unit?: string;
  limit?: number;
}
