// Pictures and skeletal animations that code names must be there: a missing one is simply not seen.
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { ARMDef } from '../src/types/ARMDef';
import { skeletons } from './movies/skeletons';

const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((path) => path.endsWith('.ts') && !path.includes('.test.'))
  .map((path) => [path, readFileSync(`src/${path}`, 'utf8')] as const);

/** Of the index that the game reads: files, and the frames of sheets. */
const index = JSON.parse(readFileSync('public/resource/default.res.json', 'utf8')) as {
  resources: { name: string; subkeys?: string }[];
};
const pictures = index.resources.flatMap(({ name, subkeys = '' }) => [name, ...subkeys.split(',')]);

/** Only who runs the game for players may bring it, as all that is asked for by `ownPicture`. */
const OPTIONAL = 'loginBg_big_jpg';
/** Names that all clients know, also where ours shows something else. */
const CATALOGUE = 'types/ConstUI.ts';

test('pictures that code names are there', () => {
  const named = code.filter(([path]) => path !== CATALOGUE);
  const holes = named.flatMap(([path, text]) =>
    [...text.matchAll(/(?<!ownPicture\()(['`])(\w[^'`\n]*_(?:png|jpg))\1/g)]
      .map(([, , name = '']) => name)
      .filter((name) => {
        const pattern = new RegExp(`^${name.replace(/\$\{[^}]*\}/g, '.+')}$`);
        return name !== OPTIONAL && !pictures.some((picture) => pattern.test(picture));
      })
      .map((name) => `${path}: ${name}`),
  );
  expect(holes).toEqual([]);
});

/** The second argument, as it stands there: a text, a constant of the file, or one of `ARMDef`. */
function movieNamed(argument: string, text: string): string | undefined {
  const [, literal] = argument.match(/^'(\w+)'$/) ?? [];
  const [, constant] = text.match(new RegExp(`const ${argument.replace(/\W/g, '')} = '(\\w+)'`)) ?? [];
  const [, key] = argument.match(/^ARMDef\.(\w+)$/) ?? [];
  return literal ?? constant ?? (key && (ARMDef as Record<string, string>)[key]);
}

test('skeletal animations that code names are there', () => {
  const named = code.flatMap(([path, text]) =>
    [...text.matchAll(/(?:Armature\.create|lightUp|\.play)\(\s*[^,()]+,\s*([\w.']+)/g)].flatMap(
      ([, argument = '']) => {
        const name = movieNamed(argument, text);
        return name ? [[path, name] as const] : [];
      },
    ),
  );
  expect(named.length).toBeGreaterThan(30);
  expect(named.filter(([, name]) => !(name in skeletons))).toEqual([]);
});
