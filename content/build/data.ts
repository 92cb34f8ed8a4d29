// Turns settings, tables and texts into the files that the client loads.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { zlibSync } from 'fflate';
import { cityMap } from '../city/map';
import { battle } from '../guide/battle';
import { stories } from '../guide/stories';
import { scuffleMap } from '../war/map';
import { worldMap } from '../world/map';
import { readLimits } from './limits';
import { LANGUAGES, readTexts, textsIn } from './readTexts';
import type { Made } from './step';
import { columnsOf, readTables, type SparseRow } from './tables';

const CONTENT = join(import.meta.dirname, '..');

const filesOf = (folder: string): string[] =>
  readdirSync(join(CONTENT, folder)).map((file) => join(CONTENT, folder, file));

const nameOf = (path: string): string => basename(path).replace(/\.\w+$/, '');

/** Rows as tables have them: separated by commas, with quotes where they are needed. */
const csv = (rows: string[][]): string =>
  rows
    .map((row) =>
      row.map((cell) => (/[",\r\n]/.test(cell) ? `"${cell.replaceAll('"', '""')}"` : cell)).join(','),
    )
    .join('\r\n');

/** Zlib as the client inflates it. */
const pack = (value: object): Uint8Array =>
  zlibSync(new TextEncoder().encode(JSON.stringify(value)), { level: 9 });

export async function build(root: string): Promise<Made[]> {
  // All three writers put files into this folder and don't make it themselves.
  mkdirSync(join(root, 'config'), { recursive: true });
  return [...copySettings(root), ...writeTexts(root), ...writeTables(root)];
}

function copySettings(root: string): Made[] {
  const files = filesOf('settings').filter((path) => path.endsWith('.json'));
  // Parsed here and written anew below, so a broken file stops the build and needless spaces are
  // dropped.
  const settings = files.map((path): [string, unknown] => [
    nameOf(path),
    JSON.parse(readFileSync(path, 'utf8')),
  ]);
  // The two made in code come last: a settings file of the same name would be overwritten, and its
  // entry would be there twice.
  return [...settings, ['Global', readLimits()] as const, ['GuideBattle', battle] as const].map(
    ([name, value]) => {
      writeFileSync(join(root, 'config', `${name}.json`), JSON.stringify(value));
      return { name: `${name}_json`, type: 'json', url: `config/${name}.json` };
    },
  );
}

/**
 * Operators give texts other keys than their numbers. So do we for some that the login doesn't show: whoever forgets the
 * table between them notices.
 */
const keyOf = (id: string): string => (/^21[2-5]\d\d$/.test(id) ? `text.${id}` : id);

function writeTexts(root: string): Made[] {
  return LANGUAGES.map((language) => {
    // Only ids from 21200 to 21599 change: 21345 becomes `text.21345`, 21600 stays. The table
    // `ClientLanguage` below must use the same `keyOf`, or its values lead to no text.
    const texts = textsIn(language).map(([id, text]) => [keyOf(id), text]);
    const data = csv([['Key', 'Value'], ...texts]);
    writeFileSync(join(root, 'config', `Language_${language}.cfg`), pack({ data }));
    return { name: `Language_${language}_cfg`, type: 'bin', url: `config/Language_${language}.cfg` };
  });
}

/** The client finds tables and maps by lower-case names. */
function writeTables(root: string): Made[] {
  const files: Record<string, string> = {
    MainCityMap_json: JSON.stringify(cityMap),
    WorldMapClient_json: JSON.stringify(worldMap),
    CSMapScuffle_json: JSON.stringify(scuffleMap),
    GuideStory_json: JSON.stringify(stories),
  };
  // Taken as they are, without parsing. One named like a map above would replace it, as the keys
  // are the same.
  for (const path of filesOf('tables').filter((file) => file.endsWith('.json')))
    files[`${nameOf(path)}_json`] = readFileSync(path, 'utf8');
  for (const [name, rows] of Object.entries(readTables())) files[`${name}_txt`] = tableText(rows);
  // Only ids of digits alone get a row, such as 21345 with `text.21345` or 21600 with itself;
  // others are left out.
  const ids = readTexts().flatMap(([id = '']) => (/^\d+$/.test(id) ? [[id, keyOf(id)]] : []));
  files.ClientLanguage_txt = csv([['Id', 'Value'], ...ids]);
  // Names that differ only in case would become one here, and the last would win. The entries
  // below keep their case, so they match the keys of the bundle only once they are lowered too.
  const bundle = Object.fromEntries(Object.entries(files).map(([name, text]) => [name.toLowerCase(), text]));
  writeFileSync(join(root, 'config', 'game.cfg'), pack(bundle));
  const entries = Object.keys(files).map((name): Made => ({ name, type: 'text', url: '' }));
  return [{ name: 'game_cfg', type: 'bin', url: 'config/game.cfg' }, ...entries];
}

function tableText(rows: readonly SparseRow[]): string {
  const columns = columnsOf(rows);
  // Rows may lack columns: the cell is then empty, so that the others stay beneath their headings.
  // A 0 is kept, as `??` replaces only null and undefined.
  return csv([columns, ...rows.map((row) => columns.map((column) => String(row[column] ?? '')))]);
}
