// Tables and services for tests: only what a test is about.
import type { Ports } from '#core/hub/ports';
import { register } from '#core/registry';
import { csvMgr, tableKey } from '#core/tables/csvMgr';
import type { TableName, Tables } from '#core/tables/Tables';
import { everythingChanged } from './counted';

type Cells<Row> = { [Column in keyof Row]?: Row[Column] | number | readonly unknown[] };

const cell = (value: unknown): string => {
  const text = typeof value === 'object' ? JSON.stringify(value) : String(value ?? '');
  return `"${text.replaceAll('"', '""')}"`;
};

export function useTables(tables: { [Name in TableName]?: readonly Cells<Tables[Name]>[] }): void {
  for (const [name, rows] of Object.entries(tables) as [TableName, Record<string, unknown>[]][]) {
    const columns = [...new Set(['Id', ...rows.flatMap(Object.keys)])];
    const lines = rows.map((row) => columns.map((column) => cell(row[column])).join(','));
    csvMgr.txt[tableKey(name)] = [columns.join(','), ...lines].join('\r\n');
    delete csvMgr.tables[tableKey(name)];
  }
  everythingChanged();
}

export function forgetTables(): void {
  csvMgr.txt = Object.create(null);
  csvMgr.tables = Object.create(null);
}

/** Stands in for a service of a higher layer. */
export function useService<Name extends keyof Ports>(name: Name, service: Partial<Ports[Name]>): void {
  register<string>(
    name,
    class {
      static it() {
        return service;
      }
    },
  );
}
