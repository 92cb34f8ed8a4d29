// The pictures of the shared package that a player may see before he is in the game. They come in a sheet of their own,
// so that the login screen doesn't wait for all the others.
import type { Definition } from './form/component';
import { describeComponent } from './form/describe';

export const SHARED = 'CommonRes';
const START_PACKAGES = ['LoginRes', 'LoadingRes'];
/** Dialogs and notes that any step of the start may show. */
const START_COMPONENTS = ['TipPanel', 'CommonDelayPanel', 'TipsLabelView', 'WaitingSign'];
/** "CommonRes/panel" is a picture, "ui://CommonRes/ButtonBig" a component. */
const ADDRESS = /"(ui:\/\/)?(\w+Res)\/(\w+)"/g;

export function startPictures(packages: ReadonlyMap<string, readonly Definition[]>): ReadonlySet<string> {
  const found = new Set<string>();
  const seen = new Set<Definition>();
  const named = (from: string, name: string): Definition | undefined =>
    packages.get(from)?.find((definition) => definition.name === name);

  function follow(definition: Definition | undefined): void {
    if (!definition || seen.has(definition)) return;
    seen.add(definition);
    for (const [, scheme, from = '', name = ''] of JSON.stringify(describeComponent(definition)).matchAll(
      ADDRESS,
    )) {
      if (scheme) follow(named(from, name));
      if (from === SHARED) found.add(name);
    }
  }

  for (const name of START_PACKAGES) for (const definition of packages.get(name) ?? []) follow(definition);
  for (const name of START_COMPONENTS) follow(named(SHARED, name));
  return found;
}
