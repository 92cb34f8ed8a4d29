// What is worked out of a whole table once, such as its rows by type. It's made on first use after the tables have
// come; until then the answer is the empty one.
import { csvMgr, tableKey } from './csvMgr';
import type { Table } from './Table';
import type { TableName, Tables } from './Tables';

export function fromTable<Name extends TableName, Made>(
  name: Name,
  empty: Made,
  make: (table: Table<Tables[Name]>) => Made,
): () => Made {
  const key = tableKey(name);
  let source: Table<object> | undefined;
  let made = empty;
  return () => {
    const table = csvMgr.tables[key];
    if (table && table === source) return made;
    const found = csvMgr.txt[key] === undefined ? null : csvMgr.find(name);
    if (!found) return empty;
    made = make(found);
    source = found;
    return made;
  };
}
