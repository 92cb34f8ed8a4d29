// Reads the layout sources: every component that a file of `content/ui/<Package>/` exports belongs to that package.
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { ComponentPiece, Definition } from './form/component';
import { PACKAGES } from './packages';

const FOLDER = import.meta.dirname;

const isComponent = (value: unknown): value is ComponentPiece =>
  typeof value === 'function' && 'definition' in value && value.definition !== undefined;

/** Components by package. All are read before any is laid out: they stand in each other. */
export async function collect(): Promise<Map<string, Definition[]>> {
  const all = await Promise.all(
    Object.entries(PACKAGES).map(async ([name, id]) => [name, await componentsOf(name, id)] as const),
  );
  return new Map(all);
}

async function componentsOf(name: string, id: string): Promise<Definition[]> {
  const folder = join(FOLDER, name);
  if (!existsSync(folder)) return [];
  const files = readdirSync(folder).filter((file) => /^(?!index\.).*(?<!\.test)\.ts$/.test(file));
  const modules = await Promise.all(files.map((file) => import(/* @vite-ignore */ `./${name}/${file}`)));
  const components = modules.flatMap((module: Record<string, unknown>) => Object.entries(module));
  return components.flatMap(([component, value]) => {
    if (!isComponent(value)) return [];
    return [Object.assign(value.definition, { package: name, packageId: id, name: component })];
  });
}
