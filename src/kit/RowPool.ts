// Rows that a list has no use for at the moment, by their address.
import type { Component } from './Component';
import { packages } from './packages';

export class RowPool {
  private readonly idle = new Map<string, Component[]>();

  /** Code may have disposed of a row together with what it kept there. */
  take(url: string): Component | null {
    const idle = this.idle.get(url);
    let row = idle?.pop();
    while (row?.disposed) row = idle?.pop();
    return row ?? this.make(url);
  }

  /** Rows can be tapped anywhere. */
  private make(url: string): Component | null {
    const row = packages.createByUrl(url);
    if (row) row.opaque = true;
    return row;
  }

  put(url: string, row: Component): void {
    const idle = this.idle.get(url);
    if (idle) idle.push(row);
    else this.idle.set(url, [row]);
  }

  dispose(): void {
    for (const rows of this.idle.values()) for (const row of rows) row.dispose();
    this.idle.clear();
  }
}
