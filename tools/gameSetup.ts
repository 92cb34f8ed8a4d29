// Builds the page once for all tests that play the game.
import { rmSync } from 'node:fs';
import type { TestProject } from 'vitest/node';
import { buildTestPage } from './testPage';

declare module 'vitest' {
  interface ProvidedContext {
    /** Folder of the built page. */
    page: string;
  }
}

export default async function setup(project: TestProject): Promise<() => void> {
  const page = await buildTestPage();
  project.provide('page', page);
  return () => rmSync(page, { recursive: true });
}
