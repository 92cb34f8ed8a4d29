// Keeps what the servers know in one file, so that after a restart everybody is where they were.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const DELAY = 300;

export interface Saves<Content> {
  readonly content: Content;
  /** Writes the content soon; several calls in a row write once. */
  save(): void;
  /** Writes at once what still waits. */
  flush(): void;
}

/** Without a folder nothing is kept for the next start. */
export const openSaves = <Content>(
  folder: string | null,
  name: string,
  start: () => Content,
): Saves<Content> =>
  folder === null ? { content: start(), save() {}, flush() {} } : savesIn(folder, name, start);

function savesIn<Content>(folder: string, name: string, start: () => Content): Saves<Content> {
  const path = join(folder, `${name}.json`);
  const content: Content = existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : start();
  let waiting: NodeJS.Timeout | undefined;

  function write(): void {
    clearTimeout(waiting);
    waiting = undefined;
    mkdirSync(folder, { recursive: true });
    // A crash in the middle must not cost the old file.
    writeFileSync(`${path}.new`, JSON.stringify(content));
    renameSync(`${path}.new`, path);
  }

  return {
    content,
    save: () => {
      waiting ??= setTimeout(write, DELAY);
    },
    flush: () => {
      if (waiting) write();
    },
  };
}
