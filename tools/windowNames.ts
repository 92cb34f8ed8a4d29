// Writes the list by which the compiler knows all windows, their names and what they open with.
import { readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { registeredIn, type Source, sourcesIn } from './registered.ts';

const PROJECT = resolve(import.meta.dirname, '..');
const LIST = 'src/ui/bindings/windows.ts';

const linesOf = ({ path, text }: Source): string[] =>
  registeredIn(text)
    .filter(({ windowClass }) => windowClass)
    .map(({ name, windowClass }) => `    ${name}: import('#${path.slice(0, -3)}').${windowClass};\n`);

const lastList = (): string => {
  try {
    return readFileSync(join(PROJECT, LIST), 'utf8');
  } catch {
    return '';
  }
};

/** Returns its path. */
export function writeWindowNames(): string {
  const sources = sourcesIn('').filter(({ text }) => text.includes('this.register('));
  const list = `// The windows, found by tools/windowNames.ts.
declare module '#ui/framework/UIWindow' {
  interface Windows {
${sources.flatMap(linesOf).join('')}  }
}
export {};
`;
  if (list !== lastList()) writeFileSync(join(PROJECT, LIST), list);
  return LIST;
}
