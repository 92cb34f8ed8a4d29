// What the game allows, costs and gives stands in a file for each feature, `settings/limits/`; the client loads one.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = join(import.meta.dirname, '../settings/limits');

export function readLimits(): Record<string, unknown> {
  const joined: Record<string, unknown> = {};
  for (const file of readdirSync(FOLDER).sort()) {
    const own = JSON.parse(readFileSync(join(FOLDER, file), 'utf8')) as object;
    for (const [key, value] of Object.entries(own)) {
      if (key in joined)
        throw new Error(`"${key}" stands twice in content/settings/limits: once in ${file}.`);
      joined[key] = value;
    }
  }
  return joined;
}
