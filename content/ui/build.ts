// Builds the UI packages' descriptions: `ui/<Package>.json`, and its mirror image for right-to-left languages.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Made } from '../build/step';
import { collect } from './collect';
import type { Definition } from './form/component';
import { describePackage } from './form/describe';
import { faultsOf } from './form/faults';
import { mirrored } from './form/mirror';
import { sheetsOf } from './sheets';

/**
 * Collects the components of all packages, checks their room, and writes each package's
 * description twice, plain and mirrored. The check comes before the first JSON is written, so a
 * layout that fails leaves the earlier descriptions alone. Sheets are worked out over all packages
 * together, then each description gets the sheet numbers of its own pictures only.
 */
export async function build(root: string): Promise<Made[]> {
  mkdirSync(join(root, 'ui/rtl'), { recursive: true });
  const packages = await collect();
  refuseOverflow([...packages.values()].flat());
  const sheets = sheetsOf(packages);
  return [...packages].flatMap(([name, definitions]): Made[] => {
    const numbers = sheets
      .filter((sheet) => sheet.package === name)
      .flatMap(({ number, page }) => page.places.map((place) => [place.name, number] as const));
    const description = describePackage(name, definitions, new Map(numbers));
    writeFileSync(join(root, `ui/${name}.json`), JSON.stringify(description));
    writeFileSync(join(root, `ui/rtl/${name}.json`), JSON.stringify(mirrored(description)));
    return [
      { name, type: 'json', url: `ui/${name}.json` },
      { name, type: 'json', url: `ui/rtl/${name}.json`, language: 'ar' },
    ];
  });
}

/**
 * Components with isByRule are exempt. The faults of all others go into one error, so a single run
 * names every layout that is too tight.
 */
function refuseOverflow(definitions: Definition[]): void {
  const faults = definitions.filter(({ isByRule }) => !isByRule).flatMap(faultsOf);
  if (faults.length > 0) throw new Error(`Some layouts have too little room.\n${faults.join('\n')}`);
}
