// Rows of the tables. The build writes their columns into `made/`, from what `content/` holds.
import type { Tables } from './made/Tables';

export type { Tables };
export type TableName = keyof Tables;

/** Of one table, `Row<'Item'>`, or of any of several: `Row<'Task' | 'TaskDay'>`. */
export type Row<Name extends TableName> = Tables[Name];
