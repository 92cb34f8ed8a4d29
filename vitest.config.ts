// Two kinds of tests: pure logic runs in Node, whatever touches the display runs in a real browser.
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { browserPath } from './tools/browser.ts';

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'node',
          include: ['{src,server,content,tools}/**/*.test.ts'],
          exclude: ['**/*.browser.test.ts'],
          // A busy machine may take its time.
          expect: { poll: { timeout: 20_000 } },
        },
      },
      {
        test: {
          name: 'browser',
          include: ['src/**/*.browser.test.ts'],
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
