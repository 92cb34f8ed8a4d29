// What tables and settings name must be there: a missing picture, text or item shows as a hole in the game.
import { expect, test } from 'vitest';
import { scenes } from './art/scenes';
import { sheets } from './art/sheets';
import { readTexts } from './build/readTexts';
import { readTables } from './build/tables';
import settings from './settings/limits/player.json' with { type: 'json' };
import daily from './settings/limits/tasks.json' with { type: 'json' };

/**
 * Turns each cell into text, so that ids compare alike whatever type they were read as: 5 and '5'
 * both end as '5'. A column that a row lacks stays absent, and the tests below fall back on
 * defaults for it.
 */
const inTexts = (row: object): Record<string, string> =>
  Object.fromEntries(Object.entries(row).map(([column, cell]) => [column, String(cell)]));

/**
 * Rows by the name of their table, read once and shared by the tests below.
 */
const tables = Object.fromEntries(
  Object.entries(readTables()).map(([name, rows]) => [name, rows.map(inTexts)]),
);
/**
 * Ids go back to numbers here, since the lists in cells hold numbers once they are parsed. Without
 * an Item table the set is empty, and each reward counts as unknown.
 */
const items = new Set(tables.Item?.map((row) => Number(row.Id)));
/**
 * Names of pictures are the keys of each sheet, thrown together: which sheet holds a picture makes
 * no difference here.
 */
const pictures = new Set(Object.values(sheets).flatMap(Object.keys));
const texts = new Set(readTexts().map(([key]) => key));

/** Item ids of all lists of [item, amount] pairs in a value. */
function itemsIn(value: unknown): number[] {
  // The first half of the check is for null, whose typeof is 'object' too.
  if (!value || typeof value !== 'object') return [];
  // An object that isn't a list leaves id and amount undefined, so its values are searched below.
  const [id, amount, ...more] = Array.isArray(value) ? value : [];
  // [5, 100] gives item 5. [5, 100, 1] is no pair and [0, 100] names no item: both give nothing,
  // and the search goes no deeper there.
  if (typeof id === 'number' && typeof amount === 'number') return more.length > 0 || id === 0 ? [] : [id];
  // In [[5, 100], [6, 20]] the first entry is itself a list, so both entries are searched in turn
  // and give 5 and 6.
  return Object.values(value).flatMap(itemsIn);
}

/** Lists of pairs that aren't items: tiles and troops. */
const OTHER_PAIRS = ['ExtendTile', 'Arms', 'Mons'];

/**
 * Lists of lists, each with the table and row it comes from, to name the place in a failure. A
 * cell that begins with [[ but isn't valid JSON throws while the file loads, before a test runs.
 */
const jsonCells = Object.entries(tables).flatMap(([table, rows]) =>
  rows.flatMap((row) =>
    Object.entries(row)
      .filter(([column, cell]) => !OTHER_PAIRS.includes(column) && cell.startsWith('[['))
      .map(([, cell]): [string, unknown] => [`${table} ${row.Id}`, JSON.parse(cell)]),
  ),
);

// Keys are found by their shape, a small letter first and at least one dot, as in guide.war.own. A
// key that is only a number isn't recognised here; names that begin with com. are no texts.
test('texts that tables name are there', () => {
  const holes = Object.entries(tables).flatMap(([table, rows]) =>
    rows.flatMap((row) =>
      Object.values(row)
        .flatMap((cell) => cell.match(/\b[a-z][A-Za-z]*(\.\w+)+\b/g) ?? [])
        .filter((key) => !texts.has(key) && !key.startsWith('com.'))
        .map((key) => `${table} ${row.Id}: ${key}`),
    ),
  );
  expect(holes).toEqual([]);
});

// An item without an icon falls back on an empty name and is listed, as is one whose name or
// description is absent: undefined is no key of a text.
test('items have a picture, a name and a description', () => {
  const holes = (tables.Item ?? []).flatMap(({ Id, Icon = '', Name, Description }) => [
    ...(pictures.has(Icon) ? [] : [`${Id}: picture ${Icon}`]),
    ...[Name, Description].filter((key) => !texts.has(key)).map((key) => `${Id}: text ${key}`),
  ]);
  expect(holes).toEqual([]);
});

test('rewards and costs of the tables are items', () => {
  const unknown = jsonCells.flatMap(([place, value]) =>
    itemsIn(value)
      .filter((id) => !items.has(id))
      .map((id) => `${place}: ${id}`),
  );
  expect(unknown).toEqual([]);
});

test('what the lists of the day show has its words and pictures', () => {
  // Whole scenes are kept apart from the pictures in sheets, and either will do.
  const isMissing = (name: string): boolean => !pictures.has(name) && !(name in scenes);
  const holes = ['ActivitySwitch', 'Calendar', 'TodayFunList', 'helpConfig'].flatMap((table) =>
    (tables[table] ?? []).flatMap(({ Id, Desc, InfoDes, Content, UnlockDesc, Image, ViewImage }) => {
      // Empty cells are passed over: a row needn't fill each of these columns, but what it names
      // must be there.
      const words = [Desc, InfoDes, Content, UnlockDesc].filter((key) => key && !texts.has(key));
      // A picture may be named without its ending: Foo is missing only if neither Foo nor Foo_png
      // is found.
      const shown = [Image, ViewImage].filter((name) => name && isMissing(name) && isMissing(`${name}_png`));
      return [...words, ...shown].map((hole) => `${table} ${Id}: ${hole}`);
    }),
  );
  expect(holes).toEqual([]);
});

test('rulers have the portraits that the table of heads names', () => {
  // If the table itself were absent this would be undefined, which doesn't equal an empty list, so
  // the test fails then too.
  expect(tables.Head?.filter(({ Head = '' }) => !pictures.has(Head))).toEqual([]);
});

test('a text is translated for every language or for none', () => {
  // Cells go by place: the key comes first, and the fourth cell is skipped because it isn't among
  // the four that are counted.
  const gaps = readTexts().filter(([, chinese, taiwanese, , japanese, arabic]) => {
    const translated = [chinese, taiwanese, japanese, arabic].filter(Boolean).length;
    return translated !== 0 && translated !== 4;
  });
  expect(gaps).toEqual([]);
});

/** Chinese tells what is left of a price, where others tell what is taken off, and says some things again. */
const WITH_OWN_PLACES = [
  ...['alliance.shop.discount', '52111'],
  ...['53816', '54954', '54955', '54970', '56014'],
];

test('what is filled into a text, and its tags, are the same in every language', () => {
  // Each mark counts once and they are sorted, so languages may order or repeat them as their
  // grammar needs: "{1} of {0}, {0}" and "{0}: {1}" both give "{0} {1}".
  const marksOf = (text: string) =>
    [...new Set(text.match(/\{\w+\}|<\w+>|\[\/?(b|color|url)\b[^\]]*\]/g))].sort().join(' ');
  // Versions that are empty are left out, or a text without translation would seem to have lost
  // its marks.
  const different = readTexts().filter(
    ([, ...versions]) => new Set(versions.filter(Boolean).map(marksOf)).size > 1,
  );
  // The match is exact both ways: a new difference fails, and so does a listed text whose versions
  // agree again.
  expect(different.map(([key]) => key).sort()).toEqual(WITH_OWN_PLACES.sort());
});

test('buildings, troops and areas have their rows, texts and neighbours', () => {
  const { Build = [], Arms = [], MapRes = [], MapMask = [] } = tables;
  const rows = new Set(Object.values(tables).flatMap((table) => table.map((row) => row.Id)));
  const looks = new Set(MapRes.map((row) => row.Id));
  // A NextId of 0 ends the chain of levels, so the last level needs no row after it.
  const holes = [...Build, ...Arms].flatMap(({ Id, Name = '', Desc = '', NextId = '0', MapResId = '' }) => [
    ...[Name, Desc].filter((key) => !texts.has(key)).map((key) => `${Id}: text ${key}`),
    ...(NextId === '0' || rows.has(NextId) ? [] : [`${Id}: next level ${NextId}`]),
    ...(looks.has(MapResId) ? [] : [`${Id}: picture ${MapResId}`]),
  ]);
  expect(holes).toEqual([]);

  // Opened in their order, each lies at the border of what is open.
  const open = new Set(settings.Role.MapUnlock);
  // Sorted as numbers, since cells are text and '10' would come before '9'.
  for (const area of MapMask.toSorted((a, b) => Number(a.UnlockIndex) - Number(b.UnlockIndex))) {
    expect(open).toContain(Number(area.Id));
    // Neighbours are added only after the area itself has been checked, so it can't be reached
    // through an area that opens later.
    for (const id of JSON.parse(area.NearIndex ?? '[]')) open.add(id);
  }
});

test('tasks, ways, talents and recipes name texts, pictures and rows that are there', () => {
  const { Task = [], TaskDay = [], TaskPlot = [], NewJump = [], PlayerCollege = [], Item = [] } = tables;
  // An absent or empty cell becomes an empty list, which flatMap drops.
  const named = [...Task, ...TaskDay, ...TaskPlot, ...NewJump, ...PlayerCollege].flatMap((row) =>
    ['Describe', 'ZJName', 'ZJContent', 'UI', 'Name', 'Desc'].flatMap((column) => row[column] || []),
  );
  expect(named.filter((key) => !texts.has(key))).toEqual([]);
  const signs = [...NewJump, ...PlayerCollege].map(({ Icon = '' }) => Icon);
  expect(signs.filter((icon) => !pictures.has(icon))).toEqual([]);

  const idsOf = (rows: readonly { Id?: string }[] = []): Set<string> =>
    new Set(rows.map(({ Id = '' }) => Id));
  const [ways, recipes] = [idsOf(NewJump), idsOf(tables.MergeItem)];
  // JumpUI holds a list in JSON; its numbers become text again, to compare with the ids of rows.
  const sources = Item.flatMap(({ JumpUI = '[]' }) => JSON.parse(JumpUI).map(String));
  const jumps = [...TaskDay, ...TaskPlot].map(({ Jump = '0' }) => Jump);
  expect([...sources, ...jumps].filter((id) => id !== '0' && !ways.has(id))).toEqual([]);
  expect(Item.filter(({ BuyId = '0' }) => BuyId !== '0' && !recipes.has(BuyId))).toEqual([]);
});

test('heroes, beasts, research, equipment and passes name texts and rows that are there', () => {
  const { Hero = [], HeroSkillLevel = [], GodBeast = [], GodBeastSkill = [], Appoint = [] } = tables;
  const { College = [], EquipCollege = [], Expedition = [], Attribute = [] } = tables;
  const idsOf = (rows: readonly { Id?: string }[]): Set<string> => new Set(rows.map(({ Id = '' }) => Id));
  const named = [Hero, GodBeast, GodBeastSkill, Appoint, College, EquipCollege, Expedition].flat();
  const columns = ['Name', 'Title', 'HeroDes', 'JBDesc', 'Desc', 'WRTypeName', 'WRDesc', 'LevelDes'];
  const keys = named.flatMap((row) => columns.flatMap((column) => row[column] || []));
  expect(keys.filter((key) => !texts.has(key))).toEqual([]);

  const attributes = ['AttrId', 'GoAttrId', 'AppAttrId', 'RentAttrId', 'LvAttrId'];
  // Each entry pairs the ids that exist with those that other rows refer to, so one check serves
  // them all.
  const rows: [known: Set<string>, named: (string | undefined)[]][] = [
    [
      idsOf(Attribute),
      [Hero, HeroSkillLevel, GodBeastSkill].flat().flatMap((row) => attributes.map((id) => row[id])),
    ],
    [idsOf(College), College.flatMap(({ NextId, OpenLimit }) => [NextId, OpenLimit])],
    [
      idsOf(GodBeastSkill),
      GodBeast.flatMap(({ UseSkill, SkillArr = '[]' }) => [UseSkill, ...JSON.parse(SkillArr).map(String)]),
    ],
    [idsOf(tables.Monster ?? []), Expedition.map(({ MonsterID }) => MonsterID)],
    [idsOf(tables.dropItem ?? []), Expedition.flatMap(({ GItem, GRare, GToken }) => [GItem, GRare, GToken])],
  ];
  // Absent, empty and '0' all mean that nothing is referred to.
  const lost = rows.flatMap(([known, ids]) => ids.filter((id) => id && id !== '0' && !known.has(id)));
  expect(lost).toEqual([]);

  // Rows of several tables share this one: none may take another's id.
  expect(Attribute.length).toBe(idsOf(Attribute).size);
});

test('all tasks of a day can be done on it', () => {
  // As many rows as the setting asks for: with fewer the day's goal would be out of reach.
  expect(tables.TaskDay).toHaveLength(daily.TaskDay.DTaskOkMax);
});
