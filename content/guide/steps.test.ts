// The tutorial points at windows and their parts by name: each name must be there, and each lesson whole.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { GuideActType, GuideKey, GuideSoftType, GuideType } from '../../src/types/guide';
import { readTexts } from '../build/readTexts';
import { guideTables } from './steps';

/**
 * The finished rows are tested, not the steps they are made from, so defaults and ids are covered
 * too.
 */
const { Guide } = guideTables;
const SRC = join(import.meta.dirname, '../../src');
/**
 * The game's sources are read as text and searched by patterns: nothing of them is run. Tests are
 * left out, so that names in them don't count.
 */
const code = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !file.includes('.test.'))
  .map((file) => readFileSync(join(SRC, file), 'utf8'));

/** Members of the generated view classes, with the classes of those that have parts of their own. */
const views = new Map<string, [name: string, type: string][]>();
// A class ends at the first closing brace that begins a line. The s flag lets its body run over
// several lines.
for (const text of code)
  for (const [, name = '', body = ''] of text.matchAll(/export class UI_(\w+) extends \w+ \{(.*?)\n\}/gs))
    views.set(
      name,
      [...body.matchAll(/declare (\w+): (.+);/g)].map(([, member = '', type = '']) => [member, type]),
    );

/** Names that cells give themselves, up to their number. */
const given = code.flatMap((text) =>
  [...text.matchAll(/(?:viewName = |\.viewName = )`([^$`]+)\$/g)].map(([, prefix = '']) => prefix),
);

/**
 * Looks for the name in the view, then in the classes of its parts, however deep. The set is
 * handed down through the whole search, so views that contain each other don't send it round
 * forever.
 */
function hasPart(view: string, name: string, seen = new Set<string>()): boolean {
  // A class met before is either still being searched further up or was searched in vain.
  if (seen.has(view)) return false;
  seen.add(view);
  return (views.get(view) ?? []).some(
    ([member, type]) =>
      member === name || [...type.matchAll(/UI_(\w+)/g)].some(([, part = '']) => hasPart(part, name, seen)),
  );
}

/** Windows name their view where they begin: `class BagWnd extends UIWindow<UI_BagWnd>`. */
const viewOf = (window: string): string => {
  // Nothing up to the view's name may be an opening brace, so the match stays in the heading of
  // the class.
  const beginning = new RegExp(`class ${window} extends [^{]*?UI_(\\w+)`);
  // A window that isn't found gives an empty name, which is no view, and the test below fails on
  // it.
  return code.map((text) => text.match(beginning)?.[1]).find(Boolean) ?? '';
};

/**
 * Talks and steps on buildings name no panel. Those of the city menu do, but their panel isn't
 * looked up as a window.
 */
const pointsAtWindows = Guide.filter(
  ({ Type, PanelName }) => PanelName !== '' && Type !== GuideActType.TYPE_CITY_MENU,
);

// One test for each window, however many steps point at it.
test.each([...new Set(pointsAtWindows.map(({ PanelName }) => PanelName))])(
  '%s has what is pointed at',
  (window) => {
    const view = viewOf(window);
    expect(views.has(view)).toBe(true);
    // Both halves of comStar#btnUpgrade are looked for by themselves. A name like createCell_7
    // passes if some cell names itself with createCell_ and a number.
    const missing = pointsAtWindows
      .filter(({ PanelName }) => PanelName === window)
      .flatMap(({ BtnName }) => BtnName.split('#'))
      .filter((name) => !hasPart(view, name) && !given.some((prefix) => name.startsWith(prefix)));
    expect(missing).toEqual([]);
    // A button in a part: "comStar#btnUpgrade", no deeper.
    expect(pointsAtWindows.filter(({ BtnName }) => BtnName.split('#').length > 2)).toEqual([]);
  },
);

/** A number that teaches nothing. */
const NO_LESSON = 210;

/**
 * Rows by lesson, both in the order of the table, which the checks of steps and of the main
 * lessons rely on.
 */
const nodesOf = (kind: GuideType) => {
  const nodes = new Map<number, typeof Guide>();
  for (const row of Guide.filter(({ GuideType: of }) => of === kind))
    nodes.set(row.NodeIndex, [...(nodes.get(row.NodeIndex) ?? []), row]);
  return nodes;
};

test('each lesson is there, in one piece, and counts as done when it is over', () => {
  const kinds = [...new Set(Guide.map(({ GuideType: kind }) => kind))];
  // Steps must run 1, 2, 3 without a gap. Two lessons of one kind with the same number would fall
  // together as 1, 2, 1 and fail. The node stands on both sides only to show in the message.
  for (const kind of kinds)
    for (const [node, rows] of nodesOf(kind))
      expect([node, rows.map(({ Step }) => Step)]).toEqual([node, rows.map((_, i) => i + 1)]);
  const main = nodesOf(GuideType.GUIDE_TYPE_MAIN);
  expect([...main.keys()]).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  // Soft lessons aren't held to this: most of them have no step that marks them as done.
  const others = [...nodesOf(GuideType.GUIDE_TYPE_FUN).values(), ...main.values()];
  for (const rows of others) expect(rows.some(({ IsPrimary }) => IsPrimary === 1)).toBe(true);
  const features = nodesOf(GuideType.GUIDE_TYPE_FUN);
  // Goes through the numbers between two members of the enum, so a feature added between them
  // needs a lesson.
  for (let node = GuideKey.FUN_GANG; node <= GuideKey.FUN_TRAVEL_SHOP; node++)
    if (Number(node) !== NO_LESSON) expect(features.has(node), `${node}`).toBe(true);
  const soft = nodesOf(GuideType.GUIDE_TYPE_SOFT);
  for (let node = GuideSoftType.CREATE_BUILD; node <= GuideSoftType.WORLD_TALK; node++)
    expect(soft.has(node), `${node}`).toBe(true);
});

test('ids are a player’s memory: they are unique, and leave room for other flags', () => {
  const ids = Guide.map(({ Id }) => Id);
  expect(new Set(ids).size).toBe(ids.length);
  expect(Math.max(...ids)).toBeLessThan(9000);
  // These kinds of news are checked together: a number used by one may not be used by another.
  const news = [4, 5, 7, 8, 9].flatMap((kind) => [...nodesOf(kind).keys()]);
  expect(new Set(news).size).toBe(news.length);
  // Keeps them clear of the main lessons, which are numbered from 1 to 10.
  expect(Math.min(...news)).toBeGreaterThan(100);
});

test('whoever speaks has words in all languages', () => {
  const texts = new Map(readTexts().map(([key = '', ...languages]) => [key, languages]));
  const keys = Guide.flatMap(({ RoleName, TalkText, TipText }) => [RoleName, TalkText, TipText]);
  // Steps without words have empty keys, which are dropped. An unknown key gives undefined instead
  // of 5 and fails like one with a language missing.
  for (const key of new Set(keys.filter(Boolean)))
    expect([key, texts.get(key)?.filter(Boolean).length]).toEqual([key, 5]);
});
