// Lists that stand in table cells as JSON: costs, rewards, ids.
import { parseJson } from '../runtime/parseJson';

const lists = new Map<string, readonly unknown[]>();
const EMPTY: readonly never[] = [];

/** The same text gives the same list: only read it. An unreadable one is told once and counts as empty. */
export function listCell<Entry>(text: string | null | undefined): readonly Entry[] {
  if (!text) return EMPTY;
  let list = lists.get(text);
  if (!list) {
    const value = parseJson(text);
    if (value === undefined) console.warn(`A table cell isn't a list: ${text.slice(0, 80)}`);
    list = Array.isArray(value) ? value : EMPTY;
    lists.set(text, list);
  }
  return list as readonly Entry[];
}
