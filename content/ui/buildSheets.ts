// Draws the sheets of the UI packages.
import { join } from 'node:path';
import type { Part } from '../build/part';
import { writeSheetPage } from '../pack/atlas';
import { collect } from './collect';
import { sheetsOf } from './sheets';

/**
 * Lists one part for each sheet, named by package and number; a page is drawn only when the part's
 * make is called with the output folder.
 */
export const parts = async (): Promise<Part[]> =>
  sheetsOf(await collect()).map(({ package: owner, number, page }) => {
    const name = `${owner}_atlas${number}`;
    return {
      made: [{ name, type: 'sheet', url: `ui/${name}.json` }],
      make: (root) => writeSheetPage(join(root, 'ui', name), page),
    };
  });
