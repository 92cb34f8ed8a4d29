// The game's tables as clients get them, cells as texts.
import { readTables } from '../../content/build/tables';

export const tables = readTables();
