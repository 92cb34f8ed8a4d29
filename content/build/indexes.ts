// Writes the indexes by which the client finds everything: one before the settings, one before the start-up's text
// and tables, one for the rest, and one for each language that has pictures or layouts of its own.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ResourceIndex } from '../../src/engine/resources/formats';
import { LANGUAGES } from './readTexts';
import type { Made } from './step';

/** For the settings, and for updates of native apps, which come before everything else. */
const EARLIEST = [
  ...['config_json', 'version_json', 'resVersion_json', 'baseResversion_json', 'exBaseResversion_json'],
  ...['loginBg_big_jpg', 'CheckVersionRes_atlas0'],
];
const UPDATE = 'CheckVersionRes';
const SETTINGS = ['Global_json', 'Multilingual_json', 'game_cfg'];
/** Packages that others take parts of. */
const SHARED = 'CommonRes';
const MORE = 'CommonMore';
/** Their windows need only the first sheet of the shared package. */
const AT_LOGIN = ['LoginRes', 'LoadingRes'];

/** Pictures that a package's window shows at once: without them it would open on an empty screen. */
const FIRST_PICTURES: Record<string, string[]> = { LoginRes: ['loginBg_big_jpg'] };

/** What each player's city shows first, in this order: it comes while he logs in. The ground lies around his main building. */
const CITY_FIRST = [
  ...['0_0', 'SceneRes', 'SceneRes_atlas0', '2_2', '1_2', '3_2', '2_1', '2_3', '1_1', '1_3', '3_1', '3_3'],
  ...['HudRes', 'HudRes_atlas0', 'MapSigns_json', 'Head_json', 'Features_json'],
];

/** What he sees when he goes out: it comes while he is in his city. */
const WORLD_FIRST = ['floor_102001', 'WorldScenery0_json', 'WorldObjects0_json', 'WorldBorders0_json'];

/** Descriptions of UI packages. */
const PACKAGE = /^ui\/\w+Res\.json$/;

type Groups = ResourceIndex['groups'];

/** Tells their names. */
export function writeIndexes(root: string, made: Made[]): string[] {
  const written: string[] = [];
  const write = (file: string, resources: Made[], groups: Groups = []): void => {
    writeFileSync(join(root, file), JSON.stringify({ groups, resources }));
    written.push(file);
  };
  const everywhere = made.filter((file) => !file.language);
  const inBundle = everywhere.filter((file) => file.url === '');
  const first = everywhere.filter((file) => EARLIEST.includes(file.name));
  const second = everywhere.filter((file) => SETTINGS.includes(file.name));
  const packages = everywhere.filter(({ url }) => PACKAGE.test(url));
  const apart = new Set([...inBundle, ...first, ...second, ...packages]);
  const rest = everywhere.filter((file) => !apart.has(file));

  const update = packages.filter(({ name }) => name === UPDATE);
  const others = packages.filter(({ name }) => name !== UPDATE);
  write(
    'default_version.res.json',
    [...first, ...update],
    [{ name: UPDATE, keys: `${UPDATE},${UPDATE}_atlas0,loginBg_big_jpg` }],
  );
  write('default_cfg.res.json', second, [{ name: 'game', keys: inBundle.map((file) => file.name).join() }]);
  write('default.res.json', [...rest, ...others], groupsOf(others, rest));
  for (const language of LANGUAGES) {
    const own = made.filter((file) => file.language === language);
    write(
      `language_${language}.res.json`,
      own.map(({ language: _, ...row }) => row),
    );
  }
  return written;
}

/**
 * A package's group holds its own files and the shared package's. The shared package's own group has only what the
 * login shows; `MORE` has its other sheets, which come while the player logs in.
 */
function groupsOf(packages: Made[], files: Made[]): Groups {
  const sheetsOf = (name: string): string[] =>
    files.map((file) => file.name).filter((file) => file.startsWith(`${name}_atlas`));
  const [first = '', ...more] = sheetsOf(SHARED);
  const groups = packages.map(({ name }) => {
    const own = [name, ...(FIRST_PICTURES[name] ?? []), ...(name === SHARED ? [first] : sheetsOf(name))];
    const shared = name === SHARED ? [] : AT_LOGIN.includes(name) ? [SHARED] : [SHARED, MORE];
    return { name, keys: [...own, ...shared].join() };
  });
  const asked = { [MORE]: more, CityFirst: CITY_FIRST, WorldFirst: WORLD_FIRST };
  return [...groups, ...Object.entries(asked).map(([name, keys]) => ({ name, keys: keys.join() }))];
}
