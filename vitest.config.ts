// Three kinds of tests: pure logic runs in Node, whatever touches the display in a real browser, and walks through the
// game in the built page.
import { availableParallelism, totalmem } from 'node:os';
import { resolve } from 'node:path';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { browserPath } from './tools/browser.ts';

// Far from the servers, whose days count: also for the browsers that are started from here.
process.env.TZ = 'Pacific/Auckland';

/** ms; a busy machine may take its time. */
const PATIENCE = { testTimeout: 300_000, hookTimeout: 300_000, expect: { poll: { timeout: 60_000 } } };

/** Bytes for a worker with its browser. */
const MEMORY = 2e9;

/** In one file: each of the library's 757 modules would be loaded by itself. */
const LIBRARY = { 'pixi.js': resolve('node_modules/pixi.js/dist/pixi.mjs') };

/** What the command line says holds for all tests at once, not for those with a number of their own. */
const givenWorkers = process.argv.join('=').match(/--maxWorkers=(\d+)(?![\d%])/)?.[1];

/** For tests in browsers: after the others, which leave no core free. */
const LATER = {
  maxWorkers: Number(givenWorkers ?? Math.min(availableParallelism(), Math.ceil(totalmem() / MEMORY))),
  sequence: { groupOrder: 1 },
};

export default defineConfig({
  test: {
    // What a test logs matters only where it fails.
    silent: 'passed-only',
    reporters: ['default', './tools/triedAgain.ts'],
    projects: [
      {
        test: {
          name: 'game',
          include: ['{src,tools}/**/*.game.test.ts'],
          globalSetup: 'tools/gameSetup.ts',
          setupFiles: 'tools/midweek.ts',
          pool: 'threads',
          // The files of a worker share its browser and the modules of the stand-in servers.
          isolate: false,
          ...LATER,
          // A shared machine may stand still for seconds; what is really broken fails each time.
          retry: process.env.CI ? 2 : 0,
          ...PATIENCE,
        },
      },
      {
        resolve: { alias: LIBRARY },
        test: {
          name: 'node',
          include: ['{src,server,content,tools}/**/*.test.ts'],
          exclude: ['**/*.{browser,game}.test.ts'],
          setupFiles: ['tools/midweek.ts', 'tools/freshFile.ts'],
          pool: 'threads',
          // A thread for each file would spend most of its time on starting.
          isolate: false,
          ...PATIENCE,
        },
      },
      {
        test: {
          name: 'browser',
          include: ['src/**/*.browser.test.ts'],
          setupFiles: 'tools/lastFrame.ts',
          ...LATER,
          ...PATIENCE,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 750, height: 1334 },
            provider: playwright({ launchOptions: { executablePath: browserPath() } }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
});
