// The configuration tables, addressed by name. A table costs nothing until it is first read.
import { parseJson } from '../runtime/parseJson';
import { numberColumns } from './made/numberColumns';
import { type Filter, Table } from './Table';
import type { TableName, Tables } from './Tables';

/** Name of a table's text in the configuration bundle. */
export const tableKey = (name: string): string => `${name.toLowerCase()}_txt`;

/** Tables that were asked for and aren't there: told once, as red points ask again and again. */
const missing = new Set<string>();

export const csvMgr = {
  /** Texts by key, as the configuration bundle brings them. */
  txt: Object.create(null) as Record<string, string | undefined>,
  tables: Object.create(null) as Record<string, Table<object> | undefined>,
  json: Object.create(null) as Record<string, unknown>,

  /** The table, or null while it isn't there. */
  find<Name extends TableName>(name: Name): Table<Tables[Name]> | null {
    const id = tableKey(name);
    const text = csvMgr.txt[id];
    if (!csvMgr.tables[id] && text !== undefined)
      csvMgr.tables[id] = new Table<object>(text, numberColumns[name]);
    return (csvMgr.tables[id] as Table<Tables[Name]> | undefined) ?? null;
  },

  hasData(name: TableName): boolean {
    return csvMgr.find(name) !== null;
  },

  getCsvData<Name extends TableName>(name: Name): Readonly<Record<string, Tables[Name]>> | null {
    return csvMgr.ask(name)?.byId ?? null;
  },

  getCsvDataArray<Name extends TableName>(name: Name): readonly Tables[Name][] | null {
    return csvMgr.ask(name)?.list ?? null;
  },

  getDataById<Name extends TableName>(name: Name, id: string | number): Tables[Name] | null {
    const row = csvMgr.ask(name)?.byId[id];
    if (!row && Number(id) > 0) console.warn(`ns.cfg.${name.toLowerCase()}:不存在ID ${id}`);
    return row ?? null;
  },

  /** The first row whose cells fit. */
  getDataBy<Name extends TableName>(name: Name, filter: Filter<Tables[Name]>): Tables[Name] | null {
    return csvMgr.ask(name)?.find(filter) ?? null;
  },

  /** All rows whose cells fit, by rising id. */
  getDataArr<Name extends TableName>(name: Name, filter: Filter<Tables[Name]>): Tables[Name][] {
    return csvMgr.ask(name)?.findAll(filter) ?? [];
  },

  getDataLen(name: TableName): number {
    return csvMgr.ask(name)?.inOrder.length ?? 0;
  },

  ask<Name extends TableName>(name: Name): Table<Tables[Name]> | null {
    const table = csvMgr.find(name);
    if (!table && !missing.has(name)) {
      missing.add(name);
      console.warn(`Error: 不存在配置表${tableKey(name)}`);
    }
    return table;
  },

  /** A JSON file of the bundle. */
  getJsonData(name: string): unknown {
    const id = name.toLowerCase();
    csvMgr.json[id] ??= parseJson(csvMgr.txt[id]);
    if (csvMgr.json[id] === undefined) console.warn(`config file <${name}> error!`);
    return csvMgr.json[id];
  },
};
